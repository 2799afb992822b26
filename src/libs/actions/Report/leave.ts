import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate, setUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getDefaultNotificationPreferenceForReport, getReportNotificationPreference, isChatThread, isRootGroupChat} from '@/libs/model/ReportUtils';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getPolicy} from '@/libs/records/policies';
import {getReportAction} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Maybe, Report} from '@/types';
import {mergeActionUpdate, mergeReportUpdate} from './actionUpdates';
import {navigateToMostRecentReport} from './navigateToDovettaChat';
import {updateNotificationPreference} from './notificationPreference';
import {broadcastUserIsLeavingRoom} from './reportChannel';

const {NOTIFICATION_PREFERENCE, STATE_NUM, STATUS_NUM, VISIBILITY} = CONST.REPORT;
const {HIDDEN} = NOTIFICATION_PREFERENCE;

/** Somebody who reads along is a hidden member. To join is to be told of news like everybody else. */
export function joinRoom(report: Maybe<Report>): void {
    if (!report) {
        return;
    }
    const {reportID, parentReportID, parentReportActionID} = report;
    const preference = getDefaultNotificationPreferenceForReport(report);
    updateNotificationPreference(reportID, getReportNotificationPreference(report), preference, parentReportID, parentReportActionID);
}

function hideReport(reportID: string): KorundUpdate {
    return mergeReportUpdate(reportID, {participants: {[getCurrentUserAccountID()]: {notificationPreference: HIDDEN}}});
}

/** Without its ID the report is in no list any more, and the rest of it waits for a refusal. */
function closeReport(reportID: string): KorundUpdate[] {
    return [
        hideReport(reportID),
        mergeReportUpdate(reportID, {
            reportID: null,
            stateNum: STATE_NUM.APPROVED,
            statusNum: STATUS_NUM.CLOSED,
            pendingFields: {reportID: CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE},
        }),
    ];
}

/** @param onlyHideRoom the user may go on reading the room, and stays on its screen */
export function leaveRoom(reportID: string, onlyHideRoom = false): void {
    const report = getReport(reportID);
    if (!report) {
        return;
    }
    broadcastUserIsLeavingRoom(reportID);

    const isThread = isChatThread(report);
    const isHiding = onlyHideRoom || isThread;
    const {parentReportID, parentReportActionID} = report;
    const unfollow =
        parentReportID && parentReportActionID && getReportAction(parentReportID, parentReportActionID)
            ? [mergeActionUpdate(parentReportID, parentReportActionID, {childReportNotificationPreference: HIDDEN})]
            : [];
    const optimisticData = [...(isHiding ? [hideReport(reportID)] : closeReport(reportID)), ...unfollow];
    // Old messages that mention the room still show its name.
    const remainder = isHiding ? [hideReport(reportID)] : [mergeReportUpdate(reportID, null), mergeReportUpdate(reportID, {reportName: report.reportName})];
    write(WRITE_COMMANDS.LEAVE_ROOM, {reportID}, {optimisticData, successData: [...remainder, ...unfollow], failureData: buildFailureUpdates(optimisticData)});

    if (isThread || !onlyHideRoom) {
        navigateToMostRecentReport(report);
    }
}

export function leaveGroupChat(reportID: string, clearQuickAction: boolean): void {
    const report = getReport(reportID);
    if (!report) {
        Log.warn('Attempting to leave Group Chat that does not existing locally');
        return;
    }
    const optimisticData = [...closeReport(reportID), ...(clearQuickAction ? [setUpdate(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, null)] : [])];
    const failureData = buildFailureUpdates(optimisticData);
    navigateToMostRecentReport(report);
    write(WRITE_COMMANDS.LEAVE_GROUP_CHAT, {reportID}, {optimisticData, successData: [mergeReportUpdate(reportID, null)], failureData});
}

/** A room that is open to the user's workspace can be read on by those who have left it. */
export const staysReadable = (report: Report): boolean => !isChatThread(report) && report.visibility === VISIBILITY.RESTRICTED && !!getPolicy(report.policyID);

/** Leaves a chat in the way that fits its kind. */
export function leaveChat(report: Report): void {
    const {reportID} = report;
    if (isRootGroupChat(report)) {
        leaveGroupChat(reportID, Korund.get(KORUNDKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE)?.chatReportID === reportID);
    } else {
        leaveRoom(reportID, staysReadable(report));
    }
}
