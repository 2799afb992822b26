const waitingCallbacks = new Set<() => void>();

/** Runs a function once, when the right-hand panel has closed. */
export function onceModalClosed(callback: () => void): void {
    waitingCallbacks.add(callback);
}

/** The right-hand panel calls this when it is unmounted. */
export function notifyModalClosed(): void {
    const callbacks = [...waitingCallbacks];
    waitingCallbacks.clear();
    for (const callback of callbacks) {
        callback();
    }
}
