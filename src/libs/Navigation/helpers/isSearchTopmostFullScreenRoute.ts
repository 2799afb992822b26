import {NAVIGATORS} from '@/SCREENS';
import {navigationRef} from '../navigationRef';
import {isFullScreenName} from '../relations';

/** Whether search is the area in front, whatever panel lies over it. */
export function isSearchTopmostFullScreenRoute(): boolean {
    const rootState = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
    return rootState?.routes.findLast(({name}) => isFullScreenName(name))?.name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR;
}
