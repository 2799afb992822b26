/*
 * Checks how typed text, field changes and pad keys turn into the one form in which a number is
 * kept, with a period and no groups. Most cases are tables of a text and its result, where
 * undefined means that the text is not taken. The rules allow two decimals and eight digits before
 * the mark unless a case changes them.
 */
import {applyPadKey, getNewSelection, hasTooManyDigits, normalizeFieldText, normalizePadNumber, normalizeTypedNumber} from './normalizeNumber';

const rules = {decimals: 2, maxLength: 8, allowFlippingAmount: false};

// The two ways differ over a comma beside a period: typed, "1,234.56" loses its comma, while the
// pad turns it into a second period and gets nothing.
test.each([
    ['1,5', 2, '1.5', '1.5'],
    ['1,234.56', 2, '1234.56', undefined],
    ['.', 2, undefined, '0.'],
    ['12.', 0, undefined, undefined],
    ['12,3', 0, undefined, undefined],
    ['123456789', 2, undefined, undefined],
    ['1.234', 2, undefined, undefined],
    [' 12 000 ', 2, '12000', '12000'],
    ['-5', 2, undefined, undefined],
])('"%s" with %i decimals becomes %s when typed and %s from the pad', (text, decimals, typed, fromPad) => {
    expect(normalizeTypedNumber(text, {...rules, decimals})).toBe(typed);
    expect(normalizePadNumber(text, {...rules, decimals})).toBe(fromPad);
});

test('a minus goes to the sign', () => {
    const toggleNegative = jest.fn();
    expect(normalizeTypedNumber('-5', {...rules, allowFlippingAmount: true, toggleNegative})).toBe('5');
    expect(toggleNegative).toHaveBeenCalledTimes(1);
});

// With no range selected, "<" removes the character before the caret, so at 0 there is nothing to
// remove. A selected range goes as a whole: 0 to 2 of "125" leaves "5".
test.each([
    ['', {start: 0, end: 0}, '.', '0.'],
    ['125', {start: 1, end: 2}, '9', '195'],
    ['125', {start: 0, end: 0}, '<', undefined],
    ['125', {start: 3, end: 3}, '<', '12'],
    ['125', {start: 0, end: 2}, 'Backspace', '5'],
    ['', {start: 0, end: 0}, '<', undefined],
])('the key pad: "%s", %j and %s', (text, selection, key, result) => {
    expect(applyPadKey(text, selection, key)).toBe(result);
});

// The caret moves by the difference in length: 1 + 4 - 3 = 2. Equal lengths leave it in place.
test('the caret follows the text, and a forward delete leaves it where it is', () => {
    expect(getNewSelection({start: 1, end: 1}, 3, 4)).toEqual({start: 2, end: 2});
    expect(getNewSelection({start: 2, end: 2}, 3, 2)).toEqual({start: 1, end: 1});
    expect(getNewSelection({start: 1, end: 1}, 2, 2)).toEqual({start: 1, end: 1});
});

// A second mark is refused only when the text grew by one character. "1,234.56" over "1.5" is five
// longer, so it is read as a paste.
test.each([
    ['', '.', '0.'],
    ['', ',5', '0.5'],
    ['1,5', '1,5.', undefined],
    ['1.5', '1,.5', undefined],
    ['1,5', '1,55', '1.55'],
    ['1.5', '1,234.56', '1234.56'],
])('a field that shows "%s" takes "%s" as %s', (shown, typed, taken) => {
    expect(normalizeFieldText(typed, shown, rules)).toBe(taken);
});

test.each([
    ['123456789', true],
    ['123,456,789.50', true],
    ['12345678.901', false],
    ['1,5.', false],
    ['12345678x', false],
])('"%s" has too many digits: %s', (text, isTooLong) => {
    expect(hasTooManyDigits(text, rules)).toBe(isTooLong);
});
