/** For what only one of an app's windows may do. A phone has one. */
export function competeForLock(_name: string, onChange: (isHolder: boolean) => void): () => void {
    onChange(true);
    return () => {};
}

/** Lets the other windows know for how long this one is open. */
export function holdUntilClosed(_name: string): void {}

/** Resolves when the window that has held a name is closed. An earlier run of a phone's app is over. */
export function waitUntilClosed(_name: string): Promise<void> {
    return Promise.resolve();
}
