import type {OldEncoding} from './encodings';
import type {Table} from './readTable';
import type {SpreadsheetProblem} from './SpreadsheetError';

export type ReadingOrder = {bytes: Uint8Array; oldEncoding: OldEncoding};

/** The rows come in several messages, as taking all at once would hold the page up. The last one is empty, and tells the rest. */
export type ReadingNews = Table | {problem: SpreadsheetProblem};
