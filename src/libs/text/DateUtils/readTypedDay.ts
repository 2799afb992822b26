import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import type {Locale} from '@/types';

const {EN, JA, ZH_HANS} = CONST.LOCALES;
const YEAR_FIRST: ReadonlyArray<Locale | undefined> = [JA, ZH_HANS];
const THREE_NUMBERS = /^(\d+)([./-])(\d+)\2(\d+)$/;
/** How far ahead two digits can mean a year. The others are of the last hundred years. */
const YEARS_AHEAD = 20;

function readYear(digits: string, lastYear: number): number | undefined {
    if (digits.length === 4) {
        return Number(digits);
    }
    const last = Math.min(lastYear, new Date().getFullYear() + YEARS_AHEAD);
    return digits.length === 2 ? last - ((last - Number(digits)) % 100) : undefined;
}

/**
 * A day as people type it in the language of the app, "24.12.2026" or "24.12.26" in German, as it is stored. Nothing for a text that is no day.
 * @param lastYear the latest that two digits can mean
 */
export function readTypedDay(typed: string, lastYear = Number.POSITIVE_INFINITY): string | undefined {
    const [, first = '', separator, second = '', third = ''] = THREE_NUMBERS.exec(typed.trim()) ?? [];
    const locale = IntlStore.getCurrentLocale();
    const isYearFirst = first.length === 4 || (third.length < 4 && YEAR_FIRST.includes(locale));
    // Only English puts the month first, and never before a dot.
    const isMonthFirst = separator !== '.' && locale === EN;
    const [month = '', day = ''] = isYearFirst ? [second, third] : isMonthFirst ? [first, second] : [second, first];
    const stored = `${readYear(isYearFirst ? first : third, lastYear)}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
    const date = new Date(stored);
    return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(stored) ? stored : undefined;
}
