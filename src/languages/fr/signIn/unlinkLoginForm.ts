/*
 * Supplies the French confirmations for unlinking a secondary login.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: 'Lien envoyé !',
    successfullyUnlinkedLogin: 'Identifiant secondaire dissocié !',
};
