/*
 * Drives a browser through the life of an expense: editing, submitting, moving, holding and
 * deleting it. Where a test needs data of its own, a client without a browser or the report helper
 * puts it on the server first, and the page then signs in at the chat or report concerned.
 * Locators built from a field name carry both the edits and the checks. Many checks come in pairs:
 * what the page shows at once, and what remains after the server has accepted or refused the
 * command. Before going offline, a test must have loaded its screens and let earlier commands
 * arrive.
 */
import type {Page} from '@playwright/test';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {makeReport, OWNER_LOGIN} from '../expenseReports';

/**
 * Takes the last visible match, because the same test ID can occur more than once in a page. A
 * locator looks again at each use, so after navigation it may stand for another element.
 */
const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true}).last();
/**
 * With a string, `exact` demands the whole name, so "Delete" does not match "Delete expense".
 * Playwright ignores it for a regular expression, which has to bring its own anchors.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const row = (page: Page, field: string) => shown(page, `ExpenseRow-${field}`);

/** Tomas's first expense in the studio: a report of its own, without a category. Gives the ID of his chat there. */
async function addExpense({server}: App): Promise<string> {
    // A second session that talks to the server directly, so the expense exists before the browser
    // signs in.
    const tomas = new TestClient(server.url);
    await tomas.signIn('tomas@example.com');
    const {korundData = []} = await tomas.send('OpenApp');
    // The entry with the key "report_" holds many reports in one map, so its values are spread
    // out. Any other value is passed on as it is, possibly null, which is why the search below
    // uses optional chaining.
    const records = korundData.flatMap(({key, value}) => (key === 'report_' ? Object.values(value ?? {}) : [value]));
    const chatReportID = records.find((record) => record?.isOwnPolicyExpenseChat && record.policyID === WORKSPACE_ID)?.reportID;
    // Amounts are in cents: 1850 is shown as $18.50. The date is today's in UTC, cut from the
    // first ten characters of the ISO string.
    const expense = {amount: 1850, currency: 'USD', created: new Date().toISOString().slice(0, 10), merchant: 'Ferry Bar'};
    // The IDs are chosen here rather than by the server. The first test looks the expense up again
    // as 9001, so the two places must agree.
    const answer = await tomas.send('RequestMoney', {...expense, chatReportID, transactionID: '9001', reportActionID: '9002', iouReportID: '9003'});
    expect(answer.jsonCode).toBe(200);
    return chatReportID;
}

/**
 * Matches part of the option's text and takes the first visible hit, so the name given must not
 * occur in an earlier option.
 */
const choose = (page: Page, name: string) => page.getByRole('option').filter({hasText: name, visible: true}).first().click();

/**
 * Replaces the whole text of the last visible text box, so the step to be edited must already be
 * open.
 */
async function type(page: Page, text: string) {
    await page.getByRole('textbox').filter({visible: true}).last().fill(text);
    await button(page, 'Save').click();
}

/**
 * The exact name matters: "5" would otherwise match the 15th and the 25th as well.
 */
async function pickDay(page: Page, day: string) {
    await page.getByTestId('date-picker-calendar').getByRole('button', {name: day, exact: true}).click();
    await button(page, 'Save').click();
}

async function changeMerchant(page: Page, merchant: string) {
    // The name is needed because after a refusal the row also holds a Dismiss button.
    await row(page, 'merchant')
        .getByRole('button', {name: /^Merchant/})
        .click();
    await page.getByRole('textbox', {name: 'Merchant'}).fill(merchant);
    await button(page, 'Save').click();
}

