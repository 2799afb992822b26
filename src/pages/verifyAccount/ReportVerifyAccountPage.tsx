import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';

type ReportPageProps = {route: {params: {reportID: string}}};

/** For people who want to pay a report from their own account. */
export function ReportVerifyAccountPage({route}: ReportPageProps) {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.REPORT_WITH_ID.getRoute(route.params.reportID)} />;
}

/** Confirms an account on the way to a report that was opened from the search. */
export function SearchReportVerifyAccountPage({route}: ReportPageProps) {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.SEARCH_REPORT.getRoute({reportID: route.params.reportID})} />;
}
