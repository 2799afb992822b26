import {CONFIG} from '@/CONFIG';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {RealTimeClient} from '@/platform/realTimeClient';
import {createEventReader} from './events';
import {retryLater, stopRetrying} from './retries';
import type {ChannelAuthorizerGenerator, EventCallback, SocketEventCallback} from './types';

export type {ChannelAuthorizerGenerator, EventCallback, SocketEventCallback} from './types';
export {TYPE} from './types';

/** Why a channel can't be listened to. */
export class SubscriptionError extends Error {
    constructor(
        readonly type: string,
        readonly status: number | undefined,
        channelName: string,
    ) {
        super(`Unable to subscribe to the channel ${channelName}: ${type}`);
        this.name = 'SubscriptionError';
    }
}

const CONNECTION_EVENTS = ['error', 'connected', 'disconnected', 'state_change'] as const;

let client: RealTimeClient | undefined;
let authorizerGenerator: ChannelAuthorizerGenerator | undefined;
let socketEventCallback: SocketEventCallback = () => {};

/** What is bound now, by channel and event name. */
const boundEvents = new Map<string, Map<string, EventCallback>>();

/** Connects to the real-time service. Does nothing while connected. */
export function init(): void {
    if (client) {
        return;
    }
    const {APP_KEY, CLUSTER, HOST, PORT, IS_SECURE} = CONFIG.PUSHER;
    client = new RealTimeClient(APP_KEY, {
        cluster: CLUSTER,
        wsHost: HOST,
        wsPort: PORT,
        wssPort: PORT,
        forceTLS: IS_SECURE,
        enabledTransports: ['ws', 'wss'],
        enableStats: false,
        channelAuthorization: {
            customHandler: ({socketId, channelName}, callback) => {
                if (!authorizerGenerator) {
                    callback(new Error('Nobody has registered how to authorize a channel.'), null);
                    return;
                }
                authorizerGenerator({name: channelName}).authorize(socketId, callback);
            },
        },
    });
    for (const eventName of CONNECTION_EVENTS) {
        client.connection.bind(eventName, (data: unknown) => socketEventCallback(eventName, data));
    }
    // With a new connection the client asks for all channels by itself.
    client.connection.bind('connected', () => stopRetrying());
}

/** Names the connection, so that the server need not tell this device what it has done itself. */
export function getPusherSocketID(): string | undefined {
    return client?.connection.socket_id || undefined;
}

export function registerCustomAuthorizer(generator: ChannelAuthorizerGenerator): void {
    authorizerGenerator = generator;
}

/** Hears of what happens to the connection. */
export function registerSocketEventCallback(callback: SocketEventCallback): void {
    socketEventCallback = callback;
}

/** Calls back for each event of a name on a channel that has been subscribed. Binding the name again replaces the callback. */
export function bindEventToChannel(channelName: string, eventName: string, eventCallback: EventCallback = () => {}): void {
    const channel = client?.channel(channelName);
    if (!channel || !eventName) {
        return;
    }
    const callbacks = boundEvents.get(channelName) ?? new Map<string, EventCallback>();
    boundEvents.set(channelName, callbacks);

    const readEvent = createEventReader(eventCallback);
    const callback: EventCallback = (eventData) => {
        if (Korund.getField(KORUNDKEYS.NETWORK, 'shouldForceOffline')) {
            Log.info('[Pusher] Ignoring a Push event because shouldForceOffline = true');
            return;
        }
        readEvent(eventData);
    };
    const earlierCallback = callbacks.get(eventName);
    if (earlierCallback) {
        channel.unbind(eventName, earlierCallback);
    }
    callbacks.set(eventName, callback);
    channel.bind(eventName, callback);
}

function toSubscriptionError(data: unknown, channelName: string): SubscriptionError {
    const type = typeof data === 'object' && data !== null && 'type' in data ? String(data.type) : 'unknown';
    const status = typeof data === 'object' && data !== null && 'status' in data ? Number(data.status) : undefined;
    return new SubscriptionError(type, status, channelName);
}

/**
 * Listens to an event on a channel.
 *
 * @param onResubscribe called when the channel is subscribed after the connection was lost, or after a refusal: events may have been missed
 * @returns rejects with a `SubscriptionError` when the server refuses. It is asked again after a while.
 */
export function subscribe(
    channelName: string,
    eventName: string,
    eventCallback: EventCallback = () => {},
    onResubscribe: () => void = () => {},
): Promise<void> {
    return new Promise((resolve, reject) => {
        if (!client) {
            reject(new SubscriptionError('notInitialized', undefined, channelName));
            return;
        }
        // For a known channel the client asks only where it has to. An `unsubscribe` from while it was being asked for is taken back.
        const channel = client.subscribe(channelName);
        let isSubscribed = channel.subscribed;
        let isSettled = isSubscribed;
        if (isSubscribed) {
            bindEventToChannel(channelName, eventName, eventCallback);
            resolve();
        }
        channel.bind('pusher:subscription_succeeded', () => {
            stopRetrying(channelName);
            if (!isSubscribed) {
                isSubscribed = true;
                bindEventToChannel(channelName, eventName, eventCallback);
            }
            // After a refusal as much has been missed by now.
            if (isSettled) {
                onResubscribe();
                return;
            }
            isSettled = true;
            resolve();
        });
        channel.bind('pusher:subscription_error', (data: unknown) => {
            isSettled = true;
            reject(toSubscriptionError(data, channelName));
            retryLater(channelName, () => client?.subscribe(channelName));
        });
    });
}

/** Stops listening to a channel. */
export function unsubscribe(channelName: string): void {
    stopRetrying(channelName);
    client?.channel(channelName)?.unbind();
    client?.unsubscribe(channelName);
    boundEvents.delete(channelName);
}

/** Tells the others on a channel something that is of no use later. It is dropped while the channel isn't subscribed. */
export function sendEvent(channelName: string, eventName: string, payload: Record<string, unknown>): void {
    const channel = client?.channel(channelName);
    if (channel?.subscribed && !Korund.getField(KORUNDKEYS.NETWORK, 'shouldForceOffline')) {
        channel.trigger(eventName, payload);
    }
}

/** Ends the connection and everything that was heard on it. */
export function disconnect(): void {
    stopRetrying();
    for (const channel of client?.allChannels() ?? []) {
        channel.unbind();
    }
    client?.disconnect();
    client = undefined;
    boundEvents.clear();
}

export function reconnect(): void {
    Log.info('[Pusher] Reconnecting to Pusher');
    client?.disconnect();
    client?.connect();
}
