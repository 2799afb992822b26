import {CONST} from '@/CONST';
import type {PolicyCategory, ValueOf} from '@/types';

const {EXPENSE_LIMIT_TYPES} = CONST.POLICY;

export type ExpenseLimitType = ValueOf<typeof EXPENSE_LIMIT_TYPES>;

/** What the limit of a category applies to: one expense, unless it says otherwise. */
export function getLimitType({expenseLimitType}: PolicyCategory): ExpenseLimitType {
    return Object.values(EXPENSE_LIMIT_TYPES).find((type) => type === expenseLimitType) ?? EXPENSE_LIMIT_TYPES.EXPENSE;
}

export function hasLimit({maxExpenseAmount}: PolicyCategory): boolean {
    return typeof maxExpenseAmount === 'number' && maxExpenseAmount !== CONST.DISABLED_MAX_EXPENSE_VALUE;
}
