/*
 * Lets several signed-in devices pay, approve, move and delete reports on one test server, often
 * at cross purposes. In the typical conflict one device acts offline, another changes the same
 * report, `world.settle()` lets that reach the server, and then the first comes back with its
 * queued command. The outcome is read from the server's store, from the devices' records and from
 * the errors kept there. `connect` sends a command straight to the server, past the checks of the
 * app. Expense reports store their totals negative and debts positive, while payments name a
 * positive amount.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {isPayAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import type {Report} from '@/types';
import {createID} from '../../../server/records/builders';
import {findErrors} from '../compareRecords';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';
import {spend} from './expenseActions';
import {
    connect,
    type Device,
    loadWorkflowActions,
    prepareDebt,
    prepareInvoice,
    prepareReport,
    prepareSecondWorkspace,
    readReport,
    readWorkspace,
    TWO_APPROVERS,
} from './workflowActions';

const world = setUpTestWorld(loadWorkflowActions);
beforeEach(() => world.giveStudioAccount());

const {ELSEWHERE, VBBA} = CONST.IOU.PAYMENT_TYPE;
const {QUEUED_WRITE, REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;

const onServer = (reportID: string) => world.server.services.store.getReport(reportID);
/**
 * Actions of the type IOU cover more than payments, so they are narrowed down before anything is
 * counted. An empty list shows that a payment was turned down.
 */
const listPayments = (reportID: string) =>
    world.server.services.store.actions
        .listNamed(reportID, CONST.REPORT.ACTIONS.TYPE.IOU)
        .filter(isPayAction)
        .map(({originalMessage}) => originalMessage);
const listQueued = async ({app}: Device) => Object.values(await app.readCollectionOnce(QUEUED_WRITE)).map(({command}) => command);

describe('a hold that somebody has put on meanwhile is not lifted unasked', () => {
    test('its expense stays behind when the others are approved', async () => {
        const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
        const report = await prepareReport(world, maya, 'submitted');
        await tomas.openReport(report.reportID);
        const {store} = world.server.services;
        const taxiID = store.listTransactionsOfReport(report.reportID).find((id) => store.getTransaction(id)?.merchant === 'Taxi') ?? '';
        // The approval has to wait in the queue until the hold is on the server. Without the
        // `settle` before Maya is online again, it could arrive first and find no hold to respect.
        await maya.goOffline();
        maya.actions.approveMoneyRequest(report);
        tomas.actions.putOnHold(taxiID, 'Whose ride?');
        await world.settle();
        await maya.goOnline();
        await world.settle();
        // The held taxi no longer counts here, so the total covers only what was approved: 1750,
        // stored negative.
        expect(onServer(report.reportID)).toMatchObject({...REPORT_STATE.APPROVED, total: -1750});
        expect(readReport(maya, report.reportID)).toMatchObject({...REPORT_STATE.APPROVED, total: -1750});
        expect(store.getTransaction(taxiID)?.comment?.hold).toBeTruthy();
    });

    test('a debt of which nothing else would be left is not paid', async () => {
        const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
        const {reportID} = await prepareDebt(world, maya, 'priya');
        await maya.goOffline();
        maya.actions.payMoneyRequest(ELSEWHERE, undefined, readReport(maya, reportID));
        // The debt has a single expense, and now it is held. An approval can leave a held expense
        // behind, but here no amount would remain, so the payment falls away as a whole and Maya
        // gets one error.
        priya.actions.putOnHold(world.server.services.store.listTransactionsOfReport(reportID)[0] ?? '', 'Wait');
        await world.settle();
        await maya.goOnline();
        await world.settle();
        expect(listPayments(reportID)).toEqual([]);
        expect(findErrors(await maya.readRecords())).toHaveLength(1);
    });
});

