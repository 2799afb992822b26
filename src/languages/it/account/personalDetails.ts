/*
 * Holds the Italian messages for a refused display name, one for each cause: special characters, a
 * reserved word, or a comma or semicolon.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: 'Un nome non può contenere caratteri speciali.',
        containsReservedWord: 'Un nome non può contenere le parole Ledgerra o Dovetta.',
        hasInvalidCharacter: 'Un nome non può contenere virgole o punti e virgola.',
    },
};
