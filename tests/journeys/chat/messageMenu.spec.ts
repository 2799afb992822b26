/*
 * Works through the actions on a message by mouse, by keyboard and by touch, and through the menu
 * of a row in the chat list. The message tests start from the same room, whose last two messages
 * are posted to the server before the browser signs in. The locators they share are looked up anew
 * at each use, so they go on working while messages are edited. Steps within a test build on each
 * other: an edit, a reaction or a returned focus is what the next step starts from.
 */
import type {Locator, Page} from '@playwright/test';
import {TestClient} from '../../../server/testing';
import {type App, expect, test} from '../app';

const MAYA = 'maya@example.com';
const PRIYA = 'priya@example.com';
/**
 * The server's data must hold this room under the name #inspiration, which the thread checks look
 * for.
 */
const ROOM_ID = '7000000000000002';
/**
 * Chosen here instead of at random, so that the address copied by "Copy link" can be foretold.
 */
const OWN_ID = '7400000002';

test.use({permissions: ['clipboard-read', 'clipboard-write']});

/** Maya looks at a room that ends with a message of Priya's and one of her own. */
async function openRoom(app: App) {
    const {page, server} = app;
    const [maya, priya] = [new TestClient(server.url), new TestClient(server.url)];
    await maya.signIn(MAYA);
    await priya.signIn(PRIYA);
    await priya.send('AddComment', {reportID: ROOM_ID, reportActionID: '7400000001', reportComment: 'See <a href="https://example.com/menu">the card</a>'});
    // Sent after Priya's, so that Maya's message is the last. The keyboard test depends on it:
    // Shift+Tab from the text field reaches hers, and the arrow up goes on to Priya's.
    await maya.send('AddComment', {reportID: ROOM_ID, reportActionID: OWN_ID, reportComment: 'Lunch at <strong>one</strong>'});
    await app.signIn(MAYA, `r/${ROOM_ID}`);
    // Found by the words that no edit changes, so it still matches "Lunch at one or two".
    const own = page.getByRole('article', {name: /Lunch at/});
    await expect(own).toBeInViewport();
    return {
        page,
        own,
        other: page.getByRole('article', {name: /See the card/}),
        menu: page.getByRole('dialog', {name: 'Menu'}),
        entry: (name: string) => page.getByRole('menuitem', {name}),
    };
}

const readClipboard = (page: Page) => page.evaluate(() => navigator.clipboard.readText());

/** Holds a finger on something until what it opens is there. */
async function longPress(target: Locator, opened: Locator) {
    const page = target.page();
    // A dialog left from before could be mistaken for the one that this press opens.
    await expect(page.getByRole('dialog')).toHaveCount(0);
    // A trial tap touches nothing, but waits until the target is in view, at rest and uncovered.
    // The box measured next is therefore where the finger will land.
    await target.tap({trial: true});
    const box = await target.boundingBox();
    // Playwright's own `tap` lifts the finger at once, so the touch is sent through Chromium's
    // debugging protocol, which lets it rest until the dialog shows.
    const session = await page.context().newCDPSession(page);
    await session.send('Input.dispatchTouchEvent', {type: 'touchStart', touchPoints: [{x: (box?.x ?? 0) + 8, y: (box?.y ?? 0) + 8}]});
    await expect(opened).toBeVisible();
    await session.send('Input.dispatchTouchEvent', {type: 'touchEnd', touchPoints: []});
}

/** In the first moment that a dialog is in the page, which a person hits only on a busy machine. */
function pressEscapeOnArrival(page: Page, name: string) {
    // Has to be started before the click that opens the dialog. The observer is called right after
    // the page changes, sooner than a key sent from the test could arrive. It watches the direct
    // children of the body, so the dialog is noticed when something is added there.
    return page.evaluate(async (selector) => {
        await new Promise<void>((resolve) =>
            new MutationObserver(() => document.querySelector(selector) && resolve()).observe(document.body, {childList: true}),
        );
        // Sent to the body, because the focus may not have moved into the dialog yet.
        document.body.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape', bubbles: true}));
    }, `[role="dialog"][aria-label="${name}"]`);
}

async function expectThread(page: Page) {
    await expect(page.getByRole('link', {name: 'Thread in #inspiration'})).toBeVisible();
    await expect(page).not.toHaveURL(new RegExp(`/r/${ROOM_ID}`));
}