describe('nothing is paid twice', () => {
    test('a second press sends nothing, although the screen still holds the report as it was', async () => {
        const tomas = await world.signIn('tomas');
        const report = await prepareReport(world, tomas, 'approved');
        await tomas.goOffline();
        // Both calls get the same object, which still says approved, so the second has to be
        // stopped by something other than its argument. Being offline keeps the first command in
        // the queue, where it can be counted.
        tomas.actions.payMoneyRequest(VBBA, undefined, report);
        tomas.actions.payMoneyRequest(ELSEWHERE, undefined, report);
        expect(await listQueued(tomas)).toEqual(['PayMoneyRequest']);
        await tomas.goOnline();
        await world.settle();
        expect(listPayments(report.reportID)).toMatchObject([{amount: 4250, paymentType: VBBA}]);
    });

    test('nor for a report that only a search has brought', async () => {
        const tomas = await world.signIn('tomas');
        const report = await prepareReport(world, tomas, 'approved');
        await tomas.goOffline();
        // With the stored report cleared, the argument is all that the device has to go by for the
        // first payment. The second call gets the same argument and still mustn't queue anything.
        await tomas.app.Korund.set(memberKey(REPORT, report.reportID), null);
        tomas.actions.payMoneyRequest(VBBA, undefined, report);
        tomas.actions.payMoneyRequest(VBBA, undefined, report);
        expect(await listQueued(tomas)).toEqual(['PayMoneyRequest']);
    });

    test('of two admins who pay offline, the second is told so and sees the payment of the first', async () => {
        const [maya, tomas] = [await world.signIn('maya'), await world.signIn('tomas')];
        const report = await prepareReport(world, tomas, 'approved');
        await tomas.goOffline();
        tomas.actions.payMoneyRequest(VBBA, undefined, report);
        // Maya is online, so her payment arrives while that of Tomas waits. His device took the
        // report for paid through the app; afterwards it has to show it as marked as paid, with
        // one error for the command that came too late.
        maya.actions.payMoneyRequest(ELSEWHERE, undefined, report);
        await world.settle();
        await tomas.goOnline();
        await world.settle();
        expect(listPayments(report.reportID)).toMatchObject([{paymentType: ELSEWHERE}]);
        expect(readReport(tomas, report.reportID)).toMatchObject(REPORT_STATE.MARKED_AS_PAID);
        expect(findErrors(await tomas.readRecords())).toHaveLength(1);
    });

    test('a payment whose answer is lost is sent again and counts once', async () => {
        const maya = await world.signIn('maya');
        const report = await prepareReport(world, maya, 'approved');
        // With `after`, the server carries the command out and only the answer is lost. The device
        // can't tell that from a failed request and sends it again; one payment and no error show
        // that the repeat passed as a success.
        await world.order({do: 'drop', command: 'PayMoneyRequest', when: 'after', times: 1});
        maya.actions.payMoneyRequest(VBBA, undefined, report);
        await world.settle();
        expect(listPayments(report.reportID)).toHaveLength(1);
        expect(findErrors(await maya.readRecords())).toEqual([]);
    });

    test('a payment that is tried again takes the error of the first try along', async () => {
        const maya = await world.signIn('maya');
        const report = await prepareReport(world, maya, 'approved');
        // Only the first try is refused. The report has to fall back to approved with one error,
        // since the second try starts from there. Once that succeeds, neither the error nor a
        // difference from the server may remain.
        await world.refuse(WRITE_COMMANDS.PAY_MONEY_REQUEST);
        maya.actions.payMoneyRequest(VBBA, undefined, report);
        await world.settle();
        expect(readReport(maya, report.reportID)).toMatchObject(REPORT_STATE.APPROVED);
        expect(findErrors(await maya.readRecords())).toHaveLength(1);
        maya.actions.payMoneyRequest(VBBA, undefined, report);
        await world.settle();
        expect(listPayments(report.reportID)).toHaveLength(1);
        expect(findErrors(await maya.readRecords())).toEqual([]);
        expect(await maya.findDifferencesFromServer(report.reportID)).toEqual([]);
    });

    test('an invoice is paid once, by its receiver and as an invoice', async () => {
        const leo = await world.signIn('leo');
        const invoice = await prepareInvoice(world, leo);
        const {reportID} = invoice.invoiceReport;
        const sender = await connect(world, 'maya');
        // A function, so that each command gets a `reportActionID` of its own. With a shared one,
        // a command could be passed over as a repeat, and that nothing was paid would prove
        // little.
        const payment = () => ({reportID, iouReportID: reportID, reportActionID: createID(), paymentMethodType: ELSEWHERE});
        await sender.send('PayInvoice', payment());
        await sender.send('PayMoneyRequest', payment());
        expect(listPayments(reportID)).toEqual([]);
        leo.actions.payInvoice({...invoice, paymentMethodType: ELSEWHERE, payAsBusiness: true});
        leo.actions.payInvoice({...invoice, paymentMethodType: ELSEWHERE, payAsBusiness: true});
        await world.settle();
        await (await connect(world, 'leo')).send('PayInvoice', payment());
        expect(listPayments(reportID)).toMatchObject([{amount: 90000, payAsBusiness: true}]);
        // Paying as a business gives Leo a workspace, which becomes the receiver of the invoice.
        // That `others` is empty shows that the repeated payment didn't make a second one.
        const [policyID, ...others] = world.server.services.store.listPoliciesOf(leo.accountID);
        expect(others).toEqual([]);
        expect(readReport(leo, invoice.chatReport.reportID).invoiceReceiver).toEqual({
            type: CONST.REPORT.INVOICE_RECEIVER_TYPE.BUSINESS,
            policyID,
            // The sender can't look it up.
            policyName: world.server.services.store.getPolicy(policyID ?? '')?.name,
        });
    });
});

