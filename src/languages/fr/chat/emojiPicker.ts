/*
 * Supplies the French wording of the emoji picker: skin tones, group headings and the message for
 * a failed load.
 */
import type {TranslationTable} from '../../types';

/**
 * The skin tones run from none through light to dark. The keys of headers name the emoji groups,
 * so a group without its key here would have no French heading.
 */
export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: 'Changer la couleur de peau par défaut',
    skinTones: {
        none: 'Sans couleur de peau',
        light: 'Peau claire',
        mediumLight: 'Peau légèrement mate',
        medium: 'Peau mate',
        mediumDark: 'Peau moyennement foncée',
        dark: 'Peau foncée',
    },
    notLoaded: 'Les emojis n’ont pas pu être chargés. Vérifiez votre connexion et réessayez.',
    headers: {
        frequentlyUsed: 'Souvent utilisés',
        smileysAndEmotion: 'Smileys et émotions',
        peopleAndBody: 'Personnes et corps',
        animalsAndNature: 'Animaux et nature',
        foodAndDrink: 'Aliments et boissons',
        travelAndPlaces: 'Voyages et lieux',
        activities: 'Activités',
        objects: 'Objets',
        symbols: 'Symboles',
        flags: 'Drapeaux',
    },
};
