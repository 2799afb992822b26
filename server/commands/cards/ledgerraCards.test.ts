/*
 * Runs the card commands against a real server that is started anew for each test, with maya as
 * the admin who issues, and priya and tomas as holders. Most tests follow one path: issue sends
 * the command with a fresh code, pay lets the outside card issuer charge the card, and listOwn or
 * findPaid reads the outcome straight from the server's store. A declined charge shows as a
 * rejected promise of pay, a refused command as a jsonCode or reason in its answer. Time passes
 * only when a test moves the server's clock, and amounts are whole numbers in hundredths, so the
 * usual limit of 10_000 is 100 dollars.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {filterInactiveCards, listCards} from '@/libs/model/CardUtils/facts/cards';
import {getFeedListKey, getFundIdFromSettingsKey} from '@/libs/model/CardUtils/facts/feedKeys';
import type {Card, Transaction} from '@/types';
import {CAPTAIN, DECKHAND, FERRIES_DOMAIN, FERRIES_ID} from '../../demo/areas/ferries';
import {FESTIVAL_ID} from '../../demo/festival';
import {WORKSPACE_ID} from '../../demo/studio';
import {FESTIVAL_FUND_ID} from '../../demo/year';
import {createID} from '../../records/builders';
import {getExpiration} from '../../records/cards/ledgerraCards';
import {findExpenseChat} from '../../records/reports/reportPlaces';
import {findVerifiedDomain} from '../../records/workspaces/domains';
import {control, type RunningServer, signInPeople, startServer, TestClient} from '../../testing';

const {PRIVATE_LEDGERRA_CARD_SETTINGS} = KORUNDKEYS.COLLECTION;
const {BANK, STATE} = CONST.LEDGERRA_CARD;
const {INCORRECT_MAGIC_CODE} = CONST.JSON_CODE;
const DAY_MS = 24 * 60 * 60 * 1000;
/**
 * No calendar month is longer than 31 days, so one such step leaves the current month from
 * whatever day it starts.
 */
const MONTH_MS = 31 * DAY_MS;

/**
 * Both are replaced before each test, so helpers read them when they are called and must not keep
 * an older server or client.
 */
let server: RunningServer;
let people: Record<'maya' | 'priya' | 'tomas', TestClient>;

beforeEach(async () => {
    server = await startServer({isDev: true});
    people = await signInPeople(server, ['maya', 'priya', 'tomas']);
});
afterEach(() => server.close());

/**
 * Asks for a new code and then reads it from the mail of that person. Commands that check a code
 * need one of whoever sends them, so the name given here has to match the sender.
 */
async function getCode(name: keyof typeof people): Promise<string> {
    await people[name].send('ResendValidateCode');
    return people[name].readCode(`${name}@example.com`);
}

/** The cards of somebody, the newest first. */
const listOwn = (name: keyof typeof people): Card[] =>
    Object.values(server.services.store.getOwn(people[name].accountID, KORUNDKEYS.CARD_LIST) ?? {})
        .filter(({bank}) => bank === BANK)
        .sort((one, other) => other.cardID - one.cardID);

/**
 * The fund and the workspace belong together, since the command refuses a policyID that is not the
 * one of the fund. The title "Props" is what a later test looks for in the news to the holder.
 */
const issue = async (limitType: string, limit = 10_000) =>
    people.maya.send('CreateAdminIssuedVirtualCard', {
        assigneeEmail: 'priya@example.com',
        limit,
        limitType,
        cardTitle: 'Props',
        domainAccountID: FESTIVAL_FUND_ID,
        policyID: FESTIVAL_ID,
        validateCode: await getCode('maya'),
    });

/**
 * Gives each name an ID of its own: makeIDs('a', 'b') returns an object with the keys a and b and
 * two separate IDs.
 */
const makeIDs = (...names: string[]) => Object.fromEntries(names.map((name) => [name, createID()]));

/**
 * Plays the card issuer and not the holder, so no client is signed in for it. A negative amount is
 * a refund.
 */
const pay = (cardID: number, amount: number) =>
    control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, amount, merchant: 'Prop House'}});

/** What somebody has paid with a card last. */
function findPaid(cardID: number): Transaction {
    // Looks among priya's expenses only. The cast hides that nothing may be found, so a charge has
    // to have gone through before this is called.
    const {store} = server.services;
    const paid = store.listTransactionsOfOwner(people.priya.accountID).flatMap((id) => store.getTransaction(id) ?? []);
    return paid.findLast((expense) => expense.cardID === cardID) as Transaction;
}

