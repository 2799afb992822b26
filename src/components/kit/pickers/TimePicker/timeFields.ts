/** A field of fixed width: typing replaces its digits. */
export type Selection = {start: number; end: number};
export type Field = 'hour' | 'minute' | 'second' | 'millisecond';
export type FieldState = {text: string; selection: Selection};
/**
 * `isPM` is set only for hours above 12 typed on the short clock; undefined leaves the period
 * alone.
 */
export type FieldChange = {text: string; caret: number; isPM?: boolean};

const BACKSPACE = 'Backspace';
/**
 * The short clock accepts 24 as midnight. The long one ends at its own highest value, 23.
 */
const LAST_HOUR = 24;
/** The highest value of each field, whose digits tell which ones may be typed. Afternoon hours are understood on the short clock too. */
const [SHORT_CLOCK, LONG_CLOCK, MINUTES] = ['12', '23', '59'] as const;
type Highest = typeof SHORT_CLOCK | typeof LONG_CLOCK | typeof MINUTES;

export const getWidth = (field: Field): number => (field === 'millisecond' ? 3 : 2);
export const caretAt = (position: number): Selection => ({start: position, end: position});

type Typed = {text: string; caret: number};

const isCaretAt = ({start, end}: Selection, position: number) => start === position && end === position;
const isSelected = ({start, end}: Selection, position: number) => start === position && end === position + 1;

/**
 * `typed` starts with the new digit, followed by the old ones. A first digit too high for the
 * field becomes the second, so 205 on the short clock gives 02 and the field is full.
 */
function typeAtStart(typed: string, highest: Highest): Typed {
    const digit = typed.charAt(0);
    if (typed.length === 1) {
        return {text: `0${digit}`, caret: 1};
    }
    if (digit > highest.charAt(0)) {
        return {text: `0${digit}`, caret: 2};
    }
    // Index 1 holds the old first digit, which is being replaced, so the old second one is at 2.
    // It survives if the result stays in range: 102 gives 12, but 105 gives 10.
    const oldSecondDigit = typed[2] ?? '0';
    return {text: digit + (digit === highest.charAt(0) && oldSecondDigit > highest.charAt(1) ? '0' : oldSecondDigit), caret: 1};
}

/**
 * Also takes what the other branches leave over, such as a caret behind the last digit.
 */
function typeOverAll(typed: string, highest: Highest, {selection, text}: FieldState): Typed {
    if (typed.length > 1) {
        return {text: typed.slice(0, 2), caret: 2};
    }
    if (highest !== SHORT_CLOCK) {
        return typed <= highest.charAt(0) ? {text: `${typed}0`, caret: 1} : {text: `0${typed}`, caret: 2};
    }
    if (typed === '0') {
        return {text: '00', caret: 1};
    }
    // A lone 1 is either typed over the whole hour, giving 01 and a full field, or left over after
    // the 2 of 12 was deleted. In the second case the caret stays at 1.
    const wasAllSelected = selection.start === 0 && selection.end >= 2 && text.length === 2;
    return {text: `0${typed}`, caret: typed !== '1' || wasAllSelected ? 2 : 1};
}

/**
 * `selection` is the one from before the key, and it tells which digit was replaced or deleted.
 */
function typeTwoDigits(typed: string, highest: Highest, state: FieldState, lastKey: string): Typed {
    const {selection} = state;
    if (isCaretAt(selection, 0)) {
        return typeAtStart(typed, highest);
    }
    if (isCaretAt(selection, 1)) {
        // Backspace here took the first digit: 12 leaves 2, which becomes 02. Any other key
        // overwrites the second digit, so 9 in 50 arrives as 590 and gives 59.
        return typed.length === 1 && lastKey === BACKSPACE ? {text: `0${typed}`, caret: 0} : {text: typed.charAt(0) + (typed[1] ?? '0'), caret: 2};
    }
    if (isSelected(selection, 0)) {
        return {text: typed.slice(0, 2).padStart(2, '0'), caret: typed.length === 1 ? 0 : 1};
    }
    if (isSelected(selection, 1)) {
        return {text: typed.slice(0, 2).padEnd(2, '0'), caret: typed.length === 1 ? 1 : 2};
    }
    return typeOverAll(typed, highest, state);
}

