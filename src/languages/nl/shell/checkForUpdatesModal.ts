/*
 * Dutch texts for the three outcomes of an update check: an update exists, there is none, or the
 * check failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: 'Update beschikbaar',
        // The promise to send word is dropped when the update installs silently; otherwise it
        // follows as a second sentence, with its leading space inside the inserted part.
        message: ({isSilentUpdating}) =>
            `De nieuwe versie is binnenkort beschikbaar.${isSilentUpdating ? '' : ' We laten het je weten zodra we klaar zijn om te updaten.'}`,
        soundsGood: 'Klinkt goed',
    },
    notAvailable: {
        title: 'Geen update beschikbaar',
        message: 'Er is nu geen update beschikbaar. Kijk later nog eens.',
        okay: 'Oké',
    },
    error: {
        title: 'Controle op updates mislukt',
        message: 'We konden niet controleren op een update. Probeer het zo meteen nog eens.',
    },
};
