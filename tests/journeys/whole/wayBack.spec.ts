/*
 * Tests where going back leads, with the browser's own step and with the app's button. Forms with
 * unsaved text must ask before they let go; other pages must lead to the one beneath them, and
 * never to one that was left. Most checks note an address first and compare it after the way back,
 * so a wrong history entry shows even when the right page is drawn.
 */
import type {Page} from '@playwright/test';
import {createID} from '../../../server/records/builders';
import {describeSizes, expect, test} from '../app';
import {choose} from '../chatSteps';
import {makeReport, OWNER_LOGIN} from '../expenseReports';

/**
 * Pages lie on top of each other in the document, so the last visible match belongs to the
 * topmost.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const question = (page: Page) => page.getByRole('alertdialog', {name: 'Discard changes?'});
const field = (page: Page) => page.getByTestId('IOURequestStepDescription').getByRole('textbox');

/** Longer than a question needs that closes by itself. */
const LOOKING_MS = 600;

/**
 * Precondition: the form is open and holds `text`. It leaves everything as it found it, so the
 * caller can go on from the same form.
 */
async function expectKept(page: Page, text: string) {
    const address = page.url();
    // A refused step back has already used up a history entry, which has to be replaced. One that
    // is not replaced shows only when one goes back again, hence three rounds.
    for (const _attempt of [1, 2, 3]) {
        await page.goBack();
        await expect(question(page)).toBeVisible();
        await page.waitForTimeout(LOOKING_MS);
        // Looks twice with 600 ms between, because a question that appears and vanishes again
        // would pass the first look.
        await expect(question(page)).toBeVisible();
        await question(page).getByRole('button', {name: 'Cancel'}).click();
        await expect(question(page)).toHaveCount(0);
        await expect(field(page)).toHaveValue(text);
        await expect(page).toHaveURL(address);
    }
}

describeSizes("the browser's way back", () => {
    test('asks about a description that was not saved, as often as it is used, and leads out of it', async ({app, server}) => {
        const {page} = app;
        const {reportID} = await makeReport(server, [{merchant: 'Hotel Tejo', amount: 3330}]);
        await app.signIn(OWNER_LOGIN, `r/${reportID}`);
        const row = page.getByTestId('ExpenseRow-description').filter({visible: true}).last();
        await expect(row).toBeVisible();
        // Noted once the row is drawn, when the address of the report has settled.
        const report = page.url();
        await row.getByRole('button').first().click();
        await field(page).fill('Two nights');
        await expectKept(page, 'Two nights');

        // After a reload nothing of the earlier steps is left in memory, so the form has to ask
        // and find its way out from the address and the browser's history alone.
        await page.reload();
        await expect(field(page)).toBeVisible();
        await field(page).fill('Three nights');
        await page.goBack();
        await question(page).getByRole('button', {name: 'Discard changes'}).click();
        await expect(field(page)).toHaveCount(0);
        await expect(page).toHaveURL(report);
        // Covers both texts, "Two nights" and "Three nights": neither may have been saved.
        await expect(row).not.toContainText('nights');
    });

    test('asks the same of an expense that is being made', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com');
        await page.getByTestId('floating-action-button').click();
        await page.getByRole('menuitem', {name: 'Create expense'}).first().click();
        await page
            .getByRole('textbox', {name: /amount/i})
            .last()
            .fill('12');
        await button(page, 'Next').click();
        await page.getByRole('option').filter({hasText: 'Priya Raman', visible: true}).first().click();
        const confirmation = page.getByTestId('IOURequestStepConfirmation');
        await expect(confirmation).toBeVisible();
        // Here the way out leads to the confirmation, a step in the middle of making an expense,
        // not to a saved report.
        const address = page.url();
        await confirmation.getByRole('button', {name: /^Description/}).click();
        await field(page).fill('For the ferry');
        await expectKept(page, 'For the ferry');
        await page.goBack();
        await question(page).getByRole('button', {name: 'Discard changes'}).click();
        await expect(field(page)).toHaveCount(0);
        await expect(page).toHaveURL(address);
        // The expense that is being made has to outlast the reload, though its description was
        // discarded.
        await page.reload();
        await expect(confirmation).toBeVisible();
    });

    test('leads from a page that a dialog has opened to the page beneath', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', 'settings/subscription');
        const subscription = page.getByTestId('SubscriptionSettingsPage').filter({visible: true});
        await button(page, 'Compare plans').click();
        await button(page, 'Downgrade').click();
        await expect(page.getByTestId('WorkspaceDowngradePage')).toBeVisible();
        // The dialog closes while the new page opens. A late step in the history by the dialog
        // would take the page away again, and only a second look shows that.
        await page.waitForTimeout(LOOKING_MS);
        await expect(page).toHaveURL(/downgrade/);
        await page.goBack();
        await expect(page.getByTestId('WorkspaceDowngradePage')).toHaveCount(0);
        // One step must do: neither the dialog nor a second copy of the page may lie in between.
        await expect(subscription).toBeVisible();
        await expect(page).toHaveURL(/settings\/subscription$/);
    });
});

