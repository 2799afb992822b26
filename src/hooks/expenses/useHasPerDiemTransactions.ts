import {isPerDiemRequest} from '@/libs/model/TransactionUtils';
import {useTransactionsByID} from './useTransactionsByID';

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function useHasPerDiemTransactions(transactionIDs: readonly string[] | undefined): boolean {
    const [transactions] = useTransactionsByID(transactionIDs);
    return transactions.some((transaction) => isPerDiemRequest(transaction));
}
