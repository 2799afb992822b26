import {useSyncExternalStore} from 'react';
import {isClientTheLeader, onLeadershipChange} from '@/libs/network/ActiveClientManager';

/** False in a window of the browser while another one leads. */
export function useIsClientTheLeader(): boolean {
    return useSyncExternalStore(onLeadershipChange, isClientTheLeader, isClientTheLeader);
}
