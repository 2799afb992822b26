/*
 * Checks that what people see of a report (its card, its next step and its row in the inbox)
 * agrees between their devices, and between the moment of an act and the time after the server has
 * answered. The tests sign devices in to one world, act on one of them, read it at once, let the
 * world settle and read again. Several also sign in afresh, to see what a device gets that took no
 * part in the act. `look` reads the cards of a chat and `getRow` a row of the inbox; both need a
 * device from the local `signIn`, which starts the derived values first.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import type {Report} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {createID} from '../../../server/records/builders';
import {setUpTestWorld} from '../testWorld';
import {type MadeExpense, spend} from './expenseActions';
import {connect, loadWorkflowActions, prepareReport, readReport, readWorkspace, type Stage, TWO_APPROVERS} from './workflowActions';

/**
 * The modules are required when the function is called, not when the test file is imported, so
 * they load at the moment and in the module registry of the caller. Where two modules export the
 * same name, the later spread wins.
 */
const loadSight = () => ({
    ...(require('@/libs/actions/Report') as typeof import('@/libs/actions/Report')),
    ...(require('@/libs/KorundDerived') as typeof import('@/libs/KorundDerived')),
    ...(require('@/libs/model/ReportUtils') as typeof import('@/libs/model/ReportUtils')),
    ...(require('@/libs/model/SidebarUtils') as typeof import('@/libs/model/SidebarUtils')),
    ...(require('@/libs/model/TransactionUtils') as typeof import('@/libs/model/TransactionUtils')),
    ...(require('@/libs/records/reports') as typeof import('@/libs/records/reports')),
    ...(require('@/components/expenses/previews/describeReportCard') as typeof import('@/components/expenses/previews/describeReportCard')),
});
/**
 * The reading functions stay under `sight`, so a name they share with a workflow action can't
 * replace it.
 */
const world = setUpTestWorld(() => ({...loadWorkflowActions(), sight: loadSight()}));

type Device = Awaited<ReturnType<typeof world.signIn>>;

const {INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
const {APPROVE, PAY, SUBMIT} = CONST.REPORT.REPORT_PREVIEW_ACTIONS;
const PEOPLE = ['priya', 'tomas', 'maya'] as const;
/**
 * Stands in `nextStep.actorAccountID` where a payment is due, which is nobody's account in
 * particular. The big test expects it with each offer to pay, and the device's own account with an
 * offer to submit or approve.
 */
const ANY_ADMIN = -1;

async function signIn(name: string): Promise<Device> {
    const device = await world.signIn(name);
    device.actions.sight.initDerivedValues();
    return device;
}

/**
 * The report is read from the device's store at each call, so a row reflects the state of that
 * moment. There may be no row, which is why the callers use `?.`.
 */
function getRow({app, actions: {sight}}: Device, reportID: string) {
    return sight.getOptionData(app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID)));
}

const getDot = (device: Device, reportID: string) => getRow(device, reportID)?.brickRoadIndicator;

/** What the cards of a chat tell everybody, and what they offer to the one who looks. */
function look({actions: {sight}}: Device, chatID: string) {
    // Sorted by number, so that a report has the same place in the lists of all devices and before
    // and after settling. As text, '10' would come before '9'.
    const reports = sight.getReportsOfChat(chatID).toSorted((first, second) => Number(first.reportID) - Number(second.reportID));
    const cards = reports.map((report) => {
        const expenses = sight.getAllSortedTransactions(report.reportID);
        const {stateNum, statusNum, nextStep} = report;
        const total = sight.getMoneyRequestSpendBreakdown(report).totalDisplaySpend;
        // `told` holds what must be equal for everybody, and `offer` stays apart because it
        // depends on who looks. The turn is in both results: it has to be the same everywhere, and
        // it's also checked against the offer.
        const told = {line: sight.getReportStatusLine(report, expenses), count: expenses.length, total, stateNum, statusNum, turn: nextStep?.actorAccountID};
        return {told, offer: sight.getReportCardAction(report, expenses)};
    });
    return {told: cards.map(({told}) => told), offers: cards.map(({offer, told: {turn}}) => ({offer, turn}))};
}

type Act = (actions: Device['actions'], report: Report, made: MadeExpense[]) => unknown;
/**
 * A step is either a function that acts on the report or an amount to spend, in cents.
 */
type Step = readonly [who: (typeof PEOPLE)[number], act: Act | {spends: number; currency?: string}];

const submit: Step = ['priya', (actions, report) => actions.submitReport(report)];
/**
 * The index counts the expenses in the order in which the steps have made them, so `reject(1)`
 * takes the one of 2000.
 */
const reject = (index: number): Step => [
    'tomas',
    (actions, {reportID}, made) => actions.rejectMoneyRequest(made[index]?.transactionID ?? '', reportID, 'Not ours'),
];

