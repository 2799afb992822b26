/*
 * Plays out chosen conflicts between three signed-in devices and one server, and after each of
 * them checks both sides for what no longer adds up. Before each test the devices sign in, a
 * history begins and the commands that are written are collected in sent. testBalanced makes an
 * empty audit the last condition of every test. overtake gives the usual order of events: one
 * device acts offline, another gets its writes in first, and the late ones arrive afterwards. Two
 * tables of cases yield several tests each, and the rest arrange their own timing.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {createID} from '../../../server/records/builders';
import {TestClient} from '../../../server/testing';
import {findErrors} from '../compareRecords';
import {pay} from '../money/createWays';
import {changeWorkspace, findNewExpense, type MadeExpense, spend, track} from '../money/expenseActions';
import {listParts, readExpense, saveRows, withAmounts} from '../money/splitWays';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {auditDevice, auditServer, beginHistory} from './audit';
import {type Device, loadBookActions} from './scene';

// Each of these has once left the books wrong. After each, they are audited as after a random run.

const world = setUpTestWorld(loadBookActions);
const {POLICY, REPORT} = KORUNDKEYS.COLLECTION;

let priya: Device;
let maya: Device;
let tomas: Device;
let sent: string[];
let audit: () => Promise<string[]>;

beforeEach(async () => {
    // Each sign-in is finished before the next begins. The tuple is readonly, which is why it is
    // copied with a spread wherever a plain array of devices is wanted.
    const devices = [await world.signIn('priya'), await world.signIn('maya'), await world.signIn('tomas')] as const;
    [priya, maya, tomas] = devices;
    // This same history is handed to auditServer at the end, so it has to begin before the play
    // does anything.
    const history = beginHistory(world, [...devices]);
    sent = [];
    // A test may put its own hook here, as the one with the restart does; from then on nothing is
    // added to sent.
    world.beforeWrite = (command) => sent.push(command);
    // Everything has to come to rest first, or the audit would compare records that are still on
    // their way.
    audit = async () => {
        await world.settle();
        return [...auditServer(world, [...devices], history), ...(await Promise.all(devices.map((device) => auditDevice(world, device)))).flat()];
    };
});

// The spy on later in the test with the scanned bill stays in place through that test's audit and
// is taken off here.
afterEach(() => jest.restoreAllMocks());

/**
 * Each audit gives a list of sentences, so comparing with an empty list prints what is wrong when
 * a test fails. A play that throws never gets as far as the audit.
 */
function testBalanced(title: string, play: () => Promise<void>): void {
    test(title, async () => {
        await play();
        expect(await audit()).toEqual([]);
    });
}

/**
 * The workspace is found through the device's own expense chat and read from its own records, so
 * two devices may differ while one of them is offline.
 */
const readStudio = (device: Device) => device.app.Korund.get(memberKey(POLICY, world.findExpenseChat(device).policyID ?? ''));
const readReport = (device: Device, reportID: string) => device.app.Korund.get(memberKey(REPORT, reportID));

/**
 * The new report is returned without waiting for the server, so callers can use its reportID at
 * once, even offline.
 */
function beginReport(device: Device) {
    const policy = readStudio(device);
    if (!policy) {
        throw new Error('The device has lost its workspace.');
    }
    return device.actions.createNewReport({accountID: device.accountID}, policy);
}

/** The one acts offline, the other is quicker, and then the first one's writes arrive. */
async function overtake(slow: Device, act: () => unknown, meanwhile: () => unknown): Promise<void> {
    // What was prepared has to be known on both sides before the slow device goes offline, so that
    // both act on the same state.
    await world.settle();
    await slow.goOffline();
    await act();
    await meanwhile();
    // The quick one's writes have to be through before the slow device comes back. Without this,
    // chance would decide which of them arrives first.
    await world.settle();
    await slow.goOnline();
    await world.settle();
}

/** Priya's expense on the first of two reports, and what she and Maya may do with it. */
function prepareTwoReports() {
    const [first, second] = [beginReport(priya), beginReport(priya)];
    const {transactionID, threadID} = spend(priya, first);
    // moveBy only binds the device. The second report is read when the act runs, so the move works
    // with what that device knows then, not with what it knew during the preparation.
    const moveBy = (device: Device) => () => device.actions.changeTransactionsReport([transactionID], readReport(device, second.reportID));
    return {
        transactionID,
        acts: {
            'deletes the first report': () => priya.actions.deleteAppReport(first.reportID),
            'deletes the second report': () => priya.actions.deleteAppReport(second.reportID),
            'deletes the expense': () => priya.actions.deleteMoneyRequest({transactionID}),
            'is refused a move': () => world.refuseWritesOf(priya, moveBy(priya)),
            'moves it': moveBy(maya),
            'holds it': () => maya.actions.putOnHold(transactionID, 'Why?', threadID),
        },
    };
}

