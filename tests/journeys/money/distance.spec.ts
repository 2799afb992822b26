/*
 * Makes distance expenses from mapped stops, typed addresses and a typed number, plus an ordinary
 * workspace expense, and compares the prices on the page with what the server has stored. begin
 * signs somebody in and returns a function that lists the transactions made since, which the tests
 * poll because saving runs behind the page. The small helpers open a row or stop, answer it and
 * wait for its page to close, so that the next step does not act too early. Amounts are positive
 * dollars on the page and negative cents in the store.
 */
import type {Locator, Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {type App, describeSizes, expect, test} from '../app';

const button = (page: Page, name: RegExp | string) => page.getByRole('button', {name});
const option = (page: Page, name: RegExp | string) => page.getByRole('option', {name});
const stops = (page: Page) => page.getByTestId('waypointRow');
const address = (page: Page) => page.getByRole('textbox', {name: 'Address'});
const confirmation = (page: Page) => page.getByTestId('IOURequestStepConfirmation');

/** Priya, or somebody else, at a start page in the festival's chat, or in the inbox. Gives what the server has of the expenses that they make. */
async function begin(app: App, startPage?: string, login = 'priya@example.com') {
    const {accounts, store} = app.server.services;
    const accountID = accounts.findByLogin(login)?.accountID ?? 0;
    const chat = findExpenseChat(store, FESTIVAL_ID, accountID);
    // Taken before signing in, so that what the account already had is left out and the tests can
    // compare the whole list.
    const before = store.listTransactionsFor(accountID);
    // The ids go in at the first slash: 'distance-new/map' becomes distance-new, the transaction's
    // id, the chat's id, then map. Without a startPage the path stays undefined.
    const path = startPage?.replace('/', `/${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}/${chat?.reportID}/`);
    await app.signIn(login, path && `create/submit/${path}`);
    // Looked up anew at each call, so a poll also sees later changes to a transaction.
    return () =>
        store
            .listTransactionsFor(accountID)
            .filter((id) => !before.includes(id))
            .map((id) => store.get(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION, id)));
}

/**
 * Picks the suggestion that begins with the name. The Address field going away shows that the
 * choice was taken.
 */
async function chooseStop(page: Page, opener: ReturnType<typeof stops>, name: string): Promise<void> {
    await opener.click();
    await address(page).fill(name);
    await page
        .getByTestId('IOURequestStepWaypoint')
        .getByRole('button', {name: new RegExp(`^${name}`)})
        .click();
    await expect(address(page)).toBeHidden();
}

async function typeStop(page: Page, opener: Locator, text: string): Promise<void> {
    await opener.click();
    await address(page).fill(text);
    await button(page, 'Save').click();
    await expect(address(page)).toBeHidden();
}

/**
 * Needs a choice that matches a single option. Waiting until it is gone keeps the next press from
 * coming while the list is still open.
 */
async function chooseInRow(page: Page, row: RegExp, choice: RegExp | string): Promise<void> {
    await button(page, row).click();
    await option(page, choice).click();
    await expect(option(page, choice)).toBeHidden();
}

