import {resetGapRecovery} from './gapRecovery';
import * as HttpUtils from './HttpUtils';
import {resetLastUpdateID} from './lastUpdateID';
import * as MainQueue from './MainQueue';
import {resetReauthentication} from './middlewares/Reauthentication';
import {clearReconnectionCallbacks} from './NetworkConnection';
import * as PersistedRequests from './PersistedRequests';
import * as QueuedKorundUpdates from './QueuedKorundUpdates';
import * as SequentialQueue from './SequentialQueue';
import {endSession} from './sessionGuard';

/**
 * Forgets everything that is under way between this device and the server. Run it at sign-out, once the session has left the store:
 * whoever signs in next must get nothing of it, and must not find the queue paused.
 */
export function resetSync(): void {
    endSession();
    MainQueue.clear();
    HttpUtils.cancelPendingRequests();
    PersistedRequests.clear();
    clearReconnectionCallbacks();
    QueuedKorundUpdates.clear();
    // Ends the gap before the queue is reset, since that leaves the queue running.
    resetGapRecovery();
    SequentialQueue.resetQueue();
    SequentialQueue.clearQueueFlushedData();
    resetLastUpdateID();
    resetReauthentication();
}
