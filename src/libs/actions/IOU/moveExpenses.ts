import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {buildOptimisticTransactionAction} from '@/libs/model/ReportUtils';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Maybe, Policy, PolicyCategories, Report, Transaction} from '@/types';
import {Ledger} from './editExpense/Ledger';
import {findPlace} from './editExpense/place';
import {moveExpense} from './editExpense/steps';
import {wasNeverMade} from './editExpense/totals';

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

/** Moves expenses onto a report. Without one they go back to their owner's personal space. The reports that they leave stay, even empty. */
export function changeTransactionsReport(
    transactionIDs: readonly string[],
    newReport?: Maybe<Report>,
    policy?: Maybe<Policy>,
    policyCategories?: Maybe<PolicyCategories>,
): void {
    const reportID = newReport?.reportID ?? UNREPORTED_REPORT_ID;
    // As it is stored now: what a screen hands over may not know of the move before this one.
    const target = getReport(reportID) ?? newReport ?? undefined;
    const ledger = new Ledger({policy, policyCategories});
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
