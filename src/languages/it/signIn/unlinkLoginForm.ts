/*
 * Confirms in Italian that an unlink message was sent or a login unlinked.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: 'Link inviato!',
    successfullyUnlinkedLogin: 'Accesso secondario scollegato correttamente!',
};
