export type PushNotification = {
    /** Names a notification that is still shown. */
    notificationId?: string;
    /** `payload` is what our server has sent along. */
    extras?: {payload?: unknown};
};

export type PushEvent = 'notificationReceived' | 'notificationSelected';

/** The system is told that the app is done with a notification when the promise settles. */
export type PushListener = (notification: PushNotification) => Promise<void>;

/** The service that brings notifications to phones, and what the phone does with them. */
export type PushService = {
    /** False where there are no such notifications, or no key for the service. Everything else then does nothing. */
    isAvailable: boolean;
    /** There is one listener for each event; a second takes its place. */
    listen: (event: PushEvent, listener: PushListener) => void;
    stopListening: () => void;
    /** Decides which notifications are shown while the app is open. */
    setForegroundDisplayRule: (shouldShow: (notification: PushNotification) => boolean) => void;

    /** Unpacks a payload of gzip data. Throws when they are damaged or too large. */
    unpack: (data: Uint8Array) => Uint8Array;

    /** For whom the service takes this device. */
    getNamedUser: () => Promise<string | undefined>;
    identify: (namedUser: string) => Promise<void>;
    resetNamedUser: () => Promise<void>;

    /** Asks the person whether notifications may be shown, unless they have been asked before. False when they may not. */
    requestPermission: () => Promise<boolean>;

    getShownNotifications: () => Promise<PushNotification[]>;
    clearNotification: (notificationId: string) => Promise<void>;
    clearNotifications: () => Promise<void>;
};
