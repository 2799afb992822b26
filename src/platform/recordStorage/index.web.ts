import {createIndexedDBStorage} from '@/korund/storage/indexedDB';
import {createMemoryStorage} from '@/korund/storage/memory';
import type {KorundStorage} from '@/korund/storage/types';

/**
 * Where the store keeps its records in this browser. Private windows and strict settings allow no database: the app then works as always
 * and forgets everything when its page is closed.
 */
export function createRecordStorage(databaseName: string, _tableName: string): KorundStorage {
    let storage = createIndexedDBStorage(databaseName);
    return {
        async readAll(withoutValuesOf) {
            try {
                return await storage.readAll(withoutValuesOf);
            } catch {
                storage = createMemoryStorage();
                return {...(await storage.readAll(withoutValuesOf)), wasReplaced: true};
            }
        },
        readMany: (keys) => storage.readMany(keys),
        write: (changes) => storage.write(changes),
        onForeignWrite: (listener) => storage.onForeignWrite?.(listener),
        close: () => storage.close(),
        ofWindow: storage.ofWindow,
    };
}

/** Every record as this window has it on disk, read beside the store. */
export async function readStoredTexts(databaseName: string, _tableName: string): Promise<ReadonlyMap<string, string>> {
    const storage = createIndexedDBStorage(databaseName);
    try {
        return new Map([...(await storage.readAll([])).values, ...(storage.ofWindow?.readAll() ?? [])]);
    } finally {
        await storage.close();
    }
}
