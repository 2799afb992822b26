import {type ChildProcess, spawn} from 'node:child_process';
import {subscribe, unsubscribe} from 'node:diagnostics_channel';
import {once} from 'node:events';
import {mkdtempSync, rmSync} from 'node:fs';
import type {IncomingMessage, ServerResponse} from 'node:http';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {createInterface} from 'node:readline';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createNodeSqliteStorage} from '@/korund/storage/nodeSqlite';
import type {ApiRequest} from '@/types';
import {control, type RunningServer, startServer, TestClient} from '../../server/testing';
import {pause} from '../setup/pause';

/** The daily run kills once at each moment. `QUEUE_CRASH_KILLS=200 npx jest tests/crash/queueCrash` takes some minutes and tells how the kills were spread. */
const KILLS = Number(process.env.QUEUE_CRASH_KILLS ?? 4);

/** From here on chance alone leaves no moment out. */
const MANY_KILLS = 40;

/** How long the server holds each comment back, so that the app can be killed meanwhile. */
const SENDING_MS = 10;

/** How long an answer takes at most to get from the network to the disk. */
const STORING_MS = 40;

/** What the app does when it is killed. By chance it may already do the next thing. */
type Cue = 'something is written' | 'it is being sent' | 'it has been answered' | 'anything';
const CUES: Cue[] = ['something is written', 'it is being sent', 'it has been answered', 'anything'];

/** How far the oldest write that the app still knew of had come. */
const MOMENTS = ['nothing was left to send', 'it was waiting to be sent', 'it was being sent', 'its answer was not stored yet'] as const;
type Moment = (typeof MOMENTS)[number];

type Outcome = {written: number; pending: string[]; leftovers: number};

/** The app's write road in a process of its own. */
class Device {
    private readonly process: ChildProcess;
    private readonly listeners = new Set<(line: string) => void>();

    /** Loads the app, which takes a while. It begins with `start`. */
    constructor(serverURL: string, parameters: string[]) {
        this.process = spawn(process.execPath, ['--import', 'tsx', '--import', './tests/setup/browserForms.mjs', './tests/crash/device.ts', ...parameters], {
            env: {...process.env, EXPO_PUBLIC_LEDGERRA_URL: serverURL},
            stdio: ['pipe', 'pipe', 'inherit'],
        });
        if (this.process.stdout) {
            createInterface(this.process.stdout).on('line', (line) => {
                for (const listener of this.listeners) {
                    listener(line);
                }
            });
        }
    }

    start(): void {
        this.process.stdin?.write('start\n');
    }

    /** Resolves with the next line that has this beginning. */
    hear(beginning: string): Promise<string> {
        return new Promise((resolve, reject) => {
            const listener = (line: string) => {
                if (line.startsWith(beginning)) {
                    this.listeners.delete(listener);
                    resolve(line);
                }
            };
            this.listeners.add(listener);
            this.process.once('exit', (code) => reject(new Error(`The device ended with code ${code} before it printed "${beginning}".`)));
        });
    }

    async kill(): Promise<void> {
        if (this.process.exitCode === null && this.process.signalCode === null) {
            const exit = once(this.process, 'exit');
            this.process.kill('SIGKILL');
            await exit;
        }
    }
}

/** Watches the comments on their way through the server. */
class Traffic {
    private readonly underWay = new Set<ServerResponse>();
    private readonly waiting: {event: 'request' | 'answer'; resolve: () => void}[] = [];

    private readonly note = (message: unknown) => {
        // The form that Node gives to these messages.
        const {request, response} = message as {request: IncomingMessage; response: ServerResponse};
        if (!request.url?.startsWith('/api/AddComment')) {
            return;
        }
        this.underWay.add(response);
        this.tell('request');
        response.once('close', () => {
            this.underWay.delete(response);
            this.tell('answer');
        });
    };

    constructor() {
        subscribe('http.server.request.start', this.note);
    }

    stop(): void {
        unsubscribe('http.server.request.start', this.note);
    }

    isUnderWay(): boolean {
        return this.underWay.size > 0;
    }

    next(event: 'request' | 'answer'): Promise<void> {
        return new Promise((resolve) => {
            this.waiting.push({event, resolve});
        });
    }

    private tell(event: 'request' | 'answer'): void {
        for (const waiting of this.waiting.filter((one) => one.event === event)) {
            this.waiting.splice(this.waiting.indexOf(waiting), 1);
            waiting.resolve();
        }
    }
}

