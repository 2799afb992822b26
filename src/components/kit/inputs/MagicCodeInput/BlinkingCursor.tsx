/*
 * Draws a text cursor that blinks for as long as it is mounted.
 */
import {useEffect} from 'react';
import Animated, {cancelAnimation, useAnimatedStyle, useSharedValue, withDelay, withRepeat, withSequence, withTiming} from 'react-native-reanimated';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const SHOWN_MS = 500;
const FADE_MS = 100;

export function BlinkingCursor() {
    const styles = useThemeStyles();
    const opacity = useSharedValue(1);

    useEffect(() => {
        const fade = {duration: FADE_MS};
        // One round takes a second: 500 ms shown, 100 fading out, 300 hidden and 100 fading in.
        // The -1 repeats it without end, so the cleanup has to cancel it.
        opacity.set(withRepeat(withSequence(withDelay(SHOWN_MS, withTiming(0, fade)), withDelay(SHOWN_MS - 2 * FADE_MS, withTiming(1, fade))), -1));
        return () => cancelAnimation(opacity);
    }, [opacity]);

    const animatedStyle = useAnimatedStyle(() => ({opacity: opacity.get()}));
    return <Animated.Text style={[styles.magicCodeInputCursor, animatedStyle]}>│</Animated.Text>;
}
