import {CONST} from '@/CONST';
import {linkingConfig} from '../linkingConfig';
import {navigationRef} from '../navigationRef';
import {isFullScreenName} from '../relations';
import {isRoutePreloaded} from './isRoutePreloaded';
import {getMinimalAction} from './minimalAction';

/** Draws the area of a route out of sight. When the route is opened next, the area only has to appear. */
export function preloadArea(route: string): void {
    const rootState = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    const targetRoute = linkingConfig.getStateFromPath(route).routes.at(-1);
    if (!rootState || !targetRoute) {
        return;
    }
    const {action, targetState} = getMinimalAction(targetRoute, rootState);
    const {name} = action.payload;
    if (targetState.key === rootState.key && isFullScreenName(name) && !isRoutePreloaded(name)) {
        navigationRef.dispatch({...action, type: CONST.NAVIGATION.ACTION_TYPE.PRELOAD, target: rootState.key});
    }
}
