import type {KorundStorage} from './storage/types';

/** Turns texts into texts that only this device can read, and back. */
export type Sealer = {
    seal: (text: string) => string | Promise<string>;
    open: (sealed: string) => string | Promise<string>;
};

/**
 * What lies encrypted on disk, by key or collection key: `true` for the whole value, the paths of its secret fields, or a function that
 * knows secret fields by their names, wherever in the value they stand.
 * A path goes down by "."; `*` stands for every field or place in a list: `*.data.password`.
 * In a list of updates, `[session]` stands for those with that key.
 */
export type SealedFields = Readonly<Record<string, true | readonly string[] | ((field: string) => boolean)>>;

/** Told about what went wrong, never about what was stored. */
export type LogProblem = (message: string, parameters: Record<string, unknown>) => void;

/** The part of a large record that is always in memory. It is saved together with the record and stands in for it in `Korund.get`. */
export type Outline = {
    /** The collection under which outlines lie on disk. It belongs to the store: nobody else reads or writes it. */
    readonly key: string;
    readonly make: (record: never) => unknown;
    /** How many whole records stay in memory although nobody is subscribed to them. */
    readonly keptCount: number;
};

export type FirstScreen = {
    /** The record that names them. It belongs to the store, which writes it in `noteFirstScreen`. */
    readonly key: string;
    /** The others are read when this resolves, or soon anyway. */
    readonly isShown: Promise<unknown>;
};

export type WindowRecordOptions = {
    /** Keys and collections. */
    readonly keys: readonly string[];
    /** The record that tells the other windows that this one has cleared the store. It belongs to the store, which writes it in `clear`. */
    readonly clearingKey: string;
};

type KeyTable = Readonly<Record<string, string | Readonly<Record<string, string>>>>;

export type KorundOptions = {
    /** The table of keys. Its texts that end with "_" are the collections. */
    keys?: KeyTable;

    /** Where records outlive the process. Without it everything is gone at the end. */
    storage?: KorundStorage;

    /** How many records may be in memory before those of `evictableKeys` leave it. */
    maxCachedKeysCount?: number;

    /** Collections whose members may leave memory while nobody is subscribed to them. They are read again when needed. */
    evictableKeys?: readonly string[];

    /** By the key of an evictable collection. */
    outlines?: Readonly<Record<string, Outline>>;

    /** Collections that are read right after everything else. Nobody waits for them at the start. */
    lateKeys?: readonly string[];

    /** In a large account the late records that the first screen shows come ahead of the others. */
    firstScreen?: FirstScreen;

    /** What a key gives while nothing is stored. */
    initialKeyStates?: Readonly<Record<string, unknown>>;

    /** Member IDs that stand for "no record", such as "undefined". Writes to them are dropped. */
    skippableCollectionMemberIDs?: readonly string[];

    /** Keys and collections that never reach the disk. */
    memoryOnlyKeys?: readonly string[];

    /**
     * What each window of a browser has for itself. The others neither see it nor change it; a reload finds it again. `clear` always removes
     * it, from all of them.
     */
    windowRecords?: WindowRecordOptions;

    sealedFields?: SealedFields;
    sealer?: Sealer | Promise<Sealer>;

    /** Shows every change in the browser's state inspector, where one is installed. */
    enableDevTools?: boolean;

    log?: LogProblem;
};
