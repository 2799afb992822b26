/*
 * Passes an error to the tracing service with tags for the function and the kind of error, a third
 * tag when a code is known, and the details that the caller gave as extras.
 */
import {CONST} from '@/CONST';
import {captureException} from '@/platform/errorTracing';

type AuthenticationErrorDetails = {
    errorType: 'missing_params' | 'network_retry' | 'auth_failure';
    functionName: string;
    jsonCode?: number;
    command?: string;
    commandName?: string;
    errorMessage?: string;
    /** Names only. */
    providedParameters?: readonly string[];
};

const {TAG_AUTHENTICATION_FUNCTION, TAG_AUTHENTICATION_ERROR_TYPE, TAG_AUTHENTICATION_JSON_CODE} = CONST.TELEMETRY;

/** Reports that somebody could not be signed in, or not be kept signed in. */
export function trackAuthenticationError(
    error: Error,
    {errorType, functionName, jsonCode, command, commandName, errorMessage, providedParameters}: AuthenticationErrorDetails,
): void {
    // A code of 0 still gets its tag, since only `undefined` is left out. The extras are tested
    // for truth: an empty message is dropped, an empty list of parameters is kept.
    captureException(error, {
        tags: {
            [TAG_AUTHENTICATION_FUNCTION]: functionName,
            [TAG_AUTHENTICATION_ERROR_TYPE]: errorType,
            ...(jsonCode === undefined ? {} : {[TAG_AUTHENTICATION_JSON_CODE]: String(jsonCode)}),
        },
        extra: {
            ...(command && {command}),
            ...(commandName && {commandName}),
            ...(errorMessage && {errorMessage}),
            ...(providedParameters && {providedParameters}),
        },
    });
}
