import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundKey, memberKey} from '@/korund/types';
import type {ApiResponse, Policy} from '@/types';
import {CLINIC_ID, CLINIC_PEOPLE} from '../../demo/areas/clinic';
import {LIBRARY_ID, LIBRARY_PEOPLE} from '../../demo/areas/library';
import {convert} from '../../records/reports/exchangeRates';
import {control, findValue, type RunningServer, signInTo, startServer, type TestClient} from '../../testing';

const {
    ACCOUNT,
    BILLING_RECEIPT_DETAILS,
    NVP_PRIVATE_AMOUNT_OWED,
    NVP_PRIVATE_BILLING_STATUS,
    NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END,
    NVP_PRIVATE_SUBSCRIPTION,
    SHOULD_BILL_WHEN_DOWNGRADING,
} = KORUNDKEYS;

let server: RunningServer;
let ines: TestClient;

const signIn = (login: string) => signInTo(server, login);
beforeEach(async () => {
    server = await startServer({isDev: true});
    ines = await signIn(LIBRARY_PEOPLE.ines);
});
afterEach(() => server.close());

const readOwn = <Value>(key: KorundKey<Value>, {accountID} = ines) => server.services.store.getOwn(accountID, key);
const trouble = (name: string, times = 1) => control(server.url, {do: 'troubleOutside', system: 'billing', trouble: name, times});

/** Tokens don't last that long. */
async function goTo(monthsAhead: number, day = 1): Promise<void> {
    const {clock} = server.services;
    const now = new Date(clock.now());
    const milliseconds = Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + monthsAhead, day) + 1000 - clock.now();
    await control(server.url, {do: 'moveClock', milliseconds});
    ines = await signIn(LIBRARY_PEOPLE.ines);
}

const isBillDue = ({korundData}: ApiResponse) => korundData?.find(({key}) => key === SHOULD_BILL_WHEN_DOWNGRADING)?.value;

/** What has been paid so far, newest last. */
const listPaid = ({accountID} = ines) =>
    server.services.store
        .listTransactionsOfOwner(accountID)
        .flatMap((id) => server.services.store.getTransaction(id) ?? [])
        .toSorted((one, other) => one.created.localeCompare(other.created))
        .map(({amount}) => Math.abs(amount));

const LOWER = 1620;
const UPPER = 4374;
const CARD = {cardNumber: '4111111111111111', cardMonth: '1', cardYear: '2099', cardCVV: '123', addressName: 'Otto', addressZip: '04101', currency: 'USD'};

test('a month costs what the plan of its last day costs, for every member, with tax until there is an exemption', async () => {
    const before = listPaid();
    expect(new Set(before)).toEqual(new Set([LOWER]));
    await ines.send('UpgradeToCorporate', {policyID: LIBRARY_ID});
    await goTo(1);
    await ines.send('DowngradeToTeam', {policyID: LIBRARY_ID});
    await ines.send('RequestTaxExemption');
    await goTo(1);
    expect(listPaid().slice(before.length)).toEqual([UPPER, 1500]);
});

test('a first workspace costs nothing for some weeks, and then from the next whole month on', async () => {
    await goTo(1, 15);
    const otto = await signIn(LIBRARY_PEOPLE.otto);
    await otto.send('CreateWorkspace', {policyID: 'A0A0A0A0A0A0A0A1', policyName: 'Reading group'});
    await otto.send('AddPaymentCard', {...CARD, isP2PDebitCard: false});
    expect(readOwn(NVP_PRIVATE_SUBSCRIPTION, otto)).toMatchObject({type: 'payPerUse'});
    expect(isBillDue(await otto.send('CalculateBillNuvo'))).toBe(false);
    await goTo(2);
    expect(listPaid(otto)).toEqual([]);
    await goTo(1);
    expect(listPaid(otto)).toEqual([540]);
});

test('who has begun here has no card that could pay, so nothing is owed or keeps them', async () => {
    let otto = await signIn(LIBRARY_PEOPLE.otto);
    const policyID = 'A0A0A0A0A0A0A0A1';
    await otto.send('CreateWorkspace', {policyID, policyName: 'Reading group'});
    await goTo(4);
    expect([readOwn(NVP_PRIVATE_AMOUNT_OWED, otto), readOwn(NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END, otto)]).toEqual([undefined, undefined]);
    otto = await signIn(LIBRARY_PEOPLE.otto);
    expect(isBillDue(await otto.send('CalculateBillNuvo'))).toBe(false);
    await otto.send('DeleteWorkspace', {policyID});
    expect((await otto.send('CloseAccount')).jsonCode).toBe(200);
});

test('what the bank refuses is owed, asked for, and paid once', async () => {
    const paid = listPaid().length;
    // Two others are charged on the same day.
    await trouble('insufficient_funds', 2 + 2);
    await goTo(1);
    expect([readOwn(NVP_PRIVATE_AMOUNT_OWED), readOwn(NVP_PRIVATE_BILLING_STATUS)?.declineReason]).toEqual([LOWER, 'insufficient_funds']);
    await goTo(0, 4);
    expect(readOwn(NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END)).toBeGreaterThan(server.services.clock.now() / 1000);
    expect((await ines.send('ClearOutstandingBalance')).jsonCode).not.toBe(200);
    expect(readOwn(NVP_PRIVATE_AMOUNT_OWED)).toBe(LOWER);
    await ines.send('ClearOutstandingBalance');
    await ines.send('ClearOutstandingBalance');
    expect([readOwn(NVP_PRIVATE_AMOUNT_OWED), listPaid().length]).toEqual([undefined, paid + 1]);
});

