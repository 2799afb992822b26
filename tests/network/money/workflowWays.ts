/*
 * Builds the table of ways to take a report further: submit, approve, pay, cancel, retract, move,
 * export and so on. Each row names the command it expects, who acts, how to get everything ready
 * and what must show at once, and it lists the errors that a refusal leaves behind. The work
 * before the action happens in prepare, which returns the action itself as a function, so a test
 * can go offline between the two. The expected numbers follow from the amounts that the
 * preparations in workflowActions spend.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {REPORT_STATE} from '@/libs/model/ReportUtils/facts/steps';
import type {Report} from '@/types';
import type {Confirmation} from './testConfirmations';
import {
    type Device,
    NO_APPROVALS,
    prepareDebt,
    prepareInvoice,
    prepareReport,
    prepareSecondWorkspace,
    readWorkspace,
    TWO_APPROVERS,
    type World,
} from './workflowActions';

const {APPROVED, CLOSED, MARKED_AS_PAID, OPEN, PAID_IN_APP, SUBMITTED} = REPORT_STATE;
const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;
/**
 * Account numbers, as managerID, ownerAccountID and the next step's actor hold them; logins are
 * written out where an action needs one.
 */
const [MAYA, TOMAS, PRIYA, LEO] = [101, 102, 103, 104];

/**
 * A place in the device's records with # for each ID: the report's in the collection key, then the
 * report action's.
 */
const STEP_ERROR = 'reportActions_#.#.errors';
const UPPER_PLAN = {type: CONST.POLICY.TYPE.CORPORATE};
/**
 * An empty config is all that the export rows set up for the connection.
 */
const WITH_XERO = {connections: {xero: {config: {}}}};

type Way = Confirmation<Device['actions']> & {errors?: string[]; stays?: string[]};

/**
 * Matches the next step by who has to act and by its message, and leaves its other fields open.
 * The rows for waitingToPay pass -1 where the others pass a person's account number.
 */
const waitsFor = (actorAccountID: number, messageKey: string) => ({nextStep: expect.objectContaining({actorAccountID, messageKey})});

