// The phones' script engine knows no plural rules and cannot join lists. A new language needs a line for each.

/** The usual way to match a locale needs Intl.Locale, which that engine lacks too. */
const MATCHING = {localeMatcher: 'lookup'} as const;

function polyfillListFormat(): void {
    require('@formatjs/intl-listformat/polyfill-force.js');
    require('@formatjs/intl-listformat/locale-data/de.js');
    require('@formatjs/intl-listformat/locale-data/en.js');
    require('@formatjs/intl-listformat/locale-data/es.js');
    require('@formatjs/intl-listformat/locale-data/fr.js');
    require('@formatjs/intl-listformat/locale-data/it.js');
    require('@formatjs/intl-listformat/locale-data/ja.js');
    require('@formatjs/intl-listformat/locale-data/nl.js');
    require('@formatjs/intl-listformat/locale-data/pl.js');
    require('@formatjs/intl-listformat/locale-data/pt.js');
    require('@formatjs/intl-listformat/locale-data/zh.js');
}

function polyfillPluralRules(): void {
    require('@formatjs/intl-pluralrules/polyfill-force.js');
    require('@formatjs/intl-pluralrules/locale-data/de.js');
    require('@formatjs/intl-pluralrules/locale-data/en.js');
    require('@formatjs/intl-pluralrules/locale-data/es.js');
    require('@formatjs/intl-pluralrules/locale-data/fr.js');
    require('@formatjs/intl-pluralrules/locale-data/it.js');
    require('@formatjs/intl-pluralrules/locale-data/ja.js');
    require('@formatjs/intl-pluralrules/locale-data/nl.js');
    require('@formatjs/intl-pluralrules/locale-data/pl.js');
    require('@formatjs/intl-pluralrules/locale-data/pt.js');
    require('@formatjs/intl-pluralrules/locale-data/zh.js');
}

export function createPluralRules(locale: string, type: Intl.PluralRuleType = 'cardinal'): Intl.PluralRules {
    polyfillPluralRules();
    return new Intl.PluralRules(locale, {...MATCHING, type});
}

export function createListFormat(locale: string): Intl.ListFormat {
    polyfillListFormat();
    return new Intl.ListFormat(locale, {...MATCHING, style: 'long', type: 'conjunction'});
}
