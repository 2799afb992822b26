/*
 * Draws the navigation tabs listed in TABS inside one tab-list view. The hooks for theme,
 * translation, icons and workspace status run once here, and the buttons receive the results as
 * plain props. The open tab comes in as selectedTab, so this component keeps no selection of its
 * own.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/Icon';
import {ProfileAvatarWithIndicator} from '@/components/ProfileAvatarWithIndicator';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/useLazyAsset';
import {useLocalize} from '@/hooks/useLocalize';
import {useTheme} from '@/hooks/useTheme';
import {useWorkspacesTabIndicatorStatus} from '@/hooks/useWorkspacesTabIndicatorStatus';
import {Navigation} from '@/libs/Navigation';
import {NAVIGATION_TABS, type NavigationTab} from '@/SCREENS';
import {TabButton} from './TabButton';
import {TAB_ICONS, TABS} from './tabs';
import {useTabPresses} from './useTabPresses';

type TabBarContentProps = {
    selectedTab: NavigationTab;
    /**
     * Goes to the buttons and does not touch the outer view, whose layout comes from style. The
     * caller has to keep the two in step.
     */
    isColumn: boolean;
    style: StyleProp<ViewStyle>;
};

export function TabBarContent({selectedTab, isColumn, style}: TabBarContentProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(TAB_ICONS);
    const presses = useTabPresses(selectedTab);
    const workspacesIndicator = useWorkspacesTabIndicatorStatus();
    // A tab without an entry here looks up undefined and gets no indicator color. The && passes
    // the workspace color on just when there is a status to report.
    const indicatorColors: Partial<Record<NavigationTab, string>> = {
        [NAVIGATION_TABS.WORKSPACES]: workspacesIndicator.status && workspacesIndicator.indicatorColor,
    };

    return (
        <View testID="NavigationTabBar" role={CONST.ROLE.TABLIST} style={style}>
            {TABS.map(({tab, icon, label}) => {
                // Besides the button's own state, this picks the icon's fill. A table entry
                // without an icon shows the profile avatar instead, which takes the flag itself
                // because it has no fill to set.
                const isSelected = tab === selectedTab;
                return (
                    <TabButton
                        key={tab}
                        label={translate(label)}
                        isSelected={isSelected}
                        isInColumn={isColumn}
                        indicatorColor={indicatorColors[tab]}
                        icon={
                            icon ? (
                                <Icon src={icons[icon]} fill={isSelected ? theme.text : theme.icon} />
                            ) : (
                                <ProfileAvatarWithIndicator isSelected={isSelected} />
                            )
                        }
                        onPress={presses[tab].press}
                        onPrepare={presses[tab].prepare}
                        onLeave={Navigation.clearPreloadedRoutes}
                    />
                );
            })}
        </View>
    );
}
