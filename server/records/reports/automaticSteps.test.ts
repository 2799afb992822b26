import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {isSubmissionDay} from '@/libs/model/PolicyUtils/facts/submissionDays';
import type {Policy, Report, Transaction} from '@/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {TOMAS_CARD_ID} from '../../demo/year';
import {control, type RunningServer, signInPeople, startServer, TestClient} from '../../testing';
import {createID} from '../builders';
import {findExpenseChat} from './reportPlaces';

const {STATUS_NUM} = CONST.REPORT;
const DAY_MS = 24 * 60 * 60 * 1000;
const KEY = memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID);

test.each<[Partial<Policy>, string[], string[]]>([
    [{autoReportingFrequency: 'weekly'}, ['2026-03-01', '2026-03-08'], ['2026-03-02', '2026-03-07']],
    [{autoReportingFrequency: 'semimonthly'}, ['2026-02-15', '2026-02-28'], ['2026-02-16', '2026-02-27']],
    [{autoReportingFrequency: 'monthly'}, ['2026-02-01'], ['2026-02-28']],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 31}, ['2026-02-28', '2026-03-31'], ['2026-03-30']],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 'lastDayOfMonth'}, ['2028-02-29'], ['2028-02-28']],
    [{autoReportingFrequency: 'monthly', autoReportingOffset: 'lastBusinessDayOfMonth'}, ['2026-02-27', '2026-05-29', '2026-03-31'], ['2026-02-28']],
    // The last expense was on the first of March.
    [{autoReportingFrequency: 'trip'}, ['2026-03-02'], ['2026-03-01']],
    [{autoReportingFrequency: 'immediate', harvesting: {enabled: false}}, [], ['2026-03-01']],
    [{autoReportingFrequency: 'instant', harvesting: {enabled: false}}, ['2026-03-03'], []],
    [{autoReportingFrequency: 'weekly', autoReporting: false}, [], ['2026-03-01']],
])('with %j reports are submitted on %j and not on %j', (settings, due, others) => {
    const policy = {autoReporting: true, harvesting: {enabled: true}, ...settings} as Policy;
    expect([...due, ...others].filter((day) => isSubmissionDay(policy, day, '2026-03-01'))).toEqual(due);
});

