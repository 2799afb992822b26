/** Calls back once the device has nothing better to do. Returns what takes that back. */
export function runAfterInteractions(callback: () => void): () => void {
    if (typeof requestIdleCallback === 'function') {
        const handle = requestIdleCallback(callback, {timeout: 1000});
        return () => cancelIdleCallback(handle);
    }
    const timer = setTimeout(callback, 300);
    return () => clearTimeout(timer);
}
