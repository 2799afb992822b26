/*
 * Tests the message box through the draft in the store: emoji codes, emptying on sending, and what
 * Enter does at different keyboard heights. Both tests share one sign-in and the open #design
 * chat, so the second goes on where the first has stopped.
 */
import {TextInput} from 'react-native';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {getMember} from '@/libs/records/getMember';
import {getTopmostReportID} from '@/libs/records/place';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

// The toolkit's stand-in for the field lacks it.
const setSelection = jest.fn();
// Put on the prototype, so every field drawn shares this one mock.
Object.assign(TextInput.prototype, {setSelection});

/**
 * Looks up the chat on top at each call. An undefined draft means that the box has been emptied.
 */
const getDraft = () => getMember(KORUNDKEYS.COLLECTION.REPORT_DRAFT_COMMENT, getTopmostReportID());

beforeAll(async () => {
    await signIn('maya@example.com');
    await phone.press('#design');
    await phone.see('Just right. Keep the long lines shorter, though.');
});

test('on a phone the box turns a code into its emoji, and empties itself when its text is sent', async () => {
    // The emoji are loaded a moment after the sign-in.
    for (let tries = 0; tries < 100 && getDraft() !== 'Hello 👋 '; tries++) {
        // Typed anew on each try, since a code typed before the emoji are there stays as it is. A
        // hundred tries with pauses of 100 ms allow about ten seconds.
        await phone.type('Message', 'Hello :wave:');
        await phone.wait(100);
    }
    expect(getDraft()).toBe('Hello 👋 ');
    // Positions count UTF-16 units: six for "Hello ", two for the emoji and one for the space
    // after it make 9.
    expect(setSelection).toHaveBeenLastCalledWith(9, 9);
    await phone.press('Send');
    expect(getDraft()).toBeUndefined();

    await phone.type('Message', '[] Order paper');
    await phone.press('Send');
    // The brackets are markup, so they go and only the words stay.
    await phone.seeNo('[] Order paper');
    await phone.see('Order paper');
    const priya = await signInElsewhere('priya@example.com');
    while (!JSON.stringify(await phone.during(() => priya.send('OpenReport', {reportID: getTopmostReportID()}))).includes('Order paper')) {
        await phone.wait(50);
    }
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
});

test('Enter breaks the line on the keyboard of the screen, and sends on a real one', async () => {
    await phone.setKeyboardHeight(300);
    await phone.type('Message', 'One');
    await phone.pressEnter('Message');
    // At a height of 300 Enter only adds a line break, and the draft remains unsent.
    expect(getDraft()).toBe('One\n');

    // No keyboard at all, and a tablet's bar of shortcuts
    for (const height of [0, 69]) {
        await phone.setKeyboardHeight(height);
        await phone.type('Message', `Sent at ${height}`);
        await phone.pressEnter('Message');
        expect(getDraft()).toBeUndefined();
        await phone.see(`Sent at ${height}`);
    }
});