test('no other amount is paid than the one that was shown', async () => {
    const maya = await world.signIn('maya');
    const debt = await prepareDebt(world, maya, 'leo');
    await maya.goOffline();
    // The payment is meant for the 4000 on Maya's screen. Leo's 100000 raise the debt to 104000
    // before it arrives, so it is dropped, neither paid in part nor for the new sum, and the
    // report stays submitted.
    maya.actions.payMoneyRequest(ELSEWHERE, undefined, debt);
    spend(await world.signIn('leo'), debt, {amount: 100_000});
    await world.settle();
    await maya.goOnline();
    await world.settle();
    expect(listPayments(debt.reportID)).toEqual([]);
    expect(readReport(maya, debt.reportID)).toMatchObject({...REPORT_STATE.SUBMITTED, total: 104_000});
});

test('a payment through the app can be cancelled on its day only, one that was made elsewhere at any time', async () => {
    const maya = await world.signIn('maya');
    const [inApp, elsewhere] = [await prepareReport(world, maya, 'approved'), await prepareReport(world, maya, 'paid')];
    maya.actions.payMoneyRequest(VBBA, undefined, inApp);
    await world.settle();
    // A full day leads to the next date, whatever the time was. The cancelling then goes straight
    // to the server, so its rule is tested and not that of the app: the payment through the app
    // stands, the other report falls back to approved.
    await world.order({do: 'moveClock', milliseconds: 24 * 60 * 60 * 1000});
    const admin = await connect(world, 'maya');
    for (const {reportID} of [inApp, elsewhere]) {
        await admin.send('CancelPayment', {iouReportID: reportID, reportActionID: createID()});
    }
    expect([onServer(inApp.reportID), onServer(elsewhere.reportID)]).toMatchObject([REPORT_STATE.PAID_IN_APP, REPORT_STATE.APPROVED]);
});

