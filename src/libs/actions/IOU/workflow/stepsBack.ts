/*
 * Takes an expense report back to an earlier state by writing one request together with a local
 * step that carries the changed fields and a new report action. Each exported function passes its
 * report through readCurrent, checks the state of the result, and returns silently when the check
 * fails. Reopening, retracting and unapproving share one helper. Cancelling a payment builds its
 * own step, because the state it returns to depends on the report's history.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {notifyNewAction} from '@/libs/actions/Report/reportEvents';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils';
import {getOriginalMessageOfType, listActions} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticCancelPaymentReportAction,
    buildOptimisticReopenedReportAction,
    buildOptimisticRetractedReportAction,
    buildOptimisticUnapprovedReportAction,
    findMoveAfterPayment,
    getSpendOfReport,
    getStateWithoutPayment,
    isExpenseReport,
    isOpenReport,
    isPaid,
    isProcessingReport,
    isReportApproved,
    REPORT_STATE,
} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, Policy, Report, ReportAction} from '@/types';
import {buildStep, readCurrent} from './step';

const {REOPEN_REPORT, RETRACT_REPORT, UNAPPROVE_EXPENSE_REPORT} = WRITE_COMMANDS;

type StepBack = typeof REOPEN_REPORT | typeof RETRACT_REPORT | typeof UNAPPROVE_EXPENSE_REPORT;

function goBack(command: StepBack, report: Report, givenPolicy: Maybe<Policy>, change: Partial<Report>, action: ReportAction): void {
    // The stored policy wins; the caller's copy only fills in when none is found under the
    // report's policyID.
    const policy = getPolicy(report.policyID) ?? givenPolicy;
    // The request and the step must name the same action, so both take it from one object.
    // isCancelledIOU comes after the spread and is therefore false whatever the change holds.
    write(
        command,
        {reportID: report.reportID, reportActionID: action.reportActionID},
        buildStep({report, policy, action, change: {...change, isCancelledIOU: false}, isPartial: true}),
    );
}

/** An admin opens a report again that has not been paid. */
export function reopenReport(expenseReport: Maybe<Report>, policy?: Maybe<Policy>): void {
    const report = readCurrent(expenseReport);
    // A paid report is turned away here; cancelPayment is the way back for that one.
    if (report && !isOpenReport(report) && !isPaid(report)) {
        goBack(REOPEN_REPORT, report, policy, {...REPORT_STATE.OPEN, hasReportBeenReopened: true}, buildOptimisticReopenedReportAction());
    }
}

/** The owner takes a submitted report back. */
export function retractReport(expenseReport: Maybe<Report>, policy?: Maybe<Policy>): void {
    const report = readCurrent(expenseReport);
    if (report && isProcessingReport(report)) {
        goBack(RETRACT_REPORT, report, policy, {...REPORT_STATE.OPEN, hasReportBeenRetracted: true}, buildOptimisticRetractedReportAction());
    }
}

/** The report waits for its last approver again. */
export function unapproveExpenseReport(expenseReport: Maybe<Report>, policy?: Maybe<Policy>): void {
    const report = readCurrent(expenseReport);
    if (report && isReportApproved({report})) {
        const action = buildOptimisticUnapprovedReportAction(report.total ?? 0, report.currency ?? '', report.reportID);
        goBack(UNAPPROVE_EXPENSE_REPORT, report, policy, REPORT_STATE.SUBMITTED, action);
    }
}

/** The report waits for its payment again, or for its approval when it was paid before it came to this workspace. */
export function cancelPayment(expenseReport: Maybe<Report>, givenPolicy?: Maybe<Policy>): void {
    const report = readCurrent(expenseReport);
    // A payment still waiting on a bank account can be cancelled as well, which is why the change
    // below clears that flag.
    if (!report || !isExpenseReport(report) || !(isPaid(report) || report.isWaitingOnBankAccount)) {
        return;
    }
    const {reportID, chatReportID = '', currency = '', managerID} = report;
    const policy = getPolicy(report.policyID) ?? givenPolicy;
    // Actions that carry errors are dropped, so a failed one counts neither in the search for the
    // move nor in the state worked out from the history.
    const history = listActions(getAllReportActions(reportID)).filter(({errors}) => isEmptyObject(errors ?? {}));
    const move = findMoveAfterPayment(history);
    // Without a move there is no name to pass on; a move that lacks the old workspace's name gives
    // an empty text instead.
    const paidIn = move && (getOriginalMessageOfType(move, CONST.REPORT.ACTIONS.TYPE.CHANGE_POLICY)?.fromPolicyName ?? '');
    const action = buildOptimisticCancelPaymentReportAction(reportID, getSpendOfReport(report).reimbursableSpend, currency, paidIn);
    // With managerID 7 and a move whose policy submits to 9, the report goes to 9. Without a move
    // this is 0, and 7 stays.
    const approverID = move ? getSubmitToAccountID(policy, report) : 0;
    const change = {
        ...getStateWithoutPayment(policy, history),
        managerID: approverID > 0 ? approverID : managerID,
        isCancelledIOU: !move,
        isWaitingOnBankAccount: false,
    };
    // The request names the manager from before the change, even when the step puts another
    // approver in place.
    write(
        WRITE_COMMANDS.CANCEL_PAYMENT,
        {iouReportID: reportID, chatReportID, managerAccountID: managerID ?? CONST.DEFAULT_NUMBER_ID, reportActionID: action.reportActionID},
        buildStep({report, policy, action, change}),
    );
    notifyNewAction(reportID, getCurrentUserAccountID());
}
