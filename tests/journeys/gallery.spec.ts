import {AxeBuilder} from '@axe-core/playwright';
import {expect, test} from '@playwright/test';

/** Rules about whole pages, and one that takes the pause between two lines of a name for another text. */
const OTHER_RULES = ['region', 'page-has-heading-one', 'landmark-one-main', 'label-content-name-mismatch'];

/** Contrasts that are known and meant, by family. Anything else that the check finds is a fault. */
const KNOWN_CONTRASTS: Readonly<Record<string, readonly string[]>> = {};

let gallery: {address: string; close: () => void};
test.beforeAll(async () => {
    // The scripts are modules of the new kind, which the tool loads in this way only.
    const {serveGallery} = await import('../../scripts/lib/gallery.mjs');
    gallery = await serveGallery();
});
test.afterAll(() => gallery.close());

for (const theme of ['light', 'dark']) {
    test(`every control can be used with a screen reader (${theme})`, async ({page}) => {
        test.setTimeout(180_000);
        await page.goto(gallery.address);
        const families = await page.locator('[data-family]').evaluateAll((links) => links.map((link) => link.getAttribute('data-family') ?? ''));
        expect(families.length).toBeGreaterThan(0);

        for (const family of families) {
            await test.step(family, async () => {
                await page.goto(`${gallery.address}?family=${family}&theme=${theme}`);
                await page.locator('[data-ready]').waitFor();
                // Colours are read once nothing fades any more.
                await page.waitForTimeout(400);
                const {violations} = await new AxeBuilder({page}).disableRules(OTHER_RULES).analyze();
                const found = violations.flatMap(({id, nodes}) => nodes.map(({html, failureSummary}) => ({id, html: html.slice(0, 300), failureSummary})));
                const unknown = found.filter(({id, html}) => id !== 'color-contrast' || !KNOWN_CONTRASTS[family]?.some((known) => html.includes(known)));
                expect.soft(unknown, family).toEqual([]);
            });
        }
    });
}
