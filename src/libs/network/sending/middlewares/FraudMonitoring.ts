import {Log} from '@/libs/base/Log';
import {getNetworkHandlers} from '../../handlers';
import type {Middleware} from '../Request';

/** Shows each answer to the fraud protection and hands it on as it is, whatever that makes of it. */
export const FraudMonitoring: Middleware = async (responsePromise, {command}) => {
    const response = await responsePromise;
    try {
        getNetworkHandlers().monitorFraud?.(command, response);
    } catch (error) {
        Log.hmmm('[Fraud Protection] Unable to look at an answer', {command, error});
    }
    return response;
};
