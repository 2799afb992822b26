import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {asJSON, flag, nullable, oneOf, text} from '../parameters';
import {quickbooksDesktopSetting} from './connectionSettings';

export const quickbooksDesktopCommands = [
    quickbooksDesktopSetting(WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_MARK_CHECKS_TO_BE_PRINTED, {settingValue: asJSON(flag)}, ({settingValue}) => ({
        markChecksToBePrinted: settingValue,
    })),
    quickbooksDesktopSetting(
        WRITE_COMMANDS.UPDATE_QUICKBOOKS_DESKTOP_REIMBURSABLE_EXPENSES_EXPORT_DESTINATION,
        {
            reimbursableExpensesExportDestination: oneOf(...Object.values(CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE)),
            reimbursableExpensesAccount: nullable(text),
        },
        (sent) => ({export: {reimbursable: sent.reimbursableExpensesExportDestination, reimbursableAccount: sent.reimbursableExpensesAccount}}),
    ),
];
