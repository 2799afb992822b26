/*
 * Compares each new list with the one before it and keeps the expenses whose IDs were not there.
 * Growth is ignored until the first load is over, which is when the list has grown once after
 * readiness or a frame has passed.
 */
import {useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import type {Transaction} from '@/types';

type Transactions = readonly Transaction[];

/** The expenses that have just joined a report. What arrives with the report's first load is not new. */
export function useNewTransactions(isReady: boolean | undefined, transactions: Transactions | undefined): Transactions {
    // A hook that starts ready skips nothing, even on the first change.
    const [shouldSkip, setShouldSkip] = useState(!isReady);
    const [last, setLast] = useState<{transactions?: Transactions; wasReady?: boolean; added: Transactions}>({
        transactions,
        wasReady: isReady,
        added: CONST.EMPTY_ARRAY,
    });

    useEffect(() => {
        if (!isReady) {
            return;
        }
        // Ends the wait for a report whose list was complete when it became ready. Otherwise the
        // first expense added later would be swallowed as part of the load.
        const frame = requestAnimationFrame(() => setShouldSkip(false));
        return () => cancelAnimationFrame(frame);
    }, [isReady]);

    if (last.transactions !== transactions) {
        // A list seen before readiness is no base for comparison.
        const before = last.wasReady ? last.transactions : undefined;
        const hasGrown = !!before && !!transactions && transactions.length > before.length;
        const knownIDs = new Set(before?.map(({transactionID}) => transactionID));
        const added = hasGrown && !shouldSkip ? transactions.filter(({transactionID}) => !knownIDs.has(transactionID)) : CONST.EMPTY_ARRAY;
        // State set during render makes React render again at once, and the comparison above then
        // finds the same list. A caller that builds a new array in every render would never reach
        // that point.
        setLast({transactions, wasReady: isReady, added});
        setShouldSkip(shouldSkip && !hasGrown);
    } else if (last.wasReady !== isReady) {
        // Readiness changed but the list did not, so `added` is kept.
        setLast({...last, wasReady: isReady});
    }
    return last.added;
}
