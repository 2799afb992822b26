import {type ReactNode, useMemo, useState} from 'react';
import {PanResponder, View} from 'react-native';
import Animated, {ReduceMotion, useAnimatedStyle, useSharedValue, withDelay, withTiming} from 'react-native-reanimated';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {webStyle} from '@/styles';

type SheetDragAreaProps = {
    /** The sheet, and the handle that belongs at its upper edge. */
    children: (handle: ReactNode) => ReactNode;
    onDismiss: () => void;
};

/** A sheet that is pulled this far, or flicked this fast, is meant to go. */
const FAR_ENOUGH = 80;
const FAST_ENOUGH = 0.6;
const STILL_HERE_AFTER_MS = 400;
const KEEP_PAGE_STILL = webStyle({touchAction: 'none'});
const SPRING_BACK = {duration: 180, reduceMotion: ReduceMotion.System};

/** Lets a finger pull a sheet down by its handle. */
export function SheetDragArea({children, onDismiss}: SheetDragAreaProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const offset = useSharedValue(0);
    const dismiss = useStableCallback(onDismiss);
    const [height, setHeight] = useState(0);

    const responder = useMemo(
        () =>
            PanResponder.create({
                onStartShouldSetPanResponder: () => true,
                onPanResponderMove: (_event, {dy}) => offset.set(Math.max(0, dy)),
                onPanResponderRelease: (_event, {dy, vy}) => {
                    if (dy > Math.min(FAR_ENOUGH, height / 2) || vy > FAST_ENOUGH) {
                        // It leaves from where the finger has let it go.
                        dismiss();
                        // A sheet that stays after all goes back to its place.
                        offset.set(withDelay(STILL_HERE_AFTER_MS, withTiming(0, SPRING_BACK)));
                    } else {
                        offset.set(withTiming(0, SPRING_BACK));
                    }
                },
                onPanResponderTerminate: () => offset.set(withTiming(0, SPRING_BACK)),
            }),
        [offset, dismiss, height],
    );
    const dragStyle = useAnimatedStyle(() => ({transform: [{translateY: offset.get()}]}));

    return (
        <Animated.View
            onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}
            style={[styles.w100, styles.alignItemsCenter, styles.flexShrink1, styles.pointerEventsBoxNone, dragStyle]}
        >
            {children(
                <View
                    aria-hidden
                    testID="SheetHandle"
                    {...responder.panHandlers}
                    style={[styles.w100, styles.alignItemsCenter, styles.pt2, styles.pb1, KEEP_PAGE_STILL]}
                >
                    <View style={{width: 36, height: 4, borderRadius: 2, backgroundColor: theme.border}} />
                </View>,
            )}
        </Animated.View>
    );
}
