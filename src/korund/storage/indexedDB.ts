import {type DBSchema, type IDBPDatabase, openDB} from 'idb';
import type {KorundStorage} from './types';

const RECORDS = 'records';

interface Schema extends DBSchema {
    [RECORDS]: {key: string; value: string};
}

/** Comes after every key that begins with the text before it. */
const LAST_CHARACTER = '\uffff';

/** From this many keys on, one pass over all between the first and the last is quicker than a request for each. */
const SCAN_FROM_KEYS = 100;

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

/** Keeps records in the browser's database. Windows of the app in one browser share it and tell each other what they wrote. */
export function createIndexedDBStorage(databaseName: string): KorundStorage {
    let opening: Promise<IDBPDatabase<Schema>> | undefined;
    const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel(databaseName);

    function connect(): Promise<IDBPDatabase<Schema>> {
        // A browser closes the database when it needs the space or the user clears it. The next use opens it again.
        const forget = () => {
            opening = undefined;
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

    return {
        async readAll(withoutValuesOf) {
            const transaction = (await connect()).transaction(RECORDS);
            const keys = transaction.store.getAllKeys();
            const parts = rangesWithout(withoutValuesOf).map((range) => Promise.all([transaction.store.getAllKeys(range), transaction.store.getAll(range)]));
            const values = new Map<string, string>();
            for (const [partKeys, partValues] of await Promise.all(parts)) {
                for (const [index, key] of partKeys.entries()) {
                    values.set(key, partValues[index] ?? '');
                }
            }
            return {keys: await keys, values};
        },

        async readMany(keys) {
            const {store} = (await connect()).transaction(RECORDS);
            const found = new Map<string, string>();
            const add = (key: string, value: string | undefined) => {
                if (value !== undefined) {
                    found.set(key, value);
                }
            };
            if (keys.length < SCAN_FROM_KEYS) {
                const values = await Promise.all(keys.map((key) => store.get(key)));
                for (const [index, key] of keys.entries()) {
                    add(key, values[index]);
                }
                return found;
            }
            const sorted = [...keys].sort();
            const range = IDBKeyRange.bound(sorted[0], sorted.at(-1));
            const [allKeys, allValues] = await Promise.all([store.getAllKeys(range), store.getAll(range)]);
            const wanted = new Set(keys);
            allKeys.forEach((key, index) => {
                if (wanted.has(key)) {
                    add(key, allValues[index]);
                }
            });
            return found;
        },

        async write(changes) {
            const transaction = (await connect()).transaction(RECORDS, 'readwrite');
            // A request that fails also fails the transaction, whose error is the one to report.
            const ignore = () => {};
            for (const [key, text] of changes) {
                (text === null ? transaction.store.delete(key) : transaction.store.put(text, key)).catch(ignore);
            }
            // By itself the browser commits only after a word from this page, which may be closed by then.
            transaction.commit();
            await transaction.done;
            channel?.postMessage([...changes.keys()]);
        },

        onForeignWrite(listener) {
            channel?.addEventListener('message', ({data}: MessageEvent<string[]>) => listener(data));
        },

        async close() {
            channel?.close();
            (await opening?.catch(() => undefined))?.close();
            opening = undefined;
        },
    };
}
