import {cutLastDigit, deleteDigit, enterDigits, findTappedSlot, isComplete} from './codeSlots';

// A blank keeps the place of a missing digit.

test.each([
    {what: 'a digit goes into its slot, and the next one is selected', value: '', slot: 0, text: '1', last: undefined, after: ['1     ', 1]},
    {what: 'a whole code fills every slot', value: '', slot: 0, text: '123456', last: undefined, after: ['123456', 5]},
    {what: 'too long a text is cut', value: '', slot: 0, text: '12345678', last: undefined, after: ['123456', 5]},
    {what: 'digits go in from the selected slot on', value: '12', slot: 4, text: '9876', last: undefined, after: ['12  98', 5]},
    {what: 'a digit that was typed before the field was emptied counts once', value: '1', slot: 1, text: '12', last: '1', after: ['12    ', 2]},
    {what: 'a digit replaces the one in its slot', value: '123456', slot: 2, text: '9', last: undefined, after: ['129456', 3]},
    {what: 'a letter spoils the whole text', value: '1', slot: 1, text: '12a', last: undefined, after: undefined},
    {what: 'so does a blank', value: '1', slot: 1, text: '123 456', last: undefined, after: undefined},
])('$what', ({value, slot, text, last, after}) => {
    const change = enterDigits(value, 6, slot, text, last);
    expect(change && [change.value, change.slot]).toEqual(after);
});

test.each([
    {what: 'takes the digit and stays', value: '123', slot: 2, after: ['12    ', 2]},
    {what: 'takes the digit before an empty slot and goes there', value: '12', slot: 2, after: ['1     ', 1]},
    {what: 'finds nothing in an empty code', value: '', slot: 0, after: ['      ', 0]},
    {what: 'leaves the other digits when the first slot is empty', value: ' 23', slot: 0, after: [' 23   ', 0]},
    {what: 'changes nothing while no slot is selected', value: '12', slot: undefined, after: ['12    ', 0]},
])('backspace $what', ({value, slot, after}) => {
    const change = deleteDigit(value, 6, slot);
    expect([change.value, change.slot]).toEqual(after);
});

test('the delete key of the number pad cuts the last digit off', () => {
    expect(cutLastDigit('1234  ', 6, 4)).toEqual({value: '123', slot: 3});
    expect(cutLastDigit('1234', 4, 3)).toEqual({value: '123', slot: 3});
});

test('a code is complete with a digit in every slot', () => {
    expect([isComplete('1234', 4), isComplete('12 4', 4), isComplete('123', 4)]).toEqual([true, false, false]);
});

test('a tap selects the digit under it, and otherwise the first gap', () => {
    expect([findTappedSlot('', 6, 3), findTappedSlot('12', 6, 5), findTappedSlot('12 4', 6, 3), findTappedSlot('123456', 6, 9)]).toEqual([0, 2, 3, 5]);
});
