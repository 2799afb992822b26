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
    [CONST.LOCALES.DE]: async () => {
        const [{de: table}, {de: dates}, {currencies}] = await Promise.all([import('./de'), import('date-fns/locale/de'), import('./de/currencies.generated')]);
        return {table, dates, currencies};
    },
    [CONST.LOCALES.ES]: async () => {
        const [{es: table}, {es: dates}, {currencies}] = await Promise.all([import('./es'), import('date-fns/locale/es'), import('./es/currencies.generated')]);
        return {table, dates, currencies};
    },
    [CONST.LOCALES.FR]: async () => {
        const [{fr: table}, {fr: dates}, {currencies}] = await Promise.all([import('./fr'), import('date-fns/locale/fr'), import('./fr/currencies.generated')]);
        return {table, dates, currencies};
    },
    [CONST.LOCALES.IT]: async () => {
        const [{it: table}, {it: dates}, {currencies}] = await Promise.all([import('./it'), import('date-fns/locale/it'), import('./it/currencies.generated')]);
        return {table, dates, currencies};
    },
    [CONST.LOCALES.JA]: async () => {
        const [{ja: table}, {ja: dates}, {currencies}] = await Promise.all([import('./ja'), import('date-fns/locale/ja'), import('./ja/currencies.generated')]);
        return {table, dates, currencies};
    },
    [CONST.LOCALES.NL]: async () => {
        const [{nl: table}, {nl: dates}, {currencies}] = await Promise.all([import('./nl'), import('date-fns/locale/nl'), import('./nl/currencies.generated')]);
        return {table, dates, currencies};
    },
    [CONST.LOCALES.PL]: async () => {
        const [{pl: table}, {pl: dates}, {currencies}] = await Promise.all([import('./pl'), import('date-fns/locale/pl'), import('./pl/currencies.generated')]);
        return {table, dates, currencies};
    },
    [CONST.LOCALES.PT_BR]: async () => {
        const [{ptBR: table}, {ptBR: dates}, {currencies}] = await Promise.all([
            import('./pt-BR'),
            import('date-fns/locale/pt-BR'),
            import('./pt-BR/currencies.generated'),
        ]);
        return {table, dates, currencies};
    },
    [CONST.LOCALES.ZH_HANS]: async () => {
        const [{zhHans: table}, {zhCN: dates}, {currencies}] = await Promise.all([
            import('./zh-hans'),
            import('date-fns/locale/zh-CN'),
            import('./zh-hans/currencies.generated'),
        ]);
        return {table, dates, currencies};
    },
};
