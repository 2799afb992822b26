import {readdirSync} from 'node:fs';
import {join, parse} from 'node:path';
import {AxeBuilder} from '@axe-core/playwright';
import {expect, test} from '@playwright/test';

const FAMILIES = readdirSync(join(__dirname, '../../gallery/families'))
    .filter((file) => file.endsWith('.tsx'))
    .map((file) => parse(file).name);

const OTHER_RULES = [
    // About whole pages, and these are parts.
    'region',
    'page-has-heading-one',
    'landmark-one-main',
    // Takes the pause between two lines of a name for another text.
    'label-content-name-mismatch',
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
            const axe = new AxeBuilder({page});
            const {violations} = await (theme === 'light' ? axe.disableRules(OTHER_RULES) : axe.withRules('color-contrast')).analyze();
            const found = violations.flatMap(({id, nodes}) => nodes.map(({html, failureSummary}) => ({id, html: html.slice(0, 300), failureSummary})));
            expect.soft(found, theme).toEqual([]);
        }
    });
}
