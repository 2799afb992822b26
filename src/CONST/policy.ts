import {HELP_SITE} from './urls';

/** Names under which a workspace keeps its accounting connections. A workspace's connection is looked for in this order. */
const CONNECTION_NAME = {
    QBO: 'quickbooksOnline',
    QBD: 'quickbooksDesktop',
    XERO: 'xero',
    NETSUITE: 'netsuite',
    SAGE_INTACCT: 'intacct',
} as const;

/** Categories of a new workspace, in the order of its list. */
const DEFAULT_CATEGORIES = {
    ADVERTISING: 'Advertising',
    BENEFITS: 'Benefits',
    CAR: 'Car',
    EQUIPMENT: 'Equipment',
    FEES: 'Fees',
    HOME_OFFICE: 'Home Office',
    INSURANCE: 'Insurance',
    INTEREST: 'Interest',
    LABOR: 'Labor',
    MAINTENANCE: 'Maintenance',
    MATERIALS: 'Materials',
    MEALS_AND_ENTERTAINMENT: 'Meals and Entertainment',
    OFFICE_SUPPLIES: 'Office Supplies',
    OTHER: 'Other',
    PROFESSIONAL_SERVICES: 'Professional Services',
    RENT: 'Rent',
    TAXES: 'Taxes',
    TRAVEL: 'Travel',
    UTILITIES: 'Utilities',
} as const;

/** Title of a workspace's reports, as the workspace's field list names it. */
const FIELD_LIST_TITLE = 'text_title';

