import {NavigationContext} from '@react-navigation/core';
import {act} from '@testing-library/react';
import type {ContextType} from 'react';
import {CONST} from '@/CONST';
import {NarrowPaneContext} from '@/hooks/layout/useResponsiveLayout';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Report, ReportAction} from '@/types';
import {aComment, anExpense, anExpenseAction, anExpenseReport, aThread, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {useGoToReport} from './useGoToReport';

const {REPORT_ACTIONS, REPORT_ACTIONS_PAGES} = KORUNDKEYS.COLLECTION;
const report = anExpenseReport({reportID: '5'});
const expense = anExpense(report);
const expenseAction = anExpenseAction(expense, {childReportID: '6'});
const other = anExpenseAction(anExpense(report, {transactionID: '501'}), {reportActionID: '951', childReportID: '7'});
const isOnItsWay = {...expenseAction, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD};
const comment = aComment();
const GONE = '999';

type Case = {
    told?: Partial<Report>;
    actions?: ReportAction[];
    linkedID?: string;
    /** What of the thread has been loaded. */
    page?: string[];
    isInPanel?: boolean;
    /** The list through which the panel's arrows lead. */
    paged?: string[];
    isOpening?: boolean;
    /** What the report has a moment later. */
    later?: ReportAction;
};

function Screen({linkedID, isOpening}: {linkedID?: string; isOpening: boolean}) {
    useGoToReport('6', linkedID, isOpening);
    return null;
}

test.each<[what: string, question: Case, isLed: boolean]>([
    ['that is alone', {}, true],
    ['beside another', {actions: [expenseAction, other]}, false],
    ['beside others that this device has yet to hear of', {told: {transactionCount: 2}}, false],
    ['whose neighbour goes while it is read', {actions: [expenseAction, other], later: {...other, message: []}}, false],
    ['whose neighbour has gone when the server answers', {actions: [expenseAction, other], later: {...other, message: []}, isOpening: true}, true],
    ['that is being moved here', {actions: [isOnItsWay]}, false],
    ['that has been moved here', {actions: [isOnItsWay], later: expenseAction}, true],
    ['at a message', {linkedID: comment.reportActionID}, true],
    ['at a message that the report does not show', {linkedID: comment.reportActionID, page: [comment.reportActionID]}, false],
    ['at a message that has gone', {linkedID: GONE}, true],
    ['in the panel', {isInPanel: true}, true],
    ['in the panel, on the way through a list', {isInPanel: true, paged: [expense.transactionID, '501']}, false],
])('the thread of an expense %s', async (_what, question, isLed) => {
    const {told, actions = [expenseAction], linkedID, page, isInPanel = false, paged, isOpening = false, later} = question;
    await startTestApp();
    await signInWith({reports: [{...report, ...told}, aThread(report, expenseAction)], expenses: [expense], actions: {5: actions, 6: [comment]}});
    await Korund.set(memberKey(REPORT_ACTIONS_PAGES, '6'), page ? [page] : null);
    await Korund.set(KORUNDKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS, paged ?? null);
    const dispatch = jest.fn();
    const navigation = {dispatch, isFocused: () => true, addListener: () => () => {}} as unknown as ContextType<typeof NavigationContext>;
    await renderInApp(
        <NavigationContext value={navigation}>
            <NarrowPaneContext value={isInPanel}>
                <Screen linkedID={linkedID} isOpening={isOpening} />
            </NarrowPaneContext>
        </NavigationContext>,
    );
    if (later) {
        await act(() => Korund.merge(memberKey(REPORT_ACTIONS, '5'), {[later.reportActionID]: {...later, pendingAction: null}}));
    }
    expect(dispatch.mock.calls.map(([{payload}]) => payload.params)).toEqual(isLed ? [{reportID: '5'}] : []);
});
