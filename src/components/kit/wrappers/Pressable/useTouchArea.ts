/*
 * Measures a control and works out the margins that bring it up to the target size; before the
 * first layout there are none.
 */
import {useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {StyleVariables} from '@/styles';

/**
 * Each side gets half of what is lacking: with a target of 44, say, 20 gives 12, and 50 gives 0.
 */
const getMissing = (size: number) => Math.max(0, (StyleVariables.touchTargetSize - size) / 2);

/** How far a control must reach out to be as large as a fingertip. */
export function useTouchArea(isEnabled: boolean) {
    const [size, setSize] = useState<{width: number; height: number}>();

    const onLayout = ({nativeEvent}: LayoutChangeEvent) => {
        const {width, height} = nativeEvent.layout;
        // Keeping the old object spares a render when the size hasn't changed.
        setSize((previous) => (previous?.width === width && previous.height === height ? previous : {width, height}));
    };

    if (!isEnabled || !size) {
        return {onLayout: isEnabled ? onLayout : undefined, slop: undefined};
    }
    const vertical = getMissing(size.height);
    const horizontal = getMissing(size.width);
    return {onLayout, slop: vertical || horizontal ? {top: vertical, bottom: vertical, left: horizontal, right: horizontal} : undefined};
}
