import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils/facts/marks';
import type {Transaction} from '@/types';
import {FESTIVAL_ID} from '../demo/festival';
import {FESTIVAL_FUND_ID} from '../demo/year';
import {createID} from '../records/builders';
import {findExpenseChat} from '../records/reports/reportPlaces';
import {control, type RunningServer, signInPeople, startServer, type TestClient} from '../testing';

const DAY_MS = 24 * 60 * 60 * 1000;

let server: RunningServer;
let people: Record<'maya' | 'priya' | 'tomas', TestClient>;
/** When the test has begun, as midnight can pass meanwhile. */
let today: number;

beforeEach(async () => {
    server = await startServer({isDev: true});
    today = server.services.clock.now();
    people = await signInPeople(server, ['maya', 'priya', 'tomas']);
});
afterEach(() => server.close());

const listExpenses = (): Transaction[] => {
    const {store} = server.services;
    return store.listTransactionsOfOwner(people.priya.accountID).flatMap((id) => store.getTransaction(id) ?? []);
};
const toDay = (daysAgo: number) => new Date(today - daysAgo * DAY_MS).toISOString().slice(0, 10);
const happen = (event: string, sent: Record<string, unknown>) => control(server.url, {do: 'happenOutside', system: 'cardIssuer', event, sent});
const findCharge = () => listExpenses().find(({cardID}) => cardID === getCardID());
const getCardID = () => listCards(server.services.store.get(getFeedListKey(FESTIVAL_FUND_ID, CONST.COMPANY_CARD.FEED_BANK_NAME.CHASE)))[0]?.cardID;

const COFFEE = 'Corner Coffee';
const BANKS_COFFEE = 'CORNER COFFEE 0231 LTD';

type Happening = () => Promise<unknown>;

/** The shop announces what Priya's company card pays. */
const pay =
    (merchant: string, amount: number, daysAgo = 0): Happening =>
    () =>
        happen('charge', {cardID: getCardID(), merchant, amount, created: toDay(daysAgo)});

const book =
    (amount: number): Happening =>
    () =>
        happen('book', {transactionID: findCharge()?.transactionID, amount});

/** She claims something with a picture, and types what it was. */
const claim =
    (merchant: string, amount: number, daysAgo = 0, more: object = {}): Happening =>
    async () => {
        const chatReportID = findExpenseChat(server.services.store, FESTIVAL_ID, people.priya.accountID)?.reportID;
        claimID = createID();
        const ids = {transactionID: claimID, reportActionID: createID(), iouReportID: createID(), chatReportID};
        const receipt = new File([new Uint8Array([1])], 'receipt.png', {type: 'image/png'});
        const sent = {...ids, merchant, amount, currency: 'USD', created: toDay(daysAgo), receipt, category: 'Production', ...more};
        expect(await people.priya.send('RequestMoney', sent as never)).toMatchObject({jsonCode: 200});
        await control(server.url, {do: 'moveClock', milliseconds: 5000});
    };

const approveReportOf = async (expense: Transaction | undefined) => {
    const {reportID = ''} = expense ?? {};
    await people.priya.send('SubmitReport', {reportID, reportActionID: createID()});
    for (const approver of [people.tomas, people.maya]) {
        await approver.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
    }
    expect(server.services.store.getReport(reportID)?.statusNum).toBe(CONST.REPORT.STATUS_NUM.APPROVED);
};
const approve: Happening = () => approveReportOf(findCharge());

let claimID = '';
const findClaim = () => server.services.store.getTransaction(claimID);
const approveClaim: Happening = () => approveReportOf(findClaim());
const payClaim: Happening = async () => {
    const paid = {iouReportID: findClaim()?.reportID, paymentMethodType: CONST.IOU.PAYMENT_TYPE.VBBA, reportActionID: createID()};
    expect(await people.maya.send('PayMoneyRequest', paid)).toMatchObject({jsonCode: 200});
};
const markAsCash: Happening = () => people.priya.send('MarkAsCash', {transactionID: findClaim()?.transactionID, reportActionID: createID()});

const split =
    (find: () => Transaction | undefined, ...amounts: number[]): Happening =>
    async () => {
        const {created, reportID, transactionID} = find() ?? {};
        const splits = amounts.map((amount) => ({amount, created, transactionID: createID(), reportActionID: createID()}));
        expect(await people.priya.send('SplitTransaction', {transactionID, reportID, splits: JSON.stringify(splits)})).toMatchObject({jsonCode: 200});
    };

