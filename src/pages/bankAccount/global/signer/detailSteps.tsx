/*
 * Defines the pages that ask for a signer's details, and the two ordered lists in which
 * SignerDetails runs them. Each page takes the same props, reads its defaults from the form's
 * draft through `useSigner` and, except for the summary, hands its answers on through `useSave`.
 * The input groups come from SIGNER_QUESTIONS and the papers from the currency and country of the
 * account. The summary reads the draft again and links each row to the index of its step, so the
 * lists, the rows and the search for an open question have to agree in order.
 */
import {CONST} from '@/CONST';
import {MessageText} from '@/components/kit/basics/MessageText';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {InputWrapper} from '@/components/kit/forms/Form';
import {AddressStep, ConfirmationStep, DateOfBirthStep, SingleFieldStep} from '@/components/kit/forms/SubStepForms';
import {useStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {draftKeyOf, type FormKey} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Translate} from '@/languages';
import {formatAddressWithoutCountry} from '@/libs/text/addresses';
import {formatDay} from '@/libs/text/DateUtils';
import {getFieldRequiredErrors, isRequiredFulfilled, isValidLegalName} from '@/libs/text/ValidationUtils';
import type {EnterSignerInfoForm} from '@/types/form';
import {PapersStep} from '../papers/PapersStep';
import {namePapers} from '../papers/papers';
import {getNeededDocumentsStatusForSignerInfo, getValuesForSignerInfo, listSignerPapers, proposeSignerPapers, SIGNER_QUESTIONS} from './signerValues';
import {WhyLink} from './WhyLink';

const {SIGNER_INFO_DATA} = CONST.NON_USD_BANK_ACCOUNT.SIGNER_INFO_STEP;
const {FULL_NAME, JOB_TITLE, DATE_OF_BIRTH, STREET, CITY, STATE, ZIP_CODE, DOWNLOADED_PDS_AND_FSG} = SIGNER_INFO_DATA;
/**
 * Spread into the question steps and the summary, whose texts are personal, to have them masked in
 * session recordings.
 */
const MASK = {forwardedFSClass: CONST.FULLSTORY.CLASS.MASK};

/** Both forms that ask for a signer name their inputs alike. */
export type SignerForm = Partial<EnterSignerInfoForm>;

/**
 * What SignerDetails passes to whichever step is shown. `country` is that of the account, not an
 * answer of the signer.
 */
export type SignerStepProps = {
    formID: FormKey<SignerForm>;
    currency: string;
    country: string;
    isLoading: boolean;
    /** Why the server has refused the details. */
    error: string | undefined;
    /** An owner is asked less. */
    isShort: boolean;
};
type StepProps = SignerStepProps & SubStepProps<SignerForm>;

/**
 * Gives the draft in two shapes: `values` has texts that are never undefined, for defaults and the
 * summary, while the raw `draft` is needed where papers are looked up by their input ID.
 */
function useSigner({formID}: StepProps) {
    const [draft] = useKorund(draftKeyOf(formID));
    return {draft, values: getValuesForSignerInfo(draft)};
}

/**
 * By default the submit writes to the draft only while editing. The checkbox below does the
 * reverse and saves itself only when not editing, so that a change made from the summary isn't
 * stored before it is submitted.
 */
const useSave = ({formID, isEditing, onNext}: StepProps, fieldIds: ReadonlyArray<keyof SignerForm & string>, shouldSaveDraft: boolean = isEditing) =>
    useStepFormSubmit<SignerForm>({formId: formID, fieldIds, onNext, shouldSaveDraft});

/**
 * A name that is filled in but not valid gets the format error. An empty one falls through to the
 * required check, so the two messages never appear together.
 */
export const validateSignerName = (values: SignerForm, translate: Translate) =>
    isRequiredFulfilled(values[FULL_NAME]) && !isValidLegalName(values[FULL_NAME] ?? '')
        ? {[FULL_NAME]: translate('bankAccount.error.fullName')}
        : getFieldRequiredErrors(values, SIGNER_QUESTIONS.name);

/**
 * Hooks are called right inside the props here and in the steps below. That works because they run
 * on each render in the same order; don't move them behind a condition.
 */
export function Name(step: StepProps) {
    const {translate} = useLocalize();
    return (
        <SingleFieldStep<SignerForm>
            {...step}
            {...MASK}
            formTitle={translate('signerInfoStep.whatsYourName')}
            inputId={FULL_NAME}
            inputLabel={translate('signerInfoStep.fullName')}
            defaultValue={useSigner(step).values.fullName}
            validate={validateSignerName}
            onSubmit={useSave(step, SIGNER_QUESTIONS.name)}
            shouldDelayAutoFocus
        />
    );
}

/**
 * The one typed question that an owner still gets, as being an owner says nothing about their job.
 * It is thus the first step of the short list.
 */
export function JobTitle(step: StepProps) {
    const {translate} = useLocalize();
    return (
        <SingleFieldStep<SignerForm>
            {...step}
            {...MASK}
            formTitle={translate('signerInfoStep.whatsYourJobTitle')}
            inputId={JOB_TITLE}
            inputLabel={translate('signerInfoStep.jobTitle')}
            defaultValue={useSigner(step).values.jobTitle}
            validate={(values) => getFieldRequiredErrors(values, SIGNER_QUESTIONS.jobTitle)}
            onSubmit={useSave(step, SIGNER_QUESTIONS.jobTitle)}
        />
    );
}

/**
 * `footerComponent` takes the component itself, not an element, so WhyLink is rendered without
 * props from here.
 */
