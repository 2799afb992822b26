import {
    addLeadingZero,
    handleNegativeAmountFlipping,
    replaceCommasWithPeriod,
    stripCommaFromAmount,
    stripSpacesFromAmount,
    validateAmount,
} from '@/libs/text/MoneyRequestAmountUtils';

export type NumberRules = {
    decimals: number;
    maxLength: number;
    allowFlippingAmount: boolean;
    toggleNegative?: () => void;
};

export type Selection = {start: number; end: number};

/** The form in which a text is kept, or nothing when it is no number that fits. */
function check(text: string, {decimals, maxLength}: NumberRules): string | undefined {
    return validateAmount(text, decimals, maxLength) ? stripCommaFromAmount(text) : undefined;
}

/** Takes what was typed or pasted: beside a period commas only group the digits, alone they are the decimal mark. */
export function normalizeTypedNumber(typedText: string, rules: NumberRules): string | undefined {
    const text = stripSpacesFromAmount(typedText);
    const withPeriod = text.includes('.') ? stripCommaFromAmount(text) : replaceCommasWithPeriod(text);
    return check(handleNegativeAmountFlipping(withPeriod, rules.allowFlippingAmount, rules.toggleNegative), rules);
}

/**
 * Takes the new text of a field that showed `shownText`. A mark at the start gets its zero, or ".50" would end as 50. A second mark is not
 * taken, or in a field that shows a comma "1,5" and a period would become 15.
 */
export function normalizeFieldText(newText: string, shownText: string, rules: NumberRules): string | undefined {
    const countMarks = (text: string) => text.replace(/[^.,]/g, '').length;
    if (newText.length === shownText.length + 1 && countMarks(shownText) === 1 && countMarks(newText) === 2) {
        return undefined;
    }
    return normalizeTypedNumber(
        newText.replace(/^(\s*-?)(?=[.,])/, (sign) => `${sign}0`),
        rules,
    );
}

/** Longer than any number that somebody types. */
const ANY_LENGTH = 100;

/** Whether a text that was not taken is a number all the same, only with too many digits before its mark. */
export function hasTooManyDigits(text: string, {decimals, maxLength}: NumberRules): boolean {
    const [whole = ''] = normalizeTypedNumber(text, {decimals, maxLength: ANY_LENGTH, allowFlippingAmount: false})?.split('.') ?? [];
    return whole.length > maxLength;
}

/** Takes what the keys of the number pad make: here a comma is always the decimal mark. */
export function normalizePadNumber(padText: string, rules: NumberRules): string | undefined {
    const text = replaceCommasWithPeriod(stripSpacesFromAmount(padText));
    return check(addLeadingZero(handleNegativeAmountFlipping(text, rules.allowFlippingAmount, rules.toggleNegative)), rules);
}

/** The text after a key of the pad, or nothing when the key does nothing. */
export function applyPadKey(text: string, {start, end}: Selection, key: string): string | undefined {
    if (key !== '<' && key !== 'Backspace') {
        return addLeadingZero(text.slice(0, start) + key + text.slice(end));
    }
    const from = start === end ? start - 1 : start;
    return text === '' || from < 0 ? undefined : addLeadingZero(text.slice(0, from) + text.slice(end));
}

/** Keeps the caret behind what was typed, whatever became of it. */
export function getNewSelection({end}: Selection, previousLength: number, newLength: number): Selection {
    const caret = Math.max(0, Math.min(end + newLength - previousLength, newLength));
    return {start: caret, end: caret};
}
