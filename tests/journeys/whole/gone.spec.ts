/*
 * Checks that an expense still opens and can be mended after its category and its rate were
 * deleted. Commands sent straight to the server play the other people: Maya sets up and deletes,
 * Priya creates the expense. The browser is Priya's and stays on the expense throughout, so the
 * deletions must reach a page that is already open. A second browser then looks at the settings as
 * Maya.
 */
import {FESTIVAL_ID as policyID} from '../../../server/demo/festival';
import {createID} from '../../../server/records/builders';
import {findExpenseChat} from '../../../server/records/reports/reportPlaces';
import {TestClient} from '../../../server/testing';
import {describeSizes, expect, test} from '../app';

const VAN = 'F0E1D2C3B4A50012';

/**
 * The parameters are taken from TestClient, so a change to its send shows up here as a type error.
 */
async function send(client: TestClient, ...[command, fields]: Parameters<TestClient['send']>): Promise<void> {
    const {jsonCode, message} = await client.send(command, fields);
    // The command is compared with itself only so that a failure names the command that was
    // refused.
    expect([command, jsonCode, message]).toEqual([command, 200, undefined]);
}

// Which fields name what is in tests/network/pointers.test.ts.
describeSizes('what others have used goes', () => {
    test('an expense opens, says what is no longer there, and gets something else', async ({app, server, openAnotherBrowser}) => {
        const {store} = server.services;
        const [maya, priya] = [new TestClient(server.url), new TestClient(server.url)];
        await Promise.all([maya.signIn('maya@example.com'), priya.signIn('priya@example.com')]);
        const unit = Object.values(store.getPolicy(policyID)?.customUnits ?? {}).find(({name}) => name === 'Distance');
        const customUnitID = unit?.customUnitID ?? '';
        await send(maya, 'SetCustomUnitDefaultCategory', {policyID, customUnitID, category: 'Travel'});
        // The IDs are made here and sent along, so the test knows the thread's address without
        // reading it from an answer.
        const [threadID, iouReportID] = [createID(), createID()];
        const chatReportID = findExpenseChat(store, policyID, priya.accountID)?.reportID;
        const ids = {transactionID: createID(), reportActionID: createID(), transactionThreadReportID: threadID, createdReportActionIDForThread: createID()};
        const trip = {distance: 10, amount: 1100, currency: 'USD', created: '2026-12-01', customUnitRateID: VAN, category: 'Travel'};
        await send(priya, 'CreateDistanceRequest', {...ids, ...trip, policyID, chatReportID, iouReportID});

        const {page} = app;
        await app.signIn('priya@example.com', `r/${threadID}`);
        // The page must show the category before it is deleted. Otherwise it might load the later
        // state and never have to react.
        await expect(page.getByRole('button', {name: /^Category Travel/})).toBeVisible();
        await send(maya, 'DeleteWorkspaceCategories', {policyID, categories: '["Travel"]'});
        await send(maya, 'DeletePolicyDistanceRates', {policyID, customUnitID, customUnitRateID: VAN});
        await expect(page.getByText('Category no longer valid.')).toBeVisible();
        await expect(page.getByText('Rate not valid for this workspace').first()).toBeVisible();

        await page.getByRole('button', {name: /^Category Travel/}).click();
        await page.getByRole('option', {name: 'Production', exact: true}).click();
        await expect(page.getByText('Category no longer valid.')).toHaveCount(0);
        await page.getByRole('button', {name: /^Rate/}).click();
        await page.getByRole('option', {name: /^Car/}).click();
        await expect(page.getByText('Rate not valid for this workspace')).toHaveCount(0);
        // The amount is worked out anew from the same distance. Ten units cost 1100 at the deleted
        // rate, 110 each, and now come to $7.00, or 0.70 each.
        await expect(page.getByRole('button', {name: /\$7\.00/}).first()).toBeVisible();

        const office = await openAnotherBrowser();
        await office.signIn('maya@example.com', `workspaces/${policyID}/categories/settings`);
        // Waiting for another category first makes sure the list is drawn. On a page still
        // loading, a count of zero for Travel would prove nothing.
        await expect(office.page.getByText('Airlines')).toBeVisible();
        await expect(office.page.getByTestId('WorkspaceCategoriesSettingsPage').getByText('Travel', {exact: true})).toHaveCount(0);
    });
});
