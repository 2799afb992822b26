/*
 * Moves an expense report through its approval: submitting it, approving it and changing who
 * approves. Each operation reads the report's current record first and quietly stops if there is
 * none; submitting and approving also stop if its state doesn't allow the step. It then builds one
 * report action and the matching change of the report, and sends both with a write whose
 * parameters carry that action's ID. Approving also settles what happens to held expenses and
 * looks for the next approver, whose presence decides between forwarding and final approval.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {getAccountIDsByLogins, getLoginByAccountID} from '@/libs/model/PersonalDetailsUtils';
import {getSubmitToAccountID, isSubmitAndClose} from '@/libs/model/PolicyUtils';
import {listActions} from '@/libs/model/ReportActionsUtils';
import {
    buildOptimisticApprovedReportAction,
    buildOptimisticChangeApproverReportAction,
    buildOptimisticSubmittedReportAction,
    findLoginAfterApproval,
    findLoginInTurn,
    getApprovalChain,
    getSpendOfReport,
    getSubmittedState,
    isExpenseReport,
    isOpenExpenseReport,
    isProcessingReport,
    isReportManager,
    isReportOwner,
    REPORT_STATE,
} from '@/libs/model/ReportUtils';
import {sortTransactions} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import {joinUpdateLists} from '@/libs/records/updateLists';
import type {Maybe, Policy, Report, ReportAction, Transaction} from '@/types';
import {decideAboutHolds} from './heldExpenses';
import {buildStep, readCurrent} from './step';

const {FORWARDED, SUBMITTED_AND_CLOSED} = CONST.REPORT.ACTIONS.TYPE;

/** Hands an open report to its first approver, or closes it where the workspace has no approvals. */
export function submitReport(expenseReport: Maybe<Report>, givenPolicy?: Maybe<Policy>): void {
    // The caller's report may be out of date, so the state is checked on the current record. A
    // report that is no longer open is left alone.
    const report = readCurrent(expenseReport);
    if (!report || !isOpenExpenseReport(report)) {
        return;
    }
    const {reportID, total = 0, currency = '', policyID} = report;
    // The stored policy wins, and the given one serves only when none is stored.
    const policy = getPolicy(policyID) ?? givenPolicy;
    const approverID = getSubmitToAccountID(policy, report);
    // An approver ID of 0 or below means that nobody was found, and the report then keeps its
    // present manager.
    const managerID = approverID > 0 ? approverID : report.managerID;
    // Set only when somebody other than the owner submits, so that the action can name them.
    const inPlaceOfOwner = isReportOwner(report) ? undefined : getCurrentUserAccountID();
    const submitted = buildOptimisticSubmittedReportAction(total, currency, reportID, inPlaceOfOwner, policy?.approvalMode);
    // Only the name of the action changes. Its ID stays the same, so the request and the local
    // update still agree.
    const action: ReportAction = isSubmitAndClose(policy) ? {...submitted, actionName: SUBMITTED_AND_CLOSED} : submitted;
    write(
        WRITE_COMMANDS.SUBMIT_REPORT,
        {reportID, managerAccountID: managerID ?? undefined, reportActionID: action.reportActionID},
        buildStep({report, policy, action, change: {...getSubmittedState(policy), managerID}}),
    );
}

/**
 * Finds who has to approve after the current user. An undefined result means that the chain ends
 * here and the approval is final.
 */
function findNextApproverID(report: Report, policy: Maybe<Policy>, expenses: readonly Transaction[]): number | undefined {
    const chain = getApprovalChain(policy, report, sortTransactions(expenses));
    const ownLogin = getCurrentUserEmail();
    const approverLogin = findLoginInTurn(chain, ownLogin, report.approvals);
    // The user's own approval is not on the report yet, so it is added to a copy. Without it the
    // search would still count the user as outstanding. Actions that carry errors are left out, so
    // a failed step doesn't pass for one that happened.
    const login = findLoginAfterApproval({
        report: {...report, approvals: {...report.approvals, [ownLogin]: true}},
        policy,
        chain,
        ownerLogin: getLoginByAccountID(report.ownerAccountID) ?? '',
        approverLogin,
        actions: listActions(getAllReportActions(report.reportID)).filter(({errors}) => isEmptyObject(errors ?? {})),
    });
    return login ? getAccountIDsByLogins([login])[0] : undefined;
}

