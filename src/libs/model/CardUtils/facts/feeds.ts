import {CONST} from '@/CONST';
import type {CombinedCardFeed, CombinedCardFeeds, CurrencyList, DomainMember, Maybe} from '@/types';
import {getAccountIDOfKey, getCompanyCardFeed, getCompanyCardFeedWithDomainID} from './feedKeys';

const {BANKS, STEP} = CONST.COMPANY_CARDS;
const {AMEX, MASTER_CARD, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** A company can have several of them. */
const NUMBERED_FEEDS: readonly string[] = [AMEX, MASTER_CARD, VISA];

export type DomainMembers = Readonly<Record<string, Maybe<DomainMember>>>;

/** The feeds that a workspace can use: those that domains have for it, and its own unless they are for another one. */
export function combineCardFeeds(members: DomainMembers, policyID: string, workspaceAccountID: number): CombinedCardFeeds {
    const feeds: Record<string, CombinedCardFeed> = {};
    for (const [key, member] of Object.entries(members)) {
        const domainID = getAccountIDOfKey(key);
        const {companyCards = {}, companyCardNicknames, oAuthAccountDetails} = member?.settings ?? {};
        for (const [feed, settings] of Object.entries(companyCards)) {
            const isForWorkspace = settings?.preferredPolicy ? settings.preferredPolicy === policyID : domainID === workspaceAccountID;
            if (domainID && settings && isForWorkspace) {
                feeds[getCompanyCardFeedWithDomainID(feed, domainID)] = {
                    ...settings,
                    ...oAuthAccountDetails?.[feed],
                    customFeedName: companyCardNicknames?.[feed],
                    domainID,
                    feed,
                };
            }
        }
    }
    return feeds;
}

/** The feeds of company cards. The app's own cards are no such feed. */
export function getCompanyFeeds(feeds: Maybe<CombinedCardFeeds>, shouldExcludeRemoved = false, shouldExcludePending = false): CombinedCardFeeds {
    return Object.fromEntries(
        Object.entries(feeds ?? {}).filter(
            ([, {feed, pending, pendingAction}]) =>
                !feed?.includes(CONST.LEDGERRA_CARD.BANK) && !(shouldExcludeRemoved && pendingAction === DELETE) && !(shouldExcludePending && pending),
        ),
    );
}

/** The feed that the pages of a workspace show: the last one that was chosen, as long as it is there, or the first. */
export function getSelectedFeed(lastSelectedFeed: Maybe<string>, feeds: Maybe<CombinedCardFeeds>): string | undefined {
    const there = getCompanyFeeds(feeds, true);
    return lastSelectedFeed && Object.hasOwn(there, lastSelectedFeed) ? lastSelectedFeed : Object.keys(there)[0];
}

/** The one that is shown once a feed is gone. */
export function getNextFeed(feeds: Maybe<CombinedCardFeeds>, removedFeed: string): string | undefined {
    return Object.keys(getCompanyFeeds(feeds, true)).find((feedKey) => feedKey !== removedFeed);
}

/** The bank wants somebody to sign in again. */
export function isSelectedFeedExpired(feed: Maybe<Pick<CombinedCardFeed, 'expiration'>>): boolean {
    return !!feed?.expiration && feed.expiration * 1000 < Date.now();
}

/** The name of a new feed: those that a company can have several of get the first free number. */
export function getFeedType(feedType: string, feeds: Maybe<CombinedCardFeeds>): string {
    if (!NUMBERED_FEEDS.includes(feedType)) {
        return feedType;
    }
    const names = Object.keys(feeds ?? {}).filter((feedKey) => feedKey.includes(feedType));
    const taken = new Set(names.map((feedKey) => Number.parseInt(getCompanyCardFeed(feedKey).replace(feedType, ''), 10)));
    let number = 1;
    while (taken.has(number)) {
        number += 1;
    }
    return `${feedType}${number}`;
}

/** The country whose banks are likely to have issued the cards. A currency's code begins with the country's; the euro has none of its own. */
export function getPlaidCountry(outputCurrency: Maybe<string>, currencies: Maybe<CurrencyList>, ownCountry: Maybe<string>): string {
    const country = outputCurrency && currencies?.[outputCurrency] ? outputCurrency.slice(0, 2) : '';
    return Object.hasOwn(CONST.ALL_COUNTRIES, country) ? country : ownCountry || CONST.COUNTRY.US;
}

/** The question after the choice of a bank. */
export function getCorrectStepForSelectedBank(bank: Maybe<string>) {
    switch (bank) {
        case BANKS.STRIPE:
            return STEP.CARD_INSTRUCTIONS;
        case BANKS.AMEX:
            return STEP.AMEX_CUSTOM_FEED;
        case BANKS.BREX:
            return STEP.BANK_CONNECTION;
        case BANKS.BANK_OF_AMERICA:
        case BANKS.CAPITAL_ONE:
        case BANKS.CHASE:
        case BANKS.CITI_BANK:
        case BANKS.WELLS_FARGO:
            return STEP.SELECT_FEED_TYPE;
        default:
            return STEP.CARD_TYPE;
    }
}

/** The step that follows the choice of a bank, where banks can also be linked by the linking service. */
export function getCorrectStepForPlaidSelectedBank(bank: Maybe<string>) {
    if (bank === BANKS.STRIPE) {
        return STEP.CARD_INSTRUCTIONS;
    }
    return bank === BANKS.OTHER ? STEP.PLAID_CONNECTION : STEP.BANK_CONNECTION;
}
