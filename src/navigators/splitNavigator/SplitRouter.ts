import {type CommonNavigationAction, type PartialState, type Router, type RouterConfigOptions, type StackActionType, StackRouter} from '@react-navigation/core';
import {rand64} from '@/common/NumberUtils';
import {getIsNarrowLayout} from '@/libs/getIsNarrowLayout';
import {getPreservedNavigatorState} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import {getParamsFromRoute} from '@/libs/Navigation/linkingConfig';
import type {PlatformRouterOptions, PlatformStackState} from '../platformStack';

type SplitAction = CommonNavigationAction | StackActionType;
type SplitRoute = PlatformStackState['routes'][number];

/** The pages of an area are about the same workspace or domain, so each can tell the others which. */
function shareParams(params: object | undefined, screenName: string): object | undefined {
    const names = getParamsFromRoute(screenName);
    return names.length > 0 ? Object.fromEntries(Object.entries(params ?? {}).filter(([name]) => names.includes(name))) : undefined;
}

/**
 * The router of an area with a sidebar. The sidebar always lies at the bottom of its stack, and on the wide layout there is always a page beside it.
 */
export function SplitRouter(options: PlatformRouterOptions): Router<PlatformStackState, SplitAction> {
    const {sidebarScreen, defaultCentralScreen, persistentScreens = [], parentRoute} = options;
    const stackRouter = StackRouter(options);

    function createRoute(name: string, params: object | undefined, {routeParamList}: RouterConfigOptions): SplitRoute {
        return {key: `${name}-${rand64()}`, name, params: params && {...routeParamList[name], ...params}};
    }

    function complete(state: PlatformStackState, configOptions: RouterConfigOptions): PlatformStackState {
        const topParams = state.routes.at(-1)?.params;
        const routes = [...state.routes];
        if (sidebarScreen && routes[0]?.name !== sidebarScreen) {
            const position = routes.findIndex(({name}) => name === sidebarScreen);
            const misplaced = position === -1 ? [] : routes.splice(position, 1);
            routes.unshift(misplaced[0] ?? createRoute(sidebarScreen, shareParams(topParams, sidebarScreen), configOptions));
        }
        if (routes.length === 1 && defaultCentralScreen && !getIsNarrowLayout()) {
            routes.push(createRoute(defaultCentralScreen, shareParams(topParams, defaultCentralScreen), configOptions));
        }
        const isComplete = routes.length === state.routes.length && routes.every((route, index) => route === state.routes[index]);
        return isComplete ? state : {...state, routes, index: routes.length - 1};
    }

    return {
        ...stackRouter,

        getInitialState(configOptions) {
            const preservedState = parentRoute?.key ? getPreservedNavigatorState(parentRoute.key) : undefined;
            const state = preservedState
                ? stackRouter.getRehydratedState({...preservedState, stale: true} as PartialState<PlatformStackState>, configOptions)
                : stackRouter.getInitialState(configOptions);
            return complete(state, configOptions);
        },

        getRehydratedState: (partialState, configOptions) => complete(stackRouter.getRehydratedState(partialState, configOptions), configOptions),

        getStateForAction(state, action, configOptions) {
            const nextState = stackRouter.getStateForAction(state, action, configOptions);
            // What a reset brings may still lack its keys; it is completed when it is rehydrated
            if (nextState?.stale !== false) {
                return nextState;
            }
            const isStepBack = action.type === 'GO_BACK' || action.type === 'POP';
            if (isStepBack && nextState.routes.length === 1 && !getIsNarrowLayout()) {
                // The last page beside the sidebar is left together with it
                return null;
            }
            const lostRoutes = state.routes.filter(({name}) => persistentScreens.includes(name) && !nextState.routes.some((route) => route.name === name));
            const routes = [...lostRoutes, ...nextState.routes];
            return complete(lostRoutes.length > 0 ? {...nextState, routes, index: routes.length - 1} : nextState, configOptions);
        },
    };
}
