import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {type KorundUpdate, METHOD} from '@/korund/types';
import type {Database} from '../storage/Database';

export type NumberedUpdate = {lastUpdateID: number; previousUpdateID: number; korundData: KorundUpdate[]};

/** Who was away for longer gets everything anew. */
const KEPT_UPDATES = 2000;

/** Updates are counted from 1. Under this number lies what is left of those that were forgotten. */
const FORGOTTEN_ID = 0;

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
        this.database.run('DELETE FROM updates WHERE accountID = ? AND updateID <= ? AND updateID > ?', accountID, lastUpdateID - KEPT_UPDATES, FORGOTTEN_ID);
        for (const [key, value] of korundData.flatMap(listRecords)) {
            this.database.run(value === null ? NOTE_REMOVAL : FORGET_REMOVAL, accountID, key);
        }
        return {lastUpdateID, previousUpdateID, korundData};
    }

    /**
     * What somebody was told as an admin is not for them to read once they are none. Their devices that have missed some of it get everything anew, and
     * hear only which entries of their records have gone meanwhile.
     */
    forget(accountID: number): void {
        const updates = this.readGoneEntries(accountID);
        this.database.run('DELETE FROM updates WHERE accountID = ?', accountID);
        this.database.run('INSERT INTO updates (accountID, updateID, korundData) VALUES (?, ?, ?)', accountID, FORGOTTEN_ID, JSON.stringify(updates));
        // A request that comes again counts as carried out, and is told no more than that.
        this.database.run('UPDATE answers SET answer = ? WHERE accountID = ?', JSON.stringify({jsonCode: CONST.JSON_CODE.SUCCESS}), accountID);
    }

    private readGoneEntries(accountID: number): KorundUpdate[] {
        const rows = this.database.all<{korundData: string}>('SELECT korundData FROM updates WHERE accountID = ? ORDER BY updateID', accountID);
        const gone = new Map<string, Gone>();
        for (const [key, value] of rows.flatMap((row) => parseUpdates(row.korundData)).flatMap(listRecords)) {
            if (isRecord(value)) {
                gone.set(key, noteGone(gone.get(key) ?? {}, value));
            }
        }
        return [...gone].flatMap(([key, value]): KorundUpdate[] => (Object.keys(value).length > 0 ? [{korundMethod: METHOD.MERGE, key, value}] : []));
    }

    private readRemovedKeys(accountID: number): Set<string> {
        return new Set(this.database.all<{key: string}>('SELECT key FROM removals WHERE accountID = ?', accountID).map(({key}) => key));
    }

    /** The records that were taken from somebody, and entries of others. A device that gets everything anew may still hold them. */
    readRemovals(accountID: number): KorundUpdate[] {
        const removedKeys = this.readRemovedKeys(accountID);
        const hasForgotten = !!this.database.get('SELECT 1 FROM updates WHERE accountID = ? AND updateID = ?', accountID, FORGOTTEN_ID);
        return [
            ...[...removedKeys].map((key): KorundUpdate => ({korundMethod: METHOD.SET, key, value: null})),
            // Whoever has missed some of what was forgotten doesn't hear the updates since then either.
            ...(hasForgotten ? this.readGoneEntries(accountID).filter(({key}) => !removedKeys.has(key)) : []),
        ];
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
