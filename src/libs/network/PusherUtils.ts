import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {Log} from '@/libs/Log';
import {triggerReconnectionCallbacks} from './NetworkConnection';
import {type EventCallback, subscribe} from './Pusher';

export {type MultiEventHandler, subscribeToMultiEvent, triggerMultiEventHandler} from './multiEvents';

/**
 * Listens to an event on the channel that only this person may hear.
 *
 * @param onSubscribed called once, when the server has let this device listen: what happened before has not been heard
 */
export function subscribeToPrivateUserChannelEvent(eventName: string, accountID: string, onEvent: EventCallback, onSubscribed: () => void = () => {}): void {
    const pusherChannelName = `${CONST.PUSHER.PRIVATE_USER_CHANNEL_PREFIX}${accountID}${CONFIG.PUSHER.SUFFIX}`;

    function onPusherEvent(data: unknown): void {
        Log.info(`[Report] Handled ${eventName} event sent by Pusher`);
        onEvent(data);
    }

    function onSubscriptionAgain(): void {
        triggerReconnectionCallbacks('Pusher re-subscribed to private user channel');
    }

    subscribe(pusherChannelName, eventName, onPusherEvent, onSubscriptionAgain).then(onSubscribed, (error: unknown) => {
        Log.hmmm('Failed to subscribe to Pusher channel', {error, pusherChannelName, eventName});
    });
}
