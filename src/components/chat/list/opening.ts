import {CONST} from '@/CONST';
import type {ReportAction} from '@/types';
import type {ReadingPlace} from './readingPlaces';
import {countUnread} from './unreadMarker';

/** Of what was read, so much stands above the unread line. */
export const READ_CONTEXT_HEIGHT = 100;

export type Opening = {
    at: 'link' | 'place' | 'unread' | 'start' | 'end';
    /** The row that is opened at. */
    reportActionID?: string;
    /** How far below the upper edge of the list it stands, for a reader who comes back. */
    top?: number;
    /** The server has not told the right place in time, or there is no connection. */
    isProvisional?: boolean;
};

export type OpeningQuestion = {
    /** The newest first. */
    actions: readonly ReportAction[];
    linkedID: string | undefined;
    /** Where the reader was when they went on to other pages. */
    place?: ReadingPlace;
    /** Nothing for a chat that was never read, or one that is to open at its end. */
    readUntil: string | undefined;
    /** Of the chat's last message, which need not be on the device. */
    newestTime: string | undefined;
    hasOlderActions: boolean;
    hasNewerActions: boolean;
    hasPages: boolean;
    /** The server's answer to the opening is on its way. */
    isLoading: boolean;
    canWait: boolean;
    /** What the report is about stands in its first row, and matters more than what was said last. */
    prefersStart?: boolean;
};

/** Where a chat opens: where the reader was, at the linked message, else at the first unread one, else at its end. Or why that can't be told yet. */
export function findOpening(question: OpeningQuestion): Opening | 'wait' | 'needsOlder' | 'linkIsMissing' {
    const {actions, linkedID, readUntil, newestTime = '', hasOlderActions, hasNewerActions, hasPages, isLoading, canWait} = question;
    const isAnswerAwaited = isLoading && canWait;
    if (question.place && actions.some(({reportActionID}) => reportActionID === question.place?.reportActionID)) {
        return {at: 'place', ...question.place};
    }
    if (linkedID) {
        if (!actions.some(({reportActionID}) => reportActionID === linkedID)) {
            return isLoading ? 'wait' : 'linkIsMissing';
        }
        const hasSurroundings = hasPages && actions.length > 1;
        return isAnswerAwaited && !hasSurroundings ? 'wait' : {at: 'link', reportActionID: linkedID};
    }
    const [newest] = actions;
    if (!newest) {
        return isLoading ? 'wait' : {at: 'end'};
    }
    const oldest = actions.at(-1);
    if (question.prefersStart && oldest?.actionName === CONST.REPORT.ACTIONS.TYPE.CREATED) {
        return {at: 'start', reportActionID: oldest.reportActionID};
    }
    if (question.prefersStart && isAnswerAwaited) {
        return 'wait';
    }
    const unreadCount = readUntil ? countUnread(actions, readUntil) : 0;
    const firstUnread = actions[unreadCount - 1];
    if (!firstUnread) {
        const isUnreadMissing = !!readUntil && newestTime > readUntil && newestTime > newest.created;
        return isAnswerAwaited && (hasNewerActions || isUnreadMissing) ? 'wait' : {at: 'end'};
    }
    // Without pages the device has only some of the messages, and others come in between.
    const isFirstUnknown = hasPages ? unreadCount === actions.length && hasOlderActions : isLoading;
    if (isFirstUnknown && canWait) {
        return isLoading ? 'wait' : 'needsOlder';
    }
    return {at: 'unread', reportActionID: firstUnread.reportActionID};
}

/** The opening as the list takes it: counted from the oldest row. */
export function getInitialScroll({at, reportActionID, top}: Opening, oldestFirst: readonly ReportAction[]) {
    if (at === 'start') {
        return {};
    }
    const index = oldestFirst.findIndex((action) => action.reportActionID === reportActionID);
    if (index < 0) {
        return {initialScrollAtEnd: true};
    }
    if (at === 'place') {
        return {initialScrollIndex: {index, viewOffset: top}};
    }
    return {initialScrollIndex: at === 'link' ? {index, viewPosition: 0.5, viewPositionFallback: 'start' as const} : {index, viewOffset: READ_CONTEXT_HEIGHT}};
}
