// The rows of the card filter of a search.
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getDescriptionForPolicyDomainCard} from '@/libs/model/PolicyUtils/relations/cardDomains';
import {getPersonalDetail} from '@/libs/records/people';
import type {ThemeIllustrations} from '@/styles';
import type {CardList, IconAsset, Maybe, PersonalDetails} from '@/types';
import {getBankName, getPlaidInstitutionId} from '../facts/banks';
import {isCardClosed, isCardHiddenFromSearch, listCards, type WorkspaceCardFeeds} from '../facts/cards';
import {createCardFeedKey, getWorkspaceCardFeedKey, parseFeedListKey} from '../facts/feedKeys';
import {type DomainFeedData, getDomainFeedData} from '../facts/searchedFeeds';
import {type CompanyCardFeedIcons, getCardFeedIcon, getPlaidInstitutionIconUrl} from '../texts/icons';

/**
 * Rows of feeds and of single cards share this shape, and `isCardFeed` tells them apart. A feed's
 * row fills `cardFeedKey` and `correspondingCards`; a card's row fills the optional fields from
 * `lastFourPAN` on instead.
 */
export type CardFilterItem = {
    keyForList: string;
    text: string | undefined;
    isSelected: boolean;
    bankIcon: {icon: IconAsset};
    plaidUrl: string;
    isCardFeed: boolean;
    /** Empty in the row of a card. */
    cardFeedKey: string;
    shouldShowOwnersAvatar: boolean;
    /** The IDs of a feed's cards. */
    correspondingCards?: string[];
    lastFourPAN?: string;
    isVirtual?: boolean;
    cardName?: string;
    cardOwnerPersonalDetails?: PersonalDetails;
};

export type CardFilterItems = {selected: CardFilterItem[]; unselected: CardFilterItem[]};

/**
 * `listKey` names the feed's card list and `keyForList` the row. They are the same for a
 * workspace, while a domain's row is keyed by domain name and bank.
 */
type Feed = {type: 'workspace' | 'domain'; listKey: string; keyForList: string; cardFeedKey: string; bank: string; name: string; cardIDs: string[]};

/**
 * Gathers the feeds of both sources in one form, workspaces first, so that the filter rows and the
 * names by list key can't drift apart. A domain feed takes the place of a workspace feed with the
 * same card feed key.
 */
function listFeeds(workspaceCardFeeds: Maybe<WorkspaceCardFeeds>, domainFeeds: Record<string, DomainFeedData>, translate: Translate): Feed[] {
    const lists = Object.entries(workspaceCardFeeds ?? {});
    // Repeated banks must stay in this array, because `getName` finds shared ones by comparing the
    // first and last position. In ['a', 'b', 'a'], 'a' is at 0 and 2 and gets a label, while 'b'
    // is at 1 both times and gets none.
    const banks = [...lists.map(([listKey]) => parseFeedListKey(listKey).feed), ...Object.values(domainFeeds).map(({bank}) => bank)];
    const getName = (bank: string, domainName: string, plaidName?: string) => {
        // Feeds of one bank are told apart by their workspace or domain
        const cardFeedLabel = banks.indexOf(bank) === banks.lastIndexOf(bank) ? undefined : getDescriptionForPolicyDomainCard(domainName);
        // The app's own bank has a translated name. For others, a name passed in wins over the one
        // that `getBankName` derives, and the result also decides whether the CSV wording is used.
        const cardFeedBankName = bank === CONST.LEDGERRA_CARD.BANK ? translate('search.filters.card.ledgerra') : (plaidName ?? getBankName(bank));
        return cardFeedBankName === CONST.COMPANY_CARDS.CARD_TYPE.CSV
            ? translate('search.filters.card.cardFeedNameCSV', {cardFeedLabel})
            : translate('search.filters.card.cardFeedName', {cardFeedBankName, cardFeedLabel});
    };
    const ofWorkspaces = lists.flatMap(([listKey, list]): Feed[] => {
        const cards = listCards(list);
        const cardIDs = cards.filter((card) => !isCardHiddenFromSearch(card)).map(({cardID}) => String(cardID));
        // The first card speaks for the whole list: fund, bank and domain are taken from it, even
        // if that card itself is hidden from search. The defaults let an empty list get as far as
        // the check below.
        const {fundID, bank = '', domainName = '', cardName} = cards[0] ?? {};
        const cardFeedKey = createCardFeedKey(fundID, bank);
        // A list without a card to show gets no row, and a feed that `domainFeeds` already holds
        // would otherwise be listed twice.
        if (cardIDs.length === 0 || cardFeedKey in domainFeeds) {
            return [];
        }
        // For a feed with an institution ID, the first card's name serves as the feed's name; for
        // others it would be the name of just one card.
        const name = getName(bank, domainName, getPlaidInstitutionId(bank) ? cardName : undefined);
        return [{type: 'workspace', listKey, keyForList: listKey, cardFeedKey, bank, name, cardIDs}];
    });
    const ofDomains = Object.values(domainFeeds).map(({fundID, bank, domainName, correspondingCardIDs: cardIDs}): Feed => {
        const cardFeedKey = createCardFeedKey(fundID, bank);
        return {
            type: 'domain',
            listKey: getWorkspaceCardFeedKey(cardFeedKey),
            keyForList: `${domainName}-${bank}`,
            cardFeedKey,
            bank,
            name: getName(bank, domainName),
            cardIDs,
        };
    });
    return [...ofWorkspaces, ...ofDomains];
}

