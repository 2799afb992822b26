/*
 * Words the Italian distance expense: its stops, rate, map and errors. The map has two waiting
 * texts, one for being offline and one for while it is prepared.
 */
import type {TranslationTable} from '../../types';

export const distance: TranslationTable['distance'] = {
    addStop: 'Aggiungi tappa',
    address: 'Indirizzo',
    chooseARate: 'Seleziona una tariffa di rimborso del workspace per miglio o chilometro.',
    deleteWaypoint: 'Elimina tappa',
    // An empty list gives just "Mappa"; ['Roma', 'Pisa'] gives "Mappa di Roma, Pisa".
    mapOf: ({stops}) => (stops.length > 0 ? `Mappa di ${stops.join(', ')}` : 'Mappa'),
    // The place is printed as given, so it must count from 1; an array index would read one too
    // low.
    moved: ({name, place, count}) => `${name} ora è la tappa ${place} di ${count}.`,
    moveHint: 'Tieni premuta una tappa e trascinala per spostarla, o premi Alt con una freccia.',
    // No unit is added, so the distance must bring its own.
    switchUnit: ({distance}) => `${distance}. Cambia unità`,
    error: {
        atLeastTwoDifferentWaypoints: 'Inserisci almeno due indirizzi diversi.',
        duplicateWaypoints: 'Rimuovi le tappe doppie.',
        invalidDistance: 'Inserisci una distanza valida prima di continuare.',
        routeFailed: 'Non siamo riusciti a calcolare il percorso. Riprova.',
        tooLong: "L'importo è troppo alto. Riduci la distanza.",
        selectSuggestedAddress: 'Seleziona un indirizzo suggerito o usa la posizione attuale.',
    },
    mapPending: {
        title: 'Mappa in sospeso',
        subtitle: 'La mappa sarà generata quando tornerai online.',
        onlineSubtitle: 'Un momento, stiamo preparando la mappa.',
    },
    waypointDescription: {
        start: 'Partenza',
        stop: 'Tappa',
    },
};
