import type {ApiRequest, ApiResponse} from '@/types';
import {enhanceParameters} from './enhanceParameters';
import {xhr} from './HttpUtils';
import {hasReadRequiredDataFromStorage} from './NetworkStore';

/** Sees the answer to a request on its way back. It may hand it on, change it, ask again or fail. No answer at all is `undefined`. */
export type Middleware = (response: Promise<ApiResponse | undefined>, request: ApiRequest, isFromSequentialQueue: boolean) => Promise<ApiResponse | undefined>;

let middlewares: Middleware[] = [];

/** The first one added stands next to the network, the last one next to the caller. */
export function addMiddleware(middleware: Middleware): void {
    middlewares.push(middleware);
}

export function clearMiddlewares(): void {
    middlewares = [];
}

async function makeXHR({command, data, writeID, type, shouldUseSecure, initiatedOffline}: ApiRequest): Promise<ApiResponse> {
    await hasReadRequiredDataFromStorage();
    // Only now, so that the request goes out with the token of this moment.
    const parameters = enhanceParameters(command, writeID ? {...data, writeID} : (data ?? {}));
    return xhr(command, parameters, type, shouldUseSecure, initiatedOffline);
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
