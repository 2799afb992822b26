import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {
    type Ancestor,
    buildOptimisticAddCommentReportAction,
    formatReportLastMessageText,
    getDefaultNotificationPreferenceForReport,
    isHiddenForCurrentUser,
} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import {playSound, SOUNDS} from '@/libs/services/Sound';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {FileObject, Timezone} from '@/types';
import {countReply, mergeActionUpdate, mergeReportUpdate} from './actionUpdates';
import {notifyNewAction} from './reportEvents';

const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

let lastCommentTime = 0;

/** Comments of one millisecond would stand in the order of their random IDs. */
function getCreatedOffset(): number {
    const now = Date.now();
    lastCommentTime = Math.abs(now - lastCommentTime) < 1000 ? Math.max(now, lastCommentTime + 1) : now;
    return lastCommentTime - now;
}

/** Adds one comment of a text, a file or both. A refused one stays in the chat with its error, so that nothing typed is lost. */
function addActions(
    givenReportID: string,
    notifyReportID: string | undefined,
    ancestors: readonly Ancestor[],
    timezone: Timezone,
    text: string,
    file?: FileObject,
): void {
    if (!text.trim() && !file) {
        return;
    }
    // The screen shows a chat a moment longer than it takes to learn that there was one already.
    const reportID = getReport(givenReportID)?.preexistingReportID ?? givenReportID;
    const report = getReport(reportID);
    const accountID = getCurrentUserAccountID();
    const {commentText, reportAction} = buildOptimisticAddCommentReportAction(text, file, accountID, getCreatedOffset(), undefined, reportID);
    const {reportActionID, created, message} = reportAction;

    const effects = [
        mergeReportUpdate(reportID, {
            lastMessageText: formatReportLastMessageText(message[0]?.text),
            lastVisibleActionCreated: created,
            lastActorAccountID: accountID,
            lastReadTime: created,
            // Whoever writes in a chat takes part in it.
            ...(report &&
                isHiddenForCurrentUser(report) && {participants: {[accountID]: {notificationPreference: getDefaultNotificationPreferenceForReport(report)}}}),
        }),
        ...countReply(ancestors, created, ADD),
    ];
    const errors = getMicroSecondKorundErrorWithTranslationKey('report.genericAddCommentFailureMessage');
    write(
        WRITE_COMMANDS.ADD_COMMENT,
        {reportID, reportActionID, reportComment: commentText || undefined, file, timezone: JSON.stringify(timezone), clientCreatedTime: created},
        {
            optimisticData: [mergeActionUpdate(reportID, reportActionID, reportAction), ...effects],
            successData: [mergeActionUpdate(reportID, reportActionID, {pendingAction: null, isOptimisticAction: null})],
            failureData: [...buildFailureUpdates(effects), mergeActionUpdate(reportID, reportActionID, {pendingAction: ADD, errors})],
        },
    );
    notifyNewAction(notifyReportID ?? givenReportID, accountID, reportAction);
}

/** @param notifyReportID the report on the screen: an expense report shows the comments of its only expense */
export function addComment(
    reportID: string | undefined,
    notifyReportID: string | undefined,
    ancestors: readonly Ancestor[],
    text: string,
    timezone: Timezone = CONST.DEFAULT_TIME_ZONE,
): void {
    if (reportID) {
        addActions(reportID, notifyReportID, ancestors, timezone, text);
    }
}

/** Each file becomes a comment of its own, and the text goes with the first. */
export function addAttachmentWithComment(
    reportID: string | undefined,
    notifyReportID: string | undefined,
    ancestors: readonly Ancestor[],
    attachments: FileObject | FileObject[],
    text = '',
    timezone: Timezone = CONST.DEFAULT_TIME_ZONE,
    shouldPlaySound = false,
): void {
    if (!reportID) {
        return;
    }
    const [first, ...others] = Array.isArray(attachments) ? attachments : [attachments];
    addActions(reportID, notifyReportID, ancestors, timezone, text, first);
    for (const file of others) {
        addActions(reportID, notifyReportID, ancestors, timezone, '', file);
    }
    if (shouldPlaySound) {
        playSound(SOUNDS.DONE);
    }
}
