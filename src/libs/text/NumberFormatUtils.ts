import {CONST} from '@/CONST';
import {memoize} from '@/libs/base/memoize';
import type {Locale} from '@/types';

/** Making a formatter is slow. A screen rarely needs more kinds than these at once: its currencies, with and without decimals. */
const MAX_KEPT_FORMATTERS = 10;

const getFormatter = memoize((locale: Locale = CONST.LOCALES.DEFAULT, options?: Intl.NumberFormatOptions) => new Intl.NumberFormat(locale, options), {
    maxSize: MAX_KEPT_FORMATTERS,
    monitoringName: 'NumberFormatUtils',
});

export type NumberPart = {type: string; value: string};

const isDigit = (character: string | undefined) => character !== undefined && /\p{Nd}/u.test(character);

/** The phone's engine may only give whole texts. Their parts are told by what stands between the digits. */
function splitIntoParts(text: string, hasFraction: boolean): NumberPart[] {
    const characters = [...text];
    const separators = characters.flatMap((character, index) =>
        !isDigit(character) && isDigit(characters[index - 1]) && isDigit(characters[index + 1]) ? [index] : [],
    );
    const decimalAt = hasFraction ? separators.at(-1) : undefined;
    return characters.map((value, index): NumberPart => {
        if (isDigit(value)) {
            return {type: decimalAt !== undefined && index > decimalAt ? 'fraction' : 'integer', value};
        }
        if (separators.includes(index)) {
            return {type: index === decimalAt ? 'decimal' : 'group', value};
        }
        return {type: /[-−]/.test(value) ? 'minusSign' : 'literal', value};
    });
}

/** A number as the locale writes it. */
export function format(locale: Locale | undefined, number: number, options?: Intl.NumberFormatOptions): string {
    return getFormatter(locale, options).format(number);
}

/** A number in typed parts: integer, group, decimal, fraction, minusSign and others. */
export function formatToParts(locale: Locale | undefined, number: number, options?: Intl.NumberFormatOptions): NumberPart[] {
    const formatter = getFormatter(locale, options);
    const text = formatter.format(number);
    const parts = formatter.formatToParts?.(number) ?? [];
    // Some phones have the function but answer with the bare number in one part.
    const areComplete = parts.map(({value}) => value).join('') === text;
    return areComplete ? parts : splitIntoParts(text, !Number.isInteger(number));
}
