/*
 * Maps the commands that connect a workspace to an accounting system, synchronise it or change its
 * settings to their parameters. Each shape is built on OfPolicy, so a policyID is always required.
 * QuickBooks and Xero mostly send one settingValue through Setting, while NetSuite and Sage
 * Intacct name the field after the kind of value, such as enabled or bankAccountID. The maps of
 * the systems, the connections and the accounting methods are intersected at the end into the
 * exported type.
 */
import type {ConnectionName, IntegrationEntityMap} from '@/types';
import type {SIDE_EFFECT_REQUEST_COMMANDS} from '../sideEffect';
import type {WRITE_COMMANDS} from '../write';
import type {JsonText, Read, Write} from './shared';

/**
 * The default has to be unknown, because intersecting with it changes nothing: plain OfPolicy is
 * just {policyID: string}. OfPolicy<{email: string}> requires policyID and email together.
 */
type OfPolicy<More = unknown> = {policyID: string} & More;

/** One setting. Requests with the same key replace each other while they wait. */
type Setting<Value = string> = OfPolicy<{
    /** JSON for everything but plain texts. */
    settingValue: Value | undefined;
    /**
     * Optional for a single setting. The commands below that send several QuickBooks settings at
     * once, or many settings of any connection, require it.
     */
    idempotencyKey?: string;
}>;

/**
 * How a connection is made differs by system, and so does the command table: NetSuite and Sage
 * Intacct are writes that carry credentials, QuickBooks Desktop is a side-effect request, and
 * QuickBooks Online and Xero are reads that share their shape with the sync commands. A name has
 * to be wrapped in the helper of its own table, Read or Write.
 */
type ConnectionParameters = {
    [WRITE_COMMANDS.REMOVE_POLICY_CONNECTION]: OfPolicy<{connectionName: ConnectionName}>;
    /**
     * Both workspace IDs are plain strings, so the compiler does not notice when they are swapped.
     */
    [WRITE_COMMANDS.COPY_EXISTING_POLICY_CONNECTION]: OfPolicy<{targetPolicyID: string; connectionName: ConnectionName}>;
    /**
     * Several settings of one connection in a single request. They are packed into JSON text, so
     * their names and values are not checked against the connection by this type.
     */
    [WRITE_COMMANDS.UPDATE_MANY_POLICY_CONNECTION_CONFIGS]: OfPolicy<{
        connectionName: ConnectionName;
        /** {setting: value} */
        configUpdate: JsonText;
        /**
         * Required here, though a single Setting may go without it.
         */
        idempotencyKey: string;
    }>;
    [WRITE_COMMANDS.CONNECT_POLICY_TO_NETSUITE]: OfPolicy<{netSuiteAccountID: string; netSuiteTokenID: string; netSuiteTokenSecret: string}>;
    [WRITE_COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT]: OfPolicy<{companyID: string; userID: string; password: string}>;
    /**
     * OfPolicy without an argument: the workspace ID is all that is sent.
     */
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP]: OfPolicy;
} & Record<
    Read<
        | 'CONNECT_POLICY_TO_QUICKBOOKS_ONLINE'
        | 'CONNECT_POLICY_TO_XERO'
        | 'SYNC_POLICY_TO_NETSUITE'
        | 'SYNC_POLICY_TO_QUICKBOOKS_DESKTOP'
        | 'SYNC_POLICY_TO_QUICKBOOKS_ONLINE'
        | 'SYNC_POLICY_TO_SAGE_INTACCT'
        | 'SYNC_POLICY_TO_XERO'
    >,
    OfPolicy<{idempotencyKey?: string; forceDataRefresh?: boolean}>
>;

/**
 * The commands in the long list change one setting each, and their settingValue is a string by
 * default. A switch such as auto sync is therefore sent as the text "true", not as a boolean. The
 * commands spelled out first carry settings that have to change together in one request.
 */
