/*
 * Gathers the moves of the app's navigation and the questions about its state into one object. The
 * moves are passed on as they are from the modules for dismissing, navigating and resetting. The
 * small functions here take the current root state and hand it to helpers that search it. There
 * may be no state yet, so they pass that on or check for it.
 */
import {appendParam} from '@/ROUTES';
import {doesRouteMatchToMinimalActionPayload} from './helpers/minimalAction';
import {findReportRoute, getTopmostReportActionIDOfState, getTopmostReportIDOfState, isReportOpenInRHP} from './helpers/reportRoutes';
import {getFocusedRoute, type ReadableState, type StateRoute} from './helpers/state';
import {
    dismissModal,
    dismissModalWithReport,
    dismissToModalStack,
    dismissToPreviousRHP,
    dismissToSuperWideRHP,
    hasReportJustOpened,
    isAnotherReportComing,
} from './moves/dismiss';
import {
    canNavigate,
    getActiveRoute,
    getActiveRouteWithoutParams,
    getRootState,
    goBack,
    goUp,
    isActiveRoute,
    isNavigationReady,
    navigate,
    setIsNavigationReady,
    waitForProtectedRoutes,
} from './moves/navigate';
import {
    clearPreloadedRoutes,
    closeRHPFlow,
    getShouldPopToSidebar,
    pop,
    popToSidebar,
    removeReportScreen,
    removeScreenByKey,
    removeScreenFromNavigationState,
    replaceReport,
    resetToHome,
    setParams,
    setShouldPopToSidebar,
} from './moves/reset';
import {isOnboardingFlowName} from './relations';

/**
 * The default also steps in when undefined is passed, so a caller whose own state is missing gets
 * the answer for the current one.
 */
function getTopmostReportId(state: ReadableState | undefined = getRootState()): string | undefined {
    return getTopmostReportIDOfState(state);
}

function getTopmostReportActionId(): string | undefined {
    return getTopmostReportActionIDOfState(getRootState());
}

/** The current path when it is that of a report in the right-hand panel: pages opened from there return to it. */
function getReportRHPActiveRoute(): string {
    // The empty string stands for every other case, so a caller can test the result for truth.
    return isReportOpenInRHP(getRootState()) ? getActiveRoute() : '';
}

/**
 * Searches the root routes unless given others. As above, undefined means the current ones.
 */
function getReportRouteByID(reportID: string | undefined, routes: readonly StateRoute[] | undefined = getRootState()?.routes): StateRoute | null {
    return findReportRoute(reportID, routes);
}

/** Runs a step after the current work, so that the changes made in it are seen first. */
function setNavigationActionToMicrotaskQueue(callback: () => void): void {
    // The callback runs when the current synchronous code has finished, before any timer. An error
    // in it becomes a rejected promise that the caller does not see.
    Promise.resolve().then(callback);
}

function isOnboardingFlow(): boolean {
    const state = getRootState();
    // Looks at the focused route, not the topmost navigator's name, and answers false while there
    // is no state.
    return !!state && isOnboardingFlowName(getFocusedRoute(state)?.name);
}

/** Moves the user between pages and tells where they are. */
export const Navigation = {
    canNavigate,
    navigate,
    getActiveRoute,
    getActiveRouteWithoutParams,
    isActiveRoute,
    goUp,
    goBack,
    doesRouteMatchToMinimalActionPayload,
    getTopmostReportId,
    getTopmostReportActionId,
    getReportRHPActiveRoute,
    getReportRouteByID,
    dismissToModalStack,
    dismissToPreviousRHP,
    dismissToSuperWideRHP,
    dismissModal,
    dismissModalWithReport,
    isAnotherReportComing,
    hasReportJustOpened,
    getShouldPopToSidebar,
    setShouldPopToSidebar,
    popToSidebar,
    isNavigationReady,
    setIsNavigationReady,
    waitForProtectedRoutes,
    resetToHome,
    removeScreenFromNavigationState,
    removeScreenByKey,
    removeReportScreen,
    replaceReport,
    closeRHPFlow,
    setNavigationActionToMicrotaskQueue,
    isOnboardingFlow,
    setParams,
    pop,
    clearPreloadedRoutes,
    appendParam,
};
