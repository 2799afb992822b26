import {CONST} from '@/CONST';

/** Clears a custom status when its time has come. Returns what stops waiting for it. */
export function scheduleStatusClearing(clearAfter: string | undefined, clearStatus: () => void): () => void {
    const clearAt = clearAfter ? new Date(clearAfter).getTime() : Number.NaN;
    if (Number.isNaN(clearAt)) {
        return () => {};
    }
    let timer: ReturnType<typeof setTimeout> | undefined;
    const wait = () => {
        const remaining = clearAt - Date.now();
        if (remaining <= 0) {
            clearStatus();
        } else if (remaining <= CONST.LIMIT_TIMEOUT) {
            timer = setTimeout(clearStatus, remaining);
        } else {
            // Timers cannot wait any longer than this
            timer = setTimeout(wait, CONST.LIMIT_TIMEOUT);
        }
    };
    wait();
    return () => clearTimeout(timer);
}
