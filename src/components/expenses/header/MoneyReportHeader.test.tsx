/*
 * Runs the header of an expense report through its steps: approving, submitting, paying,
 * reopening, deleting, exporting and the refusals of these. The tests share draw, which fills the
 * store, signs a person in, goes offline and renders the header inside the providers that its
 * dialogs need. After that they press buttons or merge new data into the store, and then look at
 * the text on the page, the queued commands or the navigation steps. Being offline keeps the
 * commands in the queue, where they can be compared.
 */
import {act, cleanup, fireEvent, screen, waitFor, within} from '@testing-library/react';
import {CONST} from '@/CONST';
import {HTMLEngineProvider} from '@/components/messages/HTMLEngineProvider';
import {DelegateNoAccessModalProvider} from '@/components/providers/DelegateNoAccessModalProvider';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {fetchReports} from '@/libs/actions/Report/openReport';
import {withDuplicates} from '@/libs/model/ViolationsUtils';
import {getReport} from '@/libs/records/reports';
import type {DelegateRole, Policy, Report, ReportAction} from '@/types';
import {ADA, anAction, anExpense, anExpenseAction, anExpenseChat, anExpenseReport, MAYA, type Person, STATE, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {aPayingWorkspace, listQueuedCommands} from '../../../../tests/setup/payers';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {MoneyReportHeader} from './MoneyReportHeader';

// Wraps the real fetchReports in a mock that still calls it. Tests behave as usual unless one
// replaces a call, as the test of the early approval does. The rest of the module stays real.
jest.mock('@/libs/actions/Report/openReport', () => {
    const actual = jest.requireActual<{fetchReports: typeof fetchReports}>('@/libs/actions/Report/openReport');
    return {...actual, fetchReports: jest.fn(actual.fetchReports)};
});

/**
 * The ID comes from the builder's defaults. draw builds its report with the same builder, so
 * Header and the store keys below find it as long as the fields do not replace reportID.
 */
const {reportID} = anExpenseReport();
const EXPORTED = anAction(CONST.REPORT.ACTIONS.TYPE.EXPORTED_TO_INTEGRATION, {label: 'Xero', markedManually: true}, {reportActionID: '90'});
/**
 * ADA is the manager of the submitted report, which makes the approval her step.
 */
const WAITS_FOR_ADA = {...STATE.submitted, managerID: ADA.accountID};

function Header() {
    // Reads the report from the store and not from a prop, so a later merge redraws the header as
    // it would in the app.
    const report = useComputed(() => getReport(reportID), []);
    return !!report && <MoneyReportHeader report={report} onBackButtonPress={() => {}} />;
}

type Situation = {workspace?: Partial<Policy>; history?: ReportAction[]; prepare?: () => Promise<unknown>};

async function draw(person: Person, fields: Partial<Report>, {workspace, history = [], prepare}: Situation = {}) {
    await startTestApp();
    const report = anExpenseReport(fields);
    const expense = anExpense(report, {transactionID: '50'});
    // The expense needs its action in the report beside any history that a test adds. Both go
    // under the same reportID.
    const actions = {[reportID]: [anExpenseAction(expense, {actorAccountID: MAYA.accountID}), ...history]};
    await signInWith({workspaces: [aPayingWorkspace(workspace)], reports: [anExpenseChat(), report], expenses: [expense], actions}, person);
    await Korund.multiSet({[KORUNDKEYS.ACCOUNT]: {validated: true}, [KORUNDKEYS.NETWORK]: {isOffline: true}});
    // Runs after the sign-in and the account are in place and before the first render, so what a
    // test writes is laid over those records and is there from the start.
    await prepare?.();
    await renderInApp(
        <HTMLEngineProvider>
            <ModalProvider>
                <DelegateNoAccessModalProvider>
                    <Header />
                </DelegateNoAccessModalProvider>
            </ModalProvider>
        </HTMLEngineProvider>,
    );
}

async function press(role: 'button' | 'menuitem', name: string | RegExp) {
    fireEvent.click(await screen.findByRole(role, {name}));
    await settle();
}

/**
 * Opens the More menu once and then presses the entries in the given order, so several names walk
 * down into a submenu.
 */
async function chooseMore(...names: string[]) {
    await press('button', 'More');
    for (const name of names) {
        await press('menuitem', name);
    }
}

test('a next step that is on its way has a skeleton, but not offline and not once the report has come', async () => {
    const metadata = memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, reportID);
    // A function and not a stored element, because the page is asked anew after each change.
    const findSkeleton = () => screen.queryByTestId('MoneyReportHeaderStatusBarSkeleton');
    await draw(ADA, WAITS_FOR_ADA, {prepare: () => Korund.merge(metadata, {isLoadingInitialReportActions: true})});
    // The metadata says loading, yet nothing is drawn while offline. Going online shows the
    // skeleton, and the end of loading takes it away again.
    expect(findSkeleton()).toBeNull();
    await act(() => Korund.merge(KORUNDKEYS.NETWORK, {isOffline: false}));
    expect(findSkeleton()).not.toBeNull();
    await act(() => Korund.merge(metadata, {isLoadingInitialReportActions: false}));
    expect(findSkeleton()).toBeNull();
});

