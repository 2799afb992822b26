/*
 * Draws the screens for one beneficial owner: name, birth date, SSN digits, address and a summary.
 * Several owners share one form draft, so each screen builds its input IDs from the owner's key
 * and the field name through getOwnerInputID. useOwner reads the same fields back under plain
 * names for the defaults. The key comes in with the step props and has to stay the same from the
 * first screen to the summary, or the answers would be spread over two owners.
 */
import {CONST} from '@/CONST';
import {AddressStep, ConfirmationStep, DateOfBirthStep, FullNameStep, SingleFieldStep} from '@/components/kit/forms/SubStepForms';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useReimbursementAccountStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {formatDay} from '@/libs/text/DateUtils';
import {isValidSSNLastFour} from '@/libs/text/ValidationUtils';
import type {ReimbursementAccountForm} from '@/types/form';
import {SET_UP_FORM} from '../../form/useSetUp';
import {getOwnerInputID} from '../../owners/ownersState';
import {getValuesForBeneficialOwner, type OwnerField} from './ownerValues';

const {FIRST_NAME, LAST_NAME, DOB, SSN_LAST_4, STREET, CITY, STATE, ZIP_CODE} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.BENEFICIAL_OWNER_DATA;
/**
 * Positions of the screens that the summary rows jump to. They have to match the order in which
 * these components are listed as steps.
 */
const {UBO} = CONST.REIMBURSEMENT_ACCOUNT.SUBSTEP_INDEX;

export type OwnerStepProps = {
    beneficialOwnerBeingModifiedID: string;
    /** For an owner who is in the list already. */
    onRemove?: () => void;
};
type StepProps = OwnerStepProps & SubStepProps<Partial<ReimbursementAccountForm>>;

/**
 * Subscribes to the whole draft but returns only the values of this owner, so the summary shows an
 * edit as soon as it is stored.
 */
function useOwner({beneficialOwnerBeingModifiedID: ownerKey}: OwnerStepProps) {
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    return getValuesForBeneficialOwner(ownerKey, draft);
}

/**
 * Passes isEditing on as shouldSaveDraft, so the submit hook is told to save the fields itself
 * only when an answer is being changed. fieldIds must be the owner's own input IDs, not plain
 * field names.
 */
const useSave = ({onNext, isEditing}: StepProps, fieldIds: ReadonlyArray<keyof ReimbursementAccountForm & string>) =>
    useReimbursementAccountStepFormSubmit({fieldIds, onNext, shouldSaveDraft: isEditing});

export function LegalNameUBO(step: StepProps) {
    const {translate} = useLocalize();
    const {firstName, lastName} = useOwner(step);
    // The plain names from the draft serve as defaults, while these two IDs tell the form where
    // this owner's answers belong.
    const [first, last] = [getOwnerInputID(step.beneficialOwnerBeingModifiedID, FIRST_NAME), getOwnerInputID(step.beneficialOwnerBeingModifiedID, LAST_NAME)];
    return (
        <FullNameStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('beneficialOwnerInfoStep.enterLegalFirstAndLastName')}
            stepFields={[first, last]}
            firstNameInputID={first}
            lastNameInputID={last}
            defaultValues={{firstName, lastName}}
            onSubmit={useSave(step, [first, last])}
        />
    );
}

export function DateOfBirthUBO(step: StepProps) {
    const {translate} = useLocalize();
    // The one ID is used for the step's fields, for the input and for saving. Using different ones
    // would check one field and store another.
    const inputID = getOwnerInputID(step.beneficialOwnerBeingModifiedID, DOB);
    return (
        <DateOfBirthStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('beneficialOwnerInfoStep.enterTheDateOfBirthOfTheOwner')}
            stepFields={[inputID]}
            dobInputID={inputID}
            dobDefaultValue={useOwner(step).dob}
            onSubmit={useSave(step, [inputID])}
        />
    );
}

export function SocialSecurityNumberUBO(step: StepProps) {
    const {translate} = useLocalize();
    const inputID = getOwnerInputID(step.beneficialOwnerBeingModifiedID, SSN_LAST_4);
    // An empty answer is turned into an empty text and put to the same test as a wrong one, so
    // there is no separate message for a missing number. The error is keyed by the computed ID,
    // because a fixed key would not reach this owner's input.
    return (
        <SingleFieldStep
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('beneficialOwnerInfoStep.enterTheLast4')}
            formDisclaimer={translate('personalInfoStep.noCreditCheck')}
            inputId={inputID}
            inputLabel={translate('personalInfoStep.last4SSN')}
            inputMode={CONST.INPUT_MODE.NUMERIC}
            maxLength={CONST.BANK_ACCOUNT.MAX_LENGTH.SSN}
            defaultValue={useOwner(step).ssnLast4}
            validate={(values, translateText) =>
                isValidSSNLastFour(String(values[inputID] ?? '')) ? {} : {[inputID]: translateText('bankAccount.error.ssnLast4')}
            }
            onSubmit={useSave(step, [inputID])}
        />
    );
}

export function AddressUBO(step: StepProps) {
    const {translate} = useLocalize();
    const {street, city, state, zipCode} = useOwner(step);
    // Shortens the four lookups below, which differ only in the field.
    const getID = (field: OwnerField) => getOwnerInputID(step.beneficialOwnerBeingModifiedID, field);
    const inputFieldsIDs = {street: getID(STREET), city: getID(CITY), state: getID(STATE), zipCode: getID(ZIP_CODE)};
    // The IDs are taken from the map itself, so the fields that are validated and saved are
    // exactly those that have an input.
    const inputIDs = Object.values(inputFieldsIDs);
    return (
        <AddressStep<Partial<ReimbursementAccountForm>>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate('beneficialOwnerInfoStep.enterTheOwnersAddress')}
            formPOBoxDisclaimer={translate('common.noPO')}
            stepFields={inputIDs}
            inputFieldsIDs={inputFieldsIDs}
            defaultValues={{street, city, state, zipCode}}
            onSubmit={useSave(step, inputIDs)}
        />
    );
}

export function ConfirmationUBO(step: StepProps) {
    const {translate} = useLocalize();
    const {firstName, lastName, dob, ssnLast4, street, city, state, zipCode} = useOwner(step);
    // Each row shows a stored answer and carries the index of the screen where it can be changed,
    // which onMove uses to go back there. Removing is offered only if the parent passed onRemove.
    // Confirming just calls onNext.
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.isThisRight')}
            summaryItems={[
                {description: translate('personalInfoStep.legalName'), title: `${firstName} ${lastName}`, stepIndex: UBO.LEGAL_NAME},
                {description: translate('privatePersonalDetails.dateOfBirth'), title: formatDay(dob), stepIndex: UBO.DATE_OF_BIRTH},
                {description: translate('personalInfoStep.last4SSN'), title: ssnLast4, stepIndex: UBO.SSN},
                {description: translate('privatePersonalDetails.address'), title: `${street}, ${city}, ${state} ${zipCode}`, stepIndex: UBO.ADDRESS},
            ]}
            // Nothing is sent before the list of all owners.
            enabledWhenOffline
            forwardedFSClass={SET_UP_FORM.forwardedFSClass}
            onNext={step.onNext}
            onMove={step.onMove}
        >
            {!!step.onRemove && <MenuItem icon="Trashcan" title={translate('beneficialOwnerInfoStep.removeOwner')} onPress={step.onRemove} />}
        </ConfirmationStep>
    );
}
