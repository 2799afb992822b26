/*
 * Provides the German texts for activating a card with its last four digits and then showing its
 * PIN.
 */
import type {TranslationTable} from '../../types';

/**
 * The PIN text says it is shown once, so it should appear together with the PIN and not after it.
 */
export const activateCardPage: TranslationTable['activateCardPage'] = {
    activate: 'Aktivieren',
    error: {
        thatDidNotMatch: 'Das stimmt nicht mit den letzten 4 Ziffern deiner Karte überein. Bitte versuche es erneut.',
    },
    gotIt: 'Verstanden',
    lastFour: 'Letzte 4 Ziffern deiner Karte',
    pinText: 'Du brauchst diese PIN, um mit deiner Karte zu bezahlen. Sie wird nur einmal angezeigt, also merk sie dir gut.',
    pinTitle: 'Deine PIN',
    pleaseEnterLastFour: 'Bitte gib die letzten 4 Ziffern deiner Kartennummer ein. Sie steht auf der Rückseite der Karte.',
    title: 'Karte aktivieren',
};
