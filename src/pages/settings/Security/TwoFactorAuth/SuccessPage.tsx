/*
 * Confirms that two-factor authentication was set up and ends the flow. The back button and the
 * confirm button share one way out, so the destination does not depend on which is pressed.
 */
import {CONST} from '@/CONST';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {quitAndNavigateBack} from '@/libs/actions/TwoFactorAuthActions';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';
import type {TwoFactorAuthPageProps} from './types';

const ILLUSTRATIONS = ['BlueShield'] as const;

export function SuccessPage({route}: TwoFactorAuthPageProps) {
    const {translate} = useLocalize();
    const {BlueShield} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    // The route may come without parameters; both values are then undefined and leave ends in the
    // security settings.
    const {backTo, forwardTo} = route.params ?? {};

    // The order counts: first the flow is quit, then forwardTo, if given, is opened from the place
    // reached. The other way round, quitting would act after the new page was opened.
    const leave = () => {
        quitAndNavigateBack(backTo ?? ROUTES.SETTINGS_SECURITY);
        if (forwardTo) {
            Navigation.navigate(forwardTo);
        }
    };

    return (
        <TwoFactorAuthWrapper stepName={CONST.TWO_FACTOR_AUTH_STEPS.SUCCESS} title={translate('twoFactorAuth.headerTitle')} onBackButtonPress={leave}>
            <ConfirmationPage
                illustration={BlueShield}
                heading={translate('twoFactorAuth.successTitle')}
                description={translate('twoFactorAuth.enabledDescription')}
                shouldShowButton
                buttonText={translate('common.buttonConfirm')}
                onButtonPress={leave}
            />
        </TwoFactorAuthWrapper>
    );
}
