import type {Locator, Page} from '@playwright/test';
import {INSPIRATION_ROOM_ID} from '../../../server/demo/inspiration';
import {describeSizes, expect, test} from '../app';
import {choose, getBox, getRow, say, startChat} from '../chatSteps';

const TOMAS = 'tomas@example.com';
const LEO = 'leo@example.com';

const getInboxRow = (page: Page, text: string) => page.getByTestId('OptionRowLHN').filter({hasText: text});

describeSizes('a conversation', () => {
    for (const isMadeMeanwhile of [false, true]) {
        test(`begins offline, outlasts a reload, and ends the same for both (the other has begun it too: ${isMadeMeanwhile})`, async ({
            app,
            openAnotherBrowser,
        }) => {
            const [{page}, leo] = [app, await openAnotherBrowser()];
            await Promise.all([app.signIn(TOMAS), leo.signIn(LEO)]);
            await expect(page.getByTestId('OptionRowLHN').first()).toBeVisible();
            await app.goOffline();
            await app.reloadOffline();

            await startChat(page, LEO);
            for (const text of ['First words', 'A typo', 'Forget this']) {
                await say(page, text);
            }
            await choose(page, 'A typo', 'Edit message');
            await page.getByRole('textbox', {name: 'Edit message'}).fill('No typo');
            await page.getByRole('article').getByRole('button', {name: /^Save/}).click();
            await choose(page, 'Forget this', 'Delete message');
            await page.getByRole('button', {name: 'Delete', exact: true}).click();
            await expect(page.getByRole('button', {name: 'Delete', exact: true})).toHaveCount(0);
            await getBox(page).fill('Still typing');

            await app.reloadOffline();
            await expect(getRow(page, 'No typo')).toBeVisible();
            await expect(page.getByText('You appear to be offline.').filter({visible: true})).toHaveCount(1);
            if (isMadeMeanwhile) {
                await startChat(leo.page, TOMAS);
                await say(leo.page, 'Me first');
                await expect(getRow(leo.page, 'Me first')).not.toHaveAccessibleName(/waiting/i);
            }

            await app.goOnline();
            if (!isMadeMeanwhile) {
                await getInboxRow(leo.page, 'No typo').click();
            }
            const texts = [...(isMadeMeanwhile ? [/Me first/] : []), /First words/, /No typo/];
            for (const each of [page, leo.page]) {
                await expect(each.getByRole('article').filter({hasText: /Me first|First words|typo|Forget/})).toHaveText(texts);
            }
            await expect(page).toHaveURL(leo.page.url());
            await expect(getBox(page)).toHaveValue('Still typing');
        });
    }

    test('a refused message is closed, a thread is joined and left, and a reaction has the chosen skin tone', async ({app}) => {
        const {page} = app;
        await app.signIn(TOMAS, `r/${INSPIRATION_ROOM_ID}`);
        await app.order({do: 'refuse', command: 'AddComment', times: 1});
        await say(page, 'Not today');
        await getRow(page, 'Not today')
            .getByRole('button', {name: /close|dismiss/i})
            .click();
        await expect(getRow(page, 'Not today')).toHaveCount(0);

        const text = 'the proofs are on the big table';
        await choose(page, text, 'Join thread');
        await choose(page, text, 'Leave thread');

        await expect(page.getByRole('dialog')).toHaveCount(0);
        await getRow(page, text).getByText(text).click({button: 'right'});
        await expect(page.getByRole('menuitem', {name: 'Join thread'})).toBeVisible();
        await page.getByRole('dialog').getByRole('button', {name: 'Add reaction'}).click();
        const picker = page.getByRole('dialog', {name: 'Emoji'});
        await picker.getByRole('button', {name: /skin tone/}).click();
        await picker.getByRole('radio', {name: 'Medium-dark skin tone'}).click();
        await picker.getByRole('combobox').fill('wave');
        await picker.getByRole('option', {name: 'wave', exact: true}).click();
        await expect(getRow(page, text).getByRole('button', {name: '👋🏾 1 reaction'})).toBeVisible();
    });
});

test('a whole conversation by keyboard alone', async ({app, openAnotherBrowser}) => {
    const [{page}, leo] = [app, await openAnotherBrowser()];
    await Promise.all([app.signIn(TOMAS), leo.signIn(LEO)]);
    const pressUntilFocused = (key: string, target: Locator) =>
        expect(async () => {
            await target.page().keyboard.press(key);
            expect(await target.evaluate((element) => element === document.activeElement)).toBe(true);
        }).toPass({intervals: [0], timeout: 30_000});
    const write = async (where: Page, text: string) => {
        await expect(getBox(where)).toBeFocused();
        await where.keyboard.type(text);
        await where.keyboard.press('Enter');
    };

    await expect(getBox(page)).toBeFocused();
    await pressUntilFocused('Tab', page.getByTestId('floating-action-button'));
    await page.keyboard.press('Enter');
    await pressUntilFocused('ArrowDown', page.getByRole('menuitem', {name: 'Start chat'}));
    await page.keyboard.press('Enter');
    await expect(page.getByLabel('Name, email, or phone number').first()).toBeFocused();
    await page.keyboard.type(LEO);
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('HeaderView').last()).toContainText(/leo/i);
    await write(page, 'Coffee at ten?');

    await expect(getInboxRow(leo.page, 'Coffee at ten?')).toBeVisible();
    await pressUntilFocused('Shift+Tab', leo.page.getByTestId('OptionRowLHN').and(leo.page.locator('[tabindex="0"]')));
    await pressUntilFocused('ArrowUp', getInboxRow(leo.page, 'Coffee at ten?'));
    await leo.page.keyboard.press('Enter');
    await expect(getRow(leo.page, 'Coffee at ten?')).toBeVisible();
    await write(leo.page, 'Gladly');

    await expect(getRow(page, 'Gladly')).toBeVisible();
    await page.keyboard.press('Shift+Tab');
    await expect(getRow(page, 'Gladly')).toBeFocused();
    await page.keyboard.press('Enter');
    await pressUntilFocused('ArrowDown', page.getByRole('menuitem', {name: 'Reply in thread'}));
    await page.keyboard.press('Enter');
    await expect(page.getByTestId('HeaderView').last()).toContainText('Gladly');
    await write(page, 'In the kitchen');
    await expect(getRow(leo.page, 'Gladly')).toHaveAccessibleName(/1 reply/);
});

test('the address of a panel page opens with its own chat behind it', async ({app}) => {
    await app.signIn('maya@example.com');
    await expect(app.page.getByTestId('HeaderView')).toBeVisible();
    await app.open(`r/${INSPIRATION_ROOM_ID}/settings`);
    await expect(app.page.getByTestId('HeaderView')).toContainText('#inspiration');
});
