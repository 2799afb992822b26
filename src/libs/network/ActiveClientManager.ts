import {competeForLock} from '@/platform/windowLock';

/**
 * Several windows of one browser share a store. One of them leads: it sends the writes of all, and applies what the server pushes.
 * When it is closed, the next one takes over. A phone runs the app once.
 */
let isLeader = true;

let hasStarted = false;
let lookAfterHolder = () => {};
const changeCallbacks = new Set<() => void>();
let resolveReadiness: () => void = () => {};
const readiness = new Promise<void>((resolve) => {
    resolveReadiness = resolve;
});

/** Stands for election, once. */
export function init(): void {
    if (hasStarted) {
        return;
    }
    hasStarted = true;
    lookAfterHolder = competeForLock('ledgerra-leader', (isElected) => {
        const hasChanged = isElected !== isLeader;
        isLeader = isElected;
        resolveReadiness();
        if (hasChanged) {
            for (const callback of changeCallbacks) {
                callback();
            }
        }
    });
}

/** True also until it is known that another one leads. */
export function isClientTheLeader(): boolean {
    return isLeader;
}

/** Resolves when it is known who leads. */
export function isReady(): Promise<void> {
    init();
    return readiness;
}

/** For a client that waits for the one that leads: takes over when that one sleeps. */
export function lookAfterLeader(): void {
    lookAfterHolder();
}

/** Hears when this client turns out not to lead, and when it takes over. Returns what ends that. */
export function onLeadershipChange(callback: () => void): () => void {
    changeCallbacks.add(callback);
    return () => {
        changeCallbacks.delete(callback);
    };
}
