import {CONST} from '@/CONST';
import type {Collection} from '@/korund';
import {getOriginalMessage, isDeletedAction, isDeletedParentAction, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils';
import type {ReportAction, Transaction} from '@/types';

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The action by which the expense came into the report. */
export function getIOUActionForTransactionID(actions: readonly ReportAction[], transactionID: string): ReportAction | undefined {
    return actions.find((action) => isMoneyRequestAction(action) && getOriginalMessage(action)?.IOUTransactionID === transactionID);
}

/** The expenses of a report that still count. One whose deletion the server has not confirmed stays: whoever is online leaves it out. */
export function getAllNonDeletedTransactions(
    transactions: Collection<Transaction> | undefined,
    reportActions: readonly ReportAction[],
    isOffline = false,
    shouldKeepOrphans = false,
): Transaction[] {
    return Object.values(transactions ?? {}).filter((transaction) => {
        if (!transaction || transaction.pendingAction === DELETE) {
            return !!transaction;
        }
        const action = getIOUActionForTransactionID(reportActions, transaction.transactionID);
        if ((!action && shouldKeepOrphans) || (isOffline && action?.pendingAction === DELETE)) {
            return true;
        }
        return !isDeletedParentAction(action) && (reportActions.length === 0 || !isDeletedAction(action));
    });
}
