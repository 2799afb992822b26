/*
 * Supplies the Polish text for the three outcomes of an update check: one found, none found, or
 * the check failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: 'Dostępna aktualizacja',
        // The second sentence promises a notification, so it is dropped when isSilentUpdating is
        // true. It carries its own leading space, which keeps the shorter message free of a
        // trailing one.
        message: ({isSilentUpdating}) =>
            `Nowa wersja będzie wkrótce dostępna.${isSilentUpdating ? '' : ' Powiadomimy Cię, gdy będziemy gotowi do aktualizacji.'}`,
        soundsGood: 'Brzmi dobrze',
    },
    notAvailable: {
        title: 'Brak aktualizacji',
        message: 'Obecnie nie ma dostępnej aktualizacji. Sprawdź ponownie później.',
        okay: 'OK',
    },
    error: {
        title: 'Aktualizacja nie powiodła się',
        message: 'Nie udało się sprawdzić aktualizacji. Spróbuj ponownie za chwilę.',
    },
};
