import type {Page} from '@playwright/test';
import {type RunningServer, startServer} from '../../server/testing';
import {makeReport, OWNER_LOGIN} from '../../tests/journeys/expenseReports';
import {countRedrawn, watchRedrawnExpenses} from '../../tests/journeys/redrawnExpenses';
import {timeUntilDrawn} from '../chat/inPage';
import {getAppFolder} from '../getAppFolder';
import {measureScrolling, WHEEL} from '../scrolling';
import {openContext, signIn} from '../signedInBrowser';
import {formatMs, median, printTable} from '../table';

const SIZES = [5, 500];
const ROUNDS = 9;
const WARM_UP_ROUNDS = 2;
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

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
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
    const {blank, all, distance} = await measureScrolling(page, LIST);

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
