import {startTimer} from '@/common/timers';
import type {ReachabilityState, ReachabilityTest} from './types';

/** What the device knows of its own connection. */
export type DeviceConnection = {
    /** False only when there surely is none. */
    isConnected: () => boolean;
    /** Calls back when the connection has changed. Returns what ends that. */
    watch: (onChange: () => void) => () => void;
};

/** A device tells when it loses its network, but not when the server comes back. */
const RETRY_DELAY_MS = 5000;

/** Finds out whether the app's own server can be reached: a device on a network without a way out believes that it is online. */
export function createReachability({isConnected, watch}: DeviceConnection) {
    const listeners = new Set<(state: ReachabilityState) => void>();
    let reachabilityTest: ReachabilityTest | undefined;
    let state: ReachabilityState = {isInternetReachable: null};
    let runningTest: Promise<void> | undefined;
    let cancelRetry = () => {};
    let stopWatching = () => {};

    async function isReachable({url, method, test, timeoutMs}: ReachabilityTest): Promise<boolean> {
        if (!isConnected()) {
            return false;
        }
        // Phones have no `AbortSignal.timeout`.
        const controller = new AbortController();
        const cancelTimeout = startTimer(() => controller.abort(), timeoutMs);
        try {
            return await test(await fetch(url, {method, signal: controller.signal, credentials: 'omit', cache: 'no-store'}));
        } catch {
            return false;
        } finally {
            cancelTimeout();
        }
    }

    async function runTest(): Promise<void> {
        cancelRetry();
        if (!reachabilityTest) {
            return;
        }
        state = {isInternetReachable: await isReachable(reachabilityTest)};
        listeners.forEach((listener) => {
            listener(state);
        });
        if (!state.isInternetReachable && listeners.size > 0) {
            cancelRetry = startTimer(refreshReachability, RETRY_DELAY_MS);
        }
    }

    /** Tests again. Listeners hear of the outcome. */
    function refreshReachability(): Promise<void> {
        runningTest ??= runTest().finally(() => {
            runningTest = undefined;
        });
        return runningTest;
    }

    return {
        refreshReachability,

        configureReachabilityTest(test: ReachabilityTest): void {
            reachabilityTest = test;
        },

        /** Tells the state now and whenever it has been tested. Returns what ends it. */
        addReachabilityListener(listener: (state: ReachabilityState) => void): () => void {
            listeners.add(listener);
            if (listeners.size === 1) {
                stopWatching = watch(refreshReachability);
            }
            refreshReachability();
            return () => {
                listeners.delete(listener);
                if (listeners.size === 0) {
                    cancelRetry();
                    stopWatching();
                }
            };
        },

        async fetchReachability(): Promise<ReachabilityState> {
            await refreshReachability();
            return state;
        },
    };
}
