import type {PropsWithChildren} from 'react';
import {View} from 'react-native';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {StyleVariables} from '@/styles';
import type {PlatformStackState} from '../platformStack';

const lateSidebar = createLateModule(() => import('@/pages/search'));

/** The sidebar's place is there from the first frame; its content comes with the code of the search page. */
export function SearchSidebarColumn({state}: {state: PlatformStackState}) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const late = useLateModule(lateSidebar);
    const sidebar = late && <late.SearchSidebar routes={state.routes} />;
    if (shouldUseNarrowLayout) {
        return sidebar;
    }
    const place = {left: StyleVariables.navigationTabBarSize, width: StyleVariables.searchSideBarWidth};
    return <View style={[styles.sidebar, styles.searchSidebar, styles.pAbsolute, place]}>{sidebar}</View>;
}

/** Leaves room for the column and the tab bar. */
export function SearchSidebarSpacer({children}: PropsWithChildren) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    return <View style={[styles.flex1, !shouldUseNarrowLayout && {marginLeft: StyleVariables.searchSideBarWithLHBWidth}]}>{children}</View>;
}
