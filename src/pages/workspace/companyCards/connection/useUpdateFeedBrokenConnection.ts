/*
 * Reads a feed's cards to tell whether its connection is broken, and offers a call that sends an
 * update for the broken card found among them. The flag and that card come from the same list.
 */
import {CONST} from '@/CONST';
import {useCardFeeds} from '@/hooks/cards/useCardFeeds';
import {useCardsList} from '@/hooks/cards/useCardsList';
import {useWorkspaceAccountID} from '@/hooks/cards/useWorkspaceAccountID';
import {updateWorkspaceCompanyCard} from '@/libs/actions/Card';
import {checkIfFeedConnectionIsBroken, getCompanyCardFeed, getDomainOrWorkspaceAccountID, getFeedConnectionBrokenCard} from '@/libs/model/CardUtils';

type Feed = {policyID: string | undefined; feed: string | undefined};

/** Whether the bank of a feed wants a new sign-in, and what brings the expenses in again after it. */
export function useUpdateFeedBrokenConnection({policyID, feed}: Feed) {
    const [cards] = useCardsList(feed);
    const [feeds] = useCardFeeds(policyID);
    const workspaceAccountID = useWorkspaceAccountID(policyID);
    // Without a feed this default only fills the place: the update below needs a feed, so it is
    // never sent.
    const accountID = feed ? getDomainOrWorkspaceAccountID(workspaceAccountID, feeds?.[feed]) : CONST.DEFAULT_NUMBER_ID;
    const brokenCard = getFeedConnectionBrokenCard(cards);
    return {
        isFeedConnectionBroken: checkIfFeedConnectionIsBroken(cards),
        updateBrokenConnection: () => {
            // The flag is worked out apart from the card, so the call does nothing when no card
            // was found.
            if (brokenCard && feed) {
                updateWorkspaceCompanyCard(accountID, String(brokenCard.cardID), getCompanyCardFeed(feed), brokenCard.lastScrapeResult);
            }
        },
    };
}
