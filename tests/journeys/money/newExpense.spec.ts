/*
 * Drives the app in a real browser through making expenses, trips, payments, chats and tasks, and
 * checks what the maker, and at times the other person, sees. The small finders below turn a page
 * into the button, field, row or card that a step needs, and the tests chain them in the order a
 * user meets the pages. Tests about two people sign in a second browser and compare amounts there.
 * Steps within a test share one page and its history, so they can't be reordered: a later total or
 * address counts on what earlier steps have made.
 */
import type {Page} from '@playwright/test';
import {DOUBLE_PRESS_MS} from '@/libs/ui/strayPresses/rule';
import {drawReceipt} from '../../../server/demo/paper';
import {describeSizes, expect, test, WITH_MOTION} from '../app';

/**
 * A name given as text has to match in full, while a pattern matches by its own rules. Pages
 * beneath the open one can hold a button of the same name, so hidden ones are dropped and the last
 * one left is taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const amountField = (page: Page) => page.getByRole('textbox', {name: 'Amount'}).last();
/**
 * The label goes into the pattern as it is, so a sign with a meaning in patterns would need
 * escaping. Only the start is tied down, because a row's name goes on with its value.
 */
const row = (page: Page, label: string) => page.getByTestId('IOURequestStepConfirmation').getByRole('button', {name: new RegExp(`^${label}`)});
const recipient = (page: Page, name: string) => page.getByTestId('IOURequestStepParticipants').getByRole('option').filter({hasText: name}).first();
const card = (page: Page, text: string) => page.getByTestId('TransactionPreview').filter({hasText: text}).last();

async function openMenu(page: Page, entry: string) {
    await page.getByTestId('floating-action-button').click();
    await page.getByRole('menuitem', {name: entry}).first().click();
}

/**
 * Precondition for callers: the page with the "Choose files" button is open. The picture is drawn
 * in memory, so no file has to exist on the disk.
 */
async function chooseReceipt(page: Page) {
    // Listening starts before the press and is awaited after it. Awaiting here would hang, and
    // listening after the press could miss the event.
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Choose files').click();
    const buffer = Buffer.from(drawReceipt({merchant: 'Corner Cafe', amount: 1250, category: 'Meals', day: '2026-03-02'}));
    await (await chooser).setFiles({name: 'lunch.jpg', mimeType: 'image/jpeg', buffer});
}

describeSizes('a manual expense', (size) => {
    /** A phone has the number pad. Elsewhere the field has the keys without being asked. */
    async function typeAmount(page: Page, keys: string) {
        // The keyboard types into whatever has the focus, so the keys would be lost without this
        // wait. It also proves that the page gives the field the focus by itself.
        await expect(amountField(page)).toBeFocused();
        for (const key of keys) {
            // The pad is pressed at its point even where the keys hold a comma: ",5" presses "."
            // and "5" on a phone, but types "," and "5" elsewhere, where the app has to understand
            // the comma itself.
            await (size === 'phone' ? button(page, key.replace(',', '.')).click() : page.keyboard.type(key));
        }
    }

    test('goes from the plus button to the other person, loses nothing on the way back, and is repeated by the quick action', async ({
        app,
        openAnotherBrowser,
    }) => {
        const [{page}, tomas] = [app, await openAnotherBrowser()];
        await Promise.all([app.signIn('maya@example.com'), tomas.signIn('tomas@example.com')]);

        await openMenu(page, 'Create expense');
        await button(page, 'Next').click();
        await expect(page.getByText('Please enter a valid amount before continuing.').first()).toBeVisible();
        await amountField(page).focus();
        // It is open already, and takes the keys from nobody.
        await page.getByRole('tab', {name: 'Manual'}).click();
        // Three decimals are accepted while typing and refused on "Next". Nothing clears the field
        // before 12.50 is typed, so the new keys have to replace the refused amount. If they
        // followed it, the value read after the reload would not be 12.50.
        await typeAmount(page, '12.507');
        await button(page, 'Next').click();
        await expect(page.getByText('Enter at most 2 decimals.').first()).toBeVisible();
        await typeAmount(page, '12.50');
        await button(page, 'Next').click();
        await recipient(page, 'Larkspur Studio').click();
        await row(page, 'Description').click();
        await page.getByRole('textbox', {name: "What's it for?"}).fill('Paper');
        await button(page, 'Save').click();
        await expect(row(page, 'Description')).toContainText('Paper');

        // The draft has to outlive a reload and two steps back. Each "Back" is looked up inside
        // its own page, so the test also fails if the steps come in another order.
        await page.reload();
        await page.getByTestId('IOURequestStepConfirmation').getByRole('button', {name: 'Back'}).click();
        await page.getByTestId('IOURequestStepParticipants').getByRole('button', {name: 'Back'}).click();
        await expect(amountField(page)).toHaveValue('12.50');
        // Another person is chosen this time, and the description written for the first choice has
        // to stay.
        await button(page, 'Next').click();
        await recipient(page, 'Tomas Okafor').click();
        await expect(row(page, 'Description')).toContainText('Paper');
        await button(page, /^Create .*\$12\.50/).click();
        // The exact name keeps out rows that merely mention Maya within a longer text, such as a
        // message.
        await tomas.page
            .getByTestId('OptionRowLHN')
            .filter({has: tomas.page.getByText('Maya Lindqvist', {exact: true})})
            .first()
            .click();
        await expect(tomas.page.getByTestId('ReportScreen').getByText('$12.50').first()).toBeVisible();

        await app.open('home');
        await page.getByTestId('floating-action-button').click();
        await page.getByRole('menuitem', {name: /Create expense.*Tomas Okafor/}).click();
        // The half dollar joins the first expense: 12.50 + 0.50 = 13.00. The double press after it
        // must count once, as a second expense would bring the sum to 13.50.
        await typeAmount(page, ',5');
        await button(page, 'Create expense').dblclick();
        await expect(tomas.page.getByTestId('ReportScreen').getByText('$13.00').first()).toBeVisible();
    });
});

