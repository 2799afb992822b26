// Writes to a store as fast as it can until somebody kills it. `storeCrashKills.ts` reads what is left.
import {appendFileSync} from 'node:fs';
import {createKorund} from '../../src/korund';
import {createNodeSqliteStorage} from '../../src/korund/storage/nodeSqlite';
import {buildRound, getReportPath, KEYS, ROUND} from './storeCrashRounds';

const ROUNDS_AT_A_TIME = 4;

const [path = '', firstRound = '1'] = process.argv.slice(2);
const store = createKorund();

/** Into a file, at once: a stream would still hold the last lines when the process dies, and a pipe fills up when its reader is late. */
function report(line: string) {
    appendFileSync(getReportPath(path), `${line}\n`);
}

async function main() {
    console.log('started');
    store.init({keys: KEYS, storage: createNodeSqliteStorage(path), log: (message, parameters) => report(`${message} ${JSON.stringify(parameters)}`)});
    let round = Number(firstRound);
    const writeRounds = async () => {
        for (;;) {
            const own = round++;
            // Two calls in one turn: they reach the disk together or not at all.
            void store.mergeCollection(KEYS.COLLECTION.RECORDS, buildRound(own));
            await store.merge(ROUND, own);
            report(`resolved ${own}`);
            if (own === Number(firstRound)) {
                console.log('resolved');
            }
        }
    };
    await Promise.all(Array.from({length: ROUNDS_AT_A_TIME}, writeRounds));
}

void main();
