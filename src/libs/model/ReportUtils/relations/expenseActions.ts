import {getLinkedTransactionID, listActions} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isOnHold} from '@/libs/model/TransactionUtils/facts/states';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getTransaction} from '@/libs/records/transactions';
import type {ReportAction, Transaction} from '@/types';

/** The report's expenses that are on hold and their actions, in the same order. */
export function getHoldReportActionsAndTransactions(reportID: string | undefined): {holdReportActions: ReportAction[]; holdTransactions: Transaction[]} {
    const held = listActions(getAllReportActions(reportID)).flatMap((action) => {
        const transaction = getTransaction(getLinkedTransactionID(action));
        return transaction && isOnHold(transaction) ? [{action, transaction}] : [];
    });
    return {holdReportActions: held.map(({action}) => action), holdTransactions: held.map(({transaction}) => transaction)};
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getIOUActionForTransactions(transactionIDs: readonly string[], reportID: string | undefined): ReportAction[] {
    const wanted = new Set<string | undefined>(transactionIDs);
    return listActions(getAllReportActions(reportID)).filter((action) => wanted.has(getLinkedTransactionID(action)));
}