test('a virtual card is issued with a code, shown to its holder alone, and replaced with new numbers when it is reported', async () => {
    const {maya, priya} = people;
    // Priya may hold cards from the demo data, so the test compares with the count before and does
    // not expect exactly one.
    const cardCount = listOwn('priya').length;
    expect((await issue('monthly')).jsonCode).toBe(200);
    const [card] = listOwn('priya');
    const cardID = card?.cardID ?? 0;
    expect([card?.state, listOwn('priya').length]).toEqual([STATE.OPEN, cardCount + 1]);

    // Having issued the card does not help: maya sends a valid code of her own and still gets 404.
    expect((await maya.send('RevealLedgerraCardDetails', {cardID, validateCode: await getCode('maya')})).jsonCode).toBe(404);
    // A code is requested first, so that the wrong one is turned down while a right one exists.
    await getCode('priya');
    expect((await priya.send('RevealLedgerraCardDetails', {cardID, validateCode: '000000'})).jsonCode).toBe(INCORRECT_MAGIC_CODE);
    const shown = await priya.send('RevealLedgerraCardDetails', {cardID, validateCode: await getCode('priya')});
    expect(shown).toMatchObject({jsonCode: 200, pan: expect.stringMatching(/^\d{16}$/), cvv: expect.stringMatching(/^\d{3}$/)});
    expect(String(shown.pan).slice(-4)).toBe(card?.lastFourPAN);

    expect((await priya.send('ReportVirtualLedgerraCardFraud', {cardID, validateCode: await getCode('priya')})).jsonCode).toBe(200);
    // The newest card comes first, so the replacement stands before the card that was reported.
    const [replacement, reported] = listOwn('priya');
    expect([reported?.cardID, reported?.state, replacement?.state]).toEqual([cardID, STATE.STATE_DEACTIVATED, STATE.OPEN]);
    await expect(pay(cardID, 100)).rejects.toThrow('declined');
    const other = await priya.send('RevealLedgerraCardDetails', {cardID: replacement?.cardID, validateCode: await getCode('priya')});
    expect(other.pan).not.toBe(shown.pan);

    // What stands on a card lies in no record and in no saved answer.
    const rows = server.services.database.all<{value: string}>('SELECT value FROM records');
    // Searches the raw rows and not the store's view of them, for the number of the old card as
    // well as that of its replacement.
    expect(rows.some(({value}) => [shown.pan, other.pan].some((number) => value.includes(String(number))))).toBe(false);
});

test.each([
    ['monthly', true],
    ['fixed', false],
])('a %s limit declines what goes beyond it, and opens with a new month: %s', async (limitType, opensAgain) => {
    // With the limit of 10_000, a charge of 6000 leaves 4000. Then 4001 is one too many, while
    // exactly 4000 still passes and leaves 0.
    await issue(limitType);
    const cardID = listOwn('priya')[0]?.cardID ?? 0;
    await pay(cardID, 6000);
    expect(listOwn('priya')[0]).toMatchObject({availableSpend: 4000, unapprovedSpend: 6000});
    await expect(pay(cardID, 4001)).rejects.toThrow('declined');
    await pay(cardID, 4000);
    expect(listOwn('priya')[0]).toMatchObject({availableSpend: 0});
    await control(server.url, {do: 'moveClock', milliseconds: MONTH_MS});
    // The charge is started once, and the same promise is then expected to pass or to fail. After
    // the month a monthly limit has room for 1 again, whereas a fixed one is still used up.
    const next = pay(cardID, 1);
    await (opensAgain ? next : expect(next).rejects.toThrow('declined'));
});

