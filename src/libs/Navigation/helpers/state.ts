import type {NavigationPartialRoute, NavigationPartialState} from '../types';

/*
 * Reading and building navigation states. They take complete states as well as those parsed from a path.
 */

/** A route as the readers below need it. */
export type StateRoute = {readonly name: string; readonly key?: string; readonly params?: object; readonly path?: string; readonly state?: ReadableState};

export type ReadableState = {readonly routes: readonly StateRoute[]; readonly index?: number; readonly key?: string; readonly type?: string};

/** A state whose last route has the focus. */
export function getRoutesWithIndex(routes: NavigationPartialRoute[]): NavigationPartialState {
    return {routes, index: routes.length - 1};
}

/** The route at a state's index, the last one where a parsed state names none. */
function getTopRoute<Route extends StateRoute>(state: {readonly routes: readonly Route[]; readonly index?: number}): Route | undefined {
    return state.routes[state.index ?? state.routes.length - 1];
}

/** The deepest route that has the focus: the screen that the user sees on top. */
export function getFocusedRoute(state: NavigationPartialState): NavigationPartialRoute | undefined;
export function getFocusedRoute(state: ReadableState): StateRoute | undefined;
export function getFocusedRoute(state: ReadableState): StateRoute | undefined {
    const route = getTopRoute(state);
    return (route?.state && getFocusedRoute(route.state)) ?? route;
}

export function getTextParam(route: StateRoute | undefined, name: string): string | undefined {
    const value: unknown = route?.params && Object.entries(route.params).find(([key]) => key === name)?.[1];
    return typeof value === 'string' ? value : undefined;
}
