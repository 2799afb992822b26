// Stand-ins for the phone's own code that picks, decodes, saves and shows files. The scripts of the libraries above it are the real ones.
// A picture is a text that holds its size, as "40x30". A PDF begins with "%PDF", and may name its password, as "lock:sesame".
import {File, Paths} from 'expo-file-system';
import {createElement, useEffect} from 'react';
import {fetchOfNode} from './fetchOfNode';
import {connection} from './nativeModules';

export function putInCache(name: string, content: string | Uint8Array): File {
    const file = new File(Paths.cache, name);
    file.create({overwrite: true});
    file.writeSync(content);
    return file;
}

export const photoLibrary = {
    isAllowed: true,
    saved: [] as Array<{name: string; content: string}>,
    /** What the person chooses next. */
    choice: [] as File[],
};

/** The files that went to the share sheet. */
export const handedOver: File[] = [];

/** Decoded pictures that the app has not let go of. */
export const heldPictures = new Set<object>();

function hold<Parts extends object>(parts: Parts) {
    const held = {...parts, release: (): boolean => heldPictures.delete(held)};
    heldPictures.add(held);
    return held;
}

let savedCount = 0;

function decode(uri: string) {
    const [, width, height] = /(\d+)x(\d+)/.exec(new File(uri).textSync())?.map(Number) ?? [];
    if (!width || !height) {
        throw new Error('Could not load the image.');
    }
    const saveAsync = async () => ({uri: putInCache(`saved-${++savedCount}.jpg`, `JPEG ${width}x${height}`.padEnd(500)).uri, width, height});
    return hold({width, height, saveAsync});
}

class Asset {
    static async create(uri: string) {
        const file = new File(uri);
        photoLibrary.saved.push({name: file.name, content: await file.text()});
        return {id: file.name};
    }

    async delete() {}
}

Object.assign(globalThis.expo.modules, {
    ExpoImageManipulator: {manipulate: (uri: string) => hold({renderAsync: async () => decode(uri)})},
    ExpoMediaLibraryNext: {Asset, requestPermissionsAsync: async () => ({granted: photoLibrary.isAllowed})},
    ExpoSharing: {getSharedPayloads: () => [], shareAsync: async (uri: string) => void handedOver.push(new File(uri))},
    ExponentImagePicker: {
        launchImageLibraryAsync: async () => ({assets: photoLibrary.choice.map(({uri, name, size}) => ({uri, fileName: name, fileSize: size}))}),
    },
});

// The phone reads on another thread, so a file that is closed meanwhile gives nothing.
const {open} = File.prototype;
File.prototype.open = function openFile(mode) {
    const handle = open.call(this, mode);
    return Object.assign(handle, {readBytes: (count: number) => Promise.resolve().then(() => handle.readBytesSync(count))});
};

const at = (path: string) => new File(`file://${path}`);

async function download(url: string, path: string) {
    if (!connection.isConnected) {
        throw new Error('The phone has no connection.');
    }
    const answer = await fetchOfNode(url);
    putInCache(at(path).name, new Uint8Array(await answer.arrayBuffer()));
    return {respInfo: {status: answer.status}};
}

const mockFileSystem = {
    fs: {
        dirs: {CacheDir: Paths.cache.uri.replace(/^file:\/\/|\/$/g, '')},
        stat: async (path: string) => (at(path).exists ? {lastModified: Date.now()} : Promise.reject(new Error('No such file'))),
        unlink: async (path: string) => at(path).delete(),
        cp: (from: string, to: string) => at(from).copy(at(to)),
    },
    config: ({path}: {path: string}) => ({fetch: (_method: string, url: string) => ({progress: () => download(url, path)})}),
};

type PDFViewProps = {path: string; password?: string; onChange: (event: {nativeEvent: {message: string}}) => void};

/** Shows the text of its file. */
function MockPDFView({path, password, onChange}: PDFViewProps) {
    const content = at(path).textSync().trim();
    const isLocked = (/lock:(\w+)/.exec(content)?.[1] ?? '') !== (password ?? '');
    const error = content.startsWith('%PDF') ? isLocked && 'Password required or incorrect password.' : 'Load pdf failed.';
    useEffect(() => onChange({nativeEvent: {message: error ? `error|${error}` : 'loadComplete|1|600|800'}}), [error, onChange]);
    return createElement('NativePDF', {testID: error ? undefined : content});
}

jest.mock('react-native-pdf', () => jest.requireActual('react-native-pdf'));
jest.mock('react-native-pdf/fabric/RNPDFPdfNativeComponent', () => ({__esModule: true, default: MockPDFView}));
jest.mock('react-native-blob-util', () => ({__esModule: true, default: mockFileSystem}));
