/*
 * Supplies the Japanese wording for the form that adds a payment card. Messages under error share
 * some names with the field labels, but expiration is matched by expirationDate and billingZipCode
 * by addressZipCode.
 */
import type {TranslationTable} from '../../types';

export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: 'カード名義',
    cardNumber: 'カード番号',
    expiration: '有効期限',
    expirationHint: 'MM/YY',
    securityCode: 'セキュリティコード',
    billingAddress: '請求先住所',
    billingZipCode: '請求先の郵便番号',
    currency: '通貨',
    error: {
        nameOnCard: 'カードの名義を入力してください。',
        cardNumber: '有効なカード番号を入力してください。',
        expirationDate: '有効期限を MM/YY の形式で、将来の日付で入力してください。',
        securityCode: '3桁または4桁のコードを入力してください。',
        addressZipCode: '有効な郵便番号を入力してください。',
    },
};
