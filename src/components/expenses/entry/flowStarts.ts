export {openPersonalBankAccountSetupView} from '@/libs/actions/BankAccounts/personalAccounts';
export {createNewReport} from '@/libs/actions/ExpenseReport';
export {startDistanceRequest, startMoneyRequest, startMovingTrackedExpense} from '@/libs/actions/IOU';
export {navigateToQuickAction} from '@/libs/actions/QuickActionNavigation';
