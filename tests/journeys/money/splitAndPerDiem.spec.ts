/*
 * Takes per diems, splits, tracked expenses and a shared bill through their screens, and checks
 * the sums that come out. One browser does the work while others, signed in as the approver, a
 * colleague or an accountant, show what reaches them through the server. Wrong input is tried
 * before the right one, so each form has to show its message and then recover. The final buttons
 * are often pressed twice in a row, which must do no more than one press.
 */
import type {Page} from '@playwright/test';
import {createID} from '../../../server/records/builders';
import {type RunningServer, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {makeReport, OWNER_LOGIN} from '../expenseReports';

/**
 * A plain string has to match the whole name. A regular expression such as /^End time/ serves for
 * buttons whose name goes on after the label.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const option = (page: Page, text: string) => page.getByRole('option').filter({hasText: text, visible: true}).first();
/**
 * Unlike the buttons, fields are found by part of the name and without regard to case, so "amount"
 * also finds a field called "Amount".
 */
const field = (page: Page, name: string) => page.getByRole('textbox', {name}).filter({visible: true}).last();
const card = (page: Page, text: string) => page.getByTestId('TransactionPreview').filter({hasText: text, visible: true}).last();

/**
 * Waits until 99% of the screen lies within the window, so one that is only partly in view is not
 * examined yet.
 */
async function expectOpenAndAccessible(page: Page, testID: string) {
    await expect(page.getByTestId(testID)).toBeInViewport({ratio: 0.99});
    await expectAccessible(page, `[data-testid="${testID}"]`);
}

async function openChat({page}: App, ...texts: string[]) {
    // Each text narrows the rows further, so the chat must contain all of them: "Maya Lindqvist"
    // with "$12.34" passes over another chat with Maya that lacks this amount.
    await texts
        .reduce((rows, hasText) => rows.filter({hasText}), page.getByTestId('OptionRowLHN'))
        .first()
        .click();
}

/** A day of the month that the calendar opens with. */
async function chooseDay(page: Page, label: string, day: number) {
    // The click goes to the parent of the text box, and the calendar it opens is taken as the last
    // dialog.
    await field(page, label).locator('..').click();
    await page.getByRole('dialog').last().getByText(String(day), {exact: true}).click();
    // The space and the comma fence the number in: day 1 would not be satisfied by a value with
    // "11, " in it. Waiting here also keeps the next step from running before the day has been
    // taken over.
    await expect(field(page, label)).toHaveValue(new RegExp(` ${day}, `));
}

/**
 * Speaks to the server without a browser, for commands that a test sends itself.
 */
async function signInClient(server: RunningServer, login: string) {
    const client = new TestClient(server.url);
    await client.signIn(login);
    return client;
}

describeSizes('a per diem', (size) => {
    test('goes from the plus button to the approver, priced by its lines', async ({app, openAnotherBrowser}) => {
        const [{page}, tomas] = [app, await openAnotherBrowser()];
        await Promise.all([app.signIn(OWNER_LOGIN), tomas.signIn('tomas@example.com')]);
        await page.getByTestId('floating-action-button').click();
        await page.getByRole('menuitem', {name: 'Create expense'}).first().click();
        await page.getByTestId('perDiem').click();
        await option(page, 'Larkspur Studio').click();
        await expect(option(page, 'New England')).toBeVisible();
        // Goes back from the destinations of the first workspace to pick another, whose own
        // destinations must then be offered.
        await page.getByTestId('IOURequestStepDestination').getByRole('button', {name: 'Back'}).click();
        await option(page, 'Tidewater Festival').click();
        await option(page, 'United States').click();

        // The start lies after the end on purpose, which must be refused before the days are put
        // the right way round.
        await chooseDay(page, 'Start date', 13);
        await chooseDay(page, 'End date', 11);
        await button(page, 'Next').click();
        await expect(page.getByText('Please choose a time at least one minute ahead.')).toBeVisible();
        await expectOpenAndAccessible(page, 'IOURequestStepTime');
        await chooseDay(page, 'Start date', 11);
        await chooseDay(page, 'End date', 13);
        // The times are those of whole days until somebody says otherwise.
        await button(page, 'Next').click();
        // The 11th to the 13th counts both ends, which makes three days.
        await expect(field(page, 'Quantity')).toHaveValue('3');
        await page.getByTestId('IOURequestStepSubrate').getByRole('button', {name: 'Back'}).click();
        await expect(page.getByTestId('IOURequestStepSubrate')).toHaveCount(0);
        await button(page, /^End time/).click();
        await expect(page.getByRole('textbox', {name: 'Hours'})).toBeFocused();
        for (const key of '1045') {
            // On the phone the digits are pressed on keys that the page shows; elsewhere they are
            // typed. Both enter 1045, which together with "PM" has to read 10:45 PM.
            await (size === 'phone' ? button(page, key).click() : page.keyboard.type(key));
        }
        await page.getByRole('radio', {name: 'PM'}).click();
        await button(page, 'Save').click();
        await expect(page.getByTestId('TimeModalPicker')).toHaveCount(0);
        await expect(button(page, /^End time/)).toContainText('10:45 PM');
        await button(page, 'Next').click();

        const addLine = async (name: string, quantity: string, buttonText: string) => {
            await page
                .getByTestId('IOURequestStepSubrate')
                .last()
                .getByRole('button', {name: /^Subrate/})
                .click();
            await option(page, name).click();
            // Waits for the list to close, so that the quantity is not filled in while the options
            // are still open.
            await expect(page.getByRole('option').filter({hasText: name})).toHaveCount(0);
            await field(page, 'Quantity').fill(quantity);
            await button(page, buttonText).click();
        };
        // Half a unit does not pass as a quantity, although it is above zero, and gets the same
        // message. The line stays open and is corrected to 2 below.
        await addLine('Full day', '0.5', 'Next');
        await expect(page.getByText('The quantity must be greater than zero.')).toBeVisible();
        await expectOpenAndAccessible(page, 'IOURequestStepSubrate');
        await field(page, 'Quantity').fill('2');
        await button(page, 'Next').click();
        // Two full days come to $136.00, so one is worth $68.00. The half day added later brings
        // $34.00 more, hence $170.00.
        await expect(button(page, 'Create $136.00 expense')).toBeVisible();
        // The trip ends at 10:45 PM, which is 22 hours and 45 minutes after midnight, or 22.75
        // hours.
        await expect(page.getByText('Last day: 22.75 hours')).toBeVisible();
        // The expense is not made yet, so after this reload the amount can only come from a draft
        // that was kept.
        if (size === 'wide') {
            await page.reload();
            await expect(button(page, 'Create $136.00 expense')).toBeVisible();
        }
        await button(page, 'Subrate').click();
        await addLine('Half day', '1', 'Save');
        await button(page, 'Create $170.00 expense').dblclick();

        await expect(card(page, 'United States')).toContainText('$170.00');
        // Opens the chat that the sender's page now shows; the leading slash is cut off because
        // paths are given without it, as in "r/…".
        await tomas.open(new URL(page.url()).pathname.slice(1));
        await expect(card(tomas.page, 'United States')).toContainText('$170.00');
    });
});

describeSizes('splitting an expense', () => {
    test('saves the amounts that are on screen: typed, by percent, and by date', async ({app, openAnotherBrowser}) => {
        const [{page}, maya] = [app, await openAnotherBrowser()];
        // The amount is in cents, and $100.01 divides evenly neither by two nor by three. Each way
        // of splitting therefore has to place leftover cents.
        const {reportID} = await makeReport(app.server, [{merchant: 'Hotel Tejo', amount: 10001}]);
        await Promise.all([app.signIn(OWNER_LOGIN, `r/${reportID}`), maya.signIn('maya@example.com', `r/${reportID}`)]);
        const amount = (place: number) => field(page, `Amount of split ${place}`);
        // Reads the rows in Maya's browser, so it shows what was saved and not what the editor's
        // page holds. The amounts are sorted as text, and the expected ones must be given in that
        // order.
        const expectSaved = (...amounts: string[]) =>
            expect
                .poll(async () => (await maya.page.getByTestId('ReportExpenseRow').allTextContents()).map((text) => /\$[\d.]+/.exec(text)?.[0]).sort())
                .toEqual(amounts);

        await button(page, 'More').click();
        await page.getByRole('menuitem', {name: 'Split'}).click();
        await amount(1).fill('70');
        // The comma counts as a decimal point: 70.00 and 40.50 make 110.50, which is 10.49 more
        // than 100.01.
        await amount(2).fill('40,5');
        await button(page, 'Save').click();
        await expect(page.getByText('Total amount is $10.49 greater than the original expense.')).toBeVisible();
        await expectOpenAndAccessible(page, 'SplitExpensePage');

        await page.getByTestId('split-percentage').click();
        await field(page, 'Percentage of split 1').fill('70');
        // With two splits the other one takes the rest: 70 leaves 30, and 12.5 typed into the
        // second sets the first to 87.5.
        await expect(field(page, 'Percentage of split 2')).toHaveValue('30');
        await field(page, 'Percentage of split 2').fill('12,5');
        await expect(field(page, 'Percentage of split 1')).toHaveValue('87.5');
        await expectOpenAndAccessible(page, 'SplitExpensePage');
        await field(page, 'Percentage of split 2').fill('50');
        // At 50 percent each the parts add up to the whole again, so the message about the total
        // has to go.
        await expect(page.getByText(/^Total amount is/)).toHaveCount(0);

        await button(page, 'Edit split 2').click();
        await expectOpenAndAccessible(page, 'SplitExpenseEditPage');
        await button(page, /^Description/).click();
        await page.getByTestId('IOURequestStepDescription').getByRole('textbox').fill('Bed & breakfast');
        await button(page, 'Save').click();
        await expect(page.getByTestId('IOURequestStepDescription')).toHaveCount(0);
        await button(page, 'Save').click();
        await expect(page.getByTestId('SplitExpenseEditPage')).toHaveCount(0);
        // The split is not saved yet, so both the description with its ampersand and the amount
        // have to outlast the reload. The second part carries the odd cent: 50.00 and 50.01.
        await page.reload();
        await expect(page.getByTestId('SplitListItem').last()).toContainText(/\$50\.01.*Bed & breakfast/);
        await button(page, 'Save').dblclick();
        await expectSaved('$50.00', '$50.01');

        await page.getByTestId('ReportExpenseRow').first().click();
        await page.getByTestId('ExpenseRow-amount').getByRole('button').click();
        await page.getByTestId('split-date').click();
        await chooseDay(page, 'Start date', 11);
        await chooseDay(page, 'End date', 11);
        await button(page, 'Split by date').click();
        // A single day gives nothing to divide, so equal dates are refused.
        await expect(page.getByText("The end date can't be the same as the start date.")).toBeVisible();
        await expectOpenAndAccessible(page, 'SplitExpensePage');
        await chooseDay(page, 'End date', 13);
        await button(page, 'Split by date').click();
        // Three days share 10001 cents: 3333 for each of the first two, and the last takes the
        // remaining 3335. These three replace the two parts saved before.
        await expect(amount(3)).toHaveValue('33.35');
        await page.getByTestId('SplitExpensePage').getByRole('button', {name: 'Save'}).first().click();
        await expectSaved('$33.33', '$33.33', '$33.35');
        await expect(page.getByTestId('ReportExpenseRow').filter({visible: true})).toHaveCount(3);
    });
});

test('tracked expenses are submitted, categorised and shared later', async ({app, openAnotherBrowser}) => {
    // The accountant's browser is opened now but signed in only at the end, since sharing the
    // expense is what brings that account into being.
    const [{page}, leo, accountant] = [app, await openAnotherBrowser(), await openAnotherBrowser()];
    await Promise.all([app.signIn('maya@example.com'), leo.signIn('leo@example.com')]);
    const track = async (amount: string) => {
        await page.getByTestId('floating-action-button').click();
        await page.getByRole('menuitem', {name: 'Create expense'}).first().click();
        await page.getByTestId('manual').click();
        await field(page, 'amount').fill(amount);
        await button(page, 'Next').click();
        await option(page, '(you)').click();
        await button(page, /^Merchant/).click();
        // The amount is part of the merchant's name, so each tracked expense has a card that can
        // be told from the others.
        await field(page, 'Merchant').fill(`Kiosk ${amount}`);
        await button(page, 'Save').click();
        await button(page, `Create $${amount} expense`).click();
        // Waits for the confirmation to close, because the caller goes on at once with the buttons
        // in the chat.
        await expect(page.getByTestId('IOURequestStepConfirmation')).toHaveCount(0);
    };

    await track('12.34');
    await button(page, 'Submit it to someone').click();
    await option(page, 'leo@example.com').click();
    await button(page, 'Submit $12.34').dblclick();
    await openChat(leo, 'Maya Lindqvist', '$12.34');
    await expect(card(leo.page, 'Kiosk 12.34')).toContainText('$12.34');

    await track('20.50');
    // Two expenses have been tracked by now, but the first was submitted; only the new one may
    // still offer this choice.
    await expect(page.getByRole('button', {name: 'Categorize it'})).toHaveCount(1);
    await button(page, 'Categorize it').click();
    await option(page, 'Tidewater Festival').click();
    await option(page, 'Equipment').click();
    await button(page, 'Categorize $20.50').click();
    await expect(card(page, 'Kiosk 20.50')).toContainText(/\$20\.50.*Equipment/);

    await track('7.00');
    await button(page, 'Nothing for now').click();
    // Turning the offer down must not be final: the same expense is shared afterwards from its
    // details.
    await card(page, 'Kiosk 7.00').click();
    await page.getByTestId('MoneyRequestHeader').getByRole('button', {name: 'More'}).click();
    await page.getByRole('menuitem', {name: 'View details'}).click();
    await button(page, 'Share it with my accountant').click();
    await page.getByTestId('IOURequestStepAccountant').getByRole('textbox').fill('books@accountants.example');
    await option(page, 'books@accountants.example').click();
    await option(page, 'Larkspur Studio').click();
    await expect(page.getByText('books@accountants.example will join')).toBeVisible();
    await button(page, 'Share $7.00').click();
    await expect(card(page, 'Kiosk 7.00')).toContainText('$7.00');
    await expect(page.getByTestId('IOURequestStepConfirmation')).toHaveCount(0);
    // The account has to exist on the server before the accountant signs in. Asking the services
    // directly avoids a wait on the screen.
    await expect.poll(() => app.server.services.accounts.findByLogin('books@accountants.example')).toBeTruthy();
    await accountant.signIn('books@accountants.example', new URL(page.url()).pathname.slice(1));
    await expect(card(accountant.page, 'Kiosk 7.00')).toContainText('$7.00');
});

test('the payer finishes a bill that has not been read, and the others see their shares', async ({app, openAnotherBrowser}) => {
    const [{page, server}, leo] = [app, await openAnotherBrowser()];
    const splits = ['maya', 'leo', 'priya'].map((name) => ({
        email: `${name}@example.com`,
        accountID: server.services.accounts.findByLogin(`${name}@example.com`)?.accountID,
    }));
    // The test chooses the ID itself, so it can open the chat by its address without looking for
    // it.
    const chatReportID = createID();
    const payer = await signInClient(server, 'maya@example.com');
    // The receipt is never read
    const {later} = server.services;
    // Work handed over for later is dropped while the bill is sent, so the amount stays unknown
    // and the payer has to enter it.
    server.services.later = () => {};
    const {jsonCode} = await payer.send('StartSplitBill', {
        chatReportID,
        transactionID: createID(),
        reportActionID: createID(),
        createdReportActionID: createID(),
        chatType: 'group',
        currency: 'USD',
        splits: JSON.stringify(splits.map((share, index) => ({...share, isCreator: index === 0}))),
        receipt: new File(['%PDF-1.4'], 'dinner.pdf', {type: 'application/pdf'}),
    });
    // The services are shared with the rest of the test, so the real function goes back as soon as
    // the command has been answered and before the browsers sign in.
    server.services.later = later;
    expect(jsonCode).toBe(200);
    await Promise.all([app.signIn('maya@example.com', `r/${chatReportID}`), leo.signIn('leo@example.com', `r/${chatReportID}`)]);
    await Promise.all([card(page, '').click(), card(leo.page, '').click()]);
    const seenByLeo = leo.page.getByTestId('SplitBillDetailsPage');
    await expect(seenByLeo).toContainText('The shares will show when it is done.');
    // Leo may look at the bill, but finishing it is up to Maya, so no button for it may show on
    // his side.
    await expect(seenByLeo.getByRole('button', {name: /^Split/})).toHaveCount(0);

    await button(page, 'Split expense').click();
    await expect(page.getByText('This field is required.')).toBeVisible();
    await button(page, /^Amount/).click();
    await field(page, 'amount').fill('100');
    await button(page, 'Save').click();
    // Of 10000 cents each of three people gets 3333, and the one cent left goes to the first
    // share: 33.34, 33.33 and 33.33.
    await expect(page.getByTestId('SplitBillDetailsPage')).toContainText(/\$33\.34.*\$33\.33.*\$33\.33/);
    await expectOpenAndAccessible(page, 'SplitBillDetailsPage');
    await button(page, 'Split $100.00').dblclick();

    // Leo's page has stayed open since before the amount was known, so the shares must reach it
    // without a reload.
    await expect(seenByLeo).toContainText(/\$33\.34.*\$33\.33.*\$33\.33/);
    await expectOpenAndAccessible(leo.page, 'SplitBillDetailsPage');
    await leo.open();
    await openChat(leo, 'Maya Lindqvist', '$33.33');
    await expect(leo.page.getByTestId('ReportCardTotal').last()).toContainText('$33.33');
});
