/*
 * Supplies Dutch errors for an invalid email address or phone number, with an example number.
 */
import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: 'Ongeldig e-mailadres',
    errorMessageInvalidPhone: 'Voer een geldig telefoonnummer in. Buiten de VS is de landcode nodig (bijv. +31 20 123 4567).',
};
