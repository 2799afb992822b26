import {chromium} from '@playwright/test';
import {type LongExample, measureOpening, measureTyping, meterWork, showClosed} from '../lists';
import {formatMs, median, printTable} from '../table';

const OPENINGS = 7;

const PAGES: readonly (LongExample & {name: string})[] = [
    {name: 'a choice among 20,000', family: 'LongFrames', button: 'open-choices', row: '[role=option]'},
    {name: 'a table of 5,000', family: 'LongFrames', button: 'open-table', row: '[role=group] [role=switch]'},
];

/** Drives the gallery's production build. */
async function main(): Promise<void> {
    const {buildGallery, serveGallery} = await import('../../scripts/lib/gallery.mjs');
    const {getLaunchOptions} = await import('../../scripts/lib/browser.mjs');
    if (!process.env.GALLERY_FOLDER) {
        const build = await buildGallery();
        if (build.code !== 0) {
            throw new Error(build.output);
        }
    }
    const gallery = await serveGallery();
    const browser = await chromium.launch(getLaunchOptions());
    try {
        const page = await browser.newPage({viewport: {width: 1280, height: 900}});
        // The tool that runs this file marks functions with a helper that the page does not have.
        await page.addInitScript('globalThis.__name = (marked) => marked');
        const readWork = await meterWork(page);
        const rows = [];
        for (const example of PAGES) {
            const openings: number[] = [];
            const work: number[] = [];
            await showClosed(page, gallery.address, example);
            // The first opening loads code, which the app does ahead.
            await measureOpening(page, example);
            for (let round = 0; round < OPENINGS; round += 1) {
                await page.getByTestId(example.button).click({position: {x: 5, y: 5}});
                await page.locator(example.row).first().waitFor({state: 'detached'});
                await page.waitForTimeout(300);
                const before = await readWork();
                openings.push(await measureOpening(page, example));
                work.push((await readWork()) - before);
            }
            const before = await readWork();
            const keys = await measureTyping(page);
            const workOfKeys = ((await readWork()) - before) / keys.length;
            rows.push({name: example.name, values: [median(openings), median(work), median(keys), workOfKeys].map(formatMs)});
        }
        printTable({
            title: 'Long pages of settings, in Chromium',
            columns: ['opening', 'its work', 'a typed letter', 'its work'],
            rows,
            notes: ['Goals: 150 ms to open, 50 ms for a letter. On a busy machine only the work of the processor counts.'],
        });
    } finally {
        await browser.close();
        gallery.close();
    }
}

void main();
