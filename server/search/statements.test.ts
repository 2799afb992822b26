/*
 * Checks where a day lies in relation to the last closed statement, for each way in which a
 * closing day can be given.
 */
import {compareWithLastStatement} from './statements';

test.each([
    ['on the 5th', 5, '2027-01-11', '2026-12-06', '2027-01-05'],
    ['on the 5th, and that is today', 5, '2027-01-05', '2026-11-06', '2026-12-05'],
    ['on the 28th, as a form has sent it', '28', '2027-03-01', '2027-01-29', '2027-02-28'],
    ['with the month', 'lastDayOfMonth', '2027-03-31', '2027-02-01', '2027-02-28'],
    ['with the last day of work', 'lastBusinessDayOfMonth', '2027-03-01', '2027-01-30', '2027-02-26'],
    ['nobody has said when', undefined, '2027-01-01', '2026-12-01', '2026-12-31'],
])('the last statement of a feed that closes %s', (_name, closes, today, first, last) => {
    const shift = (day: string, days: number) => new Date(Date.parse(day) + days * 24 * 60 * 60 * 1000).toISOString().slice(0, 10);
    // The days around both ends are enough to fix the period. For 2026-12-06 to 2027-01-05 they
    // are 12-05, 12-06, 01-05 and 01-06.
    const days = [shift(first, -1), first, last, shift(last, 1)];
    expect(days.map((day) => compareWithLastStatement(day, closes, today))).toEqual([-1, 0, 0, 1]);
});
