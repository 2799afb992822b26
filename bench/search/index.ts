import type {Page} from '@playwright/test';
import {BOOKKEEPER_LOGIN} from '../../server/demo/manyExpenses';
import {startServer} from '../../server/testing';
import {timeUntilDrawn} from '../chat/inPage';
import {getAppFolder} from '../getAppFolder';
import {measureScrolling, WHEEL} from '../scrolling';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const ROUNDS = countRounds(7);
const WARM_UP_ROUNDS = 2;
/** The server's answer must not fall into the next measurement. */
const PAUSE_MS = 700;

const byID = (testID: string) => `[data-testid="${testID}"]`;
const ROUTER = byID('SearchRouter');

async function time(page: Page, drawn: Parameters<typeof timeUntilDrawn>[0], act: () => Promise<void>): Promise<number> {
    const measuring = page.evaluate(timeUntilDrawn, drawn);
    // The page answers in order, so by now it listens.
    await page.evaluate(() => {});
    await page.waitForTimeout(70);
    await act();
    const {ms} = await measuring;
    await page.waitForTimeout(PAUSE_MS);
    return ms;
}

async function timeRound(page: Page, round: number) {
    const pressKey = (key: string, selector: string, text: string) => time(page, {event: 'keydown', selector, text}, () => page.keyboard.press(key));
    const pressMenu = async (name: string, row: string) => {
        await page.getByRole('navigation', {name: 'Searches'}).getByRole('button', {name, exact: true}).hover();
        await page.mouse.down();
        return time(page, {event: 'pointerup', selector: byID(row), text: 'Spender'}, () => page.mouse.up());
    };

    await page.keyboard.down('Control');
    const router = await pressKey('k', `${ROUTER} [role="option"]`, '');
    await page.keyboard.up('Control');
    await page.keyboard.type('spe', {delay: 200});
    const letter = await pressKey('n', `${ROUTER} [role="option"]`, 'spen');
    await page.keyboard.press('Escape');
    await page.locator(ROUTER).waitFor({state: 'hidden'});

    await pressMenu('Reports', 'SearchReportRow');
    const stored = await pressMenu('Expenses', 'SearchExpenseRow');
    const storedReports = await pressMenu('Reports', 'SearchReportRow');

    await page
        .getByTestId('SearchPage')
        .getByRole('combobox')
        .fill(`type:expense amount>${round + WARM_UP_ROUNDS + 1}`);
    await page.waitForTimeout(PAUSE_MS);
    const fresh = await pressKey('Enter', byID('SearchExpenseRow'), 'Spender');
    return {router, letter, stored, storedReports, fresh};
}

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true, state: 'books'});
    const context = await openContext();
    const page = await context.newPage();
    page.setDefaultTimeout(90_000);
    await signIn(page, server, BOOKKEEPER_LOGIN);
    const focusNotice = page.getByRole('button', {name: 'Got it'});
    await page.addLocatorHandler(focusNotice, () => focusNotice.click());
    await page.getByTestId('NavigationTabBar').getByText('Reports').click();
    await page.getByRole('navigation', {name: 'Searches'}).getByRole('button', {name: 'Expenses'}).click();
    await page.getByTestId('SearchExpenseRow').first().hover();
    await page.removeLocatorHandler(focusNotice);

    const rounds: Awaited<ReturnType<typeof timeRound>>[] = [];
    for (let round = -WARM_UP_ROUNDS; round < ROUNDS; round++) {
        const times = await timeRound(page, round);
        rounds.push(...(round < 0 ? [] : [times]));
    }
    const {blank, all, distance} = await measureScrolling(page, byID('SearchResultList'));

    const row = (name: string, part: keyof (typeof rounds)[number], goal: number) => ({
        name,
        values: [formatMs(median(rounds.map((times) => times[part]))), `${goal} ms`],
    });
    printTable({
        title: `Search in Chromium, in an account of 20,000 expenses (medians of ${ROUNDS} rounds, until painted)`,
        columns: ['measured', 'goal'],
        rows: [
            row('opening the router', 'router', 100),
            row('answering a typed letter', 'letter', 50),
            row('a stored search for expenses', 'stored', 100),
            row('a stored search for reports', 'storedReports', 100),
            row('a new search', 'fresh', 300),
            {name: `blank frames at ${WHEEL.pixelsPerSecond} px/s, over ${Math.round(distance)} px`, values: [`${blank} of ${all}`, '0']},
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
