/*
 * Works out which actions a search row offers, in order of precedence. `getActions` finds the
 * records under a key and hands them to `getActionsOf`, which settles the cases that need no look
 * at the user's rights and leaves the others to `listSteps`. Policies, chats and name-value pairs
 * are read from the search results passed in, not from storage. The list returned is never empty:
 * where no step applies, it holds a single DONE, PAID or VIEW.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {getSubmitToAccountID} from '@/libs/model/PolicyUtils/relations/approvers';
import {isExportAction} from '@/libs/model/ReportPrimaryActionUtils/verdicts/offers';
import {getInvoiceReceiverPolicyID, isInvoiceReport, isMoneyRequestReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isArchivedReport, isClosedReport, isPaid} from '@/libs/model/ReportUtils/facts/states';
import {isOneTransactionReport} from '@/libs/model/ReportUtils/relations/expenseKinds';
import {hasHeldExpenses} from '@/libs/model/ReportUtils/relations/expenses';
import {canApproveIOU, canIOUBePaid, canSubmitReport} from '@/libs/model/ReportUtils/rights/approveAndPay';
import {isAllowedToApproveExpenseReport} from '@/libs/model/ReportUtils/rights/expenseReports';
import type {Maybe, Report, ReportAction, SearchData, SearchKey, SearchTransactionAction, Transaction, TransactionViolations} from '@/types';
import {isReportEntry, isTransactionEntry, listEntries, readEntry, readPolicyEntry, readReportEntry, readTransactionEntry} from '../facts/entries';

const {COLLECTION} = KORUNDKEYS;
const {APPROVE, DONE, EXPORT_TO_ACCOUNTING, PAID, PAY, SUBMIT, VIEW} = CONST.SEARCH.ACTION_TYPES;

/** What is the same for all rows of one list. */
export type ActionContext = {
    data: Maybe<SearchData>;
    allViolations: Record<string, TransactionViolations>;
    currentSearch: SearchKey | undefined;
    currentUserEmail: string;
};

/** A report with the expenses that the results hold of it, or one expense. */
type Subject = {report: Maybe<Report>} & ({expenses: readonly Transaction[]; actions?: readonly ReportAction[]} | {expense: Transaction});

function readNameValuePairs(data: Maybe<SearchData>, reportID = '') {
    return readEntry(data, memberKey(COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID));
}

function listSteps({data, allViolations, currentUserEmail}: ActionContext, report: Report, expenses: readonly Transaction[], canExport: boolean) {
    const policy = readPolicyEntry(data, report.policyID);
    const chat = readReportEntry(data, report.chatReportID);
    const chatPairs = readNameValuePairs(data, report.chatReportID);
    // Only an invoice has a receiving workspace. The receiver named on the report itself comes
    // before the one named on its chat.
    const receiverPolicy = isInvoiceReport(report) ? readPolicyEntry(data, getInvoiceReceiverPolicyID(report) ?? getInvoiceReceiverPolicyID(chat)) : undefined;
    // Payment is possible if either mode allows it; the second is tried only when the first says
    // no.
    const canPay = [false, true].some((onlyElsewhere) => canIOUBePaid(report, chat, policy, expenses, onlyElsewhere, chatPairs, receiverPolicy));
    const isHeld = hasHeldExpenses(report.reportID, expenses, report);
    // Order matters, as the first entry comes to stand on the button: PAY, then export, then
    // approval or submission, which is added further down.
    const steps: SearchTransactionAction[] = [...(canPay && !isHeld ? [PAY] : []), ...(canExport ? [EXPORT_TO_ACCOUNTING] : [])];
    // `canPay` ignores the hold here. A closed report that could be paid but has held expenses
    // therefore goes on to the checks below, and ends as VIEW rather than DONE if they add
    // nothing.
    if (isClosedReport(report) && !canPay) {
        return steps.length > 0 ? steps : [DONE];
    }
    const isArchived = isArchivedReport(readNameValuePairs(data, report.reportID)) || isArchivedReport(chatPairs);
    const canApprove = !isHeld && canApproveIOU(report, policy, expenses);
    const canSubmit = canSubmitReport(report, policy, expenses, allViolations, isArchived, currentUserEmail);
    // The check of the approval right guards submission too, so a user who fails it sees neither
    // step. Approval wins when both are possible, and the list never holds the two together.
    if ((canApprove || canSubmit) && isAllowedToApproveExpenseReport(report, getSubmitToAccountID(policy, report), policy)) {
        steps.push(canApprove ? APPROVE : SUBMIT);
    }
    return steps.length > 0 ? steps : [VIEW];
}

/** `getActions` for callers that have the records at hand. */
export function getActionsOf(context: ActionContext, subject: Subject): SearchTransactionAction[] {
    const {report} = subject;
    // Comes before the check for a missing report, so in the export search even a row without one
    // offers export.
    if (context.currentSearch === CONST.SEARCH.SEARCH_KEYS.EXPORT) {
        return [EXPORT_TO_ACCOUNTING];
    }
    if (!report) {
        return [VIEW];
    }
    const isWhole = 'expenses' in subject;
    // Only a whole report can be exported; a single expense always gets false here.
    const canExport = isWhole && isExportAction(report, readPolicyEntry(context.data, report.policyID), subject.actions);
    // A paid report that can still be exported goes on, or PAID would hide the export.
    if (isPaid(report) && !canExport) {
        // Until the money has reached its owner, their report reads as approved.
        return [report.isWaitingOnBankAccount ? VIEW : PAID];
    }
    if (report.errors || !(isMoneyRequestReport(report) || isInvoiceReport(report))) {
        return [VIEW];
    }
    if (isWhole) {
        return listSteps(context, report, subject.expenses, canExport);
    }
    // An expense speaks for its report only when it is the only one there.
    const isOnlyOne = isInvoiceReport(report) ? (report.transactionCount ?? 1) === 1 : isOneTransactionReport(report);
    // An invoice without a `transactionCount` is taken to have one expense. With a count of 2,
    // each of its expenses offers only VIEW, and so does an expense with errors of its own.
    return isOnlyOne && !subject.expense.errors ? listSteps(context, report, [subject.expense], false) : [VIEW];
}

/** What the user can do with the expense or report under this key. The row's button shows the first. */
export function getActions(
    data: Maybe<SearchData>,
    allViolations: Record<string, TransactionViolations>,
    key: string,
    currentSearch: SearchKey | undefined,
    currentUserEmail: string,
    reportActions: readonly ReportAction[] = [],
): SearchTransactionAction[] {
    const context = {data, allViolations, currentSearch, currentUserEmail};
    // Cutting off the collection prefix leaves the ID. A transaction key without a record falls
    // through to the report branch.
    const expense = isTransactionEntry(key) ? readTransactionEntry(data, key.slice(COLLECTION.TRANSACTION.length)) : undefined;
    if (expense) {
        return getActionsOf(context, {report: readReportEntry(data, expense.reportID), expense});
    }
    const report = isReportEntry(key) ? readReportEntry(data, key.slice(COLLECTION.REPORT.length)) : undefined;
    // Without a report this compares with undefined, which does no harm: `getActionsOf` then
    // returns before it looks at the expenses.
    const expenses = listEntries(data).transactions.filter(({reportID}) => reportID === report?.reportID);
    return getActionsOf(context, {report, expenses, actions: reportActions});
}