describeSizes('one expense', () => {
    test('is opened from its card, mended, keeps its value when an edit is refused, and is submitted once', async ({app, server}) => {
        const {page} = app;
        const chatID = await addExpense(app);
        await app.signIn('tomas@example.com', `r/${chatID}`);
        // Matches "Ferry" and not the full merchant, because the card is used again at the end,
        // when the merchant has become Ferry Cafe.
        const card = page.getByTestId('MoneyRequestReportPreview').filter({hasText: /Ferry/});
        await expect(card).toContainText('Missing category');
        await card.getByRole('button', {name: /^Ferry Bar, \$18\.50/}).click();

        await expect(row(page, 'amount')).toContainText('$18.50');
        await expect(row(page, 'category')).toContainText('Missing category.');
        await expectAccessible(page, '[data-testid="MoneyRequestView"]');
        await row(page, 'category').getByRole('button').click();
        await page.getByRole('option', {name: 'Travel'}).first().click();
        // Compares the whole text of the row, label and value run together, so it also proves that
        // the warning about the missing category has gone.
        await expect(row(page, 'category')).toHaveText('CategoryTravel');

        // By keyboard, which then goes on from the same row.
        await row(page, 'description').getByRole('button').focus();
        // One Tab leads from the description to the merchant, so this step depends on the order of
        // the rows.
        await page.keyboard.press('Tab');
        await page.keyboard.press('Enter');
        await page.getByRole('textbox', {name: 'Merchant'}).fill('Ferry Cafe');
        await page.keyboard.press('Enter');
        await expect(row(page, 'merchant').getByRole('button')).toBeFocused();
        await expect(shown(page, 'ReportScreen')).toContainText(/changed the merchant to "Ferry Cafe"/);
        // Waits until the server has the new name. The refusal ordered next counts for one
        // merchant command, and an edit still under way could use it up.
        await expect.poll(() => server.services.store.getTransaction('9001')?.modifiedMerchant).toBe('Ferry Cafe');
        await app.order({do: 'refuse', command: 'UpdateMoneyRequestMerchant', times: 1});
        await changeMerchant(page, 'Ferry Kiosk');
        await expect(row(page, 'merchant').getByRole('alert')).toContainText('Unexpected error editing this expense');
        await row(page, 'merchant').getByRole('button', {name: 'Dismiss'}).click();
        // The row falls back to the last accepted value, Ferry Cafe, and not to the original Ferry
        // Bar. The whole text is compared, so the error must be gone too.
        await expect(row(page, 'merchant')).toHaveText('MerchantFerry Cafe');
        await expect(page.getByText('Ferry Kiosk')).toHaveCount(0);

        // The history grows beneath the switch, which stays where it was pressed.
        const reimbursable = row(page, 'reimbursable').getByRole('switch');
        await shown(page, 'ReportScreen')
            .getByText(/changed the merchant/)
            .scrollIntoViewIfNeeded();
        // The box is measured relative to the viewport, so a jump in scrolling would change it
        // just as a shift in layout would.
        const place = await reimbursable.boundingBox();
        await reimbursable.click();
        // The new history entry has to be there before the second measurement. That comparison is
        // made once, without retries, and could otherwise pass before the list has grown.
        await expect(shown(page, 'ReportScreen')).toContainText(/changed the expense to "non-reimbursable"/);
        await expect(reimbursable).not.toBeChecked();
        expect(await reimbursable.boundingBox()).toEqual(place);

        await app.open(`r/${chatID}`);
        // The second click lands while the button is changing into its successor. It must neither
        // act on that one nor open the report.
        await card.getByRole('button', {name: 'Submit'}).dblclick();
        await expect(card.getByRole('button', {name: /^(View|Approve)$/})).toBeEnabled();
        expect(page.url()).toContain(chatID);
        await expect(card).toContainText('Tomas spent');
    });

    test('is moved to another report, and stays in sight', async ({app}) => {
        const {page} = app;
        const {reportID} = await makeReport(app.server, [{merchant: 'Ferry Bar', amount: 1850}]);
        await makeReport(app.server, [], {reportName: 'Porto'});
        // A report with a single expense shows the field rows directly, so no expense has to be
        // picked from a list first.
        await app.signIn(OWNER_LOGIN, `r/${reportID}`);
        await row(page, 'report')
            .getByRole('button', {name: /^Report/})
            .click();
        await page.getByRole('option', {name: /^Porto/}).click();
        await expect(row(page, 'report')).toHaveText('ReportPorto');
        await expect(row(page, 'merchant')).toHaveText('MerchantFerry Bar');
        await expect(button(page, 'Submit')).toBeVisible();
        // The page has followed the expense: the heading is now that of the target report.
        await expect(page.getByRole('heading', {name: 'Porto'})).toBeVisible();
    });

    test('shows an edit of each field at once, and when that is refused, why and the old value', async ({app, server}) => {
        const {page} = app;
        const spent = {merchant: 'Echo Sound', amount: 6500, category: 'Production', comment: 'Monitors', taxCode: 'id_SALES', taxAmount: 481};
        const {reportID} = await makeReport(server, [spent], {policyID: FESTIVAL_ID});
        await app.signIn(OWNER_LOGIN, `r/${reportID}`);
        // Opening one of the steps fetches them all.
        await row(page, 'amount').getByRole('button').first().click();
        // Waiting for the focus proves that the step has loaded. Going offline sooner could leave
        // the later steps without their code.
        await expect(page.getByRole('textbox', {name: 'Amount'})).toBeFocused();
        await page.keyboard.press('Escape');
        // While offline no answer can arrive, so the new values seen in the loop come from the
        // page itself.
        await app.goOffline();
        // The command is the part after "UpdateMoneyRequest", so the first entry refuses
        // UpdateMoneyRequestAmountAndCurrency. The old value is checked twice, before the edit and
        // after the refusal. The last element is a function, so nothing is typed until the loop
        // has opened the step.
        const edits: Array<[field: string, command: string, before: string, after: string, enter: () => Promise<void>]> = [
            ['amount', 'AmountAndCurrency', '$65.00', '$70.00', () => type(page, '70')],
            ['description', 'Description', 'Monitors', 'Two monitors', () => type(page, 'Two monitors')],
            ['merchant', 'Merchant', 'Echo Sound', 'Echo Rental', () => type(page, 'Echo Rental')],
            ['date', 'Date', 'Mar 1, 2024', 'Mar 5, 2024', () => pickDay(page, '5')],
            ['category', 'Category', 'Production', 'Equipment', () => choose(page, 'Equipment')],
            ['taxRate', 'TaxRate', 'Sales tax', 'Reduced', () => choose(page, 'Reduced')],
            ['attendees', 'Attendees', 'Priya Raman', 'Leo Marchetti', () => choose(page, 'Leo Marchetti').then(() => button(page, 'Save').click())],
        ];
        for (const [field, command, before, after, enter] of edits) {
            // An order covers one command of one name, so the seven edits need one each, and the
            // switch below needs its own.
            await app.order({do: 'refuse', command: `UpdateMoneyRequest${command}`, times: 1});
            await expect(row(page, field)).toContainText(before);
            await row(page, field).getByRole('button').first().click();
            await enter();
            await expect(row(page, field)).toContainText(after);
        }
        // Kept out of the table because a switch opens no step and shows its value as a state, not
        // as text.
        const reimbursable = row(page, 'reimbursable').getByRole('switch');
        await app.order({do: 'refuse', command: 'UpdateMoneyRequestReimbursable', times: 1});
        await reimbursable.click();
        await expect(reimbursable).not.toBeChecked();

        // The waiting edits are now sent and refused, which turns the switch back on and puts an
        // error on each edited row.
        await app.goOnline();
        await expect(reimbursable).toBeChecked();
        for (const [field, , before] of edits) {
            await expect(row(page, field).getByRole('alert')).toContainText('Unexpected error editing this expense');
            // Dismissing clears the error. The old value is checked after it, so the dismissal
            // must not bring the refused one back.
            await row(page, field).getByRole('button', {name: 'Dismiss'}).click();
            await expect(row(page, field)).toContainText(before);
            await expect(row(page, field).getByRole('alert')).toHaveCount(0);
        }
    });
});

