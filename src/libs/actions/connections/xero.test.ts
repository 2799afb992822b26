/*
 * Tables the writers of `./xero` for `testConnectionWriters`. A row holds a command name, a call
 * that should lead to it, the parameters expected beside the workspace, and the field under which
 * `xero.ts` sets the marks. The first import names nothing: it is there for its effects, and
 * stands first so that they happen before `./xero` loads.
 */
import '../../../../tests/network/serverAddress';
import type {XeroConfig} from '@/types';
import {WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testConnectionWriters} from '../../../../tests/network/refusals/testConnectionWriters';
import * as actions from './xero';

/**
 * Some rows change a value that stands here, such as `tenantID`; others, such as `billDate`, start
 * from a field that is absent. The second tracking category is a neighbour that the mapping row
 * leaves alone.
 */
const config: XeroConfig = {
    tenantID: 'T1',
    autoSync: {enabled: true},
    mappings: {trackingCategory_1: 'TAG', trackingCategory_2: 'REPORT_FIELD'},
    export: {exporter: 'ada@example.com', billStatus: {purchase: 'DRAFT', sales: 'DRAFT'}},
    sync: {reimbursementAccountID: '1'},
};

/**
 * Gives two columns at once, for settings whose key and marked field share a name:
 * `one('billDate', 'LAST_EXPENSE')` becomes `{settingValue: 'LAST_EXPENSE', idempotencyKey:
 * 'billDate'}` and `'billDate'`. `as const` keeps it a tuple, so that it can be spread into a row.
 */
const one = (setting: string, settingValue: string) => [{settingValue, idempotencyKey: setting}, setting] as const;

// Strings show which way a value went: the tenant is expected with its JSON quotes, `"T2"`, an
// account as a bare `2`.
testConnectionWriters('xero', {xero: {config}}, [
    // As JSON
    ['UPDATE_XERO_TENANT_ID', () => actions.updateXeroTenantID(ID, 'T2'), ...one('tenantID', '"T2"')],
    ['UPDATE_XERO_AUTO_SYNC', () => actions.updateXeroAutoSync(ID, {enabled: false}), ...one('autoSync', '{"enabled":false}')],
    ['UPDATE_XERO_ENABLE_NEW_CATEGORIES', () => actions.updateXeroEnableNewCategories(ID, true), ...one('enableNewCategories', 'true')],
    ['UPDATE_XERO_IMPORT_CUSTOMERS', () => actions.updateXeroImportCustomers(ID, true), ...one('importCustomers', 'true')],
    ['UPDATE_XERO_IMPORT_TAX_RATES', () => actions.updateXeroImportTaxRates(ID, true), ...one('importTaxRates', 'true')],
    ['UPDATE_XERO_IMPORT_TRACKING_CATEGORIES', () => actions.updateXeroImportTrackingCategories(ID, true), ...one('importTrackingCategories', 'true')],
    [
        'UPDATE_XERO_MAPPING',
        () => actions.updateXeroMappings(ID, {trackingCategory_1: 'DEFAULT'}),
        {settingValue: '{"trackingCategory_1":"DEFAULT"}', idempotencyKey: 'mappings'},
        // The other category has no part in it.
        'trackingCategory_1',
    ],
    [
        'UPDATE_XERO_EXPORT_BILL_STATUS',
        () => actions.updateXeroExportBillStatus(ID, {purchase: 'AWAITING_PAYMENT', sales: 'DRAFT'}),
        ...one('billStatus', '{"purchase":"AWAITING_PAYMENT","sales":"DRAFT"}'),
    ],
    ['UPDATE_XERO_SYNC_SYNC_REIMBURSED_REPORTS', () => actions.updateXeroSyncSyncReimbursedReports(ID, true), ...one('syncReimbursedReports', 'true')],

    // As it is
    ['UPDATE_XERO_EXPORT_EXPORTER', () => actions.updateXeroExportExporter(ID, 'ben@example.com'), ...one('exporter', 'ben@example.com')],
    ['UPDATE_XERO_EXPORT_EXPORTER', () => actions.updateXeroExportExporter(ID, undefined), ...one('exporter', '')],
    ['UPDATE_XERO_EXPORT_BILL_DATE', () => actions.updateXeroExportBillDate(ID, 'LAST_EXPENSE'), ...one('billDate', 'LAST_EXPENSE')],
    ['UPDATE_XERO_EXPORT_NON_REIMBURSABLE_ACCOUNT', () => actions.updateXeroExportNonReimbursableAccount(ID, '2'), ...one('nonReimbursableAccount', '2')],
    ['UPDATE_XERO_SYNC_REIMBURSEMENT_ACCOUNT_ID', () => actions.updateXeroSyncReimbursementAccountID(ID, '2'), ...one('reimbursementAccountID', '2')],
    [
        'UPDATE_XERO_SYNC_INVOICE_COLLECTIONS_ACCOUNT_ID',
        () => actions.updateXeroSyncInvoiceCollectionsAccountID(ID, '2'),
        ...one('invoiceCollectionsAccountID', '2'),
    ],

    // Without a key
    ['UPDATE_XERO_ACCOUNTING_METHOD', () => actions.updateXeroAccountingMethod(ID, 'CASH'), {accountingMethod: 'CASH'}, 'accountingMethod'],
]);
