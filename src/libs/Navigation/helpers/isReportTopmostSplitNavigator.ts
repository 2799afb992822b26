/*
 * Finds the last full-screen route in the root state and compares its name with the reports
 * navigator.
 */
import {NAVIGATORS} from '@/SCREENS';
import {navigationRef} from '../navigationRef';
import {isFullScreenName} from '../relations/predicates';
import type {ReadableState} from './state';

/** The area that fills the window, whatever panel lies over it. */
export function getTopmostFullScreenRoute() {
    // Until the container is ready there is no route, and the check below answers false.
    const state: ReadableState | undefined = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    return state?.routes.findLast(({name}) => isFullScreenName(name));
}

export function isReportTopmostSplitNavigator(): boolean {
    return getTopmostFullScreenRoute()?.name === NAVIGATORS.REPORTS_SPLIT_NAVIGATOR;
}
