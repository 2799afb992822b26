/*
 * Tells that two-factor authentication is now off and offers one button that leads back to the
 * security settings. It reads nothing from the store and changes nothing there; DisablePage
 * navigates here once the stored account shows the change.
 */
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView} from '@/components/kit/layout/BlockingViews';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {useLocalize} from '@/hooks/look/useLocalize';
import {quitAndNavigateBack} from '@/libs/actions/TwoFactorAuthActions';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

export function DisabledPage() {
    const {translate} = useLocalize();
    // Unlike DisablePage, this passes no onBackButtonPress, so the back button is left to the
    // wrapper's own behaviour. The confirm button also answers to Enter.
    return (
        <TwoFactorAuthWrapper stepName={CONST.TWO_FACTOR_AUTH_STEPS.DISABLED} title={translate('twoFactorAuth.disableTwoFactorAuth')}>
            <BlockingView
                icon="LockOpen"
                iconWidth={StyleVariables.errorPageIconWidth}
                iconHeight={StyleVariables.errorPageIconHeight}
                title={translate('twoFactorAuth.disabled')}
                subtitle={translate('twoFactorAuth.noAuthenticatorApp')}
            />
            <FixedFooter>
                <Button success large pressOnEnter text={translate('common.buttonConfirm')} onPress={() => quitAndNavigateBack(ROUTES.SETTINGS_SECURITY)} />
            </FixedFooter>
        </TwoFactorAuthWrapper>
    );
}
