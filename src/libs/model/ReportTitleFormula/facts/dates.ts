import {
    addDays,
    addMonths,
    endOfDay,
    endOfMonth,
    endOfWeek,
    format,
    getDaysInMonth,
    isWeekend,
    parseISO,
    setDate,
    startOfDay,
    startOfMonth,
    startOfWeek,
} from 'date-fns';
import {CONST} from '@/CONST';
import {parseStoredTime} from '@/common/dbTime';
import {getCreated} from '@/libs/model/TransactionUtils/facts/fields';
import {isPartialTransaction} from '@/libs/model/TransactionUtils/facts/states';
import type {Maybe, Policy, Transaction} from '@/types';

export type ReportingPeriod = {startDate: Date | undefined; endDate: Date | undefined};

const {AUTO_REPORTING_FREQUENCIES: FREQUENCIES, AUTO_REPORTING_OFFSET} = CONST.POLICY;
const MIDDLE_OF_MONTH = 15;

/** A day without a time is that day wherever the user is; a stored time is in UTC. */
export function parseFormulaDate(text: string): Date {
    return /^\d{4}-\d{2}-\d{2}$/.test(text) ? parseISO(text) : parseStoredTime(text);
}

/** Empty without a date, and for a pattern that means nothing. */
export function formatDate(date: string | undefined, pattern?: string): string {
    if (!date) {
        return '';
    }
    // People write "YYYY-MM-DD" and mean the year and the day of the month, not the year of the week and the day of the year.
    const usualPattern = pattern?.replace(/'[^']*'|[YD]/g, (piece) => (piece.length === 1 ? piece.toLowerCase() : piece));
    // Without hours nobody means the minutes: "dd.mm.yyyy"
    const hasHours = /[hHkK]/.test(usualPattern?.replace(/'[^']*'/g, '') ?? '');
    const datePattern = hasHours ? usualPattern : usualPattern?.replace(/'[^']*'|m/g, (piece) => (piece === 'm' ? 'M' : piece));
    try {
        return format(parseFormulaDate(date), datePattern || CONST.DATE.FNS_FORMAT_STRING);
    } catch {
        return '';
    }
}

/** The dates of a report's expenses, oldest first. A report without any, or whose receipts are still being read, begins and ends now. */
export function getDatesOfExpenses(expenses: readonly Transaction[], now: Date): string[] {
    const dates = expenses
        .filter((expense) => expense.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE && !isPartialTransaction(expense))
        .map((expense) => getCreated(expense))
        .filter(Boolean)
        .sort();
    return dates.length > 0 ? dates : [now.toISOString()];
}

function getLastBusinessDay(date: Date): Date {
    let day = endOfMonth(date);
    while (isWeekend(day)) {
        day = addDays(day, -1);
    }
    return day;
}

/** From the day after one cut-off day to the next. A month that is too short is cut off on its last day. */
export function getMonthlyReportingPeriod(date: Date, cutOffDay: number): ReportingPeriod {
    const cutOffIn = (month: Date) => setDate(month, Math.min(cutOffDay, getDaysInMonth(month)));
    const lastMonth = addMonths(startOfMonth(date), date.getDate() <= cutOffDay ? 0 : 1);
    return {startDate: startOfDay(addDays(cutOffIn(addMonths(lastMonth, -1)), 1)), endDate: endOfDay(cutOffIn(lastMonth))};
}

/** The period of a workspace's scheduled submission that a moment falls in, by the device's clock. That of a trip begins with its first expense. */
export function getReportingPeriod(policy: Maybe<Policy>, date: Date, getOldestDate: () => string | undefined): ReportingPeriod {
    if (!policy?.autoReportingFrequency) {
        return {startDate: undefined, endDate: undefined};
    }
    switch (policy.autoReportingFrequency) {
        case FREQUENCIES.WEEKLY:
            return {startDate: startOfWeek(date, {weekStartsOn: CONST.WEEK_STARTS_ON}), endDate: endOfWeek(date, {weekStartsOn: CONST.WEEK_STARTS_ON})};
        case FREQUENCIES.SEMI_MONTHLY:
            return date.getDate() <= MIDDLE_OF_MONTH
                ? {startDate: startOfMonth(date), endDate: endOfDay(setDate(date, MIDDLE_OF_MONTH))}
                : {startDate: startOfDay(setDate(date, MIDDLE_OF_MONTH + 1)), endDate: endOfMonth(date)};
        case FREQUENCIES.MONTHLY: {
            const offset = policy.autoReportingOffset;
            if (typeof offset === 'number') {
                return getMonthlyReportingPeriod(date, offset);
            }
            return {
                startDate: startOfMonth(date),
                endDate: offset === AUTO_REPORTING_OFFSET.LAST_BUSINESS_DAY_OF_MONTH ? getLastBusinessDay(date) : endOfMonth(date),
            };
        }
        case FREQUENCIES.TRIP: {
            const oldest = getOldestDate();
            return {startDate: oldest ? parseFormulaDate(oldest) : date, endDate: date};
        }
        default:
            return {startDate: date, endDate: date};
    }
}