/** Every way to take a report further, with what it must show and which errors its refusal leaves. Both tables are made of these. */
export function listWorkflowWays(world: World): Way[] {
    // What prepareReport takes after world and device, namely the stage and the options. Taken
    // from its signature, so a change there reaches the rows by itself.
    type Preparation = Parameters<typeof prepareReport> extends [unknown, unknown, ...infer Rest] ? Rest : never;
    // Turns an action on a report into a prepare function. The report is made and read while the
    // device is online; the action runs only when the returned function is called, after the
    // device has gone offline. Calling act any earlier would leave nothing waiting in the queue
    // for testConfirmations to find.
    const on =
        (act: (actions: Device['actions'], report: Report) => unknown, ...preparation: Preparation) =>
        async (device: Device) => {
            const report = await prepareReport(world, device, ...preparation);
            return () => act(device.actions, report);
        };
    // Moves an approved report to a new workspace of the device's person. Whether Priya, who
    // submitted it, is a member there decides the action: with her in it a plain move will do,
    // without her the move has to invite her as well.
    const moveReport = (isMember: boolean) => async (device: Device) => {
        const report = await prepareReport(world, device, 'approved');
        const policy = await prepareSecondWorkspace(world, device, isMember);
        return () => (isMember ? device.actions.changeReportPolicy : device.actions.changeReportPolicyAndInviteSubmitter)(report, policy);
    };
    // The workspace behind the person's own expense chat, read from the device at the moment of
    // the call.
    const readStudio = (device: Device) => readWorkspace(device, world.findExpenseChat(device).policyID);
    // Moving with an invitation can fail in two places: at the step in the report, and at the new
    // member's entry in the workspace.
    const invitationErrors = (login: string) => [STEP_ERROR, `policy_#.employeeList.${login}.errors`];
    // Rows without "by" are Maya's. A plain array under shows must match in length, so one entry
    // under reports means that exactly one report changes; arrayContaining allows more of them, in
    // whatever order. A kind that a row leaves out, such as expenses, is not checked at this
    // point, though the later comparison with the confirmed state still covers it. Splitting off
    // the held taxi turns -4750 into -1750 on one report and -3000 on the other.
    const ways: Way[] = [
        {
            command: WRITE_COMMANDS.SUBMIT_REPORT,
            by: 'priya',
            prepare: on((actions, report) => actions.submitReport(report), 'open'),
            shows: {reports: [{...SUBMITTED, managerID: MAYA, total: -4750, ...waitsFor(MAYA, 'waitingToApprove')}]},
        },
        {
            command: WRITE_COMMANDS.SUBMIT_REPORT,
            what: 'by an admin, where nobody approves',
            by: 'tomas',
            prepare: on((actions, report) => actions.submitReport(report), 'open', {workspace: NO_APPROVALS}),
            shows: {reports: [{...CLOSED, ...waitsFor(-1, 'waitingToPay')}]},
        },
        {
            command: WRITE_COMMANDS.APPROVE_MONEY_REQUEST,
            prepare: on((actions, report) => actions.approveMoneyRequest(report), 'submitted'),
            shows: {reports: [{...APPROVED, managerID: MAYA, ...waitsFor(-1, 'waitingToPay')}]},
        },
        {
            command: WRITE_COMMANDS.APPROVE_MONEY_REQUEST,
            what: 'overruling a hold',
            prepare: on((actions, report) => actions.approveMoneyRequest(report), 'submitted', {isTaxiHeld: true}),
            shows: {reports: [{...APPROVED, total: -4750, unheldTotal: -4750}], expenses: [{isHeld: false, violations: []}]},
        },
        {
            command: WRITE_COMMANDS.APPROVE_MONEY_REQUEST,
            what: 'without the held expense, by a first approver outside the chat',
            by: 'leo',
            prepare: on((actions, report) => actions.approveMoneyRequest(report, undefined, false), 'submitted', {workspace: TWO_APPROVERS, isTaxiHeld: true}),
            shows: {
                reports: expect.arrayContaining([
                    expect.objectContaining({...SUBMITTED, managerID: MAYA, total: -1750, nonReimbursableTotal: -500, transactionCount: 2}),
                    expect.objectContaining({...SUBMITTED, managerID: LEO, total: -3000, unheldTotal: 0, transactionCount: 1}),
                ]),
                expenses: [{merchant: 'Taxi', isHeld: true}],
            },
        },
        {
            command: WRITE_COMMANDS.PAY_MONEY_REQUEST,
            what: 'by an admin who has not approved',
            by: 'tomas',
            // The workspace gets its account inside prepare, so this happens in the running test
            // and not while the table is built. What "on" returns is itself a prepare function,
            // hence the second call with the device.
            prepare: (device) => {
                world.giveStudioAccount();
                return on((actions, report) => actions.payMoneyRequest(VBBA, undefined, report), 'approved')(device);
            },
            shows: {reports: [{...PAID_IN_APP, managerID: MAYA}]},
        },
        {
            command: WRITE_COMMANDS.PAY_MONEY_REQUEST,
            what: 'without the held expense',
            prepare: on((actions, report) => actions.payMoneyRequest(ELSEWHERE, undefined, report, undefined, undefined, false), 'submitted', {
                workspace: NO_APPROVALS,
                isTaxiHeld: true,
            }),
            shows: {
                reports: expect.arrayContaining([
                    expect.objectContaining({...MARKED_AS_PAID, total: -1750}),
                    expect.objectContaining({...CLOSED, total: -3000}),
                ]),
            },
        },
        {
            command: WRITE_COMMANDS.PAY_MONEY_REQUEST_WITH_WALLET,
            // Maya owes Leo $40 here. The debt is settled and read before she pays, so the payment
            // is the one thing that waits offline.
            prepare: async (device) => {
                const debt = await prepareDebt(world, device, 'leo');
                return () => device.actions.payMoneyRequest(LEDGERRA, undefined, debt);
            },
            shows: {reports: [PAID_IN_APP]},
        },
        ...[false, true].map(
            (payAsBusiness): Way => ({
                command: WRITE_COMMANDS.PAY_INVOICE,
                what: payAsBusiness ? 'as a new business' : 'as a person',
                by: 'leo',
                // The invoice of $900 shows as -90000 in both cases. Paying as a business also
                // brings a workspace into being, so a refusal leaves an error on that workspace
                // besides the one at the step.
                prepare: async (device) => {
                    const invoice = await prepareInvoice(world, device);
                    return () => device.actions.payInvoice({...invoice, paymentMethodType: ELSEWHERE, payAsBusiness});
                },
                shows: {reports: [{...MARKED_AS_PAID, total: -90000}]},
                errors: payAsBusiness ? [STEP_ERROR, 'policy_#.errors'] : [STEP_ERROR],
            }),
        ),
        {
            command: WRITE_COMMANDS.CANCEL_PAYMENT,
            prepare: on((actions, report) => actions.cancelPayment(report), 'paid'),
            shows: {reports: [{...APPROVED, ...waitsFor(-1, 'waitingToPay')}]},
        },
        {
            command: WRITE_COMMANDS.CANCEL_PAYMENT,
            what: 'of a report that was approved and paid in another workspace',
            by: 'tomas',
            // The move has settled before the payment is cancelled, so only the cancelling is
            // tested. Unlike in the row above, the report falls back to SUBMITTED and not to
            // APPROVED: the approval was given in the first workspace, and in this one Tomas, who
            // created it, has yet to approve.
            prepare: async (device) => {
                const report = await prepareReport(world, device, 'paid');
                device.actions.changeReportPolicy(report, await prepareSecondWorkspace(world, device, true));
                await world.settle();
                return () => device.actions.cancelPayment(report);
            },
            shows: {reports: [{...SUBMITTED, managerID: TOMAS, ...waitsFor(TOMAS, 'waitingToApprove')}]},
        },
        {
            command: WRITE_COMMANDS.UNAPPROVE_EXPENSE_REPORT,
            by: 'tomas',
            prepare: on((actions, report) => actions.unapproveExpenseReport(report), 'approved'),
            shows: {reports: [{...SUBMITTED, ...waitsFor(MAYA, 'waitingToApprove')}]},
        },
        {
            command: WRITE_COMMANDS.RETRACT_REPORT,
            what: 'which the schedule then leaves alone',
            by: 'priya',
            prepare: on((actions, report) => actions.retractReport(report), 'submitted', {workspace: {harvesting: {enabled: true}}}),
            shows: {reports: [{...OPEN, ...waitsFor(PRIYA, 'waitingToSubmit')}]},
        },
        {
            command: WRITE_COMMANDS.REOPEN_REPORT,
            prepare: on((actions, report) => actions.reopenReport(report), 'submitted', {workspace: NO_APPROVALS}),
            shows: {reports: [{...OPEN, ...waitsFor(PRIYA, 'waitingToSubmit')}]},
        },
        {
            command: WRITE_COMMANDS.ADD_REPORT_APPROVER,
            prepare: on((actions, report) => actions.addReportApprover(report, 'tomas@example.com', TOMAS), 'submitted', {workspace: UPPER_PLAN}),
            shows: {reports: [{...SUBMITTED, managerID: TOMAS, ...waitsFor(TOMAS, 'waitingToApprove')}]},
        },
        {
            command: WRITE_COMMANDS.ASSIGN_REPORT_TO_ME,
            by: 'tomas',
            prepare: on((actions, report) => actions.assignReportToMe(report), 'submitted'),
            shows: {reports: [{managerID: TOMAS}]},
        },
        {
            command: WRITE_COMMANDS.CREATE_APP_REPORT,
            by: 'priya',
            // There is nothing to make ready, so prepare returns the action at once, and the
            // workspace is read offline from what the device already has. The new report has a
            // total of 0 and Maya as its manager from the start. STEP_ERROR stands twice among the
            // errors because two report actions carry one, and their places look alike once the
            // IDs are #.
            prepare: (device) => () => device.actions.createNewReport({accountID: PRIYA}, readStudio(device)),
            shows: {reports: [{...OPEN, total: 0, managerID: MAYA, ...waitsFor(PRIYA, 'waitingToAddExpenses')}]},
            errors: ['report_#.errorFields.createReport', STEP_ERROR, STEP_ERROR],
        },
        {command: WRITE_COMMANDS.DELETE_APP_REPORT, by: 'priya', prepare: on((actions, report) => actions.deleteAppReport(report.reportID), 'open')},
        {
            command: WRITE_COMMANDS.CHANGE_REPORT_POLICY,
            what: 'whose approval does not go along',
            by: 'tomas',
            prepare: moveReport(true),
            shows: {reports: [{managerID: TOMAS, total: -4750}]},
        },
        {
            command: WRITE_COMMANDS.CHANGE_REPORT_POLICY_AND_INVITE_SUBMITTER,
            by: 'tomas',
            prepare: moveReport(false),
            errors: invitationErrors('priya@example.com'),
            shows: {reports: [{managerID: TOMAS}]},
        },
        {
            command: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY,
            what: 'by the admin who owes',
            // Maya owes Priya $40 and moves the debt into the workspace herself. It becomes
            // Priya's expense report, the 4000 that was entered shows as -4000 on report and
            // expense, and it counts as approved at once.
            prepare: async (device) => {
                const {reportID} = await prepareDebt(world, device, 'priya');
                return () => device.actions.moveIOUReportToPolicy(reportID, readStudio(device));
            },
            shows: {reports: [{...APPROVED, type: 'expense', total: -4000, ownerAccountID: PRIYA}], expenses: [{amount: -4000}]},
        },
        {
            command: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_EXISTING_POLICY,
            what: 'by the one who is owed',
            by: 'priya',
            // The same debt, moved by Priya. It is prepared on Maya's device, because prepareDebt
            // makes the device's person the one who owes; Priya needs just the ID. Her move does
            // not approve anything, so the report waits for Maya.
            prepare: async (device) => {
                const {reportID} = await prepareDebt(world, await world.signIn('maya'), 'priya');
                return () => device.actions.moveIOUReportToPolicy(reportID, readStudio(device));
            },
            shows: {reports: [{...SUBMITTED, total: -4000, ...waitsFor(MAYA, 'waitingToApprove')}]},
        },
        {
            command: WRITE_COMMANDS.MOVE_IOU_REPORT_TO_POLICY_AND_INVITE_SUBMITTER,
            // Leo has to be invited along with the move, so a refusal also leaves an error at his
            // entry in the employee list.
            prepare: async (device) => {
                const {reportID} = await prepareDebt(world, device, 'leo');
                return () => device.actions.moveIOUReportToPolicyAndInviteSubmitter(reportID, readStudio(device));
            },
            shows: {reports: [{...APPROVED, type: 'expense', ownerAccountID: LEO}]},
            errors: invitationErrors('leo@example.com'),
        },
        {
            command: WRITE_COMMANDS.REPORT_EXPORT,
            prepare: on((actions, {reportID}) => actions.exportToIntegration(reportID, 'xero'), 'approved', {workspace: WITH_XERO}),
        },
        {
            command: WRITE_COMMANDS.MARK_AS_EXPORTED,
            prepare: on((actions, {reportID}) => actions.markAsManuallyExported(reportID, 'xero'), 'paid', {workspace: WITH_XERO}),
        },
    ];
    // A refusal leaves one error at the step unless the row says otherwise. The row is spread
    // last, so its own list replaces this one and is not added to it; a row with more errors must
    // therefore repeat STEP_ERROR.
    return ways.map((way) => ({errors: [STEP_ERROR], ...way}));
}
