import type {KorundStorage} from './types';

/** Keeps texts as a disk would, for tests of what a restart finds. Without any storage the store is quicker still. */
export function createMemoryStorage(records = new Map<string, string>()): KorundStorage {
    return {
        async readAll(withoutValuesOf) {
            const values = new Map([...records].filter(([key]) => !withoutValuesOf.some((prefix) => key.startsWith(prefix))));
            return {keys: [...records.keys()], values};
        },
        async readMany(keys) {
            const found = new Map<string, string>();
            for (const key of keys) {
                const text = records.get(key);
                if (text !== undefined) {
                    found.set(key, text);
                }
            }
            return found;
        },
        async write(changes) {
            for (const [key, text] of changes) {
                if (text === null) {
                    records.delete(key);
                } else {
                    records.set(key, text);
                }
            }
        },
        async close() {},
    };
}
