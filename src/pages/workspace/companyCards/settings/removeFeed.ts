/*
 * Counts the cards of a feed and removes the feed together with them, reading the store at the
 * call.
 */
import {Korund} from '@/korund';
import {deleteWorkspaceCompanyCardFeed} from '@/libs/actions/Card';
import {getFeedListKeyOf, getNextFeed, listCards, parseCompanyCardFeed} from '@/libs/model/CardUtils';
import type {CombinedCardFeeds, Maybe} from '@/types';

export const countCards = (feedKey: string): number => listCards(Korund.get(getFeedListKeyOf(feedKey))).length;

/** Removes a feed with its cards. The pages show the first other one. */
export function removeConnectedFeed(policyID: string, feedKey: string, feeds: Maybe<CombinedCardFeeds>): void {
    const {accountID, feed} = parseCompanyCardFeed(feedKey);
    // Listed anew and not taken from the earlier count, since cards can come or go while the
    // question is open.
    const cardIDs = listCards(Korund.get(getFeedListKeyOf(feedKey))).map(({cardID}) => String(cardID));
    deleteWorkspaceCompanyCardFeed(policyID, accountID, feed, cardIDs, getNextFeed(feeds, feedKey));
}
