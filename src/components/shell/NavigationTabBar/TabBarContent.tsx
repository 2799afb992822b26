/*
 * Draws the tabs for both layouts: the caller chooses row or column and passes the style of the
 * container. The list of tabs gives order, icon and label, `useTabPresses` gives what each one
 * does, and the dots are worked out here from the state of chats and workspaces. `TabButton` gets
 * all of it as plain props and knows nothing about navigation.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {AvatarWithOptionalStatus, ProfileAvatarWithIndicator} from '@/components/shell/ProfileAvatarWithIndicator';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useComputed} from '@/hooks/store/useComputed';
import {useWorkspacesTabIndicatorStatus} from '@/hooks/workspace/useWorkspacesTabIndicatorStatus';
import {getChatsBrickRoad} from '@/libs/KorundDerived';
import {Navigation} from '@/libs/Navigation';
import {describeDot} from '@/libs/ui/describeDot';
import {NAVIGATION_TABS, type NavigationTab} from '@/SCREENS';
import {LedgerraIcons} from '@/styles';
import {TabButton} from './TabButton';
import {TABS} from './tabs';
import {useTabPresses} from './useTabPresses';

/**
 * An emoji status changes which avatar component is drawn. An empty or missing one falls back to
 * the avatar with the indicator.
 */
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

/**
 * `selectedTab` is used twice: it marks the button, and it tells `useTabPresses` which tab is open
 * already.
 */
export function TabBarContent({selectedTab, isColumn, style}: TabBarContentProps) {
    const theme = useTheme();
    const {translate} = useLocalize();
    const presses = useTabPresses(selectedTab);
    const workspacesIndicator = useWorkspacesTabIndicatorStatus();
    const inboxBrickRoad = useComputed(getChatsBrickRoad, []);
    // A falsy entry means no dot. For the inbox an error gives the danger colour and any other
    // brick road the success colour. The workspaces bring their own colour, which counts only
    // while there is a status. The search and account tabs have no entry, so `TabButton` draws no
    // dot for them.
    const indicatorColors: Partial<Record<NavigationTab, string>> = {
        [NAVIGATION_TABS.HOME]: inboxBrickRoad && (inboxBrickRoad === CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR ? theme.danger : theme.success),
        [NAVIGATION_TABS.WORKSPACES]: workspacesIndicator.status && workspacesIndicator.indicatorColor,
    };

    return (
        <View testID="NavigationTabBar" role={CONST.ROLE.TABLIST} style={style}>
            {TABS.map(({tab, icon, label}) => {
                const isSelected = tab === selectedTab;
                // The wording for the dot is chosen by comparing its colour with `theme.danger`,
                // so an error dot in another colour would be announced as a harmless one. It is
                // computed for tabs without a dot too, but `TabButton` reads it out only when
                // there is a colour. Leaving a button drops the routes that `prepare` has loaded
                // ahead.
                return (
                    <TabButton
                        key={tab}
                        label={translate(label)}
                        isSelected={isSelected}
                        isInColumn={isColumn}
                        indicatorColor={indicatorColors[tab]}
                        indicatorLabel={translate(describeDot(indicatorColors[tab] === theme.danger))}
                        icon={
                            icon ? <Icon src={LedgerraIcons[icon]} fill={isSelected ? theme.text : theme.icon} /> : <AccountTabIcon isSelected={isSelected} />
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
