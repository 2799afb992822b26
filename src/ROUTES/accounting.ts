/*
 * Builds the table of addresses for a workspace's accounting screens: the connection page itself,
 * then the setup, import, export and advanced screens of QuickBooks Online, QuickBooks Desktop,
 * Xero, NetSuite and Sage Intacct, and card reconciliation. Each entry hands `defineRoute` a path
 * pattern and a function that names the values. Where the policy is enough, that function is a
 * shared one from `./values`; a screen with more in its path, such as an expense type or a
 * mapping, writes its own. Some entries add a third argument, a warning about a policyID that is
 * not usable.
 */
import {defineRoute, type PathValue} from './defineRoute';
import {byPolicy, byPolicyWithBackTo} from './values';

/**
 * Makes the one-entry list that some routes below pass as the third argument of `defineRoute`:
 * `needs` names the values concerned and `message` says which route was being built. For
 * 'POLICY_ACCOUNTING' the message reads "Invalid policyID is used to build the POLICY_ACCOUNTING
 * route". The key is an ordinary string that the compiler does not compare with the property it
 * stands beside, so renaming a route means changing this text by hand. `as const` keeps 'policyID'
 * a literal type instead of widening it to string. The table calls this while the module loads, so
 * it has to be defined above it.
 */
const warnWithoutPolicyID = (key: string) => [{needs: ['policyID'], message: `Invalid policyID is used to build the ${key} route`}] as const;

/**
 * POLICY_ACCOUNTING and WORKSPACE_ACCOUNTING share one path, so the path alone does not tell them
 * apart. The first drops what to disconnect when no new connection is named: ('12', undefined,
 * 'xero', true) leaves just policyID '12', while ('12', 'netsuite', 'xero', true) keeps all four.
 * An empty newConnectionName counts as none in that test. Routes with several PathValue arguments
 * depend on their order, since the compiler accepts them swapped. In the Xero tracking category
 * map, categoryName has no place in the path pattern, unlike categoryId. `as const` makes the
 * entries readonly for the compiler.
 */
