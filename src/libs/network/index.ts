import {registerLogReceivers} from '@/libs/base/Log';
import {isReady} from './ActiveClientManager';
import {addMiddlewares} from './API';
import {startChoosingServer} from './ApiUtils';
import {watchFullReconnects} from './fullReconnect';
import {startGapRecovery} from './gapRecovery';
import {startCountingUpdates} from './lastUpdateID';
import {startFollowingNetworkRecord} from './NetworkConnection';
import {startNetworkStore} from './NetworkStore';
import {post, startQueues} from './post';
import {startReportActionPagination} from './reportActionPagination';
import {requireParameters} from './requireParameters';
import * as SequentialQueue from './SequentialQueue';
import {startSessionGuard} from './sessionGuard';
import {startTakingBack} from './unanswered';
import {startHearingAnswers} from './windowAnswers';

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
    startSessionGuard();
    startNetworkStore();
    startChoosingServer();
    startFollowingNetworkRecord();
    startCountingUpdates();
    startTakingBack();
    addMiddlewares();
    SequentialQueue.open();
    registerLogReceivers({
        send: (parameters) => {
            requireParameters(['logPacket', 'ledgerraCashAppVersion'], parameters, 'Log');
            return post('Log', {...parameters, forceNetworkRequest: true, canCancel: false});
        },
    });
    startReportActionPagination();
    startHearingAnswers();
    watchFullReconnects();
    await isReady();
    startGapRecovery();
    startQueues();
}
