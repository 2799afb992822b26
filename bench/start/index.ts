import {type BrowserContext, chromium, type Page} from '@playwright/test';
import {LARGE_ACCOUNT_LOGIN} from '../../server/demo/largeAccount';
import {type RunningServer, startServer, TestClient} from '../../server/testing';
import {formatMs, median, printTable} from '../table';

const FOLDER = process.env.BENCH_FOLDER ?? 'dist';
const APP_FOLDER = `${FOLDER}/web`;
const BARE_APP_FOLDER = `${FOLDER}/bare`;
const STARTS = 15;
/** The browser keeps compiled code from the third visit on. */
const WARM_UP_STARTS = 4;

type Row = {line: string; value: number; unit: string};
type Start = {firstPaint: number; usable: number};
type Result = Start & {contestant: string};

/** Loads the page and measures until it has painted what makes it usable. */
async function measureStart(page: Page, address: string, testID: string): Promise<Start> {
    await page.goto(address, {waitUntil: 'commit'});
    return page.evaluate(async (selector) => {
        while (document.getElementById('boot-splash') || !document.querySelector(selector)?.getBoundingClientRect().height) {
            await new Promise((resolve) => requestAnimationFrame(resolve));
        }
        // The frame has been painted when the next message arrives.
        await new Promise((resolve) => {
            const channel = new MessageChannel();
            channel.port1.onmessage = resolve;
            channel.port2.postMessage(0);
        });
        const usable = performance.now();
        const paint = () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime;
        while (paint() === undefined) {
            await new Promise((resolve) => setTimeout(resolve, 5));
        }
        return {firstPaint: paint() ?? 0, usable};
    }, `[data-testid="${testID}"]`);
}

type Contestant = {name: string; context: BrowserContext; address: string; testID: string; starts: Start[]};

/** Lets them start in turns, so that a busy moment of the machine hits all of them. */
async function measureInTurns(contestants: readonly Contestant[]): Promise<void> {
    for (let round = -WARM_UP_STARTS; round < STARTS; round++) {
        for (const {context, address, testID, starts} of contestants) {
            // A new page each time: an old one would clean up after the start before.
            const page = await context.newPage();
            const start = await measureStart(page, address, testID);
            if (round >= 0) {
                starts.push(start);
            }
            // What an app does after its start belongs to no start.
            await page.waitForTimeout(500);
            await page.close();
        }
    }
}

/** Signs somebody in over the link of the mail and waits until their data are on the device. */
async function signIn(page: Page, server: RunningServer, login: string): Promise<void> {
    const client = new TestClient(server.url);
    if (!server.services.accounts.findByLogin(login)) {
        await client.send('SignUpUser', {email: login, preferredLocale: 'en'});
    }
    await client.send('BeginSignIn', {email: login});
    const account = server.services.accounts.findByLogin(login);
    const hasOpened = page.waitForResponse((response) => response.url().includes('/api/OpenApp'), {timeout: 120_000});
    await page.goto(`${server.url}v/${account?.accountID}/${await client.readCode(login)}`);
    await (await hasOpened).finished();
    await page.getByTestId('NavigationTabBar').first().waitFor();
    // Thousands of records take their time to reach the disk.
    await page.waitForTimeout(10_000);
}

async function build(): Promise<void> {
    const {buildWebApp} = await import('../../scripts/lib/project.mjs');
    for (const options of [{folder: APP_FOLDER}, {folder: BARE_APP_FOLDER, env: {LEDGERRA_ENTRY: 'bareApp'}}]) {
        const {code, output} = await buildWebApp(options);
        if (code !== 0) {
            throw new Error(output);
        }
    }
}

async function measureAll(): Promise<Result[]> {
    await build();
    const {getLaunchOptions} = await import('../../scripts/lib/browser.mjs');
    const server = await startServer({app: APP_FOLDER, state: 'large', isDev: true});
    const bareServer = await startServer({app: BARE_APP_FOLDER, state: 'empty', isDev: true});
    const openContext = async () => {
        // A profile on disk, as people have it: private windows keep no compiled code.
        const context = await chromium.launchPersistentContext('', {
            ...getLaunchOptions(),
            viewport: {width: 1280, height: 800},
        });
        // The tool that runs this file marks functions with a helper that the page does not have.
        await context.addInitScript('globalThis.__name = (marked) => marked');
        return context;
    };
    const signedIn = async (name: string, login: string): Promise<Contestant> => {
        const context = await openContext();
        const page = await context.newPage();
        await signIn(page, server, login);
        await page.close();
        return {name, context, address: server.url, testID: 'NavigationTabBar', starts: []};
    };

    const contestants: Contestant[] = [
        {name: 'A bare app of the same toolkit', context: await openContext(), address: bareServer.url, testID: 'usable', starts: []},
        await signedIn('Ledgerra, new account', 'new@example.com'),
        await signedIn('Ledgerra, 5,000 chats and 100,000 messages', LARGE_ACCOUNT_LOGIN),
    ];
    await measureInTurns(contestants);
    await Promise.all(contestants.map(({context}) => context.close()));
    await server.close();
    await bareServer.close();

    return contestants.map(({name: contestant, starts}) => ({
        contestant,
        firstPaint: median(starts.map(({firstPaint}) => firstPaint)),
        usable: median(starts.map(({usable}) => usable)),
    }));
}

export const name = 'Start in Chromium for somebody who is signed in';

export async function run(): Promise<Row[]> {
    const results = await measureAll();
    return results.flatMap(({contestant, firstPaint, usable}) => [
        {line: `${contestant}: first paint`, value: firstPaint, unit: 'ms'},
        {line: `${contestant}: usable`, value: usable, unit: 'ms'},
    ]);
}

async function main(): Promise<void> {
    const results = await measureAll();
    const limit = results[0]?.usable ?? Number.NaN;
    printTable({
        title: `${name} (medians of ${STARTS} starts)`,
        columns: ['first paint', 'usable', 'times the bare app'],
        rows: results.map(({contestant, firstPaint, usable}) => ({
            name: contestant,
            values: [formatMs(firstPaint), formatMs(usable), (usable / limit).toFixed(2)],
        })),
        notes: ['Goals: at most 1.5 times the bare app with a new account, and at most 300 ms more with the large one.'],
    });
}

if (require.main === module) {
    main().then(
        () => process.exit(),
        (error: unknown) => {
            console.error(error);
            // The servers and the browser would keep a failed measurement alive.
            process.exit(1);
        },
    );
}
