/*
 * Wraps the stack router and changes only how the first state is made. If a state was preserved
 * under the key of the parent route, it is restored; otherwise, or without a parent route, the
 * stack starts as usual.
 */
import {type CommonNavigationAction, type PartialState, type Router, type StackActionType, StackRouter} from '@react-navigation/core';
import {getPreservedNavigatorState} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import type {PlatformRouterOptions, PlatformStackState} from '../platformStack';

/** Search comes back as it was left: with the pages, and so the query, that it had. */
export function SearchFullscreenRouter(options: PlatformRouterOptions): Router<PlatformStackState, CommonNavigationAction | StackActionType> {
    const stackRouter = StackRouter(options);
    const routeKey = options.parentRoute?.key;
    return {
        ...stackRouter,
        getInitialState(configOptions) {
            const preservedState = routeKey ? getPreservedNavigatorState(routeKey) : undefined;
            // Marking the state as stale makes the stack router check its routes against the
            // configured screens. One marked as not stale would be returned just as it is.
            return preservedState
                ? stackRouter.getRehydratedState({...preservedState, stale: true} as PartialState<PlatformStackState>, configOptions)
                : stackRouter.getInitialState(configOptions);
        },
    };
}
