/*
 * Supplies the Dutch messages for a name that is refused because of special characters, reserved
 * words, or a comma or semicolon.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: 'Een naam mag geen speciale tekens bevatten.',
        containsReservedWord: 'Een naam mag de woorden Ledgerra en Dovetta niet bevatten.',
        hasInvalidCharacter: 'Een naam mag geen komma of puntkomma bevatten.',
    },
};
