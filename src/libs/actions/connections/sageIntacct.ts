/*
 * Sends changes to a workspace's Sage Intacct settings, each with the updates for the part of the
 * stored config that holds the setting. Small helpers fix that part, buildFieldUpdates turns the
 * changed field into updates, and write takes both command and updates. Settings that differ just
 * in their command share one function through a lookup table or a factory. Two cases go another
 * way: connecting uses the updates of a sync, and the tax solution spells out its own lists
 * because a refusal clears it.
 */
import {WRITE_COMMANDS, type WriteCommandsWith} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {inAccounting} from '@/libs/actions/settings/accountingPlaces';
import {buildFieldUpdates} from '@/libs/actions/settings/buildFieldUpdates';
import {inWorkspace} from '@/libs/actions/settings/workspacePlaces';
import {write} from '@/libs/network/API';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {SageIntacctConfig, ValueOf} from '@/types';
import type {SageIntacctCredentialsForm} from '@/types/form';
import {buildSyncUpdates} from './connection';

const COMMANDS = WRITE_COMMANDS;
const SETTING = CONST.SAGE_INTACCT_CONFIG;
const {MAPPINGS} = SETTING;
const {APPROVAL_MANUAL} = CONST.SAGE_INTACCT.APPROVAL_MODE;
const {DEFAULT, TAG} = CONST.SAGE_INTACCT_MAPPING_VALUE;

/**
 * Taken from the constant, so a mapping name added there also needs an entry in MAPPING_COMMANDS;
 * the lookup in updateSageIntacctMappingValue won't type-check without one.
 */
export type SageIntacctMappingName = ValueOf<typeof MAPPINGS>;
export type SageIntacctMappingValue = ValueOf<typeof CONST.SAGE_INTACCT_MAPPING_VALUE>;

type ExportSettings = NonNullable<SageIntacctConfig['export']>;

/**
 * Like the four helpers after it, this gives back a function that takes changed fields and their
 * marks and builds the updates for one part of the config. Where a setting lives is thus decided
 * by the helper its setter picks: the same field name under another helper would be another
 * setting.
 */
const inConfig = (policyID: string) => inAccounting(policyID, 'intacct');
const inExport = (policyID: string) => inAccounting(policyID, 'intacct', 'export');
const inMappings = (policyID: string) => inAccounting(policyID, 'intacct', 'mappings');
const inSync = (policyID: string) => inAccounting(policyID, 'intacct', 'sync');
const inTax = (policyID: string) => inAccounting(policyID, 'intacct', 'tax');

// Connecting

