type Schedule = (callback: () => void) => void;

/** Browsers have no `setImmediate`. On phones it is a microtask, which lets nobody in. */
const hasImmediateTasks = typeof setImmediate === 'function' && globalThis.navigator?.product !== 'ReactNative';

/** Taken when the app loads, so that a test with a clock of its own can't hold the disk up. */
const schedule: Schedule = hasImmediateTasks ? setImmediate : setTimeout;

/** How long work may go on before others get their turn: half of a frame. */
const TURN_MS = 8;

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
