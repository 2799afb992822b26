/*
 * Tests the debug pages' helpers from the text of a single field up to the stored record. The
 * first table runs the checks and compares the fault each one raises. The next tests apply a form
 * to a record that has changed meanwhile, and save or remove one action or violation among
 * several. The last table signs in with a report and asks why its inbox row is shown and marked.
 * Those that touch the store fill it through `signInWith` first.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund, memberKey} from '@/korund';
import {saveDebugAction, saveDebugViolation} from '@/libs/actions/Troubleshoot/debugRecords';
import type {Report} from '@/types';
import {aComment, aCreatedAction, aDM, aRoom, aWorkspace, BEN, LATER, participantsOf, type Records, signInWith} from '../../../../tests/builders';
import {applyChanges} from './applyChanges';
import {DebugError, validateArray, validateConstantEnum, validateDate, validateObject} from './checks';
import {VIOLATION_DATA} from './fields';
import {explainRow, type RowReasons} from './reasons';
import {validateDraftProperty, validateReportActionJSON, validateTransactionViolationJSON} from './validate';

// The store is given its keys here, before any test reads or writes it.
Korund.init({keys: KORUNDKEYS});

const {REPORT, REPORT_ACTION, TRANSACTION, TRANSACTION_VIOLATION} = CONST.DEBUG.FORMS;

/** Nothing for a value that is accepted. */
function findFault(check: () => void): unknown {
    try {
        check();
        return undefined;
    } catch (error) {
        // Flattens a `DebugError` into its key followed by the values of its cause, such as
        // `debug.missingProperty` and `created`. Any other error, like the one for text that is no
        // JSON, becomes 'unreadable'.
        return error instanceof DebugError ? [error.key, ...Object.values(error.cause ?? {})] : 'unreadable';
    }
}

const json = JSON.stringify;
const action = {reportActionID: '1', reportID: '2', actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, created: '2024-03-05 14:07:09.042'};
/**
 * Compares only a part of the expected values, so a case needn't repeat the description of a whole
 * table.
 */
const invalid = (text: string) => ['debug.invalidValue', expect.stringContaining(text)];
/**
 * Has a group and a number in it. The allowed values come out as a, b and 3, so 'b' passes and 'A'
 * fails, as case counts.
 */
const GROUPED = {FIRST: 'a', GROUP: {SECOND: 'b', THIRD: 3}};

// Each case has a name, a check and the fault it should raise. The checks are wrapped in functions
// so that they run inside `findFault`; called directly, the first one to throw would stop the
// table from being built. Note the pair with `state: 1`: a list accepts it, because the content is
// turned into text before it is looked up, while an object refuses it, because a table there takes
// text only.
test.each<[string, () => void, unknown]>([
    ['an empty date', () => validateDate(''), undefined],
    ['a day', () => validateDate('2024-03-05'), undefined],
    ['a time', () => validateDate('2024-03-05 14:07:09.042'), undefined],
    ['a day that there is not', () => validateDate('2024-02-30'), invalid('yyyy-MM-dd HH:mm:ss.SSS')],
    ['a day in another order', () => validateDate('05/03/2024'), invalid('yyyy-MM-dd')],
    ['a value of a group', () => validateConstantEnum('b', GROUPED), undefined],
    ['another case', () => validateConstantEnum('A', GROUPED), ['debug.invalidValue', 'a | b | 3 | undefined']],
    ['items of a type', () => validateArray('[1, 2]', 'number'), undefined],
    ['one item of another type', () => validateArray('[1, "2"]', 'number'), invalid('number')],
    ['no list', () => validateArray('{}', 'number'), invalid('number')],
    ['items with a value of a table, as text', () => validateArray(json([{state: 1}]), {state: CONST.REPORT.STATE_NUM}), undefined],
    ['the same in an object', () => validateObject(json({state: 1}), {state: CONST.REPORT.STATE_NUM}), invalid('undefined')],
    ['data of a violation', () => validateObject(json({errorIndexes: [], isTransactionOlderThan7Days: false}), VIOLATION_DATA), undefined],
    ['a number given as text', () => validateObject(json({surcharge: '5'}), VIOLATION_DATA), invalid('surcharge: number')],
    ['a property that nobody knows', () => validateObject(json({toString: 1}), VIOLATION_DATA), invalid('surcharge')],
    ['a list for an object', () => validateObject('[]', VIOLATION_DATA), invalid('surcharge')],
    ['people by their numbers', () => validateDraftProperty(REPORT, 'participants', json(participantsOf([BEN]))), undefined],
    ['people by their names', () => validateDraftProperty(REPORT, 'participants', json({ben: {role: 'admin'}})), invalid('[number]')],
    ['a state', () => validateDraftProperty(REPORT, 'stateNum', '2'), undefined],
    ['a state that there is not', () => validateDraftProperty(REPORT, 'stateNum', '7'), invalid('0 | 1 | 2')],
    ['an amount in words', () => validateDraftProperty(TRANSACTION, 'amount', 'ten'), invalid('number')],
    ['an object that cannot be read', () => validateDraftProperty(TRANSACTION, 'comment', '{'), 'unreadable'],
    ['a violation without a name', () => validateDraftProperty(TRANSACTION_VIOLATION, 'name', ''), ['debug.missingValue']],
    ['an action', () => validateReportActionJSON(json(action)), undefined],
    ['an action without its time', () => validateReportActionJSON(json({...action, created: undefined})), ['debug.missingProperty', 'created']],
    ['an empty time', () => validateReportActionJSON(json({...action, created: ''})), ['debug.missingProperty', 'created']],
    [
        'a number given as text in an action',
        () => validateReportActionJSON(json({...action, childManagerAccountID: '5'})),
        ['debug.invalidProperty', 'childManagerAccountID', 'number | undefined'],
    ],
    ['no record', () => validateReportActionJSON('[]'), invalid('object')],
    [
        'an unknown kind of violation',
        () => validateTransactionViolationJSON(json({name: 'hold', type: 'joke'})),
        ['debug.invalidProperty', 'type', 'violation | notice | warning | undefined'],
    ],
])('%s', (_name, check, fault) => {
    expect(findFault(check)).toEqual(fault);
});

