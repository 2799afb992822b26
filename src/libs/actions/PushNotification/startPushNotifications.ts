import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {followNotificationServiceLogs} from '@/libs/base/Log/notificationServiceLogs';
import {PushService} from '@/platform/pushNotifications';
import {applyKorundData} from './applyKorundData';
import {navigateToReport} from './navigateToReport';
import {PushNotification} from './PushNotification';

/** Turns push notifications on for whoever signs in, and off at the sign-out. Call it once, early: a notification may have started the app. */
export function startPushNotifications(): void {
    if (!PushService.isAvailable) {
        return;
    }
    followNotificationServiceLogs();
    Korund.connectWithoutView({
        key: KORUNDKEYS.NVP_PRIVATE_PUSH_NOTIFICATION_ID,
        callback: (notificationID) => {
            if (!notificationID) {
                PushNotification.deregister();
                PushNotification.clearNotifications();
                return;
            }
            PushNotification.register(notificationID);
            PushNotification.init();
            for (const type of Object.values(PushNotification.TYPE)) {
                PushNotification.onReceived(type, applyKorundData);
                PushNotification.onSelected(type, navigateToReport);
            }
        },
    });
}
