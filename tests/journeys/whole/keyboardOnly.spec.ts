import type {Page} from '@playwright/test';
import type {Report} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {createID} from '../../../server/records/builders';
import {findValue, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';
import {makeReport} from '../expenseReports';
import {pressKeyOn, reach} from '../keyboard';

const EXPENSES = ['Lamp House', 'Gel Shop', 'Tape Store'].map((merchant, index) => ({
    merchant,
    amount: (index + 1) * 1000,
    category: 'Production',
    created: `2024-03-0${index + 1}`,
}));

async function expectAccessibleInBothThemes(page: Page) {
    for (const colorScheme of ['dark', 'light'] as const) {
        await page.emulateMedia({colorScheme});
        await expect(page.locator('html')).toHaveCSS('color-scheme', colorScheme);
        await expectAccessible(page);
    }
}

const FILES = {'slip.txt': 'text/plain', 'wall.png': 'image/png'};
const WALL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';
const LINK = 'https://example.com/a-link-that-reaches-to-the-end-of-the-line-and-lies-where-the-bar-of-the-message-would-be';

test('a chat is one stop of the Tab key, its files have names, and the viewer has the keyboard however it was opened', async ({app, server, page}) => {
    const priya = new TestClient(server.url);
    await priya.signIn('priya@example.com');
    const reportID = Object.values(findValue(await priya.send('OpenApp'), 'report_') as Record<string, Report>).find(
        (one) => one.reportName === '#design',
    )?.reportID;
    for (const [name, type] of Object.entries(FILES)) {
        await priya.send('AddComment', {reportID, reportActionID: createID(), file: new File([Buffer.from(WALL, 'base64')], name, {type})});
    }
    await priya.send('AddComment', {reportID, reportActionID: createID(), reportComment: `Look at this, please: <a href="${LINK}">${LINK}</a>`});
    await app.signIn('maya@example.com', `r/${reportID}`);
    const list = page.getByTestId('report-actions-list');
    const composer = page.getByRole('textbox', {name: 'Message'});
    const link = list.getByRole('link', {name: LINK});
    await expect(link).toBeVisible();
    await expect(composer).toBeFocused();
    await expectAccessible(page);

    await page.keyboard.press('Shift+Tab');
    await expect(list.getByRole('article', {name: 'Look at this'})).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(link).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(page.getByRole('toolbar').getByRole('button').first()).toBeFocused();
    await page.keyboard.press('ArrowRight');
    await expect(page.getByRole('toolbar').getByRole('button').nth(1)).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(composer).toBeFocused();

    await page.keyboard.press('Shift+Tab');
    await page.keyboard.press('ArrowUp');
    await expect(list.getByRole('article', {name: 'Priya Raman, wall.png'})).toBeFocused();
    const viewer = page.getByTestId(/^attachment-modal-/);
    const picture = list.getByRole('button', {name: 'View attachment: wall.png'});
    await picture.click();
    await expect(viewer.getByRole('heading', {name: 'wall.png'})).toBeFocused();
    await page.keyboard.press('Tab');
    await expect(viewer.getByRole('button', {name: 'Download'})).toBeFocused();
    await page.keyboard.press('Escape');
    await expect(viewer).toBeHidden();
    await expect(picture).toBeFocused();

    // The pointer comes to the end of the link, where the bar of a message usually stands.
    const {x, y, width} = (await link.boundingBox()) ?? {x: 0, y: 0, width: 0};
    await page.mouse.move(x, y + 8);
    await expect(page.getByRole('toolbar')).toBeVisible();
    await page.context().route(`${LINK}**`, (route) => route.fulfill({body: 'Here'}));
    const [opened] = await Promise.all([page.context().waitForEvent('page'), page.mouse.click(x + width - 8, y + 8)]);
    expect(opened.url()).toBe(LINK);
});

test('filters take what the Enter key is pressed on, names are typed one after the other, and the keyboard goes on in the results', async ({app, page}) => {
    await app.signIn('maya@example.com', 'search?q=type%3Aexpense');
    const row = (name: string) => page.getByTestId('SearchAdvancedFiltersPage').getByRole('button', {name});
    await pressKeyOn(page.getByTestId('SearchFiltersBar').getByRole('button', {name: 'Filters'}));

    await pressKeyOn(row('From'));
    const field = page.getByTestId('SearchFiltersFromPage').getByRole('textbox');
    await expect(field).toBeFocused();
    for (const name of ['Priya', 'Tomas']) {
        await page.keyboard.type(name);
        await expect(field).toHaveValue(name);
        await expect(page.getByRole('option', {name}).first()).toBeVisible();
        await page.keyboard.press('Enter');
        await expect(page.getByRole('option', {name, selected: true}).first()).toBeVisible();
    }
    await pressKeyOn(page.getByTestId('SearchFiltersFromPage').getByRole('button', {name: 'Save'}));
    await expect(row('From')).toContainText('Priya Raman, Tomas Okafor');

    await pressKeyOn(row('Group by'));
    const group = page.getByRole('option', {name: 'Card', exact: true});
    await reach(group, 'ArrowDown');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('option', {name: 'Card', exact: true, selected: true})).toBeVisible();
    await pressKeyOn(page.getByTestId('SearchFiltersGroupByPage').getByRole('button', {name: 'Save'}));
    await pressKeyOn(page.getByTestId('SearchAdvancedFiltersPage').getByRole('button', {name: 'View results'}));
    await expect(page).toHaveURL(/groupBy/);
    await expect(page.getByTestId('SearchAdvancedFiltersPage')).toHaveCount(0);
    await page.keyboard.press('Tab');
    await expect(page.getByTestId('SearchFiltersBar').getByRole('button', {name: 'Columns'})).toBeFocused();
});

