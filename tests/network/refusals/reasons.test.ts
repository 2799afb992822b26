/*
 * Checks the reason that a person reads when their offline change comes too late. Two people have
 * the same report; the slow one acts offline, the quick one acts online, and the server hears the
 * quick one first. When the slow device is back online, the texts of its errors must be exactly
 * one reason. The table covers edits, approvals and payments that cross, and the last test adds a
 * workspace with two approvers.
 */
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import type {Report} from '@/types';
import {type Device, loadWorkflowActions, prepareReport, type Stage, TWO_APPROVERS} from '../money/workflowActions';
import {setUpTestWorld} from '../testWorld';

// Somebody acts offline on what they see, and another is quicker. They are told what has happened, not that something went wrong.

const world = setUpTestWorld(loadWorkflowActions);
const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;

/** The texts of all errors that a device shows, each once. */
function listErrorTexts(value: unknown, isError = false): string[] {
    // Once inside `errors` or `errorFields`, `isError` stays true all the way down, however deep
    // the text lies. So `{errors: {1: 'refusals.gone'}}` gives 'refusals.gone', while a string
    // elsewhere in a record gives nothing.
    const texts = Object.entries(isRecord(value) ? value : {}).flatMap(([field, inner]) =>
        isError && typeof inner === 'string' ? inner : listErrorTexts(inner, isError || field === 'errors' || field === 'errorFields'),
    );
    return [...new Set(texts)];
}

function editAmount({actions}: Device, {reportID}: Report): void {
    // The ID comes from the server's store, so it doesn't matter which device makes the edit.
    const [transactionID = ''] = world.server.services.store.listTransactionsOfReport(reportID);
    actions.updateMoneyRequestAmountAndCurrency({transactionID, amount: 9900, currency: 'USD'});
}

/** The total stays as it was. */
function claimBack({actions}: Device, {reportID}: Report): void {
    const {store} = world.server.services;
    // Picks an expense that is explicitly not reimbursable; one without the field is passed over.
    // Making it repayable raises what is owed, not the total.
    const [own = ''] = store.listTransactionsOfReport(reportID).filter((transactionID) => store.getTransaction(transactionID)?.reimbursable === false);
    actions.updateMoneyRequestReimbursable(own, store.findActionOfExpense(own)?.action.childReportID, true);
}

const approve = ({actions}: Device, report: Report) => actions.approveMoneyRequest(report);
const pay = ({actions}: Device, report: Report) => actions.payMoneyRequest(ELSEWHERE, undefined, report);

/**
 * Slow and quick acts share this shape, so `pay` can stand on both sides of one row.
 */
type Act = (device: Device, report: Report) => unknown;

test.each<[what: string, stage: Stage, slow: string, act: Act, quick: string, meanwhile: Act, reason: string]>([
    ['an amount is edited while the report is approved', 'submitted', 'priya', editAmount, 'maya', approve, 'refusals.reportApproved'],
    ['two people pay at once', 'approved', 'tomas', pay, 'maya', pay, 'refusals.reportPaid'],
    ['a report is approved while its amount changes', 'submitted', 'maya', approve, 'priya', editAmount, 'refusals.amountChanged'],
    ['a report is approved while more of it becomes repayable', 'submitted', 'maya', approve, 'priya', claimBack, 'refusals.moreToRepay'],
    [
        'a report is approved while it is taken back',
        'submitted',
        'maya',
        approve,
        'priya',
        ({actions}, report) => actions.retractReport(report),
        'refusals.reportOpen',
    ],
    [
        'an amount is edited while the report is deleted',
        'open',
        'tomas',
        editAmount,
        'priya',
        ({actions}, {reportID}) => actions.deleteAppReport(reportID),
        'refusals.gone',
    ],
])('%s', async (_what, stage, slowName, act, quickName, meanwhile, reason) => {
    // The roles depend on the row: Priya is the slow one who edits in the first, and the quick one
    // in the third.
    const [slow, quick] = [await world.signIn(slowName), await world.signIn(quickName)];
    const report = await prepareReport(world, slow, stage);
    // The quick device needs the report before it can act on it.
    await quick.openReport(report.reportID);
    // Going offline must come before the act, or the slow change would reach the server first and
    // succeed.
    await slow.goOffline();
    act(slow, report);
    meanwhile(quick, report);
    // The quick change has to be through before the slow device reconnects, because the order of
    // arrival decides who is refused.
    await world.settle();
    await slow.goOnline();
    await world.settle();
    // The whole list is compared, so a general error beside the reason would fail the test too.
    expect(listErrorTexts(await slow.readRecords())).toEqual([reason]);
});

test('an amount is edited while the first of two approvers passes the report on', async () => {
    const [priya, leo] = [await world.signIn('priya'), await world.signIn('leo')];
    // With two approvers, Leo's approval passes the report on instead of finishing it. The reason
    // is therefore `reportForwarded`, where the table expects `reportApproved` for the same edit.
    const report = await prepareReport(world, priya, 'submitted', {workspace: TWO_APPROVERS});
    await leo.openReport(report.reportID);
    await priya.goOffline();
    editAmount(priya, report);
    approve(leo, report);
    await world.settle();
    await priya.goOnline();
    await world.settle();
    expect(listErrorTexts(await priya.readRecords())).toEqual(['refusals.reportForwarded']);
});