/** What was typed is passed on, and kept by nobody here. */
export function connectToSageIntacct(policyID: string, {companyID, userID, password}: SageIntacctCredentialsForm): void {
    const {NAME, SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;
    // The credentials go into the parameters alone. The updates are built from the policy ID, the
    // connection's name and its first sync stage, so nothing typed reaches the stored data through
    // them.
    write(
        COMMANDS.CONNECT_POLICY_TO_SAGE_INTACCT,
        {policyID, companyID, userID, password},
        buildSyncUpdates(policyID, NAME.SAGE_INTACCT, SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION),
    );
}

/** Chooses the part of the company whose books the workspace works with. */
export function updateSageIntacctEntity(policyID: string, entity: string): void {
    write(COMMANDS.UPDATE_SAGE_INTACCT_ENTITY, {policyID, entity}, buildFieldUpdates(inConfig(policyID), {entity}));
}

// Import

const MAPPING_COMMANDS = {
    [MAPPINGS.DEPARTMENTS]: COMMANDS.UPDATE_SAGE_INTACCT_DEPARTMENT_MAPPING,
    [MAPPINGS.CLASSES]: COMMANDS.UPDATE_SAGE_INTACCT_CLASSES_MAPPING,
    [MAPPINGS.LOCATIONS]: COMMANDS.UPDATE_SAGE_INTACCT_LOCATIONS_MAPPING,
    [MAPPINGS.CUSTOMERS]: COMMANDS.UPDATE_SAGE_INTACCT_CUSTOMERS_MAPPING,
    [MAPPINGS.PROJECTS]: COMMANDS.UPDATE_SAGE_INTACCT_PROJECTS_MAPPING,
} as const;

export function updateSageIntacctMappingValue(policyID: string, name: SageIntacctMappingName, mapping: SageIntacctMappingValue): void {
    // The command tells which mapping is meant, as the parameter is called mapping for all of
    // them. Setting departments to TAG sends {mapping: 'TAG'} with the department command and
    // changes mappings.departments alone.
    write(MAPPING_COMMANDS[name], {policyID, mapping}, buildFieldUpdates(inMappings(policyID), {[name]: mapping}));
}

/** An employee has defaults on expense reports only. Where reports go as something else, each expense names its own. */
export function changeMappingsValueFromDefaultToTag(policyID: string, mappings: SageIntacctConfig['mappings']): void {
    // Customers and projects are left as they are. With departments DEFAULT, classes TAG and
    // locations DEFAULT, two commands go out, departments before locations. Without any mappings
    // nothing matches and nothing is sent.
    for (const name of [MAPPINGS.DEPARTMENTS, MAPPINGS.CLASSES, MAPPINGS.LOCATIONS]) {
        if (mappings?.[name] === DEFAULT) {
            updateSageIntacctMappingValue(policyID, name, TAG);
        }
    }
}

export function updateSageIntacctSyncTaxConfiguration(policyID: string, enabled: boolean): void {
    if (policyID) {
        // The changed field is syncTax, but its marks stand under the tax setting as a whole. The
        // tax solution puts its pending mark there too, so whoever shows that mark has one key to
        // look at.
        const updates = buildFieldUpdates(inTax(policyID), {syncTax: enabled}, {marks: [SETTING.TAX]});
        write(COMMANDS.UPDATE_SAGE_INTACCT_SYNC_TAX_CONFIGURATION, {policyID, enabled}, updates);
    }
}

/** After a refusal none is chosen. */
export function UpdateSageIntacctTaxSolutionID(policyID: string, taxSolutionID: string): void {
    if (!policyID) {
        return;
    }
    const {TAX, TAX_SOLUTION_ID} = SETTING;
    const place = inTax(policyID);
    // Null clears a mark. This clears both, and the lists below override one at a time: the
    // optimistic one sets the pending mark while an earlier error goes, the failure one sets a new
    // error while the pending mark goes.
    const settled = {pendingFields: {[TAX]: null}, errorFields: {[TAX_SOLUTION_ID]: null}};
    // The pending mark and the error stand under different keys, the tax setting and the solution
    // ID. If VAT was chosen and the server refuses GST, the stored ID ends as null, not as VAT.
    write(
        COMMANDS.UPDATE_SAGE_INTACCT_TAX_SOLUTION_ID,
        {policyID, taxSolutionID},
        {
            optimisticData: place({taxSolutionID}, {...settled, pendingFields: {[TAX]: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}}),
            successData: place({taxSolutionID}, settled),
            failureData: place(
                {taxSolutionID: null},
                {...settled, errorFields: {[TAX_SOLUTION_ID]: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}},
            ),
        },
    );
}

// Export

/** The workspace itself names the exporter too. */
export function updateSageIntacctExporter(policyID: string, exporter: string): void {
    const updates = buildFieldUpdates(inExport(policyID), {exporter}, {alsoShownBy: inWorkspace(policyID)({exporter})});
    // The command knows the exporter as email, the config as exporter. The updates also carry the
    // workspace's own copy, so both follow the one answer.
    write(COMMANDS.UPDATE_SAGE_INTACCT_EXPORTER, {policyID, email: exporter}, updates);
}

/**
 * Keeps exportValue to commands whose parameters are a policy ID and a plain value.
 */
type ValueCommand = WriteCommandsWith<'UpdateSageIntacct', {policyID: string; value: string}>;

/**
 * The first call fixes command and field, the second is the setter itself. It runs while the
 * module loads, so it has to stay above the constants built with it. Setting the export date to
 * SUBMITTED sends that as value and changes the field in the export part.
 */
const exportValue = (command: ValueCommand, setting: keyof ExportSettings) => (policyID: string, value: string) => {
    write(command, {policyID, value}, buildFieldUpdates(inExport(policyID), {[setting]: value}));
};

export const updateSageIntacctExportDate = exportValue(COMMANDS.UPDATE_SAGE_INTACCT_EXPORT_DATE, SETTING.EXPORT_DATE);
export const updateSageIntacctReimbursableExpensesExportDestination = exportValue(
    COMMANDS.UPDATE_SAGE_INTACCT_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
    SETTING.REIMBURSABLE,
);
export const updateSageIntacctNonreimbursableExpensesExportDestination = exportValue(
    COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
    SETTING.NON_REIMBURSABLE,
);

export function updateSageIntacctNonreimbursableExpensesExportAccount(policyID: string, creditCardAccountID: string): void {
    // The ID is sent as creditCardAccountID but stored under the name of the non-reimbursable
    // account setting.
    const updates = buildFieldUpdates(inExport(policyID), {[SETTING.NON_REIMBURSABLE_ACCOUNT]: creditCardAccountID});
    write(COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_ACCOUNT, {policyID, creditCardAccountID}, updates);
}

/** Each kind of export has a default vendor of its own. */
const VENDOR_COMMANDS = {
    [SETTING.REIMBURSABLE_VENDOR]: COMMANDS.UPDATE_SAGE_INTACCT_REIMBURSABLE_EXPENSES_REPORT_EXPORT_DEFAULT_VENDOR,
    [SETTING.NON_REIMBURSABLE_CREDIT_CARD_VENDOR]: COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_CREDIT_CARD_CHARGE_EXPORT_DEFAULT_VENDOR,
    [SETTING.NON_REIMBURSABLE_VENDOR]: COMMANDS.UPDATE_SAGE_INTACCT_NON_REIMBURSABLE_EXPENSES_EXPORT_VENDOR,
} as const;

export function updateSageIntacctDefaultVendor(policyID: string, setting: keyof typeof VENDOR_COMMANDS, vendorID: string): void {
    // The setting's name serves twice, to find the command and as the field in the export part.
    // Keys of VENDOR_COMMANDS must therefore stay names of stored fields.
    write(VENDOR_COMMANDS[setting], {policyID, vendorID}, buildFieldUpdates(inExport(policyID), {[setting]: vendorID}));
}

// Advanced

export function updateSageIntacctAutoSync(policyID: string, enabled: boolean): void {
    if (policyID) {
        // Auto-sync is a record of its own inside the config, so the changed field is enabled
        // within it, not a field of the config itself.
        write(COMMANDS.UPDATE_SAGE_INTACCT_AUTO_SYNC, {policyID, enabled}, buildFieldUpdates(inAccounting(policyID, 'intacct', 'autoSync'), {enabled}));
    }
}

export function updateSageIntacctAccountingMethod(policyID: string, accountingMethod: string): void {
    if (policyID) {
        // Stored with the export settings, although it is grouped here with the advanced ones.
        write(COMMANDS.UPDATE_SAGE_INTACCT_ACCOUNTING_METHOD, {policyID, accountingMethod}, buildFieldUpdates(inExport(policyID), {accountingMethod}));
    }
}

export function updateSageIntacctImportEmployees(policyID: string, enabled: boolean): void {
    if (policyID) {
        write(COMMANDS.UPDATE_SAGE_INTACCT_IMPORT_EMPLOYEES, {policyID, enabled}, buildFieldUpdates(inConfig(policyID), {importEmployees: enabled}));
    }
}

/** Whether reports go to the employee's manager, as Sage Intacct knows them. */
export function updateSageIntacctApprovalMode(policyID: string, enabled: boolean): void {
    if (policyID) {
        // Switched off is an empty string, both sent and stored, so the parameter is a string in
        // either case.
        const value = enabled ? APPROVAL_MANUAL : '';
        write(COMMANDS.UPDATE_SAGE_INTACCT_APPROVAL_MODE, {policyID, value}, buildFieldUpdates(inConfig(policyID), {approvalMode: value}));
    }
}

export function updateSageIntacctSyncReimbursedReports(policyID: string, enabled: boolean): void {
    if (policyID) {
        // Names this switch alone; the reimbursement account beside it in the sync part isn't part
        // of the change.
        const updates = buildFieldUpdates(inSync(policyID), {syncReimbursedReports: enabled});
        write(COMMANDS.UPDATE_SAGE_INTACCT_SYNC_REIMBURSED_REPORTS, {policyID, enabled}, updates);
    }
}

/** The account from which the system records payments. The command calls it a vendor. */
export function updateSageIntacctSyncReimbursementAccountID(policyID: string, accountID: string): void {
    // An empty account ID is dropped like a missing policy ID, so this can't be used to clear the
    // account.
    if (policyID && accountID) {
        const updates = buildFieldUpdates(inSync(policyID), {reimbursementAccountID: accountID});
        write(COMMANDS.UPDATE_SAGE_INTACCT_SYNC_REIMBURSEMENT_ACCOUNT_ID, {policyID, vendorID: accountID}, updates);
    }
}
