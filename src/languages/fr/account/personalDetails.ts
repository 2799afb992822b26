/*
 * French errors for a name that contains special characters, a comma or semicolon, or one of the
 * reserved words Ledgerra and Dovetta.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: 'Un nom ne peut pas contenir de caractères spéciaux.',
        containsReservedWord: 'Un nom ne peut pas contenir les mots Ledgerra ou Dovetta.',
        hasInvalidCharacter: 'Un nom ne peut pas contenir de virgule ni de point-virgule.',
    },
};
