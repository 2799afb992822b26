import {Log} from '@/libs/base/Log';

type Details = Record<string, boolean | number | string>;

const ID_LENGTH = 7;

/**
 * Logs the start and the end of a step of typing, so that a field that hangs can be traced to it. A failure is logged and goes on.
 *
 * @param run may add to the last line of the log, and say in other words how it went
 */
export function traceSearchStep<Result>(
    idPrefix: string,
    step: string,
    details: Details,
    run: (report: (details: Details, ending?: string) => void) => Result,
): Result {
    const startTime = Date.now();
    const actionID = `${idPrefix}${startTime}_${Math.random()
        .toString(36)
        .slice(2, 2 + ID_LENGTH)
        .padEnd(ID_LENGTH, '0')}`;
    const getTimes = () => ({actionID, duration: Date.now() - startTime, timestamp: Date.now()});
    const outcome = {details: {}, ending: `${step} completed`};
    Log.info(`[CMD_K_DEBUG] ${step} started`, false, {actionID, ...details, timestamp: startTime});
    try {
        const result = run((endDetails, ending = outcome.ending) => Object.assign(outcome, {details: endDetails, ending}));
        Log.info(`[CMD_K_DEBUG] ${outcome.ending}`, false, {...getTimes(), ...outcome.details});
        return result;
    } catch (error) {
        Log.alert(`[CMD_K_FREEZE] ${step} failed`, {...getTimes(), ...details, error: String(error)});
        throw error;
    }
}
