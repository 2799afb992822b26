/*
 * Gathers what a view needs to show an expense: the expense with its surroundings, its violations,
 * and whether a workspace still has to be chosen. The workspace for moving expenses is looked up
 * first, because an unreported expense without a paying policy takes its policy from it.
 */
import {useTransactionViolations} from '@/hooks/expenses/useTransactionViolations';
import {useComputed} from '@/hooks/store/useComputed';
import {usePolicyForMovingExpenses} from '@/hooks/workspace/usePolicyForMovingExpenses';
import {type ExpenseSource, findShownExpense} from './shownExpense';

export function useShownExpense({reportID, updatedTransaction, readonly}: ExpenseSource) {
    const {policyForMovingExpensesID, shouldSelectPolicy} = usePolicyForMovingExpenses();
    const expense = useComputed(
        () => findShownExpense({reportID, updatedTransaction, readonly}, policyForMovingExpensesID),
        [reportID, updatedTransaction, readonly, policyForMovingExpensesID],
    );
    const violations = useTransactionViolations(expense.transaction?.transactionID);
    return {expense, violations, shouldSelectPolicy};
}
