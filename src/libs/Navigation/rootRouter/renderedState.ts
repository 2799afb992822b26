import {isFullScreenName} from '../relations';

type StackState = {readonly routes: ReadonlyArray<{readonly name: string}>; readonly index: number};

/**
 * Cuts the root state to the routes that are worth drawing: the full-screen area on top with everything above it, and one modal route right below it, which
 * may still be sliding out. Areas further down stay in the state and are drawn again when they are reached.
 */
export function getRenderedRootState<State extends StackState>(state: State): State {
    const lastFullScreenIndex = state.routes.findLastIndex(({name}) => isFullScreenName(name));
    const isAreaBelow = isFullScreenName(state.routes[lastFullScreenIndex - 1]?.name);
    const firstIndex = lastFullScreenIndex <= 0 ? 0 : lastFullScreenIndex - (isAreaBelow ? 0 : 1);
    const routes = state.routes.slice(firstIndex);
    return {...state, routes, index: routes.length - 1};
}

/** Whether two newer areas lie over one. */
export function getIsScreenBlurred(state: {readonly routes: ReadonlyArray<{readonly name: string; readonly key?: string}>}, routeKey: string): boolean {
    const lastAreas = state.routes.filter(({name}) => isFullScreenName(name)).slice(-2);
    return !lastAreas.some(({key}) => key === routeKey);
}
