/*
 * Crosses ways of paying with ways of opening a second client for the same account, and lets both
 * clients pay one report without waiting for each other. The server's store is the measure: it
 * must hold one payment action and exactly the expected transfers. Both clients must then show the
 * report as paid, hold no errors and agree with the server. The last test does the same for money
 * that is sent straight to somebody, where a copied draft stands for the repeated press.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isPaid} from '@/libs/model/ReportUtils/facts/states';
import type {Report} from '@/types';
import {findErrors} from '../compareRecords';
import {setUpTestWorld} from '../testWorld';
import {type Device, loadWorkflowActions, NO_APPROVALS, prepareDebt, prepareInvoice, prepareReport} from './workflowActions';

// Somebody has the same button before them twice, and presses both: in a copied tab, or on a second device.

const world = setUpTestWorld(() => ({
    ...loadWorkflowActions(),
    ...(require('@/libs/actions/Search/reportSteps') as typeof import('@/libs/actions/Search/reportSteps')),
}));
beforeEach(() => world.giveStudioAccount());

type Payer = Awaited<ReturnType<typeof world.signIn>>;

const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;
const HASH = 1;

/**
 * Payments share their action type with other money actions, so without the filter a length of 1
 * would not mean one payment.
 */
const listPayments = (reportID: string) => world.server.services.store.actions.listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.IOU).filter(isPayAction);
const listTransfers = (reportID: string) => world.server.services.store.database.all('SELECT amount FROM transfers WHERE reportID = ?', reportID);

/**
 * `prepare` runs on the first client only. `moved` lists, in cents, the transfers that the server
 * should hold afterwards; it is empty where a payment is recorded but no money goes through, as
 * with elsewhere.
 */
type Way = {payer: string; prepare: (device: Payer) => Promise<Report>; pay: (device: Payer, report: Report) => unknown; moved: number[]};

const approved = (device: Device) => prepareReport(world, device, 'approved');
const payWith =
    (method: typeof ELSEWHERE | typeof LEDGERRA | typeof VBBA, full = true) =>
    (device: Payer, report: Report) =>
        device.actions.payMoneyRequest(method, undefined, report, undefined, undefined, full);

const WAYS: Record<string, Way> = {
    'from the account of the workspace': {payer: 'maya', prepare: approved, pay: payWith(VBBA), moved: [4250]},
    elsewhere: {payer: 'maya', prepare: approved, pay: payWith(ELSEWHERE), moved: []},
    'without what is on hold': {
        payer: 'maya',
        // The held taxi stays unpaid, for which `full` has to be false: 1250 moves here, against
        // 4250 for the approved report.
        prepare: (device) => prepareReport(world, device, 'submitted', {workspace: NO_APPROVALS, isTaxiHeld: true}),
        pay: payWith(VBBA, false),
        moved: [1250],
    },
    'a debt, from the wallet': {payer: 'maya', prepare: (device) => prepareDebt(world, device, 'leo'), pay: payWith(LEDGERRA), moved: [4000]},
    'an invoice': {
        payer: 'leo',
        prepare: async (device) => (await prepareInvoice(world, device)).invoiceReport,
        pay: ({actions}, report) => actions.payReport(report, {paymentMethodType: ELSEWHERE}),
        moved: [],
    },
    'in the results of a search': {
        payer: 'maya',
        prepare: approved,
        // This action gets the id and an amount instead of the report, so 4250 has to be the total
        // of the approved one.
        pay: ({actions}, {reportID}) => actions.payMoneyRequestOnSearch(HASH, [{reportID, amount: 4250, paymentType: VBBA}]),
        moved: [4250],
    },
};

/**
 * signIn takes a short name, which is the part of the login before the @.
 */
const PLACES: Record<string, {open: (device: Payer) => Promise<Payer>; isOffline: boolean}> = {
    'in two windows': {open: (device) => world.openWindow(device), isOffline: false},
    'in two windows, offline': {open: (device) => world.openWindow(device), isOffline: true},
    'on two devices': {open: ({accountID}) => world.signIn(world.server.services.accounts.get(accountID).login.split('@')[0] ?? ''), isOffline: false},
    'on two devices, offline': {open: ({accountID}) => world.signIn(world.server.services.accounts.get(accountID).login.split('@')[0] ?? ''), isOffline: true},
};

// Six ways in four places, less the search in the two offline ones, make 22 tests. The filter goes
// by the word "search" in the name, so renaming that way would let it run offline.
describe.each(Object.entries(PLACES))('%s', (_place, {open, isOffline}) => {
    // Paying from a list needs a connection.
    const ways = Object.entries(WAYS).filter(([name]) => !isOffline || !name.includes('search'));

    test.each(ways)('paying %s pays once, and both show it', async (_way, {payer, prepare, pay, moved}) => {
        const first = await world.signIn(payer);
        const report = await prepare(first);
        const {reportID, chatReportID = ''} = report;
        const second = await open(first);
        const both = [first, second];
        for (const device of both) {
            await device.openReport(reportID);
            await device.openReport(chatReportID);
        }
        // The connection goes only after both have loaded the report and its chat. Each payment is
        // then made without knowledge of the other, and they meet at the server.
        await Promise.all(isOffline ? both.map((device) => device.goOffline()) : []);
        await Promise.all(both.map((device) => pay(device, report)));
        await Promise.all(isOffline ? both.map((device) => device.goOnline()) : []);
        await world.settle();
        expect(listPayments(reportID)).toHaveLength(1);
        expect(listTransfers(reportID).map((transfer) => Object(transfer).amount)).toEqual(moved);
        for (const device of both) {
            expect(isPaid(device.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID)))).toBe(true);
            expect(findErrors(await device.readRecords())).toEqual([]);
            expect(await device.findDifferencesFromServer(reportID, chatReportID)).toEqual([]);
        }
    });
});

test('money that is sent from a copied window too is sent once, and once more where something else was entered', async () => {
    const first = await world.signIn('maya');
    const copy = await world.openWindow(first);
    const {accountID} = await world.signIn('priya');
    const {reportID} = world.findChat(first, await world.signIn('priya'));
    const {draftKey, initMoneyRequest} = first.actions;
    const draft = initMoneyRequest({reportID, newIouRequestType: CONST.IOU.REQUEST_TYPE.MANUAL});
    // Puts the first window's draft into the copy, as a new object each time. Calling it again
    // after a send brings the same draft back.
    const copyDraft = () => copy.app.Korund.set(draftKey(CONST.IOU.OPTIMISTIC_TRANSACTION_ID), draft && {...draft});
    await copyDraft();
    const send = ({actions}: Payer, amount: number) => actions.sendMoneyElsewhere(undefined, undefined, amount, 'USD', '', first.accountID, {accountID});
    // Counted among Priya's reports and compared with the count before, so that paid reports
    // already in the chat do not matter.
    const countSent = () =>
        world.server.services.store
            .listReportsFor(accountID)
            .filter((report) => report.type === CONST.REPORT.TYPE.IOU && report.chatReportID === reportID && isPaid(report)).length;
    const before = countSent();
    send(first, 1000);
    send(copy, 1000);
    await world.settle();
    expect(countSent()).toBe(before + 1);
    expect(findErrors(await first.readRecords())).toEqual([]);

    // The same draft with the same 1000 is taken for the payment already made, so the count stays
    // at before + 1. With 1200 it is a payment of its own, and the count goes to before + 2.
    await copyDraft();
    send(copy, 1000);
    await world.settle();
    expect(countSent()).toBe(before + 1);
    await copyDraft();
    send(copy, 1200);
    await world.settle();
    expect(countSent()).toBe(before + 2);
});
