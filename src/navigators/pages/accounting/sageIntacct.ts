/*
 * Ties the Sage Intacct screens to their pages: prerequisites and credentials, import with its
 * mappings and dimensions, export, and advanced settings. As in the other connection tables, one
 * loader serves all entries, and what it has fetched is kept for later visits.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../../laterPage';

const {ACCOUNTING} = SCREENS.WORKSPACE;

/**
 * Once this has been fetched, a page that is opened again finds its component straight away and
 * doesn't call it.
 */
const pages = () => import('@/pages/workspace/accounting/sageIntacct');

/**
 * Checked with satisfies and not declared as a PageTable, so that the object keeps its exact keys;
 * the declared type would make each entry optional. In later the name is inferred from the string
 * alone, and the module is then checked against it. ExistingConnectionsPage has no Sage Intacct in
 * its name, and is told apart from other such pages only by the module it comes from.
 */
export const SAGE_INTACCT_PAGES = {
    [ACCOUNTING.SAGE_INTACCT_PREREQUISITES]: later(pages, 'SageIntacctPrerequisitesPage'),
    [ACCOUNTING.ENTER_SAGE_INTACCT_CREDENTIALS]: later(pages, 'EnterSageIntacctCredentialsPage'),
    [ACCOUNTING.EXISTING_SAGE_INTACCT_CONNECTIONS]: later(pages, 'ExistingConnectionsPage'),
    [ACCOUNTING.SAGE_INTACCT_ENTITY]: later(pages, 'SageIntacctEntityPage'),

    [ACCOUNTING.SAGE_INTACCT_IMPORT]: later(pages, 'SageIntacctImportPage'),
    [ACCOUNTING.SAGE_INTACCT_TOGGLE_MAPPING]: later(pages, 'SageIntacctToggleMappingsPage'),
    [ACCOUNTING.SAGE_INTACCT_MAPPING_TYPE]: later(pages, 'SageIntacctMappingsTypePage'),
    [ACCOUNTING.SAGE_INTACCT_IMPORT_TAX_MAPPING]: later(pages, 'SageIntacctImportTaxMappingPage'),
    [ACCOUNTING.SAGE_INTACCT_USER_DIMENSIONS]: later(pages, 'SageIntacctUserDimensionsPage'),
    [ACCOUNTING.SAGE_INTACCT_ADD_USER_DIMENSION]: later(pages, 'SageIntacctAddUserDimensionPage'),
    [ACCOUNTING.SAGE_INTACCT_EDIT_USER_DIMENSION]: later(pages, 'SageIntacctEditUserDimensionPage'),

    [ACCOUNTING.SAGE_INTACCT_EXPORT]: later(pages, 'SageIntacctExportPage'),
    [ACCOUNTING.SAGE_INTACCT_PREFERRED_EXPORTER]: later(pages, 'SageIntacctPreferredExporterPage'),
    [ACCOUNTING.SAGE_INTACCT_EXPORT_DATE]: later(pages, 'SageIntacctDatePage'),
    [ACCOUNTING.SAGE_INTACCT_REIMBURSABLE_EXPENSES]: later(pages, 'SageIntacctReimbursableExpensesPage'),
    [ACCOUNTING.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES]: later(pages, 'SageIntacctNonReimbursableExpensesPage'),
    [ACCOUNTING.SAGE_INTACCT_REIMBURSABLE_DESTINATION]: later(pages, 'SageIntacctReimbursableExpensesDestinationPage'),
    [ACCOUNTING.SAGE_INTACCT_NON_REIMBURSABLE_DESTINATION]: later(pages, 'SageIntacctNonReimbursableExpensesDestinationPage'),
    [ACCOUNTING.SAGE_INTACCT_DEFAULT_VENDOR]: later(pages, 'SageIntacctDefaultVendorPage'),
    [ACCOUNTING.SAGE_INTACCT_NON_REIMBURSABLE_CREDIT_CARD_ACCOUNT]: later(pages, 'SageIntacctNonReimbursableCreditCardAccountPage'),

    [ACCOUNTING.SAGE_INTACCT_ADVANCED]: later(pages, 'SageIntacctAdvancedPage'),
    [ACCOUNTING.SAGE_INTACCT_AUTO_SYNC]: later(pages, 'SageIntacctAutoSyncPage'),
    [ACCOUNTING.SAGE_INTACCT_ACCOUNTING_METHOD]: later(pages, 'SageIntacctAccountingMethodPage'),
    [ACCOUNTING.SAGE_INTACCT_PAYMENT_ACCOUNT]: later(pages, 'SageIntacctPaymentAccountPage'),
    [ACCOUNTING.CARD_RECONCILIATION_SAGE_INTACCT_AUTO_SYNC]: later(pages, 'CardReconciliationSageIntacctAutoSyncPage'),
} satisfies PageTable;
