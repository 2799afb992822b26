export type Table = {
    title: string;
    columns: readonly string[];
    rows: ReadonlyArray<{name: string; values: readonly string[]}>;
    /** What a reader must know to judge the figures. */
    notes?: readonly string[];
};

export function printTable({title, columns, rows, notes = []}: Table) {
    const nameWidth = Math.max(...rows.map((row) => row.name.length));
    const widths = columns.map((column, index) => Math.max(column.length, ...rows.map((row) => (row.values[index] ?? '').length)));
    const line = (name: string, values: readonly string[]) =>
        `  ${name.padEnd(nameWidth)}  ${values.map((value, index) => value.padStart(widths[index] ?? 0)).join('  ')}`;
    console.log(`\n${title}`);
    console.log(line('', columns));
    for (const {name, values} of rows) {
        console.log(line(name, values));
    }
    for (const note of notes) {
        console.log(`  ${note}`);
    }
}

export function median(values: readonly number[]): number {
    const sorted = [...values].sort((left, right) => left - right);
    const middle = Math.floor(sorted.length / 2);
    const upper = sorted[middle] ?? Number.NaN;
    return sorted.length % 2 === 1 ? upper : ((sorted[middle - 1] ?? upper) + upper) / 2;
}

export function formatMs(milliseconds: number): string {
    return `${milliseconds.toFixed(milliseconds < 10 ? 2 : milliseconds < 100 ? 1 : 0)} ms`;
}

const QUICK_ROUNDS = 2;

/** A quick run shows that a measurement still works. Its figures say little. */
export const countRounds = (rounds: number): number => (process.env.BENCH_QUICK ? Math.min(rounds, QUICK_ROUNDS) : rounds);

/** One round of a contestant: the milliseconds of each line of the table, by the line's name. */
export type Round = () => Promise<Readonly<Record<string, number>>>;

const WARM_UP_ROUNDS = 2;

/** Lets contestants do the same work in turns, so that a busy moment of the machine hits all of them, and prints the medians. */
export async function compare(title: string, contestants: Readonly<Record<string, Round>>, rounds: number, notes?: readonly string[]) {
    const names = Object.keys(contestants);
    const results = new Map<string, Map<string, number[]>>();
    for (let round = -WARM_UP_ROUNDS; round < rounds; round++) {
        for (const name of names) {
            globalThis.gc?.();
            const times = await contestants[name]?.();
            if (round < 0) {
                continue;
            }
            for (const [line, time] of Object.entries(times ?? {})) {
                const ofLine = results.get(line) ?? new Map<string, number[]>();
                results.set(line, ofLine.set(name, [...(ofLine.get(name) ?? []), time]));
            }
        }
    }
    const rows = [...results].map(([name, ofLine]) => ({name, values: names.map((one) => formatMs(median(ofLine.get(one) ?? [])))}));
    printTable({title: `${title} (medians of ${rounds} rounds)`, columns: names, rows, notes});
}
