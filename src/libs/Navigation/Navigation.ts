import {CommonActions, type NavigationAction, type NavigationState, StackActions} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {startTimer} from '@/common/timers';
import {Log} from '@/libs/base/Log';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {getPlatform} from '@/platform/appInfo';
import {appendParam, ROUTES} from '@/ROUTES';
import {NAVIGATORS, PROTECTED_SCREENS, SCREENS} from '@/SCREENS';
import {getPathOfState} from './helpers/getPathOfState';
import {doesRouteMatchToMinimalActionPayload, getMinimalAction, type NavigateToScreenAction} from './helpers/minimalAction';
import {findReportRoute, getTopmostReportActionIDOfState, getTopmostReportIDOfState, isReportOpenInRHP} from './helpers/reportRoutes';
import {getPathForLog} from './helpers/signInRoutes';
import {getFocusedRoute, getTextParam, type ReadableState, type StateRoute} from './helpers/state';
import {isBlockedByTwoFactorSetup} from './helpers/twoFactorGate';
import {linkingConfig} from './linkingConfig';
import {onceModalClosed} from './modalClosedEvent';
import {navigationRef} from './navigationRef';
import {
    ALL_WIDE_RIGHT_MODALS,
    getInitialSplitNavigatorState,
    isFullScreenName,
    isOnboardingFlowName,
    isSplitNavigatorName,
    SPLIT_TO_SIDEBAR,
    SUPER_WIDE_RIGHT_MODALS,
} from './relations';
import {getNavigationServices} from './services';

const {ACTION_TYPE} = CONST.NAVIGATION;

type NavigateOptions = {
    /** Puts the page in the place of the current one, so that going back skips it. */
    forceReplace?: boolean;
};

type GoBackOptions = {
    /** False: any page of that screen will do, whatever it shows. */
    compareParams?: boolean;
};

type ContainerRef = typeof navigationRef;

/** The last route asked for before there was a container to open it in. */
let pendingNavigation: {route: string; options?: NavigateOptions} | undefined;

let shouldPopToSidebar = false;

let resolveIsReady = () => {};
const isReadyPromise = new Promise<void>((resolve) => {
    resolveIsReady = resolve;
});

/** Settles once navigation can be used. */
function isNavigationReady(): Promise<void> {
    return isReadyPromise;
}

/** The navigation root calls this on every change of the state; the first call releases everything that waits. */
function setIsNavigationReady(): void {
    resolveIsReady();
    if (pendingNavigation && navigationRef.isReady()) {
        const {route, options} = pendingNavigation;
        pendingNavigation = undefined;
        navigate(route, options);
    }
}

function canNavigate(methodName: string, params: {route?: string; backToRoute?: string} = {}): boolean {
    const route = params.route ?? params.backToRoute;
    if (route && isBlockedByTwoFactorSetup(route)) {
        Log.info(`[Navigation] Blocked navigation because 2FA is required to be set up to access route: ${getPathForLog(route)}`);
        return false;
    }
    if (navigationRef.isReady()) {
        return true;
    }
    Log.hmmm(`[Navigation] ${methodName} failed because navigation ref was not yet ready`, route ? {route: getPathForLog(route)} : {});
    return false;
}

/** The path of the current page, from its leading "/" on; empty while there is none. */
function getActiveRoute(): string {
    if (!navigationRef.isReady() || !navigationRef.getCurrentRoute()?.name) {
        return '';
    }
    const rootState = navigationRef.getRootState();
    return rootState ? getPathOfState(rootState) : '';
}

const withoutQuery = (path: string) => path.replace(/\?.*$/, '');

function getActiveRouteWithoutParams(): string {
    return withoutQuery(getActiveRoute());
}