/** By the key of each feed's card list. */
export function getCardFeedNamesWithType(input: {
    workspaceCardFeeds: Maybe<WorkspaceCardFeeds>;
    translate: Translate;
}): Record<string, Pick<Feed, 'name' | 'type'>> {
    // The domain feeds are derived from the same lists that are passed on. Should two feeds share
    // a list key, `Object.fromEntries` keeps the later one, which is the domain's.
    const feeds = listFeeds(input.workspaceCardFeeds, getDomainFeedData(input.workspaceCardFeeds), input.translate);
    return Object.fromEntries(feeds.map(({listKey, name, type}) => [listKey, {name, type}]));
}

/**
 * Both halves keep the order of the rows, so callers have to sort before they split.
 */
const splitBySelection = (rows: CardFilterItem[]): CardFilterItems => ({
    selected: rows.filter(({isSelected}) => isSelected),
    unselected: rows.filter(({isSelected}) => !isSelected),
});

function getPictures(bank: string, illustrations: ThemeIllustrations, feedIcons: CompanyCardFeedIcons) {
    return {bankIcon: {icon: getCardFeedIcon(bank, illustrations, feedIcons)}, plaidUrl: getPlaidInstitutionIconUrl(bank)};
}

/** The feeds of domains, then those of workspaces. A feed is selected when all its cards are. */
export function buildCardFeedsData(
    workspaceCardFeeds: Maybe<WorkspaceCardFeeds>,
    domainFeeds: Record<string, DomainFeedData>,
    selectedCardIDs: readonly string[],
    translate: Translate,
    illustrations: ThemeIllustrations,
    feedIcons: CompanyCardFeedIcons,
): CardFilterItems {
    const feeds = listFeeds(workspaceCardFeeds, domainFeeds, translate);
    // `listFeeds` gives workspaces first, so the order is turned round here. Within each type it
    // stays as it was.
    const ordered = [...feeds.filter(({type}) => type === 'domain'), ...feeds.filter(({type}) => type === 'workspace')];
    // With cards 1 and 2 selected, a feed of 1 and 2 is selected, but a feed of 1, 2 and 3 is not:
    // a partly selected feed lands among the unselected ones.
    return splitBySelection(
        ordered.map(({keyForList, name, cardFeedKey, bank, cardIDs}) => ({
            ...getPictures(bank, illustrations, feedIcons),
            keyForList,
            text: name,
            isSelected: cardIDs.every((cardID) => selectedCardIDs.includes(cardID)),
            isCardFeed: true,
            cardFeedKey,
            shouldShowOwnersAvatar: false,
            correspondingCards: cardIDs,
        })),
    );
}

/** The user's own cards, then the others of their workspaces. */
export function buildCardsData(
    workspaceCardFeeds: Maybe<WorkspaceCardFeeds>,
    userCardList: Maybe<CardList>,
    selectedCardIDs: readonly string[],
    illustrations: ThemeIllustrations,
    feedIcons: CompanyCardFeedIcons,
    isClosedCards = false,
): CardFilterItems {
    // A card of the user can also be in a workspace's list. It is dropped here by ID, so that it
    // gets one row and keeps its place among the user's own.
    const others = Object.values(workspaceCardFeeds ?? {}).flatMap((list) => listCards(list).filter(({cardID}) => !userCardList?.[cardID]));
    // The two modes don't overlap: one takes closed cards, without asking whether they are hidden
    // from search, and the other takes open cards that aren't hidden.
    const cards = [...listCards(userCardList), ...others].filter((card) =>
        isClosedCards ? isCardClosed(card) : !isCardClosed(card) && !isCardHiddenFromSearch(card),
    );
    return splitBySelection(
        cards.map(({cardID, accountID, bank, lastFourPAN, nameValuePairs}) => {
            // The row is named after the holder, or after the card's title when no display name is
            // known. The card's ID is turned into text below because the selected IDs are strings.
            const holder = getPersonalDetail(accountID);
            return {
                ...getPictures(bank, illustrations, feedIcons),
                keyForList: String(cardID),
                text: holder?.displayName ?? nameValuePairs?.cardTitle,
                isSelected: selectedCardIDs.includes(String(cardID)),
                isCardFeed: false,
                cardFeedKey: '',
                shouldShowOwnersAvatar: true,
                lastFourPAN,
                isVirtual: nameValuePairs?.isVirtual,
                cardName: nameValuePairs?.cardTitle,
                cardOwnerPersonalDetails: holder,
            };
        }),
    );
}
