/*
 * Spanish labels for the kinds of payment method and their state. The two "ending in" labels hold
 * no digits themselves.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: 'Terminada en',
    // Digits are inserted as given, with no shortening: "1234" gives "Cuenta bancaria • 1234".
    bankAccountLastFour: (lastFour) => `Cuenta bancaria • ${lastFour}`,
    cardLastFour: 'Tarjeta terminada en',
    personalBankAccount: 'Cuenta bancaria personal',
    businessBankAccount: 'Cuenta bancaria de empresa',
    debitCard: 'Tarjeta de débito',
    defaultPaymentMethod: 'Principal',
    unfinished: 'Sin terminar',
};
