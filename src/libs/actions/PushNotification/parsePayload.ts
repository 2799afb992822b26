import type {KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {PushService} from '@/platform/pushNotifications';

export type PushPayload = {
    type?: string;
    /** The report that the notification is about. */
    reportID?: string | number;
    korundData?: KorundUpdate[];
    /** What the client's data reach with these updates, and what they must have reached before. */
    lastUpdateID?: number;
    previousUpdateID?: number;
    /** There was no room for the updates: they have to be fetched. */
    hasPendingKorundUpdates?: boolean;
};

function isPayload(value: unknown): value is PushPayload {
    return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function toPayload(value: unknown): PushPayload | undefined {
    return isPayload(value) ? value : undefined;
}

function unpack(text: string): string {
    return new TextDecoder().decode(PushService.unpack(Uint8Array.from(atob(text), (character) => character.charCodeAt(0))));
}

/** What our server has sent along with a notification: a record, its JSON text, or that text packed with gzip as base64. */
export function parsePushNotificationPayload(payload: unknown): PushPayload | undefined {
    if (typeof payload !== 'string') {
        return toPayload(payload);
    }
    // The payload itself stays out of the log: it holds what people write to one another.
    try {
        return toPayload(JSON.parse(unpack(payload)));
    } catch {
        Log.hmmm('[PushNotification] Failed to parse the payload as a Gzipped JSON string', {length: payload.length});
    }
    try {
        return toPayload(JSON.parse(payload));
    } catch {
        Log.hmmm('[PushNotification] Failed to parse the payload as a JSON string', {length: payload.length});
        return undefined;
    }
}
