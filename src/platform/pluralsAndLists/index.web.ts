export function createPluralRules(locale: string, type: Intl.PluralRuleType = 'cardinal'): Intl.PluralRules {
    return new Intl.PluralRules(locale, {type});
}

export function createListFormat(locale: string): Intl.ListFormat {
    return new Intl.ListFormat(locale, {style: 'long', type: 'conjunction'});
}
