/*
 * Supplies the French texts of the first sign-in field and its errors.
 */
import type {TranslationTable} from '../../types';

export const loginForm: TranslationTable['loginForm'] = {
    cannotGetAccountDetails: 'Nous n’avons pas pu récupérer les informations de votre compte. Essayez de vous reconnecter.',
    emailOrPhone: 'E-mail ou numéro de téléphone',
    error: {
        invalidFormatEmailLogin: 'L’adresse e-mail saisie n’est pas valide. Corrigez son format et réessayez.',
    },
    // Inserts user as received, giving for instance "Vous n’êtes pas Alex ?".
    notYou: ({user}) => `Vous n’êtes pas ${user} ?`,
};
