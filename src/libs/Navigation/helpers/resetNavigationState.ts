import {Log} from '@/libs/base/Log';
import {NAVIGATORS} from '@/SCREENS';
import {navigationRef} from '../navigationRef';

/** Leaves every page behind, so that the next person to sign in begins with the first one. */
export function resetNavigationState(): void {
    if (!navigationRef.isReady()) {
        Log.warn('[Navigation] The navigation state was not reset: the navigation reference is not ready');
        return;
    }
    navigationRef.resetRoot({index: 0, routes: [{name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR}]});
}
