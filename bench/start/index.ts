import {type BrowserContext, chromium, type Page} from '@playwright/test';
import {LARGE_ACCOUNT_LOGIN} from '../../server/demo/largeAccount';
import {type RunningServer, startServer, TestClient} from '../../server/testing';
import {KORUNDKEYS} from '../../src/KORUNDKEYS';
import {formatMs, median, printTable} from '../table';

const FOLDER = process.env.BENCH_FOLDER ?? 'dist';
const APP_FOLDER = `${FOLDER}/web`;
const BARE_APP_FOLDER = `${FOLDER}/bare`;
const STARTS = 15;
/** The browser keeps compiled code from the third visit on. */
const WARM_UP_STARTS = 4;

/** As many chats as a tall window shows. */
const FIRST_ROWS = 30;
const CHATS_AT_ONCE = 500;
const ALL_MESSAGES = 100_000;

const KEYS = {reports: KORUNDKEYS.COLLECTION.REPORT, names: KORUNDKEYS.DERIVED.REPORT_NAMES};

type Row = {line: string; value: number; unit: string};
type Start = {firstPaint: number; usable: number; firstNames: number; allNames: number};
type Result = Start & {contestant: string; heapMB: number};

/** Loads the page and measures until it has painted what makes it usable, and on until the chats' names are ready. */
async function measureStart(page: Page, address: string, testID: string): Promise<Start> {
    await page.goto(address, {waitUntil: 'commit'});
    return page.evaluate(
        async ({selector, keys, firstRows}) => {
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

            const store = window.Korund;
            await store?.load();
            const reports = Object.values(store?.getAll(keys.reports) ?? {});
            reports.sort((left, right) => ((left.lastVisibleActionCreated ?? '') < (right.lastVisibleActionCreated ?? '') ? 1 : -1));
            const timeNames = (count: number) => {
                if (reports.slice(0, count).some(({reportID}) => store?.getField(keys.names, reportID) === undefined)) {
                    throw new Error('A chat has no name.');
                }
                return performance.now();
            };
            const firstNames = timeNames(firstRows);
            const allNames = timeNames(reports.length);

            const paint = () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime;
            while (paint() === undefined) {
                await new Promise((resolve) => setTimeout(resolve, 5));
            }
            return {firstPaint: paint() ?? 0, usable, firstNames, allNames};
        },
        {selector: `[data-testid="${testID}"]`, keys: KEYS, firstRows: FIRST_ROWS},
    );
}

async function measureHeapMB(page: Page): Promise<number> {
    const session = await page.context().newCDPSession(page);
    await session.send('HeapProfiler.collectGarbage');
    return (await session.send('Runtime.getHeapUsage')).usedSize / 1e6;
}

/** The server sends only the newest chats' messages at first. Somebody who has used the app for years has them all. */
async function putMessagesOnDevice(page: Page, server: RunningServer): Promise<void> {
    const reportIDs = await page.evaluate((key) => Object.values(window.Korund?.getAll(key) ?? {}).map(({reportID}) => reportID), KEYS.reports);
    for (let start = 0; start < reportIDs.length; start += CHATS_AT_ONCE) {
        const records = reportIDs.slice(start, start + CHATS_AT_ONCE).map((reportID) => {
            const {actions} = server.services.store.actions.readPage(reportID, ALL_MESSAGES);
            return [KORUNDKEYS.COLLECTION.REPORT_ACTIONS + reportID, Object.fromEntries(actions.map((action) => [action.reportActionID, action]))];
        });
        await page.evaluate((text) => window.Korund?.multiSet(JSON.parse(text)), JSON.stringify(Object.fromEntries(records)));
    }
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
    await putMessagesOnDevice(page, server);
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
    const heaps: number[] = [];
    for (const {context, address, testID} of contestants) {
        const page = await context.newPage();
        await measureStart(page, address, testID);
        await page.waitForTimeout(3000);
        heaps.push(await measureHeapMB(page));
    }
    await Promise.all(contestants.map(({context}) => context.close()));
    await server.close();
    await bareServer.close();

    return contestants.map(({name: contestant, starts}, index) => ({
        contestant,
        heapMB: heaps[index] ?? Number.NaN,
        firstNames: median(starts.map(({firstNames}) => firstNames)),
        allNames: median(starts.map(({allNames}) => allNames)),
        firstPaint: median(starts.map(({firstPaint}) => firstPaint)),
        usable: median(starts.map(({usable}) => usable)),
    }));
}

export const name = 'Start in Chromium for somebody who is signed in';

export async function run(): Promise<Row[]> {
    const results = await measureAll();
    return results.flatMap(({contestant, firstPaint, usable, allNames, heapMB}) => [
        {line: `${contestant}: first paint`, value: firstPaint, unit: 'ms'},
        {line: `${contestant}: usable`, value: usable, unit: 'ms'},
        {line: `${contestant}: all names`, value: allNames, unit: 'ms'},
        {line: `${contestant}: heap`, value: heapMB, unit: 'MB'},
    ]);
}

async function main(): Promise<void> {
    const results = await measureAll();
    const limit = results[0]?.usable ?? Number.NaN;
    printTable({
        title: `${name} (medians of ${STARTS} starts)`,
        columns: ['first paint', 'usable', 'times the bare app', `${FIRST_ROWS} names`, 'all names', 'heap'],
        rows: results.map(({contestant, firstPaint, usable, firstNames, allNames, heapMB}) => ({
            name: contestant,
            values: [formatMs(firstPaint), formatMs(usable), (usable / limit).toFixed(2), formatMs(firstNames), formatMs(allNames), `${heapMB.toFixed(1)} MB`],
        })),
        notes: [
            'Goals: a new account is usable in at most twice the time of the bare app; the large one has its names in at most twice the time of the new one, and 30 MB.',
            'The app computes a name when its row is drawn. The heap is taken after all of them were asked for.',
        ],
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