/**
 * Each order has to begin with an expense, as a function step needs a report to act on. In the
 * last one the sums go 1000, then 1000 - 2500 + 4000 = 2500 with all three, and 1500 once the
 * first is deleted, which is what Tomas approves.
 */
const ORDERS: Record<string, Step[]> = {
    'every expense is rejected': [['priya', {spends: 1000}], ['priya', {spends: 2000}], submit, reject(0), reject(1)],
    'a part is approved and paid, and all of that is taken back': [
        ['priya', {spends: 1000}],
        ['priya', {spends: 2000}],
        submit,
        ['tomas', (actions, _report, [first]) => actions.putOnHold(first?.transactionID ?? '', 'Why?', first?.threadID)],
        ['tomas', (actions, report) => actions.approveMoneyRequest(report, undefined, false)],
        ['maya', (actions, report) => actions.approveMoneyRequest(report)],
        ['maya', (actions, report) => actions.payMoneyRequest(CONST.IOU.PAYMENT_TYPE.ELSEWHERE, undefined, report)],
        ['maya', (actions, report) => actions.cancelPayment(report)],
        ['maya', (actions, report) => actions.unapproveExpenseReport(report)],
    ],
    'a submitted report is retracted, added to and taken from': [
        ['priya', {spends: 1000}],
        submit,
        ['priya', (actions, report) => actions.retractReport(report)],
        submit,
        ['priya', {spends: -2500}],
        ['priya', {spends: 4000}],
        ['priya', (actions, _report, [first]) => actions.deleteMoneyRequest({transactionID: first?.transactionID})],
        ['tomas', (actions, report) => actions.approveMoneyRequest(report)],
    ],
};

test.each(Object.entries(ORDERS))('card, next step and inbox dot agree for everybody when %s', async (_name, steps) => {
    const devices = {priya: await signIn('priya'), tomas: await signIn('tomas'), maya: await signIn('maya')};
    const chatID = world.findExpenseChat(devices.priya, FESTIVAL_ID).reportID;
    const made: MadeExpense[] = [];

    for (const [index, [who, act]] of steps.entries()) {
        const actor = devices[who];
        // Undefined before the first expense, which therefore goes to the chat; later ones go to
        // the report that the first one got. The ID is the one noted at creation, so it still
        // serves after that expense is deleted.
        const reportID = made[0]?.reportID;
        if (typeof act === 'function') {
            act(actor.actions, readReport(actor, reportID ?? ''), made);
        } else {
            made.push(spend(actor, {reportID: reportID ?? chatID}, {amount: act.spends, category: 'Production'}));
        }
        // Taken before settling, so this is the device's own forecast. The server's answer must
        // leave it unchanged, offers included. The index is compared along only to show in a
        // failure which step it was.
        const atOnce = look(actor, chatID);
        await world.settle();
        expect([index, look(actor, chatID)]).toEqual([index, atOnce]);

        for (const device of Object.values(devices)) {
            const {told, offers} = look(device, chatID);
            expect([index, told]).toEqual([index, atOnce.told]);
            // Other offers are left out, since they don't say that it's somebody's turn. With at
            // least one deed left the chat must have a dot of whatever colour; with none it may
            // still have a red one, but not INFO.
            const deeds = offers.filter(({offer}) => offer === SUBMIT || offer === APPROVE || offer === PAY);
            expect(deeds.map(({turn}) => turn)).toEqual(deeds.map(({offer}) => (offer === PAY ? ANY_ADMIN : device.accountID)));
            // A red dot, as for a rejected expense, comes before a green one.
            expect([index, deeds.length > 0 ? !!getDot(device, chatID) : getDot(device, chatID) === INFO]).toEqual([index, deeds.length > 0]);
        }
    }
    // The devices above have gone through each step, while these load only the outcome. A
    // difference would mean that something was left over on the old device or isn't kept by the
    // server.
    for (const name of PEOPLE) {
        const fresh = await signIn(name);
        expect([name, look(fresh, chatID), getDot(fresh, chatID)]).toEqual([name, look(devices[name], chatID), getDot(devices[name], chatID)]);
    }
});

test('an approver outside of the chat finds the dot at the report itself', async () => {
    const leo = await signIn('leo');
    const report = await prepareReport(world, leo, 'submitted', {workspace: TWO_APPROVERS});
    expect(getDot(leo, report.reportID)).toBe(INFO);
    // The dot must go at once, so nothing settles between the approval and the next look.
    leo.actions.approveMoneyRequest(report);
    expect(getDot(leo, report.reportID)).toBeUndefined();
});

