/*
 * Ties the QuickBooks Online screens to their pages for import, export and advanced settings. Each
 * entry gives the navigator a light component at once, which draws the real page when the shared
 * module has been fetched.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../../laterPage';

const {ACCOUNTING} = SCREENS.WORKSPACE;

/**
 * Fetching ahead takes this area in a single turn. Each call of later below registers this same
 * function again, which replaces the entry in the map of fetchers but keeps its place in the
 * order, so the many pages cost one fetch and not one each.
 */
const pages = () => import('@/pages/workspace/accounting/quickbooksOnline');

/**
 * The page names leave out Online: QUICKBOOKS_ONLINE_IMPORT is drawn by QuickbooksImportPage,
 * whereas its desktop counterpart has Desktop in the name. Two of the account selectors are easily
 * confused: QUICKBOOKS_ONLINE_EXPORT_INVOICE_ACCOUNT_SELECT belongs to the export group,
 * QUICKBOOKS_ONLINE_INVOICE_ACCOUNT_SELECTOR to the advanced one, and each has its own page.
 */
export const QUICKBOOKS_ONLINE_PAGES = {
    [ACCOUNTING.QUICKBOOKS_ONLINE_IMPORT]: later(pages, 'QuickbooksImportPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_CHART_OF_ACCOUNTS]: later(pages, 'QuickbooksChartOfAccountsPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_CLASSES]: later(pages, 'QuickbooksClassesPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_CLASSES_DISPLAYED_AS]: later(pages, 'QuickbooksClassesDisplayedAsPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_CUSTOMERS]: later(pages, 'QuickbooksCustomersPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_CUSTOMERS_DISPLAYED_AS]: later(pages, 'QuickbooksCustomersDisplayedAsPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_LOCATIONS]: later(pages, 'QuickbooksLocationsPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_LOCATIONS_DISPLAYED_AS]: later(pages, 'QuickbooksLocationsDisplayedAsPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_TAXES]: later(pages, 'QuickbooksTaxesPage'),

    [ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT]: later(pages, 'QuickbooksExportConfigurationPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT_PREFERRED_EXPORTER]: later(pages, 'QuickbooksPreferredExporterConfigurationPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT_DATE_SELECT]: later(pages, 'QuickbooksExportDateSelectPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT_INVOICE_ACCOUNT_SELECT]: later(pages, 'QuickbooksExportInvoiceAccountSelectPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES]: later(pages, 'QuickbooksOutOfPocketExpenseConfigurationPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT]: later(pages, 'QuickbooksOutOfPocketExpenseEntitySelectPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES_ACCOUNT_SELECT]: later(pages, 'QuickbooksOutOfPocketExpenseAccountSelectPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_ACCOUNT]: later(pages, 'QuickbooksCompanyCardExpenseAccountPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_ACCOUNT_COMPANY_CARD_SELECT]: later(pages, 'QuickbooksCompanyCardExpenseAccountSelectCardPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_ACCOUNT_SELECT]: later(pages, 'QuickbooksCompanyCardExpenseAccountSelectPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_NON_REIMBURSABLE_DEFAULT_VENDOR_SELECT]: later(pages, 'QuickbooksNonReimbursableDefaultVendorSelectPage'),

    [ACCOUNTING.QUICKBOOKS_ONLINE_ADVANCED]: later(pages, 'QuickbooksAdvancedPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_ACCOUNT_SELECTOR]: later(pages, 'QuickbooksAccountSelectPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_INVOICE_ACCOUNT_SELECTOR]: later(pages, 'QuickbooksInvoiceAccountSelectPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_AUTO_SYNC]: later(pages, 'QuickbooksAutoSyncPage'),
    [ACCOUNTING.QUICKBOOKS_ONLINE_ACCOUNTING_METHOD]: later(pages, 'QuickbooksAccountingMethodPage'),
} satisfies PageTable;
