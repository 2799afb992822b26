/*
 * Turns a stream of scroll calls into one start event and one end event. The pending timer is the
 * shared state: while it is set, a start has been announced and its end is still owed.
 */
import {useEffect, useRef} from 'react';
import {DeviceEventEmitter} from 'react-native';
import {CONST} from '@/CONST';
import {useStableCallback} from '@/hooks/react/useStableCallback';

const PAUSE_MS = 250;

/** A list's scroll handler that tells the app when scrolling begins and when it has ended: tooltips step aside meanwhile. */
export function useScrollEventEmitter(onScrollEnd?: () => void): () => void {
    const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
    const end = useStableCallback(() => {
        timer.current = undefined;
        DeviceEventEmitter.emit(CONST.EVENTS.SCROLLING, false);
        onScrollEnd?.();
    });
    useEffect(
        () => () => {
            // A list that unmounts while scrolling still owes the end event, or listeners would
            // stay in the scrolling state. The onScrollEnd callback isn't called in this case.
            if (timer.current !== undefined) {
                clearTimeout(timer.current);
                timer.current = undefined;
                DeviceEventEmitter.emit(CONST.EVENTS.SCROLLING, false);
            }
        },
        [],
    );
    return useStableCallback(() => {
        if (timer.current === undefined) {
            DeviceEventEmitter.emit(CONST.EVENTS.SCROLLING, true);
        }
        // Every call restarts the 250 ms, so the end comes that long after the last one.
        clearTimeout(timer.current);
        timer.current = setTimeout(end, PAUSE_MS);
    });
}
