/*
 * Checks what the Sage Intacct setters send and what they leave in the stored workspace. Most of
 * it is a table handed to testConnectionWriters, where a row holds a command, the call that should
 * send it, the parameters expected and the name belonging to the changed setting. Three separate
 * tests cover what doesn't fit a row: turning defaults into tags, a refused connection, and a call
 * that must send nothing. The bare import stands first because modules are evaluated in order, so
 * its effects are in place before the app's own modules load.
 */
import '../../../../tests/network/serverAddress';
import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {SageIntacctConfig} from '@/types';
import {WORKSPACE_ID as ID} from '../../../../tests/builders/workspaces';
import {testConnectionWriters} from '../../../../tests/network/refusals/testConnectionWriters';
import {server, settle} from '../../../../tests/network/testApp';
import * as actions from './sageIntacct';
import {getDimensionKey, removeSageIntacctUserDimensions} from './sageIntacctDimensions';

/**
 * The starting state for the table. Where a row changes a value given here it picks a different
 * one, such as entity 1 to 2 or vendor V1 to V2, so the change can be seen. The mix of DEFAULT and
 * TAG also serves the test on employee defaults, and the single dimension gives the removal row
 * something to remove.
 */
const config: SageIntacctConfig = {
    entity: '1',
    mappings: {departments: 'DEFAULT', classes: 'TAG', locations: 'DEFAULT', dimensions: [{dimension: 'Grant', mapping: 'TAG'}]},
    export: {exporter: 'ada@example.com', exportDate: 'EXPORTED', nonReimbursable: 'CREDIT_CARD_CHARGE', nonReimbursableVendor: 'V1'},
    sync: {syncReimbursedReports: true},
    autoSync: {enabled: true},
    approvalMode: 'APPROVAL_MANUAL',
};

// Expected parameters are text, as they arrive at the server: a switch set to true is awaited as
// 'true'. The last entry isn't always the parameter's name. The tax switch is found under tax,
// auto-sync under enabled, and a dimension under its prefixed key. Removing Grant, the sole
// dimension, leaves the list '[]'. The reimbursement account is passed as an account ID but
// awaited as vendorID, as the command has it.
testConnectionWriters('intacct', {intacct: {config}}, [
    ['UPDATE_SAGE_INTACCT_ENTITY', () => actions.updateSageIntacctEntity(ID, '2'), {entity: '2'}, 'entity'],

    // Import
    [
        'UPDATE_SAGE_INTACCT_DEPARTMENT_MAPPING',
        () => actions.updateSageIntacctMappingValue(ID, 'departments', 'REPORT_FIELD'),
        {mapping: 'REPORT_FIELD'},
        'departments',
    ],
    ['UPDATE_SAGE_INTACCT_CLASSES_MAPPING', () => actions.updateSageIntacctMappingValue(ID, 'classes', 'NONE'), {mapping: 'NONE'}, 'classes'],
    ['UPDATE_SAGE_INTACCT_LOCATIONS_MAPPING', () => actions.updateSageIntacctMappingValue(ID, 'locations', 'TAG'), {mapping: 'TAG'}, 'locations'],
    ['UPDATE_SAGE_INTACCT_CUSTOMERS_MAPPING', () => actions.updateSageIntacctMappingValue(ID, 'customers', 'TAG'), {mapping: 'TAG'}, 'customers'],
    ['UPDATE_SAGE_INTACCT_PROJECTS_MAPPING', () => actions.updateSageIntacctMappingValue(ID, 'projects', 'TAG'), {mapping: 'TAG'}, 'projects'],
    ['UPDATE_SAGE_INTACCT_USER_DIMENSION', () => removeSageIntacctUserDimensions(ID, 'Grant'), {dimensions: '[]'}, getDimensionKey('Grant')],
    ['UPDATE_SAGE_INTACCT_SYNC_TAX_CONFIGURATION', () => actions.updateSageIntacctSyncTaxConfiguration(ID, true), {enabled: 'true'}, 'tax'],
    ['UPDATE_SAGE_INTACCT_TAX_SOLUTION_ID', () => actions.UpdateSageIntacctTaxSolutionID(ID, 'VAT'), {taxSolutionID: 'VAT'}, 'taxSolutionID'],

    // Export
    ['UPDATE_SAGE_INTACCT_EXPORTER', () => actions.updateSageIntacctExporter(ID, 'ben@example.com'), {email: 'ben@example.com'}, 'exporter'],
    ['UPDATE_SAGE_INTACCT_EXPORT_DATE', () => actions.updateSageIntacctExportDate(ID, 'SUBMITTED'), {value: 'SUBMITTED'}, 'exportDate'],
    [
        'UPDATE_SAGE_INTACCT_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION',
        () => actions.updateSageIntacctReimbursableExpensesExportDestination(ID, 'VENDOR_BILL'),
        {value: 'VENDOR_BILL'},
        'reimbursable',
    ],
    [
        'UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION',
        () => actions.updateSageIntacctNonreimbursableExpensesExportDestination(ID, 'VENDOR_BILL'),
        {value: 'VENDOR_BILL'},
        'nonReimbursable',
    ],
    [
        'UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_ACCOUNT',
        () => actions.updateSageIntacctNonreimbursableExpensesExportAccount(ID, 'C1'),
        {creditCardAccountID: 'C1'},
        'nonReimbursableAccount',
    ],
    [
        'UPDATE_SAGE_INTACCT_REIMBURSABLE_EXPENSES_REPORT_EXPORT_DEFAULT_VENDOR',
        () => actions.updateSageIntacctDefaultVendor(ID, 'reimbursableExpenseReportDefaultVendor', 'V2'),
        {vendorID: 'V2'},
        'reimbursableExpenseReportDefaultVendor',
    ],
    [
        'UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_CREDIT_CARD_CHARGE_EXPORT_DEFAULT_VENDOR',
        () => actions.updateSageIntacctDefaultVendor(ID, 'nonReimbursableCreditCardChargeDefaultVendor', 'V2'),
        {vendorID: 'V2'},
        'nonReimbursableCreditCardChargeDefaultVendor',
    ],
    [
        'UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_VENDOR',
        () => actions.updateSageIntacctDefaultVendor(ID, 'nonReimbursableVendor', 'V2'),
        {vendorID: 'V2'},
        'nonReimbursableVendor',
    ],

    // Advanced
    ['UPDATE_SAGE_INTACCT_AUTO_SYNC', () => actions.updateSageIntacctAutoSync(ID, false), {enabled: 'false'}, 'enabled'],
    ['UPDATE_SAGE_INTACCT_ACCOUNTING_METHOD', () => actions.updateSageIntacctAccountingMethod(ID, 'CASH'), {accountingMethod: 'CASH'}, 'accountingMethod'],
    ['UPDATE_SAGE_INTACCT_IMPORT_EMPLOYEES', () => actions.updateSageIntacctImportEmployees(ID, true), {enabled: 'true'}, 'importEmployees'],
    ['UPDATE_SAGE_INTACCT_APPROVAL_MODE', () => actions.updateSageIntacctApprovalMode(ID, false), {value: ''}, 'approvalMode'],
    [
        'UPDATE_SAGE_INTACCT_SYNC_REIMBURSED_REPORTS',
        () => actions.updateSageIntacctSyncReimbursedReports(ID, false),
        {enabled: 'false'},
        'syncReimbursedReports',
    ],
    [
        'UPDATE_SAGE_INTACCT_SYNC_REIMBURSEMENT_ACCOUNT_ID',
        () => actions.updateSageIntacctSyncReimbursementAccountID(ID, 'B1'),
        {vendorID: 'B1'},
        'reimbursementAccountID',
    ],
]);

