/*
 * Checks the writes for company cards and their feeds against a test server, by what stands in the
 * local records afterwards. The table given to `testWriters` names for each write the paths where
 * a refusal leaves its errors; the tests below it cover writes whose answer changes more, mostly
 * once with 200 and once with 403. Both start from the records that `fill` sets. This import is
 * for effect only and stands first, since imports are evaluated in order.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS as C} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {translateLocal as translate} from '@/libs/text/Localize';
import type {Card} from '@/types';
import {ADA, BEN} from '../../../../tests/builders/people';
import {aWorkspace, WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testWriters, type Writer} from '../../../../tests/network/refusals/testWriters';
import {server, settle} from '../../../../tests/network/testApp';
import {
    addNewCompanyCardsFeed,
    assignWorkspaceCompanyCard,
    clearCompanyCardErrorField,
    clearFeedErrors,
    deleteWorkspaceCompanyCardFeed,
    getCompanyCardBankConnection,
    getCompanyCardPlaidConnection,
    setCompanyCardExportAccount,
    setFeedStatementPeriodEndDay,
    setWorkspaceCompanyCardFeedName,
    setWorkspaceCompanyCardTransactionLiability,
    unassignWorkspaceCompanyCard,
    updateCompanyCardName,
    updateWorkspaceCompanyCard,
} from '.';

const {COLLECTION} = KORUNDKEYS;
const {CHASE, VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;
/**
 * Owner number of the feeds, given to the workspace as `workspaceAccountID` and built into the
 * three record keys below.
 */
const FUND = 7001;
/**
 * Any result other than 200 would do: it tells a card left as it was from one that has been read
 * anew.
 */
const BROKEN = 531;
const MEMBER = memberKey(COLLECTION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER, FUND);
const LIST = memberKey(COLLECTION.WORKSPACE_CARDS_LIST, `${FUND}_${VISA}`);
const FAILURES = memberKey(COLLECTION.FAILED_COMPANY_CARDS_ASSIGNMENTS, `${FUND}_${VISA}`);

/**
 * The card's name ends in its ID, so card 7 is called 4111XXXXXXXX0007.
 */
const aCard = (cardID: number, accountID: number): Card => ({
    cardID,
    accountID,
    bank: VISA,
    fundID: FUND,
    cardName: `4111XXXXXXXX000${cardID}`,
    state: CONST.LEDGERRA_CARD.STATE.OPEN,
    lastScrapeResult: BROKEN,
    nameValuePairs: {cardTitle: 'Travel'},
});

/** Card 7 is Ben's, card 8 the user's own. */
function fill() {
    const [bens, own] = [aCard(7, BEN.accountID), aCard(8, ADA.accountID)];
    // Two feeds of the same bank are there already, the plain one and number 1, which makes 2 the
    // first free number for a requested feed.
    const settings = {
        companyCards: {[VISA]: {liabilityType: 'personal', statementPeriodEndDay: 3}, [`${VISA}1`]: {}},
        companyCardNicknames: {[VISA]: 'Office'},
    };
    // The user's own card lies in the feed's list and in the wallet, Ben's in the feed's list
    // alone. That difference lets the tests see whether a write puts a managed card into the
    // wallet.
    return Korund.update([
        setUpdate(memberKey(COLLECTION.POLICY, ID), aWorkspace({workspaceAccountID: FUND, ownerAccountID: ADA.accountID})),
        setUpdate(MEMBER, {isLoading: false, settings}),
        setUpdate(LIST, {7: bens, 8: own}),
        setUpdate(KORUNDKEYS.CARD_LIST, {8: own}),
        setUpdate(KORUNDKEYS.NVP_LEDGERRA_COMPANY_CARDS_CUSTOM_NAMES, {7: 'Travel'}),
        setUpdate(memberKey(COLLECTION.LAST_SELECTED_FEED, ID), `${VISA}#${FUND}`),
    ]);
}

/**
 * Written out by hand, not built from the keys above: 7001 is `FUND`, so whoever changes the fund
 * must change both paths as well.
 */
const LISTED = 'cards_7001_visaFile';
const OF_MEMBER = 'sharedNVP_private_domainMember_7001.settings.companyCards.visaFile';
/**
 * Collects all further arguments as error paths, because one refusal can leave its reason in
 * several records.
 */
const row = (command: Writer[0], act: () => unknown, ...errors: string[]): Writer => [command, act, ...errors];

