import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';

/** For people who want to pay what they have ticked in the results. */
export function SearchRootVerifyAccountPage() {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.SEARCH_ROOT.getRoute({query: ''})} />;
}

/** For a report that stands in place of the results. */
export function SearchMoneyRequestReportVerifyAccountPage({route}: {route: {params: {reportID: string}}}) {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID: route.params.reportID})} />;
}
