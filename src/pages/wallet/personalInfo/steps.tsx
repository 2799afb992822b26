/*
 * Holds the screens for the personal details: five that ask and one that sums up. Each reads its
 * defaults through usePersonalInfo, which merges the draft with the stored details, and hands its
 * fields to useSave for submitting. The screens keep no state of their own, so a value reaches the
 * next screen through the store. An SSN error in the stored details switches both the SSN step and
 * the summary from four digits to nine.
 */
import {CONST} from '@/CONST';
import {AddressStep, ConfirmationStep, DateOfBirthStep, FullNameStep, SingleFieldStep} from '@/components/kit/forms/SubStepForms';
import {useWalletAdditionalDetailsStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {formatDay} from '@/libs/text/DateUtils';
import {getLatestErrorMessage} from '@/libs/text/ErrorUtils';
import {isValidSSNFullNine, isValidSSNLastFour, isValidUSPhone} from '@/libs/text/ValidationUtils';
import {type WalletAdditionalDetailsForm, WalletAdditionalDetailsInputIDs} from '@/types/form';
import {FIELDS, getSubstepValues} from './values';

const {LEGAL_FIRST_NAME, LEGAL_LAST_NAME, DOB, SSN, ADDRESS_STREET, ADDRESS_CITY, ADDRESS_STATE, ADDRESS_ZIP_CODE, PHONE_NUMBER} =
    WalletAdditionalDetailsInputIDs;
const {PERSONAL_INFO} = CONST.WALLET.SUBSTEP_INDEXES;

/**
 * Spread into each form after the step's own props, so these values win over props of the same
 * name. The summary takes its form ID and its masking class from here too.
 */
const FORM = {formID: KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS, forwardedFSClass: CONST.FULLSTORY.CLASS.MASK} as const;

type StepProps = SubStepProps<Partial<WalletAdditionalDetailsForm>>;

/** What the person has answered so far. */
export function usePersonalInfo() {
    // Both records are watched, so a change in either one draws the screens again. A draft with
    // the first name "Ada" and a stored last name "Okafor" give both names, and a field found in
    // neither is an empty string.
    const [stored] = useKorund(KORUNDKEYS.WALLET_ADDITIONAL_DETAILS);
    const [draft] = useKorund(KORUNDKEYS.FORMS.WALLET_ADDITIONAL_DETAILS_DRAFT);
    return getSubstepValues(draft, stored);
}

/** The last four digits have told too little, so the server asks for all nine. */
function useNeedsWholeSSN(): boolean {
    const [stored] = useKorund(KORUNDKEYS.WALLET_ADDITIONAL_DETAILS);
    // Any other error code, or none, keeps the four-digit form.
    return stored?.errorCode === CONST.WALLET.ERROR.SSN;
}

/**
 * This is a hook, although it is called inside the JSX below. It must stay unconditional there, so
 * that the order of hooks is the same in each render. The field list says which inputs the submit
 * is about and should be the same group of FIELDS that the step shows. The draft flag is tied to
 * isEditing.
 */
const useSave = ({onNext, isEditing}: StepProps, fieldIds: ReadonlyArray<keyof WalletAdditionalDetailsForm>) =>
    useWalletAdditionalDetailsStepFormSubmit({fieldIds, onNext, shouldSaveDraft: isEditing});

export function LegalNameStep(step: StepProps) {
    const {translate} = useLocalize();
    // The form calls its inputs firstName and lastName, while the store uses the legal names, so
    // the defaults are mapped by hand. The input IDs do the same for what is typed.
    const values = usePersonalInfo();
    return (
        <FullNameStep
            {...step}
            {...FORM}
            formTitle={translate('personalInfoStep.whatsYourLegalName')}
            stepFields={FIELDS.name}
            firstNameInputID={LEGAL_FIRST_NAME}
            lastNameInputID={LEGAL_LAST_NAME}
            defaultValues={{firstName: values.legalFirstName, lastName: values.legalLastName}}
            onSubmit={useSave(step, FIELDS.name)}
            shouldShowPatriotActLink
        />
    );
}

export function WalletDateOfBirthStep(step: StepProps) {
    const {translate} = useLocalize();
    // Without an earlier answer the default is an empty string, not undefined.
    const values = usePersonalInfo();
    return (
        <DateOfBirthStep
            {...step}
            {...FORM}
            formTitle={translate('personalInfoStep.whatsYourDOB')}
            stepFields={FIELDS.dateOfBirth}
            dobInputID={DOB}
            dobDefaultValue={values.dob}
            onSubmit={useSave(step, FIELDS.dateOfBirth)}
            shouldShowPatriotActLink
        />
    );
}

export function WalletAddressStep(step: StepProps) {
    const {translate} = useLocalize();
    // Four stored fields make up this one step, and a single empty one among them is enough for
    // the flow to begin here. The two maps have to pair the same keys: a mix-up would show one
    // part of the address in the input of another.
    const values = usePersonalInfo();
    return (
        <AddressStep
            {...step}
            {...FORM}
            formTitle={translate('personalInfoStep.whatsYourAddress')}
            formPOBoxDisclaimer={translate('common.noPO')}
            stepFields={FIELDS.address}
            inputFieldsIDs={{street: ADDRESS_STREET, city: ADDRESS_CITY, state: ADDRESS_STATE, zipCode: ADDRESS_ZIP_CODE}}
            defaultValues={{street: values.addressStreet, city: values.addressCity, state: values.addressState, zipCode: values.addressZipCode}}
            onSubmit={useSave(step, FIELDS.address)}
            shouldShowHelpLinks
            shouldShowPatriotActLink
        />
    );
}

export function PhoneNumberStep(step: StepProps) {
    const {translate} = useLocalize();
    const values = usePersonalInfo();
    return (
        <SingleFieldStep
            {...step}
            {...FORM}
            formTitle={translate('personalInfoStep.whatsYourPhoneNumber')}
            inputId={PHONE_NUMBER}
            inputLabel={translate('common.phoneNumber')}
            inputMode={CONST.INPUT_MODE.TEL}
            defaultValue={values.phoneNumber}
            validate={({phoneNumber}, translateText) => {
                // Tested first, so that an empty input is reported as required and not as a
                // malformed number.
                if (!phoneNumber) {
                    return {phoneNumber: translateText('common.error.fieldRequired')};
                }
                // An empty object means that there is no error. The key of a message has to be the
                // input's ID for it to show up at that input.
                return isValidUSPhone(phoneNumber, true) ? {} : {phoneNumber: translateText('bankAccount.error.phoneNumber')};
            }}
            onSubmit={useSave(step, FIELDS.phoneNumber)}
        />
    );
}

export function SocialSecurityNumberStep(step: StepProps) {
    const {translate} = useLocalize();
    const values = usePersonalInfo();
    // One flag drives the title, the label, the length limit, the check and the error text. They
    // have to change together: a limit of 4 with the nine-digit check would let nobody through.
    const isWhole = useNeedsWholeSSN();
    return (
        <SingleFieldStep
            {...step}
            {...FORM}
            formTitle={translate(isWhole ? 'personalInfoStep.askWholeSSN' : 'personalInfoStep.whatsYourSSN')}
            formDisclaimer={translate('personalInfoStep.noCreditCheck')}
            inputId={SSN}
            inputLabel={translate(isWhole ? 'personalInfoStep.wholeSSN' : 'personalInfoStep.last4SSN')}
            inputMode={CONST.INPUT_MODE.NUMERIC}
            maxLength={isWhole ? 9 : 4}
            defaultValue={values.ssn}
            validate={({ssn}, translateText) => {
                // Four digits saved earlier are still filled in as the default when all nine are
                // needed, so they come through this check again on submit.
                const isValid = isWhole ? isValidSSNFullNine(ssn) : isValidSSNLastFour(ssn);
                return isValid ? {} : {ssn: translateText(isWhole ? 'additionalDetailsStep.ssnFull9Error' : 'bankAccount.error.ssnLast4')};
            }}
            onSubmit={useSave(step, FIELDS.ssn)}
        />
    );
}

export function WalletConfirmationStep({onNext, onMove}: StepProps) {
    const {translate} = useLocalize();
    // These are the merged values that the page also sends at the end, so the person confirms what
    // goes out. An address reads like "12 Mill Lane, Portland, OR 97205". The step index of a row
    // names the question it belongs to, and it has to follow the order of the steps on the page.
    const values = usePersonalInfo();
    // The loading state and the error are in the form's own record, not in its draft.
    const [form] = useKorund(FORM.formID);
    const isWhole = useNeedsWholeSSN();
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.isThisRight')}
            summaryItems={[
                {
                    description: translate('personalInfoStep.legalName'),
                    title: `${values.legalFirstName} ${values.legalLastName}`,
                    stepIndex: PERSONAL_INFO.LEGAL_NAME,
                },
                {description: translate('privatePersonalDetails.dateOfBirth'), title: formatDay(values.dob), stepIndex: PERSONAL_INFO.DATE_OF_BIRTH},
                {
                    description: translate('privatePersonalDetails.address'),
                    title: `${values.addressStreet}, ${values.addressCity}, ${values.addressState} ${values.addressZipCode}`,
                    stepIndex: PERSONAL_INFO.ADDRESS,
                },
                {description: translate('common.phoneNumber'), title: values.phoneNumber, stepIndex: PERSONAL_INFO.PHONE_NUMBER},
                {description: translate(isWhole ? 'personalInfoStep.wholeSSN' : 'personalInfoStep.last4SSN'), title: values.ssn, stepIndex: PERSONAL_INFO.SSN},
            ]}
            isLoading={!!form?.isLoading}
            error={getLatestErrorMessage(form)}
            forwardedFSClass={FORM.forwardedFSClass}
            onNext={onNext}
            onMove={onMove}
        />
    );
}