test('an expense is deleted from the menu of its card, and takes its report along', async ({app}) => {
    const {page} = app;
    await app.signIn('tomas@example.com', `r/${await addExpense(app)}`);
    const card = page.getByTestId('MoneyRequestReportPreview').filter({hasText: 'Ferry Bar'});
    // The toolbar with the menu belongs to the hovered card, so the pointer has to be there first.
    await card.hover();
    await page.getByRole('toolbar').getByRole('button', {name: 'Menu'}).click();
    await expect(page.getByRole('menuitem', {name: 'Hold'})).toBeVisible();
    await page.getByRole('menuitem', {name: 'Delete expense'}).click();
    await button(page, 'Delete').click();
    await expect(card).toHaveCount(0);
});

test('in the wide panel the receipt has its own pane, the arrows page through the report, and a hold is put on and taken off', async ({app}) => {
    const {page} = app;
    // The index keeps the two apart and in order: Ferry Bar costs $10.00 on March 1, Harbour Inn
    // $10.01 on March 2.
    const spent = ['Ferry Bar', 'Harbour Inn'].map((merchant, index) => ({merchant, amount: 1000 + index, created: `2024-03-0${index + 1}`}));
    const {reportID} = await makeReport(app.server, spent);
    await app.signIn(OWNER_LOGIN, `r/${reportID}`);
    // With two expenses the report shows a list, so one has to be opened before there are field
    // rows.
    await page.getByTestId('ReportExpenseRow').getByText('Ferry Bar').click();
    const header = shown(page, 'MoneyRequestHeader');
    await expect(shown(page, 'MoneyRequestReceiptView')).toContainText('Add receipt');
    await expect(shown(page, 'MoneyRequestView')).not.toContainText('Add receipt');
    await header.getByRole('button', {name: 'Next expense'}).click();
    await expect(row(page, 'merchant')).toContainText('Harbour Inn');
    // Harbour Inn is the last of the two, so there is nothing further to page to.
    await expect(header.getByRole('button', {name: 'Next expense'})).toBeDisabled();
    await expectAccessible(page, '[data-testid="MoneyRequestHeader"]');

    await header.getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Hold'}).click();
    await button(page, 'Got it').click();
    await page.getByRole('textbox', {name: 'Reason'}).fill('The receipt will follow');
    await button(page, 'Hold expense').click();
    await expect(header.getByRole('status')).toContainText('This expense was put on hold');
    await header.getByRole('button', {name: 'Remove hold'}).click();
    await expect(header.getByRole('status')).toHaveCount(0);

    await header.getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'Delete'}).click();
    await button(page, 'Delete').click();
    // Deleting Harbour Inn closes the panel. The report is left with one expense and shows the
    // rows of Ferry Bar itself.
    await expect(page.getByTestId('MoneyRequestHeader')).toHaveCount(0);
    await expect(row(page, 'merchant')).toContainText('Ferry Bar');
});

