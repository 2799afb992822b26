/*
 * Posts a message through a second client, signs the phone in as its author, and uses the menu of
 * a long press to react to the message and delete it. The room is opened by navigation, so the
 * test does not depend on the list of chats.
 */
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const ROOM_ID = '7000000000000002';
const MAYA = 'maya@example.com';

test('a long press on a message opens its menu, which reacts to it and deletes it', async () => {
    const maya = await signInElsewhere(MAYA);
    await phone.during(() => maya.send('AddComment', {reportID: ROOM_ID, reportActionID: '7400000001', reportComment: 'Lunch at one'}));
    await signIn(MAYA);
    await phone.during(async () => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(ROOM_ID)));

    await phone.longPress('Lunch at one');
    await phone.see('Reply in thread');
    expect(phone.findBadStyles()).toEqual([]);
    expect(phone.findViewsInTexts()).toEqual([]);
    await phone.press('React with 🔥');
    await phone.seeNo('Reply in thread');
    await phone.see('🔥 1 reaction');

    // Reacting has closed the menu, so it is opened again.
    await phone.longPress('Lunch at one');
    await phone.press('Delete message');
    await phone.press('Delete');
    await phone.seeNo('Lunch at one');
});
