/*
 * Tests the pages for chores on expense reports: reviewing duplicates, merging, adding unreported
 * expenses, choosing a workspace or an approver, and following a submit link. Every test runs
 * start first, which signs in with the shared records, takes the network offline and returns the
 * recorded navigation steps. The pages are then rendered and pressed as a user would. What counts
 * as the outcome is mostly the queue of commands, the stored records and the steps taken.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {createSearchStore} from '@/hooks/search/searchStore';
import {SearchContext} from '@/hooks/search/useSearchContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {draftKey, getDraftTransaction, getReviewNavigationRoute} from '@/libs/actions/IOU';
import {setupMergeTransactionDataAndNavigate} from '@/libs/actions/MergeTransaction';
import {withDuplicates} from '@/libs/model/ViolationsUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {SCREENS} from '@/SCREENS';
import type {Transaction} from '@/types';
import {
    ADA,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    aSelfDM,
    aThread,
    aWorkspace,
    BEN,
    MAYA,
    type Records,
    STATE,
    signInWith,
    TOM,
} from '../../../tests/builders';
import {watchNavigation} from '../../../tests/network/watchNavigation';
import {listQueuedCommands} from '../../../tests/setup/payers';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {settle} from '../../../tests/setup/settle';
import {listOtherApprovers} from './approver/ReportAddApproverPage';
import {ReviewBillable, ReviewTaxRate, TransactionDuplicateConfirmationPage, TransactionDuplicateReview} from './duplicates';
import {SubmitExpensePage} from './links';
import {ConfirmationPage} from './merge';
import {UnreportedExpensesSelectionPage} from './unreported';
import {NewReportWorkspaceSelectionPage} from './workspace';

/**
 * The tests share these records and build variations by spreading them into new objects. Changing
 * one in place would leak into the tests that follow.
 */
const [workspace, chat, report] = [aWorkspace(), anExpenseChat(), anExpenseReport(STATE.open)];
const {reportID} = report;

/**
 * Reports given by a test are added to the shared chat, report and self DM, whereas the other
 * records are passed on as given. The app has to be started before signing in, and the watch on
 * navigation begins last, so the returned steps hold nothing from the setup.
 */
async function start({reports = [], ...records}: Records) {
    await startTestApp();
    await signInWith({workspaces: [workspace], reports: [chat, report, aSelfDM(), ...reports], ...records});
    // The tests read what was sent from the queue, and being offline keeps the commands waiting
    // there.
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
    // Runs a navigation step at once instead of in a later microtask, so it happens within the
    // action that asked for it.
    jest.spyOn(Navigation, 'setNavigationActionToMicrotaskQueue').mockImplementation((step) => step());
    return watchNavigation().steps;
}

/**
 * Finds the control once and clicks it several times before settling. With times set to 2 this is
 * an impatient double press: the second click comes before the work begun by the first has been
 * waited for.
 */
async function press(role: string, name: RegExp | string, times = 1): Promise<void> {
    const control = screen.getByRole(role, {name});
    for (let count = 0; count < times; count++) {
        fireEvent.click(control);
    }
    await settle();
}

