import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {filterInactiveCards, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey, getFundIdFromSettingsKey} from '@/libs/model/CardUtils/facts/feedKeys';
import type {Card} from '@/types';
import {CAPTAIN, DECKHAND, FERRIES_DOMAIN, FERRIES_ID} from '../../demo/areas/ferries';
import {FESTIVAL_ID} from '../../demo/festival';
import {WORKSPACE_ID} from '../../demo/studio';
import {FESTIVAL_FUND_ID} from '../../demo/year';
import {createID} from '../../records/builders';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {findVerifiedDomain} from '../../records/workspaces/domains';
import {control, type RunningServer, startServer, TestClient} from '../../testing';

const {PRIVATE_LEDGERRA_CARD_SETTINGS} = KORUNDKEYS.COLLECTION;
const {BANK, STATE} = CONST.LEDGERRA_CARD;
const {INCORRECT_MAGIC_CODE} = CONST.JSON_CODE;
const MONTH_MS = 31 * 24 * 60 * 60 * 1000;

let server: RunningServer;
const people = {} as Record<'maya' | 'priya' | 'tomas', TestClient>;

beforeEach(async () => {
    server = await startServer({isDev: true});
    for (const name of ['maya', 'priya', 'tomas'] as const) {
        people[name] = new TestClient(server.url);
        await people[name].signIn(`${name}@example.com`);
    }
});
afterEach(() => server.close());

async function getCode(name: keyof typeof people): Promise<string> {
    await people[name].send('ResendValidateCode');
    return people[name].readCode(`${name}@example.com`);
}

/** The cards of somebody, the newest first. */
const listOwn = (name: keyof typeof people): Card[] =>
    Object.values(server.services.store.getOwn(people[name].accountID, KORUNDKEYS.CARD_LIST) ?? {})
        .filter(({bank}) => bank === BANK)
        .sort((one, other) => other.cardID - one.cardID);

const issue = async (limitType: string, limit = 10_000) =>
    people.maya.send('CreateAdminIssuedVirtualCard', {
        ...{assigneeEmail: 'priya@example.com', limit, limitType, cardTitle: 'Props', domainAccountID: FESTIVAL_FUND_ID, policyID: FESTIVAL_ID},
        validateCode: await getCode('maya'),
    });

const pay = (cardID: number, amount: number) =>
    control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, amount, merchant: 'Prop House'}});

test('a virtual card is issued with a code, shown to its holder alone, and replaced with new numbers when it is reported', async () => {
    const {maya, priya} = people;
    const cardCount = listOwn('priya').length;
    expect((await issue('monthly')).jsonCode).toBe(200);
    const [card] = listOwn('priya');
    const cardID = card?.cardID ?? 0;
    expect([card?.state, listOwn('priya').length]).toEqual([STATE.OPEN, cardCount + 1]);

    expect((await maya.send('RevealLedgerraCardDetails', {cardID, validateCode: await getCode('maya')})).jsonCode).toBe(404);
    await getCode('priya');
    expect((await priya.send('RevealLedgerraCardDetails', {cardID, validateCode: '000000'})).jsonCode).toBe(INCORRECT_MAGIC_CODE);
    const shown = await priya.send('RevealLedgerraCardDetails', {cardID, validateCode: await getCode('priya')});
    expect(shown).toMatchObject({jsonCode: 200, pan: expect.stringMatching(/^\d{16}$/), cvv: expect.stringMatching(/^\d{3}$/)});
    expect(String(shown.pan).slice(-4)).toBe(card?.lastFourPAN);

    expect((await priya.send('ReportVirtualLedgerraCardFraud', {cardID, validateCode: await getCode('priya')})).jsonCode).toBe(200);
    const [replacement, reported] = listOwn('priya');
    expect([reported?.cardID, reported?.state, replacement?.state]).toEqual([cardID, STATE.STATE_DEACTIVATED, STATE.OPEN]);
    await expect(pay(cardID, 100)).rejects.toThrow('declined');
    const other = await priya.send('RevealLedgerraCardDetails', {cardID: replacement?.cardID, validateCode: await getCode('priya')});
    expect(other.pan).not.toBe(shown.pan);

    // What stands on a card lies in no record and in no saved answer.
    const rows = server.services.database.all<{value: string}>('SELECT value FROM records');
    expect(rows.some(({value}) => [shown.pan, other.pan].some((number) => value.includes(String(number))))).toBe(false);
});

