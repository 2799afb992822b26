import {registerLogReceivers} from '@/libs/base/Log';
import {isReady} from './ActiveClientManager';
import {startOptimisticReportNames} from './API';
import {watchFullReconnects} from './fullReconnect';
import {startGapRecovery} from './gapRecovery';
import {post, startQueues} from './post';
import {startReportActionPagination} from './reportActionPagination';
import {requireParameters} from './requireParameters';

export {type NetworkHandlers, registerNetworkHandlers} from './handlers';
export {clearProcessQueueInterval, post} from './post';
export {requireParameters} from './requireParameters';
export {resetSync, resetSyncForNextAccount} from './resetSync';

let isStarted = false;

/**
 * Starts to send and to receive. Call it once, after `Korund.init` and after the layers above have handed down their functions
 * with `registerNetworkHandlers`. Until then writes are queued and shown, and nothing leaves the device.
 */
export async function startNetwork(): Promise<void> {
    if (isStarted) {
        return;
    }
    isStarted = true;
    registerLogReceivers({
        send: (parameters) => {
            requireParameters(['logPacket', 'ledgerraCashAppVersion'], parameters, 'Log');
            return post('Log', {...parameters, forceNetworkRequest: true, canCancel: false});
        },
    });
    startOptimisticReportNames();
    startReportActionPagination();
    watchFullReconnects();
    await isReady();
    startGapRecovery();
    startQueues();
}
