/*
 * Gathers the commands for a workspace's Xero connection into one list. Most pair a parameter
 * parser with a callback that turns the parsed values into a piece of the Xero config, and leave
 * the rest to xeroSetting. The choice of an organisation is written out in full, since it has to
 * check the choice against the known organisations and start a new sync afterwards.
 */
import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {startSync} from '../../outside/accountingSystem';
import {chooseOrganization, xero} from '../../outside/xero';
import {changeWorkspace} from '../../records/workspaces/workspaceRules';
import {command} from '../command';
import {asJSON, flag, id, mapOf, nullable, oneOf, record, text} from '../parameters';
import {Refusal} from '../Refusal';
import {accountingMethod, exporter, xeroSetting} from './connectionSettings';
import {syncCommand} from './syncCommand';

const {DRAFT, AWAITING_APPROVAL, AWAITING_PAYMENT} = CONST.XERO_BILL_STATUS;

/**
 * A category may be null as well as one of the options. The text {"trackingCategory_1": "TAG"} is
 * parsed into key and value pairs, which Object.fromEntries turns back into a plain object for
 * mappings.
 */
const trackingCategories = mapOf(nullable(oneOf(...Object.values(CONST.XERO_CONFIG.TRACKING_CATEGORY_OPTIONS))));
/**
 * Purchase and sales each take one of these three statuses or null, independently of each other.
 */
const billStatus = nullable(oneOf(DRAFT, AWAITING_APPROVAL, AWAITING_PAYMENT));
/**
 * The switch arrives as JSON text, so "true" has to be parsed before it counts as a flag.
 */
const isOn = asJSON(flag);

export const xeroCommands = [
    syncCommand(READ_COMMANDS.SYNC_POLICY_TO_XERO, xero),

    /** Another organisation has other accounts and tracking categories. */
    command({
        name: WRITE_COMMANDS.UPDATE_XERO_TENANT_ID,
        parameters: {policyID: id, settingValue: asJSON(text)},
        run: (call, {policyID, settingValue: tenantID}) => {
            // Without a Xero connection both values are undefined, and the check below answers
            // that the organisation is not found.
            const {config, data} = call.records.policyToManage(policyID).connections?.xero ?? {};
            if (!data?.tenants?.some((tenant) => tenant.id === tenantID)) {
                throw Refusal.notFound('organisation', tenantID);
            }
            // The choice is stored before the sync starts, so that the records already name the
            // new organisation when startSync gets them. In the other order the sync could begin
            // with the old one.
            changeWorkspace(call.records, policyID, {connections: {xero: {config: chooseOrganization(config, tenantID)}}}, call.now);
            startSync(call, call.records, policyID, xero);
        },
    }),

    // Import
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_ENABLE_NEW_CATEGORIES, {settingValue: isOn}, (sent) => ({enableNewCategories: sent.settingValue})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_IMPORT_CUSTOMERS, {settingValue: isOn}, (sent) => ({importCustomers: sent.settingValue})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_IMPORT_TAX_RATES, {settingValue: isOn}, (sent) => ({importTaxRates: sent.settingValue})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_IMPORT_TRACKING_CATEGORIES, {settingValue: isOn}, (sent) => ({importTrackingCategories: sent.settingValue})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_MAPPING, {settingValue: trackingCategories}, ({settingValue}) => ({mappings: Object.fromEntries(settingValue)})),

    // Export
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_EXPORT_EXPORTER, {settingValue: exporter}, ({settingValue}) => ({export: {exporter: settingValue}})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_EXPORT_BILL_DATE, {settingValue: oneOf(...Object.values(CONST.XERO_EXPORT_DATE))}, (sent) => ({
        export: {billDate: sent.settingValue},
    })),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_EXPORT_BILL_STATUS, {settingValue: record({purchase: billStatus, sales: billStatus})}, (sent) => ({
        export: {billStatus: sent.settingValue},
    })),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_EXPORT_NON_REIMBURSABLE_ACCOUNT, {settingValue: text}, (sent) => ({
        export: {nonReimbursableAccount: sent.settingValue},
    })),

    // Advanced
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_AUTO_SYNC, {settingValue: record({enabled: flag})}, (sent) => ({autoSync: sent.settingValue})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_ACCOUNTING_METHOD, {accountingMethod}, (sent) => ({export: sent})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_SYNC_SYNC_REIMBURSED_REPORTS, {settingValue: isOn}, (sent) => ({sync: {syncReimbursedReports: sent.settingValue}})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_SYNC_REIMBURSEMENT_ACCOUNT_ID, {settingValue: text}, (sent) => ({
        sync: {reimbursementAccountID: sent.settingValue},
    })),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_SYNC_INVOICE_COLLECTIONS_ACCOUNT_ID, {settingValue: text}, (sent) => ({
        sync: {invoiceCollectionsAccountID: sent.settingValue},
    })),
];
