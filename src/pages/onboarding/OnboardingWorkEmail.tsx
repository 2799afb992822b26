/*
 * Asks for a work address and, if that address needs validating, for a code that merges the
 * accounts. The screens start actions and then watch the onboarding values in Korund, so no answer
 * is taken from the calls themselves. `getNextRoute` translates those values into a route, and an
 * effect in each screen follows it while that screen is focused. Once a merge is refused, either
 * screen shows the same blocked view in its own place.
 */
import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {CONST, PUBLIC_DOMAINS_SET} from '@/CONST';
import {Str} from '@/common/Str';
import {ValidateCodeForm} from '@/components/account/ValidateCodeForm';
import {InputWrapper} from '@/components/kit/forms/Form';
import {FormScrollView} from '@/components/kit/forms/FormScrollView';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {setOnboardingErrorMessage} from '@/libs/actions/Onboarding';
import {setOnboardingMergeAccountStepValue, updateOnboardingValuesAndNavigation} from '@/libs/actions/OnboardingFlow/answers';
import {AddWorkEmail, MergeIntoAccountAndLogin} from '@/libs/actions/Session/workEmail';
import {Log} from '@/libs/base/Log';
import {isOnboardingDone} from '@/libs/model/UserUtils';
import {Navigation} from '@/libs/Navigation';
import {EditForm} from '@/pages/frames/EditForm';
import {ROUTES} from '@/ROUTES';
import type {Onboarding} from '@/types';
import {OnboardingWorkEmailFormInputIDs} from '@/types/form';
import {OnboardingButtons, OnboardingError, OnboardingPage, SkipButton} from './OnboardingPage';
import {getRouteOfQuestions} from './onwards';

/**
 * Both screens use this form: the first saves the typed address in it as a draft, and the second
 * reads it from there. Clearing it between the two would leave the second without an address.
 */
const FORM = KORUNDKEYS.FORMS.ONBOARDING_WORK_EMAIL_FORM;
const INPUT = OnboardingWorkEmailFormInputIDs.ONBOARDING_WORK_EMAIL;

/**
 * Records the decision and does not navigate. The move comes from the effects that watch the
 * stored values.
 */
const skip = () => {
    setOnboardingErrorMessage(null);
    setOnboardingMergeAccountStepValue(true, true);
};

/**
 * Used where there is no way back, so that a press on the phone's button gets an explanation
 * instead of silence.
 */
const explainHold = () => setOnboardingErrorMessage('onboarding.purpose.errorBackButton');

/**
 * Rendered by a screen in its own place, so that screen stays mounted and its effects keep
 * running. Continue therefore only stores the skip and leaves any move to them.
 */
function OnboardingMergingAccountBlockedView() {
    const {translate} = useLocalize();
    return (
        <OnboardingPage
            testID="OnboardingMergingAccountBlocked"
            title={translate('onboarding.workEmail.blockedTitle')}
            text={translate('onboarding.workEmail.blockedText')}
            mayGoBack={false}
            onBlockedBack={explainHold}
        >
            <View style={{flexGrow: 1}} />
            <OnboardingButtons onContinue={skip} />
        </OnboardingPage>
    );
}

/** Where the answer about the address at work leads. Nowhere while there is none. */
function getNextRoute({shouldValidate, isMergeAccountStepCompleted, isMergeAccountStepSkipped, signupQualifier}: Onboarding): string | undefined {
    // Both undefined means that no answer has arrived. A false in either is an answer and goes on
    // to the tests below.
    if (shouldValidate === undefined && isMergeAccountStepCompleted === undefined) {
        return undefined;
    }
    // Comes first, because an address that has to be validated needs its code whatever else is
    // stored.
    if (shouldValidate) {
        return ROUTES.ONBOARDING_WORK_EMAIL_VALIDATION.getRoute();
    }
    // Somebody with one of these qualifiers, or without a work address, goes to the questions.
    // Anybody else goes to the search at the domain: `shouldValidate` false with no qualifier and
    // no skip leads there, and the same values with SMB lead to the questions.
    const isAsked = signupQualifier === CONST.ONBOARDING_SIGNUP_QUALIFIERS.VSB || signupQualifier === CONST.ONBOARDING_SIGNUP_QUALIFIERS.SMB;
    return isAsked || isMergeAccountStepSkipped ? getRouteOfQuestions() : ROUTES.ONBOARDING_PRIVATE_DOMAIN.getRoute();
}

