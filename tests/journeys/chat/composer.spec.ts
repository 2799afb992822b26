import type {Page} from '@playwright/test';
import {ARCHIVED_ROOM_ID, INSPIRATION_ROOM_ID} from '../../../server/demo/inspiration';
import {expectAccessible} from '../accessibility';
import {type App, describeSizes, expect, test} from '../app';
import {waitUntilSaved} from '../disk';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';

const getBox = (page: Page) => page.getByRole('textbox', {name: 'Message', exact: true});
const getRows = (page: Page) => page.getByRole('article');

/** Opens a room at its end, with the cursor in the box and the suggestions' code at hand. */
async function openRoom(app: App, login = MAYA) {
    const {page} = app;
    await app.signIn(login, `r/${INSPIRATION_ROOM_ID}`);
    await expect(getRows(page).last()).toBeVisible();
    const box = getBox(page);
    await box.click();
    return {page, box, keyboard: page.keyboard, marked: page.getByRole('option', {selected: true}), status: page.getByTestId('ComposerStatusLine')};
}

async function switchTo(page: Page, size: 'phone' | 'wide', name: string) {
    if (size === 'phone') {
        await page.getByTestId('HeaderView').getByRole('button', {name: 'Back'}).click();
    }
    await page.getByTestId('BaseSidebarScreen').getByText(name, {exact: true}).click();
    await expect(page.getByTestId('HeaderView').filter({visible: true})).toContainText(name);
}

