import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {isFullScreenName} from '../relations';
import {getPreservedNavigatorState} from './preservedNavigatorStates';
import {getTopmostReportIDOfState} from './reportRoutes';
import {getPathForLog} from './signInRoutes';
import {getFocusedRoute, getTextParam, type ReadableState, type StateRoute} from './state';

/** The page with the results, also while a report that was opened from them lies over it. */
function findResultsRoute(search: StateRoute): StateRoute | undefined {
    const state: ReadableState | undefined = search.state ?? (search.key ? getPreservedNavigatorState(search.key) : undefined);
    return state?.routes.findLast(({name}) => name === SCREENS.SEARCH.ROOT);
}

/** Tells the store where the user is. The rules lie below navigation, and read it there like any other record. */
export function recordPlace(state: ReadableState, path: string): void {
    const area = state.routes.findLast(({name}) => isFullScreenName(name));
    const isInSearch = area?.name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR;
    const results = isInSearch ? findResultsRoute(area) : undefined;
    Korund.set(KORUNDKEYS.PLACE, {
        path: getPathForLog(path),
        topmostReportID: getTopmostReportIDOfState(state),
        focusedReportID: getTextParam(getFocusedRoute(state), 'reportID'),
        isInSearch,
        // An address without a query shows all expenses, as the empty query does
        searchQuery: results && (getTextParam(results, 'q') ?? ''),
        rawSearchQuery: getTextParam(results, 'rawQuery'),
    });
}
