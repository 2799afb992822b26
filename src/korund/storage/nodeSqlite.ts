/*
 * Adapts Node's synchronous SQLite driver to the promise-based connection that the SQLite storage
 * works with. When a file is damaged, the storage closes its connection, has the file moved aside
 * here and opens the same path again, which creates a new one.
 */
import {existsSync, renameSync, rmSync} from 'node:fs';
import {DatabaseSync, type StatementSync} from 'node:sqlite';
import {createSqliteStorage, type SqlConnection} from './sqlite';
import type {KorundStorage} from './types';

export function openNodeConnection(path: string): SqlConnection {
    const database = new DatabaseSync(path);
    const statements = new Map<string, StatementSync>();
    // The cache belongs to one connection, so a reopened file never gets statements of the closed
    // database.
    const prepare = (sql: string) => {
        let statement = statements.get(sql);
        if (!statement) {
            statement = database.prepare(sql);
            statements.set(sql, statement);
        }
        return statement;
    };
    return {
        // Being `async` turns what the driver throws into a rejection, which the storage's `catch`
        // calls rely on.
        async run(sql, ...parameters) {
            prepare(sql).run(...parameters);
        },
        async all(sql, ...parameters) {
            return prepare(sql).all(...parameters);
        },
        async close() {
            database.close();
        },
    };
}

/** Records in a SQLite file, for Node programs only: tests, measurements and tools. */
export function createNodeSqliteStorage(path: string, tableName?: string): KorundStorage {
    return createSqliteStorage({
        open: async () => openNodeConnection(path),
        async removeDamagedFile() {
            if (existsSync(path)) {
                // Replaces a file set aside earlier, so only the latest damaged one is kept.
                renameSync(path, `${path}.damaged`);
            }
            // Left beside a new file, the old one's log would be applied to it.
            rmSync(`${path}-wal`, {force: true});
            rmSync(`${path}-shm`, {force: true});
        },
        tableName,
    });
}
