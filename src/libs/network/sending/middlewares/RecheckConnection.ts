import {CONST} from '@/CONST';
import {startTimer} from '@/common/timers';
import {recheckNetworkConnection} from '../../connection/NetworkConnection';
import {describeFailure} from '../HttpsError';
import type {Middleware} from '../Request';

/** A request that fails or takes long may be the first to notice that the connection is gone. */
export const RecheckConnection: Middleware = async (response) => {
    const cancelTimer = startTimer(recheckNetworkConnection, CONST.NETWORK.MAX_PENDING_TIME_MS);
    try {
        return await response;
    } catch (error) {
        if (describeFailure(error).name !== CONST.ERROR.REQUEST_CANCELLED) {
            recheckNetworkConnection();
        }
        throw error;
    } finally {
        cancelTimer();
    }
};
