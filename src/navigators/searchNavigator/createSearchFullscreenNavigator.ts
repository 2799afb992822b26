/*
 * Builds the search navigator, with a sidebar column before the pages and a spacer that leaves
 * room for it. Its effects hand over the state for preserving, and its router looks for a
 * preserved state when it starts.
 */
import {createNavigatorFactory} from '@react-navigation/core';
import {SCREENS} from '@/SCREENS';
import type {PlatformStackState} from '../platformStack';
import {createPlatformStackNavigatorComponent, defaultPlatformStackScreenOptions, type NavigatorEffectProps, type PlatformNavigator} from '../platformStack';
import {useNavigationResetOnLayoutChange} from '../useNavigationResetOnLayoutChange';
import {usePreserveNavigatorState} from '../usePreserveNavigatorState';
import {SearchFullscreenRouter} from './SearchFullscreenRouter';
import {SearchSidebarColumn, SearchSidebarSpacer} from './SearchSidebarColumn';

function useCustomEffects({navigation, state, parentRoute}: NavigatorEffectProps): void {
    useNavigationResetOnLayoutChange({navigation});
    usePreserveNavigatorState(state, parentRoute);
}

/** Only the newest search is drawn, with the reports that were opened from it. The earlier ones stay in the stack for going back. */
function useCustomState({state}: {state: PlatformStackState}): PlatformStackState {
    // For the routes root, report, root, report the newest search is at 2, so the last two routes
    // are drawn with index 1. If there is no search, the result is -1, and the maximum with 0
    // keeps all routes; a slice from -1 would keep only the last.
    const newest = state.routes.findLastIndex(({name}) => name === SCREENS.SEARCH.ROOT);
    const routes = state.routes.slice(Math.max(0, newest));
    return {...state, routes, index: routes.length - 1};
}

const SearchFullscreenNavigator = createPlatformStackNavigatorComponent('SearchFullscreenNavigator', {
    createRouter: SearchFullscreenRouter,
    useCustomEffects,
    defaultScreenOptions: defaultPlatformStackScreenOptions,
    useCustomState,
    ExtraContent: SearchSidebarColumn,
    isExtraContentFirst: true,
    NavigationContentWrapper: SearchSidebarSpacer,
});

export const createSearchFullscreenNavigator: () => PlatformNavigator = createNavigatorFactory(SearchFullscreenNavigator);
