/*
 * Connects a workspace to two accounting systems, Xero at phone size and QuickBooks Desktop at
 * desktop size, and takes each as far as an exported report. Both journeys order refusals or
 * troubles along the way and expect the page to offer a way on. They end in exportReport, which
 * relies on a connection that has synced and export settings that are complete.
 */
import type {Page} from '@playwright/test';
import {getTwoFactorCode} from '../../../server/accounts/twoFactor';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {expectAccessible} from '../accessibility';
import {type App, expect, test} from '../app';
import {makeReport} from '../expenseReports';

const MAYA = 'maya@example.com';
/** A sync has several stages. */
const SYNC = {timeout: 60_000};
const ACCOUNTING = `workspaces/${WORKSPACE_ID}/accounting`;

/**
 * Can match several buttons, and a click on more than one fails. Callers add first() where that
 * may happen.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true});

/**
 * Expects the offer to be open already, and closes the confirmation so that the interrupted step
 * can go on.
 */
async function upgrade(page: Page): Promise<void> {
    await button(page, 'Unlock this feature').click();
    await button(page, 'Got it, thanks').click();
}

/** Approves a report of Priya's, which then goes into the books by itself. */
async function exportReport(app: App, system: string): Promise<void> {
    // A new report is made on each call, so the exported flag checked at the end can't come from
    // an earlier export.
    const {page, server} = app;
    const {reportID} = await makeReport(server, [{merchant: 'Corner Coffee', amount: 1250}], {isSubmitted: true});
    await app.open(`r/${reportID}`);
    await button(page, 'Approve').first().click();
    await expect(page.getByText(`exported to ${system}`).first()).toBeVisible(SYNC);
    expect(server.services.store.getReport(reportID)?.isExportedToIntegration).toBe(true);
}

test.describe('Xero', () => {
    // Set for this group alone; the QuickBooks Desktop journey below uses a wide window.
    test.use({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});

    test('from an account that needs protection first to an exported report', async ({app, server}) => {
        test.slow();
        const {page} = app;
        await app.signIn(MAYA, ACCOUNTING);
        await button(page, 'Connect Xero').click();
        await button(page, 'Enable').click();
        await button(page, 'Copy').click();
        await button(page, 'Next').click();
        // The setup link carries the secret from which the codes are computed, so the test can act
        // as the authenticator app.
        const link = await page.locator('a[href^="otpauth"]').getAttribute('href');
        await page.getByLabel('Two-factor code').focus();
        // No further press on "Connect Xero" follows, so the wait for the popup must begin before
        // the code is typed.
        const opening = page.waitForEvent('popup');
        // Computed for the server's clock, because a code holds only for a short time and the
        // server checks it by that clock.
        await page.keyboard.type(getTwoFactorCode(new URL(link ?? '').searchParams.get('secret') ?? '', server.services.clock.now()));
        await button(page, 'Got it').click();
        // Connecting goes on by itself.
        const signIn = await opening;
        await signIn.getByRole('button', {name: 'Tidewater Festival'}).click();
        await expect(signIn.getByText("You're connected")).toBeVisible();
        await signIn.close();
        const organization = button(page, /^Organization/);
        await expect(organization).toContainText('Tidewater Festival', SYNC);

        await organization.click();
        await page.getByRole('option', {name: 'Tidewater Shop'}).click();
        // Choosing another organization starts a sync of its own, which has to finish before its
        // categories can be mapped.
        await expect(page.getByRole('status').filter({hasText: 'Last synced'})).toBeVisible(SYNC);
        await button(page, 'Import').click();
        await button(page, /^Tracking categories/).click();
        await page.getByRole('switch', {name: 'Import'}).click();
        // Refuses just the next mapping. The line falls back to the contact default, and the same
        // choice works once the error is dismissed.
        await app.order({do: 'refuse', command: 'UpdateXeroMapping', times: 1});
        const counter = button(page, /^Import Counter as/);
        await counter.click();
        await page.getByRole('option', {name: 'Tags'}).click();
        await expect(counter).toContainText('Xero contact default');
        await counter.click();
        await button(page, 'Dismiss').click();
        await page.getByRole('option', {name: 'Tags'}).click();
        await expect(counter).toContainText('Tags');
        await expectAccessible(page);
        // Report fields come with the upper plan, and the category is one then.
        await counter.click();
        await page.getByRole('option', {name: 'Report fields'}).click();
        await upgrade(page);
        // The choice made before the upgrade is kept, so it needn't be made again.
        await expect(page.getByRole('option', {name: 'Report fields'})).toHaveAttribute('aria-selected', 'true');
        await button(page, 'Back').click();
        await expect(counter).toContainText('Report fields');

        // Xero lets the workspace in no more, and the page says what to do.
        await app.order({do: 'happenOutside', system: 'xero', event: 'revoke', sent: {policyID: WORKSPACE_ID}});
        await app.open(ACCOUNTING);
        // After access was revoked, the sign-in opens a second popup, which again has to be
        // awaited before the click.
        const again = page.waitForEvent('popup');
        await button(page, 'Enter your credentials').click();
        await (await again).getByRole('button', {name: 'Tidewater Shop'}).click();
        await expect(page.getByRole('status').filter({hasText: 'Last synced'})).toBeVisible(SYNC);
        await expect(button(page, 'Enter your credentials')).toHaveCount(0);

        await exportReport(app, 'Xero');
    });
});

