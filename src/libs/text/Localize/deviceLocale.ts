import {CONST} from '@/CONST';
import {isAvailableLocale} from '@/languages';
import {getDeviceLanguageTags} from '@/platform/deviceLocale';
import type {Locale} from '@/types';

const languageOf = (tag: string) => tag.split('-')[0]?.toLowerCase();

/** Readers of traditional characters are better served by the next language of their list. */
const isTraditionalChinese = (tag: string) => /^zh\b.*-(hant|tw|hk|mo)\b/i.test(tag);

function findLocale(tag: string): Locale | undefined {
    const hasSameLanguage = (locale: Locale) => languageOf(locale) === languageOf(tag) && isAvailableLocale(locale);
    return isTraditionalChinese(tag) ? undefined : Object.values(CONST.LOCALES).find(hasSameLanguage);
}

/** The language of the app that suits the device's settings best. */
export function getDevicePreferredLocale(): Locale {
    for (const tag of getDeviceLanguageTags()) {
        const locale = findLocale(tag);
        if (locale) {
            return locale;
        }
    }
    return CONST.LOCALES.DEFAULT;
}
