import {AxeBuilder} from '@axe-core/playwright';
import {expect, test} from '@playwright/test';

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

/** What is known and meant, by family and rule. Anything else that the check finds is a fault. */
const KNOWN: Readonly<Record<string, readonly string[]>> = {
    // The error of a row, with the button that dismisses it, stands below its row and so inside the list.
    SelectionLists: ['aria-required-children'],
};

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
                const unknown = found.filter(({id}) => !KNOWN[family]?.includes(id));
                expect.soft(unknown, family).toEqual([]);
            });
        }
    });
}
