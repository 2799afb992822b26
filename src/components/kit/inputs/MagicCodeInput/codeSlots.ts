import {CONST} from '@/CONST';
import {clamp} from '@/common/NumberUtils';
import {isNumeric} from '@/libs/text/ValidationUtils';

// A code has one character for each slot: a digit, or the character that keeps the place of a missing one.

const EMPTY = CONST.MAGIC_CODE_EMPTY_CHAR;

export function getInputPlaceholderSlots(length: number): number[] {
    return Array.from({length}, (_, index) => index);
}

export function decomposeString(value: string, length: number): string[] {
    return getInputPlaceholderSlots(length).map((index) => {
        const character = value[index] ?? '';
        return isNumeric(character) ? character : EMPTY;
    });
}

export function composeToString(slots: ReadonlyArray<string | undefined>): string {
    return slots.map((slot) => slot || EMPTY).join('');
}

export function isComplete(value: string, length: number): boolean {
    return decomposeString(value, length).every(isNumeric);
}

/** The slot to which a tap leads. Among empty ones that is the first: a code that began at another would have no room for its end. */
export function findTappedSlot(value: string, length: number, slot: number): number {
    const slots = decomposeString(value, length);
    const tapped = clamp(slot, 0, length - 1);
    return isNumeric(slots[tapped] ?? EMPTY) ? tapped : slots.indexOf(EMPTY);
}

/** The code, and the slot that is selected next. */
export type CodeChange = {value: string; slot: number};

/**
 * Writes typed, pasted or auto-filled digits into the code, from a slot on.
 *
 * The hidden field is emptied after each digit, but somebody who types fast gets the next one in before that has happened. So when the
 * text only grew by its last character, the rest of it has been written already.
 */
export function enterDigits(value: string, length: number, slot: number, text: string, lastText: string | undefined): CodeChange | undefined {
    if (!isNumeric(text)) {
        return undefined;
    }
    const hasGrownByOne = lastText !== undefined && text.length === lastText.length + 1 && text.startsWith(lastText);
    const digits = (hasGrownByOne ? text.slice(-1) : text).slice(0, length - slot);
    const slots = decomposeString(value, length);
    slots.splice(slot, digits.length, ...digits);
    return {value: composeToString(slots), slot: Math.min(slot + digits.length, length - 1)};
}

/** Backspace on the selected slot: takes its digit and stays, or takes the digit before it and goes there. */
export function deleteDigit(value: string, length: number, slot: number | undefined): CodeChange {
    const slots = decomposeString(value, length);
    if (slot !== undefined && slots[slot] !== EMPTY) {
        slots[slot] = EMPTY;
        return {value: composeToString(slots), slot};
    }
    const before = Math.max((slot ?? 0) - 1, 0);
    if (slot) {
        slots[before] = EMPTY;
    }
    return {value: composeToString(slots), slot: before};
}

/** Deletes by the number pad on the screen, where no slot is selected: cuts the code at its last digit. */
export function cutLastDigit(value: string, length: number, slot: number): CodeChange {
    const target = decomposeString(value, length)[slot] === EMPTY ? Math.max(slot - 1, 0) : slot;
    return {value: value.slice(0, target), slot: target};
}
