/*
 * Seeds a signed-in app with one expense, its report and its thread, then checks what the expense
 * view makes of them. Most cases go through `listRows`, which stores a setting and reads the rows
 * back as plain data, with no rendering. Cases that press something render `MoneyRequestView` on
 * the same thread instead. Both ways find the expense from `THREAD_ID` alone, so `store` has to
 * finish first.
 */
import {act, fireEvent, screen, within} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {dismissExpenseErrors} from '@/libs/actions/IOU';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import type {Policy, PolicyTagLists, Report, TransactionViolation, ViolationName} from '@/types';
import {
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    aSelfDM,
    aThread,
    aWorkspace,
    STATE,
    signInWith,
    WORKSPACE_ID,
} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {listExpenseRows} from './expenseRows';
import {MoneyRequestView} from './MoneyRequestView';
import {findShownExpense} from './shownExpense';

const {VIOLATIONS} = CONST;
const {COLLECTION} = KORUNDKEYS;
const THREAD_ID = '30500';
/**
 * A failed scan that left nothing behind: zero amount, empty merchant and empty date, so all three
 * required fields count as missing at once.
 */
const UNREAD = {spend: 0, merchant: '', created: '', receipt: {source: 'a.txt', state: CONST.IOU.RECEIPT_STATE.SCAN_FAILED}};

const SCANNED = {source: 'a.jpg', state: CONST.IOU.RECEIPT_STATE.SCANNING};
/**
 * An upload error carries the file's source and name along with its code, unlike the plain message
 * keys used for refused edits further down.
 */
const NOT_SENT = {error: CONST.IOU.RECEIPT_ERROR, source: 'a.jpg', filename: 'a.jpg'};

type Setting = {
    expense?: Parameters<typeof anExpense>[1];
    report?: Report;
    policy?: Partial<Policy>;
    tags?: PolicyTagLists;
    violations?: TransactionViolation[];
};

const broken = (name: ViolationName, data?: TransactionViolation['data']): TransactionViolation => ({name, data, type: CONST.VIOLATION_TYPES.VIOLATION});

/**
 * Puts one expense into the store with everything a view looks up around it. The report, the
 * action and the thread have to refer to each other, because `findShownExpense` walks from the
 * thread to the action and from there to the expense.
 */
async function store({expense: fields, report = anExpenseReport(), policy, tags = {}, violations = []}: Setting) {
    // A chat is no expense report, so an expense placed there is built without one and counts as
    // unreported. The "track" route expected for the self-DM depends on this.
    const expense = anExpense(report.type === CONST.REPORT.TYPE.CHAT ? undefined : report, fields);
    const action = anExpenseAction(expense);
    await signInWith({
        workspaces: [aWorkspace(policy)],
        reports: [anExpenseChat(), report, aThread(report, action, {reportID: THREAD_ID})],
        actions: {[report.reportID]: [action]},
        expenses: [expense],
        violations: {[expense.transactionID]: violations},
    });
    // Tag lists have a key of their own per workspace, apart from the policy record. A setting
    // without tags stores an empty set.
    await Korund.set(memberKey(COLLECTION.POLICY_TAGS, WORKSPACE_ID), tags);
}

/**
 * The violations are handed over directly from the setting, because the hook that would fetch them
 * needs a component.
 */
async function listRows(setting: Setting, readonly = false) {
    await store(setting);
    return listExpenseRows({...findShownExpense({reportID: THREAD_ID, readonly}), violations: setting.violations ?? []});
}

/**
 * Maps each row's label to its error and drops rows without one, so an exact comparison also
 * proves that no other row complains. Keys keep the order of the rows, which the checks on
 * `Object.values` rely on.
 */
const listErrors = async (...given: Parameters<typeof listRows>) =>
    Object.fromEntries((await listRows(...given)).flatMap(({label, error}) => (error ? [[label, error]] : [])));

beforeEach(startTestApp);

// Amounts are in cents: a spend of -1250 reads as -$12.50. The converted and original amounts are
// given as negative numbers and still read as positive, so -1090 becomes "Converted $10.90". The
// last two cases differ only in the upload error, which has to end the "Scanning..." text.
test.each<[string, Setting['expense'], string, string]>([
    ['a refund', {spend: -1250}, 'Amount • Cash', '-$12.50'],
    ['a foreign currency', {spend: 1000, currency: 'EUR', convertedAmount: -1090}, 'Amount • Cash • Converted $10.90', '€10.00'],
    ['a converted card charge', {managedCard: true, originalAmount: -2300, originalCurrency: 'EUR'}, 'Amount • Card • Original €23.00', '$25.00'],
    ['a receipt that is being read', {spend: 0, receipt: SCANNED}, 'Amount • Cash', 'Scanning...'],
    ['a receipt that was refused', {spend: 0, receipt: SCANNED, errors: {1: NOT_SENT}}, 'Amount • Cash', ''],
])('the amount of %s', async (_name, expense, label, value) => {
    expect((await listRows({expense}))[0]).toMatchObject({label, value});
});

