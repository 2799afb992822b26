/*
 * Leads the user through the questions about who owns the company and sends the result to the bank
 * account. The flow state from useOwnersFlow decides what is on screen: the detail screens for one
 * owner, or else the yes/no questions with the list of owners. Owner keys live in that state,
 * while the owners' names and addresses live in the form draft under IDs made from those keys.
 * Submitting joins the two, so a key and its draft values have to be added and removed together.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, untracked, useKorund} from '@/korund';
import {updateBeneficialOwnersForBankAccount, updateReimbursementAccountDraft} from '@/libs/actions/BankAccounts';
import {setDraftValues} from '@/libs/actions/FormActions';
import {StepsPage} from '@/pages/frames/StepsPage';
import {ReimbursementAccountInputIDs} from '@/types/form';
import {SET_UP_FORM, useRefusedStep, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {BeneficialOwnersList} from '../../owners/BeneficialOwnersList';
import {OwnersQuestions, useOwnersFlow} from '../../owners/OwnersQuestions';
import {type OwnersState, reviewOwner} from '../../owners/ownersState';
import {AddressUBO, ConfirmationUBO, DateOfBirthUBO, LegalNameUBO, SocialSecurityNumberUBO} from './detailSteps';
import {answerOwnerQuestion, confirmOwner, goBackInOwners, listOwnerKeys, removeOwner} from './ownersFlow';
import {buildForgottenOwner, createOwnerKey, getInitialOwnersState, getOwnerQuestions, getValuesForBeneficialOwner} from './ownerValues';

const {SUBSTEP} = CONST.BANK_ACCOUNT.BENEFICIAL_OWNER_INFO_STEP;
const DETAILS = [LegalNameUBO, DateOfBirthUBO, SocialSecurityNumberUBO, AddressUBO, ConfirmationUBO];
/**
 * Positions in DETAILS of the four screens that ask something. REVIEW is therefore 4, the position
 * of ConfirmationUBO. Adding or removing a question means changing both arrays.
 */
const ALL_QUESTIONS = [0, 1, 2, 3];
const REVIEW = ALL_QUESTIONS.length;
const STAGES = {stepNames: CONST.BANK_ACCOUNT.STEP_NAMES, startStepIndex: 4};

/**
 * Reads the draft at the time of the call. Callbacks use it to get the newest values instead of
 * those from the last render.
 */
const readDraft = () => Korund.get(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);

type OwnerDetailsProps = {
    state: OwnersState;
    onConfirm: () => void;
    onRemove: () => void;
    onLeave: () => void;
};

/** The questions about one owner. Whoever is in the list already is shown as a whole. */
function OwnerDetails({state, onConfirm, onRemove, onLeave}: OwnerDetailsProps) {
    const {translate} = useLocalize();
    const {ownerBeingModifiedID: beneficialOwnerBeingModifiedID, ownerKeys, isReview} = state;
    const questions = getOwnerQuestions(beneficialOwnerBeingModifiedID);
    // Decides once per mount where to begin: at the first question with an empty field, or at the
    // review if there is none. With name and birth date filled but no SSN digits, findIndex gives
    // 2 and the user starts there. With everything filled it gives -1, which becomes 4. This
    // relies on getOwnerQuestions listing the questions in the order of DETAILS.
    const [startFrom] = useState(() => {
        const draft = untracked(readDraft);
        const firstOpen = questions.findIndex((inputIDs) => inputIDs.some((inputID) => !draft?.[inputID]));
        return firstOpen < 0 ? REVIEW : firstOpen;
    });
    // Removal is offered only for an owner whose key is already in the list. One who is still
    // being added gets no onRemove, and so no such row.
    return (
        <StepsPage
            {...STAGES}
            testID="BeneficialOwnerDetails"
            title={translate('beneficialOwnerInfoStep.companyOwner')}
            formID={SET_UP_FORM.formID}
            steps={DETAILS}
            stepProps={{beneficialOwnerBeingModifiedID, onRemove: ownerKeys.includes(beneficialOwnerBeingModifiedID) ? onRemove : undefined}}
            startFrom={startFrom}
            // From the list one looks at the whole, and goes back to the list.
            skipSteps={isReview ? ALL_QUESTIONS : undefined}
            refusedStep={useRefusedStep(questions)}
            onFinish={onConfirm}
            onLeave={onLeave}
        />
    );
}

