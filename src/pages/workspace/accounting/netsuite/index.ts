export * from './advancedPages';
export {
    NetSuiteExpenseReportApprovalLevelSelectPage,
    NetSuiteJournalEntryApprovalLevelSelectPage,
    NetSuiteVendorBillApprovalLevelSelectPage,
} from './approvalPages';
export {NetSuiteExistingConnectionsPage} from './connect/NetSuiteExistingConnectionsPage';
export {NetSuiteTokenInputPage} from './connect/NetSuiteTokenInputPage';
export {NetSuiteImportAddCustomListPage} from './customFields/AddCustomListPage';
export {NetSuiteImportAddCustomSegmentPage} from './customFields/AddCustomSegmentPage';
export {NetSuiteImportCustomFieldEdit, NetSuiteImportCustomFieldView} from './customFields/entryPages';
export {NetSuiteImportCustomFieldPage} from './customFields/listPage';
export {
    NetSuiteExportExpensesDestinationSelectPage,
    NetSuiteExportExpensesJournalPostingPreferenceSelectPage,
    NetSuiteExportExpensesPage,
    NetSuiteExportExpensesPayableAccountSelectPage,
    NetSuiteExportExpensesVendorSelectPage,
} from './expensePages';
export * from './exportPages';
export * from './importPages';
