/*
 * Switches the test tools page on and off through navigation. The route shown at the moment
 * decides whether a call goes back or opens the page, and a shared time stamp drops calls that
 * follow too quickly.
 */
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {close} from '@/libs/actions/Modal';
import {Navigation, navigationRef} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {SCREENS} from '@/SCREENS';

const TEST_DRIVE = 'test-drive';

/**
 * Minus infinity lets the first call through, however soon after the start it comes.
 */
let lastToggle = Number.NEGATIVE_INFINITY;

function openSoon(): void {
    // The active route is read when the timer fires, so after a goBack() the way back is the page
    // shown by then.
    startTimer(() => Navigation.navigate(ROUTES.TEST_TOOLS_MODAL.getRoute(Navigation.getActiveRoute())), CONST.MODAL.ANIMATION_TIMING.DEFAULT_IN);
}

function getWayBack(): string | undefined {
    const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
    const params: {backTo?: string} | undefined = route?.name === SCREENS.TEST_TOOLS_MODAL.ROOT ? route.params : undefined;
    return params?.backTo;
}

/** Opens the test tools over whatever is shown, or closes them. */
export function toggleTestToolsModal(): void {
    const now = performance.now();
    // A dropped call leaves lastToggle alone, so the wait counts from the last call that went
    // through.
    if (now - lastToggle < CONST.TIMING.TEST_TOOLS_MODAL_THROTTLE_TIME) {
        return;
    }
    lastToggle = now;
    const activeRoute = Navigation.getActiveRoute();
    if (activeRoute.includes(ROUTES.TEST_TOOLS_MODAL.route)) {
        Navigation.goBack(getWayBack());
    } else if (activeRoute.includes(TEST_DRIVE)) {
        Navigation.goBack();
        openSoon();
    } else {
        close(openSoon);
    }
}
