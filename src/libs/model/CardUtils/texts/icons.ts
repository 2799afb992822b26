/*
 * Maps feeds and banks to their pictures. Two tables hold the illustration names: one is searched
 * by how a feed's identifier begins, the other is looked up by a bank's exact name. The lists of
 * names derived from them tell the caller what to load, and the loaded pictures are then handed
 * back to the getters as `feedIcons` or `bankIcons`. Feeds with an institution ID also get the
 * address of an image on the app's server.
 */
import {CONST} from '@/CONST';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import type {ThemeIllustrations} from '@/styles';
import type {IconAsset, Maybe} from '@/types';
import {getPlaidInstitutionId} from '../facts/banks';

const FEED = CONST.COMPANY_CARD.FEED_BANK_NAME;

/**
 * The first matching beginning wins, so an entry that begins with another entry's text must stand
 * before it if their pictures differ. `as const` keeps the names literal, and the icon types below
 * depend on that.
 */
const FEED_PICTURES = [
    [CONST.LEDGERRA_CARD.BANK, 'LedgerraCardImage'],
    [FEED.VISA, 'VisaCompanyCardDetailLarge'],
    [FEED.AMEX, 'AmexCardCompanyCardDetailLarge'],
    [FEED.AMEX_1205, 'AmexCardCompanyCardDetailLarge'],
    [FEED.AMEX_FILE_DOWNLOAD, 'AmexCardCompanyCardDetailLarge'],
    [FEED.MASTER_CARD, 'MasterCardCompanyCardDetailLarge'],
    [FEED.AMEX_DIRECT, 'AmexCardCompanyCardDetailLarge'],
    [FEED.BANK_OF_AMERICA, 'BankOfAmericaCompanyCardDetailLarge'],
    [FEED.CAPITAL_ONE, 'CapitalOneCompanyCardDetailLarge'],
    [FEED.CHASE, 'ChaseCompanyCardDetailLarge'],
    [FEED.CITIBANK, 'CitibankCompanyCardDetailLarge'],
    [FEED.WELLS_FARGO, 'WellsFargoCompanyCardDetailLarge'],
    [FEED.BREX, 'BrexCompanyCardDetailLarge'],
    [FEED.STRIPE, 'StripeCompanyCardDetailLarge'],
] as const;

/** What `useMemoizedLazyIllustrations` has to load for `getCardFeedIcon`. */
export const COMPANY_CARD_FEED_ICON_NAMES = FEED_PICTURES.map(([, name]) => name);

/**
 * Partial, because a picture may not be loaded yet when a feed is drawn.
 */
export type CompanyCardFeedIcons = Readonly<Partial<Record<(typeof COMPANY_CARD_FEED_ICON_NAMES)[number], IconAsset>>>;

const {BANKS} = CONST.COMPANY_CARDS;

/**
 * The keys are whole bank names, so unlike above the order has no effect on a lookup.
 */
const BANK_PICTURES = {
    [BANKS.AMEX]: 'AmexCardCompanyCardDetail',
    [BANKS.BANK_OF_AMERICA]: 'BankOfAmericaCompanyCardDetail',
    [BANKS.CAPITAL_ONE]: 'CapitalOneCompanyCardDetail',
    [BANKS.CHASE]: 'ChaseCompanyCardDetail',
    [BANKS.CITI_BANK]: 'CitibankCompanyCardDetail',
    [BANKS.WELLS_FARGO]: 'WellsFargoCompanyCardDetail',
    [BANKS.BREX]: 'BrexCompanyCardDetail',
    [BANKS.STRIPE]: 'StripeCompanyCardDetail',
} as const;

/** What `useMemoizedLazyIllustrations` has to load for the banks and card networks on offer. */
export const COMPANY_CARD_BANK_ICON_NAMES = [...Object.values(BANK_PICTURES), 'MasterCardCompanyCardDetail', 'VisaCompanyCardDetail'] as const;

export type CompanyCardBankIcons = Readonly<Partial<Record<(typeof COMPANY_CARD_BANK_ICON_NAMES)[number], IconAsset>>>;

/** The sign of a bank on offer. */
export function getBankCardDetailsImage(bank: string, illustrations: ThemeIllustrations, bankIcons: CompanyCardBankIcons): IconAsset | undefined {
    // `Object.hasOwn` keeps a name such as 'toString' from finding something inherited, which also
    // makes the cast hold.
    const name = Object.hasOwn(BANK_PICTURES, bank) ? BANK_PICTURES[bank as keyof typeof BANK_PICTURES] : undefined;
    // An unknown bank, or a picture not yet loaded, gives undefined. The caller has to cope with
    // that, as there is no general picture here except for `BANKS.OTHER`.
    return bank === BANKS.OTHER ? illustrations.GenericCompanyCard : name && bankIcons[name];
}

/** A plain card stands in for a picture that is still on its way. */
export function getCardFeedIcon(feed: Maybe<string>, illustrations: ThemeIllustrations, feedIcons: CompanyCardFeedIcons): IconAsset {
    // A missing feed matches no entry, and the empty array then leaves `name` undefined.
    const [, name] = FEED_PICTURES.find(([beginning]) => feed?.startsWith(beginning)) ?? [];
    // The fallback serves both an unknown feed and a known one whose picture is missing.
    return (name && feedIcons[name]) ?? (feed?.includes(FEED.CSV) ? illustrations.GenericCSVCompanyCardLarge : illustrations.GenericCompanyCardLarge);
}

/** Empty unless the feed comes through the bank-linking service. */
export function getPlaidInstitutionIconUrl(feed: Maybe<string>): string {
    const institutionID = getPlaidInstitutionId(feed);
    // An empty ID is returned as it is. Encoding keeps an ID with a slash or a question mark from
    // changing the path.
    return institutionID && `${getKnownEnvironmentURL()}/images/plaid/${encodeURIComponent(institutionID)}.png`;
}
