import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, mergeUpdate} from '@/korund';
import {mergeActionUpdate, mergeReportUpdate} from '@/libs/actions/Report/actionUpdates';
import {createTransactionThreadReport, setOptimisticTransactionThread} from '@/libs/actions/Report/threads';
import {getIOUActionForReportID} from '@/libs/model/ReportActionsUtils';
import {findSelfDMReportID, isOneTransactionReport} from '@/libs/model/ReportUtils';
import {getTransactionFromTransactionListItem} from '@/libs/model/SearchUIUtils';
import {isExpenseUnreported} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {ROUTES} from '@/ROUTES';
import type {TransactionListItemType} from '@/types';

/** Which records of an expense the store has already. */
export type TransactionPreviewData = Record<'hasParentReport' | 'hasParentReportAction' | 'hasTransaction' | 'hasTransactionThreadReport', boolean>;

/** In place of the ID of an action or a thread that there isn't. */
const NO_ID = '0';

const toRealID = (id: string | undefined) => (id === NO_ID ? undefined : id);

const findPlaceID = (item: TransactionListItemType) => (isExpenseUnreported(item) ? findSelfDMReportID() : item.reportID);

/** Puts what the results hold of an expense into the store, so that its page has something to show at once. */
export function setOptimisticDataForTransactionThreadPreview(item: TransactionListItemType, has: TransactionPreviewData, childReportID?: string): void {
    const {report, reportAction, transactionID, policyID} = item;
    const placeID = findPlaceID(item);
    const actionID = toRealID(reportAction?.reportActionID);
    const updates: KorundUpdate[] = [];
    if (!has.hasParentReport && report) {
        updates.push(mergeReportUpdate(report.reportID, report));
    }
    if (!has.hasParentReportAction && placeID && actionID) {
        updates.push(mergeActionUpdate(placeID, actionID, {...reportAction, ...(childReportID && {childReportID})}));
    }
    if (!has.hasTransaction) {
        updates.push(mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), getTransactionFromTransactionListItem(item)));
    }
    Korund.update(updates);
    if (!has.hasTransactionThreadReport) {
        setOptimisticTransactionThread(childReportID, placeID, actionID, policyID);
    }
}

/**
 * Opens the expense of a row: its thread, which is made when there is none, or its report when it is the only one there.
 *
 * @param previewData without it the store is asked. What it has is never older than the results
 * @returns the ID of the thread
 */
export function createAndOpenSearchTransactionThread(
    item: TransactionListItemType,
    backTo: string | undefined,
    threadReportID?: string,
    previewData?: Omit<TransactionPreviewData, 'hasTransactionThreadReport'>,
    shouldNavigate = true,
): string | undefined {
    const {report, reportAction, transactionID} = item;
    const placeID = findPlaceID(item);
    const has = previewData ?? {
        hasParentReport: !!getReport(item.reportID),
        hasParentReportAction: !!getReportAction(placeID, reportAction?.reportActionID),
        hasTransaction: !!getTransaction(transactionID),
    };
    setOptimisticDataForTransactionThreadPreview(item, {...has, hasTransactionThreadReport: true}, toRealID(threadReportID));
    const action = getIOUActionForReportID(placeID, transactionID) ?? reportAction;
    const makeThread = () => {
        const stored = getReport(item.reportID) ?? report;
        return action
            ? createTransactionThreadReport(stored, action)
            : createTransactionThreadReport(stored, undefined, getTransactionFromTransactionListItem(item), item.violations);
    };
    // A thread that only the server has is asked for by its page.
    const threadID = toRealID(action?.childReportID ?? reportAction?.childReportID) ?? makeThread()?.reportID;
    const reportID = isOneTransactionReport(report) ? item.reportID : threadID;
    if (shouldNavigate && reportID) {
        Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, backTo}));
    }
    return threadID;
}
