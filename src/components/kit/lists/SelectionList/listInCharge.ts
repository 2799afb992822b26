import {useCallback, useEffect, useId, useSyncExternalStore} from 'react';

/** The lists that could take the keys, the one that does at the end. A menu opens over a page, and both may hold a list. */
let candidates: readonly string[] = [];
const listeners = new Set<() => void>();

function update(next: readonly string[]) {
    candidates = next;
    for (const listener of listeners) {
        listener();
    }
}

const without = (id: string) => candidates.filter((candidate) => candidate !== id);

function subscribe(listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
}

/** Only one list at a time hears the arrow keys: the newest, or the one that somebody has turned to. */
export function useListInCharge(isActive: boolean) {
    const id = useId();

    useEffect(() => {
        if (!isActive) {
            return;
        }
        update([...without(id), id]);
        return () => update(without(id));
    }, [id, isActive]);

    const takeCharge = useCallback(() => {
        if (candidates.includes(id) && candidates.at(-1) !== id) {
            update([...without(id), id]);
        }
    }, [id]);

    const isInCharge = useSyncExternalStore(
        subscribe,
        () => candidates.at(-1) === id,
        () => false,
    );
    return {isInCharge, takeCharge};
}
