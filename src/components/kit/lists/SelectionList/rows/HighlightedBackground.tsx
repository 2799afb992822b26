/*
 * Covers its parent with a coloured layer that starts opaque when it mounts and fades out by
 * itself, letting presses through to the row.
 */
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withDelay, withTiming} from 'react-native-reanimated';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const SHOWN_MS = 1200;
const FADE_MS = 500;

/** Points a new row out, and leaves again. */
export function HighlightedBackground() {
    const styles = useThemeStyles();
    const opacity = useSharedValue(1);

    useEffect(() => {
        // Waits 1200 ms, then fades for 500 ms: invisible after 1700 ms, though still mounted.
        opacity.set(withDelay(SHOWN_MS, withTiming(0, {duration: FADE_MS})));
    }, [opacity]);

    const fadingStyle = useAnimatedStyle(() => ({opacity: opacity.get()}));
    return <Animated.View style={[StyleSheet.absoluteFill, styles.messageHighlightBG, styles.br2, styles.pointerEventsNone, fadingStyle]} />;
}
