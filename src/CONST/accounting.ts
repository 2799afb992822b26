// Both destination tables of a system share one table of texts, so what they have in common has one value.
const QBO_VENDOR_BILL = 'bill';
/**
 * Stands in both tables of QuickBooks Desktop, the reimbursable and the non-reimbursable one, so a
 * change here reaches both at once. The value differs from QBO_VENDOR_BILL on purpose of the
 * record: "vendorBill" here, "bill" there, so a destination read from one connection can't be
 * looked up in the tables of the other. The tests compare the entries of both tables and fail if
 * one of them is given a text of its own.
 */
const QBD_VENDOR_BILL = 'vendorBill';
/**
 * Shared for the same reason as the vendor bill: with QuickBooks Desktop a check can be chosen for
 * reimbursable and for non-reimbursable expenses. In the tables of the other QuickBooks connection
 * only the reimbursable one has a check, so its "check" is written in place, and changing this
 * constant leaves that one as it was. "journalEntry" is also written in place, because it stands
 * only in the reimbursable table of each system.
 */
const QBD_CHECK = 'check';

/** Names of the settings in the record of the connection. */
const QUICKBOOKS_CONFIG = {
    EXPORT: 'export',
    EXPORTER: 'exporter',
    EXPORT_DATE: 'exportDate',
    REIMBURSABLE_EXPENSES_EXPORT_DESTINATION: 'reimbursableExpensesExportDestination',
    REIMBURSABLE_EXPENSES_ACCOUNT: 'reimbursableExpensesAccount',
    NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION: 'nonReimbursableExpensesExportDestination',
    NON_REIMBURSABLE_EXPENSES_ACCOUNT: 'nonReimbursableExpensesAccount',
    NON_REIMBURSABLE_BILL_DEFAULT_VENDOR: 'nonReimbursableBillDefaultVendor',
    AUTO_CREATE_VENDOR: 'autoCreateVendor',
    RECEIVABLE_ACCOUNT: 'receivableAccount',
    COLLECTION_ACCOUNT_ID: 'collectionAccountID',
    REIMBURSEMENT_ACCOUNT_ID: 'reimbursementAccountID',
    ACCOUNTING_METHOD: 'accountingMethod',
    AUTO_SYNC: 'autoSync',
    ENABLE_NEW_CATEGORIES: 'enableNewCategories',
    SYNC_CLASSES: 'syncClasses',
    SYNC_CUSTOMERS: 'syncCustomers',
    SYNC_LOCATIONS: 'syncLocations',
    SYNC_PEOPLE: 'syncPeople',
    SYNC_TAX: 'syncTax',
} as const;

/**
 * Names of the settings for QuickBooks Desktop. They can't be exchanged with those of
 * QUICKBOOKS_CONFIG, although some agree, such as "exporter" and "autoSync". The destination of an
 * export is "reimbursable" here and "reimbursableExpensesExportDestination" there, and the switch
 * for new vendors is "shouldAutoCreateVendor" instead of "autoCreateVendor". MAPPINGS is a table
 * of names here, while in XERO_CONFIG it is itself the name of a setting, so code for several
 * systems can't treat the two alike.
 */
const QUICKBOOKS_DESKTOP_CONFIG = {
    EXPORTER: 'exporter',
    EXPORT_DATE: 'exportDate',
    REIMBURSABLE: 'reimbursable',
    REIMBURSABLE_ACCOUNT: 'reimbursableAccount',
    NON_REIMBURSABLE: 'nonReimbursable',
    NON_REIMBURSABLE_ACCOUNT: 'nonReimbursableAccount',
    NON_REIMBURSABLE_BILL_DEFAULT_VENDOR: 'nonReimbursableBillDefaultVendor',
    ACCOUNTING_METHOD: 'accountingMethod',
    MARK_CHECKS_TO_BE_PRINTED: 'markChecksToBePrinted',
    SHOULD_AUTO_CREATE_VENDOR: 'shouldAutoCreateVendor',
    AUTO_SYNC: 'autoSync',
    ENABLE_NEW_CATEGORIES: 'enableNewCategories',
    IMPORT_ITEMS: 'importItems',
    MAPPINGS: {
        CLASSES: 'classes',
        CUSTOMERS: 'customers',
    },
} as const;

