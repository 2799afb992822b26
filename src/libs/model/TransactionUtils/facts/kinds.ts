import {CONST} from '@/CONST';
import type {CardList, IOURequestType, Maybe, Transaction, ValueOf} from '@/types';
import {getRateID} from './fields';

type Expense = Maybe<Transaction>;

const {REQUEST_TYPE} = CONST.IOU;
const {TRANSACTION_TYPE} = CONST.SEARCH;
const {CASH_CARD_NAME} = CONST.EXPENSE.TYPE;

const DISTANCE_TYPES: readonly unknown[] = [REQUEST_TYPE.DISTANCE, REQUEST_TYPE.DISTANCE_MAP, REQUEST_TYPE.DISTANCE_MANUAL];

/** A draft says its kind, and that alone counts, even when it is empty. A saved expense shows it by what it holds. */
const saysItsKind = (transaction: Expense) => !!transaction && 'iouRequestType' in transaction;

const getUnitName = (transaction: Expense) => transaction?.comment?.customUnit?.name;
const hasWaypoints = (transaction: Expense) => Object.keys(transaction?.modifiedWaypoints ?? transaction?.comment?.waypoints ?? {}).length > 0;

export function hasDistanceCustomUnit(transaction: Expense): boolean {
    return getUnitName(transaction) === CONST.CUSTOM_UNITS.NAME_DISTANCE;
}

export function isDistanceRequest(transaction: Expense): boolean {
    return saysItsKind(transaction) ? DISTANCE_TYPES.includes(transaction?.iouRequestType) : hasDistanceCustomUnit(transaction);
}

/** The distance was typed in. */
export function isManualDistanceRequest(transaction: Expense): boolean {
    return saysItsKind(transaction)
        ? transaction?.iouRequestType === REQUEST_TYPE.DISTANCE_MANUAL
        : hasDistanceCustomUnit(transaction) && !hasWaypoints(transaction);
}

/** The distance is that of a route between waypoints. */
export function isMapDistanceRequest(transaction: Expense): boolean {
    return saysItsKind(transaction)
        ? transaction?.iouRequestType === REQUEST_TYPE.DISTANCE_MAP
        : hasDistanceCustomUnit(transaction) && hasWaypoints(transaction);
}

/** A distance expense that is neither of the two above. */
export function isDistanceTypeRequest(transaction: Expense): boolean {
    return transaction?.iouRequestType === REQUEST_TYPE.DISTANCE;
}

/** A scan fills in the edited amount and leaves the first one at nothing. */
export function isScanRequest(transaction: Expense): boolean {
    return saysItsKind(transaction)
        ? transaction?.iouRequestType === REQUEST_TYPE.SCAN
        : !!transaction?.receipt?.source && !transaction.amount && !getUnitName(transaction);
}

export function isPerDiemRequest(transaction: Expense): boolean {
    return saysItsKind(transaction)
        ? transaction?.iouRequestType === REQUEST_TYPE.PER_DIEM
        : transaction?.comment?.type === CONST.TRANSACTION.TYPE.CUSTOM_UNIT && getUnitName(transaction) === CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL;
}

const KIND_TESTS = [
    [REQUEST_TYPE.DISTANCE_MANUAL, isManualDistanceRequest],
    [REQUEST_TYPE.DISTANCE_MAP, isMapDistanceRequest],
    [REQUEST_TYPE.DISTANCE, isDistanceTypeRequest],
    [REQUEST_TYPE.SCAN, isScanRequest],
    [REQUEST_TYPE.PER_DIEM, isPerDiemRequest],
] as const;

export function getRequestType(transaction: Expense): IOURequestType {
    return KIND_TESTS.find(([, isOfKind]) => isOfKind(transaction))?.[0] ?? REQUEST_TYPE.MANUAL;
}

/** The rate of distance expenses between people, who have no workspace. */
export function isCustomUnitRateIDForP2P(transaction: Expense): boolean {
    return getRateID(transaction) === CONST.CUSTOM_UNITS.FAKE_P2P_ID;
}

export function isDemoTransaction(transaction: Expense): boolean {
    return !!transaction?.comment?.isDemoTransaction;
}

export function isManagedCardTransaction(transaction: Expense): boolean {
    return !!transaction?.managedCard;
}

/** What a company has paid goes to no other workspace, and nobody owes it to anybody. Between people there is no workspace. */
export function canGoToWorkspace(transaction: Expense, policyID: Maybe<string>): boolean {
    return !transaction?.payingPolicyID || transaction.payingPolicyID === policyID;
}

export function isLedgerraCardTransaction(transaction: Expense): boolean {
    return transaction?.bank === CONST.LEDGERRA_CARD.BANK;
}

export function isFromCreditCardImport(transaction: Expense): boolean {
    if (transaction?.transactionType === TRANSACTION_TYPE.CARD) {
        return true;
    }
    if (transaction?.bank === CONST.COMPANY_CARDS.BANK_NAME.UPLOAD || transaction?.cardName === CASH_CARD_NAME) {
        return false;
    }
    return isManagedCardTransaction(transaction) || !!transaction?.cardNumber || !!transaction?.bank;
}

/** The kind by which search tells expenses apart. */
export function getTransactionType(transaction: Expense, cardList?: Maybe<CardList>): ValueOf<typeof TRANSACTION_TYPE> {
    if (hasDistanceCustomUnit(transaction)) {
        return TRANSACTION_TYPE.DISTANCE;
    }
    if (getUnitName(transaction) === CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL) {
        return TRANSACTION_TYPE.PER_DIEM;
    }
    const isCashCard = !!transaction?.cardID && cardList?.[transaction.cardID]?.cardName === CONST.COMPANY_CARDS.CARD_NAME.CASH;
    return isCashCard || !transaction?.cardName || transaction.cardName.includes(CASH_CARD_NAME) ? TRANSACTION_TYPE.CASH : TRANSACTION_TYPE.CARD;
}

function isSplitChild(transaction: Expense): boolean {
    return !!transaction?.comment?.originalTransactionID && transaction.comment.source === CONST.IOU.TYPE.SPLIT;
}

const hasShares = (transaction: Expense) => !!transaction?.comment?.splits?.length;

/** A part of one person's expense. Only the original tells it from somebody's share of a bill. */
export function isExpenseSplit(transaction: Expense, originalTransaction?: Expense): boolean {
    return isSplitChild(transaction) && (!originalTransaction || (!hasShares(transaction) && !hasShares(originalTransaction)));
}

export function getOriginalTransactionWithSplitInfo(transaction: Expense, originalTransaction?: Expense) {
    if (hasShares(transaction)) {
        return {isBillSplit: true, isExpenseSplit: false, originalTransaction: originalTransaction ?? transaction};
    }
    if (!isSplitChild(transaction)) {
        return {isBillSplit: false, isExpenseSplit: false, originalTransaction: transaction};
    }
    return {
        isBillSplit: hasShares(originalTransaction),
        isExpenseSplit: isExpenseSplit(transaction, originalTransaction),
        originalTransaction: originalTransaction ?? transaction,
    };
}
