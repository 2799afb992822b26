/*
 * Names the shortcuts for starting common kinds of expense.
 */
import type {TranslationTable} from '../../types';

export const quickAction: TranslationTable['quickAction'] = {
    header: '快捷操作',
    scanReceipt: '扫描收据',
    splitScan: '拆分收据',
    splitDistance: '拆分里程',
    perDiem: '创建每日津贴',
};
