import {type RefObject, useCallback, useEffect, useRef, useState} from 'react';
import {ReduceMotion, useSharedValue, withTiming} from 'react-native-reanimated';
import {addAutofillListener, isInputAutoFilled} from '@/platform/autofill';
import {ACTIVE_LABEL_SCALE, ACTIVE_LABEL_TRANSLATE_Y, INACTIVE_LABEL_SCALE, INACTIVE_LABEL_TRANSLATE_Y, LABEL_ANIMATION_DURATION} from '@/styles';

type FloatingLabelOptions = {
    /** Something stands beside the text or under the label, so the label cannot lie on the line. */
    isForcedActive: boolean;
    /** The text of a controlled field. */
    value: string | undefined;
    defaultValue: string | undefined;
    inputRef: RefObject<unknown>;
};

const TIMING = {duration: LABEL_ANIMATION_DURATION, reduceMotion: ReduceMotion.System};

/** Moves the label out of the way of the text, and back when the field is left empty. The field is not drawn again for it. */
export function useFloatingLabel({isForcedActive, value, defaultValue, inputRef}: FloatingLabelOptions) {
    const [hasTextAtFirst] = useState(() => !!(value ?? defaultValue));
    const hasText = useRef(hasTextAtFirst);
    const isFocused = useRef(false);
    const isUpAtFirst = isForcedActive || hasTextAtFirst;
    const labelTranslateY = useSharedValue<number>(isUpAtFirst ? ACTIVE_LABEL_TRANSLATE_Y : INACTIVE_LABEL_TRANSLATE_Y);
    const labelScale = useSharedValue<number>(isUpAtFirst ? ACTIVE_LABEL_SCALE : INACTIVE_LABEL_SCALE);

    const placeLabel = useCallback(() => {
        const isUp = isForcedActive || isFocused.current || hasText.current || isInputAutoFilled(inputRef.current);
        labelTranslateY.set(withTiming(isUp ? ACTIVE_LABEL_TRANSLATE_Y : INACTIVE_LABEL_TRANSLATE_Y, TIMING));
        labelScale.set(withTiming(isUp ? ACTIVE_LABEL_SCALE : INACTIVE_LABEL_SCALE, TIMING));
    }, [isForcedActive, labelTranslateY, labelScale, inputRef]);

    useEffect(() => {
        if (value !== undefined) {
            hasText.current = !!value;
        }
        placeLabel();
    }, [value, placeLabel]);

    useEffect(() => addAutofillListener(inputRef.current, placeLabel), [inputRef, placeLabel]);

    const reportText = useCallback(
        (text: string) => {
            hasText.current = !!text;
            placeLabel();
        },
        [placeLabel],
    );
    const reportFocus = useCallback(
        (isNowFocused: boolean) => {
            isFocused.current = isNowFocused;
            placeLabel();
        },
        [placeLabel],
    );
    return {labelTranslateY, labelScale, reportText, reportFocus};
}
