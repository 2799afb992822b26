export {CardReconciliationPage} from './CardReconciliationPage';
export {PolicyAccountingPageWrapper} from './PolicyAccountingPage';
export {ReconciliationAccountSettingsPage} from './ReconciliationAccountSettingsPage';
