import {createLateModule} from '@/hooks/react/useLateModule';

/** What a chat does with expenses and their reports is fetched when it is first done. */
export const moneyActions = createLateModule(() => import('@/libs/actions/IOU'));
export const expenseReportActions = createLateModule(() => import('@/libs/actions/ExpenseReport'));