/**
 * Taken from the keys of the prepared acts, so a row in the table that names an unknown act
 * doesn't compile.
 */
type Act = keyof ReturnType<typeof prepareTwoReports>['acts'];

// The server accepts each deletion, and it takes other records away than the device has guessed.
const OVERTAKEN: [hers: Act[], meanwhile: Act][] = [
    [['deletes the first report'], 'moves it'],
    [['deletes the expense'], 'moves it'],
    [['is refused a move', 'deletes the second report'], 'holds it'],
    [['is refused a move', 'deletes the expense'], 'holds it'],
];

// The titles are put together from the rows. The third one reads: a member is refused a move and
// deletes the second report while her approver holds it.
for (const [hers, meanwhile] of OVERTAKEN) {
    testBalanced(`a member ${hers.join(' and ')} while her approver ${meanwhile}`, async () => {
        const {acts} = prepareTwoReports();
        // The acts of a row run strictly in order, because the refused move has to come before the
        // deletion that builds on it.
        const act = async () => {
            for (const name of hers) {
                await acts[name]();
            }
        };
        await overtake(priya, act, acts[meanwhile]);
    });
}

testBalanced('a recheck outlives the end of the app', async () => {
    const {acts, transactionID} = prepareTwoReports();
    await world.settle();
    await priya.goOffline();
    // This deletion waits on the offline device, while Maya's move in the next line goes to the
    // server.
    acts['deletes the first report']();
    acts['moves it']();
    await world.settle();
    let restarting: Promise<void> | undefined;
    // Only the first recheck kills the app. Once restarting is set, the recheck that follows the
    // restart passes through this hook untouched.
    world.beforeWrite = async (command) => {
        if (command === WRITE_COMMANDS.RECHECK_RECORDS && !restarting) {
            restarting = priya.restart();
            // This never resolves, so the hook of the first recheck never finishes, as if the app
            // had died in the middle of sending.
            await new Promise(() => {});
        }
    };
    await priya.goOnline();
    // Coming online may be over before the recheck is sent, so the test first waits for the
    // restart to begin and then for its end.
    await waitUntil('the app is killed', () => !!restarting);
    await restarting;
    await world.settle();
    // Maya's move came before the deletion of the report, so the expense has to be readable on the
    // restarted device.
    expect(readExpense(priya, transactionID)).toMatchObject({merchant: 'Noodle Bar'});
});

testBalanced('an admin who has a bill only for the sake of a share in the workspace loses it with the share', async () => {
    const bill = {amount: 900, currency: 'USD', created: '2026-01-15', merchant: 'Cake', participants: [{accountID: maya.accountID}]};
    const {transactionID: billID} = findNewExpense(priya, () => priya.actions.splitBill(bill));
    // The share is a transaction of its own with its own report. Only that report is moved into
    // the workspace; the bill itself stays where it was.
    const [share] = listParts(priya, billID);
    priya.actions.moveIOUReportToPolicy(share?.reportID, readStudio(priya));
    await world.settle();
    // Tomas must have the bill at this point, or its absence at the end would prove nothing.
    expect(readExpense(tomas, billID)).toBeDefined();
    priya.actions.deleteMoneyRequest({transactionID: share?.transactionID});
    await world.settle();
    expect(readExpense(tomas, billID)).toBeUndefined();
});

testBalanced('a write that nothing has got in the way of is not rechecked, accepted or refused', async () => {
    const {transactionID} = track(priya);
    await world.settle();
    // track has made the write that is accepted, and the change of the amount is the one that is
    // refused. sent has been filling since before the test, so the check at the end covers both.
    await world.refuse(WRITE_COMMANDS.UPDATE_MONEY_REQUEST_AMOUNT_AND_CURRENCY);
    priya.actions.updateMoneyRequestAmountAndCurrency({transactionID, amount: 1, currency: 'USD'});
    await world.settle();
    expect(sent).not.toContain(WRITE_COMMANDS.RECHECK_RECORDS);
});

