/*
 * Checks the helpers that clean up typed amounts and the patterns that decide what may stand in an
 * amount or percentage field. The patterns have to accept half-typed values, since a field that
 * refused "12." could never reach "12.5".
 */
import {
    addLeadingZero,
    handleNegativeAmountFlipping,
    replaceAllDigits,
    replaceCommasWithPeriod,
    stripDecimalsFromAmount,
    validateAmount,
    validatePercentage,
} from '.';

test('texts are brought into the form of a number', () => {
    // A run of commas becomes one period, so a key pressed twice does no harm.
    expect(['1,,5', '1,5'].map(replaceCommasWithPeriod)).toEqual(['1.5', '1.5']);
    expect(['12.50', '12.', '12'].map(stripDecimalsFromAmount)).toEqual(['12', '12', '12']);
    expect([addLeadingZero('.5'), addLeadingZero('-.5', true), addLeadingZero('-.5')]).toEqual(['0.5', '-0.5', '-.5']);
    const onlyDigits = (character: string) => {
        // The converter has to throw here: replaceAllDigits catches that and keeps the character,
        // which is how the period survives.
        if (!/\d/.test(character)) {
            throw new Error('no digit');
        }
        // Shifts the code from "0" (48) to the Arabic-Indic zero: "1" is 49 and becomes 0x0661.
        return String.fromCharCode(character.charCodeAt(0) - 48 + 0x0660);
    };
    expect(replaceAllDigits('1.5', onlyDigits)).toBe('١.٥');
});

test.each([
    ['', 2, true],
    ['12.', 2, true],
    ['1.23', 2, true],
    ['1.234', 2, false],
    ['1.0', 0, false],
    ['.5', 2, false],
    ['1,000', 2, false],
    ['12345678', 2, true],
    ['123456789', 2, false],
    ['-5', 2, false],
])('the amount "%s" with %i decimals', (amount, decimals, isValid) => {
    // The length limit counts whole digits only. With 0 decimals the pattern has no fraction part,
    // so even the point in "1.0" fails.
    expect(validateAmount(amount, decimals)).toBe(isValid);
});

test('a negative amount is for fields that know one', () => {
    expect(['-', '-5.2'].map((amount) => validateAmount(amount, 2, 8, true))).toEqual([true, true]);
    const toggle = jest.fn();
    expect([handleNegativeAmountFlipping('-12', true, toggle), handleNegativeAmountFlipping('-12', false, toggle)]).toEqual(['12', '-12']);
    // Two calls, one toggle: where flipping is not allowed, the minus stays in the text and the
    // callback is left alone.
    expect(toggle).toHaveBeenCalledTimes(1);
});

test.each([
    ['07', false, false, true],
    ['100', false, false, true],
    ['101', false, false, false],
    ['100.0', false, false, false],
    ['100.0', false, true, true],
    ['100.5', false, true, false],
    ['99.9', false, true, true],
    ['250', true, false, true],
    ['250.5', true, true, true],
    ['.5', true, true, true],
    ['12.55', true, true, false],
])('the percentage %s (more than all: %s, decimals: %s)', (percentage, canExceed, canHaveDecimals, isValid) => {
    // Up to a hundred, 100 is a case of its own that takes no decimal but 0, so "100.0" passes and
    // "100.5" fails.
    expect(validatePercentage(percentage, canExceed, canHaveDecimals)).toBe(isValid);
});
