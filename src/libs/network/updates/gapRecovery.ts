import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {KorundUpdatesFromServer} from '@/types';
import {isClientTheLeader, onLeadershipChange} from '../ActiveClientManager';
import {makeRequestWithSideEffects} from '../API';
import {getWatchOf, stopWatchingSetAside} from '../answers/changesMeanwhile';
import {apply, applyHTTPSKorundUpdates, doesClientNeedToBeUpdated, onUpdateSaved} from '../answers/KorundUpdateManager';
import {pickUntold} from '../answers/pickUntold';
import * as QueuedKorundUpdates from '../answers/QueuedKorundUpdates';
import {getNetworkHandlers} from '../handlers';
import {isOffline} from '../NetworkStore';
import {getCurrentRequest, waitForIdle} from '../queue/SequentialQueue';
import {saveDelayedUpdates} from '../queue/StoredList';
import {watchSession} from '../sessionGuard';
import {noteCaughtUp} from './catchUp';
import * as Deferred from './DeferredKorundUpdates';
import {getLastUpdateIDAppliedToClient} from './lastUpdateID';

/** Applies updates one after another, in the order of their IDs. */
export async function applyUpdates(updates: Deferred.DeferredUpdates): Promise<void> {
    const isSameSession = watchSession();
    for (const update of Object.values(updates)) {
        if (!isSameSession()) {
            return;
        }
        await apply(update);
        // The answer to a write would otherwise wait for an empty queue, and land after younger updates.
        await QueuedKorundUpdates.flushQueue();
    }
}

/** The update that the client must have before this one. */
function getNeededUpdateID(updates: KorundUpdatesFromServer): number {
    const isOnlyAnnounced = updates.type === CONST.KORUND_UPDATE_TYPES.AIRSHIP && !!updates.shouldFetchPendingUpdates;
    return Number(isOnlyAnnounced ? updates.lastUpdateID : updates.previousUpdateID) || 0;
}

/** The deferred updates that follow on from what the client has, one after another up to the first gap. */
function findApplicable(): Deferred.DeferredUpdates {
    const applicable: Deferred.DeferredUpdates = {};
    let reachedID = getLastUpdateIDAppliedToClient();
    for (const [updateID, updates] of Object.entries(Deferred.getUpdates())) {
        if (doesClientNeedToBeUpdated({previousUpdateID: getNeededUpdateID(updates), clientLastUpdateID: reachedID})) {
            break;
        }
        applicable[Number(updateID)] = updates;
        reachedID = Math.max(reachedID, Number(updateID));
    }
    return applicable;
}

/** Fetches the updates between the client's last and the first that waits. False when the client has come no further by it. */
async function fetchMissingUpdates(): Promise<boolean> {
    const [firstWaiting] = Object.values(Deferred.getUpdates());
    if (!firstWaiting) {
        return true;
    }
    const updateIDFrom = getLastUpdateIDAppliedToClient();
    const updateIDTo = getNeededUpdateID(firstWaiting);
    Log.info('[KorundUpdateManager] Fetching missing updates', false, {updateIDFrom, updateIDTo});
    await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES, {updateIDFrom, updateIDTo});
    return getLastUpdateIDAppliedToClient() > updateIDFrom;
}

/** Applies what follows on, or else fetches what is missing. False when the client has come no further. */
async function advance(): Promise<boolean> {
    const applicable = findApplicable();
    if (Object.keys(applicable).length === 0) {
        return fetchMissingUpdates();
    }
    await applyUpdates(applicable);
    Deferred.remove(applicable);
    return true;
}

/**
 * The missing updates can't be had. Settles the requests whose answers wait for them, and asks for everything since the last update that was
 * applied: the other data that are dropped here come with it.
 */
async function settleWithoutData(): Promise<void> {
    const waiting = {...Deferred.getUpdates()};
    for (const updates of Object.values(waiting)) {
        if (updates.type === CONST.KORUND_UPDATE_TYPES.HTTPS) {
            const {request, response, lastUpdateID} = updates;
            // What somebody has only asked for, such as a page of messages, would be missing from a chat that counts as loaded.
            const isWrite = request.data?.apiRequestType === CONST.API_REQUEST_TYPE.WRITE;
            const korundData = await pickUntold(response.korundData, isWrite ? undefined : getWatchOf(response)?.changes);
            await applyHTTPSKorundUpdates(request, {...response, korundData}, lastUpdateID).catch((error: unknown) => {
                Log.warn('[KorundUpdateManager] Unable to settle a request', {command: request.command, error});
            });
        }
    }
    saveDelayedUpdates();
    Deferred.remove(waiting);
    getNetworkHandlers().reconnectApp?.(getLastUpdateIDAppliedToClient());
}