test('a per diem tells what it was worked out from, which cannot be changed, and that its destination has gone', async () => {
    const subRates = [{id: '1', name: 'Full day', rate: 5000, quantity: 2}];
    const customUnit = {name: CONST.CUSTOM_UNITS.NAME_PER_DIEM_INTERNATIONAL, subRates};
    const violations = [broken(VIOLATIONS.CUSTOM_UNIT_OUT_OF_POLICY)];
    const rows = await listRows({expense: {comment: {type: CONST.TRANSACTION.TYPE.CUSTOM_UNIT, customUnit}}, violations});
    // The violation is filed under `customUnitRateID`, yet it has to appear at the Merchant row,
    // and only there.
    expect(rows.flatMap(({label, error}) => (error ? [[label, error]] : []))).toEqual([['Merchant', 'Rate not valid for this workspace.']]);
    expect(rows.filter(({field}) => field === 'subrate')).toMatchObject([{label: 'Subrate', value: 'Full day, Qty: 2', canEdit: false}]);
});

test('each violation stands at its own row, and a read-only view shows none', async () => {
    // Two of these belong to the date and must be joined into one text, the future date first and
    // then the 9 days. The hold is filed under the merchant, which tells no violations, so no
    // Merchant entry is expected.
    const violations = [broken(VIOLATIONS.MISSING_CATEGORY), broken(VIOLATIONS.FUTURE_DATE), broken(VIOLATIONS.MAX_AGE, {maxAge: 9}), broken(VIOLATIONS.HOLD)];
    expect(await listErrors({violations})).toEqual({Category: 'Missing category.', Date: expect.stringMatching(/^[^.]*future[^.]*\. [^.]*9 days\.$/i)});
    // The unread scan is added because missing fields are found separately from violations;
    // read-only has to silence both.
    expect(await listErrors({violations, expense: UNREAD}, true)).toEqual({});
});

test('what a scan could not read is asked of those who can enter it, and only named to others', async () => {
    expect(Object.values(await listErrors({expense: UNREAD}))).toEqual(['Enter an amount.', 'Enter a merchant name.', 'Enter a date.']);
    // On a paid report the fields can no longer be edited, so the same gaps are stated as facts
    // and not as requests.
    const report = anExpenseReport(STATE.paid);
    expect(Object.values(await listErrors({expense: UNREAD, report}))).toEqual(['Missing amount', 'Missing merchant name', 'Missing date']);
});

describe('dependent tags', () => {
    // Builds a list with a single required tag. The filter is a regular expression that the tag
    // chosen one level up has to match before this tag is offered.
    const listOf = (name: string, orderWeight: number, tag: string, parentTagsFilter?: string) => ({
        [name]: {name, orderWeight, required: true, tags: {[tag]: {name: tag, enabled: true, rules: {parentTagsFilter}}}},
    });
    const policy = {areTagsEnabled: true, hasMultipleTagLists: true};
    // The weights make Region the first level and City the second, so an expense tagged "North"
    // has its Region filled and its City open.
    const tagsWith = (filter: string) => ({...listOf('Region', 0, 'North'), ...listOf('City', 1, 'Porto', filter)});

    // City appears only when the chosen Region matches its filter: "North" does, while "South" and
    // an empty choice do not. "(North" has an unclosed group and is no valid expression; the row
    // must then be left out without an exception.
    test.each([
        ['', '^North$', ['Region']],
        ['North', '^North$', ['Region', 'City']],
        ['South', '^North$', ['Region']],
        ['North', '(North', ['Region']],
    ])('with "%s" chosen and the filter %s, the rows are %j', async (tag, filter, labels) => {
        const rows = await listRows({policy, tags: tagsWith(filter), expense: {tag}});
        expect(rows.filter(({field}) => field === 'tag').map(({label}) => label)).toEqual(labels);
    });

    test('a missing level is told at that level alone', async () => {
        // Index 1 means the second level, City. `narrowToLevel` drops the violation at index 0 and
        // puts the list's own name into the message at index 1.
        const violations = [broken(VIOLATIONS.SOME_TAG_LEVELS_REQUIRED, {errorIndexes: [1]})];
        expect(await listErrors({policy, tags: tagsWith('^North$'), expense: {tag: 'North'}, violations})).toEqual({City: 'Missing City.'});
    });
});

// Site holds only Harbour and Trade only Wood, so "Finance" is in neither list. An approved report
// then falls back to one "Tag" row with both parts, but still uses the Site label when the whole
// tag is found there. A submitted report splits the tag by today's lists, level by level.
test.each([
    ['an approved', STATE.approved, 'Finance:Harbour', ['Tag: Finance, Harbour']],
    ['an approved', STATE.approved, 'Harbour', ['Site: Harbour']],
    ['a submitted', STATE.submitted, 'Finance:Harbour', ['Site: Finance', 'Trade: Harbour']],
])('the tags of %s report are shown as they were, whatever lists there are now', async (_name, state, tag, shown) => {
    const aList = (name: string, orderWeight: number, own: string) => ({
        [name]: {name, orderWeight, required: false, tags: {[own]: {name: own, enabled: true}}},
    });
    const policy = {areTagsEnabled: true, hasMultipleTagLists: true};
    const rows = await listRows({policy, report: anExpenseReport(state), tags: {...aList('Site', 0, 'Harbour'), ...aList('Trade', 1, 'Wood')}, expense: {tag}});
    expect(rows.filter(({field}) => field === 'tag').map(({label, value}) => `${label}: ${value}`)).toEqual(shown);
});