/**
 * Gives the user's approval. The report is then with the next approver or waits for its payment: approving never pays.
 *
 * @param full false leaves the expenses that are on hold behind, on a report of their own
 */
export function approveMoneyRequest(expenseReport: Maybe<Report>, givenPolicy?: Maybe<Policy>, full = true): void {
    const report = readCurrent(expenseReport);
    // All four must hold: the report exists, is an expense report, is being processed and has the
    // user as its manager.
    if (!report || !isExpenseReport(report) || !isProcessingReport(report) || !isReportManager(report)) {
        return;
    }
    const policy = getPolicy(report.policyID) ?? givenPolicy;
    // No answer about the holds stops the approval before anything is built or sent.
    const holds = decideAboutHolds(report, policy, full);
    if (!holds) {
        return;
    }
    // Replaces the totals with those left after the held expenses. The action, the search for the
    // next approver and the amounts sent all have to use this copy, not the report as it was read.
    const remaining = {...report, ...holds.totals};
    const {reportID, total = 0, currency = ''} = remaining;
    const managerID = findNextApproverID(remaining, policy, holds.expenses);
    const approved = buildOptimisticApprovedReportAction(total, currency, reportID);
    // With a next approver the action counts as forwarded and the report only changes its manager.
    // Without one it stays an approval and the report takes the approved state.
    const action: ReportAction = managerID ? {...approved, actionName: FORWARDED} : approved;
    const change = {...holds.totals, ...(managerID ? {managerID} : REPORT_STATE.APPROVED)};
    // If held expenses go to a report of their own, that report is handed over as a sibling and
    // the step is marked as partial.
    const step = buildStep({report, policy, action, change, isPartial: !!holds.rest, siblings: holds.rest && [holds.rest]});
    // Nobody approves what they have not seen. A total that waits for an exchange rate, nobody has.
    const seen = report.total === undefined || report.pendingFields?.total ? undefined : getSpendOfReport(remaining);
    // Both amounts are undefined when the total was not seen.
    const amounts = {amount: seen?.totalDisplaySpend, amountDue: seen?.reimbursableSpend};
    // The updates for the holds are joined ahead of those for the approval itself.
    write(
        WRITE_COMMANDS.APPROVE_MONEY_REQUEST,
        {reportID, approvedReportActionID: action.reportActionID, ...amounts, ...holds.parameters},
        joinUpdateLists(holds.lists, step),
    );
}

/**
 * Shared by both ways of changing the approver. It gives undefined when the report can't be read,
 * and its callers then send nothing.
 */
function buildApproverChange(expenseReport: Maybe<Report>, managerID: number, givenPolicy: Maybe<Policy>) {
    const report = readCurrent(expenseReport);
    if (!report) {
        return undefined;
    }
    const action = buildOptimisticChangeApproverReportAction(managerID, getCurrentUserAccountID());
    const policy = getPolicy(report.policyID) ?? givenPolicy;
    // The request and the update lists come from one action, so the ID sent is the ID stored. The
    // error text is a translation key.
    return {
        parameters: {reportID: report.reportID, reportActionID: action.reportActionID},
        lists: buildStep({report, policy, action, change: {managerID}, error: 'common.genericErrorMessage'}),
    };
}

/**
 * The email goes only to the server; the local change needs just the account ID.
 */
export function addReportApprover(report: Maybe<Report>, newApproverEmail: string, newApproverAccountID: number, policy?: Maybe<Policy>): void {
    const change = buildApproverChange(report, newApproverAccountID, policy);
    if (change) {
        write(WRITE_COMMANDS.ADD_REPORT_APPROVER, {...change.parameters, newApproverEmail}, change.lists);
    }
}

/** An admin approves in place of the whole chain. */
export function assignReportToMe(report: Maybe<Report>, policy?: Maybe<Policy>): void {
    // The user becomes the manager through the same change that adding an approver makes, with
    // their own account ID.
    const change = buildApproverChange(report, getCurrentUserAccountID(), policy);
    if (change) {
        write(WRITE_COMMANDS.ASSIGN_REPORT_TO_ME, change.parameters, change.lists);
    }
}