type QuickbooksParameters = {
    [WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_CREATE_VENDOR]: OfPolicy<{
        /**
         * Both fields are JSON text here, the vendor included. The desktop command further down
         * takes its default vendor as a plain string.
         */
        autoCreateVendor: JsonText;
        nonReimbursableBillDefaultVendor: JsonText;
        idempotencyKey: string;
    }>;
    [WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION]: OfPolicy<{
        /**
         * There is no question mark, so the caller must write the key even when its value is
         * undefined. Leaving a field out is then a decision and not an oversight, and the same
         * goes for the account below.
         */
        reimbursableExpensesExportDestination: string | undefined;
        /** Left out while the new destination has no account. */
        reimbursableExpensesAccount: string | undefined;
        idempotencyKey: string;
    }>;
    [WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION]: OfPolicy<{
        nonReimbursableExpensesExportDestination: string | undefined;
        nonReimbursableExpensesAccount: string | undefined;
        /**
         * The reimbursable counterpart above has no vendor, so the two shapes cannot be merged
         * into one.
         */
        nonReimbursableBillDefaultVendor: string | undefined;
        idempotencyKey: string;
    }>;
} & Record<
    Write<
        | 'UPDATE_QUICKBOOKS_DESKTOP_AUTO_CREATE_VENDOR'
        | 'UPDATE_QUICKBOOKS_DESKTOP_AUTO_SYNC'
        | 'UPDATE_QUICKBOOKS_DESKTOP_ENABLE_NEW_CATEGORIES'
        | 'UPDATE_QUICKBOOKS_DESKTOP_EXPORT'
        | 'UPDATE_QUICKBOOKS_DESKTOP_EXPORT_DATE'
        | 'UPDATE_QUICKBOOKS_DESKTOP_MARK_CHECKS_TO_BE_PRINTED'
        | 'UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_BILL_DEFAULT_VENDOR'
        | 'UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPENSES_ACCOUNT'
        | 'UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_ACCOUNT'
        | 'UPDATE_QUICKBOOKS_DESKTOP_SYNC_CLASSES'
        | 'UPDATE_QUICKBOOKS_DESKTOP_SYNC_CUSTOMERS'
        | 'UPDATE_QUICKBOOKS_DESKTOP_SYNC_ITEMS'
        | 'UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC'
        | 'UPDATE_QUICKBOOKS_ONLINE_COLLECTION_ACCOUNT_ID'
        | 'UPDATE_QUICKBOOKS_ONLINE_ENABLE_NEW_CATEGORIES'
        | 'UPDATE_QUICKBOOKS_ONLINE_EXPORT'
        | 'UPDATE_QUICKBOOKS_ONLINE_EXPORT_DATE'
        | 'UPDATE_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_BILL_DEFAULT_VENDOR'
        | 'UPDATE_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_EXPENSES_ACCOUNT'
        | 'UPDATE_QUICKBOOKS_ONLINE_RECEIVABLE_ACCOUNT'
        | 'UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT'
        | 'UPDATE_QUICKBOOKS_ONLINE_REIMBURSEMENT_ACCOUNT_ID'
        | 'UPDATE_QUICKBOOKS_ONLINE_SYNC_CLASSES'
        | 'UPDATE_QUICKBOOKS_ONLINE_SYNC_CUSTOMERS'
        | 'UPDATE_QUICKBOOKS_ONLINE_SYNC_LOCATIONS'
        | 'UPDATE_QUICKBOOKS_ONLINE_SYNC_PEOPLE'
        | 'UPDATE_QUICKBOOKS_ONLINE_SYNC_REIMBURSED_REPORTS'
        | 'UPDATE_QUICKBOOKS_ONLINE_SYNC_TAX'
    >,
    Setting
>;

/**
 * Two commands put an object into settingValue as JSON text. The others use the default string,
 * under the same field name, so all of them can be sent alike.
 */
type XeroParameters = {
    [WRITE_COMMANDS.UPDATE_XERO_EXPORT_BILL_STATUS]: Setting</** {purchase, sales} */ JsonText>;
    /**
     * The categories and their mappings are inside the JSON text, so the compiler sees neither.
     */
    [WRITE_COMMANDS.UPDATE_XERO_MAPPING]: Setting</** {category: mapping} */ JsonText>;
} & Record<
    Write<
        | 'UPDATE_XERO_AUTO_SYNC'
        | 'UPDATE_XERO_ENABLE_NEW_CATEGORIES'
        | 'UPDATE_XERO_EXPORT_BILL_DATE'
        | 'UPDATE_XERO_EXPORT_EXPORTER'
        | 'UPDATE_XERO_EXPORT_NON_REIMBURSABLE_ACCOUNT'
        | 'UPDATE_XERO_IMPORT_CUSTOMERS'
        | 'UPDATE_XERO_IMPORT_TAX_RATES'
        | 'UPDATE_XERO_IMPORT_TRACKING_CATEGORIES'
        | 'UPDATE_XERO_SYNC_INVOICE_COLLECTIONS_ACCOUNT_ID'
        | 'UPDATE_XERO_SYNC_REIMBURSEMENT_ACCOUNT_ID'
        | 'UPDATE_XERO_SYNC_SYNC_REIMBURSED_REPORTS'
        | 'UPDATE_XERO_TENANT_ID'
    >,
    Setting
