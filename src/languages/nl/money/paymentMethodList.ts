/*
 * Dutch labels for a list of bank accounts and cards.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: 'Eindigend op',
    // Prints the digits as given and does not shorten a longer number: 1234 gives "Bankrekening •
    // 1234".
    bankAccountLastFour: (lastFour) => `Bankrekening • ${lastFour}`,
    cardLastFour: 'Kaart eindigend op',
    personalBankAccount: 'Persoonlijke bankrekening',
    businessBankAccount: 'Zakelijke bankrekening',
    debitCard: 'Debitcard',
    defaultPaymentMethod: 'Standaard',
    unfinished: 'Niet voltooid',
};
