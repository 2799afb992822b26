/*
 * Edits fields through their modals and walks through forms in steps, as a user would with mouse,
 * touch and keys. Each test works on the page that `openFamily` returns. A closed field is a
 * button whose accessible name joins its label and its value, so a test finds it by the old value
 * and proves a save by finding it again under the new one. Nothing is read from the state of the
 * form itself.
 */
import {expect, test} from '../gallery';

test.describe('fields that open a modal', () => {
    test('an option is searched for and chosen', async ({openFamily}) => {
        const page = await openFamily('Choices');
        await page.getByRole('button', {name: 'Country Portugal'}).click();
        const list = page.getByRole('dialog', {name: 'Country'});
        await list.getByRole('textbox', {name: 'Search for a country'}).fill('jap');
        // Japan could be clicked in the full list too; only the absence of Ghana shows that the
        // search has filtered anything.
        await expect(list.getByText('Ghana')).toHaveCount(0);
        await list.getByText('Japan').click();
        await expect(list).toHaveCount(0);
        await expect(page.getByRole('button', {name: 'Country Japan'})).toBeVisible();
    });

    test('typing and Enter without a pause takes the best match', async ({openFamily}) => {
        const page = await openFamily('Pickers');
        await page.getByRole('button', {name: 'State Oregon'}).click();
        // `keyboard.type` sends its keys to whatever has the focus, so the letters would be lost
        // if they came before the search field had it.
        await expect(page.getByRole('dialog', {name: 'State'}).getByRole('textbox')).toBeFocused();
        // Arkansas comes first in the list, and holds the same letters.
        await page.keyboard.type('kansas');
        // No wait stands between the last letter and Enter, so Enter has to act on the whole text
        // and not on a list that is still to be filtered.
        await page.keyboard.press('Enter');
        await expect(page.getByRole('button', {name: 'State Kansas'})).toBeVisible();
    });

    test('a text is checked before it is saved', async ({openFamily}) => {
        const page = await openFamily('Choices');
        await page.getByRole('button', {name: 'Name Required'}).click();
        const editor = page.getByRole('dialog', {name: 'Name'});
        const field = editor.getByLabel('Name', {exact: true});
        await expect(field).toBeFocused();
        await editor.getByRole('button', {name: 'Save'}).click();
        await expect(editor.getByText('This field is required.')).toBeVisible();
        // These words are 23 characters long with their blanks, three over the limit of 20;
        // `planning` below has 8 and passes.
        await field.fill('the whole planning team');
        await expect(editor.getByText('Character limit exceeded (23/20)')).toBeVisible();
        await field.fill('planning');
        await page.keyboard.press('Enter');
        await expect(editor).toHaveCount(0);
        await expect(page.getByRole('button', {name: 'Name planning', exact: true})).toBeVisible();
    });

    test('an amount takes only what fits', async ({openFamily}) => {
        const page = await openFamily('Choices');
        await page.getByRole('button', {name: 'Limit $1250.5'}).click();
        const editor = page.getByRole('dialog', {name: 'Limit'});
        const field = editor.getByLabel('Limit', {exact: true});
        await expect(field).toBeFocused();
        await page.keyboard.press('End');
        // Starting from 1250.5, the 7 becomes the second decimal; the 9 would be a third and the x
        // is no digit, so both are dropped.
        await page.keyboard.type('79x');
        await expect(field).toHaveValue('1250.57');
        await page.keyboard.press('Home');
        // The caret has to move on behind the 3. If it were thrown back to the start after each
        // key, the 4 would land in front and give 431250.57.
        await page.keyboard.type('3');
        await page.keyboard.type('4');
        await expect(field).toHaveValue('341250.57');
        await page.keyboard.press('Enter');
        await expect(page.getByRole('button', {name: 'Limit $341250.57'})).toBeVisible();
    });

    test.describe('on a phone', () => {
        test.use({viewport: {width: 390, height: 844}, hasTouch: true});

        test('the number pad writes the amount', async ({openFamily}) => {
            const page = await openFamily('Choices');
            await page.getByRole('button', {name: 'Limit $1250.5'}).click();
            const editor = page.getByRole('dialog', {name: 'Limit'});
            // The pad deletes from the end: 1250.5 becomes 1250. with the point left, then 1250,
            // then 125, and the 7 makes it 1257.
            for (const key of ['Delete', 'Delete', 'Delete', '7']) {
                await editor.getByRole('button', {name: key, exact: true}).click();
            }
            await expect(editor.getByLabel('Limit', {exact: true})).toHaveValue('1257');
            await editor.getByRole('button', {name: 'Save'}).click();
            await expect(page.getByRole('button', {name: 'Limit $1257'})).toBeVisible();
        });
    });
});

test('a form in steps: errors, the end, and a step that is opened again', async ({openFamily}) => {
    const page = await openFamily('Steps');
    const flow = page.getByTestId('Example-A form in steps');
    const next = flow.getByRole('button', {name: 'Next'});
    await next.click();
    // Both name fields are empty, and each shows its own message.
    await expect(flow.getByText('This field is required.')).toHaveCount(2);
    await flow.getByLabel('Legal first name').fill('Amara');
    await flow.getByLabel('Legal last name').fill('Osei');
    await next.click();
    await expect(flow.getByText("What's your date of birth?")).toBeVisible();
    // Nothing is filled in at this step or the next, and Next still leads on from both.
    await next.click();
    await expect(flow.getByText("What's your address?")).toBeVisible();
    await next.click();

    // After the last step the answers stand as buttons, and pressing one opens its step again.
    await flow.getByRole('button', {name: 'Legal name Amara Osei'}).click();
    await flow.getByLabel('Legal last name').fill('Mensah');
    await flow.getByRole('button', {name: 'Confirm'}).click();
    // The button that closes the step and the one that ends the form are both called Confirm.
    // Waiting for the new name makes sure that the next click meets the second.
    await expect(flow.getByRole('button', {name: 'Legal name Amara Mensah'})).toBeVisible();
    await flow.getByRole('button', {name: 'Confirm'}).click();
    await expect(flow.getByText('All done')).toBeVisible();
});

test('a step of choices asks for each, and a question does not keep the answer of the one before', async ({openFamily}) => {
    const page = await openFamily('Steps');
    const choices = page.getByTestId('Example-Choices');
    await choices.getByRole('button', {name: 'Next'}).click();
    // One message only: the other choice already has a value, which turns up as `corp` in the
    // result below.
    await expect(choices.getByText('This field is required.')).toHaveCount(1);
    await choices.getByRole('button', {name: /^Business category/}).click();
    await page.getByRole('option', {name: 'Retail'}).click();
    await choices.getByRole('button', {name: 'Next'}).click();
    await expect(choices).toContainText('corp, retail');

    const questions = page.getByTestId('Example-Yes or no');
    await questions.getByRole('radio', {name: 'Yes'}).click();
    await questions.getByRole('button', {name: 'Confirm'}).click();
    // The second question is confirmed untouched. Had it kept the Yes of the first, no message
    // would appear.
    await questions.getByRole('button', {name: 'Confirm'}).click();
    await expect(questions).toContainText('Please choose an answer.');
    await questions.getByRole('radio', {name: 'No'}).click();
    await questions.getByRole('button', {name: 'Confirm'}).click();
    await expect(questions).toContainText('true, false');
});