testBalanced('a recheck tells nothing of what the asker may not see', async () => {
    const {transactionID, reportID, action} = spend(maya, world.findChat(maya, tomas));
    await world.settle();
    // Four places in one list, joined with commas: a report, a transaction, a single action within
    // its report, and the session.
    const placeList = [`report_${reportID}`, `transactions_${transactionID}`, `reportActions_${reportID}/${action.reportActionID}`, KORUNDKEYS.SESSION].join();
    // A bare client asks instead of a device, so that the test sees the records exactly as the
    // server sends them.
    const ask = async (name: string) => {
        const client = new TestClient(world.server.url);
        await client.signIn(`${name}@example.com`);
        return (await client.send(WRITE_COMMANDS.RECHECK_RECORDS, {placeList})).records;
    };
    // The answers don't keep the order of the question: the single action comes last, after the
    // session. Priya is not in this chat and gets null for all four; Tomas is in it and gets null
    // for the session alone.
    expect(await ask('priya')).toMatchObject([{value: null}, {value: null}, {value: null}, {value: {[action.reportActionID]: null}}]);
    expect(await ask('tomas')).toMatchObject([{value: {reportID}}, {value: {transactionID}}, {value: null}, {value: {[action.reportActionID]: {}}}]);
});

testBalanced('a scanned bill that is sent again without its file gets its first answer', async () => {
    const client = new TestClient(world.server.url);
    await client.signIn('maya@example.com');
    const splits = JSON.stringify([{isCreator: true}, {email: 'tomas@example.com'}]);
    // Both sends carry the same four ids, writeID among them, so the second is the same write
    // again and not a new bill.
    const ids = {chatReportID: world.findChat(maya, tomas).reportID, transactionID: createID(), reportActionID: createID(), writeID: createID()};
    const bill = {...ids, splits, currency: 'USD'};
    // With later doing nothing, the work that the server puts off is never run, and so can't
    // change the bill between the two sends.
    jest.spyOn(world.server.services, 'later').mockImplementation(() => {});
    const answer = await client.send(WRITE_COMMANDS.START_SPLIT_BILL, {...bill, receipt: new File(['%PDF-1.4'], 'bill.pdf')});
    expect(answer.jsonCode).toBe(200);
    // The file is left out this time. The whole answer has to be equal to the first one, not just
    // its code.
    expect(await client.send(WRITE_COMMANDS.START_SPLIT_BILL, bill)).toEqual(answer);
});

testBalanced('an expense that has grown meanwhile is not split by its former amount', async () => {
    const {transactionID} = spend(priya, beginReport(priya), {amount: 1000});
    // 600 and 400 add up to the 1000 that Priya's device still shows. When her split arrives, Maya
    // has already made it 1500, and the parts no longer cover the expense.
    await overtake(
        priya,
        () => saveRows(priya, transactionID, withAmounts(600, 400)),
        () => maya.actions.updateMoneyRequestAmountAndCurrency({transactionID, amount: 1500, currency: 'USD'}),
    );
    expect(listParts(priya, transactionID)).toEqual([]);
    // On an expense report the amount is kept with its sign turned, so 1500 reads as -1500. The
    // error has to be there too, so that the owner learns that her split has failed.
    expect(readExpense(priya, transactionID)).toMatchObject({modifiedAmount: -1500, errors: expect.anything()});
});

/**
 * Each case gets the expense and gives what happens around the approval: before runs on the
 * approver's side just ahead of it, meanwhile runs while she is offline.
 */
const UNSEEN: Record<string, (expense: MadeExpense) => {before?: () => unknown; meanwhile?: () => unknown}> = {
    'the member has added to it meanwhile': ({reportID}) => ({meanwhile: () => spend(priya, {reportID}, {amount: 900_000})}),
    'the rejection before it is refused': ({reportID, transactionID}) => ({
        // On Maya's device the expense is already rejected when she approves the rest, but the
        // server refuses that rejection, so the report still holds it.
        before: () => world.refuseWritesOf(maya, () => maya.actions.rejectMoneyRequest(transactionID, reportID, 'Private')),
    }),
};

