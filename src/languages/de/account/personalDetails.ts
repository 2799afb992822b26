/*
 * Holds the German errors for rejected names, with separate texts for special characters, reserved
 * words, and commas or semicolons.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: 'Ein Name darf keine Sonderzeichen enthalten.',
        containsReservedWord: 'Ein Name darf die Wörter Ledgerra und Dovetta nicht enthalten.',
        hasInvalidCharacter: 'Ein Name darf kein Komma oder Semikolon enthalten.',
    },
};