describe('duplicates', () => {
    // Builds expense 71 on the shared report and 72 beside it, each carrying a violation that
    // names the other. The given fields go to 72 alone, so they are what the two differ in. The
    // action of 71 points to the thread through childReportID, which is how the pages get from
    // threadReportID to the expense.
    async function startWithTwins(fields: Partial<Transaction>, otherReport = report) {
        const [kept, other] = [anExpense(report, {transactionID: '71'}), anExpense(otherReport, {transactionID: '72', ...fields})];
        const action = anExpenseAction(kept, {actorAccountID: MAYA.accountID});
        const thread = aThread(report, action);
        await start({
            reports: [thread, otherReport],
            expenses: [kept, other],
            actions: {[reportID]: [{...action, childReportID: thread.reportID}]},
            violations: {71: withDuplicates([], ['72']), 72: withDuplicates([], ['71'])},
        });
        // The review is not begun here, so a test can still change policies or expenses first. The
        // tax test needs this, and the test with a paid expense never begins one.
        return {route: {params: {threadReportID: thread.reportID}}, begin: () => getReviewNavigationRoute('/home', thread.reportID, kept, [other])};
    }

    test('one differing field is one page without steps, and nothing can be confirmed before it is answered', async () => {
        const {route, begin} = await startWithTwins({billable: true});
        expect(begin()).toContain('/review/billable');
        await renderInApp(
            <>
                <ReviewBillable route={route} />
                <TransactionDuplicateConfirmationPage route={route} />
            </>,
        );
        await settle();
        // With a single question there is no row of steps, so no step number may appear.
        expect(screen.queryByText('1')).toBeNull();
        // The confirmation is rendered beside the question from the start, but has no result to
        // show until billable is answered.
        expect(screen.queryByRole('button', {name: 'Confirm'})).toBeNull();
        await press('option', 'Yes');
        // Two presses must still queue one command, because the page remembers that it has sent.
        await press('button', 'Confirm', 2);
        expect(listQueuedCommands()).toEqual(['MergeDuplicates']);
        expect(getTransaction('71')?.billable).toBe(true);
    });

    test('what somebody else changes meanwhile stays, and is asked about where the two begin to differ', async () => {
        const {route, begin} = await startWithTwins({billable: true});
        begin();
        const steps = watchNavigation().steps;
        await renderInApp(
            <>
                <ReviewBillable route={route} />
                <TransactionDuplicateConfirmationPage route={route} />
            </>,
        );
        await press('option', 'Yes');
        const change = (transactionID: string, fields: Partial<Transaction>) =>
            act(() => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, transactionID), fields));
        // Now the expenses differ in category as well, which the review never asked about. The
        // next confirm must therefore send nothing and lead to the category question instead.
        await change('71', {category: 'Materials'});
        await press('button', 'Confirm');
        expect(listQueuedCommands()).toEqual([]);
        expect(steps.at(-1)).toContain('/review/category');

        // Giving 72 the same category ends the difference, so confirming goes through without that
        // question being answered. The kept expense has both the chosen billable and the category
        // that came in meanwhile.
        await change('72', {category: 'Materials'});
        await press('button', 'Confirm');
        expect(listQueuedCommands()).toEqual(['MergeDuplicates']);
        expect(getTransaction('71')).toMatchObject({billable: true, category: 'Materials'});
    });

    test('the confirmation names the tax rate that was chosen, with its percentage', async () => {
        const {route, begin} = await startWithTwins({taxCode: 'HIGH'});
        const taxes = {LOW: {name: 'Low', value: '7%'}, HIGH: {name: 'High', value: '19%'}};
        // The names and percentages of the rates come from the workspace, so they have to be
        // stored before a page describes them. Expense 71 then gets LOW against the HIGH of 72,
        // which makes the tax rate a question.
        await Korund.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, workspace.id), {tax: {trackingEnabled: true}, taxRates: {taxes}});
        await Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '71'), {taxCode: 'LOW', taxName: 'Low', taxValue: '7%'});
        begin();
        await renderInApp(
            <>
                <ReviewTaxRate route={route} />
                <TransactionDuplicateConfirmationPage route={route} />
            </>,
        );
        // The row goes on after the name of the rate with the tax amount, hence a pattern for its
        // beginning rather than the full text.
        await press('option', /^High/);
        screen.getByText('High (19%)');
    });

    test('beside one that is paid, nothing can be deleted, and the other can still be kept', async () => {
        // Expense 72 lies on the paid report 88, while 71 stays on the open one.
        const {route} = await startWithTwins({}, anExpenseReport({...STATE.paid, reportID: '88'}));
        await renderInApp(<TransactionDuplicateReview route={route} />);
        await settle();
        expect(screen.queryByRole('button', {name: 'Keep this one'})).toBeNull();
        await press('button', 'Keep all');
        expect(listQueuedCommands()).toEqual(['DismissDuplicates']);
        // The dismissal is recorded on the open expense 71, with one entry for the one user who
        // dismissed it.
        expect(Object.keys(getTransaction('71')?.comment?.dismissedViolations?.duplicatedTransaction ?? {})).toHaveLength(1);
    });
});

test('a merge is sent once, and a refund stays a refund on its confirmation', async () => {
    // Both expenses are refunds: a spend of -400 is in cents and has to show as -$4.00, with its
    // sign kept.
    const expenses = ['71', '72'].map((transactionID) => anExpense(report, {transactionID, spend: -400}));
    const steps = await start({expenses});
    setupMergeTransactionDataAndNavigate('71', expenses, (first, second) => first.localeCompare(second));
    await renderInApp(<ConfirmationPage route={{key: 'merge', name: SCREENS.MERGE_TRANSACTION.LIST_PAGE, params: {transactionID: '71'}}} />);
    await settle();
    expect(screen.getByTestId('ExpenseRow-amount').textContent).toContain('-$4.00');
    await press('button', 'Merge expenses', 2);
    expect(listQueuedCommands()).toEqual(['MergeTransaction']);
    // The first recorded step is left out. What remains is one dismiss, although the button was
    // pressed twice.
    expect(steps.slice(1)).toEqual(['dismiss']);
});