/**
 * Every three digits are valid, so no range is checked. A typed digit replaces the one it pushed
 * to the right: 9 behind the 1 of 123 arrives as 1923 and gives 193. A deleted digit leaves a zero
 * in its place, so 123 without its 2 becomes 103.
 */
function typeMilliseconds(typed: string, {selection}: FieldState, lastKey: string): Typed {
    const digit = (position: number) => typed[position] ?? '0';
    const isDeletion = lastKey === BACKSPACE;
    if (isCaretAt(selection, 0)) {
        return {text: digit(0) + digit(2) + digit(3), caret: 1};
    }
    if (isCaretAt(selection, 1)) {
        return isDeletion ? {text: `0${digit(0)}${digit(1)}`, caret: 0} : {text: digit(0) + digit(1) + digit(3), caret: 2};
    }
    if (isCaretAt(selection, 2)) {
        return isDeletion ? {text: `${digit(0)}0${digit(1)}`, caret: 1} : {text: digit(0) + digit(1) + digit(2), caret: 3};
    }
    const firstThree = typed.slice(0, 3);
    if (isSelected(selection, 0)) {
        return {text: firstThree.padStart(3, '0'), caret: typed.length === 1 ? 0 : 1};
    }
    if (isSelected(selection, 1)) {
        return {text: firstThree.padStart(3, '0'), caret: typed.length === 1 ? 1 : 2};
    }
    if (isSelected(selection, 2)) {
        return {text: firstThree.padEnd(3, '0'), caret: typed.length === 2 ? 2 : 3};
    }
    return {text: firstThree.padEnd(3, '0'), caret: Math.min(typed.length, 3)};
}

/** What a field becomes when its text changes. Nothing when the new text is refused. */
export function changeField(field: Field, state: FieldState, newText: string, lastKey: string, isLongClock = false): FieldChange | undefined {
    const typed = newText.replaceAll(' ', '0');
    if (!typed) {
        return {text: '0'.repeat(getWidth(field)), caret: 0};
    }
    // Refused before any rule looks at positions, since those rules expect digits only.
    if (/\D/.test(typed)) {
        return undefined;
    }
    if (field === 'millisecond') {
        return typeMilliseconds(typed, state, lastKey);
    }
    const clock = isLongClock ? LONG_CLOCK : SHORT_CLOCK;
    const highest = field === 'hour' ? clock : MINUTES;
    const {text, caret} = typeTwoDigits(typed, highest, state, lastKey);
    const value = Number(text);
    // A value that is too high keeps the old digits but still moves the caret, as when 25 is typed
    // over 20.
    if (value > (highest === SHORT_CLOCK ? LAST_HOUR : Number(highest))) {
        return {text: state.text, caret};
    }
    // Hours of the long clock are afternoon hours of the short one, and its 24 is midnight.
    return highest === SHORT_CLOCK && value > 12 ? {text: String(value - 12).padStart(2, '0'), caret, isPM: value < LAST_HOUR} : {text, caret};
}

/** Sets the selected digits, or the one before the caret, to zero. */
export function clearDigits({text, selection: {start, end}}: FieldState): FieldChange {
    // At position 0 there is no digit before the caret, so nothing is cleared.
    const from = start === end ? Math.max(0, start - 1) : start;
    return {text: text.slice(0, from) + '0'.repeat(end - from) + text.slice(end), caret: from};
}

/** The text that a key of the number pad makes of a field, before the rules above. */
export function insertDigits({text, selection: {start, end}}: FieldState, digits: string): string {
    // The result may be longer than the field, just like the text of an input: 1 before 09 gives
    // 109, which `changeField` then cuts to size.
    return text.slice(0, start) + digits + text.slice(end);
}
