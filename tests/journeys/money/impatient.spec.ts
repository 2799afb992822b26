/*
 * Checks that hasty input, such as a button pressed twice or Enter struck again, has the effect of
 * one deliberate step. A test opens its page, starts a `Hurried` watcher with a gap in
 * milliseconds, and sends its presses through it. After each stage it compares the commands sent
 * with the one expected, or with none where the step should merely lead on. Most danger lies in
 * what takes the place of a pressed button, so tests also check the address, the list order or the
 * next label. The main group is repeated for several gaps and screen sizes.
 */
import type {Page} from '@playwright/test';
import {BAKERY_ID} from '../../../server/demo/areas/coding';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {DEMO_TASK_IDS} from '../../../server/demo/tasks';
import {createID} from '../../../server/records/builders';
import {type RunningServer, TestClient} from '../../../server/testing';
import {type App, describeSizes, expect, test, WITH_MOTION} from '../app';
import {getBox, getRow, say} from '../chatSteps';
import {makeReport} from '../expenseReports';
import {Hurried} from '../Hurried';

// Stands at the top level, so it holds for every test in the file.
test.use(WITH_MOTION);

/**
 * Each gap yields its own copy of the seven tests in the loop below, and those are repeated for
 * each screen size.
 */
const GAPS_MS = [80, 200, 400];
/** Longer than a press needs to be sent. */
const LOOKING_MS = 600;
/**
 * Goes into the `to:` filter of the approval search, which takes a number and not a login.
 */
const MAYA_ID = 101;
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
/**
 * A string matches part of the name here, unlike in `button`, and the first hit is taken.
 */
const entry = (page: Page, name: string | RegExp) => page.getByRole('menuitem', {name}).first();
const amountField = (page: Page) => page.getByRole('textbox', {name: 'Amount'}).last();
const recipient = (page: Page, name: string) => page.getByTestId('IOURequestStepParticipants').getByRole('option').filter({hasText: name}).first();
const confirmation = (page: Page) => page.getByTestId('IOURequestStepConfirmation');

/** Holds the last of two expenses of a submitted report, as its approver. */
async function makeReportToApprove(server: RunningServer) {
    const {reportID} = await makeReport(
        server,
        [
            {merchant: 'Hotel Tejo', amount: 3330},
            {merchant: 'Tram', amount: 1000},
        ],
        {isSubmitted: true},
    );
    const maya = new TestClient(server.url);
    await maya.signIn('maya@example.com');
    // The held Tram costs $10.00, which leaves $33.30 of the $43.30 free to approve. The button
    // labels in the last test depend on this.
    const held = server.services.store.expenses.listOn(reportID).find(({transaction}) => transaction.merchant === 'Tram')?.transaction;
    // The sender makes these IDs, fresh for each call, so that two reports never share a comment
    // or thread.
    const ids = {reportActionID: createID(), commentReportActionID: createID(), transactionThreadReportID: createID()};
    const answer = await maya.send('HoldMoneyRequest', {transactionID: held?.transactionID, comment: 'Why?', ...ids});
    // Comparing the message, and not just a flag, makes a failure print the server's own words.
    expect(answer.message ?? '').toBe('');
    return reportID;
}

async function openChatWithPriya({page}: App): Promise<void> {
    // Looks for an element whose whole text is the name, so a group chat that merely lists Priya
    // among others is passed over.
    await page
        .getByTestId('OptionRowLHN')
        .filter({has: page.getByText('Priya Raman', {exact: true})})
        .first()
        .click();
    await expect(getBox(page)).toBeVisible();
}

test('the Enter key pressed twice pays nobody unseen, and sends a message as soon as the panel has gone', async ({app}) => {
    const {page} = app;
    await app.signIn('maya@example.com');
    await openChatWithPriya(app);
    const hurried = await Hurried.watch(page, 'wide', 80);
    await button(page, 'Add to this chat').click();
    await entry(page, /^Pay Priya/).click();
    await amountField(page).fill('12.34');
    // The first Enter leads from the amount to the confirmation. The second may arrive when that
    // page is already there, and must not confirm a payment nobody has read.
    await hurried.pressEnter();
    await expect(confirmation(page)).toBeVisible();
    await hurried.expectSent();
    await button(page, /^Pay \$12\.34/).click();
    // Written without waiting for the payment panel to close. The text and the Enter must reach
    // the chat, and not get lost in the panel.
    await getBox(page).fill('There you are');
    await getBox(page).press('Enter');
    await expect(getRow(page, 'There you are')).toBeVisible();
    await expect(getBox(page)).toHaveValue('');
    await hurried.expectSent(/^SendMoney/);
});

