/*
 * Gives the Polish error messages for a name that contains special characters, reserved product
 * words, a comma or a semicolon.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: 'Imię i nazwisko nie mogą zawierać znaków specjalnych.',
        containsReservedWord: 'Imię i nazwisko nie mogą zawierać słów Ledgerra ani Dovetta.',
        hasInvalidCharacter: 'Imię i nazwisko nie mogą zawierać przecinka ani średnika.',
    },
};
