import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {clearByKey} from '@/libs/actions/CachedPDFPaths';
import {mergeActionUpdate, mergeReportUpdate, optimisticReportLastData} from '@/libs/actions/Report/actionUpdates';
import {isDeletedAction, listActions} from '@/libs/model/ReportActionsUtils';
import {isTransactionPendingDelete, wasNeverMade} from '@/libs/model/TransactionUtils';
import {write} from '@/libs/network/API';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getReportTransactions, getTransaction} from '@/libs/records/transactions';
import type {Maybe, Report, ReportAction} from '@/types';
import {Ledger} from './editExpense/Ledger';
import {findPlace} from './editExpense/place';
import {removeExpense} from './editExpense/steps';
import {isUserAwaited} from './newExpense/verdicts';

const {NEXT_STEP, REPORT, REPORT_ACTIONS, REPORT_METADATA, REPORT_VIOLATIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = KORUNDKEYS.COLLECTION;

const hasComments = ({reportID}: Report) =>
    listActions(getAllReportActions(reportID)).some((action) => action.actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT && !isDeletedAction(action));

/** What goes with an expense: its thread always, its report when nothing else is on it and nobody has written there. */
export function prepareToCleanUpMoneyRequest(transactionID: string, reportAction?: Maybe<ReportAction>, iouReport?: Maybe<Report>) {
    const transaction = getTransaction(transactionID);
    const report = getReport(transaction?.reportID ?? iouReport?.reportID);
    const action = reportAction ?? (transaction && findPlace(transaction).action);
    const hasOthers = getReportTransactions(report?.reportID).some((other) => other.transactionID !== transactionID && !isTransactionPendingDelete(other));
    // A report that the server has stays when an expense that it never had is taken off.
    const isAlone = wasNeverMade(transaction) ? !!report?.errorFields?.createChat : (report?.transactionCount ?? 1) <= 1;
    return {
        shouldDeleteTransactionThread: !!action?.childReportID,
        shouldDeleteIOUReport: !!report && isAlone && !hasOthers && !hasComments(report),
    };
}

/** The chat of a report that goes, without its preview. */
function leaveChat(report: Report): KorundUpdate[] {
    const chat = getReport(report.chatReportID);
    const previewID = report.parentReportActionID;
    if (!chat || !previewID) {
        return [];
    }
    return [
        mergeActionUpdate(chat.reportID, previewID, null),
        mergeReportUpdate(chat.reportID, {
            ...optimisticReportLastData(chat.reportID, {[previewID]: null}),
            ...(chat.iouReportID === report.reportID && {iouReportID: null}),
            hasOutstandingChildRequest: isUserAwaited(chat, {...report, nextStep: undefined}, report),
        }),
    ];
}

function forgetReport(reportID: string): KorundUpdate[] {
    return [REPORT, REPORT_ACTIONS, REPORT_METADATA, REPORT_VIOLATIONS, NEXT_STEP].map((collection) =>
        setUpdate(memberKey<unknown>(collection, reportID), null),
    );
}

/** Removes from the device an expense that the server has refused to make. It has counted in no total. */
export function cleanUpMoneyRequest(transactionID: string, reportAction?: Maybe<ReportAction>, iouReport?: Maybe<Report>): void {
    const transaction = getTransaction(transactionID);
    const {placeID = iouReport?.reportID, action = reportAction} = transaction ? findPlace(transaction) : {};
    const place = getReport(placeID);
    const updates = [setUpdate(memberKey(TRANSACTION, transactionID), null), setUpdate(memberKey(TRANSACTION_VIOLATIONS, transactionID), null)];
    if (action?.childReportID) {
        updates.push(...forgetReport(action.childReportID));
    }
    if (place?.errorFields?.createChat && prepareToCleanUpMoneyRequest(transactionID, action, iouReport).shouldDeleteIOUReport) {
        updates.push(...leaveChat(place), ...forgetReport(place.reportID));
    } else if (placeID && action) {
        updates.push(mergeActionUpdate(placeID, action.reportActionID, null));
    }
    Korund.update(updates);
}

export type DeleteMoneyRequestOptions = {
    transactionID: string | undefined;
    /** Needed only for an expense that is not on the device, such as a search result. */
    reportAction?: Maybe<ReportAction>;
};

/** Deletes an expense, on a report or tracked. */
export function deleteMoneyRequest({transactionID, reportAction}: DeleteMoneyRequestOptions): void {
    const transaction = getTransaction(transactionID);
    if (!transactionID || isTransactionPendingDelete(transaction)) {
        return;
    }
    clearByKey(transactionID);
    if (wasNeverMade(transaction)) {
        cleanUpMoneyRequest(transactionID, reportAction);
        return;
    }
    const ledger = new Ledger();
    const action = (transaction && findPlace(transaction).action) ?? reportAction;
    const report = getReport(transaction?.reportID);
    const {shouldDeleteIOUReport: shouldDeleteReport} = prepareToCleanUpMoneyRequest(transactionID, action);
    if (transaction) {
        removeExpense(ledger, transaction);
    }
    if (report && shouldDeleteReport) {
        ledger.dropReport(report.reportID);
        ledger.change(...leaveChat(report));
    }
    ledger.showErrorOn(transactionID, 'iou.error.genericDeleteFailureMessage');
    write(WRITE_COMMANDS.DELETE_MONEY_REQUEST, {transactionID, reportActionID: action?.reportActionID, shouldDeleteReport}, ledger.finish());
}
