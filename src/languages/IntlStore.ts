import {setDefaultOptions} from 'date-fns/setDefaultOptions';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, TrackedValue} from '@/korund';
import type {Locale} from '@/types';
import {findText} from './findText';
import {LANGUAGES, type Language} from './languages';
import type {TranslationLeaf} from './types';

/** `texts` holds what was looked up, by its full key. To put all of a table there would hold the start up. */
const loaded = new Map<Locale, Language & {texts: Map<string, TranslationLeaf | undefined>}>();
const listeners = new Set<() => void>();

/** Computations that write texts run again when it changes. */
const currentLocale = new TrackedValue<Locale | undefined>(undefined);
let isLoading = false;

/** Counts the choices of a language: only the last one may become current, whichever table arrives first. */
let lastChoice = 0;

/** Tells screens, through the store, that texts of another language are on their way. */
export function setAreTranslationsLoading(areLoading: boolean): void {
    isLoading = areLoading;
    Korund.set(KORUNDKEYS.ARE_TRANSLATIONS_LOADING, areLoading);
}

async function bringIn(locale: Locale): Promise<void> {
    if (loaded.has(locale)) {
        return;
    }
    const loadLanguage = LANGUAGES[locale];
    if (!loadLanguage) {
        throw new Error(`There is no table of texts for the ${locale} locale. Add it to src/languages/languages.ts.`);
    }
    loaded.set(locale, {...(await loadLanguage()), texts: new Map()});
}

function makeCurrent(locale: Locale): void {
    currentLocale.set(locale);
    setDefaultOptions({locale: loaded.get(locale)?.dates});
    for (const listener of listeners) {
        listener();
    }
}

/** Holds the texts of each language that was loaded, and knows which one the app speaks. */
export const IntlStore = {
    /** The language whose texts are shown. There is none until the first table has arrived. */
    getCurrentLocale: (): Locale | undefined => currentLocale.get(),

    /**
     * Brings in a language and switches to it. When several are asked for in a row, the last one wins. A language that cannot
     * be loaded leaves the app in the one it has; at the start it then speaks the default one.
     *
     * @returns the reason when the language could not be loaded
     */
    async load(locale: Locale): Promise<Error | undefined> {
        lastChoice += 1;
        const choice = lastChoice;
        if (locale === currentLocale.get()) {
            // An older choice may still be under way. It is out of date now and will not clear the flag itself.
            if (isLoading) {
                setAreTranslationsLoading(false);
            }
            return undefined;
        }

        setAreTranslationsLoading(true);
        let failure: Error | undefined;
        try {
            await bringIn(locale);
        } catch (error) {
            failure = error instanceof Error ? error : new Error(String(error));
        }
        if (choice !== lastChoice) {
            return failure;
        }
        if (failure && !currentLocale.get() && locale !== CONST.LOCALES.DEFAULT) {
            await IntlStore.load(CONST.LOCALES.DEFAULT);
            return failure;
        }
        if (!failure) {
            makeCurrent(locale);
        }
        setAreTranslationsLoading(false);
        return failure;
    },

    /** What the table of a language holds under a key. A language that is not loaded is answered from the current one. */
    get(key: string, locale?: Locale): TranslationLeaf | undefined {
        const tableLocale = locale && loaded.has(locale) ? locale : currentLocale.get();
        const language = tableLocale && loaded.get(tableLocale);
        if (!language) {
            return undefined;
        }
        const {table, texts} = language;
        if (!texts.has(key)) {
            texts.set(key, findText(table, key));
        }
        return texts.get(key);
    },

    /** What a currency is called in the current language. English has the server's names only. */
    getCurrencyName(code: string): string | undefined {
        const locale = currentLocale.get();
        return locale && loaded.get(locale)?.currencies?.[code];
    },

    /** Calls the listener after each switch. Returns what ends it. */
    subscribe(listener: () => void): () => void {
        listeners.add(listener);
        return () => {
            listeners.delete(listener);
        };
    },
};
