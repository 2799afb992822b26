import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {flag, oneOf} from '../parameters';
import {exporter, sageIntacctSetting} from './connectionSettings';

const {APPROVAL_MANUAL} = CONST.SAGE_INTACCT.APPROVAL_MODE;

export const sageIntacctCommands = [
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_APPROVAL_MODE, {value: oneOf(APPROVAL_MANUAL, '')}, ({value: approvalMode}) => ({approvalMode})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_EXPORTER, {email: exporter}, ({email}) => ({export: {exporter: email}})),
    sageIntacctSetting(WRITE_COMMANDS.UPDATE_SAGE_INTACCT_SYNC_TAX_CONFIGURATION, {enabled: flag}, ({enabled: syncTax}) => ({tax: {syncTax}})),
];
