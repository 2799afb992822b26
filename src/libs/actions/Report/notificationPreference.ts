import {WRITE_COMMANDS} from '@/COMMANDS';
import {write} from '@/libs/network/API';
import {buildFailureUpdates} from '@/libs/records/buildFailureData';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReport} from '@/libs/records/reports';
import type {NotificationPreference} from '@/types';
import {mergeActionUpdate, mergeReportUpdate} from './actionUpdates';

/** Sets when the user is told of news in a report. The action that a thread hangs from says the same. */
export function updateNotificationPreference(
    reportID: string,
    previous: NotificationPreference | undefined,
    notificationPreference: NotificationPreference,
    parentReportID?: string,
    parentReportActionID?: string,
): void {
    if (previous === notificationPreference) {
        return;
    }
    const optimisticData = [
        // A thread can be followed from its chat without being on the device.
        ...(getReport(reportID) ? [mergeReportUpdate(reportID, {participants: {[getCurrentUserAccountID()]: {notificationPreference}}})] : []),
        ...(parentReportID && parentReportActionID
            ? [mergeActionUpdate(parentReportID, parentReportActionID, {childReportNotificationPreference: notificationPreference})]
            : []),
    ];
    write(
        WRITE_COMMANDS.UPDATE_REPORT_NOTIFICATION_PREFERENCE,
        {reportID, notificationPreference},
        {optimisticData, failureData: buildFailureUpdates(optimisticData)},
    );
}
