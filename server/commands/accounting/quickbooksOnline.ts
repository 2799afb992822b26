import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {quickbooksOnline} from '../../outside/quickbooksOnline';
import {anyText, asJSON, flag, nullable, oneOf, optional, record, text} from '../parameters';
import {accountingEntry, accountingMethod, entityMap, exporter, quickbooksOnlineSetting} from './connectionSettings';
import {syncCommand} from './syncCommand';

const exportDate = oneOf(...Object.values(CONST.QUICKBOOKS_EXPORT_DATE));
const account = asJSON(nullable(accountingEntry));
const mapping = asJSON(entityMap);
const accountID = asJSON(anyText);

/** Two destinations, each with its account. One without an account leaves none of the destination before. */
const destinations = record({
    reimbursableExpensesExportDestination: optional(oneOf(...Object.values(CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE))),
    reimbursableExpensesAccount: nullable(accountingEntry),
    nonReimbursableExpensesExportDestination: optional(oneOf(...Object.values(CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE))),
    nonReimbursableExpensesAccount: nullable(accountingEntry),
    nonReimbursableBillDefaultVendor: nullable(text),
});

export const quickbooksOnlineCommands = [
    syncCommand(READ_COMMANDS.SYNC_POLICY_TO_QUICKBOOKS_ONLINE, quickbooksOnline),

    // Import
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_ENABLE_NEW_CATEGORIES, {settingValue: asJSON(flag)}, (sent) => ({
        enableNewCategories: sent.settingValue,
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_CLASSES, {settingValue: mapping}, (sent) => ({syncClasses: sent.settingValue})),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_CUSTOMERS, {settingValue: mapping}, (sent) => ({syncCustomers: sent.settingValue})),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_LOCATIONS, {settingValue: mapping}, (sent) => ({syncLocations: sent.settingValue})),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_TAX, {settingValue: asJSON(flag)}, (sent) => ({syncTax: sent.settingValue})),

    // Export
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_EXPORT, {settingValue: exporter}, (sent) => ({export: {exporter: sent.settingValue}})),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_EXPORT_DATE, {settingValue: asJSON(exportDate)}, (sent) => ({
        exportDate: sent.settingValue,
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_MANY_POLICY_CONNECTION_CONFIGS, {configUpdate: asJSON(destinations)}, ({configUpdate}) => {
        const {reimbursableExpensesExportDestination, reimbursableExpensesAccount, ...cards} = configUpdate;
        return {
            ...(reimbursableExpensesExportDestination && {reimbursableExpensesExportDestination, reimbursableExpensesAccount}),
            ...(cards.nonReimbursableExpensesExportDestination && cards),
        };
    }),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT, {settingValue: account}, (sent) => ({
        reimbursableExpensesAccount: sent.settingValue,
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_EXPENSES_ACCOUNT, {settingValue: account}, (sent) => ({
        nonReimbursableExpensesAccount: sent.settingValue,
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_NON_REIMBURSABLE_BILL_DEFAULT_VENDOR, {settingValue: asJSON(text)}, (sent) => ({
        nonReimbursableBillDefaultVendor: sent.settingValue,
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_RECEIVABLE_ACCOUNT, {settingValue: account}, (sent) => ({
        receivableAccount: sent.settingValue,
    })),

    // Advanced
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC, {settingValue: asJSON(flag)}, ({settingValue: enabled}) => ({
        autoSync: {enabled},
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_ACCOUNTING_METHOD, {accountingMethod}, (sent) => sent),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_PEOPLE, {settingValue: asJSON(flag)}, (sent) => ({syncPeople: sent.settingValue})),
    quickbooksOnlineSetting(
        WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_CREATE_VENDOR,
        {autoCreateVendor: asJSON(flag), nonReimbursableBillDefaultVendor: asJSON(nullable(text))},
        (sent) => sent,
    ),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_REIMBURSEMENT_ACCOUNT_ID, {settingValue: accountID}, (sent) => ({
        reimbursementAccountID: sent.settingValue,
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_COLLECTION_ACCOUNT_ID, {settingValue: accountID}, (sent) => ({
        collectionAccountID: sent.settingValue,
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_REIMBURSED_REPORTS, {settingValue: accountID}, (sent) => ({
        reimbursementAccountID: sent.settingValue,
        collectionAccountID: sent.settingValue,
    })),
];
