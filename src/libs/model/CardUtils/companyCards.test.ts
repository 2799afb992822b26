/*
 * Checks the helpers for company cards: masking and comparing numbers, collecting the cards and
 * feeds that belong to a workspace, and choosing the next step after a bank. Lists of cards are
 * found by keys that contain a fund's number, so the data has neighbours such as 12 and 3127 to
 * catch loose matching. Everything is passed in as plain objects and nothing is stored, so the
 * tests can run in any order.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Card, CardState, CombinedCardFeeds, WorkspaceCardsList} from '@/types';
import {BEN} from '../../../../tests/builders/people';
import {
    checkIfFeedConnectionIsBroken,
    combineCardFeeds,
    filterCardsByPersonalDetails,
    flatAllCardsList,
    formatCardExpiration,
    getAllCardsForWorkspace,
    getCompanyCardFeed,
    getCompanyCardFeedWithDomainID,
    getCompanyFeeds,
    getCorrectStepForPlaidSelectedBank,
    getCorrectStepForSelectedBank,
    getFeedType,
    getFilteredCardList,
    getFundIdFromSettingsKey,
    getPlaidCountry,
    getSelectedFeed,
    isCardAlreadyAssigned,
    isMaskedCardNumberEqual,
    maskCard,
    maskCardNumber,
} from '.';

const {AMEX, AMEX_DIRECT, CHASE, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const {BANK, STATE} = CONST.LEDGERRA_CARD;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {BANKS, STEP} = CONST.COMPANY_CARDS;
const SETTINGS = KORUNDKEYS.COLLECTION.PRIVATE_LEDGERRA_CARD_SETTINGS;

// Fifteen characters are split 4-6-5 only for the exact Amex feeds; a numbered one falls back to
// groups of four, as does a sixteen-character Amex number. Only capital X becomes a dot. For a
// Plaid feed the ending " - 4242" is cut off unless the whole name is wanted, and five digits are
// not taken for such an ending.
test.each<[string | undefined, string, boolean, string]>([
    ['XXXXXXXXXXXX4242', VISA, false, '•••• •••• •••• 4242'],
    ['XXXXXXXXXXXX4242', AMEX, false, '•••• •••• •••• 4242'],
    ['XXXXXXXXXXX1005', AMEX, false, '•••• •••••• •1005'],
    ['XXXXXXXXXXX1005', AMEX_DIRECT, false, '•••• •••••• •1005'],
    ['XXXXXXXXXXX1005', `${AMEX}2`, false, '•••• •••• •••1 005'],
    ['XXXXXX4242', VISA, false, '•••• ••42 42'],
    ['xxxx4242', VISA, false, 'xxxx 4242'],
    ['Gold card - 4242', 'plaid.1', false, 'Gold card'],
    ['Gold card - 4242', 'plaid.1', true, 'Gold card - 4242'],
    ['Gold card - 42424', 'plaid.1', false, 'Gold card - 42424'],
    [undefined, VISA, false, ''],
])('%s of %s is shown as it can be read (%s)', (cardName, feed, isWhole, shown) => expect(maskCardNumber(cardName, feed, isWhole)).toBe(shown));

// Hidden digits at the front rule nothing out, but the last four must be readable and equal. Two
// empty numbers are not a match.
test.each([
    ['411111XXXXXX4242', '4111XXXXXXXX4242', true],
    ['411111XXXXXX4242', 'XXXXXXXXXXXX4242', true],
    ['411111XXXXXX4242', '411111XXXXXX4243', false],
    ['411111XXXXXX4242', '411111XXXXXXXXXX', false],
    ['', '', false],
])('%s and %s may be one card: %s', (one, other, isEqual) => expect(isMaskedCardNumberEqual(one, other)).toBe(isEqual));

test('small texts of cards', () => {
    // Both ways of writing an expiry date, 0929 and 2029-09, end as 09/29.
    expect([maskCard(), maskCard('4242'), formatCardExpiration('0929'), formatCardExpiration('2029-09')]).toEqual([
        '•••• •••• •••• ••••',
        '•••• •••• •••• 4242',
        '09/29',
        '09/29',
    ]);
    // Zero stands for no fund: for the bare prefix, for a key of another collection and for
    // undefined.
    expect([SETTINGS, `${SETTINGS}12`, 'cards_12', undefined].map(getFundIdFromSettingsKey)).toEqual([0, 12, 0, 0]);
    const usd = {USD: {name: 'Dollar', symbol: '$'}, EUR: {name: 'Euro', symbol: '€'}};
    // Dollars mean US whatever the user's country is; for euros the user's country counts, and
    // with neither known it is US again.
    expect([getPlaidCountry('USD', usd, 'GB'), getPlaidCountry('EUR', usd, 'PT'), getPlaidCountry(undefined, usd, undefined)]).toEqual(['US', 'PT', 'US']);
});

const aCard = (cardID: number, fields: Partial<Card> = {}): Card => ({cardID, bank: VISA, state: STATE.OPEN as CardState, ...fields});
const listOf = (...cards: Card[]): WorkspaceCardsList => Object.fromEntries(cards.map((card) => [card.cardID, card]));

/**
 * Fund 3127 contains 12 and must not be taken for it. Fund 99 has two feeds, so that one can be
 * asked for without the other. Card 3 is being deleted, and its number is also in the cardList of
 * fund 12.
 */
