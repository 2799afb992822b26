import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type TextInputLabelProps = {
    label: string;
    labelScale: SharedValue<number>;
    labelTranslateY: SharedValue<number>;
    /** The label of a field with several lines may take several itself. */
    isMultiline?: boolean;
};

/** A picture of the label: screen readers get it from the field itself. */
export function TextInputLabel({label, labelScale, labelTranslateY, isMultiline = false}: TextInputLabelProps) {
    const {textInputLabelTransformation, textInputLabelContainer, textInputLabel} = useThemeStyles();
    const positionStyle = useAnimatedStyle(() => textInputLabelTransformation(labelTranslateY, labelScale));
    const sizeStyle = useAnimatedStyle(() => textInputLabelTransformation(labelTranslateY, labelScale, true));

    return (
        <Animated.View aria-hidden style={[textInputLabelContainer, positionStyle, {pointerEvents: 'none'}]}>
            <Animated.Text allowFontScaling={false} numberOfLines={isMultiline ? undefined : 1} ellipsizeMode="tail" style={[textInputLabel, sizeStyle]}>
                {label}
            </Animated.Text>
        </Animated.View>
    );
}