test('what a card has paid counts once: also when it is split, and under the number of the next card. A refund gives it back', async () => {
    const {priya} = people;
    await issue('monthly');
    const {cardID = 0} = listOwn('priya')[0] ?? {};
    // Opening the details page makes the server count the spend again, so this reads a fresh
    // figure and not the one left by the last charge. It takes the newest card, which is the
    // replacement once there is one.
    const available = async () => {
        const [card] = listOwn('priya');
        await priya.send('OpenCardDetailsPage', {cardID: card?.cardID});
        return listOwn('priya')[0]?.availableSpend;
    };
    await pay(cardID, 6000);
    const {transactionID, reportID, created} = findPaid(cardID);
    // From here on the charge is booked and no longer just announced, and the refusals below are
    // about that state.
    await control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'book', sent: {transactionID}});
    // The company has paid it already.
    expect((await priya.send('UpdateMoneyRequestReimbursable', {transactionID, reimbursable: true})).jsonCode).toBe(403);
    // The parts add up to the 6000 of the charge, so splitting should change nothing in what the
    // card has spent.
    const splits = [2000, 4000].map((amount) => ({transactionID: createID(), reportActionID: createID(), amount, created}));
    const split = (parts: object[]) => priya.send('SplitTransaction', {transactionID, reportID, splits: JSON.stringify(parts)});
    // The nights of a hotel, which count when it was paid.
    expect((await split(splits.map((part) => ({...part, created: '2025-01-31'})))).jsonCode).toBe(200);
    expect((await priya.send('UpdateMoneyRequestDate', {transactionID: splits[0]?.transactionID, created: '2025-02-01'})).jsonCode).toBe(403);
    expect(await available()).toBe(4000);
    // Whoever could delete it would spend it again.
    expect((await priya.send('DeleteMoneyRequest', {transactionID: splits[0]?.transactionID})).jsonCode).toBe(403);

    await priya.send('ReportVirtualLedgerraCardFraud', {cardID, validateCode: await getCode('priya')});
    // The replacement starts with the 6000 of the old card already counted, or reporting a card
    // would be a way to a fresh limit.
    expect(await available()).toBe(4000);
    await expect(pay(cardID, 100)).rejects.toThrow('declined');
    // The refund comes in under the old number, which has just declined a charge, and still raises
    // what the new card has available from 4000 to 5000.
    await pay(cardID, -1000);
    expect(await available()).toBe(5000);
});

