/*
 * Asks for a first and last name, stores them and decides which onboarding step follows.
 * Submitting trims the names, writes them to the store and passes them to `goOn`, which reads the
 * earlier answers directly from Korund. Possible colleagues are considered first, then the purpose
 * chosen so far, and without a purpose the question for it comes next. The path to the workspace
 * step and the one that finishes at once pass the names on themselves, while the others rely on
 * what submitting has stored.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {clearPersonalDetailsDraft, setDisplayName, setPersonalDetails} from '@/libs/actions/OnboardingFlow/answers';
import {finishOnboarding} from '@/libs/actions/OnboardingFlow/leave';
import {updateDisplayName} from '@/libs/actions/User/profile/personalDetails';
import {Navigation} from '@/libs/Navigation';
import {EditForm} from '@/pages/frames/EditForm';
import {ROUTES} from '@/ROUTES';
import {OnboardingPersonalDetailsFormInputIDs} from '@/types/form';
import {getNameErrors} from './nameErrors';
import {OnboardingError, OnboardingPage} from './OnboardingPage';
import {type OnboardingStepProps, readOwnNames, readRememberedWorkspace} from './onwards';

const {FIRST_NAME, LAST_NAME} = OnboardingPersonalDetailsFormInputIDs;
const {PERSONAL_SPEND, TRACK_WORKSPACE} = CONST.ONBOARDING_CHOICES;
const {SMB, VSB} = CONST.ONBOARDING_SIGNUP_QUALIFIERS;

/** Colleagues may have a workspace already. Who has answered what they came for was asked about those before. */
function shouldLookForColleagues(): boolean {
    const account = Korund.get(KORUNDKEYS.ACCOUNT);
    const qualifier = Korund.get(KORUNDKEYS.NVP_ONBOARDING)?.signupQualifier;
    // True while no purpose is stored, and for the two qualifiers even when one is. A stored
    // purpose without a qualifier gives false, and the same purpose with SMB gives true.
    const isUnasked = !Korund.get(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED) || qualifier === VSB || qualifier === SMB;
    // All three have to hold. Without an account the result is false, while an unset
    // `isFromPublicDomain` does not rule anybody out.
    return !!account?.hasAccessibleDomainPolicies && !account.isFromPublicDomain && isUnasked;
}

/**
 * The order of the branches is the rule: the search for colleagues overrides a purpose that is
 * already stored. Somebody with TRACK_WORKSPACE and the qualifier VSB, whose domain has accessible
 * workspaces, goes to the search and not to the workspace step.
 */
function goOn(firstName: string, lastName: string, backTo?: string): void {
    const purpose = Korund.get(KORUNDKEYS.ONBOARDING_PURPOSE_SELECTED);
    if (shouldLookForColleagues()) {
        // A validated account can go straight to the list of workspaces. Any other passes through
        // the page for the private domain, which can ask for a code first.
        const isConfirmed = !!Korund.get(KORUNDKEYS.ACCOUNT)?.validated;
        Navigation.navigate((isConfirmed ? ROUTES.ONBOARDING_WORKSPACES : ROUTES.ONBOARDING_PRIVATE_DOMAIN).getRoute(backTo));
    } else if (purpose === PERSONAL_SPEND || purpose === TRACK_WORKSPACE) {
        // Onboarding does not finish on this path yet, so the name is updated here instead of
        // travelling with the finishing call.
        updateDisplayName(firstName, lastName);
        Navigation.navigate(ROUTES.ONBOARDING_WORKSPACE.getRoute(backTo));
    } else if (purpose) {
        // The remembered workspace is spread first, so the purpose and the names given here win
        // over fields of the same name.
        finishOnboarding({...readRememberedWorkspace(), engagementChoice: purpose, firstName, lastName});
    } else {
        Navigation.navigate(ROUTES.ONBOARDING_PURPOSE.getRoute(backTo));
    }
}

export function OnboardingPersonalDetails({route}: OnboardingStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    // `useState` keeps the names from the first render. Submitting changes stored names while the
    // form is still mounted, and the default values should not move under the inputs then.
    const [names] = useState(useComputed(readOwnNames, []));
    return (
        <OnboardingPage
            testID="OnboardingPersonalDetails"
            title={translate('onboarding.personalDetails.title')}
            text={translate('onboarding.personalDetails.text')}
        >
            <EditForm
                formID={KORUNDKEYS.FORMS.ONBOARDING_PERSONAL_DETAILS_FORM}
                validate={getNameErrors}
                onSubmit={(values) => {
                    // The last name is optional and becomes an empty string when absent. The first
                    // name has no such fallback, so the form has to deliver a string for it. A
                    // name typed with spaces around it is stored without them.
                    const [firstName, lastName] = [values.firstName.trim(), (values.lastName ?? '').trim()];
                    setDisplayName(firstName, lastName);
                    // The draft can go now because both names have been copied into constants.
                    // `goOn` runs last, since it navigates or finishes and reads the store on the
                    // way.
                    clearPersonalDetailsDraft();
                    setPersonalDetails(firstName, lastName);
                    goOn(firstName, lastName, route.params?.backTo);
                }}
                submitButtonText={translate('common.continue')}
                shouldValidateOnBlur={false}
                footerContent={<OnboardingError />}
                shouldRenderFooterAboveSubmit
            >
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={FIRST_NAME}
                    label={translate('profilePage.firstName')}
                    defaultValue={names.firstName}
                    autoComplete="given-name"
                    ref={inputCallbackRef}
                    shouldSaveDraft
                />
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={LAST_NAME}
                    label={translate('profilePage.lastName')}
                    defaultValue={names.lastName}
                    autoComplete="family-name"
                    containerStyles={styles.mt4}
                    shouldSaveDraft
                />
            </EditForm>
        </OnboardingPage>
    );
}
