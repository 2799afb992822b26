/*
 * Asks for a code and switches two-factor authentication off with it. The footer button submits
 * through the form's handle, because the input and its checks live in the form. Nothing here waits
 * for the answer of that call: success is noticed when the stored account no longer requires
 * two-factor authentication, and the page then moves on.
 */
import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearDisableTwoFactorAuthErrors} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {TwoFactorAuthFormHandle} from './BaseTwoFactorAuthForm';
import {TwoFactorAuthForm} from './TwoFactorAuthForm';
import {TwoFactorAuthWrapper} from './TwoFactorAuthWrapper';

export function DisablePage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const [account, {status}] = useKorund(KORUNDKEYS.ACCOUNT);
    const form = useRef<TwoFactorAuthFormHandle>(null);
    // The status has to be checked too. Before loading, the account is undefined, and its negated
    // flag alone would read as switched off.
    const isOff = status === 'loaded' && !account?.requiresTwoFactorAuth;

    // Also covers opening this page when the protection is off already: the form is then replaced
    // at once.
    useEffect(() => {
        if (isOff) {
            Navigation.navigate(ROUTES.SETTINGS_2FA_DISABLED, {forceReplace: true});
        }
    }, [isOff]);

    // Errors are kept on the account, not in this page, so leaving alone would not remove them.
    // They are cleared first, before the navigation.
    const leave = () => {
        clearDisableTwoFactorAuthErrors();
        Navigation.goBack();
    };

    return (
        <TwoFactorAuthWrapper stepName={CONST.TWO_FACTOR_AUTH_STEPS.GET_CODE} title={translate('twoFactorAuth.disableTwoFactorAuth')} onBackButtonPress={leave}>
            <FormScrollView contentContainerStyle={[styles.ph5, styles.pb5, styles.gap5, styles.mt3]}>
                <Text style={styles.textSupportingNormal}>{translate('twoFactorAuth.enterCodeToDisable')}</Text>
                <TwoFactorAuthForm innerRef={form} validateInsteadOfDisable={false} />
            </FormScrollView>
            <FixedFooter>
                <Button
                    danger
                    large
                    text={translate('twoFactorAuth.disableTwoFactorAuth')}
                    isLoading={!!account?.isLoading}
                    isDisabled={isOffline}
                    onPress={() => form.current?.validateAndSubmitForm()}
                />
            </FixedFooter>
        </TwoFactorAuthWrapper>
    );
}
