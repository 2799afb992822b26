/*
 * Simplified Chinese text for the warning shown before a report is exported again.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;

export const exportAgainModal: TranslationTable['workspace']['exportAgainModal'] = {
    title: '请注意！',
    // An unknown connection shows its raw name. The doubled line breaks set reportName apart as
    // its own paragraph.
    description: ({connectionName, reportName}) => `以下报表已导出到 ${friendlyNames[connectionName] ?? connectionName}：\n\n${reportName}\n\n您要再次导出吗？`,
    confirmText: '是，再次导出',
    cancelText: '取消',
};
