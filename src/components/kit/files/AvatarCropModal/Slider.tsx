/*
 * Shows a zoom slider whose position belongs to the parent. A drag of the knob goes out through
 * gestureCallbacks, arrow keys and accessibility actions through onStep, and the knob moves only
 * once the parent has changed sliderValue. The pan callbacks run on the UI thread, so the ones
 * handed in must be worklets, and React state is set from there through scheduleOnRN.
 */
import {useState} from 'react';
import {type FocusEvent, type KeyDownEvent, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {type SharedValue, useAnimatedReaction, useAnimatedStyle, useSharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {isKeyboardFocus} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/**
 * In points. A shorter move of the knob does not activate the pan, so onChange stays silent.
 */
const LEAST_MOVE = 5;

type ChangeEvent = {changeX: number};

type SliderProps = {
    /** Where the knob is, from the left end of the track. */
    sliderValue: SharedValue<number>;
    gestureCallbacks: {onBegin: () => void; onChange: (event: ChangeEvent) => void; onFinalize: () => void};
    /** Steps of the arrow keys, in parts of the track. */
    onStep: (direction: 1 | -1) => void;
};

export function Slider({sliderValue, gestureCallbacks, onStep}: SliderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isTooltipAllowed, setIsTooltipAllowed] = useState(true);
    const [isKeyboardFocused, setIsKeyboardFocused] = useState(false);
    // Starts at 1, and onLayout puts 1 for a width of 0, so that the percentage never divides by
    // zero.
    const trackLength = useSharedValue(1);
    const [percentage, setPercentage] = useState(0);

    // Only a change of the rounded percentage crosses over to React. At 75 on a track of 300 it is
    // 25, and 76 gives 25 again, so nothing renders.
    useAnimatedReaction(
        () => Math.round((sliderValue.get() / trackLength.get()) * 100),
        (next, previous) => {
            if (next !== previous) {
                scheduleOnRN(setPercentage, next);
            }
        },
    );

    // The tooltip is off from the first touch until onFinalize. That also comes after a touch that
    // never became a drag, so the tooltip is allowed again either way.
    const pan = Gesture.Pan()
        .minDistance(LEAST_MOVE)
        .onBegin(() => {
            scheduleOnRN(setIsTooltipAllowed, false);
            gestureCallbacks.onBegin();
        })
        .onChange((event) => gestureCallbacks.onChange(event))
        .onFinalize(() => {
            scheduleOnRN(setIsTooltipAllowed, true);
            gestureCallbacks.onFinalize();
        });

    const knobStyle = useAnimatedStyle(() => ({transform: [{translateX: sliderValue.get()}]}));

    const moveByKey = (event: KeyDownEvent) => {
        const {key} = event.nativeEvent;
        if (key === 'ArrowRight' || key === 'ArrowUp') {
            onStep(1);
        } else if (key === 'ArrowLeft' || key === 'ArrowDown') {
            onStep(-1);
        } else {
            // Other keys leave before preventDefault, so Tab still moves the focus on.
            return;
        }
        // Keeps the browser from scrolling the page with the arrow keys.
        event.preventDefault();
    };

    return (
        <View
            style={[styles.sliderBar, styles.w100, isKeyboardFocused ? styles.focusRing : styles.noOutline]}
            onLayout={({nativeEvent}) => trackLength.set(nativeEvent.layout.width || 1)}
            onFocus={(event: FocusEvent) => setIsKeyboardFocused(isKeyboardFocus(event))}
            onBlur={() => setIsKeyboardFocused(false)}
            aria-valuemin={0}
            aria-valuemax={100}
            aria-valuenow={percentage}
            role="slider"
            aria-label={translate('common.zoom')}
            tabIndex={0}
            onKeyDown={moveByKey}
            accessibilityActions={[{name: 'increment'}, {name: 'decrement'}]}
            onAccessibilityAction={({nativeEvent}) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
        >
            <GestureDetector gesture={pan}>
                <Animated.View style={[styles.sliderKnob, styles.cursorPointer, {top: -6}, knobStyle]} testID="avatar-crop-knob">
                    <Tooltip text={translate('common.zoom')} shiftVertical={-2} shouldRender={isTooltipAllowed}>
                        <View style={styles.sliderKnobTooltipView} />
                    </Tooltip>
                </Animated.View>
            </GestureDetector>
        </View>
    );
}