const POLICY = {
    TYPE: {
        PERSONAL: 'personal',
        TEAM: 'team',
        CORPORATE: 'corporate',
    },
    ROLE: {
        ADMIN: 'admin',
        AUDITOR: 'auditor',
        USER: 'user',
    },

    // Stand in for a workspace and its owner on chats that have none
    ID_FAKE: '_FAKE_',
    OWNER_EMAIL_FAKE: '_FAKE_OWNER_',
    OWNER_ACCOUNT_ID_FAKE: 0,

    ROOM_PREFIX: '#',
    ACCESS_VARIANTS: {
        ADMIN: 'admin',
        /** On a paid plan. */
        PAID: 'paid',
        /** On the upper paid plan. */
        VORRANT: 'vorrant',
    },

    /** All but taxes and receipt partners are the names of the workspace's flags. */
    MORE_FEATURES: {
        ARE_CATEGORIES_ENABLED: 'areCategoriesEnabled',
        ARE_COMPANY_CARDS_ENABLED: 'areCompanyCardsEnabled',
        ARE_CONNECTIONS_ENABLED: 'areConnectionsEnabled',
        ARE_DISTANCE_RATES_ENABLED: 'areDistanceRatesEnabled',
        ARE_INVOICES_ENABLED: 'areInvoicesEnabled',
        ARE_LEDGERRA_CARDS_ENABLED: 'areLedgerraCardsEnabled',
        ARE_PER_DIEM_RATES_ENABLED: 'arePerDiemRatesEnabled',
        ARE_RECEIPT_PARTNERS_ENABLED: 'receiptPartners',
        ARE_REPORT_FIELDS_ENABLED: 'areReportFieldsEnabled',
        ARE_RULES_ENABLED: 'areRulesEnabled',
        ARE_TAGS_ENABLED: 'areTagsEnabled',
        ARE_TAXES_ENABLED: 'tax',
        ARE_WORKFLOWS_ENABLED: 'areWorkflowsEnabled',
        IS_TRAVEL_ENABLED: 'isTravelEnabled',
    },

    // Approval and payment
    APPROVAL_MODE: {
        /** Reports close when they are submitted. */
        OPTIONAL: 'OPTIONAL',
        /** One approver for everybody. */
        BASIC: 'BASIC',
        /** Each member has an approver, who may have one too. */
        ADVANCED: 'ADVANCED',
        DYNAMIC_EXTERNAL: 'DYNAMIC_EXTERNAL',
        SMART_REPORT: 'SMART_REPORT',
        BILLCOM: 'BILLCOM',
    },
    APPROVAL_MODE_TRANSLATION_KEYS: {
        OPTIONAL: 'submitAndClose',
        BASIC: 'submitAndApprove',
        ADVANCED: 'advanced',
        DYNAMIC_EXTERNAL: 'dynamicExternal',
        SMART_REPORT: 'smartReport',
        BILLCOM: 'billcom',
    },
    AUTO_REPORTING_FREQUENCIES: {
        INSTANT: 'instant',
        /** Every day. */
        IMMEDIATE: 'immediate',
        WEEKLY: 'weekly',
        SEMI_MONTHLY: 'semimonthly',
        MONTHLY: 'monthly',
        TRIP: 'trip',
        MANUAL: 'manual',
    },
    AUTO_REPORTING_OFFSET: {
        LAST_DAY_OF_MONTH: 'lastDayOfMonth',
        LAST_BUSINESS_DAY_OF_MONTH: 'lastBusinessDayOfMonth',
    },
    REIMBURSEMENT_CHOICES: {
        /** The app pays. */
        REIMBURSEMENT_YES: 'reimburseYes',
        REIMBURSEMENT_NO: 'reimburseNo',
        /** Paid outside the app and marked here. */
        REIMBURSEMENT_MANUAL: 'reimburseManual',
    },
    CASH_EXPENSE_REIMBURSEMENT_CHOICES: {
        REIMBURSABLE_DEFAULT: 'reimbursableDefault',
        NON_REIMBURSABLE_DEFAULT: 'nonReimbursableDefault',
        ALWAYS_REIMBURSABLE: 'alwaysReimbursable',
        ALWAYS_NON_REIMBURSABLE: 'alwaysNonReimbursable',
    },
    RULE_CONDITIONS: {
        MATCHES: 'matches',
    },
    /** Kinds of expense that a workspace can forbid. */
    PROHIBITED_EXPENSES: {
        ALCOHOL: 'alcohol',
        GAMBLING: 'gambling',
        TOBACCO: 'tobacco',
        ADULT_ENTERTAINMENT: 'adultEntertainment',
        HOTEL_INCIDENTALS: 'hotelIncidentals',
    },

    // Limits. "Default" counts while nothing is set, "suggested" is written when the option is switched on.
    AUTO_APPROVE_REPORTS_UNDER_DEFAULT_CENTS: 10_000,
    AUTO_APPROVE_REPORTS_UNDER_SUGGESTED_CENTS: 10_000,
    AUTO_REIMBURSEMENT_LIMIT_DEFAULT_CENTS: 0,
    AUTO_REIMBURSEMENT_LIMIT_SUGGESTED_CENTS: 10_000,
    AUTO_REIMBURSEMENT_MAX_LIMIT_CENTS: 2_000_000,
    /** Fractions, so 0.05 is one report in twenty. */
    RANDOM_AUDIT_DEFAULT_PERCENTAGE: 0,
    RANDOM_AUDIT_SUGGESTED_PERCENTAGE: 0.05,
    DEFAULT_MAX_EXPENSE_AMOUNT: 200_000, // hundredths
    DEFAULT_MAX_AMOUNT_NO_RECEIPT: 2500, // hundredths
    DEFAULT_MAX_EXPENSE_AGE: 90, // days
    /** Distance and per diem rates are stored in hundredths of the currency's major unit. */
    CUSTOM_UNIT_RATE_BASE_OFFSET: 100,

    // Fields of the workspace record that change logs and pending marks name
    COLLECTION_KEYS: {
        APPROVAL_MODE: 'approvalMode',
        AUTOREPORTING: 'autoReporting',
        AUTOREPORTING_FREQUENCY: 'autoReportingFrequency',
        AUTOREPORTING_OFFSET: 'autoReportingOffset',
        DESCRIPTION: 'description',
        GENERAL_SETTINGS: 'generalSettings',
        REIMBURSEMENT_CHOICE: 'reimbursementChoice',
    },
    EXPENSE_REPORT_RULES: {
        PREVENT_SELF_APPROVAL: 'preventSelfApproval',
        MAX_EXPENSE_AGE: 'maxExpenseAge',
    },
    FIELDS: {
        CATEGORY: 'category',
        TAG: 'tag',
        FIELD_LIST_TITLE,
    },

    // The report title field of a new workspace
    DEFAULT_REPORT_NAME_PATTERN: '{report:type} {report:startdate}',
    DEFAULT_FIELD_LIST_NAME: 'title',
    DEFAULT_FIELD_LIST_TYPE: 'formula',
    DEFAULT_FIELD_LIST_TARGET: 'expense',

    DEFAULT_CATEGORIES,
    DEFAULT_TAG_LIST: {
        Tag: {
            name: 'Tag',
            orderWeight: 0,
            required: false,
            tags: {},
        },
    },
    DEFAULT_TAG_NAME: 'Tag',

    /** Why somebody cannot simply take a workspace over. The server answers with these names. */
    OWNERSHIP_ERRORS: {
        NO_BILLING_CARD: 'noBillingCard',
        AMOUNT_OWED: 'amountOwed',
        OWNER_OWES_AMOUNT: 'ownerOwesAmount',
        SUBSCRIPTION: 'subscription',
        DUPLICATE_SUBSCRIPTION: 'duplicateSubscription',
        HAS_FAILED_SETTLEMENTS: 'hasFailedSettlements',
        FAILED_TO_CLEAR_BALANCE: 'failedToClearBalance',
    },

    // Menus of the workspace's lists
    BULK_ACTION_TYPES: {
        DELETE: 'delete',
        DISABLE: 'disable',
        ENABLE: 'enable',
        REQUIRE: 'require',
        NOT_REQUIRED: 'notRequired',
    },
    MEMBERS_BULK_ACTION_TYPES: {
        REMOVE: 'remove',
        MAKE_MEMBER: 'makeMember',
        MAKE_ADMIN: 'makeAdmin',
        MAKE_AUDITOR: 'makeAuditor',
    },
    SECONDARY_ACTIONS: {
        SETTINGS: 'settings',
        IMPORT_SPREADSHEET: 'importSpreadsheet',
        DOWNLOAD_CSV: 'downloadCSV',
    },

    /** What the limit of a category applies to. The values end translation keys. */
    EXPENSE_LIMIT_TYPES: {EXPENSE: 'expense', DAILY: 'daily'},

    RECEIPT_PARTNERS: {
        NAME: {UBER: 'uber'},
        NAME_USER_FRIENDLY: {uber: 'Uber for Business'},
        UBER_EMPLOYEE_STATUS: {
            NONE: 'NONE',
            CREATED: 'CREATED',
            INVITED: 'INVITED',
            LINKED_PENDING_APPROVAL: 'LINKED_PENDING_APPROVAL',
            LINKED: 'LINKED',
            SUSPENDED: 'SUSPENDED',
            DELETED: 'DELETED',
        },
    },

    CONNECTIONS: {
        NAME: CONNECTION_NAME,
        NAME_USER_FRIENDLY: {
            quickbooksOnline: 'QuickBooks Online',
            quickbooksDesktop: 'QuickBooks Desktop',
            xero: 'Xero',
            netsuite: 'NetSuite',
            intacct: 'Sage Intacct',
            financialForce: 'FinancialForce',
            billCom: 'Bill.com',
            sap: 'SAP',
            oracle: 'Oracle',
            microsoftDynamics: 'Microsoft Dynamics',
        },
        /** Names of the connections in addresses. */
        ROUTE: {
            QBO: 'quickbooks-online',
            XERO: 'xero',
            SAGE_INTACCT: 'sage-intacct',
            NETSUITE: 'netsuite',
            QBD: 'quickbooks-desktop',
        },
        AUTH_HELP_LINKS: {
            intacct: `${HELP_SITE}/connections/sage-intacct/authentication-errors`,
            netsuite: `${HELP_SITE}/connections/netsuite/authentication-errors`,
        },
        /** Stages that a synchronisation passes. The app writes the first, the server the others. */
        SYNC_STAGE_NAME: {
            STARTING_IMPORT_QBO: 'startingImportQBO',
            STARTING_IMPORT_XERO: 'startingImportXero',
            STARTING_IMPORT_QBD: 'startingImportQBD',
            NETSUITE_SYNC_CONNECTION: 'netSuiteSyncConnection',
            SAGE_INTACCT_SYNC_CHECK_CONNECTION: 'intacctCheckConnection',
            IMPORT_ACCOUNTS: 'importAccounts',
            IMPORT_CATEGORIES: 'importCategories',
            IMPORT_CUSTOMERS: 'importCustomers',
            IMPORT_EMPLOYEES: 'importEmployees',
            IMPORT_TAGS: 'importTags',
            IMPORT_TAX_RATES: 'importTaxRates',
            IMPORT_VENDORS: 'importVendors',
            SYNC_REIMBURSED_REPORTS: 'syncReimbursedReports',
            UPDATE_CONNECTION_DATA: 'updateConnectionData',
            JOB_DONE: 'jobDone',
        },
        /** A stage older than this has been forgotten by the server. */
        SYNC_STAGE_TIMEOUT_MINUTES: 20,
    },
} as const;