for (const [title, play] of Object.entries(UNSEEN)) {
    testBalanced(`nobody approves what they have not seen: ${title}`, async () => {
        const report = beginReport(priya);
        const {reportID} = report;
        const expense = spend(priya, report, {amount: 900});
        // With a second expense the report still has something to approve when the first one is
        // rejected.
        spend(priya, report);
        priya.actions.submitReport(readReport(priya, reportID));
        await world.settle();
        const {before, meanwhile} = play(expense);
        const approve = async () => {
            await before?.();
            maya.actions.approveMoneyRequest(readReport(maya, reportID));
            // Checked while she is still offline: her own device must show the approval first.
            // Otherwise the submitted state at the end could also mean that she had never
            // approved.
            expect(readReport(maya, reportID)).toMatchObject(REPORT_STATE.APPROVED);
        };
        await overtake(maya, approve, () => meanwhile?.());
        expect(readReport(maya, reportID)).toMatchObject(REPORT_STATE.SUBMITTED);
        expect(findErrors(await maya.readRecords())).toContainEqual(expect.stringMatching(`reportActions_${reportID}.*errors`));
    });
}

testBalanced('an admin who is in no chat of the one whose expense they reject still has it before them', async () => {
    const {reportID} = world.findReport(tomas, ({reportName = '', managerID}) => reportName.startsWith('Festival') && managerID === tomas.accountID);
    // Maya is in no chat with the owner, so she has to open the report before her device can act
    // on it.
    await maya.openReport(reportID);
    maya.actions.assignReportToMe(readReport(maya, reportID));
    await world.settle();
    const [transactionID = ''] = world.server.services.store.listTransactionsOfReport(reportID);
    maya.actions.rejectMoneyRequest(transactionID, reportID, 'Whose lamp is it?');
    await world.settle();
    expect(readExpense(maya, transactionID)?.reportID).not.toBe(reportID);
});

testBalanced('a report that was moved on in vain has its card back as a settled one', async () => {
    const [there, back] = [world.findExpenseChat(priya, FESTIVAL_ID), world.findExpenseChat(priya)].map(({policyID}) =>
        priya.app.Korund.get(memberKey(POLICY, policyID ?? '')),
    );
    const {reportID} = beginReport(priya);
    await world.settle();
    await priya.goOffline();
    priya.actions.changeReportPolicy(readReport(priya, reportID), there);
    // Read between the two moves, so that these ids name the card in the first destination. The
    // move back is refused, and therefore the card has to be found there again.
    const {chatReportID = '', parentReportActionID = ''} = readReport(priya, reportID) ?? {};
    await world.refuseWritesOf(priya, () => priya.actions.changeReportPolicy(readReport(priya, reportID), back));
    await priya.goOnline();
    await world.settle();
    const card = priya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, chatReportID))?.[parentReportActionID];
    expect(card).toMatchObject({childReportID: reportID});
    // The restored card must not bring back the mark of a guess that still waits for the server.
    expect(card?.isOptimisticAction).toBeUndefined();
});

testBalanced('what was paid under a limit that the server has refused is not over it', async () => {
    maya.actions.startExpenseJudge();
    await changeWorkspace(world, [priya, maya, tomas], {type: CONST.POLICY.TYPE.CORPORATE, areRulesEnabled: true});
    const report = beginReport(priya);
    const {transactionID} = spend(priya, report, {amount: 9000});
    priya.actions.submitReport(readReport(priya, report.reportID));
    await world.settle();
    const listViolations = () => (maya.app.Korund.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, transactionID)) ?? []).map(({name}) => name);
    // From here on Maya's device judges by a limit that it has only set for itself; the expense of
    // 9000 is over it.
    await maya.goOffline();
    await world.refuseWritesOf(maya, () => maya.actions.settings.setPolicyMaxExpenseAmount(report.policyID ?? '', '50'));
    // The approval must come after the judgement, so that the violation really stands on the
    // device at that moment.
    await waitUntil('it is judged', () => listViolations().includes('overLimit'));
    maya.actions.approveMoneyRequest(readReport(maya, report.reportID));
    await maya.goOnline();
    await world.settle();
    expect(listViolations()).toEqual([]);
});

const toPerson = (name: string) => ({email: `${name}@example.com`, displayName: name});

