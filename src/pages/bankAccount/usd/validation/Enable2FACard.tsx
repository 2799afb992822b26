/*
 * Shows a card that suggests two-factor authentication and leads to its settings, with a way back
 * to the bank account step.
 */
import {Text} from '@/components/kit/basics/Text';
import {Section} from '@/components/kit/layout/Section';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/**
 * Kept outside the component so that the hook gets the same array on each render.
 */
const ILLUSTRATIONS = ['ShieldYellow'] as const;

export function Enable2FACard({policyID}: {policyID: string | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ShieldYellow} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    // Built with the policy ID, so the way back leads to the bank account of the same policy.
    const backTo = ROUTES.BANK_ACCOUNT_WITH_STEP_TO_OPEN.getRoute(policyID);
    return (
        <Section
            title={translate('connectBankAccountStep.enable2FATitle')}
            icon={ShieldYellow}
            containerStyles={[styles.mh0, styles.mt5]}
            menuItems={[
                {
                    title: translate('connectBankAccountStep.secureYourAccount'),
                    icon: 'Shield',
                    shouldShowRightIcon: true,
                    // The return route travels as a parameter of the settings route, which lets
                    // the user come back here and not to the settings.
                    onPress: () => Navigation.navigate(ROUTES.SETTINGS_2FA_ROOT.getRoute(backTo)),
                },
            ]}
        >
            <Text>{translate('connectBankAccountStep.enable2FAText')}</Text>
        </Section>
    );
}
