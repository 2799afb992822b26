/*
 * Checks the list of chats as Maya sees it in the browser, while a second client without a
 * browser, or the test server itself, changes the data behind it. The first test, run for each
 * window size, follows a row through a new message, pinning, marking and opening. The second fills
 * the list with generated groups to bring on focus mode, then leaves that mode and checks that the
 * long list holds its scroll place and obeys the keys. Both build on their own earlier steps, so
 * the order within a test matters.
 */
import type {Page} from '@playwright/test';
import {TestClient} from '../../../server/testing';
import {CONST} from '../../../src/CONST';
import {KORUNDKEYS} from '../../../src/KORUNDKEYS';
import {memberKey, mergeUpdate, setUpdate} from '../../../src/korund/types';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';
const ROOM_ID = '7000000000000002';

const rowsOf = (page: Page) => page.getByTestId('OptionRowLHN');
const rowOf = (page: Page, name: RegExp) => page.getByTestId('lhn-options-list').getByRole('button', {name});
/**
 * Counts among the rows that are drawn, from 0 at the top, and gives -1 if none of them contains
 * the name. It looks once without waiting, so a row should have been waited for before its place
 * is asked.
 */
const placeOf = async (page: Page, name: string) => (await rowsOf(page).allTextContents()).findIndex((text) => text.includes(name));

/**
 * Opens the context menu of a row and clicks one entry. Opening is tried again as a whole until
 * the entry shows; the short timeouts inside let a failed try end soon enough for the next one.
 */
async function choose(page: Page, row: RegExp, entry: string): Promise<void> {
    // The menu's code comes a moment after the start.
    await expect(async () => {
        // On a busy machine the menu of the try before may have come meanwhile.
        if ((await page.getByRole('dialog').count()) === 0) {
            await rowOf(page, row).click({button: 'right', timeout: 1000});
        }
        await expect(page.getByRole('menuitem', {name: entry, exact: true})).toBeVisible({timeout: 1000});
    }).toPass();
    await page.getByRole('menuitem', {name: entry, exact: true}).click();
    // The menu has to be gone before this returns, or the next call could take the closing one for
    // its own and skip the right click.
    await expect(page.getByRole('menuitem')).toHaveCount(0);
}

/**
 * Gives a time in the form with a space and without the final Z, counted in minutes from the start
 * of 2099: at(0) is 2099-01-01 00:00:00.000 and at(-1) is 2098-12-31 23:59:00.000.
 */
const at = (minute: number) => new Date(Date.UTC(2099, 0, 1, 0, minute)).toISOString().replace('T', ' ').slice(0, -1);
const reportKey = (number: number) => memberKey(KORUNDKEYS.COLLECTION.REPORT, String(8000 + number));

/** Read groups that are newer than all else: "Group 1" first. */
async function addGroups(app: App, count: number): Promise<void> {
    const participants = {[app.server.services.accounts.findByLogin(MAYA)?.accountID ?? 0]: {notificationPreference: 'always'}} as const;
    // Group 1 gets at(0), Group 2 at(-1) and so on, which sets their order. The read time at(100)
    // is later than any of these, so the groups count as read.
    const korundData = Array.from({length: count}, (_, index) =>
        mergeUpdate(reportKey(index + 1), {
            reportID: String(8001 + index),
            type: 'chat',
            chatType: 'group',
            reportName: `Group ${index + 1}`,
            participants,
            lastMessageText: 'Hello',
            lastVisibleActionCreated: at(-index),
            lastReadTime: at(100),
        }),
    );
    await app.order({do: 'tell', login: MAYA, korundData});
}

