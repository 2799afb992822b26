import {chromium, type Locator, type Page} from '@playwright/test';
import {startServer, TestClient} from '../../server/testing';
import {DOUBLE_PRESS_MS} from '../../src/libs/ui/strayPresses/rule';
import {getAppFolder} from '../getAppFolder';
import {countRounds, median, printTable} from '../table';

type Row = {line: string; value: number; unit: string};

const PRESSES = countRounds(50);
/** About what a phone of the middle class has of the power of a desk. */
const PHONE_SLOWDOWN = 4;

export const name = 'From a press to the next page drawn, in Chromium';

/** How long a pointer rests on a control before the press, and how long a finger or button is down. */
const APPROACH_MS = 120;
const HOLD_MS = 70;

/** Presses as a person does, with a mouse or a finger. The time runs from the release until the page has been painted; its slide, where it has one, has begun then. */
async function measurePress(page: Page, button: Locator, testID: string): Promise<number> {
    const time = page.evaluate(
        (selector) =>
            new Promise<number>((resolve) => {
                const isShown = () => {
                    const pages = [...document.querySelectorAll<HTMLElement>(selector)];
                    return pages.some((shown) => shown.getBoundingClientRect().height > 0 && getComputedStyle(shown).visibility === 'visible');
                };
                const measure = async () => {
                    const start = performance.now();
                    while (!isShown()) {
                        await new Promise(requestAnimationFrame);
                    }
                    // The frame has been painted when the next message arrives
                    requestAnimationFrame(() => {
                        const channel = new MessageChannel();
                        channel.port1.onmessage = () => resolve(performance.now() - start);
                        channel.port2.postMessage(0);
                    });
                };
                addEventListener('pointerup', measure, {once: true, capture: true});
            }),
        `[data-testid="${testID}"]`,
    );
    const box = await button.boundingBox();
    if (!box) {
        throw new Error(`What opens ${testID} is not on the screen.`);
    }
    const point = {x: box.x + box.width / 2, y: box.y + box.height / 2};
    if (await page.evaluate(() => navigator.maxTouchPoints > 0)) {
        const devTools = await page.context().newCDPSession(page);
        await devTools.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [point]});
        await page.waitForTimeout(HOLD_MS);
        await devTools.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
        await devTools.detach();
    } else {
        await page.mouse.move(point.x, point.y);
        await page.waitForTimeout(APPROACH_MS);
        await page.mouse.down();
        await page.waitForTimeout(HOLD_MS);
        await page.mouse.up();
    }
    return time;
}

/** Goes to and fro among the tabs. */
async function measureTabs(page: Page): Promise<number[]> {
    const tabs = [
        ['Workspaces', 'WorkspacesListPage'],
        ['Account', 'InitialSettingsPage'],
        ['Inbox', 'BaseSidebarScreen'],
    ] as const;
    const times: number[] = [];
    for (let press = 0; press < PRESSES; press += 1) {
        const [tab, testID] = tabs[press % tabs.length] ?? tabs[0];
        times.push(await measurePress(page, page.getByRole('tab', {name: tab}), testID));
        await page.waitForTimeout(150);
    }
    return times;
}

/** Opens a page in the panel and closes it again. */
async function measurePanel(page: Page, address: string): Promise<number[]> {
    await page.goto(`${address}settings/preferences`);
    const row = page.getByTestId('PreferencesPage').getByRole('button', {name: /Theme/});
    await row.waitFor();
    await page.waitForTimeout(1000);
    const times: number[] = [];
    for (let press = 0; press < PRESSES; press += 1) {
        times.push(await measurePress(page, row, 'ThemePage'));
        await page.waitForTimeout(350);
        await page.goBack();
        await page.getByTestId('ThemePage').waitFor({state: 'detached'});
        // Any sooner, the app takes the next press for the second half of a double one.
        await page.waitForTimeout(DOUBLE_PRESS_MS);
    }
    return times;
}

function describe(line: string, times: readonly number[]): Row[] {
    return [
        {line: `${line}, median of ${times.length}`, value: median(times), unit: 'ms'},
        {line: `${line}, the slowest`, value: Math.max(...times), unit: 'ms'},
    ];
}

/** Drives the production build against a local server. */
export async function run(): Promise<Row[]> {
    const {getLaunchOptions} = await import('../../scripts/lib/browser.mjs');
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const browser = await chromium.launch(getLaunchOptions());
    try {
        const rows: Row[] = [];
        for (const [size, viewport, slowdown] of [
            ['wide window', {width: 1280, height: 800}, 1],
            [`phone, ${PHONE_SLOWDOWN} times slower`, {width: 390, height: 844}, PHONE_SLOWDOWN],
        ] as const) {
            const context = await browser.newContext({viewport, hasTouch: slowdown > 1});
            const page = await context.newPage();
            // The tool that runs this file marks functions with a helper that the page does not have.
            await page.addInitScript('globalThis.__name = (marked) => marked');
            const login = 'maya@example.com';
            const client = new TestClient(server.url);
            await client.send('BeginSignIn', {email: login});
            await page.goto(`${server.url}v/${server.services.accounts.findByLogin(login)?.accountID}/${await client.readCode(login)}`);
            await page.getByTestId('NavigationTabBar').waitFor();
            await page.waitForTimeout(2000);
            const devTools = await context.newCDPSession(page);
            await devTools.send('Emulation.setCPUThrottlingRate', {rate: slowdown});
            rows.push(...describe(`${size}: another tab`, await measureTabs(page)));
            rows.push(...describe(`${size}: a page of the panel`, await measurePanel(page, server.url)));
            await context.close();
        }
        return rows;
    } finally {
        await browser.close();
        await server.close();
    }
}

if (require.main === module) {
    run().then(
        (rows) => printTable({title: name, columns: [''], rows: rows.map(({line, value, unit}) => ({name: line, values: [`${value.toFixed(1)} ${unit}`]}))}),
        (error: unknown) => {
            console.error(error);
            process.exitCode = 1;
        },
    );
}
