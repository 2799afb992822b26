import type {BrowserContext, Page} from '@playwright/test';
import {LARGE_ACCOUNT_LOGIN} from '../../server/demo/largeAccount';
import {startServer} from '../../server/testing';
import {measureHeapMB, openContext, signIn} from '../signedInBrowser';
import {formatMs, median, printTable} from '../table';

const FOLDER = process.env.BENCH_FOLDER ?? 'dist';
const APP_FOLDER = `${FOLDER}/web`;
const BARE_APP_FOLDER = `${FOLDER}/bare`;
const STARTS = 15;
/** The browser keeps compiled code from the third visit on. */
const WARM_UP_STARTS = 4;

type TestIDs = {frame: string; usable: string};

const APP: TestIDs = {frame: 'NavigationTabBar', usable: 'OptionRowLHN'};
const BARE_APP: TestIDs = {frame: 'usable', usable: 'usable'};

type Row = {line: string; value: number; unit: string};
type Start = {firstPaint: number; frame: number; usable: number};
type Result = Start & {contestant: string; heapMB: number};

/** Loads the page and measures until it has painted its frame, and on until it has painted what makes it usable. */
async function measureStart(page: Page, address: string, testIDs: TestIDs): Promise<Start> {
    await page.goto(address, {waitUntil: 'commit'});
    return page.evaluate(async ({frame, usable}) => {
        const isShown = (testID: string) =>
            !document.getElementById('boot-splash') && !!document.querySelector(`[data-testid="${testID}"]`)?.getBoundingClientRect().height;
        const timePaintOf = async (testID: string) => {
            while (!isShown(testID)) {
                await new Promise((resolve) => requestAnimationFrame(resolve));
            }
            // The frame has been painted when the next message arrives.
            await new Promise((resolve) => {
                const channel = new MessageChannel();
                channel.port1.onmessage = resolve;
                channel.port2.postMessage(0);
            });
            return performance.now();
        };
        const [frameTime, usableTime] = await Promise.all([timePaintOf(frame), timePaintOf(usable)]);

        const paint = () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime;
        while (paint() === undefined) {
            await new Promise((resolve) => setTimeout(resolve, 5));
        }
        return {firstPaint: paint() ?? 0, frame: frameTime, usable: usableTime};
    }, testIDs);
}

type Contestant = {name: string; context: BrowserContext; address: string; testIDs: TestIDs; starts: Start[]};

/** Lets them start in turns, so that a busy moment of the machine hits all of them. */
async function measureInTurns(contestants: readonly Contestant[]): Promise<void> {
    for (let round = -WARM_UP_STARTS; round < STARTS; round++) {
        for (const {context, address, testIDs, starts} of contestants) {
            // A new page each time: an old one would clean up after the start before.
            const page = await context.newPage();
            const start = await measureStart(page, address, testIDs);
            if (round >= 0) {
                starts.push(start);
            }
            // What an app does after its start belongs to no start.
            await page.waitForTimeout(500);
            await page.close();
        }
    }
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
    const server = await startServer({app: APP_FOLDER, state: 'large', isDev: true});
    const bareServer = await startServer({app: BARE_APP_FOLDER, state: 'empty', isDev: true});
    const signedIn = async (name: string, login: string): Promise<Contestant> => {
        const context = await openContext();
        const page = await context.newPage();
        await signIn(page, server, login);
        await page.close();
        return {name, context, address: server.url, testIDs: APP, starts: []};
    };

    const contestants: Contestant[] = [
        {name: 'A bare app of the same toolkit', context: await openContext(), address: bareServer.url, testIDs: BARE_APP, starts: []},
        await signedIn('Ledgerra, new account', 'new@example.com'),
        await signedIn('Ledgerra, 5,000 chats and 100,000 messages', LARGE_ACCOUNT_LOGIN),
    ];
    await measureInTurns(contestants);
    const heaps: number[] = [];
    for (const {context, address, testIDs} of contestants) {
        const page = await context.newPage();
        await measureStart(page, address, testIDs);
        await page.waitForTimeout(3000);
        heaps.push(await measureHeapMB(page));
    }
    await Promise.all(contestants.map(({context}) => context.close()));
    await server.close();
    await bareServer.close();

    return contestants.map(({name: contestant, starts}, index) => ({
        contestant,
        heapMB: heaps[index] ?? Number.NaN,
        frame: median(starts.map(({frame}) => frame)),
        firstPaint: median(starts.map(({firstPaint}) => firstPaint)),
        usable: median(starts.map(({usable}) => usable)),
    }));
}

export const name = 'Start in Chromium for somebody who is signed in';

export async function run(): Promise<Row[]> {
    const results = await measureAll();
    return results.flatMap(({contestant, firstPaint, frame, usable, heapMB}) => [
        {line: `${contestant}: first paint`, value: firstPaint, unit: 'ms'},
        {line: `${contestant}: frame`, value: frame, unit: 'ms'},
        {line: `${contestant}: usable`, value: usable, unit: 'ms'},
        {line: `${contestant}: heap`, value: heapMB, unit: 'MB'},
    ]);
}

async function main(): Promise<void> {
    const results = await measureAll();
    const limit = results[0]?.usable ?? Number.NaN;
    printTable({
        title: `${name} (medians of ${STARTS} starts)`,
        columns: ['first paint', 'frame', 'usable', 'times the bare app', 'heap'],
        rows: results.map(({contestant, firstPaint, frame, usable, heapMB}) => ({
            name: contestant,
            values: [formatMs(firstPaint), formatMs(frame), formatMs(usable), (usable / limit).toFixed(2), `${heapMB.toFixed(1)} MB`],
        })),
        notes: [
            'Goals: a new account is usable in at most twice the time of the bare app; the large one in at most twice the time of the new one, and 30 MB.',
            "The app's frame is its tab bar. It is usable when the inbox's first rows are drawn. The heap is taken three seconds later.",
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