test.each([
    ['monthly', true],
    ['fixed', false],
])('a %s limit declines what goes beyond it, and opens with a new month: %s', async (limitType, opensAgain) => {
    await issue(limitType);
    const cardID = listOwn('priya')[0]?.cardID ?? 0;
    await pay(cardID, 6000);
    expect(listOwn('priya')[0]).toMatchObject({availableSpend: 4000, unapprovedSpend: 6000});
    await expect(pay(cardID, 4001)).rejects.toThrow('declined');
    await pay(cardID, 4000);
    expect(listOwn('priya')[0]).toMatchObject({availableSpend: 0});
    await control(server.url, {do: 'moveClock', milliseconds: MONTH_MS});
    const next = pay(cardID, 1);
    await (opensAgain ? next : expect(next).rejects.toThrow('declined'));
});

test('what a card has paid counts once: also when it is split, and under the number of the next card. A refund gives it back', async () => {
    const {priya} = people;
    const {store} = server.services;
    await issue('fixed');
    const {cardID = 0} = listOwn('priya')[0] ?? {};
    const available = async () => {
        const [card] = listOwn('priya');
        await priya.send('OpenCardDetailsPage', {cardID: card?.cardID});
        return listOwn('priya')[0]?.availableSpend;
    };
    await pay(cardID, 6000);
    const paid = store.listTransactionsOfOwner(priya.accountID).flatMap((id) => store.getTransaction(id) ?? []);
    const {transactionID = '', reportID} = paid.find((one) => one.cardID === cardID) ?? {};
    await control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'book', sent: {transactionID}});
    // The company has paid it already.
    expect((await priya.send('UpdateMoneyRequestReimbursable', {transactionID, reimbursable: true})).jsonCode).toBe(403);
    const splits = [2000, 4000].map((amount) => ({transactionID: createID(), reportActionID: createID(), amount, created: '2026-12-01'}));
    expect((await priya.send('SplitTransaction', {transactionID, reportID, splits: JSON.stringify(splits)})).jsonCode).toBe(200);
    expect(await available()).toBe(4000);
    // Whoever could delete it would spend it again.
    expect((await priya.send('DeleteMoneyRequest', {transactionID: splits[0]?.transactionID})).jsonCode).toBe(403);

    await priya.send('ReportVirtualLedgerraCardFraud', {cardID, validateCode: await getCode('priya')});
    expect(await available()).toBe(4000);
    await expect(pay(cardID, 100)).rejects.toThrow('declined');
    await pay(cardID, -1000);
    expect(await available()).toBe(5000);
});

test('abroad a card pays what that comes to in dollars', async () => {
    await issue('monthly', 10_000);
    const {cardID} = listOwn('priya')[0] ?? {};
    const payInYen = (amount: number) =>
        control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, amount, merchant: 'Ramen', currency: 'JPY'}});
    await payInYen(900_000);
    expect(listOwn('priya')[0]?.availableSpend).toBe(4000);
    await expect(payInYen(900_000)).rejects.toThrow('declined');
});

test('whoever leaves a workspace pays with none of its cards any more, and they and the owner are told', async () => {
    const {maya, priya, tomas} = people;
    const {store} = server.services;
    const listHeld = (client: TestClient) => listCards(filterInactiveCards(store.getOwn(client.accountID, KORUNDKEYS.CARD_LIST)));
    const readNews = (client: TestClient) =>
        JSON.stringify(store.actions.listNamed(store.getOwn(client.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '', CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT));
    const held = listHeld(priya);
    expect(new Set(held.map(({bank}) => bank === BANK))).toEqual(new Set([true, false]));
    const [stageProps] = held.filter(({nameValuePairs}) => nameValuePairs?.isVirtual);
    await priya.send('LeavePolicy', {policyID: FESTIVAL_ID, email: 'priya@example.com'});
    expect(listHeld(priya)).toEqual([]);
    await expect(pay(stageProps?.cardID ?? 0, 100)).rejects.toThrow('declined');
    expect([priya, maya].map((client) => readNews(client).includes('Stage props'))).toEqual([true, true]);

    // What somebody has from elsewhere stays.
    const ofTomas = listHeld(tomas).length;
    await maya.send('DeleteWorkspace', {policyID: WORKSPACE_ID});
    expect(listHeld(tomas)).toHaveLength(ofTomas);
    await maya.send('DeleteWorkspace', {policyID: FESTIVAL_ID});
    expect(listHeld(tomas)).toEqual([]);
});

test('nobody is asked about a charge on a card that has been taken away, and its holder is told of that', async () => {
    const {maya, priya} = people;
    const {store} = server.services;
    await issue('monthly');
    const {cardID} = listOwn('priya')[0] ?? {};
    await control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'suspect', sent: {cardID, merchant: 'Gadget World', amount: 4900}});
    await maya.send('CardDeactivate', {cardID});
    const chatID = store.getOwn(priya.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
    const {ACTIONABLE_CARD_FRAUD_ALERT, ADD_COMMENT} = CONST.REPORT.ACTIONS.TYPE;
    expect(store.actions.listNamed(chatID, ACTIONABLE_CARD_FRAUD_ALERT)).toMatchObject([{originalMessage: {cardID, resolution: 'fraud'}}]);
    expect(JSON.stringify(store.actions.listNamed(chatID, ADD_COMMENT))).toContain('Props');
});

