import {act, fireEvent, screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import type {Report} from '@/types';
import {
    ADA,
    aDM,
    anAction,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoice,
    anInvoiceRoom,
    anIOUReport,
    aPreviewAction,
    aWorkspace,
    BEN,
    MAYA,
    type Person,
    STATE,
    signInWith,
    TOM,
} from '../../../../tests/builders';
import {aPayingWorkspace} from '../../../../tests/setup/payers';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {TransactionItemRow} from '../table';
import {getReportCardAction, getReportStatusLine} from './describeReportCard';
import {MoneyRequestAction, MoneyRequestReportPreview} from './index';
import {getLastLeadingIndex} from './useCarousel';

type ExpenseFields = Parameters<typeof anExpense>[1];

const SCANNING = {receipt: {source: 'a.txt', state: CONST.IOU.RECEIPT_STATE.SCANNING}};

async function store(report: Report, fields: ExpenseFields[] = [{}], person: Person = MAYA, policy = aWorkspace()) {
    const expenses = fields.map((given, index) => anExpense(report, {transactionID: `50${index}`, ...given}));
    const actions = {[report.reportID]: expenses.map((expense) => anExpenseAction(expense))};
    await signInWith({workspaces: [policy], reports: [anExpenseChat(), report], actions, expenses}, person);
    return expenses;
}

const press = (name: string | RegExp) => act(async () => fireEvent.click(screen.getByRole('button', {name})));

let navigate: jest.SpyInstance;
beforeEach(async () => {
    await startTestApp();
    navigate = jest.spyOn(Navigation, 'navigate').mockImplementation(() => {});
});
afterEach(() => navigate.mockRestore());

test.each<[string, Parameters<typeof anExpenseReport>[0], ExpenseFields]>([
    ['Receipt', {spend: 0}, SCANNING],
    ['Receipt • Scanning', {}, SCANNING],
    ['Receipt • Pending', STATE.approved, {status: CONST.TRANSACTION.STATUS.PENDING}],
    ['Studio approved', STATE.approved, {reimbursable: false}],
    ['Studio paid', {...STATE.submitted, isWaitingOnBankAccount: true}, {}],
    ['Maya spent', {}, {reimbursable: false}],
    ['To be paid by Studio', {}, {}],
])('the status line says "%s"', async (line, fields, expense) => {
    const report = anExpenseReport(fields);
    expect(getReportStatusLine(report, await store(report, [expense]))).toBe(line);
});

test('an invoice is still owed by its customer when the company that has sent it is gone', async () => {
    const reports = [anInvoiceRoom(), anInvoice()];
    await signInWith({reports, archived: reports}, TOM);
    expect(getReportStatusLine(anInvoice(), [])).toMatch(/^To be paid by Tom\sReyes$/);
});

test.each<[string, Parameters<typeof anExpenseReport>[0], Person, number]>([
    ['submit', {}, MAYA, 1],
    ['addExpense', {spend: 0}, MAYA, 0],
    ['view', STATE.submitted, MAYA, 1],
    ['approve', STATE.submitted, BEN, 1],
    ['pay', STATE.approved, ADA, 1],
    ['view', STATE.paid, ADA, 1],
])('the button is "%s"', async (action, fields, person, count) => {
    const report = anExpenseReport(fields);
    expect(getReportCardAction(report, await store(report, Array(count).fill({}), person))).toBe(action);
});

test.each([CONST.VIOLATIONS.DUPLICATED_TRANSACTION, CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE])(
    'with %s the card leads to the report, whose header asks for a look',
    async (name) => {
        const report = anExpenseReport();
        const expenses = await store(report);
        await Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, '500'), [
            {name, type: CONST.VIOLATION_TYPES.WARNING, data: {duplicates: ['9']}},
        ]);
        expect(getReportCardAction(report, expenses)).toBe('view');
    },
);

test('fewer cards than fit lead with the first', () => {
    expect([getLastLeadingIndex(1, 2), getLastLeadingIndex(5, 2)]).toEqual([0, 3]);
});

test('a second press on Approve does not pay', async () => {
    const report = anExpenseReport({...STATE.submitted, managerID: ADA.accountID});
    await store(
        report,
        [{}],
        ADA,
        aWorkspace({approver: ADA.login, employeeList: {[MAYA.login]: {submitsTo: ADA.login}, [ADA.login]: {role: CONST.POLICY.ROLE.ADMIN}}}),
    );
    await renderInApp(<MoneyRequestReportPreview action={aPreviewAction(report)} />);
    await press('Approve');
    expect(screen.queryByRole('button', {name: /^(Pay|Mark)/})).toBeNull();
    await press('Approved');
    expect(getReport(report.reportID)?.statusNum).toBe(CONST.REPORT.STATUS_NUM.APPROVED);
});

test.each([
    ['Approve', STATE.submitted, BEN, {}],
    ['Submit', STATE.open, MAYA, {approvalMode: CONST.POLICY.APPROVAL_MODE.DYNAMIC_EXTERNAL}],
])('%s changes nothing while a hold or an outside workflow has a word in it', async (name, state, person, policy) => {
    const report = anExpenseReport(state);
    await store(report, [{}, {comment: {hold: '1'}}], person, aWorkspace(policy));
    await renderInApp(<MoneyRequestReportPreview action={aPreviewAction(report)} />);
    await press(name);
    expect(getReport(report.reportID)).toMatchObject(state);
});

