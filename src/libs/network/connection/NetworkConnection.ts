/*
 * Decides whether the app counts as offline and tells registered callbacks when the connection is
 * back. Reachability states pass through `handleReachability` to `setOfflineStatus`, which hands
 * the status to the network actions and, on a change from offline to online, fires the callbacks.
 * `testAnswer` judges the server itself and leaves its verdict in module variables that later
 * decisions read. The network record steers from the other side: its switches force offline or
 * play a poor connection, and no reachability state counts until `startFollowingNetworkRecord` has
 * delivered that record once.
 */
import {CONFIG} from '@/CONFIG';
import {CONST} from '@/CONST';
import {startInterval, startTimer} from '@/common/timers';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Log} from '@/libs/base/Log';
import {addBecameActiveListener} from '@/platform/appState';
import {addReachabilityListener, configureReachabilityTest, fetchReachability, type ReachabilityState, refreshReachability} from '@/platform/reachability';
import type {ConnectionChanges, Network, NetworkStatus} from '@/types';
import {setConnectionChanges, setIsOffline, setNetWorkStatus, setNetworkLastOffline, setPoorConnectionTimeoutID} from './NetworkActions';

const HOUR_MS = 60 * 60 * 1000;

const RECONNECTION_INTERVAL_MS = 5000;

/** After a fall of the server all devices would return at the same moment, so each waits a while of its own. */
const MAX_RECONNECTION_DELAY_MS = 61_000;

/**
 * A step lasts MIN plus a random share of RANDOM, so from 2000 ms to just under 5000 ms; a draw of
 * 0.5 gives 3500 ms.
 */
const SIMULATION_STEP_MS = {MIN: 2000, RANDOM: 3000} as const;

let isOfflineStatus = false;
let isServerUp = true;
let wasServerDown = false;

const reconnectionCallbacks = new Map<number, () => void>();
let nextCallbackNumber = 0;
/**
 * Negative infinity lets the first trigger through, whatever the clock says.
 */
let lastReconnectionTime = Number.NEGATIVE_INFINITY;

/** At most one refresh at a time, and none too soon after the last. */
export const recheckNetworkState = {isCheckPending: false, lastCheckTimestamp: 0};

let hasReadNetwork = false;
let wasOfflineInRecord = false;
let shouldForceOffline = false;
let isSimulatingPoorConnection = false;
let connectionChanges: ConnectionChanges | undefined;

function now(): string {
    return new Date().toISOString();
}

/** Counts how often the connection comes and goes, hour by hour. */
function trackConnectionChanges(): void {
    if (!connectionChanges?.startTime) {
        setConnectionChanges({startTime: Date.now(), amount: 1});
        return;
    }
    const amount = (connectionChanges.amount ?? 0) + 1;
    // Whole hours only: after 59 minutes this is 0 and just the new amount is stored, after 90
    // minutes it is 1, so the total is logged and a new window begins. The change that closes a
    // window is in its logged total, hence the new one starts at 0 and not at 1.
    const hours = Math.trunc((Date.now() - connectionChanges.startTime) / HOUR_MS);
    if (hours < 1) {
        setConnectionChanges({amount});
        return;
    }
    Log.info(
        `[NetworkConnection] Connection has changed ${amount} time(s) for the last ${hours} hour(s). Poor connection simulation is turned ${isSimulatingPoorConnection ? 'on' : 'off'}`,
    );
    setConnectionChanges({startTime: Date.now(), amount: 0});
}

export function setOfflineStatus(isOffline: boolean, reason = ''): void {
    trackConnectionChanges();
    setIsOffline(isOffline, reason);
    // Compares with the status before this call, so `isOfflineStatus` may only be overwritten
    // afterwards. Repeating "online" fires nothing, though it still counts as a change above.
    if (isOfflineStatus && !isOffline) {
        triggerReconnectionCallbacks('offline status changed');
    }
    isOfflineStatus = isOffline;
}

/** Tells everybody who registered that data may have been missed. At most once in five seconds; more are dropped. */
export function triggerReconnectionCallbacks(reason: string): void {
    if (Date.now() - lastReconnectionTime < RECONNECTION_INTERVAL_MS) {
        return;
    }
    lastReconnectionTime = Date.now();
    // `wasServerDown` stays set until a trigger gets this far with the server up. A trigger
    // dropped by the interval above returns earlier and so leaves the random delay to the next
    // one.
    const isServerBack = wasServerDown && isServerUp;
    if (isServerBack) {
        wasServerDown = false;
    }
    startTimer(
        () => {
            Log.info(`[NetworkConnection] Firing reconnection callbacks because ${reason}`);
            // Loops over a copy, so a callback that registers or removes others doesn't alter the
            // round that is running.
            for (const callback of [...reconnectionCallbacks.values()]) {
                callback();
            }
        },
        isServerBack ? Math.floor(Math.random() * MAX_RECONNECTION_DELAY_MS) : 0,
    );
}

