/*
 * Follows a form from its mistakes to a successful send, whether the page or the server finds
 * fault. The first two tests sign in and use a real page of the app inside `describeSizes`; the
 * last takes a single form from the gallery. A refusal by the server has to be ordered before the
 * form is sent.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund';
import {describeSizes, expect, test} from '../app';
import {test as galleryTest} from '../gallery';

describeSizes('a form', () => {
    test('leads from one mistake to the next, by keyboard alone', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', 'settings/security/merge-accounts');
        const login = page.getByRole('textbox', {name: 'Email or phone number'});
        const consent = page.getByRole('checkbox');

        // `press` puts the focus on the button first, so the focus has to leave it for the first
        // field in error.
        await page.getByRole('button', {name: 'Next'}).press('Enter');
        await expect(login).toBeFocused();
        await expect(login).toHaveAttribute('aria-invalid', 'true');
        await expect(page.getByText('Please fix the 2 errors above to continue.')).toBeVisible();

        // These keys go to the focused element, so they reach the field only because the failed
        // send moved the focus there.
        await page.keyboard.type('leo@example.com');
        await expect(login).not.toHaveAttribute('aria-invalid');
        // With the login filled in, the checkbox is the one mistake left, and the focus skips to
        // it.
        await page.keyboard.press('Enter');
        await expect(consent).toBeFocused();
        await page.keyboard.press('Space');
        await expect(consent).toBeChecked();
        await expect(page.getByRole('alert')).toHaveCount(0);
        await expect(login).toHaveValue('leo@example.com');
    });

    test('says why the server has refused it, keeps what was typed, and can be sent again', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', 'settings/security/merge-accounts');
        const errors = {1: 'The mail could not be sent.'};
        // One refusal is ordered, so the first Next fails and the same form, sent again unchanged,
        // goes through.
        await app.order({
            do: 'refuse',
            command: WRITE_COMMANDS.GET_VALIDATE_CODE_FOR_ACCOUNT_MERGE,
            times: 1,
            korundData: [mergeUpdate(KORUNDKEYS.ACCOUNT, {getValidateCodeForAccountMerge: {errors}})],
        });
        const login = page.getByRole('textbox', {name: 'Email or phone number'});
        await login.fill('leo@example.com');
        await page.getByRole('checkbox').click();
        await page.getByRole('button', {name: 'Next'}).click();
        await expect(page.getByRole('alert')).toHaveText(errors[1]);
        await expect(login).toHaveValue('leo@example.com');
        await expect(page.getByRole('checkbox')).toBeChecked();

        await page.getByRole('button', {name: 'Next'}).click();
        await expect(page).toHaveURL(/magic-code/);
    });
});

galleryTest('what the server has against a field stands at that field until it is changed', async ({openFamily}) => {
    const page = await openFamily('Forms');
    const form = page.getByTestId('Example-An amount that the server checks');
    const limit = form.getByRole('textbox', {name: 'Limit'});
    await limit.fill('2500');
    await form.getByRole('button', {name: 'Set the limit'}).click();
    // The message has to be tied to the field as its description, not merely be visible nearby,
    // for a screen reader to read it there.
    await expect(limit).toHaveAccessibleDescription('Your plan allows $1,000 at most.');
    await expect(limit).toBeFocused();

    // Leaving the field is no answer to it.
    await page.keyboard.press('Tab');
    // An error about to vanish would still pass a check made at once, hence the fixed wait.
    await page.waitForTimeout(400);
    await expect(limit).toHaveAttribute('aria-invalid', 'true');

    // A comma is taken as the decimal sign: 250,5 is saved as 250.5. The error goes with the
    // change, before anything is sent.
    await limit.fill('250,5');
    await expect(form.getByRole('alert')).toHaveCount(0);
    await limit.press('Enter');
    await expect(limit).toHaveAccessibleDescription('Saved: 250.5');
});
