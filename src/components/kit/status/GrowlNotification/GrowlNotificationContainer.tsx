/*
 * Puts the toast in its place inside the safe area and shifts it vertically. The parent owns the
 * shared value and springs it, so the toast moves without a new React render.
 */
import type {ReactNode} from 'react';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {useSafeAreaInsets} from '@/hooks/layout/useSafeAreaInsets';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

type GrowlNotificationContainerProps = {
    children: ReactNode;
    /** Pixels that the toast is away from its place. */
    translateY: SharedValue<number>;
};

export function GrowlNotificationContainer({children, translateY}: GrowlNotificationContainerProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const insets = useSafeAreaInsets();
    // Hands on the shared value itself. A number read during the render would stay at the offset
    // of that render.
    const animatedStyle = useAnimatedStyle(() => styles.growlNotificationTranslateY(translateY));

    return (
        <Animated.View style={[StyleUtils.getPlatformSafeAreaPadding(insets), styles.growlNotificationContainer, styles.pointerEventsBoxNone, animatedStyle]}>
            {children}
        </Animated.View>
    );
}
