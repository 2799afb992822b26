import {CONST} from '@/CONST';

const BLOCK_DIGITS = 7;

/** A random whole number from 0 up to, but without, the bound. */
function randomBelow(bound: number): number {
    return Math.floor(Math.random() * bound);
}

/**
 * A random ID for a record that the server has not seen yet: a 64-bit number as text.
 * It is drawn in three blocks, since no JavaScript number holds all of its digits.
 */
export function rand64(): string {
    const left = randomBelow(CONST.MAX_64BIT_LEFT_PART + 1);
    const isLeftAtMaximum = left === CONST.MAX_64BIT_LEFT_PART;
    const middle = randomBelow(isLeftAtMaximum ? CONST.MAX_64BIT_MIDDLE_PART + 1 : CONST.MAX_INT_FOR_RANDOM_7_DIGIT_VALUE);
    const isMiddleAtMaximum = isLeftAtMaximum && middle === CONST.MAX_64BIT_MIDDLE_PART;
    const right = randomBelow(isMiddleAtMaximum ? CONST.MAX_64BIT_RIGHT_PART + 1 : CONST.MAX_INT_FOR_RANDOM_7_DIGIT_VALUE);
    return `${left}${String(middle).padStart(BLOCK_DIGITS, '0')}${String(right).padStart(BLOCK_DIGITS, '0')}`;
}

/** A random whole number between two bounds, both included, in either order. */
export function generateRandomInt(a: number, b: number): number {
    const lower = Math.ceil(Math.min(a, b));
    const upper = Math.floor(Math.max(a, b));
    return lower + randomBelow(upper - lower + 1);
}

/** Like `generateRandomInt`, but never the previous number. The range must hold another one. */
export function generateNewRandomInt(previous: number, min: number, max: number): number {
    let next = generateRandomInt(min, max);
    while (next === previous) {
        next = generateRandomInt(min, max);
    }
    return next;
}

/** Random hexadecimal digits in upper case. */
export function generateHexadecimalValue(length: number): string {
    return Array.from({length}, () => randomBelow(16).toString(16).toUpperCase()).join('');
}

export function clamp(value: number, lower: number, upper: number): number {
    'worklet';
    return Math.min(upper, Math.max(value, lower));
}

export function roundToTwoDecimalPlaces(value: number): number {
    return Math.round(value * 100) / 100;
}

/** Reads a decimal number that may be typed with a comma. NaN when the text does not begin with a number. */
export function parseFloatAnyLocale(text: string | undefined): number {
    return text ? parseFloat(text.replace(',', '.')) : NaN;
}
