import type {ComponentProps, ReactNode} from 'react';
import {type GestureResponderEvent, ScrollView} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useActionSheetState} from '@/hooks/overlays/useActionSheetState';

/** Between the finger's place and the sheet: the rest of the line that was pressed, and the sheet's own edge. */
const CLEARANCE = 72;

/** Lifts its content while a sheet would cover the place that was pressed to open it. Nothing scrolls, so all is as before afterwards. */
export function ActionSheetAwareView({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {windowHeight} = useWindowDimensions();
    const {currentActionSheetState, resetStateMachine} = useActionSheetState();
    const pressedY = useSharedValue(0);

    const lift = useAnimatedStyle(() => {
        const sheetHeight = isSmallScreenWidth ? currentActionSheetState?.get().current.payload?.popoverHeight : 0;
        const covered = sheetHeight && pressedY.get() ? Math.max(0, pressedY.get() + CLEARANCE - (windowHeight - sheetHeight)) : 0;
        return {transform: [{translateY: withTiming(-covered)}]};
    });
    const notePress = ({nativeEvent}: GestureResponderEvent) => {
        // Not every sheet says that it has closed, but none is open while the content can be touched.
        resetStateMachine();
        pressedY.set(nativeEvent.touches[0]?.pageY ?? 0);
    };

    return (
        <Animated.View style={[styles.flex1, lift]} onTouchStart={notePress}>
            {children}
        </Animated.View>
    );
}

export function ActionSheetAwareScrollView(props: ComponentProps<typeof ScrollView>) {
    return (
        <ActionSheetAwareView>
            <ScrollView {...props} />
        </ActionSheetAwareView>
    );
}

/** For a list that takes its scroll view from outside. */
export function renderScrollComponent(props: ComponentProps<typeof ScrollView>) {
    return <ActionSheetAwareScrollView {...props} />;
}
