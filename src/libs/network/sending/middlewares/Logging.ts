import {CONST} from '@/CONST';
import {Log} from '@/libs/base/Log';
import {describeFailure} from '../HttpsError';
import type {Middleware} from '../Request';

/** Without this, each log packet would make a line for the next one, and a quiet app would never stop sending. */
const QUIET_COMMAND = 'Log';

/** Writes down how each request went. What went in and out stays out of the log. */
export const Logging: Middleware = (response, {command, requestID}) => {
    if (command === QUIET_COMMAND) {
        return response;
    }
    const startTime = Date.now();
    Log.info('[Network] Starting request', false, {command, requestID});
    return response.then(
        (answer) => {
            Log.info('[Network] Finished request', false, {command, requestID, jsonCode: answer?.jsonCode, duration: Date.now() - startTime});
            return answer;
        },
        (error: unknown) => {
            const failure = describeFailure(error);
            const parameters = {command, requestID, ...failure, duration: Date.now() - startTime};
            if (failure.name === CONST.ERROR.REQUEST_CANCELLED) {
                Log.info('[Network] Request cancelled', false, parameters);
            } else {
                Log.hmmm('[Network] Request failed', parameters);
            }
            throw error;
        },
    );
};