const lists = {
    [`cards_12_${VISA}`]: {...listOf(aCard(1, {cardName: '4XXX1'}), aCard(2, {state: STATE.CLOSED})), cardList: {'4XXX1': 'a', '4XXX3': 'c', '4XXX4': 'd'}},
    [`cards_3127_${VISA}`]: listOf(aCard(3, {cardName: '4XXX3', pendingAction: DELETE})),
    [`cards_12_${BANK}`]: listOf(aCard(4, {bank: BANK})),
    [`cards_88_${BANK}`]: listOf(aCard(5, {bank: BANK})),
    [`cards_99_${CHASE}`]: listOf(aCard(6, {bank: CHASE, lastScrapeResult: 531})),
    [`cards_99_${VISA}`]: listOf(aCard(7)),
};

test('an account takes only lists of its own, not those whose number contains its own', () => {
    const idsOf = (cards: object | undefined) => Object.keys(cards ?? {});
    // Of fund 12 only card 1 remains: card 2 is closed, cardList is no card, and card 4 is one of
    // the app's own.
    expect(idsOf(flatAllCardsList(lists, 12))).toEqual(['1']);
    // A further fund adds its lists whole, here cards 6 and 7.
    expect(idsOf(flatAllCardsList(lists, 12, [99]))).toEqual(['1', '6', '7']);
    expect(flatAllCardsList(undefined, 12)).toBeUndefined();
    // The feed entry names Chase in domain 99, so card 6 comes in but the Visa card 7 does not.
    // Card 5 comes from the settings key ending in 88, and card 4 from the workspace's own fund.
    expect(idsOf(getAllCardsForWorkspace(12, lists, {[CHASE]: {domainID: 99}}, {[`${SETTINGS}88`]: {}}))).toEqual(['1', '4', '5', '6']);
    // Zero is no fund, so it finds nothing.
    expect(idsOf(getAllCardsForWorkspace(0, lists))).toEqual([]);
});

test('a card is free until somebody has it, in whatever workspace', () => {
    const own = lists[`cards_12_${VISA}`];
    // 4XXX1 is held by card 1 and 4XXX3 by card 3 in another fund, even while that card is being
    // deleted.
    expect(getFilteredCardList(own, undefined, lists)).toEqual({'4XXX4': 'd'});
    // Given a list of accounts, their names serve as both key and value, and cardList is not
    // consulted.
    expect(getFilteredCardList(own, ['4XXX1', 'Gold'], lists)).toEqual({Gold: 'Gold'});
    // Unlike above, a card being deleted no longer counts as assigned, so 4XXX3 gives false.
    expect(['4XXX1', '4XXX3', undefined].map((number) => isCardAlreadyAssigned(number, lists))).toEqual([true, false, false]);
});

test('a broken connection is one that an import has met', () => {
    // The second argument names a feed to leave out. Without Chase only the result 200 remains,
    // which is no failure; without cards nothing is broken.
    const cards = listOf(aCard(1, {lastScrapeResult: 200}), aCard(2, {bank: CHASE, lastScrapeResult: 531}));
    expect([checkIfFeedConnectionIsBroken(cards), checkIfFeedConnectionIsBroken(cards, CHASE), checkIfFeedConnectionIsBroken(undefined)]).toEqual([
        true,
        false,
        false,
    ]);
});

