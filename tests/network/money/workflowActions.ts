/*
 * Prepares the reports, debts, workspaces and invoices that the workflow tests start from. Each
 * preparation signs in whoever has to act, runs the actions or sends a command, settles the world
 * so that the server has answered, and returns the records as the given device holds them. The
 * readers throw when a record is absent, so a preparation that went wrong ends there and not in a
 * later comparison. Amounts are in cents.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type MergeInput, memberKey} from '@/korund';
import type {Policy, Report} from '@/types';
import {TestClient} from '../../../server/testing';
import type {TestDevice} from '../TestDevice';
import type {TestWorld} from '../testWorld';
import {changeWorkspace, loadMoneyActions, spend} from './expenseActions';

// Reports in each state, made by the real actions. Priya spends, Maya approves, and Maya and Tomas are admins.

export const loadWorkflowActions = () => ({
    ...loadMoneyActions(),
    ...(require('@/libs/actions/ExpenseReport') as typeof import('@/libs/actions/ExpenseReport')),
    ...(require('@/libs/actions/Policy') as typeof import('@/libs/actions/Policy')),
});

type Actions = ReturnType<typeof loadWorkflowActions>;
export type World = TestWorld<Actions>;
export type Device = TestDevice<Actions>;

const {POLICY, REPORT} = KORUNDKEYS.COLLECTION;
const {ELSEWHERE} = CONST.IOU.PAYMENT_TYPE;
const LEO = 'leo@example.com';

/** Leo, who is no admin and not in Priya's chat, approves first and passes on to Maya. */
export const TWO_APPROVERS: MergeInput<Policy> = {
    approvalMode: CONST.POLICY.APPROVAL_MODE.ADVANCED,
    employeeList: {[LEO]: {email: LEO, role: CONST.POLICY.ROLE.USER, forwardsTo: 'maya@example.com'}, 'priya@example.com': {submitsTo: LEO}},
};

export const NO_APPROVALS: MergeInput<Policy> = {approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL};

/**
 * Throws instead of returning undefined, so callers can hand the result straight to an action.
 */
export function readReport({app}: Device, reportID: string): Report {
    const report = app.Korund.get(memberKey(REPORT, reportID));
    if (!report) {
        throw new Error(`The device has no report ${reportID}.`);
    }
    return report;
}

export function readWorkspace({app}: Device, policyID: string | undefined): Policy {
    const policy = app.Korund.get(memberKey(POLICY, policyID ?? ''));
    if (!policy) {
        throw new Error(`The device has no workspace ${policyID}.`);
    }
    return policy;
}

/** Speaks to the server past the app's own checks. */
export async function connect(world: World, name: string): Promise<TestClient> {
    const client = new TestClient(world.server.url);
    await client.signIn(`${name}@example.com`);
    return client;
}

/**
 * Each stage includes the ones before it: a paid report has been submitted by Priya and approved
 * by Maya on the way.
 */
export type Stage = 'open' | 'submitted' | 'approved' | 'paid';
type Options = {workspace?: MergeInput<Policy>; isTaxiHeld?: boolean};

/** Priya's report of $12.50 for lunch, $30 for a taxi and $5 that she doesn't get back, as this device has it once it has opened it. */
export async function prepareReport(world: World, device: Device, stage: Stage, {workspace, isTaxiHeld}: Options = {}): Promise<Report> {
    // The settings change before the report exists, so creating and submitting it already go by
    // them. Only Priya's device is handed to changeWorkspace, so the given one loads its data
    // again.
    if (workspace) {
        await changeWorkspace(world, [await world.signIn('priya')], workspace);
        await device.loadData();
    }
    const priya = await world.signIn('priya');
    const policy = readWorkspace(priya, world.findExpenseChat(priya).policyID);
    const empty = priya.actions.createNewReport({accountID: priya.accountID}, policy);
    const {reportID} = empty;
    // The three expenses make 1250 + 3000 + 500 = 4750 cents, which the report shows as a total of
    // -4750. With the taxi held, -1750 is left, of which -500 is not reimbursable.
    spend(priya, empty);
    const taxi = spend(priya, empty, {amount: 3000, merchant: 'Taxi'});
    spend(priya, empty, {amount: 500, merchant: 'Flowers', reimbursable: false});
    // The hold comes before submitting, so approvers get a report that already has a held expense.
    if (isTaxiHeld) {
        priya.actions.putOnHold(taxi.transactionID, 'Whose ride?', taxi.threadID);
    }
    if (stage !== 'open') {
        priya.actions.submitReport(empty);
    }
    await world.settle();
    // Maya joins after Priya's writes have settled, so the submitted report is on the server when
    // she approves. Her payment follows the approval without settling in between.
    if (stage === 'approved' || stage === 'paid') {
        const maya = await world.signIn('maya');
        maya.actions.approveMoneyRequest(empty);
        if (stage === 'paid') {
            maya.actions.payMoneyRequest(ELSEWHERE, undefined, empty);
        }
        await world.settle();
    }
    // The given device may belong to someone who took no part so far, so it opens the report
    // before reading it.
    await device.openReport(reportID);
    return readReport(device, reportID);
}

/** What this device's person owes Leo or Priya: $40. */
export async function prepareDebt(world: World, device: Device, creditorName: string): Promise<Report> {
    const creditor = await world.signIn(creditorName);
    // The creditor enters the expense in the chat of the two, which makes the device's person the
    // one who owes.
    const {reportID} = spend(creditor, world.findChat(creditor, device), {amount: 4000});
    await world.settle();
    await device.openReport(reportID);
    return readReport(device, reportID);
}

/** Another workspace of this device's person, alone in it unless Priya is let in. */
export async function prepareSecondWorkspace(world: World, device: Device, isPriyaMember = false): Promise<Policy> {
    const {policyID} = device.actions.createWorkspace({policyName: 'Annex'});
    if (isPriyaMember) {
        // Written straight to the app's queue, with the employees as a JSON string and not as an
        // array.
        device.app.api.write('AddMembersToWorkspace', {policyID, employees: JSON.stringify([{email: 'priya@example.com'}]), welcomeNote: ''});
    }
    await world.settle();
    return readWorkspace(device, policyID);
}

/** Maya's workspace asks Leo for $900. */
export async function prepareInvoice(world: World, leo: Device): Promise<{invoiceReport: Report; chatReport: Report}> {
    const maya = await world.signIn('maya');
    const senderWorkspaceID = await changeWorkspace(world, [maya], {areInvoicesEnabled: true});
    // The sender picks the IDs, so both reports can be read by them afterwards. A second call in
    // one test would send the same IDs again.
    const ids = {invoiceReportID: '9001', invoiceRoomReportID: '9002', transactionID: '9003', reportActionID: '9004', reportPreviewReportActionID: '9005'};
    const invoice = {amount: 90000, currency: 'USD', merchant: 'Logo', comment: '', date: '2026-01-15', receiverEmail: LEO};
    // Sent by a bare client as Maya. Leo's device, signed in beforehand, has to receive both
    // reports while the world settles, since nothing opens them here.
    await (await connect(world, 'maya')).send('SendInvoice', {...ids, ...invoice, senderWorkspaceID});
    await world.settle();
    return {invoiceReport: readReport(leo, ids.invoiceReportID), chatReport: readReport(leo, ids.invoiceRoomReportID)};
}
