import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {SageIntacctConfig} from '@/types';
import {connectSystem, startSync} from '../../outside/accountingSystem';
import {refreshCoding} from '../../outside/accountingSystems';
import {importCoding} from '../../outside/importCoding';
import {sageIntacct} from '../../outside/sageIntacct';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import type {Call} from '../command';
import {command} from '../command';
import {anyText, asJSON, flag, id, listOf, oneOf, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {accountingMethod, exporter, sageIntacctSetting} from './connectionSettings';
import {syncCommand} from './syncCommand';

const {APPROVAL_MANUAL} = CONST.SAGE_INTACCT.APPROVAL_MODE;
const {NONE, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {SAGE_INTACCT_EXPORT_DATE, SAGE_INTACCT_MAPPING_VALUE, SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE, SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE} = CONST;

/** Nobody is let in with it, so that this can be tried without ordering trouble. */
const WRONG_PASSWORD = 'wrong';

const mapping = oneOf(...Object.values(SAGE_INTACCT_MAPPING_VALUE));

function requireConnection({records}: Call, policyID: string) {
    const connection = records.policyToManage(policyID).connections?.intacct;
    if (!connection) {
        throw Refusal.notFound('connection', sageIntacct.name);
    }
    return connection;
}

const FIRST_SETTINGS: SageIntacctConfig = {
    autoSync: {enabled: true},
    export: {
        exportDate: SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE,
        reimbursable: SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT,
        nonReimbursable: SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE,
    },
    mappings: {departments: SAGE_INTACCT_MAPPING_VALUE.DEFAULT, locations: SAGE_INTACCT_MAPPING_VALUE.DEFAULT},
};

export const sageIntacctCommands = [
    syncCommand(READ_COMMANDS.SYNC_POLICY_TO_SAGE_INTACCT, sageIntacct),

    /** The password is used to sign in there, and never becomes part of the workspace. */
    command({
        name: WRITE_COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT,
        parameters: {policyID: id, companyID: text, userID: text, password: anyText},
        run: (call, {policyID, companyID, userID, password}) => {
            const {connections} = call.records.policyToManage(policyID);
            if (password === WRONG_PASSWORD) {
                call.troubles.order(sageIntacct.name, 'wrongPassword', 1);
            }
            const {export: exported, ...settings} = FIRST_SETTINGS;
            const email = call.accounts.get(call.records.accountID).login;
            // Whoever only signs in again keeps their settings.
            const first = connections?.intacct?.config ? {} : {...settings, export: {...exported, exporter: email}};
            connectSystem(call, call.records, policyID, sageIntacct, {config: {...first, credentials: {companyID, userID}}});
        },
    }),

    /** Another part of the company has other places. */
    command({
        name: WRITE_COMMANDS.UPDATE_SAGE_INTACCT_ENTITY,
        parameters: {policyID: id, entity: text},
        run: (call, {policyID, entity}) => {
            if (!requireConnection(call, policyID).data?.entities?.some((one) => one.id === entity)) {
                throw Refusal.notFound('entity', entity);
            }
            changeWorkspace(call.records, policyID, {connections: {intacct: {config: {entity}}}}, call.now);
            startSync(call, call.records, policyID, sageIntacct);
        },
    }),

    // Import
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_DEPARTMENT_MAPPING, {mapping}, (sent) => ({mappings: {departments: sent.mapping}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_CLASSES_MAPPING, {mapping}, (sent) => ({mappings: {classes: sent.mapping}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_LOCATIONS_MAPPING, {mapping}, (sent) => ({mappings: {locations: sent.mapping}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_CUSTOMERS_MAPPING, {mapping}, (sent) => ({mappings: {customers: sent.mapping}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_PROJECTS_MAPPING, {mapping}, (sent) => ({mappings: {projects: sent.mapping}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_SYNC_TAX_CONFIGURATION, {enabled: flag}, ({enabled: syncTax}) => ({tax: {syncTax}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_TAX_SOLUTION_ID, {taxSolutionID: text}, (sent) => ({tax: sent})),

    /** The tags and report fields of one that is no longer in the list go with it. */
    command({
        name: WRITE_COMMANDS.UPDATE_SAGE_INTACCT_USER_DIMENSION,
        parameters: {policyID: id, dimensions: asJSON(listOf(record({dimension: text, mapping: oneOf(REPORT_FIELD, TAG)})))},
        run: (call, {policyID, dimensions}) => {
            const {config} = requireConnection(call, policyID);
            const before = call.records.policy(policyID);
            const names = new Set(dimensions.map(({dimension}) => dimension));
            if (names.size < dimensions.length) {
                throw Refusal.notAllowed('Two dimensions have the same name.');
            }
            const gone = (config.mappings?.dimensions ?? []).filter(({dimension}) => !names.has(dimension));
            changeWorkspace(call.records, policyID, {connections: {intacct: {config: {mappings: {dimensions}}}}}, call.now);
            importCoding(call.records, policyID, {lists: Object.fromEntries(gone.map(({dimension}) => [dimension, {as: NONE, names: []}]))}, call.now);
            refreshCoding(call.records, policyID, sageIntacct.name, call.now, before);
        },
    }),

    // Export
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_EXPORTER, {email: exporter}, ({email}) => ({export: {exporter: email}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_EXPORT_DATE, {value: oneOf(...Object.values(SAGE_INTACCT_EXPORT_DATE))}, ({value}) => ({
        export: {exportDate: value},
    })),
    sageIntacctSetting(
        WRITE_COMMANDS.UPDATE_SAGE_INTACCT_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {value: oneOf(...Object.values(SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE))},
        ({value}) => ({export: {reimbursable: value}}),
    ),
    sageIntacctSetting(
        WRITE_COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {value: oneOf(...Object.values(SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE))},
        ({value}) => ({export: {nonReimbursable: value}}),
    ),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_ACCOUNT, {creditCardAccountID: text}, (sent) => ({
        export: {nonReimbursableAccount: sent.creditCardAccountID},
    })),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_REIMBURSABLE_EXPENSES_REPORT_EXPORT_DEFAULT_VENDOR, {vendorID: text}, ({vendorID}) => ({
        export: {reimbursableExpenseReportDefaultVendor: vendorID},
    })),
    sageIntacctSetting(
        WRITE_COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_CREDIT_CARD_CHARGE_EXPORT_DEFAULT_VENDOR,
        {vendorID: text},
        ({vendorID}) => ({export: {nonReimbursableCreditCardChargeDefaultVendor: vendorID}}),
    ),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_VENDOR, {vendorID: text}, ({vendorID}) => ({
        export: {nonReimbursableVendor: vendorID},
    })),

    // Advanced
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_AUTO_SYNC, {enabled: flag}, (autoSync) => ({autoSync})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_ACCOUNTING_METHOD, {accountingMethod}, (sent) => ({export: sent})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_IMPORT_EMPLOYEES, {enabled: flag}, ({enabled}) => ({importEmployees: enabled})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_APPROVAL_MODE, {value: oneOf(APPROVAL_MANUAL, '')}, ({value: approvalMode}) => ({approvalMode})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_SYNC_REIMBURSED_REPORTS, {enabled: flag}, ({enabled}) => ({sync: {syncReimbursedReports: enabled}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_SYNC_REIMBURSEMENT_ACCOUNT_ID, {vendorID: text}, ({vendorID}) => ({
        sync: {reimbursementAccountID: vendorID},
    })),
];
