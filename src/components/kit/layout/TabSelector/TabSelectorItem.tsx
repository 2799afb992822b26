/*
 * Draws a single tab as two looks, active and inactive, laid over each other with opposite
 * opacities. The opacities and the background may be plain values or interpolations of the page
 * position, so a fade can run without a render for each step. Whether the tab is the chosen one
 * comes separately as isActive, which switches the label, the hover look and the accessibility
 * state at once. Around the button may come a tooltip with the title and another for product
 * training, and the second is shifted by a distance measured here.
 */
import {type MouseEvent, type ReactElement, type Ref, useEffect, useRef, useState} from 'react';
import {Animated, type PressableInstance, StyleSheet, View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {EducationalTooltip} from '@/components/kit/overlays/EducationalTooltip';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables, type VectorAsset} from '@/styles';

/**
 * A plain number where the row has no page position, an interpolation where it follows one.
 */
export type AnimatedNumber = number | Animated.AnimatedInterpolation<number>;
type AnimatedColor = string | Animated.AnimatedInterpolation<string>;

type Opacities = {activeOpacity?: AnimatedNumber; inactiveOpacity?: AnimatedNumber};

/**
 * The inactive icon is laid out normally and gives the size, and the active one covers it exactly.
 * The defaults show the inactive look, so a caller without opacities gets an unselected icon.
 */
export function TabIcon({icon, activeOpacity = 0, inactiveOpacity = 1}: Opacities & {icon?: VectorAsset}) {
    const theme = useTheme();
    return (
        <View>
            {!!icon && (
                <>
                    <Animated.View style={{opacity: inactiveOpacity}}>
                        <Icon src={icon} fill={theme.icon} small />
                    </Animated.View>
                    <Animated.View style={[StyleSheet.absoluteFill, {opacity: activeOpacity}]}>
                        <Icon src={icon} fill={theme.iconMenu} small />
                    </Animated.View>
                </>
            )}
        </View>
    );
}

/** The lighter letters may be a hair wider than the bold ones that make the room, and would wrap. */
const SPARE_ROOM = {left: -2, right: -2} as const;

type TabLabelProps = Opacities & {title?: string; hasIcon?: boolean; numberOfLines?: number};

/**
 * Here the active text gives the size, so the tab does not change its width when it is chosen. The
 * inactive copy is hidden from screen readers, which would otherwise meet the title twice.
 */
export function TabLabel({title = '', activeOpacity = 0, inactiveOpacity = 1, hasIcon = false, numberOfLines = 1}: TabLabelProps) {
    const styles = useThemeStyles();
    // Both copies share these limits, so that they are cut off and scaled alike and stay on top of
    // each other.
    const room = {numberOfLines, maxFontSizeMultiplier: StyleVariables.maxTabTextScale};
    return (
        <View>
            <Animated.View style={{opacity: activeOpacity}}>
                <Text style={[styles.tabText(true, hasIcon), styles.textAlignCenter]} {...room}>
                    {title}
                </Text>
            </Animated.View>
            <Animated.View aria-hidden style={[StyleSheet.absoluteFill, SPARE_ROOM, {opacity: inactiveOpacity}]}>
                <Text style={[styles.tabText(false, hasIcon), styles.textAlignCenter]} {...room}>
                    {title}
                </Text>
            </Animated.View>
        </View>
    );
}

export type TabSelectorItemProps = Opacities & {
    icon?: VectorAsset;
    title?: string;
    testID?: string;
    /**
     * Changes in one step, while the opacities may still be halfway through a fade.
     */
    isActive?: boolean;
    onPress?: () => void;
    backgroundColor?: AnimatedColor;
    shouldShowLabelWhenInactive?: boolean;
    /** All tabs are as wide as each other. */
    equalWidth?: boolean;
    /** The icon stands above the text, where many tabs share a phone's width. */
    isStacked?: boolean;
    shouldShowProductTrainingTooltip?: boolean;
    renderProductTrainingTooltip?: () => ReactElement;
    /** Where the row of tabs is in the window: on a phone the tooltip stands below its middle. */
    parentX?: number;
    parentWidth?: number;
    /**
     * With 0 the Tab key can reach this tab; with -1 it takes focus only from code or a pointer.
     */
    tabIndex?: 0 | -1;
    onFocus?: () => void;
    onBlur?: () => void;
    ref?: Ref<PressableInstance>;
};

