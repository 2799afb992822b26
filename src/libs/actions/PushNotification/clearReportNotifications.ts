/*
 * Finds the shown notifications whose payload names the given report and clears them. A failure is
 * logged and doesn't reach the caller.
 */
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {PushService} from '@/platform/pushNotifications';
import {parsePushNotificationPayload} from './parsePayload';

/** Takes the notifications of one report off the screen, as when somebody has read it. */
export async function clearReportNotifications(reportID: string): Promise<void> {
    Log.info('[PushNotification] clearing report notifications', false, {reportID});
    if (!reportID) {
        return;
    }
    try {
        // Both sides are compared as strings, since a payload may carry the report's ID as a
        // number: 12 matches "12". Notifications without an ID or a readable payload are passed
        // over.
        const notificationIDs = (await PushService.getShownNotifications()).flatMap(({notificationId, extras}) =>
            notificationId && String(parsePushNotificationPayload(extras?.payload)?.reportID) === reportID ? [notificationId] : [],
        );
        Log.info(`[PushNotification] found ${notificationIDs.length} notifications to clear`, false, {reportID});
        // The clearings start together, so one that fails doesn't keep the others from being
        // started.
        await Promise.all(notificationIDs.map(PushService.clearNotification));
    } catch (error) {
        Log.alert(`${CONST.ERROR.ENSURE_BUG_BOT} [PushNotification] BrowserNotifications.clearReportNotifications threw an error. This should never happen.`, {
            reportID,
            error,
        });
    }
}