test('the keys that end a text elsewhere pay nothing on the page beneath', async ({app}) => {
    const {page} = app;
    await app.signIn('maya@example.com');
    await openChatWithPriya(app);
    const hurried = await Hurried.watch(page, 'wide', 80);
    await button(page, 'Add to this chat').click();
    await entry(page, /^Pay Priya/).click();
    await amountField(page).fill('12.34');
    await button(page, 'Next').click();
    await confirmation(page)
        .getByRole('button', {name: /^Description/})
        .click();
    const description = page.getByTestId('IOURequestStepDescription').getByRole('textbox');
    await description.fill('For the ferry');
    // On the confirmation these keys pay, as the end of this test shows. Here the description lies
    // on top, so they must not get through to the page beneath.
    await page.keyboard.press('Control+Enter');
    // A command that is not sent gives nothing to wait for. Without the pause the check could pass
    // before a late command had gone out.
    await page.waitForTimeout(LOOKING_MS);
    await expect(description).toHaveValue('For the ferry');
    await hurried.expectSent();
    await button(page, 'Save').click();
    await expect(confirmation(page)).toContainText('For the ferry');
    await page.keyboard.press('Control+Enter');
    await hurried.expectSent(/^SendMoney/);
});

describeSizes('somebody who presses everything twice', (size) => {
    test('answers a question, and opens nobody who comes to stand in its place', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com');
        await page.getByTestId('OptionRowLHN').filter({hasText: '#design'}).first().click();
        const chat = page.url();
        await say(page, 'Ask @leo@example.com', 'Ask @leo');
        // The question disappears once answered, and whatever moves into its place receives the
        // second press. The address recorded above would change if that opened a profile or
        // another chat.
        const hurried = await Hurried.watch(page, size, 200);
        await hurried.press(button(page, 'Invite them'));
        await expect(button(page, 'Invite them')).toHaveCount(0);
        await expect(page).toHaveURL(chat);
    });

    for (const gap of GAPS_MS) {
        test(`pays, asks and splits what stood on the screen, once (${gap} ms)`, async ({app}) => {
            const {page} = app;
            await app.signIn('maya@example.com');
            await openChatWithPriya(app);
            const chat = page.url();
            const hurried = await Hurried.watch(page, size, gap);
            // Used after Next: the confirmation is open, and the second press has not hit its pay
            // button.
            const expectUnsent = async () => {
                await expect(confirmation(page)).toBeVisible();
                await hurried.expectSent();
            };
            // Waits for the confirmation to close before counting, so that the second press has
            // had its chance to send the command again.
            const confirm = async (name: RegExp, command: RegExp) => {
                await hurried.press(button(page, name));
                await expect(confirmation(page)).toHaveCount(0);
                await hurried.expectSent(command);
            };

            // Paying and asking take the same steps and differ in the menu entry, the final label
            // and the command expected. Both must end in the chat they began in.
            for (const [chosen, name, command] of [
                [/^Pay Priya/, /^Pay \$12\.34/, /^SendMoney/],
                [/^Create expense/, /^Create \$12\.34/, /^RequestMoney/],
            ] as const) {
                await hurried.press(button(page, 'Add to this chat'));
                await hurried.press(entry(page, chosen));
                await amountField(page).fill('12.34');
                await hurried.press(button(page, 'Next'));
                await expectUnsent();
                await confirm(name, command);
                await expect(page).toHaveURL(chat);
            }

            await app.open('home');
            await hurried.press(page.getByTestId('floating-action-button'));
            await hurried.press(entry(page, 'Split expense'));
            await amountField(page).fill('30');
            await hurried.press(button(page, 'Next'));
            const rows = page.getByTestId('IOURequestStepParticipants').getByRole('option');
            // The order of the list is kept for comparison. If a chosen person moved to the top, a
            // second press would hit somebody else.
            const before = await rows.allTextContents();
            // Both presses count here: the first selects Tomas and the second takes him out again.
            // That is why Leo alone is selected afterwards and the button reads "Next (1)".
            await hurried.press(recipient(page, 'Tomas Okafor'));
            await recipient(page, 'Leo Marchetti').click();
            await expect(page.getByRole('option', {selected: true})).toHaveText([/Leo Marchetti/]);
            expect(await rows.allTextContents()).toEqual(before);
            await hurried.press(button(page, 'Next (1)'));
            await expectUnsent();
            await confirm(/^Split \$30\.00/, /^SplitBill/);
        });

        test(`picks one value from a list that then begins with it (${gap} ms)`, async ({app}) => {
            const {page} = app;
            await app.signIn('nora@example.com', `workspaces/${BAKERY_ID}/categories/settings`);
            const hurried = await Hurried.watch(page, size, gap);
            await button(page, /Meals and Entertainment$/).click();
            // A chosen value may jump to the head of the list, which puts another option under the
            // pointer for the second press. The setting must still read Equipment.
            await hurried.press(page.getByRole('option', {name: 'Equipment'}));
            await expect(button(page, /Equipment$/)).toBeVisible();
        });

        test(`pins a chat, ends a task and updates a card, once (${gap} ms)`, async ({app}) => {
            const {page} = app;
            await app.signIn('maya@example.com');
            await openChatWithPriya(app);
            const hurried = await Hurried.watch(page, size, gap);
            // The button turns into its opposite, so a second press that counted would unpin the
            // chat again. The task below has the same trap.
            await hurried.press(button(page, 'Pin'));
            await expect(button(page, 'Unpin')).toBeVisible();
            await hurried.expectSent(/^TogglePinnedChat$/);

            await app.open(`r/${DEMO_TASK_IDS.open}`);
            await hurried.press(button(page, 'Mark as complete'));
            await expect(button(page, 'Mark as incomplete')).toBeVisible();
            await hurried.expectSent(/^CompleteTask$/);

            await app.open(`workspaces/${FESTIVAL_ID}/company-cards`);
            await button(page, /^Tomas Okafor/).click();
            await hurried.press(button(page, 'Update now'));
            await hurried.expectSent(/^UpdateCompanyCard$/);
        });

        test(`writes an emoji and a name, and presses no message beneath (${gap} ms)`, async ({app}) => {
            const {page} = app;
            await app.signIn('maya@example.com');
            await openChatWithPriya(app);
            const hurried = await Hurried.watch(page, size, gap);
            await hurried.press(button(page, 'Emoji'));
            // Counted from zero, so this is the 21st emoji. Which one it is does not matter, since
            // the box is emptied next.
            await hurried.press(page.getByRole('dialog').getByRole('option').nth(20));
            await getBox(page).fill('');
            // Typed key by key, as a person would, to bring up the suggestions for the name.
            await getBox(page).pressSequentially('Ask @tom');
            await hurried.press(page.getByRole('option', {name: /Tomas Okafor/}));
            // The full value is compared, including the space at the end, so a name inserted twice
            // would fail.
            await expect(getBox(page)).toHaveValue('Ask @tomas ');
        });

        test(`takes one step of a report in the list, and pays nothing unasked (${gap} ms)`, async ({app, server}) => {
            const {page} = app;
            await makeReport(server, [{merchant: 'Hotel Tejo', amount: 3330}], {reportName: 'Porto'});
            await app.signIn('maya@example.com', 'search?q=type:expense-report');
            const row = page.getByTestId('SearchReportRow').filter({hasText: 'Porto'});
            const hurried = await Hurried.watch(page, size, gap);
            // The next step appears on the same row when the former is done. The wait for an
            // enabled button and the pause set this press apart from the last one, so it counts as
            // a new decision.
            const takeStep = async (name: string) => {
                const step = row.getByRole('button', {name});
                await expect(step).toBeEnabled();
                await page.waitForTimeout(LOOKING_MS);
                await hurried.press(step);
            };
            await takeStep('Submit');
            await hurried.expectSent(/^SubmitReport$/);
            await takeStep('Approve');
            await hurried.expectSent(/^ApproveMoneyRequestOnSearch$/);
            await takeStep('Pay');
            // Pay opens a menu and sends nothing yet. The second press must not choose an entry
            // from it.
            await hurried.expectSent();
            await hurried.press(entry(page, 'Mark $33.30 as paid'));
            await hurried.expectSent(/^PayMoneyRequestOnSearch$/);
            await expect(row).toContainText('Paid');
        });

        test(`approves one report of those that wait (${gap} ms)`, async ({app, server}) => {
            const {page} = app;
            // Faro is made last and is listed first, which the check below confirms before
            // anything is pressed.
            for (const reportName of ['Porto', 'Faro']) {
                await makeReport(server, [{merchant: reportName, amount: 3330}], {reportName, isSubmitted: true});
            }
            // Encoded because the query contains spaces and colons of its own.
            await app.signIn('maya@example.com', `search?q=${encodeURIComponent(`type:expense-report action:approve to:${MAYA_ID}`)}`);
            const rows = page.getByTestId('SearchReportRow');
            await expect(rows.first()).toContainText('Faro');
            const hurried = await Hurried.watch(page, size, gap);
            // Once approved, Faro leaves the list and Porto moves up under the pointer. One
            // command and Porto still waiting prove that the second press did not approve it as
            // well.
            await hurried.press(rows.first().getByRole('button', {name: 'Approve'}));
            await hurried.expectSent(/^ApproveMoneyRequestOnSearch$/);
            await expect(rows.first()).toContainText('Porto');
        });

        test(`approves and pays what stood on the button, and opens nothing beneath (${gap} ms)`, async ({app, server}) => {
            const {page} = app;
            const reportID = await makeReportToApprove(server);
            await app.signIn('maya@example.com', `r/${reportID}`);
            await expect(button(page, 'Approve')).toBeVisible();
            const report = page.url();
            const hurried = await Hurried.watch(page, size, gap);
            await hurried.press(button(page, 'Approve'));
            // The label names the sum without the held expense: 3330 cents. The same sum must be
            // on the pay button that follows.
            await hurried.press(button(page, 'Approve only $33.30'));
            await hurried.expectSent(/^ApproveMoneyRequest$/);
            // Compared with the address noted before the presses, since a second press could fall
            // through to an expense beneath the dialog and open it.
            await expect(page).toHaveURL(report);
            await hurried.press(button(page, 'Mark $33.30 as paid'));
            await hurried.expectSent(/^PayMoneyRequest$/);
            await expect(page).toHaveURL(report);
        });
    }
});
