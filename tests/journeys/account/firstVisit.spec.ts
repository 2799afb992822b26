/*
 * Drives the app through the loss and the return of its connection. The first test changes the
 * theme while offline and looks for it at once, after reconnecting, and in a second browser with
 * the same login. The second holds back the code of one page, so that it can open only when both
 * the block and the offline state are gone.
 */
import {INSPIRATION_ROOM_ID} from '../../../server/demo/inspiration';
import {describeSizes, expect, test} from '../app';

const MAYA = 'maya@example.com';
const DARK_BACKGROUND = 'rgb(6, 27, 9)';

describeSizes('a first visit', () => {
    test('a choice made offline shows at once, reaches the account later, and follows the person to another device', async ({app, openAnotherBrowser}) => {
        const {page} = app;
        const offlineLine = page.getByText('You appear to be offline.').filter({visible: true}).last();
        await app.signIn(MAYA);
        await page.getByRole('tab', {name: 'Account'}).click();
        await page.getByText('Preferences', {exact: true}).first().click();
        await page.getByRole('button', {name: /Theme/}).click();

        await app.goOffline();
        await expect(offlineLine).toBeVisible();
        await page.getByTestId('ThemePage').getByText('Dark', {exact: true}).click();
        await expect(page.getByRole('button', {name: /Theme/})).toContainText('Dark');
        await expect(page.locator('body')).toHaveCSS('background-color', DARK_BACKGROUND);

        await app.goOnline();
        await app.open('settings/preferences');
        await expect(page.getByRole('button', {name: /Theme/})).toContainText('Dark');
        await expect(offlineLine).toHaveCount(0);

        const otherDevice = await openAnotherBrowser();
        await otherDevice.signIn(MAYA, 'settings/preferences');
        await expect(otherDevice.page.getByRole('button', {name: /Theme/})).toContainText('Dark');
    });

    test('a page whose code had no time to come says so, and opens by itself once there is a connection', async ({app}) => {
        const {page} = app;
        const code = '**/ReportDetailsPage-*.js';
        // Blocked before signing in, so that an early fetch of this code fails too. Otherwise the
        // page could already be loaded and would open even without a connection.
        await page.route(code, (route) => route.abort());
        await app.signIn(MAYA, `r/${INSPIRATION_ROOM_ID}`);
        const title = page.getByTestId('ReportHeaderTitle');
        await expect(title).toBeVisible();
        await app.goOffline();
        await title.click();
        await expect(page.getByText('This feature requires an active internet connection.')).toBeVisible();

        // The block goes first. If the connection came back before that, the app's next try could
        // still be aborted.
        await page.unroute(code);
        await app.goOnline();
        await expect(page.getByTestId('ReportDetailsPage')).toBeVisible();
    });
});