test('a menu stays open when somebody else takes the step that its report waited for', async () => {
    await draw(ADA, WAITS_FOR_ADA);
    await press('button', 'More');
    // Counts the entries without naming them, since the entries may change with the state of the
    // report. What matters is that the menu is not closed.
    const listEntries = () => screen.getAllByRole('menuitem').length;
    expect(listEntries()).toBeGreaterThan(0);
    await act(() => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), STATE.paid));
    // Proves that the payment has reached the header. Without this check the open menu could
    // simply be the old drawing.
    expect(screen.queryByRole('button', {name: 'Approve'})).toBeNull();
    expect(listEntries()).toBeGreaterThan(0);
});

test.each([
    ['the admin who can pay', ADA, 'you'],
    ['somebody else', MAYA, 'an admin'],
])('where any admin may pay, the status line tells %s so', async (_name, person, payer) => {
    // Both people get the same stored step. The name of the payer is worked out for the viewer:
    // ADA reads "Waiting for you to pay expenses." and MAYA reads "Waiting for an admin to pay
    // expenses."
    await draw(person, {...STATE.approved, nextStep: {messageKey: 'waitingToPay', actorAccountID: -1, icon: CONST.NEXT_STEP.ICONS.HOURGLASS}});
    expect(document.body.textContent).toContain(`Waiting for ${payer} to pay expenses.`);
});

test('who pays is told of a claim that a card may have paid since its approval', async () => {
    const duplicate = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, '50');
    // Marks expense 50 as a duplicate of 51, which is itself not in the store. The violation alone
    // is enough for the warning.
    await draw(ADA, STATE.approved, {prepare: () => Korund.set(duplicate, withDuplicates([], ['51']))});
    expect(document.body.textContent).toContain('Potential duplicate');
    // Once the report is paid the warning has to go, although the violation is still stored.
    await act(() => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), STATE.paid));
    expect(document.body.textContent).not.toContain('Potential duplicate');
});

test('an expense that waits for its card booking is marked as cash', async () => {
    const waiting = {name: CONST.VIOLATIONS.RTER, type: CONST.VIOLATION_TYPES.WARNING, data: {pendingPattern: true}};
    await draw(MAYA, {}, {prepare: () => Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, '50'), [waiting])});
    await press('button', 'Mark as cash');
    expect(listQueuedCommands()).toContain('MarkAsCash');
    // After the expense is marked as cash, the main button moves on to the next step without
    // waiting for the server.
    expect(await screen.findByRole('button', {name: 'Submit'})).toBeTruthy();
});

test.each(['Change approver', 'Remove hold'])('"%s" tells a copilot with limited access at once that it is not for them', async (step) => {
    const choose = async (role: DelegateRole) => {
        const delegatedAccess = {delegate: 'leo@example.com', delegates: [{email: 'leo@example.com', role}]};
        // The hold on the expense is what puts "Remove hold" in the menu.
        const held = {comment: {hold: '9'}};
        await draw(ADA, WAITS_FOR_ADA, {
            prepare: () =>
                Promise.all([Korund.merge(KORUNDKEYS.ACCOUNT, {delegatedAccess}), Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '50'), held)]),
        });
        const {steps} = watchNavigation();
        await chooseMore(step);
        // Returns a counter and not a number, so that the caller can wait for the dialog or for
        // the step first. One of the two entries may navigate and the other queue a command, and
        // the sum covers both.
        return () => steps.length + listQueuedCommands().length;
    };
    const countLimited = await choose(CONST.DELEGATE_ROLE.SUBMITTER);
    await screen.findByText('Not so fast...');
    expect(countLimited()).toBe(0);
    // Takes the first drawing off the page. Otherwise its dialog would still be found when the
    // second role is checked.
    cleanup();
    const countFull = await choose(CONST.DELEGATE_ROLE.ALL);
    // The step of the full role may take a moment, so this polls. The limited role could be
    // checked directly, because its dialog had already appeared.
    await waitFor(() => expect(countFull()).toBeGreaterThan(0));
    expect(screen.queryByText('Not so fast...')).toBeNull();
});

