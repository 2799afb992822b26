/*
 * Pins the random helpers to the ends of their ranges by replacing Math.random with fixed values,
 * then checks parsing and rounding on edge cases.
 */
import {CONST} from '@/CONST';
import {generateHexadecimalValue, generateNewRandomInt, generateRandomInt, parseFloatAnyLocale, rand64, roundToTwoDecimalPlaces} from './NumberUtils';

/**
 * The largest double below 1, for the upper end of what Math.random may return.
 */
const JUST_BELOW_ONE = 1 - Number.EPSILON / 2;

test('an ID is written in three blocks and never exceeds the largest one', () => {
    const random = jest.spyOn(Math, 'random');

    random.mockReturnValue(0);
    expect(rand64()).toBe('000000000000000');

    random.mockReturnValue(JUST_BELOW_ONE);
    const pad = (block: number) => String(block).padStart(7, '0');
    expect(rand64()).toBe(`${CONST.MAX_64BIT_LEFT_PART}${pad(CONST.MAX_64BIT_MIDDLE_PART)}${pad(CONST.MAX_64BIT_RIGHT_PART)}`);
});

test('random whole numbers include both bounds, in either order', () => {
    const random = jest.spyOn(Math, 'random');
    random.mockReturnValue(0);
    expect(generateRandomInt(10, 3)).toBe(3);
    expect(generateRandomInt(1.2, 1.8)).toBe(2);
    random.mockReturnValue(JUST_BELOW_ONE);
    expect(generateRandomInt(10, 3)).toBe(10);
    expect(generateHexadecimalValue(13)).toBe('FFFFFFFFFFFFF');

    // The first draw repeats the previous 1, so the loop must draw again and gets 2.
    random.mockReturnValueOnce(0).mockReturnValueOnce(JUST_BELOW_ONE);
    expect(generateNewRandomInt(1, 1, 2)).toBe(2);
});

// Just the first comma becomes a point: 1,234,5 turns into 1.234,5, and parsing stops at the
// second.
test.each([
    ['', NaN],
    [undefined, NaN],
    ['km 3', NaN],
    ['3,5 km', 3.5],
    ['1,234,5', 1.234],
])('reads %p as %p', (text, expected) => {
    expect(parseFloatAnyLocale(text)).toBe(expected);
});

// In binary, 1.005 * 100 falls just below 100.5, so it rounds down to 100.
test('halves go towards positive infinity', () => {
    expect([0.125, -0.125, 1.005].map(roundToTwoDecimalPlaces)).toEqual([0.13, -0.12, 1]);
});
