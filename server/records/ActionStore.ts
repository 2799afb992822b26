/*
 * Keeps report actions in a database table, each as JSON beside the few columns that queries
 * filter and sort by. `set` writes a row, and the readers turn the JSON back into actions through
 * `parse`. Pages are ordered by `created` and then by `actionID`, so actions of the same moment
 * still have a fixed order. `readPage` asks for one row more than it hands out on each side it
 * reads, which tells whether anything lies beyond.
 */
import type {ReportAction} from '@/types';
import type {Database} from '../storage/Database';

export type SavedAction = {reportID: string; action: ReportAction};

export type ActionPage = {
    /** Newest first. */
    actions: ReportAction[];
    hasOlderActions: boolean;
    hasNewerActions: boolean;
};

type ValueRow = {value: string};

/** The messages and events of all reports. There can be many thousands, so they are read in pages. */
export class ActionStore {
    constructor(private readonly database: Database) {}

    get(actionID: string): SavedAction | undefined {
        const row = this.database.get<ValueRow & {reportID: string}>('SELECT reportID, value FROM actions WHERE actionID = ?', actionID);
        return row && {reportID: row.reportID, action: parse(row)};
    }

    /**
     * The names travel as one JSON array that `json_each` unfolds, so the SQL is the same for any
     * number of them. Without names nothing matches. The rows come in no promised order.
     */
    listNamed(reportID: string, ...actionNames: ReportAction['actionName'][]): ReportAction[] {
        return this.readRows(
            "SELECT value FROM actions WHERE reportID = ? AND json_extract(value, '$.actionName') IN (SELECT names.value FROM json_each(?) names)",
            reportID,
            JSON.stringify(actionNames),
        );
    }

    /** Actions in which a text stands anywhere. It is given in lower case. */
    listHolding(text: string): SavedAction[] {
        // `instr` takes the text literally, so "%" and "_" are no wildcards as they would be with
        // LIKE. It looks through the whole JSON, field names included.
        return this.database
            .all<{reportID: string; value: string}>('SELECT reportID, value FROM actions WHERE instr(lower(value), ?) > 0', text)
            .map((row) => ({reportID: row.reportID, action: parse(row)}));
    }

    /**
     * `created` and the IDs are copied out of the action into columns. A changed action has to be
     * written through here, or the columns and the JSON drift apart.
     */
    set(reportID: string, action: ReportAction): void {
        this.database.run(
            'INSERT OR REPLACE INTO actions (actionID, reportID, created, value) VALUES (?, ?, ?, ?)',
            action.reportActionID,
            reportID,
            action.created,
            JSON.stringify(action),
        );
    }

    remove(actionID: string): void {
        this.database.run('DELETE FROM actions WHERE actionID = ?', actionID);
    }

    /** The newest actions, or with a cursor the actions on one or both sides of it. The cursor's own action is part of the page, so that pages join. */
    readPage(reportID: string, size: number, cursorID?: string, direction: 'older' | 'newer' | 'both' = 'both'): ActionPage {
        // The cursor has to lie in this very report. An unknown ID, or one from another report, is
        // treated like none and gives the newest page.
        const cursor = cursorID
            ? this.database.get<{created: string; actionID: string}>(
                  'SELECT created, actionID FROM actions WHERE actionID = ? AND reportID = ?',
                  cursorID,
                  reportID,
              )
            : undefined;
        if (!cursor) {
            // For a size of 50 this asks for 51 rows: the last is never handed out and only shows
            // that there are older ones.
            const newest = this.readRows(`SELECT value FROM actions WHERE reportID = ? ORDER BY created DESC, actionID DESC LIMIT ?`, reportID, size + 1);
            return {actions: newest.slice(0, size), hasOlderActions: newest.length > size, hasNewerActions: false};
        }
        // With 'both' and a size of 50, each side gets 25, and the cursor's own action counts
        // among the older ones.
        const sideSize = direction === 'both' ? Math.floor(size / 2) : size;
        const {created, actionID} = cursor;
        // The pair is compared as a whole, so `actionID` decides between equal times. `<=` brings
        // in the cursor's own action.
        const older = this.readRows(
            'SELECT value FROM actions WHERE reportID = ? AND (created, actionID) <= (?, ?) ORDER BY created DESC, actionID DESC LIMIT ?',
            reportID,
            created,
            actionID,
            (direction === 'newer' ? 1 : sideSize) + 1,
        );
        // Sorted oldest first, so that the limit keeps the actions next to the cursor and not the
        // newest of the report. They are reversed below to fit the page's order.
        const newer = this.readRows(
            'SELECT value FROM actions WHERE reportID = ? AND (created, actionID) > (?, ?) ORDER BY created, actionID LIMIT ?',
            reportID,
            created,
            actionID,
            (direction === 'older' ? 0 : sideSize) + 1,
        );
        // These sizes have to match the limits above, which are each one higher. Going 'newer',
        // the older side is just the cursor's action; going 'older', the newer side is empty and
        // its single row serves only for `hasNewerActions`.
        const olderSize = direction === 'newer' ? 1 : sideSize;
        const newerSize = direction === 'older' ? 0 : sideSize;
        return {
            actions: [...newer.slice(0, newerSize).reverse(), ...older.slice(0, olderSize)],
            hasOlderActions: older.length > olderSize,
            hasNewerActions: newer.length > newerSize,
        };
    }

    /**
     * An action at exactly `time` isn't counted. Times are compared as stored, so `time` has to be
     * in the same format as `created`.
     */
    countSince(reportID: string, time: string): number {
        return this.database.get<{count: number}>('SELECT COUNT(*) AS count FROM actions WHERE reportID = ? AND created > ?', reportID, time)?.count ?? 0;
    }

    /**
     * The SQL has to select a column called `value`, as `parse` reads nothing else.
     */
    private readRows(sql: string, ...values: (string | number)[]): ReportAction[] {
        return this.database.all<ValueRow>(sql, ...values).map(parse);
    }
}

function parse({value}: ValueRow): ReportAction {
    // Written by `set` above.
    return JSON.parse(value) as ReportAction;
}
