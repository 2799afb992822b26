/*
 * Names bank accounts and cards in Japanese for a list of payment methods.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: '末尾',
    // lastFour is printed as given, so the caller must already have cut the number.
    bankAccountLastFour: (lastFour) => `銀行口座 • ${lastFour}`,
    cardLastFour: 'カード番号の末尾',
    personalBankAccount: '個人の銀行口座',
    businessBankAccount: '法人の銀行口座',
    debitCard: 'デビットカード',
    defaultPaymentMethod: 'デフォルト',
    unfinished: '未完了',
};
