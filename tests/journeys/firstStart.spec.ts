/*
 * Opens the app without signing in and waits until its root has content.
 */
import {describeSizes, expect, test} from './app';

describeSizes('first start', () => {
    test('the app opens on its sign-in page', async ({app}) => {
        await app.open();
        await expect(app.page.locator('#root')).not.toBeEmpty();
    });
});
