/*
 * Asks for the company details needed before global reimbursements, one page at a time, and ends
 * with a summary. StepsPage runs through STEPS and gives each page the shared currency and country
 * along with its navigation callbacks. Question pages take their starting values from the form
 * draft and submit through useSave, while the summary reads the same draft and can jump back to a
 * page by its index. The pages hold no answers in state of their own, so the draft is what ties
 * them together. Leaving and finishing are handed to the parent through callbacks.
 */
import {CONST} from '@/CONST';
import {ConfirmationStep, RegistrationNumberStep} from '@/components/kit/forms/SubStepForms';
import {useEnableGlobalReimbursementsStepFormSubmit} from '@/hooks/input/useStepFormSubmit';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {StepsPage} from '@/pages/frames/StepsPage';
import {type EnableGlobalReimbursementsForm, EnableGlobalReimbursementsInputIDs} from '@/types/form';
import {PicklistStep} from '../global/PicklistStep';
import {usePicklists} from '../global/picklists';

/**
 * FORM is the form that the pages submit to and DRAFT is where their answers are read back from.
 * The two keys must stay a pair, or the pages would start out with the values of another form.
 */
const {ENABLE_GLOBAL_REIMBURSEMENTS: FORM, ENABLE_GLOBAL_REIMBURSEMENTS_DRAFT: DRAFT} = KORUNDKEYS.FORMS;
const {BUSINESS_REGISTRATION_INCORPORATION_NUMBER, BUSINESS_CATEGORY, APPLICANT_TYPE_ID, TRADE_VOLUME, ANNUAL_VOLUME} = EnableGlobalReimbursementsInputIDs;
/**
 * Spread into each question page so that its inputs belong to the same form and carry the masking
 * class for session recording. The summary takes only the class, as it has no inputs.
 */
const MASKED_FORM = {formID: FORM, forwardedFSClass: CONST.FULLSTORY.CLASS.MASK} as const;

type Values = Partial<EnableGlobalReimbursementsForm>;
/**
 * Passed on unchanged to every page through stepProps. The country may be unknown, so a page that
 * needs a string has to supply a fallback.
 */
type Place = {currency: string; country: string | undefined};
type StepProps = Place & SubStepProps<Values>;

/**
 * Builds the submit handler of a question page. fieldIds must name the inputs which that page
 * shows, and onNext is what moves on afterwards. shouldSaveDraft follows isEditing, so it is set
 * only when the page was reopened for a change. This is a hook: the pages call it while building
 * their JSX, which is allowed because the call happens on every render and under no condition.
 */
const useSave = ({onNext, isEditing}: StepProps, fieldIds: ReadonlyArray<keyof Values>) =>
    useEnableGlobalReimbursementsStepFormSubmit({fieldIds, onNext, shouldSaveDraft: isEditing});

/**
 * Page 0 of STEPS. A missing draft or number starts the input with an empty string, and an unknown
 * country is handed on as an empty string too, since the kit step gets strings here.
 */
function RegistrationNumber(step: StepProps) {
    const [draft] = useKorund(DRAFT);
    return (
        <RegistrationNumberStep<Values>
            {...step}
            {...MASKED_FORM}
            inputID={BUSINESS_REGISTRATION_INCORPORATION_NUMBER}
            defaultValue={draft?.businessRegistrationIncorporationNumber ?? ''}
            country={step.country ?? ''}
            shouldDelayAutoFocus
            onSubmit={useSave(step, [BUSINESS_REGISTRATION_INCORPORATION_NUMBER])}
        />
    );
}

/**
 * Page 1 of STEPS, with two questions on one page. Both input IDs go to useSave together, so a
 * question added here needs its ID there as well. The starting value for BUSINESS_CATEGORY comes
 * from natureOfBusiness in the draft, the same field that the summary and the request read.
 */
function BusinessType(step: StepProps) {
    const {translate} = useLocalize();
    const [draft] = useKorund(DRAFT);
    return (
        <PicklistStep<Values>
            {...step}
            {...MASKED_FORM}
            formTitle={translate('businessInfoStep.selectYourCompanyType')}
            questions={[
                {
                    inputID: APPLICANT_TYPE_ID,
                    list: 'ApplicantType',
                    description: translate('businessInfoStep.applicantType'),
                    defaultValue: draft?.applicantTypeId,
                },
                {
                    inputID: BUSINESS_CATEGORY,
                    list: 'NatureOfBusiness',
                    description: translate('businessInfoStep.businessCategory'),
                    defaultValue: draft?.natureOfBusiness,
                },
            ]}
            onSubmit={useSave(step, [APPLICANT_TYPE_ID, BUSINESS_CATEGORY])}
        />
    );
}

