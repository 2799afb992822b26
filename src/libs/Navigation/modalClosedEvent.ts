const waitingCallbacks = new Set<() => void>();

/** Runs a function once, when the right-hand panel or a dialog has closed. */
export function onceModalClosed(callback: () => void): void {
    waitingCallbacks.add(callback);
}

/** The right-hand panel and the dialogs call this when they are unmounted. */
export function notifyModalClosed(): void {
    const callbacks = [...waitingCallbacks];
    waitingCallbacks.clear();
    for (const callback of callbacks) {
        callback();
    }
}
