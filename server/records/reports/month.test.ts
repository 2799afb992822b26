/*
 * Runs a server with the demo workspace and lets 27 days go by on its clock, with two people
 * handing in a claim on each of them. The limits and the lunch category are written straight into
 * the store beforehand, while the claims go through signed-in clients as requests. What should
 * become of each report is noted when it is made and compared with the store at the end, since
 * payment may come only after the clock has moved on.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {Policy} from '@/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {control, type RunningServer, startServer, TestClient} from '../../testing';
import {createID} from '../builders';
import {findExpenseChat} from './reportPlaces';

// A month of a company that spends in three currencies, and approves and pays small reports by itself. None of them may be one that somebody who knows
// what was bought would have asked about.

const {REIMBURSED, SUBMITTED} = CONST.REPORT.STATUS_NUM;
const {POLICY, POLICY_CATEGORIES} = KORUNDKEYS.COLLECTION;
const DAY_MS = 24 * 60 * 60 * 1000;
const PER_DOLLAR = {USD: 1, EUR: 0.86, JPY: 150};

/**
 * Amounts are in hundredths, so 60 dollars without a receipt are over 5000, and 90 are over 8000
 * even with one. Both automatic limits stand at 10,000, above every claim below, so that size
 * alone holds none of them back.
 */
const RULES: Partial<Policy> = {
    areRulesEnabled: true,
    maxExpenseAmount: 8000,
    maxExpenseAmountNoReceipt: 5000,
    maxExpenseAge: 30,
    shouldShowAutoApprovalOptions: true,
    autoApproval: {limit: 10_000, auditRate: 0},
    shouldShowAutoReimbursementLimitOption: true,
    autoReimbursement: {limit: 10_000},
    reimbursementChoice: 'reimburseYes',
    achAccount: {bankAccountID: 5, reimburser: 'maya@example.com', state: 'OPEN'},
};
/**
 * 45 dollars come to 4500, which is under both general limits. This lower limit is therefore what
 * that claim tests.
 */
const LUNCH = {name: 'Lunch', enabled: true, maxExpenseAmount: 4000, expenseLimitType: 'daily'} as const;

/** What somebody hands in on one day, and what becomes of it when nobody looks. */
type Claim = {dollars: number; category?: string; daysAgo?: number; hasReceipt?: boolean; isScan?: boolean; isRepeated?: boolean; end: number};

/**
 * The place in this list decides the day of a claim, and its length how long each currency lasts.
 * A new entry makes the month three days longer.
 */
const CLAIMS: Claim[] = [
    {dollars: 30, end: REIMBURSED},
    {dollars: 60, end: SUBMITTED},
    {dollars: 60, hasReceipt: true, end: REIMBURSED},
    {dollars: 90, hasReceipt: true, end: SUBMITTED},
    {dollars: 20, daysAgo: 40, end: SUBMITTED},
    {dollars: 25, category: 'Lunch', end: REIMBURSED},
    {dollars: 45, category: 'Lunch', end: SUBMITTED},
    {dollars: 0, isScan: true, end: REIMBURSED},
    {dollars: 35, isRepeated: true, end: SUBMITTED},
];

let server: RunningServer;
beforeAll(async () => {
    server = await startServer({isDev: true});
    const {store} = server.services;
    const [key, categoriesKey] = [memberKey(POLICY, FESTIVAL_ID), memberKey(POLICY_CATEGORIES, FESTIVAL_ID)];
    // The rules are spread last, so that they win over what the demo policy says.
    store.set(key, {...(store.get(key) as Policy), ...RULES});
    store.set(categoriesKey, {...store.get(categoriesKey), Lunch: LUNCH});
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    const account = {addressName: 'Checking', routingNumber: '011401533', accountNumber: '1111222233331111', isSavings: false};
    await tomas.send('AddPersonalBankAccount', {...account, plaidAccountID: 'harbourChecking', plaidAccessToken: 'access-1', setupType: 'plaid'});
});
afterAll(() => server.close());

const pass = (days: number) => control(server.url, {do: 'moveClock', milliseconds: days * DAY_MS});

async function claim(
    person: TestClient,
    {dollars, category = 'Production', daysAgo = 0, hasReceipt, isScan}: Claim,
    currency: keyof typeof PER_DOLLAR,
    merchant: string,
) {
    const {clock, store} = server.services;
    // The IDs are made here and not taken from an answer, so the caller can look the report up in
    // the store later.
    const [reportID, transactionID] = [createID(), createID()];
    // The amount is rounded to whole units before it is turned into hundredths: 45 dollars in EUR
    // are 38.7, then 39, then 3900. The date is counted back from the server's clock, because the
    // test moves that one. A scan goes without a merchant but with a file.
    const sent = {
        transactionID,
        reportActionID: createID(),
        iouReportID: reportID,
        transactionThreadReportID: createID(),
        createdReportActionIDForThread: createID(),
        chatReportID: findExpenseChat(store, FESTIVAL_ID, person.accountID)?.reportID,
        category,
        currency,
        merchant: isScan ? '' : merchant,
        tag: '',
        amount: Math.round(dollars * PER_DOLLAR[currency]) * 100,
        created: new Date(clock.now() - daysAgo * DAY_MS).toISOString().slice(0, 10),
        receipt: hasReceipt || isScan ? new File(['%PDF-1.4'], 'receipt.pdf', {type: 'application/pdf'}) : undefined,
    };
    // The elements are awaited from left to right, so the expense is there before its report is
    // submitted.
    const answers = [await person.send('RequestMoney', sent), await person.send('SubmitReport', {reportID, reportActionID: createID()})];
    expect(answers.map(({jsonCode}) => jsonCode)).toEqual([200, 200]);
    return {reportID, transactionID};
}

test('nothing is approved or paid by itself that somebody would have asked about', async () => {
    const {store} = server.services;
    const ends: Array<[what: string, reportID: string, end: number]> = [];
    for (let day = 0; day < CLAIMS.length * 3; day++) {
        const one = CLAIMS[day % CLAIMS.length] as Claim;
        // Day 13 takes claim 4, the one from 40 days ago, in EUR: 13 % 9 is 4, and 13 / 9 rounds
        // down to 1.
        const currency = (['USD', 'EUR', 'JPY'] as const)[Math.floor(day / CLAIMS.length)] ?? 'USD';
        for (const name of ['priya', 'tomas']) {
            const person = new TestClient(server.url);
            await person.signIn(`${name}@example.com`);
            // The shop's name holds the day, so that claims of different days don't pass for
            // repeated ones.
            const made = await claim(person, one, currency, `Shop ${100 + day}`);
            const what = `day ${day}: ${name}, ${one.dollars} dollars in ${currency}`;
            // The first of the two is paid as usual. The second must stay submitted even though
            // its own submitter has said that they are no duplicates.
            if (one.isRepeated) {
                ends.push([what, made.reportID, REIMBURSED]);
                const again = await claim(person, one, currency, `Shop ${100 + day}`);
                const transactionIDList = [made.transactionID, again.transactionID].join();
                await person.send('DismissDuplicates', {transactionIDList, reportActionIDList: [createID(), createID()].join()});
                ends.push([`${what} again`, again.reportID, one.end]);
            } else {
                ends.push([what, made.reportID, one.end]);
            }
        }
        await pass(1);
    }
    // The claims of the last days need time too before their end can be judged.
    await pass(8);
    expect(ends.map(([what, reportID]) => [what, store.getReport(reportID)?.statusNum])).toEqual(ends.map(([what, , end]) => [what, end]));
});
