/*
 * Covers finding a place in Polish, by device location or address search. Three entries are
 * fragments of one sentence: `please`, `allowPermission` and `tryAgain` read correctly in that
 * order, so rewording one affects the others.
 */
import type {TranslationTable} from '../../types';

export const location: TranslationTable['location'] = {
    allowPermission: 'zezwól na dostęp do lokalizacji w ustawieniach',
    notFound: 'Nie udało się ustalić Twojej lokalizacji. Spróbuj ponownie lub wpisz adres ręcznie.',
    permissionDenied: 'Wygląda na to, że dostęp do lokalizacji jest zablokowany.',
    please: 'Najpierw',
    searchFailed: 'Wyszukiwarka adresów nie odpowiada. Spróbuj ponownie.',
    searchOffline: 'Podpowiedzi wymagają połączenia. Wpisz cały adres, a my go wyszukamy, gdy wrócisz do trybu online.',
    useCurrent: 'Użyj bieżącej lokalizacji',
    tryAgain: 'i spróbuj ponownie.',
};
