import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import {getOriginalMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isMoneyRequestAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isDeletedAction, isDeletedParentAction} from '@/libs/model/ReportActionsUtils/facts/states';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions, getTransactionsOfOriginal} from '@/libs/records/transactions';
import type {Maybe, Report, ReportAction, Transaction} from '@/types';
import {isExpenseSplit} from '../facts/kinds';
import {isExpenseUnreported, isTransactionPendingDelete, sortTransactions} from '../facts/states';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** By date, without those that wait to be deleted. */
export function getAllSortedTransactions(reportID: string | undefined): Transaction[] {
    return sortTransactions(getReportTransactions(reportID));
}

/** The parts into which an expense was split, as far as they still lie somewhere. */
export function getChildTransactions(originalTransactionID: string | undefined): Transaction[] {
    const isSomewhere = (child: Transaction) => isExpenseUnreported(child) || !!getReport(child.reportID);
    return sortTransactions(getTransactionsOfOriginal(originalTransactionID).filter((child) => isExpenseSplit(child) && isSomewhere(child)));
}

/** The expense that a thread is about. */
export function getTransactionID(thread: Maybe<Report>): string | undefined {
    const action = getReportAction(thread?.parentReportID, thread?.parentReportActionID);
    return isMoneyRequestAction(action) ? getOriginalMessage(action)?.IOUTransactionID : undefined;
}

/** The expenses of a report that still count. One whose deletion the server has not confirmed stays: whoever is online leaves it out. */
export function getAllNonDeletedTransactions(
    transactions: Collection<Transaction> | undefined,
    reportActions: readonly ReportAction[],
    isOffline = false,
    shouldKeepOrphans = false,
): Transaction[] {
    const actionsByTransactionID = new Map<string | undefined, ReportAction>();
    // From the end, so that the first action about an expense is the one that stays.
    for (const action of [...reportActions].reverse()) {
        if (isMoneyRequestAction(action)) {
            actionsByTransactionID.set(getOriginalMessage(action)?.IOUTransactionID, action);
        }
    }
    return Object.values(transactions ?? {}).filter((transaction) => {
        if (!transaction || isTransactionPendingDelete(transaction)) {
            return !!transaction;
        }
        const action = actionsByTransactionID.get(transaction.transactionID);
        if ((!action && shouldKeepOrphans) || (isOffline && action?.pendingAction === DELETE)) {
            return true;
        }
        return !isDeletedParentAction(action) && (reportActions.length === 0 || (!!action && !isDeletedAction(action)));
    });
}
