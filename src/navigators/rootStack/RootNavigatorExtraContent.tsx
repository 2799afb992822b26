/*
 * Hands the root stack's state to the tab bar, which is drawn beside the pages.
 */
import {TopLevelNavigationTabBar} from '@/components/shell/NavigationTabBar';
import type {PlatformStackState} from '../platformStack';

export function RootNavigatorExtraContent({state}: {state: PlatformStackState}) {
    return <TopLevelNavigationTabBar state={state} />;
}
