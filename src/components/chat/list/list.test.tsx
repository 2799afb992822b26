import {act, fireEvent, renderHook, screen} from '@testing-library/react';
import {useState} from 'react';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {markCommentAsUnread} from '@/libs/actions/Report';
import {getReport} from '@/libs/records/reports';
import {
    aComment,
    aCreatedAction,
    aDM,
    anAction,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    aThread,
    BEN,
    signInWith,
} from '../../../../tests/builders';
import {pause} from '../../../../tests/setup/pause';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {ListBoundaryLoader} from './ListBoundaryLoader';
import {useListContent} from './useListContent';
import {useReadMarking} from './useReadMarking';
import {useReportUnreadMessageScrollTracking} from './useReportUnreadMessageScrollTracking';
import {getReadUntil, useUnreadMarker} from './useUnreadMarker';

jest.mock('@/libs/network/API', () => ({
    write: (_command: string, _parameters: object, {optimisticData}: {optimisticData: never[]}) => mockUpdate(optimisticData),
}));
const mockUpdate = Korund.update;

const {FOOTER} = CONST.LIST_COMPONENTS;
const [READ_AT, SENT_AT] = ['2020-01-01 10:00:00.000', '2020-01-01 11:00:00.000'];
const chat = {...aDM(), lastReadTime: READ_AT, lastVisibleActionCreated: SENT_AT, lastMessageText: 'Hello'};
const {reportID} = chat;
const isRead = () => (getReport(reportID)?.lastReadTime ?? '') >= SENT_AT;

beforeEach(async () => {
    await startTestApp();
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), chat);
});

test('a chat is read when its end is seen, and what the user marks unread stays so until they have been elsewhere', async () => {
    const goTo = async (topmostReportID: string) => {
        Korund.merge(KORUNDKEYS.PLACE, {topmostReportID});
        await settle();
    };
    await goTo(reportID);
    const readActionSkippedRef = {current: false};
    const {rerender} = renderHook((isWatching) => useReadMarking({reportID, isWatching, lineTime: SENT_AT, readActionSkippedRef}), {initialProps: false});
    const lookAgain = async () => {
        rerender(false);
        rerender(true);
        await settle();
    };
    expect([isRead(), readActionSkippedRef.current]).toEqual([false, true]);
    await lookAgain();
    expect(isRead()).toBe(true);

    markCommentAsUnread(reportID, aComment('Hello', {created: SENT_AT, actorAccountID: BEN.accountID}));
    await lookAgain();
    expect(isRead()).toBe(false);

    await goTo('another');
    await goTo(reportID);
    await lookAgain();
    expect(isRead()).toBe(true);
});

test("what one has done to a report's one expense is no news, unless somebody has said something before it", async () => {
    const at = (minute: number) => `2020-01-01 10:0${minute}:00.000`;
    const report = anExpenseReport({lastReadTime: at(1)});
    const expense = anExpenseAction(anExpense(report));
    const thread = aThread(report, expense);
    const resolved = anAction(CONST.REPORT.ACTIONS.TYPE.RESOLVED_DUPLICATES, undefined, {created: at(3)});
    const said = (minute: number, fields = {}) => aComment('Hi', {reportActionID: `${minute}`, created: at(minute), ...fields});
    const [before, after] = [said(2, {actorAccountID: BEN.accountID}), said(4, {actorAccountID: BEN.accountID})];
    await signInWith({reports: [anExpenseChat(), report, thread], actions: {[report.reportID]: [expense], [thread.reportID]: [resolved]}});

    expect(getReadUntil(report.reportID, [after, resolved, said(1)])).toBe(at(3));
    expect(getReadUntil(report.reportID, [resolved, before, said(1)])).toBe(at(1));
    // One's own comment can have been marked unread.
    expect(getReadUntil(report.reportID, [said(2), said(1)])).toBe(at(1));
});

test('a report of one expense does not tell it again among its messages, also before the thread is there', async () => {
    const report = anExpenseReport();
    const comment = aComment();
    const expense = anExpenseAction(anExpense(report), {childReportID: undefined});
    await signInWith({reports: [anExpenseChat(), report], actions: {[report.reportID]: [comment, expense, aCreatedAction()]}});
    const options = {report, parentReportAction: undefined, shouldOpenAtEnd: false, isLoadingInitialReportActions: false, onLeaveLink: () => {}};
    const {result} = renderHook(() => useListContent(options));
    await settle();
    expect(result.current.actions.map(({actionName}) => actionName)).toEqual([comment.actionName, CONST.REPORT.ACTIONS.TYPE.CREATED]);
});

