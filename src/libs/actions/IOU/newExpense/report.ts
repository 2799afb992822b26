/*
 * Begins the report that a new expense goes into and works out its totals. beginReport builds an
 * empty report of the kind that the chat calls for, withFirstApprover may give it another manager,
 * and addToReport counts the expense in. Counting is a step of its own, so a report that is just
 * begun and one that exists already get their totals in the same way. None of these functions
 * changes the report it is given.
 */
import {CONST} from '@/CONST';
import {updateIOUOwnerAndTotal} from '@/libs/model/IOURequestUtils';
import {getAccountIDsByLogins} from '@/libs/model/PersonalDetailsUtils';
import {getSubmitToLogin} from '@/libs/model/PolicyUtils';
import {
    buildOptimisticExpenseReport,
    buildOptimisticInvoiceReport,
    buildOptimisticIOUReport,
    isInvoiceRoom,
    isIOUReport,
    isPolicyExpenseChat,
} from '@/libs/model/ReportUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@/libs/records/currentUser';
import {getPersonalDetail} from '@/libs/records/people';
import {getReportTransactions} from '@/libs/records/transactions';
import type {Report, Transaction} from '@/types';
import {getFreeReportID} from './destination';
import type {Destination, NewExpenseOptions} from './types';

/**
 * The count is zero and not left out, because addToReport would otherwise count the stored
 * transactions of the report.
 */
export const NO_TOTALS = {total: 0, unheldTotal: 0, nonReimbursableTotal: 0, unheldNonReimbursableTotal: 0, transactionCount: 0};

function buildReport({destination, expense, paymentType, optimisticIOUReportID}: NewExpenseOptions, previewID: string): Report {
    const {chat, person, policy} = destination;
    const {amount, currency} = expense;
    const own = getCurrentUserAccountID();
    const other = person?.accountID ?? CONST.DEFAULT_NUMBER_ID;
    const reportID = getFreeReportID(optimisticIOUReportID);
    if (isPolicyExpenseChat(chat)) {
        // The report has the workspace's currency. An amount in another currency can't be stated
        // in it, so 50 USD in a EUR workspace goes to the builder as 0.
        const reportCurrency = policy?.outputCurrency ?? currency;
        return buildOptimisticExpenseReport(
            chat.reportID,
            chat.policyID,
            own,
            reportCurrency === currency ? amount : 0,
            reportCurrency,
            0,
            previewID,
            reportID,
        );
    }
    if (isInvoiceRoom(chat)) {
        const name = getPersonalDetail(other)?.displayName ?? person?.login ?? '';
        // The invoice builder isn't passed the preview's ID, so it is put on the result.
        return {...buildOptimisticInvoiceReport(chat.reportID, chat.policyID, other, name, amount, currency), parentReportActionID: previewID};
    }
    // The side that receives the money comes first: the other person when the user pays, the user
    // when the user asks.
    return paymentType
        ? buildOptimisticIOUReport(other, own, amount, chat.reportID, currency, true, previewID, reportID)
        : buildOptimisticIOUReport(own, other, amount, chat.reportID, currency, !!expense.comment?.isDemoTransaction, previewID, reportID);
}

/** A report that is named after its first expense and doesn't hold it yet. */
export function beginReport(options: NewExpenseOptions, previewID: string): Report {
    const report = buildReport(options, previewID);
    // Marks of changes to the workspace's fields would never be taken off their copies.
    const fields = Object.entries(report.fieldList ?? {}).map(([name, {pendingAction, pendingFields, ...field}]) => [name, field] as const);
    // The zeros come after the builder's own totals and replace them. Without this, addToReport
    // would count the first expense twice. A report without a field list keeps it undefined and
    // doesn't get an empty one.
    return {...report, ...NO_TOTALS, fieldList: report.fieldList && Object.fromEntries(fields)};
}

/** A rule of the workspace may send a report to somebody else because of its first expense. */
export function withFirstApprover(report: Report, {chat, policy}: Destination, transaction: Transaction): Report {
    // The transaction is passed directly, as the report doesn't hold it yet. Outside a workspace
    // chat, or without a login, the manager stays.
    const login = isPolicyExpenseChat(chat) ? getSubmitToLogin(policy, getCurrentUserEmail(), [transaction]) : '';
    return login ? {...report, managerID: getAccountIDsByLogins([login])[0]} : report;
}

/**
 * The report with one more expense. One in another currency waits for the server's rate.
 *
 * @param spenderID between two people, the one who is owed the amount
 */
export function addToReport(report: Report, transaction: Transaction, spenderID: number): Report {
    // The amount must already have the sign that the report stores, as buildTransaction gives it.
    const {amount, currency, reimbursable, comment} = transaction;
    // When the report has no count, its stored transactions are counted, so the new one must not
    // be among them yet.
    const counted = {...report, transactionCount: (report.transactionCount ?? getReportTransactions(report.reportID).length) + 1};
    const isHeld = !!comment?.hold;
    // This comes before the currency check, so the helper for debts gets amounts in other
    // currencies too.
    if (isIOUReport(report)) {
        return updateIOUOwnerAndTotal(counted, spenderID, amount, currency, false, false, isHeld);
    }
    if (currency !== report.currency) {
        return counted;
    }
    // A held, non-reimbursable expense of -2000 on a report with a total and an unheld total of
    // -5000 gives a total of -7000, leaves the unheld total at -5000 and adds -2000 to the
    // non-reimbursable total. An expense that doesn't say whether it is reimbursable counts as
    // reimbursable.
    const add = (total: number | undefined, doesCount: boolean) => (total ?? 0) + (doesCount ? amount : 0);
    return {
        ...counted,
        total: add(report.total, true),
        unheldTotal: add(report.unheldTotal, !isHeld),
        nonReimbursableTotal: add(report.nonReimbursableTotal, reimbursable === false),
        unheldNonReimbursableTotal: add(report.unheldNonReimbursableTotal, reimbursable === false && !isHeld),
    };
}