describe('what a company has paid with a card', () => {
    // Fixed and not created, because the setup makes the workspace under this ID and the tests
    // name it again.
    const OWN_ID = 'F00DF00DF00DF00D';
    let cardID: number;
    let transactionID: string;

    // Runs after the outer setup, so the server and the people are there. Each test below starts
    // with 6000 spent of a smart limit of 10_000 and with a workspace that priya runs alone.
    beforeEach(async () => {
        await issue('smart');
        cardID = listOwn('priya')[0]?.cardID ?? 0;
        await pay(cardID, 6000);
        // The brackets are needed: a statement that starts with a brace would be read as a block
        // and not as an assignment.
        ({transactionID} = findPaid(cardID));
        await people.priya.send('CreateWorkspace', {policyID: OWN_ID, policyName: 'Just Priya'});
    });

    /** Everything that moves an expense, told to move this one out of the company's books. */
    async function tryToTakeAway() {
        const {priya} = people;
        // Read before any attempt is made, while the expense still lies on the report of the
        // company.
        const {reportID: festivalReportID} = findPaid(cardID);
        const ownReportID = createID();
        await priya.send('CreateAppReport', {reportID: ownReportID, policyID: OWN_ID, ...makeIDs('reportActionID', 'reportPreviewReportActionID')});
        // A debt between two people, to have a report that belongs to no company as a further
        // place to move the expense to.
        const debt = {transactionID: createID(), iouReportID: createID(), ...makeIDs('reportActionID', 'chatReportID')};
        await priya.send('RequestMoney', {...debt, debtorEmail: 'tomas@example.com', amount: 100, currency: 'USD', created: '2026-12-01'});
        // An expense of the same 6000 in priya's own workspace, for the attempt to merge the two
        // there.
        const other = {
            transactionID: createID(),
            iouReportID: ownReportID,
            chatReportID: findExpenseChat(server.services.store, OWN_ID, priya.accountID)?.reportID,
        };
        await priya.send('RequestMoney', {...other, reportActionID: createID(), amount: 6000, currency: 'USD', created: '2026-12-01'});
        // The answers come about one after another in the order written. These four start from an
        // expense that lies on the company's report.
        const answers = {
            moved: await priya.send('ChangeTransactionsReport', {transactionList: transactionID, reportID: ownReportID}),
            owed: await priya.send('ChangeTransactionsReport', {transactionList: transactionID, reportID: debt.iouReportID}),
            merged: await priya.send('MergeTransaction', {transactionID, transactionIDList: other.transactionID, reportID: ownReportID}),
            withItsReport: await priya.send('ChangeReportPolicy', {
                reportID: festivalReportID,
                policyID: OWN_ID,
                ...makeIDs('reportPreviewReportActionID', 'changePolicyReportActionID'),
            }),
        };
        // Taking the expense off its report is allowed, and it has to happen here: the commands
        // below are for expenses that lie on no report.
        await priya.send('ChangeTransactionsReport', {transactionList: transactionID, reportID: '0'});
        const {created} = findPaid(cardID);
        // A function and not a value, so that each attempt gets IDs of its own and none is turned
        // down for repeating those of another.
        const move = () => ({
            transactionID,
            amount: 6000,
            currency: 'USD',
            created,
            merchant: 'Prop House',
            moneyRequestReportID: createID(),
            ...makeIDs('moneyRequestPreviewReportActionID', 'reportPreviewReportActionID', 'modifiedExpenseReportActionID'),
        });
        return {
            ...answers,
            categorized: await priya.send('CategorizeTrackedExpense', {...move(), policyID: OWN_ID}),
            added: await priya.send('AddTrackedExpenseToPolicy', {...move(), policyID: OWN_ID}),
            shared: await priya.send('ShareTrackedExpense', {...move(), policyID: OWN_ID, accountantEmail: 'tomas@example.com'}),
            lent: await priya.send('ConvertTrackedExpenseToRequest', {...move(), chatReportID: createID(), payerEmail: 'tomas@example.com'}),
            claimedTenfold: await priya.send('CategorizeTrackedExpense', {...move(), policyID: FESTIVAL_ID, amount: 60_000, reimbursable: true}),
            // That is where it belongs, but it is paid already.
            broughtBack: await priya.send('CategorizeTrackedExpense', {...move(), policyID: FESTIVAL_ID, reimbursable: true}),
        };
    }

    test("stays in its books or on no report, and is nobody's claim", async () => {
        // Turns each answer into true when it went through and into its reason when not, so one
        // comparison covers all the ways and names the one that differs.
        const reasons = Object.entries(await tryToTakeAway()).map(([way, {jsonCode, reason}]) => [way, jsonCode === 200 || reason]);
        expect(Object.fromEntries(reasons)).toEqual({
            moved: 'paidByCompany',
            owed: 'paidByCompany',
            merged: 'paidByCompany',
            withItsReport: 'paidByCompany',
            categorized: 'paidByCompany',
            added: 'paidByCompany',
            shared: 'paidByCompany',
            lent: 'paidByCompany',
            claimedTenfold: 'notAllowed',
            broughtBack: true,
        });
        // The last attempt asked for a reimbursable expense and was accepted, yet the expense
        // comes back as not reimbursable.
        const {reimbursable, reportID = ''} = findPaid(cardID);
        expect([reimbursable, server.services.store.getReport(reportID)?.policyID]).toEqual([false, FESTIVAL_ID]);
    });

    test('frees a smart limit when the company has approved it', async () => {
        const {maya, priya, tomas} = people;
        const {reportID = ''} = findPaid(cardID);
        // Before the approval 6000 of 10_000 are taken, so 4001 is declined.
        await expect(pay(cardID, 4001)).rejects.toThrow('declined');
        await priya.send('SubmitReport', {reportID, reportActionID: createID()});
        // The order matters: tomas approves first and maya after him. The limit is looked at when
        // both have done so.
        for (const approver of [tomas, maya]) {
            expect((await approver.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()})).jsonCode).toBe(200);
        }
        expect(listOwn('priya')[0]).toMatchObject({availableSpend: 10_000, unapprovedSpend: 0});
        // Withdrawing the approval takes the 6000 out of the limit again, so the room was not
        // given for good.
        await maya.send('UnapproveExpenseReport', {reportID, reportActionID: createID()});
        expect(listOwn('priya')[0]).toMatchObject({availableSpend: 4000, unapprovedSpend: 6000});
    });

    test('is what the bank has booked, also where a receipt came first and said less', async () => {
        const {store} = server.services;
        const receiptID = createID();
        const chatReportID = findExpenseChat(store, FESTIVAL_ID, people.priya.accountID)?.reportID;
        // Claimed as 100 and then changed to 700 by hand, so the expense carries a correction by
        // its holder when the bank's amount arrives.
        const claim = {transactionID: receiptID, iouReportID: createID(), reportActionID: createID(), chatReportID, amount: 100, currency: 'USD'};
        await people.priya.send('RequestMoney', {...claim, merchant: 'Prop House', created: findPaid(cardID).created});
        await people.priya.send('UpdateMoneyRequestAmountAndCurrency', {transactionID: receiptID, amount: 700, currency: 'USD'});
        const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, receiptID);
        // The scanned receipt is written straight into the store, which spares the test an upload
        // and a scan.
        store.set(key, {...(store.getTransaction(receiptID) as Transaction), receipt: {source: '/receipt.png', state: CONST.IOU.RECEIPT_STATE.SCAN_COMPLETE}});
        // Merchant, date and amount agree with the claim, so the charge joins it instead of making
        // a second expense. That is why the booking below can name receiptID.
        await pay(cardID, 700);
        // With a tip.
        await control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'book', sent: {transactionID: receiptID, amount: 900}});
        // The 900 of the bank replaces the 700 and is stored as a negative number. No corrected
        // amount may remain, or it would stand in for what was booked.
        expect(store.getTransaction(receiptID)).toMatchObject({cardID, amount: -900});
        expect(store.getTransaction(receiptID)?.modifiedAmount).toBeUndefined();
        // The 6000 from the setup and the 900 as booked, not the 700 that was charged.
        expect(listOwn('priya')[0]).toMatchObject({unapprovedSpend: 6900});
    });

    test('is no receipt that its holder claims elsewhere', async () => {
        // A receipt of the next purchase lies in their own workspace already.
        const {store} = server.services;
        const chatReportID = findExpenseChat(store, OWN_ID, people.priya.accountID)?.reportID;
        const receiptID = createID();
        // The same kind of claim as in the test before, but in the chat of priya's own workspace,
        // so only the place differs.
        const claim = {transactionID: receiptID, iouReportID: createID(), reportActionID: createID(), chatReportID, amount: 700, currency: 'USD'};
        await people.priya.send('RequestMoney', {...claim, merchant: 'Prop House', created: findPaid(cardID).created});
        const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, receiptID);
        store.set(key, {...(store.getTransaction(receiptID) as Transaction), receipt: {source: '/receipt.png', state: CONST.IOU.RECEIPT_STATE.SCAN_COMPLETE}});
        await pay(cardID, 700);
        // The charge becomes an expense of its own with the festival, and the receipt is left
        // without a cardID.
        expect(store.getReport(findPaid(cardID).reportID ?? '')?.policyID).toBe(FESTIVAL_ID);
        expect(store.getTransaction(receiptID)?.cardID).toBeUndefined();
    });
});

