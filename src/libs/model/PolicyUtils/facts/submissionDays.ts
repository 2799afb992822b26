import {CONST} from '@/CONST';
import type {Maybe, Policy} from '@/types';
import {isInstantSubmitEnabled, isSubmissionAutomatic} from './workflow';

const {AUTO_REPORTING_FREQUENCIES: FREQUENCIES, AUTO_REPORTING_OFFSET} = CONST.POLICY;
const DAYS_OF_WEEK = 7;
const MIDDLE_OF_MONTH = 15;
const DAY_MS = 86_400_000;

const toTime = (day: string) => Date.parse(`${day}T00:00:00Z`);
const getWeekday = (time: number) => new Date(time).getUTCDay();

function getLastDay(day: string): number {
    const date = new Date(toTime(day));
    return new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1, 0)).getUTCDate();
}

/** The last day of the month that is none of a weekend. */
function getLastBusinessDay(day: string): number {
    const last = getLastDay(day);
    const weekday = getWeekday(toTime(`${day.slice(0, 8)}${last}`));
    return last - (weekday === 0 ? 2 : weekday === 6 ? 1 : 0);
}

function getMonthlyDay(offset: Policy['autoReportingOffset'], day: string): number {
    if (offset === AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH) {
        return getLastBusinessDay(day);
    }
    // A month that is too short ends on its last day.
    return offset === AUTO_REPORTING_OFFSET.LAST_DAY_OF_MONTH ? getLastDay(day) : Math.min(Number(offset) || 1, getLastDay(day));
}

/**
 * Whether a workspace submits open reports by itself at the end of a day, such as "2026-01-31".
 *
 * @param newestExpense the day of the report's last expense: a trip has ended when a day has brought no other
 */
export function isSubmissionDay(policy: Maybe<Policy>, day: string, newestExpense: string): boolean {
    if (isInstantSubmitEnabled(policy)) {
        return true;
    }
    if (!policy || !isSubmissionAutomatic(policy)) {
        return false;
    }
    const dayOfMonth = Number(day.slice(8));
    switch (policy.autoReportingFrequency) {
        case FREQUENCIES.IMMEDIATE:
            return true;
        case FREQUENCIES.WEEKLY:
            return getWeekday(toTime(day) + DAY_MS) === CONST.WEEK_STARTS_ON % DAYS_OF_WEEK;
        case FREQUENCIES.SEMI_MONTHLY:
            return dayOfMonth === MIDDLE_OF_MONTH || dayOfMonth === getLastDay(day);
        case FREQUENCIES.MONTHLY:
            return dayOfMonth === getMonthlyDay(policy.autoReportingOffset, day);
        case FREQUENCIES.TRIP:
            return newestExpense < day;
        default:
            return false;
    }
}
