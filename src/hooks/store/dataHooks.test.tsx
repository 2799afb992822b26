/*
 * Tests hooks for the account, the network, workspaces, expenses and chats by writing records to
 * the store and reading what the hooks return. The store is set up once and emptied before each
 * test, so a test has to write the records that it needs. Hooks are mostly drawn through `show`,
 * which supplies the providers, and later writes are wrapped in `act` so that the redraw is over
 * before the result is read. Where a result rests on computed records, `settle` has to come
 * between the write and the check.
 */
import {act, renderHook} from '@testing-library/react';
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {CurrentUserPersonalDetailsProvider} from '@/components/providers/CurrentUserPersonalDetailsProvider';
import {KorundListItemProvider} from '@/components/providers/KorundListItemProvider';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {usePermissions} from '@/hooks/account/usePermissions';
import {useSession} from '@/hooks/account/useSession';
import {useAncestors} from '@/hooks/chat/useAncestors';
import {useHasOutstandingChildTask} from '@/hooks/chat/useHasOutstandingChildTask';
import {useOriginalReportID} from '@/hooks/chat/useOriginalReportID';
import {useParticipantsInvoiceReport} from '@/hooks/expenses/useParticipantsInvoiceReport';
import {useReportWithTransactionsAndViolations} from '@/hooks/expenses/useReportWithTransactionsAndViolations';
import {useTransactionsByID} from '@/hooks/expenses/useTransactionsByID';
import {useTransactionViolations} from '@/hooks/expenses/useTransactionViolations';
import {usePreferredPolicy} from '@/hooks/workspace/usePreferredPolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {initDerivedValues} from '@/libs/KorundDerived';
import type {Report, ReportAction, Transaction, TransactionViolation} from '@/types';
import {pause} from '../../../tests/setup/pause';
import {useNetwork} from './useNetwork';

const {REPORT, REPORT_ACTIONS, REPORT_NAME_VALUE_PAIRS, TRANSACTION, TRANSACTION_VIOLATIONS, SECURITY_GROUP} = KORUNDKEYS.COLLECTION;
const {TYPE, STATE_NUM, STATUS_NUM, CHAT_TYPE, INVOICE_RECEIVER_TYPE} = CONST.REPORT;
const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * Hooks that go through useSession need these, since it throws outside KorundListItemProvider, as
 * the first test checks.
 */
function Providers({children}: {children: ReactNode}) {
    return (
        <KorundListItemProvider>
            <CurrentUserPersonalDetailsProvider>{children}</CurrentUserPersonalDetailsProvider>
        </KorundListItemProvider>
    );
}

/** Calls a hook as a screen of the app does. */
const show = <Result,>(hook: () => Result) => renderHook(hook, {wrapper: Providers}).result;

/** Lets computed records follow. */
const settle = () => act(() => pause(5));

/**
 * Belongs to report 1 unless `fields` says otherwise, because the spread comes last. The tests
 * that look up the expenses of report 1 lean on this default.
 */
function anExpense(transactionID: string, fields: Partial<Transaction> = {}): Transaction {
    return {transactionID, reportID: '1', amount: 1200, currency: 'USD', merchant: 'Café', created: '2025-03-01', ...fields};
}

/**
 * Ties three records together: the action itself, the expense named in its original message, and
 * the thread below it, which `childReportID` names.
 */
function anExpenseAction(reportActionID: string, IOUTransactionID: string, childReportID: string): ReportAction {
    return {
        reportActionID,
        actionName: CONST.REPORT.ACTIONS.TYPE.IOU,
        created: '2025-03-01 10:00:00.000',
        message: [{html: 'an expense'}],
        originalMessage: {type: CONST.IOU.REPORT_ACTION_TYPE.CREATE, IOUTransactionID},
        childReportID,
    };
}

/**
 * The fields are spread last, so a caller can replace the message too, as the task test does to
 * mark an action as deleted.
 */
function aComment(reportActionID: string, fields: Partial<ReportAction> = {}): ReportAction {
    const {ADD_COMMENT} = CONST.REPORT.ACTIONS.TYPE;
    return {reportActionID, actionName: ADD_COMMENT, created: '2025-03-01 10:00:00.000', message: [{html: 'Hello'}], ...fields};
}

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
    initDerivedValues();
});
// All tests here share one store, and a record left behind would change what the next test reads.
beforeEach(() => Korund.clear());

