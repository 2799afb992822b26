// Kills the app at random moments while it writes, and checks that nothing is lost, doubled or out of order.
//   node --import tsx --import ./tests/setup/browserForms.mjs tests/crash/queueCrash.ts --kills 200
import {type ChildProcess, spawn} from 'node:child_process';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {parseArgs} from 'node:util';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {createNodeSqliteStorage} from '@/korund/storage/nodeSqlite';
import type {ApiRequest} from '@/types';
import {control, type RunningServer, startServer, TestClient} from '../../server/testing';

const SHORT_LIFE_MS = 100;
/**
 * Ends the wait for a new comment, so that a life in which none arrives is killed too.
 */
const LONGEST_LIFE_MS = 5000;
/**
 * Spreads the kills over the time just after a comment has arrived, when its answer may still be
 * on the way to the store.
 */
const MOMENT_MS = 30;
const PROGRESS_STEP = 20;

/**
 * The form of the JSON line that the device prints when it finishes. `JSON.parse` checks nothing,
 * so both sides have to change together.
 */
type Outcome = {written: number; pending: string[]; leftovers: number};

/** How far the write at the head of the queue had come when the app was killed. */
type Moment = 'with nothing to send' | 'before the server had the write' | 'before the answer was in the store';

const {values} = parseArgs({options: {kills: {type: 'string', default: '200'}}});
const kills = Number(values.kills);

/**
 * Each option becomes a name and a value, so `{store: 'a.db'}` gives `--store a.db`. Flags are
 * passed bare, since the device declares them as booleans, which take no value.
 */
function startDevice(server: RunningServer, options: Record<string, string>, flags: string[] = []): ChildProcess {
    const program = ['--import', 'tsx', '--import', './tests/setup/browserForms.mjs', './tests/crash/device.ts'];
    const parameters = Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]);
    return spawn(process.execPath, [...program, ...parameters, ...flags], {
        env: {...process.env, EXPO_PUBLIC_LEDGERRA_URL: server.url},
        stdio: ['ignore', 'pipe', 'inherit'],
    });
}

/** Resolves with the first line that the device prints and that has the wanted beginning. */
function waitForLine(device: ChildProcess, beginning: string): Promise<string> {
    return new Promise((resolve, reject) => {
        // Output comes in pieces that may end in the middle of a line, so all of it is kept and
        // the part after the last line break is left out. From `ready\nwrit` only `ready` is
        // looked at.
        let text = '';
        device.stdout?.on('data', (piece: Buffer) => {
            text += piece.toString();
            const line = text
                .split('\n')
                .slice(0, -1)
                .find((candidate) => candidate.startsWith(beginning));
            if (line !== undefined) {
                resolve(line);
            }
        });
        // Without this a device that dies early would leave the caller waiting for ever. Once the
        // line has been found the promise is settled, and a later kill changes nothing.
        device.once('exit', (code) => reject(new Error(`The device ended with code ${code} before it printed "${beginning}".`)));
    });
}

function wait(milliseconds: number): Promise<void> {
    return new Promise((resolve) => {
        setTimeout(resolve, milliseconds);
    });
}

/** Half of the lives end early, whatever the device is doing then. The others end a moment after a comment has reached the server. */
async function killAtRandomMoment(device: ChildProcess, countComments: () => number): Promise<void> {
    // Listens before the kill, because `exit` comes once and a listener added afterwards could
    // miss it.
    const ended = new Promise((resolve) => {
        device.once('exit', resolve);
    });
    await waitForLine(device, 'ready');
    if (Math.random() < 0.5) {
        await wait(Math.random() * SHORT_LIFE_MS);
    } else {
        // Compares with the count at this point, since comments of earlier lives are on the server
        // already.
        const before = countComments();
        for (const start = Date.now(); countComments() === before && Date.now() - start < LONGEST_LIFE_MS; ) {
            await wait(1);
        }
        await wait(Math.random() * MOMENT_MS);
    }
    // This signal cannot be caught, so the device gets no chance to store or close anything on its
    // way out.
    device.kill('SIGKILL');
    // The caller opens the same store file next, so the process has to be gone by then.
    await ended;
}

async function signIn(server: RunningServer): Promise<{session: string; reportID: string}> {
    const client = new TestClient(server.url);
    await client.signIn('maya@example.com');
    const [reportID] = server.services.store.listReportsOf(client.accountID);
    if (!reportID) {
        throw new Error('The demo account has no chat to write into.');
    }
    const session = {accountID: client.accountID, authToken: client.authToken, email: 'maya@example.com'};
    // The names match the device's options, as `main` spreads this object into them.
    return {session: JSON.stringify(session), reportID};
}

