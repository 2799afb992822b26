import {NAVIGATION_TABS, NAVIGATORS, type NavigationTab, SCREENS} from '@/SCREENS';
import {getFocusedRoute, getTextParam, type ReadableState} from '../helpers/state';
import {FULLSCREEN_TO_TAB, isFullScreenName, SIDEBAR_TO_SPLIT} from '../relations';

/** What shows the tab bar: the sidebars, search and the workspaces list. */
export const SCREENS_WITH_NAVIGATION_TAB_BAR: readonly string[] = [
    ...Object.keys(SIDEBAR_TO_SPLIT),
    NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR,
    SCREENS.SEARCH.ROOT,
    SCREENS.WORKSPACES_LIST,
];

export function getIsNavigationTabBarVisibleDirectly(state: ReadableState | undefined): boolean {
    return isFullScreenName(state?.routes.at(-1)?.name);
}

export function getIsScreenWithNavigationTabBarFocused(state: ReadableState | undefined): boolean {
    const route = state && getFocusedRoute(state);
    // A navigator that is not mounted yet names its page in the parameters
    return !!route && SCREENS_WITH_NAVIGATION_TAB_BAR.includes(getTextParam(route, 'screen') ?? route.name);
}

/** The tab of the full-screen area on top. */
export function getSelectedTab(state: ReadableState | undefined): NavigationTab {
    const name = state?.routes.findLast((route) => isFullScreenName(route.name))?.name;
    return (name && FULLSCREEN_TO_TAB[name]) || NAVIGATION_TABS.HOME;
}
