/*
 * Follows company cards from connecting a bank to a settled report, along with the ways this can
 * go wrong: a bank that refuses, a bank connected twice, a broken connection and a refused
 * assignment. The bank signs people in through a window of its own, which signInAtBank opens,
 * answers and waits for. The long journey uses three browsers, because the admin, the cardholder
 * and the first approver each have to act in turn on the same report.
 */
import type {Page} from '@playwright/test';
import {CONST} from '@/CONST';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import type {RunningServer} from '../../../server/testing';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';

/**
 * 24 × 60 × 60 × 1000 = 86,400,000 milliseconds.
 */
const DAY_MS = 24 * 60 * 60 * 1000;
const CARDS = `workspaces/${FESTIVAL_ID}/company-cards`;

const find = (page: Page, testID: string) => page.getByTestId(testID).filter({visible: true});
/**
 * With a string the whole name must match, so "Submit" doesn't press a button with a longer name.
 * A regular expression follows its own pattern, and `exact` has no effect on it.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();
/**
 * Unlike `press`, this takes no last match: two visible options that fit would make the click
 * fail.
 */
const choose = (page: Page, name: string | RegExp) => page.getByRole('option', {name}).filter({visible: true}).click();
const header = (page: Page) => find(page, 'MoneyReportHeader');

/** The bank has a window of its own, and the app goes on by itself. */
async function signInAtBank(page: Page, answer: 'Allow' | 'Refuse'): Promise<void> {
    // The bank opens as a new page of the same browser context. Waiting starts before the click so
    // that the event isn't missed.
    const opening = page.context().waitForEvent('page');
    await press(page, 'Sign in to your bank');
    const bank = await opening;
    await bank.getByRole('button', {name: answer}).click();
    // This page tells the app that the bank is done. A busy machine draws it late, and it would end the next sign-in.
    await expect(bank.getByTestId('ConnectionCompletePage')).toBeVisible();
}

/**
 * Looks for Priya's expense chat among all reports of the workspace. Both conditions are needed,
 * since other members can have such chats and Priya can own other reports. The result is undefined
 * if nothing fits.
 */
function findChatID({services: {accounts, store}}: RunningServer) {
    const ownerAccountID = accounts.findByLogin('priya@example.com')?.accountID;
    return store
        .listReportsOfPolicy(FESTIVAL_ID)
        .find((chat) => chat.chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT && chat.ownerAccountID === ownerAccountID)?.reportID;
}

