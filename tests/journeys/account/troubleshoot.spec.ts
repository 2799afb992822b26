/*
 * Tries out the troubleshooting tools on both window sizes: sharing console lines, recording a
 * fault into an archive, editing a chat's stored field, and viewing another person's masked state.
 * Several journeys load the app anew halfway, because a switch or a stored record has to outlive
 * the restart. The last one skips the interface for its set-up: it fetches two people's records
 * through test clients and writes them into the browser before the app starts.
 */
import {readFileSync} from 'node:fs';
import {unzipSync} from 'fflate';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {maskKorundState} from '@/libs/services/ExportKorundState/maskKorundState';
import {findValue, TestClient} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';
import {writeStoredRecords} from '../disk';

describeSizes('Troubleshooting', () => {
    test('what the app tells of its start is sent to a chat', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', 'settings/troubleshoot/console');
        await page.getByRole('switch', {name: 'Keep log lines'}).click();
        // Else the next line of this kind comes with the app's next question, half a minute later.
        await app.order({do: 'askForReconnect', login: 'maya@example.com'});
        await expect(page.getByRole('tab', {name: 'Network'})).toBeVisible();
        // Loaded anew with the switch still on, the app has lines of its own start to show.
        await app.open('settings/troubleshoot/console');
        await page.getByRole('tab', {name: 'Network'}).click();
        await expect(page.getByText('[Network] Finished request').last()).toBeVisible();
        await expectAccessible(page, '[data-testid="ConsolePage"]');

        // Sharing leads to a choice of chats, and the lines arrive in the chosen one as a file.
        await page.getByRole('button', {name: 'Share'}).click();
        await page
            .getByRole('option', {name: /Tomas Okafor/})
            .first()
            .click();
        await expect(page.getByText('logs.txt').last()).toBeVisible();
    });

    test('a fault is recorded, also across a restart, and somebody else reads the file', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', 'settings/troubleshoot');
        const record = page.getByRole('switch', {name: 'Record'});
        await record.click();
        await expect(record).toBeChecked();
        await expectAccessible(page, '[data-testid="TroubleshootPage"]');
        await app.open('settings/troubleshoot');
        await expect(record).toBeChecked();

        // The wait for the download begins before the click, or a quick download could be missed.
        // The click that ends the recording is also what brings the file.
        const [download] = await Promise.all([page.waitForEvent('download'), record.click()]);
        expect(download.suggestedFilename()).toBe('troubleshoot.zip');
        const entries = Object.entries(unzipSync(readFileSync(await download.path())));
        // The entries are told apart by their order in the archive, not by name: information, log
        // lines, state. Another order would break the checks below.
        const [info, lines, state] = entries.map(([, bytes]) => new TextDecoder().decode(bytes));
        // A missing entry becomes an empty text, which JSON.parse refuses, so the journey fails
        // here.
        expect(JSON.parse(info ?? '')).toMatchObject({platform: 'web'});
        expect(lines).toContain('[Network] Finished request');
        // Report keys have to survive while a person's name must not, which shows that the state
        // was masked and not just left out.
        expect(state).toContain('"report_');
        expect(state).not.toContain('Tomas');
        await expect(record).not.toBeChecked();
        await expect(page.getByText(/^troubleshoot.zip, /)).toBeVisible();
    });

    test('the reasons of an inbox row are read, and one field of the chat is changed on this device only', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', 'settings/troubleshoot');
        await page.getByRole('switch', {name: 'Debug mode'}).click();
        // The app starts anew here, so the debug mode switched on above has to be remembered for
        // the menu item to appear.
        await app.open();
        await page.getByTestId('NavigationTabBar').waitFor();
        await page.getByText('Tomas Okafor').first().click({button: 'right'});
        await page.getByRole('menuitem', {name: 'Debug'}).click();
        await expect(page.getByText('Visible in LHN')).toBeVisible();
        await expectAccessible(page, '[data-testid="DebugReportPage"]');

        const total = page.getByRole('textbox', {name: 'total', exact: true});
        // The field takes a number or nothing. "ten" is refused with a message and the page stays
        // open, while "10" is saved and closes it.
        await total.fill('ten');
        await page.getByRole('button', {name: 'Save'}).click();
        await expect(page.getByText('Invalid value - Expected: number | undefined')).toBeVisible();
        await total.fill('10');
        await page.getByRole('button', {name: 'Save'}).click();
        await expect(page.getByTestId('DebugReportPage')).toHaveCount(0);
    });

    test("somebody looks at a colleague's masked state, and goes back to their own", async ({app, server}) => {
        const {page} = app;
        // Collects a person's records as a browser would hold them. The sign-in has to come before
        // OpenApp, which is asked in that person's name, and the updates of both are searched
        // together. What is found for reports is spread out beside the three single records.
        const readState = async (login: string) => {
            const client = new TestClient(server.url);
            const updates = [...((await client.signIn(login)).korundData ?? []), ...((await client.send('OpenApp', {})).korundData ?? [])];
            const keys = [KORUNDKEYS.SESSION, KORUNDKEYS.CREDENTIALS, KORUNDKEYS.PERSONAL_DETAILS_LIST];
            const records = Object.fromEntries(keys.map((key) => [key, findValue({korundData: updates}, key)]));
            return {...records, ...findValue({korundData: updates}, KORUNDKEYS.COLLECTION.REPORT)};
        };
        const own = await readState('maya@example.com');
        // This address shares the app's origin without starting the app, so the records can be
        // written before anything reads them.
        await app.open('metadata.json');
        // Later entries win over the masked ones. Maya's own credentials replace Priya's, and her
        // session is kept under a key of its own, so that there is something to go back to. The
        // network record forces the app offline from its first moment.
        await writeStoredRecords(page, {
            ...maskKorundState(await readState('priya@example.com'), true),
            [KORUNDKEYS.CREDENTIALS]: own[KORUNDKEYS.CREDENTIALS],
            [KORUNDKEYS.PRESERVED_USER_SESSION]: own[KORUNDKEYS.SESSION],
            [KORUNDKEYS.NETWORK]: {shouldForceOffline: true},
            [KORUNDKEYS.IS_USING_IMPORTED_STATE]: true,
            [KORUNDKEYS.HAS_LOADED_APP]: true,
        });
        await app.open();
        // Masked names show as rows of X. Finding one, and no "Tomas", means that the masked state
        // is on show.
        await expect(page.getByText(/^X+$/).first()).toBeVisible();
        await expect(page.getByText('Tomas')).toHaveCount(0);

        // Online, what is tried here would be sent in Maya's name.
        await app.open('test-tools');
        await expect(page.getByRole('switch', {name: 'Force offline'})).toBeDisabled();

        // Leaving the imported state has to bring back readable names and remove the notice,
        // without another sign-in.
        await page.getByRole('button', {name: /You are using imported state/}).click();
        await expect(page.getByText('Tomas Okafor').first()).toBeVisible();
        await expect(page.getByText(/imported state/)).toHaveCount(0);
    });
});
