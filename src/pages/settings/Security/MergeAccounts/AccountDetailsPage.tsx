/*
 * Takes the login of the account to be merged, asks for a validation code and moves on by what
 * comes back. The answer isn't returned to submit: it arrives in the store under
 * getValidateCodeForAccountMerge, and effects that watch it open the magic code page or a result
 * page. The local login state links the two, since the stored request is ignored until a login has
 * been submitted. An invoicing subscription needs no request and goes to its result page at once.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Str} from '@/common/Str';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {Text} from '@/components/kit/basics/Text';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {type FormInputErrors, FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {FullPageOfflineBlockingView} from '@/components/kit/layout/BlockingViews';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {DotIndicatorMessage} from '@/components/kit/status/DotIndicatorMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {clearGetValidateCodeForAccountMerge, getLoginToMerge, requestValidationCodeForAccountMerge} from '@/libs/actions/MergeAccounts';
import {emailSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {getPhoneLogin, validateNumber} from '@/libs/text/LoginUtils';
import {isNumericWithSpecialChars} from '@/libs/text/ValidationUtils';
import {ROUTES} from '@/ROUTES';
import type {MergeAccountDetailsForm} from '@/types/form';
import {MergeAccountDetailsFormInputIDs as INPUT_IDS} from '@/types/form';
import {getValidateCodeErrorKey, type MergeResult} from './mergeErrors';

/**
 * Shared by all renders, so that useKorund isn't handed new options each time.
 */
const READ_EMAIL = {selector: emailSelector};

/**
 * Returns the translation key of the first problem found, or undefined when the login can be used.
 * The order matters: an empty field and the person's own login are caught first, because the own
 * login is well formed and would pass the format check below.
 */
function checkLogin(login: string, ownLogin: string | undefined, countryCode: number): PlainTranslationKey | undefined {
    if (!login) {
        return 'common.pleaseEnterEmailOrPhoneNumber';
    }
    if (login === ownLogin) {
        return 'common.error.email';
    }
    // Either form is enough. The phone check uses the same countryCode that submit later gives to
    // the request.
    if (Str.isValidEmail(login) || validateNumber(getPhoneLogin(login, countryCode))) {
        return undefined;
    }
    // Only the choice of message is left here. For example, "ann" is neither an email nor a
    // number, so it gets the message about the login format, while text that looks like a number
    // gets the one about phone numbers.
    return isNumericWithSpecialChars(login) ? 'common.error.phoneNumber' : 'loginForm.error.invalidFormatEmailLogin';
}