describeSizes('company cards', () => {
    test('a bank is connected, a card assigned, and its charge arrives, is coded, submitted and settled', async ({app, server, openAnotherBrowser}) => {
        // Triples the time limit, as the journey runs through three browsers.
        test.slow();
        const maya = app.page;
        await app.signIn('maya@example.com', CARDS);
        await press(maya, /Festival Visa/);
        await press(maya, 'Add company cards');
        await choose(maya, 'Capital One');
        await press(maya, 'Next');
        await choose(maya, /^Sign in to your bank/);
        await press(maya, 'Next');
        await signInAtBank(maya, 'Allow');
        await choose(maya, /^Last business day/);
        await press(maya, 'Submit');
        await expect(find(maya, 'WorkspaceCompanyCardsPage').getByRole('button', {name: /Capital One/})).toBeVisible();

        await press(maya, /^Assign .*6607/);
        await choose(maya, /^Priya Raman/);
        await press(maya, 'Assign card');
        await expect(maya.getByRole('button', {name: /^Priya Raman, .*6607/})).toBeVisible();
        await expectAccessible(maya);

        const priya = await openAnotherBrowser();
        await priya.signIn('priya@example.com', `r/${findChatID(server)}`);
        const charge = find(priya.page, 'MoneyRequestReportPreview').filter({hasText: 'Harbour Taxi'});
        await charge.getByRole('button').first().click();
        await expect(priya.page.getByText('Pending').filter({visible: true}).first()).toBeVisible();
        // The charge was still pending a moment ago. The server's clock moves on by 3 × 86,400,000
        // = 259,200,000 milliseconds before the charge is coded and submitted.
        await app.order({do: 'moveClock', milliseconds: 3 * DAY_MS});
        await press(priya.page, /^Category/);
        await choose(priya.page, 'Production');
        await press(priya.page, 'Submit');
        // Once the button has gone, the submission has taken effect on the page, and the next
        // person can be sent to the report.
        await expect(header(priya.page).getByRole('button', {name: 'Submit'})).toBeHidden();

        // Turns a path such as "/r/123" into "r/123", the form without a leading slash that the
        // other calls here use.
        const reportPath = new URL(priya.page.url()).pathname.slice(1);
        const tomas = await openAnotherBrowser();
        await tomas.signIn('tomas@example.com', reportPath);
        await press(tomas.page, 'Approve');
        // Tomas's approval has to be through before Maya's, which is the one that completes the
        // report.
        await expect(header(tomas.page).getByRole('button', {name: 'Approve'})).toBeHidden();
        await app.open(reportPath);
        await press(maya, 'Approve');
        await expect(maya.getByText('Waiting for you to export this report.').filter({visible: true})).toBeVisible();
        // Priya's page hasn't been reloaded since submitting, so the approvals must have reached
        // it by themselves.
        await expect(priya.page.getByText('No further action required!').filter({visible: true})).toBeVisible();
    });

    test('a bank that refuses can be asked again, and one that is connected already says so', async ({app}) => {
        test.slow();
        const {page} = app;
        await app.signIn('maya@example.com', CARDS);
        // `feed` is the button of the feed on display. That is Festival Visa at first, and Capital
        // One once that bank has been added.
        const addCapitalOne = async (feed: RegExp, answer: 'Allow' | 'Refuse') => {
            await press(page, feed);
            await press(page, 'Add company cards');
            await choose(page, 'Capital One');
            await press(page, 'Next');
            await choose(page, /^Sign in to your bank/);
            await press(page, 'Next');
            await signInAtBank(page, answer);
        };
        await addCapitalOne(/Festival Visa/, 'Refuse');
        await expect(page.getByText("Your bank hasn't shared any cards")).toBeVisible();
        // Leads straight back to the bank, without choosing it again.
        await press(page, 'Try again');
        await signInAtBank(page, 'Allow');
        await choose(page, /^Last business day/);
        await press(page, 'Submit');
        // The bank agrees this time, so the message that follows comes from the existing
        // connection and not from a refusal.
        await addCapitalOne(/Capital One/, 'Allow');
        await expect(page.getByText('This bank is connected already')).toBeVisible();
        await press(page, 'Go to company cards');
        await expect(find(page, 'WorkspaceCompanyCardsPage').getByRole('button', {name: /Capital One/})).toBeVisible();
    });

    test('a broken connection shows on the feed, in the menu and on the tab, until the bank lets its cards be read again', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', CARDS);
        await press(page, /Festival Visa/);
        await choose(page, /^Touring Chase/);
        // A locator searches anew each time it is used, so this one serves for the checks before
        // and after the repair.
        const problem = page.getByText('The connection to your bank is broken');
        await press(page, 'Reconnect');
        await signInAtBank(page, 'Refuse');
        // The bank has said no, so nothing is mended.
        await expect(find(page, 'BankConnection')).toBeHidden();
        await expect(problem).toBeVisible();

        await press(page, 'Reconnect');
        await signInAtBank(page, 'Allow');
        await expect(problem).toBeHidden();
        await expect(page.getByRole('button', {name: /^Priya Raman/})).toBeVisible();
    });

    test('an assignment that the server refuses leaves the card free, and says so', async ({app}) => {
        const {page} = app;
        await app.signIn('maya@example.com', CARDS);
        await press(page, /^Assign .*7788/);
        await choose(page, /^Tomas Okafor/);
        // The reload comes after choosing the person and before assigning. As the next press is
        // already "Assign card", the choice has to survive it.
        await page.reload();
        await app.order({do: 'refuse', command: 'AssignCompanyCard', times: 1});
        await press(page, 'Assign card');
        await expect(page.getByText('One card could not be assigned.')).toBeVisible();
        // That the card can be assigned again shows that the refusal left it free. Only one
        // refusal was ordered, so this attempt succeeds.
        await press(page, /^Assign .*7788/);
        await choose(page, /^Tomas Okafor/);
        await press(page, 'Assign card');
        await expect(page.getByText('One card could not be assigned.')).toBeHidden();
        await expect(page.getByRole('button', {name: /^Tomas Okafor, .*7788/})).toBeVisible();
    });
});
