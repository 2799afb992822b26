import {useState} from 'react';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {findSelfDMReportID} from '@/libs/model/ReportUtils';

/**
 * Right after signing in, the person's chats and workspaces are on their way to this device. Their own space is always among them. What has begun
 * without a connection goes on when that returns.
 */
export function useIsFirstLoad(): boolean {
    const {isOffline} = useNetwork();
    const isOnItsWay = useComputed(() => Korund.get(KORUNDKEYS.IS_LOADING_APP) !== false && !findSelfDMReportID(), []);
    const [isFirstLoad, setIsFirstLoad] = useState(true);
    if (isFirstLoad && (isOffline || !isOnItsWay)) {
        setIsFirstLoad(false);
    }
    return isFirstLoad;
}
