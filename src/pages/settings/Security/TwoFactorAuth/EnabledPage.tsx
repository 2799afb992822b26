/*
 * Tells that two-factor authentication is on and offers the way to switch it off. The button only
 * opens the page that asks for a code; nothing is changed from here.
 */
import {CONST} from '@/CONST';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

/**
 * Outside the component, so the hook gets the same array at each render.
 */
const ILLUSTRATIONS = ['ShieldYellow'] as const;

export function EnabledPage() {
    const {translate} = useLocalize();
    const {ShieldYellow} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    // Only the secondary button is turned on, as the page has nothing to confirm.
    return (
        <TwoFactorAuthWrapper stepName={CONST.TWO_FACTOR_AUTH_STEPS.ENABLED} title={translate('twoFactorAuth.headerTitle')}>
            <ConfirmationPage
                illustration={ShieldYellow}
                heading={translate('twoFactorAuth.enabledTitle')}
                description={translate('twoFactorAuth.enabledDescription')}
                shouldShowSecondaryButton
                secondaryButtonText={translate('twoFactorAuth.disableTwoFactorAuth')}
                onSecondaryButtonPress={() => Navigation.navigate(ROUTES.SETTINGS_2FA_DISABLE)}
            />
        </TwoFactorAuthWrapper>
    );
}