test('a card goes along into the account that takes its holder in, and so does what it has paid', async () => {
    await issue('fixed');
    const {cardID = 0} = listOwn('priya')[0] ?? {};
    // Uses up the whole fixed limit. If what was paid did not move along with the card, it would
    // have money available again after the merge.
    await pay(cardID, 10_000);
    const leo = new TestClient(server.url);
    await leo.signIn('leo@example.com');
    await leo.send('GetValidateCodeForAccountMerge', {email: 'priya@example.com'});
    // The code comes from priya's mail and not from leo's, as proof that the account to be taken
    // in is theirs too.
    expect((await leo.send('MergeWithValidateCode', {email: 'priya@example.com', validateCode: await leo.readCode('priya@example.com')})).jsonCode).toBe(200);
    expect(server.services.store.getOwn(leo.accountID, KORUNDKEYS.CARD_LIST)?.[cardID]).toMatchObject({accountID: leo.accountID, availableSpend: 0});
    await expect(pay(cardID, 100)).rejects.toThrow('declined');
});

test('a card pays nothing while the account of its holder is locked', async () => {
    await issue('fixed');
    const {cardID = 0} = listOwn('priya')[0] ?? {};
    await people.priya.send('LockAccount', {accountID: people.priya.accountID});
    // The limit is untouched at this point, so the decline can only come from the lock. The same
    // charge of 100 passes as soon as the unlock is requested.
    await expect(pay(cardID, 100)).rejects.toThrow('declined');
    await people.priya.send('RequestUnlockAccount');
    await expect(pay(cardID, 100)).resolves.toBeUndefined();
});

test('abroad a card pays what that comes to in dollars', async () => {
    await issue('monthly', 10_000);
    const {cardID} = listOwn('priya')[0] ?? {};
    const payInYen = (amount: number) =>
        control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: {cardID, amount, merchant: 'Ramen', currency: 'JPY'}});
    // The 900_000 in yen come to 6000 here, which is 150 to 1, and leave 4000 of the limit. A
    // second charge of that size would need 6000 again and is declined.
    await payInYen(900_000);
    expect(listOwn('priya')[0]?.availableSpend).toBe(4000);
    await expect(payInYen(900_000)).rejects.toThrow('declined');
});

