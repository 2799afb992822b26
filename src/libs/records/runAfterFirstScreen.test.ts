import {Korund} from '@/korund';
import {runAfterFirstScreen} from './runAfterFirstScreen';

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
    await jest.advanceTimersByTimeAsync(0);
    cancelLate?.();
    await jest.advanceTimersByTimeAsync(5000);
    expect(done).toEqual(['kept']);
});
