import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {AvatarWithOptionalStatus, ProfileAvatarWithIndicator} from '@/components/shell/ProfileAvatarWithIndicator';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {useWorkspacesTabIndicatorStatus} from '@/hooks/workspace/useWorkspacesTabIndicatorStatus';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getChatTabBrickRoad} from '@/libs/model/WorkspacesSettingsUtils';
import {Navigation} from '@/libs/Navigation';
import {NAVIGATION_TABS, type NavigationTab} from '@/SCREENS';
import type {ReportAttributesDerivedValue} from '@/types';
import {TabButton} from './TabButton';
import {TAB_ICONS, TABS} from './tabs';
import {useTabPresses} from './useTabPresses';

/** Chats without a dot of their own change nothing here, so all of them can be asked. */
const CHATS_BRICK_ROAD = {
    selector: (attributes: ReportAttributesDerivedValue | undefined) => getChatTabBrickRoad(Object.keys(attributes?.reports ?? {}), attributes?.reports),
    canBeMissing: true,
};

function AccountTabIcon({isSelected}: {isSelected: boolean}) {
    const emojiStatus = useCurrentUserPersonalDetails().status?.emojiCode;
    return emojiStatus ? (
        <AvatarWithOptionalStatus emojiStatus={emojiStatus} isSelected={isSelected} />
    ) : (
        <ProfileAvatarWithIndicator isSelected={isSelected} />
    );
}

type TabBarContentProps = {
    selectedTab: NavigationTab;
    isColumn: boolean;
    style: StyleProp<ViewStyle>;
};

export function TabBarContent({selectedTab, isColumn, style}: TabBarContentProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(TAB_ICONS);
    const presses = useTabPresses(selectedTab);
    const workspacesIndicator = useWorkspacesTabIndicatorStatus();
    const [inboxBrickRoad] = useKorundWithSnapshot(KORUNDKEYS.DERIVED.REPORT_ATTRIBUTES, CHATS_BRICK_ROAD);
    const indicatorColors: Partial<Record<NavigationTab, string>> = {
        [NAVIGATION_TABS.HOME]: inboxBrickRoad && (inboxBrickRoad === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR ? theme.danger : theme.success),
        [NAVIGATION_TABS.WORKSPACES]: workspacesIndicator.status && workspacesIndicator.indicatorColor,
    };

    return (
        <View testID="NavigationTabBar" role={CONST.ROLE.TABLIST} style={style}>
            {TABS.map(({tab, icon, label}) => {
                const isSelected = tab === selectedTab;
                return (
                    <TabButton
                        key={tab}
                        label={translate(label)}
                        isSelected={isSelected}
                        isInColumn={isColumn}
                        indicatorColor={indicatorColors[tab]}
                        icon={icon ? <Icon src={icons[icon]} fill={isSelected ? theme.text : theme.icon} /> : <AccountTabIcon isSelected={isSelected} />}
                        onPress={presses[tab].press}
                        onPrepare={presses[tab].prepare}
                        onLeave={Navigation.clearPreloadedRoutes}
                    />
                );
            })}
        </View>
    );
}
