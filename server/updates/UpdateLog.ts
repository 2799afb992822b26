import {type KorundUpdate, METHOD} from '@/korund/types';
import type {Database} from '../storage/Database';

export type NumberedUpdate = {lastUpdateID: number; previousUpdateID: number; korundData: KorundUpdate[]};

/** Who was away for longer gets everything anew. */
const KEPT_UPDATES = 2000;

const NOTE_REMOVAL = 'INSERT OR IGNORE INTO removals (accountID, key) VALUES (?, ?)';
const FORGET_REMOVAL = 'DELETE FROM removals WHERE accountID = ? AND key = ?';

/** What each person was told, numbered without a gap. */
export class UpdateLog {
    constructor(private readonly database: Database) {}

    lastID(accountID: number): number {
        return this.database.get<{lastUpdateID: number}>('SELECT lastUpdateID FROM accounts WHERE accountID = ?', accountID)?.lastUpdateID ?? 0;
    }

    add(accountID: number, korundData: KorundUpdate[]): NumberedUpdate {
        const previousUpdateID = this.lastID(accountID);
        const lastUpdateID = previousUpdateID + 1;
        this.database.run('UPDATE accounts SET lastUpdateID = ? WHERE accountID = ?', lastUpdateID, accountID);
        this.database.run('INSERT INTO updates (accountID, updateID, korundData) VALUES (?, ?, ?)', accountID, lastUpdateID, JSON.stringify(korundData));
        this.database.run('DELETE FROM updates WHERE accountID = ? AND updateID <= ?', accountID, lastUpdateID - KEPT_UPDATES);
        for (const [key, value] of korundData.flatMap(listRecords)) {
            this.database.run(value === null ? NOTE_REMOVAL : FORGET_REMOVAL, accountID, key);
        }
        return {lastUpdateID, previousUpdateID, korundData};
    }

    /** What somebody was told as an admin is not for them to read once they are none. Their devices that have missed some of it get everything anew. */
    forget(accountID: number): void {
        this.database.run('DELETE FROM updates WHERE accountID = ?', accountID);
    }

    /** The records that were taken from somebody. A device that gets everything anew may still hold them. */
    readRemovals(accountID: number): KorundUpdate[] {
        const rows = this.database.all<{key: string}>('SELECT key FROM removals WHERE accountID = ?', accountID);
        return rows.map(({key}) => ({korundMethod: METHOD.SET, key, value: null}));
    }

    /** Changes after one update up to another, in order. Nothing when the log does not know the first. */
    read(accountID: number, after: number, upTo: number = this.lastID(accountID)): NumberedUpdate | undefined {
        const lastUpdateID = Math.min(upTo, this.lastID(accountID));
        const rows = this.database.all<{korundData: string}>(
            'SELECT korundData FROM updates WHERE accountID = ? AND updateID > ? AND updateID <= ? ORDER BY updateID',
            accountID,
            after,
            lastUpdateID,
        );
        // A number from the future is left from other data, such as those of a demo before it was filled anew.
        if (after > lastUpdateID || rows.length < lastUpdateID - after) {
            return undefined;
        }
        const removedKeys = new Set(this.readRemovals(accountID).map(({key}) => key));
        const korundData = rows.flatMap((row) => parseUpdates(row.korundData)).flatMap((update) => leaveOut(removedKeys, update));
        return {lastUpdateID, previousUpdateID: after, korundData};
    }
}

const listRecords = ({korundMethod, key, value}: KorundUpdate): Array<[key: string, value: unknown]> =>
    korundMethod === METHOD.MERGE_COLLECTION ? Object.entries(value ?? {}) : [[key, value]];

/** What was taken from somebody is no longer theirs to read, although they were told of it once. */
function leaveOut(removedKeys: ReadonlySet<string>, update: KorundUpdate): KorundUpdate[] {
    if (update.value === null || removedKeys.size === 0) {
        return [update];
    }
    if (update.korundMethod === METHOD.MERGE_COLLECTION) {
        return [{...update, value: Object.fromEntries(Object.entries(update.value ?? {}).filter(([key]) => !removedKeys.has(key)))}];
    }
    return removedKeys.has(update.key) ? [] : [update];
}

function parseUpdates(text: string): KorundUpdate[] {
    // Written by `add` above.
    return JSON.parse(text) as KorundUpdate[];
}
