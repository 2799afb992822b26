import {Str} from '@/common/Str';
import type {KorundKey} from '@/korund/types';
import type {Report} from '@/types';
import type {RecordStore} from '../RecordStore';
import type {Records} from '../Records';

// People change their address, and rooms their name. So a mention is kept with the ID of whom or what it means, and the name that was typed stays inside
// for readers who know neither.

const MENTION = /<mention-(user|report)(?: (?:accountID|reportID)="([^"]*)")?>([^<]*)<\/mention-\1>/g;

type Kind = 'report' | 'user';

/** Lays a function over all texts in a value. What has none to change stays the same object. */
export function mapTexts<Value>(value: Value, change: (text: string) => string): Value {
    if (typeof value === 'string') {
        // A text becomes a text.
        return change(value) as Value;
    }
    if (typeof value !== 'object' || value === null) {
        return value;
    }
    const entries = Object.entries(value).map(([name, part]) => [name, part, mapTexts(part, change)] as const);
    if (entries.every(([, part, next]) => part === next)) {
        return value;
    }
    const next = entries.map(([name, , part]) => [name, part] as const);
    return (Array.isArray(value) ? next.map(([, part]) => part) : Object.fromEntries(next)) as Value;
}

const write = (kind: Kind, id: string | number, name: string) =>
    `<mention-${kind} ${kind === 'user' ? 'accountID' : 'reportID'}="${id}">${name}</mention-${kind}>`;

/** Whom the mentions of a record have meant until now, by what stands in them. */
function readEarlier(former: unknown): Map<string, string> {
    const earlier = new Map<string, string>();
    mapTexts(former, (text) => {
        for (const [, kind, id, name] of text.matchAll(MENTION)) {
            if (id && name) {
                earlier.set(`${kind}${name}`, id);
            }
        }
        return text;
    });
    return earlier;
}

export type Writer = {
    store: RecordStore;
    accountID: number;
    canRead: (reportID: string) => boolean;
};

/**
 * Gives the mentions in what somebody writes their IDs. One that an edit has left alone goes on meaning the same, also when the name is another's by now.
 *
 * @param former the record before
 * @param findWorkspace gives the ID of the workspace whose rooms are meant
 */
export function keepMentions<Value>({store, accountID, canRead}: Writer, value: Value, former: unknown, findWorkspace: () => string | undefined): Value {
    let earlier: Map<string, string> | undefined;
    // One message can name thousands of rooms.
    let rooms: Report[] | undefined;
    const findRoom = (name: string) => {
        const policyID = rooms ? undefined : findWorkspace();
        rooms ??= policyID ? store.listReportsOfPolicy(policyID) : [];
        return rooms.find(({reportID, reportName}) => reportName === name && canRead(reportID))?.reportID;
    };
    const findName = (kind: Kind, id: string) => {
        if (kind === 'user') {
            return store.isAcquaintance(accountID, Number(id)) ? `@${store.getDetails(Number(id)).login}` : '';
        }
        return canRead(id) ? (store.getReport(id)?.reportName ?? '') : '';
    };
    return mapTexts(value, (text) =>
        text.includes('<mention-')
            ? text.replace(MENTION, (mention: string, kind: Kind, id: string | undefined, name: string) => {
                  if (id) {
                      return name ? mention : write(kind, id, Str.htmlEncode(findName(kind, id)));
                  }
                  earlier ??= readEarlier(former);
                  const written = Str.htmlDecode(name);
                  const found = earlier.get(kind + name) ?? (kind === 'user' ? store.accounts.findByLogin(written.slice(1))?.accountID : findRoom(written));
                  return found ? write(kind, found, name) : mention;
              })
            : text,
    );
}

/** Writes all messages, descriptions and notes again in which a piece of HTML stands. */
function writeAgain(records: Records, sought: string, change: (text: string) => string = (text) => text): void {
    const {store} = records;
    const stored = JSON.stringify(sought).slice(1, -1).toLowerCase();
    const pick = (record: object) =>
        mapTexts(Object.fromEntries(Object.entries(record).filter(([, part]) => JSON.stringify(part)?.toLowerCase().includes(stored))), change);
    for (const saved of store.actions.listHolding(stored)) {
        // As a whole: devices may not have loaded a message that is this old.
        records.mergeAction(saved, mapTexts(saved.action, change));
    }
    for (const {accountID, key, value} of store.listHolding(stored)) {
        // Its own fields go back into it.
        const recordKey = key as KorundKey<object>;
        if (accountID) {
            records.mergeOwn(recordKey, pick(value), accountID);
        } else {
            records.merge(recordKey, pick(value));
        }
    }
}

/**
 * What was written before mentions had IDs names people and rooms by what they were called then. Called just before somebody or a room gets another name,
 * while the old one can still be looked up.
 *
 * @param name as it is written, with its "@" or "#"
 */
export function pinOldMentions(records: Records, kind: Kind, name: string): void {
    // Whatever is written gets its IDs.
    writeAgain(records, `<mention-${kind}>${Str.htmlEncode(name)}</mention-${kind}>`);
}

/** Two accounts have become one. */
export function moveMentions(records: Records, formerID: number, accountID: number): void {
    const former = `<mention-user accountID="${formerID}"`;
    writeAgain(records, former, (text) => text.replaceAll(former, `<mention-user accountID="${accountID}"`));
}
