// Started by `npm run pictures`, which builds the app first.
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {createCanvas, loadImage} from '@napi-rs/canvas';
import {type Browser, type BrowserContextOptions, chromium, type Page} from '@playwright/test';
import {type RunningServer, startServer, TestClient} from '../server/testing';

const FOLDER = join(__dirname, '..', 'docs');
const LOGIN = 'maya@example.com';
const WIDE = {viewport: {width: 1600, height: 1000}};
const PHONE = {viewport: {width: 390, height: 780}, hasTouch: true, deviceScaleFactor: 2};
const GAP = 48;
const CORNER = 56;
const QUALITY = 88;
/** Pages slide in, and receipts fade in. */
const SETTLE_MS = 1500;

async function signIn(browser: Browser, server: RunningServer, options: BrowserContextOptions): Promise<Page> {
    const client = new TestClient(server.url);
    await client.send('BeginSignIn', {email: LOGIN});
    const page = await browser.newPage(options);
    await page.goto(`${server.url}v/${server.services.accounts.findByLogin(LOGIN)?.accountID}/${await client.readCode(LOGIN)}`);
    return page;
}

const find = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true});

async function shoot(page: Page, testID: string): Promise<Buffer> {
    await find(page, testID).first().waitFor();
    await page.mouse.move(0, 0);
    await page.waitForTimeout(SETTLE_MS);
    return page.screenshot();
}

/** Several shots stand side by side, each with the round corners of a phone. */
async function save(name: string, ...shots: Buffer[]): Promise<void> {
    const images = await Promise.all(shots.map((shot) => loadImage(shot)));
    const {width = 0, height = 0} = images[0] ?? {};
    const canvas = createCanvas(images.length * (width + GAP) - GAP, height);
    const context = canvas.getContext('2d');
    if (images.length > 1) {
        for (const index of images.keys()) {
            context.roundRect(index * (width + GAP), 0, width, height, CORNER);
        }
        context.clip();
    }
    for (const [index, image] of images.entries()) {
        context.drawImage(image, index * (width + GAP), 0);
    }
    writeFileSync(join(FOLDER, `${name}.webp`), await canvas.encode('webp', QUALITY));
}

const openStudioChat = (page: Page) =>
    find(page, 'OptionRowLHN')
        .filter({hasText: /Priya Raman's expenses.*Larkspur Studio/})
        .click();

const openWaitingReport = (page: Page) =>
    find(page, 'MoneyRequestReportPreview')
        .filter({has: page.getByRole('button', {name: 'Approve', exact: true})})
        .getByRole('button')
        .first()
        .click();

async function takeAll(browser: Browser, server: RunningServer): Promise<void> {
    const wide = await signIn(browser, server, WIDE);
    await openStudioChat(wide);
    await save('chat', await shoot(wide, 'MoneyRequestReportPreview'));
    await openWaitingReport(wide);
    await save('report', await shoot(wide, 'ReportExpenseRow'));
    await wide.goto(`${server.url}search?q=${encodeURIComponent('type:expense')}`);
    await save('search', await shoot(wide, 'SearchExpenseRow'));

    const page = await signIn(browser, server, {...PHONE, colorScheme: 'dark'});
    await openStudioChat(page);
    const chat = await shoot(page, 'MoneyRequestReportPreview');
    await openWaitingReport(page);
    const report = await shoot(page, 'ReportExpenseRow');
    await find(page, 'ReportExpenseRow').first().click();
    await save('phone', chat, await shoot(page, 'MoneyRequestView'), report);
}

async function main(): Promise<void> {
    const {getLaunchOptions} = await import('./lib/browser.mjs');
    const browser = await chromium.launch(getLaunchOptions());
    const server = await startServer({app: process.env.APP_FOLDER ?? 'dist/web', isDev: true, state: 'demo'});
    try {
        mkdirSync(FOLDER, {recursive: true});
        await takeAll(browser, server);
        console.log('The pictures lie in docs/.');
    } finally {
        await browser.close();
        await server.close();
    }
}

void main();
