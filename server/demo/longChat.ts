import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {buildChat, buildComment} from '../records/builders';
import type {Records} from '../records/Records';
import {writeConversation} from './conversation';

export const LONG_CHAT_ID = '7000000000000001';
export const LONG_CHAT_NAME = 'Long chat';

const MINUTE_MS = 60_000;

/** The ID of a message in the long chat. The oldest has the number 1. */
export function getLongChatActionID(number: number): string {
    return `71${String(number).padStart(14, '0')}`;
}

/** A group of two, read to its end, in which each message begins with its number. Some follow each other closely, so that they are drawn together. */
export function addLongChat(records: Records, accountIDs: [number, number], now: number, count = 10_000): void {
    const lines = writeConversation();
    const timeOf = (number: number) => getDBTime(now - (count + 1 - number) * 4 * MINUTE_MS);
    const messages = Array.from({length: count}, (_, index) => {
        const {isFirst = true, html = ''} = lines[index % lines.length] ?? {};
        const text = `${index + 1}. ${html}`;
        return buildComment(timeOf(index + 1), accountIDs[isFirst ? 0 : 1], text, text.replace(/<[^>]*>/g, ''), getLongChatActionID(index + 1));
    });
    const fields = {reportID: LONG_CHAT_ID, chatType: CONST.REPORT.CHAT_TYPE.GROUP, reportName: LONG_CHAT_NAME, ownerAccountID: accountIDs[0]};
    records.createReport(buildChat(timeOf(0), accountIDs, fields), messages);
    for (const accountID of accountIDs) {
        records.mergeOwn(memberKey(KORUNDKEYS.COLLECTION.REPORT, LONG_CHAT_ID), {lastReadTime: getDBTime(now)}, accountID);
    }
}
