/*
 * Lists the card feeds that a search can name, and picks the ones that suggested searches start
 * from. Company feeds come from the settings of domain members in the store, and feeds of the
 * app's own cards are derived from the cards themselves. Both take the same display form, with an
 * ID made of fund and feed, and are then grouped by that ID or by workspace. The default feeds are
 * chosen from these groups.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isPaidGroupPolicy} from '@/libs/model/PolicyUtils/facts/plans';
import {getAllPolicies, getPolicy} from '@/libs/records/policies';
import type {CardList, DomainMember, Maybe} from '@/types';
import {getOriginalCompanyFeeds, isCustomFeed} from '../facts/banks';
import {listCards} from '../facts/cards';
import {getAllCards} from '../relations/lookups';
import {getCustomOrFormattedFeedName} from './names';

const {BANK} = CONST.LEDGERRA_CARD;

export type CardFeedForDisplay = {
    /** What names the feed in a search. */
    id: string;
    feed: string;
    fundID: string;
    name: string;
};

export type CardFeedsByPolicy = Record<string, CardFeedForDisplay[]>;

type DomainMembers = Readonly<Record<string, Maybe<DomainMember>>>;

/**
 * As a default parameter this runs at each call that passes no members, so such a call reads the
 * store as it is then.
 */
const getDomainMembers = (): DomainMembers => Korund.getAll(KORUNDKEYS.COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER);

function listCompanyFeeds(members: DomainMembers): {policyID: string; display: CardFeedForDisplay}[] {
    return Object.entries(members).flatMap(([key, member]) => {
        // The fund is what follows the last underscore of the store key: 'members_12' gives '12'.
        // A key that ends in an underscore gives no feeds.
        const fundID = key.split('_').at(-1) ?? '';
        return Object.entries(fundID ? getOriginalCompanyFeeds(member) : {}).map(([feed, {preferredPolicy = ''}]) => {
            // The nickname wins, then the bank's name without the "cards" suffix. A feed of no
            // known bank goes by its own identifier.
            const name = getCustomOrFormattedFeedName(feed, member?.settings?.companyCardNicknames?.[feed], false) ?? feed;
            return {policyID: preferredPolicy, display: {id: `${fundID}_${feed}`, feed, fundID, name}};
        });
    });
}

/** The feeds of company cards, then one for each fund of the app's own cards. By ID. */
export function getCardFeedsForDisplay(members = getDomainMembers(), cards: CardList = getAllCards()): Record<string, CardFeedForDisplay> {
    // Each card yields an entry, so ten cards of fund 7 give ten entries with the same ID. The
    // loop below reduces them to one.
    const own = listCards(cards).flatMap(({bank, fundID}) =>
        bank === BANK && fundID ? {id: `${fundID}_${BANK}`, feed: BANK, fundID: String(fundID), name: BANK} : [],
    );
    const feeds: Record<string, CardFeedForDisplay> = {};
    for (const feed of [...listCompanyFeeds(members).map(({display}) => display), ...own]) {
        // The first feed with an ID stays, which puts company feeds before the app's own.
        feeds[feed.id] ??= feed;
    }
    return feeds;
}

/** By the workspace that a feed is for; the empty text for none. */
export function getCardFeedsForDisplayPerPolicy(members = getDomainMembers()): CardFeedsByPolicy {
    const byPolicy: CardFeedsByPolicy = {};
    for (const {policyID, display} of listCompanyFeeds(members)) {
        byPolicy[policyID] = [...(byPolicy[policyID] ?? []), display];
    }
    return byPolicy;
}

export type DefaultCardFeeds = {cardFeedsByPolicy: CardFeedsByPolicy; defaultCardFeed?: CardFeedForDisplay; defaultLedgerraCard?: CardFeedForDisplay};

/** The feeds that suggested searches look at: those of the default workspace come first. */
export function getDefaultCardFeeds(localeCompare: (a: string, b: string) => number): DefaultCardFeeds {
    const cardFeedsByPolicy = getCardFeedsForDisplayPerPolicy();
    // The active workspace is asked first, then all others. The first one that is on a paid plan,
    // has company cards enabled and has feeds decides; it doesn't matter that the active one comes
    // up twice.
    const ofWorkspace = [getPolicy(Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID) ?? undefined), ...Object.values(getAllPolicies())]
        .map((policy) => (policy?.areCompanyCardsEnabled && isPaidGroupPolicy(policy) ? cardFeedsByPolicy[policy.id] : undefined))
        .find(Boolean);
    // If no workspace qualifies, the feeds of all groups are candidates, except custom ones.
    const candidates = ofWorkspace ?? Object.values(cardFeedsByPolicy).flatMap((feeds) => feeds.filter(({feed}) => !isCustomFeed(feed)));
    // The candidates may be the very array inside `cardFeedsByPolicy`, so a copy is sorted to
    // leave the returned groups in order. Passing no members below leaves just the feeds of the
    // app's own cards.
    return {
        cardFeedsByPolicy,
        defaultCardFeed: [...candidates].sort((a, b) => localeCompare(a.name, b.name))[0],
        defaultLedgerraCard: Object.values(getCardFeedsForDisplay({}))[0],
    };
}