/** Returns what removes the callback again. */
export function onReconnect(callback: () => void): () => void {
    // A number as key lets the same function be registered twice, each with its own removal.
    // Clearing the map doesn't reset the counter, so an old removal function can't hit a newer
    // callback.
    const callbackNumber = nextCallbackNumber++;
    reconnectionCallbacks.set(callbackNumber, callback);
    return () => {
        reconnectionCallbacks.delete(callbackNumber);
    };
}

export function clearReconnectionCallbacks(): void {
    reconnectionCallbacks.clear();
}

let stopListeningForReconnect = () => {};

/** A phone may have slept through any number of updates. */
export function listenForReconnect(): void {
    Log.info('[NetworkConnection] listenForReconnect called');
    // Drops the listener of an earlier call, so that repeated calls leave one listener and not
    // several.
    stopListeningForReconnect();
    stopListeningForReconnect = addBecameActiveListener(() => triggerReconnectionCallbacks('app became active'));
}

/** Asks the device to test its connection again. What comes out reaches the listener of `subscribeToNetInfo`. */
export async function recheckNetworkConnection(): Promise<void> {
    if (recheckNetworkState.isCheckPending) {
        Log.info('[NetworkConnection] Skipping the recheck: one is in progress');
        return;
    }
    if (Date.now() - recheckNetworkState.lastCheckTimestamp < CONST.NETWORK.MAX_PENDING_TIME_MS) {
        Log.info('[NetworkConnection] Skipping the recheck: the last one was a moment ago');
        return;
    }
    // Set before the first `await`, so a second call made meanwhile already sees it. The pause
    // between checks is counted from this start, not from the end.
    recheckNetworkState.isCheckPending = true;
    recheckNetworkState.lastCheckTimestamp = Date.now();
    Log.info('[NetworkConnection] Refreshing the network state');
    try {
        await refreshReachability();
    } catch (error) {
        Log.info('[NetworkConnection] Refreshing the network state failed', false, {error});
    } finally {
        // Also reached when the refresh fails; otherwise the flag would stay set and block every
        // later recheck.
        recheckNetworkState.isCheckPending = false;
        Log.info('[NetworkConnection] Finished refreshing the network state');
    }
}

/**
 * Two flags, because they end at different times: `isServerUp` turns true with the next good
 * answer, while `wasServerDown` lasts until the callbacks are scheduled, which then get the random
 * delay.
 */
function noteServerDown(): void {
    isServerUp = false;
    wasServerDown = true;
}

/** Reads the answer to the reachability test. A server that answers, but not with 200, is as good as none. */
async function testAnswer(answer: Response): Promise<boolean> {
    if (!answer.ok) {
        return false;
    }
    let jsonCode: unknown;
    try {
        const body: unknown = await answer.json();
        // A body without `jsonCode`, or one that is no object, yields undefined and so counts as
        // not up.
        jsonCode = typeof body === 'object' && body !== null && 'jsonCode' in body ? body.jsonCode : undefined;
    } catch {
        // An answer with a good HTTP status but no JSON, such as the sign-in page of a public
        // network, doesn't come from the API.
        noteServerDown();
        return false;
    }
    const isUp = jsonCode === CONST.JSON_CODE.SUCCESS;
    if (!isUp && isServerUp) {
        Log.info('[NetworkConnection] Received non-200 response from reachability test. Setting isServerUp status to false.');
        noteServerDown();
    } else if (isUp && !isServerUp) {
        Log.info('[NetworkConnection] Received 200 response from reachability test. Setting isServerUp status to true.');
        isServerUp = true;
    }
    return isUp;
}

function toNetworkStatus({isInternetReachable}: ReachabilityState): NetworkStatus {
    if (isInternetReachable === null) {
        return CONST.NETWORK.NETWORK_STATUS.UNKNOWN;
    }
    return isInternetReachable ? CONST.NETWORK.NETWORK_STATUS.ONLINE : CONST.NETWORK.NETWORK_STATUS.OFFLINE;
}

function handleReachability(state: ReachabilityState): void {
    // Until the record has been read, `shouldForceOffline` isn't known, and a state handled now
    // could override a forced offline.
    if (!hasReadNetwork) {
        return;
    }
    Log.info('[NetworkConnection] The network state has changed', false, state);
    if (shouldForceOffline) {
        Log.info('[NetworkConnection] Not setting offline status because shouldForceOffline = true');
        return;
    }
    // An unknown reachability (null) doesn't count as offline here, unless the server is known to
    // be down. `returnToRealStatus` is stricter and takes null for offline.
    setOfflineStatus(state.isInternetReachable === false || !isServerUp, 'the network state has changed');
    const networkStatus = toNetworkStatus(state);
    Log.info('[NetworkStatus] NetInfo.fetch', false, {networkStatus});
    setNetWorkStatus(networkStatus);
}

