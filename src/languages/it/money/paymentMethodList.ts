/*
 * Supplies the Italian labels for listing bank accounts and cards.
 */
import type {TranslationTable} from '../../types';

export const paymentMethodList: TranslationTable['paymentMethodList'] = {
    accountLastFour: 'Termina con',
    // Expects only the closing digits, since the text is inserted uncut: "1234" gives "Conto
    // bancario • 1234".
    bankAccountLastFour: (lastFour) => `Conto bancario • ${lastFour}`,
    cardLastFour: 'Carta che termina con',
    personalBankAccount: 'Conto bancario personale',
    businessBankAccount: 'Conto bancario aziendale',
    debitCard: 'Carta di debito',
    defaultPaymentMethod: 'Predefinito',
    unfinished: 'Da completare',
};
