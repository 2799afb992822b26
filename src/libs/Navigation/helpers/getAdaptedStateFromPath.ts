import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getMember} from '@/libs/records/getMember';
import {ROUTES, replaceLoneSurrogates} from '@/ROUTES';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import type {LinkingConfig} from '../linkingConfig/config';
import {getParamsFromRoute} from '../linkingConfig/screenParams';
import {TAB_HOLDERS} from '../linkingConfig/tabs';
import {
    getInitialSplitNavigatorState,
    isFullScreenName,
    RHP_TO_DOMAIN,
    RHP_TO_SEARCH,
    RHP_TO_SETTINGS,
    RHP_TO_SIDEBAR,
    RHP_TO_WORKSPACE,
    RHP_TO_WORKSPACES_LIST,
} from '../relations';
import type {NavigationPartialRoute, NavigationPartialState, RouteParamsRecord} from '../types';
import {parsePath, removePlaceOnPage} from './parsePath';
import {isSignInPath} from './signInRoutes';
import {getFocusedRoute, getRoutesWithIndex, getTextParam} from './state';

export {isFullScreenName};

/** Paths of earlier versions, and the ones that replace them. */
const NEW_PATHS: Readonly<Record<string, string>> = {
    [`/${ROUTES.WORKSPACE_NEW}`]: `/${ROUTES.WORKSPACE_CONFIRMATION.route}`,
};

function getMatchingNewRoute(path: string): string | undefined {
    const [givenPathname = '', ...query] = path.split('?');
    const pathname = givenPathname.replace(/\/+$/, '');
    const newPathname = Object.hasOwn(NEW_PATHS, pathname) ? NEW_PATHS[pathname] : undefined;
    return newPathname && [newPathname, ...query].join('?');
}

/** The form that a route's path has in the navigation state. What follows two slashes would be another site, which a browser refuses to show as the address. */
function normalizePath(path: string): string {
    return `/${path.replace(/^\/+/, '')}`;
}

function replacePathInNestedState(state: NavigationPartialState, path: string): void {
    const focusedRoute = getFocusedRoute(state);
    if (focusedRoute) {
        focusedRoute.path = path;
    }
}

/** What a screen hands to the navigator inside it. A link must not set these, nor the names that every object has. */
const NAVIGATOR_PARAMS = ['screen', 'params', 'initial', 'merge', 'pop'];

/** Parameters that name the route to go to next. */
const NEXT_ROUTE_PARAMS = ['backTo', 'backToReport', 'exitTo', 'forwardTo', 'navigateTo'];

/**
 * Whoever makes a link also chooses its parameters. A page must not lead on to one that signs in with the link's own code, so such a next route is dropped.
 */
function removeUnsafeParams(state: NavigationPartialState): void {
    const route = getFocusedRoute(state);
    if (!route?.params) {
        return;
    }
    const isUnsafe = (name: string, value: unknown) =>
        NAVIGATOR_PARAMS.includes(name) || name in Object.prototype || (NEXT_ROUTE_PARAMS.includes(name) && (typeof value !== 'string' || isSignInPath(value)));
    route.params = Object.fromEntries(Object.entries(route.params).filter(([name, value]) => !isUnsafe(name, value)));
}

/** The query of a path goes to the tab that it names, but it is the page around the tabs that reads it. */
function shareParamsWithTabHolder(state: NavigationPartialState): void {
    const params = getFocusedRoute(state)?.params;
    for (let routes = state.routes; routes.length > 0; ) {
        const route = routes.at(-1);
        if (route?.state && params && TAB_HOLDERS.has(route.name)) {
            const {state: _, ...sharedParams} = params;
            route.params = {...sharedParams, ...route.params};
        }
        routes = route?.state?.routes ?? [];
    }
}

/** The parameters that a screen's own path has. */
function pickParams(params: RouteParamsRecord | undefined, screenName: string): RouteParamsRecord | undefined {
    const names = getParamsFromRoute(screenName);
    return names.length > 0 ? Object.fromEntries(Object.entries(params ?? {}).filter(([name]) => names.includes(name))) : undefined;
}

const SPLIT_EXPENSE_TABS: readonly string[] = Object.values(CONST.TAB.SPLIT);

/** The tabs of the split page have the same names in search and outside it; only the path tells where they were opened. */
function getSearchScreenNameForRoute({name, path}: NavigationPartialRoute): string {
    return SPLIT_EXPENSE_TABS.includes(name) && path?.includes('/search') ? SCREENS.MONEY_REQUEST.SPLIT_EXPENSE_SEARCH : name;
}

function getFullScreenRouteOfPath(path: string, config?: LinkingConfig): NavigationPartialRoute | undefined {
    const state = parsePath(normalizePath(path), config);
    const lastRoute = state?.routes.at(-1);
    if (!state || !lastRoute || lastRoute.name === SCREENS.NOT_FOUND) {
        return undefined;
    }
    if (isFullScreenName(lastRoute.name)) {
        return lastRoute;
    }
    const focusedRoute = getFocusedRoute(state);
    return focusedRoute && getMatchingFullScreenRoute(focusedRoute, config);
}