test('the signed-in person is who the session says, with what the list knows of them', async () => {
    // React also logs an error that is thrown while drawing; the empty mock keeps it out of the
    // test's output.
    jest.spyOn(console, 'error').mockImplementation(() => {});
    expect(() => renderHook(() => useSession())).toThrow('useKorundContext must be used within a KorundListItemProvider [key: session]');

    const result = show(() => ({session: useSession(), details: useCurrentUserPersonalDetails()}));
    // Inside the provider a missing session gives undefined instead of an error, and the details
    // fall back to the default account number.
    expect(result.current).toEqual({session: undefined, details: {accountID: CONST.DEFAULT_NUMBER_ID, email: undefined}});
    await act(() => Korund.set(KORUNDKEYS.SESSION, {accountID: 7, email: 'ann@example.com'}));
    expect(result.current.details).toEqual({accountID: 7, email: 'ann@example.com'});
    await act(() => Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {7: {accountID: 7, displayName: 'Ann'}, 8: {accountID: 8}}));
    // Only the record of account 7, the one in the session, is taken from the list. Its display
    // name is added, and the email stays although that record has none.
    expect(result.current.details).toEqual({accountID: 7, email: 'ann@example.com', displayName: 'Ann'});
});

test('permissions follow the betas and keep their identity otherwise', async () => {
    const result = show(usePermissions);
    const before = result.current;
    expect(before.isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS)).toBe(false);
    await act(() => Korund.set(KORUNDKEYS.SESSION, {accountID: 7}));
    // Compares identity, not content: signing in changes nothing that the permissions are made
    // from, so the very same object must come back.
    expect(result.current).toBe(before);
    await act(() => Korund.set(KORUNDKEYS.BETAS, [CONST.BETAS.ALL]));
    // DEFAULT_ROOMS is not in the stored list itself; ALL turns it on.
    expect(result.current.isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS)).toBe(true);
});

test('the end of being offline is told once, to the latest callback', async () => {
    const {NETWORK_STATUS} = CONST.NETWORK;
    const [first, second] = [jest.fn(), jest.fn()];
    await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true, networkStatus: NETWORK_STATUS.OFFLINE});
    const {result, rerender} = renderHook(({onReconnect}) => useNetwork({onReconnect}), {initialProps: {onReconnect: first}});
    expect(result.current.isOffline).toBe(true);
    // With an unknown status the hook says online although the stored `isOffline` is still true.
    // That doesn't count as a reconnect: `first`, the callback at this moment, ends with zero
    // calls.
    await act(() => Korund.merge(KORUNDKEYS.NETWORK, {networkStatus: NETWORK_STATUS.UNKNOWN}));
    expect(result.current.isOffline).toBe(false);
    // The callback is swapped while the stored `isOffline` is still true, so a hook that held on
    // to the callback of its first draw would call `first` below.
    rerender({onReconnect: second});
    await act(() => Korund.merge(KORUNDKEYS.NETWORK, {isOffline: false}));
    await act(() => Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true}));
    // The single call of `second` comes from the step from true to false; going offline again adds
    // none.
    expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

test('a company can settle which workspace its people use', async () => {
    const result = show(usePreferredPolicy);
    expect(result.current).toEqual({isRestrictedToPreferredPolicy: false, preferredPolicyID: undefined, isRestrictedPolicyCreation: false});
    // The group is reached in steps: the domain of the session's email gives group 5 in the domain
    // list, and that number gives the group's record. All three are written at once, so the hook
    // finds the whole chain.
    const setGroup = (restrictedPrimaryPolicyID: string) =>
        Korund.multiSet({
            [KORUNDKEYS.SESSION]: {email: 'ann@example.com'},
            [KORUNDKEYS.MY_DOMAIN_SECURITY_GROUPS]: {'example.com': '5'},
            [memberKey(SECURITY_GROUP, '5')]: {enableRestrictedPrimaryPolicy: true, enableRestrictedPolicyCreation: true, restrictedPrimaryPolicyID},
        });
    await act(() => setGroup('office'));
    expect(result.current).toEqual({isRestrictedToPreferredPolicy: true, preferredPolicyID: 'office', isRestrictedPolicyCreation: true});
    await act(() => setGroup(' '));
    // A blank policy ID lifts the restriction even though the group still has it enabled, but the
    // ID itself is passed on as stored, so callers should look at the flag and not at the ID.
    expect(result.current).toMatchObject({isRestrictedToPreferredPolicy: false, preferredPolicyID: ' '});
});

