import {CONST} from '@/CONST';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {getDefaultSearchQuery} from '@/libs/model/SuggestedSearchUtils';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {getPreservedNavigatorState} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import {getTextParam, type StateRoute} from '@/libs/Navigation/helpers/state';
import {TelemetrySpans} from '@/libs/services/telemetry';
import {clearSelectedText} from '@/platform/textSelection';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';

const {SPAN_NAVIGATE_TO_REPORTS_TAB, SPAN_ON_LAYOUT_SKELETON_REPORTS} = CONST.TELEMETRY;

const unreadableQueries = new Set<string>();

/** The tab bar can't read searches itself, so the search page says which ones are not worth coming back to. */
export function noteUnreadableQuery(query: string): void {
    unreadableQueries.add(query);
}

/** The search that the user left when they went to another tab. */
function getLastSearchPage(): StateRoute | undefined {
    const searchRoute = navigationRef.getRootState()?.routes.findLast(({name}) => name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR);
    const state = searchRoute && getPreservedNavigatorState(searchRoute.key);
    return state?.routes.findLast(({name}) => name === SCREENS.SEARCH.ROOT);
}

/** The search that was there last, or the next best one. */
export function getReportsTabRoute(lastQuery: string | undefined): string {
    const lastPage = getLastSearchPage();
    const query = getTextParam(lastPage, 'q');
    if (query && !unreadableQueries.has(query)) {
        return ROUTES.SEARCH_ROOT.getRoute({query, rawQuery: getTextParam(lastPage, 'rawQuery'), name: getTextParam(lastPage, 'name')});
    }
    return ROUTES.SEARCH_ROOT.getRoute({query: lastQuery ?? getDefaultSearchQuery()});
}

export function openReportsTab(lastQuery: string | undefined): void {
    clearSelectedText();
    interceptAnonymousUser(() => {
        for (const name of [SPAN_NAVIGATE_TO_REPORTS_TAB, SPAN_ON_LAYOUT_SKELETON_REPORTS]) {
            TelemetrySpans.startSpan(name, {name, op: name});
        }
        Navigation.navigate(getReportsTabRoute(lastQuery));
    });
}
