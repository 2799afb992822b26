import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {Korund, type KorundUpdate} from '@/korund';
import {Log} from '@/libs/Log';
import {isClientTheLeader, onLeadershipChange} from '@/libs/network/ActiveClientManager';
import {applyKorundUpdatesReliably} from '@/libs/network/applyKorundUpdatesReliably';
import {fetchUpdatesSinceLast} from '@/libs/network/gapRecovery';
import {getNetworkHandlers} from '@/libs/network/handlers';
import {triggerNotifications} from '@/libs/network/KorundUpdateManager';
import {keepKnownUpdates} from '@/libs/network/knownUpdates';
import {TYPE} from '@/libs/network/Pusher';
import {subscribeToMultiEvent, subscribeToPrivateUserChannelEvent} from '@/libs/network/PusherUtils';
import {getCurrentRequest} from '@/libs/network/SequentialQueue';
import {watchSession} from '@/libs/network/sessionGuard';
import {getSession} from '@/libs/SessionUtils';
import type {PusherEvent, PusherKorundUpdates} from '@/types';
import {playSoundForMessageType} from './messageSound';
import {initializePusherPingPong} from './pingPong';

const getAccountID = () => getSession()?.accountID;

function isPusherEvent(value: unknown): value is PusherEvent {
    return typeof value === 'object' && value !== null && 'eventType' in value && typeof value.eventType === 'string';
}

/** Reads a message of the server. One that is damaged is left out whole: the gap that it leaves makes the app fetch what it held. */
function readMessage(message: unknown): PusherKorundUpdates | undefined {
    const {lastUpdateID, previousUpdateID, updates = []}: Record<string, unknown> = typeof message === 'object' && message !== null ? {...message} : {};
    if (!Array.isArray(updates) || !updates.every(isPusherEvent)) {
        return undefined;
    }
    return {
        type: CONST.KORUND_UPDATE_TYPES.PUSHER,
        lastUpdateID: Number(lastUpdateID ?? CONST.DEFAULT_NUMBER_ID),
        updates,
        previousUpdateID: Number(previousUpdateID ?? CONST.DEFAULT_NUMBER_ID),
    };
}

let cancelSound = () => {};

/** A burst of messages makes one sound. */
function playSoundSoon(updates: readonly KorundUpdate[]): void {
    cancelSound();
    cancelSound = startTimer(() => playSoundForMessageType(updates), CONST.TIMING.PLAY_SOUND_MESSAGE_DEBOUNCE_TIME);
}

async function applyUpdates(data: unknown): Promise<void> {
    const isSameSession = watchSession();
    const updates = keepKnownUpdates(data, CONST.KORUND_UPDATE_TYPES.PUSHER);
    playSoundSoon(updates);
    // The answer to the write on its way is older than this.
    await getCurrentRequest();
    if (!getAccountID() || !isSameSession()) {
        return;
    }
    if (!isClientTheLeader()) {
        Log.info('[Pusher] Received updates, but ignoring it since this is not the active client');
        return;
    }
    await Korund.update(updates);
    triggerNotifications(updates);
}

/** From now on this client applies what the server pushes. Another one did until now, and may not have heard the last of it. */
function takeOver(): void {
    if (getAccountID() && isClientTheLeader()) {
        initializePusherPingPong();
        fetchUpdatesSinceLast();
    }
}

/** Listens to everything that the server tells the signed-in person. Call it once the real-time client is there. */
export function subscribeToUserEvents(): void {
    const accountID = getAccountID();
    if (!accountID) {
        return;
    }
    onLeadershipChange(takeOver);
    const applyMessage = (message: unknown) => {
        if (!isClientTheLeader()) {
            Log.info('[Pusher] Received updates, but ignoring it since this is not the active client');
            return;
        }
        const updates = readMessage(message);
        if (!updates) {
            Log.alert('[Pusher] Ignoring a damaged message of the server');
            return;
        }
        Log.info('[subscribeToUserEvents] Applying Korund updates');
        applyKorundUpdatesReliably(updates);
    };
    // Between the answer that brought the app's data and this subscription something may have changed.
    subscribeToPrivateUserChannelEvent(TYPE.MULTIPLE_EVENTS, String(accountID), applyMessage, () => {
        if (isClientTheLeader()) {
            fetchUpdatesSinceLast();
        }
    });
    subscribeToMultiEvent(TYPE.MULTIPLE_EVENT_TYPE.KORUND_API_UPDATE, applyUpdates);
    subscribeToMultiEvent(TYPE.MULTIPLE_EVENT_TYPE.RECONNECT_APP, async () => {
        getNetworkHandlers().reconnectApp?.();
    });
    initializePusherPingPong();
}
