/*
 * Hands push events to the callback bound for their type, and ties the device to a user at the
 * push service or releases it again. The callbacks live in module state, one map per event, filled
 * through `onReceived` and `onSelected`. `init` starts the listening that feeds them. An event
 * whose type has no callback yet is only logged. `deregister` ends the listening but leaves the
 * bindings in place, so `init` has to run again before events come through.
 */
import {CONFIG} from '@/CONFIG';
import {Log} from '@/libs/base/Log';
import {type PushEvent, type PushNotification as PushNotificationData, PushService} from '@/platform/pushNotifications';
import {configureForegroundNotifications, disableForegroundNotifications} from './foregroundNotifications';
import {type PushPayload, parsePushNotificationPayload} from './parsePayload';

const TYPE = {
    REPORT_ACTION: 'reportAction',
    REPORT_COMMENT: 'reportComment',
    TRANSACTION: 'transaction',
} as const;

export type PushNotificationType = (typeof TYPE)[keyof typeof TYPE];

type Callback = (payload: PushPayload) => Promise<void>;

/**
 * Keyed by payload type, so binding a type a second time replaces its callback and doesn't make it
 * run twice.
 */
const callbacks: Record<PushEvent, Map<string, Callback>> = {
    notificationReceived: new Map(),
    notificationSelected: new Map(),
};

/** Gives a notification to the callback for its type. */
async function pushNotificationEventCallback(event: PushEvent, notification: PushNotificationData): Promise<void> {
    // Undefined stands for a missing payload as well as for one that couldn't be read.
    const payload = parsePushNotificationPayload(notification.extras?.payload);
    Log.info(`[PushNotification] Callback triggered for ${event}`);
    if (!payload) {
        Log.warn('[PushNotification] Notification has null or undefined payload, not executing any callback.');
        return;
    }
    // An empty type ends here too.
    if (!payload.type) {
        Log.warn('[PushNotification] No type value provided in payload, not executing any callback.');
        return;
    }
    const callback = callbacks[event].get(payload.type);
    if (!callback) {
        Log.warn('[PushNotification] No callback set up: ', {event, notificationType: payload.type});
        return;
    }
    try {
        // Awaited, so that a rejection lands in the catch below and the listener's promise settles
        // only when the work is over.
        await callback(payload);
    } catch (error) {
        // The system waits to hear that the app is done, whatever came of it.
        Log.warn('[PushNotification] A callback failed', {event, error});
    }
}

async function askForPermission(): Promise<void> {
    // A refusal is no error: registration goes on, and the answer is only logged.
    if (!(await PushService.requestPermission())) {
        Log.info('[PushNotification] User has disabled visible push notifications for this app.');
    }
}

/** Lets the push service know whose device this is. */
async function register(notificationID: string | number): Promise<void> {
    // The ID may come as a number, and the strict comparison with the named user needs a string.
    const namedUser = String(notificationID);
    try {
        // The classic app around this one may have signed the device over to somebody else.
        if ((await PushService.getNamedUser()) === namedUser && !CONFIG.IS_HYBRID_APP) {
            return;
        }
        // Not awaited: identifying the device doesn't depend on how, or when, the user answers.
        askForPermission().catch(() => {});
        Log.info('[PushNotification] Subscribing to notifications');
        await PushService.identify(namedUser);
    } catch (error) {
        Log.warn('[PushNotification] Failed to register for push notifications! Reason: ', {error});
    }
}

function init(): void {
    PushService.listen('notificationReceived', (notification) => pushNotificationEventCallback('notificationReceived', notification));
    PushService.listen('notificationSelected', (notification) => pushNotificationEventCallback('notificationSelected', notification));
    configureForegroundNotifications();
}

function deregister(): void {
    Log.info('[PushNotification] Unsubscribing from push notifications.');
    // Runs on its own. The listening ends and the display rule changes without waiting for the
    // service, even when this call is refused.
    PushService.resetNamedUser().catch((error: unknown) => Log.warn('[PushNotification] Unable to take this device off the push service', {error}));
    PushService.stopListening();
    disableForegroundNotifications();
}

function clearNotifications(): void {
    PushService.clearNotifications().catch((error: unknown) => Log.warn('[PushNotification] Unable to clear the notifications', {error}));
}

export const PushNotification = {
    TYPE,
    init,
    register,
    deregister,
    clearNotifications,
    /** Binds what happens when a notification of a type comes in. */
    onReceived: (type: PushNotificationType, callback: Callback) => void callbacks.notificationReceived.set(type, callback),
    /** Binds what happens when somebody taps one. */
    onSelected: (type: PushNotificationType, callback: Callback) => void callbacks.notificationSelected.set(type, callback),
};
