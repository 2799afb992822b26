import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {confirmExpense, findDefaultWorkspace, getDraftTransaction, resetSplitShares, saveDraftPrice, sendDraftsToWorkspace} from '@/libs/actions/IOU';
import {
    getFlowTitle,
    goOnFromFirstStep,
    hasParticipantsFromReport,
    navigateToConfirmationPage,
    type Step,
    shouldSkipConfirmation,
    takeParticipantsFromReport,
} from '../frame';
import {chooseParticipants, getReceivers} from '../participants/chooseParticipants';

const {TYPE} = CONST.IOU;

/** Where a trip that was begun at the create button goes without asking. */
function findWorkspaceAhead({iouType, backTo}: Pick<Step, 'backTo' | 'iouType'>) {
    return iouType === TYPE.CREATE && !backTo ? findDefaultWorkspace() : undefined;
}

/** The workspace that prices the trip, as far as that is known. */
export function findPricingPolicy({transaction, policy, ...step}: Pick<Step, 'backTo' | 'iouType' | 'policy' | 'transaction'>) {
    return policy ?? (getReceivers(transaction).length > 0 ? undefined : findWorkspaceAhead(step)?.policy);
}

/** The button says so where it makes the expense. */
export function getDistanceButtonKey(step: Step): PlainTranslationKey {
    if (step.isEditing || step.backTo) {
        return 'common.save';
    }
    return shouldSkipConfirmation(step) ? getFlowTitle(step.iouType) : 'common.next';
}

/** After the way of a new trip is known. Where its workspace is still open, the confirmation prices it. */
export function goOnFromDistanceStep(step: Step): void {
    const {transactionID} = step;
    const workspace = findWorkspaceAhead(step);
    const receivers = getReceivers(step.transaction);
    if (workspace && receivers.length > 0) {
        // Whoever comes back for the distance has said already whom it is for.
        saveDraftPrice(transactionID, step.policy);
        navigateToConfirmationPage({...step, ...chooseParticipants(step, receivers)});
        return;
    }
    if (workspace) {
        const {policy, chat} = workspace;
        sendDraftsToWorkspace([transactionID], workspace);
        saveDraftPrice(transactionID, policy);
        navigateToConfirmationPage({...step, iouType: TYPE.SUBMIT, reportID: chat.reportID});
        return;
    }
    if (step.backTo || hasParticipantsFromReport(step)) {
        saveDraftPrice(transactionID, step.policy);
    }
    if (step.transaction?.splitShares) {
        resetSplitShares(getDraftTransaction(transactionID));
    }
    if (shouldSkipConfirmation(step)) {
        takeParticipantsFromReport(step);
        if (confirmExpense(step)) {
            return;
        }
    }
    goOnFromFirstStep(step);
}
