/*
 * Checks how the language store loads, switches and falls back, with tables that arrive only when
 * a test calls `arrive`. Each test builds the app anew with `startApp`, starts a load, lets the
 * table come or fail, and then awaits the load. The order matters: awaiting a load before its
 * table was let in would never end.
 */
import type {Locale as DateLocale, format} from 'date-fns';
import {de} from 'date-fns/locale/de';
import {enUS} from 'date-fns/locale/en-US';
import {en} from './en';
import type {Language} from './languages';

type Arrive = (error?: Error) => void;
/**
 * Holds the latest request for each locale. It is not emptied between tests; a new load replaces
 * the entry.
 */
const arrivals = new Map<string, Arrive>();

/** Lets a language's table come, or fail to. */
function arrive(locale: string, error?: Error) {
    // Does nothing for a locale that nobody has asked for yet, so the load must have begun before.
    arrivals.get(locale)?.(error);
}

/** A language whose table comes only when a test says so. */
const lateLanguage = (locale: string, dates: DateLocale) => () =>
    new Promise<Language>((resolve, reject) => {
        // Only this one text names its locale, which shows the table an answer came from.
        const table = {...en, common: {...en.common, yes: `yes in ${locale}`}};
        arrivals.set(locale, (error) => (error ? reject(error) : resolve({table, dates})));
    });

/** The store of a new start of the app, with what screens are told about loading. */
function startApp() {
    jest.resetModules();
    // Modules keep their state for as long as the process runs, so each test takes new ones.
    const {LANGUAGES} = require('./languages') as typeof import('./languages');
    // Changes the same object that the store below imports, since both are required after the
    // reset. `pl` stands for a language without a table.
    Object.assign(LANGUAGES, {en: lateLanguage('en', enUS), de: lateLanguage('de', de), es: lateLanguage('es', enUS), pl: undefined});
    const {IntlStore} = require('./IntlStore') as typeof import('./IntlStore');
    // Required after the reset too: the store sets the default locale in this new instance, and
    // one imported at the top would not see it.
    const dates = require('date-fns') as {format: typeof format};
    const {Korund} = require('@/korund') as typeof import('@/korund');
    const {KORUNDKEYS} = require('@/KORUNDKEYS') as typeof import('@/KORUNDKEYS');
    Korund.init({keys: KORUNDKEYS});
    const isLoading = () =>
        new Promise((resolve) => {
            // Disconnecting waits for a timer because the callback might run before `connection`
            // is assigned. Only the first value counts, as a promise resolves once.
            const connection = Korund.connect({
                key: KORUNDKEYS.ARE_TRANSLATIONS_LOADING,
                callback: (areLoading) => {
                    resolve(areLoading);
                    setTimeout(() => Korund.disconnect(connection), 0);
                },
            });
        });
    // Months count from 0, so 4 is May, whose name differs between English and German.
    return {IntlStore, isLoading, nameMonth: () => dates.format(new Date(2026, 4, 1), 'MMMM')};
}

async function startIn(locale: 'en' | 'de') {
    const app = startApp();
    // `load` asks for the table before it first pauses, so `arrive` on the next line already finds
    // the request.
    const loading = app.IntlStore.load(locale);
    arrive(locale);
    await loading;
    return app;
}

describe('IntlStore', () => {
    it('has no texts until the first table has arrived', async () => {
        const {IntlStore, isLoading} = startApp();
        const loading = IntlStore.load('en');
        expect(IntlStore.getCurrentLocale()).toBeUndefined();
        expect(IntlStore.get('common.yes')).toBeUndefined();
        expect(await isLoading()).toBe(true);

        arrive('en');
        await loading;
        expect(IntlStore.getCurrentLocale()).toBe('en');
        expect(IntlStore.get('common.yes')).toBe('yes in en');
        expect(await isLoading()).toBe(false);
    });

    it('answers for a language that is not loaded from the current one', async () => {
        const {IntlStore} = await startIn('en');
        expect(IntlStore.get('common.yes', 'de')).toBe('yes in en');
        // The fallback concerns the language, not the key: a key that the loaded table lacks gives
        // nothing.
        expect(IntlStore.get('common.missing', 'en')).toBeUndefined();
    });

    it('switches texts and dates together and tells its listeners', async () => {
        const {IntlStore, nameMonth} = await startIn('en');
        expect(nameMonth()).toBe('May');
        const listener = jest.fn();
        const stopListening = IntlStore.subscribe(listener);
        const loading = IntlStore.load('de');
        expect(listener).not.toHaveBeenCalled();

        arrive('de');
        await loading;
        expect(listener).toHaveBeenCalledTimes(1);
        expect(IntlStore.get('common.yes')).toBe('yes in de');
        expect(nameMonth()).toBe('Mai');
        stopListening();
    });

    it.each([
        ['the tables come in the order of the choices', ['de', 'es']],
        ['the first choice comes last', ['es', 'de']],
    ])('lets the last choice win when %s', async (_case, order) => {
        const {IntlStore, isLoading} = await startIn('en');
        const loadings = [IntlStore.load('de'), IntlStore.load('es')];
        for (const locale of order) {
            arrive(locale);
            // Lets the store finish with one table before the next arrives. Otherwise both orders
            // could look alike.
            await new Promise((resolve) => setTimeout(resolve, 0));
        }
        await Promise.all(loadings);
        // When `es` comes first it becomes current. `de` then finds that a later choice was made
        // and returns without switching.
        expect(IntlStore.getCurrentLocale()).toBe('es');
        expect(await isLoading()).toBe(false);
    });

    it('stays when somebody goes back to the current language before the other has come', async () => {
        const {IntlStore, isLoading} = await startIn('en');
        const loading = IntlStore.load('de');
        // Needs no table, yet counts as a newer choice and takes the loading flag back, so the
        // German table that comes later changes nothing.
        await IntlStore.load('en');
        expect(await isLoading()).toBe(false);

        arrive('de');
        await loading;
        expect(IntlStore.getCurrentLocale()).toBe('en');
        expect(await isLoading()).toBe(false);
    });

    it('keeps its language when another cannot be loaded, and says why', async () => {
        const {IntlStore, isLoading} = await startIn('en');
        const loading = IntlStore.load('de');
        arrive('de', new Error('offline'));
        // A failed load resolves with the error instead of rejecting, so callers have to look at
        // the result.
        expect((await loading)?.message).toBe('offline');
        expect(IntlStore.getCurrentLocale()).toBe('en');
        expect(await isLoading()).toBe(false);
        // No `arrive` is needed, since the load fails before any table is asked for.
        expect((await IntlStore.load('pl'))?.message).toContain('pl');
    });

    it('starts in English when the first language cannot be loaded', async () => {
        const {IntlStore, isLoading} = startApp();
        const loading = IntlStore.load('de');
        arrive('de', new Error('offline'));
        // The English load begins only after the German failure has been handled. Without this
        // pause `arrive('en')` would come too early, and the load would never end.
        await new Promise((resolve) => setTimeout(resolve, 0));
        arrive('en');
        await loading;
        expect(IntlStore.getCurrentLocale()).toBe('en');
        expect(await isLoading()).toBe(false);
    });
});
