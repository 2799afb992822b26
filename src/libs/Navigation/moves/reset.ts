import {CommonActions, type NavigationState, StackActions} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {NAVIGATORS, SCREENS} from '@/SCREENS';
import {replaceReportInPreservedStates} from '../helpers/preservedNavigatorStates';
import {replaceReportInState} from '../helpers/replaceReport';
import {getTextParam, type StateRoute} from '../helpers/state';
import {navigationRef} from '../navigationRef';
import {getInitialSplitNavigatorState, isSplitNavigatorName, SPLIT_TO_SIDEBAR} from '../relations';
import {dispatchTo, getRootState, runWhenReady} from './navigate';

const {ACTION_TYPE} = CONST.NAVIGATION;

let shouldPopToSidebar = false;

export function getShouldPopToSidebar(): boolean {
    return shouldPopToSidebar;
}

/** The next back press of a settings page leads to the menu, whatever was opened before. */
export function setShouldPopToSidebar(shouldPop: boolean): void {
    shouldPopToSidebar = shouldPop;
}

/** Shows the menu of the area on top. */
export function popToSidebar(): void {
    shouldPopToSidebar = false;
    const currentRoute = getRootState()?.routes.at(-1);
    if (!currentRoute) {
        Log.hmmm('[popToSidebar] Unable to pop to sidebar, no current root found in navigator');
        return;
    }
    if (!isSplitNavigatorName(currentRoute.name)) {
        Log.hmmm('[popToSidebar] must be invoked only from SplitNavigator');
        return;
    }
    const sidebarScreen = SPLIT_TO_SIDEBAR[currentRoute.name];
    const splitRoutes = currentRoute.state?.routes;
    if (splitRoutes?.[0]?.name === sidebarScreen) {
        navigationRef.dispatch(StackActions.popToTop());
        return;
    }
    const hasParams = currentRoute.name === NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR || currentRoute.name === NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR;
    navigationRef.dispatch({type: ACTION_TYPE.REPLACE, payload: {name: sidebarScreen, params: hasParams ? {...splitRoutes?.at(-1)?.params} : undefined}});
}

/** Leaves everything that is open and shows the chats. */
export function resetToHome(): void {
    const rootState = getRootState();
    if (!rootState) {
        return;
    }
    if (rootState.routes.length > 1) {
        dispatchTo(rootState, StackActions.popToTop());
    }
    const reportsSplit = getInitialSplitNavigatorState({name: SCREENS.HOME}, getIsNarrowLayout() ? undefined : {name: SCREENS.REPORT});
    dispatchTo(rootState, {type: ACTION_TYPE.REPLACE, payload: reportsSplit});
}

/** Takes routes out of the navigator that has the focus. The page in front stays in front unless it goes itself. */
function removeRoutes(shouldRemove: (route: StateRoute) => boolean): void {
    runWhenReady(() => {
        navigationRef.dispatch((state) => {
            const routes = state.routes.filter((route) => !shouldRemove(route));
            const focusedKey = state.routes[state.index]?.key;
            const focusedIndex = routes.findIndex(({key}) => key === focusedKey);
            const index = focusedIndex === -1 ? Math.max(0, Math.min(state.index, routes.length) - 1) : focusedIndex;
            // A navigator without any route cannot be
            return CommonActions.reset(routes.length > 0 ? {...state, routes, index} : state);
        });
    });
}

export function removeScreenFromNavigationState(screenName: string): void {
    removeRoutes(({name}) => name === screenName);
}

export function removeScreenByKey(routeKey: string): void {
    removeRoutes(({key}) => key === routeKey);
}

export function removeReportScreen(reportIDs: ReadonlySet<string>): void {
    removeRoutes((route) => route.name === SCREENS.REPORT && reportIDs.has(getTextParam(route, 'reportID') ?? ''));
}

/** Every open page of a report becomes that of another, also those beneath and the ways back to them. */
export function replaceReport(reportID: string, newID: string): void {
    replaceReportInPreservedStates(reportID, newID);
    const rootState = getRootState();
    if (rootState) {
        dispatchTo(rootState, CommonActions.reset(replaceReportInState(rootState, reportID, newID) as NavigationState));
    }
}

/** Takes the page on top out of the right-hand panel, and closes the panel with its last page. */
export function closeRHPFlow(): void {
    const rootState = getRootState();
    if (!rootState) {
        return;
    }
    const lastRoute = rootState.routes.at(-1);
    if (lastRoute?.name !== NAVIGATORS.RIGHT_MODAL_NAVIGATOR) {
        Log.warn('RHP Navigator has not been found when calling closeRHPFlow function');
        return;
    }
    const hasMorePages = !!lastRoute.state?.key && lastRoute.state.routes.length > 1;
    navigationRef.dispatch({...StackActions.pop(), target: hasMorePages ? lastRoute.state?.key : rootState.key});
}

/** Changes parameters of the current page; one set to undefined is cleared. */
export function setParams(params: Record<string, unknown>): void {
    if (navigationRef.isReady()) {
        navigationRef.dispatch(CommonActions.setParams(params));
    }
}

/** Closes the page on top of one navigator. */
export function pop(navigatorKey: string): void {
    if (navigationRef.isReady()) {
        navigationRef.dispatch({...StackActions.pop(), target: navigatorKey});
    }
}

export function clearPreloadedRoutes(): void {
    const rootState = getRootState();
    if (rootState && 'preloadedRoutes' in rootState && Array.isArray(rootState.preloadedRoutes) && rootState.preloadedRoutes.length > 0) {
        dispatchTo(rootState, CommonActions.reset({...rootState, preloadedRoutes: []} as NavigationState));
    }
}