/** The numbers of the comments on the server, in the order in which they came. */
function readComments(server: RunningServer, reportID: string): number[] {
    const rows = server.services.database.all<{value: string}>('SELECT value FROM actions WHERE reportID = ? ORDER BY rowid', reportID);
    // A comment that came twice gives its number twice, and `findFaults` depends on that. Rows
    // without such a text, which the device did not write, are left out.
    return rows.flatMap(({value}) => {
        const number = /Comment (\d+)/.exec(value)?.[1];
        return number ? [Number(number)] : [];
    });
}

/** Reads from the disk of a killed device what it was doing. */
async function findMoment(storePath: string, comments: number[]): Promise<Moment> {
    const storage = createNodeSqliteStorage(storePath);
    const {values: records} = await storage.readAll([]);
    await storage.close();
    // The keys are sorted as text, and the first is taken for the head of the queue.
    const [first] = [...records.keys()].filter((key) => key.startsWith(KORUNDKEYS.COLLECTION.QUEUED_WRITE)).sort();
    if (first === undefined) {
        return 'with nothing to send';
    }
    // Written by the device's queue.
    const {data} = JSON.parse(records.get(first) ?? '{}') as ApiRequest;
    // The device uses one number for both the id and the text, so the id of a queued write can be
    // looked up among the numbers read from the server. If it is there, the server has the write
    // but the device has not yet removed it from its queue.
    return comments.includes(Number(data?.reportActionID)) ? 'before the answer was in the store' : 'before the server had the write';
}

function findFaults({written, pending, leftovers}: Outcome, comments: number[]): string[] {
    // The numbering goes on from life to life, so the server must have exactly 1 up to `written`.
    // With three written, 1, 2, 2 has the right length but fails at the third place, and 1, 3, 2
    // fails at the second.
    const isInOrder = comments.length === written && comments.every((number, index) => number === index + 1);
    return [
        ...(isInOrder
            ? []
            : [`the server has ${comments.length} comments, ${new Set(comments).size} of them different, where ${written} in order were written`]),
        ...(pending.length ? [`${pending.length} comments are still pending on the device: ${pending.slice(0, 10).join(', ')}`] : []),
        ...(leftovers ? [`${leftovers} requests or updates are left over`] : []),
    ];
}

/**
 * All lives share one server and one store file, so each device starts with what the killed one
 * left behind. The last one gets `--finish`, writes nothing new, and reports once its queue is
 * idle.
 */
async function main(): Promise<void> {
    const folder = mkdtempSync(join(tmpdir(), 'queue-crash-'));
    const server = await startServer({isDev: true});
    const options = {store: join(folder, 'device.db'), ...(await signIn(server))};
    // Slow enough to be caught on the way, and some answers never arrive.
    await control(server.url, {do: 'delay', command: 'AddComment', milliseconds: 3});

    const moments = new Map<Moment, number>();
    for (let kill = 1; kill <= kills; kill++) {
        if (kill % 3 === 0) {
            // Every third kill is even and odd by turns, so kill 3 drops `before`, kill 6 `after`
            // and kill 9 `before` again.
            await control(server.url, {do: 'drop', command: 'AddComment', when: kill % 2 ? 'before' : 'after', times: 1});
        }
        await killAtRandomMoment(startDevice(server, options), () => readComments(server, options.reportID).length);
        // Read after the device has ended, so that `findMoment` compares its disk with a server to
        // which it sends nothing more.
        const comments = readComments(server, options.reportID);
        const moment = await findMoment(options.store, comments);
        moments.set(moment, (moments.get(moment) ?? 0) + 1);
        if (kill % PROGRESS_STEP === 0) {
            console.log(`killed ${kill} times, ${comments.length} comments so far`);
        }
    }
    console.log(`killed ${[...moments].map(([moment, count]) => `${count} times ${moment}`).join(', ')}`);

    const outcome: Outcome = JSON.parse(await waitForLine(startDevice(server, options, ['--finish']), '{'));
    // The comments are read from the server's own database, so this has to come before the server
    // is closed.
    const faults = findFaults(outcome, readComments(server, options.reportID));
    await server.close();
    rmSync(folder, {recursive: true, force: true});
    console.log(
        faults.length
            ? `FAILED: ${faults.join('; ')}`
            : `${outcome.written} comments survived ${kills} kills: each is on the server once, in order, and none is pending`,
    );
    process.exit(faults.length ? 1 : 0);
}

main().catch((error: unknown) => {
    console.error(error);
    process.exit(1);
});
