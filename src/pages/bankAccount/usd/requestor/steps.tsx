/*
 * Supplies the pages for the personal questions and their summary. Each question page fills a
 * shared form component with its texts, its input IDs and the values known so far, and hands
 * submitting to one common hook that moves on to the next step. The summary reads the same values
 * and links each row to the question it came from. FIELDS groups the inputs, so the pages and the
 * search for the first open question agree on what belongs together.
 */
import {CONST} from '@/CONST';
import {AddressStep, ConfirmationStep, DateOfBirthStep, FullNameStep, HelpLinks, SingleFieldStep} from '@/components/kit/forms/SubStepForms';
import {useReimbursementAccountStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {formatDay} from '@/libs/text/DateUtils';
import {isValidSSNLastFour} from '@/libs/text/ValidationUtils';
import {type ReimbursementAccountForm, ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {FIELDS} from './getInitialSubStepForPersonalInfo';

const {PERSONAL_INFO_STEP} = ReimbursementAccountInputIDs;
const {FIRST_NAME, LAST_NAME, DOB, SSN_LAST_4, STREET, CITY, STATE, ZIP_CODE} = PERSONAL_INFO_STEP;
/**
 * These indexes must match the places of the pages in the STEPS array of PersonalInfo; if the
 * pages are reordered, the summary rows point at the wrong question.
 */
const {PERSONAL_INFO} = CONST.REIMBURSEMENT_ACCOUNT.SUBSTEP_INDEX;

type StepProps = SubStepProps<Partial<ReimbursementAccountForm>>;

/**
 * Binds the submit handler to the inputs of one page. The draft is saved explicitly only when an
 * answer is being edited. This is a hook, so each page has to call it on every render, which the
 * calls inside the JSX do as long as no condition is put around them.
 */
const useSave = ({onNext, isEditing}: StepProps, fieldIds: ReadonlyArray<keyof ReimbursementAccountForm & string>) =>
    useReimbursementAccountStepFormSubmit({fieldIds, onNext, shouldSaveDraft: isEditing});

/**
 * The step's props are spread first and the page's own come after them, so onSubmit and the texts
 * given here win over anything of the same name. The other question pages keep this order too.
 */
export function FullName(step: StepProps) {
    const {translate} = useLocalize();
    const {firstName, lastName} = useSubStepValues(PERSONAL_INFO_STEP);
    return (
        <FullNameStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('personalInfoStep.enterYourLegalFirstAndLast')}
            stepFields={FIELDS.name}
            firstNameInputID={FIRST_NAME}
            lastNameInputID={LAST_NAME}
            defaultValues={{firstName, lastName}}
            onSubmit={useSave(step, FIELDS.name)}
            shouldShowHelpLinks
        />
    );
}

/**
 * Declared outside DateOfBirth so that it stays the same component from render to render; one
 * created inside would be mounted anew each time.
 */
function Links() {
    const styles = useThemeStyles();
    return <HelpLinks containerStyles={styles.mt5} />;
}

/**
 * This page has no shouldShowHelpLinks and passes the links as a footer component instead.
 */
export function DateOfBirth(step: StepProps) {
    const {translate} = useLocalize();
    return (
        <DateOfBirthStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('personalInfoStep.enterYourDateOfBirth')}
            stepFields={FIELDS.dateOfBirth}
            dobInputID={DOB}
            dobDefaultValue={useSubStepValues(PERSONAL_INFO_STEP).dob}
            onSubmit={useSave(step, FIELDS.dateOfBirth)}
            footerComponent={Links}
        />
    );
}

/**
 * A single field without stepFields, so it brings its own check. A missing value is tested as an
 * empty string, and the error is returned under ssnLast4, the name the value is read by; an empty
 * object means that nothing is wrong.
 */
export function SocialSecurityNumber(step: StepProps) {
    const {translate} = useLocalize();
    return (
        <SingleFieldStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('personalInfoStep.whatsYourSSN')}
            formDisclaimer={translate('personalInfoStep.noCreditCheck')}
            inputId={SSN_LAST_4}
            inputLabel={translate('personalInfoStep.last4SSN')}
            inputMode={CONST.INPUT_MODE.NUMERIC}
            maxLength={CONST.BANK_ACCOUNT.MAX_LENGTH.SSN}
            defaultValue={useSubStepValues(PERSONAL_INFO_STEP).ssnLast4}
            validate={({ssnLast4}, translateText) => (isValidSSNLastFour(ssnLast4 ?? '') ? {} : {ssnLast4: translateText('bankAccount.error.ssnLast4')})}
            onSubmit={useSave(step, FIELDS.ssn)}
            shouldShowHelpLinks
        />
    );
}

/**
 * The shared address form speaks of street, city, state and zipCode, so both the input IDs and the
 * values are mapped to those names. The values are looked up by input ID, which keeps the two maps
 * in step.
 */
export function Address(step: StepProps) {
    const {translate} = useLocalize();
    const values = useSubStepValues(PERSONAL_INFO_STEP);
    return (
        <AddressStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('personalInfoStep.whatsYourAddress')}
            formPOBoxDisclaimer={translate('common.noPO')}
            stepFields={FIELDS.address}
            inputFieldsIDs={{street: STREET, city: CITY, state: STATE, zipCode: ZIP_CODE}}
            defaultValues={{street: values[STREET], city: values[CITY], state: values[STATE], zipCode: values[ZIP_CODE]}}
            onSubmit={useSave(step, FIELDS.address)}
            shouldShowHelpLinks
        />
    );
}

/**
 * Takes only the two callbacks it needs: onNext to go on and onMove to go to another step. Nothing
 * is edited or checked here; the rows show the form's current values.
 */
export function Confirmation({onNext, onMove}: StepProps) {
    const {translate} = useLocalize();
    // The rows are joined from several inputs, for example 1 Elm Street, Salem, OR 97301 from the
    // four parts of an address.
    const values = useSubStepValues(PERSONAL_INFO_STEP);
    // The summary shows the state of the request itself, since confirming from here is what sends
    // the final values.
    const {isLoading, error} = useSetUp();
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.isThisRight')}
            summaryItems={[
                {
                    description: translate('personalInfoStep.legalName'),
                    title: `${values.firstName} ${values.lastName}`,
                    stepIndex: PERSONAL_INFO.LEGAL_NAME,
                },
                {description: translate('privatePersonalDetails.dateOfBirth'), title: formatDay(values.dob), stepIndex: PERSONAL_INFO.DATE_OF_BIRTH},
                {description: translate('personalInfoStep.last4SSN'), title: values.ssnLast4, stepIndex: PERSONAL_INFO.SSN},
                {
                    description: translate('privatePersonalDetails.address'),
                    title: `${values[STREET]}, ${values[CITY]}, ${values[STATE]} ${values[ZIP_CODE]}`,
                    stepIndex: PERSONAL_INFO.ADDRESS,
                },
            ]}
            isLoading={isLoading}
            error={error}
            forwardedFSClass={SET_UP_FORM.forwardedFSClass}
            onNext={onNext}
            onMove={onMove}
        />
    );
}
