import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {parseStoredTime} from '@/libs/text/DateUtils';
import type {AppReview} from '@/types';

/** 30 days */
const HOLD_BACK_MS = 2_592_000_000;

export function isAppReviewDue(review: AppReview | undefined, now: number): boolean {
    if (!review?.trigger || (review.response && review.response !== 'skip')) {
        return false;
    }
    // An unreadable time compares false, and holds nothing back.
    return !(review.lastPrompt && now - parseStoredTime(review.lastPrompt).getTime() < HOLD_BACK_MS);
}

/** Whether to ask for an opinion of the app. The server decides who is asked, and the last answer when. */
export function useProactiveAppReview(): {shouldShowModal: boolean; proactiveAppReview: AppReview | undefined} {
    const [proactiveAppReview] = useKorundWithSnapshot(KORUNDKEYS.NVP_APP_REVIEW);
    return {shouldShowModal: isAppReviewDue(proactiveAppReview, Date.now()), proactiveAppReview};
}
