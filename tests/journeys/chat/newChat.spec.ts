/*
 * Starts chats with one person or a group and checks that nothing typed, chosen or uploaded on the
 * way is lost or lands in the wrong chat. Two tests press keys while one chat gives way to
 * another; the others follow a choice from the selection page to the server. The browser shows a
 * new chat before the server has it, so the server's records are polled instead of read once.
 */
import type {Page} from '@playwright/test';
import {INSPIRATION_ROOM_ID} from '../../../server/demo/inspiration';
import {describeSizes, expect, test, WITH_MOTION} from '../app';
import {getBox, startChat} from '../chatSteps';
import {waitUntilSaved} from '../disk';
import {Hurried} from '../Hurried';

test.use(WITH_MOTION);

const MAYA = 'maya@example.com';

const searchField = (page: Page) => page.getByTestId('NewChatSelectorPage').getByLabel('Name, email, or phone number').first();
/**
 * The selection and confirmation pages both list people, so the page has to be named.
 */
const person = (page: Page, name: string, pageID = 'NewChatSelectorPage') => page.getByTestId(pageID).getByRole('option', {name});
const chatHeader = (page: Page) => page.getByTestId('HeaderView').last();

test('keys that follow the choice of a person reach neither the text nor the people of the chat before', async ({app}) => {
    const {page} = app;
    await app.signIn(MAYA, `r/${INSPIRATION_ROOM_ID}`);
    // This draft is the witness: a stray "x" would change it, and a stray Enter would send it and
    // empty the box.
    await getBox(page).fill('Not ready');
    await page.keyboard.press('ControlOrMeta+Shift+K');
    await searchField(page).fill('leo@example.com');
    await person(page, 'leo@example.com').click();
    // Types and sends without a pause until the header names Leo, so that some keys fall into the
    // change from one chat to the other.
    while (!(await chatHeader(page).textContent())?.includes('Leo')) {
        await page.keyboard.press('x');
        await page.keyboard.press('Enter');
    }
    await expect(getBox(page)).toBeFocused();

    await page.goBack();
    await expect(chatHeader(page)).toContainText('#inspiration');
    await expect(getBox(page)).toHaveValue('Not ready');
});

test('a second press of the key that has chosen a person does not send what was begun for them', async ({app}) => {
    const {page} = app;
    await app.signIn(MAYA);
    await startChat(page, 'leo@example.com');
    await getBox(page).fill('Half a thought');
    // The draft must be stored before the chat is left, or there would be nothing to find on
    // return.
    await waitUntilSaved(page, 'Half a thought');
    await app.open(`r/${INSPIRATION_ROOM_ID}`);
    await expect(getBox(page)).toBeFocused();
    await page.keyboard.press('ControlOrMeta+Shift+K');
    await searchField(page).fill('leo@example.com');
    await expect(person(page, 'leo@example.com')).toBeVisible();
    await (await Hurried.watch(page, 'wide', 200)).pressEnter();
    await expect(page.getByTestId('NewChatSelectorPage')).toHaveCount(0);
    // Nothing was typed into the room's box, so this text shows both that Leo's chat is open and
    // that its draft was not sent.
    await expect(getBox(page)).toHaveValue('Half a thought');
});

