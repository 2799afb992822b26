import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** Drops what was chosen so far while looking through expenses that may be the same. */
export function abandonReviewDuplicateTransactions(): void {
    Korund.set(KORUNDKEYS.REVIEW_DUPLICATES, null);
}
