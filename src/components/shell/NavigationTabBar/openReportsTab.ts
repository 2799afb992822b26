import {CONST} from '@/CONST';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {getPreservedNavigatorState} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import {getTextParam, type StateRoute} from '@/libs/Navigation/helpers/state';
import {TelemetrySpans} from '@/libs/services/telemetry';
import {clearSelectedText} from '@/platform/textSelection';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import type {SavedSearch} from '@/types';

const {SPAN_NAVIGATE_TO_REPORTS_TAB, SPAN_ON_LAYOUT_SKELETON_REPORTS} = CONST.TELEMETRY;

const ALL_EXPENSES = `type:${CONST.SEARCH.DATA_TYPES.EXPENSE}`;

/** The search that the user left when they went to another tab. */
function getLastSearchPage(): StateRoute | undefined {
    const searchRoute = navigationRef.getRootState()?.routes.findLast(({name}) => name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR);
    const state = searchRoute && getPreservedNavigatorState(searchRoute.key);
    return state?.routes.findLast(({name}) => name === SCREENS.SEARCH.ROOT);
}

type SearchesToOffer = {lastQuery?: string; savedSearches?: Readonly<Record<string, SavedSearch | null>>};

/** The search that was there last, or the next best one. */
export function getReportsTabRoute({lastQuery, savedSearches}: SearchesToOffer): string {
    const lastPage = getLastSearchPage();
    const query = getTextParam(lastPage, 'q');
    if (query) {
        return ROUTES.SEARCH_ROOT.getRoute({query, rawQuery: getTextParam(lastPage, 'rawQuery'), name: getTextParam(lastPage, 'name')});
    }
    const savedQuery = Object.values(savedSearches ?? {}).find((search) => search?.query)?.query;
    return ROUTES.SEARCH_ROOT.getRoute({query: lastQuery ?? savedQuery ?? ALL_EXPENSES});
}

export function openReportsTab(searches: SearchesToOffer): void {
    clearSelectedText();
    interceptAnonymousUser(() => {
        for (const name of [SPAN_NAVIGATE_TO_REPORTS_TAB, SPAN_ON_LAYOUT_SKELETON_REPORTS]) {
            TelemetrySpans.startSpan(name, {name, op: name});
        }
        Navigation.navigate(getReportsTabRoute(searches));
    });
}
