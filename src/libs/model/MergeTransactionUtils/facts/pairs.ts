import {getAmount} from '@/libs/model/TransactionUtils/facts/fields';
import {isDistanceRequest, isExpenseSplit, isFromCreditCardImport, isPerDiemRequest} from '@/libs/model/TransactionUtils/facts/kinds';
import {isScanning, isTransactionPendingDelete, wasNeverMade} from '@/libs/model/TransactionUtils/facts/states';
import {isFetchingWaypointsFromServer} from '@/libs/model/TransactionUtils/facts/waypoints';
import type {Maybe, Transaction} from '@/types';

/** Whether two expenses are of kinds that can be one, wherever they lie. */
export function areMergeableKinds(first: Transaction, second: Transaction): boolean {
    const pair = [first, second];
    const isUnsettled = (one: Transaction) => isTransactionPendingDelete(one) || wasNeverMade(one) || isScanning(one) || isFetchingWaypointsFromServer(one);
    return !(
        pair.some(isUnsettled) ||
        pair.every((one) => isFromCreditCardImport(one)) ||
        pair.every((one) => isExpenseSplit(one)) ||
        pair.every((one) => getAmount(one) === 0) ||
        (pair.some((one) => isPerDiemRequest(one)) && pair.some((one) => isFromCreditCardImport(one))) ||
        isDistanceRequest(first) !== isDistanceRequest(second)
    );
}

/** The target stays. A card's booking cannot go, nor the part of a split. */
export function selectTargetAndSourceTransactionsForMerge<Given extends Maybe<Transaction>>(first: Given, second: Given) {
    const isSecondKept = isFromCreditCardImport(second) || (isExpenseSplit(second) && !isFromCreditCardImport(first));
    return isSecondKept ? {targetTransaction: second, sourceTransaction: first} : {targetTransaction: first, sourceTransaction: second};
}

/** Both have a receipt, and only one can stay. That of a trip is its map, which comes with its way. */
export function shouldNavigateToReceiptReview(transactions: ReadonlyArray<Maybe<Transaction>>): boolean {
    return transactions.length > 1 && transactions.every((one) => !!(one?.receipt?.receiptID || one?.receipt?.source) && !isDistanceRequest(one));
}
