/** Calls back each time the page is shown again. Returns what ends it. */
export function addBecameActiveListener(listener: () => void): () => void {
    if (typeof document === 'undefined') {
        return () => {};
    }
    const onChange = () => {
        if (document.visibilityState === 'visible') {
            listener();
        }
    };
    document.addEventListener('visibilitychange', onChange);
    return () => document.removeEventListener('visibilitychange', onChange);
}

/** A page that nobody sees is in the background. */
export function getAppState(): string {
    return typeof document === 'undefined' || document.visibilityState === 'visible' ? 'active' : 'background';
}

/** Calls back with each new state. Returns what ends it. */
export function addAppStateListener(listener: (state: string) => void): () => void {
    if (typeof document === 'undefined') {
        return () => {};
    }
    const onChange = () => listener(getAppState());
    document.addEventListener('visibilitychange', onChange);
    return () => document.removeEventListener('visibilitychange', onChange);
}
