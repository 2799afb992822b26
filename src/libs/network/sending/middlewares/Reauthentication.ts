import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import type {ApiRequest, ApiResponse} from '@/types';
import {triggerReconnectionCallbacks} from '../../connection/NetworkConnection';
import {getNetworkHandlers} from '../../handlers';
import {getAuthToken, isAuthenticating, isOffline, setIsAuthenticating} from '../../NetworkStore';
import {RequestThrottle} from '../../queue/RequestThrottle';
import {watchSession} from '../../sessionGuard';
import {cancelledError} from '../HttpsError';
import * as MainQueue from '../MainQueue';
import {type Middleware, processAgain} from '../Request';

export const reauthThrottle = new RequestThrottle('Re-authentication');

let runningReauthentication: Promise<boolean> | null = null;

/** Requests that have been sent again with a fresh token. When that isn't accepted either, another one won't help. */
const resentRequests = new WeakSet<ApiRequest>();

/** Forgets a re-authentication under way and all failed attempts. */
export function resetReauthentication(): void {
    runningReauthentication = null;
    reauthThrottle.clear();
}

async function attemptUntilAnswered(command: string): Promise<boolean> {
    const isSameSession = watchSession();
    const {reauthenticateAttempt, redirectToSignIn} = getNetworkHandlers();
    if (!reauthenticateAttempt) {
        Log.alert('[Reauthentication] Nobody has registered how to sign in again');
        return false;
    }
    while (isSameSession()) {
        try {
            const hasFreshToken = await reauthenticateAttempt(command);
            if (hasFreshToken) {
                reauthThrottle.clear();
            }
            return hasFreshToken;
        } catch (error) {
            try {
                await reauthThrottle.sleep(error, 'Authenticate');
            } catch {
                setIsAuthenticating(false);
                Log.hmmm('Redirecting to Sign In because we failed to reauthenticate after multiple attempts', {error});
                await redirectToSignIn?.('passwordForm.error.fallback');
                return false;
            }
        }
    }
    return false;
}

/** Signs in again with the stored credentials. Whoever asks meanwhile shares the answer: true when there is a fresh token. */
export function reauthenticate(command = ''): Promise<boolean> {
    if (runningReauthentication) {
        return runningReauthentication;
    }
    const reauthentication: Promise<boolean> = attemptUntilAnswered(command).finally(() => {
        if (runningReauthentication === reauthentication) {
            runningReauthentication = null;
        }
    });
    runningReauthentication = reauthentication;
    return reauthentication;
}

function mayReauthenticate(request: ApiRequest): boolean {
    const {data} = request;
    return !!(data?.shouldRetry || data?.apiRequestType) && !data?.skipReauthentication && !resentRequests.has(request);
}

async function sendAgain(request: ApiRequest, isFromSequentialQueue: boolean): Promise<ApiResponse | undefined> {
    resentRequests.add(request);
    try {
        return await processAgain(request, isFromSequentialQueue, Reauthentication);
    } finally {
        resentRequests.delete(request);
    }
}

function replayOnce(request: ApiRequest): void {
    resentRequests.add(request);
    MainQueue.replay(request);
}

function finish(response: ApiResponse, request: ApiRequest, isFromSequentialQueue: boolean): ApiResponse {
    if (!isFromSequentialQueue) {
        request.resolve?.(response);
    }
    return response;
}

/** Several requests may have gone out with the old token. When the last of them comes back, the new one may be there already. */
async function getFreshToken(command: string, refusedToken: string | null | undefined): Promise<boolean> {
    return (!!refusedToken && !!getAuthToken() && getAuthToken() !== refusedToken) || reauthenticate(command);
}

async function handleExpiredToken(
    response: ApiResponse,
    request: ApiRequest,
    isFromSequentialQueue: boolean,
    refusedToken: string | null | undefined,
): Promise<ApiResponse | undefined> {
    const requestType = request.data?.apiRequestType;
    if (!requestType && isAuthenticating()) {
        // Waits in the main queue until the sign-in is over.
        MainQueue.replay(request);
        return response;
    }

    const isSameSession = watchSession();
    let hasFreshToken: boolean;
    try {
        hasFreshToken = await getFreshToken(request.command, refusedToken);
    } catch (error) {
        if (isFromSequentialQueue || requestType) {
            throw new Error('Failed to reauthenticate', {cause: error});
        }
        MainQueue.replay(request);
        return undefined;
    }
    if (!isSameSession()) {
        // What one person has asked for is never sent in the name of the next.
        throw cancelledError();
    }
    if (!hasFreshToken) {
        return undefined;
    }
    if (requestType === CONST.API_REQUEST_TYPE.READ) {
        triggerReconnectionCallbacks('read request made with expired authToken');
    }
    if (isFromSequentialQueue || requestType) {
        // Also a read: nobody else would ask again for the page that somebody has opened.
        return sendAgain(request, isFromSequentialQueue);
    }
    replayOnce(request);
    return undefined;
}

/** Gets a new token when the old one has expired, and tells the callers of the main queue how their requests went. */
export const Reauthentication: Middleware = async (responsePromise, request, isFromSequentialQueue) => {
    const token = getAuthToken();
    try {
        const response = await responsePromise;
        if (!response) {
            Log.hmmm('Undefined data in Reauthentication');
            return undefined;
        }
        if (response.jsonCode !== CONST.JSON_CODE.NOT_AUTHENTICATED) {
            return finish(response, request, isFromSequentialQueue);
        }
        if (isOffline()) {
            throw new Error('Unable to reauthenticate because we are offline');
        }
        if (!mayReauthenticate(request)) {
            return finish(response, request, isFromSequentialQueue);
        }
        return await handleExpiredToken(response, request, isFromSequentialQueue, token);
    } catch (error) {
        if (isFromSequentialQueue) {
            throw error;
        }
        request.resolve?.({jsonCode: CONST.JSON_CODE.UNABLE_TO_RETRY});
        return undefined;
    }
};
