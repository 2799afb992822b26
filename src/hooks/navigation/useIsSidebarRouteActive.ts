import {getFocusedRoute} from '@/libs/Navigation/helpers/state';
import {SPLIT_TO_SIDEBAR, type SplitNavigatorName} from '@/libs/Navigation/relations';
import {useRootNavigationState} from './useRootNavigationState';

/**
 * Whether an area is open; with the flag, whether its sidebar is what the user sees.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useIsSidebarRouteActive(splitNavigatorName: SplitNavigatorName, isSidebarWanted = false): boolean {
    return useRootNavigationState((state) => {
        const route = state?.routes.at(-1);
        if (route?.name !== splitNavigatorName) {
            return false;
        }
        return !isSidebarWanted || (!!route.state && getFocusedRoute(route.state)?.name === SPLIT_TO_SIDEBAR[splitNavigatorName]);
    });
}
