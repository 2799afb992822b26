import {Log} from '@/libs/base/Log';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS} from '@/SCREENS';

/** Back from a report that fills the search area. One that was opened by its link has no search beneath it, and leads to all expenses. */
export function goBackFromSearchMoneyRequest(): void {
    const routes = navigationRef.getRootState()?.routes ?? [];
    if (routes.at(-1)?.name !== NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR) {
        Log.hmmm('[goBackFromSearchMoneyRequest()] goBackFromSearchMoneyRequest was called from a different navigator than SearchFullscreenNavigator.');
        return;
    }
    // Written out, since the query language is not in the first script.
    Navigation.goBack(routes.length > 1 ? undefined : ROUTES.SEARCH_ROOT.getRoute({query: 'type:expense'}));
}
