import {CONST} from '@/CONST';
import {scheduleStatusClearing} from './statusTimer';

const DAY_MS = 24 * 60 * 60 * 1000;

describe('a status with an end', () => {
    const clearStatus = jest.fn();
    const schedule = (delayMs: number) => scheduleStatusClearing(new Date(Date.now() + delayMs).toISOString(), clearStatus);

    beforeEach(() => {
        jest.useFakeTimers({now: new Date('2026-03-01T12:00:00Z')});
        clearStatus.mockClear();
    });
    afterEach(() => jest.useRealTimers());

    test('is cleared at once when that has passed, and left alone when it cannot be read', () => {
        schedule(-1);
        expect(clearStatus).toHaveBeenCalledTimes(1);
        scheduleStatusClearing('soon', clearStatus);
        scheduleStatusClearing(undefined, clearStatus);
        jest.advanceTimersByTime(DAY_MS);
        expect(clearStatus).toHaveBeenCalledTimes(1);
    });

    test.each([
        ['an hour', DAY_MS / 24],
        ['two months, longer than a timer can wait', 60 * DAY_MS],
    ])('is cleared after %s', (_, delayMs) => {
        expect(60 * DAY_MS).toBeGreaterThan(CONST.LIMIT_TIMEOUT);
        schedule(delayMs);
        jest.advanceTimersByTime(delayMs - 1);
        expect(clearStatus).not.toHaveBeenCalled();
        jest.advanceTimersByTime(1);
        expect(clearStatus).toHaveBeenCalledTimes(1);
    });

    test('ends by the clock that all share, also where that of this device is hours ahead', () => {
        scheduleStatusClearing(new Date(Date.now() - 1).toISOString(), clearStatus, -DAY_MS / 8);
        jest.advanceTimersByTime(DAY_MS / 8 - 2);
        expect(clearStatus).not.toHaveBeenCalled();
        jest.advanceTimersByTime(1);
        expect(clearStatus).toHaveBeenCalledTimes(1);
    });

    test('stays when the signed-in screens go', () => {
        schedule(DAY_MS)();
        jest.advanceTimersByTime(2 * DAY_MS);
        expect(clearStatus).not.toHaveBeenCalled();
    });
});
