import type {Account, Credentials} from '@/types';

export type RenderOptionsInput = {
    /** A login is being signed in: the login form has been submitted. */
    hasLogin: boolean;
    /** The person came by the link of a sign-in mail. */
    hasValidateCode: boolean;
    account: Account | undefined;
    isPrimaryLogin: boolean;
    /** Chosen in place of single sign-on. */
    isUsingMagicCode: boolean;
    /** Single sign-on has been started for this login already. */
    hasInitiatedSAMLLogin: boolean;
    shouldShowAnotherLoginPageOpenedMessage: boolean;
    credentials: Credentials | undefined;
    isAccountValidated: boolean;
};

/** Which parts of the sign-in page show, and what it has to do besides. */
export function getRenderOptions({
    hasLogin,
    hasValidateCode,
    account,
    isPrimaryLogin,
    isUsingMagicCode,
    hasInitiatedSAMLLogin,
    shouldShowAnotherLoginPageOpenedMessage,
    credentials,
    isAccountValidated,
}: RenderOptionsInput) {
    const hasAccount = Object.keys(account ?? {}).length > 0;
    const isSAMLEnabled = !!account?.isSAMLEnabled;
    const isSAMLRequired = !!account?.isSAMLRequired;
    const hasEmailDeliveryFailure = !!account?.hasEmailDeliveryFailure;
    const hasSMSDeliveryFailure = !!account?.smsDeliveryFailureStatus?.hasSMSDeliveryFailure;

    // Single sign-on starts while the answer about a login that was just typed is coming in. A login that needs it at any other time
    // is left over from before, and the person starts anew.
    const isWaitingForSAML = hasLogin && isSAMLRequired && !hasInitiatedSAMLLogin;
    const shouldInitiateSAMLLogin = hasAccount && isWaitingForSAML && !!account?.isLoading;
    const shouldClearSignInData = isWaitingForSAML && !shouldInitiateSAMLLogin && !account?.isLoading;

    const shouldShowChooseSSOOrMagicCode = hasAccount && hasLogin && isSAMLEnabled && !isSAMLRequired && !isUsingMagicCode && !hasValidateCode;
    const shouldShouldSignUpWelcomeForm = !!credentials?.login && !isAccountValidated && !account?.accountExists && !account?.domainControlled;
    const shouldShowLoginForm = !shouldShowAnotherLoginPageOpenedMessage && !hasLogin && !hasValidateCode;
    const isUnvalidatedSecondaryLogin = hasLogin && !isPrimaryLogin && !isAccountValidated && !hasEmailDeliveryFailure && !hasSMSDeliveryFailure;

    const shouldShowValidateCodeForm =
        !shouldShouldSignUpWelcomeForm &&
        hasAccount &&
        (hasLogin || hasValidateCode) &&
        !isUnvalidatedSecondaryLogin &&
        !hasEmailDeliveryFailure &&
        !hasSMSDeliveryFailure &&
        !shouldShowChooseSSOOrMagicCode &&
        !isSAMLRequired;
    const canShowDeliveryFailure = hasLogin && !shouldShowChooseSSOOrMagicCode && !shouldInitiateSAMLLogin;

    return {
        shouldShowLoginForm,
        shouldShowEmailDeliveryFailurePage: canShowDeliveryFailure && hasEmailDeliveryFailure,
        shouldShowSMSDeliveryFailurePage: canShowDeliveryFailure && hasSMSDeliveryFailure && !!account?.accountExists,
        shouldShowUnlinkLoginForm: !shouldShouldSignUpWelcomeForm && isUnvalidatedSecondaryLogin,
        shouldShowValidateCodeForm,
        shouldShowChooseSSOOrMagicCode,
        shouldInitiateSAMLLogin,
        shouldClearSignInData,
        shouldShowWelcomeHeader:
            shouldShowLoginForm || shouldShowValidateCodeForm || shouldShowChooseSSOOrMagicCode || isUnvalidatedSecondaryLogin || shouldShouldSignUpWelcomeForm,
        shouldShowWelcomeText:
            shouldShowLoginForm ||
            shouldShowValidateCodeForm ||
            shouldShowChooseSSOOrMagicCode ||
            shouldShowAnotherLoginPageOpenedMessage ||
            shouldShouldSignUpWelcomeForm,
        shouldShouldSignUpWelcomeForm,
    };
}
