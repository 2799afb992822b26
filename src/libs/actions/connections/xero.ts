/*
 * Changes the settings of a workspace's Xero connection. An updater uses its value twice: typed,
 * in the store updates that `buildFieldUpdates` makes, and as text, in the parameters of the
 * command. Most go through `saveJSON` or `saveText`, which end in the same `write`; the accounting
 * method calls `write` itself. Nothing is returned to the caller: that a change is pending, or was
 * refused, shows in the marks in the store.
 */
import {WRITE_COMMANDS, type WriteCommandsWith} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {inAccounting} from '@/libs/actions/settings/accountingPlaces';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {write} from '@/libs/network/API';
import type {UpdateLists} from '@/libs/records/updateLists';
import type {XeroConfig} from '@/types';

const COMMANDS = WRITE_COMMANDS;
/**
 * These names go out as `idempotencyKey`, so two writes of one setting carry the same key,
 * whatever their values.
 */
const SETTING = CONST.XERO_CONFIG;

/**
 * `export` may be missing from a config, and a missing type can't be indexed for `billStatus`.
 */
type ExportSettings = NonNullable<XeroConfig['export']>;

/** Commands that carry one value. */
type SettingCommand = WriteCommandsWith<'UpdateXero', {policyID: string; settingValue: string; idempotencyKey: string}>;

/**
 * The three places differ in where the values go, not the marks: `billDate` lands in
 * `config.export.billDate`, its pending mark in `config.pendingFields.billDate`. Fields of
 * different groups therefore need different names, or they would share a mark.
 */
const inConfig = (policyID: string) => inAccounting(policyID, 'xero');
const inExport = (policyID: string) => inAccounting(policyID, 'xero', 'export');
const inSync = (policyID: string) => inAccounting(policyID, 'xero', 'sync');

/** For accounts, dates and people, which go as they are. */
function saveText(command: SettingCommand, policyID: string, setting: string, settingValue: string, updates: UpdateLists): void {
    write(command, {policyID, settingValue, idempotencyKey: setting}, updates);
}

/**
 * For switches, objects and the tenant. The server must get the form it expects for a setting: as
 * JSON the text `T2` gains quotes, `"T2"`, while `saveText` would send it without them.
 */
function saveJSON(command: SettingCommand, policyID: string, setting: string, value: unknown, updates: UpdateLists): void {
    saveText(command, policyID, setting, JSON.stringify(value), updates);
}

/** Chooses the organisation whose books the workspace works with. */
export function updateXeroTenantID(policyID: string, tenantID: string): void {
    // A string, but sent as JSON, unlike the account IDs below.
    saveJSON(COMMANDS.UPDATE_XERO_TENANT_ID, policyID, SETTING.TENANT_ID, tenantID, buildFieldUpdates(inConfig(policyID), {tenantID}));
}

// Import

export function updateXeroEnableNewCategories(policyID: string, isOn: boolean): void {
    // The key in the change names both the field in the store and its marks, so it has to match
    // the name that the page reads.
    const updates = buildFieldUpdates(inConfig(policyID), {enableNewCategories: isOn});
    saveJSON(COMMANDS.UPDATE_XERO_ENABLE_NEW_CATEGORIES, policyID, SETTING.ENABLE_NEW_CATEGORIES, isOn, updates);
}

export function updateXeroImportCustomers(policyID: string, isOn: boolean): void {
    const updates = buildFieldUpdates(inConfig(policyID), {importCustomers: isOn});
    saveJSON(COMMANDS.UPDATE_XERO_IMPORT_CUSTOMERS, policyID, SETTING.IMPORT_CUSTOMERS, isOn, updates);
}

export function updateXeroImportTaxRates(policyID: string, isOn: boolean): void {
    const updates = buildFieldUpdates(inConfig(policyID), {importTaxRates: isOn});
    saveJSON(COMMANDS.UPDATE_XERO_IMPORT_TAX_RATES, policyID, SETTING.IMPORT_TAX_RATES, isOn, updates);
}

export function updateXeroImportTrackingCategories(policyID: string, isOn: boolean): void {
    const updates = buildFieldUpdates(inConfig(policyID), {importTrackingCategories: isOn});
    saveJSON(COMMANDS.UPDATE_XERO_IMPORT_TRACKING_CATEGORIES, policyID, SETTING.IMPORT_TRACKING_CATEGORIES, isOn, updates);
}

/**
 * Says what some tracking categories become. Each has marks of its own.
 *
 * @param mappings by their mapping keys. Categories that it doesn't name stay as they are.
 */