/** Two ways to write a path may differ in what they escape. */
function normalizeForComparison(path: string): string {
    const trimmedPath = path.replace(/^\//, '').replace(/\/(?=\?|$)/, '');
    try {
        return decodeURIComponent(trimmedPath);
    } catch {
        return trimmedPath;
    }
}

function isActiveRoute(route: string): boolean {
    return normalizeForComparison(getActiveRoute()) === normalizeForComparison(route);
}

const REPORT_PATH = /^(search\/)?r\/(\d+)(?:\/\d+)?$/;

function traceReportOpening(route: string): void {
    const path = withoutQuery(route);
    const [, search, reportID] = REPORT_PATH.exec(path) ?? [];
    if (reportID) {
        getNavigationServices().traceReportOpening?.({
            reportID,
            name: search ? '/search/r/*' : '/r/*',
            routeFrom: getActiveRouteWithoutParams(),
            routeTo: path,
        });
    }
}

function dispatchTo(targetState: ReadableState, action: NavigationAction): void {
    navigationRef.dispatch({...action, target: targetState.key});
}

/** Finds where in the mounted navigators a route belongs. What lies beneath the page in a link's state stays what the user came from. */
function findMinimalAction(route: string): {action: NavigateToScreenAction; targetState: ReadableState} | undefined {
    const targetRoute = linkingConfig.getStateFromPath(route).routes.at(-1);
    const rootState = getRootState();
    return targetRoute && rootState && getMinimalAction(targetRoute, rootState);
}

/** Opens a page. While navigation is not ready, the last page asked for is opened later. */
function navigate(route: string, options?: NavigateOptions): void {
    if (!canNavigate('navigate', {route})) {
        if (!navigationRef.isReady()) {
            Log.hmmm(`[Navigation] Container not yet ready, storing route as pending: ${getPathForLog(route)}`);
            pendingNavigation = {route, options};
        }
        return;
    }
    traceReportOpening(route);

    const minimalAction = findMinimalAction(route);
    if (minimalAction && (options?.forceReplace || !isActiveRoute(route))) {
        const {action, targetState} = minimalAction;
        // Only stacks can push and replace. Tabs just change.
        const stackActionType = options?.forceReplace ? ACTION_TYPE.REPLACE : ACTION_TYPE.PUSH;
        dispatchTo(targetState, {...action, type: targetState.type === 'tab' ? ACTION_TYPE.NAVIGATE : stackActionType});
    }

    if (getIsNarrowLayout()) {
        getNavigationServices().closeSidePanel?.();
    }
}

/** Returns to a page: closes what was opened since, or puts the page in the place of the current one when it is not there any more. */
function goUp(backToRoute: string, {compareParams = true}: GoBackOptions = {}): void {
    if (!canNavigate('goUp', {backToRoute}) || !navigationRef.current) {
        Log.hmmm("[Navigation] Unable to go up. Can't navigate.");
        return;
    }
    const minimalAction = findMinimalAction(backToRoute);
    if (!minimalAction) {
        Log.hmmm('[Navigation] Unable to go up. Action is undefined.');
        return;
    }
    const {action, targetState} = minimalAction;
    if (targetState.type === 'tab') {
        dispatchTo(targetState, action);
        return;
    }

    const lastMatch = targetState.routes.findLastIndex((route) => doesRouteMatchToMinimalActionPayload(route, action, compareParams));
    const distance = targetState.routes.length - lastMatch - 1;
    const isRoot = targetState.key === getRootState()?.key;
    if (lastMatch === -1 || (isRoot && distance > 1)) {
        dispatchTo(targetState, {...action, type: ACTION_TYPE.REPLACE});
        return;
    }
    if (!compareParams) {
        dispatchTo(targetState, {...action, type: ACTION_TYPE.POP_TO});
    } else if (distance > 0) {
        dispatchTo(targetState, StackActions.pop(distance));
    }
}

/** Goes back to a page, or one step when none is given. */
function goBack(route?: string, options?: GoBackOptions): void {
    // As the handler of a button it is called with the press
    const backToRoute = typeof route === 'string' ? route : undefined;
    if (!canNavigate('goBack', {backToRoute})) {
        return;
    }
    if (backToRoute) {
        goUp(backToRoute, options);
        return;
    }
    if (!navigationRef.current?.canGoBack()) {
        Log.hmmm('[Navigation] Unable to go back');
        return;
    }
    navigationRef.current.goBack();
}

function getTopmostReportId(state: ReadableState | undefined = getRootState()): string | undefined {
    return getTopmostReportIDOfState(state);
}

function getTopmostReportActionId(): string | undefined {
    return getTopmostReportActionIDOfState(getRootState());
}

function getRootState(): NavigationState | undefined {
    return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
}

/** The current path when it is that of a report in the right-hand panel: pages opened from there return to it. */
function getReportRHPActiveRoute(): string {
    return isReportOpenInRHP(getRootState()) ? getActiveRoute() : '';
}

function getReportRouteByID(reportID: string | undefined, routes: readonly StateRoute[] | undefined = getRootState()?.routes): StateRoute | null {
    return findReportRoute(reportID, routes);
}

function getPanelState(): ReadableState | undefined {
    return getRootState()?.routes.findLast(({name}) => name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR)?.state;
}

/** Closes the panel pages down to the last one that fits, or the whole panel when that would close nothing. */
function dismissToPanelPage(isWanted: (route: StateRoute, isOnTop: boolean) => boolean): void {
    const panelState = getPanelState();
    if (!panelState) {
        return;
    }
    const lastMatch = panelState.routes.findLastIndex((route, index) => isWanted(route, index + 1 >= panelState.routes.length));
    const distance = panelState.routes.length - lastMatch - 1;
    if (lastMatch === -1 || distance <= 0) {
        dismissModal();
        return;
    }
    dispatchTo(panelState, StackActions.pop(distance));
}

function dismissToModalStack(screenNames: ReadonlySet<string>): void {
    dismissToPanelPage(({name}) => screenNames.has(name));
}

/** The page on top may be a report too: a chat over the expense that it was opened from. */
function dismissToPreviousRHP(): void {
    dismissToPanelPage(({name}, isOnTop) => !isOnTop && ALL_WIDE_RIGHT_MODALS.has(name));
}

function dismissToSuperWideRHP(): void {
    dismissToModalStack(SUPER_WIDE_RIGHT_MODALS);
}

/** Closes the modal on top with all its pages, and runs the callback when it has closed. */
function dismissModal({ref = navigationRef, callback}: {ref?: ContainerRef; callback?: () => void} = {}): void {
    runWhenReady(() => {
        if (isFullScreenName(ref.getRootState()?.routes.at(-1)?.name)) {
            // Nothing is open. A callback that waited would run when some other panel closes.
            callback?.();
            return;
        }
        if (callback) {
            onceModalClosed(callback);
        }
        ref.dispatch({type: ACTION_TYPE.DISMISS_MODAL});
    });
}

/** Runs at once when it can, otherwise after everything that already waits. */
function runWhenReady(operation: () => void): void {
    if (navigationRef.isReady()) {
        operation();
        return;
    }
    isNavigationReady().then(operation);
}

type ReportTarget = {reportID?: string; reportActionID?: string; referrer?: string; backTo?: string};

let reportsOnTheirWay = 0;

/** A panel is closing over the chat that was open before, and another one is about to take that chat's place. */
function isAnotherReportComing(): boolean {
    return reportsOnTheirWay > 0;
}

let panelsJustLeft = 0;

/** A panel has just made room for a report. */
function hasReportJustOpened(): boolean {
    return panelsJustLeft > 0;
}

function leavePanelFor(openReport: () => void): void {
    panelsJustLeft += 1;
    openReport();
    runAfterInteractions(() => {
        panelsJustLeft -= 1;
    });
}

/** Closes the modal and shows a report. */
function dismissModalWithReport({reportID, reportActionID, referrer, backTo}: ReportTarget, ref: ContainerRef = navigationRef): void {
    runWhenReady(() => {
        const topmostFullScreen = getRootState()?.routes.findLast(({name}) => isFullScreenName(name))?.name;
        if (reportID && reportID === getTopmostReportId() && topmostFullScreen === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR) {
            leavePanelFor(() => dismissModal({ref}));
            return;
        }
        const reportRoute = ROUTES.REPORT_WITH_ID.getRoute(reportID, reportActionID, referrer, backTo);
        if (getIsNarrowLayout() && getPlatform() !== CONST.PLATFORM.WEB) {
            // One change instead of two. There is no browser's history in which the panel's steps would stay.
            leavePanelFor(() => navigate(reportRoute, {forceReplace: true}));
            return;
        }
        const getTopKey = () => ref.getRootState()?.routes.at(-1)?.key;
        const topKey = getTopKey();
        dismissModal({ref});
        if (getTopKey() === topKey) {
            // Nothing has closed
            navigate(reportRoute);
            return;
        }
        // The panel slides away over the new chat. But the browser's history must hear of the closing first, or the steps of the panel would stay in it
        // and the new chat would take the place of the one before.
        reportsOnTheirWay += 1;
        const stopListening = ref.addListener('state', () => {
            stopListening();
            startTimer(() => {
                reportsOnTheirWay -= 1;
                leavePanelFor(() => navigate(reportRoute));
            }, 0);
        });
    });
}

function getShouldPopToSidebar(): boolean {
    return shouldPopToSidebar;
}

/** The next back press of a settings page leads to the menu, whatever was opened before. */
function setShouldPopToSidebar(shouldPop: boolean): void {
    shouldPopToSidebar = shouldPop;
}

/** Shows the menu of the area on top. */
function popToSidebar(): void {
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

function hasProtectedScreens(state: NavigationState | undefined): boolean {
    return Object.values(PROTECTED_SCREENS).some((name) => !!state?.routeNames.includes(name));
}

/** Settles once the signed-in screens are mounted. */
async function waitForProtectedRoutes(): Promise<void> {
    await isNavigationReady();
    if (hasProtectedScreens(navigationRef.getRootState())) {
        return;
    }
    await new Promise<void>((resolve) => {
        const handleStateChange = () => {
            if (hasProtectedScreens(navigationRef.getRootState())) {
                navigationRef.removeListener('state', handleStateChange);
                resolve();
            }
        };
        navigationRef.addListener('state', handleStateChange);
    });
}

/** Leaves everything that is open and shows the chats. */
function resetToHome(): void {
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

function removeScreenFromNavigationState(screenName: string): void {
    removeRoutes(({name}) => name === screenName);
}

function removeScreenByKey(routeKey: string): void {
    removeRoutes(({key}) => key === routeKey);
}

function removeReportScreen(reportIDs: ReadonlySet<string>): void {
    removeRoutes((route) => route.name === SCREENS.REPORT && reportIDs.has(getTextParam(route, 'reportID') ?? ''));
}

/** Takes the page on top out of the right-hand panel, and closes the panel with its last page. */
function closeRHPFlow(): void {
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

/** Runs a step after the current work, so that the changes made in it are seen first. */
function setNavigationActionToMicrotaskQueue(callback: () => void): void {
    Promise.resolve().then(callback);
}

function isOnboardingFlow(): boolean {
    const state = getRootState();
    return !!state && isOnboardingFlowName(getFocusedRoute(state)?.name);
}

/** Changes parameters of the current page; one set to undefined is cleared. */
function setParams(params: Record<string, unknown>): void {
    if (navigationRef.isReady()) {
        navigationRef.dispatch(CommonActions.setParams(params));
    }
}

/** Closes the page on top of one navigator. */
function pop(navigatorKey: string): void {
    if (navigationRef.isReady()) {
        navigationRef.dispatch({...StackActions.pop(), target: navigatorKey});
    }
}

function clearPreloadedRoutes(): void {
    const rootState = getRootState();
    if (rootState && 'preloadedRoutes' in rootState && Array.isArray(rootState.preloadedRoutes) && rootState.preloadedRoutes.length > 0) {
        dispatchTo(rootState, CommonActions.reset({...rootState, preloadedRoutes: []} as NavigationState));
    }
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
    closeRHPFlow,
    setNavigationActionToMicrotaskQueue,
    isOnboardingFlow,
    setParams,
    pop,
    clearPreloadedRoutes,
    appendParam,
};
