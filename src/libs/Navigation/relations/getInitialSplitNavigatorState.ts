import type {NavigationPartialRoute} from '../types';
import type {SidebarScreenName} from './predicates';
import {SIDEBAR_TO_SPLIT} from './relations';

/** Builds the route of a split navigator that shows its sidebar and, when one is given, a page beside it. */
export function getInitialSplitNavigatorState(
    sidebarRoute: NavigationPartialRoute<SidebarScreenName>,
    centralRoute?: NavigationPartialRoute,
    params?: Record<string, unknown>,
): NavigationPartialRoute {
    const routes: NavigationPartialRoute[] = centralRoute ? [sidebarRoute, centralRoute] : [sidebarRoute];
    return {name: SIDEBAR_TO_SPLIT[sidebarRoute.name], state: {routes, index: routes.length - 1}, params};
}