test('by pointer: react, copy, edit, reply in a thread, delete', async ({app}) => {
    const {page, own, other, menu, entry} = await openRoom(app);
    await expect(page.getByRole('toolbar')).toHaveCount(0);
    await own.hover();
    await own.getByRole('button', {name: 'React with 👍'}).click();
    await own.getByRole('toolbar').getByRole('button', {name: 'Add reaction'}).click();
    await page.getByRole('dialog').getByRole('combobox').fill('pizza');
    await page.keyboard.press('Enter');
    const pizza = own.getByRole('button', {name: '🍕 1 reaction'});
    // Escape arrives together with the dialog and must still close it. The second opening, without
    // haste, then checks the focus and the names.
    await Promise.all([pressEscapeOnArrival(page, 'Who reacted'), pizza.click({button: 'right'})]);
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await pizza.click({button: 'right'});
    await expect(page.getByRole('dialog', {name: 'Who reacted'})).toBeFocused();
    await expect(page.getByRole('dialog', {name: 'Who reacted'}).getByRole('button', {name: 'You'})).toBeVisible();
    await page.keyboard.press('Escape');
    // Pressing one's own reaction takes it back. Of 👍 and 🍕 one is left, so the name ends in ", 1
    // reaction".
    await own.getByRole('button', {name: '👍 1 reaction'}).click();
    await expect(own).toHaveAccessibleName(/, 1 reaction$/);

    // Aims at the corner of the text to miss the link, which has a menu entry of its own, "Copy
    // URL".
    await other.getByText('See').click({button: 'right', position: {x: 2, y: 2}});
    await expect(entry('Flag as offensive')).toBeVisible();
    // A right click elsewhere while a menu is open must not block the page: Playwright carries out
    // the next click only if nothing covers the link.
    await page.mouse.click(200, 400, {button: 'right'});
    await other.getByRole('link').click({button: 'right'});
    await entry('Copy URL').click();
    await expect(menu.getByText('Copied!')).toBeVisible();
    expect(await readClipboard(page)).toBe('https://example.com/menu');
    await own.getByText('Lunch at').click({button: 'right'});
    await entry('Copy message').click();
    // The message was sent as HTML, and `<strong>one</strong>` is copied as the Markdown `*one*`.
    await expect.poll(() => readClipboard(page)).toBe('Lunch at *one*');
    await expect(menu).toHaveCount(0);

    await own.hover();
    await own.getByRole('button', {name: 'Edit message'}).click();
    // Typed keys go to whatever has the focus, so the field must have it first. The cursor has to
    // be at the end for " or two" to follow "one".
    await expect(own.getByRole('textbox')).toBeFocused();
    await page.keyboard.type(' or two');
    await page.keyboard.press('Enter');
    await expect(own).toContainText('Lunch at one or two (edited)');

    await own.hover();
    await own.getByRole('button', {name: 'Reply in thread'}).click();
    await expectThread(page);
    await page.getByRole('textbox', {name: 'Message', exact: true}).fill('Ramen?');
    await page.keyboard.press('Enter');
    await page.getByRole('link', {name: 'Thread in #inspiration'}).click();
    await expect(own.getByRole('link', {name: /^1 reply/})).toBeVisible();

    // Its replies keep a deleted message in its place.
    await own.hover();
    await own.getByRole('button', {name: 'Menu'}).click();
    await entry('Delete message').click();
    await page.getByRole('button', {name: 'Delete', exact: true}).click();
    // The text is gone, so `own` no longer matches, and the message is found by its author and its
    // reply instead.
    await page
        .getByRole('article', {name: /^Maya.*Deleted message.*1 reply/})
        .getByRole('link')
        .click();
    await expect(page.getByRole('article', {name: /Ramen/})).toBeVisible();
});

