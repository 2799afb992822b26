/*
 * Ties the NetSuite screens of a workspace to the pages that draw them: connecting, import, export
 * and advanced settings. Loading this table fetches none of them, it only registers how to. All
 * entries share one loader, so the first page to be opened brings the code of the others with it,
 * and they can then be drawn without a wait.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../../laterPage';

/**
 * Read while the module is being evaluated, so SCREENS has to be complete by then; an import cycle
 * leading back here could break that.
 */
const {ACCOUNTING} = SCREENS.WORKSPACE;

/**
 * Has to be one function for the whole table, because later files the fetched pages under the
 * function itself and not under the path. Say the auto-sync page is opened first: its module is
 * stored under this function, and when the export page is opened next, it finds its component
 * there on its first render. An arrow function written out in each entry would be a key of its
 * own, and each page would wait again.
 */
const pages = () => import('@/pages/workspace/accounting/netsuite');

/**
 * The string has to be the exact name of an export, and it can't be worked out from the screen:
 * NETSUITE_EXPORT leads to NetSuiteExportConfigurationPage, and the subsidiary selector and the
 * custom field view have no Page at the end. The type of later refuses a name that the module
 * doesn't export.
 */
export const NETSUITE_PAGES = {
    [ACCOUNTING.NETSUITE_TOKEN_INPUT]: later(pages, 'NetSuiteTokenInputPage'),
    [ACCOUNTING.NETSUITE_EXISTING_CONNECTIONS]: later(pages, 'NetSuiteExistingConnectionsPage'),
    [ACCOUNTING.NETSUITE_SUBSIDIARY_SELECTOR]: later(pages, 'NetSuiteSubsidiarySelector'),

    [ACCOUNTING.NETSUITE_IMPORT]: later(pages, 'NetSuiteImportPage'),
    [ACCOUNTING.NETSUITE_IMPORT_MAPPING]: later(pages, 'NetSuiteImportMappingPage'),
    [ACCOUNTING.NETSUITE_IMPORT_CUSTOMERS_OR_PROJECTS]: later(pages, 'NetSuiteImportCustomersOrProjectPage'),
    [ACCOUNTING.NETSUITE_IMPORT_CUSTOMERS_OR_PROJECTS_SELECT]: later(pages, 'NetSuiteImportCustomersOrProjectSelectPage'),
    [ACCOUNTING.NETSUITE_IMPORT_CUSTOM_FIELD_MAPPING]: later(pages, 'NetSuiteImportCustomFieldPage'),
    [ACCOUNTING.NETSUITE_IMPORT_CUSTOM_FIELD_VIEW]: later(pages, 'NetSuiteImportCustomFieldView'),
    [ACCOUNTING.NETSUITE_IMPORT_CUSTOM_FIELD_EDIT]: later(pages, 'NetSuiteImportCustomFieldEdit'),
    [ACCOUNTING.NETSUITE_IMPORT_CUSTOM_LIST_ADD]: later(pages, 'NetSuiteImportAddCustomListPage'),
    [ACCOUNTING.NETSUITE_IMPORT_CUSTOM_SEGMENT_ADD]: later(pages, 'NetSuiteImportAddCustomSegmentPage'),

    [ACCOUNTING.NETSUITE_EXPORT]: later(pages, 'NetSuiteExportConfigurationPage'),
    [ACCOUNTING.NETSUITE_PREFERRED_EXPORTER_SELECT]: later(pages, 'NetSuitePreferredExporterSelectPage'),
    [ACCOUNTING.NETSUITE_DATE_SELECT]: later(pages, 'NetSuiteDateSelectPage'),
    [ACCOUNTING.NETSUITE_EXPORT_EXPENSES]: later(pages, 'NetSuiteExportExpensesPage'),
    [ACCOUNTING.NETSUITE_EXPORT_EXPENSES_DESTINATION_SELECT]: later(pages, 'NetSuiteExportExpensesDestinationSelectPage'),
    [ACCOUNTING.NETSUITE_EXPORT_EXPENSES_VENDOR_SELECT]: later(pages, 'NetSuiteExportExpensesVendorSelectPage'),
    [ACCOUNTING.NETSUITE_EXPORT_EXPENSES_PAYABLE_ACCOUNT_SELECT]: later(pages, 'NetSuiteExportExpensesPayableAccountSelectPage'),
    [ACCOUNTING.NETSUITE_EXPORT_EXPENSES_JOURNAL_POSTING_PREFERENCE_SELECT]: later(pages, 'NetSuiteExportExpensesJournalPostingPreferenceSelectPage'),
    [ACCOUNTING.NETSUITE_RECEIVABLE_ACCOUNT_SELECT]: later(pages, 'NetSuiteReceivableAccountSelectPage'),
    [ACCOUNTING.NETSUITE_INVOICE_ITEM_PREFERENCE_SELECT]: later(pages, 'NetSuiteInvoiceItemPreferenceSelectPage'),
    [ACCOUNTING.NETSUITE_INVOICE_ITEM_SELECT]: later(pages, 'NetSuiteInvoiceItemSelectPage'),
    [ACCOUNTING.NETSUITE_TAX_POSTING_ACCOUNT_SELECT]: later(pages, 'NetSuiteTaxPostingAccountSelectPage'),
    [ACCOUNTING.NETSUITE_PROVINCIAL_TAX_POSTING_ACCOUNT_SELECT]: later(pages, 'NetSuiteProvincialTaxPostingAccountSelectPage'),

    [ACCOUNTING.NETSUITE_ADVANCED]: later(pages, 'NetSuiteAdvancedPage'),
    [ACCOUNTING.NETSUITE_REIMBURSEMENT_ACCOUNT_SELECT]: later(pages, 'NetSuiteReimbursementAccountSelectPage'),
    [ACCOUNTING.NETSUITE_COLLECTION_ACCOUNT_SELECT]: later(pages, 'NetSuiteCollectionAccountSelectPage'),
    [ACCOUNTING.NETSUITE_EXPENSE_REPORT_APPROVAL_LEVEL_SELECT]: later(pages, 'NetSuiteExpenseReportApprovalLevelSelectPage'),
    [ACCOUNTING.NETSUITE_VENDOR_BILL_APPROVAL_LEVEL_SELECT]: later(pages, 'NetSuiteVendorBillApprovalLevelSelectPage'),
    [ACCOUNTING.NETSUITE_JOURNAL_ENTRY_APPROVAL_LEVEL_SELECT]: later(pages, 'NetSuiteJournalEntryApprovalLevelSelectPage'),
    [ACCOUNTING.NETSUITE_APPROVAL_ACCOUNT_SELECT]: later(pages, 'NetSuiteApprovalAccountSelectPage'),
    [ACCOUNTING.NETSUITE_CUSTOM_FORM_ID]: later(pages, 'NetSuiteCustomFormIDPage'),
    [ACCOUNTING.NETSUITE_AUTO_SYNC]: later(pages, 'NetSuiteAutoSyncPage'),
    [ACCOUNTING.NETSUITE_ACCOUNTING_METHOD]: later(pages, 'NetSuiteAccountingMethodPage'),
} satisfies PageTable;
