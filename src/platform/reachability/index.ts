import NetInfo from '@react-native-community/netinfo';
import {createReachability} from './createReachability';

export type {ReachabilityState, ReachabilityTest} from './types';

// Left alone, the library asks somebody else's server whether there is an internet. It can be told only once, before anybody
// listens: each time it forgets its listeners, and the real-time client is one of them.
NetInfo.configure({reachabilityShouldRun: () => false});

let hasNetwork = true;

export const {configureReachabilityTest, addReachabilityListener, fetchReachability, refreshReachability} = createReachability({
    isConnected: () => hasNetwork,
    watch: (onChange) =>
        NetInfo.addEventListener(({isConnected}) => {
            hasNetwork = isConnected !== false;
            onChange();
        }),
});
