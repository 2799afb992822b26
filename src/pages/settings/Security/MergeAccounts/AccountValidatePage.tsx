/*
 * Takes the validation code for the login in the route and sends it to merge that account. The
 * outcome is read from mergeWithValidateCode in the store: a success or an error with its own page
 * replaces this screen with the result page, and other errors stay on the form. A new code is
 * asked for through the same stored request that AccountDetailsPage uses, so the two pages share
 * its state and its errors.
 */
import {useEffect, useEffectEvent, useMemo} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ValidateCodeActionForm} from '@/components/account/ValidateCodeForm';
import {Text} from '@/components/kit/basics/Text';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {
    clearGetValidateCodeForAccountMerge,
    clearMergeWithValidateCode,
    mergeWithValidateCode,
    requestValidationCodeForAccountMerge,
} from '@/libs/actions/MergeAccounts';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {ROUTES} from '@/ROUTES';
import {getAuthenticationErrorKey, getMergeErrorPage, getValidateCodeErrorKey, type MergeResult} from './mergeErrors';

/** Takes the code with which the owner of the other account agrees. */
export function AccountValidatePage({route}: {route: {params: {login: string}}}) {
    const styles = useThemeStyles();
    const {translate, formatPhoneNumber} = useLocalize();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const {login} = route.params;
    const merge = account?.mergeWithValidateCode;
    const error = getLatestErrorMessage(merge);
    // The merged flag is looked at before the error, so a finished merge leads to the success page
    // whatever error is stored beside it.
    const result = merge?.isAccountMerged ? CONST.MERGE_ACCOUNT_RESULTS.SUCCESS : getMergeErrorPage(error);
    // Stays null when a result page is about to open, so the same error isn't put on the form as
    // well.
    const errorKey = result ? null : getAuthenticationErrorKey(error);
    // Another code that wasn't sent. Where a page of its own tells why, the one beneath this opens it.
    const request = account?.getValidateCodeForAccountMerge;
    const resendErrors = getValidateCodeErrorKey(getLatestErrorMessage(request)) ? undefined : request?.errors;
    // An error from the merge comes before one from sending another code. The memo keeps the same
    // object until one of the two changes, where a plain literal would be new on each render.
    const validateError = useMemo(() => (errorKey ? {error: errorKey} : resendErrors), [errorKey, resendErrors]);

    // Clears the stored merge on entry and again on leaving, so that its outcome isn't carried
    // from one visit to the next.
    useEffect(() => {
        clearMergeWithValidateCode();
        return clearMergeWithValidateCode;
    }, []);

    // With forceReplace the result takes the place of this screen, so going back from it doesn't
    // lead to a form whose code has been used. The login is read at the time of the call and is no
    // dependency of the effect.
    const showResult = useEffectEvent((shownResult: MergeResult) =>
        Navigation.navigate(ROUTES.SETTINGS_MERGE_ACCOUNTS_RESULT.getRoute(login, shownResult, ROUTES.SETTINGS_SECURITY), {forceReplace: true}),
    );
    useEffect(() => {
        if (result) {
            showResult(result);
        }
    }, [result]);

    return (
        <ScreenWrapper testID="MergeAccountValidatePage" shouldEnableMaxHeight includeSafeAreaPaddingBottom>
            <HeaderWithBackButton title={translate('mergeAccountsPage.mergeAccount')} />
            <FormScrollView>
                <View style={[styles.ph5, styles.pb5, styles.gap5, styles.flexGrow1]}>
                    <Text style={styles.textSupportingNormal}>
                        {translate('mergeAccountsPage.accountValidate.description', {login: formatPhoneNumber(login)})}
                    </Text>
                    <ValidateCodeActionForm
                        handleSubmitForm={(validateCode) => mergeWithValidateCode(login, validateCode)}
                        sendValidateCode={() => requestValidationCodeForAccountMerge(login, true)}
                        clearError={() => {
                            // The error on the form can come from either of these two. If only the
                            // merge were cleared, an older error from sending a code could appear
                            // in its place.
                            clearMergeWithValidateCode();
                            clearGetValidateCodeForAccountMerge();
                        }}
                        validateCodeActionErrorField="mergeAccounts"
                        validateError={validateError}
                        isLoading={!!merge?.isLoading}
                        isInPageModal
                        buttonStyles={[styles.flexGrow1, styles.justifyContentEnd]}
                        submitButtonText={translate('mergeAccountsPage.mergeAccount')}
                    />
                </View>
            </FormScrollView>
        </ScreenWrapper>
    );
}
