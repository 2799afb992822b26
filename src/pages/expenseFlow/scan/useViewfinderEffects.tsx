/*
 * Runs two short animations over a camera preview. The returned functions set shared values, the
 * animated styles read them, and the two views follow without a React render.
 */
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withDelay, withSequence, withSpring, withTiming} from 'react-native-reanimated';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const FADE = {duration: 250};
const RING_STAYS_MS = 1000;

/** The ring at the place of a tap, and the blink that says a photo was taken. The caller draws `effects` over the preview. */
export function useViewfinderEffects() {
    const styles = useThemeStyles();
    const blinkOpacity = useSharedValue(0);
    const focusIndicatorOpacity = useSharedValue(0);
    const focusIndicatorScale = useSharedValue(2);
    const focusIndicatorPosition = useSharedValue({x: 0, y: 0});

    const blinkStyle = useAnimatedStyle(() => ({opacity: blinkOpacity.get()}));
    // The translation stands before the scale, so the point isn't multiplied: x = 100 moves the
    // ring by 100 even at scale 2.
    const ringStyle = useAnimatedStyle(() => ({
        opacity: focusIndicatorOpacity.get(),
        transform: [{translateX: focusIndicatorPosition.get().x}, {translateY: focusIndicatorPosition.get().y}, {scale: focusIndicatorScale.get()}],
    }));

    return {
        // Up to 0.7 in 40 ms and back to 0 in 250 ms.
        blink: () => blinkOpacity.set(withSequence(withTiming(0.7, {duration: 40}), withTiming(0, FADE))),
        showFocusRing: (point: {x: number; y: number}) => {
            // In for 250 ms, still for 1000 ms, out for 250 ms. A new tap replaces a sequence that
            // is still running.
            focusIndicatorOpacity.set(withSequence(withTiming(0.8, FADE), withDelay(RING_STAYS_MS, withTiming(0, FADE))));
            // After an earlier tap the scale rests at 1, and the spring would have no way to go.
            focusIndicatorScale.set(2);
            focusIndicatorScale.set(withSpring(1, {damping: 10, stiffness: 200, mass: 1}));
            focusIndicatorPosition.set(point);
        },
        effects: (
            <>
                <Animated.View style={[styles.cameraFocusIndicator, styles.pointerEventsNone, ringStyle]} />
                <Animated.View style={[StyleSheet.absoluteFill, styles.cameraBlink, styles.pointerEventsNone, blinkStyle]} />
            </>
        ),
    };
}
