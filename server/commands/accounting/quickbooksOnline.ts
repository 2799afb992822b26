import {WRITE_COMMANDS} from '@/COMMANDS';
import {asJSON, flag, nullable, text} from '../parameters';
import {accountingEntry, entityMap, exporter, quickbooksOnlineSetting} from './connectionSettings';

export const quickbooksOnlineCommands = [
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_SYNC_CLASSES, {settingValue: asJSON(entityMap)}, ({settingValue: syncClasses}) => ({
        syncClasses,
    })),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_SYNC, {settingValue: asJSON(flag)}, ({settingValue: enabled}) => ({
        autoSync: {enabled},
    })),
    quickbooksOnlineSetting(
        WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_REIMBURSABLE_EXPENSES_ACCOUNT,
        {settingValue: asJSON(nullable(accountingEntry))},
        ({settingValue: reimbursableExpensesAccount}) => ({reimbursableExpensesAccount}),
    ),
    quickbooksOnlineSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_EXPORT, {settingValue: exporter}, ({settingValue}) => ({
        export: {exporter: settingValue},
    })),
    quickbooksOnlineSetting(
        WRITE_COMMANDS.UPDATE_QUICKBOOKS_ONLINE_AUTO_CREATE_VENDOR,
        {autoCreateVendor: asJSON(flag), nonReimbursableBillDefaultVendor: asJSON(nullable(text))},
        (sent) => sent,
    ),
];