>;

/**
 * The group that a command stands in decides the name of the field that is sent.
 * UPDATE_NETSUITE_AUTO_SYNC sends {policyID, enabled: true}, where the Xero command of that kind
 * sends a settingValue. Moving a command to another group changes its request. None of these
 * shapes has an idempotencyKey.
 */
type NetSuiteParameters = {
    [WRITE_COMMANDS.UPDATE_NETSUITE_SUBSIDIARY]: OfPolicy<{subsidiary: string; subsidiaryID: string}>;
    /**
     * Sets either mapping or both in one request, each under its own name. The separate commands
     * for customers and for jobs below send a single field called mapping.
     */
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOMERS_JOBS_MAPPING]: OfPolicy<{customersMapping?: IntegrationEntityMap; jobsMapping?: IntegrationEntityMap}>;
    /**
     * The type in the comment is a note for the reader. The compiler sees JSON text only, so a
     * change to that type raises no error here. Custom segments work the same way.
     */
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_LISTS]: OfPolicy<{/** NetSuiteCustomList[] */ customLists: JsonText}>;
    [WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_SEGMENTS]: OfPolicy<{/** NetSuiteCustomSegment[] */ customSegments: JsonText}>;
    [WRITE_COMMANDS.UPDATE_NETSUITE_EXPORTER]: OfPolicy<{email: string}>;
    [WRITE_COMMANDS.UPDATE_NETSUITE_DEFAULT_VENDOR]: OfPolicy<{vendorID: string}>;
    /**
     * Unlike the vendor above, the item may be null, but the key must still be given.
     */
    [WRITE_COMMANDS.UPDATE_NETSUITE_INVOICE_ITEM]: OfPolicy<{itemID: string | null}>;
} & Record<
    Write<
        | 'UPDATE_NETSUITE_CLASSES_MAPPING'
        | 'UPDATE_NETSUITE_CUSTOMERS_MAPPING'
        | 'UPDATE_NETSUITE_DEPARTMENTS_MAPPING'
        | 'UPDATE_NETSUITE_JOBS_MAPPING'
        | 'UPDATE_NETSUITE_LOCATIONS_MAPPING'
    >,
    OfPolicy<{mapping: IntegrationEntityMap}>
> &
    Record<
        Write<'UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_NON_REIMBURSABLE' | 'UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_REIMBURSABLE'>,
        OfPolicy<{formType: string; formID: string}>
    > &
    Record<
        Write<
            | 'UPDATE_NETSUITE_APPROVAL_ACCOUNT'
            | 'UPDATE_NETSUITE_COLLECTION_ACCOUNT'
            | 'UPDATE_NETSUITE_NON_REIMBURSABLE_PAYABLE_ACCOUNT'
            | 'UPDATE_NETSUITE_PROVINCIAL_TAX_POSTING_ACCOUNT'
            | 'UPDATE_NETSUITE_RECEIVABLE_ACCOUNT'
            | 'UPDATE_NETSUITE_REIMBURSABLE_PAYABLE_ACCOUNT'
            | 'UPDATE_NETSUITE_REIMBURSEMENT_ACCOUNT_ID'
            | 'UPDATE_NETSUITE_TAX_POSTING_ACCOUNT'
        >,
        OfPolicy<{bankAccountID: string}>
    > &
    Record<
        Write<
            | 'UPDATE_NETSUITE_EXPORT_DATE'
            | 'UPDATE_NETSUITE_EXPORT_JOURNALS_TO'
            | 'UPDATE_NETSUITE_EXPORT_REPORTS_TO'
            | 'UPDATE_NETSUITE_EXPORT_VENDOR_BILLS_TO'
            | 'UPDATE_NETSUITE_INVOICE_ITEM_PREFERENCE'
            | 'UPDATE_NETSUITE_JOURNAL_POSTING_PREFERENCE'
            | 'UPDATE_NETSUITE_NONREIMBURSABLE_EXPENSES_EXPORT_DESTINATION'
            | 'UPDATE_NETSUITE_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION'
        >,
        OfPolicy<{value: string}>
    > &
    Record<
        Write<
            | 'UPDATE_NETSUITE_ALLOW_FOREIGN_CURRENCY'
            | 'UPDATE_NETSUITE_AUTO_CREATE_ENTITIES'
            | 'UPDATE_NETSUITE_AUTO_SYNC'
            | 'UPDATE_NETSUITE_CROSS_SUBSIDIARY_CUSTOMER_CONFIGURATION'
            | 'UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_ENABLED'
            | 'UPDATE_NETSUITE_ENABLE_NEW_CATEGORIES'
            | 'UPDATE_NETSUITE_EXPORT_TO_NEXT_OPEN_PERIOD'
            | 'UPDATE_NETSUITE_SYNC_PEOPLE'
            | 'UPDATE_NETSUITE_SYNC_REIMBURSED_REPORTS'
            | 'UPDATE_NETSUITE_SYNC_TAX_CONFIGURATION'
        >,
        OfPolicy<{enabled: boolean}>
    >;

