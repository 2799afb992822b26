/*
 * Leads the signed-in phone from the menu of searches to a completed query, an opened result and a
 * lost connection. The second test uses the first one's session.
 */
import {isSearchRunning} from '@/libs/actions/Search';
import {readSearchQuery} from '@/libs/model/SearchQueryUtils';
import {getCurrentRawSearchQuery, getCurrentSearchQuery} from '@/libs/records/place';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn} = setUpPhoneApp();

test('the reports tab shows results, and its menu leads to another search', async () => {
    await signIn('maya@example.com');
    await phone.press('Reports');
    await phone.press('Searches');
    await phone.press('Expenses');
    await phone.see('View');
    expect(phone.findBadStyles()).toEqual([]);
    expect(phone.findViewsInTexts()).toEqual([]);
});

test('a query is completed in the page, a result opened and left again, and the results stay offline', async () => {
    await phone.focus('Search');
    await phone.type('Search', 'pico from:pri');
    await phone.press('Priya Raman, priya@example.com');
    // The entry ends in a no-break space, which the name must have too in order to match.
    await phone.press('pico from:"Priya Raman"\u00A0');
    await phone.see('1 result');
    await phone.pullDown();
    // Read without waiting, so the search from pullDown must still be under way.
    expect(isSearchRunning(readSearchQuery(getCurrentSearchQuery() ?? '').hash)).toBe(true);

    await phone.press('Pico Print');
    await phone.see('MoneyRequestView');
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
    await phone.pressBack();
    await phone.seeNo('MoneyRequestView');
    await phone.setConnected(false);
    await phone.see('You appear to be offline.');
    // The name in the query has become the account ID 103, and the result is still listed offline.
    expect([phone.has('Pico Print'), getCurrentRawSearchQuery()]).toEqual([true, 'pico from:103']);
    await phone.setConnected(true);
});