test('the Enter key presses the main button of a dialog, and nothing else', async ({app, server, page}) => {
    const {reportID} = await makeReport(server, EXPENSES, {isSubmitted: true, policyID: FESTIVAL_ID});
    await app.signIn('tomas@example.com', `r/${reportID}`);
    const more = page.getByTestId('MoneyReportHeader').getByRole('button', {name: 'More'});
    await pressKeyOn(more);
    await reach(page.getByRole('menuitem', {name: 'Download as PDF'}), 'ArrowDown');
    await page.keyboard.press('Enter');
    await expect(page.getByRole('dialog').getByRole('button', {name: 'Download'})).toBeVisible();
    await Promise.all([page.waitForEvent('download'), page.keyboard.press('Enter')]);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(more).toBeFocused();
});

test('the Enter key ends a number, and does not press the field that gets the keyboard back', async ({app, page}) => {
    await app.signIn('maya@example.com', `workspaces/${FESTIVAL_ID}/taxes/new`);
    const field = page.getByTestId('WorkspaceCreateTaxPage').getByRole('button', {name: /^Value/});
    const panel = page.getByTestId('AmountSelectorModal');
    await field.click();
    await panel.getByRole('textbox').fill('7.5');
    await page.keyboard.press('Enter');
    await expect(field).toContainText('7.5%');
    await expect(panel).toHaveCount(0);
    await expect(field).toBeFocused();
});

test('the keyboard stays in what lies in front: a search, a list within a menu, a page without an address, and a step that was gone back to', async ({
    app,
    page,
}) => {
    await app.signIn('priya@example.com', 'search?q=type%3Aexpense');
    const {keyboard} = page;
    await pressKeyOn(page.getByRole('checkbox', {name: 'Select all'}), 'Space');
    await pressKeyOn(page.getByTestId('SearchBulkActionsButton'));
    await reach(page.getByRole('menuitem', {name: 'Export'}), 'ArrowDown');
    await keyboard.press('Enter');
    await keyboard.press('Tab');
    await expect(page.getByRole('menuitem', {name: 'Back, Export'})).toBeFocused();
    await keyboard.press('Escape');

    await keyboard.press('Control+k');
    const field = page.getByRole('dialog').getByRole('combobox');
    await expect(field).toBeFocused();
    await keyboard.press('Shift+Tab');
    await expect(field).toBeFocused();
    await keyboard.press('Escape');
    await expect(field).toHaveCount(0);

    await pressKeyOn(page.getByTestId('floating-action-button'));
    await reach(page.getByRole('menuitem', {name: 'Track distance'}), 'ArrowDown');
    await keyboard.press('Enter');
    const stop = (name: RegExp) => page.getByTestId('waypointRow').filter({hasText: name, visible: true});
    for (const [row, place] of [
        [/^Start/, 'Central Park'],
        [/^Stop/, 'Flushing Meadows'],
    ] as const) {
        // The row was drawn anew with its place. The Tab key goes on after it all the same.
        await pressKeyOn(stop(row));
        await expect(page.getByRole('textbox', {name: 'Address'})).toBeFocused();
        await keyboard.type(place);
        await reach(page.getByRole('button', {name: place}));
        await keyboard.press('Enter');
        await expect(stop(row)).toContainText(place);
    }
    await expect(page.getByRole('heading', {name: 'Track distance'})).toBeFocused();
    await expect(page.getByRole('button', {name: 'Next', exact: true})).toBeEnabled();
    await keyboard.press('Enter');
    await expect(page.getByRole('heading', {name: 'Track distance'})).toBeHidden();

    await app.open('no/such/page');
    await pressKeyOn(page.getByRole('button', {name: 'Back'}));
    await expect(page.getByRole('heading', {name: "We can't find this page"})).toBeHidden();
});