export const ACCOUNTING_ROUTES = {
    POLICY_ACCOUNTING: defineRoute(
        'workspaces/:policyID/accounting',
        (policyID: PathValue, newConnectionName?: string, integrationToDisconnect?: string, shouldDisconnectIntegrationBeforeConnecting?: boolean) => ({
            policyID,
            // What to disconnect only has a meaning beside a connection that is to be made.
            newConnectionName,
            integrationToDisconnect: newConnectionName ? integrationToDisconnect : undefined,
            shouldDisconnectIntegrationBeforeConnecting: newConnectionName ? shouldDisconnectIntegrationBeforeConnecting : undefined,
        }),
        warnWithoutPolicyID('POLICY_ACCOUNTING'),
    ),
    WORKSPACE_ACCOUNTING: defineRoute('workspaces/:policyID/accounting', byPolicy),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_IMPORT: defineRoute('workspaces/:policyID/accounting/quickbooks-online/import', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CHART_OF_ACCOUNTS: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/import/chart-of-accounts',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CLASSES: defineRoute('workspaces/:policyID/accounting/quickbooks-online/import/classes', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CUSTOMERS: defineRoute('workspaces/:policyID/accounting/quickbooks-online/import/customers', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_LOCATIONS: defineRoute('workspaces/:policyID/accounting/quickbooks-online/import/locations', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_TAXES: defineRoute('workspaces/:policyID/accounting/quickbooks-online/import/taxes', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT: defineRoute('workspaces/:policyID/accounting/quickbooks-online/export', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_DATE_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/date-select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_INVOICE_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/invoice-account-select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/out-of-pocket-expense/account-select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/out-of-pocket-expense',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/out-of-pocket-expense/entity-select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/company-card-expense-account/account-select',
        byPolicyWithBackTo,
        warnWithoutPolicyID('POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_ACCOUNT_SELECT'),
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_DEFAULT_VENDOR_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/non-reimbursable-default-vendor-select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_ACCOUNT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/company-card-expense-account',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/company-card-expense-account/card-select',
        byPolicyWithBackTo,
        warnWithoutPolicyID('POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_COMPANY_CARD_EXPENSE_SELECT'),
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_PREFERRED_EXPORTER: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/export/preferred-exporter',
        byPolicyWithBackTo,
    ),
    WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ADVANCED: defineRoute('workspaces/:policyID/accounting/quickbooks-online/advanced', byPolicyWithBackTo),
    WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ACCOUNT_SELECTOR: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/advanced/account-selector',
        byPolicyWithBackTo,
    ),
    WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_INVOICE_ACCOUNT_SELECTOR: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/advanced/invoice-account-selector',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CLASSES_DISPLAYED_AS: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/import/classes/displayed-as',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_CUSTOMERS_DISPLAYED_AS: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/import/customers/displayed-as',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_ONLINE_LOCATIONS_DISPLAYED_AS: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/import/locations/displayed-as',
        byPolicyWithBackTo,
    ),
    WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_AUTO_SYNC: defineRoute('workspaces/:policyID/accounting/quickbooks-online/advanced/auto-sync', byPolicyWithBackTo),
    WORKSPACE_ACCOUNTING_QUICKBOOKS_ONLINE_ACCOUNTING_METHOD: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-online/advanced/accounting-method',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/company-card-expense-account/account-select',
        byPolicyWithBackTo,
        warnWithoutPolicyID('POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_ACCOUNT_SELECT'),
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_DEFAULT_VENDOR_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/non-reimbursable-default-vendor-select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/company-card-expense-account/card-select',
        byPolicyWithBackTo,
        warnWithoutPolicyID('POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_SELECT'),
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_COMPANY_CARD_EXPENSE_ACCOUNT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/company-card-expense-account',
        byPolicyWithBackTo,
    ),
    WORKSPACE_ACCOUNTING_QUICKBOOKS_DESKTOP_ADVANCED: defineRoute('workspaces/:policyID/accounting/quickbooks-desktop/advanced', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_AUTO_SYNC: defineRoute('workspaces/:policyID/accounting/quickbooks-desktop/advanced/auto-sync', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_ACCOUNTING_METHOD: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/advanced/accounting-method',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_DATE_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/date-select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_PREFERRED_EXPORTER: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/preferred-exporter',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/out-of-pocket-expense/account-select',
        byPolicyWithBackTo,
        warnWithoutPolicyID('POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_ACCOUNT_SELECT'),
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/out-of-pocket-expense',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/export/out-of-pocket-expense/entity-select',
        byPolicyWithBackTo,
        warnWithoutPolicyID('POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT_OUT_OF_POCKET_EXPENSES_SELECT'),
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_EXPORT: defineRoute('workspaces/:policyID/accounting/quickbooks-desktop/export', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_MODAL: defineRoute('workspaces/:policyID/accounting/quickbooks-desktop/setup-modal', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_SETUP_REQUIRED_DEVICE_MODAL: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/setup-required-device-modal',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_TRIGGER_FIRST_SYNC: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/trigger-first-sync',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_IMPORT: defineRoute('workspaces/:policyID/accounting/quickbooks-desktop/import', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CHART_OF_ACCOUNTS: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/import/chart-of-accounts',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CLASSES: defineRoute('workspaces/:policyID/accounting/quickbooks-desktop/import/classes', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CLASSES_DISPLAYED_AS: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/import/classes/displayed-as',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CUSTOMERS: defineRoute('workspaces/:policyID/accounting/quickbooks-desktop/import/customers', byPolicyWithBackTo),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_CUSTOMERS_DISPLAYED_AS: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/import/customers/displayed-as',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_QUICKBOOKS_DESKTOP_ITEMS: defineRoute('workspaces/:policyID/accounting/quickbooks-desktop/import/items', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_IMPORT: defineRoute('workspaces/:policyID/accounting/xero/import', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_ORGANIZATION: defineRoute('workspaces/:policyID/accounting/xero/organization', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_CHART_OF_ACCOUNTS: defineRoute('workspaces/:policyID/accounting/xero/import/accounts', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_CUSTOMER: defineRoute('workspaces/:policyID/accounting/xero/import/customers', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_TAXES: defineRoute('workspaces/:policyID/accounting/xero/import/taxes', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_TRACKING_CATEGORIES: defineRoute('workspaces/:policyID/accounting/xero/import/tracking-categories', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_EXPORT: defineRoute('workspaces/:policyID/accounting/xero/export', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_PREFERRED_EXPORTER_SELECT: defineRoute('workspaces/:policyID/accounting/xero/export/preferred-exporter/select', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_EXPORT_PURCHASE_BILL_DATE_SELECT: defineRoute(
        'workspaces/:policyID/accounting/xero/export/purchase-bill-date-select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_XERO_BILL_STATUS_SELECTOR: defineRoute('workspaces/:policyID/accounting/xero/export/purchase-bill-status-selector', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_EXPORT_BANK_ACCOUNT_SELECT: defineRoute('workspaces/:policyID/accounting/xero/export/bank-account-select', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_ADVANCED: defineRoute('workspaces/:policyID/accounting/xero/advanced', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_AUTO_SYNC: defineRoute('workspaces/:policyID/accounting/xero/advanced/auto-sync', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_ACCOUNTING_METHOD: defineRoute('workspaces/:policyID/accounting/xero/advanced/auto-sync/accounting-method', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_INVOICE_ACCOUNT_SELECTOR: defineRoute('workspaces/:policyID/accounting/xero/advanced/invoice-account-selector', byPolicyWithBackTo),
    POLICY_ACCOUNTING_XERO_BILL_PAYMENT_ACCOUNT_SELECTOR: defineRoute(
        'workspaces/:policyID/accounting/xero/advanced/bill-payment-account-selector',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_XERO_TRACKING_CATEGORIES_MAP: defineRoute(
        'workspaces/:policyID/accounting/xero/import/tracking-categories/map/:categoryId',
        (policyID: PathValue, categoryId: PathValue, categoryName: PathValue) => ({policyID, categoryId, categoryName}),
    ),
    POLICY_ACCOUNTING_NETSUITE_TOKEN_INPUT: defineRoute('workspaces/:policyID/accounting/netsuite/token-input', byPolicy),
    POLICY_ACCOUNTING_NETSUITE_EXISTING_CONNECTIONS: defineRoute('workspaces/:policyID/accounting/netsuite/existing-connections', byPolicy),
    POLICY_ACCOUNTING_NETSUITE_SUBSIDIARY_SELECTOR: defineRoute('workspaces/:policyID/accounting/netsuite/subsidiary-selector', byPolicy),
    POLICY_ACCOUNTING_NETSUITE_IMPORT: defineRoute('workspaces/:policyID/accounting/netsuite/import', byPolicy),
    POLICY_ACCOUNTING_NETSUITE_IMPORT_MAPPING: defineRoute(
        'workspaces/:policyID/accounting/netsuite/import/mapping/:importField',
        (policyID: PathValue, importField: PathValue) => ({policyID, importField}),
    ),
    POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOMERS_OR_PROJECTS: defineRoute('workspaces/:policyID/accounting/netsuite/import/customer-projects', byPolicy),
    POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOMERS_OR_PROJECTS_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/import/customer-projects/select',
        byPolicy,
    ),
    POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_FIELD_MAPPING: defineRoute(
        'workspaces/:policyID/accounting/netsuite/import/custom/:importCustomField',
        (policyID: PathValue, importCustomField: PathValue) => ({policyID, importCustomField}),
    ),
    POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_FIELD_VIEW: defineRoute(
        'workspaces/:policyID/accounting/netsuite/import/custom/:importCustomField/view/:valueIndex',
        (policyID: PathValue, importCustomField: PathValue, valueIndex: PathValue) => ({policyID, importCustomField, valueIndex}),
    ),
    POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_FIELD_EDIT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/import/custom/:importCustomField/edit/:valueIndex/:fieldName',
        (policyID: PathValue, importCustomField: PathValue, valueIndex: PathValue, fieldName: PathValue) => ({
            policyID,
            importCustomField,
            valueIndex,
            fieldName,
        }),
    ),
    POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_LIST_ADD: defineRoute('workspaces/:policyID/accounting/netsuite/import/custom-list/new', byPolicy),
    POLICY_ACCOUNTING_NETSUITE_IMPORT_CUSTOM_SEGMENT_ADD: defineRoute('workspaces/:policyID/accounting/netsuite/import/custom-segment/new', byPolicy),
    POLICY_ACCOUNTING_NETSUITE_EXPORT: defineRoute('workspaces/:policyID/accounting/netsuite/export', byPolicyWithBackTo),
    POLICY_ACCOUNTING_NETSUITE_PREFERRED_EXPORTER_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/preferred-exporter/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_DATE_SELECT: defineRoute('workspaces/:policyID/accounting/netsuite/export/date/select', byPolicyWithBackTo),
    POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/expenses/:expenseType',
        (policyID: PathValue, expenseType: PathValue, backTo?: string) => ({policyID, expenseType, backTo}),
    ),
    POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES_DESTINATION_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/expenses/:expenseType/destination/select',
        (policyID: PathValue, expenseType: PathValue, backTo?: string) => ({policyID, expenseType, backTo}),
    ),
    POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES_VENDOR_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/expenses/:expenseType/vendor/select',
        (policyID: PathValue, expenseType: PathValue, backTo?: string) => ({policyID, expenseType, backTo}),
    ),
    POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES_PAYABLE_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/expenses/:expenseType/payable-account/select',
        (policyID: PathValue, expenseType: PathValue, backTo?: string) => ({policyID, expenseType, backTo}),
    ),
    POLICY_ACCOUNTING_NETSUITE_EXPORT_EXPENSES_JOURNAL_POSTING_PREFERENCE_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/expenses/:expenseType/journal-posting-preference/select',
        (policyID: PathValue, expenseType: PathValue, backTo?: string) => ({policyID, expenseType, backTo}),
    ),
    POLICY_ACCOUNTING_NETSUITE_RECEIVABLE_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/receivable-account/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_INVOICE_ITEM_PREFERENCE_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/invoice-item-preference/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_INVOICE_ITEM_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/invoice-item-preference/invoice-item/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_TAX_POSTING_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/tax-posting-account/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_PROVINCIAL_TAX_POSTING_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/export/provincial-tax-posting-account/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_ADVANCED: defineRoute('workspaces/:policyID/accounting/netsuite/advanced', byPolicyWithBackTo),
    POLICY_ACCOUNTING_NETSUITE_REIMBURSEMENT_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/advanced/reimbursement-account/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_COLLECTION_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/advanced/collection-account/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_EXPENSE_REPORT_APPROVAL_LEVEL_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/advanced/expense-report-approval-level/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_VENDOR_BILL_APPROVAL_LEVEL_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/advanced/vendor-bill-approval-level/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_JOURNAL_ENTRY_APPROVAL_LEVEL_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/advanced/journal-entry-approval-level/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_APPROVAL_ACCOUNT_SELECT: defineRoute(
        'workspaces/:policyID/accounting/netsuite/advanced/approval-account/select',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_NETSUITE_CUSTOM_FORM_ID: defineRoute(
        'workspaces/:policyID/accounting/netsuite/advanced/custom-form-id/:expenseType',
        (policyID: PathValue, expenseType: PathValue) => ({policyID, expenseType}),
    ),
    POLICY_ACCOUNTING_NETSUITE_AUTO_SYNC: defineRoute('workspaces/:policyID/accounting/netsuite/advanced/auto-sync', byPolicyWithBackTo),
    POLICY_ACCOUNTING_NETSUITE_ACCOUNTING_METHOD: defineRoute(
        'workspaces/:policyID/accounting/netsuite/advanced/auto-sync/accounting-method',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES: defineRoute('workspaces/:policyID/accounting/sage-intacct/prerequisites', byPolicy),
    POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS: defineRoute('workspaces/:policyID/accounting/sage-intacct/enter-credentials', byPolicy),
    POLICY_ACCOUNTING_SAGE_INTACCT_EXISTING_CONNECTIONS: defineRoute('workspaces/:policyID/accounting/sage-intacct/existing-connections', byPolicy),
    POLICY_ACCOUNTING_SAGE_INTACCT_ENTITY: defineRoute('workspaces/:policyID/accounting/sage-intacct/entity', byPolicy),
    POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT: defineRoute('workspaces/:policyID/accounting/sage-intacct/import', byPolicy),
    POLICY_ACCOUNTING_SAGE_INTACCT_TOGGLE_MAPPINGS: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/import/toggle-mapping/:mapping',
        (policyID: PathValue, mapping: PathValue) => ({policyID, mapping}),
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_MAPPINGS_TYPE: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/import/mapping-type/:mapping',
        (policyID: PathValue, mapping: PathValue) => ({policyID, mapping}),
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_IMPORT_TAX_MAPPING: defineRoute('workspaces/:policyID/accounting/sage-intacct/import/tax/mapping', byPolicy),
    POLICY_ACCOUNTING_SAGE_INTACCT_USER_DIMENSIONS: defineRoute('workspaces/:policyID/accounting/sage-intacct/import/user-dimensions', byPolicy),
    POLICY_ACCOUNTING_SAGE_INTACCT_ADD_USER_DIMENSION: defineRoute('workspaces/:policyID/accounting/sage-intacct/import/add-user-dimension', byPolicy),
    POLICY_ACCOUNTING_SAGE_INTACCT_EDIT_USER_DIMENSION: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/import/edit-user-dimension/:dimensionName',
        (policyID: PathValue, dimensionName: PathValue) => ({policyID, dimensionName}),
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_EXPORT: defineRoute('workspaces/:policyID/accounting/sage-intacct/export', byPolicyWithBackTo),
    POLICY_ACCOUNTING_SAGE_INTACCT_PREFERRED_EXPORTER: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/export/preferred-exporter',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_EXPORT_DATE: defineRoute('workspaces/:policyID/accounting/sage-intacct/export/date', byPolicyWithBackTo),
    POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_EXPENSES: defineRoute('workspaces/:policyID/accounting/sage-intacct/export/reimbursable', byPolicyWithBackTo),
    POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/export/non-reimbursable',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_REIMBURSABLE_DESTINATION: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/export/reimbursable/destination',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_DESTINATION: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/export/non-reimbursable/destination',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_DEFAULT_VENDOR: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/export/:reimbursable/default-vendor',
        (policyID: PathValue, reimbursable: PathValue, backTo?: string) => ({policyID, reimbursable, backTo}),
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_NON_REIMBURSABLE_CREDIT_CARD_ACCOUNT: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/export/non-reimbursable/credit-card-account',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_ADVANCED: defineRoute('workspaces/:policyID/accounting/sage-intacct/advanced', byPolicyWithBackTo),
    POLICY_ACCOUNTING_SAGE_INTACCT_AUTO_SYNC: defineRoute('workspaces/:policyID/accounting/sage-intacct/advanced/auto-sync', byPolicyWithBackTo),
    POLICY_ACCOUNTING_SAGE_INTACCT_ACCOUNTING_METHOD: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/advanced/auto-sync/accounting-method',
        byPolicyWithBackTo,
    ),
    POLICY_ACCOUNTING_SAGE_INTACCT_PAYMENT_ACCOUNT: defineRoute('workspaces/:policyID/accounting/sage-intacct/advanced/payment-account', byPolicyWithBackTo),
    WORKSPACE_ACCOUNTING_CARD_RECONCILIATION: defineRoute(
        'workspaces/:policyID/accounting/:connection/card-reconciliation',
        (policyID: PathValue, connection: PathValue) => ({policyID, connection}),
    ),
    WORKSPACE_ACCOUNTING_RECONCILIATION_ACCOUNT_SETTINGS: defineRoute(
        'workspaces/:policyID/accounting/:connection/card-reconciliation/account',
        (policyID: PathValue, connection: PathValue, backTo?: string) => ({policyID, connection, backTo}),
    ),
    WORKSPACE_ACCOUNTING_CARD_RECONCILIATION_QUICKBOOKS_DESKTOP_AUTO_SYNC: defineRoute(
        'workspaces/:policyID/accounting/quickbooks-desktop/card-reconciliation/auto-sync',
        byPolicy,
    ),
    WORKSPACE_ACCOUNTING_CARD_RECONCILIATION_SAGE_INTACCT_AUTO_SYNC: defineRoute(
        'workspaces/:policyID/accounting/sage-intacct/card-reconciliation/auto-sync',
        byPolicy,
    ),
} as const;
