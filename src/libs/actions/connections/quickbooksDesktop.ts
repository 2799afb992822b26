/*
 * Changes the settings of a workspace's QuickBooks Desktop connection, and fetches the link that
 * sets the connection up. A writer first builds the updates for the local records, at the place in
 * the config where the field lives, and then hands them to the API layer with the command. Single
 * values mostly pass through two small helpers that give their requests one shape, while settings
 * that depend on each other share one write. Nothing is returned from a writer, so callers see the
 * result through the records.
 */
import {SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS, type WriteCommandsWith} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {inAccounting} from '@/libs/actions/settings/accountingPlaces';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {makeRequestWithSideEffects, write} from '@/libs/network/API';
import {getApiRoot} from '@/libs/network/ApiUtils';
import type {UpdateLists} from '@/libs/records/updateLists';
import type {ApiResponse, IntegrationEntityMap, QBDConfig} from '@/types';

const COMMANDS = WRITE_COMMANDS;
/**
 * Its entries serve as idempotency keys, not as the names under which fields are stored. Those are
 * spelled out in each writer.
 */
const SETTING = CONST.QUICKBOOKS_DESKTOP_CONFIG;

type ExportSettings = NonNullable<QBDConfig['export']>;

/** Commands that carry one value. */
type SettingCommand = WriteCommandsWith<'UpdateQuickbooksDesktop', {policyID: string; settingValue: string; idempotencyKey: string}>;

/**
 * These three give back a function that puts fields at one place in the records. The place must
 * match QBDConfig: switches such as importItems lie directly in the config, while accounts,
 * vendor, exporter and dates lie under export, and classes and customers under mappings.
 */
const inConfig = (policyID: string) => inAccounting(policyID, 'quickbooksDesktop');
const inExport = (policyID: string) => inAccounting(policyID, 'quickbooksDesktop', 'export');
const inMappings = (policyID: string) => inAccounting(policyID, 'quickbooksDesktop', 'mappings');

/** Texts go as they are. */
function saveText(command: SettingCommand, policyID: string, setting: string, settingValue: string, updates: UpdateLists): void {
    // The key names the setting and not the value, so switching something on and off again gives
    // both requests the same key. The value is sent bare: 'NONE' stays NONE, without the quotes
    // that JSON would add.
    write(command, {policyID, settingValue, idempotencyKey: setting}, updates);
}

/** Switches go as JSON. */
function saveSwitch(command: SettingCommand, policyID: string, setting: string, isOn: boolean, updates: UpdateLists): void {
    // The request takes text only, so true becomes 'true'. The updates were built by the caller
    // and keep the real boolean.
    saveText(command, policyID, setting, JSON.stringify(isOn), updates);
}

// Connecting

/** Asks for the link that connects a workspace. It is opened on the computer on which QuickBooks Desktop runs. */
export function getQuickbooksDesktopCodatSetupLink(policyID: string): Promise<ApiResponse> {
    // The answer goes straight to the caller, and no updates for the records are passed along. Its
    // link may be relative, so it should go through readSetupLink before it is shown.
    return makeRequestWithSideEffects(SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP, {policyID});
}

/** The link in that answer, whole, so that it works on any computer. */
export function readSetupLink({setupUrl}: ApiResponse): string | undefined {
    // The web proxy is left out of the root, as the link is opened outside this app, often on
    // another computer.
    const root = getApiRoot({shouldSkipWebProxy: true});
    // A relative link is resolved against the root, while an absolute one keeps its own host. The
    // check with canParse comes first because the URL constructor throws on text it can't parse. A
    // missing link, or one that is not text, gives undefined.
    return typeof setupUrl === 'string' && URL.canParse(setupUrl, root) ? new URL(setupUrl, root).href : undefined;
}

// Import

export function updateQuickbooksDesktopEnableNewCategories(policyID: string, isOn: boolean): void {
    const updates = buildFieldUpdates(inConfig(policyID), {enableNewCategories: isOn});
    saveSwitch(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_ENABLE_NEW_CATEGORIES, policyID, SETTING.ENABLE_NEW_CATEGORIES, isOn, updates);
}

export function updateQuickbooksDesktopSyncClasses(policyID: string, classes: IntegrationEntityMap): void {
    // Classes and customers have separate commands and separate updates, so refusing one leaves
    // the other alone.
    const updates = buildFieldUpdates(inMappings(policyID), {classes});
    saveText(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_SYNC_CLASSES, policyID, SETTING.MAPPINGS.CLASSES, classes, updates);
}

export function updateQuickbooksDesktopSyncCustomers(policyID: string, customers: IntegrationEntityMap): void {
    const updates = buildFieldUpdates(inMappings(policyID), {customers});
    saveText(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_SYNC_CUSTOMERS, policyID, SETTING.MAPPINGS.CUSTOMERS, customers, updates);
}

export function updateQuickbooksDesktopSyncItems(policyID: string, isOn: boolean): void {
    // The stored field is importItems, although the command speaks of syncing items.
    const updates = buildFieldUpdates(inConfig(policyID), {importItems: isOn});
    saveSwitch(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_SYNC_ITEMS, policyID, SETTING.IMPORT_ITEMS, isOn, updates);
}

// Export

/** The workspace itself names the exporter too. */
export function updateQuickbooksDesktopPreferredExporter(policyID: string, exporter: string | undefined): void {
    // No exporter takes three forms: null in the workspace, undefined in the config, and empty
    // text in the request, where settingValue must be a string. The workspace's copy travels with
    // the same write, so that the two don't drift apart.
    const alsoShownBy = inWorkspace(policyID)({exporter: exporter ?? null});
    const updates = buildFieldUpdates(inExport(policyID), {exporter}, {alsoShownBy});
    saveText(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_EXPORT, policyID, SETTING.EXPORTER, exporter ?? '', updates);
}

