export type StackState = {readonly routes: ReadonlyArray<unknown>; readonly index: number};

/** Cuts the state to what is drawn: the page on top and the one below it, which may still be sliding out; on the wide layout the sidebar too. */
export function getRenderedSplitState<State extends StackState>(state: State, isNarrow: boolean): State {
    if (state.routes.length === 0) {
        return state;
    }
    const routes = isNarrow ? state.routes.slice(-2) : [...state.routes.slice(0, 1), ...state.routes.slice(1).slice(-2)];
    return {...state, routes, index: routes.length - 1};
}
