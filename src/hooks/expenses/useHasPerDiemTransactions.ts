import {isPerDiemRequest} from '@/libs/model/TransactionUtils';
import {useTransactionsByID} from './useTransactionsByID';

export function useHasPerDiemTransactions(transactionIDs: readonly string[] | undefined): boolean {
    const [transactions] = useTransactionsByID(transactionIDs);
    return transactions.some((transaction) => isPerDiemRequest(transaction));
}
