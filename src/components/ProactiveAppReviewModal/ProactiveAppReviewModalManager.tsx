/*
 * Connects the review modal to the stored review state. The hook decides when the modal shows, and
 * the user's choice goes out through respondToProactiveAppReview. A positive or negative answer
 * also carries a reply text and the report ID, while a skip sends neither.
 */
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/useKorundWithSnapshot';
import {useProactiveAppReview} from '@/hooks/useProactiveAppReview';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {respondToProactiveAppReview} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {requestReview} from '@/libs/requestReview';
import {ROUTES} from '@/ROUTES';
import {ProactiveAppReviewModal} from './ProactiveAppReviewModal';

const CAN_BE_MISSING = {canBeMissing: true};
const {APP_REVIEW_REPLIES} = CONST;

/** Asks for an opinion of the app when the server wants one. */
export function ProactiveAppReviewModalManager() {
    const {shouldShowModal, proactiveAppReview} = useProactiveAppReview();
    const [dovettaReportID] = useKorundWithSnapshot(KORUNDKEYS.DOVETTA_REPORT_ID, CAN_BE_MISSING);

    const respond = (response: 'positive' | 'negative') => {
        respondToProactiveAppReview(response, proactiveAppReview, APP_REVIEW_REPLIES[response], dovettaReportID);
        // Without a report ID the answer has still been sent; the user just stays on the current
        // screen.
        if (dovettaReportID) {
            Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(dovettaReportID));
        }
    };

    return (
        <ProactiveAppReviewModal
            isVisible={shouldShowModal}
            onPositive={() => {
                // The answer goes out before requestReview is called, so a failure there cannot
                // hold it back.
                respond('positive');
                requestReview();
            }}
            onNegative={() => respond('negative')}
            onSkip={() => respondToProactiveAppReview('skip', proactiveAppReview)}
        />
    );
}