test('after a press of the mouse in a menu the keyboard presses what it stands on', async ({app, page}) => {
    await app.signIn('maya@example.com');
    const create = page.getByTestId('floating-action-button');
    await create.click();
    await page.mouse.click(700, 20);
    await expect(page.getByRole('menu')).toHaveCount(0);
    await create.focus();
    await page.keyboard.press('Enter');
    await page.getByRole('menuitem', {name: 'Start chat'}).click();
    // Its field takes the focus once it is there.
    await expect(page.getByTestId('NewChatSelectorPage').getByLabel('Name, email, or phone number').first()).toBeFocused();
    await page.getByTestId('NewChatSelectorPage').getByRole('button', {name: 'Back'}).focus();
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('NewChatSelectorPage')).toHaveCount(0);
});

describeSizes('the keyboard alone', (size) => {
    test('finds the report that waits, holds one of its expenses and approves the others', async ({app, server}) => {
        const {page} = app;
        const {reportID} = await makeReport(server, EXPENSES, {isSubmitted: true, policyID: FESTIVAL_ID});
        await app.signIn('tomas@example.com');
        const header = page.getByTestId('MoneyReportHeader');
        const card = page.getByRole('button', {name: /^Lisbon, /});
        const findRow = (merchant: string) => page.getByTestId('ReportExpenseRow').filter({hasText: merchant});

        // A list is one stop of the Tab key.
        await reach(page.locator('[data-testid=OptionRowLHN][tabindex="0"]'));
        await page.keyboard.press('End');
        await reach(page.getByRole('button', {name: /Priya Raman's expenses.*needs your attention.*Tidewater/}), 'ArrowUp');
        await page.keyboard.press('Enter');
        await pressKeyOn(card);
        await expect(header).toContainText('Waiting for you to approve');
        await expectAccessibleInBothThemes(page);

        await reach(findRow('Lamp House'));
        await page.keyboard.press('ArrowDown');
        await page.keyboard.press('Space');
        await pressKeyOn(header.getByRole('button', {name: '1 selected'}));
        await reach(page.getByRole('menuitem', {name: 'Hold'}), 'ArrowDown');
        await page.keyboard.press('Enter');
        await reach(page.getByRole('textbox', {name: 'Reason'}));
        await page.keyboard.type('Which stage was this for?');
        await page.keyboard.press('Enter');
        await expect(findRow('Gel Shop')).toContainText('On hold');

        await reach(findRow('Gel Shop'));
        await page.keyboard.press('ArrowUp');
        await page.keyboard.press('Enter');
        const merchant = page.getByTestId('ExpenseRow-merchant').getByRole('button');
        await reach(merchant);
        await expectAccessibleInBothThemes(page);
        await page.keyboard.press('Enter');
        await expect(page.getByTestId('IOURequestStepMerchant')).toBeVisible();
        // One thing after the other closes, and gives the focus back.
        await page.keyboard.press('Escape');
        await expect(merchant).toBeFocused();
        await page.keyboard.press('Escape');
        await expect(findRow('Lamp House')).toBeFocused();

        await pressKeyOn(header.getByRole('button', {name: 'Approve'}));
        await pressKeyOn(page.getByRole('button', {name: 'Approve only $40.00'}));
        await expect(header).toContainText('Waiting for Maya Lindqvist to approve');
        await expect.poll(() => server.services.store.getReport(reportID)?.total).toBe(-4000);

        if (size === 'phone') {
            await pressKeyOn(header.getByRole('button', {name: 'Back'}));
            await expect(page.getByRole('button', {name: /^Lisbon, .*\$40/})).toBeFocused();
        }
    });
});
