/*
 * Decides whether a notification is displayed while the app is open. The rule reads the payload,
 * picks the newest report action from its updates and asks the network handlers about it.
 * Configuring installs this rule at the push service, and disabling replaces it with one that
 * refuses.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Log} from '@/libs/base/Log';
import {keepUnderstoodUpdates} from '@/libs/network/answers/keepUnderstoodUpdates';
import {getNetworkHandlers} from '@/libs/network/handlers';
import {type PushNotification, PushService} from '@/platform/pushNotifications';
import type {ReportAction, ReportActions} from '@/types';
import {parsePushNotificationPayload} from './parsePayload';

/**
 * This type skips the question to the handlers.
 */
const ALWAYS_SHOWN_TYPE = 'transaction';

/** The newest action that a list of updates brings. */
export function getLatestReportActionFromKorundData(korundData: unknown = []): ReportAction | undefined {
    // Of two actions with the same `created`, the one earlier in the list wins. Removed actions
    // are null and have to go before `created` is read.
    return keepUnderstoodUpdates(korundData, CONST.KORUND_UPDATE_TYPES.AIRSHIP)
        .filter(({key}) => key.startsWith(KORUNDKEYS.COLLECTION.REPORT_ACTIONS))
        .flatMap(({value}) => Object.values((value ?? {}) as ReportActions)) // the key says what the value is
        .filter((action) => !!action)
        .reduce<ReportAction | undefined>((latest, action) => (latest && latest.created >= action.created ? latest : action), undefined);
}

/** Whether a notification is shown while the app is open. Nobody needs to be told of what they are looking at. */
export function shouldShowPushNotification(notification: PushNotification): boolean {
    Log.info('[PushNotification] push notification received', false, {notificationId: notification.notificationId});
    const payload = parsePushNotificationPayload(notification.extras?.payload);
    if (!payload) {
        // Without a readable payload there is nothing to judge by, so the notification is shown.
        return true;
    }
    // With no handler set, or one that gives no answer, the fallback is to show.
    const shouldShow =
        payload.type === ALWAYS_SHOWN_TYPE ||
        (getNetworkHandlers().shouldShowReportActionNotification?.(String(payload.reportID), getLatestReportActionFromKorundData(payload.korundData), true) ??
            true);
    Log.info(`[PushNotification] ${shouldShow ? 'Showing' : 'Not showing'} notification`);
    return shouldShow;
}

export function configureForegroundNotifications(): void {
    PushService.setForegroundDisplayRule(shouldShowPushNotification);
}

export function disableForegroundNotifications(): void {
    PushService.setForegroundDisplayRule(() => false);
}
