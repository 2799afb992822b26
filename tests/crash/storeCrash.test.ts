import {spawn} from 'node:child_process';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {createKorund} from '../../src/korund';
import {createNodeSqliteStorage} from '../../src/korund/storage/nodeSqlite';
import {buildRound, type CrashRecord, KEYS, ROUND} from './storeCrashRounds';

/** The daily run kills a few times. `STORE_CRASH_KILLS=200 npx jest tests/crash/storeCrash` takes half a minute. */
const KILLS = Number(process.env.STORE_CRASH_KILLS ?? 8);
const FILES = Math.min(KILLS, 4);
const LONGEST_LIFE_MS = 120;

const folder = mkdtempSync(join(tmpdir(), 'store-crash-'));
afterAll(() => rmSync(folder, {recursive: true, force: true}));

/** Starts the writer, kills it at a random moment after it has said a word, and gives the last round that it was told to be written. */
function writeAndKill(path: string, firstRound: number, cue: 'started' | 'resolved'): Promise<{lastResolved: number; problems: string[]}> {
    return new Promise((resolve, reject) => {
        const child = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'storeCrashWriter.ts'), path, String(firstRound)], {
            stdio: ['ignore', 'pipe', 'inherit'],
        });
        let output = '';
        child.stdout.on('data', (chunk: Buffer) => {
            const wasCueGiven = output.includes(cue);
            output += chunk.toString();
            if (!wasCueGiven && output.includes(cue)) {
                setTimeout(() => child.kill('SIGKILL'), Math.random() * LONGEST_LIFE_MS);
            }
        });
        child.on('error', reject);
        child.on('close', (code, signal) => {
            if (signal !== 'SIGKILL') {
                reject(new Error(`The writer ended by itself with code ${code}.`));
                return;
            }
            const lines = output.split('\n').slice(0, -1);
            const resolved = lines.flatMap((line) => (line.startsWith('resolved ') ? [Number(line.slice('resolved '.length))] : []));
            resolve({lastResolved: Math.max(0, ...resolved), problems: lines.filter((line) => line.startsWith('['))});
        });
    });
}

async function readFile(path: string) {
    const store = createKorund();
    const problems: string[] = [];
    store.init({keys: KEYS, storage: createNodeSqliteStorage(path), log: (message) => problems.push(message)});
    const round = await new Promise<number | undefined>((resolve) => store.connect({key: ROUND, callback: resolve}));
    const records = await new Promise<Readonly<Record<string, CrashRecord>>>((resolve) =>
        store.connect({key: KEYS.COLLECTION.RECORDS, waitForCollectionCallback: true, callback: resolve}),
    );
    await store.close();
    return {round: round ?? 0, records, problems};
}

test(
    `after ${KILLS} kills under load the file opens, every confirmed write is there and none is half there`,
    async () => {
        let rounds = 0;
        const killAgainAndAgain = async (path: string, kills: number) => {
            let round = 0;
            for (let kill = 0; kill < kills; kill++) {
                const {lastResolved, problems} = await writeAndKill(path, round + 1, kill % 2 ? 'started' : 'resolved');
                const file = await readFile(path);
                expect([...problems, ...file.problems]).toEqual([]);
                expect(file.round).toBeGreaterThanOrEqual(Math.max(round, lastResolved));
                expect(file.records).toEqual(file.round === 0 ? {} : buildRound(file.round));
                round = file.round;
            }
            rounds += round;
        };
        await Promise.all(Array.from({length: FILES}, (_, file) => killAgainAndAgain(join(folder, `${file}.db`), Math.ceil((KILLS - file) / FILES))));
        expect(rounds).toBeGreaterThan(0);
    },
    120_000 + KILLS * 2_000,
);
