import {CONST} from '@/CONST';

/** The server gave no answer that can be used. */
export class HttpsError extends Error {
    /** The HTTP status, or an empty text when the request never got that far. */
    readonly status: string;

    readonly title: string;

    constructor({message, status = '', title = ''}: {message: string; status?: string; title?: string}) {
        super(message);
        this.name = 'HttpsError';
        this.status = status;
        this.title = title;
    }
}

/** What of a failure can be logged, whatever was thrown. */
export function describeFailure(error: unknown): {name: string; message: string; status: string} {
    if (!(error instanceof Error)) {
        return {name: 'unknown', message: String(error), status: ''};
    }
    return {name: error.name, message: error.message, status: error instanceof HttpsError ? error.status : ''};
}

/** For a request that was given up on this side. Nobody should try it again. */
export function cancelledError(): Error {
    const error = new Error('The request was cancelled.');
    error.name = CONST.ERROR.REQUEST_CANCELLED;
    return error;
}
