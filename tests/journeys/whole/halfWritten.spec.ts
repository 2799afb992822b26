/*
 * Checks that payments, tasks, cards and invitations begun in several windows of one browser don't
 * mix. The windows share one context, and so one sign-in and one storage, while each must keep its
 * own unfinished work. The tests interleave the windows on purpose: one begins, another begins or
 * finishes the same kind of thing, and then the first is looked at again. Before a window is
 * reloaded, copied or closed, waitUntilSaved lets its work reach the storage. Results are read
 * from the pages, the server's records or the stored data.
 */
import type {Page} from '@playwright/test';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {drawReceipt} from '../../../server/demo/paper';
import {TestClient} from '../../../server/testing';
import {type App, expect, test} from '../app';
import {readStoredData, waitUntilSaved} from '../disk';

/**
 * Earlier screens can stay in the page beneath the current one, so hidden matches are dropped and
 * the last is taken. The exact flag matters for strings only; a pattern has to bring its own
 * anchors.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const field = (page: Page, name: string | RegExp) => page.getByRole('textbox', {name}).filter({visible: true}).last();
const option = (page: Page, text: string) => page.getByRole('option').filter({hasText: text, visible: true}).first();
const confirmation = (page: Page) => page.getByTestId('IOURequestStepConfirmation');

async function openWindows(app: App): Promise<[first: Page, second: Page]> {
    await app.signIn('maya@example.com');
    const second = await app.page.context().newPage();
    await second.goto(app.server.url);
    await expect(second.getByTestId('NavigationTabBar')).toBeVisible();
    return [app.page, second];
}

/** A window that a page opens begins with what that page has, as a copied tab does. */
async function openCopy(page: Page): Promise<Page> {
    // The wait starts before the window is opened, or the event could pass unheard. In the page,
    // void drops the returned window object, which can't be handed back to the test.
    const opening = page.waitForEvent('popup');
    await page.evaluate(() => void window.open(window.location.href));
    return opening;
}

async function begin(page: Page, entry: string): Promise<void> {
    await page.getByTestId('floating-action-button').click();
    await page.getByRole('menuitem', {name: entry}).first().click();
}

async function beginPayment(page: Page, amount: string, person: string): Promise<void> {
    await begin(page, 'Pay someone');
    await field(page, /amount/i).fill(amount);
    await button(page, 'Next').click();
    await option(page, person).click();
    await expectPayment(page, amount, person);
}

async function expectPayment(page: Page, amount: string, person: string): Promise<void> {
    await expect(confirmation(page).getByText(person).first()).toBeVisible();
    // For 10.00 the pattern reads ^Amount,? \$10.00$, so the comma may be absent but no longer
    // amount fits.
    await expect(button(page, new RegExp(`^Amount,? \\$${amount}$`))).toBeVisible();
}

/**
 * The last button of the confirmation opens a menu, and the choice there pays. Waiting for the
 * confirmation to go lets the caller look at the chat next.
 */
async function pay(page: Page): Promise<void> {
    await confirmation(page).getByRole('button').last().click();
    await page.getByRole('menuitem', {name: /as paid/}).click();
    await expect(confirmation(page)).toHaveCount(0);
}

async function expectCard(page: Page, person: string, amount: string): Promise<void> {
    await expect(page.getByTestId('HeaderView').last()).toContainText(person);
    // The count must be exactly one: a payment that was made twice would show two cards with the
    // same amount.
    await expect(page.getByTestId('TransactionPreview').filter({hasText: amount, visible: true})).toHaveCount(1);
}

test('each window pays whom it shows, whatever the other one begins or gives up', async ({app}) => {
    const [first, second] = await openWindows(app);
    await beginPayment(first, '10.00', 'Leo');
    await beginPayment(second, '77.00', 'Tomas');
    await expectPayment(first, '10.00', 'Leo');

    // Giving up the payment in one window must leave the draft of the other alone, even though
    // both share the storage.
    await second.keyboard.press('Escape');
    await expect(confirmation(second)).toHaveCount(0);
    await expectPayment(first, '10.00', 'Leo');
    await beginPayment(second, '78.00', 'Tomas');

    // Without this wait the reload could come before the draft is written, and there would be
    // nothing to restore.
    await waitUntilSaved(first, 'leo@example.com');
    await first.reload();
    await expectPayment(first, '10.00', 'Leo');
    await pay(first);
    // The first window has paid by now, and finishing its draft must not have cleared this one.
    await expectPayment(second, '78.00', 'Tomas');
    await pay(second);
    await expectCard(first, 'Leo', '$10.00');
    await expectCard(second, 'Tomas', '$78.00');
});

