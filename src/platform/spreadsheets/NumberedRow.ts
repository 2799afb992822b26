export type NumberedRow = {
    /** As spreadsheet programs count: from 1, and with the empty ones. */
    number: number;
    cells: string[];
};
