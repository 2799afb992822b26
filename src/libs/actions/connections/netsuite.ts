/*
 * Changes a workspace's NetSuite settings: every exported function sends one command through
 * write, together with the updates that show the change at once and deal with a refusal. A place
 * function says where in the policy a setting stands, and buildFieldUpdates turns that place and
 * the new values into update lists. Settings that differ only in command and key are made by small
 * factories, one for each pair of parameter shape and place. Connecting is the exception, as it
 * changes no setting and shows a sync instead. Nothing here reads the store, so a caller has to
 * pass a former value where one is needed.
 */
import {WRITE_COMMANDS, type WriteCommandsWith} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {inAccounting, inNetSuiteConnection} from '@/libs/actions/settings/accountingPlaces';
import {buildFieldUpdates, type FieldChange, type Place} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {write} from '@/libs/network/API';
import {joinUpdateLists, takenBack, type UpdateLists} from '@/libs/records/updateLists';
import type {IntegrationEntityMap, NetSuiteConfig} from '@/types';
import type {NetsuiteTokenInputForm} from '@/types/form';
import {buildSyncUpdates} from './connection';

const COMMANDS = WRITE_COMMANDS;
const SETTING = CONST.NETSUITE_CONFIG;
const {SYNC_OPTIONS} = SETTING;

type SyncOptions = NonNullable<NetSuiteConfig['syncOptions']>;
type Mapping = NonNullable<SyncOptions['mapping']>;
export type NetSuiteDestination = NonNullable<NetSuiteConfig['reimbursableExpensesExportDestination']>;

/**
 * These places decide the depth at which a value lands. A setting given to the wrong one would be
 * written beside the record that the pages read.
 */
const inConfig = (policyID: string) => inAccounting(policyID, 'netsuite');
const inSyncOptions = (policyID: string) => inAccounting(policyID, 'netsuite', 'syncOptions');
/**
 * Wraps the change in {mapping} and hands the marks on unwrapped, so pending and error marks stand
 * with those of the sync options: a refused departments mapping is marked as 'departments'.
 */
const inMapping =
    (policyID: string): Place<Mapping> =>
    (mapping, marks) =>
        inSyncOptions(policyID)({mapping}, marks);

/** The server knows no default, so a refused first choice leaves the one that the page has shown. */
function leavingDefault(policyID: string, lists: UpdateLists, former: FieldChange<NetSuiteConfig>): UpdateLists {
    // Adds a second failure update beside those in lists. It writes the former value into the
    // config even if the setting had never been stored, where merely undoing the change would
    // leave it empty.
    return joinUpdateLists(lists, {failureData: inConfig(policyID)(former)});
}

// Connecting

