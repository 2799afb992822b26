/** Ticked expenses, for the actions that know nothing of search. An admin ticks some that the store doesn't have. */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {unholdRequest} from '@/libs/actions/IOU/hold';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {fetchReports} from '@/libs/actions/Report/openReport';
import {getIOUActionForReportID, getIOUActionForTransactionID, listActions} from '@/libs/model/ReportActionsUtils';
import {checkBulkRejectHydration, lacksExpenses} from '@/libs/model/ReportUtils';
import {readEntry, readTransactionEntry} from '@/libs/model/SearchUIUtils';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {SearchTransaction, Transaction} from '@/types';
import {findResultsWith, findSearchedReport} from './followStore';

const {REPORT_ACTIONS, TRANSACTION} = KORUNDKEYS.COLLECTION;

function withoutSearchFields(found: SearchTransaction): Transaction {
    const {accountID, managerID, policyID, canDelete, hash, groupAmount, groupCurrency, groupExchangeRate, withdrawalID, ...rest} = found;
    const {isFromOneTransactionReport, transactionThreadReportID, ...expense} = rest;
    return expense;
}

export function findSearchedExpenses(transactionIDs: readonly string[]): Transaction[] {
    return transactionIDs.flatMap((transactionID) => {
        const stored = getTransaction(transactionID);
        const found = stored ? undefined : readTransactionEntry(findResultsWith(transactionID), transactionID);
        return stored ?? (found ? withoutSearchFields(found) : []);
    });
}

/** Puts into the store what it lacks of these expenses, their reports and their actions. */
export function storeSearchedExpenses(transactionIDs: readonly string[]): Transaction[] {
    const expenses = findSearchedExpenses(transactionIDs);
    const updates = expenses.flatMap((expense) => {
        const {transactionID, reportID = ''} = expense;
        const report = getReport(reportID) ? undefined : findSearchedReport(reportID);
        const found = listActions(readEntry(findResultsWith(transactionID), memberKey(REPORT_ACTIONS, reportID)));
        const action = getIOUActionForReportID(reportID, transactionID) ? undefined : getIOUActionForTransactionID(found, transactionID);
        return [
            ...(report ? [mergeReportUpdate(reportID, report)] : []),
            ...(action ? [mergeActionUpdate(reportID, action.reportActionID, action)] : []),
            ...(getTransaction(transactionID) ? [] : [mergeUpdate(memberKey(TRANSACTION, transactionID), expense)]),
        ];
    });
    Korund.update(updates);
    return expenses;
}

/** A part of a split can't be split anew without its original, which no search finds. */
export const lacksOriginal = ({comment}: Transaction) => !!comment?.originalTransactionID && !getTransaction(comment.originalTransactionID);

/** For what looks at the rest of the report too. Offline it gets what the results have. */
export async function fetchReportsOfExpenses(transactionIDs: readonly string[]): Promise<Transaction[]> {
    const isStoredInPart = (expense: Transaction) => lacksOriginal(expense) || lacksExpenses(getReport(expense.reportID));
    const reportIDs = new Set(storeSearchedExpenses(transactionIDs).flatMap((expense) => (isStoredInPart(expense) && expense.reportID) || []));
    await fetchReports([...reportIDs]);
    return findSearchedExpenses(transactionIDs);
}

/** What a rejection does depends on the rest of the report and on its workspace. Tells whether they are there now. */
export async function fetchForRejection(transactionIDs: readonly string[]): Promise<boolean> {
    const expenses = await fetchReportsOfExpenses(transactionIDs);
    const selected = Object.fromEntries(expenses.map(({transactionID, reportID = ''}) => [transactionID, {reportID}]));
    return expenses.length === transactionIDs.length && checkBulkRejectHydration(selected).areHydrated;
}

export function unholdMoneyRequestsOnSearch(transactionIDs: readonly string[]): void {
    for (const {reportID, transactionID} of storeSearchedExpenses(transactionIDs)) {
        unholdRequest(transactionID, getIOUActionForReportID(reportID, transactionID)?.childReportID);
    }
}
