/*
 * Gives a callback that opens a search row at the route fitting its kind. An expense first needs a
 * thread, whose report is then opened, whereas reports, messages and tasks already carry the ID to
 * go to. The current route is passed along as backTo in each case. A row of any other kind does
 * nothing.
 */
import {useWideRHP} from '@/hooks/navigation/useWideRHP';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {createAndOpenSearchTransactionThread} from '@/libs/actions/Search';
import {getReportIDForTransaction} from '@/libs/model/MoneyRequestReportUtils';
import {isReportActionListItemType, isTaskListItemType, isTransactionListItemType, isTransactionReportGroupListItemType} from '@/libs/model/SearchUIUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {SearchListItem} from '@/types';

/** Opens a row in the panel, with the list still there behind it. */
export function useOpenRow(): (item: SearchListItem) => void {
    const {markReportIDAsExpense} = useWideRHP();
    return useStableCallback((item: SearchListItem) => {
        // Read at the time of the press and before any navigation, when the active route is still
        // that of the list.
        const backTo = Navigation.getActiveRoute();
        if (isTransactionListItemType(item)) {
            const threadID = createAndOpenSearchTransactionThread(item, backTo, undefined, undefined, false);
            // Without a thread ID there is no report to look up, and the press opens nothing.
            const reportID = threadID && getReportIDForTransaction(item, threadID);
            if (reportID) {
                // Marked before navigating, so that the mark is already there when the report
                // opens.
                markReportIDAsExpense(reportID);
                Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, backTo}));
            }
        } else if (isTransactionReportGroupListItemType(item)) {
            Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT_RHP.getRoute({reportID: item.reportID, backTo}));
        } else if (isReportActionListItemType(item) && item.reportID) {
            // The action ID goes with the report ID, so the route points at this message and not
            // just at its report.
            Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID: item.reportID, reportActionID: item.reportActionID, backTo}));
        } else if (isTaskListItemType(item)) {
            Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID: item.reportID, backTo}));
        }
    });
}
