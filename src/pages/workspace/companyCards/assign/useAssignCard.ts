/*
 * Starts an assignment from the feed's card list: it checks whether the user may go on, lets
 * useInitialAssignCardStep decide where to begin, stores the draft and opens the matching page.
 * The caller gets the state of the offline notice along with the function, and has to show and
 * close it.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useNetwork} from '@/hooks/store/useNetwork';
import {startAssignment} from '@/libs/actions/Card';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {useInitialAssignCardStep} from './useInitialAssignCardStep';
import {useIsAllowedToIssueCompanyCard} from './useIsAllowedToIssueCompanyCard';

const {ASSIGNEE, CONFIRMATION} = CONST.COMPANY_CARD.STEP;

/**
 * Only these two steps open a page of the assignment itself; for other steps assignCard goes to
 * the page for a broken feed connection.
 */
const FIRST_PAGES = {
    [ASSIGNEE]: ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_ASSIGNEE,
    [CONFIRMATION]: ROUTES.WORKSPACE_COMPANY_CARDS_ASSIGN_CARD_CONFIRMATION,
} as const;

/** Gives a card of the shown feed to a member. */
export function useAssignCard({policyID, selectedFeed}: {policyID: string; selectedFeed: string | undefined}) {
    const {isOffline} = useNetwork();
    const hasOwnerAccess = useOwnerAccess();
    const isAllowed = useIsAllowedToIssueCompanyCard({policyID});
    const findInitialStep = useInitialAssignCardStep({policyID, selectedFeed});
    const [isOfflineModalVisible, setIsOfflineModalVisible] = useState(false);

    const assignCard = (cardNumber?: string, encryptedCardNumber?: string) => {
        if (!hasOwnerAccess()) {
            return;
        }
        if (isOffline) {
            setIsOfflineModalVisible(true);
            return;
        }
        // The initial step is looked for only when the user is allowed, as the search can itself
        // start a Plaid import.
        const initial = isAllowed ? findInitialStep(cardNumber, encryptedCardNumber) : undefined;
        if (!initial || !selectedFeed) {
            return;
        }
        const {initialStep, cardToAssign} = initial;
        // The draft has to be stored before the page opens: withAssignment leaves again when the
        // store is loaded and holds no card.
        startAssignment(initialStep, cardToAssign);
        Navigation.navigate(
            initialStep === ASSIGNEE || initialStep === CONFIRMATION
                ? FIRST_PAGES[initialStep].getRoute({policyID, feed: selectedFeed, cardID: cardNumber ?? ''})
                : ROUTES.WORKSPACE_COMPANY_CARDS_BROKEN_CARD_FEED_CONNECTION.getRoute(policyID, selectedFeed),
        );
    };
    return {assignCard, isAllowed, isOfflineModalVisible, closeOfflineModal: () => setIsOfflineModalVisible(false)};
}
