/*
 * Holds the German texts for choosing an emoji: the skin tones, the category headings and the
 * message for a failed load. The keys under skinTones and headers are what a caller looks up, so
 * only the values are wording and may change freely.
 */
import type {TranslationTable} from '../../types';

export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: 'Standard-Hautton ändern',
    skinTones: {
        none: 'Kein Hautton',
        light: 'Heller Hautton',
        mediumLight: 'Mittelheller Hautton',
        medium: 'Mittlerer Hautton',
        mediumDark: 'Mitteldunkler Hautton',
        dark: 'Dunkler Hautton',
    },
    notLoaded: 'Die Emojis konnten nicht geladen werden. Prüfe deine Verbindung und versuche es erneut.',
    headers: {
        frequentlyUsed: 'Häufig verwendet',
        smileysAndEmotion: 'Smileys & Emotionen',
        peopleAndBody: 'Menschen & Körper',
        animalsAndNature: 'Tiere & Natur',
        foodAndDrink: 'Essen & Trinken',
        travelAndPlaces: 'Reisen & Orte',
        activities: 'Aktivitäten',
        objects: 'Objekte',
        symbols: 'Symbole',
        flags: 'Flaggen',
    },
};
