/*
 * Keeps the workspace for moving expenses up to date, computed separately for per diem expenses.
 */
import {useComputed} from '@/hooks/store/useComputed';
import {getPolicyForMovingExpenses, type PolicyForMoving} from '@/libs/model/ConfirmationUtils';

export function usePolicyForMovingExpenses(isPerDiem = false): PolicyForMoving {
    return useComputed(() => getPolicyForMovingExpenses(isPerDiem), [isPerDiem]);
}