/** Paid features, each with the key of its texts, the plan from which on a workspace has it, its name in addresses and the picture of its introduction. */
const UPGRADE_FEATURE_INTRO_MAPPING = {
    reportFields: {id: 'reportFields', plan: 'corporate', alias: 'report-fields', icon: 'Workflows'},
    policyPreventMemberChangingTitle: {id: 'policyPreventMemberChangingTitle', plan: 'corporate', alias: 'policy-prevent-member-changing-title', icon: 'Rules'},
    preventSelfApproval: {id: 'preventSelfApproval', plan: 'corporate', alias: 'prevent-self-approval', icon: 'Rules'},
    autoApproveCompliantReports: {id: 'autoApproveCompliantReports', plan: 'corporate', alias: 'auto-approve-compliant-reports', icon: 'Rules'},
    autoPayApprovedReports: {id: 'autoPayApprovedReports', plan: 'corporate', alias: 'auto-pay-approved-reports', icon: 'Rules'},
    rules: {id: 'rules', plan: 'corporate', alias: 'rules', icon: 'Rules'},
    approvals: {id: 'approvals', plan: 'team', alias: 'approvals', icon: 'Workflows'},
    multiApprovalLevels: {id: 'multiApprovalLevels', plan: 'corporate', alias: 'multi-approval-levels', icon: 'Workflows'},
    glCodes: {id: 'glCodes', plan: 'corporate', alias: 'gl-codes', icon: 'Tag'},
    glAndPayrollCodes: {id: 'glAndPayrollCodes', plan: 'corporate', alias: 'gl-and-payroll-codes', icon: 'Tag'},
    taxCodes: {id: 'taxCodes', plan: 'corporate', alias: 'tax-codes', icon: 'Tag'},
    multiLevelTags: {id: 'multiLevelTags', plan: 'corporate', alias: 'multi-level-tags', icon: 'Tag'},
    companyCards: {id: 'companyCards', plan: 'corporate', alias: 'company-cards', icon: 'CompanyCard'},
    perDiem: {id: 'perDiem', plan: 'corporate', alias: 'per-diem', icon: 'PerDiem'},
    travel: {id: 'travel', plan: 'team', alias: 'travel', icon: 'PendingTravel'},
    categories: {id: 'categories', plan: 'team', alias: 'categories', icon: 'FolderOpen'},
    reports: {id: 'reports', plan: 'team', alias: 'reports', icon: 'RealtimeReport'},
    distanceRates: {id: 'distanceRates', plan: 'team', alias: 'distance-rates', icon: 'Car'},
    auditor: {id: 'auditor', plan: 'corporate', alias: 'auditor', icon: 'BlueShield'},
    quickbooksDesktop: {id: 'quickbooksDesktop', plan: 'corporate', alias: 'quickbooks-desktop', icon: 'Accounting'},
    netsuite: {id: 'netsuite', plan: 'corporate', alias: 'netsuite', icon: 'Accounting'},
    intacct: {id: 'intacct', plan: 'corporate', alias: 'sage-intacct', icon: 'Accounting'},
} as const;