test('on a paid report nothing can be pressed but copying, and empty rows are left out', async () => {
    await store({report: anExpenseReport(STATE.paid), expense: {comment: {}}});
    await renderInApp(<MoneyRequestView reportID={THREAD_ID} />);
    expect(screen.queryByTestId('ExpenseRow-description')).toBeNull();
    // `getByRole` throws on a second match, so this also proves that the amount row has no edit
    // button beside the copy button.
    expect(within(screen.getByTestId('ExpenseRow-amount')).getByRole('button').getAttribute('aria-label')).toMatch(/copy/i);
    expect(screen.getByRole('switch').getAttribute('aria-disabled')).toBe('true');
});

// Each route names the kind of expense, the field, the expense (500) and the thread (30500) to
// return to. Only the expense in the self-DM goes through "track".
test.each([
    ['amount', anExpenseReport(), 'edit/submit/amount/500/30500/'],
    ['date', anExpenseReport(), 'edit/submit/date/500/30500'],
    ['report', anExpenseReport(), 'edit/submit/report/500/30500'],
    ['description', aSelfDM(), 'edit/track/description/500/30500'],
])('the %s row opens its step', async (field, report, route) => {
    await store({report});
    // The stub records the route and keeps the app where it is, so no edit step has to be opened.
    const navigate = jest.spyOn(Navigation, 'navigate').mockImplementation(() => {});
    await renderInApp(<MoneyRequestView reportID={THREAD_ID} />);
    await act(async () => fireEvent.click(within(screen.getByTestId(`ExpenseRow-${field}`)).getByRole('button')));
    expect(navigate.mock.lastCall?.[0]).toBe(route);
    navigate.mockRestore();
});

test("closing a refused edit keeps the other rows' errors and a receipt that can still be sent again", async () => {
    const refused = {1: 'iou.error.genericEditFailureMessage'};
    // This error holds the file that can be sent again. If closing the merchant's error cleared it
    // too, that file would be lost.
    const errors = {2: {error: CONST.IOU.RECEIPT_ERROR, source: 'a.txt', filename: 'a.txt'}};
    await store({expense: {errors, errorFields: {merchant: refused, created: refused}}});
    await renderInApp(<MoneyRequestView reportID={THREAD_ID} />);
    await act(async () => fireEvent.click(within(screen.getByTestId('ExpenseRow-merchant')).getByRole('button', {name: 'Dismiss'})));
    expect(getTransaction('500')?.errorFields).toEqual({created: refused});
    expect(getTransaction('500')?.errors).toEqual(errors);
});

test('a field of the report tells why it was refused, and closing that leaves the others alone', async () => {
    const refused = {1: 'iou.error.genericEditFailureMessage'};
    // The target has to equal the report's type, otherwise `listReportFields` filters the field
    // out.
    const fieldOf = (fieldID: string, value: string) => ({
        fieldID,
        name: fieldID,
        type: CONST.REPORT_FIELD_TYPES.TEXT,
        target: CONST.REPORT.TYPE.EXPENSE,
        value,
    });
    const fieldList = {customer: fieldOf('customer', 'Tea House'), project: fieldOf('project', 'Menus')};
    await store({
        policy: {type: CONST.POLICY.TYPE.CORPORATE, areReportFieldsEnabled: true, fieldList},
        report: {...anExpenseReport(), fieldList, errorFields: {customer: refused, project: refused}},
    });
    await renderInApp(<MoneyRequestView reportID={THREAD_ID} />);
    expect(screen.getAllByRole('alert')).toHaveLength(2);
    expect(screen.getByRole('button', {name: /^Customer/}).textContent).toContain('Tea House');
    // Neither field has an `orderWeight`, so sorting leaves them as they came and the first button
    // belongs to the customer.
    await act(async () => fireEvent.click(screen.getAllByRole('button', {name: 'Dismiss'})[0] as HTMLElement));
    expect(getReport(anExpenseReport().reportID)?.errorFields).toEqual({project: refused});
});

// An expense still pending as an addition exists only on this device, so closing its error removes
// it and its thread. Without a pending action only the error goes. The errors read as undefined in
// both cases, once because the expense is gone and once because they were cleared.
test.each([
    ['was never made leaves the device with its thread', CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD, false],
    ['the server has stays', undefined, true],
])('when its error is closed, an expense that %s', async (_name, pendingAction, stays) => {
    await store({expense: {pendingAction, errors: {1: 'iou.error.genericCreateFailureMessage'}}});
    await act(async () => dismissExpenseErrors(THREAD_ID));
    expect([!!getTransaction('500'), !!getReport(THREAD_ID), getTransaction('500')?.errors]).toEqual([stays, stays, undefined]);
});
