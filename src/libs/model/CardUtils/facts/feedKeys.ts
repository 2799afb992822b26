// The names of card feeds. A feed's own name says only of which bank it is: which feed is meant says its name together with the account, of a domain
// or a workspace, that has it.
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund/types';
import type {Card, CombinedCardFeed, Maybe, WorkspaceCardsList} from '@/types';

const {FEED_KEY_SEPARATOR} = CONST.COMPANY_CARD;
const {PRIVATE_LEDGERRA_CARD_SETTINGS, WORKSPACE_CARDS_LIST} = KORUNDKEYS.COLLECTION;

/** "visaFile#7001", which names a feed in addresses of the app and among the feeds of a workspace. */
export const getCompanyCardFeedWithDomainID = (feed: string, accountID: number | string): string => `${feed}${FEED_KEY_SEPARATOR}${accountID}`;

/** The two parts of "visaFile#7001". A feed's plain name has no account. */
export function parseCompanyCardFeed(feedKey: Maybe<string>): {feed: string; accountID: number} {
    const [feed = '', accountID] = (feedKey ?? '').split(FEED_KEY_SEPARATOR);
    return {feed, accountID: Number(accountID) || CONST.DEFAULT_NUMBER_ID};
}

/** The plain name of a feed. */
export const getCompanyCardFeed = (feedKey: Maybe<string>): string => parseCompanyCardFeed(feedKey).feed;

/** Where the store has the cards of a feed. */
export const getFeedListKey = (accountID: number | string, feed: string): KorundKey<WorkspaceCardsList> =>
    memberKey(WORKSPACE_CARDS_LIST, `${accountID}_${feed}`);

/** The key of the card list of a feed that is named like "visaFile#7001". */
export function getFeedListKeyOf(feedKey: string): KorundKey<WorkspaceCardsList> {
    const {feed, accountID} = parseCompanyCardFeed(feedKey);
    return getFeedListKey(accountID, feed);
}

/** The account and the feed whose cards lie under a key of the store. */
export function parseFeedListKey(listKey: string): {accountID: number; feed: string} {
    const [accountID, ...feed] = listKey.slice(WORKSPACE_CARDS_LIST.length).split('_');
    return {accountID: Number(accountID) || CONST.DEFAULT_NUMBER_ID, feed: feed.join('_')};
}

/** The account at the end of a key, such as "sharedNVP_private_domain_member_7001". */
export const getAccountIDOfKey = (key: string): number => Number(key.slice(key.lastIndexOf('_') + 1)) || CONST.DEFAULT_NUMBER_ID;

/** The account that has the cards of a feed: the feed of a domain brings its own. */
export const getDomainOrWorkspaceAccountID = (workspaceAccountID: number, feed: Maybe<Pick<CombinedCardFeed, 'domainID'>>): number =>
    feed?.domainID || workspaceAccountID;

/** The fund whose settings lie under a key of the store. */
export function getFundIdFromSettingsKey(key: Maybe<string>): number {
    return (key?.startsWith(PRIVATE_LEDGERRA_CARD_SETTINGS) && Number(key.slice(PRIVATE_LEDGERRA_CARD_SETTINGS.length))) || CONST.DEFAULT_NUMBER_ID;
}

/** What names a feed in a search. */
export const createCardFeedKey = (fundID: Card['fundID'], feed: string): string => (Number(fundID ?? 0) === 0 ? feed : `${fundID}_${feed}`);

/** The key of the feed's card list in the store. */
export const getWorkspaceCardFeedKey = (key: string): string => (key.startsWith(WORKSPACE_CARDS_LIST) ? key : WORKSPACE_CARDS_LIST + key);
