/*
 * Changes a search through the phone's screens and checks the resulting query text, which the app
 * keeps for the page in sight. The three tests run in order in one session, as the first alone
 * signs in. Later ones begin by typing a query of their own, which takes the place of the earlier
 * one.
 */
import {Navigation} from '@/libs/Navigation';
import {getCurrentSearchQuery} from '@/libs/records/place';
import {ROUTES} from '@/ROUTES';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn} = setUpPhoneApp();

/**
 * Before a search is open there is no query, which counts as not yet found.
 */
const waitForQuery = (part: string) => phone.waitUntil(`the search has ${part}`, () => !!getCurrentSearchQuery()?.includes(part));

async function search(text: string) {
    await phone.focus('Search');
    await phone.type('Search', text);
    await phone.pressEnter('Search');
}

test('a popup of the bar and a page of the filters change the search', async () => {
    await signIn('maya@example.com');
    await phone.press('Reports');
    await phone.press('Date');
    await phone.press('Last month');
    expect(phone.findBadStyles()).toEqual([]);
    await phone.press('Apply');
    await waitForQuery('date:last-month');

    await phone.press('Filters');
    await phone.press('Keyword');
    await phone.type('Keyword', 'studio');
    await phone.press('Save');
    await phone.press('View results');
    // The date from the popup has to stay when the keyword joins it.
    await waitForQuery('date:last-month studio');
    expect(phone.findViewsInTexts()).toEqual([]);
});

test('a search is grouped and sorted, and gets other columns', async () => {
    await search('merchant:"Metro Transit"');
    await phone.press('Filters (1)');
    await phone.press('Group by');
    await phone.press('From');
    await phone.press('Save');
    await phone.press('View results');
    await waitForQuery('groupBy:from');
    await phone.press('Expand');
    await phone.see('SearchExpenseRow');

    await search('merchant:"Metro Transit" sort-by:amount sort-order:asc');
    // Typed sort-by and sort-order come back as sortBy and sortOrder.
    await waitForQuery('sortBy:amount sortOrder:asc');
    await phone.see('$8.93');

    // Cards have no columns, so only a wide screen has the button that leads there.
    await phone.during(async () => Navigation.navigate(ROUTES.SEARCH_COLUMNS));
    await phone.press('Category');
    await phone.press('Save');
    await waitForQuery('columns:');
    // The press on Category has unticked it. The \S* stops at the next space, so a category filter
    // elsewhere in the query would not disturb the check.
    expect(getCurrentSearchQuery()).not.toMatch(/columns:\S*category/);
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
});

test('a search is saved, renamed and deleted', async () => {
    await search('merchant:"Metro Transit"');
    await phone.press('Filters (1)');
    await phone.press('Save search');
    await phone.press('Searches');
    await phone.press('More for Expense, Metro Transit');
    await phone.press('Rename');
    await phone.type('Search name', 'Metro');
    await phone.press('Save');
    await phone.press('Searches');
    await phone.press('More for Metro');
    await phone.press('Delete');
    await phone.see('Are you sure you want to delete this search?');
    await phone.press('Delete');
    await phone.press('Searches');
    // Explore shows that the menu is drawn, since the name would be missing from an unopened menu
    // as well.
    await phone.see('Explore');
    await phone.seeNo('More for Metro');
});
