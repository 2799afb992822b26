import {getReportIDForExpense} from '@/libs/model/MergeTransactionUtils';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {type IOUAction, isIOUReport} from '@/libs/model/ReportUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import type {Transaction} from '@/types';

/** Where an expense stands: on its report, or in the chat with oneself. */
export function findPlace(transaction: Transaction): {placeID: string | undefined; action: IOUAction | undefined} {
    const placeID = getReportIDForExpense(transaction);
    return {placeID, action: getIOUActionForReportID(placeID, transaction.transactionID)};
}

export function findSpender(transaction: Transaction): number {
    return findPlace(transaction).action?.actorAccountID ?? getReport(transaction.reportID)?.ownerAccountID ?? getCurrentUserAccountID();
}

/** Only a debt between people is stored with the sign that it was entered with. Without its report, the sign has to tell. */
export function isDebt(transaction: Transaction): boolean {
    const report = getReport(transaction.reportID);
    return report ? isIOUReport(report) : !isExpenseUnreported(transaction) && transaction.amount > 0;
}
