/*
 * Supplies the Japanese wording for changing the payment currency, with a pricing link whose
 * target is taken from CONST.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

export const billingCurrency: TranslationTable['billingCurrency'] = {
    changePaymentCurrency: '支払い通貨を変更',
    note: `<muted-text>支払い通貨を変更すると、Ledgerra の料金が変わることがあります。詳細は<a href="${CONST.PRICING}">料金ページ</a>をご覧ください。</muted-text>`,
    paymentCurrency: '支払い通貨',
    paymentCurrencyDescription: '個人の経費すべての換算に使う通貨を選択してください。',
};
