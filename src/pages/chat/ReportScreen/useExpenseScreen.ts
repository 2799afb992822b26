import {useRoute} from '@react-navigation/core';
import {useEffect, useRef} from 'react';
import {expenseView} from '@/components/chat/rows/beginning/expenseView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWideRHP} from '@/hooks/navigation/useWideRHP';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {createTransactionThreadReport} from '@/libs/actions/Report';
import {getExpenseShownIn} from '@/libs/model/ReportActionsUtils';
import {isReportTransactionThread} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';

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
    const hasAskedForThread = useRef(false);
    useEffect(() => {
        if (action && !action.childReportID && !action.errors && !isThread && !isOpening && !hasAskedForThread.current) {
            hasAskedForThread.current = true;
            createTransactionThreadReport(report, action);
        }
    }, [action, report, isThread, isOpening]);

    return {
        isExpense,
        isWaiting: isExpense && (!view || (isThread && !header)),
        threadID: isThread ? undefined : action?.childReportID,
        Header: isExpense && isThread ? header?.MoneyRequestHeader : undefined,
        ReceiptPane: action && !isSmallScreenWidth && wideRHPRouteKeys.includes(key) ? view?.MoneyRequestReceiptView : undefined,
    };
}
