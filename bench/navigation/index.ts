import {chromium, type Locator, type Page} from '@playwright/test';
import {startServer, TestClient} from '../../server/testing';
import {median, printTable} from '../table';

type Row = {line: string; value: number; unit: string};

const PRESSES = 50;
/** About what a phone of the middle class has of the power of a desk. */
const PHONE_SLOWDOWN = 4;

export const name = 'From a press to the next page drawn, in Chromium';

/** From the press until the page has been painted. Its slide, where it has one, has begun then. */
function measurePress(button: Locator, testID: string): Promise<number> {
    return button.evaluate(async (element: HTMLElement, selector) => {
        const isShown = () => {
            const pages = [...document.querySelectorAll<HTMLElement>(selector)];
            return pages.some((page) => page.getBoundingClientRect().height > 0 && getComputedStyle(page).visibility === 'visible');
        };
        const start = performance.now();
        element.click();
        while (!isShown()) {
            await new Promise(requestAnimationFrame);
        }
        // The frame has been painted when the next message arrives
        await new Promise((resolve) => {
            requestAnimationFrame(() => {
                const channel = new MessageChannel();
                channel.port1.onmessage = resolve;
                channel.port2.postMessage(0);
            });
        });
        return performance.now() - start;
    }, `[data-testid="${testID}"]`);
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
        times.push(await measurePress(page.getByRole('tab', {name: tab}), testID));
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
        times.push(await measurePress(row, 'ThemePage'));
        await page.waitForTimeout(350);
        await page.goBack();
        await page.getByTestId('ThemePage').waitFor({state: 'detached'});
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
    const {ensureBrowser} = await import('../../scripts/lib/browser.mjs');
    const {buildWebApp} = await import('../../scripts/lib/project.mjs');
    if (!process.env.APP_FOLDER) {
        const build = await buildWebApp();
        if (build.code !== 0) {
            throw new Error(build.output);
        }
    }
    const server = await startServer({app: process.env.APP_FOLDER ?? 'dist/web', isDev: true});
    const browser = await chromium.launch({executablePath: ensureBrowser(), args: process.getuid?.() === 0 ? ['--no-sandbox'] : []});
    try {
        const rows: Row[] = [];
        for (const [size, viewport, slowdown] of [
            ['wide window', {width: 1280, height: 800}, 1],
            [`phone, ${PHONE_SLOWDOWN} times slower`, {width: 390, height: 844}, PHONE_SLOWDOWN],
        ] as const) {
            const context = await browser.newContext({viewport});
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