/**
 * Holds more than names of settings: a prefix and a table of choices stand among them, so a walk
 * over all values would mix the three kinds. The prefix already ends with its underscore, so an ID
 * is added directly: "trackingCategory_" and "123" give "trackingCategory_123". The names in the
 * groups are bare, and whoever reads or writes such a setting has to add "export" or "sync" to the
 * path. The date of an export is called "billDate" here, where the other systems have
 * "exportDate".
 */
const XERO_CONFIG = {
    TENANT_ID: 'tenantID',
    AUTO_SYNC: 'autoSync',
    ENABLE_NEW_CATEGORIES: 'enableNewCategories',
    IMPORT_CUSTOMERS: 'importCustomers',
    IMPORT_TAX_RATES: 'importTaxRates',
    IMPORT_TRACKING_CATEGORIES: 'importTrackingCategories',
    MAPPINGS: 'mappings',
    /** Before the ID of a tracking category in the mappings. */
    TRACKING_CATEGORY_PREFIX: 'trackingCategory_',
    /** The values end translation keys. */
    TRACKING_CATEGORY_OPTIONS: {
        /** The contact's own default. */
        DEFAULT: 'DEFAULT',
        TAG: 'TAG',
        REPORT_FIELD: 'REPORT_FIELD',
    },
    // In the group "export"
    ACCOUNTING_METHOD: 'accountingMethod',
    EXPORTER: 'exporter',
    BILL_DATE: 'billDate',
    BILL_STATUS: 'billStatus',
    NON_REIMBURSABLE_ACCOUNT: 'nonReimbursableAccount',
    // In the group "sync"
    SYNC_REIMBURSED_REPORTS: 'syncReimbursedReports',
    REIMBURSEMENT_ACCOUNT_ID: 'reimbursementAccountID',
    INVOICE_COLLECTIONS_ACCOUNT_ID: 'invoiceCollectionsAccountID',
} as const;

/**
 * The spelling of each value counts, not that of its key.
 * "nonreimbursableExpensesExportDestination" must keep its small r, while the type of custom form
 * is "nonReimbursable" with a capital one; making them alike would name a different setting.
 * Through "as const" IMPORT_FIELDS is a read-only list whose entries keep their literal types, so
 * it can't be sorted or extended in place. Customers aren't in that list: they have their own
 * names under CUSTOMER_MAPPINGS, beside the jobs. The switch for new categories belongs to
 * SYNC_OPTIONS here, not to the top level as in the tables above.
 */
