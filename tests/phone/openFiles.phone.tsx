import {getDocumentAsync} from 'expo-document-picker';
import {File as LocalFile, Paths} from 'expo-file-system';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {deleteReportComment} from '@/libs/actions/Report';
import {Navigation} from '@/libs/Navigation';
import {tryResolveUrlFromApiRoot} from '@/libs/network/ApiUtils';
import {waitForIdle} from '@/libs/network/queue/SequentialQueue';
import {getTopmostReportID} from '@/libs/records/place';
import {getReportAction} from '@/libs/records/reportActions';
import {toUploadFile} from '@/platform/localFiles';
import {ROUTES} from '@/ROUTES';
import {createID} from '../../server/records/builders';
import type {TestClient} from '../../server/testing';
import {handedOver, heldPictures, photoLibrary, putInCache} from './nativeFiles';
import {setUpPhoneApp} from './phoneApp';

// Has no answer of its own. A test that opens the picker must set one first.
jest.mock('expo-document-picker', () => ({getDocumentAsync: jest.fn()}));

const {phone, signIn, signInElsewhere} = setUpPhoneApp();
let leo: TestClient;

beforeAll(async () => {
    await signIn('maya@example.com');
    // Opens the chat that `getTopmostReportID` stands for in all that follows.
    await phone.press('Leo Marchetti');
    leo = await signInElsewhere('leo@example.com');
});

/**
 * Filled up with spaces to 500 characters, so whoever compares a content later has to pad or trim
 * it too.
 */
const put = (name: string, content: string) => putInCache(name, content.padEnd(500));

async function chooseFrom(entry: string) {
    await phone.press('Add to this chat');
    await phone.press('Add attachment');
    await phone.press(entry);
}

/** Gives the names of the files that Leo then finds in the chat. */
async function send(): Promise<string[]> {
    await phone.see('Send attachment');
    await phone.press('Send');
    await phone.seeNo('Send attachment');
    // The page closes before the upload is through. Leo would ask too early without this.
    await phone.during(waitForIdle);
    const chat = JSON.stringify(await phone.during(() => leo.send('OpenReport', {reportID: getTopmostReportID()})));
    // Searches the whole answer as text, where a name can occur several times, hence the set.
    // Names without "my-" are passed over, and sorting makes the result independent of the order
    // in the chat.
    return [...new Set(chat.match(/my-\w+\.\w+/g))].sort();
}

async function receive(name: string, content: string) {
    // The phone's forms take such a record for a file.
    const file = (await toUploadFile({uri: put('of-leo', content).uri, name, type: 'application/pdf'})) as unknown as File;
    await phone.during(() => leo.send('AddComment', {reportID: getTopmostReportID(), reportActionID: createID(), file}));
    await phone.see(`View attachment: ${name}`);
}

test('pictures of the library are converted by their content, sent, and saved to it again', async () => {
    // The first one is called .jpg but begins like a HEIC file, the second is no picture at all,
    // and the third is what its name says. So the name can't decide: the first must be converted
    // and the second left out.
    photoLibrary.choice = [put('my-sun.jpg', '\0\0\0\x18ftypheic 40x30'), put('my-torn.png', 'nothing'), put('my-sea.png', 'PNG 20x10')];
    await chooseFrom('Choose from gallery');
    await phone.see('my-torn.png');
    await phone.press('Continue');
    expect(await send()).toEqual(['my-sea.png', 'my-sun.jpg']);
    // What was held for converting and previewing must have been let go by now.
    expect(heldPictures.size).toBe(0);

    await phone.press('View attachment: my-sun.jpg');
    photoLibrary.isAllowed = false;
    await phone.press('Download');
    await phone.waitUntil('the refusal', () => phone.readScreen().includes("can't save"));
    photoLibrary.isAllowed = true;
    await phone.press('Download');
    await phone.see('Attachment successfully downloaded!');
    // The content is that of a JPEG, so the converted picture was sent. A single entry also means
    // that the refused attempt has saved nothing.
    expect(photoLibrary.saved).toEqual([{name: 'my-sun.jpg', content: 'JPEG 40x30'.padEnd(500)}]);
    expect(Paths.cache.list().filter(({name}) => name.startsWith('download'))).toEqual([]);
    await phone.pressBack();
});

