import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import {
    confirmExpense,
    getDraftTransaction,
    resetSplitShares,
    saveDraftPrice,
    setMoneyRequestParticipantsFromReport,
    setMoneyRequestReportID,
} from '@/libs/actions/IOU';
import {getDefaultExpensePolicy, getPersonalPolicy, isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {getPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import type {Policy, Report} from '@/types';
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
export function findDefaultWorkspace({iouType, backTo}: Pick<Step, 'backTo' | 'iouType'>): {policy: Policy; chat: Report} | undefined {
    if (iouType !== TYPE.CREATE || backTo) {
        return undefined;
    }
    const policy = getDefaultExpensePolicy(getAllPolicies(), Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID), getCurrentUserEmail());
    const chat = isPaidGroupPolicy(policy) && policy?.isPolicyExpenseChatEnabled ? getPolicyExpenseChat(getCurrentUserAccountID(), policy.id) : undefined;
    return policy && chat && {policy, chat};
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
    const workspace = findDefaultWorkspace(step);
    if (workspace) {
        const {policy, chat} = workspace;
        const isReported = policy.autoReporting || getPersonalPolicy()?.autoReporting;
        setMoneyRequestReportID(transactionID, isReported ? chat.reportID : CONST.REPORT.UNREPORTED_REPORT_ID);
        setMoneyRequestParticipantsFromReport(transactionID, chat, getCurrentUserAccountID());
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