/** @param end called in the turn in which nothing is left, so that no update comes between */
async function recover(end: () => void): Promise<void> {
    const isSameSession = watchSession();
    // The write on its way may bring what is missing.
    await getCurrentRequest();
    while (isSameSession() && !Deferred.isEmpty()) {
        // Held-back answers are older than what comes now, so they go first. They may say that this is somebody else's app from now on.
        await QueuedKorundUpdates.flushQueue().catch(() => {});
        if (!isSameSession()) {
            break;
        }
        const hasAdvanced = await advance().catch((error: unknown) => {
            Log.warn('[KorundUpdateManager] Unable to apply updates after a gap', {error});
            return false;
        });
        if (!hasAdvanced && isSameSession()) {
            Log.hmmm('[KorundUpdateManager] Unable to fetch the missing updates, reconnecting instead');
            await settleWithoutData();
        }
    }
    end();
}

let runningRecovery: Promise<void> | undefined;

/** Applies what waits, and fetches what is missing between. All who ask meanwhile share one recovery, which ends when nothing waits any more. */
export function validateAndApplyDeferredUpdates(): Promise<void> {
    if (runningRecovery) {
        return runningRecovery;
    }
    const recovery: Promise<void> = recover(() => {
        // After a sign-out the queue belongs to somebody else, who may have a gap of their own.
        if (runningRecovery === recovery) {
            resetGapRecovery();
        }
    });
    runningRecovery = recovery;
    Deferred.setMissingKorundUpdatesQueryPromise(recovery);
    return recovery;
}

/** Ends a recovery and lets the queue go on. One that is still under way is no concern of anybody from now on. */
export function resetGapRecovery(): void {
    runningRecovery = undefined;
    stopWatchingSetAside();
    Deferred.clear();
}

/** Fetches what is missing before an update and applies it with them. Resolves when all is in the store. */
export function handleMissingKorundUpdates(updates: KorundUpdatesFromServer): Promise<void> {
    Deferred.enqueue(updates);
    return validateAndApplyDeferredUpdates();
}

/**
 * Asks once for what has happened since the last update that this device has. For moments after which the server tells of every change by
 * itself, while one from before could have slipped through.
 */
export async function fetchUpdatesSinceLast(): Promise<void> {
    const isSameSession = watchSession();
    // The app's own data may be on their way.
    await waitForIdle();
    const updateIDFrom = getLastUpdateIDAppliedToClient();
    if (!updateIDFrom || !isSameSession() || isOffline()) {
        return;
    }
    try {
        await makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES, {updateIDFrom});
        noteCaughtUp();
    } catch (error) {
        Log.info('[KorundUpdateManager] Unable to ask for updates, the next one will show what is missing', false, {error});
    }
}

/** Takes up the updates that the last run of the app, or the window that led until now, had set aside. */
function resumeRecovery(): void {
    if (!isClientTheLeader()) {
        return;
    }
    const connection = Korund.connectWithoutView({
        key: KORUNDKEYS.DEFERRED_KORUND_UPDATES,
        callback: (storedUpdates) => {
            Korund.disconnect(connection);
            storedUpdates?.forEach((updates) => {
                handleMissingKorundUpdates(updates);
            });
            // A push that had to wait is fetched again, so no recovery would come to take it off the disk.
            if (!runningRecovery && Korund.get(KORUNDKEYS.KORUND_UPDATES_FROM_SERVER)) {
                Korund.set(KORUNDKEYS.KORUND_UPDATES_FROM_SERVER, null);
            }
        },
    });
}

/** Watches for updates that are set aside. Call it when it is known who leads. */
export function startGapRecovery(): void {
    onUpdateSaved(handleMissingKorundUpdates);
    Deferred.onProcess(validateAndApplyDeferredUpdates);
    onLeadershipChange(resumeRecovery);
    resumeRecovery();
}
