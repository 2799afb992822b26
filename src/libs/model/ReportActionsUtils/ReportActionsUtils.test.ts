/*
 * Tests the ordering, deletion and lookup helpers for report actions on small hand-made actions,
 * without filling any store. Two builders make a comment and an expense with ordinary defaults,
 * and the tests override just the fields they are about. The IDs of an expense derive from each
 * other, so the expected thread can be read from the expense's ID.
 */
import {CONST} from '@/CONST';
import type {OriginalMessage, Report, ReportAction} from '@/types';
import {getLastClosedReportAction, getOneTransactionThreadReportID, getSortedReportActions, isDeletedAction, withDEWRoutedActionsObject} from '.';

const {TYPE} = CONST.REPORT.ACTIONS;
const {CREATE, PAY} = CONST.IOU.REPORT_ACTION_TYPE;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

const MORNING = '2025-03-01 10:00:00.000';
const EVENING = '2025-03-01 20:00:00.000';

/**
 * The given fields come last and replace the defaults whole: a message passed in isn't merged with
 * Hello.
 */
function anAction(reportActionID: string, fields: Partial<ReportAction> = {}): ReportAction {
    return {reportActionID, actionName: TYPE.ADD_COMMENT, created: MORNING, message: [{html: 'Hello'}], ...fields};
}

/**
 * The payload is merged key by key, the outer fields are not. For the ID 2 the transaction is t2
 * and the thread is thread2.
 */
function anExpenseAction(id: string, message: Partial<OriginalMessage<typeof TYPE.IOU>> = {}, fields: Partial<ReportAction> = {}): ReportAction {
    return anAction(id, {
        actionName: TYPE.IOU,
        originalMessage: {type: CREATE, IOUTransactionID: `t${id}`, ...message},
        childReportID: `thread${id}`,
        ...fields,
    });
}

test('actions stand in the order in which they were made, the first action first and a preview after its expense', () => {
    // late and first share a time, and so do preview, 9 and 10, so time alone can't settle the
    // order.
    const actions = [
        anAction('late', {created: EVENING}),
        anAction('preview', {actionName: TYPE.REPORT_PREVIEW}),
        anAction('9'),
        anAction('10'),
        anAction('first', {actionName: TYPE.CREATED, created: EVENING}),
    ];
    const idsOf = (sorted: ReportAction[]) => sorted.map(({reportActionID}) => reportActionID);
    // The null is dropped. IDs compare as text, so 10 comes before 9.
    expect(idsOf(getSortedReportActions([...actions, null]))).toEqual(['first', '10', '9', 'preview', 'late']);
    expect(idsOf(getSortedReportActions(actions, true))).toEqual(['late', 'preview', '9', '10', 'first']);
    expect(() => getSortedReportActions({} as never)).toThrow('ReportActionsUtils.getSortedReportActions requires an array, received object');
});

/**
 * Emptied, with the deletion still pending: online it is ignored, offline it still counts as an
 * expense.
 */
const deleted: Partial<ReportAction> = {message: [{html: ''}], pendingAction: DELETE};

// The columns are the name, the actions, whether the device is offline, the report's transaction
// IDs and the expected thread. Payments don't count as expenses, and two transaction IDs rule out
// a single thread even if only one action is there.
test.each<[string, ReportAction[], Parameters<typeof getOneTransactionThreadReportID>[3], string[] | undefined, string | undefined]>([
    ['one expense', [anAction('1'), anExpenseAction('2')], false, undefined, 'thread2'],
    ['two expenses', [anExpenseAction('1'), anExpenseAction('2')], false, undefined, undefined],
    ['a second one that is being deleted', [anExpenseAction('1'), anExpenseAction('2', {}, deleted)], false, undefined, 'thread1'],
    ['the same while offline', [anExpenseAction('1'), anExpenseAction('2', {}, deleted)], true, undefined, undefined],
    ['a deleted expense', [anExpenseAction('1', {deleted: MORNING})], false, undefined, undefined],
    ['an expense and its payment', [anExpenseAction('1'), anExpenseAction('2', {type: PAY})], false, undefined, 'thread1'],
    ['an expense of another report', [anExpenseAction('1'), anExpenseAction('2')], false, ['t2'], 'thread2'],
    ['more expenses than actions', [anExpenseAction('1')], false, ['t1', 't2'], undefined],
])('a report with %s', (_name, actions, isOffline, transactionIDs, threadID) => {
    expect(getOneTransactionThreadReportID({type: CONST.REPORT.TYPE.EXPENSE}, undefined, actions, isOffline, transactionIDs)).toBe(threadID);
    // In a chat the same actions give no thread, whatever the row expects above.
    expect(getOneTransactionThreadReportID({type: CONST.REPORT.TYPE.CHAT}, undefined, actions, isOffline, transactionIDs)).toBeUndefined();
});

test('money sent between two people stands for its report', () => {
    const chat: Report = {reportID: '1', type: CONST.REPORT.TYPE.CHAT};
    const find = (chatReport: Report) => getOneTransactionThreadReportID({type: CONST.REPORT.TYPE.IOU}, chatReport, [anExpenseAction('1', {type: PAY})]);
    expect(find(chat)).toBe('thread1');
    // The chat must be between two people: in a group the payment gives no thread.
    expect(find({...chat, chatType: CONST.REPORT.CHAT_TYPE.GROUP})).toBeUndefined();
});

test('an action without a text is deleted, except those that never have one', () => {
    expect(isDeletedAction(anAction('1'))).toBe(false);
    expect(isDeletedAction(anAction('1', {message: []}))).toBe(true);
    expect(isDeletedAction(anAction('1', {message: {html: ''}}))).toBe(true);
    // A hold is exempt by its kind, before its missing message is looked at.
    expect(isDeletedAction(anAction('1', {message: [], actionName: TYPE.HOLD}))).toBe(false);
});

test('the latest closing counts, and old kinds of actions don’t', () => {
    const closed = {actionName: TYPE.CLOSED};
    const actions = {
        1: anAction('1', {...closed, created: EVENING}),
        2: anAction('2', closed),
        3: anAction('3'),
        4: anAction('4', {actionName: TYPE.DONATION}),
    };
    // Both 1 and 2 are closings; 1 is the later by ten hours.
    expect(getLastClosedReportAction(actions)?.reportActionID).toBe('1');
    expect(getLastClosedReportAction({3: anAction('3')})).toBeUndefined();
});

test('an outside workflow’s step brings its own action along', () => {
    const submitted = anAction('1', {actionName: TYPE.DYNAMIC_EXTERNAL_WORKFLOW_SUBMITTED, originalMessage: {to: 'bob@example.com'}});
    const actions = {1: submitted, 2: anAction('2')};
    const withRouted = withDEWRoutedActionsObject(actions);
    expect(Object.keys(withRouted ?? {})).toEqual(['1', '2', '1DEW']);
    // A millisecond later than the step, so it sorts right behind it.
    expect(withRouted?.['1DEW']).toMatchObject({created: '2025-03-01 10:00:00.001', originalMessage: {to: 'bob@example.com'}});
    expect(withDEWRoutedActionsObject({2: actions[2]})).toEqual({2: actions[2]});
});
