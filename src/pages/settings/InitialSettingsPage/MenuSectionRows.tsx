import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {MenuItemList} from '@/components/kit/menus/MenuItem';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useRootNavigationState} from '@/hooks/navigation/useRootNavigationState';
import {NAVIGATORS} from '@/SCREENS';
import {MENU_ICONS, type MenuRow, type MenuSection} from './useMenuSections';

type MenuSectionRowsProps = {
    section: MenuSection;
    /** While the action of one row runs, none can be pressed. */
    isExecuting: boolean;
    singleExecution: (action: MenuRow['action']) => () => void;
};

export function MenuSectionRows({section, isExecuting, singleExecution}: MenuSectionRowsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const icons = useMemoizedLazyLedgerraIcons(MENU_ICONS);
    const shownScreen = useRootNavigationState(
        (state) => state?.routes.findLast(({name}) => name === NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR)?.state?.routes.at(-1)?.name,
    );
    const menuItems = section.items.map(({translationKey, icon, link, screenName, badgeText, brickRoadIndicator, action}) => ({
        key: translationKey,
        title: translate(translationKey),
        icon: icons[icon],
        link,
        iconRight: icons.NewWindow,
        shouldShowRightIcon: !!link,
        badgeText,
        brickRoadIndicator,
        isPaneMenu: true,
        focused: !shouldUseNarrowLayout && !!screenName && screenName === shownScreen,
        disabled: isExecuting,
        onPress: singleExecution(action),
    }));
    return (
        <View style={[styles.ph2, styles.pb4]}>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.sectionTitle}>
                {translate(section.sectionTranslationKey)}
            </Text>
            <MenuItemList menuItems={menuItems} wrapperStyle={styles.sectionMenuItem} />
        </View>
    );
}
