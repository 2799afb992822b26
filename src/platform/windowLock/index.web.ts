/**
 * For what only one of the browser's windows may do. The first one that asks gets the lock and keeps it until it is closed, whatever way it ends;
 * then the next in line has it.
 *
 * @param onChange told at first whether this window has the lock, and again when it gets it later
 */
export function competeForLock(name: string, onChange: (isHolder: boolean) => void): void {
    const hold = () => {
        onChange(true);
        return new Promise<void>(() => {});
    };
    // Pages that come over an insecure connection have no locks: there every window acts for itself. Without a document there are no windows.
    if (typeof document === 'undefined' || !navigator.locks) {
        onChange(true);
        return;
    }
    navigator.locks
        .request(name, {ifAvailable: true}, (lock) => (lock ? hold() : undefined))
        .then(() => {
            onChange(false);
            return navigator.locks.request(name, hold);
        })
        // A browser may forbid locks altogether, such as to a page inside another one.
        .catch(() => onChange(true));
}
