import {CONST} from '@/CONST';
import {startTimer} from './timers';

/**
 * Runs a function once the screen has come to rest: after the longest transition, and when the script thread has nothing more urgent to do.
 * Returns what cancels it.
 */
export function runAfterInteractions(callback: () => void): () => void {
    let isCancelled = false;
    const run = () => {
        if (!isCancelled) {
            callback();
        }
    };
    const cancelTimer = startTimer(() => {
        if (typeof requestIdleCallback === 'function') {
            requestIdleCallback(run, {timeout: CONST.ANIMATED_TRANSITION});
        } else {
            run();
        }
    }, CONST.ANIMATED_TRANSITION);

    return () => {
        isCancelled = true;
        cancelTimer();
    };
}
