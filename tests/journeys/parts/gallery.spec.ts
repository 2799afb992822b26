import {readdirSync} from 'node:fs';
import {join, parse} from 'node:path';
import {test as base, expect, type Page} from '@playwright/test';
import {findViolations} from '../accessibility';

const FAMILIES = readdirSync(join(__dirname, '../../../gallery/families'), {recursive: true, encoding: 'utf8'})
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

/** One page for all families of a worker: the scripts of the gallery take longer to load than a family takes to check. */
const test = base.extend<object, {gallery: Page}>({
    gallery: [
        async ({browser}, use) => {
            // The scripts are modules of the new kind, which the tool loads in this way only.
            const {serveGallery} = await import('../../../scripts/lib/gallery.mjs');
            const {address, close} = await serveGallery();
            const page = await browser.newPage({viewport: {width: 1280, height: 800}});
            await page.goto(address);
            await page.locator('[data-family]').first().waitFor();
            await use(page);
            await page.close();
            close();
        },
        {scope: 'worker'},
    ],
});

/** Changes the address as the browser's own buttons do. */
async function openAddress(page: Page, search: string): Promise<void> {
    await page.evaluate((address) => {
        // What is shown still says that it is ready.
        document.querySelector('[data-ready]')?.removeAttribute('data-ready');
        history.pushState(null, '', address);
        dispatchEvent(new PopStateEvent('popstate'));
    }, `/${search}`);
}

test('each family of the gallery is a file of that name', async ({gallery}) => {
    await openAddress(gallery, '');
    const links = gallery.locator('[data-family]');
    await links.first().waitFor();
    const shown = await links.evaluateAll((elements) => elements.map((element) => element.getAttribute('data-family')));
    expect(shown.sort()).toEqual(FAMILIES.sort());
});

for (const family of FAMILIES) {
    test(`people who use a screen reader can use these: ${family}`, async ({gallery}) => {
        for (const theme of ['light', 'dark']) {
            await openAddress(gallery, `?family=${family}&theme=${theme}`);
            await gallery.getByRole('region', {name: family, exact: true}).locator('[data-ready]').waitFor();
            // Colours are read once nothing fades any more.
            await gallery.waitForTimeout(400);
            // A theme changes nothing but colours.
            expect.soft(await findViolations(gallery, [], theme === 'light' ? {without: OTHER_RULES} : {only: 'color-contrast'}), theme).toEqual([]);
        }
    });
}
