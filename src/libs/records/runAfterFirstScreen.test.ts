/*
 * Drives `runAfterFirstScreen` with fake timers and a `Korund.load` that the tests control, to see
 * what holds work back and what lets it go.
 */
import {Korund} from '@/korund';
import {letScreenWaitFor, runAfterFirstScreen} from './runAfterFirstScreen';

afterEach(() => jest.useRealTimers());

test('work waits for the records on disk, and can be cancelled before and after they have come', async () => {
    jest.useFakeTimers();
    let finishReading = () => {};
    jest.spyOn(Korund, 'load').mockReturnValue(new Promise((resolve) => (finishReading = resolve)));
    const done: string[] = [];
    const [, cancelEarly, cancelLate] = ['kept', 'early', 'late'].map((name) => runAfterFirstScreen(() => done.push(name)));

    await jest.advanceTimersByTimeAsync(5000);
    expect(done).toEqual([]);

    cancelEarly?.();
    finishReading();
    // Lets the promise callbacks run but not yet the work, so `cancelLate` meets a wait that has
    // already begun.
    await jest.advanceTimersByTimeAsync(0);
    cancelLate?.();
    await jest.advanceTimersByTimeAsync(5000);
    expect(done).toEqual(['kept']);
});

test.each(['comes', 'fails'])('work waits for the code of the page, until that %s', async (end) => {
    jest.useFakeTimers();
    jest.spyOn(Korund, 'load').mockResolvedValue(undefined);
    const done = jest.fn();
    runAfterFirstScreen(done);
    const {promise, resolve, reject} = Promise.withResolvers<void>();
    // Still in time although the work is already queued: the awaited promises are looked at only
    // when the wait for rest is over.
    letScreenWaitFor(promise);
    await jest.advanceTimersByTimeAsync(5000);
    expect(done).not.toHaveBeenCalled();

    (end === 'comes' ? resolve : reject)();
    await jest.advanceTimersByTimeAsync(5000);
    expect(done).toHaveBeenCalledTimes(1);
});
