/*
 * Names the export choices and the states of an export in progress or sent later.
 */
import type {TranslationTable} from '../../types';

export const exportTexts: TranslationTable['export'] = {
    basicExport: '基本导出',
    reportLevelExport: '全部数据 - 报告级别',
    expenseLevelExport: '全部数据 - 报销级别',
    exportInProgress: '正在导出',
    dovettaWillSend: 'Dovetta 将很快把文件发送给你。',
};