export function updateXeroMappings(policyID: string, mappings: Record<string, string>): void {
    // Without `marks`, the one mark would be called `mappings` and cover all categories. With
    // `{trackingCategory_1: 'DEFAULT'}` it is `trackingCategory_1` that becomes pending, and that
    // carries the error after a refusal.
    const updates = buildFieldUpdates(inConfig(policyID), {mappings}, {marks: Object.keys(mappings)});
    saveJSON(COMMANDS.UPDATE_XERO_MAPPING, policyID, SETTING.MAPPINGS, mappings, updates);
}

// Export

export function updateXeroExportExporter(policyID: string, exporter: string | undefined): void {
    // Without an exporter, `buildFieldUpdates` turns the missing value into null, which removes
    // the field from the store. The command needs a string, hence the fallback in the next call.
    const updates = buildFieldUpdates(inExport(policyID), {exporter});
    saveText(COMMANDS.UPDATE_XERO_EXPORT_EXPORTER, policyID, SETTING.EXPORTER, exporter ?? '', updates);
}

export function updateXeroExportBillDate(policyID: string, billDate: string): void {
    saveText(COMMANDS.UPDATE_XERO_EXPORT_BILL_DATE, policyID, SETTING.BILL_DATE, billDate, buildFieldUpdates(inExport(policyID), {billDate}));
}

export function updateXeroExportBillStatus(policyID: string, billStatus: ExportSettings['billStatus']): void {
    // The whole object is sent and marked as one field, so a refusal shows at `billStatus`, not at
    // the purchase or sales status by itself.
    saveJSON(COMMANDS.UPDATE_XERO_EXPORT_BILL_STATUS, policyID, SETTING.BILL_STATUS, billStatus, buildFieldUpdates(inExport(policyID), {billStatus}));
}

export function updateXeroExportNonReimbursableAccount(policyID: string, accountID: string): void {
    const updates = buildFieldUpdates(inExport(policyID), {nonReimbursableAccount: accountID});
    saveText(COMMANDS.UPDATE_XERO_EXPORT_NON_REIMBURSABLE_ACCOUNT, policyID, SETTING.NON_REIMBURSABLE_ACCOUNT, accountID, updates);
}

// Advanced

export function updateXeroAutoSync(policyID: string, autoSync: XeroConfig['autoSync']): void {
    // Without a workspace ID nothing happens, neither in the store nor towards the server.
    if (policyID) {
        saveJSON(COMMANDS.UPDATE_XERO_AUTO_SYNC, policyID, SETTING.AUTO_SYNC, autoSync, buildFieldUpdates(inConfig(policyID), {autoSync}));
    }
}

export function updateXeroAccountingMethod(policyID: string, accountingMethod: string): void {
    if (policyID) {
        // This command takes the value under its own name, with no `settingValue` or
        // `idempotencyKey`, so `saveText` doesn't fit. In the store the method belongs to the
        // `export` group.
        write(COMMANDS.UPDATE_XERO_ACCOUNTING_METHOD, {policyID, accountingMethod}, buildFieldUpdates(inExport(policyID), {accountingMethod}));
    }
}

export function updateXeroSyncSyncReimbursedReports(policyID: string, isOn: boolean): void {
    if (policyID) {
        // The value goes into the `sync` group, while the mark stands beside that group in the
        // config.
        const updates = buildFieldUpdates(inSync(policyID), {syncReimbursedReports: isOn});
        saveJSON(COMMANDS.UPDATE_XERO_SYNC_SYNC_REIMBURSED_REPORTS, policyID, SETTING.SYNC_REIMBURSED_REPORTS, isOn, updates);
    }
}

export function updateXeroSyncReimbursementAccountID(policyID: string, accountID: string): void {
    const updates = buildFieldUpdates(inSync(policyID), {reimbursementAccountID: accountID});
    saveText(COMMANDS.UPDATE_XERO_SYNC_REIMBURSEMENT_ACCOUNT_ID, policyID, SETTING.REIMBURSEMENT_ACCOUNT_ID, accountID, updates);
}

export function updateXeroSyncInvoiceCollectionsAccountID(policyID: string, accountID: string): void {
    // The account ID goes to the server as bare text: `2` stays `2`.
    const updates = buildFieldUpdates(inSync(policyID), {invoiceCollectionsAccountID: accountID});
    saveText(COMMANDS.UPDATE_XERO_SYNC_INVOICE_COLLECTIONS_ACCOUNT_ID, policyID, SETTING.INVOICE_COLLECTIONS_ACCOUNT_ID, accountID, updates);
}
