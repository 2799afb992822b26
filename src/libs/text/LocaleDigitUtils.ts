import {CONST} from '@/CONST';
import {IntlStore, type PlainTranslationKey, type TranslationKey} from '@/languages';
import {memoize} from '@/libs/base/memoize';
import {translate} from '@/libs/text/Localize';
import {format, formatToParts} from '@/libs/text/NumberFormatUtils';
import {createPluralRules} from '@/platform/pluralsAndLists';
import type {Locale} from '@/types';

const ASCII_SYMBOLS = ['0', '1', '2', '3', '4', '5', '6', '7', '8', '9', '.', '-', ','] as const;
const DIGIT_COUNT = 10;

/** Has every part that a number can have: a sign, groups and a fraction. */
const SAMPLE_NUMBER = -1000000.5;

/** The locale's symbols in the order of the ASCII ones. */
const getLocaleDigits = memoize(
    (locale: Locale): readonly string[] => {
        const parts = formatToParts(locale, SAMPLE_NUMBER);
        const partOf = (type: string, otherwise: string) => parts.find((part) => part.type === type)?.value ?? otherwise;
        const digits = ASCII_SYMBOLS.slice(0, DIGIT_COUNT).map((digit) => format(locale, Number(digit)));
        return [...digits, partOf('decimal', '.'), partOf('minusSign', '-'), partOf('group', ',')];
    },
    {monitoringName: 'getLocaleDigits'},
);

function swapSymbol(symbol: string, from: readonly string[], to: readonly string[]): string {
    const index = from.indexOf(symbol);
    if (index < 0) {
        throw new Error(`"${symbol}" must be in ${JSON.stringify(from)}`);
    }
    return to[index] ?? '';
}

/** A digit, ".", "-" or "," as the locale writes it. Throws for any other character. */
export function toLocaleDigit(locale: Locale, digit: string): string {
    return swapSymbol(digit, ASCII_SYMBOLS, getLocaleDigits(locale));
}

/** A digit or sign of the locale as plain ASCII. Throws for any other character. */
export function fromLocaleDigit(locale: Locale, localeDigit: string): string {
    return swapSymbol(localeDigit, getLocaleDigits(locale), ASCII_SYMBOLS);
}

/** A stored number or percentage as the user writes it: "19.5%" is "19,5%" in German. */
export function toLocaleDecimal(value: string): string {
    return value.replace('.', toLocaleDigit(IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT, '.'));
}

const ORDINAL_WORDS = {
    1: 'workflowsPage.frequencies.ordinals.1',
    2: 'workflowsPage.frequencies.ordinals.2',
    3: 'workflowsPage.frequencies.ordinals.3',
    4: 'workflowsPage.frequencies.ordinals.4',
    5: 'workflowsPage.frequencies.ordinals.5',
    6: 'workflowsPage.frequencies.ordinals.6',
    7: 'workflowsPage.frequencies.ordinals.7',
    8: 'workflowsPage.frequencies.ordinals.8',
    9: 'workflowsPage.frequencies.ordinals.9',
    10: 'workflowsPage.frequencies.ordinals.10',
} as const satisfies Record<number, TranslationKey>;

const isNumberWithWord = (number: number): number is keyof typeof ORDINAL_WORDS => number in ORDINAL_WORDS;

const ORDINAL_SUFFIXES: Partial<Record<Intl.LDMLPluralRule, PlainTranslationKey>> = {
    one: 'workflowsPage.frequencies.ordinals.one',
    two: 'workflowsPage.frequencies.ordinals.two',
    few: 'workflowsPage.frequencies.ordinals.few',
};

const getOrdinalRules = memoize((locale: Locale) => createPluralRules(locale, 'ordinal'));

/** "3rd", or "third" with words, which there are up to ten. Each language's table holds its own endings. */
export function toLocaleOrdinal(locale: Locale, number: number, shouldReturnWords = false): string {
    if (shouldReturnWords && isNumberWithWord(number)) {
        return translate(locale, ORDINAL_WORDS[number]);
    }
    return `${number}${translate(locale, ORDINAL_SUFFIXES[getOrdinalRules(locale).select(number)] ?? 'workflowsPage.frequencies.ordinals.other')}`;
}
