/*
 * Walks an approver through a submitted report with key presses alone, at the sizes that
 * describeSizes gives. The steps build on each other: the expense put on hold in the middle
 * decides the amount that can be approved at the end, which is then read from the server's store
 * as well as from the page. On the way, the accessibility check runs in both colour schemes.
 */
import type {Page} from '@playwright/test';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {expectAccessible} from './accessibility';
import {describeSizes, expect, test} from './app';
import {makeReport} from './expenseReports';
import {pressKeyOn, reach} from './keyboard';

/**
 * The amounts are in cents and differ, 1000, 2000 and 3000, so a total tells which expenses are in
 * it: 4000 can only be the first and the last.
 */
const EXPENSES = ['Lamp House', 'Gel Shop', 'Tape Store'].map((merchant, index) => ({
    ...{merchant, amount: (index + 1) * 1000, category: 'Production', created: `2024-03-0${index + 1}`},
}));

async function expectAccessibleInBothThemes(page: Page) {
    for (const colorScheme of ['dark', 'light'] as const) {
        await page.emulateMedia({colorScheme});
        // Waits until the page has taken up the scheme, or the check could still judge the colours
        // of the one before.
        await expect(page.locator('html')).toHaveCSS('color-scheme', colorScheme);
        await expectAccessible(page);
    }
}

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
        // The arrow moves from Lamp House to the row of Gel Shop. Space selects a row, while
        // Enter, further down, opens it.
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
        // The second Escape leaves the expense, and the focus must land on the row that opened it.
        await page.keyboard.press('Escape');
        await expect(findRow('Lamp House')).toBeFocused();

        await pressKeyOn(header.getByRole('button', {name: 'Approve'}));
        // $10.00 and $30.00 are left once the $20.00 of Gel Shop are on hold.
        await pressKeyOn(page.getByRole('button', {name: 'Approve only $40.00'}));
        await expect(header).toContainText('Waiting for Maya Lindqvist to approve');
        await expect.poll(() => server.services.store.getReport(reportID)?.total).toBe(-4000);

        if (size === 'phone') {
            await pressKeyOn(header.getByRole('button', {name: 'Back'}));
            // The name must now hold the new total, which the looser pattern of card would not
            // prove.
            await expect(page.getByRole('button', {name: /^Lisbon, .*\$40/})).toBeFocused();
        }
    });
});
