import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {ApiRequest} from '@/types';
import {isClientTheLeader} from '../ActiveClientManager';
import {dropAllFiles, dropFilesOf, keepFilesOf} from './queuedFiles';
import {StoredList} from './StoredList';

let foreignChangeCallback: () => void = () => {};

/** A request that may have reached the server already. */
function asTried(request: ApiRequest): ApiRequest {
    return {...request, isRollback: true};
}

/** Every write that the server has not answered, in order, those of other windows too. Nobody knows how far a run came that has ended. */
const writes = new StoredList<ApiRequest>(KORUNDKEYS.COLLECTION.QUEUED_WRITE, noteForeignChange, asTried);

/** One of the writes. */
let ongoingRequest: ApiRequest | null = null;

/** Settles when the last request that came in, or was changed, is on disk. */
let lastSaving: Promise<unknown> = Promise.resolve();

/** Every write has a name of its own: by it the queue finds it again and the server recognises it when it comes twice. */
function withWriteID(request: ApiRequest): ApiRequest {
    return request.writeID ? request : {...request, writeID: rand64()};
}

function noteForeignChange(): void {
    tellScreens();
    foreignChangeCallback();
}

/** Some screens show that the queue is at work. They get it under two keys that never reach the disk. */
function tellScreens(): void {
    const waiting = getWaiting();
    Korund.setComputed(KORUNDKEYS.PERSISTED_REQUESTS, waiting.length ? [...waiting] : undefined);
    Korund.setComputed(KORUNDKEYS.PERSISTED_ONGOING_REQUESTS, ongoingRequest ?? undefined);
}

let reading: Promise<void> | undefined;

/** Resolves when the list of the last run has been read. */
export function whenRead(): Promise<void> {
    reading ??= writes.whenRead().then(tellScreens);
    return reading;
}

/** Calls back once the list of the last run has been read; at once when it has been. */
export function onInitialization(callback: () => void): void {
    whenRead().then(callback);
}

/** Hears when another window has queued a write, or the one that leads has got an answer. */
export function onForeignChange(callback: () => void): void {
    foreignChangeCallback = callback;
}

/** Takes over what the window that led until now has left. */
export async function takeOver(): Promise<void> {
    await writes.reload();
    tellScreens();
}

/** The waiting requests in queue order, without the one that is being sent. */
function getWaiting(): readonly ApiRequest[] {
    return ongoingRequest ? writes.getAll().filter((request) => request !== ongoingRequest) : writes.getAll();
}

/**
 * The waiting requests, for whoever wants to change or take out some. While another window leads there are none: it may be sending any of them
 * at this moment. One with `isRollback` may have reached the server, which then takes no notice of other parameters.
 */
export function getAll(): readonly ApiRequest[] {
    return isClientTheLeader() ? getWaiting() : [];
}

/** Whether any write is without its answer, the one on its way included. */
export function hasAny(): boolean {
    return writes.getAll().length > 0;
}

export function getLength(): number {
    return getWaiting().length;
}

export function save(newRequest: ApiRequest): void {
    const {request, saving} = keepFilesOf(withWriteID(newRequest));
    lastSaving = Promise.allSettled([writes.add(request), saving]);
    tellScreens();
}

/**
 * Resolves when every request is on disk under the name by which the server will know it. Sent any sooner, one could reach the server
 * and be forgotten here. A disk that refuses doesn't keep a request from being sent.
 */
export async function whenSaved(): Promise<void> {
    await lastSaving;
}

function replace(replacements: ReadonlyMap<ApiRequest, ApiRequest>): void {
    if (replacements.size === 0) {
        return;
    }
    lastSaving = Promise.allSettled([writes.replace(replacements)]);
    tellScreens();
}

export function update(index: number, request: ApiRequest): void {
    const waiting = getAll()[index];
    if (waiting) {
        const {request: changed, saving} = keepFilesOf(withWriteID(request));
        replace(new Map([[waiting, changed]]));
        lastSaving = Promise.allSettled([lastSaving, saving]);
        dropFilesOf([waiting], writes.getAll());
    }
}

/** Changes the waiting requests in one go. Those that the change gives back as they are cost nothing. */
export function updateAll(change: (request: ApiRequest) => ApiRequest): void {
    replace(
        new Map(
            getAll().flatMap((request) => {
                const changed = change(request);
                return changed === request ? [] : [[request, changed] as const];
            }),
        ),
    );
}

export function deleteRequestsByIndices(indices: readonly number[]): void {
    const removed = getAll().filter((_request, index) => indices.includes(index));
    writes.remove(removed);
    dropFilesOf(removed, writes.getAll());
    tellScreens();
}

/** Takes the first waiting request to be sent. It stays on disk, where it is the first, until it has been answered. */
export function processNextRequest(): ApiRequest | null {
    const [next] = getAll();
    if (!next) {
        return null;
    }
    ongoingRequest = next;
    tellScreens();
    return next;
}

export function getOngoingRequest(): ApiRequest | null {
    return ongoingRequest;
}

export function updateOngoingRequest(request: ApiRequest): void {
    if (ongoingRequest) {
        const changed = withWriteID(request);
        const replacements = new Map([[ongoingRequest, changed]]);
        ongoingRequest = changed;
        replace(replacements);
    }
}

/** Puts the request that is being sent back at the head of the list. It may have reached the server already. */
export function rollbackOngoingRequest(): void {
    if (ongoingRequest) {
        const replacements = new Map([[ongoingRequest, asTried(ongoingRequest)]]);
        ongoingRequest = null;
        replace(replacements);
    }
}

/** The request is done with, wherever it is by now. */
export function endRequestAndRemoveFromQueue({writeID}: ApiRequest, wasRefused = false): void {
    if (!writeID) {
        return;
    }
    if (ongoingRequest?.writeID === writeID) {
        ongoingRequest = null;
    }
    // Sent again, it would get the same answer.
    const ended = writes.getAll().filter((request) => request.writeID === writeID);
    writes.removeSoon(ended);
    dropFilesOf(ended, writes.getAll(), wasRefused);
    tellScreens();
}

export function clear(): void {
    ongoingRequest = null;
    dropAllFiles(writes.getAll());
    writes.remove(writes.getAll());
    tellScreens();
}
