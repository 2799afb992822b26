/*
 * Two browsers hold the same form open while one of them saves. The other form must take over the
 * new values, and pressing Save there must not bring back the old ones. Results are read from a
 * freshly opened form or from the server's store.
 */
import type {Page} from '@playwright/test';
import {type App, expect, test} from '../app';
import {makeReport, OWNER_LOGIN} from '../expenseReports';

const [MAYA, TOMAS] = ['maya@example.com', 'tomas@example.com'];

/**
 * Earlier pages can remain in the document beneath the current one, hence the last visible match.
 */
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const field = (page: Page, name: string) => page.getByRole('textbox', {name}).filter({visible: true}).last();

/**
 * Looks among the chats of MAYA and gives an empty string when none has that name.
 */
function findRoom({server}: App, name: string): string {
    const {store} = server.services;
    const {accountID = 0} = server.services.accounts.findByLogin(MAYA) ?? {};
    return store.listReportsOf(accountID).find((id) => store.getReport(id)?.reportName === name) ?? '';
}

test.describe('two people have the same page open', () => {
    test("a room's description: whoever only presses Save leaves the other's text", async ({app, openAnotherBrowser}) => {
        const other = await openAnotherBrowser();
        const address = `r/${findRoom(app, '#design')}/description`;
        await Promise.all([app.signIn(MAYA, address), other.signIn(TOMAS, address)]);
        const [maya, tomas] = [app.page, other.page];
        await expect(field(tomas, 'Room description')).toBeVisible();

        await field(maya, 'Room description').fill('Samples, prices and deadlines');
        await button(maya, 'Save').click();
        // Tomas has typed nothing yet, so his open form follows what was saved elsewhere.
        await expect(field(tomas, 'Room description')).toHaveValue('Samples, prices and deadlines');
        // The caret was at the end of the text, and still is.
        await field(tomas, 'Room description').press('!');
        await expect(field(tomas, 'Room description')).toHaveValue('Samples, prices and deadlines!');
        // Takes back his own character, so that he saves exactly the text he was given.
        await field(tomas, 'Room description').press('Backspace');
        await button(tomas, 'Save').click();
        await expect(field(tomas, 'Room description')).toHaveCount(0);

        await app.open(address);
        await expect(field(maya, 'Room description')).toHaveValue('Samples, prices and deadlines');
    });

    test('a split: amounts that the other one has changed stay, and so does what is typed', async ({app, openAnotherBrowser}) => {
        const other = await openAnotherBrowser();
        // Amounts are in cents: 10,000 is 100.00, first split into 20 and 80, later into 45 and
        // 55.
        const {reportID} = await makeReport(app.server, [{merchant: 'Hotel Tejo', amount: 10_000}]);
        // One after the other: a new code makes the one before invalid.
        await app.signIn(OWNER_LOGIN, `r/${reportID}`);
        await other.signIn(OWNER_LOGIN, `r/${reportID}`);
        const [laptop, phone] = [app.page, other.page];
        const amount = (page: Page, place: number) => field(page, `Amount of split ${place}`);
        await button(laptop, 'More').click();
        await laptop.getByRole('menuitem', {name: 'Split'}).click();
        await amount(laptop, 1).fill('20');
        await amount(laptop, 2).fill('80');
        await button(laptop, 'Save').click();
        await expect(laptop.getByTestId('ReportExpenseRow')).toHaveCount(2);

        for (const page of [laptop, phone]) {
            await page.getByTestId('ReportExpenseRow').first().click();
            await page.getByTestId('ExpenseRow-amount').getByRole('button').click();
            await expect(amount(page, 2)).toBeVisible();
        }
        // Noted rather than assumed, so that the check below only asks whether the value has moved
        // on from it.
        const first = await amount(phone, 1).inputValue();
        await amount(laptop, 1).fill('45');
        await amount(laptop, 2).fill('55');
        await button(laptop, 'Save').click();
        await expect(amount(phone, 1)).not.toHaveValue(first);
        await expect(amount(phone, 2)).toHaveValue('55.00');
        // Nothing was typed here. Old amounts sent by this form would put 20 and 80 back on the
        // server.
        await button(phone, 'Save').click();
        await expect(amount(phone, 1)).toHaveCount(0);

        const {store} = app.server.services;
        // `sort` without a function compares as text, so -4500 comes before -5500, the reverse of
        // their order as numbers. The expected list below relies on that.
        const parts = () =>
            store
                .listTransactionsOfReport(reportID)
                .map((id) => store.getTransaction(id)?.amount)
                .sort();
        await expect.poll(parts).toEqual([-4500, -5500]);
    });
});
