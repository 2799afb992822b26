import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {ReviewDuplicates} from '@/types';

/** Notes what was chosen so far while looking through expenses that may be the same. Each page of the review adds its own field. */
export function setReviewDuplicatesKey(values: ReviewDuplicates): void {
    Korund.merge(KORUNDKEYS.REVIEW_DUPLICATES, values);
}

/** Drops those choices. A review begins with this. */
export function abandonReviewDuplicateTransactions(): void {
    Korund.set(KORUNDKEYS.REVIEW_DUPLICATES, null);
}
