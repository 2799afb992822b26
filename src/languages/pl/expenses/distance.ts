/*
 * Supplies the Polish wording for distance expenses: stops, the map, the rate and the errors of a
 * route. Fixed texts are plain strings, while those that need live values are functions that build
 * a sentence from the object they receive. The type annotation ties the object to its section of
 * TranslationTable, so the compiler reports a key that the section does not know.
 */
import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: 'Dodaj przystanek',
    address: 'Adres',
    chooseARate: 'Wybierz stawkę zwrotu przestrzeni roboczej za milę lub kilometr.',
    deleteWaypoint: 'Usuń punkt trasy',
    // Stops A and B give "Mapa: A, B", while an empty list gives just "Mapa", with no dangling
    // colon.
    mapOf: ({stops}) => (stops.length > 0 ? `Mapa: ${stops.join(', ')}` : 'Mapa'),
    // The place is printed unchanged, so a zero-based index would read one too low: place 2 and
    // count 3 end in "przystanek 2 z 3."
    moved: ({name, place, count}) => `${name} to teraz przystanek ${place} z ${count}.`,
    moveHint: 'Przytrzymaj i przeciągnij przystanek, aby go przenieść, albo naciśnij Alt i klawisz strzałki.',
    switchUnit: ({distance}) => `${distance}. Zmień jednostkę`,
    error: {
        atLeastTwoDifferentWaypoints: 'Wprowadź co najmniej dwa różne adresy.',
        duplicateWaypoints: 'Usuń zduplikowane punkty trasy.',
        invalidDistance: 'Zanim przejdziesz dalej, wprowadź prawidłowy dystans.',
        routeFailed: 'Nie udało się wyznaczyć trasy. Spróbuj ponownie.',
        tooLong: 'Kwota jest za duża. Zmniejsz dystans.',
        selectSuggestedAddress: 'Wybierz podpowiedziany adres lub użyj bieżącej lokalizacji.',
    },
    mapPending: {
        title: 'Mapa w przygotowaniu',
        subtitle: 'Mapa zostanie wygenerowana, gdy wrócisz do trybu online.',
        onlineSubtitle: 'Chwileczkę, przygotowujemy mapę.',
    },
    waypointDescription: {
        start: 'Start',
        stop: 'Przystanek',
    },
};