/** The token is passed on, and kept by nobody here. */
export function connectPolicyToNetSuite(policyID: string, credentials: NetsuiteTokenInputForm): void {
    const {NAME, SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;
    // The credentials go into the parameters only. The updates are those of a sync: its first
    // stage shows at once, and a refusal clears it and leaves an error on the workspace.
    write(COMMANDS.CONNECT_POLICY_TO_NETSUITE, {policyID, ...credentials}, buildSyncUpdates(policyID, NAME.NETSUITE, SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION));
}

/** A subsidiary's name and ID belong together, and are marked as one. */
export function updateNetSuiteSubsidiary(policyID: string, subsidiary: {subsidiary: string; subsidiaryID: string}): void {
    // Both values change, but the pending state and the error stand under the subsidiary key
    // alone, so a page has to look there for either of them.
    write(COMMANDS.UPDATE_NETSUITE_SUBSIDIARY, {policyID, ...subsidiary}, buildFieldUpdates(inConfig(policyID), subsidiary, {marks: [SETTING.SUBSIDIARY]}));
}

// Switches

type FlagCommand = WriteCommandsWith<'UpdateNetsuite', {policyID: string; enabled: boolean}>;

/**
 * Takes a command and the key it changes, and returns the finished writer. The type admits only
 * commands whose parameters are a policy ID and enabled, but it can't tell whether command and key
 * belong together.
 */
const syncSwitch = (command: FlagCommand, option: keyof SyncOptions) => (policyID: string, enabled: boolean) => {
    write(command, {policyID, enabled}, buildFieldUpdates(inSyncOptions(policyID), {[option]: enabled}));
};

/**
 * The same for flags that stand directly in the config.
 */
const configSwitch = (command: FlagCommand, setting: keyof NetSuiteConfig) => (policyID: string, enabled: boolean) => {
    write(command, {policyID, enabled}, buildFieldUpdates(inConfig(policyID), {[setting]: enabled}));
};

export const updateNetSuiteEnableNewCategories = syncSwitch(COMMANDS.UPDATE_NETSUITE_ENABLE_NEW_CATEGORIES, SYNC_OPTIONS.ENABLE_NEW_CATEGORIES);
export const updateNetSuiteSyncTaxConfiguration = syncSwitch(COMMANDS.UPDATE_NETSUITE_SYNC_TAX_CONFIGURATION, SYNC_OPTIONS.SYNC_TAX);
export const updateNetSuiteCrossSubsidiaryCustomersConfiguration = syncSwitch(
    COMMANDS.UPDATE_NETSUITE_CROSS_SUBSIDIARY_CUSTOMER_CONFIGURATION,
    SYNC_OPTIONS.CROSS_SUBSIDIARY_CUSTOMERS,
);
/**
 * Reimbursed reports and people are sync options, unlike the switches further down, so they need
 * syncSwitch.
 */
export const updateNetSuiteSyncReimbursedReports = syncSwitch(COMMANDS.UPDATE_NETSUITE_SYNC_REIMBURSED_REPORTS, SYNC_OPTIONS.SYNC_REIMBURSED_REPORTS);
export const updateNetSuiteSyncPeople = syncSwitch(COMMANDS.UPDATE_NETSUITE_SYNC_PEOPLE, SYNC_OPTIONS.SYNC_PEOPLE);
/**
 * This flag and the next two stand in the config itself.
 */
export const updateNetSuiteAutoCreateEntities = configSwitch(COMMANDS.UPDATE_NETSUITE_AUTO_CREATE_ENTITIES, SETTING.AUTO_CREATE_ENTITIES);
export const updateNetSuiteAllowForeignCurrency = configSwitch(COMMANDS.UPDATE_NETSUITE_ALLOW_FOREIGN_CURRENCY, SETTING.ALLOW_FOREIGN_CURRENCY);
export const updateNetSuiteExportToNextOpenPeriod = configSwitch(COMMANDS.UPDATE_NETSUITE_EXPORT_TO_NEXT_OPEN_PERIOD, SETTING.EXPORT_TO_NEXT_OPEN_PERIOD);

/** Whether it syncs by itself stands in the connection, not among the other settings. */
export function updateNetSuiteAutoSync(policyID: string, enabled: boolean): void {
    // Without a policy ID nothing is sent and nothing changes on the device.
    if (policyID) {
        // The value is a record, {enabled}, so the mark stands under autoSync and not under
        // enabled.
        write(COMMANDS.UPDATE_NETSUITE_AUTO_SYNC, {policyID, enabled}, buildFieldUpdates(inNetSuiteConnection(policyID), {autoSync: {enabled}}));
    }
}

// What comes into the workspace

const MAPPING_COMMANDS = {
    departments: COMMANDS.UPDATE_NETSUITE_DEPARTMENTS_MAPPING,
    classes: COMMANDS.UPDATE_NETSUITE_CLASSES_MAPPING,
    locations: COMMANDS.UPDATE_NETSUITE_LOCATIONS_MAPPING,
    customers: COMMANDS.UPDATE_NETSUITE_CUSTOMERS_MAPPING,
    jobs: COMMANDS.UPDATE_NETSUITE_JOBS_MAPPING,
} as const;

export function updateNetSuiteImportMapping(policyID: string, field: keyof Mapping, mapping: IntegrationEntityMap): void {
    // The field picks the command and is also the key that changes: 'jobs' sends the jobs command
    // and writes {jobs: mapping}. A new key in Mapping needs an entry in MAPPING_COMMANDS.
    write(MAPPING_COMMANDS[field], {policyID, mapping}, buildFieldUpdates(inMapping(policyID), {[field]: mapping}));
}

/** Customers and projects are imported alike, so they change together. */
export function updateNetSuiteCustomersJobsMapping(
    policyID: string,
    mappings: {customersMapping: IntegrationEntityMap; jobsMapping: IntegrationEntityMap},
): void {
    // The parameters keep the names customersMapping and jobsMapping, while the stored keys are
    // customers and jobs. Each key gets a mark of its own, so a refusal shows at both.
    write(
        COMMANDS.UPDATE_NETSUITE_CUSTOMERS_JOBS_MAPPING,
        {policyID, ...mappings},
        buildFieldUpdates(inMapping(policyID), {customers: mappings.customersMapping, jobs: mappings.jobsMapping}),
    );
}

// Export

/** The workspace itself names the exporter too. */
export function updateNetSuiteExporter(policyID: string, exporter: string): void {
    // Only the optimistic and the failure list are taken over: the workspace's exporter changes at
    // once and goes back on a refusal, together with the one in the config.
    const {optimisticData, failureData} = takenBack(inWorkspace(policyID)({exporter}));
    write(
        COMMANDS.UPDATE_NETSUITE_EXPORTER,
        {policyID, email: exporter},
        joinUpdateLists(buildFieldUpdates(inConfig(policyID), {exporter}), {optimisticData, failureData}),
    );
}

type ValueCommand = WriteCommandsWith<'UpdateNetsuite', {policyID: string; value: string}>;

/**
 * Like configSwitch, for commands whose parameter is a text named value. The setting's key is
 * never sent; the command alone tells the server what changes.
 */
const configValue = (command: ValueCommand, setting: keyof NetSuiteConfig) => (policyID: string, value: string) => {
    write(command, {policyID, value}, buildFieldUpdates(inConfig(policyID), {[setting]: value}));
};

/**
 * The same for values among the sync options.
 */
const syncValue = (command: ValueCommand, option: keyof SyncOptions) => (policyID: string, value: string) => {
    write(command, {policyID, value}, buildFieldUpdates(inSyncOptions(policyID), {[option]: value}));
};

export const updateNetSuiteExportDate = configValue(COMMANDS.UPDATE_NETSUITE_EXPORT_DATE, SETTING.EXPORT_DATE);
export const updateNetSuiteJournalPostingPreference = configValue(COMMANDS.UPDATE_NETSUITE_JOURNAL_POSTING_PREFERENCE, SETTING.JOURNAL_POSTING_PREFERENCE);
export const updateNetSuiteInvoiceItemPreference = configValue(COMMANDS.UPDATE_NETSUITE_INVOICE_ITEM_PREFERENCE, SETTING.INVOICE_ITEM_PREFERENCE);
/**
 * The three export levels are sync options, although they concern exporting, so they use
 * syncValue.
 */
export const updateNetSuiteExportReportsTo = syncValue(COMMANDS.UPDATE_NETSUITE_EXPORT_REPORTS_TO, SYNC_OPTIONS.EXPORT_REPORTS_TO);
export const updateNetSuiteExportVendorBillsTo = syncValue(COMMANDS.UPDATE_NETSUITE_EXPORT_VENDOR_BILLS_TO, SYNC_OPTIONS.EXPORT_VENDOR_BILLS_TO);
export const updateNetSuiteExportJournalsTo = syncValue(COMMANDS.UPDATE_NETSUITE_EXPORT_JOURNALS_TO, SYNC_OPTIONS.EXPORT_JOURNALS_TO);

/**
 * The caller passes as former the destination that the page showed. If JOURNAL_ENTRY is refused
 * where EXPENSE_REPORT was shown, EXPENSE_REPORT is written back.
 */
export function updateNetSuiteReimbursableExpensesExportDestination(policyID: string, value: NetSuiteDestination, former: NetSuiteDestination): void {
    const setting = SETTING.REIMBURSABLE_EXPENSES_EXPORT_DESTINATION;
    write(
        COMMANDS.UPDATE_NETSUITE_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {policyID, value},
        leavingDefault(policyID, buildFieldUpdates(inConfig(policyID), {[setting]: value}), {[setting]: former}),
    );
}

/**
 * Works like the reimbursable one, on a key of its own, so either destination can be refused
 * without touching the other.
 */
export function updateNetSuiteNonReimbursableExpensesExportDestination(policyID: string, value: NetSuiteDestination, former: NetSuiteDestination): void {
    const setting = SETTING.NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION;
    write(
        COMMANDS.UPDATE_NETSUITE_NONREIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {policyID, value},
        leavingDefault(policyID, buildFieldUpdates(inConfig(policyID), {[setting]: value}), {[setting]: former}),
    );
}

export function updateNetSuiteDefaultVendor(policyID: string, vendorID: string): void {
    // Sent as vendorID but stored as defaultVendor.
    write(COMMANDS.UPDATE_NETSUITE_DEFAULT_VENDOR, {policyID, vendorID}, buildFieldUpdates(inConfig(policyID), {defaultVendor: vendorID}));
}

export function updateNetSuiteInvoiceItem(policyID: string, itemID: string): void {
    write(COMMANDS.UPDATE_NETSUITE_INVOICE_ITEM, {policyID, itemID}, buildFieldUpdates(inConfig(policyID), {invoiceItem: itemID}));
}

type AccountCommand = WriteCommandsWith<'UpdateNetsuite', {policyID: string; bankAccountID: string}>;

/**
 * Stores the bare account ID under the setting, whatever kind of account it is; only the parameter
 * is called bankAccountID.
 */
const account = (command: AccountCommand, setting: keyof NetSuiteConfig) => (policyID: string, bankAccountID: string) => {
    write(command, {policyID, bankAccountID}, buildFieldUpdates(inConfig(policyID), {[setting]: bankAccountID}));
};

export const updateNetSuiteReimbursablePayableAccount = account(COMMANDS.UPDATE_NETSUITE_REIMBURSABLE_PAYABLE_ACCOUNT, SETTING.REIMBURSABLE_PAYABLE_ACCOUNT);
/**
 * The key is payableAcct, which doesn't say that it concerns non-reimbursable expenses.
 */
export const updateNetSuiteNonReimbursablePayableAccount = account(COMMANDS.UPDATE_NETSUITE_NON_REIMBURSABLE_PAYABLE_ACCOUNT, SETTING.PAYABLE_ACCT);
export const updateNetSuiteReceivableAccount = account(COMMANDS.UPDATE_NETSUITE_RECEIVABLE_ACCOUNT, SETTING.RECEIVABLE_ACCOUNT);
export const updateNetSuiteTaxPostingAccount = account(COMMANDS.UPDATE_NETSUITE_TAX_POSTING_ACCOUNT, SETTING.TAX_POSTING_ACCOUNT);
export const updateNetSuiteProvincialTaxPostingAccount = account(
    COMMANDS.UPDATE_NETSUITE_PROVINCIAL_TAX_POSTING_ACCOUNT,
    SETTING.PROVINCIAL_TAX_POSTING_ACCOUNT,
);
export const updateNetSuiteReimbursementAccountID = account(COMMANDS.UPDATE_NETSUITE_REIMBURSEMENT_ACCOUNT_ID, SETTING.REIMBURSEMENT_ACCOUNT_ID);
export const updateNetSuiteCollectionAccount = account(COMMANDS.UPDATE_NETSUITE_COLLECTION_ACCOUNT, SETTING.COLLECTION_ACCOUNT);

// Advanced

export function updateNetSuiteApprovalAccount(policyID: string, accountID: string, former: string): void {
    // Not made by account, because it also needs the former choice. That may be a
    // stand-for-default such as 'approvalAccountDefault', which a refusal puts back.
    write(
        COMMANDS.UPDATE_NETSUITE_APPROVAL_ACCOUNT,
        {policyID, bankAccountID: accountID},
        leavingDefault(policyID, buildFieldUpdates(inConfig(policyID), {approvalAccount: accountID}), {approvalAccount: former}),
    );
}

export function updateNetSuiteAccountingMethod(policyID: string, accountingMethod: string): void {
    // An empty policy ID sends nothing, as with the automatic sync.
    if (policyID) {
        write(COMMANDS.UPDATE_NETSUITE_ACCOUNTING_METHOD, {policyID, accountingMethod}, buildFieldUpdates(inConfig(policyID), {accountingMethod}));
    }
}

/**
 * One level below the config, so enabled here is the switch of the custom forms and no other.
 */
const inFormIDs = (policyID: string) => inAccounting(policyID, 'netsuite', SETTING.CUSTOM_FORM_ID_OPTIONS);

export function updateNetSuiteCustomFormIDOptionsEnabled(policyID: string, enabled: boolean): void {
    write(COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_ENABLED, {policyID, enabled}, buildFieldUpdates(inFormIDs(policyID), {enabled}));
}

/** Each destination has a form of its own, so only the one of the present destination changes. */
export function updateNetSuiteCustomFormIDOptions(policyID: string, formID: string, isReimbursable: boolean, destination: NetSuiteDestination): void {
    // Turns a destination into the key of its form: VENDOR_BILL gives vendorBill. The key is sent
    // as formType and also names the stored entry.
    const formType = CONST.NETSUITE_MAP_EXPORT_DESTINATION[destination];
    const {REIMBURSABLE, NON_REIMBURSABLE} = SETTING.CUSTOM_FORM_ID_TYPE;
    const form = {[formType]: formID};
    // isReimbursable chooses the command and the stored record alike, and the two have to agree.
    // Form '44' for reimbursable vendor bills is stored as {reimbursable: {vendorBill: '44'}},
    // beside an expenseReport form that is there already.
    write(
        isReimbursable ? COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_REIMBURSABLE : COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_NON_REIMBURSABLE,
        {policyID, formType, formID},
        buildFieldUpdates(inFormIDs(policyID), isReimbursable ? {[REIMBURSABLE]: form} : {[NON_REIMBURSABLE]: form}),
    );
}
