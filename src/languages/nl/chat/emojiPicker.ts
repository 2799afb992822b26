/*
 * Texts for the emoji picker, in two nested maps: `skinTones` names the choices from `none` to
 * `dark`, and `headers` names the emoji categories. `notLoaded` covers a failed load and suggests
 * checking the connection. Everything is a fixed string, so a new category needs a new key here.
 */
import type {TranslationTable} from '../../types';

export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: 'Standaardhuidskleur wijzigen',
    skinTones: {
        none: 'Geen huidskleur',
        light: 'Lichte huidskleur',
        mediumLight: 'Lichtgetinte huidskleur',
        medium: 'Getinte huidskleur',
        mediumDark: 'Donkergetinte huidskleur',
        dark: 'Donkere huidskleur',
    },
    notLoaded: "Emoji's konden niet worden geladen. Controleer je verbinding en probeer het opnieuw.",
    headers: {
        frequentlyUsed: 'Vaak gebruikt',
        smileysAndEmotion: 'Smileys en emoties',
        peopleAndBody: 'Mensen en lichaam',
        animalsAndNature: 'Dieren en natuur',
        foodAndDrink: 'Eten en drinken',
        travelAndPlaces: 'Reizen en plaatsen',
        activities: 'Activiteiten',
        objects: 'Voorwerpen',
        symbols: 'Symbolen',
        flags: 'Vlaggen',
    },
};
