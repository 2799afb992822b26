/*
 * Checks the month grid and the date limits at their edges: short and leap months, limits with a
 * time of day, and values outside them.
 */
import {getFirstDateInView, isDaySelectable, parseDay} from './calendarDates';
import {generateMonthMatrix} from './generateMonthMatrix';

/**
 * Months count from 0, so 2 is March. The hours are there on purpose: 9 March at midnight is
 * earlier than the minimum itself, yet must be selectable.
 */
const limits = {minDate: new Date(2026, 2, 9, 15), maxDate: new Date(2026, 2, 25, 8)};
const march = (day: number) => new Date(2026, 2, day);

test('a month has the weeks that it needs, from Monday on', () => {
    const weeks = generateMonthMatrix(2026, 1);
    expect(weeks[0]).toEqual([undefined, undefined, undefined, undefined, undefined, undefined, 1]);
    expect(weeks.at(-1)).toEqual([23, 24, 25, 26, 27, 28, undefined]);
    // February 2027 starts on a Monday and has 28 days, exactly four weeks.
    expect(generateMonthMatrix(2027, 1)).toHaveLength(4);
    expect(generateMonthMatrix(2028, 1).flat()).toContain(29);
});

test('the first and the last day can be chosen, whatever the time of day of the limits', () => {
    expect([8, 9, 25, 26].map((day) => isDaySelectable(march(day), limits))).toEqual([false, true, true, false]);
    // The 10th is listed and within the limits, the 9th is not listed, and the 30th is listed but
    // too late.
    const few = {...limits, selectableDates: ['2026-03-10', '2026-03-30']};
    expect([9, 10, 30].map((day) => isDaySelectable(march(day), few))).toEqual([false, true, false]);
});

test('the calendar opens where its value is, within the limits', () => {
    expect(getFirstDateInView('2026-03-12', limits)).toEqual(march(12));
    // toBe asks for the limit object itself, returned with its time of day.
    expect(getFirstDateInView('2027-01-01', limits)).toBe(limits.maxDate);
    expect(getFirstDateInView(new Date(2020, 0, 1), limits)).toBe(limits.minDate);
    expect(parseDay('no date')).toBeUndefined();
});
