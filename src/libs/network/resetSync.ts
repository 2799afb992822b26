import * as QueuedKorundUpdates from './answers/QueuedKorundUpdates';
import {clearReconnectionCallbacks} from './connection/NetworkConnection';
import {setIsAuthenticating} from './NetworkStore';
import * as PersistedRequests from './queue/PersistedRequests';
import {clearQueueFlushedData} from './queue/queueFlushedData';
import * as SequentialQueue from './queue/SequentialQueue';
import * as ChainNotes from './refusals/ChainNotes';
import * as HttpUtils from './sending/HttpUtils';
import * as MainQueue from './sending/MainQueue';
import {resetReauthentication} from './sending/middlewares/Reauthentication';
import {endSession} from './sessionGuard';
import {resetGapRecovery} from './updates/gapRecovery';
import {resetLastUpdateID} from './updates/lastUpdateID';

/**
 * Forgets everything that is under way between this device and the server. Run it when the store has been cleared for another account:
 * that one must get nothing of it, and must not find the queue paused.
 */
export function resetSyncForNextAccount(): void {
    endSession();
    MainQueue.clear();
    HttpUtils.cancelPendingRequests();
    PersistedRequests.clear();
    QueuedKorundUpdates.clear();
    ChainNotes.clear();
    // Ends the gap before the queue is reset, since that leaves the queue running.
    resetGapRecovery();
    SequentialQueue.resetQueue();
    clearQueueFlushedData();
    resetLastUpdateID();
    resetReauthentication();
    setIsAuthenticating(false);
}

/** Forgets what is under way at a sign-out, once the session has left the store. Nobody is left who has to hear of a new connection. */
export function resetSync(): void {
    resetSyncForNextAccount();
    clearReconnectionCallbacks();
}