// Unassigning appears twice on purpose. Card 7 is held by Ben and gets its error in the feed's
// list only; card 8 is the user's own and gets it in the wallet too.
testWriters(fill, [
    row(C.UNASSIGN_COMPANY_CARD, () => unassignWorkspaceCompanyCard(FUND, VISA, {cardID: 7}), `${LISTED}.7.errors`),
    row(C.UNASSIGN_COMPANY_CARD, () => unassignWorkspaceCompanyCard(FUND, VISA, {cardID: 8}), 'cardList.8.errors', `${LISTED}.8.errors`),
    row(C.UPDATE_COMPANY_CARD_NAME, () => updateCompanyCardName(FUND, '7', 'Fuel', VISA), `${LISTED}.7.nameValuePairs.errorFields.cardTitle`),
    row(
        C.SET_CARD_EXPORT_ACCOUNT,
        () => setCompanyCardExportAccount(ID, FUND, '7', 'xero_export_bank_account', 'operating', VISA),
        `${LISTED}.7.nameValuePairs.errorFields.xero_export_bank_account`,
    ),
    row(C.SET_COMPANY_CARD_FEED_NAME, () => setWorkspaceCompanyCardFeedName(ID, FUND, VISA, 'Field'), `${OF_MEMBER}.errorFields.customFeedName`),
    row(
        C.SET_COMPANY_CARD_TRANSACTION_LIABILITY,
        () => setWorkspaceCompanyCardTransactionLiability(FUND, ID, VISA, 'corporate'),
        `${OF_MEMBER}.errorFields.liabilityType`,
    ),
    row(
        C.SET_FEED_STATEMENT_PERIOD_END_DAY,
        () => setFeedStatementPeriodEndDay(ID, VISA, FUND, undefined, 9),
        `${OF_MEMBER}.errorFields.statementPeriodEndDay`,
    ),
]);

/** Has the server answer a write whose own answer changes more than it showed at once. */
async function answer(jsonCode: number, act: () => void): Promise<void> {
    // The order matters: the server must know its answer and the records must be filled before
    // `act` runs, and only after `settle` can the outcome be read. `fill` replaces just the
    // records it names, so others live on from one call to the next within a test.
    server.answer(() => ({jsonCode}));
    await fill();
    act();
    await settle();
}
const getSelected = () => Korund.get(memberKey(COLLECTION.LAST_SELECTED_FEED, ID));
const getFeeds = () => Object.keys(Korund.get(MEMBER)?.settings?.companyCards ?? {});

test.each([
    [200, [VISA, `${VISA}1`, `${VISA}2`]],
    [403, [VISA, `${VISA}1`]],
])('a requested feed gets the first free number, and goes with the reason of a refusal (%s)', async (jsonCode, feeds) => {
    // Keyed by feed and fund together, here number 1 of the fund 7001.
    const known = {[`${VISA}1#${FUND}`]: {feed: `${VISA}1`, domainID: FUND}};
    // `getSelected()` is called inside the callback, hence after `fill`, and gives the plain feed
    // as the one selected before.
    await answer(jsonCode, () => addNewCompanyCardsFeed(ID, VISA, {bankID: '1', companyID: '2'}, known, undefined, 5, getSelected()));
    expect(server.received(C.REQUEST_FEED_SETUP)).toMatchObject([
        {parameters: {feedType: `${VISA}2`, feedDetails: 'bankID: 1, companyID: 2', statementPeriodEndDay: '5'}},
    ]);
    // Holds for both codes: even a refused feed stays listed and selected, so that its reason can
    // be seen.
    expect([getSelected(), getFeeds().at(-1), Korund.get(MEMBER)?.isLoading]).toEqual([`${VISA}2#${FUND}`, `${VISA}2`, false]);
    // Closing the errors takes away the refused feed, leaving two; after a 200 there is nothing to
    // take away and all three stay.
    clearFeedErrors(FUND, `${VISA}2`);
    expect(getFeeds()).toEqual(feeds);
});

test.each([
    [200, [`${VISA}1`], []],
    [403, [VISA, `${VISA}1`], ['7', '8']],
])('a feed is removed with its cards, or stays with the reason (%s)', async (jsonCode, feeds, cardIDs) => {
    await answer(jsonCode, () => deleteWorkspaceCompanyCardFeed(ID, FUND, VISA, ['7', '8'], undefined));
    // With 200 the feed, both cards and the selection are gone. With 403 all of them are back as
    // `fill` had set them.
    expect([getFeeds(), Object.keys(Korund.get(LIST) ?? {}), getSelected()]).toEqual([feeds, cardIDs, jsonCode === 200 ? undefined : `${VISA}#${FUND}`]);
    expect(!!Korund.get(MEMBER)?.settings?.companyCards?.[VISA]?.errors).toBe(jsonCode !== 200);
    // Ben's card never comes into the user's own wallet.
    expect(Object.keys(Korund.get(KORUNDKEYS.CARD_LIST) ?? {})).toEqual(jsonCode === 200 ? [] : ['8']);
});

