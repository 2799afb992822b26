import {existsSync, mkdirSync, renameSync} from 'node:fs';
import {dirname} from 'node:path';
import {DatabaseSync, type SQLInputValue, type StatementSync} from 'node:sqlite';
import {SCHEMA, SCHEMA_VERSION} from './schema';

export const IN_MEMORY = ':memory:';

/** The rows of one table, each with its values in the order of the columns. */
export type TableCopy = {name: string; rows: SQLInputValue[][]};

/** The server's data file. Everything in it happens at once, on one thread, so a command is one transaction. */
export class Database {
    private connection: DatabaseSync;
    private readonly statements = new Map<string, StatementSync>();

    constructor(private readonly file: string) {
        this.connection = this.open();
    }

    run(sql: string, ...values: SQLInputValue[]): number {
        return Number(this.prepare(sql).run(...values).changes);
    }

    /** Adds a row and returns its number. */
    insert(sql: string, ...values: SQLInputValue[]): number {
        return Number(this.prepare(sql).run(...values).lastInsertRowid);
    }

    get<Row>(sql: string, ...values: SQLInputValue[]): Row | undefined {
        // The schema beside this file decides what a row holds, and the query which columns it has.
        return this.prepare(sql).get(...values) as Row | undefined;
    }

    all<Row>(sql: string, ...values: SQLInputValue[]): Row[] {
        // As in `get`.
        return this.prepare(sql).all(...values) as Row[];
    }

    /** All of the work is kept, or none of it. */
    transaction<Result>(work: () => Result): Result {
        if (this.connection.isTransaction) {
            return work();
        }
        this.connection.exec('BEGIN IMMEDIATE');
        try {
            const result = work();
            this.connection.exec('COMMIT');
            return result;
        } catch (error) {
            this.connection.exec('ROLLBACK');
            throw error;
        }
    }

    /** Empties every table, for the next state of a test or demo. */
    clear(): void {
        this.transaction(() => {
            for (const name of this.listTables()) {
                this.connection.exec(`DELETE FROM "${name}"`);
            }
        });
    }

    /** Everything that is in here, to begin with it again. */
    copy(): TableCopy[] {
        return this.listTables().map((name) => ({name, rows: this.all<Record<string, SQLInputValue>>(`SELECT * FROM "${name}"`).map(Object.values)}));
    }

    /** Takes what a copy has in place of all that is in here. */
    restore(tables: TableCopy[]): void {
        this.transaction(() => {
            this.clear();
            for (const {name, rows} of tables) {
                const places = rows[0]?.map(() => '?').join();
                for (const row of rows) {
                    this.run(`INSERT INTO "${name}" VALUES (${places})`, ...row);
                }
            }
        });
    }

    isEmpty(): boolean {
        return this.get('SELECT accountID FROM accounts LIMIT 1') === undefined;
    }

    close(): void {
        this.statements.clear();
        this.connection.close();
    }

    /** At the end stands the table of the last numbers, which every added row changes. */
    private listTables(): string[] {
        const tables = this.all<{name: string}>("SELECT name FROM sqlite_schema WHERE type = 'table' AND name NOT LIKE 'sqlite_%'");
        return [...tables.map(({name}) => name), 'sqlite_sequence'];
    }

    private prepare(sql: string): StatementSync {
        const known = this.statements.get(sql);
        if (known) {
            return known;
        }
        const statement = this.connection.prepare(sql);
        this.statements.set(sql, statement);
        return statement;
    }

    private open(): DatabaseSync {
        if (this.file !== IN_MEMORY) {
            mkdirSync(dirname(this.file), {recursive: true});
        }
        const connection = new DatabaseSync(this.file);
        connection.exec('PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL; PRAGMA busy_timeout = 2000');
        const version = Number(connection.prepare('PRAGMA user_version').get()?.user_version ?? 0);
        if (version === SCHEMA_VERSION) {
            return connection;
        }
        if (version !== 0) {
            connection.close();
            this.putAside(version);
            return this.open();
        }
        connection.exec(`BEGIN; ${SCHEMA} PRAGMA user_version = ${SCHEMA_VERSION}; COMMIT`);
        return connection;
    }

    /** Nobody's data is deleted: an older file keeps its content under another name. */
    private putAside(version: number): void {
        for (const ending of ['', '-wal', '-shm']) {
            if (existsSync(this.file + ending)) {
                renameSync(this.file + ending, `${this.file}.version${version}${ending}`);
            }
        }
    }
}
