/*
 * Runs the locale provider against the store, with the API mocked and small tables in place of the
 * real German and English ones. Starting the app means setting the browser's language, drawing a
 * greeting and waiting until things settle. The tests then compare the drawn text, the stored
 * choice, the document's language and the calls to the server. The store is cleared and English
 * loaded before each test, because both outlive a render.
 */
import {act, cleanup, render, screen, waitFor} from '@testing-library/react';
import {de} from 'date-fns/locale/de';
import {enUS} from 'date-fns/locale/en-US';
import {Text} from 'react-native';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {IntlStore} from '@/languages';
import {en} from '@/languages/en';
import {LANGUAGES} from '@/languages/languages';
import {setLocale} from '@/libs/actions/Locale';
import {Log} from '@/libs/base/Log';
import {write} from '@/libs/network/API';
import {suggestEmojis} from '@/libs/text/EmojiUtils';
import type {Locale} from '@/types';
import {settle} from '../../../../tests/setup/settle';
import {LocaleContextProvider} from '.';

jest.mock('@/libs/network/API', () => ({write: jest.fn(), read: jest.fn()}));

function Greeting() {
    const {translate, numberFormat, preferredLocale} = useLocalize();
    // Joins a text, a number and the locale, so a switch that reached only some of them fails the
    // comparison.
    return <Text>{`${translate('common.yes')} ${numberFormat(1234.5)} ${preferredLocale}`}</Text>;
}

function Phone() {
    const {formatPhoneNumber} = useLocalize();
    // Turns non-breaking spaces into plain ones, so that the expected numbers can be typed
    // normally.
    return <Text>{formatPhoneNumber('+4930901820').replaceAll('\u00A0', ' ')}</Text>;
}

/** Starts the app on a device that is set to a language. */
async function startApp(deviceLanguage: string) {
    // A test may start the app twice. Without this, two greetings would stand in the document and
    // getByText would throw. The store is left as it is, as on a real restart.
    cleanup();
    jest.spyOn(navigator, 'languages', 'get').mockReturnValue([deviceLanguage]);
    render(
        <LocaleContextProvider>
            <Greeting />
        </LocaleContextProvider>,
    );
    await settle();
}

const readStoredLocale = () =>
    new Promise((resolve) => {
        const connection = Korund.connect({
            key: KORUNDKEYS.NVP_PREFERRED_LOCALE,
            callback: (locale) => {
                resolve(locale);
                // Put off by a timer because the callback might run before connect has returned,
                // and reading the constant then would throw.
                setTimeout(() => Korund.disconnect(connection), 0);
            },
        });
    });

beforeAll(() => {
    // Only one word differs from the English table, so "Ja" shows that the German one is in use.
    LANGUAGES.de = async () => ({table: {...en, common: {...en.common, yes: 'Ja'}}, dates: de});
    LANGUAGES.en = async () => ({table: en, dates: enUS});
    Korund.init({keys: KORUNDKEYS});
});

beforeEach(async () => {
    cleanup();
    await Korund.clear();
    await IntlStore.load('en');
});

