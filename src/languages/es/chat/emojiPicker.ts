/*
 * Supplies the Spanish labels for picking emojis: skin tones, category headers and a load failure.
 * Among the tones, none is a real choice with its own label, not an absent value. Among the
 * headers, frequentlyUsed depends on the reader's habits, while the rest name kinds of emoji.
 */
import type {TranslationTable} from '../../types';

export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: 'Cambiar el tono de piel',
    skinTones: {
        none: 'Sin tono de piel',
        light: 'Tono de piel claro',
        mediumLight: 'Tono de piel claro medio',
        medium: 'Tono de piel medio',
        mediumDark: 'Tono de piel oscuro medio',
        dark: 'Tono de piel oscuro',
    },
    notLoaded: 'No se han podido cargar los emojis. Comprueba tu conexión e inténtalo de nuevo.',
    headers: {
        frequentlyUsed: 'Usados con frecuencia',
        smileysAndEmotion: 'Emoticonos y emociones',
        peopleAndBody: 'Personas y cuerpo',
        animalsAndNature: 'Animales y naturaleza',
        foodAndDrink: 'Comida y bebida',
        travelAndPlaces: 'Viajes y lugares',
        activities: 'Actividades',
        objects: 'Objetos',
        symbols: 'Símbolos',
        flags: 'Banderas',
    },
};
