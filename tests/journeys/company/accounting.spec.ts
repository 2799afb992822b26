/*
 * Walks one workspace through a QuickBooks Online connection, a sync, an export setting and the
 * export of a report, at each size that describeSizes supplies. Before each of the last three
 * steps the test orders a single failure, checks what the page says, then repeats the step and
 * expects success. The steps build on each other: without the connection there is nothing to sync
 * or export to.
 */
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';
import {makeReport} from '../expenseReports';

const QBO = 'quickbooksOnline';

describeSizes('from connecting to an exported report', () => {
    test('a sync, a setting and an export fail on the way, and each says how to go on', async ({app, server}) => {
        const {page} = app;
        await app.signIn('maya@example.com', `workspaces/${WORKSPACE_ID}/accounting`);

        // Start waiting before the click, or the popup could open unnoticed.
        const opened = page.waitForEvent('popup');
        await page.getByRole('button', {name: 'Connect QuickBooks Online'}).click();
        const signIn = await opened;
        await signIn.getByRole('button', {name: 'Harbour & Lane Ltd'}).click();
        await expect(signIn.getByText("You're connected")).toBeVisible();
        await signIn.close();
        const status = page.getByRole('status').filter({hasText: 'Harbour & Lane Ltd'});
        await expect(status).toContainText('Last synced', {timeout: 20_000});
        await expectAccessible(page);

        // The trouble lasts for one import, so the first sync fails and the second, started from
        // the error's own button, goes through.
        await app.order({do: 'troubleOutside', system: QBO, trouble: 'importVendors', times: 1});
        await page.getByRole('button', {name: 'More', exact: true}).click();
        await page.getByRole('menuitem', {name: 'Sync now'}).click();
        await expect(page.getByText(/Can't connect to QuickBooks Online \(".+"\)/)).toBeVisible({timeout: 20_000});
        await page.getByRole('button', {name: 'Sync now'}).click();
        await expect(page.getByText(/Can't connect to QuickBooks Online/)).toBeHidden();
        await expect(status).toContainText('Last synced', {timeout: 20_000});

        await app.order({do: 'refuse', command: 'UpdateQuickbooksOnlineExportDate', times: 1});
        await page.getByRole('button', {name: 'Export', exact: true}).click();
        const exportDate = page.getByRole('button', {name: /^Export date/});
        await exportDate.click();
        await page.getByRole('option', {name: /^Submitted date/}).click();
        // The refused choice isn't kept. Its error is dismissed before the same option is chosen
        // again.
        await expect(exportDate).toContainText('Not configured');
        await exportDate.click();
        await page.getByRole('button', {name: 'Dismiss'}).click();
        await page.getByRole('option', {name: /^Submitted date/}).click();
        await expect(exportDate).toContainText('Submitted date');
        await expectAccessible(page);

        const {reportID} = await makeReport(server, [{merchant: 'Corner Coffee', amount: 1250}], {isSubmitted: true});
        // Has to be ordered before the approval, because approving starts the export by itself.
        await app.order({do: 'troubleOutside', system: QBO, trouble: 'refusedExport', times: 1});
        await app.open(`r/${reportID}`);
        await page.getByRole('button', {name: 'Approve'}).first().click();
        await expect(page.getByText(/failed to export this report to QuickBooks Online/).first()).toBeVisible({timeout: 20_000});
        await page.getByRole('button', {name: 'Export to QuickBooks Online'}).first().click();
        await expect(page.getByText('exported to QuickBooks Online', {exact: true}).first()).toBeVisible();
        // The page has already reported success; this confirms that the server's own record
        // agrees.
        expect(server.services.store.getReport(reportID)?.isExportedToIntegration).toBe(true);
    });
});
