/*
 * Spots the refusal that a support session gets for a command, turns off the request's retry flag
 * and opens the dialog, while the answer itself goes on unchanged.
 */
import {Log} from '@/libs/base/Log';
import {isSupportAuthToken} from '../../NetworkStore';
import {showTendaraPermissionDenied} from '../failureDialogs';
import type {Middleware} from '../Request';

const NOT_ALLOWED_CODE = 411;
const NOT_ALLOWED_MESSAGE = 'You are not authorized to take this action when support logged in.';

/** Tells a support agent that the customer's session does not allow a command, and stops its retries. */
export const TendaraPermission: Middleware = async (responsePromise, request) => {
    const response = await responsePromise;
    // Code and text must both match: a 411 with another message, or one outside a support session,
    // passes like any other answer.
    const isRefused =
        isSupportAuthToken() &&
        response?.jsonCode === NOT_ALLOWED_CODE &&
        typeof response.message === 'string' &&
        response.message.includes(NOT_ALLOWED_MESSAGE);
    if (isRefused) {
        if (request.data) {
            // Set on the request's own data, so other holders of that object see it too.
            request.data.shouldRetry = false;
        }
        const command = request.command || 'unknown';
        Log.info('Tendara insufficient permissions; suppressing retry', false, {command});
        showTendaraPermissionDenied({command});
    }
    return response;
};
