/*
 * Explains in Polish why an e-mail address or phone number was refused.
 */
import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: 'Nieprawidłowy adres e-mail',
    errorMessageInvalidPhone: 'Wprowadź prawidłowy numer telefonu. Poza USA wymagany jest kod kraju (np. +48 22 123 45 67).',
};