test('a copilot approves in the name of somebody who has given them full access', async () => {
    const approveAs = async (role: DelegateRole) => {
        const delegatedAccess = {delegate: 'leo@example.com', delegates: [{email: 'leo@example.com', role}]};
        await draw(ADA, WAITS_FOR_ADA, {prepare: () => Korund.merge(KORUNDKEYS.ACCOUNT, {delegatedAccess})});
        await press('button', 'Approve');
        // Must be read before cleanup, which removes the dialog from the page. The queue can still
        // be read afterwards.
        const isRefused = !!screen.queryByText('Not so fast...');
        cleanup();
        return {isRefused, commands: listQueuedCommands()};
    };
    expect(await approveAs(CONST.DELEGATE_ROLE.SUBMITTER)).toEqual({isRefused: true, commands: []});
    expect(await approveAs(CONST.DELEGATE_ROLE.ALL)).toEqual({isRefused: false, commands: ['ApproveMoneyRequest']});
});

test('a press that was meant for the old action does not reach the one that has taken its place', async () => {
    await draw(ADA, WAITS_FOR_ADA);
    await act(() => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), STATE.approved));
    // Clicks straight after the approved state is drawn, without settling in between, as a finger
    // would that was already on its way to Approve. It goes by test ID because the label has
    // changed.
    fireEvent.click(screen.getByTestId('SettlementButton'));
    await settle();
    expect(listQueuedCommands()).toEqual([]);
});

test('a workflow that runs elsewhere is not approved here', async () => {
    // The approval mode of the workspace is the single difference from the ordinary approval. The
    // press must open an explanation and leave the queue empty.
    await draw(ADA, WAITS_FOR_ADA, {workspace: {approvalMode: CONST.POLICY.APPROVAL_MODE.DYNAMIC_EXTERNAL}});
    await press('button', 'Approve');
    await screen.findByText('Custom approval workflow');
    expect(listQueuedCommands()).toEqual([]);
});

test('a refused step says so beside the buttons until it is closed or followed by another', async () => {
    // An approval that came back with an error, kept in the history under the ID 91.
    const refused = anAction(CONST.REPORT.ACTIONS.TYPE.APPROVED, {amount: 4250, currency: 'USD'}, {reportActionID: '91', errors: {1: 'iou.error.other'}});
    await draw(ADA, WAITS_FOR_ADA, {history: [refused]});
    screen.getByText(/Unexpected error/);
    await press('button', 'Dismiss');
    expect(screen.queryByText(/Unexpected error/)).toBeNull();

    const actions = memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID);
    // Puts the same errors back after they were dismissed, so that the second way of clearing
    // them, by taking another step, can be tried on the same page.
    await act(() => Korund.merge(actions, {91: refused}));
    screen.getByText(/Unexpected error/);
    await press('button', 'Approve');
    expect(screen.queryByText(/Unexpected error/)).toBeNull();
});

test('a hold that was refused says so beside the buttons, wherever the page is scrolled', async () => {
    const expense = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '50');
    // Here the error sits on the expense and not on a report action, and the header must show and
    // dismiss it in the same way.
    await draw(ADA, WAITS_FOR_ADA, {prepare: () => Korund.merge(expense, {errors: {1: 'iou.error.genericHoldExpenseFailureMessage'}})});
    screen.getByText(/Unexpected error/);
    await press('button', 'Dismiss');
    expect(screen.queryByText(/Unexpected error/)).toBeNull();
});

test.each([
    ['waits for the expenses, and then asks about the one on hold', true, ['Approve only $42.50', 'Approve $52.50']],
    ['asks by the totals when the expenses do not come', false, ['Approve $52.50']],
])('an approval that is pressed too early %s', async (_, doesCome, choices) => {
    // A promise that the test resolves by hand, which holds the loading of the expenses open for
    // as long as needed.
    const arrival = Promise.withResolvers<void>();
    // Has to be set before draw, so that the next call gets the held promise. Later calls go to
    // the real function again.
    jest.mocked(fetchReports).mockReturnValueOnce(arrival.promise);
    // The report claims 2 expenses while draw stores one, so the header knows that it lacks
    // something. The totals are negative cents: 5250 in all and 4250 not on hold are shown as
    // $52.50 and $42.50.
    const fields = {...WAITS_FOR_ADA, transactionCount: 2, total: -5250, unheldTotal: -4250};
    await draw(ADA, fields);
    await press('button', 'Approve');
    // The press is remembered but no question is asked yet, since the held expense is not known.
    expect(screen.queryByRole('alertdialog')).toBeNull();
    if (doesCome) {
        // The missing expense is worth $10.00 and is on hold, which is the difference between
        // $52.50 and $42.50. With it in the store the dialog can offer the partial approval as
        // well.
        const held = anExpense(anExpenseReport(fields), {transactionID: '51', amount: -1000, comment: {hold: '9'}});
        await act(() => Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '51'), held));
    }
    // Ends the loading in both cases. If no expense has come, the dialog has the totals alone to
    // go by and offers just the full amount.
    await act(async () => arrival.resolve());
    const dialog = within(await screen.findByRole('alertdialog'));
    // Keeps the buttons with an amount in their name, so a cancel button does not count. The order
    // is checked too.
    expect(dialog.getAllByRole('button', {name: /\$/}).map(({textContent}) => textContent)).toEqual(choices);
    // The dialog is open but unanswered, so nothing may have been approved.
    expect(listQueuedCommands()).toEqual([]);
});

