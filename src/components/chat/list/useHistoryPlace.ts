import type {LegendListMetrics, LegendListRef} from '@legendapp/list/react-native';
import {type RefObject, useEffect, useRef, useState} from 'react';
import {runAfterPaint} from '@/common/runAfterPaint';
import {useStableCallback} from '@/hooks/react/useStableCallback';

/**
 * The place above the oldest row, where missing history is shown. The list doesn't make up for a change of its height while it is in sight.
 * So it is there for as long as anything is missing, goes only after the last rows have come, and what is left to make up for is done here.
 */
export function useHistoryPlace(list: RefObject<LegendListRef | null>, isHistoryMissing: boolean, isPlaced: boolean) {
    const [hasHistoryPlace, setHasHistoryPlace] = useState(isHistoryMissing);
    const before = useRef<{scroll: number; headerSize: number}>(undefined);
    const headerSize = useRef(0);
    const isPutOff = useRef(false);

    const change = useStableCallback(() => {
        const state = list.current?.getState();
        // Near the end a scroller gives way by itself when its content shrinks, and the list would make up for that a second time.
        // Out of sight the empty place does no harm, so it stays until the reader has left the end.
        isPutOff.current = !isHistoryMissing && !!state && state.scroll >= headerSize.current && state.distanceFromEnd < headerSize.current;
        if (isPutOff.current) {
            return;
        }
        const isInSight = !!state && !state.isFollowingEnd && state.start <= 0;
        before.current = isInSight ? {scroll: state.scroll, headerSize: headerSize.current} : undefined;
        setHasHistoryPlace(isHistoryMissing);
    });

    useEffect(() => {
        isPutOff.current = false;
        if (!isPlaced || hasHistoryPlace === isHistoryMissing) {
            return;
        }
        return runAfterPaint(change);
    }, [hasHistoryPlace, isHistoryMissing, isPlaced, change]);

    const onListMoved = () => {
        if (isPutOff.current) {
            change();
        }
        // Older rows come in where the reader looks. The list would hold on to the first of them while their heights are still guessed.
        const state = list.current?.getState();
        if (hasHistoryPlace && state && !state.isFollowingEnd && state.scroll < headerSize.current) {
            list.current?.anchorVisibleContent();
        }
    };

    const onMetricsChange = (metrics: LegendListMetrics) => {
        headerSize.current = metrics.headerSize;
        const {current} = before;
        if (current && current.headerSize !== metrics.headerSize) {
            before.current = undefined;
            if (current.scroll < current.headerSize || current.scroll === 0) {
                list.current?.scrollToOffset({offset: Math.max(0, current.scroll + metrics.headerSize - current.headerSize), animated: false});
            }
        }
    };
    return {hasHistoryPlace, onListMoved, onMetricsChange};
}
