/*
 * Sends attachments from a chat with the pickers mocked, first with a refused camera, then with a
 * choice that is cancelled, then with a document that goes through. A second client reads the chat
 * from the server, which proves what has arrived and what has not.
 */
import {getDocumentAsync} from 'expo-document-picker';
import {File} from 'expo-file-system';
import {launchCameraAsync, requestCameraPermissionsAsync} from 'expo-image-picker';
import {Alert} from 'react-native';
import {getTopmostReportID} from '@/libs/records/place';
import {setUpPhoneApp} from './phoneApp';

jest.mock('expo-document-picker', () => ({getDocumentAsync: jest.fn()}));
// The mock replaces the whole module, so the enum has to be given here as well.
jest.mock('expo-image-picker', () => ({
    launchCameraAsync: jest.fn(),
    requestCameraPermissionsAsync: jest.fn(async () => ({granted: false})),
    UIImagePickerPreferredAssetRepresentationMode: {Current: 'current'},
}));

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

async function choose(entry: string) {
    await phone.press('Add to this chat');
    await phone.press('Add attachment');
    await phone.press(entry);
}

test('on a phone a refused camera is explained, a cancelled choice sends nothing, and a document arrives', async () => {
    const alert = jest.spyOn(Alert, 'alert');
    // The paths name no real files, so reading gives the same bytes for each of them.
    jest.spyOn(File.prototype, 'bytes').mockResolvedValue(new TextEncoder().encode('Agenda'));
    const describe = (name: string, size: number) => ({uri: `file:///cache/${name}`, name, size, mimeType: 'text/plain', lastModified: 0});
    await signIn('maya@example.com');
    await phone.press('#design');

    await choose('Take photo');
    await phone.waitUntil('the alert', () => alert.mock.lastCall?.[0] === 'Camera access');
    expect(requestCameraPermissionsAsync).toHaveBeenCalled();
    expect(launchCameraAsync).not.toHaveBeenCalled();

    // The choice holds a file of 5 bytes beside one of 500. Cancelling must drop both, not just
    // the one named on the screen.
    jest.mocked(getDocumentAsync).mockResolvedValueOnce({canceled: false, assets: [describe('unwanted.txt', 500), describe('tiny.txt', 5)]});
    await choose('Choose file');
    await phone.see('tiny.txt');
    await phone.press('Cancel');
    await phone.seeNo('tiny.txt');
    expect(phone.has('Send attachment')).toBe(false);

    jest.mocked(getDocumentAsync).mockResolvedValueOnce({canceled: false, assets: [describe('agenda.txt', 500)]});
    await choose('Choose file');
    await phone.see('Send attachment');
    await phone.press('Send');
    await phone.seeNo('Send attachment');
    const priya = await signInElsewhere('priya@example.com');
    const readChat = async () => JSON.stringify(await phone.during(() => priya.send('OpenReport', {reportID: getTopmostReportID()})));
    while (!(await readChat()).includes('agenda.txt')) {
        await phone.wait(50);
    }
    // Checked once agenda.txt is there, so a missing name is not just a late one.
    expect(await readChat()).not.toContain('unwanted.txt');
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
});
