import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Korund} from '@/korund';

/**
 * For what is only prepared ahead. While the reports are on their way from the disk the app seems to be at rest, and work that began
 * then would hold the inbox up. Returns what cancels it.
 */
export function runAfterFirstScreen(callback: () => void): () => void {
    let isCancelled = false;
    let cancelWait: (() => void) | undefined;
    Korund.load().then(() => {
        cancelWait = isCancelled ? undefined : runAfterInteractions(callback);
    });
    return () => {
        isCancelled = true;
        cancelWait?.();
    };
}
