/**
 * The phones' script engine knows no plural rules and cannot join lists. What fills the gap knows the languages that it was told of, and is
 * told of one when it is first spoken. A new language needs a line in both tables.
 */
const PLURALS: Readonly<Record<string, () => void>> = {
    de: () => require('@formatjs/intl-pluralrules/locale-data/de.js'),
    en: () => require('@formatjs/intl-pluralrules/locale-data/en.js'),
    es: () => require('@formatjs/intl-pluralrules/locale-data/es.js'),
    fr: () => require('@formatjs/intl-pluralrules/locale-data/fr.js'),
    it: () => require('@formatjs/intl-pluralrules/locale-data/it.js'),
    ja: () => require('@formatjs/intl-pluralrules/locale-data/ja.js'),
    nl: () => require('@formatjs/intl-pluralrules/locale-data/nl.js'),
    pl: () => require('@formatjs/intl-pluralrules/locale-data/pl.js'),
    pt: () => require('@formatjs/intl-pluralrules/locale-data/pt.js'),
    zh: () => require('@formatjs/intl-pluralrules/locale-data/zh.js'),
};

const LISTS: Readonly<Record<string, () => void>> = {
    de: () => require('@formatjs/intl-listformat/locale-data/de.js'),
    en: () => require('@formatjs/intl-listformat/locale-data/en.js'),
    es: () => require('@formatjs/intl-listformat/locale-data/es.js'),
    fr: () => require('@formatjs/intl-listformat/locale-data/fr.js'),
    it: () => require('@formatjs/intl-listformat/locale-data/it.js'),
    ja: () => require('@formatjs/intl-listformat/locale-data/ja.js'),
    nl: () => require('@formatjs/intl-listformat/locale-data/nl.js'),
    pl: () => require('@formatjs/intl-listformat/locale-data/pl.js'),
    pt: () => require('@formatjs/intl-listformat/locale-data/pt.js'),
    zh: () => require('@formatjs/intl-listformat/locale-data/zh.js'),
};

/** The usual way to match a locale needs Intl.Locale, which that engine lacks too. */
const MATCHING = {localeMatcher: 'lookup'} as const;

const languageOf = (locale: string) => locale.split('-')[0] ?? locale;

export function createPluralRules(locale: string, type: Intl.PluralRuleType = 'cardinal'): Intl.PluralRules {
    require('@formatjs/intl-pluralrules/polyfill-force.js');
    PLURALS[languageOf(locale)]?.();
    return new Intl.PluralRules(locale, {...MATCHING, type});
}

export function createListFormat(locale: string): Intl.ListFormat {
    require('@formatjs/intl-listformat/polyfill-force.js');
    LISTS[languageOf(locale)]?.();
    return new Intl.ListFormat(locale, {...MATCHING, style: 'long', type: 'conjunction'});
}