const correctPart =
    (amount: number): Happening =>
    async () => {
        const part = server.services.store.listPartsOf(claimID).at(-1);
        const sent = {transactionID: part?.transactionID, amount, currency: 'USD', reportActionID: createID()};
        expect(await people.priya.send('UpdateMoneyRequestAmountAndCurrency', sent)).toMatchObject({jsonCode: 200});
        await control(server.url, {do: 'moveClock', milliseconds: 5000});
    };

/** "card, receipt: Corner Coffee 1280", and a question mark where people are asked whether it is there twice. */
function describeExpense({amount, managedCard, merchant, modifiedAmount, receipt, transactionID}: Transaction): string {
    const violations = server.services.store.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? [];
    const isAsked = listDuplicateIDs(violations).length > 0;
    return `${managedCard ? 'card' : 'cash'}${receipt?.source ? ', receipt' : ''}: ${merchant} ${-Number(modifiedAmount || amount)}${isAsked ? '?' : ''}`;
}

test.each<[string, Happening[], string[]]>([
    ['the charge comes first', [pay(BANKS_COFFEE, 1280), claim(COFFEE, 1280)], [`card, receipt: ${BANKS_COFFEE} 1280`]],
    ['the receipt comes first', [claim(COFFEE, 1280), pay(BANKS_COFFEE, 1280)], [`card, receipt: ${BANKS_COFFEE} 1280`]],
    ['the receipt is handed in days later', [pay(BANKS_COFFEE, 1280, 6), claim(COFFEE, 1280)], [`card, receipt: ${BANKS_COFFEE} 1280`]],
    ['another sum', [pay(BANKS_COFFEE, 1280), claim(COFFEE, 1290)], [`card: ${BANKS_COFFEE} 1280`, `cash, receipt: ${COFFEE} 1290`]],
    ['weeks apart', [pay(BANKS_COFFEE, 1280, 14), claim(COFFEE, 1280)], [`card: ${BANKS_COFFEE} 1280`, `cash, receipt: ${COFFEE} 1280`]],
    ['another shop after the charge', [pay('Harbour Taxi', 1280, 6), claim(COFFEE, 1280)], ['card: Harbour Taxi 1280?', `cash, receipt: ${COFFEE} 1280?`]],
    ['another shop before the charge', [claim(COFFEE, 1280), pay('Harbour Taxi', 1280)], ['card: Harbour Taxi 1280?', `cash, receipt: ${COFFEE} 1280?`]],
    [
        'approved before the charge came',
        [claim(COFFEE, 1280, 1), approveClaim, pay(BANKS_COFFEE, 1280)],
        [`card: ${BANKS_COFFEE} 1280?`, `cash, receipt: ${COFFEE} 1280?`],
    ],
    [
        'repaid before the charge came',
        [claim(COFFEE, 1280, 1), approveClaim, payClaim, pay(BANKS_COFFEE, 1280)],
        [`card: ${BANKS_COFFEE} 1280?`, `cash, receipt: ${COFFEE} 1280`],
    ],
    [
        'split before the charge came',
        [claim(COFFEE, 1280), split(findClaim, 800, 480), pay(BANKS_COFFEE, 1280)],
        [`card: ${BANKS_COFFEE} 1280?`, `cash, receipt: ${COFFEE} 480?`, `cash, receipt: ${COFFEE} 800?`],
    ],
    [
        'split before the charge came, and corrected later',
        [claim(COFFEE, 1280), split(findClaim, 640, 640), pay(BANKS_COFFEE, 1280), correctPart(470)],
        [`card: ${BANKS_COFFEE} 1280?`, `cash, receipt: ${COFFEE} 470?`, `cash, receipt: ${COFFEE} 640?`],
    ],
    [
        'split after it came, before the receipt',
        [pay(BANKS_COFFEE, 1280), book(1280), split(findCharge, 800, 480), claim(COFFEE, 1280)],
        [`card: ${BANKS_COFFEE} 480?`, `card: ${BANKS_COFFEE} 800?`, `cash, receipt: ${COFFEE} 1280?`],
    ],
    ['said to be cash', [claim(COFFEE, 1280), markAsCash, pay(BANKS_COFFEE, 1280)], [`card: ${BANKS_COFFEE} 1280?`, `cash, receipt: ${COFFEE} 1280?`]],
    [
        'the right one of two shops',
        [pay('Harbour Taxi', 1280), pay(BANKS_COFFEE, 1280, 3), claim(COFFEE, 1280)],
        [`card, receipt: ${BANKS_COFFEE} 1280`, 'card: Harbour Taxi 1280'],
    ],
    ['a tip', [pay(BANKS_COFFEE, 1000), claim(COFFEE, 1280), book(1280)], [`card, receipt: ${BANKS_COFFEE} 1280`]],
    ['a tip without a receipt', [pay(BANKS_COFFEE, 1000), book(1280)], [`card: ${BANKS_COFFEE} 1280`]],
    ['approved meanwhile', [pay(BANKS_COFFEE, 1280), approve, claim(COFFEE, 1280)], [`card, receipt: ${BANKS_COFFEE} 1280`]],
    ['approved, another shop', [pay('Harbour Taxi', 1280), approve, claim(COFFEE, 1280)], ['card: Harbour Taxi 1280', `cash, receipt: ${COFFEE} 1280`]],
    [
        'a second receipt',
        [pay(BANKS_COFFEE, 1280), claim(COFFEE, 1280), claim(COFFEE, 1280)],
        [`card, receipt: ${BANKS_COFFEE} 1280?`, `cash, receipt: ${COFFEE} 1280?`],
    ],
    ['a refund', [pay(BANKS_COFFEE, -1280), claim(COFFEE, 1280)], [`card: ${BANKS_COFFEE} -1280`, `cash, receipt: ${COFFEE} 1280`]],
    ['another currency', [pay(BANKS_COFFEE, 1280), claim(COFFEE, 1280, 0, {currency: 'EUR'})], [`card: ${BANKS_COFFEE} 1280`, `cash, receipt: ${COFFEE} 1280`]],
])('a receipt and a charge: %s', async (_name, happenings, expected) => {
    const known = new Set(listExpenses().map(({transactionID}) => transactionID));
    for (const happening of happenings) {
        await happening();
    }
    const added = listExpenses().filter(({reportID, transactionID}) => reportID !== CONST.REPORT.SPLIT_REPORT_ID && !known.has(transactionID));
    expect(added.map(describeExpense).sort()).toEqual(expected);
});

