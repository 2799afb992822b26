/*
 * Supplies the French names of bank accounts and cards in a list of payment methods.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: 'Se terminant par',
    // Takes just the closing digits, not the whole number: 1234 gives « Compte bancaire • 1234 ».
    bankAccountLastFour: (lastFour) => `Compte bancaire • ${lastFour}`,
    cardLastFour: 'Carte se terminant par',
    personalBankAccount: 'Compte bancaire personnel',
    businessBankAccount: 'Compte bancaire professionnel',
    debitCard: 'Carte de débit',
    defaultPaymentMethod: 'Par défaut',
    unfinished: 'À terminer',
};
