/*
 * Italian texts for picking emojis: skin tones, category headings and a message for when the
 * emojis fail to load.
 */
import type {TranslationTable} from '../../types';

/**
 * The keys of skinTones and headers are identifiers for lookup and stay in English. Only the
 * values are translated, so renaming a key would break the match with the table's type.
 */
export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: 'Cambia la tonalità della pelle predefinita',
    skinTones: {
        none: 'Nessuna tonalità della pelle',
        light: 'Pelle chiara',
        mediumLight: 'Pelle abbastanza chiara',
        medium: 'Pelle olivastra',
        mediumDark: 'Pelle abbastanza scura',
        dark: 'Pelle scura',
    },
    notLoaded: 'Non è stato possibile caricare le emoji. Controlla la connessione e riprova.',
    headers: {
        frequentlyUsed: 'Usate di frequente',
        smileysAndEmotion: 'Faccine ed emozioni',
        peopleAndBody: 'Persone e corpo',
        animalsAndNature: 'Animali e natura',
        foodAndDrink: 'Cibo e bevande',
        travelAndPlaces: 'Viaggi e luoghi',
        activities: 'Attività',
        objects: 'Oggetti',
        symbols: 'Simboli',
        flags: 'Bandiere',
    },
};