test('a receipt that was read wrongly finds its charge when somebody has corrected it', async () => {
    await pay(BANKS_COFFEE, 1280)();
    await claim(COFFEE, 1820)();
    const transactionID = listExpenses().find(({merchant}) => merchant === COFFEE)?.transactionID;
    await people.priya.send('UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: 1280, currency: 'USD', reportActionID: createID()});
    await control(server.url, {do: 'moveClock', milliseconds: 5000});
    expect(listExpenses().some((expense) => expense.transactionID === transactionID)).toBe(false);
    expect(findCharge()?.receipt?.source).toBeDefined();
});

test('of two equal purchases each gets the receipt of its own day', async () => {
    await claim(COFFEE, 1280, 4, {comment: 'Thursday'})();
    await claim(COFFEE, 1280, 1, {comment: 'Sunday'})();
    await pay(BANKS_COFFEE, 1280, 1)();
    await pay(BANKS_COFFEE, 1280, 4)();
    const charges = listExpenses().filter(({cardID}) => cardID === getCardID());
    expect(charges.map(({comment, created}) => [comment?.comment, created]).sort()).toEqual([
        ['Sunday', toDay(1)],
        ['Thursday', toDay(4)],
    ]);
});

test('a receipt that was corrected to the amount and currency of its charge counts as that', async () => {
    await claim(COFFEE, 1300, 0, {currency: 'JPY'})();
    const transactionID = listExpenses().find(({currency}) => currency === 'JPY')?.transactionID;
    await people.priya.send('UpdateMoneyRequestAmountAndCurrency', {transactionID, amount: 9000, currency: 'USD', reportActionID: createID()});
    await pay(BANKS_COFFEE, 9000)();
    const charge = findCharge();
    expect(charge).toMatchObject({transactionID, amount: -9000, currency: 'USD'});
    expect([charge?.modifiedAmount, charge?.modifiedCurrency]).toEqual([undefined, undefined]);
});

test('of a claim and a charge that look alike only the charge can be kept, and gets the picture', async () => {
    const {priya} = people;
    await pay('Harbour Taxi', 1280)();
    await claim(COFFEE, 1280)();
    const chargeID = findCharge()?.transactionID ?? '';
    const claimID = listDuplicateIDs(server.services.store.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, chargeID)) ?? [])[0] ?? '';
    const keep = async (command: 'MergeDuplicates' | 'ResolveDuplicates', transactionID: string, transactionIDList: string) =>
        (await priya.send(command, {transactionID, transactionIDList, reportActionID: createID(), reportActionIDList: createID()})).jsonCode;
    expect([await keep('MergeDuplicates', claimID, chargeID), await keep('ResolveDuplicates', claimID, chargeID)]).toEqual([403, 403]);
    expect(await keep('MergeDuplicates', chargeID, claimID)).toBe(200);
    expect([claimID, chargeID].map((id) => server.services.store.getTransaction(id)?.filename)).toEqual([undefined, 'receipt.png']);
});