const NETSUITE_CONFIG = {
    SUBSIDIARY: 'subsidiary',
    EXPORTER: 'exporter',
    EXPORT_DATE: 'exportDate',
    REIMBURSABLE_EXPENSES_EXPORT_DESTINATION: 'reimbursableExpensesExportDestination',
    /** The system writes this one with a small r. */
    NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION: 'nonreimbursableExpensesExportDestination',
    DEFAULT_VENDOR: 'defaultVendor',
    REIMBURSABLE_PAYABLE_ACCOUNT: 'reimbursablePayableAccount',
    PAYABLE_ACCT: 'payableAcct',
    JOURNAL_POSTING_PREFERENCE: 'journalPostingPreference',
    RECEIVABLE_ACCOUNT: 'receivableAccount',
    INVOICE_ITEM_PREFERENCE: 'invoiceItemPreference',
    INVOICE_ITEM: 'invoiceItem',
    TAX_POSTING_ACCOUNT: 'taxPostingAccount',
    PROVINCIAL_TAX_POSTING_ACCOUNT: 'provincialTaxPostingAccount',
    ALLOW_FOREIGN_CURRENCY: 'allowForeignCurrency',
    EXPORT_TO_NEXT_OPEN_PERIOD: 'exportToNextOpenPeriod',
    ACCOUNTING_METHOD: 'accountingMethod',
    AUTO_SYNC: 'autoSync',
    AUTO_CREATE_ENTITIES: 'autoCreateEntities',
    REIMBURSEMENT_ACCOUNT_ID: 'reimbursementAccountID',
    COLLECTION_ACCOUNT: 'collectionAccount',
    APPROVAL_ACCOUNT: 'approvalAccount',
    CUSTOM_FORM_ID_OPTIONS: 'customFormIDOptions',
    CUSTOM_FORM_ID_ENABLED: 'enabled',
    CUSTOM_FORM_ID_TYPE: {
        REIMBURSABLE: 'reimbursable',
        NON_REIMBURSABLE: 'nonReimbursable',
    },
    IMPORT_FIELDS: ['departments', 'classes', 'locations'],
    IMPORT_CUSTOM_FIELDS: {
        CUSTOM_SEGMENTS: 'customSegments',
        CUSTOM_LISTS: 'customLists',
    },
    SYNC_OPTIONS: {
        MAPPING: 'mapping',
        SYNC_TAX: 'syncTax',
        SYNC_REIMBURSED_REPORTS: 'syncReimbursedReports',
        SYNC_PEOPLE: 'syncPeople',
        ENABLE_NEW_CATEGORIES: 'enableNewCategories',
        CROSS_SUBSIDIARY_CUSTOMERS: 'crossSubsidiaryCustomers',
        CUSTOMER_MAPPINGS: {
            CUSTOMERS: 'customers',
            JOBS: 'jobs',
        },
        // How far a report is approved on the other side, by what it becomes there
        EXPORT_REPORTS_TO: 'exportReportsTo',
        EXPORT_VENDOR_BILLS_TO: 'exportVendorBillsTo',
        EXPORT_JOURNALS_TO: 'exportJournalsTo',
    },
} as const;

/**
 * The prefix keeps a customer's own dimensions apart from the built-in mappings: one called
 * "projects" is marked as "dimension_projects" and doesn't meet the mapping "projects". It ends
 * with its underscore, so the name follows directly. Several keys are shorter than their values,
 * such as REIMBURSABLE_VENDOR for "reimbursableExpenseReportDefaultVendor", so a value can't be
 * worked out from its key. As with Xero, the names in the groups don't contain "export" or "sync".
 * What APPROVAL_MODE can be set to stands in SAGE_INTACCT below, not here.
 */
const SAGE_INTACCT_CONFIG = {
    MAPPINGS: {
        DEPARTMENTS: 'departments',
        CLASSES: 'classes',
        LOCATIONS: 'locations',
        CUSTOMERS: 'customers',
        PROJECTS: 'projects',
    },
    /** Before the name of a dimension that the customer defined, in the marks of unconfirmed changes. */
    DIMENSION_PREFIX: 'dimension_',
    ENTITY: 'entity',
    IMPORT_EMPLOYEES: 'importEmployees',
    APPROVAL_MODE: 'approvalMode',
    AUTO_SYNC: 'autoSync',
    AUTO_SYNC_ENABLED: 'enabled',
    TAX: 'tax',
    TAX_SOLUTION_ID: 'taxSolutionID',
    SYNC_TAX: 'syncTax',
    // In the group "export"
    EXPORTER: 'exporter',
    EXPORT_DATE: 'exportDate',
    ACCOUNTING_METHOD: 'accountingMethod',
    REIMBURSABLE: 'reimbursable',
    REIMBURSABLE_VENDOR: 'reimbursableExpenseReportDefaultVendor',
    NON_REIMBURSABLE: 'nonReimbursable',
    NON_REIMBURSABLE_ACCOUNT: 'nonReimbursableAccount',
    NON_REIMBURSABLE_VENDOR: 'nonReimbursableVendor',
    NON_REIMBURSABLE_CREDIT_CARD_VENDOR: 'nonReimbursableCreditCardChargeDefaultVendor',
    // In the group "sync"
    SYNC_REIMBURSED_REPORTS: 'syncReimbursedReports',
    REIMBURSEMENT_ACCOUNT_ID: 'reimbursementAccountID',
} as const;

