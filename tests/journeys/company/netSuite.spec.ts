/*
 * Takes a workspace from the first step of connecting NetSuite to the export of an approved
 * report. On the way the token, the choice of a subsidiary and an import each fail once, and the
 * page has to offer a way on from each. Console messages and requests are collected from before
 * the sign-in, then searched for the token's secret together with what the browser has stored and
 * the server's record of the workspace.
 */
import {DIRECTOR, GUIDE, MUSEUM_SHOP_ID} from '../../../server/demo/areas/museum';
import {expectAccessible} from '../accessibility';
import {expect, test} from '../app';
import {readStoredData} from '../disk';
import {makeReport} from '../expenseReports';

const NETSUITE = 'netsuite';
/** With signs that other fields refuse, and blanks that they take away. */
const SECRET = ' 4f<b>9c-secret ';

test.use({viewport: {width: 1280, height: 800}});

test('from a token to an exported report; the token stays nowhere', async ({app, server}) => {
    const {page} = app;
    // Both listeners are attached before the sign-in, so that nothing said or sent from the first
    // page on is missed.
    const told: string[] = [];
    page.on('console', (message) => told.push(message.text()));
    page.on('request', (request) => {
        // The command itself carries it, and nothing else may.
        if (!request.url().includes('/api/ConnectPolicyToNetsuite')) {
            told.push(request.url(), request.postData() ?? '');
        }
    });
    await app.signIn(DIRECTOR, `workspaces/${MUSEUM_SHOP_ID}/accounting`);

    await page.getByRole('button', {name: 'Connect NetSuite'}).click();
    await page.getByRole('menuitem', {name: 'Create new connection'}).click();
    // Each heading must be showing before Next is pressed, which also fixes the order of the four
    // steps.
    for (const heading of ['Enable token-based authentication', 'Install the Ledgerra package', 'Give a user the role', 'Create an access token']) {
        await expect(page.getByRole('heading', {name: heading})).toBeVisible();
        await page.getByRole('button', {name: 'Next'}).click();
    }
    const enterToken = async (secret: string) => {
        await page.getByLabel('NetSuite account ID').fill('TSTDRV12');
        await page.getByLabel('Token ID').fill('a1b2');
        await page.getByLabel('Token secret').fill(secret);
        await page.getByRole('button', {name: 'Confirm'}).click();
    };
    await expectAccessible(page);
    await enterToken('wrong');
    // A token that NetSuite doesn't take: the page says so, and leads to the form.
    await page.getByRole('button', {name: 'Enter your credentials'}).click({timeout: 20_000});
    // Ordered before the good token is entered, because the subsidiary is asked for as soon as the
    // first sync is done. The choice made there is the one that gets refused.
    await app.order({do: 'refuse', command: 'UpdateNetsuiteSubsidiary', times: 1});
    await enterToken(SECRET);
    // Now that the subsidiaries are known, one is asked for.
    await page.getByRole('option', {name: 'Tidewater Canada'}).click({timeout: 20_000});
    const status = page.getByRole('status').filter({hasText: 'synced'});
    await expect(status).toContainText('Last synced');
    // The property must be absent altogether, so even an empty value would fail.
    expect(server.services.store.getPolicy(MUSEUM_SHOP_ID)?.connections?.netsuite).not.toHaveProperty('tokenSecret');
    const kept = `${await readStoredData(page)}\n${told.join('\n')}`;
    // Three spellings are searched for: plain, as in an address, where "<" becomes "%3C", and as
    // inside JSON, with the outer quotes cut off. All are trimmed, since the blanks are dropped
    // before sending.
    for (const form of [SECRET.trim(), encodeURIComponent(SECRET.trim()), JSON.stringify(SECRET.trim()).slice(1, -1)]) {
        expect(kept).not.toContain(form);
    }

    const subsidiary = page.getByRole('button', {name: /^Subsidiary/});
    // The refused choice has been taken back. Its error is dismissed below, and the same choice
    // then holds.
    await expect(subsidiary).toContainText('Not configured');
    await subsidiary.click();
    await page.getByRole('button', {name: 'Dismiss'}).click();
    await page.getByRole('option', {name: 'Tidewater Canada'}).click();
    await expect(subsidiary).toContainText('Tidewater Canada');

    // The trouble lasts for one import, so the first sync fails and the one started from the error
    // message succeeds.
    await app.order({do: 'troubleOutside', system: NETSUITE, trouble: 'importVendors', times: 1});
    await page.getByRole('button', {name: 'More', exact: true}).click();
    await page.getByRole('menuitem', {name: 'Sync now'}).click();
    // The brackets must hold a reason in quotes; the later check leaves it out, so that no such
    // message may remain.
    await expect(page.getByText(/Can't connect to NetSuite \(".+"\)/)).toBeVisible({timeout: 20_000});
    await page.getByRole('button', {name: 'Sync now'}).click();
    await expect(page.getByText(/Can't connect to NetSuite/)).toBeHidden();

    const {reportID} = await makeReport(server, [{merchant: 'Frame workshop', amount: 1250}], {isSubmitted: true, policyID: MUSEUM_SHOP_ID, login: GUIDE});
    await app.open(`r/${reportID}`);
    // Nothing but the approval is pressed: the export has to follow by itself.
    await page.getByRole('button', {name: 'Approve'}).first().click();
    await expect(page.getByText(/^exported to NetSuite/).first()).toBeVisible({timeout: 20_000});
    expect(server.services.store.getReport(reportID)?.isExportedToIntegration).toBe(true);
});