test('the first press on an expense without a thread makes one and opens it', async () => {
    const report = anExpenseReport();
    const [expense = anExpense()] = await store(report, [{spend: -1250, category: 'Meals'}]);
    await renderInApp(<MoneyRequestAction action={anExpenseAction(expense, {childReportID: undefined})} chatReportID={report.reportID} />);
    await press(/^Corner Cafe, -\$12\.50, .*Cash, Meals$/);
    expect(getReport(/^r\/(\d+)/.exec(navigate.mock.lastCall[0])?.[1])).toMatchObject({parentReportID: report.reportID, parentReportActionID: '20500'});
});

test.each([
    ['as agreed', [], /\$25\.00.*Your split \$7\.00/],
    ['as whoever has paid has corrected it', [{modifiedAmount: 900, comment: {originalTransactionID: '500'}}], /\$25\.00.*Your split \$9\.00/],
])("a split bill shows one's own share and opens its details: %s", async (_what, shares, text) => {
    const splits = [{accountID: MAYA.accountID, amount: 700}];
    await store(anExpenseReport(), [{reportID: CONST.REPORT.SPLIT_REPORT_ID, amount: 2500, comment: {splits}}, ...shares]);
    const told = {
        type: CONST.IOU.REPORT_ACTION_TYPE.SPLIT,
        IOUTransactionID: '500',
        amount: 2500,
        currency: 'USD',
        participantAccountIDs: [MAYA.accountID, BEN.accountID],
    };
    const action = anAction(CONST.REPORT.ACTIONS.TYPE.IOU, told, {reportActionID: '7', childReportID: '8', actorAccountID: BEN.accountID});
    await renderInApp(<MoneyRequestAction action={action} chatReportID="2" />);
    await press(text);
    expect(navigate).toHaveBeenLastCalledWith('r/2/split/7');
});

test('a refused expense says why beneath its card, blocks no payment and leaves with the error', async () => {
    const report = anExpenseReport({...STATE.approved, managerID: ADA.accountID});
    const errors = {1: 'iou.error.genericCreateFailureMessage'};
    const refused = {transactionID: '7', currency: 'EUR', pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD, errors};
    await store(report, [{}, refused], ADA, aPayingWorkspace({approver: ADA.login, owner: ADA.login}));
    await Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, report.reportID), {207: {errors}});
    await renderInApp(<MoneyRequestReportPreview action={aPreviewAction(report)} />);
    expect(screen.getAllByText(/^Unexpected error submitting/)).toHaveLength(1);
    expect(screen.getByRole('button', {name: /^Pay/}).getAttribute('aria-disabled')).toBeNull();
    await press('Dismiss');
    expect(screen.queryByRole('alert')).toBeNull();
    expect(Korund.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, '7'))).toBeUndefined();
});

test("a refused edit is noted on the expense's card and in its row, where its field is out of sight", async () => {
    const report = anExpenseReport();
    const errorFields = {merchant: {1: 'iou.error.genericEditFailureMessage'}};
    const [expense = anExpense()] = await store(report, [{errorFields}, {}]);
    await renderInApp(
        <>
            <MoneyRequestReportPreview action={aPreviewAction(report)} />
            <TransactionItemRow transactionItem={expense} report={report} shouldUseNarrowLayout />
        </>,
    );
    expect(screen.getAllByText('Review required')).toHaveLength(1);
    expect(screen.getAllByText(/^Unexpected error editing this expense/)).toHaveLength(1);
});

test('without a connection a deleted expense stays on the card, but counts no more', async () => {
    const report = anExpenseReport();
    await store(report, [{merchant: 'Taxi', pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE}, {status: CONST.TRANSACTION.STATUS.PENDING}]);
    await renderInApp(<MoneyRequestReportPreview action={aPreviewAction(report)} />);
    expect(screen.queryByText('Taxi')).toBeNull();
    await act(async () => Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true, networkStatus: CONST.NETWORK.NETWORK_STATUS.OFFLINE}));
    expect(screen.getByText('Taxi').outerHTML).toContain('line-through');
    expect(screen.getByText('Receipt • Pending')).toBeTruthy();
});

test('the cards of a report are one stop of the Tab key, and the arrow keys lead through them', async () => {
    const report = anExpenseReport();
    await store(report, [{merchant: 'Bus'}, {merchant: 'Taxi'}]);
    await renderInApp(<MoneyRequestReportPreview action={aPreviewAction(report)} />);
    const [first, second] = screen.getAllByRole('button', {name: /^(Bus|Taxi)/});
    expect([first?.tabIndex, second?.tabIndex]).toEqual([0, -1]);
    await act(async () => first?.focus());
    await act(async () => fireEvent.keyDown(document.activeElement ?? document.body, {key: 'ArrowRight'}));
    expect(document.activeElement).toBe(second);
});

test('when both have paid for something, each card says for whom', async () => {
    const report = anIOUReport({spend: 1500});
    const mine = anExpense(report, {transactionID: '500', merchant: 'Dinner'});
    const theirs = anExpense(report, {transactionID: '501', merchant: 'Cinema'});
    const actions = {[report.reportID]: [anExpenseAction(mine), anExpenseAction(theirs, {actorAccountID: BEN.accountID})]};
    await signInWith({reports: [aDM(), report], actions, expenses: [mine, theirs]}, MAYA);
    await renderInApp(<MoneyRequestReportPreview action={aPreviewAction(report)} />);
    expect(screen.getByRole('button', {name: /^Dinner.*From Maya to Ben/})).toBeTruthy();
    expect(screen.getByRole('button', {name: /^Cinema.*From Ben to Maya/})).toBeTruthy();
});