/** Who signed up with a private address may have another one at work. */
export function OnboardingWorkEmail() {
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();
    const {inputCallbackRef} = useAutoFocusInput();
    const [onboarding] = useKorund(KORUNDKEYS.NVP_ONBOARDING);

    // The refusal holds until the step is marked as completed. From then on the form may render
    // again and `goOn` may leave.
    const isRefused = !!onboarding?.isMergingAccountBlocked && !onboarding.isMergeAccountStepCompleted;
    const goOn = useEffectEvent(() => {
        // Nothing happens before the values have loaded, while another screen is in front, or
        // while the blocked view is showing.
        const route = onboarding && isFocused && !isRefused ? getNextRoute(onboarding) : undefined;
        if (route) {
            setOnboardingErrorMessage(null);
            // If the code comes next, this page stays beneath, so that somebody can go back and
            // correct the address. In the other cases it is replaced.
            Navigation.navigate(route, {forceReplace: !onboarding?.shouldValidate});
        }
    });
    // Whoever does without an address at work doesn't come back to the question for it.
    const isBackAfterSkip = isFocused && !!onboarding?.isMergeAccountStepSkipped;
    // biome-ignore lint/correctness/useExhaustiveDependencies: each answer about the address leads on
    useEffect(() => goOn(), [onboarding, isBackAfterSkip]);

    // Returns the text of the error, or undefined for an address that may be sent.
    const findError = (value: string) => {
        // Takes what follows the first @. Without an @ the domain is an empty string, and the
        // validity check below has to judge the value.
        const [, domain = ''] = value.split('@');
        // Tested before the address itself, so even a good one is held back while there is no
        // connection to send it over.
        if (isOffline) {
            return translate('onboarding.workEmailValidationError.offline');
        }
        // Both conditions have to hold, and a malformed address gets the same message as one from
        // a public domain.
        if (!PUBLIC_DOMAINS_SET.has(domain.toLowerCase()) && Str.isValidEmail(value)) {
            return undefined;
        }
        Log.hmmm('User is trying to add an invalid work email', {userEmail: value, domain});
        return translate('onboarding.workEmailValidationError.publicEmail');
    };

    // Stands after the hooks, since React needs them to run in the same order on each render,
    // blocked or not.
    if (isRefused) {
        return <OnboardingMergingAccountBlockedView />;
    }
    return (
        <OnboardingPage
            testID="OnboardingWorkEmail"
            title={translate('onboarding.workEmail.title')}
            text={translate('onboarding.workEmail.text')}
            mayGoBack={false}
            onBlockedBack={explainHold}
        >
            <EditForm
                formID={FORM}
                validate={({onboardingWorkEmail = ''}) => {
                    // Trimmed here and again on submit, so that what was checked is also what gets
                    // sent.
                    const error = findError(onboardingWorkEmail.trim());
                    return error ? {[INPUT]: error} : {};
                }}
                onSubmit={({onboardingWorkEmail}) => AddWorkEmail(onboardingWorkEmail.trim())}
                submitButtonText={translate('common.continue')}
                shouldValidateOnBlur={false}
                footerContent={<SkipButton onPress={skip} />}
            >
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={INPUT}
                    label={translate('onboarding.workEmail.label')}
                    inputMode="email"
                    autoCapitalize="none"
                    autoComplete="email"
                    ref={inputCallbackRef}
                    shouldSaveDraft
                />
                <OnboardingError />
            </EditForm>
        </OnboardingPage>
    );
}

/** The address has an account already: its owner agrees with a code, and the app goes on as that one. */
export function OnboardingWorkEmailValidation() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [form] = useKorund(FORM);
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [onboarding] = useKorund(KORUNDKEYS.NVP_ONBOARDING);
    const [errorKey] = useKorund(KORUNDKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY);
    // Stays an empty string until the form has been read from the store.
    const email = form?.onboardingWorkEmail ?? '';

    // The code has joined the accounts. The one at work may have its own first steps before it still.
    const isFocused = useIsScreenFocused();
    // The comparison with false is strict, so an account that has not loaded or doesn't say does
    // not count as one at work. If onboarding is already done there, this screen does not lead on
    // to further questions.
    const isAtWork = account?.isFromPublicDomain === false && !isOnboardingDone(onboarding);
    const goOn = useEffectEvent(() => {
        // Overrides two stored values. A `shouldValidate` that is still true would lead back to
        // this very screen, and with `isMergeAccountStepCompleted` forced to true the result can't
        // be undefined. What remains is the choice between the questions and the search at the
        // domain.
        const route = getNextRoute({...onboarding, shouldValidate: undefined, isMergeAccountStepCompleted: true});
        if (route) {
            Navigation.navigate(route, {forceReplace: true});
        }
    });
    // While a block is stored, a skip does not count as giving up here.
    const hasGivenUp = !!onboarding?.isMergeAccountStepSkipped && !onboarding.isMergingAccountBlocked;
    // Focus is among the dependencies, so a change that arrived while the screen was covered is
    // acted on when it comes back to the front.
    useEffect(() => {
        if (isFocused && (isAtWork || hasGivenUp)) {
            goOn();
        }
    }, [isAtWork, hasGivenUp, isFocused]);

    if (onboarding?.isMergingAccountBlocked) {
        return <OnboardingMergingAccountBlockedView />;
    }
    // Going back runs an action with the stored onboarding values instead of a plain step back.
    // Asking for another code submits the same address again, just as the first screen did. The
    // account id of the current session goes along with the code when the accounts are merged. The
    // stored error is a single key, so it is wrapped in an object for the form.
    return (
        <OnboardingPage
            testID="OnboardingWorkEmailValidation"
            title={translate('onboarding.workEmailValidation.title')}
            text={translate('onboarding.workEmailValidation.text', {email})}
            onBackButtonPress={() => updateOnboardingValuesAndNavigation(onboarding)}
        >
            <FormScrollView contentContainerStyle={[styles.ph5, styles.pt1, styles.pb5, styles.flexGrow1]}>
                <ValidateCodeForm
                    handleSubmitForm={(validateCode) => MergeIntoAccountAndLogin(email, validateCode, session?.accountID)}
                    sendValidateCode={() => AddWorkEmail(email)}
                    clearError={() => setOnboardingErrorMessage(null)}
                    validateCodeActionErrorField="mergeIntoAccount"
                    validateError={errorKey ? {error: errorKey} : undefined}
                    isLoading={!!account?.isLoading}
                    isInPageModal
                    buttonStyles={[styles.flexGrow1, styles.justifyContentEnd]}
                />
            </FormScrollView>
        </OnboardingPage>
    );
}
