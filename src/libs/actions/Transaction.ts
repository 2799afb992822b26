import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';

/** Drops what was chosen so far while looking through expenses that may be the same. */
export function abandonReviewDuplicateTransactions(): void {
    Korund.set(KORUNDKEYS.REVIEW_DUPLICATES, null);
}

/** Closes the errors of an expense, that of its route among them. */
export function clearError(transactionID: string): void {
    Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), {errors: null, errorFields: {route: null}});
}
