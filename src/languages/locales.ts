import {CONST} from '@/CONST';
import type {Locale} from '@/types';
import {LANGUAGES} from './languages';

/** Each language by its own name, so that everybody finds theirs in the picker. */
export const LOCALE_TO_LANGUAGE_STRING: Record<Locale, string> = {
    [CONST.LOCALES.EN]: 'English',
    [CONST.LOCALES.ES]: 'Español',
    [CONST.LOCALES.DE]: 'Deutsch',
    [CONST.LOCALES.FR]: 'Français',
    [CONST.LOCALES.IT]: 'Italiano',
    [CONST.LOCALES.JA]: '日本語',
    [CONST.LOCALES.NL]: 'Nederlands',
    [CONST.LOCALES.PL]: 'Polski',
    [CONST.LOCALES.PT_BR]: 'Português (BR)',
    [CONST.LOCALES.ZH_HANS]: '中文 (简体)',
};

/** True for languages that have a table of texts. */
export function isAvailableLocale(locale: Locale): boolean {
    return !!LANGUAGES[locale];
}

/** The languages that can be chosen, in the order of the pickers. */
export const SORTED_LOCALES: readonly Locale[] = [...new Set(Object.values(CONST.LOCALES))].filter(isAvailableLocale);

/** The languages with emoji names and keywords of their own. */
export const FULLY_SUPPORTED_LOCALES = [
    CONST.LOCALES.EN,
    CONST.LOCALES.ES,
    CONST.LOCALES.DE,
    CONST.LOCALES.FR,
    CONST.LOCALES.IT,
    CONST.LOCALES.JA,
    CONST.LOCALES.NL,
    CONST.LOCALES.PL,
    CONST.LOCALES.PT_BR,
    CONST.LOCALES.ZH_HANS,
] as const;

export type FullySupportedLocale = (typeof FULLY_SUPPORTED_LOCALES)[number];

export function isFullySupportedLocale(locale: Locale): locale is FullySupportedLocale {
    return FULLY_SUPPORTED_LOCALES.some((supported) => supported === locale);
}