export function DateOfBirth(step: StepProps) {
    const {translate} = useLocalize();
    return (
        <DateOfBirthStep<SignerForm>
            {...step}
            {...MASK}
            formTitle={translate('signerInfoStep.whatsYourDOB')}
            stepFields={SIGNER_QUESTIONS.dateOfBirth}
            dobInputID={DATE_OF_BIRTH}
            dobDefaultValue={useSigner(step).values.dateOfBirth}
            footerComponent={WhyLink}
            onSubmit={useSave(step, SIGNER_QUESTIONS.dateOfBirth)}
        />
    );
}

/**
 * All four address inputs are step fields, though the search for an open question passes over the
 * state: an address without one doesn't bring the user back to this page.
 */
export function Address(step: StepProps) {
    const {translate} = useLocalize();
    return (
        <AddressStep<SignerForm>
            {...step}
            {...MASK}
            formTitle={translate('signerInfoStep.whatsYourAddress')}
            formPOBoxDisclaimer={translate('common.noPO')}
            stepFields={SIGNER_QUESTIONS.address}
            inputFieldsIDs={{street: STREET, city: CITY, state: STATE, zipCode: ZIP_CODE}}
            // The address may lie anywhere, but most directors live where the account is. The country itself isn't asked for.
            defaultValues={{...useSigner(step).values, country: step.country}}
            shouldDisplayCountrySelector
            onSubmit={useSave(step, SIGNER_QUESTIONS.address)}
        />
    );
}

/**
 * A component rather than a text, since the checkbox takes its label as `LabelComponent`; it can
 * therefore call the translation hook itself.
 */
function DownloadedLabel() {
    const {translate} = useLocalize();
    return <MessageText message={translate('identityPapers.downloadedPDSAndFSG')} />;
}

export function UploadDocuments(step: StepProps) {
    const {translate} = useLocalize();
    const {draft, values} = useSigner(step);
    // A EUR account in Italy gives a copy of ID, a proof of address and the codice fiscale. An
    // account in Australia gives a proof of directors, a copy of ID and a proof of address, plus
    // the checkbox.
    const inputs = listSignerPapers(step.currency, step.country);
    const {isPRDAndFSGNeeded} = getNeededDocumentsStatusForSignerInfo(step.currency, step.country);
    // An owner's papers are only proposed from the owner answers and aren't yet in the signer's
    // inputs. The short form therefore saves on submit even when not editing; otherwise the
    // summary and the final save, which read the draft, would not find them.
    const save = useSave(step, [...inputs.map(({inputID}) => inputID as keyof SignerForm & string), DOWNLOADED_PDS_AND_FSG], step.isShort || step.isEditing);
    // `findMore` adds the error for the unticked checkbox to the checks of PapersStep, and only
    // where the checkbox is shown. Without that condition, accounts elsewhere would be stopped by
    // an input they can't see.
    return (
        <PapersStep<SignerForm>
            formID={step.formID}
            isEditing={step.isEditing}
            inputs={inputs}
            values={step.isShort ? proposeSignerPapers(draft) : (draft ?? undefined)}
            findMore={(typed, translateText) =>
                isPRDAndFSGNeeded && !typed[DOWNLOADED_PDS_AND_FSG] ? {[DOWNLOADED_PDS_AND_FSG]: translateText('identityPapers.downloadedPDSAndFSGError')} : {}
            }
            onSubmit={save}
        >
            {isPRDAndFSGNeeded && (
                <InputWrapper
                    InputComponent={CheckboxWithLabel}
                    inputID={DOWNLOADED_PDS_AND_FSG}
                    valueType="boolean"
                    LabelComponent={DownloadedLabel}
                    accessibilityLabel={translate('identityPapers.downloadedPDSAndFSG')}
                    defaultValue={values.downloadedPdsAndFSG}
                    shouldSaveDraft={!step.isEditing}
                />
            )}
        </PapersStep>
    );
}

export function Confirmation(step: StepProps) {
    const {translate} = useLocalize();
    const {draft, values} = useSigner(step);
    const {street, city, state, zipCode: zip} = values;
    // The country isn't among the signer's answers, so the formatter gets that of the account.
    const address = formatAddressWithoutCountry({street, city, state, zip, country: step.country});
    const papers = listSignerPapers(step.currency, step.country).map(({inputID, paper}) => [
        translate(`identityPapers.${paper}`),
        namePapers(Reflect.get(draft ?? {}, inputID)),
    ]);
    // A list of one pair, shaped like `papers`, which may hold several pairs or none. This way
    // each entry of `rows` stands for one step.
    const jobTitle = [[translate('signerInfoStep.jobTitle'), values.jobTitle]];
    // In the order of the questions.
    const rows = step.isShort
        ? [jobTitle, papers]
        : [
              [[translate('signerInfoStep.fullName'), values.fullName]],
              jobTitle,
              [[translate('privatePersonalDetails.dateOfBirth'), formatDay(values.dateOfBirth)]],
              [[translate('privatePersonalDetails.address'), address]],
              papers,
          ];
    // The position in `rows` becomes the `stepIndex` to which a row leads back. In the full list
    // the job title is 1 and each paper 4; in the short list they are 0 and 1. An empty `papers`
    // adds no row but keeps its place.
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.isThisRight')}
            summaryItems={rows.flatMap((answers, stepIndex) => answers.map(([description = '', title = '']) => ({description, title, stepIndex})))}
            isLoading={step.isLoading}
            error={step.error}
            {...MASK}
            onNext={step.onNext}
            onMove={step.onMove}
        />
    );
}

/** An owner has told their name, birthday and address already. */
export const SHORT_DETAILS = [JobTitle, UploadDocuments, Confirmation];
/**
 * The order is relied on elsewhere: `findOpenQuestion` returns indexes into this list, and the
 * rows of the summary count along with it.
 */
export const ALL_DETAILS = [Name, JobTitle, DateOfBirth, Address, UploadDocuments, Confirmation];
