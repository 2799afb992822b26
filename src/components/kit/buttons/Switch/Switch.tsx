/*
 * Draws an on/off switch whose knob slides and whose track changes colour along with it. The
 * caller owns the state: a press only asks for the opposite value, and the knob moves once `isOn`
 * comes back changed. One shared offset drives both animated styles, so position and colour can't
 * drift apart.
 */
import {useEffect} from 'react';
import Animated, {interpolateColor, ReduceMotion, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {Icon} from '@/components/kit/basics/Icon';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {colors} from '@/styles';
import {LockGlyph} from './LockGlyph';

/**
 * How far the knob is shifted to the right. The same two numbers bound the colour blend, so a
 * changed distance carries over to both.
 */
const OFFSET_X = {OFF: 0, ON: 20} as const;
const MOVE_DURATION_MS = 160;

export type SwitchProps = {
    isOn: boolean;
    /** Asks for the new state: the caller keeps it. */
    onToggle: (isOn: boolean) => void;
    accessibilityLabel: string;
    disabled?: boolean;
    /** The change is not allowed. Presses still arrive, so that the caller can say why. */
    showLockIcon?: boolean;
    testID?: string;
};

export function Switch({isOn, onToggle, accessibilityLabel, disabled = false, showLockIcon = false, testID}: SwitchProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Starts at the resting place for the first `isOn`, so a switch that is on from the start does
    // not slide there.
    const offset = useSharedValue<number>(isOn ? OFFSET_X.ON : OFFSET_X.OFF);

    useEffect(() => {
        // With the system set to reduced motion, the knob jumps to its end instead of sliding.
        offset.set(withTiming(isOn ? OFFSET_X.ON : OFFSET_X.OFF, {duration: MOVE_DURATION_MS, reduceMotion: ReduceMotion.System}));
    }, [isOn, offset]);

    const {icon: offColor, success: onColor} = theme;
    // At offset 10 the track is halfway between the two colours.
    const trackStyle = useAnimatedStyle(() => ({backgroundColor: interpolateColor(offset.get(), [OFFSET_X.OFF, OFFSET_X.ON], [offColor, onColor])}));
    const thumbStyle = useAnimatedStyle(() => ({transform: [{translateX: offset.get()}]}));

    return (
        <PressableWithFeedback
            role="switch"
            accessibilityLabel={accessibilityLabel}
            aria-checked={isOn}
            disabled={disabled}
            onPress={() => onToggle(!isOn)}
            shouldUseAutoHitSlop
            pressDimmingValue={0.85}
            testID={testID}
            style={[styles.switchTrack, disabled && styles.switchDisabled]}
        >
            <Animated.View style={[styles.switchTrack, trackStyle]}>
                <Animated.View style={[styles.switchThumb, thumbStyle]}>
                    {showLockIcon && <Icon src={LockGlyph} fill={colors.productDark400} width={12} height={12} />}
                </Animated.View>
            </Animated.View>
        </PressableWithFeedback>
    );
}
