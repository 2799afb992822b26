import {startTimer} from '@/common/timers';

/** A window that is awake answers at once, also in the background. */
const ANSWER_TIMEOUT_MS = 3000;

/** Pages that come over an insecure connection have none: there every window acts for itself. Without a document there are no windows. */
const getLocks = (): LockManager | undefined => (typeof document === 'undefined' ? undefined : navigator.locks);

/**
 * For what only one of the browser's windows may do. The first one that asks gets the lock and keeps it until it is closed, whatever way it ends;
 * then the next in line has it.
 *
 * @param onChange told at first whether this window has the lock, and again when that changes
 * @returns looks after the window that has the lock, and takes it away when the browser has put that window to sleep
 */
export function competeForLock(name: string, onChange: (isHolder: boolean) => void): () => void {
    const locks = getLocks();
    if (!locks) {
        onChange(true);
        return () => {};
    }
    const channel = new BroadcastChannel(name);
    let isHolder = false;
    let cancelTaking: (() => void) | undefined;

    const trustHolder = () => {
        cancelTaking?.();
        cancelTaking = undefined;
    };
    const hold = () => {
        isHolder = true;
        trustHolder();
        onChange(true);
        return new Promise<void>(() => {});
    };
    const compete = (options: LockOptions) => {
        locks
            .request(name, options, (lock) => (lock ? hold() : undefined))
            .then(() => {
                onChange(false);
                compete({});
            })
            .catch((error: unknown) => {
                // Another window has taken the lock while this one slept. Any other error means that the browser allows no locks here.
                const isTaken = error instanceof DOMException && error.name === 'AbortError';
                isHolder = !isTaken;
                onChange(isHolder);
                if (isTaken) {
                    compete({});
                }
            });
    };

    channel.addEventListener('message', ({data}: MessageEvent<'question' | 'answer'>) => {
        if (data === 'answer') {
            trustHolder();
        } else if (isHolder) {
            channel.postMessage('answer');
        }
    });
    compete({ifAvailable: true});

    return () => {
        if (isHolder || cancelTaking) {
            return;
        }
        channel.postMessage('question');
        cancelTaking = startTimer(() => {
            cancelTaking = undefined;
            compete({steal: true});
        }, ANSWER_TIMEOUT_MS);
    };
}

/** Lets the other windows know for how long this one is open. */
export function holdUntilClosed(name: string): void {
    // Should the browser allow no locks, this window counts as closed.
    getLocks()
        ?.request(name, () => new Promise<void>(() => {}))
        .catch(() => {});
}

/** Resolves when the window that has held a name is closed, whatever way it ends. */
export async function waitUntilClosed(name: string): Promise<void> {
    await getLocks()
        ?.request(name, {mode: 'shared'}, () => {})
        .catch(() => {});
}
