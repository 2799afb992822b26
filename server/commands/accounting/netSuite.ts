import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {NetSuiteConfig} from '@/types';
import {connectSystem} from '../../outside/accountingSystem';
import {refreshCoding} from '../../outside/accountingSystems';
import {importCoding} from '../../outside/importCoding';
import {netSuite, readCustomFields} from '../../outside/netSuite';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {type Call, command} from '../command';
import {anyText, asJSON, flag, id, listOf, nullable, oneOf, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {accountingMethod, entityMap, exporter, netSuiteConnectionSetting, netSuiteSetting} from './connectionSettings';
import {syncCommand} from './syncCommand';

type SyncOptions = NonNullable<NetSuiteConfig['syncOptions']>;

const {NONE, NETSUITE_DEFAULT, REPORT_FIELD, TAG} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {EXPENSE_REPORT, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;

/** Nobody is let in with it, so that this can be tried without ordering trouble. */
const WRONG_SECRET = 'wrong';

const FIRST_SETTINGS: NetSuiteConfig = {
    exportDate: CONST.NETSUITE_EXPORT_DATE.LAST_EXPENSE,
    reimbursableExpensesExportDestination: EXPENSE_REPORT,
    nonreimbursableExpensesExportDestination: VENDOR_BILL,
    syncOptions: {enableNewCategories: true, mapping: {departments: NETSUITE_DEFAULT, classes: NETSUITE_DEFAULT, locations: NETSUITE_DEFAULT}},
};

const destination = oneOf(...Object.values(CONST.NETSUITE_EXPORT_DESTINATION));
const formType = oneOf(...Object.values(CONST.NETSUITE_MAP_EXPORT_DESTINATION));
const mapping = {mapping: entityMap};
const account = {bankAccountID: text};
const enabled = {enabled: flag};
const customMapping = oneOf(TAG, REPORT_FIELD);

/** The whole list as it is from now on. The tags and report fields of what is no longer in it go too. */
function saveCustomFields(call: Call, policyID: string, change: Pick<SyncOptions, 'customLists' | 'customSegments'>): void {
    const policy = call.records.policyToManage(policyID);
    const connection = policy.connections?.netsuite;
    if (!connection) {
        throw Refusal.notFound('connection', netSuite.name);
    }
    const before = connection.options.config.syncOptions ?? {};
    const known = readCustomFields({...before, ...change});
    const gone = Object.keys(readCustomFields(before)).filter((name) => !Object.hasOwn(known, name));
    changeWorkspace(call.records, policyID, {connections: {netsuite: {options: {config: {syncOptions: change}}}}}, call.now);
    importCoding(call.records, policyID, {lists: Object.fromEntries(gone.map((name) => [name, {as: NONE, names: []}]))}, call.now);
    refreshCoding(call.records, policyID, netSuite.name, call.now, policy);
}

export const netSuiteCommands = [
    syncCommand(READ_COMMANDS.SYNC_POLICY_TO_NETSUITE, netSuite),

    /** The token is used to get in there, and never becomes part of the workspace. */
    command({
        name: WRITE_COMMANDS.CONNECT_POLICY_TO_NETSUITE,
        parameters: {policyID: id, netSuiteAccountID: text, netSuiteTokenID: text, netSuiteTokenSecret: text},
        run: (call, {policyID, netSuiteAccountID, netSuiteTokenSecret}) => {
            const {connections} = call.records.policyToManage(policyID);
            if (netSuiteTokenSecret === WRONG_SECRET) {
                call.troubles.order(netSuite.name, 'wrongPassword', 1);
            }
            const email = call.accounts.get(call.records.accountID).login;
            // Whoever only gives a new token keeps their settings.
            const first = connections?.netsuite ? {} : {config: {autoSync: {enabled: true}}, options: {config: {...FIRST_SETTINGS, exporter: email}}};
            connectSystem(call, call.records, policyID, netSuite, {...first, accountID: netSuiteAccountID});
        },
    }),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_SUBSIDIARY, {subsidiary: text, subsidiaryID: id}, (sent) => sent),

    // Import
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_ENABLE_NEW_CATEGORIES, enabled, (sent) => ({syncOptions: {enableNewCategories: sent.enabled}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_SYNC_TAX_CONFIGURATION, enabled, (sent) => ({syncOptions: {syncTax: sent.enabled}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_CROSS_SUBSIDIARY_CUSTOMER_CONFIGURATION, enabled, (sent) => ({
        syncOptions: {crossSubsidiaryCustomers: sent.enabled},
    })),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_DEPARTMENTS_MAPPING, mapping, (sent) => ({syncOptions: {mapping: {departments: sent.mapping}}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_CLASSES_MAPPING, mapping, (sent) => ({syncOptions: {mapping: {classes: sent.mapping}}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_LOCATIONS_MAPPING, mapping, (sent) => ({syncOptions: {mapping: {locations: sent.mapping}}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOMERS_MAPPING, mapping, (sent) => ({syncOptions: {mapping: {customers: sent.mapping}}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_JOBS_MAPPING, mapping, (sent) => ({syncOptions: {mapping: {jobs: sent.mapping}}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOMERS_JOBS_MAPPING, {customersMapping: entityMap, jobsMapping: entityMap}, (sent) => ({
        syncOptions: {mapping: {customers: sent.customersMapping, jobs: sent.jobsMapping}},
    })),
    command({
        name: WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_LISTS,
        parameters: {
            policyID: id,
            customLists: asJSON(listOf(record({listName: text, internalID: text, transactionFieldID: text, mapping: customMapping}))),
        },
        run: (call, {policyID, customLists}) => saveCustomFields(call, policyID, {customLists}),
    }),
    command({
        name: WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_SEGMENTS,
        parameters: {policyID: id, customSegments: asJSON(listOf(record({segmentName: text, internalID: text, scriptID: text, mapping: customMapping})))},
        run: (call, {policyID, customSegments}) => saveCustomFields(call, policyID, {customSegments}),
    }),

    // Export
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_EXPORTER, {email: exporter}, (sent) => ({exporter: sent.email})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_EXPORT_DATE, {value: oneOf(...Object.values(CONST.NETSUITE_EXPORT_DATE))}, (sent) => ({
        exportDate: sent.value,
    })),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION, {value: destination}, (sent) => ({
        reimbursableExpensesExportDestination: sent.value,
    })),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_NONREIMBURSABLE_EXPENSES_EXPORT_DESTINATION, {value: destination}, (sent) => ({
        nonreimbursableExpensesExportDestination: sent.value,
    })),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_DEFAULT_VENDOR, {vendorID: text}, (sent) => ({defaultVendor: sent.vendorID})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_REIMBURSABLE_PAYABLE_ACCOUNT, account, (sent) => ({reimbursablePayableAccount: sent.bankAccountID})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_NON_REIMBURSABLE_PAYABLE_ACCOUNT, account, (sent) => ({payableAcct: sent.bankAccountID})),
    netSuiteSetting(
        WRITE_COMMANDS.UPDATE_NETSUITE_JOURNAL_POSTING_PREFERENCE,
        {value: oneOf(...Object.values(CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE))},
        (sent) => ({journalPostingPreference: sent.value}),
    ),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_RECEIVABLE_ACCOUNT, account, (sent) => ({receivableAccount: sent.bankAccountID})),
    netSuiteSetting(
        WRITE_COMMANDS.UPDATE_NETSUITE_INVOICE_ITEM_PREFERENCE,
        {value: oneOf(...Object.values(CONST.NETSUITE_INVOICE_ITEM_PREFERENCE))},
        (sent) => ({invoiceItemPreference: sent.value}),
    ),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_INVOICE_ITEM, {itemID: nullable(text)}, (sent) => ({invoiceItem: sent.itemID})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_TAX_POSTING_ACCOUNT, account, (sent) => ({taxPostingAccount: sent.bankAccountID})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_PROVINCIAL_TAX_POSTING_ACCOUNT, account, (sent) => ({provincialTaxPostingAccount: sent.bankAccountID})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_ALLOW_FOREIGN_CURRENCY, enabled, (sent) => ({allowForeignCurrency: sent.enabled})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_EXPORT_TO_NEXT_OPEN_PERIOD, enabled, (sent) => ({exportToNextOpenPeriod: sent.enabled})),

    // Advanced
    netSuiteConnectionSetting(WRITE_COMMANDS.UPDATE_NETSUITE_AUTO_SYNC, enabled, (sent) => ({autoSync: sent})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_ACCOUNTING_METHOD, {accountingMethod}, (sent) => sent),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_SYNC_REIMBURSED_REPORTS, enabled, (sent) => ({syncOptions: {syncReimbursedReports: sent.enabled}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_REIMBURSEMENT_ACCOUNT_ID, account, (sent) => ({reimbursementAccountID: sent.bankAccountID})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_COLLECTION_ACCOUNT, account, (sent) => ({collectionAccount: sent.bankAccountID})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_SYNC_PEOPLE, enabled, (sent) => ({syncOptions: {syncPeople: sent.enabled}})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_AUTO_CREATE_ENTITIES, enabled, (sent) => ({autoCreateEntities: sent.enabled})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_EXPORT_REPORTS_TO, {value: oneOf(...Object.values(CONST.NETSUITE_REPORTS_APPROVAL_LEVEL))}, (sent) => ({
        syncOptions: {exportReportsTo: sent.value},
    })),
    netSuiteSetting(
        WRITE_COMMANDS.UPDATE_NETSUITE_EXPORT_VENDOR_BILLS_TO,
        {value: oneOf(...Object.values(CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL))},
        (sent) => ({syncOptions: {exportVendorBillsTo: sent.value}}),
    ),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_EXPORT_JOURNALS_TO, {value: oneOf(...Object.values(CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL))}, (sent) => ({
        syncOptions: {exportJournalsTo: sent.value},
    })),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_APPROVAL_ACCOUNT, account, (sent) => ({approvalAccount: sent.bankAccountID})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_ENABLED, enabled, (sent) => ({customFormIDOptions: sent})),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_REIMBURSABLE, {formType, formID: anyText}, (sent) => ({
        customFormIDOptions: {reimbursable: {[sent.formType]: sent.formID}},
    })),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_NON_REIMBURSABLE, {formType, formID: anyText}, (sent) => ({
        customFormIDOptions: {nonReimbursable: {[sent.formType]: sent.formID}},
    })),
];
