import {type DBSchema, type IDBPDatabase, type IDBPObjectStore, openDB} from 'idb';
import {createSessionStorage} from './sessionStorage';
import {type KorundStorage, Overtaken} from './types';

const RECORDS = 'records';

interface Schema extends DBSchema {
    [RECORDS]: {key: string; value: string};
}

type Records<Mode extends IDBTransactionMode = 'readonly'> = IDBPObjectStore<Schema, [typeof RECORDS], typeof RECORDS, Mode>;

/** Comes after every key that begins with the text before it. */
const LAST_CHARACTER = '\uffff';

/** A request that fails also fails its transaction, whose error is the one to report. */
const ignore = () => {};

/** From this many keys on, one pass over all between the first and the last is quicker than a request for each. */
const SCAN_FROM_KEYS = 100;

/**
 * Each write notes its keys at the next of some places that go round. A note never replaces one, so a write fails as a whole when another
 * window has come first. It clears the place after its own: that is the only free one then.
 */
const NOTE = '!write ';
const PLACES = 200;
const isNote = (key: string) => key.startsWith(NOTE);
const getNoteKey = (place: number) => NOTE + String(place % PLACES).padStart(3, '0');

function findFreePlace(keys: readonly string[]): number {
    const taken = new Set(keys.filter(isNote));
    let place = 0;
    while (place < PLACES && taken.has(getNoteKey(place))) {
        place++;
    }
    return place;
}

/** Gives false when another window has come first. The transaction fails then. */
function addNote(store: Records<'readwrite'>, keys: readonly string[], place: number): Promise<boolean> {
    store.delete(getNoteKey(place + 1)).catch(ignore);
    return store.add(JSON.stringify(keys), getNoteKey(place)).then(
        () => true,
        ({name}: DOMException) => name !== 'ConstraintError',
    );
}

/** The stretches of keys between those that begin with one of the prefixes. */
function rangesWithout(prefixes: readonly string[]): IDBKeyRange[] {
    const ranges: IDBKeyRange[] = [];
    let start = '';
    for (const prefix of [...prefixes].sort()) {
        if (prefix > start) {
            ranges.push(IDBKeyRange.bound(start, prefix, false, true));
        }
        const end = prefix + LAST_CHARACTER;
        start = end > start ? end : start;
    }
    ranges.push(IDBKeyRange.lowerBound(start));
    return ranges;
}

async function readRange(store: Records, range: IDBKeyRange): Promise<Array<[string, string]>> {
    const [keys, values] = await Promise.all([store.getAllKeys(range), store.getAll(range)]);
    return keys.map((key, index) => [key, values[index] ?? '']);
}

/** @param channel tells the other windows what this one wrote */
function createDatabase(databaseName: string, channel?: BroadcastChannel): KorundStorage {
    let opening: Promise<IDBPDatabase<Schema>> | undefined;
    /** Where the next write is noted, if no other window has written anything that this one has not been told of. */
    let nextPlace: number | undefined;

    function connect(): Promise<IDBPDatabase<Schema>> {
        // A browser closes the database when it needs the space or the user clears it. The next use opens it again.
        const forget = () => {
            opening = undefined;
            nextPlace = undefined;
        };
        opening ??= openDB<Schema>(databaseName, 1, {
            upgrade: (database) => void database.createObjectStore(RECORDS),
            terminated: forget,
        }).catch((error: unknown) => {
            forget();
            throw error;
        });
        return opening;
    }

    /** Makes all requests at once and commits: a window that the browser puts to sleep meanwhile holds up no other one's writes. */
    async function read<Result>(request: (store: Records) => Promise<Result>): Promise<Result> {
        const transaction = (await connect()).transaction(RECORDS);
        const reading = request(transaction.store);
        transaction.commit();
        const [result] = await Promise.all([reading, transaction.done]);
        return result;
    }

    /** What other windows have written since this one was last told. */
    async function readNews(): Promise<string[]> {
        const notes = new Map(await read((store) => readRange(store, IDBKeyRange.bound(NOTE, NOTE + LAST_CHARACTER))));
        const news: string[] = [];
        nextPlace ??= findFreePlace([...notes.keys()]);
        for (let note = notes.get(getNoteKey(nextPlace)); note !== undefined; note = notes.get(getNoteKey(nextPlace))) {
            news.push(...JSON.parse(note));
            notes.delete(getNoteKey(nextPlace));
            nextPlace++;
        }
        return [...new Set(news)];
    }

    return {
        async readAll(withoutValuesOf) {
            const [keys, parts] = await read((store) =>
                Promise.all([store.getAllKeys(), Promise.all(rangesWithout([...withoutValuesOf, NOTE]).map((range) => readRange(store, range)))]),
            );
            nextPlace ??= findFreePlace(keys);
            return {keys: keys.filter((key) => !isNote(key)), values: new Map(parts.flat())};
        },

        async readMany(keys) {
            if (keys.length < SCAN_FROM_KEYS) {
                const values = await read((store) => Promise.all(keys.map((key) => store.get(key))));
                return new Map(keys.flatMap((key, index) => (values[index] === undefined ? [] : [[key, values[index]] as const])));
            }
            const sorted = [...keys].sort();
            const wanted = new Set(keys);
            const records = await read((store) => readRange(store, IDBKeyRange.bound(sorted[0], sorted.at(-1))));
            return new Map(records.filter(([key]) => wanted.has(key)));
        },

        async write(changes) {
            const keys = [...changes.keys()];
            if (nextPlace === undefined && channel) {
                await readNews();
            }
            // Taken before anything else is waited for: the caller has seen to all that it was told of until now.
            const place = nextPlace ?? 0;
            const transaction = (await connect()).transaction(RECORDS, 'readwrite');
            const isFirst = channel ? addNote(transaction.store, keys, place) : true;
            for (const [key, text] of changes) {
                (text === null ? transaction.store.delete(key) : transaction.store.put(text, key)).catch(ignore);
            }
            // By itself the browser commits only after a word from this page, which may be closed by then.
            transaction.commit();
            // For the same reason the others are told now: their reading waits behind this transaction. Should one be quicker, it hears again.
            channel?.postMessage(keys);
            try {
                await transaction.done;
            } catch (error) {
                throw (await isFirst) ? error : new Overtaken(await readNews());
            }
            nextPlace = place + 1;
            channel?.postMessage([...keys, getNoteKey(place)]);
        },

        onForeignWrite(listener) {
            channel?.addEventListener('message', ({data}: MessageEvent<string[]>) => {
                if (nextPlace !== undefined && data.at(-1) === getNoteKey(nextPlace)) {
                    nextPlace++;
                }
                listener(data.filter((key) => !isNote(key)));
            });
        },

        async close() {
            channel?.close();
            (await opening?.catch(() => undefined))?.close();
            opening = undefined;
        },
    };
}

/** Keeps records in the browser's database. Windows of the app in one browser share it and tell each other what they wrote. */
export function createIndexedDBStorage(databaseName: string): KorundStorage {
    const shared = createDatabase(databaseName, typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel(databaseName));
    const longTexts = createDatabase(`${databaseName}.windows`);
    return {
        ...shared,
        close: async () => void (await Promise.all([shared.close(), longTexts.close()])),
        ofWindow: {...createSessionStorage(databaseName), longTexts},
    };
}
