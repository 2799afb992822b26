import {killStores} from '../../tests/crash/storeCrashKills';
import {printTable} from '../table';

const KILLS = 200;

async function main() {
    const {rounds, withProblems, withLostWrites, withHalfWrites} = await killStores(KILLS);
    printTable({
        title: `Korund with SQLite behind it, stopped by force at ${KILLS} random moments of a write load`,
        columns: ['Korund'],
        rows: [
            {name: 'writes of 21 records that reached the disk', values: [String(rounds)]},
            {name: 'times that the file did not open cleanly', values: [String(withProblems)]},
            {name: 'times that a confirmed write was missing', values: [String(withLostWrites)]},
            {name: 'times that a write was half there', values: [String(withHalfWrites)]},
        ],
    });
    process.exitCode = withProblems + withLostWrites + withHalfWrites > 0 ? 1 : 0;
}

void main();
