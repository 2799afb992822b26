/*
 * Lists, for the writers of the QuickBooks Desktop connection, which request a call should send
 * and which fields of the config it touches. Each row goes to a shared runner together with one
 * starting config. The bare import comes first, so its effect is in place before the modules below
 * it load. A writer that gets a new parameter or key needs its row changed with it.
 */
import '../../../../tests/network/serverAddress';
import type {QBDConfig} from '@/types';
import {WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testConnectionWriters} from '../../../../tests/network/refusals/testConnectionWriters';
import * as actions from './quickbooksDesktop';

/**
 * The values stored here differ from those the rows write, such as account '1' against '2' and
 * vendor 'V1' against 'V2', so a write is a real change. Fields such as exportDate and
 * nonReimbursableAccount are left out, and their rows start from nothing.
 */
const config: QBDConfig = {
    autoSync: {enabled: true},
    mappings: {classes: 'REPORT_FIELD', customers: 'TAG'},
    export: {
        exporter: 'ada@example.com',
        reimbursable: 'check',
        reimbursableAccount: '1',
        nonReimbursable: 'vendorBill',
        nonReimbursableBillDefaultVendor: 'V1',
    },
};

/**
 * Fills the last two places of a row, the parameters and the changed field, so it has to be
 * spread. It fits only where the key and the field share a name: one('importItems', 'true') gives
 * {settingValue: 'true', idempotencyKey: 'importItems'} and then 'importItems'. The value is given
 * as the text that is sent.
 */
const one = (setting: string, settingValue: string) => [{settingValue, idempotencyKey: setting}, setting] as const;

// A row holds the command, the call, the expected parameters without the workspace, and then each
// field that changes. The exporter has two rows, because clearing it must send empty text. Where
// the reimbursable account is undefined, it is missing from the parameters but still named as a
// changed field. The company card row is written out, since its key differs from its field
// nonReimbursable.
testConnectionWriters('quickbooksDesktop', {quickbooksDesktop: {config}}, [
    // Switches go as JSON
    ['UPDATE_QUICKBOOKS_DESKTOP_AUTO_SYNC', () => actions.updateQuickbooksDesktopAutoSync(ID, false), ...one('autoSync', 'false')],
    [
        'UPDATE_QUICKBOOKS_DESKTOP_ENABLE_NEW_CATEGORIES',
        () => actions.updateQuickbooksDesktopEnableNewCategories(ID, true),
        ...one('enableNewCategories', 'true'),
    ],
    [
        'UPDATE_QUICKBOOKS_DESKTOP_MARK_CHECKS_TO_BE_PRINTED',
        () => actions.updateQuickbooksDesktopMarkChecksToBePrinted(ID, true),
        ...one('markChecksToBePrinted', 'true'),
    ],
    [
        'UPDATE_QUICKBOOKS_DESKTOP_AUTO_CREATE_VENDOR',
        () => actions.updateQuickbooksDesktopShouldAutoCreateVendor(ID, true),
        ...one('shouldAutoCreateVendor', 'true'),
    ],
    ['UPDATE_QUICKBOOKS_DESKTOP_SYNC_ITEMS', () => actions.updateQuickbooksDesktopSyncItems(ID, true), ...one('importItems', 'true')],

    // All else goes as it is
    ['UPDATE_QUICKBOOKS_DESKTOP_SYNC_CLASSES', () => actions.updateQuickbooksDesktopSyncClasses(ID, 'NONE'), ...one('classes', 'NONE')],
    ['UPDATE_QUICKBOOKS_DESKTOP_SYNC_CUSTOMERS', () => actions.updateQuickbooksDesktopSyncCustomers(ID, 'NONE'), ...one('customers', 'NONE')],
    [
        'UPDATE_QUICKBOOKS_DESKTOP_EXPORT_DATE',
        () => actions.updateQuickbooksDesktopExportDate(ID, 'REPORT_SUBMITTED'),
        ...one('exportDate', 'REPORT_SUBMITTED'),
    ],
    ['UPDATE_QUICKBOOKS_DESKTOP_EXPORT', () => actions.updateQuickbooksDesktopPreferredExporter(ID, 'ben@example.com'), ...one('exporter', 'ben@example.com')],
    ['UPDATE_QUICKBOOKS_DESKTOP_EXPORT', () => actions.updateQuickbooksDesktopPreferredExporter(ID, undefined), ...one('exporter', '')],
    [
        'UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_ACCOUNT',
        () => actions.updateQuickbooksDesktopReimbursableExpensesAccount(ID, '2'),
        ...one('reimbursableAccount', '2'),
    ],
    [
        'UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPENSES_ACCOUNT',
        () => actions.updateQuickbooksDesktopNonReimbursableExpensesAccount(ID, '2'),
        ...one('nonReimbursableAccount', '2'),
    ],
    [
        'UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_BILL_DEFAULT_VENDOR',
        () => actions.updateQuickbooksDesktopNonReimbursableBillDefaultVendor(ID, 'V2'),
        ...one('nonReimbursableBillDefaultVendor', 'V2'),
    ],

    // Without a key
    [
        'UPDATE_QUICKBOOKS_DESKTOP_ACCOUNTING_METHOD',
        () => actions.updateQuickbooksDesktopAccountingMethod(ID, 'CASH'),
        {accountingMethod: 'CASH'},
        'accountingMethod',
    ],

    // Several settings together
    [
        'UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION',
        // The new destination has no account, and that of the old one must not stay.
        () => actions.updateQuickbooksDesktopExpensesExportDestination(ID, {reimbursable: 'journalEntry', reimbursableAccount: undefined}),
        {reimbursableExpensesExportDestination: 'journalEntry', idempotencyKey: 'reimbursable'},
        'reimbursable',
        'reimbursableAccount',
    ],
    [
        'UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION',
        () =>
            actions.updateQuickbooksCompanyCardExpenseAccount(ID, {
                nonReimbursable: 'creditCard',
                nonReimbursableAccount: '4',
                nonReimbursableBillDefaultVendor: 'NONE',
            }),
        {
            nonReimbursableExpensesExportDestination: 'creditCard',
            nonReimbursableExpensesAccount: '4',
            nonReimbursableBillDefaultVendor: 'NONE',
            idempotencyKey: 'nonReimbursableExpensesExportDestination',
        },
        'nonReimbursable',
        'nonReimbursableAccount',
        'nonReimbursableBillDefaultVendor',
    ],
]);
