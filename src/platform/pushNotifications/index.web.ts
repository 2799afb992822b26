import type {PushService as PushServiceType} from './types';

export type {PushEvent, PushListener, PushNotification} from './types';

/** The browser's page hears of everything over the real-time channel. */
export const PushService: PushServiceType = {
    isAvailable: false,
    listen: () => {},
    stopListening: () => {},
    setForegroundDisplayRule: () => {},
    unpack: (data) => data,
    getNamedUser: async () => undefined,
    identify: async () => {},
    resetNamedUser: async () => {},
    requestPermission: async () => false,
    getShownNotifications: async () => [],
    clearNotification: async () => {},
    clearNotifications: async () => {},
};
