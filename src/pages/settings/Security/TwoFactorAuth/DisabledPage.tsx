import {CONST} from '@/CONST';
import {BlockingView} from '@/components/BlockingViews';
import {Button} from '@/components/Button';
import {FixedFooter} from '@/components/FixedFooter';
import {useMemoizedLazyIllustrations} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {quitAndNavigateBack} from '@/libs/actions/TwoFactorAuthActions';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

const ILLUSTRATIONS = ['LockOpen'] as const;

export function DisabledPage() {
    const {translate} = useLocalize();
    const {LockOpen} = useMemoizedLazyIllustrations(ILLUSTRATIONS);
    return (
        <TwoFactorAuthWrapper stepName={CONST.TWO_FACTOR_AUTH_STEPS.DISABLED} title={translate('twoFactorAuth.disableTwoFactorAuth')}>
            <BlockingView
                icon={LockOpen}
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
