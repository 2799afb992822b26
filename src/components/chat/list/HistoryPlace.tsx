import type {LegendListRef} from '@legendapp/list/react-native';
import {type ReactNode, type RefObject, useEffect, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';

type HistoryPlaceProps = {
    list: RefObject<LegendListRef | null>;
    height: number;
    /** What the list keeps free at its two ends together. */
    listPadding: number;
    isAlignedAtEnd: boolean;
    /** @param length how many messages have room there */
    children: (length: number) => ReactNode;
};

/** The list leaves its free room between its head and a few rows. What stands for older messages fills that room too, down to the rows. */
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
            // Changes with each row that turns out higher than estimated, also the last one.
            stopListening = list.current?.getState().listen('totalSize', measure);
        });
        return () => {
            cancelAnimationFrame(frame);
            stopListening?.();
        };
    }, [list, height, listPadding]);

    // It takes no more of the list's own room than before, and fills what the list leaves free.
    const room = isAlignedAtEnd ? {height: height + freeRoom, marginBottom: -freeRoom} : {height};
    const length = Math.ceil((isAlignedAtEnd ? height + freeRoom : height) / CONST.CHAT_SKELETON_VIEW.AVERAGE_ROW_HEIGHT);
    return <View style={[{justifyContent: 'flex-end', overflow: 'hidden'}, room]}>{children(length)}</View>;
}
