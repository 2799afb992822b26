/** For what only one of an app's windows may do. A phone has one. */
export function competeForLock(_name: string, onChange: (isHolder: boolean) => void): () => void {
    onChange(true);
    return () => {};
}
