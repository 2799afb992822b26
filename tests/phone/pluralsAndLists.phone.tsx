/*
 * Compares how a phone joins lists and picks plural forms with a table for the app's languages,
 * and then checks that the rules of a language are loaded on first use.
 */
import {CONST} from '@/CONST';
import {createListFormat, createPluralRules} from '@/platform/pluralsAndLists';

/**
 * Chosen to tell languages apart: French has "one" for 0 too, and Polish has "few" for 2 and 22
 * but "many" for 0 and 5.
 */
const COUNTS = [0, 1, 2, 5, 22];
const ONE_OR_OTHER = 'other one other other other';
const NO_PLURAL = 'other other other other other';

const CASES = {
    [CONST.LOCALES.EN]: ['Ana, Bo, and Isa', ONE_OR_OTHER],
    [CONST.LOCALES.ES]: ['Ana, Bo e Isa', ONE_OR_OTHER],
    [CONST.LOCALES.DE]: ['Ana, Bo und Isa', ONE_OR_OTHER],
    [CONST.LOCALES.FR]: ['Ana, Bo et Isa', 'one one other other other'],
    [CONST.LOCALES.IT]: ['Ana, Bo e Isa', ONE_OR_OTHER],
    [CONST.LOCALES.JA]: ['Ana、Bo、Isa', NO_PLURAL],
    [CONST.LOCALES.NL]: ['Ana, Bo en Isa', ONE_OR_OTHER],
    [CONST.LOCALES.PL]: ['Ana, Bo i Isa', 'many one few many few'],
    [CONST.LOCALES.PT_BR]: ['Ana, Bo e Isa', 'one one other other other'],
    [CONST.LOCALES.ZH_HANS]: ['Ana、Bo和Isa', NO_PLURAL],
};

// A language without a row in the table fails, as its result is compared with undefined.
test.each([...new Set(Object.values(CONST.LOCALES))])('a phone joins lists and chooses plurals in %s', (locale) => {
    const rules = createPluralRules(locale);
    expect([createListFormat(locale).format(['Ana', 'Bo', 'Isa']), COUNTS.map((count) => rules.select(count)).join(' ')]).toEqual(CASES[locale]);
});

test('a phone learns the rules of a language when it is first spoken', () => {
    // The tests above have already used the other languages, so this one needs a fresh copy of the
    // module.
    jest.isolateModules(() => {
        const {createListFormat: joinLists, createPluralRules: choosePlurals} =
            require('@/platform/pluralsAndLists') as typeof import('@/platform/pluralsAndLists');
        const listKnown = () => [Intl.PluralRules, Intl.ListFormat].map((format) => Object.keys(Reflect.get(format, 'localeData')));
        choosePlurals('en');
        joinLists('en');
        // The plural rules come first and the list formats second, each with two keys per
        // language.
        expect(listKnown().flat()).toEqual(['en', 'en-US', 'en', 'en-US']);

        choosePlurals('ja');
        joinLists('ja');
        expect(listKnown().flat()).toEqual(['en', 'en-US', 'ja', 'ja-JP', 'en', 'en-US', 'ja', 'ja-JP']);
    });
});
