import * as ChainNotes from './chains/ChainNotes';
import {resetGapRecovery} from './gapRecovery';
import * as HttpUtils from './HttpUtils';
import {resetLastUpdateID} from './lastUpdateID';
import * as MainQueue from './MainQueue';
import {resetReauthentication} from './middlewares/Reauthentication';
import {clearReconnectionCallbacks} from './NetworkConnection';
import {setIsAuthenticating} from './NetworkStore';
import * as PersistedRequests from './PersistedRequests';
import * as QueuedKorundUpdates from './QueuedKorundUpdates';
import {clearQueueFlushedData} from './queueFlushedData';
import * as SequentialQueue from './SequentialQueue';
import {endSession} from './sessionGuard';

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
