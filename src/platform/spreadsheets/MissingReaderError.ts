/** The code that reads spreadsheets couldn't be fetched. */
export class MissingReaderError extends Error {}
