import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {clearReportFieldKeyErrors} from '@/libs/actions/Report/reportFields';
import {buildOptimisticTransactionAction} from '@/libs/model/ReportUtils';
import {isTransactionPendingDelete, wasNeverMade} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Maybe, Policy, PolicyCategories, Report, Transaction} from '@/types';
import {Ledger} from './editExpense/Ledger';
import {findPlace} from './editExpense/place';
import {moveExpense} from './editExpense/steps';

/** In a report's `errorFields`. */
export const ADDED_EXPENSES = 'addedExpenses';

const {UNREPORTED_REPORT_ID} = CONST.REPORT;
const {MOVED_TRANSACTION, UNREPORTED_TRANSACTION} = CONST.REPORT.ACTIONS.TYPE;

function moveAndTell(ledger: Ledger, transaction: Transaction, target: Report | undefined) {
    const {transactionID, reportID: fromReportID = UNREPORTED_REPORT_ID} = transaction;
    const threadID = findPlace(transaction).action?.childReportID;
    const reportActionID = moveExpense(ledger, transaction, target);
    const told = buildOptimisticTransactionAction(target ? MOVED_TRANSACTION : UNREPORTED_TRANSACTION, threadID, fromReportID);
    if (threadID && !isTransactionPendingDelete(ledger.getExpense(transactionID))) {
        ledger.addAction(threadID, told);
    }
    ledger.showErrorOn(transactionID, 'iou.error.genericMoveFailureMessage');
    return {reportActionID, movedReportActionID: told.reportActionID};
}

function moveOnto(transactionIDs: readonly string[], newReport: Maybe<Report>, ledger: Ledger): void {
    const reportID = newReport?.reportID ?? UNREPORTED_REPORT_ID;
    // As it is stored now: what a screen hands over may not know of the move before this one.
    const target = getReport(reportID) ?? newReport ?? undefined;
    const moves = [...new Set(transactionIDs)].flatMap((transactionID) => {
        const transaction = getTransaction(transactionID);
        if (transaction?.reportID === reportID || isTransactionPendingDelete(transaction) || wasNeverMade(transaction)) {
            return [];
        }
        // One that only a search has shown is left to the server.
        return [[transactionID, transaction ? moveAndTell(ledger, transaction, target) : {}] as const];
    });
    if (moves.length === 0) {
        return;
    }
    const transactionList = moves.map(([transactionID]) => transactionID).join(',');
    const transactionIDToReportActionAndThreadData = JSON.stringify(Object.fromEntries(moves));
    write(WRITE_COMMANDS.CHANGE_TRANSACTIONS_REPORT, {transactionList, reportID, transactionIDToReportActionAndThreadData}, ledger.finish());
}

/** Moves expenses onto a report. Without one they go back to their owner's personal space. The reports that they leave stay, even empty. */
export function changeTransactionsReport(
    transactionIDs: readonly string[],
    newReport?: Maybe<Report>,
    policy?: Maybe<Policy>,
    policyCategories?: Maybe<PolicyCategories>,
): void {
    moveOnto(transactionIDs, newReport, new Ledger({policy, policyCategories}));
}

/** Adds expenses from the page of the report. A refusal is told there too: the expenses are out of sight again, with their own errors. */
export function addUnreportedExpenses(transactionIDs: readonly string[], report: Maybe<Report>): void {
    const ledger = new Ledger();
    if (report) {
        if (getReport(report.reportID)?.errorFields?.[ADDED_EXPENSES]) {
            clearReportFieldKeyErrors(report.reportID, ADDED_EXPENSES);
        }
        const errors = ledger.buildErrors('iou.error.genericMoveFailureMessage');
        ledger.onFailure(mergeReportUpdate(report.reportID, {errorFields: {[ADDED_EXPENSES]: errors}}));
    }
    moveOnto(transactionIDs, report, ledger);
}