test('a window and its copy pay once what both show', async ({app}) => {
    await app.signIn('maya@example.com');
    await beginPayment(app.page, '10.00', 'Leo');
    await waitUntilSaved(app.page, 'leo@example.com');
    const copy = await openCopy(app.page);
    await expectPayment(copy, '10.00', 'Leo');
    await pay(app.page);
    // Both windows show the same payment, so confirming it again must not add a second. The two
    // checks below find one card in each window.
    await pay(copy);
    await expectCard(app.page, 'Leo', '$10.00');
    await expectCard(copy, 'Leo', '$10.00');
});

test('each window makes the task that it shows, and a copy of a window goes its own way', async ({app}) => {
    const [first, second] = await openWindows(app);
    const beginTask = async (page: Page, title: string) => {
        await begin(page, 'Assign task');
        await field(page, 'Title').fill(title);
        await button(page, 'Next').click();
        await expect(button(page, `Title, ${title}`)).toBeVisible();
    };
    const finishTask = async (page: Page, title: string) => {
        await button(page, 'Assignee').click();
        await page.getByTestId('TaskAssigneeSelectorModal').getByRole('option').filter({hasText: 'Tomas Okafor'}).click();
        await button(page, 'Confirm task').click();
        await expect(page.getByRole('checkbox', {name: title})).toBeVisible();
    };
    await beginTask(first, 'Buy milk');
    await beginTask(second, 'Water the plants');
    // The second window has begun its own task in between. With one shared draft, this title would
    // now be the other one.
    await expect(button(first, 'Title, Buy milk')).toBeVisible();

    const copy = await openCopy(first);
    await button(copy, 'Title, Buy milk').click();
    // The copy starts with the title of the first window and then changes it. That the change
    // stays in the copy shows below, where the first window still finishes "Buy milk".
    await field(copy, 'Title').fill('Buy bread');
    await button(copy, 'Save').click();
    await expect(button(copy, 'Title, Buy bread')).toBeVisible();

    // Finished in another order than begun, so a window that used the latest draft would make a
    // task with the wrong title.
    await finishTask(second, 'Water the plants');
    await finishTask(first, 'Buy milk');
    await finishTask(copy, 'Buy bread');
});

test('each window issues the card that it shows, and stays at its own when the other one is done', async ({app, server}) => {
    const [first, second] = await openWindows(app);
    const {accounts, store} = server.services;
    const beginCard = async (page: Page, holder: string, limit: string) => {
        await page.goto(`${server.url}workspaces/${FESTIVAL_ID}/ledgerra-card`);
        await button(page, 'Issue card').click();
        await option(page, holder).click();
        await button(page, 'Next').click();
        await button(page, 'Next').click();
        await field(page, 'Limit').fill(limit);
        await button(page, 'Next').click();
        await button(page, 'Next').click();
        await expect(button(page, 'Confirm')).toBeVisible();
    };
    const finishCard = async (page: Page) => {
        const readCode = () => new TestClient(server.url).readCode('maya@example.com');
        // The code already there is remembered, so that the poll can tell when confirming has
        // brought a new one. Typing without that wait could send the old code.
        const earlier = await readCode();
        await button(page, 'Confirm').click();
        await expect.poll(readCode).not.toBe(earlier);
        await page.getByTestId('validateCode').filter({visible: true}).first().focus();
        await page.keyboard.type(await readCode());
        await expect(button(page, 'Issue card')).toBeVisible();
    };
    // Limits are read from the server's store, not from a page. An account without cards gives an
    // empty list.
    const readLimits = (login: string) => {
        const cards = store.getOwn(accounts.findByLogin(login)?.accountID ?? 0, KORUNDKEYS.CARD_LIST) ?? {};
        return Object.values(cards).map(({nameValuePairs}) => nameValuePairs?.unapprovedExpenseLimit);
    };
    await beginCard(first, 'Priya Raman', '400');
    await beginCard(second, 'Tomas Okafor', '700');
    await finishCard(second);
    // Finishing the card in the second window must neither close this step nor move it on.
    await expect(button(first, 'Confirm')).toBeVisible();
    await finishCard(first);
    // Limits are stored in hundredths: 400 typed becomes 40,000 and 700 becomes 70,000. Other
    // cards of these people may be in the lists too.
    expect([readLimits('priya@example.com'), readLimits('tomas@example.com')]).toEqual([expect.arrayContaining([40_000]), expect.arrayContaining([70_000])]);
});