const DEEDS: [deed: string, who: 'maya' | 'priya', stage: Stage, act: (device: Device, report: Report) => unknown][] = [
    ['approves', 'maya', 'submitted', ({actions}, report) => actions.approveMoneyRequest(report)],
    ['pays', 'maya', 'approved', ({actions}, report) => actions.payMoneyRequest(CONST.IOU.PAYMENT_TYPE.ELSEWHERE, undefined, report)],
    ['adds an expense', 'priya', 'open', (device, report) => spend(device, report)],
];

const isBold = (device: Device, reportID: string) => !!getRow(device, reportID)?.isBold;

/**
 * The question comes over a connection of its own, not from a device of the test. It has to settle
 * before the deed, or the deed wouldn't follow an unread question.
 */
async function ask(name: string, reportID: string): Promise<void> {
    const asker = await connect(world, name);
    await asker.send('AddComment', {reportID, reportActionID: createID(), reportComment: 'Which ferry?'});
    await world.settle();
}

// Each round adds three readings: right after the deed, after settling, and on a new device.
// Without a question all are false, so one's own deed doesn't make the row bold; with one all are
// true, so the deed doesn't pass for reading it.
test.each(DEEDS)('who %s without opening the report has not read what somebody has asked there', async (_deed, who, stage, act) => {
    const device = await signIn(who);
    const seen: boolean[] = [];
    for (const isAsked of [false, true]) {
        const {reportID} = await prepareReport(world, device, stage);
        if (isAsked) {
            await ask(who === 'maya' ? 'priya' : 'maya', reportID);
        }
        act(device, readReport(device, reportID));
        seen.push(isBold(device, reportID));
        await world.settle();
        seen.push(isBold(device, reportID), isBold(await signIn(who), reportID));
    }
    expect(seen).toEqual([false, false, false, true, true, true]);
});

test.each([false, true])('a question about the only expense of a report counts as read if it was read by itself: %s', async (isRead) => {
    const [priya, maya] = [await signIn('priya'), await signIn('maya')];
    const policy = readWorkspace(priya, world.findExpenseChat(priya).policyID);
    const report = priya.actions.createNewReport({accountID: priya.accountID}, policy);
    const {threadID} = spend(priya, report);
    priya.actions.submitReport(report);
    await world.settle();
    // Maya opens both the report and the thread before the question is asked, so that the question
    // is what remains unread. Reading the newest action touches the thread alone, yet it must
    // settle the report's row too.
    await maya.openReport(report.reportID);
    await maya.openReport(threadID);
    await ask('priya', threadID);
    if (isRead) {
        maya.actions.sight.readNewestAction(threadID);
        await world.settle();
    }
    maya.actions.approveMoneyRequest(readReport(maya, report.reportID));
    const atOnce = isBold(maya, report.reportID);
    await world.settle();
    expect([atOnce, isBold(maya, report.reportID)]).toEqual([!isRead, !isRead]);
});

test('a step that is taken at last leaves no error of its refusal', async () => {
    const priya = await signIn('priya');
    const report = await prepareReport(world, priya, 'open');
    const {getReportTransactions, hasActionWithErrorsForTransaction} = priya.actions.sight;
    // Gives one flag for each expense of the report, so the expectations also fix their number at
    // three. The second call repeats the same submission, which now goes through and has to clear
    // all three.
    const submitReport = async () => {
        priya.actions.submitReport(report);
        await world.settle();
        return getReportTransactions(report.reportID).map((expense) => hasActionWithErrorsForTransaction(report.reportID, expense));
    };
    await world.refuse('SubmitReport');
    expect(await submitReport()).toEqual([true, true, true]);
    expect(await submitReport()).toEqual([false, false, false]);
});

test('the row of an expense chat tells of the report that waits, and not of a newer draft', async () => {
    const [priya, maya] = [await signIn('priya'), await signIn('maya')];
    const {reportID} = world.findExpenseChat(priya);
    expect([priya, maya].map((device) => getRow(device, reportID)?.alternateText)).toEqual([
        expect.stringContaining('Draft'),
        expect.stringContaining('Outstanding'),
    ]);
    // The draft is made first and the submitted report after it, and Priya's row must still speak
    // of the draft.
    const draft = await prepareReport(world, priya, 'open');
    await prepareReport(world, priya, 'submitted');
    expect(getRow(priya, draft.chatReportID ?? '')?.alternateText).toContain('Draft');
});

test('both read the same of a debt in their inboxes', async () => {
    const [priya, maya] = [await signIn('priya'), await signIn('maya')];
    const {reportID} = world.findChat(priya, maya);
    spend(priya, {reportID});
    await world.settle();
    // The text names the debtor instead of saying "you", so it can be the same for both sides. The
    // amount is what `spend` takes when none is given.
    expect([priya, maya].map((device) => getRow(device, reportID)?.alternateText)).toEqual(Array(2).fill('Maya Lindqvist owes $12.50'));
});