test('only what somebody has changed is written, as what it was', () => {
    const opened = {reportID: '1', reportName: 'Old', total: 500, isPinned: true, participants: {5: {role: 'admin'}}, description: 'x'};
    // Stands for an update that came in while the form was open. The form still holds the 500 it
    // was filled with, so `total` counts as untouched and the newer 900 has to survive.
    const now = {...opened, lastMessageText: 'Came meanwhile', total: 900};
    // `reportID` is fixed, so the '2' is ignored. `hasOutstandingChildTask` was absent before,
    // which equals an unticked box, so it isn't added. `participants` is missing from the form and
    // therefore stays. The '7' has to become a number.
    const values = {reportID: '2', reportName: 'New', total: '500', isPinned: false, hasOutstandingChildTask: false, ownerAccountID: '7', description: ''};
    // Emptying a text box removes the field, so the expected record has no `description`.
    const {description: _, ...rest} = now;
    expect(applyChanges(REPORT, now, opened, values)).toEqual({...rest, reportName: 'New', isPinned: false, ownerAccountID: 7});
    // The text of an object field is parsed, and here it yields a list.
    expect(applyChanges(REPORT_ACTION, action, action, {message: '[{"text": "Hi"}]'})).toEqual({...action, message: [{text: 'Hi'}]});
});

test('a change of one action or violation leaves the others alone', async () => {
    const [first, second] = [aComment('One', {reportActionID: '1'}), aComment('Two', {reportActionID: '2'})];
    await signInWith({reports: [aDM()], actions: {1: [first, second]}});
    const changed = {...first, message: [], originalMessage: {html: 'Other'}} as typeof first;
    await saveDebugAction('1', '1', changed);
    // Null in place of an action removes it, which leaves only the changed one in the report.
    await saveDebugAction('1', '2', null);
    expect(Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, '1'))).toEqual({1: changed});

    const key = memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_VIOLATIONS, '5');
    const [hold, rter, tag] = (['hold', 'rter', 'missingTag'] as const).map((name) => ({name, type: 'violation' as const}));
    // The filter is for the types, which may allow undefined for an item taken out of a list; both
    // violations are there.
    await Korund.set(
        key,
        [hold, rter].filter((one) => !!one),
    );
    // Without an old violation the new one is added at the end, giving hold, rter, missingTag.
    // Without a new one the old is removed, giving rter, missingTag. With both, the new takes the
    // place of the old, so the notice stays ahead of missingTag.
    await saveDebugViolation('5', undefined, tag);
    // The first violation is read from the store again for each call, since the call before may
    // have put another one there.
    await saveDebugViolation('5', Korund.get(key)?.[0], undefined);
    await saveDebugViolation('5', Korund.get(key)?.[0], {name: 'rter', type: 'notice'});
    expect(Korund.get(key)).toEqual([{name: 'rter', type: 'notice'}, tag]);
});

const VISIBLE = 'debug.reasonVisibleInLHN';
// A colour that a case leaves out is expected to be undefined. The last case shows the order of
// reasons: the report is pinned too, but its error is what gets named.
test.each<[string, Report, Records, {visible: string | null; green?: string; red?: string}]>([
    ['a chat like any other', aDM(), {}, {visible: `${VISIBLE}.isFocused`}],
    ['an empty chat without a row', aDM({lastMessageText: ''}), {actions: {1: [aCreatedAction()]}}, {visible: null}],
    ['pinned', aDM({isPinned: true}), {}, {visible: `${VISIBLE}.pinnedByUser`}],
    ['mentioned', aDM({lastMentionedTime: LATER}), {}, {visible: `${VISIBLE}.hasGBR`, green: 'debug.reasonGBR.isUnreadWithMention'}],
    [
        'refused and pinned',
        aRoom({errorFields: {reportName: {1: 'No'}}, isPinned: true}),
        {workspaces: [aWorkspace()]},
        {visible: `${VISIBLE}.hasRBR`, red: 'debug.reasonRBR.hasErrors'},
    ],
])('the inbox row of a report: %s', async (_name, report, records, {visible, green, red}) => {
    await signInWith({...records, reports: [report]});
    const reasons: RowReasons = new Computation(() => explainRow(report.reportID)).get();
    expect([reasons.visible, reasons.green?.reason, reasons.red?.reason]).toEqual([visible, green, red]);
    // A report that isn't in the store gives null for each reason instead of throwing.
    expect(new Computation(() => explainRow('gone')).get()).toMatchObject({visible: null, green: null, red: null});
});
