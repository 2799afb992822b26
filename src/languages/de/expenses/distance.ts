/*
 * Supplies the German texts for entering a distance expense: editing stops, choosing a rate,
 * validation errors and the map placeholder. Most are fixed strings; the few functions insert
 * values exactly as they receive them.
 */
import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: 'Stopp hinzufügen',
    address: 'Adresse',
    chooseARate: 'Wähle einen Erstattungssatz des Workspaces pro Meile oder Kilometer aus.',
    deleteWaypoint: 'Wegpunkt löschen',
    // An empty list gives just 'Karte', so no dangling 'von' is left; the stops A and B give
    // 'Karte von A, B'.
    mapOf: ({stops}) => (stops.length > 0 ? `Karte von ${stops.join(', ')}` : 'Karte'),
    // Takes the new position first and the total second, as in 'Café ist jetzt Stopp 2 von 4.'
    moved: ({name, place, count}) => `${name} ist jetzt Stopp ${place} von ${count}.`,
    moveHint: 'Halte und ziehe einen Stopp, um ihn zu verschieben, oder drücke Alt mit einer Pfeiltaste.',
    // Renamed while destructuring so that the parameter does not shadow the exported distance
    // object.
    switchUnit: ({distance: shown}) => `${shown}. Einheit wechseln`,
    error: {
        atLeastTwoDifferentWaypoints: 'Bitte gib mindestens zwei verschiedene Adressen ein.',
        duplicateWaypoints: 'Bitte entferne doppelte Wegpunkte.',
        invalidDistance: 'Bitte gib eine gültige Entfernung ein, um fortzufahren.',
        routeFailed: 'Wir konnten die Route nicht berechnen. Bitte versuche es erneut.',
        tooLong: 'Der Betrag ist zu hoch. Bitte verringere die Entfernung.',
        selectSuggestedAddress: 'Bitte wähle eine vorgeschlagene Adresse aus oder verwende deinen aktuellen Standort.',
    },
    mapPending: {
        title: 'Karte ausstehend',
        subtitle: 'Die Karte wird erstellt, sobald du wieder online bist.',
        onlineSubtitle: 'Einen Moment, wir bereiten die Karte vor.',
    },
    waypointDescription: {
        start: 'Start',
        stop: 'Stopp',
    },
};
