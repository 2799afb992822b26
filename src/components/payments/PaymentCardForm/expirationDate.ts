import {CONST} from '@/CONST';

const readDigits = (text: string) => text.replace(CONST.REGEX.NON_NUMERIC, '');

function completeMonth(digits: string): string {
    if (digits.length === 1) {
        return Number(digits) > 1 ? `0${digits}` : digits;
    }
    if (digits.startsWith('00')) {
        return '0';
    }
    return Number(digits.slice(0, 2)) > 12 ? `0${digits.slice(0, 3)}` : digits;
}

/** Writes what is typed as "MM/YY". @param previous what stood in the field: somebody who deletes doesn't get the slash back */
export function formatExpirationDate(text: string, previous: string): string {
    const digits = completeMonth(readDigits(text));
    if (digits.length === 2 && readDigits(previous).length < 2) {
        return `${digits}/`;
    }
    return digits.length > 2 ? `${digits.slice(0, 2)}/${digits.slice(2, 4)}` : digits;
}

/** Five digits without a slash have one too many. */
export const readExpirationDate = (text: string): string => (text.length === 5 && !text.includes('/') ? text.slice(0, 4) : text);
