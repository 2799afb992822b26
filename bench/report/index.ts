import type {Page} from '@playwright/test';
import {type RunningServer, startServer} from '../../server/testing';
import {makeReport, OWNER_LOGIN} from '../../tests/journeys/expenseReports';
import {countRedrawn, watchRedrawnExpenses} from '../../tests/journeys/redrawnExpenses';
import {timeUntilDrawn} from '../chat/inPage';
import {openContext, signIn} from '../signedInBrowser';
import {formatMs, median, printTable} from '../table';

/** A build that is there already. */
const GIVEN_FOLDER = process.env.APP_FOLDER;
const APP_FOLDER = GIVEN_FOLDER ?? `${process.env.BENCH_FOLDER ?? 'dist'}/web`;
const SIZES = [5, 500];
const ROUNDS = 9;
const WARM_UP_ROUNDS = 2;
const WHEEL = {pixelsPerSecond: 5000, stepMs: 16, duration: 4000};
const CATEGORIES = ['Travel', 'Office Supplies'];

const LIST = '[data-testid="money-request-report-actions-list"]';
const ROW = '[data-testid="ReportExpenseRow"]';

const nameOf = (size: number) => `Report of ${size} expenses`;

/** Pinned, since so many expenses put the inbox into focus mode. */
async function makeReportOf(server: RunningServer, size: number): Promise<void> {
    const expenses = Array.from({length: size}, (_, index) => ({
        merchant: `Shop ${index} of ${size}.`,
        amount: 500 + index * 7,
        created: `2024-03-${10 + (index % 19)}`,
        category: CATEGORIES[index % CATEGORIES.length],
        comment: `Purchase ${index}`,
    }));
    const {reportID, owner} = await makeReport(server, expenses, {reportName: nameOf(size)});
    await owner.send('TogglePinnedChat', {reportID, pinnedValue: true});
}

/** From a press on its row in the inbox until the report's first rows are painted. */
async function timeOpening(page: Page, size: number): Promise<number> {
    await page
        .getByTestId('OptionRowLHN')
        .filter({hasText: nameOf(size)})
        .first()
        .hover();
    await page.mouse.down();
    const drawn = page.evaluate(timeUntilDrawn, {event: 'pointerup' as const, selector: ROW, text: ` of ${size}.`});
    await page.waitForTimeout(70);
    await page.mouse.up();
    const {ms} = await drawn;
    // The server's answer must not fall into the next measurement.
    await page.waitForTimeout(1500);
    return ms;
}

/** Runs inside the page. A frame is blank when one of five heights of the list lies in the room that is kept for undrawn rows. */
async function countBlankFrames({selector, duration}: {selector: string; duration: number}) {
    const list = [...document.querySelectorAll(selector)].at(-1);
    const result = {blank: 0, all: 0, distance: 0};
    for (const end = performance.now() + duration; list && performance.now() < end; result.all++) {
        await new Promise(requestAnimationFrame);
        const {top, height} = list.getBoundingClientRect();
        const entries = list.querySelector('[role="group"]');
        const gaps = [entries?.firstElementChild, entries?.lastElementChild].flatMap((gap) => gap?.getBoundingClientRect() ?? []);
        const isBlank = (share: number) => gaps.length < 2 || gaps.some((gap) => gap.top < top + height * share && gap.bottom > top + height * share);
        result.blank += Number([0.05, 0.25, 0.5, 0.75, 0.95].some(isBlank));
    }
    return {...result, distance: list?.scrollTop ?? 0};
}

async function measureScrolling(page: Page) {
    await page.locator(LIST).last().hover();
    const frames = page.evaluate(countBlankFrames, {selector: LIST, duration: WHEEL.duration});
    for (let last = Date.now(), end = last + WHEEL.duration; last < end; ) {
        await new Promise((resolve) => setTimeout(resolve, WHEEL.stepMs));
        const elapsed = Date.now() - last;
        last += elapsed;
        // A wheel doesn't wait for the page.
        page.mouse.wheel(0, (WHEEL.pixelsPerSecond * elapsed) / 1000).catch(() => {});
    }
    return frames;
}

async function main(): Promise<void> {
    if (!GIVEN_FOLDER) {
        const {buildWebApp} = await import('../../scripts/lib/project.mjs');
        const {code, output} = await buildWebApp({folder: APP_FOLDER});
        if (code !== 0) {
            throw new Error(output);
        }
    }
    const server = await startServer({app: APP_FOLDER, isDev: true});
    const reports = SIZES.map((size): {size: number; times: number[]} => ({size, times: []}));
    for (const size of SIZES) {
        await makeReportOf(server, size);
    }
    const context = await openContext();
    await context.addInitScript(watchRedrawnExpenses);
    const page = await context.newPage();
    await signIn(page, server, OWNER_LOGIN);
    await page.getByRole('button', {name: 'Got it'}).click();

    for (let round = -WARM_UP_ROUNDS; round < ROUNDS; round++) {
        for (const {size, times} of reports) {
            const ms = await timeOpening(page, size);
            times.push(...(round < 0 ? [] : [ms]));
        }
    }
    const redrawn = await countRedrawn(page, async () => {
        await page.locator(LIST).last().getByTestId('TransactionCheckbox').first().click();
        await page.getByRole('button', {name: '1 selected'}).waitFor();
    });
    const {blank, all, distance} = await measureScrolling(page);

    printTable({
        title: `An expense report in Chromium (medians of ${ROUNDS} rounds, until painted)`,
        columns: [...SIZES.map((size) => `${size} expenses`), 'goal'],
        rows: [
            {name: 'opening a stored report', values: [...reports.map(({times}) => formatMs(median(times))), 'at most twice']},
            {name: 'rows that a tick redraws', values: ['', `${redrawn?.rows.length}${redrawn?.isListRedrawn ? ' and the list' : ''}`, '1']},
            {name: `blank frames at ${WHEEL.pixelsPerSecond} px/s, over ${Math.round(distance)} px`, values: ['', `${blank} of ${all}`, '0']},
        ],
    });
    await context.close();
    await server.close();
}

main().then(
    () => process.exit(),
    (error: unknown) => {
        console.error(error);
        // The server and the browser would keep a failed measurement alive.
        process.exit(1);
    },
);