test('another window sends a receipt when its own is closed, and signing out leaves nothing half written in any', async ({app, server}) => {
    const [first, second] = await openWindows(app);
    await beginPayment(first, '10.00', 'Leo');
    await begin(second, 'Create expense');
    await second.getByRole('tab', {name: 'Scan'}).click();
    // Listening begins before the click, since the file chooser opens as its result.
    const chooser = second.waitForEvent('filechooser');
    await button(second, 'Choose files').click();
    const buffer = Buffer.from(drawReceipt({merchant: 'Corner Cafe', amount: 1250, category: 'Meals', day: '2026-03-02'}));
    await (await chooser).setFiles({name: 'lunch.jpg', mimeType: 'image/jpeg', buffer});
    await option(second, 'leo@example.com').click();
    await expect(button(second, 'Create expense')).toBeVisible();
    const copy = await openCopy(second);
    await expect(button(copy, 'Create expense')).toBeVisible();
    // Offline, the expense stays in the browser after it is created, so its receipt is still
    // unsent when the windows close.
    await app.goOffline();
    await button(copy, 'Create expense').click();
    await button(copy, 'Not now').click();
    // The copy may be closed only when its file is in the storage, as nothing else would hold the
    // receipt afterwards.
    await waitUntilSaved(copy, 'kept-files');
    await copy.close();
    await second.close();
    await app.goOnline();
    await expectPayment(first, '10.00', 'Leo');
    // Only the first window is left, and it was busy with a payment. A row in the server's files
    // therefore means that this window sent the receipt.
    await expect.poll(() => server.services.database.all('SELECT name FROM files').length).toBeGreaterThan(0);

    const third = await app.page.context().newPage();
    await third.goto(server.url);
    await begin(third, 'Assign task');
    await field(third, 'Title').fill('Fire Tomas');
    await button(third, 'Next').click();
    // The title must have been stored once, or its absence at the end would prove nothing.
    await waitUntilSaved(third, 'Fire Tomas');
    await first.goto(`${server.url}settings`);
    await first.getByText('Sign out', {exact: true}).click();
    // The other window may show either the sign-in form or a notice that signing in goes on
    // elsewhere. Both mean that it has left the account.
    await expect(third.getByLabel('Email or phone number').or(third.getByText('You are signing in on another page.'))).toBeVisible();
    expect(await readStoredData(third)).not.toContain('Fire Tomas');
});

test('an invitation that was left does not go on with the next person, nor with its role', async ({app, server}) => {
    const [first, second] = await openWindows(app);
    const {accounts, store} = server.services;
    // The workspace is found by its name among those Maya belongs to, so no ID is fixed here.
    const policyID = store
        .listPoliciesOf(accounts.findByLogin('maya@example.com')?.accountID ?? 0)
        .find((id) => store.getPolicy(id)?.name === 'Larkspur Studio');
    // Stops at the step where role and message are chosen, with nothing sent yet.
    const choose = async (page: Page, login: string) => {
        await button(page, 'Invite member').click();
        const picker = page.getByTestId('WorkspaceInvitePage');
        await picker.getByRole('textbox').fill(login);
        await picker.getByRole('option').filter({hasText: login}).click();
        await button(page, 'Next').click();
    };
    await Promise.all([first, second].map((page) => page.goto(`${server.url}workspaces/${policyID}/members`)));
    await choose(second, 'third@example.com');
    await choose(first, 'first@example.com');
    await button(first, /^Role/).click();
    await option(first, 'Admin').click();
    await field(first, 'Message').fill('Here are the keys of the office');
    await expect(button(first, /^Role,? Admin$/)).toBeVisible();
    // The first window has just chosen Admin, and the second must still offer Member.
    await expect(button(second, /^Role,? Member$/)).toBeVisible();

    // Loading the list anew leaves the first invitation unsent. The next person must start from
    // Member and an empty message, not from what was chosen for the one before.
    await first.goto(`${server.url}workspaces/${policyID}/members`);
    await choose(first, 'second@example.com');
    await expect(button(first, /^Role,? Member$/)).toBeVisible();
    await expect(field(first, 'Message')).toHaveValue('');
    await button(first, 'Send invitation').click();
    await button(second, 'Send invitation').click();
    const readRole = (login: string) => store.getPolicy(policyID ?? '')?.employeeList?.[login]?.role;
    // Member in the page is "user" in the store. Until an invitation arrives its role is
    // undefined, so the check is repeated until both are there.
    await expect.poll(() => ['second@example.com', 'third@example.com'].map(readRole)).toEqual(['user', 'user']);
});
