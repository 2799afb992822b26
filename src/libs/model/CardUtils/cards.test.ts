/*
 * Checks how cards and their feeds are described, grouped for selection and chosen by default. One
 * set of feeds serves the selection tests, while the default feed is read from stored settings.
 * The model has to be started and a user signed in with a workspace first, since names such as
 * "Studio" come from there.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {translateLocal as translate} from '@/libs/text/Localize';
import type {ThemeIllustrations} from '@/styles';
import type {Card} from '@/types';
import {aWorkspace, BEN, signInWith, WORKSPACE_ID} from '../../../../tests/builders';
import {startModel} from '../../../../tests/setup/startModel';
import {buildCardFeedsData, buildCardsData, generateSelectedCards, getCardDescription, getDefaultCardFeeds, getDomainFeedData} from '.';

const {BANK, STATE} = CONST.LEDGERRA_CARD;
const {VISA, CHASE, CSV} = CONST.COMPANY_CARD.FEED_BANK_NAME;
/**
 * A domain of this form belongs to a workspace, so its feed is shown under the workspace's name;
 * acme.com is shown as it is.
 */
const domainName = `ledgerra-policy${WORKSPACE_ID.toLowerCase()}.ledgerra.com`;
const aCard = (cardID: number, fields: Partial<Card> = {}): Card => ({
    cardID,
    bank: VISA,
    fundID: 5,
    domainName,
    state: STATE.OPEN,
    lastFourPAN: '4242',
    accountID: BEN.accountID,
    ...fields,
});
const listOf = (...cards: Card[]) => Object.fromEntries(cards.map((card) => [card.cardID, card]));

/**
 * Left empty, since no expectation looks at a picture.
 */
const pictures = {} as ThemeIllustrations;
/**
 * Keys are made of the fund's number and the bank. Cards 3, 4 and 8 differ in state, and cardList
 * sits among the cards without being one.
 */
const feeds = {
    [`cards_5_${VISA}`]: {
        ...listOf(aCard(1), aCard(2), aCard(3, {state: STATE.STATE_NOT_ISSUED}), aCard(4, {state: STATE.CLOSED})),
        cardList: {'4XXX': 'secret'},
    },
    [`cards_6_${VISA}`]: listOf(aCard(6, {fundID: 6, domainName: 'acme.com'})),
    [`cards_5_${CSV}1`]: listOf(aCard(7, {bank: `${CSV}1`})),
    [`cards_5_${BANK}`]: listOf(aCard(8, {bank: BANK, state: STATE.NOT_ACTIVATED})),
};

startModel();
beforeAll(async () => {
    await signInWith({workspaces: [aWorkspace({areCompanyCardsEnabled: true})]});
});

// A numbered feed is still named after its bank, a card not yet activated shows that instead of
// digits, and an unknown bank leaves the digits alone.
test.each<[Partial<Card>, string]>([
    [{bank: `${VISA}2`}, 'Visa - 4242'],
    [{bank: BANK, state: STATE.NOT_ACTIVATED}, 'Ledgerra Card - Not activated'],
    [{bank: 'plaid.ins_1', cardName: 'Gold'}, 'Gold'],
    [{bank: 'unknown'}, '4242'],
])('a card of %j is %j', (fields, description) => expect(getCardDescription(aCard(1, fields))).toBe(description));

test('feeds of one bank are told apart, and one is ticked with all its cards', () => {
    // Card 7 is the whole CSV feed, so that feed is ticked. Cards 1 and 2 are not enough for fund
    // 5, whose feed also takes in the closed card 4. The feed of the app's own cards is in neither
    // list.
    const {selected, unselected} = buildCardFeedsData(feeds, getDomainFeedData(feeds), ['1', '2', '7'], translate, pictures, {});
    expect(selected.map(({text}) => text)).toEqual(['All CSV Imported Cards']);
    expect(unselected.map(({text, cardFeedKey}) => [text, cardFeedKey])).toEqual([
        ['All Visa - acme.com', `6_${VISA}`],
        ['All Visa - Studio', `5_${VISA}`],
    ]);
    // The feed adds 1, 2 and 4 but not the unissued 3; card 2, given twice, appears once, and the
    // unknown 9 is kept.
    expect(generateSelectedCards({}, feeds, [`5_${VISA}`], ['2', '9'])).toEqual(['1', '2', '4', '9']);
});

test("the user's cards come first and once; closed ones have a list of their own", () => {
    // Card 6 is both the user's own and in a feed, yet is listed once. Cards 3 and 8 appear in
    // neither list.
    const getIDs = (isClosed: boolean) => buildCardsData(feeds, listOf(aCard(6)), [], pictures, {}, isClosed).unselected.map(({keyForList}) => keyForList);
    expect([getIDs(false), getIDs(true)]).toEqual([['6', '1', '2', '7'], ['4']]);
});

test("the default feed is a workspace's first by name, else one that is no file", async () => {
    const key = memberKey(KORUNDKEYS.COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, '5');
    const getDefault = async (preferredPolicy?: string) => {
        await Korund.set(key, {settings: {companyCards: {[CHASE]: {preferredPolicy}, [VISA]: {preferredPolicy}}, companyCardNicknames: {[VISA]: 'Board'}}});
        return getDefaultCardFeeds((a, b) => a.localeCompare(b)).defaultCardFeed?.name;
    };
    // The calls share one stored key, so the second must start after the first has been read; the
    // awaits inside the array run in order. "Board" sorts before "Chase"; without a preferred
    // workspace, Chase is chosen.
    expect([await getDefault(WORKSPACE_ID), await getDefault()]).toEqual(['Board', 'Chase']);
});