test.describe('a tab that is pressed by somebody who types at once', () => {
    test.use(WITH_MOTION);

    // Each line gives the menu entry, a tab to go away to, and the field that "Manual" shows, so
    // the loop declares one test for each.
    for (const [entry, away, field] of [
        ['Create expense', 'Scan', 'Amount'],
        ['Track distance', 'Map', 'Distance'],
    ] as const) {
        test(`shows what they type: ${entry}`, async ({app}) => {
            const {page} = app;
            await app.signIn('maya@example.com');
            await openMenu(page, entry);
            const tab = (name: string) => page.getByRole('tab', {name});
            await tab(away).click();
            await expect(tab(away)).toHaveAttribute('aria-selected', 'true');
            // The press on "Manual" has to count as a new one. Without this pause it could fall
            // within the double press time of the press before.
            await page.waitForTimeout(DOUBLE_PRESS_MS);
            const place = await tab('Manual').boundingBox();
            // The mouse is used directly because a locator's click first waits for the element to
            // hold still, which would hide the very haste that is tested. The point lies 20 to the
            // right of the tab's corner and 10 below it.
            await page.mouse.click((place?.x ?? 0) + 20, (place?.y ?? 0) + 10);
            // Typing starts with no wait for the field, so the digits arrive while the page may
            // still be changing. Losing the first one would leave "2" instead of "12".
            await page.keyboard.type('12', {delay: 20});
            const typed = page.getByRole('textbox', {name: field}).last();
            await expect(typed).toBeInViewport();
            await expect(typed).toHaveValue('12');
        });
    }
});

/**
 * The digits have to end the address, so a page opened below a chat, or one with a query, does not
 * pass for the chat itself.
 */
const CHAT_ADDRESS = /\/r\/\d+$/;

