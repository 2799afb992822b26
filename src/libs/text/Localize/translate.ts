import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore, type PlainTranslationKey, type PluralForms, type TranslationArguments, type TranslationKey} from '@/languages';
import {Log} from '@/libs/base/Log';
import {memoize} from '@/libs/base/memoize';
import {createPluralRules} from '@/platform/pluralsAndLists';
import type {Locale} from '@/types';

const getPluralRules = memoize(createPluralRules);

function getCount(key: string, parameters: unknown): number {
    const count = typeof parameters === 'object' && parameters && 'count' in parameters ? parameters.count : undefined;
    if (typeof count !== 'number') {
        throw new Error(`Invalid plural form for '${key}'`);
    }
    return count;
}

function choosePluralForm(forms: PluralForms, locale: Locale, count: number): string {
    const form = forms[getPluralRules(locale).select(count)] || forms.other;
    return typeof form === 'string' ? form : form(count);
}

// No answer is remembered: a text is one look into a map away, and a memory would keep texts of the language before.
function findPhrase(locale: Locale, key: string, parameters: readonly unknown[]): string | undefined {
    const leaf = IntlStore.get(key, locale);
    if (!leaf) {
        return undefined;
    }
    if (typeof leaf === 'string') {
        return leaf;
    }
    // The types of `translate` have checked the parameters against the key.
    const phrase = (leaf as (...values: readonly unknown[]) => string | PluralForms)(...parameters);
    return typeof phrase === 'string' ? phrase : choosePluralForm(phrase, locale, getCount(key, parameters[0]));
}

/** The text of a key in a language. Before any language is loaded it is the key itself. */
export function translate<Key extends TranslationKey>(locale: Locale | undefined, key: Key, ...parameters: TranslationArguments<Key>): string {
    if (!locale) {
        return key;
    }
    const phrase = findPhrase(locale, key, parameters);
    if (phrase !== undefined) {
        return phrase;
    }
    const message = `${key} was not found in the ${locale} locale`;
    if (!CONFIG.IS_IN_PRODUCTION && !CONFIG.IS_IN_STAGING) {
        throw new Error(message);
    }
    Log.alert(message);
    return Korund.getSetting(KORUNDKEYS.SESSION)?.email?.includes(CONST.EMAIL.LEDGERRA_EMAIL_DOMAIN) ? CONST.MISSING_TRANSLATION : key;
}

/** The text of a key in the language that the app speaks now. Screens take `translate` from `useLocalize`, which redraws them after a switch. */
export function translateLocal<Key extends TranslationKey>(key: Key, ...parameters: TranslationArguments<Key>): string {
    return translate(IntlStore.getCurrentLocale(), key, ...parameters);
}

/**
 * Tells a key from other text, for what was stored as a key and is shown later (errors of records), and for keys made from data:
 * `const key = \`allCountries.\${code}\`; const name = isPlainTranslationKey(key) ? translate(key) : code;`
 */
export function isPlainTranslationKey(text: string): text is PlainTranslationKey {
    return typeof IntlStore.get(text) === 'string';
}
