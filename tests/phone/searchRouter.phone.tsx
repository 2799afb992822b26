/*
 * Types an unfinished name into the search router, picks the person offered and runs the search.
 * The text shows the name, while the raw query holds the account ID 103 in its place.
 */
import {getCurrentRawSearchQuery} from '@/libs/records/place';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn} = setUpPhoneApp();

test('the router completes a name and searches by its ID', async () => {
    await signIn('maya@example.com');
    await phone.press('Search');
    await phone.see('Recent chats');
    await phone.type('Search', 'taxi from:pri');
    await phone.press('Priya Raman, priya@example.com');
    expect(phone.findBadStyles()).toEqual([]);
    expect(phone.findViewsInTexts()).toEqual([]);
    await phone.press('taxi from:"Priya Raman"\u00A0');
    await phone.waitUntil('the search is open', () => getCurrentRawSearchQuery() === 'taxi from:103');
});
