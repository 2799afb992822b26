/*
 * Describes, at compile time only, how a workspace stores its links to accounting systems. Each
 * system has one type for its settings and one for the lists read from it, and a generic type
 * joins the two with the result of the last sync. NetSuite is the exception: its settings and
 * lists lie one level deeper, in a connection type of its own. Code starts from a system's slot in
 * the type that gathers them, checks that the slot is filled, and then reads the settings or lists
 * below it.
 */
import type {CONST} from '@/CONST';
import type {OfflineFeedback} from './errors';
import type {ValueOf} from './utils';

/** Key of the connection in the workspace, and the server's name for it. */
export type ConnectionName = ValueOf<typeof CONST.POLICY.CONNECTIONS.NAME>;

/** How one of the accounting system's lists comes into the workspace: not at all, as tags or as report fields. */
export type IntegrationEntityMap = ValueOf<typeof CONST.INTEGRATION_ENTITY_MAP_TYPES>;

/**
 * Every field is optional, so a missing isSuccessful is not the same as false. The dates of
 * success and failure are separate fields and can both be present; the type does not tie either of
 * them to the flags.
 */
export type ConnectionLastSync = {
    successfulDate?: string;
    errorDate?: string;
    errorMessage?: string;
    isSuccessful?: boolean;
    isConnected?: boolean;
    isAuthenticationError?: boolean;
    source?: string;
};

/**
 * Once the object exists, enabled must be set. A missing object is therefore a third state besides
 * on and off.
 */
type AutoSync = {enabled: boolean; jobID?: string};

/**
 * Settings are required and lists are not: a connection can exist before its data does, so readers
 * must allow for undefined data.
 */
type Connection<Config, Data> = {
    lastSync?: ConnectionLastSync;
    /** Older form of the last successful date. */
    lastSyncDate?: string;
    /**
     * The offline state lies among the settings themselves, so a waiting change of autoSync is
     * marked at config.pendingFields.autoSync. A setting must not be called errors, errorFields,
     * pendingAction or pendingFields, or its type would be merged with theirs. Field names are
     * plain strings here, so the compiler does not catch a misspelled one.
     */
    config: Config & OfflineFeedback;
    data?: Data;
};

/** An account, vendor or other entry of a list that was read from the accounting system. */
export type AccountingEntry = {
    /**
     * Only the ID and the name are certain to be there. Whatever shows or compares the other
     * fields has to cope with their absence.
     */
    id: string;
    name: string;
    currency?: string;
    type?: string;
    email?: string;
    /** The name with those of the entries above it. */
    fullyQualifiedName?: string;
    glCode?: string;
};

export type QBOCredentials = {
    access_token?: string;
    refresh_token?: string;
    companyID?: string;
    companyName?: string;
    expires?: number;
    realmId?: string;
    scope?: string;
    token_type?: string;
};

/**
 * Some accounts are stored as whole entries and others by ID alone: receivableAccount has to be
 * compared by its id, collectionAccountID directly.
 */
export type QBOConfig = {
    credentials?: QBOCredentials;
    companyName?: string;
    realmId?: string;
    export?: {exporter: string};
    exportDate?: string;
    reimbursableExpensesExportDestination?: ValueOf<typeof CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE>;
    reimbursableExpensesAccount?: AccountingEntry;
    nonReimbursableExpensesExportDestination?: ValueOf<typeof CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE>;
    nonReimbursableExpensesAccount?: AccountingEntry;
    nonReimbursableBillDefaultVendor?: string;
    autoCreateVendor?: boolean;
    receivableAccount?: AccountingEntry;
    collectionAccountID?: string;
    reimbursementAccountID?: string;
    autoSync?: AutoSync;
    accountingMethod?: string;
    enableNewCategories?: boolean;
    /**
     * This and the two mappings below are not switches like syncTax. "Not at all" is one of their
     * values, so a value being present does not mean that the list is imported; compare it with
     * the constants.
     */
    syncClasses?: IntegrationEntityMap;
    syncCustomers?: IntegrationEntityMap;
    syncLocations?: IntegrationEntityMap;
    syncPeople?: boolean;
    syncTax?: boolean;
    syncItems?: boolean;
    lastConfigurationTime?: number;
    hasChosenAutoSyncOption?: boolean;
};

/**
 * A missing list is distinct from an empty one, and both can occur. Tax codes have a shape without
 * an id, and their total rate is text that must be parsed before any arithmetic.
 */
export type QBOData = {
    country?: string;
    edition?: string;
    homeCurrency?: string;
    isMultiCurrencyEnabled?: boolean;
    bankAccounts?: AccountingEntry[];
    creditCards?: AccountingEntry[];
    journalEntryAccounts?: AccountingEntry[];
    accountPayable?: AccountingEntry[];
    accountsReceivable?: AccountingEntry[];
    otherCurrentAssetAccounts?: AccountingEntry[];
    vendors?: AccountingEntry[];
    employees?: AccountingEntry[];
    taxCodes?: {name: string; simpleName?: string; taxCodeRef?: string; totalTaxRateVal?: string}[];
};

