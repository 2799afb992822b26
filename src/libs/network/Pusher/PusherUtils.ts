import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {triggerReconnectionCallbacks} from '../connection/NetworkConnection';
import {type EventCallback, subscribe, unsubscribe} from '.';

const getUserChannelName = (accountID: string) => `${CONST.PUSHER.PRIVATE_USER_CHANNEL_PREFIX}${accountID}${CONFIG.PUSHER.SUFFIX}`;

export function unsubscribeFromPrivateUserChannel(accountID: string): void {
    unsubscribe(getUserChannelName(accountID));
}

/**
 * Listens to an event on the channel that only this person may hear.
 *
 * @param onSubscribed called each time that the server has let this device listen: what happened before has not been heard
 */
export function subscribeToPrivateUserChannelEvent(eventName: string, accountID: string, onEvent: EventCallback, onSubscribed: () => void = () => {}): void {
    const pusherChannelName = getUserChannelName(accountID);

    function onPusherEvent(data: unknown): void {
        Log.info(`[Report] Handled ${eventName} event sent by Pusher`);
        onEvent(data);
    }

    function onSubscriptionAgain(): void {
        triggerReconnectionCallbacks('Pusher re-subscribed to private user channel');
        // The callbacks may have run a moment ago, and then don't run again.
        onSubscribed();
    }

    subscribe(pusherChannelName, eventName, onPusherEvent, onSubscriptionAgain).then(onSubscribed, (error: unknown) => {
        Log.hmmm('Failed to subscribe to Pusher channel', {error, pusherChannelName, eventName});
    });
}

/** Gets the data of one entry of a message. The next entry waits for its promise. */
export type MultiEventHandler = (data: unknown) => Promise<void>;

const multiEventHandlers = new Map<string, MultiEventHandler>();

/** Registering a type again replaces its handler. */
export function subscribeToMultiEvent(eventType: string, handler: MultiEventHandler): void {
    multiEventHandlers.set(eventType, handler);
}

export function triggerMultiEventHandler(eventType: string, data: unknown): Promise<void> {
    const handler = multiEventHandlers.get(eventType);
    if (!handler) {
        Log.warn('[PusherUtils] Received unexpected multi-event', {eventType});
        return Promise.resolve();
    }
    return handler(data);
}
