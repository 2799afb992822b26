// Stand-ins for what is written in the phone's own languages and does real work here: the database, the key store and encryption.
// The toolkit's test preset brings quiet ones for everything else.
import {DatabaseSync, type StatementSync} from 'node:sqlite';
import type {ReactElement} from 'react';
import {AppState, Modal, type ModalProps, NativeModules, Platform} from 'react-native';
import {fetchOfNode} from './fetchOfNode';

type Parameters = Record<string, string | number | null>;

/** SQLite as the phone has it, under the library's own script. All connections to one path are one database. */
class NativeDatabase {
    private readonly database = new DatabaseSync(':memory:');

    async initAsync() {}

    async closeAsync() {
        this.database.close();
    }

    async prepareAsync(statement: NativeStatement, source: string) {
        statement.prepared = this.database.prepare(source);
        statement.prepared.setReturnArrays(true);
        return statement;
    }
}

class NativeStatement {
    prepared: StatementSync | undefined;

    private rows: unknown[][] = [];

    async runAsync(_database: NativeDatabase, parameters: Parameters) {
        // The library names parameters by their place, beginning with 0.
        this.rows = (this.prepared?.all(...Object.values(parameters)) ?? []) as unknown as unknown[][];
        return {lastInsertRowId: 0, changes: 0, firstRowValues: this.rows.shift() ?? []};
    }

    async getAllAsync() {
        return this.rows;
    }

    async getColumnNamesAsync() {
        return (this.prepared?.columns() ?? []).map(({name}) => name);
    }

    async finalizeAsync() {
        this.prepared = undefined;
    }
}

const keyChain = new Map<string, string>();

const {SharedObject} = globalThis.expo;

/** The phone's own network code, under the library that gives the app its `fetch`. */
class NativeResponse extends SharedObject {
    answer: Response | undefined;

    get status() {
        return this.answer?.status;
    }

    get url() {
        return this.answer?.url;
    }

    get _rawHeaders() {
        return [...(this.answer?.headers ?? [])];
    }

    text() {
        return this.answer?.text();
    }

    arrayBuffer() {
        return this.answer?.arrayBuffer();
    }
}

class NativeRequest extends SharedObject {
    private readonly controller = new AbortController();

    constructor(private readonly response: NativeResponse) {
        super();
    }

    async start(url: string, {headers, method}: {headers: [string, string][]; method: string}, body: Uint8Array<ArrayBuffer> | null) {
        if (!connection.isConnected) {
            throw new Error('The phone has no connection.');
        }
        this.response.answer = await fetchOfNode(url, {headers, method, body, signal: this.controller.signal});
    }

    cancel() {
        this.controller.abort();
    }
}

class AudioPlayer {
    replace() {}
    setPlaybackRate() {}
    play() {}
    remove() {}
    async seekTo() {}
}

class AudioRecorder {
    async prepareToRecordAsync() {}
}

Object.assign(globalThis.expo.modules, {
    ExpoSQLite: {NativeDatabase, NativeStatement, defaultDatabaseDirectory: '/data', ensureDatabasePathExistsAsync: async () => {}},
    ExpoFetchModule: {NativeRequest, NativeResponse},
    ExpoSecureStore: {
        AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 3,
        getValueWithKeyAsync: async (key: string) => keyChain.get(key) ?? null,
        setValueWithKeyAsync: async (value: string, key: string) => void keyChain.set(key, value),
    },
    ExpoSharing: {getSharedPayloads: () => [], clearSharedPayloads: () => {}, shareAsync: async () => {}},
    ExpoAudio: {AudioPlayer, AudioRecorder, setAudioModeAsync: async () => {}},
    ExpoNotificationChannelManager: {},
    ExpoNotificationChannelGroupManager: {},
});

// The preset takes itself for the shared shell in which many native modules are missing.
jest.mock('../../node_modules/expo/build/environment/ExpoGo', () => ({isRunningInExpoGo: () => false, getExpoGoProjectConfig: () => null}));

// The same encryption by the browser's interface, which Node has too.
jest.mock('../../node_modules/expo-crypto/build/aes/ExpoCryptoAES', () => jest.requireActual('../../node_modules/expo-crypto/build/aes/ExpoCryptoAES.web'));

/** What the phone says of its connection. The app's own test of the server decides whether it is online. */
export const connection = {type: 'wifi', isConnected: true, details: {}};

Object.defineProperty(NativeModules, 'RNCNetInfo', {
    value: {configure: () => {}, getCurrentState: async () => ({...connection}), addListener: () => {}, removeListeners: () => {}},
});

Object.defineProperty(NativeModules, 'RNCWebViewModule', {value: {}});
Object.assign(NativeModules.DevSettings, {addListener: () => {}, removeListeners: () => {}});

AppState.currentState = 'active';

jest.requireActual('react-native-gesture-handler/jestSetup');
jest.mock('../../node_modules/react-native-gesture-handler/lib/module/handlers/gestures/installUIRuntimeBindings', () => ({
    installUIRuntimeBindings: () => {},
}));
jest.mock('react-native-keyboard-controller', () => jest.requireActual('react-native-keyboard-controller/jest'));

/** Where the phone would draw, the test takes what it is given. */
export const mockScreen: {element?: ReactElement} = {};
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
    ...jest.requireActual('react-native/Libraries/ReactNative/RendererImplementation'),
    renderElement: ({element}: {element: ReactElement}) => {
        mockScreen.element = element;
    },
}));

/** An iPhone takes a window away in its own time and then says so. One that is opened meanwhile never appears. */
if (Platform.OS === 'ios') {
    let leaving = 0;
    Object.assign(Modal.prototype, {
        componentDidMount(this: {props: ModalProps}) {
            if (this.props.visible !== false && leaving > 0) {
                console.error('A window was opened while another one was leaving.');
            }
        },
        componentDidUpdate(this: {props: ModalProps}, {visible}: ModalProps) {
            if (!visible && this.props.visible && leaving > 0) {
                console.error('A window was opened while another one was leaving.');
            }
            if (visible && !this.props.visible) {
                leaving++;
                setTimeout(() => {
                    leaving--;
                    this.props.onDismiss?.();
                }, 0);
            }
        },
    });
}

/** The phone's video player, which does what it is told at once. */
export class MockVideoPlayer extends SharedObject<Record<string, (event?: object) => void>> {
    static readonly all: MockVideoPlayer[] = [];

    source: string | null = null;
    status = 'idle';
    playing = false;
    currentTime = 0;
    duration = 0;

    async replaceAsync(source: string | null) {
        await Promise.resolve();
        Object.assign(this, {source, status: source ? 'readyToPlay' : 'idle', duration: source ? 12 : 0});
        this.emit('statusChange', {status: this.status});
    }

    play(isPlaying = true) {
        this.playing = isPlaying;
        this.emit('playingChange', {isPlaying});
    }

    pause() {
        this.play(false);
    }
}

jest.mock('expo-video', () => ({
    VideoView: 'NativeVideo',
    useVideoPlayer: () =>
        jest.requireActual<typeof import('react')>('react').useState(() => MockVideoPlayer.all[MockVideoPlayer.all.push(new MockVideoPlayer()) - 1])[0],
}));

jest.mock('react-native-pdf', () => ({__esModule: true, default: 'NativePDF'}));
