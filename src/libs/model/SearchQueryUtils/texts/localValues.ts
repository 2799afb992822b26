import {CONST} from '@/CONST';
import {IntlStore} from '@/languages';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {isAmountFilterKey, isDateFilterKey} from '../facts/keys';
import {scanQuery} from '../facts/scan';

const AMOUNT = /^(-?)(\d{1,3}(?:\.\d{3})+|\d+)(?:,(\d{1,2}))?$/;
const DAY = /^(\d{1,2})([./])(\d{1,2})\2(\d{4})$/;

function readAmount(typed: string): string {
    const [, sign = '', whole = '', fraction = '0'] = AMOUNT.exec(typed) ?? [];
    return whole ? `${sign}${whole.replaceAll('.', '')}.${fraction}` : typed;
}

function readDay(typed: string): string {
    const [, first = '', separator, second = '', year] = DAY.exec(typed) ?? [];
    // Only English puts the month first, and never before a dot.
    const [day, month] = separator === '/' && IntlStore.getCurrentLocale() === CONST.LOCALES.EN ? [second, first] : [first, second];
    return year ? `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}` : typed;
}

/** What somebody typed, with amounts and days in the query's own form: "amount>3,50" and "date:24.12.2026" are German. */
export function replaceLocalValues(text: string): string {
    const hasDecimalComma = toLocaleDecimal('.') === ',';
    return scanQuery(text).reduceRight((changed, {key, values}) => {
        const [first, last] = [values[0], values.at(-1)];
        const read = (isAmountFilterKey(key) && hasDecimalComma && readAmount) || (isDateFilterKey(key) && readDay);
        if (!read || !first || !last) {
            return changed;
        }
        const end = last.start + last.length;
        return changed.slice(0, first.start) + read(changed.slice(first.start, end)) + changed.slice(end);
    }, text);
}
