/*
 * Lays out the inbox screen: a top bar, the list of chats and the tab bar at the bottom. The
 * layout hook decides on the extras, as search, the help button and the floating create button
 * belong to the narrow layout alone. Mounting the screen also starts the sidebar's load timing,
 * which SidebarLinks ends when its first row has been rendered.
 */
import {useLayoutEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {FloatingActionButtonAndPopover} from '@/components/shell/CreateButton';
import {NavigationTabBar} from '@/components/shell/NavigationTabBar';
import {TopBar} from '@/components/shell/TopBar';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Performance} from '@/libs/services/telemetry';
import {NAVIGATION_TABS} from '@/SCREENS';
import {SidebarLinksData} from './SidebarLinksData';

/** The inbox: the home tab of the narrow layout, the column beside the open chat on the wide one. */
export function BaseSidebarScreen() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // The empty dependency list starts the timing once per mount and not on later renders. The
    // void matters too: React takes what an effect returns for its cleanup, so the result of
    // markStart is dropped.
    useLayoutEffect(() => void Performance.markStart(CONST.TIMING.SIDEBAR_LOADED), []);
    return (
        <ScreenWrapper
            testID="BaseSidebarScreen"
            style={styles.sidebar}
            shouldEnableKeyboardAvoidingView={false}
            bottomContent={<NavigationTabBar selectedTab={NAVIGATION_TABS.HOME} />}
        >
            <TopBar breadcrumbLabel={translate('common.inbox')} shouldDisplaySearch={shouldUseNarrowLayout} shouldDisplayHelpButton={shouldUseNarrowLayout} />
            <View style={styles.flex1}>
                <SidebarLinksData />
                {shouldUseNarrowLayout && <FloatingActionButtonAndPopover />}
            </View>
        </ScreenWrapper>
    );
}
