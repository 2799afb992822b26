import {isRecord} from '@/common/isRecord';
import type {Maybe} from '@/types';

const REPORT_LINK = /^[^?#]*(?:^|\/)r\/(\d+)(?=[/?#]|$)/;

/** At most 53 bits, so that the ID is still exact where it is read as a number. Never 0, which stands for no report. */
export function generateReportID(): string {
    return String(Math.floor(Math.random() * 2 ** 21) * 2 ** 32 + Math.floor(Math.random() * (2 ** 32 - 1)) + 1);
}

/** The report that a path or a whole address leads to. */
export function getReportIDFromLink(link: Maybe<string>): string | undefined {
    return link ? REPORT_LINK.exec(link)?.[1] : undefined;
}

/** Whom and which room an entry about members is about. Nothing when there is no payload. */
export function isChangeLogObject(originalMessage: unknown): {targetAccountIDs?: number[]; roomName?: string} | undefined {
    if (!isRecord(originalMessage)) {
        return undefined;
    }
    const {targetAccountIDs, roomName} = originalMessage;
    return {
        targetAccountIDs: Array.isArray(targetAccountIDs) ? targetAccountIDs.map(Number) : undefined,
        roomName: typeof roomName === 'string' ? roomName : undefined,
    };
}
