/*
 * Passes the log lines of the notification extension on to the app's own log, where the platform
 * offers them.
 */
import {CONFIG} from '@/CONFIG';
import {extensionLogs} from '@/platform/extensionLogs';
import {HybridAppModule} from '@/platform/hybridShell';
import {Log} from '.';

const FILTER = '[NotificationService]';

/** Takes over what the extension writes that sees each notification before it is shown. */
export function followNotificationServiceLogs(): void {
    if (!extensionLogs) {
        return;
    }
    // The app group differs between the hybrid app and the standalone one.
    const {STANDALONE, HYBRID} = CONFIG.APP_GROUP;
    extensionLogs.configure({appGroupName: HybridAppModule.isHybridApp() ? HYBRID : STANDALONE, interval: -1});
    extensionLogs.registerHandler({
        filter: FILTER,
        handler: ({filter, logs}) => {
            for (const {message, level} of logs) {
                // With FILTER handed back as the filter, "[NotificationService] Shown" becomes
                // "[PushNotification] NotificationService - Shown".
                const line = `[PushNotification] ${message.replace(filter, () => 'NotificationService -')}`;
                if (level === 'error') {
                    Log.hmmm(line);
                } else {
                    Log.info(line);
                }
            }
        },
    });
}
