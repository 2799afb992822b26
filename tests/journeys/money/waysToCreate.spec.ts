/*
 * Creates money requests in different ways as Maya and checks that Leo, in a second browser, gets
 * the same number of cards with the same amount. Each entry of a table holds the presses of one
 * way and what its cards must show, and one loop at the end turns every entry into a test. Both
 * people are signed in before anything is created, and Leo's page is not reloaded, so the cards
 * have to reach a running app.
 */
import type {Page} from '@playwright/test';
import {drawReceipt} from '../../../server/demo/paper';
import {describeSizes, expect, test} from '../app';

/**
 * Buttons and fields take the last visible match, since a newer page lies above older ones.
 * Options take the first, as a person may be listed more than once.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', {name}).filter({visible: true}).last();
const option = (page: Page, text: string) => page.getByRole('option').filter({hasText: text, visible: true}).first();

async function begin(page: Page, entry: string) {
    await page.getByTestId('floating-action-button').click();
    await page.getByRole('menuitem', {name: entry}).first().click();
}

async function enterAmount(page: Page, amount: string) {
    await field(page, /amount/i).fill(amount);
    await button(page, 'Next').click();
}

async function chooseStop(page: Page, place: number, name: string) {
    await page.getByTestId('waypointRow').nth(place).click();
    await field(page, 'Address').fill(name);
    // The name of a suggestion may go on after the place, so only its start is compared. The place
    // goes into the pattern unescaped and must hold no special characters.
    await page
        .getByTestId('IOURequestStepWaypoint')
        .getByRole('button', {name: new RegExp(`^${name}`)})
        .click();
    // The page for the stop has to be gone before the next row is pressed or the trip is
    // continued.
    await expect(page.getByTestId('IOURequestStepWaypoint')).toHaveCount(0);
}

type Way = {
    name: string;
    /** From the plus button to the last press. */
    make: (page: Page) => Promise<void>;
    /** On each of the new cards. */
    amount: RegExp | string;
    /**
     * One card when left out.
     */
    count?: number;
    /**
     * The name of the row that Leo opens. When left out it is Maya's, as the chat is with her; an
     * invoice comes from a workspace instead.
     */
    chatOfReceiver?: string;
};

const WAYS: readonly Way[] = [
    {
        name: 'a tracked expense that is submitted later',
        make: async (page) => {
            await begin(page, 'Create expense');
            await enterAmount(page, '12.34');
            await option(page, '(you)').click();
            await button(page, 'Create $12.34 expense').click();
            // The expense is first kept with Maya herself and then handed on, and she must still
            // see one card, not two.
            await button(page, 'Submit it to someone').click();
            await option(page, 'leo@example.com').click();
            await button(page, 'Submit $12.34').click();
        },
        amount: '$12.34',
    },
    {
        name: 'a trip',
        make: async (page) => {
            await begin(page, 'Track distance');
            await page.getByRole('tab', {name: 'Map'}).click();
            await chooseStop(page, 0, 'Larkspur Studio');
            await chooseStop(page, 1, 'Central Park');
            await button(page, 'Next').click();
            await button(page, /^To/).click();
            await option(page, 'leo@example.com').click();
            // Nobody types this amount. It follows from the two stops, so finding the button
            // already proves that the distance was worked out.
            await button(page, 'Create $2.73 expense').click();
        },
        amount: '$2.73',
    },
    {
        name: 'three receipts that are read later',
        make: async (page) => {
            await begin(page, 'Create expense');
            await page.getByRole('tab', {name: 'Scan'}).click();
            // Listening starts before the press that opens the chooser, or the event could be
            // missed.
            const chooser = page.waitForEvent('filechooser');
            await button(page, 'Choose files').click();
            const buffer = Buffer.from(drawReceipt({merchant: 'Corner Cafe', amount: 1250, category: 'Meals', day: '2026-03-02'}));
            // The three files have the same content and differ in name only. The amounts read from
            // them still differ, by 1.15 from one to the next.
            await (await chooser).setFiles(['1.jpg', '2.jpg', '3.jpg'].map((name) => ({name, mimeType: 'image/jpeg', buffer})));
            await option(page, 'leo@example.com').click();
            await button(page, 'Create 3 expenses').click();
            await button(page, 'Not now').click();
        },
        // The local server reads a little more on each.
        amount: /\$(12\.80|13\.95|15\.10)/,
        count: 3,
    },
    {
        name: 'a payment',
        make: async (page) => {
            await begin(page, 'Pay someone');
            await enterAmount(page, '17');
            await option(page, 'leo@example.com').click();
            // Found by its place as the last button of the page, not by its label. It opens the
            // menu in which the payment is marked as made elsewhere.
            await page.getByTestId('IOURequestStepConfirmation').getByRole('button').last().click();
            await page.getByRole('menuitem', {name: /as paid/}).click();
        },
        amount: '$17.00',
    },
    {
        name: 'a first invoice',
        make: async (page) => {
            await begin(page, 'Send invoice');
            await enterAmount(page, '900');
            await option(page, 'leo@example.com').click();
            await expect(page.getByTestId('IOURequestStepConfirmation').getByText('Tidewater Festival')).toBeVisible();
            await button(page, 'Next').click();
            await field(page, 'Company name').fill('Tidewater Events');
            // Going back and forth shows that what was typed into the company page is kept.
            await button(page, 'Back').click();
            await button(page, 'Next').click();
            await expect(field(page, 'Company name')).toHaveValue('Tidewater Events');
            // A public mail domain is refused when sending, and the page stays open with its
            // message. The second try with a domain of its own goes through.
            await field(page, 'Company website').fill('gmail.com');
            await button(page, 'Send $900.00 invoice').click();
            await expect(page.getByText('You have entered a public domain.').first()).toBeVisible();
            await field(page, 'Company website').fill('tidewater.example');
            await button(page, 'Send $900.00 invoice').click();
        },
        amount: '$900.00',
        chatOfReceiver: 'Tidewater Festival',
    },
];

describeSizes('the other one sees the same amount', () => {
    for (const {name, make, amount, count = 1, chatOfReceiver = 'Maya Lindqvist'} of WAYS) {
        test(name, async ({app, openAnotherBrowser}) => {
            const [{page}, leo] = [app, await openAnotherBrowser()];
            await Promise.all([app.signIn('maya@example.com'), leo.signIn('leo@example.com')]);
            await make(page);
            const cards = (chat: Page) => chat.getByTestId('TransactionPreview').filter({hasText: amount, visible: true});
            // Maya's own cards are checked first, so a failure here lies in creating and one
            // further down in what reaches Leo. For receipts the count of three is met only once
            // all have been read, as the filter looks for the amounts.
            await expect(cards(page)).toHaveCount(count);
            await leo.page
                .getByTestId('OptionRowLHN')
                .filter({has: leo.page.getByText(chatOfReceiver, {exact: true})})
                .first()
                .click();
            await expect(cards(leo.page)).toHaveCount(count);
        });
    }
});
