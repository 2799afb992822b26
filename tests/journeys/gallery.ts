import {test as base, expect, type Page} from '@playwright/test';

export {expect};

type Fixtures = {
    /** Opens a page of the gallery, where controls can be tried out without an account. */
    openFamily: (name: string, theme?: 'light' | 'dark') => Promise<Page>;
};

/** A page's error fails the journey. */
export const test = base.extend<Fixtures, {galleryAddress: string}>({
    galleryAddress: [
        // biome-ignore lint/correctness/noEmptyPattern: the tool reads which fixtures are needed out of this pattern
        async ({}, use) => {
            // Loaded late, because the scripts are modules of another kind than the journeys.
            const {serveGallery} = await import('../../scripts/lib/gallery.mjs');
            const gallery = await serveGallery();
            await use(gallery.address);
            gallery.close();
        },
        {scope: 'worker'},
    ],
    openFamily: async ({page, galleryAddress}, use) => {
        const errors: string[] = [];
        page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
        await use(async (name, theme = 'light') => {
            await page.goto(`${galleryAddress}?family=${name}&theme=${theme}`);
            await page.waitForSelector('[data-ready]');
            return page;
        });
        expect(errors).toEqual([]);
    },
});
