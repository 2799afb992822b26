import {CONST} from '@/CONST';
import type {CardFeedSettings, DomainMember, Maybe} from '@/types';

const FEED = CONST.COMPANY_CARD.FEED_BANK_NAME;
const {BANKS, CARD_TYPE} = CONST.COMPANY_CARDS;
const PLAID_FEED_PREFIX = `${CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID}.`;

const BANK_NAMES = [
    [FEED.VISA, 'Visa'],
    [FEED.MASTER_CARD, 'Mastercard'],
    [FEED.AMEX, BANKS.AMEX],
    [FEED.STRIPE, BANKS.STRIPE],
    [FEED.AMEX_DIRECT, BANKS.AMEX],
    [FEED.BANK_OF_AMERICA, BANKS.BANK_OF_AMERICA],
    [FEED.CAPITAL_ONE, BANKS.CAPITAL_ONE],
    [FEED.CHASE, BANKS.CHASE],
    [FEED.CITIBANK, BANKS.CITI_BANK],
    [FEED.WELLS_FARGO, BANKS.WELLS_FARGO],
    [FEED.BREX, BANKS.BREX],
    [FEED.AMEX_1205, BANKS.AMEX],
    [FEED.AMEX_FILE_DOWNLOAD, BANKS.AMEX],
    [FEED.PEX, 'PEX'],
] as const;

/** Empty for a feed of no known bank. */
export function getBankName(feed: Maybe<string>): string {
    return feed?.includes(FEED.CSV) ? CARD_TYPE.CSV : (BANK_NAMES.find(([beginning]) => feed?.startsWith(beginning))?.[1] ?? '');
}

/** Whether the bank sends files, in place of somebody signing in at the bank. */
export function isCustomFeed(feed: string): boolean {
    return [FEED.VISA, FEED.MASTER_CARD, FEED.AMEX, FEED.AMEX_1205].some((beginning) => feed.startsWith(beginning));
}

/** Empty unless the feed comes through the bank-linking service, whose feeds are named "plaid." and the ID. */
export function getPlaidInstitutionId(feed: Maybe<string>): string {
    return feed?.startsWith(PLAID_FEED_PREFIX) ? feed.slice(PLAID_FEED_PREFIX.length) : '';
}

/** The feeds of company cards, by their names. The app's own cards have settings among them, but are no such feed. */
export function getOriginalCompanyFeeds(member: Maybe<DomainMember>): Record<string, CardFeedSettings> {
    const feeds = Object.entries(member?.settings?.companyCards ?? {});
    return Object.fromEntries(feeds.filter(([feed, settings]) => settings && !feed.includes(CONST.LEDGERRA_CARD.BANK)));
}
