/*
 * Renders the questions about a single owner, followed by a summary of the answers. Each question
 * takes the owner's key from its props, lets useOwner read the current values and build the input
 * names, and passes those names to useSaveAnswers together with the step. The answers thus live in
 * the shared form draft under names that contain the key, and the steps keep none themselves. The
 * summary relies on the question numbers defined beside listSkippedQuestions, so the order of the
 * questions must agree in both places.
 */
import {CONST} from '@/CONST';
import {AddressStep, ConfirmationStep, DateOfBirthStep, FullNameStep, PushRowFieldsStep, SingleFieldStep} from '@/components/kit/forms/SubStepForms';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {getCountryName, getCountryNames} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {formatAddress} from '@/libs/text/addresses';
import {formatDay} from '@/libs/text/DateUtils';
import {getFieldRequiredErrors, isValidSSNLastFour} from '@/libs/text/ValidationUtils';
import type {ReimbursementAccountForm} from '@/types/form';
import {SET_UP_FORM, type SetUpStepProps, useSaveAnswers} from '../../form/useSetUp';
import {getOwnerInputID} from '../../owners/ownersState';
import {PapersStep} from '../papers/PapersStep';
import {namePapers} from '../papers/papers';
import {type AccountPlace, findPercentageError, getValuesForOwner, listOwnerPapers, listSkippedQuestions, type OwnerField, readPercentage} from './ownerValues';

/**
 * These constants hold the field names that are also the keys of the object from
 * getValuesForOwner, which is why values.dob and getID(DOB) speak of the same answer.
 */
const {FIRST_NAME, LAST_NAME, NATIONALITY, OWNERSHIP_PERCENTAGE, DOB, STREET, CITY, STATE, ZIP_CODE, COUNTRY, SSN_LAST_4} =
    CONST.NON_USD_BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP.BENEFICIAL_OWNER_DATA;

/**
 * The currency and country of the account come along because they decide which papers are asked
 * for. isUserEnteringHisOwnData only switches the titles between "your" and "the owner's"; which
 * answers are read and saved depends on ownerBeingModifiedID alone.
 */
export type OwnerStepProps = AccountPlace & {
    ownerBeingModifiedID: string;
    isUserEnteringHisOwnData: boolean;
    /** Together no more can be owned than there is. */
    otherOwners: readonly string[];
    /** For an owner who is in the list already. */
    onRemove?: () => void;
};
type StepProps = OwnerStepProps & SetUpStepProps;
type Values = Partial<ReimbursementAccountForm>;

/**
 * Ties a step to one owner: getID turns a plain field name into the input name for this owner, and
 * values is read from the draft under the same names. It is a hook, so it has to be called
 * unconditionally at the top of each step.
 */
function useOwner({ownerBeingModifiedID: ownerKey}: OwnerStepProps) {
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    return {draft, values: getValuesForOwner(ownerKey, draft), getID: (field: OwnerField) => getOwnerInputID(ownerKey, field)};
}

export function Name(step: StepProps) {
    const {translate} = useLocalize();
    const {values, getID} = useOwner(step);
    // The same two names go to the form and to useSaveAnswers, so the inputs shown and the answers
    // saved can't drift apart.
    const inputIDs = [getID(FIRST_NAME), getID(LAST_NAME)] as const;
    return (
        <FullNameStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate(step.isUserEnteringHisOwnData ? 'ownershipInfoStep.whatsYourName' : 'ownershipInfoStep.whatsTheOwnersName')}
            stepFields={inputIDs}
            firstNameInputID={inputIDs[0]}
            lastNameInputID={inputIDs[1]}
            defaultValues={values}
            onSubmit={useSaveAnswers(step, inputIDs)}
        />
    );
}

/**
 * Later questions depend on this answer: it decides whether the last four digits of the SSN are
 * asked for and, for an account in pounds, which papers are needed.
 */
