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
