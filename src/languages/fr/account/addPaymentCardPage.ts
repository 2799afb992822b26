/*
 * French texts for adding a payment card: the field labels and, under error, what to say when an
 * input is refused. The format MM/AA stands both in the hint and in the error for the date, so the
 * two must change together.
 */
import type {TranslationTable} from '../../types';

export const addPaymentCardPage: TranslationTable['addPaymentCardPage'] = {
    nameOnCard: 'Nom sur la carte',
    cardNumber: 'Numéro de carte',
    expiration: 'Date d’expiration',
    expirationHint: 'MM/AA',
    securityCode: 'Code de sécurité',
    billingAddress: 'Adresse de facturation',
    billingZipCode: 'Code postal de facturation',
    currency: 'Devise',
    error: {
        nameOnCard: 'Veuillez saisir le nom figurant sur la carte.',
        cardNumber: 'Veuillez saisir un numéro de carte valide.',
        expirationDate: 'Veuillez saisir une date à venir, au format MM/AA.',
        securityCode: 'Veuillez saisir les trois ou quatre chiffres du code.',
        addressZipCode: 'Veuillez saisir un code postal valide.',
    },
};