// `fill` doesn't touch the record of failures, so the one noted after the 403 is still there when
// the second attempt starts. The empty list at the end therefore shows that trying again has
// removed it.
test('a card that could not be assigned is noted with its feed until it is tried again', async () => {
    const card = {bankName: VISA, email: BEN.login, encryptedCardNumber: 'secret', cardName: 'Fuel'};
    const assign = () => assignWorkspaceCompanyCard({id: ID, ownerAccountID: ADA.accountID}, FUND, translate, VISA, card);
    await answer(403, assign);
    // The failure is filed under the encrypted card number, here `secret`.
    expect(Korund.get(FAILURES)).toMatchObject({secret: {cardName: 'Fuel', errors: {failed: translate('workspace.companyCards.assignCardFailedError')}}});
    // A refused assignment counts as finished too.
    expect(Korund.get(KORUNDKEYS.ASSIGN_CARD)).toMatchObject({isAssigning: false, isAssignmentFinished: true});
    await answer(200, assign);
    expect(Object.keys(Korund.get(FAILURES) ?? {})).toEqual([]);
});

test.each([
    [200, 200],
    [403, BROKEN],
])('a card is read anew, or stays as broken as it was (%s)', async (jsonCode, lastScrapeResult) => {
    // The last argument is the result the card had before, which a refusal brings back: 531 after
    // a 403, 200 after a success.
    await answer(jsonCode, () => updateWorkspaceCompanyCard(FUND, '7', VISA, BROKEN));
    const card = Korund.get(LIST)?.[7] as Card;
    expect(card).toMatchObject({lastScrapeResult, isLoadingLastUpdated: false});
    expect(!!card.errorFields?.lastScrape).toBe(jsonCode !== 200);
    // Whoever manages a card doesn't hold it.
    expect(Object.keys(Korund.get(KORUNDKEYS.CARD_LIST) ?? {})).toEqual(['8']);
});

test("closing a field's error leaves the rest of the card", async () => {
    // The refusal puts 'Travel' back in place of 'Fuel' and leaves an error beside the title,
    // which the next call closes.
    await answer(403, () => updateCompanyCardName(FUND, '7', 'Fuel', VISA));
    clearCompanyCardErrorField(FUND, '7', VISA, 'cardTitle');
    await settle();
    expect(Korund.get(LIST)?.[7]).toMatchObject({cardID: 7, nameValuePairs: {cardTitle: 'Travel'}});
});

test('the pages of banks have addresses of their own, and only for what is known', () => {
    // Renamed because `CHASE` above is the name of a feed, while this one is an entry of `BANKS`.
    // Only the latter leads to a page.
    const {AMEX, CHASE: chase} = CONST.COMPANY_CARDS.BANKS;
    const accounts = [{id: 'a', name: 'Business'}];
    // Turns a missing address into undefined, so that the expectation fails plainly where `new
    // URL(null)` would throw.
    const read = (url: string | null) => (url ? new URL(url) : undefined);
    const bank = read(getCompanyCardBankConnection(ID, chase));
    expect(bank && [bank.pathname, [...bank.searchParams.keys()]]).toEqual([
        '/partners/banks/chase/oauth_callback.php',
        ['authToken', 'isNuvo', 'domainName', 'isCorporate', 'scrapeMinDate'],
    ]);
    // `searchParams` undoes the encoding, so the accounts can be compared with their plain JSON.
    expect(read(getCompanyCardPlaidConnection(ID, 't', 'f', 'Bank', 'US', accounts))?.searchParams.get('plaidAccounts')).toBe(JSON.stringify(accounts));
    // In turn: a feed's name where a bank is expected, an empty workspace ID, no accounts, and an
    // empty token.
    expect([
        getCompanyCardBankConnection(ID, CHASE),
        getCompanyCardBankConnection('', AMEX),
        getCompanyCardPlaidConnection(ID, 't', 'f', 'Bank', 'US', []),
        getCompanyCardPlaidConnection(ID, '', 'f', 'Bank', 'US', accounts),
    ]).toEqual([null, null, null, null]);
});
