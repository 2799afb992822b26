import {competeForLock} from '@/platform/windowLock';

/**
 * Several windows of one browser share a store. One of them leads: it sends the writes of all, and applies what the server pushes.
 * When it is closed, the next one takes over. A phone runs the app once.
 */
let isLeader = true;

let hasStarted = false;
const takeOverCallbacks = new Set<() => void>();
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
    competeForLock('ledgerra-leader', (isElected) => {
        const isTakingOver = isElected && !isLeader;
        isLeader = isElected;
        resolveReadiness();
        if (isTakingOver) {
            for (const callback of takeOverCallbacks) {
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

/** Calls back when this client leads in the place of another one that has ended. Registering a function again changes nothing. */
export function onTakeOver(callback: () => void): void {
    takeOverCallbacks.add(callback);
}
