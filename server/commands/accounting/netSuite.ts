import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {anyText, flag, id, oneOf, text} from '../parameters';
import {netSuiteConnectionSetting, netSuiteSetting} from './connectionSettings';

const formType = oneOf(...Object.values(CONST.NETSUITE_MAP_EXPORT_DESTINATION));

export const netSuiteCommands = [
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_SUBSIDIARY, {subsidiary: text, subsidiaryID: id}, (sent) => sent),
    netSuiteSetting(WRITE_COMMANDS.UPDATE_NETSUITE_CUSTOM_FORM_ID_OPTIONS_REIMBURSABLE, {formType, formID: anyText}, (sent) => ({
        customFormIDOptions: {reimbursable: {[sent.formType]: sent.formID}},
    })),
    netSuiteConnectionSetting(WRITE_COMMANDS.UPDATE_NETSUITE_AUTO_SYNC, {enabled: flag}, ({enabled}) => ({autoSync: {enabled}})),
];