describeSizes('the inbox', (size) => {
    test('a new message moves its row and makes it bold; a row is pinned, marked and opened', async ({app}) => {
        const {page} = app;
        await app.signIn(MAYA);
        const room = /^#inspiration/;
        if (size === 'wide') {
            // Not the room: what arrives in the open chat is read at once.
            await rowOf(page, /^#design/).click();
        }
        await expect(rowOf(page, room)).not.toHaveAccessibleName(/unread/);
        expect(await placeOf(page, '#inspiration')).toBeGreaterThan(await placeOf(page, 'Studio lunch'));
        // The computed weight is a string, so the comparison further down turns both values into
        // numbers.
        const getWeight = () =>
            rowOf(page, room)
                .getByText('#inspiration')
                .evaluate((name) => getComputedStyle(name).fontWeight);
        const readWeight = await getWeight();

        const priya = new TestClient(app.server.url);
        await priya.signIn(PRIYA);
        await priya.send('AddComment', {reportID: ROOM_ID, reportActionID: '7400000001', reportComment: 'Look at <strong>this</strong>'});
        await expect(rowOf(page, room)).toHaveAccessibleName('#inspiration (unread) Larkspur Studio • Priya: Look at this');
        // The row has just been found by its new name, so its place cannot be -1 here.
        expect(await placeOf(page, '#inspiration')).toBeLessThan(await placeOf(page, 'Studio lunch'));
        expect(Number(await getWeight())).toBeGreaterThan(Number(readWeight));

        await choose(page, /^Leo Marchetti/, 'Pin');
        await expect(rowsOf(page).first()).toHaveAccessibleName(/^Leo Marchetti \(pinned\)/);
        await choose(page, /^Leo Marchetti/, 'Mark as unread');
        await expect(rowsOf(page).first()).toHaveAccessibleName(/^Leo Marchetti \(unread, pinned\)/);

        await expectAccessible(page, '[data-testid="BaseSidebarScreen"]', '[data-testid="floating-action-button"]');

        await rowOf(page, room).click();
        await expect(page).toHaveURL(new RegExp(`/r/${ROOM_ID}$`));
        await expect(rowsOf(page).filter({hasText: 'Look at this'})).not.toContainText('unread');
        // In the wide window the list stays beside the open chat. In the other one the test has to
        // go back before it can reach the Create button.
        if (size === 'wide') {
            await expect(rowOf(page, room)).toHaveAttribute('aria-current', 'page');
            await expect(page.getByTestId('ReportScreen').getByRole('textbox')).toBeFocused();
        } else {
            await page.goBack();
        }

        await page.getByRole('button', {name: 'Create', exact: true}).click();
        await page.getByRole('menuitem', {name: 'Start chat'}).click();
        await expect(page).toHaveURL(/\/new(\/chat)?$/);
    });

    test('many chats bring focus mode, once; a long list keeps its place and follows the keys', async ({app}) => {
        const {page} = app;
        const {accounts, store} = app.server.services;
        await app.signIn(MAYA);
        await expect(rowOf(page, /^Studio lunch/)).toBeVisible();
        await addGroups(app, CONST.REPORT.MAX_COUNT_BEFORE_FOCUS_UPDATE);
        // Nobody has offered it to her yet.
        store.setOwn(accounts.findByLogin(MAYA)?.accountID ?? 0, KORUNDKEYS.NVP_TRY_FOCUS_MODE, false);
        // The line above sets the value in the server's store; this one tells Maya's open page the
        // same.
        await app.order({do: 'tell', login: MAYA, korundData: [setUpdate(KORUNDKEYS.NVP_TRY_FOCUS_MODE, false)]});
        await page.getByRole('button', {name: 'Got it'}).click();
        await expect(rowOf(page, /^Priya Raman \(unread/)).toBeVisible();
        // Focus mode leaves out the chats that are read, so the groups go although they are the
        // newest.
        await expect(rowOf(page, /^(Studio lunch|Group)/)).toHaveCount(0);
        expect((await rowsOf(page).first().boundingBox())?.height).toBe(52);

        const getMode = () => store.getOwn(accounts.findByLogin(MAYA)?.accountID ?? 0, KORUNDKEYS.NVP_PRIORITY_MODE);
        await expect.poll(getMode).toBe(CONST.PRIORITY_MODE.GSD);
        await app.open('settings/preferences/priority-mode');
        await page.getByTestId('PriorityModePage').getByText('Most recent').click();
        // The page closes before the choice has reached the disk, and a reload in between would lose it.
        await expect.poll(getMode).toBe(CONST.PRIORITY_MODE.DEFAULT);
        await app.open('home');
        await expect(rowOf(page, /^Group 1 /)).toBeVisible();

        const getTop = async (name: RegExp) => (await rowOf(page, name).boundingBox())?.y;
        const list = page.getByTestId('lhn-options-list');
        // The browser cuts scrollTop to what the content allows, so reading back 1300 proves that
        // the list has become long enough.
        await expect.poll(() => list.evaluate((element) => Object.assign(element, {scrollTop: 1300}).scrollTop)).toBe(1300);
        // The list hears of its new place with the next frame.
        await page.evaluate(() => new Promise(requestAnimationFrame));
        const top = await getTop(/^Group 25 /);
        // Group 27 stood below Group 25 and now, with at(50) against at(0) for Group 1, belongs at
        // the very top. That puts one more row above Group 25, which would slide down by its
        // height if the list did not adjust its scroll place.
        await app.order({do: 'tell', login: MAYA, korundData: [mergeUpdate(reportKey(27), {lastVisibleActionCreated: at(50)})]});
        await expect(rowOf(page, /^Group 27 /)).toHaveCount(0);
        expect(await getTop(/^Group 25 /)).toBe(top);

        await page.getByRole('tab', {name: 'Workspaces'}).click();
        await expect(list).toBeHidden();
        await page.getByRole('tab', {name: 'Inbox'}).click();
        await expect.poll(() => getTop(/^Group 25 /)).toBe(top);

        // A single row takes part in the Tab order; from there the arrows and End move the focus.
        await expect(list.locator('[tabindex="0"]')).toHaveCount(1);
        await rowOf(page, /^Group 25 /).press('ArrowDown');
        await expect(rowOf(page, /^Group 26 /)).toBeFocused();
        await page.keyboard.press('End');
        await expect(rowOf(page, /archived/)).toBeFocused();
        await page.keyboard.press('Enter');
        await expect(page.getByTestId('HeaderView').getByText('archived')).toBeVisible();
    });
});