describeSizes('a trip', () => {
    test('gets a stop, another order and another rate, reaches the approver, and its stops are changed later', async ({app, openAnotherBrowser}) => {
        const [{page}, tomas] = [app, await openAnotherBrowser()];
        const [listMade] = await Promise.all([begin(app), tomas.signIn('tomas@example.com')]);
        await page.getByTestId('floating-action-button').click();
        await page.getByRole('menuitem', {name: 'Track distance'}).first().click();
        await button(page, 'Next').click();
        await expect(page.getByText('Please enter at least two different addresses.')).toBeVisible();
        await chooseStop(page, stops(page).first(), 'Larkspur Studio');
        await chooseStop(page, stops(page).last(), 'Larkspur Studio');
        await expect(page.getByText('Please remove duplicate waypoints.')).toBeVisible();

        // By the keys alone
        await stops(page).last().click();
        await address(page).fill('park new york');
        await expect(button(page, /^Central Park/)).toBeVisible();
        // Enter with nothing highlighted must not take a suggestion on its own; ArrowDown has to
        // highlight one first.
        await address(page).press('Enter');
        await expect(page.getByText('Please select a suggested address')).toBeVisible();
        await address(page).press('ArrowDown');
        await address(page).press('Enter');
        await expect(address(page)).toBeHidden();
        await chooseStop(page, button(page, 'Add stop'), 'Flushing Meadows');
        await expect(stops(page)).toHaveText([/Larkspur/, /Central Park/, /Flushing/]);
        await expect(button(page, /^10.9 mi/)).toBeVisible();

        // The stop goes from first to second place and keeps the focus, so the same keys could
        // move it on.
        await stops(page).first().press('Alt+ArrowDown');
        await expect(stops(page)).toHaveText([/Central Park/, /Larkspur/, /Flushing/]);
        await expect(stops(page).nth(1)).toBeFocused();
        const top = await stops(page).first().boundingBox();
        await page.getByTestId('waypointGrip').last().hover();
        await page.mouse.down();
        // The drop is 5 pixels below the top of the first row. The move goes in eight steps, so
        // that the page sees a drag on its way and not a single jump.
        await page.mouse.move((top?.x ?? 0) + 100, (top?.y ?? 0) + 5, {steps: 8});
        await page.mouse.up();
        await expect(stops(page)).toHaveText([/Flushing/, /Central Park/, /Larkspur/]);
        // The order is now the first one reversed, so the length is again 10.9 miles. Pressing it
        // switches to kilometres: 10.9 x 1.609 = 17.54.
        await button(page, /^10.9 mi/).click();
        await expect(button(page, /^17.5\d km/)).toBeVisible();
        await button(page, 'Next').click();

        await expect(button(page, 'Create $7.90 expense')).toBeVisible();
        await chooseInRow(page, /^To/, /^Tidewater Festival/);
        // Choosing the workspace brings in its rate: 10.9 miles at $0.70 make $7.63.
        await expect(button(page, 'Create $7.63 expense')).toBeVisible();
        await chooseInRow(page, /^Rate,? \$0.70/, /^Van/);
        await chooseInRow(page, /^Category/, 'Car');
        // The Van rate comes to $1.10 a mile: 10.9 x 1.10 = 11.99.
        await button(page, 'Create $11.99 expense').click();
        await expect.poll(listMade).toMatchObject([{amount: -1199, taxCode: 'id_SALES', taxAmount: -44}]);
        await expect(page.getByTestId('TransactionPreview')).toContainText('$11.99');
        await tomas.open(new URL(page.url()).pathname.slice(1));
        await expect(tomas.page.getByTestId('TransactionPreview')).toContainText('$11.99');

        // A change that is not saved is taken back
        await page.getByTestId('TransactionPreview').click();
        await button(page, /^Distance/).click();
        await chooseStop(page, stops(page).last(), 'Boston Common');
        await page.getByTestId('IOURequestStepDistance').getByRole('button', {name: 'Back'}).click();
        await expect(stops(page)).toHaveCount(0);
        await button(page, /^Distance/).click();
        await expect(stops(page)).toHaveText([/Flushing/, /Central Park/, /Larkspur/]);
        await stops(page).last().click();
        await button(page, 'Delete waypoint').click();
        await expect(button(page, /^7.13 mi/)).toBeVisible();
        await button(page, 'Save').click();
        await expect(button(page, /^Distance,? 7.13/)).toBeVisible();
        // 7.13 miles at $1.10 make 784 cents. The change is looked for in modifiedAmount, beside
        // the amount of the first save.
        await expect.poll(listMade).toMatchObject([{modifiedAmount: -784}]);
    });
});