test('another kind of limit counts other expenses', async () => {
    await issue('monthly');
    const cardID = listOwn('priya')[0]?.cardID ?? 0;
    await pay(cardID, 6000);
    await control(server.url, {do: 'moveClock', milliseconds: MONTH_MS});
    await people.priya.signIn('priya@example.com');
    await people.maya.signIn('maya@example.com');
    await people.priya.send('OpenCardDetailsPage', {cardID});
    const left = listOwn('priya')[0]?.availableSpend;
    await people.maya.send('UpdateLedgerraCardLimitType', {cardID, limitType: 'fixed'});
    expect([left, listOwn('priya')[0]?.availableSpend]).toEqual([10_000, 4000]);
});

test("what a domain's card pays arrives in the workspace that it is for", async () => {
    const {accounts, store} = server.services;
    const ownerID = accounts.findByLogin(CAPTAIN)?.accountID ?? 0;
    const cards = listCards(store.getOwn(ownerID, KORUNDKEYS.CARD_LIST));
    for (const {cardID} of cards) {
        await pay(cardID, 1000);
    }
    const paid = store.listTransactionsOfOwner(ownerID).flatMap((id) => store.getTransaction(id) ?? []);
    const places = cards.map((card) => store.getReport(paid.find(({cardID}) => cardID === card.cardID)?.reportID ?? '')?.policyID);
    expect(places).toEqual([FERRIES_ID, FERRIES_ID]);
});

test("a domain's cards are settled from an account of their own, which its admins choose", async () => {
    const {store} = server.services;
    const [signe, wen] = [new TestClient(server.url), new TestClient(server.url)];
    await signe.signIn(CAPTAIN);
    await wen.signIn(DECKHAND);
    const listAccounts = () =>
        store.listKeys(PRIVATE_LEDGERRA_CARD_SETTINGS).flatMap((key) => {
            const settings = store.get(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, getFundIdFromSettingsKey(key)));
            return settings?.preferredPolicy === FERRIES_ID ? (settings.paymentBankAccountID ?? 0) : [];
        });
    const [own = 0, ofDomain] = listAccounts();
    const sent = {domainName: FERRIES_DOMAIN, settlementBankAccountID: own};
    expect((await wen.send('UpdateCardSettlementAccount', sent)).jsonCode).not.toBe(200);
    expect(listAccounts()).toEqual([own, ofDomain]);
    expect((await signe.send('UpdateCardSettlementAccount', sent)).jsonCode).toBe(200);
    expect(listAccounts()).toEqual([own, own]);

    // Whoever only runs the workspace has no say in the domain's money.
    await signe.send('UpdateWorkspaceMembersRole', {policyID: FERRIES_ID, employees: JSON.stringify([{email: DECKHAND, role: 'admin'}])});
    const {workspaceAccountID} = store.getPolicy(FERRIES_ID) ?? {};
    const settle = async (client: TestClient, fundID?: number) =>
        (await client.send('UpdateCardSettlementFrequency', {workspaceAccountID: fundID, settlementFrequency: 'monthly'})).jsonCode;
    const domainID = findVerifiedDomain(store, FERRIES_DOMAIN)?.accountID;
    expect([await settle(wen, workspaceAccountID), await settle(wen, domainID), await settle(signe, domainID)]).toEqual([200, 404, 200]);
});

