/*
 * Decides where the workspaces tab leads, from the routes in the root navigator and the workspace
 * or domain that the caller passes in. `navigateToWorkspacesPage` reads the state first: on the
 * list it does nothing, elsewhere in the tab it goes back to the list, and from other pages it
 * lets `openLastPlace` reopen what was left.
 */
import {CONST} from '@/CONST';
import {interceptAnonymousUser} from '@/libs/actions/Session/anonymousGuards';
import {Log} from '@/libs/base/Log';
import {isPendingDeletePolicy, shouldShowPolicy} from '@/libs/model/PolicyUtils';
import {getPreservedNavigatorState} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import type {ReadableState, StateRoute} from '@/libs/Navigation/helpers/state';
import {Navigation} from '@/libs/Navigation/Navigation';
import {navigationRef} from '@/libs/Navigation/navigationRef';
import {isFullScreenName, isWorkspacesTabScreenName} from '@/libs/Navigation/relations';
import {ROUTES} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import type {Domain, Policy} from '@/types';

const {ACTION_TYPE} = CONST.NAVIGATION;

/**
 * All fields are missing while the navigator isn't ready, or when it holds no full-screen route.
 */
type WorkspaceNavigationRouteState = {
    topmostFullScreenRoute?: StateRoute;
    /** Where the user was last in the workspaces tab. */
    lastWorkspacesTabNavigatorRoute?: StateRoute;
    /**
     * Comes from the route itself or, where that has no state, from the copy preserved under its
     * key.
     */
    workspacesTabState?: ReadableState;
};

export function getWorkspaceNavigationRouteState(): WorkspaceNavigationRouteState {
    if (!navigationRef.isReady()) {
        Log.warn('[src/libs/Navigation/helpers/navigateToWorkspacesPage] NavigationRef is not ready. Returning empty object.');
        return {};
    }
    // Later routes lie on top, so both searches run from the end. With a workspace beneath a page
    // of another tab, the topmost route is that page and the last one of the tab is the workspace.
    const routes: readonly StateRoute[] = navigationRef.getRootState()?.routes ?? [];
    const topmostFullScreenRoute = routes.findLast(({name}) => isFullScreenName(name));
    if (!topmostFullScreenRoute) {
        return {};
    }
    const lastRoute = routes.findLast(({name}) => isWorkspacesTabScreenName(name));
    return {
        topmostFullScreenRoute,
        lastWorkspacesTabNavigatorRoute: lastRoute,
        workspacesTabState: lastRoute?.state ?? (lastRoute?.key ? getPreservedNavigatorState(lastRoute.key) : undefined),
    };
}

type WorkspacesPageTarget = {
    currentUserLogin?: string;
    shouldUseNarrowLayout: boolean;
    /** The workspace that was open last. */
    policy?: Policy | null;
    domain?: Pick<Domain, 'accountID'> | null;
};

/**
 * The route tells which kind of place was last, the target which one. A domain route without a
 * domain ID fails the next check too, and so ends at the list.
 */
function openLastPlace(lastRoute: StateRoute | undefined, {currentUserLogin, shouldUseNarrowLayout, policy, domain}: WorkspacesPageTarget): void {
    const openList = () => Navigation.navigate(ROUTES.WORKSPACES_LIST.route);
    if (lastRoute?.name === NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR && domain?.accountID) {
        // A narrow layout starts at the initial screen; a wide one names no screen.
        const screenName = shouldUseNarrowLayout ? SCREENS.DOMAIN.INITIAL : undefined;
        navigationRef.dispatch({type: ACTION_TYPE.OPEN_DOMAIN_SPLIT, payload: {domainAccountID: domain.accountID, screenName}});
        return;
    }
    // The list is also the way out for a first visit, and for a workspace that is being deleted or
    // that this user shouldn't see.
    if (lastRoute?.name !== NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR || !shouldShowPolicy(policy, false, currentUserLogin) || isPendingDeletePolicy(policy)) {
        openList();
        return;
    }
    if (policy?.id) {
        const screenName = shouldUseNarrowLayout ? SCREENS.WORKSPACE.INITIAL : undefined;
        navigationRef.dispatch({type: ACTION_TYPE.OPEN_WORKSPACE_SPLIT, payload: {policyID: policy.id, screenName}});
    }
}

/** Opens the workspaces tab where it was left. From inside a workspace or domain it leads back to the list. */
export function navigateToWorkspacesPage(target: WorkspacesPageTarget): void {
    const {topmostFullScreenRoute, lastWorkspacesTabNavigatorRoute} = getWorkspaceNavigationRouteState();
    // No full-screen route also covers a navigator that isn't ready yet.
    if (!topmostFullScreenRoute || topmostFullScreenRoute.name === SCREENS.WORKSPACES_LIST) {
        return;
    }
    if (isWorkspacesTabScreenName(topmostFullScreenRoute.name)) {
        Navigation.goBack(ROUTES.WORKSPACES_LIST.route);
        return;
    }
    interceptAnonymousUser(() => openLastPlace(lastWorkspacesTabNavigatorRoute, target));
}