test('an expense that is being deleted stays in sight only while offline', async () => {
    // The list is made once, outside the drawn function, so the hook gets the same array at each
    // draw.
    const transactionIDs = ['a', 'missing', 'b'];
    const result = show(() => ({report: useReportWithTransactionsAndViolations('1'), listed: useTransactionsByID(transactionIDs)}));
    const before = result.current.report;
    expect(before).toEqual([undefined, [], {}]);

    await act(() => Korund.multiSet({[memberKey(TRANSACTION, 'a')]: anExpense('a'), [memberKey(TRANSACTION, 'b')]: anExpense('b', {pendingAction: DELETE})}));
    // The report's expenses are looked up through computed records, which need a moment after the
    // write.
    await settle();
    const readIDs = () => result.current.report[1].map(({transactionID}) => transactionID);
    expect(readIDs()).toEqual(['a']);
    // Results keep the order and places of the IDs asked for: the unknown one leaves undefined at
    // index 1. This hook also lists b, which is being deleted, while the report leaves it out.
    expect(result.current.listed[0].map((transaction) => transaction?.transactionID)).toEqual(['a', undefined, 'b']);
    await act(() => Korund.set(KORUNDKEYS.NETWORK, {isOffline: true, networkStatus: CONST.NETWORK.NETWORK_STATUS.OFFLINE}));
    // No expense was written in between; going offline alone brings b back into the report.
    expect(readIDs()).toEqual(['a', 'b']);
});

test('violations come without those put away, and all that is forbidden as one', async () => {
    const {PROHIBITED_EXPENSE, MISSING_TAG, OVER_LIMIT, OVER_AUTO_APPROVAL_LIMIT} = CONST.VIOLATIONS;
    const violation = (name: TransactionViolation['name'], data?: TransactionViolation['data']) => ({name, type: CONST.VIOLATION_TYPES.VIOLATION, data});
    await Korund.multiSet({
        [KORUNDKEYS.SESSION]: {accountID: 7, email: 'ann@example.com'},
        [memberKey(TRANSACTION, 'a')]: anExpense('a', {
            comment: {dismissedViolations: {[MISSING_TAG]: {'ann@example.com': 1}, [OVER_LIMIT]: {'bob@example.com': 1}}},
        }),
        [memberKey(TRANSACTION_VIOLATIONS, 'a')]: [
            violation(PROHIBITED_EXPENSE, {prohibitedExpenseRule: ['alcohol']}),
            violation(MISSING_TAG),
            violation(OVER_LIMIT),
            violation(OVER_AUTO_APPROVAL_LIMIT),
            violation(PROHIBITED_EXPENSE, {prohibitedExpenseRule: ['gambling', 'tobacco']}),
        ],
    });
    // Five violations become two. The one for the auto-approval limit is left out although nobody
    // dismissed it, and the two prohibited ones are joined at the end, their rules in stored
    // order: alcohol, then gambling and tobacco.
    expect(show(() => useTransactionViolations('a')).current).toEqual([
        violation(OVER_LIMIT),
        violation(PROHIBITED_EXPENSE, {prohibitedExpenseRule: ['alcohol', 'gambling', 'tobacco']}),
    ]);
    expect(show(() => useTransactionViolations('')).current).toEqual([]);
});

test('an action is held by its report, by the parent, or by the thread of the only expense', async () => {
    // Report 1 has one expense, a, whose action 10 opens thread 5, and the comment 11 lies in that
    // thread. Report 9 is named as the parent but has no record of its own.
    await Korund.multiSet({
        [memberKey(REPORT, '1')]: {reportID: '1', type: TYPE.EXPENSE, parentReportID: '9'} satisfies Report,
        [memberKey(REPORT_ACTIONS, '1')]: {10: anExpenseAction('10', 'a', '5')},
        [memberKey(REPORT_ACTIONS, '5')]: {11: aComment('11')},
        [memberKey(TRANSACTION, 'a')]: anExpense('a'),
    });
    await settle();
    const find = (reportID: string | undefined, reportActionID: string, childReportID?: string) =>
        show(() => useOriginalReportID(reportID, {reportActionID, childReportID})).current;
    expect(find(undefined, '10')).toBeUndefined();
    expect(find('1', '10')).toBe('1');
    // An action whose child is the report itself is the one that the report hangs from, so the
    // answer is the parent, 9, even with no actions stored there.
    expect(find('1', '20', '1')).toBe('9');
    // Action 11 isn't in report 1, but the report has a single expense, so that expense's thread
    // is searched as well.
    expect(find('1', '11')).toBe('5');

    // With b as a second expense there is no only thread any more, and the same question about
    // action 11 finds nothing.
    await act(() =>
        Korund.multiSet({
            [memberKey(REPORT_ACTIONS, '1')]: {10: anExpenseAction('10', 'a', '5'), 12: anExpenseAction('12', 'b', '6')},
            [memberKey(TRANSACTION, 'b')]: anExpense('b'),
        }),
    );
    await settle();
    expect(find('1', '11')).toBeUndefined();
});