/** Asks which account is to be merged into this one. */
export function AccountDetailsPage({route}: {route: {params?: {email?: string}}}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [ownLogin] = useKorund(KORUNDKEYS.SESSION, READ_EMAIL);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [subscription] = useKorund(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION);
    const [countryCode = CONST.DEFAULT_COUNTRY_CODE] = useKorund(KORUNDKEYS.COUNTRY_CODE);
    // Set by submit and not on each keystroke. The routes to the magic code and result pages are
    // built from it, so they name the login that was sent, even if the field has been edited
    // since.
    const [login, setLogin] = useState('');
    // What stands there before a login has been sent is left from an earlier visit. Nobody knows for which one it was.
    const request = login ? account?.getValidateCodeForAccountMerge : undefined;
    const error = getLatestErrorMessage(request);
    // A value here means that the error has a result page. An error without one is shown beneath
    // the form instead, so a failure is told in one place only.
    const result = getValidateCodeErrorKey(error);
    const isInvoicing = subscription?.type === CONST.SUBSCRIPTION.TYPE.INVOICING;
    const isCodeSent = !!request?.validateCodeSent;

    // Only the cleanup matters here: it clears the request when this page unmounts. Clearing it
    // earlier, when the magic code page opens on top, would take away the request that the other
    // page reads too.
    useEffect(() => clearGetValidateCodeForAccountMerge, []);

    useEffect(() => {
        if (!isInvoicing) {
            return undefined;
        }
        // Navigation waits until running interactions are over, and what runAfterInteractions
        // returns serves as the cleanup of the effect. The route carries ownLogin and not login,
        // because the obstacle is the subscription of the signed-in account and nothing has been
        // typed yet.
        return runAfterInteractions(() =>
            Navigation.navigate(
                ROUTES.SETTINGS_MERGE_ACCOUNTS_RESULT.getRoute(ownLogin ?? '', CONST.MERGE_ACCOUNT_RESULTS.ERR_INVOICING, ROUTES.SETTINGS_SECURITY),
            ),
        );
    }, [isInvoicing, ownLogin]);

    // As an effect event it reads the newest login without making it a dependency. The effect
    // below therefore runs when the result changes, not when the login does.
    const showResult = useEffectEvent((shownResult: MergeResult) =>
        Navigation.navigate(ROUTES.SETTINGS_MERGE_ACCOUNTS_RESULT.getRoute(login, shownResult, ROUTES.SETTINGS_SECURITY)),
    );
    useEffect(() => {
        if (result) {
            showResult(result);
        }
    }, [result]);

    const goOn = useEffectEvent(() => Navigation.navigate(ROUTES.SETTINGS_MERGE_ACCOUNTS_MAGIC_CODE.getRoute(login)));
    // Depends on the plain boolean, so other changes to the stored request, such as its loading
    // flag, don't open the magic code page a second time.
    useEffect(() => {
        if (isCodeSent) {
            goOn();
        }
    }, [isCodeSent]);

    // Checks both fields, so both messages can appear at once. Spreading undefined or false adds
    // no key, which means that valid input gives an empty object.
    const validate = (values: Partial<MergeAccountDetailsForm>): FormInputErrors => {
        const loginError = checkLogin(values[INPUT_IDS.PHONE_OR_EMAIL]?.trim() ?? '', ownLogin, countryCode);
        return {
            ...(loginError && {[INPUT_IDS.PHONE_OR_EMAIL]: translate(loginError)}),
            ...(!values[INPUT_IDS.CONSENT] && {[INPUT_IDS.CONSENT]: translate('common.error.fieldRequired')}),
        };
    };

    const submit = (values: MergeAccountDetailsForm) => {
        const typedLogin = values[INPUT_IDS.PHONE_OR_EMAIL]?.trim() ?? '';
        // The state gets the login in the form that getLoginToMerge returns, for use in the
        // routes, while the request gets the typed text together with the country code. From here
        // on the stored request counts for this page.
        setLogin(getLoginToMerge(typedLogin, countryCode));
        requestValidationCodeForAccountMerge(typedLogin, false, countryCode);
    };

    return (
        <ScreenWrapper testID="MergeAccountDetailsPage" shouldEnableMaxHeight includeSafeAreaPaddingBottom>
            <DelegateNoAccessWrapper accessDeniedVariants={[CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE]}>
                <HeaderWithBackButton title={translate('mergeAccountsPage.mergeAccount')} onBackButtonPress={() => Navigation.dismissModal()} />
                <FullPageOfflineBlockingView>
                    <FormProvider
                        formID={KORUNDKEYS.FORMS.MERGE_ACCOUNT_DETAILS_FORM}
                        validate={validate}
                        onSubmit={submit}
                        submitButtonText={translate('common.next')}
                        isLoading={!!request?.isLoading}
                        style={[styles.flexGrow1, styles.ph5]}
                        shouldTrimValues
                    >
                        <Text style={[styles.textSupportingNormal, styles.mb5]}>
                            {translate('mergeAccountsPage.accountDetails.description', {login: ownLogin ?? ''})}
                        </Text>
                        <InputWrapper
                            InputComponent={TextInput}
                            inputID={INPUT_IDS.PHONE_OR_EMAIL}
                            label={translate('loginForm.emailOrPhone')}
                            defaultValue={route.params?.email}
                            inputMode="email"
                            autoCapitalize="none"
                            autoCorrect={false}
                        />
                        <InputWrapper
                            InputComponent={CheckboxWithLabel}
                            inputID={INPUT_IDS.CONSENT}
                            valueType="boolean"
                            label={translate('mergeAccountsPage.accountDetails.consent')}
                            style={styles.mt5}
                        />
                        {!!error && !result && <DotIndicatorMessage type="error" messages={{error}} style={styles.mt4} />}
                    </FormProvider>
                </FullPageOfflineBlockingView>
            </DelegateNoAccessWrapper>
        </ScreenWrapper>
    );
}
