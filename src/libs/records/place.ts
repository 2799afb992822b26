import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {ROUTES} from '@/ROUTES';

/** The path of the page in front, from its leading "/" on; empty while there is none. */
export function getCurrentPath(): string {
    return Korund.getField(KORUNDKEYS.PLACE, 'path') ?? '';
}

/** The report that the chats show on top. */
export function getTopmostReportID(): string | undefined {
    return Korund.getField(KORUNDKEYS.PLACE, 'topmostReportID');
}

/** The report that the page in front is about, also when that is a page of the panel. */
export function getFocusedReportID(): string | undefined {
    return Korund.getField(KORUNDKEYS.PLACE, 'focusedReportID');
}

/** Whether search is the area in front, whatever panel lies over it. */
export function isInSearch(): boolean {
    return !!Korund.getField(KORUNDKEYS.PLACE, 'isInSearch');
}

/** The query that search shows; nothing outside search. */
export function getCurrentSearchQuery(): string | undefined {
    return Korund.getField(KORUNDKEYS.PLACE, 'searchQuery');
}

/** The search on the screen as it was typed, where the address has that too. */
export function getCurrentRawSearchQuery(): string | undefined {
    return Korund.getField(KORUNDKEYS.PLACE, 'rawSearchQuery');
}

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
    const environmentURL = getKnownEnvironmentURL();
    if (!reportID) {
        return `${environmentURL}/r/`;
    }
    if (!isInSearch()) {
        return `${environmentURL}/${ROUTES.REPORT_WITH_ID.getRoute(reportID)}`;
    }
    const searchPattern = ROUTES.SEARCH_ROOT.route;
    const activeRoute = withoutSlash(getCurrentPath());
    const candidate = readBackTo(activeRoute) ?? activeRoute;
    const backTo = candidate.startsWith(searchPattern) ? candidate : searchPattern;
    return `${environmentURL}/${ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID, backTo})}`;
}
