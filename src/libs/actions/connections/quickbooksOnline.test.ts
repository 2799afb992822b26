/*
 * Lists what the writers of the QuickBooks Online connection should send, and which fields of the
 * config each of them changes. The rows run through the same shared runner as those of other
 * connections, starting from one config. A second, smaller test covers calls that must not reach
 * the server at all, and looks at what the test server has received. The bare import takes effect
 * before the modules below it load.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import type {AccountingEntry, QBOConfig} from '@/types';
import {WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testConnectionWriters} from '../../../../tests/network/refusals/testConnectionWriters';
import {server, settle} from '../../../../tests/network/testApp';
import {updateManyPolicyConnectionConfigs} from './connection';
import * as actions from './quickbooksOnline';

const CHECKING: AccountingEntry = {id: '1', name: 'Checking', glCode: '1000'};
/**
 * Written where CHECKING is stored. It has no glCode, so if it were merged into the old account
 * instead of replacing it, '1000' would stay behind.
 */
const SAVINGS: AccountingEntry = {id: '2', name: 'Savings'};
/**
 * Most fields lie directly in this config, unlike in QuickBooks Desktop, where they are grouped
 * under export and mappings. The collection account has to stay '1', because the last test writes
 * that same value and relies on it being no change.
 */
const config: QBOConfig = {
    autoSync: {enabled: true},
    export: {exporter: 'ada@example.com'},
    autoCreateVendor: true,
    nonReimbursableBillDefaultVendor: '7',
    reimbursableExpensesExportDestination: 'check',
    reimbursableExpensesAccount: CHECKING,
    collectionAccountID: '1',
    syncClasses: 'TAG',
};

/** Most send one value as JSON, under the name of its setting. */
const one = (setting: string, value: unknown) => [{settingValue: JSON.stringify(value), idempotencyKey: setting}, setting] as const;

