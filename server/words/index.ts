import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Locale} from '@/types';
import type {RecordStore} from '../records/RecordStore';
import {de} from './de';
import {en, type Words} from './en';
import {es} from './es';
import {fr} from './fr';
import {it} from './it';
import {ja} from './ja';
import {nl} from './nl';
import {pl} from './pl';
import {ptBR} from './pt-BR';
import {zhHans} from './zh-hans';

export type {Words};

const WORDS: Readonly<Record<Locale, Words>> = {de, en, es, fr, it, ja, nl, pl, 'pt-BR': ptBR, 'zh-hans': zhHans};

/** The language that somebody has chosen in the app. */
export const getLocale = (store: RecordStore, accountID: number): Locale => store.getOwn(accountID, KORUNDKEYS.NVP_PREFERRED_LOCALE) ?? 'en';

/** What the server says to somebody, in their language. */
export const getWords = (store: RecordStore, accountID: number): Words => WORDS[getLocale(store, accountID)];

/** What the pages of outside systems say, in the first language that the browser asks for and somebody has translated them to. */
export function findWords(acceptLanguage = ''): {locale: Locale; words: Words} {
    const locales = Object.keys(WORDS) as Locale[];
    const asked = acceptLanguage.split(',').map((language) => language.trim().slice(0, 2).toLowerCase());
    const locale = asked.flatMap((language) => locales.find((known) => known.slice(0, 2) === language) ?? [])[0] ?? 'en';
    return {locale, words: WORDS[locale]};
}

/** A day such as "2026-12-28", as people write it. */
export const formatDay = (day: string, locale: Locale): string =>
    new Intl.DateTimeFormat(locale, {dateStyle: 'medium', timeZone: 'UTC'}).format(new Date(day.slice(0, 10)));
