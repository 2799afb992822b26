/*
 * Runs doEachOwnDay over forty days of a moved clock, with one account and a store of three
 * functions, and looks at which days end and at what local hour. The zone is asked for anew at
 * each moment, so a test can let the account travel.
 */
import {Clock} from '../Clock';
import type {Services} from '../Services';
import {doEachOwnDay} from './eachDay';

const HOUR_MS = 60 * 60 * 1000;
const DAY_MS = 24 * HOUR_MS;

// The forty days from here take in the clock changes of New York in March and of Lisbon at its
// end.
beforeEach(() => jest.useFakeTimers({now: new Date('2027-03-01T12:00:00Z')}));
afterEach(() => jest.useRealTimers());

/** The days that end for somebody in these weeks, each with the hour on their clock. */
function live(zoneAt: (time: number) => string): string[] {
    const [clock, records, ends] = [new Clock(), new Map<string, unknown>(), [] as string[]];
    const store = {
        get: (key: string) => records.get(key),
        set: (key: string, value: unknown) => records.set(key, value),
        listTimezones: () => [{accountID: 1, timezone: zoneAt(clock.now())}],
    };
    // All that it uses of the services.
    doEachOwnDay({clock, store} as unknown as Services, 'test', (day) => {
        // The Swedish format reads like "2027-03-02 00:00:00", so characters 11 and 12 are the
        // hour.
        ends.push(`${day} ${new Date(clock.now()).toLocaleString('sv', {timeZone: zoneAt(clock.now())}).slice(11, 13)}`);
    });
    clock.moveForward(40 * DAY_MS);
    clock.clear();
    return ends;
}

test.each([
    'Pacific/Kiritimati',
    'Australia/Lord_Howe',
    'Asia/Kolkata',
    'Africa/Cairo',
    'Europe/Lisbon',
    'America/Santiago',
    'America/New_York',
    'Pacific/Honolulu',
])('in %s each day ends once, and at midnight, also when clocks are changed', (zone) => {
    const ends = live(() => zone);
    const days = ends.map((end) => end.slice(0, 10));
    // The first day depends on the zone, so the expected row of days is counted from whatever came
    // first.
    const first = Date.parse(days[0] ?? '');
    expect(days).toEqual(Array.from({length: 40}, (_, index) => new Date(first + index * DAY_MS).toISOString().slice(0, 10)));
    // In the night of the change it can be an hour later.
    expect(ends.filter((end) => !end.endsWith(' 00')).length).toBeLessThanOrEqual(1);
});

test('whoever lands where a day is long over has not missed its end', () => {
    // At this moment it is 23:30 on March 31 in Los Angeles, but already 15:30 on April 1 in
    // Tokyo.
    const landing = Date.parse('2027-04-01T06:30:00Z');
    const days = live((time) => (time < landing ? 'America/Los_Angeles' : 'Asia/Tokyo')).map((end) => end.slice(0, 10));
    expect(days.filter((day) => day > '2027-03-29' && day < '2027-04-03')).toEqual(['2027-03-30', '2027-03-31', '2027-04-01', '2027-04-02']);
});