/**
 * Page 2 of STEPS. The currency is put into the heading, because the ranges on offer mean little
 * without it.
 */
function PaymentVolume(step: StepProps) {
    const {translate} = useLocalize();
    const [draft] = useKorund(DRAFT);
    return (
        <PicklistStep<Values>
            {...step}
            {...MASKED_FORM}
            formTitle={translate('businessInfoStep.howMuchInAYear', step.currency)}
            questions={[
                {inputID: ANNUAL_VOLUME, list: 'AnnualVolumeRange', description: translate('businessInfoStep.annualVolume'), defaultValue: draft?.annualVolume},
            ]}
            onSubmit={useSave(step, [ANNUAL_VOLUME])}
        />
    );
}

/**
 * Page 3 of STEPS, built like the yearly volume page, but it stores its answer as tradeVolume and
 * takes its options from TradeVolumeRange.
 */
function AverageReimbursements(step: StepProps) {
    const {translate} = useLocalize();
    const [draft] = useKorund(DRAFT);
    return (
        <PicklistStep<Values>
            {...step}
            {...MASKED_FORM}
            formTitle={translate('businessInfoStep.howMuchIsAReimbursement', step.currency)}
            questions={[
                {
                    inputID: TRADE_VOLUME,
                    list: 'TradeVolumeRange',
                    description: translate('businessInfoStep.averageReimbursement'),
                    defaultValue: draft?.tradeVolume,
                },
            ]}
            onSubmit={useSave(step, [TRADE_VOLUME])}
        />
    );
}

/**
 * Shows the draft as rows that lead back to their questions. The draft holds option keys for the
 * picklists, so each key is looked up in getOptions to get a readable title, and a key that the
 * list lacks gives an empty title. Each stepIndex is a position in STEPS: applicant type and
 * business category both carry 1 because they share a page, and the average reimbursement carries
 * 3.
 */
function Confirmation({onNext, onMove}: StepProps) {
    const {translate} = useLocalize();
    const [draft] = useKorund(DRAFT);
    const {getOptions} = usePicklists();
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.isThisRight')}
            summaryItems={[
                {description: translate('businessInfoStep.registrationNumber'), title: draft?.businessRegistrationIncorporationNumber ?? '', stepIndex: 0},
                {
                    description: translate('businessInfoStep.applicantType'),
                    title: getOptions('ApplicantType')[draft?.applicantTypeId ?? ''] ?? '',
                    stepIndex: 1,
                },
                {
                    description: translate('businessInfoStep.businessCategory'),
                    title: getOptions('NatureOfBusiness')[draft?.natureOfBusiness ?? ''] ?? '',
                    stepIndex: 1,
                },
                {
                    description: translate('businessInfoStep.annualVolume'),
                    title: getOptions('AnnualVolumeRange')[draft?.annualVolume ?? ''] ?? '',
                    stepIndex: 2,
                },
                {
                    description: translate('businessInfoStep.averageReimbursement'),
                    title: getOptions('TradeVolumeRange')[draft?.tradeVolume ?? ''] ?? '',
                    stepIndex: 3,
                },
            ]}
            // Nothing is sent before the form is signed.
            enabledWhenOffline
            forwardedFSClass={MASKED_FORM.forwardedFSClass}
            onNext={onNext}
            onMove={onMove}
        />
    );
}

/**
 * The order is a contract with Confirmation, whose rows refer to these positions by number. Moving
 * or inserting a page means changing those numbers too, and the summary has to stay last for it to
 * show finished answers.
 */
const STEPS = [RegistrationNumber, BusinessType, PaymentVolume, AverageReimbursements, Confirmation];

type BusinessInfoProps = Place & {onBackButtonPress: () => void; onSubmit: () => void};

/** What the provider wants to know of the company. */
export function BusinessInfo({onBackButtonPress, onSubmit, ...place}: BusinessInfoProps) {
    const {translate} = useLocalize();
    // After the two callbacks are taken out, place holds just the currency and country that each
    // page gets. The startStepIndex of 0 marks this as the first of the stages in STEP_NAMES; the
    // agreements and the signing go on with 1 and 2.
    return (
        <StepsPage<EnableGlobalReimbursementsForm, Place>
            testID="BusinessInfo"
            title={translate('businessInfoStep.businessInfoTitle')}
            formID={FORM}
            stepNames={CONST.ENABLE_GLOBAL_REIMBURSEMENTS.STEP_NAMES}
            startStepIndex={0}
            steps={STEPS}
            stepProps={place}
            onFinish={onSubmit}
            onLeave={onBackButtonPress}
        />
    );
}
