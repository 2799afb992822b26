/*
 * Explains in Italian why an email or phone number was not accepted.
 */
import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: 'Email non valida',
    errorMessageInvalidPhone: 'Inserisci un numero di telefono valido. Fuori dagli Stati Uniti serve il prefisso internazionale (ad es. +39 06 1234567).',
};
