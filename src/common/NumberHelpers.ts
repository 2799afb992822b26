/*
 * Formats numbers as text, draws random IDs and works out tax. Formatting rounds first, then
 * spells the result without an exponent, and only then splits it at the point and groups the
 * digits, so the later steps see plain digits. A tax percentage is turned into a divisor and goes
 * through the same formula as a given divisor.
 */
import {generateRandomInt} from './NumberUtils';
import {Str} from './Str';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ';

/** Very large and very small numbers as plain digits; all others as they are. */
function notExponential(number: number): number | string {
    const [mantissa = '', power] = String(Math.abs(number)).split('e');
    if (power === undefined) {
        return number;
    }
    const digits = mantissa.replace('.', '');
    const exponent = Number(power);
    // For 1.5e-7 the digits are 15 and the exponent is -7, so six zeros follow the point:
    // 0.00000015.
    return (number < 0 ? '-' : '') + (exponent > 0 ? digits.padEnd(exponent + 1, '0') : `0.${'0'.repeat(-exponent - 1)}${digits}`);
}

const toPrecision = (number: number, digits: number): number => Math.round(number * 10 ** digits) / 10 ** digits;

/** The tax within an amount that includes it. */
const calculateTaxFromDivisor = (amount: number, divisor: number): number => Math.round(amount - amount / divisor);

export const NumberHelpers = {
    notExponential,

    toPrecision,

    number_format(number: number, decimals = 0, decimalPoint = '.', thousandsSeparator = ','): string {
        const rounded = toPrecision(number, decimals);
        const [whole = '0', fraction = ''] = String(notExponential(Math.abs(rounded))).split('.');
        // The separator comes from a function, so that a $ in it is not read as a replacement
        // pattern.
        const grouped = whole.replace(/\B(?=(?:\d{3})+$)/g, () => thousandsSeparator);
        // Testing the rounded value keeps the minus off zero: -0.001 with two decimals gives 0.00.
        return (rounded < 0 ? '-' : '') + grouped + (decimals > 0 ? decimalPoint + fraction.padEnd(decimals, '0') : '');
    },

    generateRandom6DigitID: (): number => generateRandomInt(100_000, 999_999),

    /** As the columns of a spreadsheet are named: 0 is "A", 26 is "AA". */
    toBase26LetterCode(number: number): string {
        let code = '';
        // A also counts as a leading letter, hence the -1: 26 gives A, then 26 / 26 - 1 = 0 gives
        // another A. A negative number gives an empty text.
        for (let rest = number; rest >= 0; rest = Math.floor(rest / LETTERS.length) - 1) {
            code = LETTERS.charAt(rest % LETTERS.length) + code;
        }
        return code;
    },

    isFiniteNumber: (value: unknown): value is number => Number.isFinite(value),

    /** Both bounds count, in either order. */
    isNumberBetween: (number: number, a: number, b: number): boolean => number >= Math.min(a, b) && number <= Math.max(a, b),

    getDisplayDecimals(number: number): 2 | 3 | 4 {
        if (Number.isInteger(number)) {
            return 2;
        }
        return Number.isInteger(number * 10) ? 3 : 4;
    },

    /** Amounts are in the currency's smallest unit. */
    tax: {
        calculateTaxFromDivisor,

        calculateTaxFromPercentage: (amount: number, percentage: string): number =>
            calculateTaxFromDivisor(amount, 1 + Str.percentageStringToNumber(percentage) / 100),

        calculatePreTaxAmount: (amount: number, taxRate: {getTaxAmount: (amount: number) => number}): number => amount - taxRate.getTaxAmount(amount),
    },
};
