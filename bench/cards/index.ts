import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {getFeedListKey} from '@/libs/model/CardUtils/facts/feedKeys';
import type {WorkspaceCardsList} from '@/types';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {FESTIVAL_FUND_ID} from '../../server/demo/year';
import {type RunningServer, startServer} from '../../server/testing';
import {getAppFolder} from '../getAppFolder';
import {meterWork} from '../lists';
import {type Measured, measureEvent} from '../measureEvent';
import {openContext, signIn} from '../signedInBrowser';
import {formatMs, median, printTable} from '../table';

const SIZES = [10, 5000];
const OPENINGS = 7;
const {VISA} = CONST.COMPANY_CARD.FEED_BANK_NAME;

/** Half of the feed's cards are the admin's, the others free. */
function fillFeed({services: {accounts, store}}: RunningServer, size: number): void {
    const accountID = accounts.findByLogin('maya@example.com')?.accountID;
    const numbers = Array.from({length: size}, (_none, index) => [index, `422222XXXXXX${String(index).padStart(4, '0')}`] as const);
    const held = numbers.slice(0, size / 2).map(([index, cardName]) => {
        const card = {cardID: 500_000 + index, accountID, bank: VISA, fundID: FESTIVAL_FUND_ID, cardName, state: CONST.LEDGERRA_CARD.STATE.OPEN};
        return [card.cardID, card] as const;
    });
    const cardList = Object.fromEntries(numbers.map(([index, cardName]) => [cardName, `sealed${index}`]));
    store.set(getFeedListKey(FESTIVAL_FUND_ID, VISA), {...Object.fromEntries(held), cardList} as WorkspaceCardsList);
}

async function openCards(page: Page, readWork: () => Promise<number>) {
    const press = (name: string | RegExp) => page.getByTestId('WorkspaceInitialPage').getByRole('button', {name}).click();
    await press('Overview');
    await page.waitForTimeout(700);
    const row = '[data-testid=WorkspaceCompanyCardsPage] [aria-label*="0003"], [data-testid=WorkspaceCompanyCardsPage] [aria-label*="2503"]';
    return measureEvent(page, readWork, 'pointerup', row, () => press(/^Company cards/));
}

async function measureFeed(app: string, size: number): Promise<Measured[]> {
    const server = await startServer({app, isDev: true, state: 'demo'});
    fillFeed(server, size);
    const context = await openContext();
    try {
        const page = context.pages()[0] ?? (await context.newPage());
        const readWork = await meterWork(page);
        await signIn(page, server, 'maya@example.com');
        await page.goto(`${server.url}workspaces/${FESTIVAL_ID}/company-cards`);
        await page.getByTestId('WorkspaceCompanyCardsPage').waitFor();
        await page.waitForTimeout(3000);
        // The first round loads code, which the app does ahead.
        await openCards(page, readWork);
        const openings: Measured[] = [];
        for (let round = 0; round < OPENINGS; round++) {
            openings.push(await openCards(page, readWork));
        }
        return openings;
    } finally {
        await context.close();
        await server.close();
    }
}

async function main(): Promise<void> {
    const app = await getAppFolder();
    const rows = [];
    for (const size of SIZES) {
        const openings = await measureFeed(app, size);
        const values = [median(openings.map(({time}) => time)), median(openings.map(({work}) => work))].map(formatMs);
        rows.push({name: `${size} cards`, values});
    }
    printTable({
        title: 'The company cards page, from the press on its menu row until the cards are painted',
        columns: ['opening', 'its work'],
        rows,
        notes: ['Goal: 150 ms. On a busy machine only the work of the processor counts, and how much more a large feed takes.'],
    });
}

void main();
