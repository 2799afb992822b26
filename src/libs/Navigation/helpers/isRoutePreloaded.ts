/*
 * Looks for a name among the root state's preloaded routes; without a ready container or such a
 * list, the answer is false.
 */
import {navigationRef} from '../navigationRef';

export function isRoutePreloaded(routeName: string): boolean {
    const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    const preloadedRoutes = state && 'preloadedRoutes' in state && Array.isArray(state.preloadedRoutes) ? state.preloadedRoutes : [];
    return preloadedRoutes.some(({name}) => name === routeName);
}
