import {type NavigationAction, type NavigationState, StackActions} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {PROTECTED_SCREENS} from '@/SCREENS';
import {getPathOfState} from '../helpers/getPathOfState';
import {doesRouteMatchToMinimalActionPayload, getMinimalAction, type NavigateToScreenAction} from '../helpers/minimalAction';
import {getPathForLog} from '../helpers/signInRoutes';
import type {ReadableState} from '../helpers/state';
import {isBlockedByTwoFactorSetup} from '../helpers/twoFactorGate';
import {linkingConfig} from '../linkingConfig';
import {navigationRef} from '../navigationRef';
import {getNavigationServices} from '../services';

const {ACTION_TYPE} = CONST.NAVIGATION;

type NavigateOptions = {
    /** Puts the page in the place of the current one, so that going back skips it. */
    forceReplace?: boolean;
};

type GoBackOptions = {
    /** False: any page of that screen will do, whatever it shows. */
    compareParams?: boolean;
};

/** The last route asked for before there was a container to open it in. */
let pendingNavigation: {route: string; options?: NavigateOptions} | undefined;

let resolveIsReady = () => {};
const isReadyPromise = new Promise<void>((resolve) => {
    resolveIsReady = resolve;
});

/** Settles once navigation can be used. */
export function isNavigationReady(): Promise<void> {
    return isReadyPromise;
}

/** The navigation root calls this on every change of the state; the first call releases everything that waits. */
export function setIsNavigationReady(): void {
    resolveIsReady();
    if (pendingNavigation && navigationRef.isReady()) {
        const {route, options} = pendingNavigation;
        pendingNavigation = undefined;
        navigate(route, options);
    }
}

export function canNavigate(methodName: string, params: {route?: string; backToRoute?: string} = {}): boolean {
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
export function getActiveRoute(): string {
    if (!navigationRef.isReady() || !navigationRef.getCurrentRoute()?.name) {
        return '';
    }
    const rootState = navigationRef.getRootState();
    return rootState ? getPathOfState(rootState) : '';
}

const withoutQuery = (path: string) => path.replace(/\?.*$/, '');

export function getActiveRouteWithoutParams(): string {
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

export function isActiveRoute(route: string): boolean {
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

export function dispatchTo(targetState: ReadableState, action: NavigationAction): void {
    navigationRef.dispatch({...action, target: targetState.key});
}

/** Finds where in the mounted navigators a route belongs. What lies beneath the page in a link's state stays what the user came from. */
function findMinimalAction(route: string): {action: NavigateToScreenAction; targetState: ReadableState} | undefined {
    const targetRoute = linkingConfig.getStateFromPath(route).routes.at(-1);
    const rootState = getRootState();
    return targetRoute && rootState && getMinimalAction(targetRoute, rootState);
}

/** Opens a page. While navigation is not ready, the last page asked for is opened later. */
export function navigate(route: string, options?: NavigateOptions): void {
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
export function goUp(backToRoute: string, {compareParams = true}: GoBackOptions = {}): void {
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
export function goBack(route?: string, options?: GoBackOptions): void {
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

export function getRootState(): NavigationState | undefined {
    return navigationRef.isReady() ? navigationRef.getRootState() : undefined;
}

/** Runs at once when it can, otherwise after everything that already waits. */
export function runWhenReady(operation: () => void): void {
    if (navigationRef.isReady()) {
        operation();
        return;
    }
    isNavigationReady().then(operation);
}

function hasProtectedScreens(state: NavigationState | undefined): boolean {
    return Object.values(PROTECTED_SCREENS).some((name) => !!state?.routeNames.includes(name));
}

/** Settles once the signed-in screens are mounted. */
export async function waitForProtectedRoutes(): Promise<void> {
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
