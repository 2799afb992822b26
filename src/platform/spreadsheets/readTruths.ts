/** What spreadsheet programs write into a text file for true and for false, each in its own language. */
const TRUTHS: Readonly<Record<string, string>> = {
    ...Object.fromEntries(['TRUE', 'WAHR', 'VRAI', 'VERDADERO', 'VERO', 'WAAR', 'PRAWDA', 'VERDADEIRO'].map((word) => [word, 'true'])),
    ...Object.fromEntries(['FALSE', 'FALSCH', 'FAUX', 'FALSO', 'ONWAAR', 'FAŁSZ'].map((word) => [word, 'false'])),
};

const isTruth = (cell: string | undefined) => !!cell && Object.hasOwn(TRUTHS, cell);

/**
 * A workbook says which of its cells are truths. A text file doesn't, so there it is a column that holds nothing else below its title: whoever
 * opens a downloaded list in such a program and saves it has these words in it.
 */
export function readTruths(rows: string[][]): string[][] {
    const [titles = [], ...lines] = rows;
    for (const column of titles.keys()) {
        if (lines.every((line) => !line[column] || isTruth(line[column]))) {
            for (const row of rows) {
                const truth = isTruth(row[column]) && TRUTHS[row[column] ?? ''];
                if (truth) {
                    row[column] = truth;
                }
            }
        }
    }
    return rows;
}
