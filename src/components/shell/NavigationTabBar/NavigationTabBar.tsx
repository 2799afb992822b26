import {LateDebugTabView} from '@/components/shell/DebugTabView';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useSafeAreaPaddings} from '@/hooks/layout/useSafeAreaPaddings';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {NavigationTab} from '@/SCREENS';
import {TabBarContent} from './TabBarContent';

/** The tab bar at the bottom of an area's first screen. On the wide layout one bar stands beside all areas instead (`TopLevelNavigationTabBar`). */
export function NavigationTabBar({selectedTab}: {selectedTab: NavigationTab}) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const {paddingBottom} = useSafeAreaPaddings();
    return (
        <>
            <LateDebugTabView selectedTab={selectedTab} />
            {shouldUseNarrowLayout && <TabBarContent selectedTab={selectedTab} isColumn={false} style={[styles.navigationTabBarRow, {paddingBottom}]} />}
        </>
    );
}
