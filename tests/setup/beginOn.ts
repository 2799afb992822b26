/**
 * For tests that need a certain day: their file begins on it, with the server that it starts. Time passes from then on.
 * Called again, it goes on to a later day as a machine does that has slept: no timer has run meanwhile.
 */
export function beginOn(time: string): void {
    jest.useFakeTimers({
        now: new Date(time),
        // A longer step would give the same time to what happens shortly after one another.
        advanceTimers: 1,
        doNotFake: ['clearInterval', 'clearTimeout', 'nextTick', 'performance', 'queueMicrotask', 'setImmediate', 'setInterval', 'setTimeout'],
    });
}
