/*
 * Turns a change to a workspace's QuickBooks Online settings into a server command, paired with
 * the updates for the stored config. Most setters just pick a command and a field and go through
 * save, which drops a call without a policy ID, sends the value as JSON and uses the field name as
 * idempotency key. Whole account records take a detour through saveAccount. Changes that don't fit
 * the one-field pattern call write themselves and repeat the policy check. The setters for payment
 * accounts read the stored config first, so that choosing what is already there sends nothing.
 */
import {WRITE_COMMANDS, type WriteCommandsWith} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {inAccounting} from '@/libs/actions/settings/accountingPlaces';
import {buildFieldUpdates, type FieldChange} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {Log} from '@/libs/base/Log';
import {write} from '@/libs/network/API';
import {getPolicy} from '@/libs/records/policies';
import type {AccountingEntry, IntegrationEntityMap, QBOConfig} from '@/types';

const COMMANDS = WRITE_COMMANDS;
const SETTING = CONST.QUICKBOOKS_CONFIG;

/** Commands that carry one value as JSON, under the name of its field. */
type SettingCommand = WriteCommandsWith<'UpdateQuickbooksOnline', {policyID: string; settingValue: string; idempotencyKey: string}>;

type Options = {
    /** What the server is told, where that isn't the stored value. */
    sent?: unknown;
    /** The value is a whole record, such as an account: nothing of the one before may stay. */
    replacesRecords?: boolean;
};

/**
 * Undefined as soon as the policy, the connection or its config is missing. A comparison with a
 * string ID then counts as a change, so the setters below go on.
 */
const getConfig = (policyID: string) => getPolicy(policyID)?.connections?.quickbooksOnline?.config;

/**
 * Takes several fields at once, so that two settings changed by one command share one set of
 * updates. Records are merged unless the caller asks for replacement.
 */
const buildUpdates = (policyID: string, change: FieldChange<QBOConfig>, replacesRecords = false) =>
    buildFieldUpdates(inAccounting(policyID, 'quickbooksOnline'), change, {replacesRecords});

/**
 * The type parameter ties the value to its field, so a boolean can't be saved where the config
 * holds a record. What is stored and what is sent may differ through the options; without them
 * they are the same.
 */
function save<Field extends keyof QBOConfig>(
    command: SettingCommand,
    policyID: string,
    field: Field,
    value: FieldChange<QBOConfig>[Field],
    {sent = value, replacesRecords}: Options = {},
): void {
    if (policyID) {
        const change = {[field]: value};
        // JSON puts quotes around strings: a vendor ID V1 travels as "V1" with its quotes, while
        // true travels as plain true. The key depends on the field alone, so two changes of one
        // field carry the same key whatever their values.
        write(command, {policyID, settingValue: JSON.stringify(sent), idempotencyKey: field}, buildUpdates(policyID, change, replacesRecords));
    }
}

/**
 * Merging would keep any property of the former account that the new one lacks, and so mix two
 * accounts in one record. The union limits this to three fields that hold a whole account.
 */
const saveAccount = (
    command: SettingCommand,
    policyID: string,
    field: 'nonReimbursableExpensesAccount' | 'receivableAccount' | 'reimbursableExpensesAccount',
    account: AccountingEntry | undefined,
) => save(command, policyID, field, account, {replacesRecords: true});

// Import

export function updateQuickbooksOnlineEnableNewCategories(policyID: string, isOn: boolean): void {
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_ENABLE_NEW_CATEGORIES, policyID, SETTING.ENABLE_NEW_CATEGORIES, isOn);
}

export function updateQuickbooksOnlineSyncClasses(policyID: string, mapping: IntegrationEntityMap): void {
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_CLASSES, policyID, SETTING.SYNC_CLASSES, mapping);
}

export function updateQuickbooksOnlineSyncCustomers(policyID: string, mapping: IntegrationEntityMap): void {
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_CUSTOMERS, policyID, SETTING.SYNC_CUSTOMERS, mapping);
}

export function updateQuickbooksOnlineSyncLocations(policyID: string, mapping: IntegrationEntityMap): void {
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_LOCATIONS, policyID, SETTING.SYNC_LOCATIONS, mapping);
}

export function updateQuickbooksOnlineSyncTax(policyID: string, isOn: boolean): void {
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_TAX, policyID, SETTING.SYNC_TAX, isOn);
}

// Export

/** The workspace itself names the exporter too. */
export function updateQuickbooksOnlinePreferredExporter(policyID: string, settings: {exporter: string}): void {
    if (!policyID) {
        return;
    }
    const {exporter} = settings;
    // Can't go through save: the exporter is sent as it is, without JSON quotes, and its copy on
    // the workspace has to change in the same write.
    write(
        COMMANDS.UPDATE_QUICKBOOKS_ONLINE_EXPORT,
        {policyID, settingValue: exporter, idempotencyKey: SETTING.EXPORT},
        buildFieldUpdates(inAccounting(policyID, 'quickbooksOnline'), {export: settings}, {alsoShownBy: inWorkspace(policyID)({exporter})}),
    );
}

export function updateQuickbooksOnlineExportDate(policyID: string, date: string): void {
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_EXPORT_DATE, policyID, SETTING.EXPORT_DATE, date);
}