/** Watches the connection until the returned function is called. */
export function subscribeToNetInfo(accountID?: number): () => void {
    // Without this test `testAnswer` doesn't run, and `isServerUp` keeps its initial true.
    if (!CONFIG.IS_USING_LOCAL_WEB) {
        configureReachabilityTest({
            url: `${CONFIG.LEDGERRA.DEFAULT_API_ROOT}api/Ping?accountID=${accountID ?? 'unknown'}`,
            method: 'GET',
            test: testAnswer,
            timeoutMs: CONST.NETWORK.MAX_PENDING_TIME_MS,
        });
    }
    const removeListener = addReachabilityListener(handleReachability);
    const stopRechecking = startInterval(() => {
        // Read at each tick, so the interval can run on through online times without causing
        // checks.
        if (!isOfflineStatus) {
            return;
        }
        recheckNetworkConnection();
        Log.info('[NetworkStatus] Rechecking the network connection with "isOffline" set to "true" to double-check internet reachability.');
    }, CONST.NETWORK.RECHECK_INTERVAL_MS);
    return () => {
        stopRechecking();
        removeListener();
    };
}

/** After a switch for testing has been turned off, only a connection that is known to work counts. */
async function returnToRealStatus(switchName: string): Promise<void> {
    const state = await fetchReachability();
    const isOffline = state.isInternetReachable !== true || !isServerUp;
    setOfflineStatus(isOffline, `the reachability was checked after ${switchName} was turned off`);
    Log.info(`[NetworkStatus] ${switchName} was turned off`, false, {...state, isOffline});
}

function simulatePoorConnection(): void {
    const isOffline = Math.random() < 0.5;
    const duration = SIMULATION_STEP_MS.MIN + Math.random() * SIMULATION_STEP_MS.RANDOM;
    Log.info('[NetworkConnection] Simulating a poor connection', false, {isOffline, duration});
    setOfflineStatus(isOffline);
    const timer = setTimeout(() => {
        // Turning the switch off doesn't cancel the timer; the chain ends here when the pending
        // step runs out.
        if (isSimulatingPoorConnection) {
            simulatePoorConnection();
        }
    }, duration);
    setPoorConnectionTimeoutID(Number(timer));
}

function followPoorConnectionSwitch(network: Network): void {
    const wasSimulating = isSimulatingPoorConnection;
    // Set before the simulation starts, so that a record arriving again with the switch still on
    // is no new start and doesn't set off a second chain of timers.
    isSimulatingPoorConnection = !!network.shouldSimulatePoorConnection;
    connectionChanges = network.connectionChanges;
    if (isSimulatingPoorConnection && !wasSimulating) {
        clearTimeout(network.poorConnectionTimeoutID);
        simulatePoorConnection();
    } else if (!isSimulatingPoorConnection && wasSimulating) {
        returnToRealStatus('the simulation of a poor connection');
    }
}

function followForceOfflineSwitch(network: Network): void {
    const wasForced = shouldForceOffline;
    shouldForceOffline = !!network.shouldForceOffline;
    // The record arrives for other changes too; only a flip of this switch may touch the status.
    if (shouldForceOffline === wasForced) {
        return;
    }
    if (shouldForceOffline) {
        // Has to be set directly, since `handleReachability` ignores reachability states from now
        // on.
        setOfflineStatus(true, 'shouldForceOffline was detected in the Korund data');
        Log.info('[NetworkStatus] Setting "offlineStatus" to "true" because user is under force offline');
    } else {
        returnToRealStatus('force offline');
    }
}

/** Follows the switches by which a tester takes the connection away. */
export function startFollowingNetworkRecord(): void {
    Korund.connectWithoutView({
        key: KORUNDKEYS.NETWORK,
        callback: (network) => {
            if (!network) {
                return;
            }
            // `shouldForceOffline` counts only while `isOffline` is null or undefined: with
            // `isOffline` false and the switch on, this gives false.
            const isOffline = !!(network.isOffline ?? network.shouldForceOffline);
            // Writes the time when there is none yet, or when the record goes from online to
            // offline. While it stays offline, the first time is kept.
            if (!network.lastOfflineAt || (isOffline && !wasOfflineInRecord)) {
                setNetworkLastOffline(now());
            }
            wasOfflineInRecord = isOffline;
            hasReadNetwork = true;
            followPoorConnectionSwitch(network);
            followForceOfflineSwitch(network);
        },
    });
}
