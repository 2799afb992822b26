/*
 * Turns the choices made in a review of duplicate expenses into the parameters for merging them
 * and into the expense that remains. In the parameters, amount, currency, receipt and date come
 * from the original and the chosen fields from the review, with defaults for those left open.
 */
import {CONST} from '@/CONST';
import type {Maybe, ReviewDuplicates, Transaction} from '@/types';
import {getCreatedDay, getCurrency, getStoredAmount} from '../facts/fields';
import {removeSettledAndApprovedTransactions} from '../relations/duplicates';

export function buildMergeDuplicatesParams(review: Maybe<ReviewDuplicates>, duplicates: ReadonlyArray<Maybe<Transaction>>, original: Maybe<Transaction>) {
    return {
        amount: getStoredAmount(original),
        reportID: original?.reportID,
        receiptID: original?.receipt?.receiptID ?? CONST.DEFAULT_NUMBER_ID,
        currency: getCurrency(original),
        created: getCreatedDay(original),
        transactionID: review?.transactionID,
        transactionIDList: removeSettledAndApprovedTransactions(duplicates).map(({transactionID}) => transactionID),
        billable: review?.billable ?? false,
        reimbursable: review?.reimbursable ?? false,
        category: review?.category ?? '',
        tag: review?.tag ?? '',
        merchant: review?.merchant ?? '',
        comment: review?.description ?? '',
    };
}

/** The expense that stays, as it will look after the review. */
export function buildNewTransactionAfterReviewingDuplicates(review: Maybe<ReviewDuplicates>, original: Maybe<Transaction>): Partial<Transaction> {
    // The list of duplicates is taken out so that it does not end up in the expense.
    const {duplicates: _duplicates, description, ...chosen} = review ?? {};
    // Later entries win, so the review's fields replace the original's. The merchant is written
    // twice because a modified merchant is read before the plain one.
    return {...original, ...chosen, merchant: chosen.merchant, modifiedMerchant: chosen.merchant, comment: {...chosen.comment, comment: description}};
}
