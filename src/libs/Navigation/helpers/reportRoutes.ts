import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {getTextParam, type ReadableState, type StateRoute} from './state';

function getTopmostReportRoute(state: ReadableState | undefined): StateRoute | undefined {
    const reportsSplit = state?.routes.findLast(({name}) => name === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR);
    return reportsSplit?.state?.routes.findLast(({name}) => name === SCREENS.REPORT);
}

/**
 * The parameters of the report that the chats show on top.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function getTopmostReportParams(state: ReadableState | undefined): object | undefined {
    return getTopmostReportRoute(state)?.params;
}

export function getTopmostReportIDOfState(state: ReadableState | undefined): string | undefined {
    return getTextParam(getTopmostReportRoute(state), 'reportID') || undefined;
}

export function getTopmostReportActionIDOfState(state: ReadableState | undefined): string | undefined {
    return getTextParam(getTopmostReportRoute(state), 'reportActionID') || undefined;
}

/** Whether the right-hand panel shows a report, or is about to: a panel that is not mounted yet names its page in the parameters. */
export function isReportOpenInRHP(state: ReadableState | undefined): boolean {
    const lastRoute = state?.routes.at(-1);
    if (getTextParam(lastRoute, 'screen') === SCREENS.RIGHT_MODAL.SEARCH_REPORT) {
        return true;
    }
    return lastRoute?.name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR && !!lastRoute.state?.routes.some(({name}) => name === SCREENS.RIGHT_MODAL.SEARCH_REPORT);
}

/** Finds the page of a report anywhere in the state. */
export function findReportRoute(reportID: string | undefined, routes: readonly StateRoute[] | undefined): StateRoute | null {
    if (!reportID) {
        return null;
    }
    for (const route of routes ?? []) {
        const match = route.name === SCREENS.REPORT && getTextParam(route, 'reportID') === reportID ? route : findReportRoute(reportID, route.state?.routes);
        if (match) {
            return match;
        }
    }
    return null;
}
