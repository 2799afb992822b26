import {CONST} from '@/CONST';
import {getParamsFromRoute} from '../linkingConfig/screenParams';
import {TAB_HOLDERS} from '../linkingConfig/tabs';
import {SPLIT_TO_SIDEBAR} from '../relations';
import type {NavigationPartialRoute, RouteParamsRecord} from '../types';
import type {ReadableState, StateRoute} from './state';

/** Opens a page by its name, through the navigators that hold it. */
export type NavigateToScreenAction = {
    type: typeof CONST.NAVIGATION.ACTION_TYPE.NAVIGATE;
    payload: {name: string; params: RouteParamsRecord};
};

/** Parameters that tell where a page was opened from or leads to. They don't make it another page. */
const DIRECTION_PARAMS = ['backTo', 'backToReport', 'forwardTo', 'referrer', 'path', 'initial', 'pop', 'merge'];

/** Writes the screens inside a route into its parameters, where a navigator that is mounted later finds them. */
function toParams(route: NavigationPartialRoute): RouteParamsRecord {
    const inner = route.state?.routes.at(-1);
    if (!route.state || !inner) {
        return {...route.params};
    }
    if (route.state.routes.length > 1) {
        return {...route.params, state: route.state};
    }
    return {...route.params, screen: inner.name, params: toParams(inner), path: inner.path, initial: true};
}

export function toNavigateAction(route: NavigationPartialRoute): NavigateToScreenAction {
    return {type: CONST.NAVIGATION.ACTION_TYPE.NAVIGATE, payload: {name: route.name, params: toParams(route)}};
}

/** The page that a route shows: what its navigators lead to, but never one of the tabs inside a page. */
function getShownScreen(route: StateRoute): StateRoute {
    if (TAB_HOLDERS.has(route.name)) {
        return route;
    }
    const inner = route.state?.routes[route.state.index ?? route.state.routes.length - 1];
    if (inner) {
        return getShownScreen(inner);
    }
    const {screen, params, state}: {screen?: unknown; params?: unknown; state?: unknown} = route.params ?? {};
    if (typeof state === 'object' && state && 'routes' in state && Array.isArray(state.routes)) {
        return getShownScreen(state.routes.at(-1));
    }
    return typeof screen === 'string' ? getShownScreen({name: screen, params: typeof params === 'object' && params ? params : undefined}) : route;
}

function selectParams({name, params}: StateRoute): Array<[string, unknown]> {
    const ignored = TAB_HOLDERS.has(name) ? [...DIRECTION_PARAMS, 'screen', 'params', 'state'] : DIRECTION_PARAMS;
    return Object.entries(params ?? {}).filter(([key, value]) => value !== undefined && !ignored.includes(key));
}

function isSameScreen(route: StateRoute, other: StateRoute): boolean {
    const screen = getShownScreen(route);
    const otherScreen = getShownScreen(other);
    const params = selectParams(screen);
    const otherParams = new Map(selectParams(otherScreen));
    return (
        screen.name === otherScreen.name &&
        params.length === otherParams.size &&
        params.every(([key, value]) => otherParams.has(key) && otherParams.get(key) === value)
    );
}

/** Whether a route of the state is the one that an action leads to. */
export function doesRouteMatchToMinimalActionPayload(
    route: StateRoute,
    action: {readonly payload?: {readonly name?: string; readonly params?: object}},
    shouldCompareParams: boolean,
): boolean {
    const {name, params} = action.payload ?? {};
    if (!name || route.name !== name) {
        return false;
    }
    return !shouldCompareParams || (!!params && isSameScreen(route, {name, params}));
}

/** Whether a page can join the ones that a mounted navigator already shows. The pages of another workspace need a navigator of their own. */
function canJoin(mounted: StateRoute, wanted: NavigationPartialRoute): boolean {
    if (mounted.name !== wanted.name || !mounted.state?.key || !wanted.state) {
        return false;
    }
    if (TAB_HOLDERS.has(wanted.name)) {
        return isSameScreen(mounted, wanted);
    }
    const firstPage = mounted.state.routes[0];
    const sidebarName = SPLIT_TO_SIDEBAR[mounted.name];
    if (!sidebarName || !firstPage) {
        return true;
    }
    const mountedParams = new Map(Object.entries(firstPage.params ?? {}));
    const wantedParams = new Map(Object.entries(wanted.state.routes.at(-1)?.params ?? {}));
    return getParamsFromRoute(sidebarName).every((name) => mountedParams.get(name) === wantedParams.get(name));
}

/**
 * Finds the innermost mounted navigator in which a route can be opened, and what remains of the route there. Everything around it stays as it is.
 */
export function getMinimalAction(route: NavigationPartialRoute, state: ReadableState): {action: NavigateToScreenAction; targetState: ReadableState} {
    const mounted = state.routes[state.index ?? state.routes.length - 1];
    const inner = route.state?.routes.at(-1);
    if (mounted?.state && inner && canJoin(mounted, route)) {
        return getMinimalAction(inner, mounted.state);
    }
    return {action: toNavigateAction(route), targetState: state};
}
