import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {createKorund, memberKey} from '../../src/korund';
import {createNodeSqliteStorage} from '../../src/korund/storage/nodeSqlite';
import {countRounds, formatMs, median, printTable} from '../table';
import {chatIDs, MERGES} from './data';
import {CHATS, KEYS, mergeAtOnce, prepare} from './korund';

const ROUNDS = countRounds(7);

/** Reads a chat again and again, as taps and drawing do, and notes the longest time that one had to wait for its turn. */
function startReading(read: () => void): () => number {
    let longest = 0;
    let asked = performance.now();
    let isReading = true;
    const ask = () => {
        longest = Math.max(longest, performance.now() - asked);
        read();
        asked = performance.now();
        if (isReading) {
            setImmediate(ask);
        }
    };
    setImmediate(ask);
    return () => {
        isReading = false;
        return longest;
    };
}

async function runRound(path: string) {
    const {store, audience} = await prepare({storage: createNodeSqliteStorage(path)});
    const key = memberKey(CHATS, chatIDs[0] ?? '');
    let stopReading = () => 0;
    // Starts when the calls have been made: how long those take stands in the table above.
    setImmediate(() => {
        stopReading = startReading(() => store.disconnect(store.connect({key, callback: () => {}})));
    });
    const durable = await mergeAtOnce(store, audience);
    const longestWait = stopReading();
    await store.close();

    const next = createKorund();
    const start = performance.now();
    next.init({keys: KEYS, storage: createNodeSqliteStorage(path)});
    await new Promise((resolve) => next.connect({key, callback: resolve}));
    const opening = performance.now() - start;
    await next.close();
    return {durable, longestWait, opening};
}

/** The same store with a SQLite file behind it. A merge counts once the file would survive a power cut. */
export async function measureDisk() {
    const folder = mkdtempSync(join(tmpdir(), 'store-bench-'));
    const rounds: Awaited<ReturnType<typeof runRound>>[] = [];
    for (let round = 0; round < ROUNDS; round++) {
        rounds.push(await runRound(join(folder, `${round}.db`)));
    }
    rmSync(folder, {recursive: true, force: true});
    const row = (name: string, pick: (round: (typeof rounds)[number]) => number) => ({name, values: [formatMs(median(rounds.map(pick)))]});
    printTable({
        title: `Korund with SQLite behind it (medians of ${ROUNDS} rounds)`,
        columns: ['Korund'],
        rows: [
            row(`${MERGES} merges in one turn, until they are on disk`, (round) => round.durable),
            row('longest wait of a reader meanwhile', (round) => round.longestWait),
            row('opening a file with 5000 chats and 100000 messages', (round) => round.opening),
        ],
    });
}
