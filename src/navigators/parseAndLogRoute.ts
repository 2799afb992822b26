/*
 * Follows the navigation state and passes on where the user is: to the stored last path, the log
 * and the session recording. Each defined state refreshes the recorded place and the readiness
 * signal, but only a change of focused route name or path reaches `recordPage`. Paths that carry a
 * secret are kept out of what `recordPage` stores and logs.
 */
import type {NavigationState} from '@react-navigation/core';
import {CONST} from '@/CONST';
import {updateLastVisitedPath} from '@/libs/actions/App';
import {updateOnboardingLastVisitedPath} from '@/libs/actions/Onboarding';
import {Log} from '@/libs/base/Log';
import {Navigation} from '@/libs/Navigation';
import {getPathOfState} from '@/libs/Navigation/helpers/getPathOfState';
import {cleanPreservedNavigatorStates} from '@/libs/Navigation/helpers/preservedNavigatorStates';
import {recordPlace} from '@/libs/Navigation/helpers/recordPlace';
import {doesPathCarrySecret} from '@/libs/Navigation/helpers/signInRoutes';
import {getFocusedRoute, type StateRoute} from '@/libs/Navigation/helpers/state';
import {FS} from '@/libs/services/SessionRecording';
import {ROUTES} from '@/ROUTES';

const EXCLUDED_SCREENS: readonly string[] = CONST.EXCLUDE_FROM_LAST_VISITED_PATH;

/**
 * Lives as long as the module and holds only the latest page, so going from A to B and back to A
 * records A twice.
 */
let lastShownPage = '';

function recordPage(focusedRoute: StateRoute | undefined, path: string): void {
    const isSecret = doesPathCarrySecret(path);
    if (focusedRoute && !EXCLUDED_SCREENS.includes(focusedRoute.name) && !isSecret) {
        updateLastVisitedPath(path);
        // Reached only inside the outer condition, so an excluded or secret onboarding path is not
        // stored here either.
        if (path.startsWith(`/${ROUTES.ONBOARDING_ROOT.route}`)) {
            updateOnboardingLastVisitedPath(path);
        }
    }

    // Tested before `isSecret`, so a transition path is logged by this fixed sentence in either
    // case.
    if (path.includes('/transition')) {
        Log.info('Navigating from transition link from Vetus using short lived authToken');
    } else if (isSecret) {
        Log.info('Navigating to route');
    } else {
        Log.info('Navigating to route', false, {path});
    }
    if (focusedRoute) {
        // A secret page still counts as a visit under its route name, only without its path.
        new FS.Page(focusedRoute.name, {path: isSecret ? '' : path}).start();
    }
}

/** Runs on every change of the navigation state: remembers and logs where the user is. */
export function parseAndLogRoute(state: NavigationState | undefined): void {
    if (!state) {
        return;
    }
    const focusedRoute = getFocusedRoute(state);
    const path = getPathOfState(state);
    recordPlace(state, path);
    // Both parts count: one screen going from `/r/1` to `/r/2` is a new page.
    const shownPage = `${focusedRoute?.name} ${path}`;
    // The state also changes when an area is drawn ahead, or when a page completes its own part. Nobody has gone anywhere then.
    if (shownPage !== lastShownPage) {
        lastShownPage = shownPage;
        recordPage(focusedRoute, path);
    }
    Navigation.setIsNavigationReady();
    cleanPreservedNavigatorStates(state);
}
