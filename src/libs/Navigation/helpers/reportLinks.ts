import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';
import {prefixes} from '../linkingConfig/prefixes';
import {parsePath} from './parsePath';
import {getFocusedRoute, getTextParam} from './state';

/** A developer's machine, as a phone in the same network reaches it. */
const NUMERIC_ORIGIN = /^https:\/\/\d{1,3}(?:\.\d{1,3}){3}/;

/** The route that a link into the app names, without a leading "/". Any other text comes back as it is. */
export function getRouteFromLink(link: string | null | undefined): string {
    const origin = prefixes.find((prefix) => link?.startsWith(prefix)) ?? NUMERIC_ORIGIN.exec(link ?? '')?.[0];
    return link && origin ? link.slice(origin.length).replace(/^(?::\d+)?\/?/, '') : (link ?? '');
}

export type ReportRouteParams = {
    /** Empty for a route that is not about a report. */
    reportID: string;
    /** The route is one of the pages about the report, such as its details, and not the report itself. */
    isSubReportPageRoute: boolean;
};

export function parseReportRouteParams(route: string): ReportRouteParams {
    const path = route.replace(/^\//, '');
    const state = path.startsWith(`${ROUTES.REPORT}/`) ? parsePath(path) : undefined;
    const focused = state && getFocusedRoute(state);
    const reportID = getTextParam(focused, 'reportID') ?? '';
    return {reportID, isSubReportPageRoute: !!reportID && focused?.name !== SCREENS.REPORT};
}
