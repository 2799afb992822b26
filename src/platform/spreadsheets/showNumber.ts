import {SSF} from '@e965/xlsx';

type Moment = {y: number; m: number; d: number; H: number; M: number};

/** What stands in quotation marks, behind a backslash or in brackets is no part of the number. */
const LITERALS = /"[^"]*"|\\.|\[[^\]]*]/g;
/** More than one digit that has to be there before the decimal mark: "0000", "000-000". */
const FILLED_UP = /^[^.,E]*0[^.,E]*0/;
/** The language of a cell. The library would write a dollar sign for it. */
const LANGUAGE = /\[\$-[^\]]*]/g;
/** Hours beyond a day. */
const DURATION = /\[[hms]+]/i;

const pad = (number: number) => String(number).padStart(2, '0');

/**
 * A cell's number as text. Of its format only that counts without which it would be something else: the day, the per cent, the zeros of a code.
 * Amounts stay plain, as their marks could be misread.
 *
 * @param isFrom1904 the days of this workbook count from then
 */
export function showNumber(value: number, format = '', isFrom1904 = false): string {
    const [pattern = ''] = format.replace(LITERALS, '').split(';');
    if (FILLED_UP.test(pattern) || DURATION.test(format)) {
        return SSF.format(format.replace(LANGUAGE, ''), value);
    }
    if (SSF.is_date(format)) {
        const {y, m, d, H, M}: Moment = SSF.parse_date_code(value, {date1904: isFrom1904});
        const [day, time] = [`${y}-${pad(m)}-${pad(d)}`, `${pad(H)}:${pad(M)}`];
        return [value >= 1 && day, (value < 1 || H + M > 0) && time].filter(Boolean).join(' ');
    }
    return pattern.includes('%') ? `${Number((value * 100).toPrecision(15))}%` : String(value);
}
