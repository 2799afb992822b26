/*
 * Draws a header and, beneath it, content whose height and opacity follow one shared value between
 * 0 and 1. Opening mounts the content and then moves it; closing moves it first and unmounts it at
 * the end. The full height is measured on an inner view, not on the one that is animated.
 */
import type {ReactNode} from 'react';
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import Animated, {ReduceMotion, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const MOVE = {duration: 200, reduceMotion: ReduceMotion.System};

/** Content that grows open under its header. It is drawn only from then until it has closed again. */
export function AnimatedCollapsible({isExpanded, header, children}: {isExpanded: boolean; header: ReactNode; children: ReactNode}) {
    const styles = useThemeStyles();
    const [isRendered, setIsRendered] = useState(isExpanded);
    if (isExpanded && !isRendered) {
        setIsRendered(true);
    }
    const contentHeight = useSharedValue(0);
    const openness = useSharedValue(isExpanded ? 1 : 0);

    useEffect(() => {
        openness.set(
            withTiming(isExpanded ? 1 : 0, MOVE, (isFinished) => {
                // A closing that is interrupted by a new opening ends unfinished, so the content
                // stays mounted. The callback runs on the UI thread, hence the detour to set React
                // state.
                if (isFinished && !isExpanded) {
                    scheduleOnRN(setIsRendered, false);
                }
            }),
        );
    }, [isExpanded, openness]);

    const moving = useAnimatedStyle(() => ({height: contentHeight.get() * openness.get(), opacity: openness.get()}));

    return (
        <>
            {header}
            {isRendered && (
                <Animated.View style={[styles.overflowHidden, moving]}>
                    <View style={styles.stickToTop} onLayout={({nativeEvent}) => contentHeight.set(nativeEvent.layout.height)}>
                        {children}
                    </View>
                </Animated.View>
            )}
        </>
    );
}
