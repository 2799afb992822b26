import {type ReactNode, useEffect, useState} from 'react';
import {View} from 'react-native';
import Animated, {ReduceMotion, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {webStyle} from '@/styles';

const MOVE_DURATION_MS = 200;

export type CollapsibleProps = {
    isOpened?: boolean;
    children?: ReactNode;
};

/** Content that folds away. What is folded away cannot be reached by keyboard or screen reader either. */
export function Collapsible({isOpened = false, children}: CollapsibleProps) {
    const styles = useThemeStyles();
    const [contentHeight, setContentHeight] = useState<number>();
    const openness = useSharedValue(isOpened ? 1 : 0);

    useEffect(() => {
        openness.set(withTiming(isOpened ? 1 : 0, {duration: MOVE_DURATION_MS, reduceMotion: ReduceMotion.System}));
    }, [isOpened, openness]);

    // What is open from the start stands there at once, before its height is known
    const heightStyle = useAnimatedStyle(() => ({height: contentHeight === undefined ? undefined : contentHeight * openness.get()}));
    const isInFlow = contentHeight === undefined && isOpened;

    return (
        <Animated.View aria-hidden={!isOpened} style={[styles.overflowHidden, heightStyle]}>
            <View
                onLayout={({nativeEvent}) => setContentHeight(nativeEvent.layout.height)}
                style={[!isInFlow && styles.stickToTop, !isOpened && webStyle({visibility: 'hidden', transition: `visibility 0s ${MOVE_DURATION_MS}ms`})]}
            >
                {children}
            </View>
        </Animated.View>
    );
}
