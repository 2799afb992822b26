import {readTypedDay} from '@/libs/text/DateUtils';
import {toLocaleDecimal} from '@/libs/text/LocaleDigitUtils';
import {isAmountFilterKey, isDateFilterKey} from '../facts/keys';
import {scanQuery} from '../facts/scan';

const AMOUNT = /^(-?)(\d{1,3}(?:\.\d{3})+|\d+)(?:,(\d{1,2}))?$/;

function readAmount(typed: string): string {
    const [, sign = '', whole = '', fraction = '0'] = AMOUNT.exec(typed) ?? [];
    return whole ? `${sign}${whole.replaceAll('.', '')}.${fraction}` : typed;
}

const readDay = (typed: string): string => readTypedDay(typed) ?? typed;

/** "1,200" is one amount with its thousands parted, as people write it whose decimals stand behind a point. */
export const isCommaForThousands = (): boolean => toLocaleDecimal('.') !== ',';

const START_OF_THOUSANDS = /^-?\d{1,3}$/;
const BLANK_GROUPS = /^(?:\s\d{3})+(?=[.,]\d{1,2}(?:\s|$)|\s|$)/;

/** "1 000" is one amount, and no 1 with a word behind it. */
function joinThousands(text: string): string {
    return scanQuery(text).reduceRight((changed, {key, values}) => {
        const last = values.at(-1);
        if (!last || !isAmountFilterKey(key) || !START_OF_THOUSANDS.test(last.value)) {
            return changed;
        }
        const end = last.start + last.length;
        return changed.slice(0, end) + changed.slice(end).replace(BLANK_GROUPS, (groups) => groups.replace(/\s/g, ''));
    }, text);
}

/** What somebody typed, with amounts and days in the query's own form: "amount>3,50" and "date:24.12.2026" are German. */
export function replaceLocalValues(typed: string): string {
    const text = joinThousands(typed);
    const hasPoint = isCommaForThousands();
    return scanQuery(text).reduceRight((changed, {key, values}) => {
        const [first, last] = [values[0], values.at(-1)];
        const read = (isAmountFilterKey(key) && !hasPoint && readAmount) || (isDateFilterKey(key) && readDay);
        if (!read || !first || !last) {
            return changed;
        }
        const end = last.start + last.length;
        return changed.slice(0, first.start) + read(changed.slice(first.start, end)) + changed.slice(end);
    }, text);
}
