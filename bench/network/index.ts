import '../../tests/network/serverAddress';
import {mkdtempSync, rmSync} from 'node:fs';
import {createServer} from 'node:http';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getKeysWithRule, KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, mergeUpdate} from '@/korund';
import {createNodeSqliteStorage} from '@/korund/storage/nodeSqlite';
import {startNetwork} from '@/libs/network';
import {write} from '@/libs/network/API';
import {setIsOffline} from '@/libs/network/connection/NetworkActions';
import {isOffline} from '@/libs/network/NetworkStore';
import {waitForIdle} from '@/libs/network/queue/SequentialQueue';
import {SERVER_PORT} from '../../tests/network/serverAddress';
import {waitUntil} from '../../tests/network/waitUntil';
import {formatMs, median, printTable} from '../table';

const SHOWN_WRITES = 300;
const SENT_WRITES = 500;

const server = createServer((request, response) => {
    request.resume().on('end', () => response.end('{"jsonCode":200}'));
});

const actionsKey = memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, '1');

let lastID = 1e9;
let hear = () => {};

/** Writes a message as a person would, and resolves with the milliseconds until a subscriber has it. */
function comment(): Promise<number> {
    const reportActionID = String(++lastID);
    const action = {reportActionID, actionName: CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD};
    return new Promise((resolve) => {
        const start = performance.now();
        hear = () => resolve(performance.now() - start);
        write(
            WRITE_COMMANDS.ADD_COMMENT,
            {reportID: '1', reportActionID, reportComment: 'A message of the usual length, as people write them.'},
            {
                optimisticData: [mergeUpdate(actionsKey, {[reportActionID]: action})],
                successData: [mergeUpdate(actionsKey, {[reportActionID]: {pendingAction: null}})],
                failureData: [mergeUpdate(actionsKey, {[reportActionID]: null})],
            },
        );
    });
}

async function measureShowing(): Promise<string[]> {
    const times: number[] = [];
    for (let count = 0; count < SHOWN_WRITES; count++) {
        times.push(await comment());
    }
    times.sort((one, other) => one - other);
    return [formatMs(median(times)), formatMs(times[Math.floor(times.length * 0.99)] ?? Number.NaN)];
}

async function measurePlainRequests(): Promise<number> {
    const start = performance.now();
    for (let count = 0; count < SENT_WRITES; count++) {
        const body = new FormData();
        body.append('reportComment', 'A message of the usual length, as people write them.');
        await (await fetch(`http://127.0.0.1:${SERVER_PORT}/api/AddComment?`, {method: 'POST', body})).json();
    }
    return (SENT_WRITES / (performance.now() - start)) * 1000;
}

/** Empties a queue that has filled while the device was offline. */
async function measureQueue(): Promise<number> {
    setIsOffline(true);
    await waitUntil('the device is offline', isOffline);
    for (let count = 0; count < SENT_WRITES; count++) {
        await comment();
    }
    const start = performance.now();
    setIsOffline(false);
    await waitUntil('the device is online', () => !isOffline());
    await waitForIdle();
    return (SENT_WRITES / (performance.now() - start)) * 1000;
}

async function main(): Promise<void> {
    await new Promise<void>((resolve) => {
        server.listen(SERVER_PORT, '127.0.0.1', resolve);
    });
    const folder = mkdtempSync(join(tmpdir(), 'bench-network-'));
    Korund.init({
        keys: KORUNDKEYS,
        storage: createNodeSqliteStorage(join(folder, 'app.db')),
        memoryOnlyKeys: getKeysWithRule('inMemoryOnly'),
        initialKeyStates: {[KORUNDKEYS.NETWORK]: CONST.DEFAULT_NETWORK_DATA},
    });
    Korund.connect({key: actionsKey, callback: () => hear()});
    await Korund.set(KORUNDKEYS.SESSION, {accountID: 1, authToken: 'token', email: 'anna@example.com'});
    await startNetwork();

    await measureShowing();
    const online = await measureShowing();
    await waitForIdle();
    setIsOffline(true);
    await waitUntil('the device is offline', isOffline);
    const offline = await measureShowing();
    setIsOffline(false);
    await waitUntil('the device is online', () => !isOffline());
    await waitForIdle();
    printTable({
        title: 'From a write to the subscriber that shows it',
        columns: ['median', '99 of 100'],
        rows: [
            {name: 'online', values: online},
            {name: `offline, up to ${SHOWN_WRITES} writes waiting`, values: offline},
        ],
    });

    const [plain, queued] = [await measurePlainRequests(), await measureQueue()];
    printTable({
        title: `Writes a second, one after another, ${SENT_WRITES} of them`,
        columns: ['a second'],
        rows: [
            {name: 'through the queue, kept on disk until answered', values: [queued.toFixed(0)]},
            {name: 'bare requests, lost when the app ends', values: [plain.toFixed(0)]},
        ],
        notes: ['The server answers at once and shares the process.'],
    });
    await Korund.close();
    rmSync(folder, {recursive: true, force: true});
    process.exit(0);
}

void main();
