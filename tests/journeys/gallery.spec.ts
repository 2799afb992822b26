import {readdirSync} from 'node:fs';
import {join, parse} from 'node:path';
import {expect, test} from '@playwright/test';
import {findViolations} from './accessibility';

const FAMILIES = readdirSync(join(__dirname, '../../gallery/families'), {recursive: true, encoding: 'utf8'})
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => parse(file).name);

const OTHER_RULES = [
    // About whole pages, and these are parts.
    'region',
    'page-has-heading-one',
    'landmark-one-main',
    // Browsers let the keyboard scroll without a stop of its own.
    'scrollable-region-focusable',
];

let gallery: {address: string; close: () => void};
test.beforeAll(async () => {
    // The scripts are modules of the new kind, which the tool loads in this way only.
    const {serveGallery} = await import('../../scripts/lib/gallery.mjs');
    gallery = await serveGallery();
});
test.afterAll(() => gallery.close());

test('each family of the gallery is a file of that name', async ({page}) => {
    await page.goto(gallery.address);
    const links = page.locator('[data-family]');
    await links.first().waitFor();
    const shown = await links.evaluateAll((elements) => elements.map((element) => element.getAttribute('data-family')));
    expect(shown.sort()).toEqual(FAMILIES.sort());
});

for (const family of FAMILIES) {
    test(`people who use a screen reader can use these: ${family}`, async ({page}) => {
        for (const theme of ['light', 'dark']) {
            await page.goto(`${gallery.address}?family=${family}&theme=${theme}`);
            await page.getByRole('region', {name: family, exact: true}).locator('[data-ready]').waitFor();
            // Colours are read once nothing fades any more.
            await page.waitForTimeout(400);
            // A theme changes nothing but colours.
            expect.soft(await findViolations(page, [], theme === 'light' ? {without: OTHER_RULES} : {only: 'color-contrast'}), theme).toEqual([]);
        }
    });
}