describe('a chain of two approvers', () => {
    // The flag sits on the chat, not on the report, and differs from device to device. A chat
    // without it counts as not awaited.
    const isAwaited = (device: Device, chatID = '') => !!readReport(device, chatID).hasOutstandingChildRequest;

    test('each acts in turn and once, approving pays nothing, and every device follows', async () => {
        const leo = await world.signIn('leo');
        const [maya, tomas, priya] = [await world.signIn('maya'), await world.signIn('tomas'), await world.signIn('priya')];
        const report = await prepareReport(world, leo, 'submitted', {workspace: TWO_APPROVERS});
        const {reportID, chatReportID = ''} = report;
        await maya.loadData();
        await Promise.all([maya, priya].map((device) => device.openReport(reportID)));
        leo.actions.approveMoneyRequest(report);
        // The second press mustn't count as the next approval. Leo's step hands the report to
        // Maya, and it still has to be with her, submitted.
        leo.actions.approveMoneyRequest(report);
        await world.settle();
        expect(readReport(priya, reportID)).toMatchObject({...REPORT_STATE.SUBMITTED, managerID: maya.accountID});
        expect(isAwaited(maya, chatReportID)).toBe(true);

        // The last approval only passes the turn on: nothing is paid yet, and the chat is now
        // flagged for Tomas. He and Maya act with the object that was prepared on Leo's device, so
        // its state is out of date by then.
        maya.actions.approveMoneyRequest(report);
        await world.settle();
        expect(listPayments(reportID)).toEqual([]);
        expect(isAwaited(tomas, chatReportID)).toBe(true);

        tomas.actions.payMoneyRequest(ELSEWHERE, undefined, report);
        await world.settle();
        expect(isAwaited(tomas, chatReportID)).toBe(false);
        for (const device of [leo, maya, tomas, priya]) {
            expect(await device.findDifferencesFromServer(reportID)).toEqual([]);
            expect(findErrors(await device.readRecords())).toEqual([]);
        }
    });

    test('an admin who takes over approves for all, and an approver cannot cut the chain short', async () => {
        const tomas = await world.signIn('tomas');
        const onLowerPlan = await prepareReport(world, tomas, 'submitted');
        // Tomas, an admin, is stopped by the plan of the first workspace. On the corporate one the
        // plan allows it, and Leo is stopped because he is only an approver.
        const choose = async (login: string, {reportID}: Report) =>
            (await connect(world, login)).send('AddReportApprover', {reportID, reportActionID: createID(), newApproverEmail: 'leo@example.com'});
        expect(await choose('tomas', onLowerPlan)).toMatchObject({jsonCode: 403, message: expect.stringContaining('plan')});

        const report = await prepareReport(world, tomas, 'submitted', {workspace: {...TWO_APPROVERS, type: CONST.POLICY.TYPE.CORPORATE}});
        const {reportID} = report;
        expect(await choose('leo', report)).toMatchObject({jsonCode: 403, message: expect.stringContaining('not for you')});
        tomas.actions.assignReportToMe(report);
        tomas.actions.approveMoneyRequest(report);
        // Read before `settle`, this is what the device worked out by itself. The server has to
        // reach the same state, with Tomas as the manager, so nobody else in the chain is left to
        // approve.
        expect(readReport(tomas, reportID)).toMatchObject(REPORT_STATE.APPROVED);
        await world.settle();
        expect(onServer(reportID)).toMatchObject({...REPORT_STATE.APPROVED, managerID: tomas.accountID});
    });
});

describe('moving and deleting', () => {
    test('a report that leaves a workspace is gone for the admins there', async () => {
        const [maya, tomas, priya] = [await world.signIn('maya'), await world.signIn('tomas'), await world.signIn('priya')];
        const report = await prepareReport(world, tomas, 'submitted');
        await priya.openReport(report.reportID);
        tomas.actions.changeReportPolicyAndInviteSubmitter(report, await prepareSecondWorkspace(world, tomas));
        await world.settle();
        const {reportID, chatReportID = ''} = readReport(priya, report.reportID);
        // Maya is an admin of the workspace that the report has left. Her record has to go, and a
        // direct request gets 404, as if there were no such report, rather than 403.
        expect(maya.app.Korund.get(memberKey(REPORT, reportID))).toBeUndefined();
        expect((await (await connect(world, 'maya')).send('OpenReport', {reportID})).jsonCode).toBe(404);
        for (const device of [tomas, priya]) {
            expect(await device.findDifferencesFromServer(reportID, chatReportID)).toEqual([]);
        }
    });

    test('a report that brings its owner in goes to the chat that a colleague has made for them meanwhile', async () => {
        const [tomas, atHome, priya] = [await world.signIn('tomas'), await world.signIn('tomas'), await world.signIn('priya')];
        const report = await prepareReport(world, tomas, 'submitted');
        const policy = await prepareSecondWorkspace(world, tomas);
        await world.settle();
        const listChats = () => Object.keys(tomas.app.Korund.getAll(REPORT));
        const listPreviews = () => Object.keys(tomas.app.Korund.getAll(KORUNDKEYS.COLLECTION.REPORT_ACTIONS));
        await tomas.goOffline();
        const [chatsBefore, previewsBefore] = [listChats(), listPreviews()];
        tomas.actions.changeReportPolicyAndInviteSubmitter(report, policy);
        const madeHere = [...listChats().filter((key) => !chatsBefore.includes(key)), ...listPreviews().filter((key) => !previewsBefore.includes(key))];
        // Offline, the move makes up one chat and one set of actions under ids of its own.
        // Meanwhile `atHome`, a second device of Tomas, has a chat for Priya made on the server.
        // The report has to land there, and the two keys have to vanish.
        expect(madeHere).toHaveLength(2);
        const other = await prepareReport(world, priya, 'open');
        atHome.actions.changeReportPolicyAndInviteSubmitter(other, readWorkspace(atHome, policy.id));
        await world.settle();
        await tomas.goOnline();
        await world.settle();
        const {chatReportID = '', reportID} = readReport(tomas, report.reportID);
        expect(chatReportID).toBe(onServer(reportID)?.chatReportID);
        await waitUntil('the chat that was made here has gone', () => ![...listChats(), ...listPreviews()].some((key) => madeHere.includes(key)));
        expect(await tomas.findDifferencesFromServer(reportID, chatReportID)).toEqual([]);
    });

    test('a debt keeps its amount in a workspace, where what the payer has laid out is a credit', async () => {
        const maya = await world.signIn('maya');
        const debt = await prepareDebt(world, maya, 'priya');
        // The debt is 4000 and Maya has laid out 1500 herself, so 2500 is to be paid. Costs in an
        // expense report are stored negative; hers stays at +1500 and so counts against them.
        const own = spend(maya, debt, {amount: 1500});
        const studio = readWorkspace(maya, world.findExpenseChat(maya).policyID);
        expect(maya.actions.moveIOUReportToPolicy(debt.reportID, studio)).toBeUndefined();
        expect(maya.actions.moveIOUReportToPolicyAndInviteSubmitter(debt.reportID, studio)).toBeUndefined();
        maya.actions.moveIOUReportToPolicy(debt.reportID, studio, true);
        maya.actions.payMoneyRequest(VBBA, undefined, debt);
        await world.settle();
        expect(listPayments(debt.reportID)).toMatchObject([{amount: 2500}]);
        expect(maya.app.Korund.get(memberKey(TRANSACTION, own.transactionID))?.amount).toBe(1500);
        expect(await maya.findDifferencesFromServer(debt.reportID, debt.chatReportID ?? '')).toEqual([]);
    });

    test('a deleted report takes its expenses along, for its approver too', async () => {
        const [maya, priya] = [await world.signIn('maya'), await world.signIn('priya')];
        // Taken before the report exists. Equal keys at the end mean that none of its expenses is
        // left with Maya, who may not delete the report herself and gets 403.
        const before = Object.keys(maya.app.Korund.getAll(TRANSACTION));
        const {reportID, chatReportID = ''} = await prepareReport(world, priya, 'submitted');
        expect((await (await connect(world, 'maya')).send('DeleteAppReport', {reportID})).jsonCode).toBe(403);
        priya.actions.deleteAppReport(reportID);
        await world.settle();
        expect(onServer(reportID)).toBeUndefined();
        expect(Object.keys(maya.app.Korund.getAll(TRANSACTION))).toEqual(before);
        await priya.openReport(chatReportID);
        expect(await priya.findDifferencesFromServer(chatReportID)).toEqual([]);
    });
});