test('whoever leaves a workspace pays with none of its cards any more, and they and the owner are told', async () => {
    const {maya, priya, tomas} = people;
    const {store} = server.services;
    // Takes the cards of all banks, unlike listOwn, but drops the inactive ones.
    const listHeld = (client: TestClient) => listCards(filterInactiveCards(store.getOwn(client.accountID, KORUNDKEYS.CARD_LIST)));
    const readNews = (client: TestClient) =>
        JSON.stringify(store.actions.listNamed(store.getOwn(client.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '', CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT));
    const held = listHeld(priya);
    // Makes sure that priya starts with cards of both kinds, the app's own and those of another
    // bank. Without it the empty list below would prove less.
    expect(new Set(held.map(({bank}) => bank === BANK))).toEqual(new Set([true, false]));
    const [stageProps] = held.filter(({nameValuePairs}) => nameValuePairs?.isVirtual);
    await priya.send('LeavePolicy', {policyID: FESTIVAL_ID, email: 'priya@example.com'});
    expect(listHeld(priya)).toEqual([]);
    await expect(pay(stageProps?.cardID ?? 0, 100)).rejects.toThrow('declined');
    // Both the one who left and the owner must find the title of the card in their news.
    expect([priya, maya].map((client) => readNews(client).includes('Stage props'))).toEqual([true, true]);

    // What somebody has from elsewhere stays.
    const ofTomas = listHeld(tomas).length;
    // Deleting a workspace that did not give tomas his cards must leave their number as it is.
    // Deleting the festival then takes all of them.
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
    // The suspicion comes before the card is taken away, so a question to the holder is open when
    // maya deactivates it.
    await control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'suspect', sent: {cardID, merchant: 'Gadget World', amount: 4900}});
    await maya.send('CardDeactivate', {cardID});
    const chatID = store.getOwn(priya.accountID, KORUNDKEYS.DOVETTA_REPORT_ID) ?? '';
    const {ACTIONABLE_CARD_FRAUD_ALERT, ADD_COMMENT} = CONST.REPORT.ACTIONS.TYPE;
    // Matches a list of exactly one alert, which taking the card away has answered with "fraud"
    // without the holder saying anything.
    expect(store.actions.listNamed(chatID, ACTIONABLE_CARD_FRAUD_ALERT)).toMatchObject([{originalMessage: {cardID, resolution: 'fraud'}}]);
    expect(JSON.stringify(store.actions.listNamed(chatID, ADD_COMMENT))).toContain('Props');
});

test('another kind of limit counts other expenses', async () => {
    await issue('monthly');
    const cardID = listOwn('priya')[0]?.cardID ?? 0;
    await pay(cardID, 6000);
    await control(server.url, {do: 'moveClock', milliseconds: MONTH_MS});
    // Both sign in anew after the clock has moved, before they send anything further.
    await people.priya.signIn('priya@example.com');
    await people.maya.signIn('maya@example.com');
    await people.priya.send('OpenCardDetailsPage', {cardID});
    // Has to be read before the limit changes. The monthly limit is back at 10_000 in the new
    // month, while the fixed one counts the earlier 6000 too and leaves 4000.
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
    // Follows each card to the first expense paid with it, and from there over the report to the
    // workspace. Listing the cards in the same order makes one expected entry for each.
    const places = cards.map((card) => store.getReport(paid.find(({cardID}) => cardID === card.cardID)?.reportID ?? '')?.policyID);
    expect(places).toEqual([FERRIES_ID, FERRIES_ID]);
});

test("a domain's cards are settled from an account of their own, which its admins choose", async () => {
    const {store} = server.services;
    const [signe, wen] = [new TestClient(server.url), new TestClient(server.url)];
    await signe.signIn(CAPTAIN);
    await wen.signIn(DECKHAND);
    // Gathers the settlement accounts of all funds whose cards are meant for the ferries
    // workspace. Returning an empty list drops the other funds, since flatMap flattens it away.
    const listAccounts = () =>
        store.listKeys(PRIVATE_LEDGERRA_CARD_SETTINGS).flatMap((key) => {
            const settings = store.get(memberKey(PRIVATE_LEDGERRA_CARD_SETTINGS, getFundIdFromSettingsKey(key)));
            return settings?.preferredPolicy === FERRIES_ID ? (settings.paymentBankAccountID ?? 0) : [];
        });
    // Two accounts are expected, one for the workspace's own fund and one for the fund of the
    // domain.
    const [own = 0, ofDomain] = listAccounts();
    const sent = {domainName: FERRIES_DOMAIN, settlementBankAccountID: own};
    expect((await wen.send('UpdateCardSettlementAccount', sent)).jsonCode).not.toBe(200);
    // Checks the store as well as the answer, to show that the refused request has changed
    // nothing.
    expect(listAccounts()).toEqual([own, ofDomain]);
    expect((await signe.send('UpdateCardSettlementAccount', sent)).jsonCode).toBe(200);
    expect(listAccounts()).toEqual([own, own]);

    // Whoever only runs the workspace has no say in the domain's money.
    await signe.send('UpdateWorkspaceMembersRole', {policyID: FERRIES_ID, employees: JSON.stringify([{email: DECKHAND, role: 'admin'}])});
    const {workspaceAccountID} = store.getPolicy(FERRIES_ID) ?? {};
    const settle = async (client: TestClient, fundID?: number) =>
        (await client.send('UpdateCardSettlementFrequency', {workspaceAccountID: fundID, settlementFrequency: 'monthly'})).jsonCode;
    const domainID = findVerifiedDomain(store, FERRIES_DOMAIN)?.accountID;
    // Wen now runs the workspace and may set its own fund, but gets 404 for the fund of the
    // domain, where being an admin of the workspace does not count. Signe may set that one.
    expect([await settle(wen, workspaceAccountID), await settle(wen, domainID), await settle(signe, domainID)]).toEqual([200, 404, 200]);
});

