import {useEffect, useRef} from 'react';
import {startTimer} from '@/common/timers';

/** Returns what calls a function after the delay. Calls that still wait when the component goes are dropped. */
export function useDelayedCalls(delayMs: number): (callback: () => void) => void {
    const cancellations = useRef(new Set<() => void>());

    useEffect(() => {
        const waiting = cancellations.current;
        return () => {
            for (const cancel of waiting) {
                cancel();
            }
        };
    }, []);

    return (callback) => {
        const cancel = startTimer(() => {
            cancellations.current.delete(cancel);
            callback();
        }, delayMs);
        cancellations.current.add(cancel);
    };
}
