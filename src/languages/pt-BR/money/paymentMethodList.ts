/*
 * Names the kinds of payment method in a list and marks the default or unfinished ones.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: 'Com final',
    // Carries the digits itself, unlike accountLastFour and cardLastFour, which hold just the
    // words.
    bankAccountLastFour: (lastFour) => `Conta bancária • ${lastFour}`,
    cardLastFour: 'Cartão com final',
    personalBankAccount: 'Conta bancária pessoal',
    businessBankAccount: 'Conta bancária empresarial',
    debitCard: 'Cartão de débito',
    defaultPaymentMethod: 'Padrão',
    unfinished: 'Não concluída',
};
