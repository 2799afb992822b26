import {CONST} from '@/CONST';
import type {ApiRequest} from '@/types';
import {isAuthenticating, isOffline} from '../NetworkStore';
import {isRunning} from '../queue/SequentialQueue';
import {processWithMiddleware} from './Request';

/** Requests that are not worth keeping over a restart, and whose callers wait for the answer. */
let waitingRequests: ApiRequest[] = [];

function mayGoNow({data}: ApiRequest): boolean {
    return !!data?.forceNetworkRequest || (!isAuthenticating() && !isRunning());
}

function drop(request: ApiRequest): void {
    request.resolve?.({jsonCode: CONST.JSON_CODE.UNABLE_TO_RETRY});
}

export function push(request: ApiRequest): void {
    waitingRequests.push(request);
}

/** Sends what may go. While offline everything waits. */
export function process(): void {
    if (isOffline() || waitingRequests.length === 0) {
        return;
    }
    const requests = waitingRequests;
    waitingRequests = [];
    for (const request of requests) {
        if (mayGoNow(request)) {
            processWithMiddleware(request).catch(request.reject ?? (() => {}));
        } else if (request.data?.shouldRetry) {
            waitingRequests.push(request);
        } else {
            drop(request);
        }
    }
}

/** Sends a request again whose first answer was of no use. */
export function replay(request: ApiRequest): void {
    push(request);
    process();
}

/** Drops what belongs to the session that ends. */
export function clear(): void {
    const requests = waitingRequests;
    waitingRequests = requests.filter((request) => !request.data?.canCancel);
    requests.filter((request) => request.data?.canCancel).forEach(drop);
}

export function getAll(): readonly ApiRequest[] {
    return waitingRequests;
}