test('a trip that is made offline waits for its price, and never shows as 0', async ({app}) => {
    const {page} = app;
    // Granted and set before the app is opened, so that 'Use current location' meets no question
    // from the browser.
    await page.context().grantPermissions(['geolocation']);
    await page.context().setGeolocation({latitude: 40.7174, longitude: -73.9996});
    const listMade = await begin(app, 'distance-new/map');
    await stops(page).first().click();
    await button(page, 'Use current location').click();
    await expect(stops(page).first()).toContainText('Your Location');

    await app.goOffline();
    // The first stop has to outlive the reload, since just the last one is typed after it.
    await app.reloadOffline();
    await expect(page.getByText('The map will be generated when you go back online.')).toBeVisible();
    await typeStop(page, stops(page).last(), '830 Fifth Avenue, New York');
    await button(page, 'Next').click();
    await chooseInRow(page, /^Category/, 'Car');
    // Without a connection the typed address has no route yet, so length and price are unknown,
    // and a 0 would look like a real price.
    await expect(button(page, /^Distance,? Pending/)).toBeVisible();
    await expect(confirmation(page)).not.toContainText('$0.00');
    await button(page, /^Create/).click();
    const card = page.getByTestId('MoneyRequestReportPreview');
    await expect(card).toContainText('Pending');
    await expect(card).not.toContainText('$0.00');
    await card.getByTestId('TransactionPreview').click();
    await expect(page.getByTestId('ExpenseRow-amount')).toContainText('Pending');
    await expect(page.getByTestId('ReportScreen').last()).not.toContainText('$0.00');
    // The rows of its chat and of the report itself
    const inboxRows = page.getByTestId('OptionRowLHN');
    await expect(inboxRows.filter({hasText: 'Pending...'})).toHaveCount(2);
    await expect(inboxRows.filter({hasText: '$0.00'})).toHaveCount(0);
    await page.goBack();

    await button(page, 'Add to this chat').click();
    await page.getByRole('menuitem', {name: 'Track distance'}).click();
    await typeStop(page, stops(page).first(), '139 Tremont Street, Boston');
    await typeStop(page, stops(page).last(), '830 Fifth Avenue, New York');
    await button(page, 'Next').click();
    await button(page, /^Category/).click();
    // chooseInRow would fail if more than one option matched Car, so this takes the first and
    // waits for the row to show it.
    await option(page, 'Car').first().click();
    await expect(button(page, /^Category,? Car/)).toBeVisible();
    await button(page, /^Create/).click();
    await expect(card.getByTestId('TransactionPreview')).toHaveCount(2);
    await card
        .getByRole('button', {name: /^Expense Report/})
        .first()
        .click();
    await expect(page.getByTestId('ReportTotal')).toContainText('Pending...');
    await expect(page.getByTestId('ReportScreen').last()).not.toContainText('$0.00');
    await page.goBack();

    await app.goOnline();
    await expect(card).toContainText('$2.64');
    // Both trips get their price after reconnecting. A set is compared because their order does
    // not matter, and a trip still without its price keeps the poll waiting.
    await expect.poll(() => new Set(listMade().map((trip) => trip?.amount))).toEqual(new Set([-264, -13019]));
});

test('a typed distance is priced at the rate', async ({app}) => {
    const {page} = app;
    const listMade = await begin(app, 'distance-new/manual');
    await button(page, 'Next').click();
    await expect(page.getByText('Please enter a valid distance')).toBeVisible();
    await page.getByRole('textbox', {name: 'Distance'}).fill('12.5');
    await button(page, 'Next').click();
    await confirmation(page).getByRole('button', {name: 'Back'}).click();
    await expect(page.getByRole('textbox', {name: 'Distance'})).toBeInViewport();
    await expect(page.getByRole('textbox', {name: 'Distance'})).toHaveValue('12.5');
    await button(page, 'Next').click();
    await chooseInRow(page, /^Category/, 'Car');
    // 12.5 miles at $0.70 make $8.75.
    await button(page, 'Create $8.75 expense').click();
    await expect.poll(listMade).toMatchObject([{amount: -875, comment: {customUnit: {quantity: 12.5}}}]);
});

