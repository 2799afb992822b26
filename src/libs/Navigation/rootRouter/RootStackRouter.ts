import {type Router, StackRouter, type StackRouterOptions} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {isEqual} from '@/korund';
import {NAVIGATORS} from '@/SCREENS';
import {getFocusedRoute} from '../helpers/state';
import {isFullScreenName, isOnboardingFlowName, isSideModalNavigator} from '../relations';
import {getNavigationServices} from '../services';
import {
    handleDismissModalAction,
    handleNavigatingToModalFromModal,
    handleOpenDomainSplitAction,
    handleOpenWorkspaceSplitAction,
    handlePushFullscreenAction,
    handleReplaceReportsSplitNavigatorAction,
    handleToggleSidePanelWithHistoryAction,
} from './NavigationActionHandlers';
import {forgetRemovedRoutes} from './routeKeys';
import type {ConfigOptions, NextState, PlainStackRouter, RootStackAction, RootStackState} from './types';

const {ACTION_TYPE} = CONST.NAVIGATION;

/** Onboarding can only be left by finishing it: a reset, such as the browser's back button makes, must not lead out. */
function shouldPreventReset(state: RootStackState, action: RootStackAction): boolean {
    if (action.type !== CONST.NAVIGATION_ACTIONS.RESET || !action.payload) {
        return false;
    }
    return isOnboardingFlowName(getFocusedRoute(state)?.name) && !isOnboardingFlowName(getFocusedRoute(action.payload)?.name);
}

function isNavigatingToModalFromModal(state: RootStackState, name: string): boolean {
    return isSideModalNavigator(name) && isSideModalNavigator(state.routes.at(-1)?.name);
}

function getNextState(state: RootStackState, action: RootStackAction, configOptions: ConfigOptions, stackRouter: PlainStackRouter): NextState {
    switch (action.type) {
        case ACTION_TYPE.PRELOAD:
            // The page on top would otherwise stand twice on the stack
            return action.payload.name === state.routes.at(-1)?.name ? state : stackRouter.getStateForAction(state, action, configOptions);
        case ACTION_TYPE.TOGGLE_SIDE_PANEL_WITH_HISTORY:
            return handleToggleSidePanelWithHistoryAction(state, action);
        case ACTION_TYPE.OPEN_WORKSPACE_SPLIT:
            return handleOpenWorkspaceSplitAction(state, action, configOptions, stackRouter);
        case ACTION_TYPE.OPEN_DOMAIN_SPLIT:
            return handleOpenDomainSplitAction(state, action, configOptions, stackRouter);
        case ACTION_TYPE.DISMISS_MODAL:
            return handleDismissModalAction(state, configOptions, stackRouter);
        case ACTION_TYPE.REPLACE:
            return action.payload.name === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR
                ? handleReplaceReportsSplitNavigatorAction(state, action, configOptions, stackRouter)
                : stackRouter.getStateForAction(state, action, configOptions);
        case ACTION_TYPE.PUSH: {
            const {name} = action.payload;
            if (isFullScreenName(name) && name !== NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR) {
                return handlePushFullscreenAction(state, action, configOptions, stackRouter);
            }
            if (isNavigatingToModalFromModal(state, name)) {
                return handleNavigatingToModalFromModal(state, action, configOptions, stackRouter);
            }
            return stackRouter.getStateForAction(state, action, configOptions);
        }
        default:
            if (shouldPreventReset(state, action)) {
                getNavigationServices().explainOnboardingHold?.();
                // The browser has gone back already. Told of a state, though it is the same, it puts the address right again.
                return {...state};
            }
            return stackRouter.getStateForAction(state, action, configOptions);
    }
}

/**
 * An area that was drawn ahead is taken only for the page that it was drawn for: it would otherwise lie beneath the wanted page. It keeps its parameters, as new
 * ones would make it look for its page again.
 */
function takePreparedArea(state: RootStackState, action: RootStackAction): [RootStackState, RootStackAction] {
    if (state.preloadedRoutes.length === 0 || (action.type !== ACTION_TYPE.PUSH && action.type !== ACTION_TYPE.REPLACE)) {
        return [state, action];
    }
    const {name, params} = action.payload;
    const prepared = state.preloadedRoutes.find((route) => route.name === name && isEqual(route.params, params));
    const nextAction = prepared ? {...action, payload: {...action.payload, params: prepared.params}} : action;
    return [{...state, preloadedRoutes: prepared ? [prepared] : []}, nextAction];
}

/** The router of the signed-in app's root stack: a plain stack that knows full-screen areas, modals and the onboarding flow. */
export function RootStackRouter(options: StackRouterOptions): Router<RootStackState, RootStackAction> {
    const stackRouter = StackRouter(options);

    return {
        ...stackRouter,
        getStateForAction: (state, action, configOptions) => {
            const nextState = getNextState(...takePreparedArea(state, action), configOptions, stackRouter);
            if (!nextState || nextState === state) {
                return nextState;
            }
            forgetRemovedRoutes(nextState.routes);
            if (action.type !== ACTION_TYPE.TOGGLE_SIDE_PANEL_WITH_HISTORY && nextState.history && nextState.routes !== state.routes) {
                // The entries were those of the former routes
                const {history: _, ...stateWithoutHistory} = nextState;
                return stateWithoutHistory;
            }
            return nextState;
        },
    };
}
