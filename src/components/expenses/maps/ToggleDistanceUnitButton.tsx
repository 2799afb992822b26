/*
 * Wraps a pressable so that a drag across it isn't taken for a press. The handlers share one ref:
 * a touch's start records its place, its moves may mark it as moved, and the press reads that mark
 * and clears it.
 */
import {type ComponentProps, useRef} from 'react';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';

const TAP_TOLERANCE = 1;

type ToggleDistanceUnitButtonProps = ComponentProps<typeof PressableWithoutFeedback> & {onPress: () => void};

type Place = {pageX: number; pageY: number};

const getPlace = ({nativeEvent}: {nativeEvent: {touches: ArrayLike<Place>}}): Place => nativeEvent.touches[0] ?? {pageX: 0, pageY: 0};

/** A finger that moves the map across it presses nothing. Mouse and keys press it as any button. */
export function ToggleDistanceUnitButton({onPress, ...props}: ToggleDistanceUnitButtonProps) {
    const touch = useRef<Place & {hasMoved: boolean}>(undefined);
    return (
        <PressableWithoutFeedback
            {...props}
            onTouchStart={(event) => {
                const {pageX, pageY} = getPlace(event);
                touch.current = {pageX, pageY, hasMoved: false};
            }}
            onTouchMove={(event) => {
                const {pageX, pageY} = getPlace(event);
                // The larger of the two distances counts, not the diagonal: 1 right and 1 down is
                // still a tap, 2 right is a drag. The mark stays set, so a finger that comes back
                // to its start still presses nothing.
                if (touch.current && Math.max(Math.abs(pageX - touch.current.pageX), Math.abs(pageY - touch.current.pageY)) > TAP_TOLERANCE) {
                    touch.current.hasMoved = true;
                }
            }}
            onPress={() => {
                if (!touch.current?.hasMoved) {
                    onPress();
                }
                touch.current = undefined;
            }}
        />
    );
}
