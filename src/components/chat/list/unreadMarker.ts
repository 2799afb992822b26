import {CONST} from '@/CONST';
import {isActionableWhisper, isCreatedAction} from '@/libs/model/ReportActionsUtils';
import type {ReportAction} from '@/types';
import {isActionOf, shouldDisplayNewMarkerOnReportAction} from './shouldDisplayNewMarkerOnReportAction';

export type UnreadMarker = {
    /** The rows that it was worked out for, the newest first. */
    actions: readonly ReportAction[];
    /** What came later counts as unread. It stays when the chat is marked read, and so does the line. */
    time: string;
    /** The row that the line stands above. */
    reportActionID?: string;
    /** The end of the last absence of which messages have come. They may come one by one, and the first of them has the line. */
    toldUntil?: string;
};

export type Reader = {
    accountID: number;
    lastReadTime: string | undefined;
    /** The reader sees the end of the chat, and so what arrives there. */
    isWatching: boolean;
    /** When they opened the chat or got their connection back. They have watched nothing arrive that was written before. */
    awayUntil: string;
    /** Unread messages may lie before the oldest row. */
    hasOlderActions: boolean;
};

/** What the user has written stands at the end until it is sent. Then it may come to lie behind messages that were written meanwhile. */
export const isUnsent = ({pendingAction}: ReportAction): boolean => pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD;

export function countUnread(actions: readonly ReportAction[], time: string): number {
    const index = actions.findIndex((action) => action.created <= time || isCreatedAction(action));
    return index < 0 ? actions.length : index;
}

export const getNewestTime = (actions: readonly ReportAction[]): string => actions.find((action) => !isUnsent(action))?.created ?? '';

/** What was written without a connection says nothing about what comes with it. */
const isWrittenAway = (action: ReportAction, awayUntil: string): boolean => isUnsent(action) && action.created <= awayUntil;

const isToldOf = ({toldUntil = ''}: UnreadMarker, {awayUntil}: Reader): boolean => toldUntil >= awayUntil;

/** Somebody who had read everything and then misses a message gets the line above that one. What was written while they were away is missed too. */
function getTimeOfLine(before: UnreadMarker, actions: readonly ReportAction[], reader: Reader): string {
    const {accountID, lastReadTime = '', isWatching, awayUntil} = reader;
    const isTold = isToldOf(before, reader);
    const hasWrittenAway = !isTold && before.actions.some((action) => isWrittenAway(action, awayUntil));
    const readUntil = hasWrittenAway ? getNewestTime(before.actions) : lastReadTime;
    if (readUntil <= before.time || countUnread(before.actions, lastReadTime) > 0) {
        return before.time;
    }
    const isMissed = (action: ReportAction) => !isActionOf(accountID, action) && (!isWatching || (!isTold && action.created <= awayUntil));
    return actions.slice(0, countUnread(actions, readUntil)).some(isMissed) ? readUntil : before.time;
}

function getToldUntil(before: UnreadMarker, actions: readonly ReportAction[], reader: Reader): string | undefined {
    const arrived = actions.slice(0, countUnread(actions, getNewestTime(before.actions)));
    const hasMissed = arrived.some((action) => !isActionOf(reader.accountID, action) && action.created <= reader.awayUntil);
    return hasMissed || isToldOf(before, reader) ? reader.awayUntil : before.toldUntil;
}

/** Where the unread line stands once the rows have changed. */
export function moveUnreadMarker(before: UnreadMarker, actions: readonly ReportAction[], reader: Reader): UnreadMarker {
    let time = getTimeOfLine(before, actions, reader);
    const toldUntil = getToldUntil(before, actions, reader);
    const unreadCount = countUnread(actions, time);
    if (unreadCount === actions.length && reader.hasOlderActions) {
        return {actions, time, toldUntil};
    }
    const knownActions = before.actions.slice(0, countUnread(before.actions, time)).filter((action) => !isUnsent(action));
    const known = Object.fromEntries(knownActions.map((action) => [action.reportActionID, action]));
    for (let index = unreadCount - 1, message = actions[index]; message; message = actions[--index]) {
        const hasLine = shouldDisplayNewMarkerOnReportAction({
            message,
            nextMessage: index === unreadCount - 1 && !isCreatedAction(actions[index + 1]) ? actions[index + 1] : undefined,
            isEarliestReceivedOfflineMessage: message.created <= reader.awayUntil && !isActionOf(reader.accountID, message) && !isActionableWhisper(message),
            unreadMarkerTime: index === unreadCount - 1 ? time : before.time,
            accountID: reader.accountID,
            prevSortedVisibleReportActionsObjects: known,
            prevUnreadMarkerReportActionID: known[message.reportActionID] && before.reportActionID,
            scrollingVerticalOffset: reader.isWatching ? 0 : CONST.REPORT.ACTIONS.ACTION_VISIBLE_THRESHOLD,
        });
        if (hasLine) {
            return {actions, time, toldUntil, reportActionID: message.reportActionID};
        }
        // What has got no line now must get none later.
        time = isWrittenAway(message, reader.awayUntil) ? time : message.created;
    }
    return {actions, time, toldUntil};
}
