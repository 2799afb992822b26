import {type ReactNode, useEffect} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {cancelAnimation, Easing, ReduceMotion, useAnimatedStyle, useSharedValue, withRepeat, withTiming} from 'react-native-reanimated';
import {G, Svg} from 'react-native-svg';
import {CONST} from '@/CONST';
import {useTheme} from '@/hooks/look/useTheme';

/** The second colour is that of many cards, on which the shapes would vanish if they reached it. */
const BRIGHTEST = 0.6;

export type ContentLoaderProps = {
    height: number | `${number}%`;
    width?: number | `${number}%` | 'auto';
    backgroundColor?: string;
    foregroundColor?: string;
    animate?: boolean;
    /** Seconds of one breath. */
    speed?: number;
    /** Vector shapes without a colour of their own. */
    children: ReactNode;
    style?: StyleProp<ViewStyle>;
    testID?: string;
};

/** Stands for content that is on its way: its shapes breathe between two colours. */
export function ContentLoader({
    height,
    width = '100%',
    backgroundColor,
    foregroundColor,
    animate = true,
    speed = CONST.TIMING.SKELETON_ANIMATION_SPEED,
    children,
    style,
    testID,
}: ContentLoaderProps) {
    const theme = useTheme();
    const glow = useSharedValue(0);

    useEffect(() => {
        if (animate) {
            const breathe = withTiming(BRIGHTEST, {duration: speed * 500, easing: Easing.inOut(Easing.quad), reduceMotion: ReduceMotion.System});
            glow.set(withRepeat(breathe, -1, true, undefined, ReduceMotion.System));
        }
        return () => cancelAnimation(glow);
    }, [animate, speed, glow]);

    // Only the opacity of a second drawing changes, which costs no new layout or paint.
    const glowStyle = useAnimatedStyle(() => ({opacity: glow.get()}));
    const draw = (fill: string) => (
        <Svg width="100%" height="100%">
            <G fill={fill}>{children}</G>
        </Svg>
    );

    return (
        <View aria-hidden style={[{height, width}, style]} testID={testID}>
            {draw(backgroundColor ?? theme.skeletonLHNIn)}
            {animate && <Animated.View style={[StyleSheet.absoluteFill, glowStyle]}>{draw(foregroundColor ?? theme.skeletonLHNOut)}</Animated.View>}
        </View>
    );
}