/** Finds the full-screen route that belongs beneath a page of the right-hand panel. */
export function getMatchingFullScreenRoute(route: NavigationPartialRoute, config?: LinkingConfig): NavigationPartialRoute | undefined {
    const backTo = getTextParam(route, 'backTo');
    if (backTo !== undefined) {
        return getFullScreenRouteOfPath(backTo, config);
    }

    const searchScreen = RHP_TO_SEARCH[getSearchScreenNameForRoute(route)];
    if (searchScreen) {
        return {
            name: NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR,
            state: getRoutesWithIndex([{name: searchScreen, params: pickParams(route.params, searchScreen)}]),
        };
    }

    const sidebarScreen = RHP_TO_SIDEBAR[route.name];
    if (sidebarScreen) {
        return getInitialSplitNavigatorState({name: sidebarScreen});
    }

    if (RHP_TO_WORKSPACES_LIST[route.name]) {
        return {name: SCREENS.WORKSPACES_LIST, path: normalizePath(ROUTES.WORKSPACES_LIST.route)};
    }

    const workspaceScreen = RHP_TO_WORKSPACE[route.name];
    if (workspaceScreen) {
        const params = pickParams(route.params, workspaceScreen);
        return getInitialSplitNavigatorState({name: SCREENS.WORKSPACE.INITIAL, params}, {name: workspaceScreen, params});
    }

    const settingsScreen = RHP_TO_SETTINGS[route.name];
    if (settingsScreen) {
        return getInitialSplitNavigatorState({name: SCREENS.SETTINGS.ROOT}, {name: settingsScreen, params: pickParams(route.params, settingsScreen)});
    }

    const domainScreen = RHP_TO_DOMAIN[route.name];
    if (domainScreen) {
        const params = pickParams(route.params, domainScreen);
        return getInitialSplitNavigatorState({name: SCREENS.DOMAIN.INITIAL, params}, {name: domainScreen, params});
    }

    return undefined;
}

/** The report that a page is about. A tab inside of the page doesn't know it. */
function findReportID({routes}: NavigationPartialState): string | undefined {
    const route = routes.at(-1);
    return (route?.state && findReportID(route.state)) ?? getTextParam(route, 'reportID');
}

function getDefaultFullScreenRoute(state: NavigationPartialState): NavigationPartialRoute {
    const reportID = findReportID(state);
    if (reportID && getMember(KORUNDKEYS.COLLECTION.REPORT, reportID)?.reportID) {
        return getInitialSplitNavigatorState({name: SCREENS.HOME}, {name: SCREENS.REPORT, params: {reportID}});
    }
    return {name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR};
}

const FIRST_ONBOARDING_SCREENS: ReadonlyArray<string> = [SCREENS.ONBOARDING.PURPOSE, SCREENS.ONBOARDING.WORK_EMAIL];

/** Puts the earlier steps beneath an onboarding step, so that going back leads through them. */
function getOnboardingAdaptedState(state: NavigationPartialState): NavigationPartialState {
    const firstRoute = state.routes[0];
    if (!firstRoute || FIRST_ONBOARDING_SCREENS.includes(firstRoute.name)) {
        return state;
    }
    const routes: NavigationPartialRoute[] = [
        {name: firstRoute.name === SCREENS.ONBOARDING.WORKSPACES ? SCREENS.ONBOARDING.PERSONAL_DETAILS : SCREENS.ONBOARDING.PURPOSE},
    ];
    if (firstRoute.name === SCREENS.ONBOARDING.ACCOUNTING) {
        routes.push({name: SCREENS.ONBOARDING.EMPLOYEES});
    }
    return getRoutesWithIndex([...routes, firstRoute]);
}

const WORKSPACES_LIST_ROUTE: NavigationPartialRoute = {name: SCREENS.WORKSPACES_LIST};

function getAdaptedState(state: NavigationPartialState, config: LinkingConfig): NavigationPartialState {
    const fullScreenRoute = state.routes.find(({name}) => isFullScreenName(name));
    if (fullScreenRoute) {
        return fullScreenRoute.name === NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR ? getRoutesWithIndex([WORKSPACES_LIST_ROUTE, ...state.routes]) : state;
    }

    const focusedRoute = getFocusedRoute(state);
    const matchingRoute = focusedRoute && getMatchingFullScreenRoute(focusedRoute, config);
    if (matchingRoute) {
        const isWorkspace = matchingRoute.name === NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR;
        return getRoutesWithIndex([...(isWorkspace ? [WORKSPACES_LIST_ROUTE] : []), matchingRoute, ...state.routes]);
    }

    const defaultRoute = getDefaultFullScreenRoute(state);
    const onboardingRoute = state.routes.find(({name}) => name === NAVIGATORS.ONBOARDING_MODAL_NAVIGATOR);
    if (onboardingRoute?.state) {
        return getRoutesWithIndex([defaultRoute, {...onboardingRoute, state: getOnboardingAdaptedState(onboardingRoute.state)}]);
    }
    return getRoutesWithIndex([defaultRoute, ...state.routes]);
}

/**
 * Turns a path into the state that the app shows: the screens that the path names, with the pages beneath them that closing or going back leads to.
 *
 * @throws when nothing can be read from the path
 */
export function getAdaptedStateFromPath(path: string, config: LinkingConfig, shouldReplacePathInNestedState = true): NavigationPartialState {
    const givenPath = normalizePath(removePlaceOnPage(replaceLoneSurrogates(path)));
    const newPath = getMatchingNewRoute(givenPath) ?? givenPath;
    const currentPath = newPath === CONST.SIGNIN_ROUTE ? '/' : newPath;

    const state = parsePath(currentPath, config);
    if (!state) {
        throw new Error(`[getAdaptedStateFromPath] Unable to get state from path: ${path}`);
    }
    removeUnsafeParams(state);
    shareParamsWithTabHolder(state);
    if (shouldReplacePathInNestedState) {
        replacePathInNestedState(state, currentPath);
    }
    return getAdaptedState(state, config);
}
