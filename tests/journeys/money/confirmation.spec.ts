/*
 * Takes expenses from the floating button through the confirmation step to the chat, in three
 * journeys: a split bill, an expense for a workspace, and one by somebody who has no workspace
 * yet. The first two also check that amounts derived from an answer follow when it changes. begin
 * and enterAmount lead to the confirmation, row finds an answer there by its label, and the saved
 * expense is looked up in the chat.
 */
import type {Page} from '@playwright/test';
import {type App, describeSizes, expect, test} from '../app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const confirmation = (page: Page) => page.getByTestId('IOURequestStepConfirmation');
/**
 * The label is tied to the start of the name, so 'Amount' does not also find the row 'Tax amount'.
 */
const row = (page: Page, label: string) => confirmation(page).getByRole('button', {name: new RegExp(`^${label}`)});
const option = (page: Page, text: string) => page.getByRole('option').filter({hasText: text, visible: true}).first();

async function enterAmount(page: Page, amount: string, buttonText = 'Next') {
    await page
        .getByRole('textbox', {name: /amount/i})
        .last()
        .fill(amount);
    await button(page, buttonText).click();
}

async function begin(page: Page, entry: string, amount: string) {
    await page.getByTestId('floating-action-button').click();
    await page.getByRole('menuitem', {name: entry}).first().click();
    await enterAmount(page, amount);
}

async function expectInChat({page}: App, chat: string, text: string) {
    // The row in the inbox must hold both the chat's name and the text, so the click waits until
    // the expense has reached this browser.
    await page.getByTestId('OptionRowLHN').filter({hasText: chat}).filter({hasText: text}).first().click();
    await expect(page.getByTestId('ReportScreen').getByText(text).first()).toBeVisible();
}

describeSizes('the confirmation', () => {
    test('splits a bill among three with one share typed, and names what does not add up', async ({app, openAnotherBrowser}) => {
        const [{page}, leo] = [app, await openAnotherBrowser()];
        await Promise.all([app.signIn('maya@example.com'), leo.signIn('leo@example.com')]);
        await begin(page, 'Split expense', '100');
        await option(page, 'leo@example.com').click();
        await option(page, 'priya@example.com').click();
        await button(page, /^Next/).click();

        const share = (name: string) => page.getByRole('textbox', {name: `Share of ${name}`});
        // 100 does not divide evenly by three, so Maya gets the odd cent: 33.34 + 33.33 + 33.33.
        await expect(share('Maya')).toHaveValue('33.34');
        await share('Leo').fill('120');
        await button(page, 'Split $100.00').click();
        // The other two shares fall to nothing, and 120 is still 20 more than the total.
        await expect(confirmation(page).getByText('The shares add up to $20.00 more than the total.')).toHaveCount(2);
        await share('Leo').fill('55,5');
        // The comma is read as a decimal point. 100 - 55.50 leaves 44.50, which the two untyped
        // shares divide: 22.25 each.
        await expect(share('Priya')).toHaveValue('22.25');
        await expect(confirmation(page).getByRole('alert')).toHaveCount(0);
        await button(page, 'Split $100.00').dblclick();

        await expectInChat(leo, 'Maya Lindqvist', '$55.50');
    });
});

test('an expense for a workspace asks for a merchant at its row, follows with its tax, and goes onto a new report with its attendees', async ({app}) => {
    const {page} = app;
    await app.signIn('priya@example.com');
    await begin(page, 'Create expense', '108');
    await option(page, 'Tidewater Festival').click();
    // The amount includes the tax: 108 - 108 / 1.08 = 8.
    await expect(row(page, 'Tax amount')).toContainText('$8.00');
    await button(page, 'Create $108.00 expense').click();
    await expect(confirmation(page).getByText('Please enter a valid merchant.')).toHaveCount(2);
    await row(page, 'Merchant').click();
    await page.getByRole('textbox', {name: 'Merchant'}).fill('Sound Hire');
    await button(page, 'Save').click();
    await expect(confirmation(page).getByRole('alert')).toHaveCount(0);

    await row(page, 'Tax amount').click();
    await enterAmount(page, '7', 'Save');
    await expect(row(page, 'Tax amount')).toContainText('$7.00');
    await row(page, 'Amount').click();
    await enterAmount(page, '90', 'Save');
    // A new amount replaces the tax that was typed: 90 - 90 / 1.08 = 6.67, not 7.
    await expect(row(page, 'Tax amount')).toContainText('$6.67');

    await row(page, 'Attendees').click();
    await page.getByTestId('IOURequestStepAttendees').getByRole('textbox').fill('Grandpa Joe');
    await option(page, 'Grandpa Joe').click();
    await button(page, 'Save').click();
    // $90.00 is divided by two although one guest was added, so the person who spends counts too.
    await expect(row(page, 'Attendees')).toContainText('$45.00 per person');
    await row(page, 'Report').click();
    await button(page, /^Remove from report/).click();
    await expect(row(page, 'Report')).toContainText('None');
    await row(page, 'Report').click();
    await button(page, /^Create report/).click();
    await expect(row(page, 'Report')).not.toContainText('None');
    await button(page, 'Create $90.00 expense').click();
    await expect(page.getByTestId('TransactionPreview').filter({hasText: 'Sound Hire'})).toContainText('$90.00');
});

test('somebody without a workspace makes one to give an expense a category', async ({app}) => {
    const {page} = app;
    // The account is made in the server's services before she signs in, as the journey needs
    // somebody without a workspace.
    app.server.services.accounts.ensure('nadia@example.com');
    await app.settle('nadia@example.com');
    await app.signIn('nadia@example.com');
    await begin(page, 'Create expense', '8');
    await option(page, '(you)').click();
    await row(page, 'Category').click();
    await button(page, 'Unlock this feature').click();
    await page.getByRole('textbox', {name: 'Workspace name'}).fill('Nadia Designs');
    await button(page, 'Confirm').click();
    await button(page, 'Got it, thanks').click();
    await option(page, 'Car').click();
    await row(page, 'Merchant').click();
    await page.getByRole('textbox', {name: 'Merchant'}).fill('Car Wash');
    await button(page, 'Save').click();
    // The workspace made on the way is now the one that the expense goes to, with no need to
    // choose it again.
    await expect(confirmation(page).getByText('Nadia Designs')).toBeVisible();
    await button(page, 'Create $8.00 expense').click();
    await expect(page.getByTestId('TransactionPreview').filter({hasText: 'Car Wash'})).toContainText('$8.00');
});
