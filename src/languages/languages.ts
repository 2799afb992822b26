import type {Locale as DateLocale} from 'date-fns';
import {enUS} from 'date-fns/locale/en-US';
import {CONST} from '@/CONST';
import type {Locale} from '@/types';
import {en} from './en';
import type {TranslationTable} from './types';

/** What one language brings along. */
export type Language = {
    table: TranslationTable;
    /** Month names, relative times and so on of the date library. */
    dates: DateLocale;
    /** The names of currencies by their codes. The server tells the English ones. */
    currencies?: Readonly<Record<string, string>>;
};

/**
 * The languages that the app speaks. Only these are offered by the pickers. English is part of the app itself, so that
 * it always starts. Every other one is loaded when somebody chooses it.
 */
export const LANGUAGES: Partial<Record<Locale, () => Promise<Language>>> = {
    [CONST.LOCALES.EN]: async () => ({table: en, dates: enUS}),
};
