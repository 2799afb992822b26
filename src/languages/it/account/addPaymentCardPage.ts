/*
 * Holds the Italian texts for entering a payment card: the field labels, and under error the
 * message for a field whose input is refused.
 */
import type {TranslationTable} from '../../types';

/**
 * Labels and errors do not always share a key: expiration goes with error.expirationDate, and
 * billingZipCode with error.addressZipCode. The date format stands in both expirationHint and its
 * error, so change them together.
 */
export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: 'Nome sulla carta',
    cardNumber: 'Numero della carta',
    expiration: 'Data di scadenza',
    expirationHint: 'MM/AA',
    securityCode: 'Codice di sicurezza',
    billingAddress: 'Indirizzo di fatturazione',
    billingZipCode: 'CAP di fatturazione',
    currency: 'Valuta',
    error: {
        nameOnCard: 'Inserisci il nome che compare sulla carta.',
        cardNumber: 'Inserisci un numero di carta valido.',
        expirationDate: 'Inserisci una data futura, nel formato MM/AA.',
        securityCode: 'Inserisci le tre o quattro cifre del codice.',
        addressZipCode: 'Inserisci un CAP valido.',
    },
};
