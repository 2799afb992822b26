import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy} from '@/types';
import {FESTIVAL_ID} from '../../../demo/festival';
import {TOMAS_CARD_ID} from '../../../demo/year';
import {control, type RunningServer, signInPeople, startServer, type TestClient} from '../../../testing';
import {createID} from '../../builders';
import {isArchived} from '../../chats/closedChats';
import {findExpenseChat} from '../reportPlaces';

// What a workspace does by itself comes at its time: nothing for a reason that lies in the past, and nothing before its owner has finished with it.

const {APPROVED, OPEN, REIMBURSED, SUBMITTED} = CONST.REPORT.STATUS_NUM;
const DAY_MS = 24 * 60 * 60 * 1000;
const KEY = memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID);

let server: RunningServer;
let people: Record<string, TestClient> = {};

beforeEach(async () => {
    server = await startServer({isDev: true});
    people = await signInPeople(server, ['maya', 'priya', 'tomas']);
});
afterEach(() => server.close());

const pass = (milliseconds: number) => control(server.url, {do: 'moveClock', milliseconds});
const getStatus = (reportID: string) => server.services.store.getReport(reportID)?.statusNum;

async function change(settings: object): Promise<void> {
    server.services.later(0, (recordsOf) => recordsOf(people.maya?.accountID ?? 0).merge(KEY, settings));
    await pass(1);
}

async function send(name: string, ...[command, parameters]: Parameters<TestClient['send']>): Promise<void> {
    const answer = await people[name]?.send(command, parameters);
    expect([command, answer?.jsonCode, answer?.message]).toEqual([command, 200, undefined]);
}

