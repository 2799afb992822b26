export * from './advancedPages';
export * from './companyCardPages';
export * from './exportPages';
export * from './importPages';
export * from './outOfPocketPages';
export {QuickBooksDesktopSetupFlowSyncPage} from './QuickBooksDesktopSetupFlowSyncPage';
export {QuickBooksDesktopSetupPage} from './QuickBooksDesktopSetupPage';
export {RequireQuickBooksDesktopModal} from './RequireQuickBooksDesktopModal';