/**
 * The export choices are grouped under export here, where QBOConfig has them side by side with the
 * other settings, and accounts are plain strings instead of entries. Code for one QuickBooks type
 * cannot read the other's settings.
 */
export type QBDConfig = {
    export?: {
        exporter?: string;
        exportDate?: string;
        accountingMethod?: string;
        reimbursable?: ValueOf<typeof CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE>;
        reimbursableAccount?: string;
        nonReimbursable?: ValueOf<typeof CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE>;
        nonReimbursableAccount?: string;
        nonReimbursableBillDefaultVendor?: string;
    };
    mappings?: {
        classes?: IntegrationEntityMap;
        customers?: IntegrationEntityMap;
    };
    importItems?: boolean;
    autoSync?: AutoSync;
    enableNewCategories?: boolean;
    markChecksToBePrinted?: boolean;
    shouldAutoCreateVendor?: boolean;
};

export type QBDData = {
    bankAccounts?: AccountingEntry[];
    creditCardAccounts?: AccountingEntry[];
    journalEntryAccounts?: AccountingEntry[];
    payableAccounts?: AccountingEntry[];
    vendors?: AccountingEntry[];
};

export type XeroConfig = {
    tenantID?: string;
    autoSync?: AutoSync;
    enableNewCategories?: boolean;
    importCustomers?: boolean;
    importTaxRates?: boolean;
    importTrackingCategories?: boolean;
    /** By the prefix for tracking categories and the ID of one. */
    mappings?: Record<string, string>;
    export?: {
        exporter?: string;
        accountingMethod?: string;
        billDate?: string;
        /**
         * Purchase and sales bills each have their own status, and either can be missing while the
         * other is set.
         */
        billStatus?: {purchase?: string; sales?: string};
        nonReimbursableAccount?: string;
    };
    sync?: {
        syncReimbursedReports?: boolean;
        reimbursementAccountID?: string;
        invoiceCollectionsAccountID?: string;
    };
    isConfigured?: boolean;
};

export type XeroData = {
    bankAccounts?: AccountingEntry[];
    tenants?: AccountingEntry[];
    trackingCategories?: AccountingEntry[];
    countryCode?: string;
};

/**
 * All four fields are required, so a half-entered list does not fit this type.
 */
export type NetSuiteCustomList = {
    listName: string;
    internalID: string;
    transactionFieldID: string;
    mapping: IntegrationEntityMap;
};

/**
 * Shares internalID and mapping with a custom list. Where the two are mixed, as in
 * refusedCustomFields, the presence of segmentName or listName tells them apart.
 */
export type NetSuiteCustomSegment = {
    segmentName: string;
    internalID: string;
    scriptID: string;
    mapping: IntegrationEntityMap;
};

export type NetSuiteConfig = {
    subsidiary?: string;
    subsidiaryID?: string;
    exporter?: string;
    reimbursableExpensesExportDestination?: ValueOf<typeof CONST.NETSUITE_EXPORT_DESTINATION>;
    /**
     * Takes the same set of destinations as reimbursable expenses. The lower-case "r" after "non"
     * belongs to the key and differs from the spelling in the other systems' settings.
     */
    nonreimbursableExpensesExportDestination?: ValueOf<typeof CONST.NETSUITE_EXPORT_DESTINATION>;
    reimbursablePayableAccount?: string;
    payableAcct?: string;
    defaultVendor?: string;
    journalPostingPreference?: string;
    exportDate?: string;
    receivableAccount?: string;
    invoiceItemPreference?: ValueOf<typeof CONST.NETSUITE_INVOICE_ITEM_PREFERENCE>;
    invoiceItem?: string;
    taxPostingAccount?: string;
    provincialTaxPostingAccount?: string;
    suiteTaxEnabled?: boolean;
    allowForeignCurrency?: boolean;
    autoCreateEntities?: boolean;
    exportToNextOpenPeriod?: boolean;
    accountingMethod?: string;
    approvalAccount?: string;
    collectionAccount?: string;
    reimbursementAccountID?: string;
    customFormIDOptions?: {
        enabled?: boolean;
        reimbursable?: Record<string, string>;
        nonReimbursable?: Record<string, string>;
    };
    syncOptions?: {
        syncTax?: boolean;
        syncReimbursedReports?: boolean;
        syncPeople?: boolean;
        enableNewCategories?: boolean;
        enableNewCategoriesForVendor?: boolean;
        crossSubsidiaryCustomers?: boolean;
        exportReportsTo?: string;
        exportVendorBillsTo?: string;
        exportJournalsTo?: string;
        /**
         * Each of the five keys can be missing, which has to be handled apart from the value for
         * "not at all".
         */
        mapping?: Partial<Record<'classes' | 'customers' | 'departments' | 'jobs' | 'locations', IntegrationEntityMap>>;
        customLists?: NetSuiteCustomList[];
        customSegments?: NetSuiteCustomSegment[];
    };
    /** Custom lists and segments that the server has refused to take. They are only on this device, by the names of their marks. */
    refusedCustomFields?: Record<string, NetSuiteCustomList | NetSuiteCustomSegment>;
};

