/*
 * Holds Dutch texts for entering a distance expense: stops, rate, map and route errors. Several
 * labels describe what happens on the map or in the list in words, built from the stops and their
 * positions.
 */
import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: 'Stop toevoegen',
    address: 'Adres',
    chooseARate: 'Kies een vergoedingstarief van de werkruimte per mijl of kilometer.',
    deleteWaypoint: 'Routepunt verwijderen',
    // Two stops A and B give "Kaart van A, B"; an empty list gives just "Kaart", without a
    // dangling "van".
    mapOf: ({stops}) => (stops.length > 0 ? `Kaart van ${stops.join(', ')}` : 'Kaart'),
    // The place is printed unchanged, so it must count from 1.
    moved: ({name, place, count}) => `${name} is nu stop ${place} van ${count}.`,
    moveHint: 'Houd een stop vast en sleep om te verplaatsen, of druk op Alt met een pijltoets.',
    // States the current distance first, then what pressing does.
    switchUnit: ({distance}) => `${distance}. Andere eenheid gebruiken`,
    error: {
        atLeastTwoDifferentWaypoints: 'Voer minstens twee verschillende adressen in.',
        duplicateWaypoints: 'Verwijder dubbele routepunten.',
        invalidDistance: 'Voer een geldige afstand in om door te gaan.',
        routeFailed: 'We konden de route niet berekenen. Probeer het opnieuw.',
        tooLong: 'Het bedrag is te hoog. Verklein de afstand.',
        selectSuggestedAddress: 'Kies een voorgesteld adres of gebruik je huidige locatie.',
    },
    mapPending: {
        title: 'Kaart volgt',
        subtitle: 'De kaart wordt gemaakt zodra je weer online bent.',
        onlineSubtitle: 'Een ogenblik, we maken de kaart klaar.',
    },
    waypointDescription: {
        start: 'Vertrek',
        stop: 'Tussenstop',
    },
};
