/*
 * Follows one chat from both ends: the phone acts through its screen, while a second member,
 * signed in elsewhere, sends commands straight to the server. What the phone writes is looked for
 * in the server's answer to that member, and what she writes must show up on the phone.
 */
import {Platform} from 'react-native';
import {getTopmostReportID} from '@/libs/records/place';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

const goBack = () => (Platform.OS === 'android' ? phone.pressBack() : phone.press('Back'));

async function send(text: string): Promise<void> {
    await phone.type('Message', text);
    await phone.press('Send');
    await phone.see(text);
}

test('somebody opens a chat on a phone, writes, gets an answer, reacts to it and replies in a thread', async () => {
    await signIn('maya@example.com');
    const priya = await signInElsewhere('priya@example.com');
    await phone.press('#design');
    await phone.see('Just right. Keep the long lines shorter, though.');
    // Read while #design is on top. The thread opened later has a report of its own, so a later
    // reading would give another ID.
    const reportID = getTopmostReportID() ?? '';
    const waitUntilPriyaSees = async (text: string) => {
        // The answer is searched as plain JSON text, so a field with its value can be awaited just
        // like a message.
        while (!JSON.stringify(await phone.during(() => priya.send('OpenReport', {reportID}))).includes(text)) {
            await phone.wait(50);
        }
    };

    await send('Is the poster ready?');
    await waitUntilPriyaSees('Is the poster ready?');

    await phone.during(() => priya.send('AddComment', {reportID, reportActionID: '7400000001', reportComment: 'At the printer'}));
    await phone.longPress('At the printer');
    await phone.press('React with 👍');
    await phone.see('👍 1 reaction');
    await phone.seeNo('Reply in thread');

    // The menu has closed with the reaction, so it takes another long press.
    await phone.longPress('At the printer');
    await phone.press('Reply in thread');
    await phone.see('Thread in #design');
    await send('When will it be back?');
    await waitUntilPriyaSees('"childVisibleActionCount":1');
    expect(phone.findBadStyles()).toEqual([]);

    await goBack();
    await phone.seeNo('Thread in #design');
    await phone.see('1 reply');
    await goBack();
    await phone.seeNo('HeaderView');
});