/** One tab. Its two looks lie over each other and fade as the pages move. */
export function TabSelectorItem({
    icon,
    title = '',
    testID,
    isActive = false,
    onPress,
    backgroundColor,
    activeOpacity = 0,
    inactiveOpacity = 1,
    shouldShowLabelWhenInactive = true,
    equalWidth = false,
    isStacked = false,
    shouldShowProductTrainingTooltip = false,
    renderProductTrainingTooltip,
    parentX = 0,
    parentWidth = 0,
    tabIndex,
    onFocus,
    onBlur,
    ref,
}: TabSelectorItemProps) {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    // Sits on the outermost view, so what is measured is the room the tab takes in the row.
    const container = useRef<ViewInstance>(null);
    const [shiftHorizontal, setShiftHorizontal] = useState(0);

    useEffect(() => {
        // Without a tooltip or on a wider screen the shift goes back to 0, so that an old
        // measurement does not linger.
        if (!shouldShowProductTrainingTooltip || !isSmallScreenWidth) {
            setShiftHorizontal(0);
            return;
        }
        const timer = setTimeout(() => {
            // The distance from the middle of the tab to the middle of the row. For a row at 0
            // with width 390 and a tab at 260 with width 130 it is 195 - 325 = -130, which moves
            // the tooltip to the left.
            container.current?.measureInWindow((x, _y, width) => setShiftHorizontal(parentX + parentWidth / 2 - (x + width / 2)));
        }, CONST.TOOLTIP_ANIMATION_DURATION);
        // A new place of the row or an unmount cancels the pending measurement, so the shift is
        // not computed from outdated numbers.
        return () => clearTimeout(timer);
    }, [shouldShowProductTrainingTooltip, isSmallScreenWidth, parentX, parentWidth]);

    // With labels for the chosen tab only, the others show just their icon.
    const hasLabel = shouldShowLabelWhenInactive || isActive;
    // The fading background is a layer of its own above the button's style. On hover it is made
    // transparent for an inactive tab, since it would otherwise cover the hover colour beneath.
    const button = (
        <PressableWithFeedback
            ref={ref}
            role="tab"
            accessibilityLabel={title}
            aria-selected={isActive}
            onPress={onPress}
            // The tab that is open already leads nowhere, so whoever types on its page goes on typing.
            onMouseDown={(event: MouseEvent) => isActive && event.preventDefault()}
            tabIndex={tabIndex}
            onFocus={onFocus}
            onBlur={onBlur}
            testID={testID}
            style={({hovered}) => [styles.tabSelectorButton, isStacked && styles.tabSelectorButtonStacked, hovered && !isActive && styles.hoveredComponentBG]}
        >
            {({hovered}) => (
                <>
                    <Animated.View style={[StyleSheet.absoluteFill, {backgroundColor}, hovered && !isActive && styles.opacity0]} />
                    <TabIcon icon={icon} activeOpacity={activeOpacity} inactiveOpacity={inactiveOpacity} />
                    {hasLabel && (
                        <TabLabel
                            title={title}
                            activeOpacity={activeOpacity}
                            inactiveOpacity={inactiveOpacity}
                            hasIcon={!!icon && !isStacked}
                            numberOfLines={isStacked ? 2 : 1}
                        />
                    )}
                </>
            )}
        </PressableWithFeedback>
    );
    // An icon alone does not tell its name, so the tooltip supplies it while the label is missing.
    // The wrapper stays in place when the tab becomes active and only shouldRender changes, so the
    // button is not mounted anew and keeps its focus.
    const tab = shouldShowLabelWhenInactive ? (
        button
    ) : (
        <Tooltip text={title} shouldRender={!hasLabel}>
            {button}
        </Tooltip>
    );
    // With equalWidth the tabs share the row evenly; otherwise they start from the width of their
    // content and share what is left over.
    return (
        <View ref={container} style={[equalWidth ? styles.flex1 : styles.flexGrow1, styles.flexShrink1]}>
            {renderProductTrainingTooltip ? (
                <EducationalTooltip
                    shouldRender={shouldShowProductTrainingTooltip}
                    renderTooltipContent={renderProductTrainingTooltip}
                    shiftHorizontal={shiftHorizontal}
                    shouldHideOnNavigate
                    anchorAlignment={{
                        horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.CENTER,
                        vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP,
                    }}
                    wrapperStyle={styles.productTrainingTooltipWrapper}
                >
                    {tab}
                </EducationalTooltip>
            ) : (
                tab
            )}
        </View>
    );
}
