import {Directory, File} from 'expo-file-system';
import {getResolvedSharedPayloadsAsync, type SharePayload} from 'expo-sharing';
import {Alert, Linking} from 'react-native';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Navigation} from '@/libs/Navigation';
import {waitForIdle} from '@/libs/network/queue/SequentialQueue';
import {getTopmostReportID} from '@/libs/records/place';
import {saveHeicAsJPEG} from '@/platform/heic';
import {getLaunchURL} from '@/platform/launchURL';
import type {Transaction} from '@/types';
import {createID} from '../../server/records/builders';
import {findValue} from '../../server/testing';
import {MockVideoPlayer} from './nativeModules';
import {setUpPhoneApp} from './phoneApp';

/**
 * Jest lifts the mocks above this line and lets their factories use outer variables only if the
 * name begins with `mock`. The functions read it when they are called, so they see each new list.
 */
let mockWaiting: Array<SharePayload & {contentUri?: string}> = [];
jest.mock('expo-sharing', () => ({
    getSharedPayloads: () => mockWaiting,
    getResolvedSharedPayloadsAsync: jest.fn(async () => mockWaiting),
    clearSharedPayloads: () => {
        mockWaiting = [];
    },
}));
jest.mock('expo-contacts/legacy', () => ({getPermissionsAsync: async () => ({granted: false, canAskAgain: false})}));
// Gives undefined unless holdConversion has queued a promise, so that has to be called before a
// HEIC picture is shared.
jest.mock('@/platform/heic', () => ({saveHeicAsJPEG: jest.fn()}));
jest.mock('expo-image-manipulator', () => ({
    ImageManipulator: {manipulate: () => ({release() {}, renderAsync: async () => ({width: 30, height: 40, release() {}})})},
}));

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

beforeAll(() => signIn('maya@example.com'));

/**
 * The content is the name padded with spaces. A size below the name's length cuts nothing off:
 * `thing.pdf` with size 1 still has nine characters.
 */
async function writeFile(name: string, size = 500) {
    const folder = new Directory('file:///mock/cache/outside');
    folder.create({idempotent: true});
    const file = new File(folder, name);
    file.create({overwrite: true});
    await file.write(name.padEnd(size));
    return file;
}

/** As the system's share sheet does it. */
async function share(payload: (typeof mockWaiting)[number]) {
    // The payload has to be in place before the listeners are called, since they are what makes
    // the app look for it.
    mockWaiting = [payload];
    const listeners = jest.mocked(Linking.addEventListener).mock.calls.map(([, listener]) => listener);
    await phone.during(async () => listeners.map((listener) => listener({url: 'ledgerra://expo-sharing'})));
    await phone.waitUntil('the intake', () => mockWaiting.length === 0);
}

/**
 * `value` is the address the other program names, and `contentUri` the file that can be read. A
 * test can change the first and leave the second in order.
 */
async function shareFile(name: string, mimeType: string, {size = 500, value = `content://com.example.gallery/${name}`} = {}) {
    await share({value, shareType: 'file', mimeType, contentUri: (await writeFile(name, size)).uri});
}

/** The chat beneath may show the same name, so the list is waited for. */
async function choose(name: string) {
    await phone.waitUntil(name, () => !!phone.readScreen().split('Share to Ledgerra')[1]?.includes(name));
    await phone.press(name);
}

/** Gives what ends the conversion of the next picture. */
async function holdConversion(name: string) {
    const {uri, size} = await writeFile(name);
    const {promise, resolve} = Promise.withResolvers<Awaited<ReturnType<typeof saveHeicAsJPEG>>>();
    // Serves one call only, so it is queued right before the share it belongs to. Several
    // conversions can then be open at once and end in any order.
    jest.mocked(saveHeicAsJPEG).mockReturnValueOnce(promise);
    return () => phone.during(async () => resolve({uri, size, name, type: 'image/jpeg', width: 30, height: 40}));
}