export const policyConstants = {
    POLICY,
    /** Means that a limit is off. 0 means that it always applies, and nobody can enter an amount or age this high. */
    DISABLED_MAX_EXPENSE_VALUE: 10_000_000_000,
    WORKSPACE_REPORT_FIELD_POLICY_MAX_LENGTH: 256,

    /** Merchant groups of card charges. */
    MCC_GROUPS: {
        AIRLINES: 'Airlines',
        COMMUTER: 'Commuter',
        GAS: 'Gas',
        GOODS: 'Goods',
        GROCERIES: 'Groceries',
        HOTEL: 'Hotel',
        MAIL: 'Mail',
        MEALS: 'Meals',
        RENTAL: 'Rental',
        SERVICES: 'Services',
        TAXI: 'Taxi',
        MISCELLANEOUS: 'Miscellaneous',
        UTILITIES: 'Utilities',
    },

    APPROVAL_WORKFLOW: {
        ACTION: {
            CREATE: 'create',
            EDIT: 'edit',
        },
        TYPE: {
            CREATE: 'create',
            UPDATE: 'update',
            REMOVE: 'remove',
        },
    },

    /** The member's fields behind the two custom fields. */
    CUSTOM_FIELD_KEYS: {
        customField1: 'employeeUserID',
        customField2: 'employeePayrollID',
    },

    CUSTOM_UNITS: {
        NAME_DISTANCE: 'Distance',
        NAME_PER_DIEM_INTERNATIONAL: 'Per Diem International',
        DISTANCE_UNIT_MILES: 'mi',
        DISTANCE_UNIT_KILOMETERS: 'km',
        DEFAULT_RATE: 'Default Rate',
        /** New rates are counted by this beginning, so it must not begin the name above. */
        NEW_RATE: 'New Rate',
        /** The rate of distance expenses between people, who have no workspace. */
        FAKE_P2P_ID: 'personalRate',
        /** The tax office's rate for 2026, in dollars per mile. */
        MILEAGE_IRS_RATE: 0.725,
    },

    /** Tax rates of a workspace that has just switched taxes on. */
    DEFAULT_TAX: {
        name: 'Tax',
        defaultExternalID: 'id_TAX_EXEMPT',
        defaultValue: '0%',
        foreignTaxDefault: 'id_TAX_EXEMPT',
        taxes: {
            id_TAX_EXEMPT: {name: 'Tax exempt', value: '0%'},
            id_TAX_RATE_1: {name: 'Tax Rate 1', value: '5%'},
        },
    },
    TAX_RATES: {
        NAME_MAX_LENGTH: 50,
        CUSTOM_NAME_MAX_LENGTH: 8,
    },
    MIN_TAX_RATE_DECIMAL_PLACES: 2,
    MAX_TAX_RATE_DECIMAL_PLACES: 4,

    /** What a column of an imported table holds. A column without a role has the empty text. */
    CSV_IMPORT_COLUMNS: {
        EMAIL: 'email',
        NAME: 'name',
        GL_CODE: 'glCode',
        ENABLED: 'enabled',
        ROLE: 'role',
        SUBMIT_TO: 'submitTo',
        APPROVE_TO: 'approveTo',
        APPROVE_TO_ALTERNATE: 'approveToAlternate',
        REPORT_THRESHHOLD: 'reportThreshold',
        CUSTOM_FIELD_1: 'customField1',
        CUSTOM_FIELD_2: 'customField2',
        DESTINATION: 'destination',
        SUBRATE: 'subRate',
        AMOUNT: 'amount',
        CURRENCY: 'currency',
        RATE_ID: 'rateID',
    },
    IMPORT_SPREADSHEET: {
        ICON_WIDTH: 180,
        ICON_HEIGHT: 160,
        CATEGORIES_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-categories`,
        MEMBERS_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-members`,
        PER_DIEM_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-per-diem-rates`,
        TAGS_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-tags`,
        MULTI_LEVEL_TAGS_ARTICLE_LINK: `${HELP_SITE}/workspaces/import-multi-level-tags`,
    },
    ALLOWED_SPREADSHEET_EXTENSIONS: ['xls', 'xlsx', 'csv', 'txt', 'tsv'],
    MULTILEVEL_TAG_ALLOWED_SPREADSHEET_EXTENSIONS: ['csv', 'txt', 'tsv'],
    /** Read as text, not as a workbook. */
    TEXT_SPREADSHEET_EXTENSIONS: ['csv', 'txt', 'tsv'],
    MULTI_LEVEL_TAGS_FILE_NAME: 'MultiLevelTags.csv',

    UPGRADE_FEATURE_INTRO_MAPPING,
    /** Settings of connections that turn into report fields, which need the upper plan. */
    REPORT_FIELDS_FEATURE: {
        qbo: {
            classes: 'report-fields-qbo-classes',
            customers: 'report-fields-qbo-customers',
            locations: 'report-fields-qbo-locations',
        },
        xero: {
            mapping: 'report-fields-xero-mapping',
        },
    },
    /** Features that lead from an expense to the upgrade page. The values stand in addresses. */
    UPGRADE_PATHS: {
        CATEGORIES: 'categories',
        DISTANCE_RATES: 'distance-rates',
        REPORTS: 'reports',
    },
} as const;
