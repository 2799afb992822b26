/*
 * Covers the categories, tags and taxes by which a workspace's expenses are coded. Two journeys
 * change categories through the page and then look in the server's store for the result, while a
 * third opens a list of settings pages and checks each for accessibility. Expenses are looked up
 * by merchant, so the merchant names must match the demo data or what the test itself sends.
 */
import type {Page} from '@playwright/test';
import {ACCOUNTANT, BAKERY_ID, BUILDERS_ID} from '../../../server/demo/areas/coding';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {type RunningServer, TestClient} from '../../../server/testing';
import {ROUTES} from '../../../src/ROUTES';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';

/**
 * Several pages can be in the document at once. Hidden ones are dropped, and of the visible ones
 * the last in document order is taken.
 */
const shown = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true}).last();
const press = (page: Page, name: RegExp | string) => page.getByRole('button', {name}).filter({visible: true}).last().click();

/**
 * Goes from the bakery's reports to their transaction IDs and then to the transactions, and
 * returns the first with this merchant. It reads the store anew on each call, so callers can poll
 * it for a change.
 */
function findExpense({services: {store}}: RunningServer, merchant: string) {
    const expense = store
        .listReportsOfPolicy(BAKERY_ID)
        .flatMap(({reportID}) => store.listTransactionsOfReport(reportID))
        .map((transactionID) => store.getTransaction(transactionID))
        .find((transaction) => transaction?.merchant === merchant);
    // Fails with the merchant's name here instead of with an undefined value further on.
    if (!expense) {
        throw new Error(`The bakery has no expense at "${merchant}".`);
    }
    return expense;
}

/** Each page with its address. They lie in the panel but for the lists. */
const PAGES: ReadonlyArray<readonly [testID: string, path: string]> = [
    ['WorkspaceCategoriesSettingsPage', ROUTES.WORKSPACE_CATEGORIES_SETTINGS.getRoute(BAKERY_ID)],
    ['CategoryFlagAmountsOverPage', ROUTES.WORKSPACE_CATEGORY_FLAG_AMOUNTS_OVER.getRoute(BAKERY_ID, 'Fees')],
    ['CategoryApproverPage', ROUTES.WORKSPACE_CATEGORY_APPROVER.getRoute(BAKERY_ID, 'Fees')],
    ['WorkspaceTagsPage', ROUTES.WORKSPACE_TAGS.getRoute(BUILDERS_ID)],
    ['WorkspaceViewTagsPage', ROUTES.WORKSPACE_TAG_LIST_VIEW.getRoute(BUILDERS_ID, 1)],
    ['TagSettingsPage', ROUTES.WORKSPACE_TAG_SETTINGS.getRoute(BUILDERS_ID, 1, 'Masonry')],
    ['WorkspaceTagsSettingsPage', ROUTES.WORKSPACE_TAGS_SETTINGS.getRoute(BAKERY_ID)],
    ['WorkspaceTaxesPage', ROUTES.WORKSPACE_TAXES.getRoute(BAKERY_ID)],
    ['WorkspaceCreateTaxPage', ROUTES.WORKSPACE_TAX_CREATE.getRoute(BAKERY_ID)],
    ['ValuePage', ROUTES.WORKSPACE_TAX_VALUE.getRoute(BAKERY_ID, 'id_FOOD')],
    ['WorkspaceTaxesSettingsPage', ROUTES.WORKSPACE_TAXES_SETTINGS.getRoute(BAKERY_ID)],
];

describeSizes('codes of expenses', () => {
    test('an admin renames one, asks for receipts, and finds the expense of a member without', async ({app, server}) => {
        const {page} = app;
        // Only the report ID is kept from this lookup. The category is read again later, after the
        // rename.
        const {reportID} = findExpense(server, 'Corner florist');
        await app.signIn(ACCOUNTANT, ROUTES.WORKSPACE_CATEGORIES.getRoute(BAKERY_ID));
        await expect(shown(page, 'WorkspaceCategoriesPage')).toContainText('Advertising');
        await expectAccessible(page, '[data-testid="WorkspaceCategoriesPage"]');
        await press(page, 'Advertising');
        await press(page, /^Name/);
        // The colon, percent sign and slash have a meaning in addresses, so this name also tests
        // that the category's page can still be reached after the rename.
        await page.getByRole('textbox', {name: 'Category name'}).fill('Shop window: 50%/flowers');
        await press(page, 'Save');
        // Its own page stays open under the new name.
        await expect(shown(page, 'CategorySettingsPage')).toContainText('Shop window: 50%/flowers');
        await expectAccessible(page, '[data-testid="CategorySettingsPage"]');
        await press(page, /^Require receipts over/);
        await page.getByRole('option', {name: 'Always require receipts'}).click();
        await expect(shown(page, 'CategorySettingsPage')).toContainText('Always require receipts');
        // The expense itself was never edited: renaming the category has to carry over to expenses
        // that already use it.
        await expect.poll(() => findExpense(server, 'Corner florist').category).toBe('Shop window: 50%/flowers');

        await app.open(ROUTES.REPORT_WITH_ID.getRoute(reportID));
        await expect(shown(page, 'ExpenseRow-category')).toContainText('Shop window: 50%/flowers');
        await expect(shown(page, 'MoneyRequestView')).toContainText('Receipt required');
    });

    test('who may add categories does so on the way through an expense', async ({app, server}) => {
        const {page} = app;
        const nora = new TestClient(server.url);
        await nora.signIn(ACCOUNTANT);
        // With categories switched off, the expense's category step has to offer the way to the
        // workspace's own list.
        await nora.send('EnablePolicyCategories', {policyID: BAKERY_ID, enabled: false});
        const chatReportID = findExpenseChat(server.services.store, BAKERY_ID, server.services.accounts.findByLogin(ACCOUNTANT)?.accountID ?? 0)?.reportID;
        // Keeps the first ten characters of the ISO time, which are the year, month and day in
        // UTC.
        const day = new Date().toISOString().slice(0, 10);
        // The client chooses these IDs, so the address below can name the expense and its thread
        // without reading them from an answer.
        const ids = {
            transactionID: '9001',
            reportActionID: '9002',
            iouReportID: '9003',
            transactionThreadReportID: '9004',
            createdReportActionIDForThread: '9005',
        };
        await nora.send('RequestMoney', {amount: 900, currency: 'USD', created: day, merchant: 'Windmill', chatReportID, ...ids});
        // 9001 and 9004 must stay equal to the transaction and thread IDs sent above.
        const step = ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute('edit', 'submit', '9001', '9004', ROUTES.REPORT_WITH_ID.getRoute('9004'));
        await app.signIn(ACCOUNTANT, step);
        await press(page, 'Edit categories');
        await press(page, 'Add category');
        await page.getByRole('textbox', {name: 'Category name'}).fill('Flour');
        await press(page, 'Save');
        await expect(shown(page, 'WorkspaceCategoriesPage')).toContainText('Flour');
        // Going back returns to the expense's category step, where the category just added must
        // now be on offer.
        await press(page, 'Back');
        await page.getByRole('option', {name: 'Flour'}).click();
        await expect.poll(() => findExpense(server, 'Windmill').category).toBe('Flour');
    });

    test('can be set by people who use a screen reader', async ({app}) => {
        const {page} = app;
        await app.signIn(ACCOUNTANT);
        for (const [testID, path] of PAGES) {
            await app.open(path);
            await expect(shown(page, testID)).toBeVisible();
            // Restricted to the page under test, so that a finding belongs to the page named in
            // this round of the loop.
            await expectAccessible(page, `[data-testid="${testID}"]`);
        }
    });
});
