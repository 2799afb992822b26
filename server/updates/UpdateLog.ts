import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {type KorundUpdate, METHOD} from '@/korund/types';
import type {Database} from '../storage/Database';

export type NumberedUpdate = {lastUpdateID: number; previousUpdateID: number; korundData: KorundUpdate[]};

/** Who was away for longer gets everything anew. */
const KEPT_UPDATES = 2000;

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
            this.noteRemovals(accountID, key, value);
        }
        return {lastUpdateID, previousUpdateID, korundData};
    }

    /** The log is cut off at some point. What has gone must still be known then. */
    private noteRemovals(accountID: number, key: string, change: unknown): void {
        const noted = this.database.get<{entries: string | null}>('SELECT entries FROM removals WHERE accountID = ? AND key = ?', accountID, key);
        const gone = isRecord(change) ? noteGone(parseEntries(noted?.entries), change) : {};
        if (change === null || Object.keys(gone).length > 0) {
            const entries = change === null ? null : JSON.stringify(gone);
            this.database.run('INSERT OR REPLACE INTO removals (accountID, key, entries) VALUES (?, ?, ?)', accountID, key, entries);
        } else if (noted) {
            this.database.run('DELETE FROM removals WHERE accountID = ? AND key = ?', accountID, key);
        }
    }

    /** What somebody was told as an admin is not for them to read once they are none. Their devices that have missed some of it get everything anew. */
    forget(accountID: number): void {
        this.database.run('DELETE FROM updates WHERE accountID = ?', accountID);
        // A request that comes again counts as carried out, and is told no more than that.
        this.database.run('UPDATE answers SET answer = ? WHERE accountID = ?', JSON.stringify({jsonCode: CONST.JSON_CODE.SUCCESS}), accountID);
    }

    private readRemovedKeys(accountID: number): Set<string> {
        return new Set(this.database.all<{key: string}>('SELECT key FROM removals WHERE accountID = ? AND entries IS NULL', accountID).map(({key}) => key));
    }

    /** The records that were taken from somebody, and entries of others. A device that gets everything anew may still hold them. */
    readRemovals(accountID: number): KorundUpdate[] {
        const rows = this.database.all<{key: string; entries: string | null}>('SELECT key, entries FROM removals WHERE accountID = ?', accountID);
        return rows.map(({key, entries}) =>
            entries === null ? {korundMethod: METHOD.SET, key, value: null} : {korundMethod: METHOD.MERGE, key, value: parseEntries(entries)},
        );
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
        const korundData = this.leaveOutRemoved(
            accountID,
            rows.flatMap((row) => parseUpdates(row.korundData)),
        );
        return {lastUpdateID, previousUpdateID: after, korundData};
    }

    /** What was taken from somebody is no longer theirs to read, although they were told of it once. */
    leaveOutRemoved(accountID: number, updates: KorundUpdate[]): KorundUpdate[] {
        const removedKeys = this.readRemovedKeys(accountID);
        return updates.flatMap((update) => leaveOut(removedKeys, update));
    }
}

/** What an update says of single records. */
export const listRecords = ({korundMethod, key, value}: KorundUpdate): Array<[key: string, value: unknown]> =>
    korundMethod === METHOD.MERGE_COLLECTION ? Object.entries(value ?? {}) : [[key, value]];

/** Entries that were removed, at any depth, and nothing of what is there. */
type Gone = {[field: string]: Gone | null};

function parseEntries(text: string | null | undefined): Gone {
    // Written by `noteRemovals` above.
    return text ? (JSON.parse(text) as Gone) : {};
}

function noteGone(gone: Gone, change: Record<string, unknown>): Gone {
    const next = {...gone};
    for (const [field, value] of Object.entries(change)) {
        const inner = isRecord(value) ? noteGone(next[field] ?? {}, value) : {};
        if (value === null) {
            next[field] = null;
        } else if (Object.keys(inner).length > 0) {
            next[field] = inner;
        } else {
            delete next[field];
        }
    }
    return next;
}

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
