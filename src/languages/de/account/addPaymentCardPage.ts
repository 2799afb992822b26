/*
 * Holds the German labels and error messages for entering a payment card and its billing address.
 */
import type {TranslationTable} from '../../types';

/**
 * The type ties the keys to the shared table. Some error keys differ from their labels:
 * `expirationDate` belongs to `expiration`, `addressZipCode` to `billingZipCode`.
 */
export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: 'Name auf der Karte',
    cardNumber: 'Kartennummer',
    expiration: 'Ablaufdatum',
    expirationHint: 'MM/JJ',
    securityCode: 'Sicherheitscode',
    billingAddress: 'Rechnungsadresse',
    billingZipCode: 'Postleitzahl der Rechnungsadresse',
    currency: 'Währung',
    error: {
        nameOnCard: 'Bitte gib den Namen auf der Karte ein.',
        cardNumber: 'Bitte gib eine gültige Kartennummer ein.',
        expirationDate: 'Bitte gib ein künftiges Datum im Format MM/JJ ein.',
        securityCode: 'Bitte gib die drei oder vier Ziffern des Codes ein.',
        addressZipCode: 'Bitte gib eine gültige Postleitzahl ein.',
    },
};
