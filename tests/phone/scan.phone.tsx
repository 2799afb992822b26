/*
 * Checks that receipt pictures survive on their way from the camera to the server. Photos are
 * written to the cache, copied to a Receipts folder among the app's documents, uploaded from there
 * and then removed. The tests go through the file system module, while the camera and the location
 * are replaced by mocks. One test goes through the screens offline, and the other two call the
 * keeping and handing-on functions directly.
 */
import {Asset} from 'expo-asset';
import {Camera, CameraView} from 'expo-camera';
import {Directory, File, Paths} from 'expo-file-system';
import {Alert} from 'react-native';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {setTestReceipt} from '@/libs/services/setTestReceipt';
import {dropKeptFile, keepFile, readFileAsync, toUploadFile} from '@/platform/localFiles';
import {findValue} from '../../server/testing';
import {setUpPhoneApp} from './phoneApp';

// Jest lifts this call above the imports, so the factory fetches React itself instead of using an
// outer name.
jest.mock('expo-camera', () => {
    const {Component} = jest.requireActual<typeof import('react')>('react');
    class CameraView extends Component<{onCameraReady: () => void}> {
        override componentDidMount() {
            this.props.onCameraReady();
        }
        /**
         * An empty method on the prototype gives jest.spyOn something to replace below.
         */
        takePictureAsync() {}
        override render() {
            return null;
        }
    }
    const refused = async () => ({granted: false, canAskAgain: true});
    return {CameraView, Camera: {getCameraPermissionsAsync: jest.fn(refused), requestCameraPermissionsAsync: jest.fn(refused)}};
});
jest.mock('expo-location', () => {
    const granted = async () => ({granted: true});
    return {
        getForegroundPermissionsAsync: granted,
        requestForegroundPermissionsAsync: granted,
        getLastKnownPositionAsync: async () => ({coords: {latitude: 38.7, longitude: -9.1}}),
    };
});

const {phone, signIn, signInElsewhere} = setUpPhoneApp();

function putInCache(name: string, content: string): File {
    const file = new File(Paths.cache, name);
    file.create({overwrite: true});
    file.writeSync(content);
    return file;
}

/**
 * The folder may not exist before the first file is kept, and that counts as empty.
 */
function listKept(): string[] {
    const folder = new Directory(Paths.document, 'Receipts');
    return folder.exists ? folder.list().map(({name}) => name) : [];
}

test('photos taken offline arrive although the system has emptied the cache, and leave nothing behind', async () => {
    const alert = jest.spyOn(Alert, 'alert');
    const photos: File[] = [];
    jest.spyOn(CameraView.prototype, 'takePictureAsync').mockImplementation(async () => {
        photos.push(putInCache(`photo-${photos.length}.jpg`, 'a picture '.repeat(50)));
        return {uri: photos.at(-1)?.uri ?? '', width: 3000, height: 4000, format: 'jpg'};
    });
    // The answer holds for one request, after which the refusal from the mock is back.
    const answer = (permission: object) => jest.mocked(Camera.requestCameraPermissionsAsync).mockImplementationOnce(jest.fn().mockResolvedValue(permission));
    await signIn('priya@example.com');
    await phone.see('Maya Lindqvist');
    await phone.setConnected(false);
    await phone.press('floating-camera-button');

    answer({granted: false, canAskAgain: false});
    await phone.press('Allow camera');
    await phone.see('The camera is blocked');
    expect(alert.mock.lastCall?.[0]).toBe('Camera access');
    answer({granted: true});
    await phone.press('Take photo');

    await phone.press('Flash');
    await phone.press('Scan several receipts');
    // Waiting for the count after each shot keeps the second press from coming before the first
    // photo is taken in.
    for (const total of [1, 2]) {
        await phone.press('Take photo');
        await phone.see(`Next (${total})`);
    }
    expect([phone.findBadStyles(), phone.findViewsInTexts()]).toEqual([[], []]);
    await phone.press('Next (2)');
    // Her name also stands in the inbox beneath.
    await phone.press('maya@example.com');
    await phone.press('Create 2 expenses');

    // Names ending in .part are not counted, so the wait goes on until two finished copies are
    // there.
    await phone.waitUntil('the copies', () => listKept().filter((name) => !name.endsWith('.part')).length === 2);
    expect(Korund.get(KORUNDKEYS.PERSISTED_REQUESTS)?.map(({data}) => data?.receiptGpsPoints)).toContain('{"lat":38.7,"long":-9.1}');
    // The originals go after the copies exist and before the connection is back, so the upload can
    // draw on nothing but the copies.
    for (const photo of photos) {
        photo.delete();
    }
    await phone.setConnected(true);
    await phone.waitUntil('the copies to go', () => listKept().length === 0);

    const maya = await signInElsewhere('maya@example.com');
    const expenses = JSON.stringify(findValue(await phone.during(() => maya.send('OpenApp')), 'transactions_'));
    // The Set counts different names, so one photo sent twice would not pass as two. Without a
    // match it is empty and the check fails.
    expect(new Set(expenses.match(/"filename":"receipt_\d+\.jpeg"/g)).size).toBe(2);
    expect(photos.map(({exists}) => exists)).toEqual([false, false]);
});

test('a kept file is found after the folders of the app have moved, and goes back to its place when it is refused', async () => {
    const picked = putInCache('lunch.jpg', 'the picture');
    const {uri} = picked;
    // The record is there at once, while the copying goes on in saving. The original may go only
    // after that has ended.
    const {record, saving} = keepFile({uri, name: 'Lunch.jpg', type: 'image/jpeg'}, '7') ?? {};
    await saving;
    picked.delete();

    // The path is false on purpose except for its last part, kept-7, which is enough to find the
    // file.
    const moved = 'file:///an/older/container/Receipts/kept-7';
    const upload = await toUploadFile({...record, uri: moved, source: moved});
    expect([upload?.name, new TextDecoder().decode(await upload?.bytes())]).toEqual(['Lunch.jpg', 'the picture']);

    await (record && dropKeptFile(record, true));
    expect(new TextDecoder().decode(await (await readFileAsync(uri, 'Lunch.jpg'))?.bytes())).toBe('the picture');
    expect(listKept()).toEqual([]);
});

test('the receipt that comes with the app is handed on as a file of its own, or its failure is told', async () => {
    const [onRead, onError] = [jest.fn(), jest.fn()];
    const asset = Asset.fromURI(putInCache('packaged.png', 'the picture').uri);
    // The first download works and the second fails, in the order of the two calls below.
    jest.spyOn(asset, 'downloadAsync').mockResolvedValueOnce(asset).mockRejectedValueOnce(new Error('No room'));
    jest.spyOn(Asset, 'fromModule').mockReturnValue(asset);

    await setTestReceipt(1, 'png', onRead, onError);
    const [source, file, name] = onRead.mock.lastCall;
    expect([new File(source).textSync(), file.name]).toEqual(['the picture', expect.stringMatching(/^test_receipt_\d+\.png$/)]);
    expect(source).toContain(name);

    await setTestReceipt(1, 'png', onRead, onError);
    expect([onRead.mock.calls.length, onError.mock.calls.length]).toEqual([1, 1]);
});
