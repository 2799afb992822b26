import {getCurrentSearchQuery} from '@/libs/records/place';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn} = setUpPhoneApp();

const waitForQuery = (part: string) => phone.waitUntil(`the search has ${part}`, () => !!getCurrentSearchQuery()?.includes(part));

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
    await waitForQuery('date:last-month studio');
    expect(phone.findViewsInTexts()).toEqual([]);
});
