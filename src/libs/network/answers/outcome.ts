import {CONST} from '@/CONST';
import type {KorundUpdate} from '@/korund';
import {Log} from '@/libs/base/Log';
import type {ApiRequest, ApiResponse} from '@/types';
import {explainRefusal} from '../refusals/explainRefusal';

const FAILURE_DATA_WITHHELD_CODE = 460;

/** Whether an answer calls for the failure data of its request. */
export function isRefusal({jsonCode}: ApiResponse): boolean {
    return jsonCode !== CONST.JSON_CODE.SUCCESS && jsonCode !== FAILURE_DATA_WITHHELD_CODE;
}

/** What a request leaves in the store by itself, whatever the server sends along. */
export function getOutcome({successData, failureData, finallyData}: ApiRequest, response: ApiResponse): {settled: KorundUpdate[]; last: KorundUpdate[]} {
    const last = finallyData ?? [];
    if (response.jsonCode === FAILURE_DATA_WITHHELD_CODE) {
        Log.info('[KorundUpdateManager] Received 460 status code, not applying failure data');
        return {settled: [], last};
    }
    return {settled: isRefusal(response) ? explainRefusal(failureData ?? [], response) : (successData ?? []), last};
}
