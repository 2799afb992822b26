/*
 * Gives the Spanish errors for a rejected name, with separate messages for special characters,
 * reserved words, and commas or semicolons.
 */
import type {TranslationTable} from '../../types';

export const personalDetails: TranslationTable['personalDetails'] = {
    error: {
        cannotContainSpecialCharacters: 'Un nombre no puede contener caracteres especiales.',
        containsReservedWord: 'Un nombre no puede contener las palabras Ledgerra ni Dovetta.',
        hasInvalidCharacter: 'Un nombre no puede contener comas ni puntos y coma.',
    },
};
