/*
 * Decides from the root navigation state whether the wide layout's tab column is shown, and
 * whether it can be used or lies beneath something. The column has the tabs and the create button,
 * with dimming layers over them and, at times, a button over everything that closes what is open.
 * The dimming follows the animated progress that `useDimmingLayers` provides.
 */
import {Animated, StyleSheet, View} from 'react-native';
import {CONST} from '@/CONST';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {FloatingActionButtonAndPopover} from '@/components/shell/CreateButton';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useDimmingLayers} from '@/hooks/navigation/windowDimming';
import {Navigation} from '@/libs/Navigation';
import type {ReadableState} from '@/libs/Navigation/helpers/state';
import {getIsNavigationTabBarVisibleDirectly, getSelectedTab} from '@/libs/Navigation/rootRouter';
import {NAVIGATORS, NAVIGATORS_OF_MODALS} from '@/SCREENS';
import {StyleVariables} from '@/styles';
import {TabBarContent} from './TabBarContent';

/**
 * The dimming layers cover the whole column, and without this they would catch presses meant for
 * the tabs while no close button lies on top.
 */
const NO_PRESSES = {pointerEvents: 'none'} as const;

/** The test drive has the whole window. */
const NAVIGATOR_NAMES: ReadonlySet<string> = new Set(Object.values(NAVIGATORS).filter((name) => name !== NAVIGATORS.TEST_DRIVE_DEMO_NAVIGATOR));

/**
 * The tab bar of the wide layout: a column that stays in place while the areas beside it change. It is drawn over the screens, so that it dims itself along
 * with the area.
 */
export function TopLevelNavigationTabBar({state}: {state: ReadableState}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const dimmingLayers = useDimmingLayers();
    // Three cases follow. If the state says that the bar is visible, it is free. If a known
    // navigator is on top instead, the bar stays but lies beneath it. Anything else on top, such
    // as the test drive or a name that is not in the set, removes the bar.
    const isFree = getIsNavigationTabBarVisibleDirectly(state);
    // Without any route the name is empty, which is in neither set.
    const topName = state.routes.at(-1)?.name ?? '';
    const isBeneathModal = !isFree && NAVIGATOR_NAMES.has(topName);
    // Navigators in `NAVIGATORS_OF_MODALS` get no close button over the column, although the
    // column is still hidden from screen readers beneath them.
    const isDimmed = isBeneathModal && !NAVIGATORS_OF_MODALS.has(topName);
    if (shouldUseNarrowLayout || (!isFree && !isBeneathModal)) {
        return null;
    }
    // Later children lie on top, so the order matters: the layers must follow the tabs and the
    // create button to dim them, and the close button must come last to receive the press. Its
    // `tabIndex` keeps it out of the keyboard order.
    return (
        <View role={CONST.ROLE.NAVIGATION} style={styles.navigationTabBarColumn} aria-hidden={isBeneathModal}>
            <TabBarContent selectedTab={getSelectedTab(state)} isColumn style={styles.navigationTabBarColumnContent} />
            <FloatingActionButtonAndPopover />
            {dimmingLayers.map(({progress}, index) => (
                <Animated.View
                    // biome-ignore lint/suspicious/noArrayIndexKey: they lie on top of one another, and have no state
                    key={index}
                    style={[
                        StyleSheet.absoluteFill,
                        {backgroundColor: theme.overlay, opacity: Animated.multiply(progress, StyleVariables.overlayOpacity)},
                        NO_PRESSES,
                    ]}
                />
            ))}
            {isDimmed && (
                <PressableWithoutFeedback
                    style={StyleSheet.absoluteFill}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('common.close')}
                    tabIndex={-1}
                    onPress={() => {
                        // Onboarding can't be left by a press beside it, so the press is swallowed
                        // and nothing happens.
                        if (!Navigation.isOnboardingFlow()) {
                            Navigation.dismissModal();
                        }
                    }}
                />
            )}
        </View>
    );
}
