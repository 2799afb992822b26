/*
 * Decides whether the user is told of an action, and shows the notification when nothing speaks
 * against it. A chain of checks yields the first reason for silence as text, or undefined;
 * `shouldShowReportActionNotification` logs that reason and turns it into a boolean.
 * `showReportActionNotification` asks it first, then picks the kind of notification and announces
 * the action through `notifyNewAction`. No state is kept here: reports, focus and the topmost
 * report are read afresh on each call.
 */
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {
    getMovedReportID,
    getOneTransactionThreadReportID,
    isDeletedAction,
    isWhisperActionTargetedToOthers,
    wasActionTakenByCurrentUser,
} from '@/libs/model/ReportActionsUtils';
import {getReportNotificationPreference} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {isClientTheLeader} from '@/libs/network/ActiveClientManager';
import {getAllReportActions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import {LocalNotification, navigateFromNotification} from '@/libs/services/LocalNotification';
import {Visibility} from '@/platform/visibility';
import type {Maybe, ReportAction} from '@/types';
import {close} from '../Modal';
import {notifyNewAction} from './reportEvents';

function findReasonOnScreen(reportID: string): string | undefined {
    // A hidden or unfocused window counts as showing no report. The ID is then undefined, which no
    // `reportID` equals, so a chat left open in the background can still notify.
    const topmostID = Visibility.isVisible() && Visibility.hasFocus() ? Navigation.getTopmostReportId() : undefined;
    if (reportID === topmostID) {
        return 'No notification because it was a comment for the current report';
    }
    const topmost = getReport(topmostID);
    // A report with a single expense shows that expense's thread as part of itself, so news in the
    // thread is on screen although the IDs differ.
    return topmost && reportID === getOneTransactionThreadReportID(topmost, getReport(topmost.chatReportID), getAllReportActions(topmostID))
        ? 'No notification because the report is a transaction thread associated with the current one-transaction report'
        : undefined;
}

/**
 * The first check that matches wins, so the order decides which reason is logged, not whether the
 * user is told. Undefined means that nothing stands against a notification.
 */
function findReasonForSilence(reportID: string, action: Maybe<ReportAction>): string | undefined {
    const report = getReport(reportID);
    const preference = getReportNotificationPreference(report);
    if (isDeletedAction(action)) {
        return 'Skipping notification because the action was deleted';
    }
    if (!isClientTheLeader()) {
        return 'Skipping notification because this client is not the leader';
    }
    // Any preference but ALWAYS is silent here, and the log names the one that was found.
    if (preference !== CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS) {
        return `No notification because user preference is to be notified: ${preference}`;
    }
    if (wasActionTakenByCurrentUser(action)) {
        return 'No notification because comment is from the currently logged in user';
    }
    const reasonOnScreen = findReasonOnScreen(reportID);
    if (reasonOnScreen) {
        return reasonOnScreen;
    }
    if (!report || report.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE) {
        return 'No notification because the report does not exist or is pending deleted';
    }
    // An action created exactly at `lastReadTime` counts as read. Without an action, or in a
    // report with no `lastReadTime`, this check is passed over.
    if (action && report.lastReadTime && report.lastReadTime >= action.created) {
        return 'No notification because the comment was already read';
    }
    return isWhisperActionTargetedToOthers(action) ? 'No notification because the action is whispered to someone else' : undefined;
}

/** Whether the user should be told of an action while the app is open. */
export function shouldShowReportActionNotification(reportID: string, action?: Maybe<ReportAction>, isFromPushNotification = false): boolean {
    const reason = findReasonForSilence(reportID, action);
    if (reason) {
        // The log goes to the server: IDs and times, never what was said.
        const details = {reportID, reportActionID: action?.reportActionID, created: action?.created, lastReadTime: getReport(reportID)?.lastReadTime};
        Log.info(`${isFromPushNotification ? '[PushNotification]' : '[LocalNotification]'} ${reason}`, false, details);
    }
    // No reason gives true; a reason gives false, after it has been logged.
    return !reason;
}

export function showReportActionNotification(reportID: string, reportAction: ReportAction): void {
    const report = getReport(reportID);
    // A missing report is already a reason for silence above. The second test tells the type
    // checker that `report` is set from here on.
    if (!shouldShowReportActionNotification(reportID, reportAction) || !report) {
        return;
    }
    Log.info('[LocalNotification] Creating notification');
    // The navigation is handed to `close` as its callback, so that an open modal is dealt with
    // before the route changes.
    const onClick = () => close(() => navigateFromNotification(reportID, reportAction.reportActionID));
    // A changed expense may have moved between reports, so its notification also gets the reports
    // it came from and went to.
    if (reportAction.actionName === CONST.REPORT.ACTIONS.TYPE.MODIFIED_EXPENSE) {
        const movedFromReport = getReport(getMovedReportID(reportAction, CONST.REPORT.MOVE_TYPE.FROM));
        const movedToReport = getReport(getMovedReportID(reportAction, CONST.REPORT.MOVE_TYPE.TO));
        LocalNotification.showModifiedExpenseNotification({report, reportAction, onClick, movedFromReport, movedToReport});
    } else {
        LocalNotification.showCommentNotification(report, reportAction, onClick);
    }
    // The early return above keeps this from running for a silenced action.
    notifyNewAction(reportID, reportAction.actorAccountID);
}
