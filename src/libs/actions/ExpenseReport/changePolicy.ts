import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {readCurrent} from '@/libs/actions/IOU/workflow/step';
import {dismissProductTraining} from '@/libs/actions/ProductTraining';
import {
    buildOptimisticChangePolicyReportAction,
    getPolicyExpenseChat,
    getStateAfterMove,
    isExpenseReport,
    isReportOwner,
    listCountedExpenses,
} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {waitForWrites, write} from '@/libs/network/API';
import {getReport} from '@/libs/records/reports';
import {joinUpdateLists} from '@/libs/records/updateLists';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Policy, Report} from '@/types';
import {buildMove, inviteOwner, updatePolicyIdForReportAndThreads} from './moveToWorkspace';

/** @param newChatID the owner's chat in that workspace, when the same command makes it */
export function buildOptimisticChangePolicyData(report: Report, policy: Policy, newChatID?: string) {
    const chatID = newChatID ?? getPolicyExpenseChat(report.ownerAccountID, policy.id)?.reportID;
    const action = buildOptimisticChangePolicyReportAction(report.policyID, policy.id);
    const {preview, ...lists} = buildMove({
        report,
        policy,
        // An approver need not know the owner's chat. The server tells where the report has gone.
        chatID: chatID ?? '',
        isChatHere: !!chatID,
        expenses: listCountedExpenses(report.reportID),
        change: {...getStateAfterMove(report, policy), ...(report.debtorAccountID && isReportOwner(report) && {debtorAccountID: null})},
        action,
    });
    updatePolicyIdForReportAndThreads(report.reportID, policy.id, undefined, lists.optimisticData, lists.failureData);
    return {...lists, optimisticReportPreviewAction: preview, optimisticMovedReportAction: action};
}

function findMovableReport(givenReport: Maybe<Report>, policy: Policy): Report | undefined {
    const report = readCurrent(givenReport);
    return isExpenseReport(report) && report?.policyID !== policy.id ? report : undefined;
}

function describeMove({reportID}: Report, policy: Policy, move: ReturnType<typeof buildOptimisticChangePolicyData>) {
    return {
        reportID,
        policyID: policy.id,
        reportPreviewReportActionID: move.optimisticReportPreviewAction.reportActionID,
        changePolicyReportActionID: move.optimisticMovedReportAction.reportActionID,
    };
}

/** How long the explanation waits for the server, which may refuse the move. */
const ANSWER_PATIENCE_MS = 2000;

/** Explains once what a change of workspace means. A move that was refused needs no explanation. */
async function navigateToTrainingModal({reportID}: Report, policy: Policy): Promise<void> {
    if (Korund.get(KORUNDKEYS.NVP_DISMISSED_PRODUCT_TRAINING)?.[CONST.CHANGE_POLICY_TRAINING_MODAL]) {
        return;
    }
    const patience = new Promise<void>((resolve) => startTimer(resolve, ANSWER_PATIENCE_MS));
    await Promise.race([waitForWrites(WRITE_COMMANDS.CHANGE_REPORT_POLICY), patience]);
    if (getReport(reportID)?.policyID === policy.id) {
        // Offline there is nothing to wait for, and the page that chose the workspace is still closing: its step back would take this one along.
        runAfterInteractions(() => Navigation.navigate(ROUTES.CHANGE_POLICY_EDUCATIONAL_MODAL));
    }
}

/** Moves an expense report to another workspace of its owner. */
export function changeReportPolicy(expenseReport: Maybe<Report>, policy: Maybe<Policy>): void {
    const report = policy && findMovableReport(expenseReport, policy);
    if (!report) {
        return;
    }
    const move = buildOptimisticChangePolicyData(report, policy);
    write(WRITE_COMMANDS.CHANGE_REPORT_POLICY, describeMove(report, policy, move), joinUpdateLists(move));
    navigateToTrainingModal(report, policy);
}

/** Moves a report to a workspace that its owner is not in yet. */
export function changeReportPolicyAndInviteSubmitter(expenseReport: Maybe<Report>, policy: Maybe<Policy>): void {
    const report = policy && findMovableReport(expenseReport, policy);
    const invitation = report && inviteOwner(report, policy);
    if (!report || !invitation) {
        return;
    }
    const move = buildOptimisticChangePolicyData(report, policy, invitation.parameters.policyExpenseChatReportID);
    write(WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER, {...describeMove(report, policy, move), ...invitation.parameters}, invitation.around(move));
    navigateToTrainingModal(report, policy);
}

export function dismissChangePolicyModal(): void {
    dismissProductTraining(CONST.CHANGE_POLICY_TRAINING_MODAL);
}
