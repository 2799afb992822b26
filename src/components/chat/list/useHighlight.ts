import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';

export const ACTION_HIGHLIGHT_TOTAL_DURATION =
    CONST.ANIMATED_HIGHLIGHT_ENTRY_DELAY +
    CONST.ANIMATED_HIGHLIGHT_ENTRY_DURATION +
    CONST.ANIMATED_HIGHLIGHT_START_DELAY +
    CONST.ANIMATED_HIGHLIGHT_START_DURATION +
    CONST.ANIMATED_HIGHLIGHT_END_DELAY +
    CONST.ANIMATED_HIGHLIGHT_END_DURATION;

/** The row that stands out for a moment, and what makes one do so. */
export function useHighlight(firstID: string | undefined) {
    const [highlightedID, highlight] = useState(firstID);
    useEffect(() => {
        const timer = highlightedID ? setTimeout(() => highlight(undefined), ACTION_HIGHLIGHT_TOTAL_DURATION) : undefined;
        return () => clearTimeout(timer);
    }, [highlightedID]);
    return [highlightedID, highlight] as const;
}
