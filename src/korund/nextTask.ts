type Schedule = (callback: () => void) => void;

/** Browsers have no `setImmediate`. On phones it is a microtask, which lets nobody in. */
const hasImmediateTasks = typeof setImmediate === 'function' && globalThis.navigator?.product !== 'ReactNative';

/** A browser lets one timer after another wait for 4 ms, and for a second in a window that is out of sight. A message comes at once. */
function scheduleByMessage(callback: () => void): void {
    const {port1, port2} = new MessageChannel();
    port1.onmessage = () => {
        port1.close();
        callback();
    };
    port2.postMessage(undefined);
}

/** Taken when the app loads, so that a test with a clock of its own can't hold the disk up. */
const scheduleWithoutImmediate: Schedule = typeof document === 'object' && typeof MessageChannel === 'function' ? scheduleByMessage : setTimeout;
const schedule: Schedule = hasImmediateTasks ? setImmediate : scheduleWithoutImmediate;

/** How long work may go on before others get their turn: half of a frame. */
const TURN_MS = 8;

/** So many records at once come from a change that has taken long itself, as when a large account signs in. What follows from them is left to the next task. */
export const MANY_RECORDS = 500;

/** Lets taps, drawing and readers in. */
export function nextTask(): Promise<void> {
    return new Promise((resolve) => schedule(resolve));
}

/** Call `pause` between the steps of long work: it waits only when this work has held the others up for long enough. */
export function createPacer(): {isDue: () => boolean; pause: () => Promise<void>} {
    let start = performance.now();
    return {
        isDue: () => performance.now() - start > TURN_MS,
        async pause() {
            await nextTask();
            start = performance.now();
        },
    };
}

/** Does long work on many items in slices, between which the app can draw. Short work is done at once. Returns what calls it off. */
export function runInSlices<Item>(items: Iterable<Item>, work: (item: Item) => void, onDone: () => void): () => void {
    let isStopped = false;
    const run = async () => {
        const pacer = createPacer();
        for (const item of items) {
            work(item);
            if (pacer.isDue()) {
                await pacer.pause();
            }
            if (isStopped) {
                return;
            }
        }
        onDone();
    };
    void run();
    return () => {
        isStopped = true;
    };
}
