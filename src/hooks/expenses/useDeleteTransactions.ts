import {deleteMoneyRequest} from '@/libs/actions/IOU';
import {getIOUActionForTransactionID} from '@/libs/model/ReportActionsUtils';
import type {ReportAction} from '@/types';

/** @param reportActions those that the screen shows, for expenses that only a search has found */
export function useDeleteTransactions({reportActions = []}: {reportActions?: readonly ReportAction[]} = {}) {
    /** Each is a command of its own, so that one that is refused doesn't keep the others. */
    const deleteTransactions = (transactionIDs: readonly string[]) => {
        for (const transactionID of transactionIDs) {
            deleteMoneyRequest({transactionID, reportAction: getIOUActionForTransactionID(reportActions, transactionID)});
        }
    };
    return {deleteTransactions};
}
