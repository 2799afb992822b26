import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {getNetworkHandlers} from '../handlers';

let lastFullReconnectTime = '';
let reconnectAppIfFullReconnectBefore = '';

/** The server may name a time before which no client's data are good enough. Times in the store's format compare as text. */
export function doFullReconnectIfNecessary(): void {
    if (lastFullReconnectTime >= reconnectAppIfFullReconnectBefore) {
        return;
    }
    Log.info('Full reconnect triggered', false, {lastFullReconnectTime, reconnectAppIfFullReconnectBefore});
    getNetworkHandlers().reconnectApp?.();
}

/** Watches both times for the rest of the run. */
export function watchFullReconnects(): void {
    Korund.connectWithoutView({
        key: KORUNDKEYS.LAST_FULL_RECONNECT_TIME,
        callback: (time) => {
            lastFullReconnectTime = time ?? '';
            doFullReconnectIfNecessary();
        },
    });
    Korund.connectWithoutView({
        key: KORUNDKEYS.NVP_RECONNECT_APP_IF_FULL_RECONNECT_BEFORE,
        callback: (time) => {
            reconnectAppIfFullReconnectBefore = time ?? '';
            doFullReconnectIfNecessary();
        },
    });
}
