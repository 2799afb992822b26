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

const {TYPE} = CONST.IOU;

/** Where a trip that was begun at the create button goes without asking. */
export function findWorkspaceOfTrip({iouType, backTo}: Pick<Step, 'backTo' | 'iouType'>) {
    return iouType === TYPE.CREATE && !backTo ? findDefaultWorkspace() : undefined;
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
    const workspace = findWorkspaceOfTrip(step);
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
