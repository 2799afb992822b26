/*
 * Polish texts for unlinking an extra login: link sent, login unlinked.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: 'Link wysłany!',
    successfullyUnlinkedLogin: 'Dodatkowy login został odłączony!',
};
