/*
 * Supplies the Dutch labels of the payment card form and the messages for fields filled in
 * wrongly.
 */
import type {TranslationTable} from '../../types';

/**
 * The date format MM/JJ stands both in expirationHint and in the expirationDate error, so a change
 * to one has to be made in the other.
 */
export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: 'Naam op kaart',
    cardNumber: 'Kaartnummer',
    expiration: 'Vervaldatum',
    expirationHint: 'MM/JJ',
    securityCode: 'Beveiligingscode',
    billingAddress: 'Factuuradres',
    billingZipCode: 'Postcode van factuuradres',
    currency: 'Valuta',
    error: {
        nameOnCard: 'Voer de naam op de kaart in.',
        cardNumber: 'Voer een geldig kaartnummer in.',
        expirationDate: 'Voer een datum in de toekomst in, als MM/JJ.',
        securityCode: 'Voer de drie of vier cijfers van de code in.',
        addressZipCode: 'Voer een geldige postcode in.',
    },
};
