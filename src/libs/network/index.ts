import {registerLogReceivers} from '@/libs/base/Log';
import {isReady} from './ActiveClientManager';
import {startChoosingServer} from './ApiUtils';
import {startHearingAnswers} from './answers/windowAnswers';
import {startFollowingNetworkRecord} from './connection/NetworkConnection';
import {startNetworkStore} from './NetworkStore';
import * as SequentialQueue from './queue/SequentialQueue';
import {addMiddlewares} from './sending/middlewares';
import {startReportActionPagination} from './sending/middlewares/reportActionPagination';
import {post, startQueues} from './sending/post';
import {requireParameters} from './sending/requireParameters';
import {startSessionGuard} from './sessionGuard';
import {watchFullReconnects} from './updates/fullReconnect';
import {startGapRecovery} from './updates/gapRecovery';
import {startCountingUpdates} from './updates/lastUpdateID';
import {startTakingBack} from './writing/wayBack';

export {type NetworkHandlers, registerNetworkHandlers} from './handlers';
export {resetSync, resetSyncForNextAccount} from './resetSync';
export {/** @deprecated Nothing uses this. It stays because its name is agreed. */ clearProcessQueueInterval, post} from './sending/post';
export {requireParameters} from './sending/requireParameters';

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
