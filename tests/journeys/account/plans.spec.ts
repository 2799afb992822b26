/*
 * Takes one person through the billing of a workspace in the browser: raising the plan, lowering
 * it, paying a refused bill, and ending the subscription by deleting the workspace. Orders to the
 * test server move its clock and make the billing system refuse payments, and the pages then show
 * what came of it. Each order has to come before the page that shows its effect is loaded.
 */
import type {Page} from '@playwright/test';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {LIBRARY_ID, LIBRARY_PEOPLE} from '../../../server/demo/areas/library';
import {expectAccessible} from '../accessibility';
import {describeSizes, expect, test} from '../app';

const LIBRARY = `workspaces/${LIBRARY_ID}`;
const DAY_MS = 24 * 60 * 60 * 1000;

const page = (shown: Page, testID: string) => shown.getByTestId(testID).filter({visible: true});
/**
 * With several visible matches the last in the document is pressed, which matters when a
 * confirmation repeats the label of the page beneath it. For a regular expression, exact has no
 * effect.
 */
const press = (shown: Page, name: RegExp | string) => shown.getByRole('button', {name, exact: true}).filter({visible: true}).last().click();

/** Until the day on which bills come. */
function getTimeToNextBill(): number {
    const now = new Date();
    // Month 12 rolls over into January of the next year, so December needs no case of its own.
    // From 15 December, midnight UTC, it is 17 days: 1,468,800,000 ms, and the extra 1000 puts the
    // clock just past the turn of the month.
    return Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 1) - now.getTime() + 1000;
}

describeSizes('plans', () => {
    test('a feature comes with the upper plan, and the next bill is the one that was announced', async ({app, server}) => {
        test.slow();
        await app.signIn(LIBRARY_PEOPLE.ines, `${LIBRARY}/more-features`);
        const shown = app.page;

        // The offer leads to what was asked for, and only once.
        const rules = page(shown, 'WorkspaceMoreFeaturesPage').getByRole('switch', {name: /^Rules/});
        await rules.click();
        const offer = page(shown, 'WorkspaceUpgradePage');
        await expect(offer).toContainText('$13.50 per member per month');
        await expectAccessible(shown);
        await press(shown, 'Unlock this feature');
        await expect(offer).toContainText("You've upgraded your workspace!");
        // The second click must not run the way back twice: afterwards the offer is gone and the
        // switch is still on.
        await shown.getByRole('button', {name: 'Got it, thanks'}).dblclick();
        await expect(offer).toBeHidden();
        await expect(rules).toBeChecked();
        // The workspace has its upper plan by now, so this address must lead on to the page in
        // backTo, where the next press finds its row.
        await shown.goto(`${server.url}${LIBRARY}/upgrade/rules?backTo=${encodeURIComponent(`${LIBRARY}/rules`)}`);
        await press(shown, /^Require a receipt/);
        await shown.getByRole('textbox', {name: 'Amount'}).fill('20');
        await press(shown, 'Save');
        await expect(page(shown, 'WorkspaceRulesPage')).toContainText('Over $20.00');

        await shown.goto(`${server.url}${LIBRARY}/overview/plan`);
        await shown.getByRole('option', {name: /^Tavrin/}).click();
        await press(shown, 'Save');
        const downgrade = page(shown, 'WorkspaceDowngradePage');
        await expect(downgrade).toContainText('a month costs $5 instead of $13.50 per member. For your 3 members that is $15 before tax.');
        await expectAccessible(shown);
        await press(shown, 'Downgrade');
        // Cancel shows that the confirmation is open. Without this wait the second press could hit
        // the page's own button again.
        await expect(shown.getByRole('button', {name: 'Cancel'})).toBeVisible();
        await press(shown, 'Downgrade');
        await expect(downgrade).toContainText('Your workspace has been downgraded');
        await press(shown, 'Got it, thanks');
        await expect(page(shown, 'WorkspaceOverviewPage')).toContainText('Tavrin');

        await app.order({do: 'moveClock', milliseconds: getTimeToNextBill()});
        await shown.goto(`${server.url}settings/subscription`);
        await expectAccessible(shown);
        // The new bill is 3 × $5 = $15 plus $1.20 tax, $16.20, and makes the fourth row of that
        // amount.
        await press(shown, 'Payment history');
        // Three were paid before.
        await expect(shown.getByText('$16.20').filter({visible: true})).toHaveCount(4);
    });

    test('a bill that the bank has refused is paid later, and the last one ends the subscription', async ({app, server}) => {
        test.slow();
        // By then Ines has been here for half a year, and would be asked how she likes the app.
        const {accounts, store} = server.services;
        store.setOwn(accounts.findByLogin(LIBRARY_PEOPLE.ines)?.accountID ?? 0, KORUNDKEYS.NVP_APP_REVIEW, {response: 'positive'});
        // Two others are charged on the same day.
        await app.order({do: 'troubleOutside', system: 'billing', trouble: 'insufficient_funds', times: 2 + 2});
        // The refusals are ordered before this move, because it is what makes the bills fall due.
        await app.order({do: 'moveClock', milliseconds: getTimeToNextBill()});
        await app.signIn(LIBRARY_PEOPLE.ines, 'settings/subscription');
        const shown = app.page;
        const subscription = page(shown, 'SubscriptionSettingsPage');
        await expect(subscription).toContainText("Your payment didn't go through");
        await app.order({do: 'moveClock', milliseconds: 4 * DAY_MS});
        await shown.reload();
        await expect(subscription).toContainText('You owe $16.20');
        // Of the four refusals two went to the others and one to the bill of the day, so this
        // press meets the last one and the next press goes through.
        await press(shown, 'Pay now');
        await expect(subscription).toContainText("Your payment didn't go through. Please pay it by");
        await press(shown, 'Pay now');
        await expect(subscription).toContainText('Your payment went through');

        await shown.goto(`${server.url}${LIBRARY}/overview`);
        await press(shown, 'More');
        await shown.getByRole('menuitem', {name: 'Delete'}).click();
        const lastBill = page(shown, 'PayAndDowngradePage');
        await expect(lastBill).toContainText('Your final bill for this subscription will be $16.20');
        await expectAccessible(shown);
        await press(shown, 'Pay and downgrade');
        await expect(page(shown, 'WorkspacesListPage')).toBeVisible();
        // Checked after the list is visible, since a page that is still loading would also show no
        // such name.
        await expect(shown.getByText('Lantern Library').filter({visible: true})).toHaveCount(0);
    });
});
