import {CONST} from '@/CONST';
import {startInterval} from '@/common/timers';
import {getAppVersion} from '@/platform/appInfo';
import type {ApiRequestData, ApiResponse} from '@/types';
import * as SequentialQueue from '../queue/SequentialQueue';
import * as MainQueue from './MainQueue';

let stopProcessing: (() => void) | undefined;

/** Starts the two queues. Call it when it is known which client leads. */
export function startQueues(): void {
    SequentialQueue.start();
    stopProcessing ??= startInterval(MainQueue.process, CONST.NETWORK.PROCESS_REQUEST_DELAY_MS);
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function clearProcessQueueInterval(): void {
    stopProcessing?.();
    stopProcessing = undefined;
}

/**
 * Sends a request past the write queue and gives its answer. It is not kept over a restart.
 * When the server can't be reached, the answer has the code `CONST.JSON_CODE.UNABLE_TO_RETRY`.
 */
export function post(command: string, data: ApiRequestData = {}, type: string = CONST.NETWORK.METHOD.POST, shouldUseSecure = false): Promise<ApiResponse> {
    return new Promise((resolve, reject) => {
        MainQueue.push({
            command,
            data: {...data, shouldRetry: data.shouldRetry ?? true, canCancel: data.canCancel ?? true, appversion: getAppVersion()},
            type,
            shouldUseSecure,
            resolve,
            reject,
        });
        if (data.shouldProcessImmediately !== false) {
            MainQueue.process();
        }
    });
}