const submit = (name: string, reportID: string) => send(name, 'SubmitReport', {reportID, reportActionID: createID()});
const approve = (reportID: string) => send('maya', 'ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
const remove = (name: string) => send('maya', 'DeleteMembersFromWorkspace', {policyID: FESTIVAL_ID, emailList: `${name}@example.com`});

/** Each has a shop of its own, as alike ones would be taken for duplicates. */
let count = 0;

async function claim(name: string, details: Record<string, string | number | File> = {}, reportID = createID()) {
    const chatReportID = findExpenseChat(server.services.store, FESTIVAL_ID, people[name]?.accountID)?.reportID;
    const ids = {transactionID: createID(), reportActionID: createID(), iouReportID: reportID, chatReportID};
    const created = new Date(server.services.clock.now()).toISOString().slice(0, 10);
    const given = {amount: 2500 + count++, currency: 'USD', created, merchant: `Shop ${count}`, category: 'Production', tag: '', ...details};
    await send(name, 'RequestMoney', {...ids, ...given});
    return {reportID, transactionID: ids.transactionID};
}

const OFF = {shouldShowAutoApprovalOptions: false, shouldShowAutoReimbursementLimitOption: false};
const ACCOUNT = {bankAccountID: 5, reimburser: 'leo@example.com', state: 'OPEN'} as const;
const upTo = (limit: number) => ({
    areRulesEnabled: true,
    shouldShowAutoApprovalOptions: true,
    autoApproval: {limit, auditRate: 0},
    shouldShowAutoReimbursementLimitOption: true,
    autoReimbursement: {limit},
    reimbursementChoice: 'reimburseYes',
    achAccount: ACCOUNT,
});

// For each time with other settings: whether what was submitted then is approved by itself in the end, and whether what was approved then is paid.
test.each<[string, Array<[settings: object, isApproved: boolean, isPaid: boolean]>]>([
    [
        'switched on late',
        [
            [OFF, false, false],
            [upTo(10_000), true, true],
        ],
    ],
    [
        'raised',
        [
            [upTo(2000), false, false],
            [upTo(10_000), true, true],
        ],
    ],
    [
        'raised once more',
        [
            [upTo(10_000), true, true],
            [upTo(20_000), true, true],
        ],
    ],
    [
        'lowered for a time',
        [
            [upTo(10_000), false, false],
            [upTo(2000), false, false],
            [upTo(10_000), true, true],
        ],
    ],
    [
        'switched off for a time',
        [
            [upTo(10_000), false, false],
            [OFF, false, false],
            [upTo(10_000), true, true],
        ],
    ],
    [
        'without an account at first',
        [
            [{...upTo(10_000), achAccount: null}, true, false],
            [upTo(10_000), true, true],
        ],
    ],
    [
        'with another account',
        [
            [upTo(10_000), true, true],
            [{achAccount: {...ACCOUNT, bankAccountID: 6}}, true, true],
        ],
    ],
    [
        'on the lower plan at first',
        [
            [{...upTo(10_000), type: 'team'}, false, false],
            [{type: 'corporate'}, true, true],
        ],
    ],
    [
        'with a limit in yen at first',
        [
            [{...upTo(1_000_000), outputCurrency: 'JPY'}, false, false],
            [{outputCurrency: 'USD'}, true, true],
        ],
    ],
])('%s', async (_name, times) => {
    const {accounts} = server.services;
    const payerID = accounts.ensure('leo@example.com').accountID;
    accounts.update(payerID, {isLocked: 1});
    const made: Array<Record<'approved' | 'submitted' | 'wrongID', string>> = [];
    for (const [settings] of times) {
        await change(settings);
        const {reportID: submitted, transactionID: wrongID} = await claim('priya', {category: 'No such thing'});
        await submit('priya', submitted);
        const {reportID: approved} = await claim('tomas');
        await submit('tomas', approved);
        if (getStatus(approved) === SUBMITTED) {
            await approve(approved);
        }
        made.push({approved, submitted, wrongID});
    }
    for (const {wrongID} of made) {
        await send('priya', 'UpdateMoneyRequestCategory', {transactionID: wrongID, category: 'Production'});
    }
    accounts.update(payerID, {isLocked: 0});
    await pass(DAY_MS);
    const ends = made.map(({approved, submitted}) => [getStatus(submitted) !== SUBMITTED, getStatus(approved) === REIMBURSED]);
    expect(ends).toEqual(times.map(([, isApproved, isPaid]) => [isApproved, isPaid]));
});

test('what was approved too early for a payment is paid once it has been approved again', async () => {
    await change(OFF);
    const {reportID} = await claim('tomas');
    await submit('tomas', reportID);
    await approve(reportID);
    await change({...upTo(10_000), shouldShowAutoApprovalOptions: false});
    await send('maya', 'UnapproveExpenseReport', {reportID, reportActionID: createID()});
    await approve(reportID);
    expect(getStatus(reportID)).toBe(REIMBURSED);
});

const picture = () => ({amount: 0, merchant: '', receipt: new File([createID()], 'receipt.pdf', {type: 'application/pdf'})});

test.each<[string, Array<[command: string, change: object]>, number]>([
    ['nothing', [], SUBMITTED],
    ['the amount alone', [['UpdateMoneyRequestAmountAndCurrency', {amount: 1900, currency: 'USD'}]], SUBMITTED],
    [
        'amount and shop',
        [
            ['UpdateMoneyRequestAmountAndCurrency', {amount: 1900, currency: 'USD'}],
            ['UpdateMoneyRequestMerchant', {merchant: 'Kiosk'}],
            ['UpdateMoneyRequestDate', {created: '2026-12-02'}],
        ],
        REIMBURSED,
    ],
])("of a receipt that couldn't be read, its owner enters %s", async (_name, corrections, end) => {
    await change(upTo(10_000));
    await control(server.url, {do: 'troubleOutside', system: 'receiptReader', trouble: 'unreadable', times: 1});
    const {reportID, transactionID} = await claim('priya', picture());
    await submit('priya', reportID);
    await pass(10_000);
    for (const [command, correction] of corrections) {
        await send('priya', command as 'UpdateMoneyRequestMerchant', {transactionID, ...correction});
    }
    expect(getStatus(reportID)).toBe(SUBMITTED);
    await pass(DAY_MS);
    expect(getStatus(reportID)).toBe(end);
});

test("a trip costs something before it is approved, also when an address isn't found at first", async () => {
    await change(upTo(10_000));
    const {store} = server.services;
    const [reportID, transactionID] = [createID(), createID()];
    const ids = {transactionID, reportActionID: createID(), iouReportID: reportID};
    const chatReportID = findExpenseChat(store, FESTIVAL_ID, people.priya?.accountID)?.reportID;
    const pier = {address: 'Pier Nine', lat: 37.8, lng: -122.4};
    const way = (end: object) => ({waypoints: JSON.stringify({waypoint0: pier, waypoint1: {address: 'Behind the old mill', ...end}})});
    const trip = {created: '2026-12-01', category: 'Production', amount: 0, currency: 'USD', merchant: ''};
    await send('priya', 'CreateDistanceRequest', {...ids, chatReportID, ...trip, ...way({})});
    await submit('priya', reportID);
    await pass(DAY_MS);
    expect(getStatus(reportID)).toBe(SUBMITTED);
    people = await signInPeople(server, ['priya']);
    await send('priya', 'UpdateMoneyRequestDistance', {transactionID, ...way({lat: 37.9, lng: -122.3})});
    await pass(DAY_MS);
    expect(getStatus(reportID)).toBe(REIMBURSED);
});

const SCHEDULE: Partial<Policy> = {autoReporting: true, autoReportingFrequency: 'monthly', harvesting: {enabled: true}};
const BY_HAND: Partial<Policy> = {autoReporting: true, autoReportingFrequency: 'immediate', harvesting: {enabled: false}};

const payByCard = () =>
    control(server.url, {
        do: 'happenOutside',
        system: 'cardIssuer',
        event: 'charge',
        sent: {cardID: TOMAS_CARD_ID, merchant: `Station ${createID()}`, amount: 4100},
    });

type Draft = 'card' | 'cash' | 'mixed' | 'nothing' | 'picture' | 'rejected' | 'retracted' | 'wrong';

async function makeDraft(draft: Draft): Promise<string> {
    const {store} = server.services;
    // What goes through a person's hands is over the limit.
    const large = {amount: 30_000};
    const details = {picture: picture(), wrong: {category: 'No such thing'}, rejected: large, retracted: large}[draft as string];
    const {reportID, transactionID} = await claim('tomas', details);
    if (draft === 'nothing' || draft === 'card') {
        await send('tomas', 'DeleteMoneyRequest', {transactionID, reportActionID: createID()});
    }
    if (draft === 'card' || draft === 'mixed') {
        await payByCard();
        expect(store.listTransactionsOfReport(reportID)).toHaveLength(draft === 'card' ? 1 : 2);
    }
    if (draft === 'rejected' || draft === 'retracted') {
        await submit('tomas', reportID);
        await (draft === 'retracted' ? send('tomas', 'RetractReport', {reportID, reportActionID: createID()}) : reject(reportID));
    }
    return reportID;
}

async function reject(reportID: string): Promise<void> {
    const transactionIDs = server.services.store.listTransactionsOfReport(reportID);
    const actionIDs = () => ({rejectedActionReportActionID: createID(), rejectedCommentReportActionID: createID()});
    const transactionIDToRejectReportAction = JSON.stringify(Object.fromEntries(transactionIDs.map((transactionID) => [transactionID, actionIDs()])));
    await send('maya', 'RejectMoneyRequestInBulk', {reportID, comment: 'No', transactionIDToRejectReportAction});
}

/** Whose it is to go on with a report. */
async function findHolder(reportID: string): Promise<string> {
    const {store} = server.services;
    if (isArchived(store, reportID)) {
        const transactionList = store.listTransactionsOfReport(reportID).join();
        await (transactionList && send('tomas', 'ChangeTransactionsReport', {transactionList, reportID: '0'}));
        return 'owner';
    }
    await pass(4 * DAY_MS);
    await people.maya?.signIn('maya@example.com');
    expect(getStatus(reportID)).toBe(SUBMITTED);
    const [transactionID] = store.listTransactionsOfReport(reportID);
    expect((await people.tomas?.send('DeleteMoneyRequest', {transactionID, reportActionID: createID()}))?.jsonCode).not.toBe(200);
    await approve(reportID);
    return 'approver';
}

test.each<[Draft, Partial<Policy>, string]>([
    ['cash', SCHEDULE, 'approver'],
    ['card', SCHEDULE, 'approver'],
    ['wrong', SCHEDULE, 'approver'],
    ['picture', SCHEDULE, 'approver'],
    ['retracted', SCHEDULE, 'owner'],
    ['rejected', SCHEDULE, 'owner'],
    ['nothing', SCHEDULE, 'owner'],
    ['cash', BY_HAND, 'owner'],
    ['card', BY_HAND, 'approver'],
    ['mixed', BY_HAND, 'approver'],
])('somebody leaves a draft: %s with %j', async (draft, settings, holder) => {
    await change({...upTo(10_000), ...settings});
    const reportID = await makeDraft(draft);
    await remove('tomas');
    expect(await findHolder(reportID)).toBe(holder);
});

test.each<[string, Draft, (reportID: string) => Promise<unknown>, string]>([
    ['is rejected', 'cash', reject, 'owner'],
    ['with a purchase of the company is rejected', 'mixed', reject, 'approver'],
    ['is reopened', 'cash', (reportID) => send('maya', 'ReopenReport', {reportID, reportActionID: createID()}), 'approver'],
    [
        'is taken back by its approver',
        'cash',
        async (reportID) => {
            await approve(reportID);
            await send('maya', 'UnapproveExpenseReport', {reportID, reportActionID: createID()});
        },
        'approver',
    ],
])('the report of somebody who has left %s', async (_name, draft, giveBack, holder) => {
    await change({...upTo(100), ...BY_HAND});
    const reportID = await makeDraft(draft);
    await submit('tomas', reportID);
    await remove('tomas');
    await giveBack(reportID);
    expect(await findHolder(reportID)).toBe(holder);
});

test('the last report of somebody who has closed their account, and has no bank account, can be approved', async () => {
    await change({...upTo(10_000), ...SCHEDULE});
    const reportID = await makeDraft('cash');
    await send('tomas', 'CloseAccount');
    await approve(reportID);
    expect(getStatus(reportID)).toBe(APPROVED);
});

test('in a month in which this is switched on, and in which two people leave, each cent goes out once', async () => {
    const {database, store} = server.services;
    await change({...upTo(10_000), ...OFF, ...SCHEDULE, autoReportingFrequency: 'weekly'});
    /** What each report claims, and what has gone out for it. */
    const [claimed, repaid] = [new Map<string, number>(), new Map<string, number>()];
    const drafts: Record<string, string> = {};
    const listWith = (status: number) => [...claimed.keys()].filter((reportID) => getStatus(reportID) === status);
    const repay = (reportID: string, amount = 0) => repaid.set(reportID, (repaid.get(reportID) ?? 0) + amount);
    const approveAll = async () => {
        for (const reportID of listWith(SUBMITTED)) {
            await send('maya', 'AssignReportToMe', {reportID, reportActionID: createID()});
            await approve(reportID);
        }
    };
    for (let day = 1; day <= 31; day += 2) {
        people = await signInPeople(server, ['maya', 'priya', 'tomas']);
        for (const name of ['maya', 'priya', 'tomas'].filter((one) => store.getPolicyRole(FESTIVAL_ID, people[one]?.accountID ?? 0))) {
            const amount = 700 + day;
            const {reportID} = await claim(name, {amount}, getStatus(drafts[name] ?? '') === OPEN ? drafts[name] : undefined);
            drafts[name] = reportID;
            claimed.set(reportID, (claimed.get(reportID) ?? 0) + amount);
        }
        if (day === 11) {
            await approveAll();
            for (const reportID of listWith(APPROVED)) {
                // With their wages, of which the app knows nothing.
                repay(reportID, claimed.get(reportID));
            }
        }
        if (day === 15) {
            await payByCard();
            await send('maya', 'EnablePolicyAutoApprovalOptions', {policyID: FESTIVAL_ID, enabled: true});
            await send('maya', 'SetPolicyAutomaticApprovalRate', {policyID: FESTIVAL_ID, auditRate: 0});
            await send('maya', 'EnablePolicyAutoReimbursementLimit', {policyID: FESTIVAL_ID, enabled: true});
        }
        if (day === 21 || day === 27) {
            await remove(day === 21 ? 'tomas' : 'priya');
        }
        await pass(2 * DAY_MS);
    }
    people = await signInPeople(server, ['maya']);
    await approveAll();
    await pass(7 * DAY_MS);
    for (const {reportID, amount} of database.all<{reportID: string; amount: number}>('SELECT reportID, amount FROM transfers')) {
        if (claimed.has(reportID)) {
            repay(reportID, amount);
        }
    }
    expect(repaid).toEqual(claimed);
});
