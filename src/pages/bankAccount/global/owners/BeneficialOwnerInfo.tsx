/*
 * Finds out who owns the company, by alternating between yes-or-no questions, a run of detail
 * screens for one owner and a list of all owners. Which of these is shown follows from the state
 * of useOwnersFlow, while the answers themselves sit in the draft under keys made for each owner.
 * An answer or a confirmation is turned into the next state by the functions in ownersFlow, and
 * the submit function finally collects all owners from the draft into one request. The draft is
 * read afresh in callbacks, so that they see what was just written.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, untracked, useKorund} from '@/korund';
import {
    clearReimbursementAccountSaveCorpayOnboardingBeneficialOwners,
    saveCorpayOnboardingBeneficialOwners,
    updateReimbursementAccountDraft,
} from '@/libs/actions/BankAccounts';
import {setDraftValues} from '@/libs/actions/FormActions';
import {StepsPage} from '@/pages/frames/StepsPage';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {useSaving} from '../../form/useSaving';
import {SET_UP_FORM, useRefusedStep, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {BeneficialOwnersList} from '../../owners/BeneficialOwnersList';
import {OwnersQuestions, useOwnersFlow} from '../../owners/OwnersQuestions';
import {type OwnersState, reviewOwner} from '../../owners/ownersState';
import type {NonUSDStepProps} from '../types';
import {useBankCountry} from '../useBankCountry';
import {Address, Confirmation, DateOfBirth, Documents, Last4SSN, Name, Nationality, OwnershipPercentage} from './detailSteps';
import {answerOwnerQuestion, confirmOwner, goBackInOwners, removeOwner} from './ownersFlow';
import {
    type AccountPlace,
    buildForgottenOwner,
    createOwnerKey,
    getInitialOwnerQuestion,
    getInitialOwnersState,
    getOwnerDetailsAndOwnerFilesForBeneficialOwners,
    getOwnerQuestions,
    getValuesForOwner,
    hasRoomForOwner,
    listSkippedQuestions,
    OWNER_SUMMARY,
    readPercentage,
} from './ownerValues';

const {CURRENT_USER_KEY} = CONST.NON_USD_BANK_ACCOUNT;
const {SUBSTEP} = CONST.NON_USD_BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP;
const {COMPANY_NAME} = ReimbursementAccountInputIDs.ADDITIONAL_DATA.CORPAY;
/**
 * The order gives each screen its number. OWNER_SUMMARY and the numbers from listSkippedQuestions
 * refer to it, so Confirmation has to stay where OWNER_SUMMARY points.
 */
const DETAILS = [Name, Nationality, OwnershipPercentage, DateOfBirth, Address, Last4SSN, Documents, Confirmation];
/**
 * The numbers of the questions without the summary. With eight screens and the summary at 7, these
 * are 0 to 6.
 */
const ALL_QUESTIONS = DETAILS.map((_question, index) => index).filter((index) => index !== OWNER_SUMMARY);

/**
 * Gives the draft as it is at the moment of the call. The value from useKorund belongs to the last
 * render and may lag behind a write made in the same handler.
 */