test.describe('QuickBooks Desktop', () => {
    test.use({viewport: {width: 1280, height: 800}});

    test('from a link for another computer to an exported report', async ({app, openAnotherBrowser}) => {
        test.slow();
        const {page} = app;
        await app.signIn(MAYA, ACCOUNTING);
        await button(page, 'Connect QuickBooks Desktop').click();
        await upgrade(page);
        // The first request for the setup link is refused. The test closes the message and starts
        // again from the connect button, this time without the upgrade.
        await app.order({do: 'refuse', command: 'ConnectPolicyToQuickbooksDesktop', times: 1});
        await button(page, 'Show the setup link').click();
        await expect(page.getByText('Something went wrong')).toBeVisible();
        await button(page, 'Got it').click();
        await button(page, 'Connect QuickBooks Desktop').click();
        await button(page, 'Show the setup link').click();
        // The link is read from the page as text, because it has to be opened in another browser.
        const link = await page.getByText(/^https?:.*quickbooksDesktop/).textContent();
        await expectAccessible(page);

        const computer = await openAnotherBrowser();
        await computer.signIn(MAYA);
        // Ordered before the company file is chosen, since choosing it starts the first sync.
        await app.order({do: 'troubleOutside', system: 'quickbooksDesktop', trouble: 'importVendors', times: 1});
        await computer.page.goto(link ?? '');
        await computer.page.getByRole('button', {name: 'Harbour & Lane.qbw'}).click();
        await expect(computer.page.getByText(/Can't connect to QuickBooks Desktop/)).toBeVisible(SYNC);
        await button(computer.page, 'Sync now').click();

        // The first browser still shows the setup link. Closing it must reveal the sync that was
        // completed from the other computer.
        await button(page, 'Got it').click();
        await expect(page.getByRole('status').filter({hasText: 'Last synced'})).toBeVisible(SYNC);
        // Refuses the first choice of a destination, which therefore stays "Not configured" until
        // it is made again.
        await app.order({do: 'refuse', command: 'UpdateQuickbooksDesktopReimbursableExpensesExportDestination', times: 1});
        await button(page, 'Export').click();
        await button(page, /^Out-of-pocket expenses/).click();
        const destination = button(page, /^Export as/);
        await destination.click();
        await page.getByRole('option', {name: /^Check/}).click();
        await expect(destination).toContainText('Not configured');
        await destination.click();
        await button(page, 'Dismiss').click();
        await page.getByRole('option', {name: /^Check/}).click();
        // Exporting as checks needs a bank account, and one is filled in without being chosen.
        await expect(button(page, /^Bank account/)).toContainText('Operating account');

        await exportReport(app, 'QuickBooks Desktop');
    });
});
