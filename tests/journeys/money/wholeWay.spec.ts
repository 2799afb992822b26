/*
 * Follows one report from its first expense to its payment and checks after each stage what
 * member, approver and payer see. Three browsers stay signed in side by side; one person acts,
 * then all three compare the header, the card in the chat and the row in the inbox with texts that
 * describeSight gives for that stage and person. Each round of checks ends with the report open
 * again, which the next step relies on. One expense is kept, one held and one rejected, so the
 * last part looks at what became of the other two.
 */
import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import type {RunningServer} from '../../../server/testing';
import {CHAT_ROW, describeSight, HELD, KEPT, PEOPLE, REJECTED, type StageName} from '../../setup/wholeWay';
import {describeSizes, expect, test} from '../app';

const find = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true});
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
const choose = (page: Page, name: string) => page.getByRole('menuitem', {name, exact: true}).click();
const chatRow = (page: Page) => find(page, 'OptionRowLHN').filter({hasText: CHAT_ROW});
const card = (page: Page, {merchant}: typeof KEPT) => find(page, 'MoneyRequestReportPreview').filter({hasText: merchant});
const header = (page: Page) => find(page, 'MoneyReportHeader');

function findChatID({services: {accounts, store}}: RunningServer) {
    // Picks Priya's expense chat in the festival's workspace, since she has other chats as well.
    // An unknown login falls back to account 0, and without a match the result is undefined.
    return store.listReportsOf(accounts.findByLogin('priya@example.com')?.accountID ?? 0).find((id) => {
        const chat = store.getReport(id);
        return chat?.policyID === FESTIVAL_ID && chat.chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT;
    });
}

async function addExpense(page: Page, {merchant, dollars}: typeof KEPT) {
    await press(page, 'Add to this chat');
    await choose(page, 'Create expense');
    await page.getByRole('textbox', {name: 'Amount'}).last().fill(String(dollars));
    await press(page, 'Next');
    await press(page, /^Merchant/);
    await page.getByRole('textbox', {name: 'Merchant'}).fill(merchant);
    await press(page, 'Save');
    await press(page, /^Category/);
    await page.getByRole('option', {name: 'Equipment'}).first().click();
    await press(page, /^Create .* expense/);
    // The confirmation must have closed before the next expense is begun, because the same buttons
    // are used again.
    await expect(page.getByTestId('IOURequestStepConfirmation')).toBeHidden();
}

async function giveReason(page: Page, pageID: string, button: string) {
    await page.getByTestId(pageID).getByRole('textbox').fill('Which stage was this for?');
    await press(page, button);
    await expect(page.getByTestId(pageID)).toBeHidden();
}

describeSizes('the whole way of a report', (size) => {
    // On a phone the report covers the chat and has a Back button. In a wide window the chat's row
    // in the inbox is pressed instead.
    async function backToChat(page: Page) {
        await (size === 'phone' ? header(page).getByRole('button', {name: 'Back'}) : chatRow(page)).click();
        await expect(header(page)).toBeHidden();
    }

    async function tick(page: Page, {merchant}: typeof KEPT) {
        const row = find(page, 'ReportExpenseRow').filter({hasText: merchant});
        if (size === 'phone') {
            // On a phone a long press selects. The button is held until the selection shows and
            // only then released, so no fixed time is needed.
            await row.hover();
            await page.mouse.down();
            await expect(page.getByRole('button', {name: '1 selected'})).toBeVisible();
            await page.mouse.up();
        } else {
            await row.getByTestId('TransactionCheckbox').click();
        }
        // Opens the menu for the selected expense, from which the caller chooses an entry.
        await press(page, '1 selected');
    }

    test('member, approver and payer see the same after every step', async ({app, server, openAnotherBrowser}) => {
        test.slow();
        // Keyed by the names in PEOPLE, so that one name gives the browser, the login and the
        // expected sight.
        const apps = {priya: app, tomas: await openAnotherBrowser(), maya: await openAnotherBrowser()};
        const [priya, tomas, maya] = [apps.priya.page, apps.tomas.page, apps.maya.page];
        // The whole chat is in sight. The tool presses in the very moment in which it has scrolled, when a list may still put its rows in place.
        await Promise.all([priya, tomas, maya].map((page) => page.setViewportSize({width: size === 'phone' ? 390 : 1280, height: 1800})));
        await Promise.all(PEOPLE.map((person) => apps[person].signIn(`${person}@example.com`, `r/${findChatID(server)}`)));

        /** Everybody has the report open while a step is taken, so the header must change by itself. Nobody reloads. */
        const look = (stage: StageName) =>
            Promise.all(
                PEOPLE.map(async (person) => {
                    const {page} = apps[person];
                    const sight = describeSight(stage, person);
                    const who = `${person}, ${stage}`;
                    // The header is read before anything is pressed, since leaving and reopening
                    // the report could hide that it had not changed by itself.
                    await expect(header(page), who).toHaveText(sight.header);
                    await backToChat(page);
                    await expect(card(page, KEPT), who).toHaveText(sight.card);
                    // On a phone the chat in turn covers the inbox, so one more step back is
                    // needed to see the row.
                    if (size === 'phone') {
                        await press(page, 'Back');
                    }
                    await expect(chatRow(page), who).toHaveText(sight.row);
                    await chatRow(page).click();
                    await openReport(page);
                }),
            );
        const openReport = (page: Page, expense = KEPT) => card(page, expense).getByRole('button').first().click();

        for (const expense of [KEPT, HELD, REJECTED]) {
            await addExpense(priya, expense);
        }
        // The arrow matters: given to map directly, openReport would receive the index as its
        // expense.
        await Promise.all([priya, tomas, maya].map((page) => openReport(page)));
        await look('added');

        await press(priya, 'Submit');
        await look('submitted');

        await tick(tomas, HELD);
        await choose(tomas, 'Hold');
        await giveReason(tomas, 'HoldReasonPage', 'Hold expense');
        for (const page of [priya, tomas, maya]) {
            // A list of one pattern demands exactly one matching row, so each person must see the
            // hold on this expense and on no other.
            await expect(find(page, 'ReportExpenseRow').filter({hasText: 'put on hold'})).toHaveText([new RegExp(HELD.merchant)]);
        }
        await look('held');

        await tick(tomas, REJECTED);
        await choose(tomas, 'Reject');
        await press(tomas, 'Got it');
        await giveReason(tomas, 'RejectReasonPage', 'Reject expense');
        await look('rejected');

        await press(tomas, 'Approve');
        // Of 40, 10 and 5 dollars, the 5 were rejected and the 10 are on hold, which leaves 40 to
        // approve and later to pay.
        await press(tomas, 'Approve only $40.00');
        await look('forwarded');

        await press(maya, 'Approve');
        await look('approved');

        await press(maya, /^Pay \$40.00/);
        await look('paid');

        // What was left behind waits on reports of its own.
        await Promise.all([backToChat(priya), backToChat(tomas)]);
        // The held expense has a report of 10 dollars that waits for the approver, while the
        // rejected one of 5 dollars is back with the member.
        await expect(card(tomas, HELD)).toHaveText(/put on holdTotal\$10.00Approve$/);
        await expect(card(priya, REJECTED)).toHaveText(/rejected.Total\$5.00View$/);
        await openReport(priya, REJECTED);
        await press(priya, 'Mark as resolved');
        // Once the rejection is resolved, the member can submit that report anew.
        await expect(header(priya).getByRole('button', {name: 'Submit'})).toBeVisible();
    });
});
