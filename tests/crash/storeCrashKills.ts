/*
 * Kills a writing process again and again and checks the store file that it leaves. Several files
 * are worked on side by side, each with its own chain of kills, in which a writer goes on from the
 * round after the one last found. The writer notes resolved rounds in a report file, and these are
 * held against what the store contains when it is opened again.
 */
import {spawn} from 'node:child_process';
import {mkdtempSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {createKorund, isEqual} from '../../src/korund';
import {createNodeSqliteStorage} from '../../src/korund/storage/nodeSqlite';
import {buildRound, type CrashRecord, getReportPath, KEYS, ROUND} from './storeCrashRounds';

const FILES = 4;
const LONGEST_LIFE_MS = 120;

/** Starts the writer, kills it at a random moment after it has said a word, and gives the last round that it was told to be written. */
function writeAndKill(path: string, firstRound: number, cue: 'started' | 'resolved'): Promise<{lastResolved: number; problems: string[]}> {
    return new Promise((resolve, reject) => {
        // Emptied for each writer, or the rounds and problems of the one before would be counted
        // again.
        writeFileSync(getReportPath(path), '');
        const child = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'storeCrashWriter.ts'), path, String(firstRound)], {
            stdio: ['ignore', 'pipe', 'inherit'],
        });
        let output = '';
        child.stdout.on('data', (chunk: Buffer) => {
            // Looks at all output so far, as a chunk may split the word, and sets the timer only
            // once.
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
            // The kill can cut the last line short, so whatever follows the final line break is
            // dropped.
            const lines = readFileSync(getReportPath(path), 'utf8').split('\n').slice(0, -1);
            const resolved = lines.flatMap((line) => (line.startsWith('resolved ') ? [Number(line.slice('resolved '.length))] : []));
            // The zero stands for a writer that was killed before any round resolved.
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

/** Kills a store under load again and again, and looks at its file each time. All but `rounds` count kills after which something was wrong. */
export async function killStores(kills: number): Promise<{rounds: number; withProblems: number; withLostWrites: number; withHalfWrites: number}> {
    const folder = mkdtempSync(join(tmpdir(), 'store-crash-'));
    const counts = {rounds: 0, withProblems: 0, withLostWrites: 0, withHalfWrites: 0};
    const killAgainAndAgain = async (path: string, times: number) => {
        let round = 0;
        for (let kill = 0; kill < times; kill++) {
            const {lastResolved, problems} = await writeAndKill(path, round + 1, kill % 2 ? 'started' : 'resolved');
            const file = await readFile(path);
            for (const problem of [...problems, ...file.problems]) {
                console.warn(problem);
            }
            counts.withProblems += Number(problems.length + file.problems.length > 0);
            // The file may be ahead of the report, as a round can be stored before it is noted.
            // Only falling behind is a loss: after `resolved 8`, finding 9 is fine and finding 7
            // is not. The earlier `round` counts too, for a writer that resolved nothing.
            counts.withLostWrites += Number(file.round < Math.max(round, lastResolved));
            // The records must be those of exactly the round that the file names, so a mixture of
            // two rounds is noticed.
            counts.withHalfWrites += Number(!isEqual(file.records, file.round === 0 ? {} : buildRound(file.round)));
            round = file.round;
        }
        counts.rounds += round;
    };
    try {
        // Shares out the kills so that they add up: 8 gives 2 for each file, and 6 gives 2, 2, 1
        // and 1.
        await Promise.all(Array.from({length: FILES}, (_, file) => killAgainAndAgain(join(folder, `${file}.db`), Math.ceil((kills - file) / FILES))));
        return counts;
    } finally {
        rmSync(folder, {recursive: true, force: true});
    }
}