describeSizes('a new chat', (size) => {
    test('with somebody known is the old one, and with a typed address a new one', async ({app}) => {
        const {page} = app;
        await app.signIn(MAYA, 'new/chat');
        await searchField(page).fill('sam@');
        await expect(page.getByText('Invalid email')).toBeVisible();
        await searchField(page).fill('sam@example.org');
        await person(page, 'sam@example.org').click();
        await expect(chatHeader(page)).toContainText('sam@example.org');
        // The header appears before the account need exist, so the server is asked until it does.
        await expect.poll(() => app.server.services.accounts.findByLogin('sam@example.org')).toBeTruthy();
        const address = page.url();

        await app.open('new/chat');
        await searchField(page).fill('SAM');
        // Capital letters find the address in small ones. With a single match, Enter can mean
        // nobody else.
        await expect(page.getByTestId('NewChatSelectorPage').getByRole('option')).toHaveCount(1);
        await searchField(page).press('Enter');
        // The same address as before means that no second chat was made.
        await expect(page).toHaveURL(address);
    });

    test('a group is gathered, thinned out, given a name and a picture, and started', async ({app}) => {
        const {page} = app;
        await app.signIn(MAYA, 'new/chat');
        // "Add to group" on one person begins the group. After that a click on a row adds its
        // person.
        await person(page, 'Priya Raman').getByText('Add to group').click();
        await person(page, 'Leo Marchetti').click();
        await searchField(page).fill('okafor');
        await searchField(page).press('Enter');
        // A choice by Enter empties the field for the next name.
        await expect(searchField(page)).toHaveValue('');
        if (size === 'wide') {
            await expect(searchField(page)).toBeFocused();
        }
        await page.getByRole('button', {name: 'Next'}).click();

        const confirmation = page.getByTestId('NewChatConfirmPage');
        // Maya is listed among the members though she chose only the other three.
        await expect(confirmation.getByText('Leo, Maya, Priya, Tomas')).toBeVisible();
        // A click on a member here takes them out. Going back then shows that both pages share one
        // selection: Leo is no longer chosen, Tomas still is.
        await person(page, 'Leo Marchetti', 'NewChatConfirmPage').click();
        await confirmation.getByRole('button', {name: 'Back'}).click();
        await expect(person(page, 'Leo Marchetti')).toHaveAttribute('aria-selected', 'false');
        await expect(person(page, 'Tomas Okafor')).toHaveAttribute('aria-selected', 'true');

        await page.getByRole('button', {name: 'Next'}).click();
        await confirmation.getByText('Maya, Priya, Tomas').click();
        await page.getByRole('textbox', {name: 'Group name'}).fill('Spring fair');
        await page.getByRole('button', {name: 'Save'}).click();
        await expect(confirmation.getByText('Spring fair')).toBeVisible();
        await confirmation.getByRole('button', {name: /photo/i}).click();
        // The wait starts before the click that opens the chooser and is awaited after it. A
        // screenshot serves as the picture, being a valid PNG at hand.
        const chooser = page.waitForEvent('filechooser');
        await page.getByText('Upload photo').click();
        await (await chooser).setFiles({name: 'fair.png', mimeType: 'image/png', buffer: await page.screenshot()});
        await page.getByRole('button', {name: 'Save'}).click();
        await expect(confirmation.locator('img[src^="blob:"], img[src^="data:image/png"]')).toBeAttached();
        // The picture outlasts the page that it was chosen on
        await app.order({do: 'drop', command: 'OpenReport', when: 'before'});
        // Listens before the button is pressed, so the dropped request can't be missed.
        const attempt = page.waitForEvent('requestfailed', (request) => request.url().includes('OpenReport'));
        await page.getByRole('button', {name: 'Start group'}).click();
        await expect(chatHeader(page)).toContainText('Spring fair');
        // The request has to have failed before the reload, which clears the page's memory. What
        // reaches the server after the order is cleared must then come from what the browser
        // stored, picture included.
        await attempt;
        await page.reload();
        await app.order({do: 'clear'});

        const {accounts, store} = app.server.services;
        // Counts groups that have both the name and a picture. A login without an account is
        // looked up as 0.
        const countGroups = (login: string) =>
            store.listReportsFor(accounts.findByLogin(login)?.accountID ?? 0).filter(({reportName, avatarUrl}) => reportName === 'Spring fair' && avatarUrl)
                .length;
        // Exactly one each for Maya, Priya and Tomas shows that the repeated request made no
        // second group, and Leo, who was taken out, has none.
        await expect.poll(() => [MAYA, 'priya@example.com', 'tomas@example.com', 'leo@example.com'].map(countGroups)).toEqual([1, 1, 1, 0]);

        await app.open('new/chat');
        // The selection for the finished group must not carry over into the next one.
        await expect(person(page, 'Priya Raman')).toHaveAttribute('aria-selected', 'false');
    });
});
