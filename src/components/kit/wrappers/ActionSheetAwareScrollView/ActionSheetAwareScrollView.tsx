import type {ComponentProps, ReactNode} from 'react';
import {type GestureResponderEvent, ScrollView} from 'react-native';
import Animated, {useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useActionSheetState} from '@/hooks/overlays/useActionSheetState';

/** Between the finger's place and the sheet: the rest of the line that was pressed, and the sheet's own edge. */
const CLEARANCE = 72;
/** A sheet that comes later than this was not opened by the press. */
const LONGEST_OPENING_MS = 1500;

/** Lifts its content while a sheet would cover the place that was pressed to open it. Nothing scrolls, so all is as before afterwards. */
export function ActionSheetAwareView({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {windowHeight} = useWindowDimensions();
    const {currentActionSheetState} = useActionSheetState();
    const press = useSharedValue({y: 0, time: 0});
    const covered = useSharedValue(0);

    useAnimatedReaction(
        () => currentActionSheetState?.get().current.payload?.popoverHeight ?? 0,
        (sheetHeight) => {
            const {y, time} = press.get();
            const isOwnSheet = isSmallScreenWidth && sheetHeight > 0 && Date.now() - time < LONGEST_OPENING_MS;
            covered.set(withTiming(isOwnSheet ? Math.max(0, y + CLEARANCE - (windowHeight - sheetHeight)) : 0));
        },
    );
    const lift = useAnimatedStyle(() => ({transform: [{translateY: -covered.get()}]}));
    const notePress = ({nativeEvent}: GestureResponderEvent) => {
        // No sheet is open while the content can be touched, also if one has not said that it has closed.
        covered.set(withTiming(0));
        press.set({y: nativeEvent.touches[0]?.pageY ?? 0, time: Date.now()});
    };
    // The finger that opens a sheet is still down when that comes, or has been taken away by it.
    const forgetPress = () => press.set({y: 0, time: 0});

    return (
        <Animated.View style={[styles.flex1, lift]} onTouchStart={notePress} onTouchEnd={forgetPress}>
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

/**
 * For a list that takes its scroll view from outside.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function renderScrollComponent(props: ComponentProps<typeof ScrollView>) {
    return <ActionSheetAwareScrollView {...props} />;
}
