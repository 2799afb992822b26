/*
 * Keeps a flag that says whether the controls are awake, switches it off by a timer and lets an
 * opacity follow it. While the controls are pinned no timer runs; once the pin goes, a full wait
 * begins.
 */
import {useEffect, useState} from 'react';
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useScreenReaderStatus} from '@/hooks/app/useScreenReaderStatus';

const SHOWN_MS = 3000;
const FADE = {duration: 200};

/** The controls leave the picture free after a while, unless they are needed. Faded, the keyboard still finds them. */
export function useControlsFade(isNeeded: boolean) {
    const isScreenReaderOn = useScreenReaderStatus();
    const [isAwake, setIsAwake] = useState(true);
    const isPinned = isNeeded || isScreenReaderOn;
    // Set during render rather than in an effect, so that a pinned but sleeping state never
    // reaches the screen.
    if (isPinned && !isAwake) {
        setIsAwake(true);
    }
    useEffect(() => {
        if (isAwake && !isPinned) {
            const timer = setTimeout(() => setIsAwake(false), SHOWN_MS);
            return () => clearTimeout(timer);
        }
    }, [isAwake, isPinned]);

    const opacity = useSharedValue(1);
    useEffect(() => opacity.set(withTiming(isAwake ? 1 : 0, FADE)), [isAwake, opacity]);
    const fadeStyle = useAnimatedStyle(() => ({opacity: opacity.get()}));
    return {areControlsShown: isAwake, showControls: setIsAwake, fadeStyle};
}
