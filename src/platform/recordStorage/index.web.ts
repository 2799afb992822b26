import {createIndexedDBStorage} from '@/korund/storage/indexedDB';
import type {KorundStorage} from '@/korund/storage/types';

/** Where the store keeps its records in this browser. */
export function createRecordStorage(databaseName: string, _tableName: string): KorundStorage {
    return createIndexedDBStorage(databaseName);
}