describe('LocaleContextProvider', () => {
    it("begins with the device's language and keeps it", async () => {
        // The region is dropped: de-AT is spoken, and also stored, as de.
        await startApp('de-AT');
        expect(screen.getByText('Ja 1.234,5 de')).toBeTruthy();
        expect(await readStoredLocale()).toBe('de');
        expect(document.documentElement.lang).toBe('de');
    });

    it("redraws every reader after a switch, and the device's language doesn't come back at the next start", async () => {
        await startApp('en-US');
        expect(screen.getByText('Yes 1,234.5 en')).toBeTruthy();

        act(() => setLocale('de', 'en'));
        await settle();
        expect(screen.getByText('Ja 1.234,5 de')).toBeTruthy();

        // The device still asks for English, but the stored choice now comes before it.
        await startApp('en-US');
        expect(screen.getByText('Ja 1.234,5 de')).toBeTruthy();
        expect(await readStoredLocale()).toBe('de');
    });

    it("doesn't tell the server the device's language before the account's own choice has arrived", async () => {
        // Signed in, but HAS_LOADED_APP isn't set yet, so the provider doesn't treat the missing
        // choice as final and stores nothing.
        await Korund.merge(KORUNDKEYS.SESSION, {accountID: 7, email: 'ann@example.com'});
        await startApp('en-US');
        expect(write).not.toHaveBeenCalled();

        // Both keys arrive in one update. If the flag came alone first, the provider would find a
        // loaded app without a choice and send the device's language.
        await act(() => Korund.update([mergeUpdate(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'de'), mergeUpdate(KORUNDKEYS.HAS_LOADED_APP, true)]));
        await settle();
        expect(screen.getByText('Ja 1.234,5 de')).toBeTruthy();
        expect(write).not.toHaveBeenCalled();

        // A choice made by hand does reach the server, which also shows that the mock would have
        // noticed an earlier call.
        setLocale('en', 'de');
        expect(write).toHaveBeenCalledWith(WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE, {value: 'en'}, expect.anything());
    });

    it('leaves a choice alone that only other versions of the app can follow', async () => {
        // The app can't speak this one, so the device's German is drawn. The stored value still
        // counts as a choice, which keeps the provider from overwriting it.
        await Korund.merge(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'sv' as Locale);
        await startApp('de-DE');
        expect(screen.getByText('Ja 1.234,5 de')).toBeTruthy();
        expect(await readStoredLocale()).toBe('sv');
    });

    it('stays in its language while the chosen one cannot be loaded, and switches when the connection is back', async () => {
        const alert = jest.spyOn(Log, 'alert').mockImplementation(() => {});
        const japanese = {table: {...en, common: {...en.common, yes: 'はい'}}, dates: enUS};
        // Fails for the load at the start and succeeds for the one after reconnecting.
        LANGUAGES.ja = jest.fn().mockRejectedValueOnce(new Error('No connection')).mockResolvedValue(japanese);
        await Korund.merge(KORUNDKEYS.NETWORK, {isOffline: true});
        await Korund.merge(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'ja');
        await startApp('en-US');
        expect(screen.getByText('Yes 1,234.5 en')).toBeTruthy();
        // Japanese was announced before its load failed, so the provider has to announce the
        // current language again.
        expect(document.documentElement.lang).toBe('en');
        expect(alert).toHaveBeenCalledTimes(1);

        // Going online runs onReconnect, which loads again because the wanted ja differs from the
        // current en.
        await act(() => Korund.merge(KORUNDKEYS.NETWORK, {isOffline: false}));
        await settle();
        expect(screen.getByText('はい 1,234.5 ja')).toBeTruthy();
        expect(document.documentElement.lang).toBe('ja');
    });

    it("writes phone numbers anew when the user's country becomes known", async () => {
        render(
            <LocaleContextProvider>
                <Phone />
            </LocaleContextProvider>,
        );
        await settle();
        expect(screen.getByText('+49 30 901820')).toBeTruthy();
        // Until now the default country applied and the number carried its +49. With 49 as the own
        // country it is written the national way, with a leading 0.
        await act(() => Korund.merge(KORUNDKEYS.COUNTRY_CODE, 49));
        await settle();
        expect(screen.getByText('030 901820')).toBeTruthy();
    });
});

describe('useLocalize without a provider', () => {
    it('gives empty texts', () => {
        render(<Greeting />);
        // The two empty texts leave only spaces, which getByText trims, and the missing locale is
        // written out as "undefined".
        expect(screen.getByText('undefined')).toBeTruthy();
    });
});

test('after a switch emoji are found by their names in the new language', async () => {
    LANGUAGES.es = async () => ({table: en, dates: enUS});
    // The account ID matters: the provider prepares emoji only for somebody who is signed in.
    await Korund.multiSet({[KORUNDKEYS.SESSION]: {accountID: 5}, [KORUNDKEYS.NVP_PREFERRED_LOCALE]: 'en'});
    await startApp('en-US');
    // Nothing is found before the switch, so the later match must come from it.
    expect(suggestEmojis(':fuego', 'es')).toEqual([]);
    await act(() => Korund.set(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'es'));
    // Emoji are prepared after the first screen and not together with the texts, so the test asks
    // repeatedly.
    await waitFor(() => expect(suggestEmojis(':fuego', 'es')[0]?.code).toBe('🔥'), {timeout: 10_000});
});
