import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, type KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import {isClientTheLeader, onLeadershipChange} from '@/libs/network/ActiveClientManager';
import {noteChanges} from '@/libs/network/answers/changesMeanwhile';
import {triggerNotifications} from '@/libs/network/answers/KorundUpdateManager';
import {keepUnderstoodUpdates} from '@/libs/network/answers/keepUnderstoodUpdates';
import {getNetworkHandlers} from '@/libs/network/handlers';
import {TYPE} from '@/libs/network/Pusher';
import {subscribeToMultiEvent, subscribeToPrivateUserChannelEvent, unsubscribeFromPrivateUserChannel} from '@/libs/network/Pusher/PusherUtils';
import {watchSession} from '@/libs/network/sessionGuard';
import {applyKorundUpdatesReliably} from '@/libs/network/updates/applyKorundUpdatesReliably';
import {fetchUpdatesSinceLast} from '@/libs/network/updates/gapRecovery';
import {applyPushedUpdates} from '@/libs/network/updates/updateOrder';
import {getSession} from '@/libs/records/SessionUtils';
import type {PusherEvent, PusherKorundUpdates, Session} from '@/types';
import {playSoundForMessageType} from './messageSound';
import {initializePusherPingPong} from './pingPong';

const getAccountID = () => getSession()?.accountID;

function isPusherEvent(value: unknown): value is PusherEvent {
    return (
        isRecord(value) && typeof value.eventType === 'string' && (value.eventType !== TYPE.MULTIPLE_EVENT_TYPE.KORUND_API_UPDATE || Array.isArray(value.data))
    );
}

/** Reads a message of the server. One that is damaged is left out whole: the gap that it leaves makes the app fetch what it held. */
function readMessage(message: unknown): PusherKorundUpdates | undefined {
    if (!isRecord(message)) {
        return undefined;
    }
    const {lastUpdateID, previousUpdateID, updates = []} = message;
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
    const updates = keepUnderstoodUpdates(data, CONST.KORUND_UPDATE_TYPES.PUSHER);
    playSoundSoon(updates);
    if (!getAccountID()) {
        return;
    }
    if (!isClientTheLeader()) {
        Log.info('[Pusher] Received updates, but ignoring it since this is not the active client');
        return;
    }
    await applyPushedUpdates(updates, () => triggerNotifications(updates));
}

function applyMessage(message: unknown): void {
    const updates = readMessage(message);
    if (!isClientTheLeader()) {
        Log.info('[Pusher] Received updates, but ignoring it since this is not the active client');
        // An answer that this window waits for may be older, and must not undo them.
        noteChanges((updates?.updates ?? []).flatMap(({data}) => keepUnderstoodUpdates(data ?? [], CONST.KORUND_UPDATE_TYPES.PUSHER)));
        return;
    }
    if (!updates) {
        Log.alert('[Pusher] Ignoring a damaged message of the server');
        return;
    }
    Log.info('[subscribeToUserEvents] Applying Korund updates');
    applyKorundUpdatesReliably(updates);
}

/** From now on this client applies what the server pushes. Another one did until now, and may not have heard the last of it. */
function takeOver(): void {
    if (getAccountID() && isClientTheLeader()) {
        initializePusherPingPong();
        fetchUpdatesSinceLast();
    }
}

/** Whose channel this device listens to. */
let listening: {accountID: number; isSameSession: () => boolean} | undefined;

function listen(accountID: number): void {
    const isSameSession = watchSession();
    listening = {accountID, isSameSession};
    subscribeToPrivateUserChannelEvent(
        TYPE.MULTIPLE_EVENTS,
        String(accountID),
        (message) => isSameSession() && applyMessage(message),
        // Between the answer that brought the app's data and this subscription something may have changed.
        () => isClientTheLeader() && fetchUpdatesSinceLast(),
    );
    initializePusherPingPong();
}

/** The account changes without a sign-out when somebody begins or ends to act for another, and when a visitor signs in. */
function followAccount(session: Session | undefined): void {
    if (!listening || (session?.accountID === listening.accountID && listening.isSameSession())) {
        return;
    }
    unsubscribeFromPrivateUserChannel(String(listening.accountID));
    listening = undefined;
    if (session?.accountID) {
        listen(session.accountID);
    }
}

let isFollowingAccount = false;

/** Listens to everything that the server tells the signed-in person. Call it once the real-time client is there. */
export function subscribeToUserEvents(): void {
    const accountID = getAccountID();
    if (!accountID) {
        return;
    }
    if (!isFollowingAccount) {
        isFollowingAccount = true;
        Korund.connectWithoutView({key: KORUNDKEYS.SESSION, callback: followAccount});
    }
    onLeadershipChange(takeOver);
    subscribeToMultiEvent(TYPE.MULTIPLE_EVENT_TYPE.KORUND_API_UPDATE, applyUpdates);
    subscribeToMultiEvent(TYPE.MULTIPLE_EVENT_TYPE.RECONNECT_APP, async () => {
        getNetworkHandlers().reconnectApp?.();
    });
    listen(accountID);
}
