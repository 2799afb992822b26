/*
 * Supplies the French texts for confirming that an account belongs to the user.
 */
import type {TranslationTable} from '../../types';

export const verifyAccount: TranslationTable['verifyAccount'] = {
    title: 'Confirmez votre compte',
    description: 'Avant de continuer, confirmez que ce compte est bien à vous.',
    // Names the login so the user knows where to look.
    codeSent: ({login}) => `Saisissez le code magique que nous avons envoyé à ${login}. Il devrait arriver d’ici une à deux minutes.`,
};
