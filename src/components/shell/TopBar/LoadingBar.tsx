/*
 * Shows progress of unknown length as a segment that grows at the left, runs to the right and
 * starts over. The outer component decides whether the bar is mounted at all; the inner one drives
 * position, width and opacity as shared values, so the movement needs no React renders.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import Animated, {cancelAnimation, Easing, useAnimatedStyle, useSharedValue, withDelay, withRepeat, withSequence, withTiming} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** A short wait needs no bar, which would only flicker. */
const APPEAR_DELAY_MS = 300;
const FADE_MS = 200;
/**
 * One round takes a third of this for growing and then all of it for running: about 367 + 1100 =
 * 1467 ms.
 */
const RUN_MS = 1100;
/**
 * In percent of the line's width, like the position.
 */
const SEGMENT_WIDTH = 28;

function MovingBar({shouldShow}: {shouldShow: boolean}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const left = useSharedValue(0);
    const width = useSharedValue(0);
    const opacity = useSharedValue(0);

    useEffect(() => {
        if (shouldShow) {
            const timing = {duration: RUN_MS, easing: Easing.inOut(Easing.quad)};
            // Position and width go back to the start, so that each showing begins with an empty
            // segment at the left.
            left.set(0);
            width.set(0);
            // Holds at 0 while the segment grows, then moves to 100 percent. The -1 repeats it
            // without end. The steps must last as long as those of the width, or the two drift
            // apart.
            left.set(withRepeat(withSequence(withTiming(0, {duration: RUN_MS / 3}), withTiming(100, timing)), -1));
            width.set(withRepeat(withSequence(withTiming(SEGMENT_WIDTH, {duration: RUN_MS / 3}), withTiming(SEGMENT_WIDTH, timing)), -1));
            // If loading ends within the delay, the fade to 0 replaces this animation before the
            // line has become visible.
            opacity.set(withDelay(APPEAR_DELAY_MS, withTiming(1, {duration: FADE_MS})));
            return;
        }
        opacity.set(
            withTiming(0, {duration: FADE_MS}, () => {
                cancelAnimation(left);
                cancelAnimation(width);
            }),
        );
    }, [shouldShow, left, width, opacity]);

    const segmentStyle = useAnimatedStyle(() => ({left: `${left.get()}%`, width: `${width.get()}%`}));
    const lineStyle = useAnimatedStyle(() => ({opacity: opacity.get()}));
    return (
        <Animated.View
            style={[styles.loadingBar, lineStyle]}
            role={shouldShow ? CONST.ROLE.PROGRESSBAR : undefined}
            aria-label={translate('common.loading')}
            aria-hidden={!shouldShow}
        >
            <View style={styles.flex1}>
                <Animated.View style={[styles.loadingBarSegment, segmentStyle]} />
            </View>
        </Animated.View>
    );
}

/** A thin line in which a segment runs through while something is loading. It is drawn from the first time on that it is needed. */
export function LoadingBar({shouldShow}: {shouldShow: boolean}) {
    const [wasShown, setWasShown] = useState(shouldShow);
    // Setting state during render makes React render again at once. The check for wasShown keeps
    // that from looping.
    if (shouldShow && !wasShown) {
        setWasShown(true);
    }
    // Stays mounted after the first showing, since an unmounted bar could not fade out.
    return wasShown && <MovingBar shouldShow={shouldShow} />;
}