export function Nationality(step: StepProps) {
    const {translate, localeCompare} = useLocalize();
    const {values, getID} = useOwner(step);
    const inputID = getID(NATIONALITY);
    return (
        <PushRowFieldsStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate(step.isUserEnteringHisOwnData ? 'ownershipInfoStep.whatsYourNationality' : 'ownershipInfoStep.whatsTheOwnersNationality')}
            pushRowFields={[
                {
                    inputID,
                    description: translate('ownershipInfoStep.nationality'),
                    searchInputTitle: translate('privatePersonalDetails.searchCountry'),
                    optionsList: getCountryNames(translate, localeCompare),
                    defaultValue: values.nationality,
                },
            ]}
            onSubmit={useSaveAnswers(step, [inputID])}
        />
    );
}

/**
 * The share is kept as the text that was typed, with its comma or percent sign, and is turned into
 * a number by readPercentage wherever it is needed.
 */
export function OwnershipPercentage(step: StepProps) {
    const {translate} = useLocalize();
    const {draft, values, getID} = useOwner(step);
    const inputID = getID(OWNERSHIP_PERCENTAGE);
    return (
        <SingleFieldStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate(step.isUserEnteringHisOwnData ? 'ownershipInfoStep.whatsYourPercentage' : 'ownershipInfoStep.whatsTheOwnersPercentage')}
            inputId={inputID}
            inputLabel={translate('ownershipInfoStep.ownershipPercentage')}
            inputMode={CONST.INPUT_MODE.DECIMAL}
            defaultValue={values.ownershipPercentage}
            validate={(typed, translateText) => {
                const text = String(typed[inputID] ?? '');
                // Empty text skips the range check and falls through to the error for a required
                // field. With another owner at 50, "60" gives tooMuchTogether because 110 is more
                // than 100, "20" gives percentage because it is below 25, and "50" passes. The
                // owner's own key must not be among otherOwners, or the earlier share would be
                // counted on top of the new one.
                const error = text && findPercentageError(text, step.otherOwners, draft);
                return error ? {[inputID]: translateText(`ownershipInfoStep.error.${error}`)} : getFieldRequiredErrors(typed, [inputID]);
            }}
            onSubmit={useSaveAnswers(step, [inputID])}
        />
    );
}

export function DateOfBirth(step: StepProps) {
    const {translate} = useLocalize();
    const {values, getID} = useOwner(step);
    const inputID = getID(DOB);
    return (
        <DateOfBirthStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate(step.isUserEnteringHisOwnData ? 'ownershipInfoStep.whatsYourDOB' : 'ownershipInfoStep.whatsTheOwnersDOB')}
            stepFields={[inputID]}
            dobInputID={inputID}
            dobDefaultValue={values.dob}
            onSubmit={useSaveAnswers(step, [inputID])}
        />
    );
}

export function Address(step: StepProps) {
    const {translate} = useLocalize();
    const {values, getID} = useOwner(step);
    // The state gets an input and is saved with the rest, but getOwnerQuestions doesn't list it,
    // so an address without a state still counts as answered.
    const inputFieldsIDs = {street: getID(STREET), city: getID(CITY), state: getID(STATE), zipCode: getID(ZIP_CODE), country: getID(COUNTRY)};
    const inputIDs = Object.values(inputFieldsIDs);
    // The country of the account is proposed as long as the owner has none. The || matters here,
    // because a missing answer can be an empty string, which ?? would keep.
    return (
        <AddressStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate(step.isUserEnteringHisOwnData ? 'personalInfoStep.whatsYourAddress' : 'beneficialOwnerInfoStep.enterTheOwnersAddress')}
            formPOBoxDisclaimer={translate('common.noPO')}
            stepFields={inputIDs}
            inputFieldsIDs={inputFieldsIDs}
            defaultValues={{...values, country: values.country || step.country}}
            shouldDisplayCountrySelector
            // The country has a proposal in it.
            onSubmit={useSaveAnswers(step, inputIDs, true)}
        />
    );
}