test('a plastic card waits for its address and for its last digits, tells its PIN and can be replaced', async () => {
    const {tomas} = people;
    const cardID = listOwn('tomas')[0]?.cardID ?? 0;
    const holder = {
        ...{legalFirstName: 'Tomas', legalLastName: 'Okafor', phoneNumber: '+12075550100', addressCity: 'Portland', addressStreet: '1 Quay'},
        ...{addressStreet2: '', addressZip: '04101', addressCountry: 'US', addressState: 'ME', dob: '1990-01-02'},
    };
    const readDigits = async () => /ends in (\d{4})/.exec((await tomas.readInbox('tomas@example.com'))[0]?.body ?? '')?.[1] ?? '';
    expect((await tomas.send('SetPersonalDetailsAndShipLedgerraCards', {...holder, validateCode: await getCode('tomas')})).jsonCode).toBe(200);
    expect(listOwn('tomas')[0]?.state).toBe(STATE.NOT_ACTIVATED);
    const chat = findExpenseChat(server.services.store, FESTIVAL_ID, tomas.accountID);
    expect(server.services.store.actions.listNamed(chat?.reportID ?? '', CONST.REPORT.ACTIONS.TYPE.CARD_ISSUED)).toMatchObject([
        {originalMessage: {cardID, hadMissingAddress: true}},
    ]);
    const digits = await readDigits();
    const wrong = digits === '0000' ? '0001' : '0000';
    expect((await tomas.send('ActivatePhysicalLedgerraCard', {cardID, cardLastFourDigits: wrong})).pin).toBeUndefined();
    const {pin} = await tomas.send('ActivatePhysicalLedgerraCard', {cardID, cardLastFourDigits: digits});
    expect(pin).toMatch(/^\d{4}$/);
    // Once more for whom the answer has not reached, and not much later.
    expect((await tomas.send('ActivatePhysicalLedgerraCard', {cardID, cardLastFourDigits: digits})).pin).toBe(pin);
    await control(server.url, {do: 'moveClock', milliseconds: 11 * 60_000});
    expect((await tomas.send('ActivatePhysicalLedgerraCard', {cardID, cardLastFourDigits: digits})).jsonCode).toBe(404);

    expect((await tomas.send('RequestReplacementLedgerraCard', {cardID, reason: 'stolen', validateCode: await getCode('tomas')})).jsonCode).toBe(200);
    expect(listOwn('tomas')[0]).toMatchObject({state: STATE.NOT_ACTIVATED, nameValuePairs: {terminationReason: 'stolen'}});
    expect(await readDigits()).not.toBe(digits);
});

test('only admins issue and take away cards, from an account that can pay', async () => {
    const {maya, priya} = people;
    const validateCode = await getCode('priya');
    const card = {assigneeEmail: 'priya@example.com', limit: 100, limitType: 'fixed', cardTitle: 'Own', domainAccountID: FESTIVAL_FUND_ID, validateCode};
    expect((await priya.send('CreateAdminIssuedVirtualCard', {...card, policyID: FESTIVAL_ID})).jsonCode).not.toBe(200);
    // The admin learns why, and can choose somebody else.
    const stranger = {...card, assigneeEmail: 'leo@example.com', validateCode: await getCode('maya')};
    expect((await maya.send('CreateAdminIssuedVirtualCard', {...stranger, policyID: FESTIVAL_ID})).reason).toBe('cardholderLeft');
    const {cardID} = listOwn('priya')[0] ?? {};
    expect((await priya.send('CardDeactivate', {cardID})).jsonCode).toBe(403);
    expect((await maya.send('CardDeactivate', {cardID})).jsonCode).toBe(200);
    const list = server.services.store.get(getFeedListKey(FESTIVAL_FUND_ID, BANK));
    expect(list?.[cardID ?? 0]).toMatchObject({state: STATE.STATE_DEACTIVATED});
    expect((await maya.send('ConfigureLedgerraCardsForPolicy', {policyID: FESTIVAL_ID, bankAccountID: 1})).jsonCode).toBe(404);
    expect((await maya.send('ConfigureLedgerraCardsForPolicy', {policyID: FESTIVAL_ID, bankAccountID: 74_833})).jsonCode).toBe(200);
});
