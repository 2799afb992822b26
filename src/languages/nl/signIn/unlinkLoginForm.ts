/*
 * Dutch confirmations for sending an unlink link and for unlinking a secondary login.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: 'Link verstuurd!',
    successfullyUnlinkedLogin: 'Secundaire login ontkoppeld!',
};
