/*
 * Ties the QuickBooks Desktop screens to their pages, from the setup flow through import and
 * export to the advanced settings. The pages form one area with one loader, apart from QuickBooks
 * Online, so somebody who opens only the one doesn't have to wait for the code of the other.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../../laterPage';

const {ACCOUNTING} = SCREENS.WORKSPACE;

/**
 * If this import fails for an open page while there is a connection, the error is thrown as the
 * page renders and goes to the nearest error boundary. Without a connection the page keeps
 * waiting, and tries again when the connection changes.
 */
const pages = () => import('@/pages/workspace/accounting/quickbooksDesktop');

/**
 * Mind the spelling of the names: the setup pages are written with QuickBooks, the others with
 * Quickbooks. The lookup is by exact string, and a name that slipped past the type check would
 * find nothing even after the code had come, so its screen would go on showing the loading state.
 * The auto-sync page of card reconciliation is here as well, and not with the general
 * reconciliation pages, because its code is in this module.
 */
export const QUICKBOOKS_DESKTOP_PAGES = {
    [ACCOUNTING.QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL]: later(pages, 'RequireQuickBooksDesktopModal'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_SETUP_MODAL]: later(pages, 'QuickBooksDesktopSetupPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_TRIGGER_FIRST_SYNC]: later(pages, 'QuickBooksDesktopSetupFlowSyncPage'),

    [ACCOUNTING.QUICKBOOKS_DESKTOP_IMPORT]: later(pages, 'QuickbooksDesktopImportPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_CHART_OF_ACCOUNTS]: later(pages, 'QuickbooksDesktopChartOfAccountsPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_CLASSES]: later(pages, 'QuickbooksDesktopClassesPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_CLASSES_DISPLAYED_AS]: later(pages, 'QuickbooksDesktopClassesDisplayedAsPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_CUSTOMERS]: later(pages, 'QuickbooksDesktopCustomersPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_CUSTOMERS_DISPLAYED_AS]: later(pages, 'QuickbooksDesktopCustomersDisplayedAsPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_ITEMS]: later(pages, 'QuickbooksDesktopItemsPage'),

    [ACCOUNTING.QUICKBOOKS_DESKTOP_EXPORT]: later(pages, 'QuickbooksDesktopExportPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_EXPORT_PREFERRED_EXPORTER]: later(pages, 'QuickbooksDesktopPreferredExporterConfigurationPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_EXPORT_DATE_SELECT]: later(pages, 'QuickbooksDesktopExportDateSelectPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES]: later(pages, 'QuickbooksDesktopOutOfPocketExpenseConfigurationPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT]: later(pages, 'QuickbooksDesktopOutOfPocketExpenseEntitySelectPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_ACCOUNT_SELECT]: later(pages, 'QuickbooksDesktopOutOfPocketExpenseAccountSelectPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_ACCOUNT]: later(pages, 'QuickbooksDesktopCompanyCardExpenseAccountPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_ACCOUNT_COMPANY_CARD_SELECT]: later(pages, 'QuickbooksDesktopCompanyCardExpenseAccountSelectCardPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_ACCOUNT_SELECT]: later(pages, 'QuickbooksDesktopCompanyCardExpenseAccountSelectPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_DEFAULT_VENDOR_SELECT]: later(pages, 'QuickbooksDesktopNonReimbursableDefaultVendorSelectPage'),

    [ACCOUNTING.QUICKBOOKS_DESKTOP_ADVANCED]: later(pages, 'QuickbooksDesktopAdvancedPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_AUTO_SYNC]: later(pages, 'QuickbooksDesktopAutoSyncPage'),
    [ACCOUNTING.QUICKBOOKS_DESKTOP_ACCOUNTING_METHOD]: later(pages, 'QuickbooksDesktopAccountingMethodPage'),
    [ACCOUNTING.CARD_RECONCILIATION_QUICKBOOKS_DESKTOP_AUTO_SYNC]: later(pages, 'CardReconciliationQuickbooksDesktopAutoSyncPage'),
} satisfies PageTable;
