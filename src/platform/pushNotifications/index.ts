import {
    AndroidImportance,
    addNotificationReceivedListener,
    addNotificationResponseReceivedListener,
    clearLastNotificationResponse,
    dismissAllNotificationsAsync,
    dismissNotificationAsync,
    getLastNotificationResponse,
    getPermissionsAsync,
    getPresentedNotificationsAsync,
    type Notification,
    type NotificationTaskPayload,
    PermissionStatus,
    registerTaskAsync,
    requestPermissionsAsync,
    setNotificationChannelAsync,
    setNotificationHandler,
} from 'expo-notifications';
import {defineTask} from 'expo-task-manager';
import {AppState, Platform} from 'react-native';
import {CONFIG} from '@/CONFIG';
import {gunzip} from '@/common/gunzip';
import {readNamedUser, removeNamedUser, saveNamedUser} from './devices';
import type {PushEvent, PushListener, PushNotification, PushService as PushServiceType} from './types';

export type {PushEvent, PushListener, PushNotification} from './types';

const BACKGROUND_TASK = 'PUSH-NOTIFICATION-IN-BACKGROUND';

/** Named in `app.config.ts` too. */
const CHANNEL = 'default';

const isAvailable = CONFIG.PUSH_SERVICE.URL !== '';

const listeners = new Map<PushEvent, PushListener>();
let noteDecision = () => {};
let subscriptions: {remove: () => void}[] = [];

/** Resolves when the app has said whether somebody listens. It has to find out first whose device this is. */
const isDecided = new Promise<void>((resolve) => {
    noteDecision = resolve;
});

function toPushNotification({request}: Notification): PushNotification {
    return {notificationId: request.identifier, extras: {payload: request.content.data?.payload}};
}

async function tell(event: PushEvent, notification: PushNotification): Promise<void> {
    await listeners.get(event)?.(notification);
}

function tellOfTap(notification: Notification): void {
    clearLastNotificationResponse();
    tell('notificationSelected', toPushNotification(notification));
}

function readBackgroundPayload(data: NotificationTaskPayload): unknown {
    if ('actionIdentifier' in data) {
        return undefined;
    }
    const {dataString, payload} = data.data;
    if (typeof dataString !== 'string') {
        return payload;
    }
    const content: unknown = JSON.parse(dataString);
    return typeof content === 'object' && content !== null && 'payload' in content ? content.payload : undefined;
}

// The system starts the app in the background for a notification, and wants the task to be there as soon as the code has loaded.
if (isAvailable) {
    defineTask<NotificationTaskPayload>(BACKGROUND_TASK, async ({data}) => {
        // In the foreground the listener below hears of it.
        if (AppState.currentState !== 'active') {
            // If the notification has started the app, nobody listens yet.
            await isDecided;
            await tell('notificationReceived', {extras: {payload: readBackgroundPayload(data)}});
        }
    });
    registerTaskAsync(BACKGROUND_TASK).catch(() => {
        // Without the right to work in the background, the app fetches what it has missed when it is opened.
    });
}

/** Android lets an app ask for the permission only once it has a channel, and shows the channel's name in its settings. */
async function createChannel(): Promise<void> {
    if (Platform.OS === 'android') {
        await setNotificationChannelAsync(CHANNEL, {name: 'Ledgerra', importance: AndroidImportance.HIGH});
    }
}

export const PushService: PushServiceType = {
    isAvailable,

    listen: (event, listener) => {
        listeners.set(event, listener);
        noteDecision();
        if (isAvailable && !subscriptions.length) {
            subscriptions = [
                addNotificationReceivedListener((notification) => void tell('notificationReceived', toPushNotification(notification))),
                addNotificationResponseReceivedListener(({notification}) => tellOfTap(notification)),
            ];
        }
        // The tap that has started the app came before anybody listened.
        const earlierTap = isAvailable && event === 'notificationSelected' ? getLastNotificationResponse() : null;
        if (earlierTap) {
            Promise.resolve().then(() => tellOfTap(earlierTap.notification));
        }
    },

    stopListening: () => {
        listeners.clear();
        noteDecision();
        for (const subscription of subscriptions) {
            subscription.remove();
        }
        subscriptions = [];
    },

    setForegroundDisplayRule: (shouldShow) => {
        setNotificationHandler({
            handleNotification: async (notification) => {
                const isShown = shouldShow(toPushNotification(notification));
                return {shouldShowBanner: isShown, shouldShowList: isShown, shouldPlaySound: false, shouldSetBadge: false};
            },
        });
    },

    unpack: gunzip,

    getNamedUser: async () => (isAvailable ? readNamedUser() : undefined),
    identify: async (namedUser) => (isAvailable ? saveNamedUser(namedUser) : undefined),
    resetNamedUser: async () => (isAvailable ? removeNamedUser() : undefined),

    requestPermission: async () => {
        await createChannel();
        const {status, granted} = await getPermissionsAsync();
        return status === PermissionStatus.UNDETERMINED ? (await requestPermissionsAsync()).granted : granted;
    },

    getShownNotifications: async () => (await getPresentedNotificationsAsync()).map(toPushNotification),
    clearNotification: (notificationId) => dismissNotificationAsync(notificationId),
    clearNotifications: () => dismissAllNotificationsAsync(),
};