test('an admin whose trip has no fitting rate makes one on the way', async ({app}) => {
    const {page} = app;
    const listMade = await begin(app, 'distance-new/manual', 'maya@example.com');
    await page.getByRole('textbox', {name: 'Distance'}).fill('10');
    await button(page, 'Next').click();
    await button(page, /^Rate/).click();
    await button(page, 'Add rate').click();
    await page.getByRole('textbox', {name: 'Rate'}).fill('0.99');
    await button(page, 'Save').click();
    await chooseInRow(page, /^Category/, 'Car');
    // The rate just made applies without being chosen from the list: 10 x 0.99 = 9.90.
    await button(page, 'Create $9.90 expense').click();
    await expect.poll(listMade).toMatchObject([{amount: -990, comment: {customUnit: {quantity: 10}}}]);
});

describeSizes('an expense for a workspace', () => {
    test('has its category, tags and tax chosen, and changed once it is saved', async ({app}) => {
        const {page} = app;
        const listMade = await begin(app, 'start/manual');
        await page.getByRole('textbox', {name: 'Amount'}).fill('108');
        await button(page, 'Next').click();
        await button(page, /^Merchant/).click();
        await page.getByRole('textbox', {name: 'Merchant'}).fill('Bright Lights');
        await button(page, 'Save').click();

        await button(page, /^Category/).click();
        // Parts of words in another order still find 'Production: Stage: Rigging'.
        await page.getByRole('textbox', {name: 'Search'}).fill('rig prod');
        await option(page, 'Production: Stage: Rigging').click();
        // The lower tags depend on the ones above: City stays hidden until there is a Region, and
        // Europe then fills in Lisbon and Old Tram Depot by itself.
        await expect(button(page, /^City/)).toBeHidden();
        await chooseInRow(page, /^Region/, 'Europe');
        await expect(button(page, /^Venue,? Old Tram Depot/)).toBeVisible();
        await expect(button(page, /^Tax amount,? \$8.00/)).toBeVisible();
        // The lookahead keeps the pattern off the 'Tax amount' row, which also begins with Tax.
        await chooseInRow(page, /^Tax(?! amount)/, /^Reduced/);
        // The reduced tax is included in the amount too: 108 - 108 / 1.05 = 5.14.
        await button(page, /^Tax amount,? \$5.14/).click();
        const tax = page.getByTestId('IOURequestStepTaxAmountPage').getByRole('textbox');
        // The tax may not be more than the whole expense, so 109 is refused on $108.00. The 5
        // typed next is stored as 500 cents.
        await tax.fill('109');
        await button(page, 'Save').click();
        await expect(page.getByText('The maximum tax amount is $108.00.')).toBeVisible();
        await tax.fill('5');
        await button(page, 'Save').click();
        await button(page, 'Create $108.00 expense').click();
        await expect
            .poll(listMade)
            .toMatchObject([{category: 'Production: Stage: Rigging', tag: 'Europe:Lisbon:Old Tram Depot', taxCode: 'id_REDUCED', taxAmount: -500}]);

        await page.getByTestId('TransactionPreview').click();
        await chooseInRow(page, /^Region/, 'East Coast');
        await button(page, /^City/).click();
        // East Coast has two cities, so one has to be chosen; Boston then brings Dock Hall with
        // it.
        await expect(page.getByRole('option')).toHaveText(['Boston', 'New York']);
        await option(page, 'Boston').click();
        await chooseInRow(page, /^Tax(?! amount)/, /^Sales tax/);
        // The refusal is for the category alone. Its row must fall back to the old value, while
        // the changed tag and tax stay stored.
        await app.order({do: 'refuse', command: 'UpdateMoneyRequestCategory', times: 1});
        await chooseInRow(page, /^Category/, 'Equipment');
        await expect(button(page, /^Category,? Production: Stage: Rigging/)).toBeVisible();
        // The new tax rate has replaced the typed $5.00 with a computed $8.00.
        await expect.poll(listMade).toMatchObject([{tag: 'East Coast:Boston:Dock Hall', taxCode: 'id_SALES', taxAmount: -800}]);
    });
});