test('a plastic card waits for its address and for its last digits, tells its PIN and can be replaced', async () => {
    const {tomas} = people;
    const cardID = listOwn('tomas')[0]?.cardID ?? 0;
    const holder = {
        legalFirstName: 'Tomas',
        legalLastName: 'Okafor',
        phoneNumber: '+12075550100',
        addressCity: 'Portland',
        addressStreet: '1 Quay',
        addressStreet2: '',
        addressZip: '04101',
        addressCountry: 'US',
        addressState: 'ME',
        dob: '1990-01-02',
    };
    // Reads the digits from the newest mail, as from "ends in 1234", and gives an empty string if
    // the mail has none.
    const readDigits = async () => /ends in (\d{4})/.exec((await tomas.readInbox('tomas@example.com'))[0]?.body ?? '')?.[1] ?? '';
    // Tomas has a card that was held back for want of an address, so sending the details is what
    // gets it on its way.
    expect((await tomas.send('SetPersonalDetailsAndShipLedgerraCards', {...holder, validateCode: await getCode('tomas')})).jsonCode).toBe(200);
    expect(listOwn('tomas')[0]?.state).toBe(STATE.NOT_ACTIVATED);
    const chat = findExpenseChat(server.services.store, FESTIVAL_ID, tomas.accountID);
    expect(server.services.store.actions.listNamed(chat?.reportID ?? '', CONST.REPORT.ACTIONS.TYPE.CARD_ISSUED)).toMatchObject([
        {originalMessage: {cardID, hadMissingAddress: true}},
    ]);
    const digits = await readDigits();
    // Differs from the right digits whatever they are, so the test does not fail by chance when
    // the card happens to end in 0000.
    const wrong = digits === '0000' ? '0001' : '0000';
    expect((await tomas.send('ActivatePhysicalLedgerraCard', {cardID, cardLastFourDigits: wrong})).pin).toBeUndefined();
    const {pin} = await tomas.send('ActivatePhysicalLedgerraCard', {cardID, cardLastFourDigits: digits});
    expect(pin).toMatch(/^\d{4}$/);
    // Once more for whom the answer has not reached, and not much later.
    expect((await tomas.send('ActivatePhysicalLedgerraCard', {cardID, cardLastFourDigits: digits})).pin).toBe(pin);
    // Eleven minutes later the same digits, which have just worked twice, no longer give the PIN.
    await control(server.url, {do: 'moveClock', milliseconds: 11 * 60_000});
    expect((await tomas.send('ActivatePhysicalLedgerraCard', {cardID, cardLastFourDigits: digits})).jsonCode).toBe(404);

    expect((await tomas.send('RequestReplacementLedgerraCard', {cardID, reason: 'stolen', validateCode: await getCode('tomas')})).jsonCode).toBe(200);
    // The reason for the replacement stays on record, and the card has to be activated again with
    // the digits of a new mail.
    expect(listOwn('tomas')[0]).toMatchObject({state: STATE.NOT_ACTIVATED, nameValuePairs: {terminationReason: 'stolen'}});
    expect(await readDigits()).not.toBe(digits);
});

test('only admins issue and take away cards, from an account that can pay', async () => {
    const {maya, priya} = people;
    // Priya sends a valid code of her own, so the refusal cannot be put down to the code.
    const validateCode = await getCode('priya');
    const card = {assigneeEmail: 'priya@example.com', limit: 100, limitType: 'fixed', cardTitle: 'Own', domainAccountID: FESTIVAL_FUND_ID, validateCode};
    expect((await priya.send('CreateAdminIssuedVirtualCard', {...card, policyID: FESTIVAL_ID})).jsonCode).not.toBe(200);
    // The admin learns why, and can choose somebody else.
    const stranger = {...card, assigneeEmail: 'leo@example.com', validateCode: await getCode('maya')};
    expect((await maya.send('CreateAdminIssuedVirtualCard', {...stranger, policyID: FESTIVAL_ID})).reason).toBe('cardholderLeft');
    const {cardID} = listOwn('priya')[0] ?? {};
    // Priya may see this card as its holder, which is why the answer is 403 and not 404.
    expect((await priya.send('CardDeactivate', {cardID})).jsonCode).toBe(403);
    expect((await maya.send('CardDeactivate', {cardID})).jsonCode).toBe(200);
    const list = server.services.store.get(getFeedListKey(FESTIVAL_FUND_ID, BANK));
    // The card stays in the list of the feed with its new state; taking it away does not remove
    // its record.
    expect(list?.[cardID ?? 0]).toMatchObject({state: STATE.STATE_DEACTIVATED});
    // An account that does not fit is refused as not found, while the second number is accepted
    // for the same workspace.
    expect((await maya.send('ConfigureLedgerraCardsForPolicy', {policyID: FESTIVAL_ID, bankAccountID: 1})).jsonCode).toBe(404);
    expect((await maya.send('ConfigureLedgerraCardsForPolicy', {policyID: FESTIVAL_ID, bankAccountID: 74_833})).jsonCode).toBe(200);
});

