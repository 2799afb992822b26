/*
 * Connects the review dialog to the stored state that decides whether it shows, and to the actions
 * that record the reply. Answering takes two steps: the reply is recorded at once and the chat to
 * open is kept in a ref, then the modal reports that it has hidden and the chat opens. A skip is
 * recorded without touching the ref, so no page follows it.
 */
import {useRef} from 'react';
import {CONST} from '@/CONST';
import {useProactiveAppReview} from '@/hooks/app/useProactiveAppReview';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {respondToProactiveAppReview} from '@/libs/actions/User';
import {Navigation} from '@/libs/Navigation';
import {requestReview} from '@/libs/services/requestReview';
import {ROUTES} from '@/ROUTES';
import {ProactiveAppReviewModal} from './ProactiveAppReviewModal';

const {APP_REVIEW_REPLIES} = CONST;

/** Asks for an opinion of the app when the server wants one. */
export function ProactiveAppReviewModalManager() {
    const {shouldShowModal, proactiveAppReview} = useProactiveAppReview();
    const [dovettaReportID] = useKorundWithSnapshot(KORUNDKEYS.DOVETTA_REPORT_ID);

    // A page that opens while the dialog is still there would close together with it.
    const reportToOpen = useRef<string | undefined>(undefined);
    const openChat = () => {
        // Nothing is set after a skip, or when the report ID was still unknown at the time of the
        // answer. Then no page opens.
        if (reportToOpen.current) {
            Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportToOpen.current));
            // Cleared so that a later hide does not open the same chat again.
            reportToOpen.current = undefined;
        }
    };

    const respond = (response: 'positive' | 'negative') => {
        // Set before the reply is recorded, so that it is in place by the time the dialog hides.
        reportToOpen.current = dovettaReportID;
        respondToProactiveAppReview(response, proactiveAppReview, APP_REVIEW_REPLIES[response], dovettaReportID);
    };

    return (
        <ProactiveAppReviewModal
            isVisible={shouldShowModal}
            onPositive={() => {
                respond('positive');
                requestReview();
            }}
            onNegative={() => respond('negative')}
            onModalHide={openChat}
            onSkip={() => respondToProactiveAppReview('skip', proactiveAppReview)}
        />
    );
}
