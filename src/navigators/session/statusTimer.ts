import {CONST} from '@/CONST';

/**
 * Clears a custom status when its time has come. Returns what stops waiting for it.
 *
 * @param timeSkew by how much the clock of this device is behind, or ahead when it is negative: the status ends for everybody
 */
export function scheduleStatusClearing(clearAfter: string | undefined, clearStatus: () => void, timeSkew = 0): () => void {
    const clearAt = clearAfter ? new Date(clearAfter).getTime() - timeSkew : Number.NaN;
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
