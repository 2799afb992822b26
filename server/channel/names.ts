import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';

/** The private channel on which one person hears of changes. */
export function getUserChannelName(accountID: number): string {
    return `${CONST.PUSHER.PRIVATE_USER_CHANNEL_PREFIX}${accountID}${CONFIG.PUSHER.SUFFIX}`;
}

/** On which the members of a chat hear who is typing. */
export function getReportChannelName(reportID: string): string {
    return `${CONST.PUSHER.PRIVATE_REPORT_CHANNEL_PREFIX}${reportID}${CONFIG.PUSHER.SUFFIX}`;
}

export type ChannelSubject = {kind: 'user'; accountID: number} | {kind: 'report'; reportID: string};

/** Whose channel a name means, so that the server can decide who may listen. */
export function readChannelName(name: string): ChannelSubject | undefined {
    const {PRIVATE_USER_CHANNEL_PREFIX, PRIVATE_REPORT_CHANNEL_PREFIX} = CONST.PUSHER;
    const {SUFFIX} = CONFIG.PUSHER;
    const subject = SUFFIX && name.endsWith(SUFFIX) ? name.slice(0, -SUFFIX.length) : name;
    if (subject.startsWith(PRIVATE_USER_CHANNEL_PREFIX)) {
        return {kind: 'user', accountID: Number(subject.slice(PRIVATE_USER_CHANNEL_PREFIX.length))};
    }
    return subject.startsWith(PRIVATE_REPORT_CHANNEL_PREFIX) ? {kind: 'report', reportID: subject.slice(PRIVATE_REPORT_CHANNEL_PREFIX.length)} : undefined;
}