describeSizes('a chat that a search has found', () => {
    test('is there again after a report and replies that were opened from it, and so is the search', async ({app, server}) => {
        const {page} = app;
        const {chatReportID, owner} = await makeReport(server, [{merchant: 'Hotel Tejo', amount: 3330}], {isSubmitted: true});
        // The comment gives the search something to find that no other chat contains.
        await owner.send('AddComment', {reportID: chatReportID, reportActionID: createID(), reportComment: 'The Lisbon one is ready'});
        await app.signIn('maya@example.com', 'search?q=type%3Achat');
        await page.getByText('The Lisbon one is ready').first().click();
        const message = page.getByRole('article').filter({hasText: 'The Lisbon one is ready', visible: true}).last();
        await expect(message).toBeVisible();
        // The address of the chat as the search opened it; both ways back below must end exactly
        // here.
        const chat = page.url();
        // Uses the button of the app, where the tests above use the browser's step back.
        const goBackToChat = async () => {
            await button(page, 'Back').click();
            await expect(page).toHaveURL(chat);
            await expect(message).toBeVisible();
        };

        await page.getByTestId('MoneyRequestReportPreview').filter({hasText: 'Lisbon', visible: true}).last().getByText('Lisbon').first().click();
        await expect(page).toHaveURL(/search\/report\//);
        await expect(page.getByTestId('ReportScreen').filter({visible: true}).last()).toContainText('Hotel Tejo');
        await goBackToChat();

        await choose(page, 'The Lisbon one is ready', 'Reply in thread');
        await expect(page).not.toHaveURL(chat);
        // The thread opens within the search too, so that Back has the chat beneath it.
        await expect(page).toHaveURL(/search\/view\//);
        await goBackToChat();

        await button(page, 'Back').click();
        await expect(page).toHaveURL(/search\?q=type/);
        // No chat may remain on top of the results.
        await expect(page.getByTestId('ReportScreen').filter({visible: true})).toHaveCount(0);
    });
});

test('an address whose page somebody has no use for leads to another page, each time', async ({app}) => {
    const {page} = app;
    await app.signIn('priya@example.com', 'settings/wallet');
    // `pushState` alone tells nobody, so the event is sent by hand. Unlike `page.goto` it loads no
    // new document, and code already fetched stays there.
    const goTo = (path: string) =>
        page.evaluate((address) => {
            history.pushState(null, '', address);
            dispatchEvent(new PopStateEvent('popstate', {state: null}));
        }, `/${path}`);
    const see = (testID: string) => expect(page.getByTestId(testID).filter({visible: true})).toBeVisible();
    await see('WalletPage');
    // The second time its code is there already, so it is drawn sooner
    for (const _visit of [1, 2]) {
        await goTo('settings/subscription');
        // The profile appears in place of the subscription page, which this account can't use.
        await see('ProfilePage');
        await goTo('settings/wallet');
        await see('WalletPage');
    }
});
