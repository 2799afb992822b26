import {use} from 'react';
import {SearchHashContext} from '@/hooks/store/searchScope';
import {useComputed} from '@/hooks/store/useComputed';
import {getShownCollection} from '@/hooks/store/useSnapshotHash';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund} from '@/korund';
import type {Transaction} from '@/types';

const {TRANSACTION} = KORUNDKEYS.COLLECTION;

/**
 * All expenses of the store, and those that only the open search has found. Its work grows with the account, as it draws again at every change of any:
 * what shows some expenses takes `useTransactionsByID`, a report's takes `useTransactionsAndViolationsForReport`.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function useAllTransactions(): Collection<Transaction> {
    const hash = use(SearchHashContext);
    return useComputed(() => {
        const found = Object.entries(getShownCollection(hash, TRANSACTION) ?? {}).filter(([, transaction]) => transaction);
        return found.length > 0 ? {...Object.fromEntries(found), ...Korund.getAll(TRANSACTION)} : Korund.getAll(TRANSACTION);
    }, [hash]);
}
