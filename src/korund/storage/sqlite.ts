import {createPacer} from '../nextTask';
import type {KorundStorage} from './types';

/** One open SQLite database, whichever library opened it. */
export type SqlConnection = {
    run: (sql: string, ...parameters: string[]) => Promise<void>;
    all: (sql: string, ...parameters: string[]) => Promise<readonly Readonly<Record<string, unknown>>[]>;
    close: () => Promise<void>;
};

export type SqliteOptions = {
    open: () => Promise<SqlConnection>;
    /** Takes away a file that SQLite can't read. Called after its connection was closed. */
    removeDamagedFile: () => Promise<void>;
    tableName?: string;
};

/** How much goes to the database in one statement. Larger ones copy more text in one go than a frame has time for. */
const STATEMENT_CHARACTERS = 100_000;

const DAMAGE = /image is malformed|malformed database|not a database|SQLITE_CORRUPT|SQLITE_NOTADB/i;

function asSqlError(error: unknown): Error {
    return new Error(`[SqlExecutionError] ${error instanceof Error ? error.message : String(error)}`, {cause: error});
}

/** All changes or none of them; `null` removes a key. */
async function writeChanges(connection: SqlConnection, tableName: string, changes: ReadonlyMap<string, string | null>): Promise<void> {
    const pacer = createPacer();
    const removed: string[] = [];
    let written: Record<string, string> = {};
    let characters = 0;

    // One statement with many records costs a phone one crossing to native code in place of one per record.
    const writeRecords = async () => {
        await connection.run(
            `INSERT INTO ${tableName} (record_key, valueJSON) SELECT key, value FROM json_each(?) WHERE TRUE
             ON CONFLICT (record_key) DO UPDATE SET valueJSON = excluded.valueJSON`,
            JSON.stringify(written),
        );
        written = {};
        characters = 0;
        if (pacer.isDue()) {
            await pacer.pause();
        }
    };

    await connection.run('BEGIN IMMEDIATE');
    try {
        for (const [key, text] of changes) {
            if (text === null) {
                removed.push(key);
                continue;
            }
            written[key] = text;
            characters += text.length;
            if (characters > STATEMENT_CHARACTERS) {
                await writeRecords();
            }
        }
        if (Object.keys(written).length > 0) {
            await writeRecords();
        }
        if (removed.length > 0) {
            await connection.run(`DELETE FROM ${tableName} WHERE record_key IN (SELECT value FROM json_each(?))`, JSON.stringify(removed));
        }
        await connection.run('COMMIT');
    } catch (error) {
        // After some failures SQLite has rolled back by itself, and this fails too.
        await connection.run('ROLLBACK').catch(() => {});
        throw error;
    }
}

/** Keeps records in a table with the columns `record_key` and `valueJSON`. */
export function createSqliteStorage({open, removeDamagedFile, tableName = 'records'}: SqliteOptions): KorundStorage {
    if (!/^\w+$/.test(tableName)) {
        throw new Error(`"${tableName}" can't name a table. Use letters, digits and underscores.`);
    }
    let opening: Promise<SqlConnection> | undefined;
    let wasReplaced = false;

    async function prepare(): Promise<SqlConnection> {
        const connection = await open();
        try {
            // Readers don't wait for writers, and what was committed survives a power cut.
            await connection.all('PRAGMA busy_timeout = 5000');
            await connection.all('PRAGMA journal_mode = WAL');
            await connection.run('PRAGMA synchronous = FULL');
            await connection.run(`CREATE TABLE IF NOT EXISTS ${tableName} (record_key TEXT NOT NULL PRIMARY KEY, valueJSON TEXT NOT NULL)`);
            return connection;
        } catch (error) {
            await connection.close();
            throw error;
        }
    }

    /** Record by record, as far as a damaged file allows. A value that can't be read becomes an empty text, which the store reports as damaged. */
    async function rescueRecords(connection: SqlConnection): Promise<Map<string, string>> {
        const records = new Map<string, string>();
        for (const row of await connection.all(`SELECT record_key FROM ${tableName}`).catch(() => [])) {
            const key = String(row.record_key);
            const [found] = await connection.all(`SELECT valueJSON FROM ${tableName} WHERE record_key = ?`, key).catch(() => []);
            records.set(key, String(found?.valueJSON ?? ''));
        }
        return records;
    }

    /** A damaged file may refuse every write from now on. What can be read of it moves into a new one. */
    async function replaceFile(damaged: Promise<SqlConnection>): Promise<SqlConnection> {
        const old = await damaged.catch(() => undefined);
        const records = old ? await rescueRecords(old) : new Map<string, string>();
        await old?.close();
        await removeDamagedFile();
        wasReplaced = records.size === 0;
        const connection = await prepare();
        await writeChanges(connection, tableName, records);
        return connection;
    }

    /** Everybody who works on the file at the moment shares one connection, and one replacement when it turns out to be damaged. */
    async function use<Result>(work: (connection: SqlConnection) => Promise<Result>): Promise<Result> {
        const used = opening ?? keep(prepare());
        try {
            return await used.then(work).catch((error: unknown) => {
                if (opening && opening !== used) {
                    return opening.then(work);
                }
                return DAMAGE.test(String(error)) ? keep(replaceFile(used)).then(work) : Promise.reject(error);
            });
        } catch (error) {
            throw asSqlError(error);
        }
    }

    function keep(connection: Promise<SqlConnection>): Promise<SqlConnection> {
        opening = connection;
        connection.catch(() => {
            // The next use tries again: the disk may have been full or locked for a moment.
            opening = undefined;
        });
        return connection;
    }

    return {
        readAll(withoutValuesOf) {
            return use(async (connection) => {
                // Keys are compared as bytes, so all that start with "x_" lie between "x_" and "x_" with the highest character behind it.
                const isLeftOut = withoutValuesOf.map(() => '(record_key >= ? AND record_key < ?)').join(' OR ') || 'FALSE';
                const bounds = withoutValuesOf.flatMap((prefix) => [prefix, `${prefix}\u{10ffff}`]);
                const rows = await connection.all(
                    `SELECT record_key, CASE WHEN ${isLeftOut} THEN NULL ELSE valueJSON END AS valueJSON FROM ${tableName} ORDER BY rowid`,
                    ...bounds,
                );
                const keys: string[] = [];
                const values = new Map<string, string>();
                for (const row of rows) {
                    const key = String(row.record_key);
                    keys.push(key);
                    if (typeof row.valueJSON === 'string') {
                        values.set(key, row.valueJSON);
                    }
                }
                return {keys, values, wasReplaced};
            });
        },

        readMany(keys) {
            return use(async (connection) => {
                const rows = await connection.all(
                    `SELECT record_key, valueJSON FROM ${tableName} WHERE record_key IN (SELECT value FROM json_each(?))`,
                    JSON.stringify(keys),
                );
                return new Map(rows.map((row) => [String(row.record_key), String(row.valueJSON)]));
            });
        },

        write: (changes) => use((connection) => writeChanges(connection, tableName, changes)),

        async close() {
            const connection = await opening?.catch(() => undefined);
            opening = undefined;
            await connection?.close();
        },
    };
}
