/*
 * Wraps the general pressable and gives it a style function that turns the pressed and hovered
 * state into an opacity.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {webStyle} from '@/styles';
import {GenericPressable} from './GenericPressable';
import type {GenericPressableProps, PressableState} from './types';

const PRESS_DIMMING = 0.8;
/**
 * No dimming, so hovering changes the opacity only where a caller asks for it.
 */
const HOVER_DIMMING = 1;

const FADE = webStyle({transitionProperty: 'opacity, background-color, border-color', transitionDuration: '120ms'});

export type PressableWithFeedbackProps = GenericPressableProps & {
    /** Opacity while pressed and while the pointer is over it. */
    pressDimmingValue?: number;
    hoverDimmingValue?: number;
    /** Style of a box around the control. */
    wrapperStyle?: StyleProp<ViewStyle>;
};

/** A control that dims while it is pressed. */
export function PressableWithFeedback({
    pressDimmingValue = PRESS_DIMMING,
    hoverDimmingValue = HOVER_DIMMING,
    wrapperStyle,
    style,
    disabled,
    ...props
}: PressableWithFeedbackProps) {
    const getDimming = ({pressed, hovered}: PressableState): number => {
        if (disabled) {
            return 1;
        }
        // The two don't multiply: with 0.8 for the press and 0.9 for the hover, a control in both
        // states gets 0.8.
        const hoverDimming = hovered ? hoverDimmingValue : 1;
        return pressed ? pressDimmingValue : hoverDimming;
    };
    const getStyle = (state: PressableState) => {
        const dimming = getDimming(state);
        // At 1 no opacity is set, which lets one from the caller's style stand. Below 1 the
        // dimming comes last and replaces it.
        return [FADE, typeof style === 'function' ? style(state) : style, dimming < 1 && {opacity: dimming}];
    };

    const control = <GenericPressable {...props} disabled={disabled} style={getStyle} />;
    return wrapperStyle ? <View style={wrapperStyle}>{control}</View> : control;
}
