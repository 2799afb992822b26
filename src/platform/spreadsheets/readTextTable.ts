import Papa, {type ParseResult, type Parser} from 'papaparse';

/** How much is read in one go. */
const PIECE = 100_000;

/** Some programs name the separator in a line of its own. */
const SEPARATOR_LINE = /^\uFEFF?"?sep=(.)"?\r?\n/i;

/** One with commas in its amounts has another sign between its cells, so that one is tried first. */
const SEPARATORS = ['\t', ';', ',', '|'];

/** Some programs keep the zeros of a code so: ="0070" */
const QUOTED_FORMULA = /^="([^"]*)"$/;

/** @param pause lets others in between two pieces */
export function readTextTable(text: string, pause: () => Promise<void>): Promise<string[][]> {
    const [line = '', delimiter = ''] = SEPARATOR_LINE.exec(text.slice(0, 20)) ?? [];
    const rows: string[][] = [];
    return new Promise((resolve, reject) => {
        Papa.parse<string[]>(text.slice(line.length).replace(/^\uFEFF/, ''), {
            delimiter,
            delimitersToGuess: SEPARATORS,
            // The end of the last line would count as a row without a separator
            skipEmptyLines: true,
            chunkSize: PIECE,
            chunk: ({data}: ParseResult<string[]>, parser: Parser) => {
                for (const row of data) {
                    rows.push(row.map((cell) => cell.replace(QUOTED_FORMULA, '$1')));
                }
                parser.pause();
                void pause().then(() => parser.resume());
            },
            complete: () => resolve(rows),
            error: reject,
        });
    });
}
