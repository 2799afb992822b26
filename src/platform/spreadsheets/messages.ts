import type {SpreadsheetProblem} from './SpreadsheetError';

export type ReadingOrder = {bytes: Uint8Array; locale: string};

/** The rows come in several messages, as taking all at once would hold the page up. The last one is empty. */
export type ReadingNews = {rows: string[][]} | {problem: SpreadsheetProblem};
