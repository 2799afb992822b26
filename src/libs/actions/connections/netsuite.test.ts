/*
 * Checks the NetSuite writers from one table: which command each sends, with which parameters, and
 * where the error stands after a refusal. The rows hold functions, so no write happens until
 * testConnectionWriters works through them with the connection below as the starting state. Custom
 * lists and segments have their writers in a module of their own, but they share the table because
 * they change the same connection. A new writer is covered by adding a row, and by giving the
 * fixture a differing former value where the way back matters.
 */
import '../../../../tests/network/serverAddress';
import type {NetSuiteConnection, NetSuiteCustomList, NetSuiteCustomSegment} from '@/types';
import {WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {type ConnectionWriter, testConnectionWriters} from '../../../../tests/network/refusals/testConnectionWriters';
import * as actions from './netsuite';
import {removeNetSuiteCustomField, updateNetSuiteCustomField} from './netsuiteCustomFields';

/**
 * The only custom list, so index 0 in the table means this one. Its row changes the mapping from
 * TAG to REPORT_FIELD and expects the whole list to be sent as JSON, not just the changed entry.
 */
const GRANTS: NetSuiteCustomList = {listName: 'Grants', internalID: '101', transactionFieldID: 'custcol_1', mapping: 'TAG'};
/**
 * The only custom segment. Removing index 0 therefore leaves an empty list, which is sent as the
 * text '[]', while the error is still expected under customSegments_0, the place of the removed
 * entry.
 */
const REGION: NetSuiteCustomSegment = {segmentName: 'Region', internalID: '201', scriptID: 'custcol_2', mapping: 'TAG'};

/**
 * Settings stand at three depths here: autoSync in the connection's own config, most others in
 * options.config, and the import ones further down in syncOptions. Where a value is given, its
 * writer sends another one: syncTax goes from true to false, the subsidiary from North to South,
 * departments from TAG to REPORT_FIELD. If both were equal, a refused change that stayed in the
 * store would look like one that was taken back. Settings left out, such as exportDate, cover a
 * first choice.
 */
const netsuite: NetSuiteConnection = {
    config: {autoSync: {enabled: false}},
    options: {
        config: {
            subsidiary: 'North',
            subsidiaryID: '1',
            exporter: 'ada@example.com',
            reimbursableExpensesExportDestination: 'EXPENSE_REPORT',
            nonreimbursableExpensesExportDestination: 'VENDOR_BILL',
            approvalAccount: 'approvalAccountDefault',
            customFormIDOptions: {enabled: true, reimbursable: {expenseReport: '31'}},
            syncOptions: {syncTax: true, mapping: {departments: 'TAG', customers: 'TAG'}, customLists: [GRANTS], customSegments: [REGION]},
        },
    },
};

/** What most of them send. */
const enabled = {enabled: 'true'};
/**
 * For the commands that call their parameter value, whatever the setting is named: value('CASH')
 * would give {value: 'CASH'}.
 */
const value = (sent: string) => ({value: sent});
/**
 * Every account writer sends its ID as bankAccountID, also where the setting is named otherwise,
 * as payableAcct and approvalAccount are. The same '7' serves for all of them.
 */
const account = {bankAccountID: '7'};

/**
 * Used both as the argument and as the expected parameters, so the row fails if a credential is
 * renamed or dropped on its way to the command.
 */
const credentials = {netSuiteAccountID: '1', netSuiteTokenID: '2', netSuiteTokenSecret: '3'};

/**
 * Each row gives the command, the call, the parameters expected beside the policy ID, and then one
 * or more places for the error. A bare name is a setting's own key, such as 'subsidiary'; a dotted
 * path is written out where the error stands elsewhere, as for autoSync and for connecting. The
 * row for customers and jobs names two places, since one command changes two settings. The
 * subsidiary row names one, although two values change, because they share a mark. Flags are
 * expected as the texts 'true' and 'false'. Where a writer takes a former value, the row passes
 * the one that the fixture holds.
 */
const WRITERS: readonly ConnectionWriter[] = [
    // Nobody waits for the sync of a token that the server didn't take, and the form has gone by then.
    ['CONNECT_POLICY_TO_NETSUITE', () => actions.connectPolicyToNetSuite(ID, credentials), credentials, 'policy_#.errorFields.connections'],
    ['UPDATE_NETSUITE_AUTO_SYNC', () => actions.updateNetSuiteAutoSync(ID, true), enabled, 'config.errorFields.autoSync'],
    [
        'UPDATE_NETSUITE_SUBSIDIARY',
        () => actions.updateNetSuiteSubsidiary(ID, {subsidiary: 'South', subsidiaryID: '2'}),
        {subsidiary: 'South', subsidiaryID: '2'},
        'subsidiary',
    ],

    // Import
    ['UPDATE_NETSUITE_ENABLE_NEW_CATEGORIES', () => actions.updateNetSuiteEnableNewCategories(ID, true), enabled, 'enableNewCategories'],
    ['UPDATE_NETSUITE_SYNC_TAX_CONFIGURATION', () => actions.updateNetSuiteSyncTaxConfiguration(ID, false), {enabled: 'false'}, 'syncTax'],
    [
        'UPDATE_NETSUITE_CROSS_SUBSIDIARY_CUSTOMER_CONFIGURATION',
        () => actions.updateNetSuiteCrossSubsidiaryCustomersConfiguration(ID, true),
        enabled,
        'crossSubsidiaryCustomers',
    ],
    [
        'UPDATE_NETSUITE_DEPARTMENTS_MAPPING',
        () => actions.updateNetSuiteImportMapping(ID, 'departments', 'REPORT_FIELD'),
        {mapping: 'REPORT_FIELD'},
        'departments',
    ],
    ['UPDATE_NETSUITE_CLASSES_MAPPING', () => actions.updateNetSuiteImportMapping(ID, 'classes', 'TAG'), {mapping: 'TAG'}, 'classes'],
    ['UPDATE_NETSUITE_LOCATIONS_MAPPING', () => actions.updateNetSuiteImportMapping(ID, 'locations', 'TAG'), {mapping: 'TAG'}, 'locations'],
    [
        'UPDATE_NETSUITE_CUSTOMERS_MAPPING',
        () => actions.updateNetSuiteImportMapping(ID, 'customers', 'NETSUITE_DEFAULT'),
        {mapping: 'NETSUITE_DEFAULT'},
        'customers',
    ],
    ['UPDATE_NETSUITE_JOBS_MAPPING', () => actions.updateNetSuiteImportMapping(ID, 'jobs', 'TAG'), {mapping: 'TAG'}, 'jobs'],
    [
        'UPDATE_NETSUITE_CUSTOMERS_JOBS_MAPPING',
        () => actions.updateNetSuiteCustomersJobsMapping(ID, {customersMapping: 'REPORT_FIELD', jobsMapping: 'NETSUITE_DEFAULT'}),
        {customersMapping: 'REPORT_FIELD', jobsMapping: 'NETSUITE_DEFAULT'},
        'customers',
        'jobs',
    ],
    [
        'UPDATE_NETSUITE_CUSTOM_LISTS',
        () => updateNetSuiteCustomField(ID, 'customLists', 0, {...GRANTS, mapping: 'REPORT_FIELD'}),
        {customLists: JSON.stringify([{...GRANTS, mapping: 'REPORT_FIELD'}])},
        'customLists_0',
    ],
    ['UPDATE_NETSUITE_CUSTOM_SEGMENTS', () => removeNetSuiteCustomField(ID, 'customSegments', 0), {customSegments: '[]'}, 'customSegments_0'],

    // Export
    ['UPDATE_NETSUITE_EXPORTER', () => actions.updateNetSuiteExporter(ID, 'ben@example.com'), {email: 'ben@example.com'}, 'exporter'],
    ['UPDATE_NETSUITE_EXPORT_DATE', () => actions.updateNetSuiteExportDate(ID, 'EXPORTED'), value('EXPORTED'), 'exportDate'],
    [
        'UPDATE_NETSUITE_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION',
        () => actions.updateNetSuiteReimbursableExpensesExportDestination(ID, 'JOURNAL_ENTRY', 'EXPENSE_REPORT'),
        value('JOURNAL_ENTRY'),
        'reimbursableExpensesExportDestination',
    ],
    [
        'UPDATE_NETSUITE_NONREIMBURSABLE_EXPENSES_EXPORT_DESTINATION',
        () => actions.updateNetSuiteNonReimbursableExpensesExportDestination(ID, 'JOURNAL_ENTRY', 'VENDOR_BILL'),
        value('JOURNAL_ENTRY'),
        'nonreimbursableExpensesExportDestination',
    ],
    ['UPDATE_NETSUITE_DEFAULT_VENDOR', () => actions.updateNetSuiteDefaultVendor(ID, 'V1'), {vendorID: 'V1'}, 'defaultVendor'],
    [
        'UPDATE_NETSUITE_JOURNAL_POSTING_PREFERENCE',
        () => actions.updateNetSuiteJournalPostingPreference(ID, 'TOTAL_LINE'),
        value('TOTAL_LINE'),
        'journalPostingPreference',
    ],
    ['UPDATE_NETSUITE_REIMBURSABLE_PAYABLE_ACCOUNT', () => actions.updateNetSuiteReimbursablePayableAccount(ID, '7'), account, 'reimbursablePayableAccount'],
    ['UPDATE_NETSUITE_NON_REIMBURSABLE_PAYABLE_ACCOUNT', () => actions.updateNetSuiteNonReimbursablePayableAccount(ID, '7'), account, 'payableAcct'],
    ['UPDATE_NETSUITE_RECEIVABLE_ACCOUNT', () => actions.updateNetSuiteReceivableAccount(ID, '7'), account, 'receivableAccount'],
    ['UPDATE_NETSUITE_INVOICE_ITEM_PREFERENCE', () => actions.updateNetSuiteInvoiceItemPreference(ID, 'select'), value('select'), 'invoiceItemPreference'],
    ['UPDATE_NETSUITE_INVOICE_ITEM', () => actions.updateNetSuiteInvoiceItem(ID, '501'), {itemID: '501'}, 'invoiceItem'],
    ['UPDATE_NETSUITE_TAX_POSTING_ACCOUNT', () => actions.updateNetSuiteTaxPostingAccount(ID, '7'), account, 'taxPostingAccount'],
    [
        'UPDATE_NETSUITE_PROVINCIAL_TAX_POSTING_ACCOUNT',
        () => actions.updateNetSuiteProvincialTaxPostingAccount(ID, '7'),
        account,
        'provincialTaxPostingAccount',
    ],
    ['UPDATE_NETSUITE_ALLOW_FOREIGN_CURRENCY', () => actions.updateNetSuiteAllowForeignCurrency(ID, true), enabled, 'allowForeignCurrency'],
    ['UPDATE_NETSUITE_EXPORT_TO_NEXT_OPEN_PERIOD', () => actions.updateNetSuiteExportToNextOpenPeriod(ID, true), enabled, 'exportToNextOpenPeriod'],

    // Advanced
    ['UPDATE_NETSUITE_ACCOUNTING_METHOD', () => actions.updateNetSuiteAccountingMethod(ID, 'CASH'), {accountingMethod: 'CASH'}, 'accountingMethod'],
    ['UPDATE_NETSUITE_SYNC_REIMBURSED_REPORTS', () => actions.updateNetSuiteSyncReimbursedReports(ID, true), enabled, 'syncReimbursedReports'],
    ['UPDATE_NETSUITE_REIMBURSEMENT_ACCOUNT_ID', () => actions.updateNetSuiteReimbursementAccountID(ID, '7'), account, 'reimbursementAccountID'],
    ['UPDATE_NETSUITE_COLLECTION_ACCOUNT', () => actions.updateNetSuiteCollectionAccount(ID, '7'), account, 'collectionAccount'],
    ['UPDATE_NETSUITE_SYNC_PEOPLE', () => actions.updateNetSuiteSyncPeople(ID, true), enabled, 'syncPeople'],
    ['UPDATE_NETSUITE_AUTO_CREATE_ENTITIES', () => actions.updateNetSuiteAutoCreateEntities(ID, true), enabled, 'autoCreateEntities'],
    [
        'UPDATE_NETSUITE_EXPORT_REPORTS_TO',
        () => actions.updateNetSuiteExportReportsTo(ID, 'REPORTS_APPROVED_BOTH'),
        value('REPORTS_APPROVED_BOTH'),
        'exportReportsTo',
    ],
    [
        'UPDATE_NETSUITE_EXPORT_VENDOR_BILLS_TO',
        () => actions.updateNetSuiteExportVendorBillsTo(ID, 'VENDOR_BILLS_APPROVED'),
        value('VENDOR_BILLS_APPROVED'),
        'exportVendorBillsTo',
    ],
    [
        'UPDATE_NETSUITE_EXPORT_JOURNALS_TO',
        () => actions.updateNetSuiteExportJournalsTo(ID, 'JOURNALS_APPROVED'),
        value('JOURNALS_APPROVED'),
        'exportJournalsTo',
    ],
    ['UPDATE_NETSUITE_APPROVAL_ACCOUNT', () => actions.updateNetSuiteApprovalAccount(ID, '7', 'approvalAccountDefault'), account, 'approvalAccount'],
    ['UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_ENABLED', () => actions.updateNetSuiteCustomFormIDOptionsEnabled(ID, false), {enabled: 'false'}, 'enabled'],
    [
        // The form of another destination stays, and a refused one doesn't.
        'UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_REIMBURSABLE',
        () => actions.updateNetSuiteCustomFormIDOptions(ID, '44', true, 'VENDOR_BILL'),
        {formType: 'vendorBill', formID: '44'},
        'reimbursable',
    ],
    [
        'UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_NON_REIMBURSABLE',
        () => actions.updateNetSuiteCustomFormIDOptions(ID, '45', false, 'JOURNAL_ENTRY'),
        {formType: 'journalEntry', formID: '45'},
        'nonReimbursable',
    ],
];

// The first argument names the connection and the second is the connections record that the
// writers start from. Each row relies on that state, for instance on there being exactly one
// custom list.
testConnectionWriters('netsuite', {netsuite}, WRITERS);