/**
 * Grouped by field name like NetSuite, with two differences to mind when copying from there:
 * mapping is a plain string instead of an IntegrationEntityMap, and no group uses bankAccountID.
 */
type SageIntacctParameters = {
    [WRITE_COMMANDS.UPDATE_SAGE_INTACCT_ENTITY]: OfPolicy<{entity: string}>;
    [WRITE_COMMANDS.UPDATE_SAGE_INTACCT_EXPORTER]: OfPolicy<{email: string}>;
    /**
     * The account has a field name of its own here, so this command stands apart from the groups
     * below.
     */
    [WRITE_COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_ACCOUNT]: OfPolicy<{creditCardAccountID: string}>;
    [WRITE_COMMANDS.UPDATE_SAGE_INTACCT_TAX_SOLUTION_ID]: OfPolicy<{taxSolutionID: string}>;
    [WRITE_COMMANDS.UPDATE_SAGE_INTACCT_USER_DIMENSION]: OfPolicy<{/** SageIntacctDimension[] */ dimensions: JsonText}>;
} & Record<
    Write<
        | 'UPDATE_SAGE_INTACCT_CLASSES_MAPPING'
        | 'UPDATE_SAGE_INTACCT_CUSTOMERS_MAPPING'
        | 'UPDATE_SAGE_INTACCT_DEPARTMENT_MAPPING'
        | 'UPDATE_SAGE_INTACCT_LOCATIONS_MAPPING'
        | 'UPDATE_SAGE_INTACCT_PROJECTS_MAPPING'
    >,
    OfPolicy<{mapping: string}>
> &
    Record<
        Write<
            | 'UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_CREDIT_CARD_CHARGE_EXPORT_DEFAULT_VENDOR'
            | 'UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_VENDOR'
            | 'UPDATE_SAGE_INTACCT_REIMBURSABLE_EXPENSES_REPORT_EXPORT_DEFAULT_VENDOR'
            | 'UPDATE_SAGE_INTACCT_SYNC_REIMBURSEMENT_ACCOUNT_ID'
        >,
        OfPolicy<{vendorID: string}>
    > &
    Record<
        Write<
            | 'UPDATE_SAGE_INTACCT_APPROVAL_MODE'
            | 'UPDATE_SAGE_INTACCT_EXPORT_DATE'
            | 'UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION'
            | 'UPDATE_SAGE_INTACCT_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION'
        >,
        OfPolicy<{value: string}>
    > &
    Record<
        Write<
            | 'UPDATE_SAGE_INTACCT_AUTO_SYNC'
            | 'UPDATE_SAGE_INTACCT_IMPORT_EMPLOYEES'
            | 'UPDATE_SAGE_INTACCT_SYNC_REIMBURSED_REPORTS'
            | 'UPDATE_SAGE_INTACCT_SYNC_TAX_CONFIGURATION'
        >,
        OfPolicy<{enabled: boolean}>
    >;

/** Whether expenses count when they are made or when they are paid. */
type AccountingMethodParameters = Record<
    Write<
        | 'UPDATE_NETSUITE_ACCOUNTING_METHOD'
        | 'UPDATE_QUICKBOOKS_DESKTOP_ACCOUNTING_METHOD'
        | 'UPDATE_QUICKBOOKS_ONLINE_ACCOUNTING_METHOD'
        | 'UPDATE_SAGE_INTACCT_ACCOUNTING_METHOD'
        | 'UPDATE_XERO_ACCOUNTING_METHOD'
    >,
    OfPolicy<{accountingMethod: string}>
>;

/**
 * The accounting method of each system is in a map of its own and not in that of the system. If
 * UPDATE_XERO_ACCOUNTING_METHOD were also added to the Xero list, the intersection would demand
 * settingValue and accountingMethod in the same request.
 */
export type AccountingParameters = ConnectionParameters &
    QuickbooksParameters &
    XeroParameters &
    NetSuiteParameters &
    SageIntacctParameters &
    AccountingMethodParameters;
