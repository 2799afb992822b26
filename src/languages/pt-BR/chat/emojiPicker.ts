/*
 * Supplies the Brazilian Portuguese wording for picking an emoji: the skin tones, the group
 * headings and a message for when loading fails.
 */
import type {TranslationTable} from '../../types';

/**
 * The keys in skinTones and headers are what code looks up, so translate the values and leave the
 * keys alone.
 */
export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: 'Alterar tom de pele padrão',
    skinTones: {
        none: 'Sem tom de pele',
        light: 'Tom de pele claro',
        mediumLight: 'Tom de pele médio-claro',
        medium: 'Tom de pele médio',
        mediumDark: 'Tom de pele médio-escuro',
        dark: 'Tom de pele escuro',
    },
    notLoaded: 'Não foi possível carregar os emojis. Verifique sua conexão e tente novamente.',
    headers: {
        frequentlyUsed: 'Usados com frequência',
        smileysAndEmotion: 'Carinhas & Emoções',
        peopleAndBody: 'Pessoas & Corpo',
        animalsAndNature: 'Animais & Natureza',
        foodAndDrink: 'Comidas & Bebidas',
        travelAndPlaces: 'Viagens & Lugares',
        activities: 'Atividades',
        objects: 'Objetos',
        symbols: 'Símbolos',
        flags: 'Bandeiras',
    },
};
