import {createLateModule} from '@/hooks/react/useLateModule';

/** The screen of an expense waits for it, so that the list is drawn with its first row at full height. */
export const expenseView = createLateModule(() => import('@/components/expenses/view'));
