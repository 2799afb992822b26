/*
 * Simplified Chinese texts for choosing the payment currency.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * `note` takes its link from CONST at load, so it remains a plain string without arguments.
 */
export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: '更改支付货币',
    note: `<muted-text>更改支付货币可能会影响您为 Ledgerra 支付的价格。详情请查看我们的<a href="${CONST.PRICING}">定价页面</a>。</muted-text>`,
    paymentCurrency: '支付货币',
    paymentCurrencyDescription: '选择您所有个人费用要折算成的货币。',
};