describe('reopening', () => {
    const workspace = {approvalMode: CONST.POLICY.APPROVAL_MODE.OPTIONAL};

    test('asks nothing of a report that was never exported', async () => {
        // The history is empty, so there is no export to warn of and the report becomes a draft at
        // once.
        await draw(ADA, STATE.closed, {workspace});
        await chooseMore('Reopen');
        await screen.findByText('Draft');
        expect(listQueuedCommands()).toEqual(['ReopenReport']);
    });

    test('warns of the books, and waits for the answer', async () => {
        await draw(ADA, STATE.closed, {workspace, history: [EXPORTED]});
        await chooseMore('Reopen');
        await screen.findByText(/already exported to Xero/);
        // The dialog is shown but the command has to wait for the answer. Without this check a
        // report reopened behind the warning would go unnoticed.
        expect(listQueuedCommands()).toEqual([]);
        await press('button', 'Reopen report');
        await screen.findByText('Draft');
    });
});

test('the only expense is deleted although it has no thread', async () => {
    await draw(MAYA, STATE.open);
    // Begins to watch after the first render, so navigation during the drawing is not counted.
    const {steps} = watchNavigation();
    await chooseMore('Delete');
    await screen.findByText('Delete expense');
    await press('button', 'Delete');
    // Deleting may take longer than the one second that waitFor allows by default.
    await waitFor(() => expect(listQueuedCommands()).toEqual(['DeleteMoneyRequest']), {timeout: 5000});
    // Exactly one navigation: the user is led away from the deleted expense once, not twice.
    expect(steps).toHaveLength(1);
});

test('beside an expense that the server refused to make, the report keeps its steps', async () => {
    // Still marked as being added and carrying an error, so this expense exists on this device but
    // was refused by the server.
    const refused = anExpense(anExpenseReport(), {transactionID: '51', pendingAction: 'add', errors: {1: 'iou.error.other'}});
    await draw(ADA, WAITS_FOR_ADA, {
        prepare: () =>
            Promise.all([
                Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '51'), refused),
                Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '50'), {comment: {hold: '9'}}),
            ]),
    });
    // The hold is on expense 50. Finding the entry shows that the refused neighbour 51 does not
    // keep the header from offering the step.
    await chooseMore('Remove hold');
    await waitFor(() => expect(listQueuedCommands()).toContain('UnholdMoneyRequest'));
});

test('a duplicate is a new expense', async () => {
    await draw(MAYA, STATE.open);
    await chooseMore('Duplicate expense');
    // The copy goes through the same command as any newly requested expense. The whole queue is
    // compared, so a second command would fail the test.
    await waitFor(() => expect(listQueuedCommands()).toEqual(['RequestMoney']));
});

test('without a connection no export starts', async () => {
    await draw(MAYA, STATE.open);
    // The first name opens the submenu and the second picks the export in it.
    await chooseMore('Export', 'All Data - report level');
    await screen.findByText(/can't export right now/);
    expect(listQueuedCommands()).toEqual([]);
});

test('strict rules keep a report with a violation from being submitted, and say so', async () => {
    // Three records work together: the domain points to group 3, that group has the strict rules,
    // and expense 50 has the violation. The group ID must be the same in the first two.
    const prepare = () =>
        Promise.all([
            Korund.set(KORUNDKEYS.MY_DOMAIN_SECURITY_GROUPS, {'example.com': '3'}),
            Korund.set(memberKey(KORUNDKEYS.COLLECTION.SECURITY_GROUP, '3'), {enableStrictPolicyRules: true}),
            Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, '50'), [{name: 'missingCategory', type: 'violation'}]),
        ]);
    await draw(MAYA, STATE.open, {prepare});
    await press('button', 'Submit');
    expect(listQueuedCommands()).toEqual([]);
    // The explanation must be on the page, since a button that did nothing would also leave the
    // queue empty.
    screen.getByText(/admins have restricted submission/);
});
