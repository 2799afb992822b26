import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Korund} from '@/korund';

const awaited = new Set<Promise<void>>();

/** Names what the screen waits for, as the code of its page. A slow line brings it sooner when nothing else is fetched meanwhile. */
export function letScreenWaitFor(work: Promise<unknown>): void {
    const forget = () => {
        awaited.delete(settled);
    };
    const settled = work.then(forget, forget);
    awaited.add(settled);
}

/**
 * For what is only prepared ahead. While the reports are on their way from the disk the app seems to be at rest, and work that began
 * then would hold the inbox up. Returns what cancels it.
 */
export function runAfterFirstScreen(callback: () => void): () => void {
    let isCancelled = false;
    let cancelWait: (() => void) | undefined;
    const runWhenScreenIsThere = () => {
        if (awaited.size > 0) {
            Promise.all(awaited).then(waitForRest);
        } else {
            callback();
        }
    };
    const waitForRest = () => {
        cancelWait = isCancelled ? undefined : runAfterInteractions(runWhenScreenIsThere);
    };
    Korund.load().then(waitForRest);
    return () => {
        isCancelled = true;
        cancelWait?.();
    };
}
