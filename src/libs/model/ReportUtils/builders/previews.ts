/*
 * Creates and updates the action that represents a money report inside its chat.
 * buildOptimisticReportPreview makes the first version, which counts one expense, and
 * updateReportPreview returns a changed copy for each later expense or payment. Both take their
 * text from the same message helper. Whether the transaction has a receipt decides who is shown as
 * the actor, which receipts are remembered and whether the preview stays a whisper.
 */
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {rand64} from '@/common/NumberUtils';
import {Str} from '@/common/Str';
import {getOriginalMessage} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isScanRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {getRecentTransactions, hasReceipt} from '@/libs/model/TransactionUtils/facts/states';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import type {Maybe, Message, Report, ReportAction, Transaction} from '@/types';
import {isTestTransactionReport} from '../facts/expenses';
import {isExpenseReport, isInvoiceReport} from '../facts/kinds';
import {getDelegateAccountID} from '../relations/people';
import {getReportPreviewMessage} from '../texts/previewMessage';

export type ReportPreviewAction = ReportAction<typeof CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW>;

/**
 * The html version is the encoded text, so characters with a meaning in HTML show up as typed.
 * When a preview is passed, the wording can take it into account.
 */
function buildPreviewMessage(report: Maybe<Report>, preview?: ReportPreviewAction): Message[] {
    const text = getReportPreviewMessage(report, preview);
    return [{html: Str.htmlEncode(text), text, isEdited: false, type: CONST.REPORT.MESSAGE.TYPE.COMMENT}];
}

/** What stands for a new expense report, IOU or invoice in its chat. */
export function buildOptimisticReportPreview(
    chatReport: Maybe<Report>,
    report: Report,
    comment = '',
    transaction?: Maybe<Transaction>,
    childReportID?: string,
    reportActionID: string = rand64(),
): ReportPreviewAction {
    // One timestamp serves the action and its first receipt, so the two can't differ by a moment.
    const created = getDBTime();
    const ownAccountID = getCurrentUserAccountID();
    const managerID = report.managerID ?? undefined;
    const withReceipt = hasReceipt(transaction);
    // Expense reports and invoices are spoken for by their owner, IOUs by their manager. This
    // counts only without a receipt; with one, the current user is the actor.
    const author = isInvoiceReport(report) || isExpenseReport(report) ? report.ownerAccountID : managerID;
    // The test drive's manager pays at once, unless the receipt has to be read first.
    const isPaidAtOnce = (!!transaction?.receipt?.isTestDriveReceipt || isTestTransactionReport(report)) && !(transaction && isScanRequest(transaction));
    // An account that can't be determined becomes -1 as the actor. When the report isn't paid at
    // once, the spread at the end adds no child state or status at all.
    return {
        reportActionID,
        reportID: chatReport?.reportID,
        actionName: CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW,
        pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD,
        isOptimisticAction: true,
        created,
        originalMessage: {linkedReportID: report.reportID},
        message: buildPreviewMessage(report),
        accountID: managerID,
        actorAccountID: withReceipt ? ownAccountID : (author ?? -1),
        delegateAccountID: getDelegateAccountID(),
        childReportID: childReportID ?? report.reportID,
        childMoneyRequestCount: 1,
        childLastActorAccountID: ownAccountID,
        childLastMoneyRequestComment: comment,
        childRecentReceiptTransactionIDs: withReceipt && transaction?.transactionID ? {[transaction.transactionID]: created} : undefined,
        childOwnerAccountID: report.ownerAccountID,
        childManagerAccountID: managerID,
        ...(isPaidAtOnce && {childStateNum: CONST.REPORT.STATE_NUM.APPROVED, childStatusNum: CONST.REPORT.STATUS_NUM.REIMBURSED}),
    };
}

/**
 * The older receipts are cut down to the recent ones before the new one joins, so the result can
 * hold one more than getRecentTransactions returns. If the new transaction is already among those
 * kept, its earlier time wins, because the older entries are spread last.
 */
function addRecentReceipt(receipts: Record<string, string | null>, {transactionID, created}: Transaction): Record<string, string | null> {
    // Entries whose time is null are dropped here, so they are neither ranked nor carried over.
    const times = Object.entries(receipts).flatMap(([id, time]) => (time ? [[id, time] as const] : []));
    const recentIDs = getRecentTransactions(Object.fromEntries(times));
    return {[transactionID]: created, ...Object.fromEntries(times.filter(([id]) => recentIDs.includes(id)))};
}

/** The preview after one more expense, or after a payment. */
export function updateReportPreview(
    report: Maybe<Report>,
    preview: ReportPreviewAction,
    isPayment = false,
    comment = '',
    transaction?: Maybe<Transaction>,
): ReportPreviewAction {
    // The explicit check for a transaction also lets the compiler accept it as present in the
    // addRecentReceipt call below.
    const withReceipt = !!transaction && hasReceipt(transaction);
    const receipts = preview.childRecentReceiptTransactionIDs ?? {};
    const original = getOriginalMessage(preview);
    // A payment leaves the count alone, while an expense raises it: 3 becomes 4, and a missing
    // count becomes 1. An empty comment keeps the previous one. The preview passed in isn't
    // changed.
    return {
        ...preview,
        message: buildPreviewMessage(report, preview),
        childLastMoneyRequestComment: comment || preview.childLastMoneyRequestComment,
        childMoneyRequestCount: (preview.childMoneyRequestCount ?? 0) + (isPayment ? 0 : 1),
        childRecentReceiptTransactionIDs: withReceipt ? addRecentReceipt(receipts, transaction) : receipts,
        // While a report holds only receipts that are being read, its preview is a whisper.
        originalMessage: original && {...original, whisperedTo: withReceipt ? original.whisperedTo : []},
    };
}
