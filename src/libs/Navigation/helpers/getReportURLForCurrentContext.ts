import {getEnvironmentURL} from '@/libs/base/Environment';
import {ROUTES} from '@/ROUTES';
import {Navigation} from '../Navigation';
import {isSearchTopmostFullScreenRoute} from './isSearchTopmostFullScreenRoute';

let environmentURL = '';
getEnvironmentURL().then((url) => {
    environmentURL = url;
});

const withoutSlash = (path: string) => path.replace(/^\//, '');

/** The page that a route goes back to. Search texts may hold a lone "%", which no decoding takes. */
function readBackTo(route: string): string | undefined {
    const backTo = new URLSearchParams(route.split('?').slice(1).join('?')).get('backTo');
    if (!backTo) {
        return undefined;
    }
    try {
        return withoutSlash(decodeURIComponent(backTo));
    } catch {
        return withoutSlash(backTo);
    }
}

/** An address by which others find a report. Opened from search, it leads there again. */
export function getReportURLForCurrentContext(reportID: string | undefined): string {
    if (!reportID) {
        return `${environmentURL}/r/`;
    }
    if (!isSearchTopmostFullScreenRoute()) {
        return `${environmentURL}/${ROUTES.REPORT_WITH_ID.getRoute(reportID)}`;
    }
    const searchPattern = ROUTES.SEARCH_ROOT.route;
    const activeRoute = withoutSlash(Navigation.getActiveRoute());
    const candidate = readBackTo(activeRoute) ?? activeRoute;
    const backTo = candidate.startsWith(searchPattern) ? candidate : searchPattern;
    return `${environmentURL}/${ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID, backTo})}`;
}
