/*
 * German errors for contact details. The phone example shows a country code, +49 for Germany.
 */
import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: 'Ungültige E-Mail-Adresse',
    errorMessageInvalidPhone: 'Bitte gib eine gültige Telefonnummer ein. Außerhalb der USA braucht sie die Landesvorwahl (z. B. +49 30 901820).',
};