test('what is owed stays worth as much when the card gets another currency', async () => {
    await trouble('insufficient_funds');
    await goTo(1);
    expect((await ines.send('UpdateBillingCardCurrency', {currency: 'AUD', cardCVV: '123'})).jsonCode).toBe(200);
    const inDollars = convert(readOwn(NVP_PRIVATE_AMOUNT_OWED) ?? 0, 'AUD', 'USD');
    expect(inDollars).toBe(LOWER);
    await ines.send('ClearOutstandingBalance');
    expect(listPaid().at(-1)).toBe(convert(LOWER, 'USD', 'AUD'));
});

test('who takes a workspace over pays what its owner owes, and each bill from then on', async () => {
    // Two others are charged on the same day.
    await trouble('insufficient_funds', 1 + 2);
    await goTo(1);
    const otto = await signIn(LIBRARY_PEOPLE.otto);
    const policyID = LIBRARY_ID;
    await ines.send('UpdateWorkspaceMembersRole', {policyID, employees: JSON.stringify([{email: LIBRARY_PEOPLE.otto, role: 'admin'}])});
    const refusal = await otto.send('AddBillingCardAndRequestWorkspaceOwnerChange', {policyID, ...CARD});
    expect(findValue(refusal, `policy_${policyID}`)).toMatchObject({errorFields: {changeOwner: {ownerOwesAmount: {amount: LOWER}}}});
    expect((await otto.send('RequestWorkspaceOwnerChange', {policyID, shouldTransferAmountOwed: true})).jsonCode).toBe(200);
    expect([readOwn(NVP_PRIVATE_AMOUNT_OWED), readOwn(NVP_PRIVATE_SUBSCRIPTION)]).toEqual([undefined, undefined]);
    expect(readOwn(NVP_PRIVATE_SUBSCRIPTION, otto)).toMatchObject({type: 'payPerUse'});
    expect(listPaid(otto)).toEqual([LOWER]);
    await goTo(1);
    expect(listPaid(otto)).toEqual([LOWER, LOWER]);
});

test.each([
    ['insufficient_funds', LOWER],
    ['needsAuthentication', LOWER],
    ['expired_card', undefined],
])('a card that the bank refuses (%s) keeps nobody here, and pays afterwards if it can', async (reason, owed) => {
    await trouble(reason);
    await ines.send('PayAndDowngrade');
    expect([server.services.store.getPolicy(LIBRARY_ID), readOwn(NVP_PRIVATE_AMOUNT_OWED)]).toEqual([undefined, owed]);
    expect(!!readOwn(NVP_PRIVATE_OWNER_BILLING_GRACE_PERIOD_END)).toBe(!!owed);
    if (!owed) {
        return;
    }
    await ines.send('ClearOutstandingBalance');
    expect([readOwn(NVP_PRIVATE_AMOUNT_OWED), listPaid().at(-1)]).toEqual([undefined, LOWER]);
});

test('who commits for a year stays on the upper plan until it ends', async () => {
    await ines.send('UpgradeToCorporate', {policyID: LIBRARY_ID});
    await ines.send('UpdateSubscriptionType', {type: 'annual'});
    expect([readOwn(NVP_PRIVATE_SUBSCRIPTION), readOwn(ACCOUNT)]).toMatchObject([{userCount: 3}, {canDowngrade: false}]);
    expect((await ines.send('DowngradeToTeam', {policyID: LIBRARY_ID})).jsonCode).not.toBe(200);
    expect((await ines.send('UpdateSubscriptionType', {type: 'payPerUse'})).jsonCode).not.toBe(200);
    await ines.send('UpdateSubscriptionAutoRenew', {autoRenew: false});
    await goTo(12);
    expect([readOwn(NVP_PRIVATE_SUBSCRIPTION), readOwn(ACCOUNT)]).toMatchObject([{type: 'payPerUse'}, {canDowngrade: true}]);
    await ines.send('DowngradeToTeam', {policyID: LIBRARY_ID});
});

test('the last workspace ends with a bill', async () => {
    const answer = await ines.send('CalculateBillNuvo');
    expect([isBillDue(answer), findValue(answer, BILLING_RECEIPT_DETAILS)]).toMatchObject([
        true,
        {formattedAmount: '$16.20', receipts: [{formattedAmount: '$15.00'}, {formattedAmount: '$1.20'}]},
    ]);
    const key = memberKey(KORUNDKEYS.COLLECTION.POLICY, LIBRARY_ID);
    const library = server.services.store.get(key) as Policy;
    const charged = listPaid().length;
    // Customers have paid, and their money hasn't come.
    server.services.store.set(key, {...library, invoice: {bankAccount: {stripeConnectAccountBalance: 900}}});
    expect([(await ines.send('PayAndDowngrade')).reason, listPaid().length]).toEqual(['invoicesOnTheirWay', charged]);
    server.services.store.set(key, library);
    await ines.send('PayAndDowngrade');
    expect([server.services.store.getPolicy(LIBRARY_ID), readOwn(NVP_PRIVATE_SUBSCRIPTION), listPaid().at(-1)]).toEqual([undefined, undefined, LOWER]);
    // Somebody without a subscription has nothing to pay and loses nothing.
    const helena = await signIn(CLINIC_PEOPLE.helena);
    expect((await helena.send('PayAndDowngrade')).jsonCode).not.toBe(200);
    expect(server.services.store.getPolicy(CLINIC_ID)).toBeDefined();
});
