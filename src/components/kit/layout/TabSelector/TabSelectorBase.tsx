/*
 * Draws a row of tabs and works out what each needs to fade along with the pages. The looks come
 * from tabLooks, which combines the position of the pages with affectedTabs, the tabs allowed to
 * follow it. A press narrows that set to the tab left and the tab entered, and a timer widens it
 * again after the transition. The row also measures its own place in the window, which the tabs
 * use to centre their tooltip.
 */
import {type ReactElement, useCallback, useEffect, useRef, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {useControlGroupKeys} from '@/hooks/input/useControlGroupKeys';
import {useIsResizing} from '@/hooks/layout/useIsResizing';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {VectorAsset} from '@/styles';
import {TabSelectorItem} from './TabSelectorItem';
import {getBackgroundColor, getOpacity, type TabPosition} from './tabLooks';

export type TabDescriptor = {key: string; icon?: VectorAsset; title: string; testID: string};

/** What is passed on to every tab. */
export type TabOptions = {
    /** False: only the chosen tab has a text. */
    shouldShowLabelWhenInactive?: boolean;
    shouldShowProductTrainingTooltip?: boolean;
    renderProductTrainingTooltip?: () => ReactElement;
    equalWidth?: boolean;
};

export type TabSelectorBaseProps = TabOptions & {
    tabs: readonly TabDescriptor[];
    /**
     * Compared with the key of each tab; the owner must change it after a press, since the choice
     * is not kept here.
     */
    activeTabKey: string;
    onTabPress?: (key: string) => void;
    position?: TabPosition;
};

/** More of them, with icon and text side by side, are wider than a phone or a panel. */
const MOST_TABS_IN_LINE = 3;

const getIndexes = (count: number) => Array.from({length: count}, (_tab, index) => index);
const doNothing = () => {};

export function TabSelectorBase({
    tabs,
    activeTabKey,
    onTabPress = doNothing,
    position,
    shouldShowLabelWhenInactive = true,
    shouldShowProductTrainingTooltip = false,
    renderProductTrainingTooltip,
    equalWidth = false,
}: TabSelectorBaseProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const isResizing = useIsResizing();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Four tabs with an icon among them are stacked in the narrow layout, while three stay in
    // line. Tabs without any icon are never stacked.
    const isStacked = shouldUseNarrowLayout && tabs.length > MOST_TABS_IN_LINE && tabs.some(({icon}) => icon);
    // This is -1 when no key matches. No tab is active then, and tabIndex below is computed from
    // at least 0, so that the first tab takes the place of the chosen one.
    const activeIndex = tabs.findIndex(({key}) => key === activeTabKey);
    // At first this holds the index of each tab, so that a swipe fades whichever tabs it passes.
    const [affectedTabs, setAffectedTabs] = useState(() => getIndexes(tabs.length));
    const [{parentX, parentWidth}, setPlace] = useState({parentX: 0, parentWidth: 0});
    const row = useRef<ViewInstance>(null);
    // The keyboard only looks at the tabs; Enter opens one, since every page that opens has its cost.
    const {getControlProps} = useControlGroupKeys({count: tabs.length});

    // biome-ignore lint/correctness/useExhaustiveDependencies: the time runs anew after each change of the chosen tab
    useEffect(() => {
        // Waits for the transition, so that the tabs in between do not light up while the pages
        // still move. The cleanup drops the timer of an earlier change, which could otherwise end
        // the narrowing too soon.
        const timer = setTimeout(() => setAffectedTabs(getIndexes(tabs.length)), CONST.ANIMATED_TRANSITION);
        return () => clearTimeout(timer);
    }, [tabs.length, activeIndex]);

    // Keeps one identity across renders, so the effects that depend on it do not start again each
    // time.
    const measure = useCallback(() => {
        row.current?.measureInWindow((x, _y, width) => {
            // Returning the previous object when nothing moved lets React skip a render of the row
            // and its tabs.
            setPlace((previous) => (previous.parentX === x && previous.parentWidth === width ? previous : {parentX: x, parentWidth: width}));
        });
    }, []);
    // Measures after mounting and once more when a resize has ended, but not during it.
    useEffect(() => {
        if (!isResizing) {
            measure();
        }
    }, [isResizing, measure]);
    useEffect(() => {
        // The panel around the row may still be sliding in.
        const timer = setTimeout(measure, CONST.TOOLTIP_ANIMATION_DURATION);
        return () => clearTimeout(timer);
    }, [measure]);

    return (
        <View ref={row} role="tablist" style={styles.tabSelector}>
            {tabs.map(({key, icon, title, testID}, tabIndex) => {
                const isActive = tabIndex === activeIndex;
                const look = {routesLength: tabs.length, tabIndex, affectedTabs, position, isActive};
                return (
                    <TabSelectorItem
                        key={key}
                        icon={icon}
                        title={title}
                        testID={testID}
                        isActive={isActive}
                        onPress={() => {
                            if (!isActive) {
                                // Going from tab 0 to tab 3 gives [0, 3]: tabs 1 and 2 keep the
                                // inactive look although the position runs through 1 and 2. It is
                                // set before the callback, which may start the movement.
                                setAffectedTabs([activeIndex, tabIndex]);
                                onTabPress(key);
                            }
                        }}
                        activeOpacity={getOpacity({...look, active: true})}
                        inactiveOpacity={getOpacity({...look, active: false})}
                        backgroundColor={getBackgroundColor({...look, theme})}
                        shouldShowLabelWhenInactive={shouldShowLabelWhenInactive}
                        shouldShowProductTrainingTooltip={shouldShowProductTrainingTooltip}
                        renderProductTrainingTooltip={renderProductTrainingTooltip}
                        parentX={parentX}
                        parentWidth={parentWidth}
                        equalWidth={equalWidth}
                        isStacked={isStacked}
                        tabIndex={tabIndex === Math.max(activeIndex, 0) ? 0 : -1}
                        {...getControlProps(tabIndex)}
                    />
                );
            })}
        </View>
    );
}
