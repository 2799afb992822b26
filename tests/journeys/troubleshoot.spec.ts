/*
 * Covers two tools of the troubleshooting pages: sharing the app's log in a chat, and looking at
 * an imported, masked state. For the second, the test reads the records of two people from the
 * server, masks those of the colleague and writes them to the browser's storage before the app
 * starts on them. Maya's own session is stored beside them, which is what lets her return.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {maskKorundState} from '@/libs/services/ExportKorundState/maskKorundState';
import {findValue, TestClient} from '../../server/testing';
import {expectAccessible} from './accessibility';
import {describeSizes, expect, test} from './app';
import {writeStoredRecords} from './disk';

describeSizes('Troubleshooting', () => {
    test('what the app tells of its start is sent to a chat', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', 'settings/troubleshoot/console');
        await page.getByRole('switch', {name: 'Keep log lines'}).click();
        await expect(page.getByRole('tab', {name: 'Network'})).toBeVisible();
        // Opening the app again gives it a start to record, now that log lines are being kept.
        await app.open('settings/troubleshoot/console');
        await page.getByRole('tab', {name: 'Network'}).click();
        await expect(page.getByText('[Network] Finished request').last()).toBeVisible();
        await expectAccessible(page, '[data-testid="ConsolePage"]');

        await page.getByRole('button', {name: 'Share'}).click();
        await page
            .getByRole('option', {name: /Tomas Okafor/})
            .first()
            .click();
        await expect(page.getByText('logs.txt').last()).toBeVisible();
    });

    test("somebody looks at a colleague's masked state, and goes back to their own", async ({app, server}) => {
        const {page} = app;
        const readState = async (login: string) => {
            const client = new TestClient(server.url);
            // Sign-in and OpenApp each bring part of the data, so both lists of updates are joined
            // before searching. An answer without data adds nothing.
            const updates = [...((await client.signIn(login)).korundData ?? []), ...((await client.send('OpenApp', {})).korundData ?? [])];
            const keys = [KORUNDKEYS.SESSION, KORUNDKEYS.CREDENTIALS, KORUNDKEYS.PERSONAL_DETAILS_LIST];
            const records = Object.fromEntries(keys.map((key) => [key, findValue({korundData: updates}, key)]));
            return {...records, ...findValue({korundData: updates}, KORUNDKEYS.COLLECTION.REPORT)};
        };
        const own = await readState('maya@example.com');
        // A JSON address doesn't run the app, so nothing else writes to the storage while the
        // records are put there.
        await app.open('metadata.json');
        // Later keys win, so Maya's credentials replace the masked ones of Priya. Her session goes
        // under a key of its own, because the session key holds Priya's.
        await writeStoredRecords(page, {
            ...maskKorundState(await readState('priya@example.com'), true),
            [KORUNDKEYS.CREDENTIALS]: own[KORUNDKEYS.CREDENTIALS],
            [KORUNDKEYS.PRESERVED_USER_SESSION]: own[KORUNDKEYS.SESSION],
            [KORUNDKEYS.NETWORK]: {shouldForceOffline: true},
            [KORUNDKEYS.IS_USING_IMPORTED_STATE]: true,
            [KORUNDKEYS.HAS_LOADED_APP]: true,
        });
        await app.open();
        await expect(page.getByText(/^X+$/).first()).toBeVisible();
        // This absence means something only after the row of X has been seen, which shows that the
        // masked chats are drawn.
        await expect(page.getByText('Tomas')).toHaveCount(0);

        await page.getByRole('button', {name: /You are using imported state/}).click();
        await expect(page.getByText('Tomas Okafor').first()).toBeVisible();
        await expect(page.getByText(/imported state/)).toHaveCount(0);
    });
});
