/*
 * German labels for the bank accounts and cards in a list of payment methods.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: 'Endziffern',
    // Expects just the last digits, since nothing is cut off here: "1234" gives "Bankkonto •
    // 1234".
    bankAccountLastFour: (lastFour) => `Bankkonto • ${lastFour}`,
    cardLastFour: 'Karte mit den Endziffern',
    personalBankAccount: 'Persönliches Bankkonto',
    businessBankAccount: 'Geschäftskonto',
    debitCard: 'Debitkarte',
    defaultPaymentMethod: 'Standard',
    unfinished: 'Nicht abgeschlossen',
};
