import {VAT_NUMBER_CHECKS} from '@/platform/taxNumbers';
import {addWeighted} from './checkDigits';

/** The ninth digit, also of the longer numbers that branches have. */
export function hasBulgarianCheckDigit(number: string): boolean {
    const first = addWeighted(number, [1, 2, 3, 4, 5, 6, 7, 8]) % 11;
    const checkDigit = first === 10 ? addWeighted(number, [3, 4, 5, 6, 7, 8, 9, 10]) % 11 : first;
    return checkDigit % 10 === Number(number[8]);
}

/** Companies have nine digits. Those with ten belong to people and to foreigners. */
function isBulgarianNumber(text: string): boolean {
    const number = text.replace(/^BG/, '');
    const isForeign = /^\d{10}$/.test(number) && (11 - (addWeighted(number, [4, 3, 2, 7, 6, 5, 4, 3, 2]) % 11)) % 11 === Number(number[9]);
    return isForeign || (/^\d{9}$/.test(number) && hasBulgarianCheckDigit(number));
}

const findCheck = (country: string) => (country === 'BG' ? isBulgarianNumber : VAT_NUMBER_CHECKS[country]);

/** Greece writes other letters before its numbers than those of its code. */
const getCountryOf = (number: string) => number.slice(0, 2).replace('EL', 'GR');

/** Companies outside the union may have a number of one of its countries too. Its letters tell which. */
export function isValidEUVATNumber(number: string, country: string): boolean {
    const check = findCheck(country) ?? findCheck(getCountryOf(number));
    return !!check?.(number);
}
