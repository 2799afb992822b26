/*
 * Labels the emoji picker in Polish, with one text per skin tone and one heading per emoji group,
 * plus the message shown when the emoji fail to load. The object has no functions; the nested keys
 * are the lookup names, so renaming one breaks its match with the TranslationTable type.
 */
import type {TranslationTable} from '../../types';

export const emojiPicker: TranslationTable['emojiPicker'] = {
    skinTonePickerLabel: 'Zmień domyślny odcień skóry',
    skinTones: {
        none: 'Bez odcienia skóry',
        light: 'Jasny odcień skóry',
        mediumLight: 'Średnio jasny odcień skóry',
        medium: 'Średni odcień skóry',
        mediumDark: 'Średnio ciemny odcień skóry',
        dark: 'Ciemny odcień skóry',
    },
    notLoaded: 'Nie udało się załadować emoji. Sprawdź połączenie i spróbuj ponownie.',
    headers: {
        frequentlyUsed: 'Często używane',
        smileysAndEmotion: 'Buźki i emocje',
        peopleAndBody: 'Ludzie i ciało',
        animalsAndNature: 'Zwierzęta i natura',
        foodAndDrink: 'Jedzenie i napoje',
        travelAndPlaces: 'Podróże i miejsca',
        activities: 'Aktywności',
        objects: 'Przedmioty',
        symbols: 'Symbole',
        flags: 'Flagi',
    },
};