test('only unreported expenses that fit are offered, and one that has got a report meanwhile is not moved', async () => {
    // An ordinary expense is stored with a negative amount, here -500. The given fields are spread
    // last, so a case can replace the amount or the report.
    const unreported = (transactionID: string, merchant: string, fields = {}) =>
        anExpense(undefined, {transactionID, merchant, reportID: '0', amount: -500, ...fields});
    const perDiem = {
        iouRequestType: CONST.IOU.REQUEST_TYPE.PER_DIEM,
        comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit: {name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL}},
    };
    await start({
        expenses: [
            unreported('1', 'Kiosk'),
            unreported('2', 'Bakery', {reportID: ''}),
            unreported('3', 'Refund', {amount: 500}),
            unreported('4', 'Lisbon', perDiem),
        ],
    });
    await renderInApp(<UnreportedExpensesSelectionPage route={{key: 'add', name: SCREENS.ADD_UNREPORTED_EXPENSE.ROOT, params: {reportID}}} />);
    await settle();
    // The refund with its positive amount and the per diem must be missing. A row with neither
    // name would turn into undefined and fail the comparison, so this checks the full list and its
    // order.
    expect(screen.getAllByRole('option').map(({textContent}) => /Kiosk|Bakery/.exec(textContent)?.[0])).toEqual(['Kiosk', 'Bakery']);

    await press('option', /Kiosk/);
    // Kiosk is already selected when it lands on report 88. The press that follows must treat the
    // selection as empty: it shows the message and queues nothing.
    await act(() => Korund.merge(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '1'), {reportID: '88'}));
    await press('button', 'Add to report');
    expect(screen.getByText('Select at least one expense to add to the report.')).toBeTruthy();
    expect(listQueuedCommands()).toEqual([]);
});

// Each case names the selected expense, the function that reads it back and the steps expected.
// The saved expense 71 dismisses the modal and then goes back, while the draft 1 just goes back.
test.each([
    ['a saved expense moves onto the new report', '71', getTransaction, ['dismiss', 'back to /before']],
    ['an expense that is being entered is meant for it, and its flow stays open', '1', getDraftTransaction, ['back to /before']],
])('choosing the workspace of a new report: %s', async (_, transactionID, read, expectedSteps) => {
    const expense = anExpense(report, {transactionID: '71'});
    const steps = await start({expenses: [expense], actions: {[reportID]: [anExpenseAction(expense)]}});
    // The saved expense and the draft exist in both cases. Which of them is moved depends solely
    // on the ID selected in the search store.
    await Korund.set(draftKey('1'), {transactionID: '1', amount: 100, currency: 'USD', created: '2024-03-01', merchant: 'Kiosk'});
    await Korund.set(KORUNDKEYS.NVP_EMPTY_REPORTS_CONFIRMATION_DISMISSED, true);
    const search = createSearchStore();
    search.actions.setSelectedTransactions([transactionID]);
    const params = {isMovingExpenses: 'true', backTo: '/before'};
    await renderInApp(
        <SearchContext value={search}>
            <NewReportWorkspaceSelectionPage route={{key: 'new', name: SCREENS.NEW_REPORT_WORKSPACE_SELECTION.ROOT, params}} />
        </SearchContext>,
    );
    // Pressed twice, since a second press must not create a second report.
    await press('option', 'Studio', 2);

    // Moving an expense may queue other commands too, so the creations alone are counted.
    expect(listQueuedCommands().filter((command) => command === 'CreateAppReport')).toHaveLength(1);
    // The expense must now be on a report of the chosen workspace that is not the one it came
    // from. The anchors make the pattern match the whole ID, so a new ID that merely contains the
    // old one would pass.
    expect(getReport(read(transactionID)?.reportID)).toMatchObject({policyID: workspace.id, reportID: expect.not.stringMatching(`^${reportID}$`)});
    expect(Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID)).toBe(workspace.id);
    expect(search.actions.getSearchState().selectedTransactionIDs).toEqual([]);
    expect(steps).toEqual(expectedSteps);
});

test("the approver, the submitter who may not approve their own, and a member who is leaving or wasn't added are not offered as approvers", async () => {
    await start({});
    // Tom is tried once as a member being removed and once as one whose adding failed. Ben already
    // is the approver, and preventSelfApproval rules out the submitter, so Ada alone remains.
    // Matching against an array also checks its length.
    for (const trouble of [{pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE}, {errors: {1: 'Failed'}}]) {
        const policy = aWorkspace({preventSelfApproval: true, employeeList: {...workspace.employeeList, [TOM.login]: {email: TOM.login, ...trouble}}});
        expect(listOtherApprovers({...report, managerID: BEN.accountID}, policy)).toMatchObject([{login: ADA.login, isAdmin: true}]);
    }
});

test('the link starts nothing when its page was left before the app could navigate', async () => {
    const steps = await start({});
    // The executor of a promise runs at once, so becomeReady is the real resolve function before
    // the page is rendered. The test can then decide when navigation becomes ready.
    let becomeReady = () => {};
    jest.spyOn(Navigation, 'isNavigationReady').mockReturnValue(
        new Promise((resolve) => {
            becomeReady = resolve;
        }),
    );
    const {unmount} = await renderInApp(<SubmitExpensePage />);
    // The order matters: the page is gone before the promise resolves. Settling afterwards gives
    // the waiting code its chance to navigate, and the empty list of steps shows that it did not.
    unmount();
    becomeReady();
    await settle();
    expect(steps).toEqual([]);
});
