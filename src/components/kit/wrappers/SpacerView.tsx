/*
 * Draws a line whose border and vertical margins run between a shown and a hidden set of values.
 * An effect writes the new targets into shared values when `shouldShow` changes, and the animated
 * style eases towards them.
 */
import {useEffect} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import Animated, {ReduceMotion, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const {DEFAULT_MARGIN_VERTICAL, HIDDEN_MARGIN_VERTICAL, DEFAULT_BORDER_BOTTOM_WIDTH, HIDDEN_BORDER_BOTTOM_WIDTH} = CONST.HORIZONTAL_SPACER;
/**
 * With `ReduceMotion.System` the change skips its animation when the device asks for less motion.
 */
const TIMING = {duration: CONST.ANIMATED_TRANSITION, reduceMotion: ReduceMotion.System};

const getTargets = (shouldShow: boolean) => ({
    margin: shouldShow ? DEFAULT_MARGIN_VERTICAL : HIDDEN_MARGIN_VERTICAL,
    borderWidth: shouldShow ? DEFAULT_BORDER_BOTTOM_WIDTH : HIDDEN_BORDER_BOTTOM_WIDTH,
});

type SpacerViewProps = {shouldShow: boolean; style?: StyleProp<ViewStyle>};

/**
 * A thin line between blocks that opens and closes.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function SpacerView({shouldShow, style}: SpacerViewProps) {
    const styles = useThemeStyles();
    // Both values start at the targets of the first render, so the effect's first run only writes
    // the same numbers again.
    const margin = useSharedValue<number>(getTargets(shouldShow).margin);
    const borderWidth = useSharedValue<number>(getTargets(shouldShow).borderWidth);

    useEffect(() => {
        const targets = getTargets(shouldShow);
        margin.set(targets.margin);
        borderWidth.set(targets.borderWidth);
    }, [shouldShow, margin, borderWidth]);

    // The shared values jump straight to their targets. The easing is done here, with one `TIMING`
    // for all three properties, so border and margins move together.
    const animatedStyle = useAnimatedStyle(() => ({
        borderBottomWidth: withTiming(borderWidth.get(), TIMING),
        marginTop: withTiming(margin.get(), TIMING),
        marginBottom: withTiming(margin.get(), TIMING),
    }));

    return <Animated.View style={[styles.borderColorDefault, animatedStyle, style]} />;
}
