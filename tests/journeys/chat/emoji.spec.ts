/*
 * Checks the emoji picker in the gallery by key presses alone. The steps run in order on one page
 * and share its state: each begins with the picker closed and its button focused, and the chosen
 * text grows from step to step, so none of them can be moved or run by itself. What the second
 * step chooses is what the third expects to stand first.
 */
import {expect, test} from '../gallery';

test('the emoji picker works by keyboard alone', async ({openFamily}) => {
    const page = await openFamily('Emoji');
    const button = page.getByRole('button', {name: 'Choose an emoji'});
    const picker = page.getByRole('dialog', {name: 'Emoji'});
    const marked = picker.getByRole('option', {selected: true});
    const press = async (...keys: string[]) => {
        for (const key of keys) {
            await page.keyboard.press(key);
        }
    };
    // Needs the focus on the button, which also proves that the step before gave it back. The wait
    // for the first option keeps the arrows from being pressed before there is a grid to move in.
    const open = async () => {
        await expect(button).toBeFocused();
        await press('Enter');
        await expect(picker.getByRole('combobox')).toBeFocused();
        await expect(picker.getByRole('option').first()).toBeVisible();
    };
    const expectChosen = async (emojis: string) => {
        await expect(page.getByTestId('Chosen')).toHaveText(emojis);
        await expect(picker).toBeHidden();
    };
    // The gallery also shows the menu by itself, which takes the focus at first.
    await expect(page.getByRole('combobox')).toBeFocused();
    await button.focus();

    await test.step('the arrows move through the grid', async () => {
        await open();
        await press('ArrowDown', 'ArrowRight', 'ArrowDown');
        await expect(marked).toHaveText('🙃');
        await press(...Array(30).fill('ArrowDown'));
        await expect(marked).toBeInViewport({ratio: 1});
        // Thirty steps up undo the thirty down, so ArrowLeft goes from 🙃 to its neighbour 🙂.
        await press(...Array(30).fill('ArrowUp'), 'ArrowLeft', 'Enter');
        await expectChosen('🙂');
    });

    await test.step('a skin tone stays, and Enter right after typing takes the best result', async () => {
        await open();
        await press('Tab', 'Tab', 'Enter', 'ArrowLeft', 'Enter');
        await expect(picker.getByRole('button', {name: 'Change default skin tone'})).toBeFocused();
        await press('Shift+Tab', 'Shift+Tab');
        await page.keyboard.type('Thumbs up');
        // Nothing waits for the results here, so Enter has to act on the full text that was just
        // typed.
        await press('Enter');
        await expectChosen('🙂👍🏿');
    });

    await test.step('what was used stands first, and a shortcut leads to its category', async () => {
        await open();
        await expect(picker.getByRole('option').first()).toHaveText('👍🏿');
        await press('Tab', 'End', 'Enter');
        await expect(marked).toHaveText('🏁');
        await expect(marked).toBeInViewport({ratio: 1});
        await press('Enter');
        await expectChosen('🙂👍🏿🏁');
    });

    await test.step('a search without result chooses nothing, and Escape closes', async () => {
        await open();
        await page.keyboard.type('qqq');
        await press('Enter');
        await expect(picker.getByText('No results found')).toBeVisible();
        // One Backspace for each typed letter empties the search, and the category buttons come
        // back.
        await press('Backspace', 'Backspace', 'Backspace');
        await expect(picker.getByRole('button', {name: 'Flags'})).toBeVisible();
        await press('Escape');
        await expectChosen('🙂👍🏿🏁');
        await expect(button).toBeFocused();
    });
});
