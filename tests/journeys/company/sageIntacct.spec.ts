/*
 * Connects Sage Intacct on a phone-sized page, loses the sign-in and restores it, saves a
 * dimension that is refused at first, and ends with an exported report. The connection is
 * confirmed offline, so the command waits on the device while the stored data is searched for the
 * password. Console messages and requests gather in one list throughout, which is searched at the
 * very end.
 */
import {ACTOR, PRODUCER, TOURING_ID} from '../../../server/demo/areas/theatre';
import {expectAccessible} from '../accessibility';
import {type App, expect, test} from '../app';
import {readStoredData, waitUntilSaved} from '../disk';
import {makeReport} from '../expenseReports';

const SYSTEM = 'intacct';
/**
 * The angle brackets change when encoded for an address ("<" becomes "%3C"), so the plain and the
 * encoded form differ and both have to be looked for.
 */
const PASSWORD = 'opens<the>safe-7291';

test.use({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});

/**
 * Only fills the form and leaves Confirm to the caller, who has checks to make and a connection to
 * cut before pressing it.
 */
async function enterCredentials({page}: App): Promise<void> {
    await page.getByLabel('Company ID').fill('lantern-touring');
    await page.getByLabel('User ID').fill('leena');
    await page.getByLabel('Password').fill(PASSWORD);
}

test('from connecting Sage Intacct to an exported report; a lost sign-in and a refused dimension say how to go on', async ({app, server}) => {
    const {page} = app;
    const told: string[] = [];
    page.on('console', (message) => told.push(message.text()));
    page.on('request', (request) => {
        // The connecting command has to carry the password, so it alone is left out of the list.
        if (!request.url().includes('/ConnectPolicyToSageIntacct')) {
            told.push(request.url(), request.postData() ?? '');
        }
    });
    await app.signIn(PRODUCER, `workspaces/${TOURING_ID}/accounting`);
    await page.getByRole('button', {name: 'Connect Sage Intacct'}).click();
    await page.getByRole('button', {name: 'Create new connection'}).click();
    // The wait starts before the click and is awaited after it. Started later, it could miss the
    // download.
    const download = page.waitForEvent('download');
    await page.getByRole('button', {name: /^Download the Ledgerra package/}).click();
    expect((await download).suggestedFilename()).toBe('ledgerra-for-sage-intacct.xml');
    await page.getByRole('button', {name: 'Next'}).click();

    // What waits for a connection can lie on the device for days.
    await enterCredentials(app);
    await expectAccessible(page);
    await app.goOffline();
    await page.getByRole('button', {name: 'Confirm'}).click();
    await expect(page.getByLabel('Password')).toBeHidden();
    // Reading before the command has been written would find no password simply because nothing is
    // there yet.
    await waitUntilSaved(page, 'ConnectPolicyToSageIntacct');
    expect(await readStoredData(page)).not.toContain(PASSWORD);
    await app.goOnline();
    // Found by the company ID entered above, and looked up afresh each time, so it serves for the
    // second connection too.
    const status = page.getByRole('status').filter({hasText: 'lantern-touring'});
    await expect(status).toContainText('Last synced', {timeout: 20_000});

    // The sign-in is withdrawn from outside while the page is open, and the error has to appear
    // without a reload.
    await app.order({do: 'happenOutside', system: SYSTEM, event: 'revoke', sent: {policyID: TOURING_ID}});
    await expect(page.getByText(/^Can't connect to Sage Intacct due to an authentication error/)).toBeVisible();
    await page.getByRole('button', {name: 'Enter your credentials'}).click();
    await enterCredentials(app);
    await page.getByRole('button', {name: 'Confirm'}).click();
    // The shorter pattern covers every message that begins this way, whatever cause it gives.
    await expect(page.getByText(/^Can't connect to Sage Intacct/)).toBeHidden({timeout: 20_000});
    await expect(status).toContainText('Last synced', {timeout: 20_000});

    // Refuses the first save only. The dimension stays in the list with its error, and saving it
    // again sends it once more.
    await app.order({do: 'refuse', command: 'UpdateSageIntacctUserDimension', times: 1});
    await page.getByRole('button', {name: 'Import', exact: true}).click();
    await page.getByRole('button', {name: /^User-defined dimensions/}).click();
    await page.getByRole('button', {name: 'Add user-defined dimension'}).click();
    await page.getByLabel('Integration name').fill('Lights/Sound');
    await page.getByRole('radio', {name: 'Tags'}).click();
    await page.getByRole('button', {name: 'Save'}).click();
    await page.getByRole('button', {name: /Lights\/Sound/}).click();
    await expect(page.getByRole('button', {name: 'Dismiss'})).toBeVisible();
    await expectAccessible(page);
    await page.getByRole('button', {name: 'Save'}).click();
    // Exactly one dimension may result: the failed try must not leave a second behind.
    await expect.poll(() => server.services.store.getPolicy(TOURING_ID)?.connections?.intacct?.config.mappings?.dimensions).toHaveLength(1);

    const {reportID} = await makeReport(server, [{merchant: 'Costume hire', amount: 1250, category: 'Meals'}], {
        isSubmitted: true,
        policyID: TOURING_ID,
        login: ACTOR,
    });
    await app.open(`r/${reportID}`);
    await page.getByRole('button', {name: 'Approve'}).first().click();
    await expect(page.getByRole('article', {name: /exported to Sage Intacct/})).toBeVisible({timeout: 20_000});
    // Comparing with an empty list, not a count, makes a failure print the messages that held the
    // password.
    expect(told.filter((text) => text.includes(PASSWORD) || text.includes(encodeURIComponent(PASSWORD)))).toEqual([]);
});
