import NetInfo from '@react-native-community/netinfo';
import type {ReachabilityState, ReachabilityTest} from './types';

export type {ReachabilityState, ReachabilityTest} from './types';

export function configureReachabilityTest({url, method, test, timeoutMs}: ReachabilityTest): void {
    NetInfo.configure({
        reachabilityUrl: url,
        reachabilityMethod: method,
        reachabilityTest: test,
        reachabilityRequestTimeout: timeoutMs,
        // The system's own answer is about the internet, not about the app's server.
        useNativeReachability: false,
    });
}

/** Tells the state now and whenever it changes. Returns what ends it. */
export function addReachabilityListener(listener: (state: ReachabilityState) => void): () => void {
    return NetInfo.addEventListener(({isInternetReachable}) => listener({isInternetReachable}));
}

export async function fetchReachability(): Promise<ReachabilityState> {
    const {isInternetReachable} = await NetInfo.fetch();
    return {isInternetReachable};
}

/** Tests again. Listeners hear of the outcome. */
export async function refreshReachability(): Promise<void> {
    await NetInfo.refresh();
}