export function updateQuickbooksOnlineReimbursableExpensesAccount(policyID: string, account: AccountingEntry | undefined): void {
    saveAccount(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT, policyID, SETTING.REIMBURSABLE_EXPENSES_ACCOUNT, account);
}

export function updateQuickbooksOnlineNonReimbursableExpensesAccount(policyID: string, account: AccountingEntry | undefined): void {
    saveAccount(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_EXPENSES_ACCOUNT, policyID, SETTING.NON_REIMBURSABLE_EXPENSES_ACCOUNT, account);
}

export function updateQuickbooksOnlineNonReimbursableBillDefaultVendor(policyID: string, vendorID: string): void {
    // updateQuickbooksOnlineAutoCreateVendor writes this field as well, together with the switch
    // for creating vendors. A change to how it is stored has to be made in both.
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_BILL_DEFAULT_VENDOR, policyID, SETTING.NON_REIMBURSABLE_BILL_DEFAULT_VENDOR, vendorID);
}

export function updateQuickbooksOnlineReceivableAccount(policyID: string, account: AccountingEntry | undefined): void {
    saveAccount(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_RECEIVABLE_ACCOUNT, policyID, SETTING.RECEIVABLE_ACCOUNT, account);
}

// Advanced

export function updateQuickbooksOnlineAutoSync(policyID: string, enabled: boolean): void {
    // The config holds a record, the server expects the bare switch. Turning it on stores
    // {enabled: true} and sends true; without the override the whole record would be sent.
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC, policyID, SETTING.AUTO_SYNC, {enabled}, {sent: enabled});
}

export function updateQuickbooksOnlineAccountingMethod(policyID: string, accountingMethod: string): void {
    if (policyID) {
        // This command names its parameter after the setting, takes it without JSON and has no
        // idempotency key, which is why save doesn't serve here.
        write(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_ACCOUNTING_METHOD, {policyID, accountingMethod}, buildUpdates(policyID, {accountingMethod}));
    }
}

export function updateQuickbooksOnlineSyncPeople(policyID: string, isOn: boolean): void {
    save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_PEOPLE, policyID, SETTING.SYNC_PEOPLE, isOn);
}

/**
 * Both fields are required although the config may lack them, because the command carries the two
 * together.
 */
type VendorCreation = Required<Pick<QBOConfig, 'autoCreateVendor' | 'nonReimbursableBillDefaultVendor'>>;

/** Whether missing vendors are made, and the one that stands in for them. */
export function updateQuickbooksOnlineAutoCreateVendor(policyID: string, settings: VendorCreation): void {
    if (!policyID) {
        return;
    }
    // One command for two settings, so they are accepted or refused together. Each is turned into
    // JSON on its own, and the key names just the first.
    write(
        COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_CREATE_VENDOR,
        {
            policyID,
            autoCreateVendor: JSON.stringify(settings.autoCreateVendor),
            nonReimbursableBillDefaultVendor: JSON.stringify(settings.nonReimbursableBillDefaultVendor),
            idempotencyKey: SETTING.AUTO_CREATE_VENDOR,
        },
        buildUpdates(policyID, settings),
    );
}

export function updateQuickbooksOnlineReimbursementAccountID(policyID: string, accountID: string): void {
    // Choosing the stored account again sends nothing. A missing policy ID isn't checked here,
    // since save does that.
    if (accountID !== getConfig(policyID)?.reimbursementAccountID) {
        save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_REIMBURSEMENT_ACCOUNT_ID, policyID, SETTING.REIMBURSEMENT_ACCOUNT_ID, accountID);
    }
}

export function updateQuickbooksOnlineCollectionAccountID(policyID: string, accountID: string): void {
    if (accountID !== getConfig(policyID)?.collectionAccountID) {
        save(COMMANDS.UPDATE_QUICKBOOKS_ONLINE_COLLECTION_ACCOUNT_ID, policyID, SETTING.COLLECTION_ACCOUNT_ID, accountID);
    }
}

/** One account for both ways in which money moves. Without one, nothing is synced of what was paid. */
export function updateQuickbooksOnlineSyncReimbursedReports(policyID: string, accountID: string): void {
    const {collectionAccountID, reimbursementAccountID} = getConfig(policyID) ?? {};
    // Both stored IDs must match before the call is skipped. With collection A and reimbursement
    // B, choosing A is still sent, and both become A. A missing policy ID takes the same way out.
    if (!policyID || (accountID === collectionAccountID && accountID === reimbursementAccountID)) {
        Log.warn('Skipping updateQuickbooksOnlineSyncReimbursedReports because the values are the same', {
            policyID,
            settingValue: accountID,
            oldCollectionAccountID: collectionAccountID,
            oldReimbursementAccountID: reimbursementAccountID,
        });
        return;
    }
    // Shares its idempotency key with updateQuickbooksOnlineCollectionAccountID, though it sets
    // the reimbursement account too.
    write(
        COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_REIMBURSED_REPORTS,
        {policyID, settingValue: JSON.stringify(accountID), idempotencyKey: SETTING.COLLECTION_ACCOUNT_ID},
        buildUpdates(policyID, {collectionAccountID: accountID, reimbursementAccountID: accountID}),
    );
}
