import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {Log} from '@/libs/base/Log';
import type {ApiResponse} from '@/types';
import {getCommandURL, isOwnHost} from '../ApiUtils';
import {keepUnderstoodUpdates} from '../answers/keepUnderstoodUpdates';
import {setTimeSkew} from '../connection/NetworkActions';
import {cancelledError, HttpsError} from './HttpsError';
import {prepareRequestPayload} from './prepareRequestPayload';

/** A connection that died without a word must not hold up the queue for good. Files may take longer on a slow line. */
const ANSWER_TIMEOUT_MS = 2 * 60 * 1000;
const UPLOAD_TIMEOUT_MS = 15 * 60 * 1000;
const SECOND_MS = 1000;

const HTTP_STATUS = {
    DUPLICATE_RECORD: 409,
    THROTTLED: 429,
} as const;

type RunningRequest = {command: string; controller: AbortController};

const runningRequests = new Set<RunningRequest>();

function messageForStatus(status: number): string {
    switch (status) {
        case HTTP_STATUS.DUPLICATE_RECORD:
            return CONST.ERROR.DUPLICATE_RECORD;
        case HTTP_STATUS.THROTTLED:
            return CONST.ERROR.THROTTLED;
        default:
            return `The server answered with the HTTP status ${status}.`;
    }
}

function isApiResponse(value: unknown): value is ApiResponse {
    return typeof value === 'object' && value !== null && 'jsonCode' in value && typeof value.jsonCode === 'number';
}

/** Reads an answer. What it holds is never logged: it may come from anybody between this device and the server. */
async function readAnswer(command: string, answer: Response): Promise<ApiResponse> {
    if (!answer.ok) {
        throw new HttpsError({message: messageForStatus(answer.status), status: String(answer.status)});
    }
    const text = await answer.text();
    let content: unknown;
    try {
        content = JSON.parse(text);
    } catch {
        content = undefined;
    }
    if (!isApiResponse(content)) {
        Log.hmmm('[HttpUtils] The answer is not one of the API', {command, length: text.length});
        throw new HttpsError({message: 'The answer is not one of the API.', status: String(answer.status)});
    }
    return content.korundData === undefined ? content : {...content, korundData: keepUnderstoodUpdates(content.korundData, command)};
}

/**
 * The answers that bring many records also show how far this device's clock is behind, or ahead. The server has told a whole second, of
 * some moment while it was being asked: within that the clock counts as right.
 */
function noteServerTime(command: string, answer: Response, askedAt: number): void {
    const serverTime = Date.parse(answer.headers.get('date') ?? '');
    if (!Number.isNaN(serverTime) && (command === WRITE_COMMANDS.OPEN_APP || command === WRITE_COMMANDS.RECONNECT_APP)) {
        setTimeSkew(Math.max(serverTime - Date.now(), Math.min(0, serverTime + SECOND_MS - askedAt)));
    }
}

/** Sends a command and gives its answer. Rejects when there is none that can be used. */
export async function xhr(
    command: string,
    data: Readonly<Record<string, unknown>>,
    type: string = CONST.NETWORK.METHOD.POST,
    shouldUseSecure = false,
    initiatedOffline = false,
): Promise<ApiResponse> {
    const url = getCommandURL({command, shouldUseSecure});
    if (!isOwnHost(url)) {
        throw new HttpsError({message: 'Commands carry the sign-in token, so they go to the hosts of the configuration only.'});
    }

    const request: RunningRequest = {command, controller: new AbortController()};
    const {signal} = request.controller;
    runningRequests.add(request);
    let isTimedOut = false;
    const cancelTimeout = startTimer(
        () => {
            isTimedOut = true;
            request.controller.abort();
        },
        data.file || data.receipt ? UPLOAD_TIMEOUT_MS : ANSWER_TIMEOUT_MS,
    );
    try {
        const body = await prepareRequestPayload(command, data, initiatedOffline);
        // A browser forgets the pictures that it has kept only when such an answer may also touch its cookies.
        const credentials = command === SIDE_EFFECT_REQUEST_COMMANDS.LOG_OUT ? 'include' : 'omit';
        const askedAt = Date.now();
        const answer = await fetch(url, {method: type, body, signal, credentials});
        noteServerTime(command, answer, askedAt);
        const response = await readAnswer(command, answer);
        if (signal.aborted) {
            throw cancelledError();
        }
        return response;
    } catch (error) {
        if (isTimedOut) {
            throw new HttpsError({message: 'The server did not answer in time.'});
        }
        if (signal.aborted) {
            throw cancelledError();
        }
        throw error instanceof HttpsError ? error : new HttpsError({message: error instanceof Error ? error.message : String(error)});
    } finally {
        cancelTimeout();
        runningRequests.delete(request);
    }
}

/** Gives up the requests that are on their way: those of one command, or all. */
export function cancelPendingRequests(command?: string): void {
    for (const request of runningRequests) {
        if (!command || request.command === command) {
            request.controller.abort();
        }
    }
}