/**
 * Asked only of owners whose nationality is the US; listSkippedQuestions leaves it out for others.
 * The check accepts the whole answer or reports one error, which also covers an empty field.
 */
export function Last4SSN(step: StepProps) {
    const {translate} = useLocalize();
    const {values, getID} = useOwner(step);
    const inputID = getID(SSN_LAST_4);
    return (
        <SingleFieldStep<Values>
            {...step}
            {...SET_UP_FORM}
            formTitle={translate(step.isUserEnteringHisOwnData ? 'personalInfoStep.whatsYourSSN' : 'beneficialOwnerInfoStep.enterTheLast4')}
            formDisclaimer={translate('personalInfoStep.noCreditCheck')}
            inputId={inputID}
            inputLabel={translate('personalInfoStep.last4SSN')}
            inputMode={CONST.INPUT_MODE.NUMERIC}
            maxLength={CONST.BANK_ACCOUNT.MAX_LENGTH.SSN}
            defaultValue={values.ssnLast4}
            validate={(typed, translateText) =>
                isValidSSNLastFour(String(typed[inputID] ?? '')) ? {} : {[inputID]: translateText('bankAccount.error.ssnLast4')}
            }
            onSubmit={useSaveAnswers(step, [inputID])}
        />
    );
}

export function Documents(step: StepProps) {
    const {draft, values} = useOwner(step);
    // The list follows from the nationality in the draft, so that question has to be answered
    // before this one. It can be empty, and then listSkippedQuestions skips this step.
    const inputs = listOwnerPapers(step.ownerBeingModifiedID, step, values.nationality);
    // Their names were made of the owner's key.
    const inputIDs = inputs.map(({inputID}) => inputID as `${string}_${string}`);
    return (
        <PapersStep<Values>
            formID={SET_UP_FORM.formID}
            isEditing={step.isEditing}
            inputs={inputs}
            values={draft ?? undefined}
            onSubmit={useSaveAnswers(step, inputIDs)}
        />
    );
}

/**
 * Gathers the answers from the draft, and a press on a row leads back by way of onMove. The row
 * for removing the owner appears only if onRemove is given.
 */
export function Confirmation(step: StepProps) {
    const {translate} = useLocalize();
    const {draft, values} = useOwner(step);
    const {firstName, lastName, nationality, ownershipPercentage, dob, street, city, state, zipCode, country, ssnLast4} = values;
    const skipped = listSkippedQuestions(step.ownerBeingModifiedID, step, draft);
    const address = formatAddress({street, city, state, zip: zipCode, country}, translate);
    // The position in this array is the number of the question, from 0 for the name to 6 for the
    // papers. A new row has to go in at the same place as in getOwnerQuestions, or rows would
    // point to the wrong step. Papers share one position, since they are uploaded in one step.
    const rows = [
        [[translate('personalInfoStep.legalName'), `${firstName} ${lastName}`]],
        [[translate('ownershipInfoStep.nationality'), getCountryName(nationality, translate)]],
        [[translate('ownershipInfoStep.ownershipPercentage'), `${readPercentage(ownershipPercentage) || ''}%`]],
        [[translate('privatePersonalDetails.dateOfBirth'), formatDay(dob)]],
        [[translate('privatePersonalDetails.address'), address]],
        [[translate('personalInfoStep.last4SSN'), ssnLast4]],
        listOwnerPapers(step.ownerBeingModifiedID, step, nationality).map(({inputID, paper}) => [
            translate(`identityPapers.${paper}`),
            namePapers(Reflect.get(draft ?? {}, inputID)),
        ]),
    ];
    // Skipped questions are dropped while flattening and not before, so the rest keep their
    // numbers: without the SSN row at 5, the papers still carry stepIndex 6.
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.isThisRight')}
            summaryItems={rows.flatMap((answers, stepIndex) =>
                skipped.includes(stepIndex) ? [] : answers.map(([description = '', title = '']) => ({description, title, stepIndex})),
            )}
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
