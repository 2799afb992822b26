/*
 * Holds the Brazilian Portuguese confirmations for unlinking a secondary login.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: 'Link enviado!',
    successfullyUnlinkedLogin: 'Login secundário desvinculado!',
};
