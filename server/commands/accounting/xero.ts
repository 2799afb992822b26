import {READ_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {xero} from '../../outside/xero';
import {asJSON, flag, mapOf, nullable, oneOf} from '../parameters';
import {accountingMethod, exporter, xeroSetting} from './connectionSettings';
import {syncCommand} from './syncCommand';

const trackingCategories = mapOf(nullable(oneOf(...Object.values(CONST.XERO_CONFIG.TRACKING_CATEGORY_OPTIONS))));

export const xeroCommands = [
    syncCommand(READ_COMMANDS.SYNC_POLICY_TO_XERO, xero),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_IMPORT_CUSTOMERS, {settingValue: asJSON(flag)}, ({settingValue: importCustomers}) => ({importCustomers})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_MAPPING, {settingValue: trackingCategories}, ({settingValue}) => ({mappings: Object.fromEntries(settingValue)})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_EXPORT_EXPORTER, {settingValue: exporter}, ({settingValue}) => ({export: {exporter: settingValue}})),
    xeroSetting(WRITE_COMMANDS.UPDATE_XERO_ACCOUNTING_METHOD, {accountingMethod}, (sent) => ({export: sent})),
];
