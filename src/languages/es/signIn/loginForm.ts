/*
 * Spanish texts for the form that asks for an email address or phone number, with its errors.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: 'No hemos podido obtener los datos de tu cuenta. Intenta iniciar sesión de nuevo.',
    emailOrPhone: 'Correo o número de teléfono',
    error: {
        invalidFormatEmailLogin: 'El correo electrónico introducido no es válido. Corrige el formato e inténtalo de nuevo.',
    },
    // The caller supplies the name; the question marks on both sides belong to this text.
    notYou: ({user}) => `¿No eres ${user}?`,
};