// The second approver has it now, and is the first one when the admin has changed the workflow meanwhile.
testBalanced('what an approver has agreed to is not offered to its owner to change, and the server refuses it', async () => {
    // The order of the names is the order in which they approve. It waits until the change has
    // reached all devices.
    const setApprovers = async (...names: string[]) => {
        const workflow = {members: [toPerson('priya')], approvers: names.map(toPerson), isDefault: false};
        maya.actions.settings.updateApprovalWorkflow(workflow, [], [], readStudio(maya));
        await world.settle();
    };
    // Several approvers in a row are a feature of the upper plan.
    await changeWorkspace(world, [priya, maya, tomas], {type: CONST.POLICY.TYPE.CORPORATE});
    await setApprovers('maya', 'tomas');
    const report = beginReport(priya);
    const {action, transactionID} = spend(priya, report);
    priya.actions.submitReport(readReport(priya, report.reportID));
    await world.settle();
    // A function and not a value, since the answer has to be worked out anew after each change.
    const canEdit = () => priya.actions.rules.canEditFieldOfMoneyRequest(action, CONST.EDIT_REQUEST_FIELD.AMOUNT);
    expect(canEdit()).toBe(true);
    maya.actions.approveMoneyRequest(readReport(maya, report.reportID));
    await world.settle();
    await setApprovers('tomas');
    // The report looks as if nobody had approved it yet: submitted, and with the first approver of
    // the new workflow. Only its history tells of Maya's approval.
    expect(readReport(priya, report.reportID)).toMatchObject({...REPORT_STATE.SUBMITTED, managerID: tomas.accountID});
    expect(canEdit()).toBe(false);
    // The action is called although the rule above says no, so that the server's own refusal is
    // tested as well.
    priya.actions.updateMoneyRequestAmountAndCurrency({transactionID, amount: 1, currency: 'USD'});
    await world.settle();
    expect(readExpense(priya, transactionID)).toMatchObject({errorFields: expect.anything()});
});

testBalanced('whoever comes to see a part gets what it was split off', async () => {
    const {transactionID} = track(priya);
    saveRows(priya, transactionID, withAmounts(1000, 250));
    // Only the first part goes to a report in the workspace. Maya sees that part, and through it
    // she has to receive the expense that was split, which lies under SPLIT_REPORT_ID.
    priya.actions.changeTransactionsReport([listParts(priya, transactionID)[0]?.transactionID ?? ''], beginReport(priya));
    await world.settle();
    expect(readExpense(maya, transactionID)?.reportID).toBe(CONST.REPORT.SPLIT_REPORT_ID);
});

testBalanced('who has an expense on a debt still sees it when the other has moved that into the workspace', async () => {
    const chat = world.findChat(maya, priya);
    // Priya's 100 in the same chat is far too small to outweigh this.
    const {reportID} = spend(maya, chat, {amount: 500_000});
    await overtake(
        maya,
        () => maya.actions.moveIOUReportToPolicy(reportID, readStudio(maya)),
        () => spend(priya, chat, {amount: 100}),
    );
    expect(readReport(priya, reportID)?.type).toBe(CONST.REPORT.TYPE.EXPENSE);
});

testBalanced('money that was sent keeps its payment in the history when that is cancelled and the expense deleted', async () => {
    const {reportID, transactionID} = findNewExpense(maya, () => pay(maya, WRITE_COMMANDS.SEND_MONEY_ELSEWHERE, {accountID: priya.accountID}));
    maya.actions.moveIOUReportToPolicy(reportID, readStudio(maya));
    // Each step reads the report again, because the one before it has just changed it on the
    // device.
    maya.actions.cancelPayment(readReport(maya, reportID));
    maya.actions.unapproveExpenseReport(readReport(maya, reportID));
    await world.settle();
    priya.actions.changeTransactionsReport([transactionID], undefined);
    await world.settle();
    expect(readExpense(priya, transactionID)?.reportID).toBe(CONST.REPORT.UNREPORTED_REPORT_ID);
    // Exactly one such action may be left, the payment; the one for the deleted expense is gone.
    expect(world.server.services.store.actions.listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.IOU)).toMatchObject([{originalMessage: {type: 'pay'}}]);
});

testBalanced('a push that waited for missing ones when the app was killed does not stay on the disk', async () => {
    // It says that it follows update 8999. Written straight into Korund, it stands for what a
    // killed app has left behind.
    const waiting = {type: CONST.KORUND_UPDATE_TYPES.PUSHER, lastUpdateID: 9000, previousUpdateID: 8999, updates: []};
    await priya.app.Korund.set(KORUNDKEYS.KORUND_UPDATES_FROM_SERVER, waiting);
    await priya.restart();
    await world.settle();
    expect(await priya.findLeftovers()).toEqual([]);
});