/** The chat on the screen as somebody else has it, once all has been sent. It must hold the text. */
async function receive(login: string, text: string): Promise<string> {
    await phone.waitUntil('the chat', () => Navigation.getActiveRoute().startsWith('/r/'));
    // What was sent may still wait in the phone's queue, and the server would then answer without
    // it.
    await phone.during(waitForIdle);
    // Somebody new can sign in since the server has the chat with them.
    const person = await signInElsewhere(login);
    const chat = JSON.stringify(await phone.during(() => person.send('OpenReport', {reportID: getTopmostReportID()})));
    expect(chat).toContain(text);
    return chat;
}

test('shares in a row never send an earlier picture', async () => {
    const convertFirst = await holdConversion('first.jpg');
    await shareFile('first.heic', 'image/heic');
    await choose('Priya Raman');
    // The recipient is chosen while the conversion still runs, so the details page has to take in
    // a picture that arrives later.
    await convertFirst();
    await phone.see('View attachment: first.jpg');
    await phone.type('Message', 'For Priya');
    await phone.press('Send');
    expect(await receive('priya@example.com', 'first.jpg')).toContain('For Priya');

    // This one is left half done, and its conversion ends during the next.
    const convertLeft = await holdConversion('left.jpg');
    await shareFile('left.heic', 'image/heic');
    await choose('Priya Raman');
    await phone.see('ShareDetailsPage');

    const convertLast = await holdConversion('last.jpg');
    await shareFile('last.heic', 'image/heic');
    await phone.seeNo('ShareDetailsPage');
    await choose('Leo Marchetti');
    // The result of the abandoned share arrives while the page of the next one is open.
    await convertLeft();
    await phone.see('Send');
    // `last.jpg` is still being converted, so this press must send nothing: the page stays, and
    // the earlier picture does not turn up in it.
    await phone.press('Send');
    // A fixed wait, because the right outcome is that nothing changes and there is no event to
    // wait for.
    await phone.wait(50);
    expect([phone.has('ShareDetailsPage'), phone.has('View attachment: left.jpg')]).toEqual([true, false]);
    await convertLast();
    await phone.press('View attachment: last.jpg');
    await phone.see('last.jpg');
    await phone.pressBack();
    await phone.press('Send');
    // Leo's answer is searched as a whole, so a trace of either earlier picture in it fails the
    // test.
    expect(await receive('leo@example.com', 'last.jpg')).not.toMatch(/first\.|left\./);
    expect([phone.has('ShareRootPage'), phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([false, [], []]);
});

test('a link reaches somebody without a chat, and is not fetched on the way', async () => {
    // Calls made for the pictures of the test above would otherwise count in the last check.
    jest.mocked(getResolvedSharedPayloadsAsync).mockClear();
    await share({value: 'https://example.com/menu', shareType: 'url'});
    await phone.type('Name, email, or phone number', 'noor@example.com');
    // Unlike the receipts below, a link is not offered as an expense.
    expect(phone.has('submit')).toBe(false);
    await phone.press('noor@example.com');
    await phone.press('Send');
    await receive('noor@example.com', 'https://example.com/menu');
    expect(getResolvedSharedPayloadsAsync).not.toHaveBeenCalled();
});

test.each([
    ['a workspace', 'Larkspur Studio', 'maya@example.com'],
    ['somebody new', 'omar@example.com', 'omar@example.com'],
    ['oneself', 'Maya Lindqvist (you)', 'maya@example.com'],
])('a shared receipt becomes an expense for %s', async (whom, row, reader) => {
    // Each case has its own file name, by which its expense is found among all others: `a
    // workspace` gives `a-workspace.jpg`.
    const name = `${whom.replace(' ', '-')}.jpg`;
    await shareFile(name, 'image/jpeg');
    await phone.press('submit');
    // Somebody new is in no list yet and appears only when the full address is typed.
    if (row.includes('@')) {
        await phone.type('Name, email, or phone number', row);
    }
    await choose(row);
    await phone.press('Description');
    await phone.type("What's it for?", `Taxi for ${whom}`);
    await phone.press('Save');
    await phone.press('Create expense');
    await phone.seeNo('SubmitDetailsPage');
    await phone.during(waitForIdle);
    const person = await signInElsewhere(reader);
    const expenses = Object.values(findValue(await phone.during(() => person.send('OpenApp')), KORUNDKEYS.COLLECTION.TRANSACTION)) as Transaction[];
    const made = expenses.filter(({receipt}) => receipt?.filename === name);
    // A list of one also demands that exactly one expense was made. The `/files/` in the source
    // shows that the receipt has an address on the server and not a path on the phone.
    expect(made).toMatchObject([{comment: {comment: `Taxi for ${whom}`}, receipt: {source: expect.stringContaining('/files/')}}]);
    // Only the expense for oneself may stand outside a report.
    expect(made[0]?.reportID === CONST.REPORT.UNREPORTED_REPORT_ID).toBe(whom === 'oneself');
    expect([phone.has('ShareRootPage'), phone.findBadStyles()]).toEqual([false, []]);
});

// The last three cases share a file of an accepted type and size, so `value` alone must lead to
// the refusal. In the last one `%2E` decodes to a dot, which makes it the same name as in the case
// before.
test.each([
    ['a program', 'application/x-executable', {}, 'Invalid file type'],
    ['an empty file', 'application/pdf', {size: 1}, 'Attachment is too small'],
    ["a path into the app's own files", 'application/pdf', {value: 'file:///data/data/com.ledgerra.app/files/store.db'}, 'Invalid file type'],
    ["an address of the app's own", 'application/pdf', {value: 'content://0@com.ledgerra.app.FileSystemFileProvider/store.db'}, 'Invalid file type'],
    ['the same in disguise', 'application/pdf', {value: 'content://com.ledgerra%2Eapp.FileSystemFileProvider/store.db'}, 'Invalid file type'],
])('%s is refused', async (_, mimeType, options, title) => {
    // The spy lives on from case to case, so earlier alerts are cleared; the list compared below
    // then also shows that there was just one.
    const alert = jest.spyOn(Alert, 'alert').mockClear();
    await shareFile('thing.pdf', mimeType, options);
    await phone.waitUntil('the alert', () => alert.mock.calls.length > 0);
    expect(alert.mock.calls.map(([shown]) => shown)).toEqual([title]);
    await phone.seeNo('ShareRootPage');
});

test('an app that is started by a share begins with it', async () => {
    jest.mocked(Linking.getInitialURL).mockResolvedValueOnce('ledgerra://expo-sharing');
    // The address by which the system announces a share is exchanged for that of the app's own
    // share page.
    expect(await getLaunchURL()).toBe('ledgerra://share/root');
});

test('a video plays in its message, goes on in the viewer, and begins anew after its end', async () => {
    await phone.press('Leo Marchetti');
    const leo = await signInElsewhere('leo@example.com');
    const html = '<video src="https://example.com/film.mp4">film.mp4</video>';
    await phone.during(() => leo.send('AddComment', {reportID: getTopmostReportID(), reportActionID: createID(), reportComment: html}));
    const findPlaying = () => MockVideoPlayer.all.filter(({playing}) => playing);

    await phone.press('Play: film.mp4');
    await phone.see('Pause');
    const [inMessage] = findPlaying();
    // Puts the player in the message at 7 seconds, the place where the viewer's player is expected
    // to go on.
    await phone.during(async () => Object.assign(inMessage ?? {}, {currentTime: 7}) && inMessage?.emit('timeUpdate'));
    await phone.press('View attachment: film.mp4');
    // The viewer has a player of its own, so one that plays and is not the message's shows that it
    // has opened.
    await phone.waitUntil('the viewer', () => findPlaying().some((player) => player !== inMessage));
    const inViewer = findPlaying().at(-1);
    expect(inViewer).toMatchObject({source: 'https://example.com/film.mp4', currentTime: 7, muted: true});
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);

    await phone.during(async () => {
        // The film lasts 12 seconds, and a player can report its end slightly early. At 11.96 a
        // plain comparison with the duration would not see the end, yet Play has to begin at 0.
        Object.assign(inViewer ?? {}, {currentTime: 11.96});
        inViewer?.pause();
        inViewer?.emit('playToEnd');
    });
    await phone.press('Play');
    await phone.see('Pause');
    expect(inViewer?.currentTime).toBe(0);
});
