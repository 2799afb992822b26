/*
 * Supplies the Polish text shown when data fails to load, reassuring the user that changes are
 * kept on the device.
 */
import type {TranslationTable} from '../../types';

export const openAppFailureModal: TranslationTable['openAppFailureModal'] = {
    title: 'Nie udało się załadować Twoich danych',
    subtitle: 'Twoje zmiany są zachowane na tym urządzeniu. Sprawdź połączenie i spróbuj ponownie.',
    refreshAndTryAgain: 'Odśwież i spróbuj ponownie',
};