test.each([undefined, WRITE_COMMANDS.CREATE_WORKSPACE])('a debt is paid as a business that is made for it, or stays a debt (refused: %s)', async (refused) => {
    const priya = await world.signIn('priya');
    const debt = await prepareDebt(world, priya, 'leo');
    await (refused && world.refuse(refused));
    const {policyID, workspaceChatReportID, reportPreviewReportActionID} = priya.actions.createWorkspaceFromIOUPayment(debt) ?? {};
    const moved = {type: 'expense', total: -4000, policyID, chatReportID: workspaceChatReportID, parentReportActionID: reportPreviewReportActionID};
    // Read before `settle`, so the move has to show before the server has answered. It also keeps
    // the state and the manager that the answer must confirm.
    const shown = readReport(priya, debt.reportID);
    expect(shown).toMatchObject(moved);
    expect(priya.actions.createWorkspaceFromIOUPayment(debt)).toBeUndefined();
    await world.settle();
    const {stateNum, statusNum, managerID} = shown;
    // 4000 turns into -4000 when the debt becomes an expense report. If the workspace is refused,
    // the type, the sign and the chat all have to go back, for Leo as well as for Priya.
    const expected = refused ? {type: 'iou', total: 4000, chatReportID: debt.chatReportID} : {...moved, stateNum, statusNum, managerID};
    expect([readReport(priya, debt.reportID), readReport(await world.signIn('leo'), debt.reportID)]).toMatchObject([expected, expected]);
    // The same old object serves both outcomes: whether the report has moved or is a debt again,
    // it ends as reimbursed.
    priya.actions.payMoneyRequest(CONST.IOU.PAYMENT_TYPE.ELSEWHERE, undefined, debt);
    await world.settle();
    expect(world.server.services.store.getReport(debt.reportID)?.statusNum).toBe(CONST.REPORT.STATUS_NUM.REIMBURSED);
});
