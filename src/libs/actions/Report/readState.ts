import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {Log} from '@/libs/base/Log';
import {findNewestAction, getOneTransactionThreadReport, isDeletedAction, isWhisperAction, listActions} from '@/libs/model/ReportActionsUtils';
import {getReportLastVisibleActionCreated} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {isOffline} from '@/libs/network/NetworkStore';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {LocalNotification} from '@/libs/services/LocalNotification';
import {getServerTime, subtractMillisecondsFromDateTime} from '@/libs/text/DateUtils';
import type {ApiRequest, ConflictActionData, Maybe, ReportAction} from '@/types';
import {clearReportNotifications} from '../PushNotification/clearReportNotifications';
import {isAnonymousUser} from '../Session/sessionState';
import {mergeReportUpdate, withAllActionsOf} from './actionUpdates';
import {emitReportEvent} from './reportEvents';

/** Only the last reading is sent, and in the last place: in an earlier one, a "mark as unread" or a comment between the two would outlast it. */
function resolveReadingConflicts(waiting: readonly ApiRequest[], reportID: string): ConflictActionData {
    const indices = waiting.flatMap(({command, data}, index) => (command === WRITE_COMMANDS.READ_NEWEST_ACTION && data?.reportID === reportID ? [index] : []));
    return {conflictAction: indices.length ? {type: 'delete', indices, pushNewRequest: true} : {type: 'push'}};
}

/**
 * Now, but never before what stands in the chat: the clocks may differ by a moment. On one that is ahead, what others write next would count as read.
 * Without a connection it is no later than that: others may have written since.
 */
function getReadTime(reportID: string): string {
    const report = getReport(reportID);
    const newestTime = getReportLastVisibleActionCreated(report, getOneTransactionThreadReport(report));
    return [isOffline() ? (report?.lastReadTime ?? '') : getServerTime(), newestTime ?? '', report?.lastMentionedTime ?? ''].sort().at(-1) ?? '';
}

/** Marks a report as read up to now. */
export function readNewestAction(reportID: string | undefined, shouldEmitEvent = false): void {
    if (!reportID) {
        return;
    }
    const lastReadTime = getReadTime(reportID);
    const optimisticData = [mergeReportUpdate(reportID, {lastReadTime})];
    if (isAnonymousUser()) {
        // The server keeps nothing for a visitor.
        Korund.update(optimisticData);
    } else {
        write(
            WRITE_COMMANDS.READ_NEWEST_ACTION,
            {reportID, lastReadTime},
            {optimisticData},
            {checkAndFixConflictingRequest: (waiting) => resolveReadingConflicts(waiting, reportID)},
        );
    }
    const threadID = getOneTransactionThreadReport(getReport(reportID))?.reportID;
    for (const readID of threadID ? [reportID, threadID] : [reportID]) {
        LocalNotification.clearReportNotifications(readID);
        clearReportNotifications(readID);
    }
    if (shouldEmitEvent) {
        emitReportEvent('readNewestAction_', reportID, lastReadTime);
    }
}

function isNewsFromOthers(action: ReportAction): boolean {
    const isPrivate = isWhisperAction(action) && action.actionName !== CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_MENTION_WHISPER;
    return !isDeletedAction(action) && action.actorAccountID !== getCurrentUserAccountID() && !isPrivate;
}

function findUnreadTime(reportID: string): string {
    const report = getReport(reportID);
    return (
        findNewestAction(listActions(getAllReportActions(reportID)), isNewsFromOthers)?.created ||
        getReportLastVisibleActionCreated(report, getOneTransactionThreadReport(report)) ||
        getDBTime(0)
    );
}

/** Marks a report as unread from an action on. Without one, from the last thing that somebody else has said. */
export function markCommentAsUnread(reportID: string | undefined, reportAction?: Maybe<ReportAction>): void {
    if (!reportID) {
        Log.warn('7339cd6c-3263-4f89-98e5-730f0be15784 Invalid report passed to MarkCommentAsUnread. Not calling the API because it wil fail.');
        return;
    }
    const markFrom = (time: string) => {
        const lastReadTime = subtractMillisecondsFromDateTime(time, 1);
        write(
            WRITE_COMMANDS.MARK_AS_UNREAD,
            {reportID, lastReadTime, reportActionID: reportAction?.reportActionID},
            {optimisticData: [mergeReportUpdate(reportID, {lastReadTime})]},
        );
        emitReportEvent('unreadAction_', reportID, lastReadTime);
    };
    if (reportAction?.created) {
        markFrom(reportAction.created);
    } else {
        withAllActionsOf(reportID, () => markFrom(findUnreadTime(reportID)));
    }
}

/** Notes that a report is open now: the app returns to the one that was open last. */
export function updateLastVisitTime(reportID: string): void {
    Korund.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT_METADATA, reportID), {lastVisitTime: getDBTime()});
}