test('a PDF is checked, sent, read, handed to another app, and leaves the phone with its message', async () => {
    const files = [put('my-locked.pdf', '%PDF lock:sesame'), put('my-plan.pdf', '%PDF plan')];
    jest.mocked(getDocumentAsync).mockResolvedValueOnce({canceled: false, assets: files.map(({uri, name, size}) => ({uri, name, size, lastModified: 0}))});
    await chooseFrom('Choose file');
    await phone.see('This PDF is protected by a password. Please choose one without.');
    await phone.press('Continue');
    // The chat still has the pictures of the test before, so they are filtered out. The locked PDF
    // must be missing.
    expect((await send()).filter((name) => name.endsWith('.pdf'))).toEqual(['my-plan.pdf']);

    await phone.press('View attachment: my-plan.pdf');
    await phone.see('%PDF plan');
    await phone.press('Download');
    await phone.waitUntil('the share sheet', () => handedOver.length > 0);
    // Android answers when an app has been chosen, which reads the file when it likes.
    await phone.wait(0);
    expect(handedOver.map((file) => [file.name, file.textSync().trim()])).toEqual([['my-plan.pdf', '%PDF plan']]);
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
    await phone.pressBack();

    // The store maps the ID of a message to a path without a scheme, which is added below. With an
    // empty store the path would be undefined, and the check that the copy exists would fail.
    const [[messageID = '', path] = []] = Object.entries(Korund.get(KORUNDKEYS.CACHED_PDF_PATHS) ?? {});
    const copy = new LocalFile(`file://${path}`);
    // Needed before the deletion, or the wait for the copy to go would succeed for one that was
    // never there.
    expect(copy.exists).toBe(true);
    const message = getReportAction(getTopmostReportID(), messageID);
    await phone.during(async () => message && deleteReportComment(getTopmostReportID(), message, []));
    await phone.waitUntil('the copy to go', () => !copy.exists);
});

test('a PDF says that it cannot be had offline, and asks for its password once it is there', async () => {
    await receive('passwords.pdf', '%PDF lock:sesame');
    // Goes offline before the first opening, so that there is no copy on the phone yet to show
    // instead.
    await phone.setConnected(false);
    await phone.press('View attachment: passwords.pdf');
    await phone.waitUntil('the offline view', () => /passwords\.pdf \| You appear to be offline/.test(phone.readScreen()));
    await phone.setConnected(true);
    await phone.pressLink('enter the password');
    await phone.type('Password', 'guess');
    await phone.press('Confirm');
    await phone.see('Incorrect password. Please try again.');
    await phone.type('Password', 'sesame');
    await phone.press('Confirm');
    await phone.see('%PDF lock:sesame');
    await phone.pressBack();
});

test('a link names no place on the phone, and a file that is refused is neither saved nor taken for a locked one', async () => {
    const chat = JSON.stringify(await phone.during(() => leo.send('OpenReport', {reportID: getTopmostReportID()})));
    // Takes the path of the file from the server's answer as the chat has it, since the test opens
    // it by link and not by its row.
    const source = /\/[\w/-]+\/passwords\.pdf/.exec(chat)?.[0] ?? '';
    const open = (isAuthTokenRequired: boolean) =>
        phone.during(async () =>
            Navigation.navigate(
                ROUTES.REPORT_ATTACHMENTS.getRoute({source: tryResolveUrlFromApiRoot(source), isAuthTokenRequired, originalFileName: '../../SQLite/store.pdf'}),
            ),
        );
    handedOver.length = 0;

    // Without the token the server refuses the file. The page must say so and not ask for a
    // password, and the download must hand nothing over.
    await open(false);
    await phone.see("This file can't be shown.");
    await phone.press('Download');
    await phone.see("The attachment can't be downloaded.");
    await phone.pressBack();

    await open(true);
    await phone.see('Password protected PDF');
    await phone.press('Download');
    await phone.waitUntil('the share sheet', () => handedOver.length > 0);
    // Of "../../SQLite/store.pdf" just the last part is left, in a download folder of the cache.
    // One entry in the list also shows that the refused download handed over nothing.
    expect(handedOver.map(({uri}) => uri)).toEqual([expect.stringMatching(/\/cache\/download-[\d-]+\/store\.pdf$/)]);
});