export function updateQuickbooksDesktopExportDate(policyID: string, exportDate: string): void {
    const updates = buildFieldUpdates(inExport(policyID), {exportDate});
    saveText(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_EXPORT_DATE, policyID, SETTING.EXPORT_DATE, exportDate, updates);
}

/** What out-of-pocket expenses become, with the account for it. */
export function updateQuickbooksDesktopExpensesExportDestination(
    policyID: string,
    {reimbursable, reimbursableAccount}: Pick<ExportSettings, 'reimbursable' | 'reimbursableAccount'>,
): void {
    // Both fields go in one write because an account belongs to its destination. An undefined
    // account is still passed on by name, so that the account of the former destination is
    // cleared. The key names the destination alone.
    write(
        COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {
            policyID,
            reimbursableExpensesExportDestination: reimbursable,
            reimbursableExpensesAccount: reimbursableAccount,
            idempotencyKey: SETTING.REIMBURSABLE,
        },
        buildFieldUpdates(inExport(policyID), {reimbursable, reimbursableAccount}),
    );
}

export function updateQuickbooksDesktopReimbursableExpensesAccount(policyID: string, accountID: string): void {
    // Changes the account alone and leaves the destination as it is.
    const updates = buildFieldUpdates(inExport(policyID), {reimbursableAccount: accountID});
    saveText(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_ACCOUNT, policyID, SETTING.REIMBURSABLE_ACCOUNT, accountID, updates);
}

export function updateQuickbooksDesktopMarkChecksToBePrinted(policyID: string, isOn: boolean): void {
    // This switch lies directly in the config, not under export like the accounts around it.
    const updates = buildFieldUpdates(inConfig(policyID), {markChecksToBePrinted: isOn});
    saveSwitch(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_MARK_CHECKS_TO_BE_PRINTED, policyID, SETTING.MARK_CHECKS_TO_BE_PRINTED, isOn, updates);
}

/** What expenses of company cards become, with the account and the vendor for it. */
export function updateQuickbooksCompanyCardExpenseAccount(
    policyID: string,
    settings: Pick<ExportSettings, 'nonReimbursable' | 'nonReimbursableAccount' | 'nonReimbursableBillDefaultVendor'>,
): void {
    // Taking the fields out by name means all three are handed on, even when the caller leaves one
    // out. With only nonReimbursable: 'creditCard', the account and the vendor are passed as
    // undefined; passing the settings object itself would not mention them.
    const {nonReimbursable, nonReimbursableAccount, nonReimbursableBillDefaultVendor} = settings;
    write(
        COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {
            policyID,
            nonReimbursableExpensesExportDestination: nonReimbursable,
            nonReimbursableExpensesAccount: nonReimbursableAccount,
            nonReimbursableBillDefaultVendor,
            // Named as in QuickBooks Online: the server knows it by that.
            idempotencyKey: CONST.QUICKBOOKS_CONFIG.NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        },
        buildFieldUpdates(inExport(policyID), {nonReimbursable, nonReimbursableAccount, nonReimbursableBillDefaultVendor}),
    );
}

export function updateQuickbooksDesktopNonReimbursableExpensesAccount(policyID: string, accountID: string): void {
    const updates = buildFieldUpdates(inExport(policyID), {nonReimbursableAccount: accountID});
    saveText(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPENSES_ACCOUNT, policyID, SETTING.NON_REIMBURSABLE_ACCOUNT, accountID, updates);
}

export function updateQuickbooksDesktopNonReimbursableBillDefaultVendor(policyID: string, vendorID: string): void {
    const updates = buildFieldUpdates(inExport(policyID), {nonReimbursableBillDefaultVendor: vendorID});
    const {NON_REIMBURSABLE_BILL_DEFAULT_VENDOR} = SETTING;
    saveText(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_BILL_DEFAULT_VENDOR, policyID, NON_REIMBURSABLE_BILL_DEFAULT_VENDOR, vendorID, updates);
}

// Advanced

export function updateQuickbooksDesktopAutoSync(policyID: string, enabled: boolean): void {
    // The config wraps the switch in an object, but the request carries the bare value: false is
    // stored as {enabled: false} and sent as 'false'.
    const updates = buildFieldUpdates(inConfig(policyID), {autoSync: {enabled}});
    saveSwitch(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_AUTO_SYNC, policyID, SETTING.AUTO_SYNC, enabled, updates);
}

export function updateQuickbooksDesktopAccountingMethod(policyID: string, accountingMethod: string): void {
    const updates = buildFieldUpdates(inExport(policyID), {accountingMethod});
    // This command takes the value under its own name and has no idempotency key, so it can't go
    // through saveText.
    write(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_ACCOUNTING_METHOD, {policyID, accountingMethod}, updates);
}

export function updateQuickbooksDesktopShouldAutoCreateVendor(policyID: string, isOn: boolean): void {
    // Without a workspace ID, neither updates nor a request are made.
    if (policyID) {
        const updates = buildFieldUpdates(inConfig(policyID), {shouldAutoCreateVendor: isOn});
        saveSwitch(COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_AUTO_CREATE_VENDOR, policyID, SETTING.SHOULD_AUTO_CREATE_VENDOR, isOn, updates);
    }
}
