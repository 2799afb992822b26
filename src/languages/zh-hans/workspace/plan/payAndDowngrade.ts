import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** The last bill of a subscription, before its last workspace is deleted. */
export const payAndDowngrade: TranslationTable['workspace']['payAndDowngrade'] = {
    title: '付款并降级',
    headline: '您的最终账单',
    description1: ({formattedAmount}) => html`此订阅的最终账单金额为 <strong>${formattedAmount}</strong>`,
    description2: (period) => `${period} 的付款明细如下：`,
    subscription: '这将结束您的 Ledgerra 订阅，删除此工作区，并移除其所有成员。',
    genericFailureMessage: '支付账单时发生错误。请重试。',
};
