import {useEffect} from 'react';
import {interpolateColor, ReduceMotion, useAnimatedStyle, useSharedValue, withDelay, withSequence, withTiming} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {useTheme} from './useTheme';

type HighlightSettings = {
    shouldHighlight: boolean;
    /** The theme's own highlight when none is given. */
    highlightColor?: string;
    backgroundColor?: string;
    borderRadius?: number;
    /** Height of the opened row. A row that is new grows to it. */
    height?: number;
    itemEnterDelay?: number;
    itemEnterDuration?: number;
    highlightStartDelay?: number;
    highlightStartDuration?: number;
    highlightEndDelay?: number;
    highlightEndDuration?: number;
};

/** Lights a row up and lets it fade again, so that people see what has changed. The colour is shown with reduced motion too. */
export function useAnimatedHighlightStyle({
    shouldHighlight,
    highlightColor,
    backgroundColor,
    borderRadius = 0,
    height,
    itemEnterDelay = CONST.ANIMATED_HIGHLIGHT_ENTRY_DELAY,
    itemEnterDuration = CONST.ANIMATED_HIGHLIGHT_ENTRY_DURATION,
    highlightStartDelay = CONST.ANIMATED_HIGHLIGHT_START_DELAY,
    highlightStartDuration = CONST.ANIMATED_HIGHLIGHT_START_DURATION,
    highlightEndDelay = CONST.ANIMATED_HIGHLIGHT_END_DELAY,
    highlightEndDuration = CONST.ANIMATED_HIGHLIGHT_END_DURATION,
}: HighlightSettings) {
    const theme = useTheme();
    const light = useSharedValue(0);
    const openness = useSharedValue(shouldHighlight ? 0 : 1);
    const restColor = backgroundColor ?? theme.transparent;
    const litColor = highlightColor ?? theme.messageHighlightBG;

    useEffect(() => {
        if (!shouldHighlight) {
            return;
        }
        const fade = {reduceMotion: ReduceMotion.Never};
        openness.set(0);
        openness.set(withDelay(itemEnterDelay, withTiming(1, {duration: itemEnterDuration, reduceMotion: ReduceMotion.System})));
        light.set(
            withDelay(
                itemEnterDelay + highlightStartDelay,
                withSequence(
                    withTiming(1, {duration: highlightStartDuration, ...fade}),
                    withDelay(highlightEndDelay, withTiming(0, {duration: highlightEndDuration, ...fade}), ReduceMotion.Never),
                ),
                ReduceMotion.Never,
            ),
        );
    }, [
        shouldHighlight,
        openness,
        light,
        itemEnterDelay,
        itemEnterDuration,
        highlightStartDelay,
        highlightStartDuration,
        highlightEndDelay,
        highlightEndDuration,
    ]);

    return useAnimatedStyle(() => ({
        backgroundColor: interpolateColor(light.get(), [0, 1], [restColor, litColor]),
        borderRadius,
        opacity: openness.get(),
        // Without a height the row only fades in, since nothing tells how far it should open.
        ...(height === undefined ? {} : {height: height * openness.get()}),
    }));
}
