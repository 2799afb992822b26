import {CONST} from '@/CONST';
import {type ActionsOrList, getLinkedTransactionID, isActionOfType, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isTransactionThread} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils/relations/lookups';
import {getReimbursable} from '@/libs/model/TransactionUtils/facts/fields';
import {isOnHold, isTransactionPendingDelete, wasNeverMade} from '@/libs/model/TransactionUtils/facts/states';
import {getAllReportActions, getReportAction} from '@/libs/records/reportActions';
import {getTransaction, getTransactionsOfOriginal} from '@/libs/records/transactions';
import type {Maybe, Report, ReportAction, Transaction} from '@/types';
import {isExpenseReport} from '../facts/kinds';
import {isClosedReport} from '../facts/states';
import {getReport, getReportTransactions} from './lookups';
import {isActionCreator, isReportOwner} from './people';

const {FORWARDED, REOPENED, RETRACTED} = CONST.REPORT.ACTIONS.TYPE;

type GivenTransactions = Maybe<readonly Transaction[]>;

const isCounted = (expense: Transaction) => !isTransactionPendingDelete(expense) && !wasNeverMade(expense);

/** The expense that an action is about. */
export function getLinkedTransaction(reportAction: Maybe<ReportAction>, transactions?: GivenTransactions): Transaction | undefined {
    const transactionID = getLinkedTransactionID(reportAction);
    return transactionID && transactions ? transactions.find((transaction) => transaction.transactionID === transactionID) : getTransaction(transactionID);
}

/** Without those that wait to be deleted, and those that the server has refused to make. */
export function listCountedExpenses(reportID: string | undefined): Transaction[] {
    return getReportTransactions(reportID).filter(isCounted);
}

/** The given expenses may be those of many reports. */
export function hasExpenses(reportID: string | undefined, transactions?: GivenTransactions): boolean {
    return transactions ? transactions.some((transaction) => transaction.reportID === reportID) : getReportTransactions(reportID).length > 0;
}

/** Whether these, or else the stored ones, are not yet all expenses of a report. */
export function lacksExpenses(report: Maybe<Report>, transactions?: GivenTransactions): boolean {
    const expenses = transactions ?? getReportTransactions(report?.reportID);
    return expenses.filter(isCounted).length < (report?.transactionCount ?? 0);
}

/** Of expenses that are missing, the report's totals tell whether some are on hold. */
export function hasHeldExpenses(reportID: string | undefined, transactions?: GivenTransactions, report: Maybe<Report> = getReport(reportID)): boolean {
    const isTotalPartlyHeld = report?.unheldTotal !== undefined && report.unheldTotal !== report.total;
    return (transactions ?? getReportTransactions(reportID)).some(isOnHold) || (isTotalPartlyHeld && lacksExpenses(report, transactions));
}

export function hasOnlyHeldExpenses(reportID: string | undefined, transactions?: GivenTransactions): boolean {
    const expenses = transactions ?? getReportTransactions(reportID);
    return expenses.length > 0 && expenses.every(isOnHold);
}

export function hasNonReimbursableTransactions(reportID: string | undefined): boolean {
    return !getReportTransactions(reportID).every(getReimbursable);
}

export function hasOnlyNonReimbursableTransactions(reportID: string | undefined): boolean {
    const expenses = getReportTransactions(reportID);
    return expenses.length > 0 && !expenses.some(getReimbursable);
}

/** What is left of an expense report whose expenses have all been deleted or moved. */
export function isClosedExpenseReportWithNoExpenses(report: Maybe<Report>, transactions?: GivenTransactions): boolean {
    if (!report || !isExpenseReport(report) || !isClosedReport(report)) {
        return false;
    }
    return !report.total && !report.transactionCount && !report.nonReimbursableTotal && !hasExpenses(report.reportID, transactions);
}

/** The action that has put an expense on hold. It lies in the expense's thread, or in that of the part which has taken it over from the whole. */
export function getHoldAction(transaction: Maybe<Transaction>, threadReportID: string | undefined): ReportAction | undefined {
    const {hold, originalTransactionID} = transaction?.comment ?? {};
    const own = getReportAction(threadReportID, hold);
    if (own || !hold || !originalTransactionID) {
        return own;
    }
    const threadIDs = getTransactionsOfOriginal(originalTransactionID).map((part) => getIOUActionForReportID(part.reportID, part.transactionID)?.childReportID);
    return threadIDs.map((threadID) => getReportAction(threadID, hold)).find(Boolean);
}

/** Whether the current user has put the expense on hold. */
export function isHoldCreator(transaction: Maybe<Transaction>, threadReportID: string | undefined): boolean {
    return isActionCreator(getHoldAction(transaction, threadReportID));
}

/** Both people of an IOU report can add expenses to it. */
export function doesReportContainRequestsFromMultipleUsers(report: Maybe<Report>): boolean {
    const expenseActions = listActions(getAllReportActions(report?.reportID)).filter((action) => isTransactionThread(action) && !isDeletedAction(action));
    return new Set(expenseActions.map((action) => action.actorAccountID)).size > 1;
}

/** An approver has passed the report on to the next. */
export function hasForwardedAction(reportID: string | undefined): boolean {
    return listActions(getAllReportActions(reportID)).some((action) => isActionOfType(action, FORWARDED));
}

export function hasReportBeenReopened(report: Maybe<Report>, reportActions?: ActionsOrList): boolean {
    return listActions(reportActions ?? getAllReportActions(report?.reportID)).some((action) => isActionOfType(action, REOPENED));
}

export function hasReportBeenRetracted(report: Maybe<Report>, reportActions?: ActionsOrList): boolean {
    return listActions(reportActions ?? getAllReportActions(report?.reportID)).some((action) => isActionOfType(action, RETRACTED));
}

export function hasIOUWaitingOnCurrentUserBankAccount(chatReport: Maybe<Report>): boolean {
    const moneyReport = getReport(chatReport?.iouReportID);
    return !!moneyReport?.isWaitingOnBankAccount && isReportOwner(moneyReport);
}
