import {isInvoiceReport, isMoneyRequestReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {isSearchTopmostFullScreenRoute} from '@/libs/Navigation/helpers/isSearchTopmostFullScreenRoute';
import {getReport} from '@/libs/records/reports';
import {ROUTES} from '@/ROUTES';

/**
 * Opens what a message stands for or names: a report, an expense, a task, its replies, a room.
 * From a chat that a search has found, it opens over that chat, with the search still beneath. The way back leads to the message.
 */
export function openReportFromMessage(reportID: string): void {
    const backTo = Navigation.getActiveRoute();
    if (!isSearchTopmostFullScreenRoute()) {
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID, undefined, undefined, backTo));
        return;
    }
    const report = getReport(reportID);
    const hasTable = isMoneyRequestReport(report) || isInvoiceReport(report);
    const {getRoute} = hasTable ? ROUTES.SEARCH_MONEY_REQUEST_REPORT_RHP : ROUTES.SEARCH_REPORT;
    Navigation.navigate(getRoute({reportID, backTo}));
}
