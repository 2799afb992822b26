export function createPluralRules(locale: string): Intl.PluralRules {
    return new Intl.PluralRules(locale);
}

export function createListFormat(locale: string): Intl.ListFormat {
    return new Intl.ListFormat(locale, {style: 'long', type: 'conjunction'});
}
