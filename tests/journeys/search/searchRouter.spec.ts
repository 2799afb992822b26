/*
 * Drives the search box by keyboard and mouse and checks what reaches the field, the address and
 * the focus. The first test is one long session whose steps lean on each other: the query
 * submitted online must be listed again offline, and the chat opened there is then searched. The
 * second holds back a script to see what becomes of keys typed before the field exists. Fields and
 * rows are looked up inside the router, so matches on the page behind it don't count.
 */
import type {Page} from '@playwright/test';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, findScript, test} from '../app';

const MAYA = 'maya@example.com';

const router = (page: Page) => page.getByTestId('SearchRouter');
const field = (page: Page) => router(page).getByRole('combobox');
const row = (page: Page, name: string | RegExp) => router(page).getByRole('option', {name});
/**
 * Reading through searchParams undoes the escaping, so the & and # inside the quotes compare as
 * they were typed.
 */
const typedQuery = (page: Page) => new URL(page.url()).searchParams.get('rawQuery');
const open = (page: Page) => page.getByTestId('searchButton').filter({visible: true}).first().click();

describeSizes('the search router', () => {
    test('completes a query, explains what it cannot read, remembers the search, and finds people offline', async ({app}) => {
        const {page} = app;
        await app.signIn(MAYA);
        await open(page);
        await expect(field(page)).toBeFocused();
        await page.keyboard.type('taxi from:pri');
        await row(page, /^Priya Raman/).click();
        await page.keyboard.type(',leo');
        await page.keyboard.press('ArrowDown');
        await expect(field(page)).toHaveValue('taxi from:"Priya Raman","Leo Marchetti"\u00A0');
        await expectAccessible(page, '[data-testid=SearchRouter]');
        await page.keyboard.type('amount>12.5 merchant:"A&B #1');
        await page.keyboard.press('Enter');
        await expect(router(page).getByText('A closing quotation mark is missing.')).toBeVisible();
        await page.keyboard.type('"');
        await page.keyboard.press('Enter');
        await expect(router(page)).toBeHidden();
        // The address holds IDs and hundredths where the field showed names and units: the two
        // people became 103,104 and 12.5 became 1250.
        await expect.poll(() => typedQuery(page)).toBe('taxi from:103,104 amount>1250 merchant:"A&B #1"');

        await app.goOffline();
        await page.keyboard.press('ControlOrMeta+k');
        await expect(row(page, 'type:expense taxi from:"Priya Raman","Leo Marchetti" amount>12.5 merchant:"A&B #1"')).toBeVisible();
        await expect(row(page, /^Priya Raman/).first()).toBeVisible();
        await expectAccessible(page, '[data-testid=SearchRouter]');
        await page.keyboard.type('marchetti');
        await row(page, /^Leo Marchetti/)
            .first()
            .click();
        await expect(page.getByTestId('HeaderView').last()).toContainText('Leo Marchetti');

        await open(page);
        await row(page, 'Search in Leo Marchetti').click();
        await expect.poll(() => typedQuery(page)).toMatch(/^type:chat in:\d+$/);
    });
});

test('the search router loses no key while its code is on its way, and gives the focus back', async ({app}) => {
    const {page} = app;
    // The promise runs its function at once, so release is the real resolver before the route
    // below can need it.
    let release = () => {};
    const held = new Promise<void>((resolve) => {
        release = resolve;
    });
    await app.signIn(MAYA);
    await page.route(findScript('search-autocomplete-text-input'), (route) => held.then(() => route.continue()));
    // A page that fetches code ahead counts as loaded only once that has come.
    await page.reload({waitUntil: 'commit'});
    await open(page);
    await page.keyboard.type('lunch wi');
    // No field exists yet, so "lunch wi" can only survive if something else keeps those keys.
    await expect(field(page)).toHaveCount(0);
    release();
    // The pause between keys spreads them over the moment when the field appears. Early and late
    // keys must join in order: "lunch wi" and "th the whole team".
    await page.keyboard.type('th the whole team', {delay: 15});
    await expect(field(page)).toHaveValue('lunch with the whole team');
    await page.keyboard.press('Escape');
    await expect(router(page)).toBeHidden();

    const composer = page.getByRole('textbox', {name: 'Message', exact: true});
    await composer.click();
    await page.keyboard.press('ControlOrMeta+k');
    await page.keyboard.type('at once');
    await expect(field(page)).toHaveValue('at once');
    await page.keyboard.press('ControlOrMeta+k');
    await expect(composer).toBeFocused();
    // An empty message box shows that none of "at once" landed in the composer, which had the
    // focus when the shortcut was pressed.
    await expect(composer).toHaveValue('');
});
