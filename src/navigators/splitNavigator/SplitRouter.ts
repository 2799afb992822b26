import {type CommonNavigationAction, type PartialState, type Router, type RouterConfigOptions, type StackActionType, StackRouter} from '@react-navigation/core';
import {rand64} from '@/common/NumberUtils';
import {getPreservedNavigatorState} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import {getTextParam} from '@/libs/Navigation/helpers/state';
import {getParamsFromRoute} from '@/libs/Navigation/linkingConfig';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import type {PlatformRouterOptions, PlatformStackState} from '../platformStack';

type SplitAction = CommonNavigationAction | StackActionType;
type SplitRoute = PlatformStackState['routes'][number];

/** The pages of an area are about the same workspace or domain, so each can tell the others which. */
function shareParams(params: object | undefined, screenName: string): object | undefined {
    const names = getParamsFromRoute(screenName);
    return names.length > 0 ? Object.fromEntries(Object.entries(params ?? {}).filter(([name]) => names.includes(name))) : undefined;
}

/** A page about nothing, such as the chat page without a chat. */
function isBlank(route: SplitRoute): boolean {
    const names = getParamsFromRoute(route.name);
    return names.length > 0 && !names.some((name) => getTextParam(route, name));
}

/**
 * The browser's history follows the length of `history`. It counts only the pages that were opened one by one: the sidebar and the page that the area came
 * with share one entry, and going back from that page must not take the entry of the area before.
 */
function withSteps(state: PlatformStackState, steps: number): PlatformStackState {
    const length = Math.max(0, Math.min(steps, state.routes.length - 1));
    return state.history?.length === length ? state : {...state, history: Array.from({length}, () => 'page')};
}

const countSteps = (state: {routes: readonly unknown[]; history?: readonly unknown[]} | undefined) => state?.history?.length ?? 0;

/**
 * The router of an area with a sidebar. The sidebar always lies at the bottom of its stack, and on the wide layout there is always a page beside it.
 */
export function SplitRouter(options: PlatformRouterOptions): Router<PlatformStackState, SplitAction> {
    const {sidebarScreen, defaultCentralScreen, persistentScreens = [], parentRoute} = options;
    const stackRouter = StackRouter(options);

    function createRoute(name: string, params: object | undefined, {routeParamList}: RouterConfigOptions): SplitRoute {
        return {key: `${name}-${rand64()}`, name, params: params && {...routeParamList[name], ...params}};
    }

    function complete(state: PlatformStackState, steps: number, configOptions: RouterConfigOptions): PlatformStackState {
        const topParams = state.routes.at(-1)?.params;
        let routes = [...state.routes];
        if (sidebarScreen && routes[0]?.name !== sidebarScreen) {
            const position = routes.findIndex(({name}) => name === sidebarScreen);
            const misplaced = position === -1 ? [] : routes.splice(position, 1);
            routes.unshift(misplaced[0] ?? createRoute(sidebarScreen, shareParams(topParams, sidebarScreen), configOptions));
        }
        if (getIsNarrowLayout()) {
            // What only filled the room beside the sidebar would now hide it
            routes = routes.filter((route) => route.name !== defaultCentralScreen || !isBlank(route));
        } else if (defaultCentralScreen) {
            const createDefaultPage = () => createRoute(defaultCentralScreen, shareParams(topParams, defaultCentralScreen), configOptions);
            // The sidebar is in sight already: to open it again is to begin with the area's first page
            routes = routes.map((route, index) => (index > 0 && route.name === sidebarScreen ? createDefaultPage() : route));
            routes = routes.length === 1 ? [...routes, createDefaultPage()] : routes;
        }
        const isComplete = routes.length === state.routes.length && routes.every((route, index) => route === state.routes[index]);
        return withSteps(isComplete ? state : {...state, routes, index: routes.length - 1}, steps);
    }

    return {
        ...stackRouter,

        getInitialState(configOptions) {
            const preservedState = parentRoute?.key ? getPreservedNavigatorState(parentRoute.key) : undefined;
            const state = preservedState
                ? stackRouter.getRehydratedState({...preservedState, stale: true} as PartialState<PlatformStackState>, configOptions)
                : stackRouter.getInitialState(configOptions);
            return complete(state, countSteps(preservedState), configOptions);
        },

        getRehydratedState: (partialState, configOptions) =>
            complete(stackRouter.getRehydratedState(partialState, configOptions), countSteps(partialState), configOptions),

        getStateForAction(state, action, configOptions) {
            const nextState = stackRouter.getStateForAction(state, action, configOptions);
            // What a reset brings may still lack its keys; it is completed when it is rehydrated
            if (nextState?.stale !== false) {
                return nextState;
            }
            const isStepBack = !action.target && (action.type === 'GO_BACK' || action.type === 'POP');
            if (isStepBack && nextState.routes.length === 1 && !getIsNarrowLayout()) {
                // The last page beside the sidebar is left together with it
                return null;
            }
            const lostRoutes = state.routes.filter(({name}) => persistentScreens.includes(name) && !nextState.routes.some((route) => route.name === name));
            const routes = [...lostRoutes, ...nextState.routes];
            const steps = countSteps(state) + routes.length - state.routes.length;
            return complete(lostRoutes.length > 0 ? {...nextState, routes, index: routes.length - 1} : nextState, steps, configOptions);
        },
    };
}
