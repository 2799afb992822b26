import type {Page} from '@playwright/test';
import {type RunningServer, startServer} from '../../server/testing';
import {makeReport, OWNER_LOGIN} from '../../tests/journeys/expenseReports';
import {countRedrawn, watchRedrawnExpenses} from '../../tests/journeys/redrawnExpenses';
import {timeUntilDrawn} from '../chat/inPage';
import {getAppFolder} from '../getAppFolder';
import {measureScrolling, WHEEL} from '../scrolling';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const SIZES = [5, 500];
const ROUNDS = countRounds(7);
const WARM_UP_ROUNDS = 1;
const WINDOWS = {wide: {width: 1280, height: 800}, phone: {width: 390, height: 844}};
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
    // It comes after the one above, which has then begun to listen also in a busy page.
    await page.evaluate('');
    await page.mouse.up();
    const {ms} = await drawn;
    // The server's answer must not fall into the next measurement.
    await page.waitForTimeout(1500);
    return ms;
}

async function measureOpening(page: Page, isPhone: boolean): Promise<number[]> {
    const times = SIZES.map((): number[] => []);
    for (let round = -WARM_UP_ROUNDS; round < ROUNDS; round++) {
        for (const [index, size] of SIZES.entries()) {
            if (isPhone && page.url().includes('/r/')) {
                await page.goBack();
            }
            const ms = await timeOpening(page, size);
            times[index]?.push(...(round < 0 ? [] : [ms]));
        }
    }
    return times.map(median);
}

/** Neither the first tick, which brings out the boxes of all rows on a phone, nor the first of a row, which the pointer and the focus come to. */
async function countRedrawnRows(page: Page, isPhone: boolean): Promise<string> {
    const list = page.locator(LIST).last();
    const boxes = list.getByTestId('TransactionCheckbox');
    if (isPhone) {
        await list.locator(ROW).first().click({delay: 1000});
    } else {
        await boxes.first().click();
    }
    await page.getByRole('button', {name: '1 selected'}).waitFor();
    await boxes.nth(1).click();
    await page.getByRole('button', {name: '2 selected'}).waitFor();
    const redrawn = await countRedrawn(page, async () => {
        await boxes.nth(1).click();
        await page.getByRole('button', {name: '1 selected'}).waitFor();
    });
    return `${redrawn?.rows.length}${redrawn?.isListRedrawn ? ' and the list' : ''}`;
}

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
    for (const size of SIZES) {
        await makeReportOf(server, size);
    }
    const context = await openContext();
    await context.addInitScript(watchRedrawnExpenses);
    const page = await context.newPage();
    await signIn(page, server, OWNER_LOGIN);

    for (const [name, viewport] of Object.entries(WINDOWS)) {
        const isPhone = name === 'phone';
        await page.setViewportSize(viewport);
        await page.goto(server.url);
        // The rows stand still once the server has answered.
        await page.waitForTimeout(2000);
        const times = await measureOpening(page, isPhone);
        const redrawn = await countRedrawnRows(page, isPhone);
        const {blank, all, distance} = await measureScrolling(page, LIST);
        printTable({
            title: `An expense report in Chromium, ${name} window (medians of ${ROUNDS} rounds, until painted)`,
            columns: [...SIZES.map((size) => `${size} expenses`), 'goal'],
            rows: [
                {name: 'opening a stored report', values: [...times.map(formatMs), 'at most twice']},
                {name: 'rows that a tick redraws', values: ['', redrawn, '1']},
                {name: `blank frames at ${WHEEL.pixelsPerSecond} px/s, over ${Math.round(distance)} px`, values: ['', `${blank} of ${all}`, '0']},
            ],
        });
    }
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
