import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getSetUpAddress, quickbooksDesktop} from '../../outside/quickbooksDesktop';
import {command} from '../command';
import {asJSON, flag, id, nullable, oneOf, text} from '../parameters';
import {accountingMethod, entityMap, exporter, quickbooksDesktopSetting} from './connectionSettings';
import {syncCommand} from './syncCommand';

const exportDate = oneOf(...Object.values(CONST.QUICKBOOKS_EXPORT_DATE));
const isOn = asJSON(flag);

export const quickbooksDesktopCommands = [
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_POLICY_TO_QUICKBOOKS_DESKTOP,
        parameters: {policyID: id},
        run: (call, {policyID}) => ({setupUrl: getSetUpAddress(call, call.records.policyToManage(policyID).id, call.accountID)}),
    }),
    syncCommand(READ_COMMANDS.SYNC_POLICY_TO_QUICKBOOKS_DESKTOP, quickbooksDesktop),

    // Import
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_ENABLE_NEW_CATEGORIES, {settingValue: isOn}, (sent) => ({
        enableNewCategories: sent.settingValue,
    })),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_SYNC_CLASSES, {settingValue: entityMap}, (sent) => ({
        mappings: {classes: sent.settingValue},
    })),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_SYNC_CUSTOMERS, {settingValue: entityMap}, (sent) => ({
        mappings: {customers: sent.settingValue},
    })),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_SYNC_ITEMS, {settingValue: isOn}, (sent) => ({importItems: sent.settingValue})),

    // Export
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_EXPORT, {settingValue: exporter}, (sent) => ({export: {exporter: sent.settingValue}})),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_EXPORT_DATE, {settingValue: exportDate}, (sent) => ({
        export: {exportDate: sent.settingValue},
    })),
    quickbooksDesktopSetting(
        WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {
            reimbursableExpensesExportDestination: oneOf(...Object.values(CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE)),
            reimbursableExpensesAccount: nullable(text),
        },
        (sent) => ({export: {reimbursable: sent.reimbursableExpensesExportDestination, reimbursableAccount: sent.reimbursableExpensesAccount}}),
    ),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_ACCOUNT, {settingValue: text}, (sent) => ({
        export: {reimbursableAccount: sent.settingValue},
    })),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_MARK_CHECKS_TO_BE_PRINTED, {settingValue: isOn}, (sent) => ({
        markChecksToBePrinted: sent.settingValue,
    })),
    quickbooksDesktopSetting(
        WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {
            nonReimbursableExpensesExportDestination: oneOf(...Object.values(CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE)),
            nonReimbursableExpensesAccount: nullable(text),
            nonReimbursableBillDefaultVendor: nullable(text),
        },
        (sent) => ({
            export: {
                nonReimbursable: sent.nonReimbursableExpensesExportDestination,
                nonReimbursableAccount: sent.nonReimbursableExpensesAccount,
                nonReimbursableBillDefaultVendor: sent.nonReimbursableBillDefaultVendor,
            },
        }),
    ),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPENSES_ACCOUNT, {settingValue: text}, (sent) => ({
        export: {nonReimbursableAccount: sent.settingValue},
    })),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_BILL_DEFAULT_VENDOR, {settingValue: text}, (sent) => ({
        export: {nonReimbursableBillDefaultVendor: sent.settingValue},
    })),

    // Advanced
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_AUTO_SYNC, {settingValue: isOn}, ({settingValue: enabled}) => ({autoSync: {enabled}})),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_ACCOUNTING_METHOD, {accountingMethod}, (sent) => ({export: sent})),
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_AUTO_CREATE_VENDOR, {settingValue: isOn}, (sent) => ({
        shouldAutoCreateVendor: sent.settingValue,
    })),
];