test('the rows of a trip are changed while offline and show it at once, and the server agrees afterwards', async ({app, server}) => {
    const {page} = app;
    const option = (name: string) => page.getByRole('option').filter({hasText: name, visible: true}).first().click();
    // Hides the helper of the same name above. It fills whichever input has the focus, so it
    // relies on each step focusing its field when it opens, and it does not save.
    const type = (text: string) => page.locator('input:focus').fill(text);
    const save = () => button(page, 'Save').click();
    await app.signIn(OWNER_LOGIN);
    await page
        .getByTestId('OptionRowLHN')
        .filter({hasText: /expenses.*Tidewater Festival/})
        .click();
    await button(page, 'Add to this chat').click();
    await page.getByRole('menuitem', {name: 'Track distance'}).click();
    await page.getByRole('tab', {name: 'Manual'}).click();
    await type('12');
    await button(page, 'Next').click();
    await button(page, /^Create .* expense/).click();
    await shown(page, 'TransactionPreview').click();
    // Reads the report ID from the current address, "r/123" giving "123", and takes the first
    // transaction on that report. It therefore works only while the page stays on the expense.
    const findStored = () => {
        const [id = ''] = server.services.store.listTransactionsOfReport(/r\/(\d+)/.exec(page.url())?.[1] ?? '');
        return server.services.store.getTransaction(id);
    };
    await expect(row(page, 'amount')).toContainText('$8.40');
    // The server must know the expense before the connection goes, so that the offline edits
    // change something already stored.
    await expect.poll(findStored).toBeTruthy();

    await app.goOffline();
    const edits: Array<[field: string, shows: string, enter: () => Promise<void>]> = [
        ['distance', '20 miles', () => type('20').then(save)],
        ['distanceRate', '$1.1', () => option('Van')],
        ['taxRate', 'Reduced', () => option('Reduced')],
        ['taxAmount', '$0.25', () => type('0.25').then(save)],
        ['attendees', 'Leo Marchetti', () => option('Leo Marchetti').then(save)],
    ];
    for (const [field, shows, enter] of edits) {
        await row(page, field).getByRole('button').first().click();
        await enter();
        await expect(row(page, field)).toContainText(shows);
    }
    await button(page, /^Region/).click();
    await option('Europe');
    // Only the region was chosen; the city Lisbon has to follow by itself.
    await expect(shown(page, 'MoneyRequestView')).toContainText(/RegionEurope.*CityLisbon/);
    await row(page, 'billable').getByRole('switch').click();
    await expect(row(page, 'billable').getByRole('switch')).toBeChecked();
    // Worked out while offline: 20 miles at $1.10 make $22.00, where 12 miles at the first rate
    // made $8.40.
    await expect(row(page, 'amount')).toContainText('$22.00');

    await app.goOnline();
    // Polls because the waiting commands arrive one after another. The tax typed as 0.25 is stored
    // as -25, in cents and with the sign turned, and the tag joins region and city with a colon.
    await expect.poll(findStored).toMatchObject({billable: true, taxCode: 'id_REDUCED', taxAmount: -25, tag: expect.stringMatching(/^Europe:Lisbon/)});
    await expect(row(page, 'amount')).toContainText('$22.00');
});