test('a chat has another open task when one of its tasks is neither this one, done nor deleted', async () => {
    // The action's ID serves as the ID of its task report too, so report 2 below is the task of
    // action 2.
    const task = (id: string, fields: Partial<ReportAction> = {}) =>
        aComment(id, {childReportID: id, childType: TYPE.TASK, childStateNum: STATE_NUM.OPEN, childStatusNum: STATUS_NUM.OPEN, ...fields});
    const key = memberKey(REPORT_ACTIONS, '1');
    // Each entry fails for a different reason: 2 is the task asked about, 3 is approved, 4 is
    // marked as deleted in its message, and 5 is a plain comment.
    await Korund.set(key, {
        2: task('2'),
        3: task('3', {childStateNum: STATE_NUM.APPROVED}),
        4: task('4', {message: [{isDeletedParentAction: true}]}),
        5: aComment('5'),
    });
    const result = show(() => useHasOutstandingChildTask({reportID: '2', parentReportID: '1'}));
    expect(result.current).toBe(false);
    await act(() => Korund.merge(key, {6: task('6')}));
    expect(result.current).toBe(true);
});

test('the invoice room of a receiver is found once it is known not to be archived', async () => {
    const room = (reportID: string): Report => ({
        reportID,
        type: TYPE.CHAT,
        chatType: CHAT_TYPE.INVOICE,
        policyID: 'office',
        invoiceReceiver: {type: INVOICE_RECEIVER_TYPE.INDIVIDUAL, accountID: 8},
    });
    await Korund.multiSet({[memberKey(REPORT, '1')]: room('1'), [memberKey(REPORT, '2')]: room('2')});
    // The two rooms differ only in their ID, and the archive mark is kept in a separate record,
    // not in the report. Without that record nothing would rule out room 1.
    await Korund.set(memberKey(REPORT_NAME_VALUE_PAIRS, '1'), {private_isArchived: '2025-03-01 10:00:00.000'});
    const find = (receiverID: number, policyID: string) =>
        show(() => useParticipantsInvoiceReport(receiverID, INVOICE_RECEIVER_TYPE.INDIVIDUAL, policyID)).current?.reportID;
    // The second and third lookups each change one thing, the receiver or the workspace, and
    // either is enough to find no room.
    expect([find(8, 'office'), find(9, 'office'), find(8, 'shop')]).toEqual(['2', undefined, undefined]);
});

test('the ancestors of a thread follow their records, and no others', async () => {
    // The thread itself is never stored; the hook gets it as an argument and reads only what lies
    // above it.
    const thread: Report = {reportID: '3', parentReportID: '2', parentReportActionID: '20'};
    await Korund.multiSet({
        [memberKey(REPORT, '2')]: {reportID: '2', parentReportID: '1', parentReportActionID: '10'},
        [memberKey(REPORT_ACTIONS, '2')]: {20: aComment('20')},
        [memberKey(REPORT, '1')]: {reportID: '1'},
    });
    const result = show(() => useAncestors(thread));
    const readActionIDs = () => result.current.map(({reportAction}) => reportAction.reportActionID);
    // Report 1 is there, but its action 10 is not, so the chain stops after 20.
    expect(readActionIDs()).toEqual(['20']);
    await act(() => Korund.set(memberKey(REPORT_ACTIONS, '1'), {10: aComment('10')}));
    // The topmost ancestor comes first, so the newly found 10 is put before 20.
    expect(readActionIDs()).toEqual(['10', '20']);

    const before = result.current;
    await act(() => Korund.set(memberKey(REPORT, '9'), {reportID: '9'}));
    // Report 9 isn't in the chain, so writing it must leave the same array in place.
    expect(result.current).toBe(before);
});
