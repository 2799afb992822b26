/*
 * Maps the Xero screens of a workspace to their pages, all taken from one module that is imported
 * on demand. Each entry pairs a screen name with a function made by later, which gets the shared
 * import function and the name of the component wanted from it.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../../laterPage';

/**
 * The entries below use these values as computed keys, so a renamed screen in SCREENS needs no
 * change here as long as its constant stays.
 */
const {ACCOUNTING} = SCREENS.WORKSPACE;

/**
 * Wrapped in a function so that building the table does not start the import.
 */
const pages = () => import('@/pages/workspace/accounting/xero');

export const XERO_PAGES = {
    [ACCOUNTING.XERO_ORGANIZATION]: later(pages, 'XeroOrganizationConfigurationPage'),

    [ACCOUNTING.XERO_IMPORT]: later(pages, 'XeroImportPage'),
    [ACCOUNTING.XERO_CHART_OF_ACCOUNTS]: later(pages, 'XeroChartOfAccountsPage'),
    [ACCOUNTING.XERO_TRACKING_CATEGORIES]: later(pages, 'XeroTrackingCategoryConfigurationPage'),
    [ACCOUNTING.XERO_MAP_TRACKING_CATEGORY]: later(pages, 'XeroMapTrackingCategoryConfigurationPage'),
    [ACCOUNTING.XERO_CUSTOMER]: later(pages, 'XeroCustomerConfigurationPage'),
    [ACCOUNTING.XERO_TAXES]: later(pages, 'XeroTaxesConfigurationPage'),

    [ACCOUNTING.XERO_EXPORT]: later(pages, 'XeroExportConfigurationPage'),
    [ACCOUNTING.XERO_PREFERRED_EXPORTER_SELECT]: later(pages, 'XeroPreferredExporterSelectPage'),
    [ACCOUNTING.XERO_EXPORT_PURCHASE_BILL_DATE_SELECT]: later(pages, 'XeroPurchaseBillDateSelectPage'),
    [ACCOUNTING.XERO_BILL_STATUS_SELECTOR]: later(pages, 'XeroPurchaseBillStatusSelectorPage'),
    [ACCOUNTING.XERO_EXPORT_BANK_ACCOUNT_SELECT]: later(pages, 'XeroBankAccountSelectPage'),

    [ACCOUNTING.XERO_ADVANCED]: later(pages, 'XeroAdvancedPage'),
    [ACCOUNTING.XERO_BILL_PAYMENT_ACCOUNT_SELECTOR]: later(pages, 'XeroBillPaymentAccountSelectorPage'),
    [ACCOUNTING.XERO_INVOICE_ACCOUNT_SELECTOR]: later(pages, 'XeroInvoiceAccountSelectorPage'),
    [ACCOUNTING.XERO_AUTO_SYNC]: later(pages, 'XeroAutoSyncPage'),
    [ACCOUNTING.XERO_ACCOUNTING_METHOD]: later(pages, 'XeroAccountingMethodPage'),
} satisfies PageTable;
