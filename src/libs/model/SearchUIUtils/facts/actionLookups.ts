/** What rows need of the actions among the results, looked up once for all of them. */
import {getOriginalMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isHoldAction, isMoneyRequestAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isFinishedExport} from '@/libs/model/ReportUtils/facts/exports';
import type {Maybe, ReportAction, SearchData} from '@/types';
import {listEntries} from './entries';

/**
 * Goes through the actions once and then through the expenses, so that a row can find its action
 * by transaction ID without a search of its own. If two money request actions name the same
 * transaction, the later one stays.
 */
export function createReportActionsLookupMaps(data: Maybe<SearchData>) {
    const {reportActions, transactions} = listEntries(data);
    const moneyRequestReportActionsByTransactionID = new Map<string, ReportAction>();
    const holdReportActionsByTransactionID = new Map<string, ReportAction>();
    const holds = new Map<string, ReportAction>();
    for (const [, actions] of reportActions) {
        for (const action of Object.values(actions)) {
            const transactionID = isMoneyRequestAction(action) ? getOriginalMessage(action)?.IOUTransactionID : undefined;
            if (action && transactionID) {
                moneyRequestReportActionsByTransactionID.set(transactionID, action);
            } else if (isHoldAction(action)) {
                // Kept under its own ID for now, because the link runs the other way: the expense
                // names its hold in comment.hold.
                holds.set(action.reportActionID, action);
            }
        }
    }
    for (const {comment, transactionID} of transactions) {
        // Without holds this ends the loop before the first expense is looked at.
        if (holdReportActionsByTransactionID.size === holds.size) {
            break;
        }
        const hold = holds.get(comment?.hold ?? '');
        if (hold) {
            holdReportActionsByTransactionID.set(transactionID, hold);
        }
    }
    return {moneyRequestReportActionsByTransactionID, holdReportActionsByTransactionID};
}

/**
 * Reports without a finished export get no entry.
 */
export function getLastExportsByReportID(data: Maybe<SearchData>): Map<string, ReportAction> {
    const lastExports = new Map<string, ReportAction>();
    for (const [reportID, actions] of listEntries(data).reportActions) {
        for (const action of Object.values(actions)) {
            // Dates are compared as text, which works because they run from the year down:
            // "2024-05-01 10:00:00" is greater than "2024-04-30 23:59:59". Of two exports at the
            // same moment the first stays.
            if (action && isFinishedExport(action) && action.created > (lastExports.get(reportID)?.created ?? '')) {
                lastExports.set(reportID, action);
            }
        }
    }
    return lastExports;
}
