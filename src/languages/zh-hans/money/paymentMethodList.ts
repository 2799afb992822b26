/*
 * Gives the Chinese names for payment methods.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: '尾号',
    // Builds the full line with its digits, whereas accountLastFour and cardLastFour are labels
    // only.
    bankAccountLastFour: (lastFour) => `银行账户 • ${lastFour}`,
    cardLastFour: '卡片尾号',
    personalBankAccount: '个人银行账户',
    businessBankAccount: '企业银行账户',
    debitCard: '借记卡',
    defaultPaymentMethod: '默认',
    unfinished: '未完成',
};
