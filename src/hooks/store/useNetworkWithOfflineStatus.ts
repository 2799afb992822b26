import {useEffect, useMemo, useRef} from 'react';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useNetwork} from './useNetwork';

/**
 * Whether the app is offline, and since when it is or is not. The two moments change without a new drawing.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useNetworkWithOfflineStatus() {
    const {isOffline, lastOfflineAt: storedOfflineAt} = useNetwork();
    const {getLocalDateFromDatetime} = useLocalize();
    const lastOfflineAt = useRef(isOffline ? getLocalDateFromDatetime(storedOfflineAt) : undefined);
    const lastOnlineAt = useRef(isOffline ? undefined : getLocalDateFromDatetime());
    const wasOffline = useRef(isOffline);

    useEffect(() => {
        if (isOffline !== wasOffline.current) {
            wasOffline.current = isOffline;
            (isOffline ? lastOfflineAt : lastOnlineAt).current = getLocalDateFromDatetime();
        }
    }, [isOffline, getLocalDateFromDatetime]);

    return useMemo(() => ({isOffline, lastOfflineAt, lastOnlineAt}), [isOffline]);
}