// Rows without the helper are those that depart from its shape. The exporter and the accounting
// method go as bare text, without the quotes of JSON. Creating vendors sends two values, each as
// JSON of its own: 'false' and '"NONE"'. Syncing reimbursed reports writes the collection account
// '1' that is stored already, yet is sent, as reimbursementAccountID changes too. In the last row
// JSON drops the undefined account from configUpdate, so only the key, which joins both field
// names with a comma, still tells of it.
testConnectionWriters('quickbooksOnline', {quickbooksOnline: {config}}, [
    ['UPDATE_QUICKBOOKS_ONLINE_ENABLE_NEW_CATEGORIES', () => actions.updateQuickbooksOnlineEnableNewCategories(ID, true), ...one('enableNewCategories', true)],
    ['UPDATE_QUICKBOOKS_ONLINE_SYNC_CLASSES', () => actions.updateQuickbooksOnlineSyncClasses(ID, 'NONE'), ...one('syncClasses', 'NONE')],
    ['UPDATE_QUICKBOOKS_ONLINE_SYNC_CUSTOMERS', () => actions.updateQuickbooksOnlineSyncCustomers(ID, 'TAG'), ...one('syncCustomers', 'TAG')],
    ['UPDATE_QUICKBOOKS_ONLINE_SYNC_LOCATIONS', () => actions.updateQuickbooksOnlineSyncLocations(ID, 'TAG'), ...one('syncLocations', 'TAG')],
    ['UPDATE_QUICKBOOKS_ONLINE_SYNC_TAX', () => actions.updateQuickbooksOnlineSyncTax(ID, true), ...one('syncTax', true)],
    ['UPDATE_QUICKBOOKS_ONLINE_EXPORT_DATE', () => actions.updateQuickbooksOnlineExportDate(ID, 'LAST_EXPENSE'), ...one('exportDate', 'LAST_EXPENSE')],
    [
        'UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT',
        () => actions.updateQuickbooksOnlineReimbursableExpensesAccount(ID, SAVINGS),
        ...one('reimbursableExpensesAccount', SAVINGS),
    ],
    [
        'UPDATE_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_EXPENSES_ACCOUNT',
        () => actions.updateQuickbooksOnlineNonReimbursableExpensesAccount(ID, SAVINGS),
        ...one('nonReimbursableExpensesAccount', SAVINGS),
    ],
    [
        'UPDATE_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_BILL_DEFAULT_VENDOR',
        () => actions.updateQuickbooksOnlineNonReimbursableBillDefaultVendor(ID, '8'),
        ...one('nonReimbursableBillDefaultVendor', '8'),
    ],
    ['UPDATE_QUICKBOOKS_ONLINE_RECEIVABLE_ACCOUNT', () => actions.updateQuickbooksOnlineReceivableAccount(ID, SAVINGS), ...one('receivableAccount', SAVINGS)],
    ['UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC', () => actions.updateQuickbooksOnlineAutoSync(ID, false), ...one('autoSync', false)],
    ['UPDATE_QUICKBOOKS_ONLINE_SYNC_PEOPLE', () => actions.updateQuickbooksOnlineSyncPeople(ID, true), ...one('syncPeople', true)],
    [
        'UPDATE_QUICKBOOKS_ONLINE_REIMBURSEMENT_ACCOUNT_ID',
        () => actions.updateQuickbooksOnlineReimbursementAccountID(ID, '2'),
        ...one('reimbursementAccountID', '2'),
    ],
    ['UPDATE_QUICKBOOKS_ONLINE_COLLECTION_ACCOUNT_ID', () => actions.updateQuickbooksOnlineCollectionAccountID(ID, '2'), ...one('collectionAccountID', '2')],
    [
        'UPDATE_QUICKBOOKS_ONLINE_ACCOUNTING_METHOD',
        () => actions.updateQuickbooksOnlineAccountingMethod(ID, 'CASH'),
        {accountingMethod: 'CASH'},
        'accountingMethod',
    ],
    [
        'UPDATE_QUICKBOOKS_ONLINE_EXPORT',
        () => actions.updateQuickbooksOnlinePreferredExporter(ID, {exporter: 'ben@example.com'}),
        {settingValue: 'ben@example.com', idempotencyKey: 'export'},
        'export',
    ],
    [
        'UPDATE_QUICKBOOKS_ONLINE_AUTO_CREATE_VENDOR',
        () => actions.updateQuickbooksOnlineAutoCreateVendor(ID, {autoCreateVendor: false, nonReimbursableBillDefaultVendor: 'NONE'}),
        {autoCreateVendor: 'false', nonReimbursableBillDefaultVendor: '"NONE"', idempotencyKey: 'autoCreateVendor'},
        'autoCreateVendor',
        'nonReimbursableBillDefaultVendor',
    ],
    [
        'UPDATE_QUICKBOOKS_ONLINE_SYNC_REIMBURSED_REPORTS',
        () => actions.updateQuickbooksOnlineSyncReimbursedReports(ID, '1'),
        {settingValue: '"1"', idempotencyKey: 'collectionAccountID'},
        'collectionAccountID',
        'reimbursementAccountID',
    ],
    [
        'UPDATE_MANY_POLICY_CONNECTION_CONFIGS',
        // The new destination has no account, and that of the old one must not stay.
        () =>
            updateManyPolicyConnectionConfigs(ID, 'quickbooksOnline', {reimbursableExpensesExportDestination: 'bill', reimbursableExpensesAccount: undefined}),
        {
            connectionName: 'quickbooksOnline',
            configUpdate: '{"reimbursableExpensesExportDestination":"bill"}',
            idempotencyKey: 'reimbursableExpensesExportDestination,reimbursableExpensesAccount',
        },
        'reimbursableExpensesExportDestination',
        'reimbursableExpensesAccount',
    ],
]);

// The title takes the command and the reason, and the call comes third. The const assertion keeps
// each command a literal, so that it can be looked up in WRITE_COMMANDS. One case stops because
// the value is the same as before, the other because there is no workspace to write to.
test.each([
    ['UPDATE_QUICKBOOKS_ONLINE_COLLECTION_ACCOUNT_ID', 'an account that is stored already', () => actions.updateQuickbooksOnlineCollectionAccountID(ID, '1')],
    ['UPDATE_QUICKBOOKS_ONLINE_SYNC_TAX', 'a workspace without an ID', () => actions.updateQuickbooksOnlineSyncTax('', true)],
] as const)('%s is not sent for %s', async (command, _name, act) => {
    act();
    // Waiting comes before looking: a request still on its way would otherwise be missed, and the
    // empty list would prove nothing.
    await settle();
    // Only this command is asked for, so other traffic of the app doesn't disturb the result.
    expect(server.received(WRITE_COMMANDS[command])).toEqual([]);
});