test('a workspace has the feeds that are meant for it, whoever has them', () => {
    const member = (...feeds: [string, object][]) => ({settings: {companyCards: Object.fromEntries(feeds)}});
    // The workspace's own domain 12 brings in Visa with no preferred policy, but not Chase, which
    // is meant for another. Domain 99 needs its policy to be MINE. Domain 3127 has no policy and
    // only resembles 12.
    const members = {
        sharedNVP_private_domainMember_12: member([VISA, {}], [CHASE, {preferredPolicy: 'OTHER'}]),
        sharedNVP_private_domainMember_99: {
            settings: {
                companyCards: {[VISA]: {preferredPolicy: 'MINE', country: 'US'}},
                companyCardNicknames: {[VISA]: 'Board'},
                oAuthAccountDetails: {[VISA]: {expiration: 5}},
            },
        },
        sharedNVP_private_domainMember_3127: member([VISA, {}]),
    };
    const feeds = combineCardFeeds(members, 'MINE', 12);
    // The domain is part of the key, so the two Visa feeds stay apart. Nickname and expiration
    // come from maps beside companyCards and are merged into the feed.
    expect(feeds).toEqual({
        [`${VISA}#12`]: {feed: VISA, domainID: 12},
        [`${VISA}#99`]: {feed: VISA, domainID: 99, preferredPolicy: 'MINE', country: 'US', customFeedName: 'Board', expiration: 5},
    });
    // A choice that no longer exists falls back to the first feed, and without feeds there is
    // none.
    expect([getSelectedFeed(`${VISA}#99`, feeds), getSelectedFeed('gone#1', feeds), getSelectedFeed(undefined, {})]).toEqual([
        `${VISA}#99`,
        `${VISA}#12`,
        undefined,
    ]);
    // A name without a domain comes back unchanged.
    expect([getCompanyCardFeed(getCompanyCardFeedWithDomainID(VISA, 5)), getCompanyCardFeed(VISA)]).toEqual([VISA, VISA]);
});

// The lowest free number is taken, so 1 and 3 give 2, and 2 and 3 give 1. An existing feed without
// a number does not use up 1. Chase gets no number at all.
test.each([
    [VISA, [1, 3], `${VISA}2`],
    [VISA, [1, 2], `${VISA}3`],
    [VISA, [2, 3], `${VISA}1`],
    [VISA, [''], `${VISA}1`],
    [CHASE, [1], CHASE],
])('a new feed of %s beside %j is %s', (feedType, numbers, name) => {
    const feeds: CombinedCardFeeds = Object.fromEntries(numbers.map((number) => [`${feedType}${number}#5`, {feed: `${feedType}${number}`, domainID: 5}]));
    expect(getFeedType(feedType, feeds)).toBe(name);
});

test('removed feeds, pending ones and those of the app’s own cards are left out on demand', () => {
    const feeds = {a: {feed: VISA, domainID: 1, pending: true}, b: {feed: CHASE, domainID: 1, pendingAction: DELETE}, c: {feed: BANK, domainID: 1}};
    // The app's own cards are missing from all three results. The first flag also drops b, which
    // is being removed, and the second drops the pending a.
    expect([getCompanyFeeds(feeds), getCompanyFeeds(feeds, true), getCompanyFeeds(feeds, true, true)].map(Object.keys)).toEqual([['a', 'b'], ['a'], []]);
});

test('the question after a bank', () => {
    // The order matches the rows below, each giving the step without Plaid and then with it.
    const banks = [BANKS.STRIPE, BANKS.AMEX, BANKS.BREX, BANKS.OTHER, BANKS.CHASE, 'unknown'];
    expect(banks.map((bank) => [getCorrectStepForSelectedBank(bank), getCorrectStepForPlaidSelectedBank(bank)])).toEqual([
        [STEP.CARD_INSTRUCTIONS, STEP.CARD_INSTRUCTIONS],
        [STEP.AMEX_CUSTOM_FEED, STEP.BANK_CONNECTION],
        [STEP.BANK_CONNECTION, STEP.BANK_CONNECTION],
        [STEP.CARD_TYPE, STEP.PLAID_CONNECTION],
        [STEP.SELECT_FEED_TYPE, STEP.BANK_CONNECTION],
        [STEP.CARD_TYPE, STEP.BANK_CONNECTION],
    ]);
});

test('a card is found by its name, its digits and its holder, whatever the accents', () => {
    const card = aCard(1, {accountID: BEN.accountID, lastFourPAN: '4242', nameValuePairs: {cardTitle: 'Café'}});
    const people = {[BEN.accountID]: BEN};
    const find = (text: string) => filterCardsByPersonalDetails(card, text, people);
    // The digits match in part, accents and case are ignored, and an empty search lets the card
    // through.
    expect(['cafe', '42', BEN.login, '', 'nobody'].map(find)).toEqual([true, true, true, true, false]);
});
