import {deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase} from 'expo-sqlite';
import {createSqliteStorage} from '@/korund/storage/sqlite';
import type {KorundStorage} from '@/korund/storage/types';

/** Where the store keeps its records on this device. */
export function createRecordStorage(databaseName: string, tableName: string): KorundStorage {
    return createSqliteStorage({
        tableName,
        async open() {
            const database = await openDatabaseAsync(databaseName, {useNewConnection: true});
            return {
                async run(sql, ...parameters) {
                    await database.runAsync(sql, parameters);
                },
                all: (sql, ...parameters) => database.getAllAsync<Record<string, unknown>>(sql, parameters),
                close: () => database.closeAsync(),
            };
        },
        removeDamagedFile: () => deleteDatabaseAsync(databaseName),
    });
}

let readingConnection: Promise<SQLiteDatabase> | undefined;

/** Every record as it lies on disk, read beside the store: a damaged file is left to the store to mend. */
export async function readStoredTexts(databaseName: string, tableName: string): Promise<ReadonlyMap<string, string>> {
    readingConnection ??= openDatabaseAsync(databaseName, {useNewConnection: true});
    try {
        const rows = await (await readingConnection).getAllAsync<{record_key: string; valueJSON: string}>(`SELECT * FROM ${tableName}`);
        return new Map(rows.map((row) => [row.record_key, row.valueJSON]));
    } catch (error) {
        // The store may have replaced the file. The next reading opens it anew.
        readingConnection = undefined;
        throw error;
    }
}
