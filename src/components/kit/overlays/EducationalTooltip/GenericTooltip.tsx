/*
 * Keeps the state of one bubble: whether it is shown, where its control stands and how far it has
 * opened. The `children` function is called on each render with handles to change these, and draws
 * the control whether or not the bubble is there. The bubble itself is mounted only while it is
 * shown and bounds are known, so showing without bounds displays nothing until they arrive.
 */
import {memo, type ReactNode, useCallback, useMemo, useState} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {ReduceMotion, useSharedValue, withTiming} from 'react-native-reanimated';
import type {Bounds} from '@/components/kit/overlays/Tooltip';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import {BaseGenericTooltip} from './BaseGenericTooltip';

export type TooltipHandles = {
    showTooltip: () => void;
    hideTooltip: () => void;
    updateTargetBounds: (bounds: Bounds) => void;
};

export type GenericTooltipProps = {
    /** Draws the control and gets the means to show the bubble at it. */
    children: (handles: TooltipHandles) => ReactNode;
    text?: string;
    renderTooltipContent?: () => ReactNode;
    anchorAlignment?: AnchorAlignment;
    shiftHorizontal?: number;
    shiftVertical?: number;
    wrapperStyle?: StyleProp<ViewStyle>;
    shouldTeleportPortalToModalLayer?: boolean;
    onTooltipPress?: () => void;
};

/**
 * With reduced motion switched on in the system, the value jumps to its end instead of running for
 * 180 ms.
 */
const MOTION = {duration: 180, reduceMotion: ReduceMotion.System};

function BaseGenericTooltipOwner({children, ...bubble}: GenericTooltipProps) {
    const [isShown, setIsShown] = useState(false);
    const [targetBounds, setTargetBounds] = useState<Bounds>();
    const currentSize = useSharedValue(0);
    const isAnimationCanceled = useSharedValue(false);

    const showTooltip = useCallback(() => {
        setIsShown(true);
        // Runs from the current value: after hiding that is 0 and the bubble grows, while a call
        // on an open bubble goes from 1 to 1 and replays nothing.
        currentSize.set(
            withTiming(1, MOTION, (isFinished) => {
                'worklet';

                isAnimationCanceled.set(!isFinished);
            }),
        );
    }, [currentSize, isAnimationCanceled]);
    const hideTooltip = useCallback(() => {
        setIsShown(false);
        // The bubble is unmounted at once, so there is no closing animation; the reset makes the
        // next one open from 0 again.
        currentSize.set(0);
    }, [currentSize]);
    // Both callbacks and the state setter are stable, so the handles stay the same object and may
    // be kept in a ref.
    const handles = useMemo(() => ({showTooltip, hideTooltip, updateTargetBounds: setTargetBounds}), [showTooltip, hideTooltip]);

    return (
        <>
            {isShown && !!targetBounds && <BaseGenericTooltip {...bubble} targetBounds={targetBounds} currentSize={currentSize} onHide={hideTooltip} />}
            {children(handles)}
        </>
    );
}

/** Keeps whether a bubble is shown and where its control stands. */
export const GenericTooltip = memo(BaseGenericTooltipOwner);