const folder = mkdtempSync(join(tmpdir(), 'queue-crash-'));
const storePath = join(folder, 'device.db');
const traffic = new Traffic();
const devices: Device[] = [];
let server: RunningServer;
let reportID: string;
let parameters: string[];

function loadDevice(...flags: string[]): Device {
    const device = new Device(server.url, [...parameters, ...flags]);
    devices.push(device);
    return device;
}

beforeAll(async () => {
    server = await startServer({isDev: true});
    const client = new TestClient(server.url);
    await client.signIn('maya@example.com');
    reportID = server.services.store.listReportsOf(client.accountID)[0] ?? '';
    const session = {accountID: client.accountID, authToken: client.authToken, email: 'maya@example.com'};
    parameters = ['--store', storePath, '--reportID', reportID, '--session', JSON.stringify(session)];
    await control(server.url, {do: 'delay', command: 'AddComment', milliseconds: SENDING_MS});
});

afterAll(async () => {
    await Promise.all(devices.map((device) => device.kill()));
    traffic.stop();
    await server.close();
    rmSync(folder, {recursive: true, force: true});
});

/** The numbers of the comments on the server, in the order in which they came. */
function readComments(): number[] {
    const rows = server.services.database.all<{value: string}>('SELECT value FROM actions WHERE reportID = ? ORDER BY rowid', reportID);
    return rows.flatMap(({value}) => {
        const number = /Comment (\d+)/.exec(value)?.[1];
        return number ? [Number(number)] : [];
    });
}

async function waitForCue(device: Device, cue: Cue): Promise<void> {
    switch (cue) {
        case 'something is written':
            await device.hear('writing');
            return;
        case 'it is being sent':
            await traffic.next('request');
            await pause(Math.random() * SENDING_MS);
            return;
        case 'it has been answered':
            await traffic.next('answer');
            await pause(Math.random() * STORING_MS);
            return;
        default:
            await pause(Math.random() * 100);
    }
}

/** Reads from the disk of a killed device what it was doing. */
async function findMoment(comments: number[], wasUnderWay: boolean): Promise<Moment> {
    const storage = createNodeSqliteStorage(storePath);
    const {values} = await storage.readAll([]);
    await storage.close();
    const [first] = [...values.keys()].filter((key) => key.startsWith(KORUNDKEYS.COLLECTION.QUEUED_WRITE)).sort();
    if (first === undefined) {
        return 'nothing was left to send';
    }
    // Written by the device's queue.
    const {data} = JSON.parse(values.get(first) ?? '{}') as ApiRequest;
    if (comments.includes(Number(data?.reportActionID))) {
        return 'its answer was not stored yet';
    }
    return wasUnderWay ? 'it was being sent' : 'it was waiting to be sent';
}

test(
    'writes survive an app that is killed at any moment: each is on the server once, in order, and none is pending',
    async () => {
        const moments = new Map<Moment, number>(MOMENTS.map((moment) => [moment, 0]));
        let next = loadDevice();
        for (let kill = 0; kill < KILLS; kill++) {
            const device = next;
            // Loads while this one lives. Two of three first send what was left, or all kills would hit the repetition of old writes.
            next = loadDevice(...(kill === KILLS - 1 ? ['--finish'] : []), ...(kill % 3 ? ['--catchUp'] : []));
            if (kill % 3 === 2) {
                await control(server.url, {do: 'drop', command: 'AddComment', when: kill % 2 ? 'before' : 'after', times: 1});
            }
            const ready = device.hear('ready');
            device.start();
            await ready;
            await waitForCue(device, CUES[kill % CUES.length] ?? 'anything');
            const [comments, wasUnderWay] = [readComments(), traffic.isUnderWay()];
            await device.kill();
            const moment = await findMoment(comments, wasUnderWay);
            moments.set(moment, (moments.get(moment) ?? 0) + 1);
        }

        const end = next.hear('{');
        next.start();
        const {written, pending, leftovers}: Outcome = JSON.parse(await end);
        expect(readComments()).toEqual(Array.from({length: written}, (_, index) => index + 1));
        expect({pending, leftovers}).toEqual({pending: [], leftovers: 0});
        if (KILLS >= MANY_KILLS) {
            process.stdout.write(`${written} comments, killed ${[...moments].map(([moment, count]) => `${count} times when ${moment}`).join(', ')}\n`);
            expect(Math.min(...moments.values())).toBeGreaterThan(0);
        }
    },
    120_000 + KILLS * 5000,
);
