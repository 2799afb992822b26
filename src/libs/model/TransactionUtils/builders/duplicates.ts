import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, type KorundUpdate, memberKey, setUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {Maybe, ReviewDuplicates, Transaction, TransactionViolations} from '@/types';
import {getCreatedDay, getCurrency, getStoredAmount} from '../facts/fields';
import {getValidDuplicateTransactionIDs, isDuplicateViolation, removeSettledAndApprovedTransactions} from '../relations/duplicates';
import {readViolations} from '../relations/violations';

/**
 * An edited expense no longer looks like its duplicates: appends the updates that take it out of their violations.
 * Without the two collections, the store is asked.
 */
export function removeTransactionFromDuplicateTransactionViolation(
    updates: Maybe<{optimisticData?: KorundUpdate[]; failureData?: KorundUpdate[]}>,
    transactionID: string,
    transactions?: Maybe<Collection<Transaction | undefined>>,
    allViolations?: Maybe<Collection<TransactionViolations | undefined>>,
): void {
    for (const duplicateID of getValidDuplicateTransactionIDs(transactionID, transactions, readViolations(transactionID, allViolations) ?? [])) {
        const before = readViolations(duplicateID, allViolations) ?? [];
        const duplicateTransactionViolations = before.filter(isDuplicateViolation);
        const [violation, another] = duplicateTransactionViolations;
        if (another) {
            Log.warn('There are  duplicate transaction violations for transactionID. This should not happen.', {duplicateTransactionViolations, duplicateID});
            continue;
        }
        if (!violation?.data?.duplicates?.includes(transactionID)) {
            continue;
        }
        const duplicates = violation.data.duplicates.filter((id) => id !== transactionID);
        const after = [...before.filter((one) => one !== violation), ...(duplicates.length > 0 ? [{...violation, data: {...violation.data, duplicates}}] : [])];
        const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, duplicateID);
        updates?.optimisticData?.push(setUpdate(key, after.length > 0 ? after : null));
        updates?.failureData?.push(setUpdate(key, before));
    }
}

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
    const {duplicates: _duplicates, description, ...chosen} = review ?? {};
    return {...original, ...chosen, merchant: chosen.merchant, modifiedMerchant: chosen.merchant, comment: {...chosen.comment, comment: description}};
}