/** Connections to accounting systems: names of their settings, and what can be chosen for them. */
export const accountingConstants = {
    /** What the entries of the other system become in the workspace. */
    INTEGRATION_ENTITY_MAP_TYPES: {
        /** The system's default for the employee. */
        DEFAULT: 'DEFAULT',
        NONE: 'NONE',
        TAG: 'TAG',
        REPORT_FIELD: 'REPORT_FIELD',
        NETSUITE_DEFAULT: 'NETSUITE_DEFAULT',
    },

    QUICKBOOKS_CONFIG,
    QUICKBOOKS_EXPORT_DATE: {
        LAST_EXPENSE: 'LAST_EXPENSE',
        REPORT_EXPORTED: 'REPORT_EXPORTED',
        REPORT_SUBMITTED: 'REPORT_SUBMITTED',
    },
    QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE: {
        VENDOR_BILL: QBO_VENDOR_BILL,
        CHECK: 'check',
        JOURNAL_ENTRY: 'journalEntry',
    },
    QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE: {
        CREDIT_CARD: 'creditCard',
        DEBIT_CARD: 'debitCard',
        VENDOR_BILL: QBO_VENDOR_BILL,
    },
    QUICKBOOKS_NON_REIMBURSABLE_ACCOUNT_TYPE: {
        CREDIT_CARD: 'creditCard',
        DEBIT_CARD: 'debitCard',
    },

    QUICKBOOKS_DESKTOP_CONFIG,
    QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE: {
        VENDOR_BILL: QBD_VENDOR_BILL,
        CHECK: QBD_CHECK,
        JOURNAL_ENTRY: 'journalEntry',
    },
    QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE: {
        CREDIT_CARD: 'creditCard',
        CHECK: QBD_CHECK,
        VENDOR_BILL: QBD_VENDOR_BILL,
    },

    XERO_CONFIG,
    XERO_EXPORT_DATE: {
        LAST_EXPENSE: 'LAST_EXPENSE',
        REPORT_EXPORTED: 'REPORT_EXPORTED',
        REPORT_SUBMITTED: 'REPORT_SUBMITTED',
    },
    XERO_BILL_STATUS: {
        DRAFT: 'DRAFT',
        AWAITING_APPROVAL: 'AWAITING_APPROVAL',
        AWAITING_PAYMENT: 'AWAITING_PAYMENT',
    },

    NETSUITE_CONFIG,
    NETSUITE_EXPORT_DATE: {
        LAST_EXPENSE: 'LAST_EXPENSE',
        EXPORTED: 'EXPORTED',
        SUBMITTED: 'SUBMITTED',
    },
    NETSUITE_EXPORT_DESTINATION: {
        EXPENSE_REPORT: 'EXPENSE_REPORT',
        VENDOR_BILL: 'VENDOR_BILL',
        JOURNAL_ENTRY: 'JOURNAL_ENTRY',
    },
    /** The system's own forms for what an export becomes. */
    NETSUITE_MAP_EXPORT_DESTINATION: {
        EXPENSE_REPORT: 'expenseReport',
        VENDOR_BILL: 'vendorBill',
        JOURNAL_ENTRY: 'journalEntry',
    },
    NETSUITE_INVOICE_ITEM_PREFERENCE: {
        /** The app makes an item for its invoices. */
        CREATE: 'create',
        SELECT: 'select',
    },
    NETSUITE_JOURNAL_POSTING_PREFERENCE: {
        JOURNALS_POSTING_INDIVIDUAL_LINE: 'INDIVIDUAL_LINE',
        JOURNALS_POSTING_TOTAL_LINE: 'TOTAL_LINE',
    },
    NETSUITE_REPORTS_APPROVAL_LEVEL: {
        REPORTS_APPROVED_NONE: 'REPORTS_APPROVED_NONE',
        REPORTS_SUPERVISOR_APPROVED: 'REPORTS_SUPERVISOR_APPROVED',
        REPORTS_ACCOUNTING_APPROVED: 'REPORTS_ACCOUNTING_APPROVED',
        REPORTS_APPROVED_BOTH: 'REPORTS_APPROVED_BOTH',
    },
    NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL: {
        VENDOR_BILLS_APPROVED_NONE: 'VENDOR_BILLS_APPROVED_NONE',
        VENDOR_BILLS_APPROVAL_PENDING: 'VENDOR_BILLS_APPROVAL_PENDING',
        VENDOR_BILLS_APPROVED: 'VENDOR_BILLS_APPROVED',
    },
    NETSUITE_JOURNALS_APPROVAL_LEVEL: {
        JOURNALS_APPROVED_NONE: 'JOURNALS_APPROVED_NONE',
        JOURNALS_APPROVAL_PENDING: 'JOURNALS_APPROVAL_PENDING',
        JOURNALS_APPROVED: 'JOURNALS_APPROVED',
    },
    NETSUITE_ACCOUNT_TYPE: {
        ACCOUNTS_PAYABLE: 'accountsPayable',
        ACCOUNTS_RECEIVABLE: 'accountsReceivable',
        BANK: 'bank',
        CREDIT_CARD: 'creditCard',
        OTHER_CURRENT_LIABILITY: 'otherCurrentLiability',
    },
    /** ID of the entry that leaves the choice to the other system. */
    NETSUITE_APPROVAL_ACCOUNT_DEFAULT: 'approvalAccountDefault',
    NETSUITE_CUSTOM_RECORD_TYPES: {
        CUSTOM_SEGMENT: 'customSegment',
        CUSTOM_RECORD: 'customRecord',
    },
    NETSUITE_CUSTOM_FIELD_SUBSTEP_INDEXES: {
        CUSTOM_LISTS: {
            CUSTOM_LIST_PICKER: 0,
            TRANSACTION_FIELD_ID: 1,
            MAPPING: 2,
            CONFIRM: 3,
        },
        CUSTOM_SEGMENTS: {
            SEGMENT_TYPE: 0,
            SEGMENT_NAME: 1,
            INTERNAL_ID: 2,
            SCRIPT_ID: 3,
            MAPPING: 4,
            CONFIRM: 5,
        },
    },

    SAGE_INTACCT_CONFIG,
    SAGE_INTACCT: {
        APPROVAL_MODE: {
            /** The other system approves again. Without it the setting is an empty text. */
            APPROVAL_MANUAL: 'APPROVAL_MANUAL',
        },
    },
    SAGE_INTACCT_MAPPING_VALUE: {
        DEFAULT: 'DEFAULT',
        NONE: 'NONE',
        TAG: 'TAG',
        REPORT_FIELD: 'REPORT_FIELD',
    },
    SAGE_INTACCT_EXPORT_DATE: {
        LAST_EXPENSE: 'LAST_EXPENSE',
        EXPORTED: 'EXPORTED',
        SUBMITTED: 'SUBMITTED',
    },
    SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE: {
        EXPENSE_REPORT: 'EXPENSE_REPORT',
        VENDOR_BILL: 'VENDOR_BILL',
    },
    SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE: {
        CREDIT_CARD_CHARGE: 'CREDIT_CARD_CHARGE',
        VENDOR_BILL: 'VENDOR_BILL',
    },
} as const;
