// npm run gallery: every control in every state, in the browser.
// npm run gallery:pictures: takes a picture of each family, in both themes and two widths, into dist/gallery-pictures.
import {createReadStream, existsSync, mkdirSync, statSync} from 'node:fs';
import {createServer} from 'node:http';
import {createRequire} from 'node:module';
import {extname, join, normalize} from 'node:path';
import {ensureBrowser} from './lib/browser.mjs';
import {buildWebApp, ensureInstalled, root} from './lib/project.mjs';

const FOLDER = 'dist/gallery';
const WIDTHS = {phone: 390, wide: 1280};
const THEMES = ['light', 'dark'];
const TYPES = {
    '.html': 'text/html',
    '.js': 'text/javascript',
    '.css': 'text/css',
    '.png': 'image/png',
    '.svg': 'image/svg+xml',
    '.ttf': 'font/ttf',
    '.ico': 'image/x-icon',
    '.json': 'application/json',
};

ensureInstalled();
const build = await buildWebApp({force: true, folder: FOLDER, env: {LEDGERRA_ENTRY: 'gallery'}});
if (build.code !== 0) {
    console.error(build.output);
    process.exit(build.code);
}

const server = createServer((request, response) => {
    const path = join(root, FOLDER, normalize(decodeURIComponent(new URL(request.url ?? '/', 'http://gallery').pathname)));
    const file = path.startsWith(join(root, FOLDER)) && existsSync(path) && statSync(path).isFile() ? path : join(root, FOLDER, 'index.html');
    response.setHeader('content-type', TYPES[extname(file)] ?? 'application/octet-stream');
    createReadStream(file).pipe(response);
});
await new Promise((resolve) => server.listen(Number(process.env.PORT ?? 0), '127.0.0.1', resolve));
const address = `http://127.0.0.1:${server.address().port}/`;

if (!process.argv.includes('--pictures')) {
    console.log(`The gallery is at ${address}`);
} else {
    const only = process.argv.slice(2).filter((argument) => !argument.startsWith('--'));
    const {chromium} = createRequire(import.meta.url)('@playwright/test');
    const browser = await chromium.launch({
        executablePath: ensureBrowser(),
        args: ['--disable-background-networking', '--disable-component-update', '--disable-sync', '--no-first-run'],
    });
    const pictures = join(root, 'dist', 'gallery-pictures');
    mkdirSync(pictures, {recursive: true});
    const page = await browser.newPage();
    await page.goto(address);
    // The gallery's first page lists its families; each has an address of its own: ?family=Buttons&theme=dark
    await page.waitForSelector('[data-family]');
    const families = await page.$$eval('[data-family]', (links) => links.map((link) => link.getAttribute('data-family')));
    for (const family of families.filter((name) => only.length === 0 || only.includes(name))) {
        for (const theme of THEMES) {
            for (const [size, width] of Object.entries(WIDTHS)) {
                await page.setViewportSize({width, height: 900});
                await page.goto(`${address}?family=${encodeURIComponent(family)}&theme=${theme}`);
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
    server.close();
    console.log(`Pictures of ${families.length} families lie in dist/gallery-pictures.`);
}
