/*
 * Asks for the code that confirms the account's primary login, and moves on by itself once the
 * stored account counts as validated. Submitting a code only calls an action; the page then reacts
 * to the account record, so a confirmation that arrives in another way leads on too. Closing by
 * hand is a separate path, and only that one uses handleClose.
 */
import {useEffect, useEffectEvent} from 'react';
import {ValidateCodeActionContent} from '@/components/account/ValidateCodeActionContent';
import {HeaderWithBackButton} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {
    clearUnvalidatedNewContactMethodAction,
    clearValidateCodeActionError,
    clearValidateLoginError,
    requestValidateCodeAction,
    resetValidateActionCodeSent,
    validatePrimaryLogin,
} from '@/libs/actions/User';
import {isUserValidatedSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';

export type VerifyAccountPageBaseProps = {
    /** Where the person came from. */
    navigateBackTo: string | undefined;
    /** What they wanted to do, and can once the account is confirmed. */
    navigateForwardTo?: string;
    /** Leaves in place of going back, where more has to happen. */
    handleClose?: () => void;
};

const ERROR_FIELD = 'validateLogin';

/** Has people confirm that the login of their account is theirs, before they do something that needs it. */
export function VerifyAccountPageBase({navigateBackTo, navigateForwardTo, handleClose}: VerifyAccountPageBaseProps) {
    const {translate, formatPhoneNumber} = useLocalize();
    const [account, {status}] = useKorund(KORUNDKEYS.ACCOUNT);
    const [loginList] = useKorund(KORUNDKEYS.LOGIN_LIST);
    const [validateActionCode] = useKorund(KORUNDKEYS.VALIDATE_ACTION_CODE);
    const login = account?.primaryLogin ?? '';
    const loginRecord = loginList?.[login];
    // Until the account has loaded, a missing validation says nothing about the person, so neither
    // the form nor the way on may depend on it.
    const isAccountKnown = status === 'loaded';
    const isValidated = !!isUserValidatedSelector(account);

    useEffect(
        () => () => {
            clearUnvalidatedNewContactMethodAction();
            // However the page is left, the next visit needs a new code.
            resetValidateActionCodeSent();
        },
        [],
    );

    // As an effect event this sees the latest props without being a dependency of the effect
    // below. A changed target therefore doesn't navigate a second time.
    const goOn = useEffectEvent(() => {
        if (navigateForwardTo) {
            // Replaces this page, so that going back from the next one doesn't end at a page with
            // nothing left to confirm.
            Navigation.navigate(navigateForwardTo, {forceReplace: true});
        } else {
            Navigation.goBack(navigateBackTo);
        }
    });
    useEffect(() => {
        if (isAccountKnown && isValidated) {
            goOn();
        }
    }, [isAccountKnown, isValidated]);

    const close = () => {
        if (handleClose) {
            handleClose();
        } else {
            Navigation.goBack(navigateBackTo);
        }
    };

    // Navigation happens in an effect, after the render. Without the check for isValidated, the
    // code form would show for a moment to somebody who no longer needs it.
    if (!isAccountKnown || isValidated) {
        return (
            <ScreenWrapper testID="VerifyAccountPageBase">
                <HeaderWithBackButton title={translate('verifyAccount.title')} onBackButtonPress={close} />
                <FullScreenLoadingIndicator />
            </ScreenWrapper>
        );
    }
    return (
        <ValidateCodeActionContent
            title={translate('verifyAccount.title')}
            descriptionPrimary={translate('verifyAccount.description')}
            descriptionSecondary={translate('verifyAccount.codeSent', {login: formatPhoneNumber(login)})}
            sendValidateCode={requestValidateCodeAction}
            handleSubmitForm={(validateCode) => validatePrimaryLogin(login, validateCode)}
            validateError={loginRecord?.errorFields?.validateLogin ?? validateActionCode?.errorFields?.actionVerified}
            validatePendingAction={loginRecord?.pendingFields?.validateLogin}
            validateCodeActionErrorField={ERROR_FIELD}
            clearError={() => {
                // Both are cleared because validateError falls back from the login's error to that
                // of the code: with only the first one gone, the second would show in its place.
                clearValidateLoginError(login);
                clearValidateCodeActionError('actionVerified');
            }}
            isLoading={!!account?.isLoading}
            onClose={close}
        />
    );
}
