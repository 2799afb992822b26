/*
 * Sends an invoice on a fresh server, lets one thing happen to either side, and then finds out who
 * sees it, who may pay it and where the money ends up. Requests go through bare clients, while the
 * app's own model functions judge the records that each person gets, one person at a time in a
 * single Korund. The current server, the clients and the invoice are shared variables: the setup
 * before each test fills them, and the helpers read and replace them.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getOriginalMessageOfType, isPayAction} from '@/libs/model/ReportActionsUtils';
import {canDeleteMoneyRequestReport, canIOUBePaid, getReportName, isHiddenForCurrentUser} from '@/libs/model/ReportUtils';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {translateLocal} from '@/libs/text/Localize';
import {describeWhatIsLeft} from '@/pages/settings/CloseAccount/describeWhatIsLeft';
import type {ApiResponse} from '@/types';
import {createID} from '../../../server/records/builders';
import {control, type RunningServer, startServer, TestClient} from '../../../server/testing';
import {startModel} from '../../setup/startModel';
import {OPENING_APP} from '../parameters';

// Tomas, an admin of Maya's company, bills Leo $900. Then something happens to one side, and whoever may pay does so.

const DAY_MS = 24 * 60 * 60 * 1000;
const {ELSEWHERE, LEDGERRA} = CONST.IOU.PAYMENT_TYPE;
const [TOURS, LEO_LTD] = ['C0FFEE00C0FFEE00', 'BEEF0000BEEF0000'];
/**
 * In cents, so this is the $900.00 that the rooms show. A payment has to name exactly this amount.
 */
const AMOUNT = 90_000;
/** The ends of the numbers of everybody's own account. */
const ACCOUNTS = {maya: '1111', tomas: '2222', leo: '3333', priya: '4444'};
type Name = keyof typeof ACCOUNTS;
const NAMES: Name[] = ['maya', 'tomas', 'leo', 'priya'];

let server: RunningServer;
/**
 * A name without a client belongs to somebody whose account has been closed or merged into
 * another. The helpers rely on this to pass over them.
 */
let people: Partial<Record<Name, TestClient>>;
/** The invoice that the story is about, and its room. */
let place: {reportID: string; roomID: string};

startModel();
afterEach(() => server.close());

const loginOf = (name: Name) => `${name}@example.com`;

/**
 * Signing in again replaces the client, so later requests use the new session.
 */
async function signIn(name: Name): Promise<void> {
    const client = new TestClient(server.url);
    await client.signIn(loginOf(name));
    people[name] = client;
}

/**
 * Somebody who has gone gets a 404 without any request being made. That lets the tests put the
 * same questions to all names, whatever the story has done to them.
 */
const ask = (name: Name, ...request: Parameters<TestClient['send']>): Promise<ApiResponse> => {
    const client = people[name];
    return client ? client.send(...request) : Promise.resolve({jsonCode: 404});
};

/**
 * For steps that must succeed: anything but a 200 fails the test, and the command in the
 * comparison tells which step it was. A request that may be refused goes through ask instead.
 */
async function send(name: Name, ...[command, parameters]: Parameters<TestClient['send']>): Promise<void> {
    const answer = await ask(name, command, parameters);
    expect([command, answer.jsonCode, answer.message]).toEqual([command, 200, undefined]);
}

/**
 * Moves the server's clock instead of waiting. Those who still have an account then sign in again,
 * so that the steps after it start with new sessions.
 */
async function passDays(days: number): Promise<void> {
    await control(server.url, {do: 'moveClock', milliseconds: days * DAY_MS});
    await Promise.all(NAMES.filter((name) => people[name]).map(signIn));
}

/**
 * Accounts are recognised by the last four digits of their number, as their IDs are given out by
 * the server. When there is no such account the result is NaN, which equals no ID, not even
 * another NaN.
 */
const findAccount = (name: Name): number => {
    const accounts = server.services.store.getOwn(people[name]?.accountID ?? 0, KORUNDKEYS.BANK_ACCOUNT_LIST) ?? {};
    return Number(Object.keys(accounts).find((id) => accounts[id]?.accountData?.accountNumber?.endsWith(ACCOUNTS[name])));
};

