import '../../tests/network/serverAddress';
import {Korund} from '@/korund';
import {startStore} from '../account';
import {countRounds, median, printTable} from '../table';
import {addExpense} from './adding';
import {timeDecisions} from './deciding';
import {editExpense} from './editing';
import {fillWithExpenses, SIZES} from './expenses';

const ROUNDS = countRounds(4);
const CHANGES = 30;

/** What a person does, by its line in the table. */
const STEPS: Readonly<Record<string, (count: number) => unknown>> = {'adding an expense': addExpense, 'editing an expense': editExpense};

/** Until it is queued and everything that follows from it has been worked out. */
async function time(step: (count: number) => unknown, count: number): Promise<number> {
    const start = performance.now();
    await step(count);
    await new Promise((resolve) => setImmediate(resolve));
    return performance.now() - start;
}

async function main(): Promise<void> {
    await startStore();
    const rows = Object.entries(STEPS).map(([name, step]) => ({name, step, columns: SIZES.map((): number[] => [])}));
    // The first round only warms up.
    for (let round = -1; round < ROUNDS; round++) {
        for (const [column, size] of SIZES.entries()) {
            await fillWithExpenses(size);
            for (const {step, columns} of rows) {
                for (let count = 0; count < CHANGES; count++) {
                    const taken = await time(step, count);
                    columns[column]?.push(...(round < 0 ? [] : [taken]));
                }
            }
        }
    }
    const decisions = await timeDecisions(time);
    await Korund.close();
    printTable({
        title: `One expense in a small and in a large account (medians of ${ROUNDS * CHANGES})`,
        columns: [...SIZES.map((count) => `${count} expenses`), 'times'],
        rows: rows.map(({name, columns}) => {
            const [small = Number.NaN, large = Number.NaN] = columns.map(median);
            return {name, values: [`${small.toFixed(3)} ms`, `${large.toFixed(3)} ms`, (large / small).toFixed(2)]};
        }),
        notes: ['Goal: at most one and a half times.', "The user's own chat has 10 reports in the small account and 50 in the large one."],
    });
    printTable(decisions);
    process.exit();
}

void main();
