import {Log} from '@/libs/base/Log';
import type {ApiRequest, ApiResponse} from '@/types';
import {hasReadRequiredDataFromStorage} from '../NetworkStore';
import {getPusherSocketID} from '../Pusher';
import {watchSession} from '../sessionGuard';
import {enhanceParameters} from './enhanceParameters';
import {cancelledError} from './HttpsError';
import {xhr} from './HttpUtils';

/** Sees the answer to a request on its way back. It may hand it on, change it, ask again or fail. No answer at all is `undefined`. */
export type Middleware = (response: Promise<ApiResponse | undefined>, request: ApiRequest, isFromSequentialQueue: boolean) => Promise<ApiResponse | undefined>;

let middlewares: Middleware[] = [];

/** The first one added stands next to the network, the last one next to the caller. */
export function addMiddleware(middleware: Middleware): void {
    middlewares.push(middleware);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function clearMiddlewares(): void {
    middlewares = [];
}

/** The server doesn't push a change to the connection that a write names. */
export function readSocketID(command: string): string | undefined {
    const socketID = getPusherSocketID();
    if (socketID === 'null') {
        Log.alert("Pusher socket ID is 'null'. This should not happen.", {command, pusherSocketID: socketID}, true);
        return undefined;
    }
    return socketID;
}

async function makeXHR({command, data, writeID, type, shouldUseSecure, initiatedOffline}: ApiRequest): Promise<ApiResponse> {
    const isSameSession = watchSession();
    await hasReadRequiredDataFromStorage();
    // Only now, so that the request goes out with the token and the connection of this moment. Under an old connection's name the push
    // would overtake the answer, which then counted as old, with all else that it brings.
    const parameters = enhanceParameters(command, writeID ? {...data, writeID, pusherSocketID: readSocketID(command)} : (data ?? {}));
    const response = await xhr(command, parameters, type, shouldUseSecure, initiatedOffline);
    if (!isSameSession()) {
        throw cancelledError();
    }
    return response;
}

/** @param last the chain ends with this middleware; without it, all of them see the answer */
function run(request: ApiRequest, isFromSequentialQueue: boolean, last?: Middleware): Promise<ApiResponse | undefined> {
    const chain = last ? middlewares.slice(0, middlewares.indexOf(last) + 1) : middlewares;
    return chain.reduce<Promise<ApiResponse | undefined>>((response, middleware) => middleware(response, request, isFromSequentialQueue), makeXHR(request));
}

/** Sends a request and leads its answer through the middlewares. */
export function processWithMiddleware(request: ApiRequest, isFromSequentialQueue = false): Promise<ApiResponse | undefined> {
    return run(request, isFromSequentialQueue);
}

/** For a middleware that wants another answer: those after it see only the one that it hands on, so nothing is applied twice. */
export function processAgain(request: ApiRequest, isFromSequentialQueue: boolean, middleware: Middleware): Promise<ApiResponse | undefined> {
    return run(request, isFromSequentialQueue, middleware);
}
