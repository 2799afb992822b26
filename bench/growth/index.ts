import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Computation, Korund} from '@/korund';
import {getPersonalDetailByLogin} from '@/libs/records/people';
import {getReportAttributes} from '@/libs/records/reportAttributes';
import {CHANGES, fill, receiveMessage, startStore, timeChanges} from '../account';
import {countRounds, median, printTable} from '../table';

const SIZES = [500, 20_000];
const PEOPLE = 500;
const ROWS = 30;
const ROUNDS = countRounds(3);

const rename = (count: number) => Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[(count % ROWS) + 1]: {displayName: `Renamed ${count}`}});

/** The app's own rules over its store: the tab's dot, the unread count, some rows, and a lookup by login. */
async function main(): Promise<void> {
    await startStore();
    for (let row = 1; row <= ROWS; row++) {
        new Computation(() => [getReportAttributes(String(row)), getPersonalDetailByLogin(`person${row}@example.com`)]).watch(() => {});
    }

    const results = new Map<string, number[][]>();
    const note = (line: string, column: number, time: number) => {
        const columns = results.get(line) ?? SIZES.map((): number[] => []);
        columns[column]?.push(time);
        results.set(line, columns);
    };
    for (let round = 0; round < ROUNDS; round++) {
        for (const [column, chats] of SIZES.entries()) {
            await fill(chats, PEOPLE);
            note('one incoming message', column, await timeChanges(receiveMessage));
            note(`one of ${PEOPLE} people renamed`, column, await timeChanges(rename));
        }
    }
    for (const [column, chats] of SIZES.entries()) {
        await fill(chats, chats);
        note('one renamed, as many people as chats', column, await timeChanges(rename));
    }
    await Korund.close();

    printTable({
        title: `One change in a small and in a large account (medians of ${CHANGES} changes)`,
        columns: [...SIZES.map((chats) => `${chats} chats`), 'times'],
        rows: [...results].map(([name, columns]) => {
            const [small = Number.NaN, large = Number.NaN] = columns.map(median);
            return {name, values: [`${small.toFixed(3)} ms`, `${large.toFixed(3)} ms`, (large / small).toFixed(1)]};
        }),
        notes: ['Goal: at most twice.', 'All people are one record, which is copied and saved whole: the last line grows with them, not with the chats.'],
    });
}

void main();
