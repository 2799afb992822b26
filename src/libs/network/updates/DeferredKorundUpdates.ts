import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {HttpsKorundUpdates, KorundUpdatesFromServer} from '@/types';
import {isClientTheLeader} from '../ActiveClientManager';
import {getWatchOf, watchSetAside} from '../answers/changesMeanwhile';
import {getOutcome} from '../answers/outcome';
import {pause, unpause} from '../queue/SequentialQueue';

export type DeferredUpdates = Record<number, KorundUpdatesFromServer>;

/** Updates that came before others which belong in front of them. Whole numbers as keys keep the order of the updates. */
let deferredUpdates: DeferredUpdates = {};

let missingUpdatesPromise: Promise<unknown> | undefined;

/** What a pushed update brings can be fetched again. What an answer settles can't: its request has left the queue of the client that leads. */
function store(): void {
    if (!isClientTheLeader()) {
        return;
    }
    const answers = Object.values(deferredUpdates).filter(({type}) => type === CONST.KORUND_UPDATE_TYPES.HTTPS);
    Korund.set(KORUNDKEYS.DEFERRED_KORUND_UPDATES, answers.length ? answers : null);
}

/** Whether a value can be applied as an update from the server. */
export function isValidKorundUpdateFromServer(value: unknown): value is KorundUpdatesFromServer {
    if (typeof value !== 'object' || value === null || !('type' in value) || !value.type) {
        return false;
    }
    if (value.type === CONST.KORUND_UPDATE_TYPES.HTTPS) {
        return 'request' in value && !!value.request && 'response' in value && !!value.response;
    }
    return value.type !== CONST.KORUND_UPDATE_TYPES.PUSHER || ('updates' in value && !!value.updates);
}

/** Two answers may bring the client to the same update. The later one then also settles what the earlier one would have. */
function withOutcomeOf(earlier: HttpsKorundUpdates, later: HttpsKorundUpdates): HttpsKorundUpdates {
    const {settled, last} = getOutcome(earlier.request, earlier.response);
    const response = {...later.response, korundData: [...(earlier.response.korundData ?? []), ...(later.response.korundData ?? [])]};
    watchSetAside(response, getWatchOf(earlier.response));
    return {...later, request: {...later.request, finallyData: [...settled, ...last, ...(later.request.finallyData ?? [])]}, response};
}

function enqueueOne(updates: KorundUpdatesFromServer): void {
    const updateID = Number(updates.lastUpdateID) || 0;
    const filed = deferredUpdates[updateID];
    if (filed && updates.type !== CONST.KORUND_UPDATE_TYPES.HTTPS) {
        return;
    }
    deferredUpdates[updateID] =
        filed?.type === CONST.KORUND_UPDATE_TYPES.HTTPS && updates.type === CONST.KORUND_UPDATE_TYPES.HTTPS ? withOutcomeOf(filed, updates) : updates;
}

/** Files one update, or several by their IDs, until those before them have come. No write goes out meanwhile. */
export function enqueue(updates: KorundUpdatesFromServer | DeferredUpdates, {shouldPauseSequentialQueue = true} = {}): void {
    if (shouldPauseSequentialQueue) {
        Log.info('[DeferredKorundUpdates] Pausing SequentialQueue');
        pause();
    }
    if (isValidKorundUpdateFromServer(updates)) {
        enqueueOne(updates);
    } else {
        for (const [updateID, update] of Object.entries(updates)) {
            deferredUpdates[Number(updateID)] ??= update;
        }
    }
    store();
}

/** The filed updates themselves, or a copy with those after an ID. */
export function getUpdates({minUpdateID}: {minUpdateID?: number | null} = {}): DeferredUpdates {
    if (minUpdateID === undefined || minUpdateID === null) {
        return deferredUpdates;
    }
    return Object.fromEntries(Object.entries(deferredUpdates).filter(([updateID]) => Number(updateID) > minUpdateID));
}

export function isEmpty(): boolean {
    return Object.keys(deferredUpdates).length === 0;
}

let validate: () => void = () => {};

/** Gap recovery registers here: it lies above this list. */
export function onProcess(callback: () => void): void {
    validate = callback;
}

/**
 * Starts to apply what is filed, and to fetch what is missing before it.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function process(): void {
    validate();
}

/** Takes updates out that have been applied. */
export function remove(updates: DeferredUpdates): void {
    for (const updateID of Object.keys(updates).map(Number)) {
        if (deferredUpdates[updateID] === updates[updateID]) {
            delete deferredUpdates[updateID];
        }
    }
    store();
}

/** Ends a recovery: nothing is missing any more, or nobody is there any more who misses it. */
export function clear({shouldResetGetMissingKorundUpdatesPromise = true, shouldUnpauseSequentialQueue = true} = {}): void {
    deferredUpdates = {};
    store();
    if (shouldResetGetMissingKorundUpdatesPromise) {
        missingUpdatesPromise = undefined;
    }
    if (shouldUnpauseSequentialQueue) {
        Korund.set(KORUNDKEYS.KORUND_UPDATES_FROM_SERVER, null);
        unpause();
    }
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getMissingKorundUpdatesQueryPromise(): Promise<unknown> | undefined {
    return missingUpdatesPromise;
}

export function setMissingKorundUpdatesQueryPromise(promise: Promise<unknown>): void {
    missingUpdatesPromise = promise;
}
