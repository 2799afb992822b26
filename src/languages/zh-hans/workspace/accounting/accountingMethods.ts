/*
 * Simplified Chinese text for choosing when expenses are exported. Labels and explanations are
 * keyed by the same accounting method constants.
 */
import {COMMON_CONST} from '@/CONST';

/**
 * Used as computed keys, so a stored method value indexes both values and alternateText directly.
 */
const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;

/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: '何时导出',
    description: '选择何时导出报销：',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: '应计',
        [ACCOUNTING_METHOD.CASH]: '现金',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: '员工垫付费用将在最终批准后导出',
        [ACCOUNTING_METHOD.CASH]: '自付报销将在付款时导出',
    },
};
