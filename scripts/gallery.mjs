// npm run gallery: every control in every state, in the browser.
// npm run gallery:pictures: takes a picture of each family, in both themes and two widths, into dist/gallery-pictures.
// Names of families after it take pictures of those only: npm run gallery:pictures -- Buttons Forms
import {mkdirSync} from 'node:fs';
import {createRequire} from 'node:module';
import {join} from 'node:path';
import {getLaunchOptions} from './lib/browser.mjs';
import {buildGallery, serveGallery} from './lib/gallery.mjs';
import {ensureInstalled, root} from './lib/project.mjs';

const WIDTHS = {phone: 390, wide: 1280};
const THEMES = ['light', 'dark'];

ensureInstalled();
const build = await buildGallery();
if (build.code !== 0) {
    console.error(build.output);
    process.exit(build.code);
}
const gallery = await serveGallery(Number(process.env.PORT ?? 0));

if (!process.argv.includes('--pictures')) {
    console.log(`The gallery is at ${gallery.address}`);
} else {
    const only = process.argv.slice(2).filter((argument) => !argument.startsWith('--'));
    const {chromium} = createRequire(import.meta.url)('@playwright/test');
    const browser = await chromium.launch(getLaunchOptions());
    const pictures = join(root, 'dist', 'gallery-pictures');
    mkdirSync(pictures, {recursive: true});
    // Whatever moves stands still, so that two pictures of the same thing are the same.
    const page = await browser.newPage({reducedMotion: 'reduce'});
    await page.goto(gallery.address);
    // The gallery's first page lists its families; each has an address of its own: ?family=Buttons&theme=dark
    await page.waitForSelector('[data-family]');
    const families = await page.$$eval('[data-family]', (links) => links.map((link) => link.getAttribute('data-family')));
    const chosen = families.filter((name) => only.length === 0 || only.includes(name));
    for (const family of chosen) {
        for (const theme of THEMES) {
            for (const [size, width] of Object.entries(WIDTHS)) {
                await page.setViewportSize({width, height: 900});
                await page.goto(`${gallery.address}?family=${encodeURIComponent(family)}&theme=${theme}`);
                await page.waitForSelector('[data-ready]');
                await page.waitForTimeout(300);
                // The page scrolls inside itself, so the window grows to its content for the picture.
                const height = await page.$eval('[data-ready]', (content) => Math.min(6000, Math.max(300, Math.ceil(content.scrollHeight))));
                await page.setViewportSize({width, height});
                await page.screenshot({path: join(pictures, `${family}-${theme}-${size}.png`)});
            }
        }
    }
    await browser.close();
    gallery.close();
    console.log(`Pictures of ${chosen.length} families lie in dist/gallery-pictures.`);
}
