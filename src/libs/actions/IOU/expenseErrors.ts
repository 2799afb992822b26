import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {clearAllRelatedReportActionErrors} from '@/libs/actions/Report/actionErrors';
import {navigateToDovettaChatAndDeleteReport} from '@/libs/actions/Report/rooms';
import {clearError} from '@/libs/actions/Transaction/errors';
import {getExpenseShownIn, getLinkedTransactionID, listActions} from '@/libs/model/ReportActionsUtils';
import {getCreationReportErrors, isReportTransactionThread} from '@/libs/model/ReportUtils';
import {wasNeverMade} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {isReceiptError} from '@/libs/text/ErrorUtils';
import type {Maybe, Report, ReportAction, Transaction} from '@/types';
import {cleanUpMoneyRequest} from './deleteMoneyRequest';
import {findPlace} from './editExpense/place';

const wasRefused = (report: Report | undefined) => Object.values(getCreationReportErrors(report) ?? {}).some(Boolean);

/** Closes the error of an edit, and takes the edit's entry out of the thread. The old value is back already. */
export function dismissRefusedEdit(transactionID: string, fields: readonly string[]): void {
    const transaction = getTransaction(transactionID);
    if (!transaction) {
        return;
    }
    const keys = fields.flatMap((field) => Object.keys(transaction.errorFields?.[field] ?? {}));
    const threadID = findPlace(transaction).action?.childReportID;
    for (const action of listActions(getAllReportActions(threadID)).filter(({errors}) => keys.some((key) => errors?.[key]))) {
        clearAllRelatedReportActionErrors(threadID, action);
    }
    Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), {errorFields: Object.fromEntries(fields.map((field) => [field, null]))});
}

/** Why the last step of an expense was refused, as a hold. What concerns its making or its receipt is not among it. */
export function getStepErrors(transaction: Maybe<Transaction>): Transaction['errors'] {
    const errors = wasNeverMade(transaction) ? [] : Object.entries(transaction?.errors ?? {}).filter(([, error]) => error && !isReceiptError(error));
    return errors.length > 0 ? Object.fromEntries(errors) : undefined;
}

export function dismissStepErrors(transaction: Transaction): void {
    const errors = Object.fromEntries(Object.keys(getStepErrors(transaction) ?? {}).map((key) => [key, null]));
    Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transaction.transactionID), {errors});
}

function clearErrorsOf(transactionID: string | undefined, action: Maybe<ReportAction>, placeID: string | undefined): void {
    if (transactionID && getTransaction(transactionID)) {
        clearError(transactionID);
    }
    if (action?.errors) {
        clearAllRelatedReportActionErrors(placeID, action);
    }
}

/** Takes the errors off the expense that a report shows, and off its actions. */
export function clearExpenseErrors(reportID: string | undefined): void {
    const report = getReport(reportID);
    const action = getExpenseShownIn(report);
    clearErrorsOf(getLinkedTransactionID(action), action, isReportTransactionThread(report) ? report?.parentReportID : reportID);
}

/** Closes the errors on an expense's card. What the server has refused to make leaves the device. */
export function dismissErrorsOnCard(transaction: Transaction, action: Maybe<ReportAction>): void {
    if (wasNeverMade(transaction)) {
        cleanUpMoneyRequest(transaction.transactionID, action);
    } else {
        clearErrorsOf(transaction.transactionID, action, transaction.reportID);
    }
}

/**
 * Closes the error above the expense that a report shows. What the server has refused to make leaves the device.
 *
 * @param isRetrying It is sent again. That makes another expense in its place, for which the chat has to stay.
 */
export function dismissExpenseErrors(reportID: string | undefined, isRetrying = false): void {
    const report = getReport(reportID);
    const action = getExpenseShownIn(report);
    const transaction = getTransaction(getLinkedTransactionID(action));
    const isOnlyHere = wasNeverMade(transaction);
    if (!report || (!isOnlyHere && (isRetrying || !wasRefused(report)))) {
        clearExpenseErrors(reportID);
        return;
    }
    if (Navigation.getReportRHPActiveRoute()) {
        Navigation.goBack();
    }
    const iouReport = getReport(transaction?.reportID);
    const chat = getReport(iouReport?.chatReportID);
    if (!transaction || !isOnlyHere) {
        clearExpenseErrors(reportID);
        navigateToDovettaChatAndDeleteReport(reportID, true, true);
        return;
    }
    const isChatRefused = wasRefused(chat);
    cleanUpMoneyRequest(transaction.transactionID, action, iouReport);
    if (isChatRefused && !isRetrying) {
        navigateToDovettaChatAndDeleteReport(chat?.reportID, true, true);
    }
}
