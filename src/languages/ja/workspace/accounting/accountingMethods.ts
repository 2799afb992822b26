/*
 * Gives the Japanese wording for the choice of when expenses are exported, keyed by accounting
 * method, as one object that the connection and both QuickBooks tables embed.
 */
import {COMMON_CONST} from '@/CONST';

const {ACCOUNTING_METHOD} = COMMON_CONST.INTEGRATIONS;
/** One set of texts for every accounting system. */
export const accountingMethods = {
    label: 'エクスポートのタイミング',
    description: '経費をエクスポートするタイミングを選択してください：',
    values: {
        [ACCOUNTING_METHOD.ACCRUAL]: '発生主義',
        [ACCOUNTING_METHOD.CASH]: '現金主義',
    },
    alternateText: {
        [ACCOUNTING_METHOD.ACCRUAL]: '立替経費は最終承認時にエクスポートされます',
        [ACCOUNTING_METHOD.CASH]: '立替経費は支払い時にエクスポートされます',
    },
};
