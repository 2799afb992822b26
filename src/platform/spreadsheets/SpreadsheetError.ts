/** The most rows that one import takes, beside the titles of the columns. */
export const MOST_ROWS = 50_000;

/** What a file may unpack to. */
export const MOST_BYTES = 100_000_000;

/** More columns than this have no use in any import. */
export const MOST_COLUMNS = 100;

export type SpreadsheetProblem = 'unreadable' | 'empty' | 'tooManyRows' | 'tooLarge';

/** The file is there, but it can't be imported. */
export class SpreadsheetError extends Error {
    constructor(
        readonly problem: SpreadsheetProblem,
        options?: ErrorOptions,
    ) {
        super(`The spreadsheet can't be imported: ${problem}`, options);
    }
}