describeSizes('back from what the plus button has made', (size) => {
    test('leads to where it was pressed', async ({app}) => {
        const {page} = app;
        await app.signIn('priya@example.com');
        await expect(page.getByTestId('OptionRowLHN').first()).toBeVisible();
        // On the wide size the app goes on to a chat by itself. The address is read only after
        // that, or the way back would be compared with one that was about to change.
        if (size === 'wide') {
            await expect(page).toHaveURL(CHAT_ADDRESS);
        }
        const start = page.url();
        // Every function starts with its menu entry already opened and ends when the thing it made
        // is visible. The entry's name also serves as the message of the checks, which tells which
        // way has failed.
        const ways: Array<[entry: string, make: () => Promise<void>]> = [
            [
                'Create expense',
                async () => {
                    await amountField(page).fill('31');
                    await button(page, 'Next').click();
                    await recipient(page, 'Leo Marchetti').click();
                    await button(page, /^Create .*\$31\.00/).click();
                    await expect(card(page, '$31.00')).toBeVisible();
                },
            ],
            [
                'Create expense',
                async () => {
                    await page.getByRole('tab', {name: 'Scan'}).click();
                    await chooseReceipt(page);
                    await recipient(page, 'Leo Marchetti').click();
                    await button(page, 'Create expense').click();
                    await button(page, 'Not now').click();
                    await expect(card(page, 'Corner')).toBeVisible();
                },
            ],
            [
                'Track distance',
                async () => {
                    // The price follows from the distance: 10 at 0.725 each gives $7.25. The
                    // person is picked from the confirmation's "To" row here, not on a step before
                    // it.
                    await page.getByRole('tab', {name: 'Manual'}).click();
                    await page.getByRole('textbox', {name: 'Distance'}).fill('10');
                    await button(page, 'Next').click();
                    await row(page, 'To').click();
                    await recipient(page, 'Leo Marchetti').click();
                    await button(page, 'Create $7.25 expense').click();
                    await expect(card(page, '$7.25')).toBeVisible();
                },
            ],
            [
                'Start chat',
                async () => {
                    await page.getByTestId('NewChatSelectorPage').getByRole('option', {name: 'Tomas Okafor'}).click();
                    await expect(page.getByTestId('HeaderView').last()).toContainText('Tomas Okafor');
                },
            ],
            [
                'Assign task',
                async () => {
                    await page.getByRole('textbox', {name: 'Title'}).fill('Order paper');
                    await button(page, 'Next').click();
                    await button(page, 'Assignee').click();
                    await page.getByTestId('TaskAssigneeSelectorModal').getByRole('option', {name: 'Tomas Okafor'}).click();
                    await button(page, 'Confirm task').click();
                    await expect(page.getByRole('link', {name: 'Task: Order paper'})).toBeVisible();
                },
            ],
        ];
        // The ways run one after another on the same page, and the start is never reopened. Each
        // turn therefore has to end on the start address, or the next would begin from the wrong
        // place.
        for (const [entry, make] of ways) {
            await openMenu(page, entry);
            await make();
            // The address follows the pages when the browser has taken back the panel's steps.
            await expect(page, entry).not.toHaveURL(start);
            // On the wide size the start address fits this pattern too, so it proves nothing until
            // the check above has seen the address change.
            await expect(page, entry).toHaveURL(CHAT_ADDRESS);
            const made = page.url();
            // A single step back has to reach the start, which holds only if the pages of the
            // panel have left no steps of their own in the history.
            await page.goBack();
            await expect(page, entry).toHaveURL(start);
            if (size === 'phone') {
                // Going forward returns to what was made, so that the page's own "Back" button can
                // be held to the same rule as the browser's.
                await page.goForward();
                await expect(page, entry).toHaveURL(made);
                await button(page, 'Back').click();
                await expect(page, entry).toHaveURL(start);
            }
        }
    });
});

test('an expense in yen is begun in a chat, and its amount, merchant, description and date are changed afterwards', async ({app}) => {
    const {page} = app;
    await app.signIn('maya@example.com');
    await page
        .getByTestId('OptionRowLHN')
        .filter({has: page.getByText('Tomas Okafor', {exact: true})})
        .first()
        .click();
    await button(page, 'Add to this chat').click();
    await page.getByRole('menuitem', {name: 'Create expense'}).click();
    // The comma stands for the decimal point. Yen have no decimals, so choosing them cuts 1200,75
    // to 1200; rounding would give 1201 and fail the check below.
    await amountField(page).fill('1200,75');
    await button(page, /^Select a symbol or currency/).click();
    await page.getByTestId('IOURequestStepCurrency').getByRole('textbox').fill('JPY');
    await page.getByRole('option', {name: /JPY/}).click();
    await expect(amountField(page)).toHaveValue('1200');
    // Enter does the work of "Next". No person is asked for, because the expense was begun inside
    // a chat.
    await amountField(page).press('Enter');
    await button(page, /^Create .*¥1,200/).click();
    await page.getByTestId('TransactionPreview').last().click();

    const field = (name: string) => page.getByTestId(`ExpenseRow-${name}`);
    await field('amount').click();
    await amountField(page).fill('1500');
    await button(page, 'Save').click();
    await expect(field('amount')).toContainText('¥1,500');

    await field('merchant').click();
    await page.getByRole('textbox', {name: 'Merchant'}).fill('Noodle Bar');
    // Leaving with an unsaved name brings up a question. "Cancel" there means staying, and the
    // save that follows shows that the typed name was not lost.
    await page.getByTestId('IOURequestStepMerchant').getByRole('button', {name: 'Back'}).click();
    await button(page, 'Cancel').click();
    await button(page, 'Save').click();
    await expect(field('merchant')).toContainText('Noodle Bar');

    await field('description').click();
    // The ampersand has to come back as itself and the asterisks have to vanish as markup, so a
    // text escaped twice or left unformatted would show.
    await page.getByRole('textbox', {name: "What's it for?"}).fill('Fish & *chips*');
    await button(page, 'Save').click();
    await expect(field('description')).toContainText('Fish & chips');

    await field('date').click();
    await button(page, 'Previous month').click();
    // Every month has a 15th, and it is never among the days that a calendar borrows from a
    // neighbouring month, so the text is found once.
    await page.getByRole('dialog').last().getByText('15', {exact: true}).click();
    await button(page, 'Save').click();
    await expect(field('date')).toContainText(' 15');
});

