import {deleteDatabaseAsync, openDatabaseAsync} from 'expo-sqlite';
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
