import {createReachability} from './createReachability';

export type {ReachabilityState, ReachabilityTest} from './types';

export const {configureReachabilityTest, addReachabilityListener, fetchReachability, refreshReachability} = createReachability({
    isConnected: () => typeof navigator === 'undefined' || navigator.onLine !== false,
    watch: (onChange) => {
        if (typeof window === 'undefined') {
            return () => {};
        }
        window.addEventListener('online', onChange);
        window.addEventListener('offline', onChange);
        return () => {
            window.removeEventListener('online', onChange);
            window.removeEventListener('offline', onChange);
        };
    },
});
