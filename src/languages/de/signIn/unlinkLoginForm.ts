/*
 * German confirmations for unlinking a login: link sent, then link removed.
 */
import type {TranslationTable} from '../../types';

export const unlinkLoginForm: TranslationTable['unlinkLoginForm'] = {
    linkSent: 'Link gesendet!',
    successfullyUnlinkedLogin: 'Verknüpfung der sekundären Anmeldung erfolgreich aufgehoben!',
};
