export {createNewReport} from '@/libs/actions/ExpenseReport';
export {startDistanceRequest, startMoneyRequest, startMovingTrackedExpense} from '@/libs/actions/IOU';
export {navigateToQuickAction} from '@/libs/actions/QuickActionNavigation';
