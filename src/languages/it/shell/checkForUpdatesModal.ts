/*
 * Words the three outcomes of looking for an app update: one is available, none is, or the search
 * failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: 'Aggiornamento disponibile',
        // The second sentence brings its own leading space, so a silent update ends cleanly after
        // "a breve." with nothing trailing.
        message: ({isSilentUpdating}) =>
            `La nuova versione sarà disponibile a breve.${isSilentUpdating ? '' : ' Ti avviseremo quando saremo pronti per aggiornare.'}`,
        soundsGood: 'Va bene',
    },
    notAvailable: {
        title: 'Nessun aggiornamento disponibile',
        message: 'Al momento non ci sono aggiornamenti. Controlla di nuovo più tardi.',
        okay: 'OK',
    },
    error: {
        title: 'Ricerca di aggiornamenti non riuscita',
        message: 'Non siamo riusciti a cercare aggiornamenti. Riprova tra poco.',
    },
};