/** Who owns the company. Banks have to know everybody who holds a quarter of it. */
export function BeneficialOwnersStep({onBackButtonPress}: {onBackButtonPress: () => void}) {
    const {translate} = useLocalize();
    const {achData, isLoading} = useSetUp();
    // This subscription redraws the list when an owner's values change, which a call to readDraft
    // would not do.
    const [draft] = useKorund(KORUNDKEYS.FORMS.REIMBURSEMENT_ACCOUNT_FORM_DRAFT);
    const {firstName, lastName} = useSubStepValues(ReimbursementAccountInputIDs.PERSONAL_INFO_STEP);
    const companyName =
        useSubStepValues(ReimbursementAccountInputIDs.BUSINESS_INFO_STEP).companyName || translate('beneficialOwnerInfoStep.companyOwnerFallback');

    // Takes the state as an argument because the flow hands over its last state itself, and that
    // may be newer than the one this render closed over.
    const submit = (last: OwnersState) => {
        if (!achData?.policyID) {
            return;
        }
        const beneficialOwnerKeys = [...listOwnerKeys(last)];
        // Built from the same keys in the same order, so the owner at a given position belongs to
        // the key at that position.
        const owners = beneficialOwnerKeys.map((ownerKey) => getValuesForBeneficialOwner(ownerKey, readDraft()));
        // The owners travel as one JSON text, while their keys stay an array.
        const answers = {ownsMoreThan25Percent: last.isUserOwner, beneficialOwners: JSON.stringify(owners), beneficialOwnerKeys};
        updateBeneficialOwnersForBankAccount(Number(achData.bankAccountID ?? CONST.DEFAULT_NUMBER_ID), answers, achData.policyID);
    };
    const {state, setState, follow, goBack} = useOwnersFlow({
        begin: () => getInitialOwnersState(readDraft(), achData),
        findWayBack: goBackInOwners,
        onSubmit: submit,
        onLeave: onBackButtonPress,
    });
    const {subStep, ownerBeingModifiedID} = state;
    const answer = (isYes: boolean) => {
        // A key for a possible next owner is made on every answer. It gets the existing keys and
        // the draft, and answerOwnerQuestion decides what to do with it.
        const move = answerOwnerQuestion(state, isYes, createOwnerKey(readDraft(), state.ownerKeys));
        // Only these two questions have a field of their own in the draft. Any other answer just
        // moves the flow.
        if (subStep === SUBSTEP.IS_USER_UBO) {
            updateReimbursementAccountDraft({ownsMoreThan25Percent: isYes});
        } else if (subStep === SUBSTEP.IS_ANYONE_ELSE_UBO) {
            updateReimbursementAccountDraft({anyIndividualOwn25PercentOrMore: isYes});
        }
        follow(move);
    };

    if (subStep === SUBSTEP.UBO_DETAILS_FORM) {
        // The key holds both the owner and the review flag. When either changes, the screens are
        // mounted anew and startFrom is worked out again; without it, the next owner would open at
        // the previous owner's starting point.
        return (
            <OwnerDetails
                key={`${ownerBeingModifiedID} ${state.isReview}`}
                state={state}
                onConfirm={() => setState(confirmOwner(state))}
                onRemove={() => {
                    // Clears the owner's draft values along with dropping the key below. Dropping
                    // the key alone would leave the person's details behind in the draft.
                    setDraftValues(SET_UP_FORM.formID, buildForgottenOwner(ownerBeingModifiedID));
                    setState(removeOwner(state, ownerBeingModifiedID));
                }}
                onLeave={goBack}
            />
        );
    }
    const others = listOwnerKeys(state).map((ownerKey) => {
        const owner = getValuesForBeneficialOwner(ownerKey, draft);
        return {ownerKey, name: `${owner.firstName} ${owner.lastName}`, description: `${owner.street}, ${owner.city}, ${owner.state} ${owner.zipCode}`};
    });
    // The user's details come from the personal step and not from an owner record, so this entry
    // has no ownerKey. It is placed first, and only if the user said they are an owner.
    const user = {name: `${firstName} ${lastName}`, description: translate('beneficialOwnerInfoStep.you')};
    return (
        <OwnersQuestions
            testID="BeneficialOwnersStep"
            stages={STAGES}
            state={state}
            companyName={companyName}
            isLoading={isLoading}
            onAnswer={answer}
            onBack={goBack}
        >
            <BeneficialOwnersList
                companyName={companyName}
                owners={state.isUserOwner ? [user, ...others] : others}
                isLoading={isLoading}
                onOpen={(ownerKey) => setState(reviewOwner(state, ownerKey))}
                onSubmit={() => submit(state)}
            />
        </OwnersQuestions>
    );
}