describeSizes('the composer', (size) => {
    test('writes formats, mentions and emoji by keyboard alone, and the other person sees the typing and the message', async ({app, openAnotherBrowser}) => {
        const other = await openRoom(await openAnotherBrowser(), PRIYA);
        const {page, box, keyboard, marked} = await openRoom(app);

        await keyboard.type('*Look* @');
        await expect(marked).toHaveAccessibleName(/^@here/);
        await keyboard.press('ArrowDown');
        await expect(marked).toHaveAccessibleName(/^Priya Raman/);
        await expect(page.getByText(/^Priya Raman.*suggestion 2 of/)).toBeAttached();
        await expectAccessible(page, '[data-testid="ReportActionCompose"]', '[role="listbox"]');
        await keyboard.press('Enter');
        await expect(box).toHaveValue('*Look* @priya ');
        await expect(marked).toHaveCount(0);

        await keyboard.type('#des');
        await expect(marked).toHaveAccessibleName('#design');
        await keyboard.press('Tab');
        await keyboard.type(':tad');
        await expect(marked).toHaveAccessibleName(/:tada:/);
        await keyboard.press('Tab');
        await keyboard.type(':wav');
        await expect(marked).toBeVisible();
        await keyboard.press('Escape');
        await expect(marked).toHaveCount(0);
        await keyboard.type('e:');
        await expect(box).toHaveValue('*Look* @priya #design 🎉 👋 ');
        await keyboard.press('ControlOrMeta+z');
        await expect(box).toHaveValue('*Look* @priya #design 🎉 :wave:');
        await keyboard.press('ControlOrMeta+Shift+z');

        await expect(async () => {
            await keyboard.type(' ');
            await expect(other.status).toHaveText(/^Maya.*is typing\.\.\.$/, {timeout: 500});
        }).toPass();
        await keyboard.press('Shift+Enter');
        await keyboard.type('below');
        await keyboard.press('Enter');
        await expect(box).toHaveValue('');
        await expect(box).toBeFocused();
        await expect(other.page.getByRole('article', {name: /Look @.*#design 🎉 👋.*below/s})).toBeVisible();
        await expect(other.status).toBeEmpty();
    });

    test('a draft survives leaving and a reload, and a sent text never comes back', async ({app}) => {
        const {page, box, keyboard} = await openRoom(app);
        await keyboard.type('Half a thought');
        await switchTo(page, size, 'Leo Marchetti');
        await expect(box).toHaveValue('');
        await expect(page.getByTestId('ComposerStatusLine').filter({visible: true})).toHaveText(/^It's .* for Leo$/);
        await switchTo(page, size, '#inspiration');
        await expect(box).toHaveValue('Half a thought');

        await box.click();
        await keyboard.type(', and more');
        await waitUntilSaved(page, 'Half a thought, and more');
        await page.reload();
        await expect(box).toHaveValue('Half a thought, and more');

        await page.getByRole('button', {name: 'Send', exact: true}).click();
        await switchTo(page, size, 'Leo Marchetti');
        await switchTo(page, size, '#inspiration');
        await expect(box).toHaveValue('');
        await page.reload();
        await expect(page.getByRole('article', {name: /Half a thought, and more/})).toHaveCount(1);
        await expect(box).toHaveValue('');
    });

    test("an input method's Enter sends nothing, and ten quick messages keep their order, offline too", async ({app}) => {
        const {page, box, keyboard, status} = await openRoom(app);
        const browser = await page.context().newCDPSession(page);
        const confirm = {type: 'rawKeyDown', key: 'Enter', code: 'Enter', windowsVirtualKeyCode: 229} as const;
        await browser.send('Input.imeSetComposition', {text: 'にほん', selectionStart: 3, selectionEnd: 3});
        await browser.send('Input.dispatchKeyEvent', {...confirm, windowsVirtualKeyCode: 13});
        await browser.send('Input.insertText', {text: '日本'});
        // Safari reports the key after the composition has ended.
        await browser.send('Input.dispatchKeyEvent', confirm);
        await expect(box).toHaveValue('日本');
        await keyboard.press('Enter');
        await expect(page.getByRole('article', {name: /日本/})).toHaveCount(1);

        const texts = Array.from({length: 10}, (_, index) => `No${index}`);
        for (const [index, text] of texts.entries()) {
            if (index === 5) {
                await app.goOffline();
            }
            await keyboard.type(`${text}\n`);
        }
        const readOrder = () =>
            getRows(page)
                .getByText(/^No\d$/)
                .evaluateAll((rows) => rows.sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top).map((row) => row.textContent));
        await expect.poll(readOrder).toEqual(texts);
        await expect(status).toContainText('offline');
        await app.goOnline();
        await expect.poll(() => app.server.services.store.getReport(INSPIRATION_ROOM_ID)?.lastMessageText).toBe('No9');
        await page.reload();
        await expect.poll(readOrder).toEqual(texts);
    });

    test('Arrow Up edits the last message: Escape cancels, Enter saves, an emptied text asks to delete', async ({app}) => {
        const {page, box, keyboard} = await openRoom(app);
        const editor = page.getByRole('textbox', {name: 'Edit message'});
        const edit = async () => {
            await box.click();
            await keyboard.press('ArrowUp');
            await expect(editor).toBeFocused();
        };
        await keyboard.type('Lunch at *one*\n');
        await edit();
        await expect(editor).toHaveValue('Lunch at *one*');
        await expect(box).toBeVisible({visible: size === 'wide'});
        await keyboard.type(' @pri');
        await expect(page.getByRole('option')).toHaveCount(1);
        await keyboard.press('Escape');
        await expect(editor).toHaveValue('Lunch at *one* @pri');
        await keyboard.press('Escape');
        await expect(editor).toHaveCount(0);

        await edit();
        await keyboard.type(' sharp\n');
        await expect(getRows(page).getByText(/Lunch at one sharp/)).toBeVisible();

        await edit();
        await editor.fill('');
        await keyboard.press('Enter');
        await page.getByRole('dialog').or(page.getByRole('alertdialog')).getByRole('button', {name: 'Delete'}).click();
        await expect(page.getByText(/Lunch at/).filter({visible: true})).toHaveCount(0);
        await expect(box).toBeVisible();
    });
});

test('the box takes what is typed anywhere, a picked emoji and a pasted link; it grows, fills the chat and has its limits; a check box makes a task', async ({
    app,
}) => {
    const {page, box, keyboard, status} = await openRoom(app);
    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await page.reload();
    await expect(box).toBeFocused();
    await box.blur();
    await keyboard.type('our menu');
    await page.evaluate(() => navigator.clipboard.writeText('https://example.com/a%20b'));
    await keyboard.press('ControlOrMeta+Shift+ArrowLeft');
    await keyboard.press('ControlOrMeta+v');
    await expect(box).toHaveValue('our [menu](https://example.com/a%20b)');

    await keyboard.press('Home');
    // The picker's code comes a moment after the chat.
    await expect(async () => {
        await page.getByRole('button', {name: 'Emoji', exact: true}).click();
        await expect(page.getByRole('dialog')).toBeVisible({timeout: 3000});
    }).toPass();
    await page.getByRole('dialog').getByRole('option').getByText('😀').first().click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(box).toBeFocused();
    await keyboard.type('see ');
    await expect(box).toHaveValue('😀 see our [menu](https://example.com/a%20b)');

    await box.fill('line\n'.repeat(12));
    await page.getByRole('button', {name: 'Expand'}).click();
    await expect.poll(async () => (await box.boundingBox())?.height).toBeGreaterThan(500);
    await expect(box).toBeFocused();
    await keyboard.press('Enter');
    await expect(page.getByRole('button', {name: /^(Expand|Collapse)$/})).toHaveCount(0);

    await box.fill('a'.repeat(10_001));
    await keyboard.press('Enter');
    await expect(status).toHaveText('The maximum comment length is 10,000 characters.');
    await keyboard.press('Backspace');
    await expect(page.getByRole('button', {name: 'Send', exact: true})).toBeEnabled();

    await box.fill(`[] ${'a'.repeat(101)}`);
    await keyboard.press('Enter');
    await expect(status).toHaveText('The maximum task title length is 100 characters.');
    await box.fill('[] Order paper');
    await keyboard.press('Enter');
    await expect(page.getByRole('article', {name: /Order paper/}).getByRole('checkbox')).toBeVisible();

    await page.getByRole('button', {name: 'Add to this chat'}).click();
    await page.getByRole('menuitem', {name: 'Assign task'}).click();
    await expect(page.getByRole('textbox', {name: /Title/})).toBeVisible();

    await app.open(`r/${ARCHIVED_ROOM_ID}`);
    await expect(page.getByText(/^This chat is archived/)).toBeVisible();
    await expect(box).toHaveCount(0);
});
