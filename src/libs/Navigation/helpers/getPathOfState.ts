import type {NavigationState} from '@react-navigation/core';
import {SCREENS} from '@/SCREENS';
import {getPathFromState} from './getPathFromState';
import {getFocusedRoute} from './state';

/** The address of the page in front. Where there is no such page, it is the address that was asked for. */
export function getPathOfState(state: NavigationState): string {
    const focusedRoute = getFocusedRoute(state);
    const askedPath = focusedRoute?.name === SCREENS.NOT_FOUND ? focusedRoute.path : undefined;
    return askedPath ?? getPathFromState(state);
}