const readDraft = () => Korund.get(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
/**
 * Passed to the flow functions as a callback, so they can ask about room for another owner without
 * knowing the draft.
 */
const hasRoom = (ownerKeys: readonly string[]) => hasRoomForOwner(ownerKeys, readDraft());

type OwnerDetailsProps = {
    state: OwnersState;
    place: AccountPlace;
    stepNames: readonly string[];
    /**
     * Called once the last screen is done and no question is open.
     */
    onConfirm: () => void;
    /** Something is open still. */
    onAskAgain: () => void;
    /**
     * Reaches the screens just for an owner who is in the list. One who is still being entered
     * cannot be removed, merely left.
     */
    onRemove: () => void;
    onLeave: () => void;
};

/** The questions about one owner. Whoever is in the list already is shown as a whole. */
function OwnerDetails({state, place, stepNames, onConfirm, onAskAgain, onRemove, onLeave}: OwnerDetailsProps) {
    const {translate} = useLocalize();
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const {ownerBeingModifiedID, ownerKeys, isReview} = state;
    // Fixed for as long as the component is mounted. To look for the first open question again,
    // the parent has to mount it anew under another key.
    const [startFrom] = useState(() => getInitialOwnerQuestion(ownerBeingModifiedID, place, untracked(readDraft)));
    // In a review that opens at the summary, all questions are skipped. If something is missing,
    // startFrom is an earlier number and the usual questions are run through, less those that do
    // not apply to this owner. At the end the fresh draft is checked once more: if the first open
    // question is not the summary, onAskAgain starts another round instead of confirming.
    return (
        <StepsPage
            testID="BeneficialOwnerDetails"
            title={translate('beneficialOwnerInfoStep.companyOwner')}
            formID={SET_UP_FORM.formID}
            stepNames={stepNames}
            startStepIndex={3}
            steps={DETAILS}
            stepProps={{
                ...place,
                ownerBeingModifiedID,
                isUserEnteringHisOwnData: ownerBeingModifiedID === CURRENT_USER_KEY,
                otherOwners: ownerKeys.filter((ownerKey) => ownerKey !== ownerBeingModifiedID),
                onRemove: ownerKeys.includes(ownerBeingModifiedID) ? onRemove : undefined,
            }}
            startFrom={startFrom}
            // From the list one looks at the whole, and goes back to the list.
            skipSteps={isReview && startFrom === OWNER_SUMMARY ? ALL_QUESTIONS : listSkippedQuestions(ownerBeingModifiedID, place, draft)}
            refusedStep={useRefusedStep(getOwnerQuestions(ownerBeingModifiedID, place, draft))}
            // A nationality that was changed in the summary may ask for more than was told.
            onFinish={() => (getInitialOwnerQuestion(ownerBeingModifiedID, place, readDraft()) === OWNER_SUMMARY ? onConfirm() : onAskAgain())}
            onLeave={onLeave}
        />
    );
}

/** Who owns the company. Banks have to know everybody who holds a quarter of it. */
export function BeneficialOwnerInfo({policyCurrency = '', stepNames, onBackButtonPress, onSubmit}: NonUSDStepProps) {
    const {translate} = useLocalize();
    const {achData} = useSetUp();
    const [record] = useKorund(KORUNDKEYS.REIMBURSEMENT_ACCOUNT);
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const place = {currency: policyCurrency, country: useBankCountry(policyCurrency)};
    const companyName = useSubStepValues({COMPANY_NAME}).companyName || translate('beneficialOwnerInfoStep.companyOwnerFallback');
    // Part of the key of OwnerDetails. Raising it throws the old instance away, and the new one
    // works out its starting question from the current draft.
    const [round, setRound] = useState(0);
    const {isLoading, save} = useSaving({
        state: record,
        isSaving: record?.isSavingCorpayOnboardingBeneficialOwnersFields,
        forget: clearReimbursementAccountSaveCorpayOnboardingBeneficialOwners,
        onSaved: onSubmit,
    });

    // Takes the state as a parameter, because the flow may submit a state that has not been
    // rendered yet. The owners' details and files come from the draft, for the keys in that state.
    const submit = ({ownerKeys, isUserOwner, isAnyoneElseOwner}: OwnersState) => {
        const {ownerDetails, ownerFiles} = getOwnerDetailsAndOwnerFilesForBeneficialOwners(ownerKeys, readDraft());
        // The draft keeps the two answers apart: whether the user is an owner and whether somebody
        // else is. It is updated before the request is started.
        updateReimbursementAccountDraft({
            ownsMoreThan25Percent: isUserOwner,
            anyIndividualOwn25PercentOrMore: isAnyoneElseOwner,
            beneficialOwners: JSON.stringify(ownerDetails),
        });
        // Here the flag means any owner at all, the user included. If the user is the sole owner,
        // the draft holds false for anybody else, but the request says true. Without owners
        // beneficialOwnerIDs is undefined rather than an empty string.
        save(() =>
            saveCorpayOnboardingBeneficialOwners({
                inputs: JSON.stringify({...ownerDetails, anyIndividualOwn25PercentOrMore: ownerKeys.length > 0}),
                ...ownerFiles,
                beneficialOwnerIDs: ownerKeys.length > 0 ? ownerKeys.join(',') : undefined,
                bankAccountID: Number(achData?.bankAccountID ?? CONST.DEFAULT_NUMBER_ID),
            }),
        );
    };
    // The flow begins from what the draft and the account's data already hold. The way back is
    // worked out from the last state and, like the way forward, depends on whether there is room
    // for another owner.
    const {state, setState, follow, goBack} = useOwnersFlow({
        begin: () => getInitialOwnersState(readDraft(), achData, place),
        findWayBack: (last) => goBackInOwners(last, hasRoom),
        onSubmit: submit,
        onLeave: onBackButtonPress,
    });
    const {subStep, ownerBeingModifiedID, ownerKeys} = state;
    // Yes and no mean different things at different questions. The first concerns the user, the
    // second anybody else, and both store either answer. At a later question a yes stores that
    // there are others, while a no stores nothing and so does not undo the yes given before.
    const answer = (isYes: boolean) => {
        if (subStep === SUBSTEP.IS_USER_BENEFICIAL_OWNER) {
            updateReimbursementAccountDraft({ownsMoreThan25Percent: isYes});
        } else if (subStep === SUBSTEP.IS_ANYONE_ELSE_BENEFICIAL_OWNER || isYes) {
            updateReimbursementAccountDraft({anyIndividualOwn25PercentOrMore: isYes});
        }
        // A key for a new owner is made beforehand, whatever the answer, and answerOwnerQuestion
        // gets it along with the answer. The existing keys are passed in when it is made.
        follow(answerOwnerQuestion(state, isYes, createOwnerKey(readDraft(), place, ownerKeys), hasRoom));
    };

    // The key changes with the owner, with the kind of visit and with the round. Any of these
    // mounts the details afresh, which is needed because their starting question is fixed on
    // mounting.
    if (subStep === SUBSTEP.BENEFICIAL_OWNER_DETAILS_FORM) {
        return (
            <OwnerDetails
                key={`${ownerBeingModifiedID} ${state.isReview} ${round}`}
                state={state}
                place={place}
                stepNames={stepNames}
                onConfirm={() => setState(confirmOwner(state, hasRoom))}
                onAskAgain={() => setRound(round + 1)}
                onRemove={() => {
                    // An owner exists in two places: the answers in the draft and the key in the
                    // state. Both have to be changed on removal.
                    setDraftValues(SET_UP_FORM.formID, buildForgottenOwner(ownerBeingModifiedID));
                    setState(removeOwner(state, ownerBeingModifiedID));
                }}
                onLeave={goBack}
            />
        );
    }
    // Built from the draft of this render, so the list follows changes to it. A percentage that
    // reads as 0 or as no number becomes '', whereas 30 becomes '30'.
    const owners = ownerKeys.map((ownerKey) => {
        const {firstName, lastName, ownershipPercentage} = getValuesForOwner(ownerKey, draft);
        const percentage = String(readPercentage(ownershipPercentage) || '');
        return {ownerKey, name: `${firstName} ${lastName}`, description: translate('ownershipInfoStep.percentageOwned', percentage)};
    });
    // The same wrapper serves the yes-or-no questions and the list, which is handed over as its
    // child. Opening an owner from the list goes through reviewOwner, and submitting from the list
    // sends the current state.
    return (
        <OwnersQuestions
            testID="BeneficialOwnerInfo"
            stages={{stepNames, startStepIndex: 3}}
            state={state}
            companyName={companyName}
            isLoading={isLoading}
            onAnswer={answer}
            onBack={goBack}
        >
            <BeneficialOwnersList
                companyName={companyName}
                owners={owners}
                isLoading={isLoading}
                onOpen={(ownerKey) => setState(reviewOwner(state, ownerKey))}
                onSubmit={() => submit(state)}
            />
        </OwnersQuestions>
    );
}