test("the menu of a chat's row pins it, and marks it unread and read", async ({app}) => {
    const {page} = app;
    await app.signIn(MAYA, `r/${ROOM_ID}`);
    // Found by its text, since the accessible name changes with each step below.
    const row = page.getByTestId('OptionRowLHN').filter({hasText: '#design'}).first();
    // The order matters, as the states add up: the pin stays while the unread mark comes and goes.
    for (const [entry, state] of [
        ['Pin', /^#design \(pinned\)/],
        ['Mark as unread', /^#design \(unread, pinned\)/],
        ['Mark as read', /^#design \(pinned\)/],
    ] as const) {
        await row.click({button: 'right'});
        await page.getByRole('menuitem', {name: entry, exact: true}).click();
        await expect(page.getByRole('button', {name: state})).toBeVisible();
    }
});

test('by keyboard alone', async ({app}) => {
    const {page, own, other, menu, entry} = await openRoom(app);
    const {keyboard} = page;
    // Presses the key again without a pause until the target has the focus, so the number of stops
    // on the way needn't be known. It presses at least once, even if the target has the focus
    // already.
    const pressUntilFocused = (key: string, target: Locator) =>
        expect(async () => {
            await keyboard.press(key);
            expect(await target.evaluate((element) => element === document.activeElement)).toBe(true);
        }).toPass({intervals: [0], timeout: 30_000});
    const choose = async (name: string) => {
        // Enter opens the menu of whatever is focused, so this also checks that the step before
        // has given the focus back to the message.
        await expect(own).toBeFocused();
        await keyboard.press('Enter');
        await expect(menu).toBeFocused();
        await pressUntilFocused('ArrowDown', entry(name));
        await keyboard.press('Enter');
    };
    await expect(page.getByRole('textbox', {name: 'Message', exact: true})).toBeFocused();
    await pressUntilFocused('Shift+Tab', own);
    // Focus brings up the toolbar, as hovering does with a mouse.
    await expect(own.getByRole('toolbar')).toBeVisible();

    await keyboard.press('ArrowUp');
    await expect(other).toBeFocused();
    await keyboard.press('Shift+F10');
    await expect(menu).toBeFocused();
    // Tab leads from the menu to a quick reaction, and Enter gives it.
    await keyboard.press('Tab');
    await keyboard.press('Enter');
    await expect(other).toHaveAccessibleName(/1 reaction/);
    await expect(other).toBeFocused();
    await keyboard.press('ArrowDown');

    await choose('Copy link');
    await expect.poll(() => readClipboard(page)).toMatch(new RegExp(`^http.*/r/${ROOM_ID}/${OWN_ID}$`));

    await choose('Edit message');
    await expect(own.getByRole('textbox')).toBeFocused();
    await keyboard.type('!');
    await keyboard.press('Enter');
    await expect(own).toContainText('Lunch at one! (edited)');

    // After an edit the focus goes to the text field, not back to the message, so the way to the
    // message is walked again.
    await expect(page.getByRole('textbox', {name: 'Message', exact: true})).toBeFocused();
    await pressUntilFocused('Shift+Tab', own);
    await choose('Delete message');
    await expect(page.getByText('Are you sure you want to delete this message?')).toBeVisible();
    await pressUntilFocused('Tab', page.getByRole('button', {name: 'Delete', exact: true}));
    await keyboard.press('Enter');
    await expect(own).toHaveCount(0);
    // The deleted message can't take the focus back, so the text field gets it.
    await expect(page.getByRole('textbox', {name: 'Message', exact: true})).toBeFocused();

    await pressUntilFocused('Shift+Tab', other);
    await keyboard.press('Enter');
    await expect(menu).toBeFocused();
    // One step down from the menu lands on the entry that replies in a thread.
    await keyboard.press('ArrowDown');
    await keyboard.press('Enter');
    await expectThread(page);
});

test.describe('on a phone', () => {
    test.use({viewport: {width: 390, height: 844}, hasTouch: true, isMobile: true});

    test('by long press', async ({app}) => {
        const {page, own, other, menu, entry} = await openRoom(app);
        const openMenu = () => longPress(own.getByText('Lunch at'), menu);
        await openMenu();
        await expect(menu.getByText('Lunch at one')).toBeVisible();
        // The list is lifted, so that the sheet doesn't cover the message
        await menu.getByText('Lunch at one').tap({trial: true});
        // Repeated until it holds, as list and sheet may still be moving. A row without a box
        // gives NaN, which is less than nothing, so that attempt fails and is tried again.
        await expect(async () => {
            const [row, sheet] = [await own.boundingBox(), await menu.getByText('Lunch at one').boundingBox()];
            expect((row?.y ?? Number.NaN) + (row?.height ?? 0)).toBeLessThan(sheet?.y ?? 0);
        }).toPass();
        await menu.getByRole('button', {name: 'React with 🔥'}).tap();
        // A long press on a reaction opens the list of people instead of the message's menu.
        await longPress(own.getByRole('button', {name: '🔥 1 reaction'}), page.getByRole('dialog', {name: 'Who reacted'}));
        // The next long press demands that no dialog is left.
        await page.keyboard.press('Escape');

        await openMenu();
        await entry('Copy message').tap();
        await expect.poll(() => readClipboard(page)).toBe('Lunch at *one*');

        await openMenu();
        await entry('Edit message').tap();
        await own.getByRole('textbox').fill('Lunch at two');
        await own.getByRole('button', {name: /^Save/}).tap();
        await expect(own).toContainText('Lunch at two (edited)');

        await openMenu();
        await entry('Delete message').tap();
        await page.getByRole('button', {name: 'Delete', exact: true}).tap();
        // Without replies the message disappears altogether, unlike the one in the pointer test.
        await expect(own).toHaveCount(0);

        await longPress(other.getByText('See'), menu);
        await entry('Reply in thread').tap();
        await expectThread(page);
    });
});
