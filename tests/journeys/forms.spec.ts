/*
 * Checks that a rejected form puts the focus on its first mistake and then on the next, so that no
 * mouse is needed.
 */
import {describeSizes, expect, test} from './app';

describeSizes('a form', () => {
    test('leads from one mistake to the next, by keyboard alone', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', 'settings/security/merge-accounts');
        const login = page.getByRole('textbox', {name: 'Email or phone number'});
        const consent = page.getByRole('checkbox');

        await page.getByRole('button', {name: 'Next'}).press('Enter');
        await expect(login).toBeFocused();
        await expect(login).toHaveAttribute('aria-invalid', 'true');
        await expect(page.getByText('Please fix the 2 errors above to continue.')).toBeVisible();

        // Types into whatever has the focus, so it depends on the rejected form having moved it to
        // the login.
        await page.keyboard.type('leo@example.com');
        await expect(login).not.toHaveAttribute('aria-invalid');
        // The login is right now, which leaves the checkbox as the only mistake.
        await page.keyboard.press('Enter');
        await expect(consent).toBeFocused();
        await page.keyboard.press('Space');
        await expect(consent).toBeChecked();
        await expect(page.getByRole('alert')).toHaveCount(0);
        await expect(login).toHaveValue('leo@example.com');
    });
});
