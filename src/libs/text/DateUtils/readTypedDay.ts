import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';

const YEAR_LAST = /^(\d{1,2})([./-])(\d{1,2})\2(\d{4})$/;
const YEAR_FIRST = /^(\d{4})([./-])(\d{1,2})\2(\d{1,2})$/;

/** A day as people type it in the language of the app, "24.12.2026" in German, as it is stored. Nothing for a text that is no day. */
export function readTypedDay(typed: string): string | undefined {
    const [, first = '', separator, second = '', lastYear] = YEAR_LAST.exec(typed.trim()) ?? [];
    const [, firstYear, , ...monthAndDay] = YEAR_FIRST.exec(typed.trim()) ?? [];
    // Only English puts the month first, and never before a dot.
    const isMonthFirst = separator !== '.' && IntlStore.getCurrentLocale() === CONST.LOCALES.EN;
    const [month = '', day = ''] = firstYear ? monthAndDay : isMonthFirst ? [first, second] : [second, first];
    const stored = `${lastYear ?? firstYear}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
    const date = new Date(stored);
    return !Number.isNaN(date.getTime()) && date.toISOString().startsWith(stored) ? stored : undefined;
}
