/*
 * Checks that the stored date follows the given time zone, both when midnight passes and when the
 * app becomes active again. The mocked listeners let the test wake the app by hand.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {followCurrentDate} from './currentDate';

const mockListeners: Array<() => void> = [];
jest.mock('@/platform/appState', () => ({
    ...jest.requireActual('@/platform/appState'),
    addBecameActiveListener: (listener: () => void) => {
        mockListeners.push(listener);
        // Removes the newest listener, whichever it is, which is enough while only one is added at
        // a time.
        return () => mockListeners.pop();
    },
}));

beforeAll(() => Korund.init({keys: KORUNDKEYS}));
afterEach(() => jest.useRealTimers());

test.each([
    ['Europe/Lisbon', '2026-03-01T23:58:00Z', '2026-03-01', '2026-03-02'],
    // Half past six in the evening, in UTC
    ['Asia/Kolkata', '2026-03-01T18:28:00Z', '2026-03-01', '2026-03-02'],
    ['Pacific/Honolulu', '2026-03-02T09:58:00Z', '2026-03-01', '2026-03-02'],
])('the day changes at midnight in %s, and on waking', (timezone, now, today, tomorrow) => {
    jest.useFakeTimers({now: new Date(now), doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask']});
    const getDay = () => Korund.get(KORUNDKEYS.CURRENT_DATE);
    const stop = followCurrentDate(timezone);
    expect(getDay()).toBe(today);
    // Each case starts at 23:58 local time, for example 18:28 UTC plus 5:30 in Kolkata, so two
    // minutes lead exactly to midnight.
    jest.advanceTimersByTime(2 * 60 * 1000);
    expect(getDay()).toBe(tomorrow);

    // Setting the clock fires no timers, so only the wake-up can bring the new date.
    jest.setSystemTime(new Date('2026-03-09T12:00:00Z'));
    for (const wake of mockListeners) {
        wake();
    }
    expect(getDay()).toBe('2026-03-09');
    stop();
    expect([mockListeners.length, jest.getTimerCount()]).toEqual([0, 0]);
});
