/** What the store asks of a place that outlives the process. Values are texts; only the store knows what is in them. */
export type KorundStorage = {
    /** Every key on disk, and the values of all records except those whose key starts with one of `withoutValuesOf`. */
    readAll: (withoutValuesOf: readonly string[]) => Promise<StoredRecords>;

    /** The values of some keys. A key that isn't there is left out. */
    readMany: (keys: readonly string[]) => Promise<Map<string, string>>;

    /**
     * Writes all changes or none of them; `null` removes a key. The store never calls it twice at a time.
     * Rejects with `Overtaken` when another window has written something that this one has not been told of.
     */
    write: (changes: ReadonlyMap<string, string | null>) => Promise<void>;

    /** Tells which keys another window of the app has written. Only browsers have such windows. */
    onForeignWrite?: (listener: (keys: readonly string[]) => void) => void;

    close: () => Promise<void>;

    /** What the browser keeps for this window alone. Phones have one window, whose records need no place of their own. */
    ofWindow?: WindowStorage;
};

/** A storage that outlives a reload and goes with its window. A window that is opened from this one, or is its copy, begins with the same. */
export type WindowStorage = {
    /** Every text by its key. None when the browser refuses. */
    readAll: () => Map<string, string>;

    /** `null` removes a key. Fails when there is no room. */
    write: (key: string, text: string | null) => void;

    /** For texts of any length. All windows share it, so that a window has to remember the keys of its own. */
    longTexts: Pick<KorundStorage, 'close' | 'readAll' | 'readMany' | 'write'>;
};

/** Nothing was written, because other windows have come first. */
export class Overtaken extends Error {
    /** @param keys what they have written */
    constructor(readonly keys: readonly string[]) {
        super('Another window of the app has written to the disk.');
    }
}

export type StoredRecords = {
    keys: readonly string[];
    values: Map<string, string>;
    /** The file could not be read at all. It was replaced by an empty one. */
    wasReplaced?: boolean;
};
