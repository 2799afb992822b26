import type {LegendListRef} from '@legendapp/list/react-native';
import {type ReactNode, type RefObject, useEffect, useState} from 'react';
import {View} from 'react-native';

type HistoryPlaceProps = {
    list: RefObject<LegendListRef | null>;
    height: number;
    /** What the list keeps free at its two ends together. */
    listPadding: number;
    isAlignedAtEnd: boolean;
    children: ReactNode;
};

/** The list leaves its free room between its head and a few rows. What stands for older messages is drawn below that room, on top of the rows. */
export function HistoryPlace({list, height, listPadding, isAlignedAtEnd, children}: HistoryPlaceProps) {
    const [freeRoom, setFreeRoom] = useState(0);
    useEffect(() => {
        const measure = () => {
            const state = list.current?.getState();
            const last = (state?.data.length ?? 0) - 1;
            const rowsHeight = state && last >= 0 ? state.positionAtIndex(last) + state.sizeAtIndex(last) : 0;
            setFreeRoom(Math.max(0, (state?.scrollLength ?? 0) - listPadding - height - rowsHeight) || 0);
        };
        let stopListening: (() => void) | undefined;
        // The list hands out its handle only after its head is there.
        const frame = requestAnimationFrame(() => {
            measure();
            stopListening = list.current?.getState().listen('lastPositionUpdate', measure);
        });
        return () => {
            cancelAnimationFrame(frame);
            stopListening?.();
        };
    }, [list, height, listPadding]);

    return <View style={{height, justifyContent: 'flex-end', overflow: 'hidden', top: isAlignedAtEnd ? freeRoom : 0}}>{children}</View>;
}
