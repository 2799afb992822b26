import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {mergeValues} from '@/korund/merge';
import type {KorundKey} from '@/korund/types';
import {hasAudience} from './audiences';
import type {Records} from './Records';

// Accounts and chats that become one are named in many records. They are found by how fields are called, so a new one needs nothing here.

type Kind = {
    /** The fields that hold an ID, or several. */
    named: RegExp;
    /** The fields whose own fields are IDs. */
    lists?: ReadonlySet<string>;
};

export const ACCOUNTS: Kind = {
    named: /accountIDs?$|^(issuedBy|managerID|ownerID|shareeID|whisperedTo)$/i,
    lists: new Set(['participants', 'privateNotes', 'users']),
};
export const CHATS: Kind = {named: /reportIDs?$/i};

type Move = Kind & {former: string; next: string};

/** What two accounts have had in one place. The person keeps the greater role, and both notes. */
function joinPlaces(theirs: unknown, own: unknown): unknown {
    if (!isRecord(theirs) || !isRecord(own)) {
        return own ?? theirs;
    }
    const {ADMIN} = CONST.REPORT.ROLE;
    return {
        ...Object(mergeValues(theirs, own)),
        ...(theirs.role === ADMIN && {role: ADMIN}),
        ...(theirs.note && own.note ? {note: `${own.note}<br />${theirs.note}`} : {}),
    };
}

function moveIn(value: unknown, field: string, move: Move): unknown {
    const {former, next, named, lists} = move;
    if (Array.isArray(value)) {
        const moved = value.map((part) => moveIn(part, field, move));
        return moved.some((part, index) => part !== value[index]) ? [...new Set(moved)] : value;
    }
    if (isRecord(value)) {
        const moved = Object.fromEntries(Object.entries(value).map(([name, part]) => [name, moveIn(part, name, move)]));
        if (lists?.has(field) && value[former]) {
            return {...moved, [former]: null, [next]: joinPlaces(moved[former], moved[next])};
        }
        return Object.keys(value).some((name) => moved[name] !== value[name]) ? moved : value;
    }
    if (!named.test(field) || (typeof value !== 'number' && typeof value !== 'string')) {
        return value;
    }
    const ids = String(value).split(',');
    if (!ids.includes(former)) {
        return value;
    }
    const moved = [...new Set(ids.map((id) => (id === former ? next : id)))].join(',');
    return typeof value === 'number' ? Number(moved) : moved;
}

/** Whatever names one ID names another from now on, in all records and messages, and on every device that has them. */
export function movePointers(records: Records, kind: Kind, formerID: number | string, nextID: number | string): void {
    const {store} = records;
    const former = String(formerID);
    const move = {...kind, former, next: String(nextID)};
    for (const saved of store.actions.listHolding(former)) {
        const moved = moveIn(saved.action, '', move);
        if (moved !== saved.action) {
            // As a whole: devices may not have loaded a message that is this old.
            records.mergeAction(saved, Object(moved));
        }
    }
    for (const {accountID, key, value} of store.listHolding(former)) {
        const moved = moveIn(value, key, move);
        if (moved === value) {
            continue;
        }
        // What has changed of a record goes back into it.
        const recordKey = key as KorundKey<unknown>;
        const change = isRecord(moved) ? Object.fromEntries(Object.entries(moved).filter(([name, part]) => part !== Reflect.get(value, name))) : moved;
        if (accountID) {
            records.mergeOwn(recordKey, change, accountID);
        } else if (hasAudience(key)) {
            records.merge(recordKey, change);
        } else {
            store.set(recordKey, mergeValues(value, change));
        }
    }
}