test.each([
    ['at first', '2026-12-15', '12/2030'],
    ['in its last month', '2030-12-31', '12/2030'],
    ['when the next one has come', '2031-01-01', '12/2034'],
])('a card pays for four years, %s', (_name, today, expiration) => {
    const {NOT_ACTIVATED, STATE_DEACTIVATED} = STATE;
    const issued = {date: '2026-12-15 10:00:00.000', status: NOT_ACTIVATED};
    // Counted from the month of issue: December 2026 gives 12/2030, which holds through the last
    // day of that month. A day later the card counts as followed by the next one, four years
    // further on.
    expect(getExpiration({nameValuePairs: {statusChanges: [issued]}}, today)).toBe(expiration);
    // One that was replaced begins anew.
    const replaced = {date: '2028-03-01 10:00:00.000', status: STATE_DEACTIVATED};
    // The change to deactivated in March 2028 restarts the count, so 03/2032 replaces the 12/2030
    // that the first issue alone would give.
    expect(getExpiration({nameValuePairs: {statusChanges: [issued, replaced]}}, '2028-03-02')).toBe('03/2032');
});

test('the next plastic card comes by mail in the last month of the one before, and once', async () => {
    const {clock, store} = server.services;
    const key = getFeedListKey(FESTIVAL_FUND_ID, BANK);
    const [card] = listOwn('priya').filter(({nameValuePairs}) => !nameValuePairs?.isVirtual);
    const nextMonth = new Date(clock.now());
    // Sets the day together with the month. Moving the month alone from the 31st could spill over
    // into the month after next.
    nextMonth.setUTCMonth(nextMonth.getUTCMonth() + 1, 15);
    // Four years before the middle of next month, so that the card runs out then. On a clock in
    // December 2026, nextMonth is 2027-01-15 and the date becomes 2023-01-15, which expires in
    // 01/2027.
    const date = `${nextMonth.getUTCFullYear() - 4}${nextMonth.toISOString().slice(4, 10)} 10:00:00.000`;
    const inUse = {...card, state: STATE.OPEN, nameValuePairs: {...card?.nameValuePairs, statusChanges: [{date, status: STATE.OPEN}]}};
    // Puts the card in place of the old one and keeps the others in the list. The store is written
    // directly, because no command sets back the date of a card.
    store.set(key, {...store.get(key), [card?.cardID ?? 0]: inUse as Card});
    const countMails = async () => (await people.priya.readInbox('priya@example.com')).filter(({subject}) => subject === 'Your Ledgerra Card').length;
    // Mails with this subject may have come already, so the test counts on from here.
    const before = await countMails();
    const after: number[] = [];
    for (let month = 0; month < 3; month++) {
        // It comes when the first day of its month is over.
        await control(server.url, {do: 'moveClock', milliseconds: MONTH_MS + DAY_MS});
        after.push(await countMails());
    }
    // The mail arrives in the first round and not again in the next two, so the daily work must
    // not repeat it while the month goes on.
    expect(after).toEqual([before + 1, before + 1, before + 1]);
});

test('where nobody approves, no card gets a limit that only approvals open again', async () => {
    // Issued while the workspace still has its approvals, to have a card whose limit can be
    // changed afterwards.
    await issue('monthly');
    const {cardID} = listOwn('priya')[0] ?? {};
    const value = JSON.stringify({approver: 'maya@example.com', approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL});
    expect((await people.maya.send('SetWorkspaceApprovalMode', {policyID: FESTIVAL_ID, value})).jsonCode).toBe(200);
    expect((await people.maya.send('UpdateLedgerraCardLimitType', {cardID, limitType: 'smart'})).jsonCode).toBe(403);
    // The rule holds for a new card as well as for the change of an old one. The fixed limit still
    // passes, so it is the kind of limit that is refused and not the issuing.
    expect([(await issue('smart')).jsonCode, (await issue('fixed')).jsonCode]).toEqual([403, 200]);
});
