import {useSearchActions, useSearchState} from '@/hooks/search/useSearchContext';
import {useComputed} from '@/hooks/store/useComputed';
import {isTransactionPendingDelete} from '@/libs/model/TransactionUtils';
import {getTransaction} from '@/libs/records/transactions';
import type {Transaction} from '@/types';

const sets = new WeakMap<readonly string[], ReadonlySet<string>>();

/** Every row and group asks after each tick. */
function toSet(ids: readonly string[]): ReadonlySet<string> {
    const set = sets.get(ids) ?? new Set(ids);
    sets.set(ids, set);
    return set;
}

/** The caller is drawn again only when the answer is another. */
export function useTicks(transactionIDs: readonly string[]): 'none' | 'some' | 'all' {
    return useSearchState(({selectedTransactionIDs}) => {
        const ticked = toSet(selectedTransactionIDs);
        if (!transactionIDs.some((id) => ticked.has(id))) {
            return 'none';
        }
        return transactionIDs.every((id) => ticked.has(id)) ? 'all' : 'some';
    });
}

/** Of these IDs, the expenses that still lie on the report. */
export function findSelectedExpenses(reportID: string, transactionIDs: readonly string[]): Transaction[] {
    return transactionIDs.flatMap((id) => {
        const expense = getTransaction(id);
        return expense?.reportID === reportID && !isTransactionPendingDelete(expense) ? expense : [];
    });
}

export function useSelectedExpenses(reportID: string): Transaction[] {
    const ids = useSearchState((state) => state.selectedTransactionIDs);
    return useComputed(() => findSelectedExpenses(reportID, ids), [reportID, ids]);
}

/** Ticks all of the given expenses, or unticks them when they all are. What was ticked in another report is forgotten. */
export function useToggleExpenses(reportID: string): (transactionIDs: readonly string[]) => void {
    const {getSearchState, setSelectedTransactions} = useSearchActions();
    return (transactionIDs) => {
        const ticked = findSelectedExpenses(reportID, getSearchState().selectedTransactionIDs).map(({transactionID}) => transactionID);
        const isTicked = toSet(ticked);
        const isGiven = toSet(transactionIDs);
        const areAllTicked = transactionIDs.every((id) => isTicked.has(id));
        setSelectedTransactions(areAllTicked ? ticked.filter((id) => !isGiven.has(id)) : [...new Set([...ticked, ...transactionIDs])]);
    };
}