const invite = (by: Name, policyID: string, name: Name) =>
    send(by, 'AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: loginOf(name), role: 'admin'}])});

async function openCompany(owner: Name, policyID: string, policyName: string, ...admins: Name[]): Promise<void> {
    await send(owner, 'CreateWorkspace', {policyID, policyName, currency: 'USD', type: 'corporate'});
    for (const name of admins) {
        await invite(owner, policyID, name);
    }
    await send(owner, 'EnablePolicyInvoicing', {policyID, enabled: true});
}

/**
 * Every call replaces the shared place, so the helpers for looking and paying refer to the newest
 * invoice from then on. The receiver is Leo by his address, unless another way of naming one is
 * given.
 */
async function bill(name: Name, to: object = {receiverEmail: loginOf('leo')}): Promise<void> {
    place = {reportID: createID(), roomID: createID()};
    const ids = {invoiceReportID: place.reportID, invoiceRoomReportID: place.roomID, transactionID: createID(), reportActionID: createID()};
    const expense = {amount: AMOUNT, currency: 'USD', merchant: 'Two days at sea', date: '2026-12-01', reportPreviewReportActionID: createID()};
    await send(name, 'SendInvoice', {...ids, ...expense, ...to, senderWorkspaceID: TOURS});
    // The room's ID in the request is only a proposal. When the two sides have a room already, the
    // invoice goes there, so the actual ID is read back from the server.
    place.roomID = server.services.store.getReport(place.reportID)?.chatReportID ?? '';
}

/**
 * Pays the full amount from the person's own bank account. Further parameters come last and so win
 * over the ones given here.
 */
const payFrom = (name: Name, more: object = {}) =>
    send(name, 'PayInvoice', {
        reportID: place.reportID,
        reportActionID: createID(),
        amount: AMOUNT,
        paymentMethodType: LEDGERRA,
        bankAccountID: findAccount(name),
        ...more,
    });
const receiveAt = (name: Name) => send(name, 'SetInvoicingTransferBankAccount', {policyID: TOURS, bankAccountID: findAccount(name)});
const remove = (name: Name, by: Name = 'maya', policyID = TOURS) => send(by, 'DeleteMembersFromWorkspace', {policyID, emailList: loginOf(name)});

/** Leo has paid the first one as a business, which he runs. So its room is the business's, and so is the next one. */
async function billBusiness(...partners: Name[]): Promise<void> {
    await openCompany('leo', LEO_LTD, 'Leo Ltd', ...partners);
    // The payment says only that a business pays, not which one. So the company is made Leo's
    // active one before he pays.
    await send('leo', 'SetNameValuePair', {name: 'nvp_activePolicyID', value: LEO_LTD});
    await payFrom('leo', {payAsBusiness: true});
    // The argument is read before bill replaces the shared place, so this is still the room of the
    // first invoice.
    await bill('tomas', {receiverInvoiceRoomID: place.roomID});
}

const demote = (name: Name) => send('maya', 'UpdateWorkspaceMembersRole', {policyID: TOURS, employees: JSON.stringify([{email: loginOf(name), role: 'user'}])});
/**
 * The command carries the name and the currency together. The settings come last, so a story gives
 * just the one it changes and the other stays as it was.
 */
const change = (settings: object) =>
    send('maya', 'UpdateWorkspaceGeneralSettings', {policyID: TOURS, workspaceName: 'Reef Tours', currency: 'USD', ...settings});

/**
 * The code has to be requested before it can be read, and it is sent to the address of the account
 * that will vanish. Afterwards that person has no client any more.
 */
async function merge(from: Name, into: Name): Promise<void> {
    await send(into, 'GetValidateCodeForAccountMerge', {email: loginOf(from)});
    await send(into, 'MergeWithValidateCode', {email: loginOf(from), validateCode: await people[into]?.readCode(loginOf(from))});
    people[from] = undefined;
}

async function close(name: Name): Promise<void> {
    await send(name, 'CloseAccount');
    people[name] = undefined;
}

/**
 * Whoever adds a billing card becomes the owner. The former owner remains a member until somebody
 * removes them.
 */
async function takeOver(name: Name, policyID = TOURS): Promise<void> {
    const card = {cardNumber: '4111111111111111', cardMonth: '1', cardYear: '2099', cardCVV: '123', addressName: name, addressZip: '04101', currency: 'USD'};
    await send(name, 'AddBillingCardAndRequestWorkspaceOwnerChange', {policyID, ...card});
}

const forgetAccount = (name: Name) => send(name, 'DeletePaymentBankAccount', {bankAccountID: findAccount(name)});

/**
 * The order matters: Tomas has to own the company before he removes Maya, who was its owner until
 * then.
 */
async function replaceOwner(): Promise<void> {
    await takeOver('tomas');
    await remove('maya', 'tomas');
}

/**
 * Runs after the payment, when there is no account to receive it. A week passes, then Tomas takes
 * over and names his own account. The test lets another week pass afterwards, which gives the
 * money time to arrive there.
 */
async function receiveAtNextOwner(): Promise<void> {
    await passDays(7);
    await takeOver('tomas');
    await receiveAt('tomas');
}

/**
 * Priya has to be an admin of the business before she can take it over, and only as its owner does
 * she remove Leo.
 */
async function leaveBusiness(): Promise<void> {
    await invite('leo', LEO_LTD, 'priya');
    await takeOver('priya', LEO_LTD);
    await remove('leo', 'priya', LEO_LTD);
}

const deleteBusiness = () => send('leo', 'DeleteWorkspace', {policyID: LEO_LTD});

type Sight = {text: string; isHeard: boolean; isOffered: boolean};

/** What somebody's app shows once it has started: the room, how the invoice stands, and whether they can pay it. */
async function look(name: Name): Promise<Sight | undefined> {
    const {korundData = []} = await ask(name, 'OpenApp', {...OPENING_APP, policyIDList: '[]'});
    // All people share one Korund here. It is emptied first, or somebody would be judged by
    // records of the person before them.
    await Korund.clear();
    // The session comes before the records, because the model functions ask who the current user
    // is.
    await Korund.set(KORUNDKEYS.SESSION, {accountID: people[name]?.accountID, email: loginOf(name)});
    await Korund.update(korundData);
    const [invoice, room] = [getReport(place.reportID), getReport(place.roomID)];
    // Other kinds of spaces become plain ones, and the mark of an archived room is dropped, so
    // that one expected text fits every story.
    const text = `${getReportName(room)}: ${getReportName(invoice)}`.replaceAll(/\s/g, ' ').replaceAll(' (archived)', '');
    // Nothing is returned when either the invoice or its room is missing, which later counts as
    // not finding it.
    return invoice && room && {text, isHeard: !isHiddenForCurrentUser(room), isOffered: canIOUBePaid(invoice, room, getPolicy(invoice.policyID))};
}

/** The server refuses another amount, but only to whoever may pay. */
const isAccepted = async (name: Name) => {
    // No money moves through this question. 1 is never the 90,000 owed, so a person who may pay is
    // turned down for the amount, and anybody else for a different reason or with a 404.
    const payment = {reportID: place.reportID, reportActionID: createID(), paymentMethodType: ELSEWHERE, amount: 1};
    return (await ask(name, 'PayInvoice', payment)).reason === CONST.REFUSAL_REASON.AMOUNT_CHANGED;
};

/** From whose account the money came, and in whose it is. */
function followMoney(): string {
    const {database, store} = server.services;
    const {IOU} = CONST.REPORT.ACTIONS.TYPE;
    // The payer is found through the last four digits noted in the payment, so "3333" gives Leo.
    // Without a payment there is no source, and the result is empty.
    const payment = store.actions.listNamed(place.reportID, IOU).find(isPayAction);
    const source = NAMES.find((name) => ACCOUNTS[name] === getOriginalMessageOfType(payment, IOU)?.lastFour);
    // This is the account that the company uses now, not at the time of the payment. A story that
    // changes it later therefore ends with the new one.
    const target = store.getPolicy(TOURS)?.invoice?.bankAccount?.transferBankAccountID;
    const {state} = database.get<{state: string}>('SELECT state FROM transfers WHERE reportID = ?', place.reportID) ?? {};
    // Until the transfer has arrived, its state stands in the place of the receiver, so money that
    // got stuck shows in the outcome.
    return source ? `${source} → ${state === 'arrived' ? NAMES.find((name) => findAccount(name) === target) : state}` : '';
}

const LTD = {customer: 'Leo Ltd'};

/** `later` happens between the payment and the day on which banks are done with it. */
type Details = {company?: string; customer?: string; later?: () => unknown};

/**
 * Who has the invoice on the side that has sent it | who has it on the side that has to pay | who can pay | from whose account it is paid, and into whose.
 * In parentheses: who finds it, but doesn't hear of what is written beside it.
 */
const STORIES: Array<[what: string, happens: () => unknown, outcome: string, details?: Details]> = [
    ['nothing else happens', () => {}, '(maya) tomas | leo | leo | leo → maya'],

    // Who has sent it
    ['its sender is removed', () => remove('tomas'), 'maya | leo | leo | leo → maya'],
    ['its sender is an admin no longer', () => demote('tomas'), 'maya | leo | leo | leo → maya'],
    ['its sender closes their account', () => close('tomas'), 'maya | leo | leo | leo → maya'],
    ['its sender goes on with another account', () => merge('tomas', 'priya'), '(maya) priya | leo | leo | leo → maya'],
    ['its sender turns out to be its customer', () => merge('tomas', 'leo'), '(maya) | leo | leo | leo → maya'],

    // Their company
    ['the company is renamed', () => change({workspaceName: 'Blue Tours'}), '(maya) tomas | leo | leo | leo → maya', {company: 'Blue Tours'}],
    ['the company counts in another currency', () => change({currency: 'JPY'}), '(maya) tomas | leo | leo | leo → maya'],
    ['the company sends no more', () => send('maya', 'EnablePolicyInvoicing', {policyID: TOURS, enabled: false}), '(maya) tomas | leo | leo | leo → maya'],
    ['the company gets another admin', () => invite('maya', TOURS, 'priya'), '(maya) tomas (priya) | leo | leo | leo → maya'],
    ['the company is deleted', () => send('maya', 'DeleteWorkspace', {policyID: TOURS}), '(maya) tomas | leo | - | -'],
    ['the owner closes their account', () => close('maya'), 'tomas | leo | leo | leo → tomas', {later: () => receiveAt('tomas')}],
    [
        'the owner is removed by the next one',
        () => replaceOwner(),
        'tomas | leo | leo | leo → tomas',
        {later: () => passDays(7).then(() => receiveAt('tomas'))},
    ],
    [
        'somebody else owns the company once it is paid',
        () => forgetAccount('maya'),
        '(maya) tomas | leo | leo | leo → tomas',
        {later: () => receiveAtNextOwner()},
    ],

    // Its customer
    ['its customer goes on with another account', () => merge('leo', 'priya'), '(maya) tomas | priya | priya | priya → maya', {customer: 'Priya Raman'}],
    ['its customer closes their account', () => close('leo'), '(maya) tomas | - | - | -'],
    ['its customer closes their account after paying', () => {}, '(maya) tomas | leo | leo | leo → maya', {later: () => close('leo')}],
    ['its customer tries to leave the room', () => ask('leo', 'LeaveRoom', {reportID: place.roomID}), '(maya) tomas | leo | leo | leo → maya'],
    ['its customer joins the company', () => invite('maya', TOURS, 'leo'), '(maya) tomas | leo | leo | leo → maya'],
    ['its customer joins the company and leaves it', () => invite('maya', TOURS, 'leo').then(() => remove('leo')), '(maya) tomas | leo | leo | leo → maya'],

    // Their business, which has paid the one before
    ['it goes to a business', () => billBusiness('priya'), '(maya) tomas | leo (priya) | leo priya | leo → maya', LTD],
    [
        'the business gets another admin',
        () => billBusiness().then(() => invite('leo', LEO_LTD, 'priya')),
        '(maya) tomas | leo (priya) | leo priya | leo → maya',
        LTD,
    ],
    ['its customer has left the business', () => billBusiness().then(leaveBusiness), '(maya) tomas | priya | priya | priya → maya', LTD],
    [
        'the owner of the business closes their account',
        () => billBusiness('priya').then(() => close('leo')),
        '(maya) tomas | priya | priya | priya → maya',
        LTD,
    ],
    ['the business is deleted', () => billBusiness('priya').then(deleteBusiness), '(maya) tomas | leo (priya) | - | -', LTD],
    ['it is private, after one to a business', () => billBusiness('priya').then(() => bill('tomas')), '(maya) tomas | leo | leo | leo → maya'],
];

// Bank accounts come before the company, since naming the account that receives money looks it up
// by its digits. Invoicing has to be enabled before the bill is sent. This starting point is the
// same for every test, and each gets a server of its own.
beforeEach(async () => {
    server = await startServer({isDev: true});
    people = {};
    await Promise.all(NAMES.map(signIn));
    for (const name of NAMES) {
        // Maya's number becomes 111122221111, and its ending is what findAccount and followMoney
        // go by.
        const account = {addressName: name, routingNumber: '011401533', accountNumber: `11112222${ACCOUNTS[name]}`, isSavings: false};
        await send(name, 'AddPersonalBankAccount', {...account, plaidAccountID: createID(), plaidAccessToken: 'access-1'});
    }
    await openCompany('maya', TOURS, 'Reef Tours', 'tomas');
    await receiveAt('maya');
    await bill('tomas');
});

test.each(STORIES)('an invoice is sent, and %s', async (...row) => {
    const [, happens, outcome, {company = 'Reef Tours', customer = 'Leo Marchetti', later} = {}] = row;
    // The event comes first and everybody is asked before anything is paid, because afterwards
    // there would be nothing left to offer.
    await happens();
    const seen: Array<{name: Name; sight: Sight | undefined; isAccepted: boolean}> = [];
    // One after the other on purpose: the looks share one Korund, and running them together would
    // mix up the people's records. It also keeps the order of the names in the columns.
    for (const name of NAMES) {
        seen.push({name, sight: await look(name), isAccepted: await isAccepted(name)});
    }
    const list = (isWanted: (one: (typeof seen)[number]) => boolean | undefined) => seen.filter(isWanted).map(({name}) => name);
    const payers = list((one) => one.isAccepted);
    // The app has to offer the payment to exactly those from whom the server would take it.
    expect(list(({sight}) => sight?.isOffered)).toEqual(payers);
    // When several people may pay, the first one does: "leo priya" means that Leo pays. With no
    // payer this step is skipped, and the last column stays empty.
    if (payers[0]) {
        await payFrom(payers[0]);
    }
    // Comes between the payment and the week that follows, while the transfer is still under way.
    await later?.();
    await passDays(7);
    // Each side knows the room by the name of the other.
    const findReaders = (room: string) =>
        seen.filter(({sight}) => sight?.text === `${room}: ${customer} owes $900.00`).map(({name, sight}) => (sight?.isHeard ? name : `(${name})`));
    // The sending side finds the room under the customer's name, the paying side under the
    // company's. Tomas sees "Leo Marchetti: Leo Marchetti owes $900.00" and Leo sees "Reef Tours:
    // Leo Marchetti owes $900.00".
    const columns = [findReaders(customer), findReaders(company), payers, [followMoney()]];
    // An empty column becomes a dash, as in "(maya) tomas | - | - | -" when the customer has
    // closed their account.
    expect(columns.map((column) => column.join(' ') || '-').join(' | ')).toBe(outcome);
});

test('whoever takes an invoice over can withdraw it', async () => {
    const {store} = server.services;
    await remove('tomas');
    // Fills Korund with Maya's records. The check for whether the invoice can be deleted reads
    // them from there.
    await look('maya');
    const [transactionID = ''] = store.listTransactionsOfReport(place.reportID);
    const expense = store.getTransaction(transactionID);
    expect(canDeleteMoneyRequestReport(getReport(place.reportID), expense ? [expense] : [], [])).toBe(true);
    await send('maya', 'DeleteMoneyRequest', {transactionID, shouldDeleteReport: true});
    // The invoice had only this expense, so the report goes with it.
    expect(store.getReport(place.reportID)).toBeUndefined();
});

test('no company is deleted while the money of its customers is on its way', async () => {
    await payFrom('leo');
    // Takes the place of the helper of the same name within this test. It uses ask, as the first
    // attempt is meant to be refused and send would fail on that.
    const remove = () => ask('maya', 'DeleteWorkspace', {policyID: TOURS});
    expect(await remove()).toMatchObject({reason: CONST.REFUSAL_REASON.INVOICES_ON_THEIR_WAY});
    // After a week the transfer is done, and the same request goes through.
    await passDays(7);
    expect((await remove()).jsonCode).toBe(200);
    // Only the payer is compared, because the receiver would be read from the settings of the
    // company that has just been deleted.
    expect(followMoney()).toContain('leo →');
});

test('whoever closes their account is told what they owe', async () => {
    // Looking as Leo puts his records into Korund, from which the description of what is left
    // takes his debts.
    await look('leo');
    expect(describeWhatIsLeft(translateLocal).debts).toContain('You still owe $900.00.');
});
