/*
 * Rejects a bad email address or phone number, with a Brazilian number as the example.
 */
import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: 'E-mail inválido',
    errorMessageInvalidPhone: 'Insira um número de telefone válido. Fora dos EUA, é preciso o código do país (por exemplo, +55 11 91234 5678).',
};
