import type {Page} from '@playwright/test';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {findExpenseChat} from '../../server/records/reports/reportPlaces';
import {control, type RunningServer, startServer} from '../../server/testing';
import {CONST} from '../../src/CONST';
import {KORUNDKEYS} from '../../src/KORUNDKEYS';
import {memberKey, mergeUpdate} from '../../src/korund/types';
import {getAppFolder} from '../getAppFolder';
import {openContext, signIn} from '../signedInBrowser';
import {formatMs, median, printTable} from '../table';

const LOGIN = 'priya@example.com';
const CATEGORIES = 2000;
const SEARCH_TEXT = 'site 12 cost';

async function openCategoryStep(page: Page, server: RunningServer): Promise<void> {
    const names = Array.from({length: CATEGORIES}, (_, index) => `Project ${index % 40}: Site ${index % 130}: Cost ${index}`);
    const categories = Object.fromEntries(names.map((name) => [name, {name, enabled: true}]));
    await control(server.url, {
        do: 'tell',
        login: LOGIN,
        korundData: [mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, FESTIVAL_ID), categories)],
    });
    const accountID = server.services.accounts.findByLogin(LOGIN)?.accountID ?? 0;
    const chat = findExpenseChat(server.services.store, FESTIVAL_ID, accountID);
    await page.waitForTimeout(2000);
    await page.goto(`${server.url}create/submit/start/${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}/${chat?.reportID}/manual`);
    await page.getByRole('textbox', {name: 'Amount'}).fill('5');
    await page.getByRole('button', {name: 'Next'}).click();
    await page.getByRole('button', {name: /^Category/}).click();
    await page.getByRole('textbox', {name: 'Search'}).fill(`Cost ${CATEGORIES - 1}`);
    await page.getByRole('option', {name: `Cost ${CATEGORIES - 1}`}).waitFor();
    await page.getByRole('textbox', {name: 'Search'}).clear();
    await page.waitForTimeout(2000);
}

/** From each key until the rows have been painted. */
async function measureTyping(page: Page): Promise<number[]> {
    const times: number[] = [];
    await page.exposeFunction('noteTime', (time: number) => times.push(time));
    await page.evaluate(() =>
        addEventListener(
            'keydown',
            ({timeStamp}) => requestAnimationFrame(() => setTimeout(() => Reflect.get(window, 'noteTime')(performance.now() - timeStamp))),
            true,
        ),
    );
    for (const key of [...SEARCH_TEXT, ...Array<string>(SEARCH_TEXT.length).fill('Backspace')]) {
        await page.keyboard.press(key === ' ' ? 'Space' : key);
        await page.waitForTimeout(150);
    }
    return times;
}

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const context = await openContext();
    try {
        const page = await context.newPage();
        await signIn(page, server, LOGIN);
        await openCategoryStep(page, server);
        const times = await measureTyping(page);
        printTable({
            title: `The category step with ${CATEGORIES} categories, in Chromium`,
            columns: ['median', 'slowest'],
            rows: [{name: 'a typed letter', values: [formatMs(median(times)), formatMs(Math.max(...times))]}],
            notes: ['Goal: 50 ms.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
