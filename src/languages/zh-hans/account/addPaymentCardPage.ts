/*
 * Simplified Chinese labels and input errors for adding a payment card.
 */
import type {TranslationTable} from '../../types';

/**
 * The keys under `error` partly differ from the field labels: `expiration` is answered by
 * `expirationDate`, and `billingZipCode` by `addressZipCode`.
 */
export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: '持卡人姓名',
    cardNumber: '卡号',
    expiration: '有效期',
    expirationHint: '月/年（MM/YY）',
    securityCode: '安全码',
    billingAddress: '账单地址',
    billingZipCode: '账单邮政编码',
    currency: '货币',
    error: {
        nameOnCard: '请输入卡上的姓名。',
        cardNumber: '请输入有效的卡号。',
        expirationDate: '请按 MM/YY 格式输入尚未过去的日期。',
        securityCode: '请输入三位或四位安全码。',
        addressZipCode: '请输入有效的邮政编码。',
    },
};