test('employee defaults become tags, departments first; what is a tag already stays', async () => {
    // The function goes by the mappings it is given, not by the stored ones. Here departments and
    // locations are DEFAULT and classes is already TAG, so two commands are due.
    actions.changeMappingsValueFromDefaultToTag(ID, config.mappings);
    await settle();
    expect(server.received(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_CLASSES_MAPPING)).toEqual([]);
    const sent = ['UPDATE_SAGE_INTACCT_DEPARTMENT_MAPPING', 'UPDATE_SAGE_INTACCT_LOCATIONS_MAPPING'] as const;
    // Collects the mapping of every request for the two commands. A missing request would shorten
    // the list and a repeated one would lengthen it, so this also proves that each was sent once.
    expect(sent.flatMap((command) => server.received(WRITE_COMMANDS[command]).map(({parameters}) => parameters.mapping))).toEqual(['TAG', 'TAG']);
});

test('a refused connect leaves nothing connected, and says so', async () => {
    // Has to be set before the call, or the connect request would get another answer than the
    // refusal under test.
    server.answer(() => ({jsonCode: 403}));
    // Takes away any connection first, so that what is found afterwards comes from the refused
    // attempt alone.
    await Korund.merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID), {connections: null});
    actions.connectToSageIntacct(ID, {companyID: 'harbour', userID: 'ada', password: 'a b'});
    await settle();
    // The space in the password shows that it arrives unaltered. A partial match is enough, as the
    // request carries other parameters too, such as the policy ID.
    expect(server.received(WRITE_COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT)[0]?.parameters).toMatchObject({companyID: 'harbour', userID: 'ada', password: 'a b'});
    // Progress that stayed after the refusal would look like a sync still running.
    expect(Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_CONNECTION_SYNC_PROGRESS, ID))).toBeUndefined();
    // Counts the errors without looking at their keys or wording. The fallback to an empty object
    // turns a missing error into a count of 0, which fails the test.
    expect(Object.keys(Korund.get(memberKey(KORUNDKEYS.COLLECTION.POLICY, ID))?.errorFields?.connections ?? {})).toHaveLength(1);
});

test('a payment account is not sent without an ID', async () => {
    actions.updateSageIntacctSyncReimbursementAccountID(ID, '');
    // Without this wait the empty list below would prove nothing, since a request could still be
    // on its way.
    await settle();
    expect(server.received(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_SYNC_REIMBURSEMENT_ACCOUNT_ID)).toEqual([]);
});
