import {type ReactNode, useEffect} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import Animated, {ReduceMotion, type SharedValue, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const SHIFT_DURATION_MS = 150;

type DraggableRowProps = {
    children: ReactNode;
    /** How far the pointer has taken the dragged row. */
    dragDistance: SharedValue<number>;
    isActive: boolean;
    /** How far this row makes room for the dragged one. */
    shift: number;
    /** False once the rows stand in their new order: then nothing may slide any more. */
    isDragging: boolean;
    onLayout: (event: LayoutChangeEvent) => void;
    onKeyMove: (places: number) => void;
};

export function DraggableRow({children, dragDistance, isActive, shift, isDragging, onLayout, onKeyMove}: DraggableRowProps) {
    const styles = useThemeStyles();
    const shownShift = useSharedValue(0);

    useEffect(() => {
        shownShift.set(isDragging ? withTiming(shift, {duration: SHIFT_DURATION_MS, reduceMotion: ReduceMotion.System}) : 0);
    }, [isDragging, shift, shownShift]);

    const positionStyle = useAnimatedStyle(() => ({transform: [{translateY: isActive ? dragDistance.get() : shownShift.get()}]}));

    const moveByKey = (event: {nativeEvent: {key: string; altKey?: boolean}; preventDefault: () => void}) => {
        const {key, altKey} = event.nativeEvent;
        const places = {ArrowUp: -1, ArrowDown: 1}[key];
        if (altKey && places) {
            event.preventDefault();
            onKeyMove(places);
        }
    };

    return (
        <Animated.View onLayout={onLayout} onKeyDown={moveByKey} style={[isActive && [styles.zIndex10, styles.popoverSurface], positionStyle]}>
            {children}
        </Animated.View>
    );
}
