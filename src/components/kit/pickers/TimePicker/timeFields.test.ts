/*
 * Checks the pure rules of the time fields without rendering anything. The big table feeds
 * `changeField` with the digits and selection from before a key, the raw text after it and the
 * key, and expects the corrected digits and caret. The other tests cover the long clock, the pad's
 * delete key, and reading and writing of whole times.
 */
import {caretAt, changeField, clearDigits, type Field, type FieldChange, type Selection} from './timeFields';
import {readTime, writeTime} from './times';

/**
 * Covers both digits of a two-digit field. Milliseconds have three, so their rows spell out the
 * selection.
 */
const all = {start: 0, end: 2};

/**
 * `newText` is what an input holds right after the key, before any correction: 1 typed before 05
 * gives 105. An undefined `result` means that the text is refused.
 */
type Case = [name: string, field: Field, text: string, selection: Selection, newText: string, lastKey: string, result: FieldChange | undefined];

// Hours above 12 show how the short clock converts: 3 behind the 1 of 10 arrives as 130, is cut to
// 13 and becomes 01 PM. 24 becomes 12 AM, while 25 brings back the old 20 with the caret moved on.
test.each<Case>([
    ['1 before hour 05', 'hour', '05', caretAt(0), '105', '1', {text: '10', caret: 1}],
    ['1 before hour 02', 'hour', '02', caretAt(0), '102', '1', {text: '12', caret: 1}],
    ['2 before hour 05', 'hour', '05', caretAt(0), '205', '2', {text: '02', caret: 2}],
    ['1 over a whole hour', 'hour', '11', all, '1', '1', {text: '01', caret: 2}],
    ['0 over a whole hour', 'hour', '11', all, '0', '0', {text: '00', caret: 1}],
    ['7 over a whole hour', 'hour', '11', all, '7', '7', {text: '07', caret: 2}],
    ['the last digit of an hour deleted', 'hour', '12', caretAt(2), '1', 'Backspace', {text: '01', caret: 1}],
    ['the first digit of an hour deleted', 'hour', '12', caretAt(1), '2', 'Backspace', {text: '02', caret: 0}],
    ['13 is an afternoon hour', 'hour', '10', caretAt(1), '130', '3', {text: '01', caret: 2, isPM: true}],
    ['24 is midnight', 'hour', '20', caretAt(1), '240', '4', {text: '12', caret: 2, isPM: false}],
    ['25 is no hour', 'hour', '20', caretAt(1), '250', '5', {text: '20', caret: 2}],
    ['9 behind minute 5', 'minute', '50', caretAt(1), '590', '9', {text: '59', caret: 2}],
    ['6 over a whole minute', 'minute', '30', all, '6', '6', {text: '06', caret: 2}],
    ['3 over a whole minute', 'minute', '15', all, '3', '3', {text: '30', caret: 1}],
    ['7 before minute 15', 'minute', '15', caretAt(0), '715', '7', {text: '07', caret: 2}],
    ['a letter is refused', 'minute', '15', caretAt(0), 'x15', 'x', undefined],
    ['a blank is a zero', 'hour', '12', caretAt(2), '1 ', ' ', {text: '10', caret: 2}],
    ['nothing left', 'second', '15', all, '', 'Backspace', {text: '00', caret: 0}],
    ['9 into the middle of 123 ms', 'millisecond', '123', caretAt(1), '1923', '9', {text: '193', caret: 2}],
    ['the middle digit of 123 ms deleted', 'millisecond', '123', caretAt(2), '13', 'Backspace', {text: '103', caret: 1}],
    ['a selected middle digit deleted', 'millisecond', '123', {start: 1, end: 2}, '13', 'Backspace', {text: '013', caret: 2}],
    ['5 over all milliseconds', 'millisecond', '123', {start: 0, end: 3}, '5', '5', {text: '500', caret: 1}],
])('%s', (_name, field, text, selection, newText, lastKey, result) => {
    expect(changeField(field, {text, selection}, newText, lastKey)).toEqual(result);
});

// In the last row a 2 before 19 would make 29, so the second digit falls back to 0.
test.each([
    ['21', all, '1', '10', 1],
    ['10', caretAt(1), '190', '19', 2],
    ['21', all, '2', '20', 1],
    ['20', caretAt(1), '240', '20', 2],
    ['21', all, '7', '07', 2],
    ['19', caretAt(0), '219', '20', 1],
])('hour %s of the long clock, with %j selected, becomes that of %s', (text, selection, newText, expected, caret) => {
    // The first character serves as the last key; here it matters only that it is not Backspace.
    // The expected result has no `isPM`, since the long clock keeps 19 as it is.
    expect(changeField('hour', {text, selection}, newText, newText.charAt(0), true)).toEqual({text: expected, caret});
});

// A caret clears the digit before it and moves there, a selection clears what it covers, and a
// caret at 0 changes nothing.
test('the delete key of the number pad sets digits to zero', () => {
    expect(clearDigits({text: '45', selection: caretAt(2)})).toEqual({text: '40', caret: 1});
    expect(clearDigits({text: '345', selection: {start: 0, end: 2}})).toEqual({text: '005', caret: 0});
    expect(clearDigits({text: '45', selection: caretAt(0)})).toEqual({text: '45', caret: 0});
});

test('times are read and written on the short clock', () => {
    const {period, ...texts} = readTime('2026-03-17 21:05:09.250');
    expect(writeTime(texts, period, false)).toBe('09:05 PM');
    expect(writeTime(texts, period, true)).toBe('09:05:09.250 PM');
    // Nobody gets a time that the clock does not have.
    expect(writeTime({...texts, hour: '00'}, 'AM', false)).toBe('12:05 AM');
});