/**
 * The lists name their identifiers differently: internalID for subsidiaries, externalID for tax
 * accounts, id for the rest. Subsidiaries and tax accounts therefore cannot be passed where an
 * AccountingEntry is expected.
 */
export type NetSuiteData = {
    subsidiaryList?: {internalID: string; name: string; country?: string; isElimination?: boolean}[];
    payableList?: AccountingEntry[];
    receivableList?: AccountingEntry[];
    taxAccountsList?: {externalID: string; name: string; country?: string}[];
    customLists?: {id: string; name: string}[];
    items?: AccountingEntry[];
    vendors?: AccountingEntry[];
    approvalAccounts?: AccountingEntry[];
};

/**
 * There are two config objects. The outer one holds only autoSync, the one under options holds the
 * other settings, and each carries its own pending changes and errors. Lists are at options.data,
 * so code that handles several systems alike needs a separate path for this one.
 */
export type NetSuiteConnection = {
    verified?: boolean;
    accountID?: string;
    tokenID?: string;
    tokenSecret?: string;
    lastSync?: ConnectionLastSync;
    lastSyncDate?: string;
    config?: {autoSync?: AutoSync} & OfflineFeedback;
    options: {
        config: NetSuiteConfig & OfflineFeedback;
        data?: NetSuiteData;
    };
};

export type SageIntacctDimension = {
    dimension: string;
    mapping: IntegrationEntityMap;
};

export type SageIntacctConfig = {
    credentials?: {companyID?: string; userID?: string; password?: string};
    entity?: string;
    export?: {
        exporter?: string;
        exportDate?: string;
        reimbursable?: string;
        reimbursableExpenseReportDefaultVendor?: string;
        nonReimbursable?: string;
        nonReimbursableAccount?: string;
        nonReimbursableVendor?: string;
        nonReimbursableCreditCardChargeDefaultVendor?: string;
        accountingMethod?: string;
    };
    /**
     * The five standard mappings are plain strings, so the compiler does not check their values,
     * whereas a dimension's mapping must be one of the known kinds.
     */
    mappings?: Partial<Record<'classes' | 'customers' | 'departments' | 'locations' | 'projects', string>> & {
        syncItems?: boolean;
        dimensions?: SageIntacctDimension[];
        /** Dimensions that the server has refused to add, by the names of their marks. They are on this device only. */
        refusedDimensions?: Record<string, SageIntacctDimension>;
    };
    sync?: {
        /**
         * Can be text as well as a boolean. Any non-empty text counts as true in a condition, even
         * "false", so compare the value explicitly.
         */
        syncReimbursedReports?: boolean | string;
        reimbursementAccountID?: string;
    };
    tax?: {syncTax?: boolean; taxSolutionID?: string};
    autoSync?: AutoSync;
    importEmployees?: boolean;
    approvalMode?: string | null;
    accountingMethod?: string;
    isAutoSyncEnabled?: boolean;
};

/**
 * Vendors carry a value besides id and name and are not AccountingEntry objects. Tax solutions are
 * bare strings with no separate name to show.
 */
export type SageIntacctData = {
    bankAccounts?: AccountingEntry[];
    creditCards?: AccountingEntry[];
    entities?: AccountingEntry[];
    vendors?: {id: string; name: string; value: string}[];
    taxSolutionIDs?: string[];
};

/** The accounting systems of a workspace. */
export type Connections = {
    /**
     * These keys have to agree with the values behind ConnectionName, since a name serves as the
     * key into this object. Nothing here makes the compiler compare the two, so a new system needs
     * both.
     */
    quickbooksOnline?: Connection<QBOConfig, QBOData>;
    quickbooksDesktop?: Connection<QBDConfig, QBDData>;
    xero?: Connection<XeroConfig, XeroData>;
    netsuite?: NetSuiteConnection;
    intacct?: Connection<SageIntacctConfig, SageIntacctData>;
};

/**
 * The stage can be null but not left out, so check it before using it as a stage name. The record
 * does not say which workspace it belongs to.
 */
export type PolicyConnectionSyncProgress = {
    stageInProgress: ValueOf<typeof CONST.POLICY.CONNECTIONS.SYNC_STAGE_NAME> | null;
    connectionName: ConnectionName;
    timestamp: string;
};

/** The connection that settles the workspace's own cards, by its name. */
export type ContinuousReconciliationConnection = ConnectionName | '';
