import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Report} from '@/types';

/** Money moves only for an account whose address is confirmed. The page for that opens beside the report. */
export function handleUnvalidatedAccount(report: Maybe<Report>): void {
    const activeRoute = Navigation.getActiveRoute();
    const reportID = report?.reportID;
    if (!reportID) {
        Navigation.navigate(ROUTES.SETTINGS_CONTACT_METHOD_VERIFY_ACCOUNT.getRoute(activeRoute));
    } else if (activeRoute.includes(ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID}))) {
        Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT_VERIFY_ACCOUNT.getRoute(reportID));
    } else if (activeRoute.includes(ROUTES.SEARCH_REPORT.getRoute({reportID}))) {
        Navigation.navigate(ROUTES.SEARCH_REPORT_VERIFY_ACCOUNT.getRoute(reportID));
    } else {
        Navigation.navigate(ROUTES.REPORT_VERIFY_ACCOUNT.getRoute(reportID));
    }
}
