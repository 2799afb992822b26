import {CONST} from '@/CONST';

const DAYS_IN_WEEK = 7;

/** A day of the month, or nothing before the first and after the last one. */
export type MonthCell = number | undefined;

/** The weeks of a month as a calendar shows them. January is 0. */
export function generateMonthMatrix(year: number, month: number): MonthCell[][] {
    // Built in two steps, because the constructor takes the years 0 to 99 for those of the last century.
    const firstDay = new Date(2000, month, 1);
    firstDay.setFullYear(year);
    const lastDay = new Date(firstDay);
    lastDay.setMonth(month + 1, 0);

    const emptyCount = (firstDay.getDay() - CONST.WEEK_STARTS_ON + DAYS_IN_WEEK) % DAYS_IN_WEEK;
    const cells: MonthCell[] = [...Array<undefined>(emptyCount).fill(undefined), ...Array.from({length: lastDay.getDate()}, (_day, index) => index + 1)];
    const weekCount = Math.ceil(cells.length / DAYS_IN_WEEK);
    return Array.from({length: weekCount}, (_week, week) => Array.from({length: DAYS_IN_WEEK}, (_cell, weekday) => cells[week * DAYS_IN_WEEK + weekday]));
}
