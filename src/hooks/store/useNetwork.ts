import {useEffect, useRef} from 'react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {Network} from '@/types';
import {useKorundWithSnapshot} from './useKorundWithSnapshot';

type UseNetworkOptions = {
    /** Runs once each time the connection returns. */
    onReconnect?: () => void;
};

export const networkStatusSelector = (network: Network | undefined) =>
    network
        ? {isOffline: network.isOffline, networkStatus: network.networkStatus, lastOfflineAt: network.lastOfflineAt}
        : {...CONST.DEFAULT_NETWORK_DATA, networkStatus: CONST.NETWORK.NETWORK_STATUS.UNKNOWN, lastOfflineAt: undefined};

const READ_OPTIONS = {selector: networkStatusSelector};

/** Whether the app has no connection. As long as nobody knows, it counts as connected. */
export function useNetwork({onReconnect}: UseNetworkOptions = {}) {
    const [network] = useKorundWithSnapshot(KORUNDKEYS.NETWORK, READ_OPTIONS);
    const isStoredOffline = !!network?.isOffline;

    const latestOnReconnect = useRef(onReconnect);
    useEffect(() => {
        latestOnReconnect.current = onReconnect;
    });

    const wasOffline = useRef(isStoredOffline);
    useEffect(() => {
        if (wasOffline.current && !isStoredOffline) {
            latestOnReconnect.current?.();
        }
        wasOffline.current = isStoredOffline;
    }, [isStoredOffline]);

    return {
        isOffline: network?.networkStatus === CONST.NETWORK.NETWORK_STATUS.UNKNOWN ? false : isStoredOffline,
        lastOfflineAt: network?.lastOfflineAt,
    };
}
