import type {PlainTranslationKey} from '@/languages';
import type {ApiResponse, Errors} from '@/types';

const TOO_MANY_REQUESTS = 429;

let lastErrorTime = 0;

/** The key of a new error: the time in microseconds. No two are the same, so that the newest of them is always known. */
function createErrorKey(): string {
    lastErrorTime = Math.max(Date.now() * 1000, lastErrorTime + 1);
    return String(lastErrorTime);
}

/** Errors of a record that hold the translation key of their text, so that it is shown in the language of the moment. */
export function getMicroSecondKorundErrorWithTranslationKey(key: PlainTranslationKey, errorKey: number | string = createErrorKey()): Errors {
    return {[errorKey]: key};
}

/** Errors of a record with a text that nobody translates, such as one from the server. */
export function getMicroSecondKorundErrorWithMessage(message: string): Errors {
    return {[createErrorKey()]: message};
}

function getLatestKey(errors: Errors | null | undefined): string | undefined {
    return Object.keys(errors ?? {})
        .sort()
        .at(-1);
}

/** The newest of a record's errors; the empty text when it has none. */
export function getLatestErrorMessage(record: {errors?: Errors | null} | null | undefined): string {
    const key = getLatestKey(record?.errors);
    return (key !== undefined && record?.errors?.[key]) || '';
}

/** What somebody is told whose device could not sign itself in again. */
export function getAuthenticateErrorMessage({jsonCode}: ApiResponse): PlainTranslationKey {
    return jsonCode === TOO_MANY_REQUESTS ? 'session.tooManyAttempts' : 'session.expired';
}
