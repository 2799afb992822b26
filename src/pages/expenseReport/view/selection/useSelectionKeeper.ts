import {useEffect, useEffectEvent, useRef} from 'react';
import {useSearchActions} from '@/hooks/search/useSearchContext';

/** An expense that leaves the table leaves the selection, and the selection ends with the table. Other reports' ticks are left alone. */
export function useSelectionKeeper(selectableIDs: readonly string[]): void {
    const {getSearchState, setSelectedTransactions} = useSearchActions();
    const known = useRef(selectableIDs);
    const keepOnly = useEffectEvent((ids: readonly string[]) => {
        const before = known.current;
        known.current = ids;
        const ticked = getSearchState().selectedTransactionIDs;
        if (ticked.length === 0) {
            return;
        }
        const [wasHere, isHere] = [new Set(before), new Set(ids)];
        const kept = ticked.filter((id) => isHere.has(id) || !wasHere.has(id));
        if (kept.length < ticked.length) {
            setSelectedTransactions(kept);
        }
    });
    useEffect(() => keepOnly(selectableIDs), [selectableIDs]);
    useEffect(() => () => keepOnly([]), []);
}
