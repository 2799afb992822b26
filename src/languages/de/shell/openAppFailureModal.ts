/*
 * Reports in German that loading failed, assures users their changes are kept, and offers a retry.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: 'Wir konnten deine Daten nicht laden',
    subtitle: 'Deine Änderungen bleiben auf diesem Gerät erhalten. Bitte prüfe deine Verbindung und versuche es erneut.',
    refreshAndTryAgain: 'Neu laden und erneut versuchen',
};
