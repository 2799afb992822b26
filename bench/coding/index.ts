import {ACCOUNTANT, BAKERY_ID} from '../../server/demo/areas/coding';
import {control, startServer} from '../../server/testing';
import {KORUNDKEYS} from '../../src/KORUNDKEYS';
import {memberKey, mergeUpdate} from '../../src/korund/types';
import {ROUTES} from '../../src/ROUTES';
import {getAppFolder} from '../getAppFolder';
import {meterWork} from '../lists';
import {type Measured, measureEvent} from '../measureEvent';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const CATEGORIES = 5000;
const ROUNDS = countRounds(7);
const SEARCH_TEXT = 'site 12 cost';

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const context = await openContext();
    try {
        const page = await context.newPage();
        await signIn(page, server, ACCOUNTANT);
        const names = Array.from({length: CATEGORIES}, (_, index) => `Project ${index % 40}: Site ${index % 130}: Cost ${index}`);
        const categories = Object.fromEntries(names.map((name) => [name, {name, enabled: true}]));
        const key = memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, BAKERY_ID);
        await control(server.url, {do: 'tell', login: ACCOUNTANT, korundData: [mergeUpdate(key, categories)]});
        await page.waitForTimeout(2000);
        await page.goto(server.url + ROUTES.WORKSPACE_TAGS.getRoute(BAKERY_ID));
        const readWork = await meterWork(page);
        const menu = (name: string) => page.getByTestId('WorkspaceInitialPage').getByRole('button', {name, exact: true});
        const table = '[data-testid=WorkspaceCategoriesPage]';

        const openings: Measured[] = [];
        const ticks: Measured[] = [];
        for (let round = 0; round <= ROUNDS; round++) {
            await menu('Tags').click();
            await page.getByTestId('WorkspaceTagsPage').waitFor();
            await page.waitForTimeout(700);
            openings.push(await measureEvent(page, readWork, 'pointerup', `${table} [role=switch]`, () => menu('Categories').click()));
            await page.waitForTimeout(700);
            const all = page.locator(table).getByRole('checkbox', {name: 'Select all'});
            ticks.push(await measureEvent(page, readWork, 'pointerup', `${table} [role=checkbox][aria-checked=true]`, () => all.click()));
            await all.click();
        }
        const keys: Measured[] = [];
        await page.locator(table).getByTestId('selection-list-text-input').click();
        for (const letter of [...SEARCH_TEXT, ...Array<string>(SEARCH_TEXT.length).fill('Backspace')]) {
            keys.push(await measureEvent(page, readWork, 'keydown', table, () => page.keyboard.press(letter === ' ' ? 'Space' : letter)));
        }
        const toRow = (name: string, measured: readonly Measured[]) => ({
            name,
            values: [median(measured.map(({time}) => time)), median(measured.map(({work}) => work))].map(formatMs),
        });
        printTable({
            title: `The page of ${CATEGORIES} categories, in Chromium`,
            columns: ['median', 'its work'],
            // The first round loads code, which the app does ahead.
            rows: [toRow('opening', openings.slice(1)), toRow('a typed letter', keys), toRow('ticking all', ticks.slice(1))],
            notes: ['Goals: 150 ms to open, 50 ms for a letter, 100 ms to tick all. On a busy machine only the work of the processor counts.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
