/*
 * Checks that a change of language reaches the texts on the screen and that the choice lasts. The
 * first test runs in the gallery and compares four texts with a table; the second runs in the app
 * itself, where the option list, the lang attribute and the option selected on coming back have to
 * agree. That is why two different test objects are imported.
 */
import {CONST} from '@/CONST';
import {LOCALE_TO_LANGUAGE_STRING, SORTED_LOCALES} from '@/languages';
import {test as appTest, describeSizes} from '../app';
import {expect, test} from '../gallery';

/** The blanks between an amount and its sign don't break. Here they read like any other. */
const plain = (texts: string[]) => texts.map((text) => text.replace(/[\u00A0\u202F]/g, ' '));

/**
 * A key is the name of the button to click. The four texts stand in the order in which readTexts
 * asks for them: word, amount, day, list.
 */
const EXPECTED = {
    English: ['Total 1,234,567.5 4th', '€1,234.50', 'Monday, January 5, 2026 (Jan 5)', 'Ann, Bo, and Cy'],
    Deutsch: ['Gesamt 1.234.567,5 4th', '1.234,50 €', 'Montag, 5. Januar 2026 (5. Jan.)', 'Ann, Bo und Cy'],
    日本語: ['合計 1,234,567.5 4th', '€1,234.50', '2026年1月5日月曜日 (1月5日)', 'Ann、Bo、Cy'],
    'Português (BR)': ['Total geral 1.234.567,5 4th', '€ 1.234,50', 'segunda-feira, 5 de janeiro de 2026 (5 de jan.)', 'Ann, Bo e Cy'],
};

test('a switch of language changes everything that is on the screen, also in components that know nothing of languages', async ({openFamily}) => {
    const page = await openFamily('Languages');
    const readTexts = async () => plain(await Promise.all(['word', 'amount', 'day', 'list'].map((id) => page.getByTestId(id).innerText())));

    expect(await readTexts()).toEqual(EXPECTED.English);
    // English is on the screen at the start, so slice(1) drops it and it is added at the end. The
    // clicks go Deutsch, 日本語, Português (BR), English, which tests the way back too.
    for (const [language, texts] of [...Object.entries(EXPECTED).slice(1), ['English', EXPECTED.English] as const]) {
        await page.getByRole('button', {name: language}).click();
        await expect.poll(readTexts).toEqual(texts);
    }
});

describeSizes('the language page', () => {
    // The device speaks Italian. Its language must not come back after somebody chose another one.
    appTest.use({locale: 'it-IT'});

    appTest('offers the languages that the app speaks, and keeps the choice', async ({app}) => {
        const {page} = app;
        const languagePage = page.getByTestId('LanguagePage');
        await app.signIn('maya@example.com', 'settings/preferences/language');
        await expect(languagePage.getByRole('option')).toHaveText(SORTED_LOCALES.map((locale) => LOCALE_TO_LANGUAGE_STRING[locale]));

        const chosen = SORTED_LOCALES.at(-1) ?? CONST.LOCALES.DEFAULT;
        await languagePage.getByRole('option', {name: LOCALE_TO_LANGUAGE_STRING[chosen]}).click();
        await expect(languagePage).toBeHidden();
        await expect(page.locator('html')).toHaveAttribute('lang', chosen);

        await app.open('settings/preferences/language');
        await expect(languagePage.getByRole('option', {selected: true})).toHaveText(LOCALE_TO_LANGUAGE_STRING[chosen]);
        await expect(page.locator('html')).toHaveAttribute('lang', chosen);
    });
});