describe('steps that become possible later', () => {
    let server: RunningServer;
    let people: Record<string, TestClient> = {};

    beforeEach(async () => {
        server = await startServer({isDev: true});
        people = await signInPeople(server, ['maya', 'priya', 'tomas']);
    });
    afterEach(() => server.close());

    const change = (settings: Partial<Policy>) => {
        const approving = {shouldShowAutoApprovalOptions: true, autoApproval: {limit: 10_000, auditRate: 0}};
        server.services.store.set(KEY, {...(server.services.store.get(KEY) as Policy), ...approving, ...settings});
    };
    const pass = (milliseconds: number) => control(server.url, {do: 'moveClock', milliseconds});
    const getStatus = (reportID: string) => server.services.store.getReport(reportID)?.statusNum;

    async function claim(name: string, details: Record<string, string | number | File>, reportID = createID()) {
        const chatReportID = findExpenseChat(server.services.store, FESTIVAL_ID, people[name]?.accountID)?.reportID;
        const ids = {transactionID: createID(), reportActionID: createID(), iouReportID: reportID, chatReportID};
        const created = new Date(server.services.clock.now()).toISOString().slice(0, 10);
        const sent = {...ids, amount: 2500, currency: 'USD', created, merchant: 'Paper & Co', category: 'Production', tag: '', ...details};
        expect((await people[name]?.send('RequestMoney', sent))?.jsonCode).toBe(200);
        return {reportID, transactionID: ids.transactionID};
    }
    const submit = (name: string, reportID: string) => people[name]?.send('SubmitReport', {reportID, reportActionID: createID()});

    test("what the company's card has paid waits for the bank and is repaid to nobody, and a receipt isn't cash because its owner says so", async () => {
        change({shouldShowAutoReimbursementLimitOption: true, autoReimbursement: {limit: 10_000}, reimbursementChoice: 'reimburseYes'});
        const picture = {amount: 0, merchant: '', receipt: new File(['%PDF-1.4'], 'receipt.pdf', {type: 'application/pdf'})};
        const [paid, cash] = [await claim('tomas', picture), await claim('tomas', picture)];
        await submit('tomas', paid.reportID);
        await submit('tomas', cash.reportID);
        await pass(10_000);
        await people.tomas?.send('MarkAsCash', {transactionID: cash.transactionID, reportActionID: createID()});
        const charge = {cardID: TOMAS_CARD_ID, merchant: 'Corner Coffee', amount: 1280};
        await control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: charge});
        await pass(DAY_MS);
        expect([paid, cash].map(({reportID}) => getStatus(reportID))).toEqual([STATUS_NUM.SUBMITTED, STATUS_NUM.SUBMITTED]);
        await pass(2 * DAY_MS);
        expect([paid, cash].map(({reportID}) => getStatus(reportID))).toEqual([STATUS_NUM.APPROVED, STATUS_NUM.SUBMITTED]);
    });

    test('a claim that was approved before the charge for it came is repaid only when somebody else has looked at the two', async () => {
        const isOn = {shouldShowAutoReimbursementLimitOption: true, autoReimbursement: {limit: 10_000}, reimbursementChoice: 'reimburseYes'} as const;
        change({...isOn, autoApproval: {limit: 0, auditRate: 0}});
        const receipt = new File(['%PDF-1.4'], 'receipt.pdf', {type: 'application/pdf'});
        const {reportID, transactionID} = await claim('tomas', {amount: 1280, merchant: 'Corner Coffee', receipt});
        await submit('tomas', reportID);
        await people.maya?.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
        const charge = {cardID: TOMAS_CARD_ID, merchant: 'Corner Coffee', amount: 1280};
        await control(server.url, {do: 'happenOutside', system: 'cardIssuer', event: 'charge', sent: charge});
        const statuses: unknown[] = [];
        for (const name of ['tomas', 'maya']) {
            await pass(12 * DAY_MS);
            statuses.push(getStatus(reportID));
            await people[name]?.signIn(`${name}@example.com`);
            await people[name]?.send('DismissDuplicates', {transactionIDList: transactionID, reportActionIDList: createID()});
        }
        await pass(DAY_MS);
        expect([...statuses, getStatus(reportID)]).toEqual([STATUS_NUM.APPROVED, STATUS_NUM.APPROVED, STATUS_NUM.REIMBURSED]);
    });

    test('where reports begin as submitted, the day is over first', async () => {
        change({autoReporting: true, autoReportingFrequency: 'instant'});
        const {reportID} = await claim('priya', {});
        await claim('priya', {amount: 3000}, reportID);
        expect(getStatus(reportID)).toBe(STATUS_NUM.SUBMITTED);
        await pass(DAY_MS);
        expect(getStatus(reportID)).toBe(STATUS_NUM.APPROVED);
    });

    test('a mended expense goes on when the day is over, and what an approver has taken back stays with them', async () => {
        change({});
        const {reportID, transactionID} = await claim('priya', {category: 'No such thing'});
        await submit('priya', reportID);
        expect(getStatus(reportID)).toBe(STATUS_NUM.SUBMITTED);
        await people.priya?.send('UpdateMoneyRequestCategory', {transactionID, category: 'Production'});
        expect(getStatus(reportID)).toBe(STATUS_NUM.SUBMITTED);
        await pass(DAY_MS);
        await people.maya?.signIn('maya@example.com');
        expect(getStatus(reportID)).toBe(STATUS_NUM.APPROVED);
        expect((await people.maya?.send('UnapproveExpenseReport', {reportID, reportActionID: createID()}))?.jsonCode).toBe(200);
        await pass(DAY_MS);
        expect(getStatus(reportID)).toBe(STATUS_NUM.SUBMITTED);
    });

    test('a date that lay ahead comes, and what nobody hands in grows too old', async () => {
        const {clock, store} = server.services;
        change({areRulesEnabled: true, maxExpenseAge: 2, autoReporting: false});
        const toDay = (days: number) => new Date(clock.now() + days * DAY_MS).toISOString().slice(0, 10);
        const {reportID, ...ahead} = await claim('priya', {created: toDay(3)});
        const expenses = [ahead, await claim('priya', {created: toDay(0), merchant: 'Kiosk'}, reportID)];
        const readMarks = () =>
            expenses.map(({transactionID}) => {
                const marks = store.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? [];
                return marks.map(({name}) => name).filter((name) => name === 'futureDate' || name === 'maxAge');
            });
        const before = readMarks();
        await pass(4 * DAY_MS);
        expect([before, readMarks()]).toEqual([
            [['futureDate'], []],
            [[], ['maxAge']],
        ]);
    });

    test('a purchase over a limit is not approved by itself because it was split', async () => {
        change({areRulesEnabled: true, maxExpenseAmount: 8000, maxExpenseAmountNoReceipt: 4000});
        const ends: unknown[] = [];
        for (const [amount, hasReceipt] of [
            [3800, false],
            [4200, false],
            [7800, true],
            [8200, true],
        ] as const) {
            const {reportID, transactionID} = await claim('priya', {amount, ...(hasReceipt && {receipt: new File([createID()], 'receipt.pdf')})});
            const half = {amount: amount / 2, created: '2026-12-01', category: 'Production'};
            const halves = [half, half].map((part) => ({...part, transactionID: createID(), reportActionID: createID()}));
            expect((await people.priya?.send('SplitTransaction', {transactionID, reportID, splits: JSON.stringify(halves)}))?.jsonCode).toBe(200);
            await submit('priya', reportID);
            ends.push(getStatus(reportID));
        }
        expect(ends).toEqual([STATUS_NUM.APPROVED, STATUS_NUM.SUBMITTED, STATUS_NUM.APPROVED, STATUS_NUM.SUBMITTED]);
    });

    test("a report in yen is held against an approver's limit in dollars", async () => {
        const {store} = server.services;
        const {employeeList = {}} = store.get(KEY) ?? {};
        const tomas = {...employeeList['tomas@example.com'], forwardsTo: '', approvalLimit: 50_000, overLimitForwardsTo: 'maya@example.com'};
        change({shouldShowAutoApprovalOptions: false, employeeList: {...employeeList, 'tomas@example.com': tomas}});
        const ends: unknown[] = [];
        for (const amount of [1_500_000, 15_000_000]) {
            const {reportID} = await claim('priya', {amount, currency: 'JPY'});
            store.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {...(store.getReport(reportID) as Report), currency: 'JPY'});
            await submit('priya', reportID);
            await people.tomas?.send('ApproveMoneyRequest', {reportID, approvedReportActionID: createID()});
            ends.push(getStatus(reportID));
        }
        expect(ends).toEqual([STATUS_NUM.APPROVED, STATUS_NUM.SUBMITTED]);
    });
});

