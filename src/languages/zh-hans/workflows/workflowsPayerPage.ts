/*
 * Simplified Chinese text for choosing who pays approved reports, with its error.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: '无法更改授权付款人。请重试。',
    title: '授权付款人',
    subtitle: '此管理员使用工作区的银行账户支付已批准的报表。',
};
