import {isEqual, Korund} from '@/korund';
import {withoutMarks} from '@/libs/model/PolicyUtils';
import type {ApiRequest, KorundData} from '@/types';
import {readAsOnServer} from '../../refusals/ChainNotes';
import {catchUp} from '../../updates/catchUp';
import {findWholeCommand} from './descriptions';
import {mergeChange} from './mergeChange';
import {keepChanged, leaveValuesToServer} from './ownChanges';

type Parameters = Readonly<Record<string, unknown>>;

const isJSON = (parameter: unknown, described: unknown): parameter is string => typeof parameter === 'string' && typeof described === 'object';

const withoutAnyMarks = (value: unknown) => (Array.isArray(value) ? value.map(withoutMarks) : withoutMarks(value));

/**
 * What a write has to remember when its command says more than somebody has changed: the parameters as they would be without the change.
 * Call it before the change reaches the store.
 */
export function rememberUnchanged(
    command: string,
    parameters: Parameters,
    {optimisticData, successData}: KorundData,
): Pick<ApiRequest, 'successData' | 'unchanged'> {
    const whole = findWholeCommand(command, parameters);
    const record = whole && Korund.get(whole.key);
    return whole && record ? {unchanged: whole.describe(record), successData: successData && keepChanged(successData, whole.key, optimisticData)} : {};
}

/**
 * Gives a write the parameters that it is sent with: its own change, and all else as the server has it by now. The request in the queue stays
 * as it is, so each attempt is made anew.
 */
export async function completeParameters(request: ApiRequest): Promise<ApiRequest> {
    const {command, data = {}, unchanged, successData} = request;
    const whole = findWholeCommand(command, data);
    if (!whole || !unchanged) {
        return request;
    }
    await catchUp();
    await Korund.load([whole.key]);
    const record = readAsOnServer(whole.key, request);
    if (!record) {
        // It has gone with the right to change it, and the server says so.
        return request;
    }
    const now = whole.describe(record);
    const changed = Object.keys(unchanged).filter((name) => !isEqual(unchanged[name], now[name]));
    if (changed.length === 0) {
        return request;
    }
    const merged = changed.map((name) => {
        const own = data[name];
        const isText = isJSON(own, unchanged[name] ?? now[name]);
        const value = mergeChange(unchanged[name], isText ? withoutAnyMarks(JSON.parse(own)) : own, now[name]);
        return [name, isText ? JSON.stringify(value) : value];
    });
    return {...request, data: {...data, ...Object.fromEntries(merged)}, successData: successData && leaveValuesToServer(successData, whole.key)};
}
