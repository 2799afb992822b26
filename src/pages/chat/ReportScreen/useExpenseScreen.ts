import {useRoute} from '@react-navigation/core';
import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {expenseView} from '@/components/chat/rows/beginning/expenseView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWideRHP} from '@/hooks/navigation/useWideRHP';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {createTransactionThreadReport} from '@/libs/actions/Report';
import {getExpenseShownIn, getIOUActionForTransactionID, getOriginalMessage, isMoneyRequestAction, listActions} from '@/libs/model/ReportActionsUtils';
import {isInvoiceReport, isMoneyRequestReport, isReportTransactionThread} from '@/libs/model/ReportUtils';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReportTransactions, getStoredViolations} from '@/libs/records/transactions';
import type {Report, Transaction} from '@/types';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The only expense of a report when the report has no message about it, as with one that came from a card. */
function findUntoldExpense(report: Report | undefined): Transaction | undefined {
    const [expense, ...others] = isMoneyRequestReport(report) || isInvoiceReport(report) ? getReportTransactions(report?.reportID) : [];
    // One that is being added or deleted has its message a moment later, or no longer.
    if (!expense || others.length > 0 || expense.pendingAction === ADD || expense.pendingAction === DELETE) {
        return undefined;
    }
    const actions = listActions(getAllReportActions(report?.reportID));
    const isTold = !!expense.linkedTrackedExpenseReportAction?.childReportID || !!getIOUActionForTransactionID(actions, expense.transactionID);
    // Without any message the report has yet to be loaded. With others only, the expense's own may lie among the older ones.
    const isComplete =
        actions.length === 1 || actions.some((action) => isMoneyRequestAction(action) && getOriginalMessage(action)?.IOUReportID === report?.reportID);
    return isComplete && !isTold ? expense : undefined;
}

const expenseHeader = createLateModule(() => import('@/pages/expenseReport/expense'));

/** What the screen needs beyond a chat's when its report is shown as one expense. */
export function useExpenseScreen(report: Report | undefined, isOpening: boolean) {
    const {key} = useRoute();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {wideRHPRouteKeys, markReportIDAsExpense} = useWideRHP();
    const {action, isThread} = useComputed(() => ({action: getExpenseShownIn(report), isThread: isReportTransactionThread(report)}), [report]);
    const isExpense = !!action;
    const view = useLateModule(expenseView, isExpense);
    const header = useLateModule(expenseHeader, isExpense && isThread);

    const expenseReportID = action && report?.reportID;
    useEffect(() => {
        if (expenseReportID) {
            markReportIDAsExpense(expenseReportID);
        }
    }, [expenseReportID, markReportIDAsExpense]);

    // A report of one expense shows that expense's thread with its own messages. It is asked for once: the server may refuse it.
    // An expense that is on its way to this report may yet be refused here, and its thread with it.
    const hasAskedForThread = useRef(false);
    const isSettled = !!action && !action.errors && action.pendingAction !== ADD;
    useEffect(() => {
        if (isSettled && !action.childReportID && !isThread && !isOpening && !hasAskedForThread.current) {
            hasAskedForThread.current = true;
            createTransactionThreadReport(report, action);
        }
    }, [action, isSettled, report, isThread, isOpening]);

    const untold = useComputed(() => (action || isOpening ? undefined : findUntoldExpense(report)), [action, report, isOpening]);
    useEffect(() => {
        if (untold && !hasAskedForThread.current) {
            hasAskedForThread.current = true;
            createTransactionThreadReport(report, undefined, untold, getStoredViolations(untold.transactionID));
        }
    }, [untold, report]);

    return {
        isExpense,
        isWaiting: isExpense && (!view || (isThread && !header)),
        threadID: isThread ? undefined : action?.childReportID,
        Header: isExpense && isThread ? header?.MoneyRequestHeader : undefined,
        ReceiptPane: action && !isSmallScreenWidth && wideRHPRouteKeys.includes(key) ? view?.MoneyRequestReceiptView : undefined,
    };
}
