import {NAVIGATORS} from '@/SCREENS';
import {replaceReportInState} from './replaceReport';
import type {ReadableState} from './state';

/*
 * A navigator loses its state when it leaves the screen, as areas further down in the root stack do. Kept here by the key of its route, the state is there
 * again when the navigator comes back.
 */
const preservedStates = new Map<string, ReadableState>();

export function preserveNavigatorState(routeKey: string, state: ReadableState): void {
    preservedStates.set(routeKey, state);
}

export function getPreservedNavigatorState(routeKey: string): ReadableState | undefined {
    return preservedStates.get(routeKey);
}

export function replaceReportInPreservedStates(reportID: string, newID: string): void {
    for (const [key, state] of preservedStates) {
        preservedStates.set(key, replaceReportInState(state, reportID, newID));
    }
}

/** Forgets the navigators whose routes have left the root stack. */
export function cleanPreservedNavigatorStates(rootState: ReadableState): void {
    const keys = new Set(rootState.routes.map(({key}) => key));
    for (const key of preservedStates.keys()) {
        if (!keys.has(key)) {
            preservedStates.delete(key);
        }
    }
}

/** Another account must not find the searches of this one. */
export function clearPreservedSearchNavigatorStates(): void {
    for (const key of preservedStates.keys()) {
        if (key.startsWith(NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR)) {
            preservedStates.delete(key);
        }
    }
}