test('a wallet payment and a trip are repeated by the quick action, without a confirmation', async ({app, openAnotherBrowser}) => {
    const [{page}, leo] = [app, await openAnotherBrowser()];
    await Promise.all([app.signIn('priya@example.com'), leo.signIn('leo@example.com')]);
    const distanceField = page.getByRole('textbox', {name: 'Distance'});
    // Waits for the thing just made, makes sure no confirmation is left, and opens the quick
    // action. What opens follows the last thing made: the distance field after a trip, the amount
    // field after a payment.
    const repeat = async (shown: string) => {
        await expect(card(page, shown)).toBeVisible();
        await expect(page.getByTestId('IOURequestStepConfirmation')).toHaveCount(0);
        await page.getByTestId('floating-action-button').click();
        await page.getByTestId('quick-action').click();
    };

    await openMenu(page, 'Track distance');
    await page.getByRole('tab', {name: 'Manual'}).click();
    await distanceField.fill('10');
    await button(page, 'Next').click();
    await row(page, 'To').click();
    await recipient(page, 'Leo Marchetti').click();
    await button(page, 'Create $7.25 expense').click();
    await repeat('$7.25');
    await distanceField.fill('20');
    await button(page, 'Create expense').dblclick();
    await expect(card(page, '$14.50')).toBeVisible();

    await openMenu(page, 'Pay someone');
    await amountField(page).fill('17');
    await button(page, 'Next').click();
    await recipient(page, 'Leo Marchetti').click();
    await button(page, /^Pay \$17\.00.*Wallet/).click();
    await repeat('$17.00');
    await amountField(page).fill('3');
    await button(page, /^Pay.*Wallet/).dblclick();
    await expect(card(page, '$3.00')).toContainText('Paid');

    // Leo opens the same chat by its path, without the leading slash, as the other calls of this
    // helper pass it.
    await leo.open(new URL(page.url()).pathname.slice(1));
    // A list demands exactly as many cards as it has texts, in this order. The two trips share one
    // report, 7.25 + 14.50 = 21.75, while each payment has its own. A double press that counted
    // twice would change a sum or add a card.
    await expect(leo.page.getByTestId('ReportCardTotal')).toContainText(['$21.75', '$17.00', '$3.00']);
});

test('a receipt that waits for a connection keeps its picture over a reload, and reaches the other person once', async ({app, openAnotherBrowser}) => {
    const [{page}, leo] = [app, await openAnotherBrowser()];
    await Promise.all([app.signIn('priya@example.com'), leo.signIn('leo@example.com')]);
    // The chats have to be loaded before the connection goes, since the reload after that has only
    // what the device has kept.
    await expect(page.getByTestId('OptionRowLHN').first()).toBeVisible();
    await app.goOffline();
    await app.reloadOffline();
    await openMenu(page, 'Create expense');
    await page.getByRole('tab', {name: 'Scan'}).click();
    await chooseReceipt(page);
    await recipient(page, 'Leo Marchetti').click();
    await button(page, 'Create expense').click();
    await button(page, 'Not now').click();
    await expect(page.getByTestId('OptionRowLHN').filter({hasText: 'Leo Marchetti'})).toContainText(['Receipt scanning...']);
    await expect(page.getByTestId('ReportCardTotal')).toContainText('Pending');
    // The picture itself has to be stored on the device, not just held by the page. Storing takes
    // time, hence the polling.
    await expect.poll(() => page.evaluate(async () => (await (await caches.open('kept-files')).keys()).length)).toBe(1);

    await app.reloadOffline();
    const picture = card(page, 'Scanning').getByRole('img', {name: 'Receipt'}).locator('img');
    // An image that is missing or broken has a natural width of 0, so a larger one proves that the
    // kept picture was really decoded after the reload.
    await expect.poll(() => picture.evaluate(({naturalWidth}: HTMLImageElement) => naturalWidth)).toBeGreaterThan(0);

    await app.goOnline();
    await leo.open(new URL(page.url()).pathname.slice(1));
    await expect(leo.page.getByTestId('TransactionPreview')).toContainText(['$12.80']);
    await expect(leo.page.getByTestId('TransactionPreview')).toHaveCount(1);
});
