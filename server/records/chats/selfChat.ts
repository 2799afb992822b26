import {buildSelfChat} from '../builders';
import type {Records} from '../Records';

/** The chat in which somebody's expenses without a report stand. Who was invited and has never signed in gets it when the first one comes. */
export function provideSelfChat(records: Records, accountID: number, now: string): string {
    const existing = records.store.findSelfChat(accountID);
    if (existing) {
        return existing;
    }
    const chat = buildSelfChat(now, accountID);
    records.createReport(chat);
    return chat.reportID;
}
