import {startTimer} from '@/common/timers';
import type {ReachabilityState, ReachabilityTest} from './types';

export type {ReachabilityState, ReachabilityTest} from './types';

/** A browser tells when the device loses its network, but not when the server comes back. */
const RETRY_DELAY_MS = 5000;

const listeners = new Set<(state: ReachabilityState) => void>();
let reachabilityTest: ReachabilityTest | undefined;
let state: ReachabilityState = {isInternetReachable: null};
let runningTest: Promise<void> | undefined;
let cancelRetry = () => {};

async function isReachable({url, method, test, timeoutMs}: ReachabilityTest): Promise<boolean> {
    if (typeof navigator !== 'undefined' && navigator.onLine === false) {
        return false;
    }
    try {
        return await test(await fetch(url, {method, signal: AbortSignal.timeout(timeoutMs), credentials: 'omit', cache: 'no-store'}));
    } catch {
        return false;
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
export function refreshReachability(): Promise<void> {
    runningTest ??= runTest().finally(() => {
        runningTest = undefined;
    });
    return runningTest;
}

export function configureReachabilityTest(test: ReachabilityTest): void {
    reachabilityTest = test;
}

/** Tells the state now and whenever it has been tested. Returns what ends it. */
export function addReachabilityListener(listener: (state: ReachabilityState) => void): () => void {
    listeners.add(listener);
    if (listeners.size === 1 && typeof window !== 'undefined') {
        window.addEventListener('online', refreshReachability);
        window.addEventListener('offline', refreshReachability);
    }
    refreshReachability();
    return () => {
        listeners.delete(listener);
        if (listeners.size === 0) {
            cancelRetry();
            if (typeof window !== 'undefined') {
                window.removeEventListener('online', refreshReachability);
                window.removeEventListener('offline', refreshReachability);
            }
        }
    };
}

export async function fetchReachability(): Promise<ReachabilityState> {
    await refreshReachability();
    return state;
}