test('offline an expense that was never opened on this device is shown all the same', async () => {
    const report = anExpenseReport();
    const expense = anExpenseAction(anExpense(report));
    const thread = aThread(report, expense);
    await signInWith({reports: [anExpenseChat(), report, thread], actions: {[report.reportID]: [expense]}});
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true});
    const options = {parentReportAction: expense, shouldOpenAtEnd: false, isLoadingInitialReportActions: true, onLeaveLink: () => {}};
    // Alone on its report it is shown by that, else by its thread.
    const {result} = renderHook(() => [report, thread].map((shown) => useListContent({...options, report: shown})));
    await settle();
    expect(result.current.map(({actions}) => actions.map(({actionName}) => actionName))).toEqual([['CREATED'], ['CREATED']]);
});

test('what comes before the app knows that it has a connection again was not watched', async () => {
    const bens = (reportActionID: string) => aComment('Hi', {reportActionID, created: getDBTime(), actorAccountID: BEN.accountID});
    const options = {reportID, readUntil: SENT_AT, isWatching: true, hasOlderActions: false};
    const read = [aComment('Hello', {created: SENT_AT, actorAccountID: BEN.accountID})];
    const {result, rerender} = renderHook((actions) => useUnreadMarker({...options, actions}), {initialProps: read});
    await act(() => pause(5));
    rerender([bens('watched'), ...read]);
    expect(result.current).toBeUndefined();

    await act(() => Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true}));
    await act(() => pause(5));
    rerender([bens('missed'), ...read]);
    expect(result.current).toBe('missed');
});

test('the unread line comes with the end of the history, also when that brings nothing to show', () => {
    const actions = [aComment('Hi', {reportActionID: 'first', created: SENT_AT, actorAccountID: BEN.accountID})];
    const options = {reportID, readUntil: '', isWatching: false, actions};
    const {result, rerender} = renderHook((hasOlderActions) => useUnreadMarker({...options, hasOlderActions}), {initialProps: true});
    expect(result.current).toBeUndefined();
    rerender(false);
    expect(result.current).toBe('first');
});

test('the pill shows until the unread line is reached, and the reading that was held back is made then, but not in a hidden window', async () => {
    const options = {currentVerticalScrollingOffsetRef: {current: 0}, readActionSkippedRef: {current: true}, onTrackScrolling: () => {}};
    const {result, rerender} = renderHook(() =>
        useReportUnreadMessageScrollTracking({...options, reportID, unreadMarkerReportActionIndex: 4, isInverted: true}),
    );
    const see = (...indexes: number[]) => {
        act(() => result.current.onViewableItemsChanged({viewableItems: indexes.map((index) => ({index}))}));
        return [result.current.isFloatingMessageCounterVisible, isRead()];
    };
    expect(see(10, 17)).toEqual([true, false]);

    const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
    rerender();
    expect(see(0, 7)).toEqual([true, false]);
    visibility.mockRestore();
    rerender();
    expect(see(0, 7)).toEqual([false, true]);
    await settle();
});

test('missing history stays a skeleton offline, where a failed page offers no retry', async () => {
    await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true});
    const {rerender} = await renderInApp(<ListBoundaryLoader type={FOOTER} lastReportActionName={CONST.REPORT.ACTIONS.TYPE.CREATED} />);
    expect(screen.queryByTestId('ReportActionsSkeletonView')).toBeNull();
    rerender(<ListBoundaryLoader type={FOOTER} lastReportActionName={CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT} />);
    expect(screen.queryByTestId('ReportActionsSkeletonView')).not.toBeNull();
    rerender(<ListBoundaryLoader type={FOOTER} hasError />);
    expect([!!screen.queryByText(/An error occurred/), !!screen.queryByRole('button')]).toEqual([true, false]);
});

/** Only the second try starts a request. */
function FailedEnd() {
    const [tries, setTries] = useState(0);
    return <ListBoundaryLoader type={FOOTER} hasError={tries < 2} isLoadingOlderReportActions={tries >= 2} onRetry={() => setTries(tries + 1)} />;
}

test('a retry that starts nothing can be pressed again; one that does keeps its line while it loads', async () => {
    await renderInApp(<FailedEnd />);
    fireEvent.click(screen.getByRole('button'));
    await settle();
    expect(screen.queryByRole('progressbar')).toBeNull();
    fireEvent.click(screen.getByRole('button'));
    await settle();
    expect([!!screen.queryByText(/An error occurred/), !!screen.queryByRole('progressbar')]).toEqual([true, true]);
});
