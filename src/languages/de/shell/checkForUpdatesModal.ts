/*
 * Covers the three outcomes of an update check in German: an update is available, there is none,
 * or the check failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: 'Update verfügbar',
        // The promise of a notification is dropped for silent updates. Its leading space separates
        // the sentences and vanishes with it.
        message: ({isSilentUpdating}) =>
            `Die neue Version wird in Kürze verfügbar sein.${isSilentUpdating ? '' : ' Wir benachrichtigen dich, sobald wir bereit sind, das Update durchzuführen.'}`,
        soundsGood: 'Klingt gut',
    },
    notAvailable: {
        title: 'Kein Update verfügbar',
        message: 'Im Moment ist kein Update verfügbar. Bitte schau später wieder nach.',
        okay: 'Okay',
    },
    error: {
        title: 'Updateprüfung fehlgeschlagen',
        message: 'Wir konnten nicht nach einem Update suchen. Bitte versuche es gleich noch einmal.',
    },
};
