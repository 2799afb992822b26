import type {NavigationState} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {updateLastVisitedPath} from '@/libs/actions/App';
import {updateOnboardingLastVisitedPath} from '@/libs/actions/Onboarding';
import {Log} from '@/libs/Log';
import {Navigation} from '@/libs/Navigation';
import {getPathOfState} from '@/libs/Navigation/helpers/getPathOfState';
import {cleanPreservedNavigatorStates} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import {doesPathCarrySecret} from '@/libs/Navigation/helpers/signInRoutes';
import {getFocusedRoute} from '@/libs/Navigation/helpers/state';
import {FS} from '@/libs/SessionRecording';
import {ROUTES} from '@/ROUTES';

const EXCLUDED_SCREENS: readonly string[] = CONST.EXCLUDE_FROM_LAST_VISITED_PATH;

/** Runs on every change of the navigation state: remembers and logs where the user is. */
export function parseAndLogRoute(state: NavigationState | undefined): void {
    if (!state) {
        return;
    }
    const currentPath = getPathOfState(state);
    const focusedRoute = getFocusedRoute(state);
    const isSecret = doesPathCarrySecret(currentPath);

    if (focusedRoute && !EXCLUDED_SCREENS.includes(focusedRoute.name) && !isSecret) {
        updateLastVisitedPath(currentPath);
        if (currentPath.startsWith(`/${ROUTES.ONBOARDING_ROOT.route}`)) {
            updateOnboardingLastVisitedPath(currentPath);
        }
    }

    if (currentPath.includes('/transition')) {
        Log.info('Navigating from transition link from Vetus using short lived authToken');
    } else if (isSecret) {
        Log.info('Navigating to route');
    } else {
        Log.info('Navigating to route', false, {path: currentPath});
    }

    Navigation.setIsNavigationReady();
    cleanPreservedNavigatorStates(state);
    if (focusedRoute) {
        new FS.Page(focusedRoute.name, {path: isSecret ? '' : currentPath}).start();
    }
}