describe('what a workspace approves and pays by itself', () => {
    let server: RunningServer;
    let priya: TestClient;

    beforeAll(async () => {
        server = await startServer({isDev: true});
        priya = new TestClient(server.url);
        await priya.signIn('priya@example.com');
        const {accounts} = server.services;
        accounts.update(accounts.ensure('leo@example.com').accountID, {isLocked: 1});
    });
    afterAll(() => server.close());

    const approving = (limit: number, auditRate = 0): Partial<Policy> => ({shouldShowAutoApprovalOptions: true, autoApproval: {limit, auditRate}});
    const paying = (limit: number, payer = 'maya'): Partial<Policy> => ({
        shouldShowAutoReimbursementLimitOption: true,
        autoReimbursement: {limit},
        reimbursementChoice: 'reimburseYes',
        achAccount: {bankAccountID: 5, reimburser: `${payer}@example.com`, state: 'OPEN'},
    });

    /** Each claim has a day of its own, as alike ones would be taken for duplicates. */
    let day = 0;

    /** A credit beside the claim, and the currency of the workspace in which the report was begun. */
    type Claim = Partial<Pick<Transaction, 'amount' | 'category' | 'created' | 'reimbursable'>> & {credit?: number; reportCurrency?: string};

    test.each<[string, Partial<Policy>, Claim, number]>([
        ['nothing where nobody has said so', {}, {}, STATUS_NUM.SUBMITTED],
        ['an approval under the limit', approving(2501), {}, STATUS_NUM.APPROVED],
        ['none at the limit', approving(2500), {}, STATUS_NUM.SUBMITTED],
        ['none that was picked for an audit', approving(2501, 1), {}, STATUS_NUM.SUBMITTED],
        ['none of what was claimed before', approving(2501), {created: '2026-11-01'}, STATUS_NUM.SUBMITTED],
        ['none with a problem', approving(2501), {category: 'No such thing'}, STATUS_NUM.SUBMITTED],
        ['a payment up to the limit', {...approving(2501), ...paying(2500)}, {}, STATUS_NUM.REIMBURSED],
        ['none over it', {...approving(2501), ...paying(2499)}, {}, STATUS_NUM.APPROVED],
        ['none by somebody whose account is locked', {...approving(2501), ...paying(2500, 'leo')}, {}, STATUS_NUM.APPROVED],
        ['none of what is not paid back', {...approving(2501), ...paying(2500)}, {reimbursable: false}, STATUS_NUM.APPROVED],
        ['none of a claim that a credit hides', {...approving(2501), ...paying(2500)}, {amount: 400_000, credit: -397_500}, STATUS_NUM.SUBMITTED],
        ['none that only another currency makes small', approving(2000), {reportCurrency: 'GBP'}, STATUS_NUM.SUBMITTED],
        ['none without approval', paying(2500), {}, STATUS_NUM.SUBMITTED],
        ['none where the rules are switched off', {...approving(2501), areRulesEnabled: false}, {}, STATUS_NUM.SUBMITTED],
        ['none without an exchange rate', approving(2501), {reportCurrency: 'XTS'}, STATUS_NUM.SUBMITTED],
    ])('%s', async (_name, settings, {credit, reportCurrency, ...expense}, statusNum) => {
        const {store} = server.services;
        const before = store.get(KEY);
        store.set(KEY, {...(before as Policy), ...settings});
        const reportID = createID();
        const sent = {
            transactionID: createID(),
            reportActionID: createID(),
            iouReportID: reportID,
            chatReportID: findExpenseChat(store, FESTIVAL_ID, priya.accountID)?.reportID,
        };
        const created = `2026-11-${String(++day).padStart(2, '0')}`;
        const details = {amount: 2500, currency: 'USD', created, merchant: 'Paper & Co', category: 'Production', tag: ''};
        expect((await priya.send('RequestMoney', {...sent, ...details, ...expense})).jsonCode).toBe(200);
        if (credit) {
            const ids = {transactionID: createID(), reportActionID: createID()};
            expect((await priya.send('RequestMoney', {...sent, ...details, ...ids, amount: credit, reimbursable: false})).jsonCode).toBe(200);
        }
        if (reportCurrency) {
            store.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), {...(store.getReport(reportID) as Report), currency: reportCurrency});
        }
        expect((await priya.send('SubmitReport', {reportID, reportActionID: createID()})).jsonCode).toBe(200);
        expect(store.getReport(reportID)?.statusNum).toBe(statusNum);
        store.set(KEY, before);
    });
});
