import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {ApiRequest} from '@/types';

/** The writes that wait to be sent, in order, and the one that is being sent. Memory is read, the store follows in the same turn. */
let waitingRequests: ApiRequest[] = [];
let ongoingRequest: ApiRequest | null = null;

let isInitialized = false;
let initializationCallback: () => void = () => {};

/** Every write has a name of its own: by it the queue finds it again and the server recognises it when it comes twice. */
function withWriteID(request: ApiRequest): ApiRequest {
    return request.writeID ? request : {...request, writeID: rand64()};
}

/** A request that may have reached the server already. */
function asRollback(request: ApiRequest): ApiRequest {
    return {...request, isRollback: true};
}

function store(): Promise<void> {
    // What was queued before the stored list has been read is written together with it.
    if (!isInitialized) {
        return Promise.resolve();
    }
    return Korund.multiSet({
        [KORUNDKEYS.PERSISTED_REQUESTS]: waitingRequests.length ? waitingRequests : null,
        [KORUNDKEYS.PERSISTED_ONGOING_REQUESTS]: ongoingRequest,
    });
}

/** Settles when the last request that came in, or was changed, is on disk. */
let lastSaving: Promise<void> = Promise.resolve();

let storedOngoing: ApiRequest | undefined;

const ongoingConnection = Korund.connectWithoutView({
    key: KORUNDKEYS.PERSISTED_ONGOING_REQUESTS,
    callback: (request) => {
        Korund.disconnect(ongoingConnection);
        storedOngoing = request;
    },
});

const connection = Korund.connectWithoutView({
    key: KORUNDKEYS.PERSISTED_REQUESTS,
    callback: (requests) => {
        Korund.disconnect(connection);
        // The app stopped while this one was on its way. Nobody knows how far it came, so it goes first again.
        const interrupted = storedOngoing ? [asRollback(storedOngoing)] : [];
        const stored = (requests ?? []).filter((request) => !storedOngoing?.writeID || request.writeID !== storedOngoing.writeID);
        waitingRequests = [...interrupted, ...stored.map(withWriteID), ...waitingRequests];
        isInitialized = true;
        lastSaving = store();
        initializationCallback();
    },
});

/** Calls back once the list of the last run has been read; at once when it has been. */
export function onInitialization(callback: () => void): void {
    initializationCallback = callback;
    if (isInitialized) {
        callback();
    }
}

/** The waiting requests in queue order, without the one that is being sent. */
export function getAll(): readonly ApiRequest[] {
    return waitingRequests;
}

export function getLength(): number {
    return waitingRequests.length;
}

export function save(request: ApiRequest): void {
    waitingRequests = [...waitingRequests, withWriteID(request)];
    lastSaving = store();
}

/**
 * Resolves when every request is on disk under the name by which the server will know it. Sent any sooner, one could reach the server
 * and be forgotten here. A disk that refuses doesn't keep a request from being sent.
 */
export function whenSaved(): Promise<void> {
    return lastSaving.catch(() => {});
}

export function update(index: number, request: ApiRequest): void {
    waitingRequests = waitingRequests.map((waiting, at) => (at === index ? withWriteID(request) : waiting));
    lastSaving = store();
}

/** Changes every waiting request in one go. */
export function updateAll(change: (request: ApiRequest) => ApiRequest): void {
    waitingRequests = waitingRequests.map(change);
    store();
}

export function deleteRequestsByIndices(indices: readonly number[]): void {
    waitingRequests = waitingRequests.filter((_request, index) => !indices.includes(index));
    store();
}

/** Takes the first waiting request out of the list to be sent. */
export function processNextRequest(): ApiRequest | null {
    const [next, ...others] = waitingRequests;
    if (!next) {
        return null;
    }
    waitingRequests = others;
    ongoingRequest = next;
    store();
    return next;
}

export function getOngoingRequest(): ApiRequest | null {
    return ongoingRequest;
}

export function updateOngoingRequest(request: ApiRequest): void {
    ongoingRequest = withWriteID(request);
    store();
}

/** Puts the request that is being sent back at the head of the list. */
export function rollbackOngoingRequest(): void {
    if (!ongoingRequest) {
        return;
    }
    waitingRequests = [asRollback(ongoingRequest), ...waitingRequests];
    ongoingRequest = null;
    store();
}

/** The request is done with, wherever it is by now. */
export function endRequestAndRemoveFromQueue({writeID}: ApiRequest): void {
    if (!writeID) {
        return;
    }
    if (ongoingRequest?.writeID === writeID) {
        ongoingRequest = null;
    }
    waitingRequests = waitingRequests.filter((request) => request.writeID !== writeID);
    store();
}

export function clear(): void {
    waitingRequests = [];
    ongoingRequest = null;
    store();
}
