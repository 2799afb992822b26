import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import type {Maybe, Transaction} from '@/types';
import {getCreated, getStoredAmount, getStoredMerchant} from './fields';
import {isDistanceRequest} from './kinds';
import {isFetchingWaypointsFromServer} from './waypoints';

type Expense = Maybe<Partial<Transaction>>;

const {RECEIPT_STATE} = CONST.IOU;

export function isExpenseUnreported(transaction: Expense): boolean {
    return transaction?.reportID === CONST.REPORT.UNREPORTED_REPORT_ID;
}

/** To people, workspaces and accountants. What a company has paid for can only be put on one of its reports. */
export function canLeavePersonalSpace(transaction: Expense): boolean {
    return isExpenseUnreported(transaction) && !transaction?.payingPolicyID;
}

export function isMerchantMissing(transaction: Expense): boolean {
    const merchant = getStoredMerchant(transaction);
    return !merchant || merchant === CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT;
}

export function isAmountMissing(transaction: Expense): boolean {
    return getStoredAmount(transaction) === 0;
}

export function isCreatedMissing(transaction: Expense): boolean {
    return !getCreated(transaction);
}

/** Neither merchant nor amount is known yet. */
export function isPartialTransaction(transaction: Expense): boolean {
    return isMerchantMissing(transaction) && isAmountMissing(transaction);
}

export function isOnHold(transaction: Expense): boolean {
    return !!transaction?.comment?.hold;
}

export function isTransactionPendingDelete(transaction: Expense): boolean {
    return transaction?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;
}

/** The server has refused to make it. It is still shown, with its error. */
export function wasNeverMade(transaction: Expense): boolean {
    return transaction?.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD && !isEmptyObject(transaction.errors ?? {});
}

/** The card's bank has not booked the charge yet. */
export function isPending(transaction: Expense): boolean {
    return transaction?.status === CONST.TRANSACTION.STATUS.PENDING;
}

export function hasEReceipt(transaction: Expense): boolean {
    return !!transaction?.hasEReceipt;
}

export function hasReceiptSource(transaction: Expense): boolean {
    return !!transaction?.receipt?.source;
}

export function hasReceipt(transaction: Expense): boolean {
    return hasReceiptSource(transaction) || !!transaction?.receipt?.state || hasEReceipt(transaction);
}

export function isReceiptBeingScanned(transaction: Expense): boolean {
    const state = transaction?.receipt?.state;
    return state === RECEIPT_STATE.SCAN_READY || state === RECEIPT_STATE.SCANNING;
}

/** A picture that did not reach the server, whose error is more than a text, is not being read there. */
export function isScanning(transaction: Expense): boolean {
    return isReceiptBeingScanned(transaction) && !Object.values(transaction?.errors ?? {}).some((error) => typeof error === 'object' && !!error);
}

/** Nobody knows what the receipt says: it could not be read, or never reached the server. */
export function isAmountUnread(transaction: Maybe<Transaction>): boolean {
    const isFromPicture = hasReceipt(transaction) && !hasEReceipt(transaction) && !isDistanceRequest(transaction);
    return isFromPicture && !isScanning(transaction) && isAmountMissing(transaction);
}

/** An unknown amount isn't zero: it comes when the receipt has been read or the route is known, or somebody has to enter it. */
export function isAmountUnknown(transaction: Maybe<Transaction>): boolean {
    return isAmountMissing(transaction) && (isScanning(transaction) || isFetchingWaypointsFromServer(transaction) || isAmountUnread(transaction));
}

export function isPendingCardOrScanningTransaction(transaction: Expense): boolean {
    return isPending(transaction) || isScanning(transaction);
}

/** The IDs of the expenses whose receipts a report's card shows, the newest first. */
export function getRecentTransactions(timesByTransactionID: Maybe<Readonly<Record<string, string>>>, count = 2): string[] {
    return Object.entries(timesByTransactionID ?? {})
        .sort(([, first], [, second]) => Number(first < second) - Number(first > second))
        .slice(0, count)
        .map(([transactionID]) => transactionID);
}

const getPlaceInOrder = (transaction: Transaction) => `${getCreated(transaction)}\t${transaction.inserted ?? ''}\t${transaction.transactionID}`;

/** By date, then in the order in which they were added. The same on every device. */
export function putInOrder(transactions: readonly Transaction[]): Transaction[] {
    return transactions
        .map((transaction) => ({transaction, place: getPlaceInOrder(transaction)}))
        .sort((first, second) => (first.place < second.place ? -1 : 1))
        .map(({transaction}) => transaction);
}

/** The expenses that count, in their order. */
export function sortTransactions(transactions: readonly Transaction[]): Transaction[] {
    return putInOrder(transactions.filter((transaction) => !isTransactionPendingDelete(transaction)));
}
